/*
 * Plays a list's callbacks by hand, to see in which order of scrolls and ends `load` is called.
 */
import { nextPage } from './nextPage';

it('loads once for each scroll that comes near the end, also where the end was near before', () => {
  const load = jest.fn().mockResolvedValue({});
  const { onEndReached, onMomentumScrollBegin } = nextPage(load) as Record<string, () => void>;
  const reachEnd = () => onEndReached!();
  const scroll = () => onMomentumScrollBegin!();

  reachEnd();
  expect(load).not.toHaveBeenCalled();
  scroll();
  expect(load).toHaveBeenCalledTimes(1);

  // The first load used up the end, so this scroll waits for the next one. The second end finds
  // the scroll used up too.
  scroll();
  reachEnd();
  reachEnd();
  expect(load).toHaveBeenCalledTimes(2);
});

it('asks again for a page that did not come, though the end has not moved', async () => {
  const load = jest.fn().mockResolvedValue(undefined);
  const { onEndReached, onMomentumScrollBegin } = nextPage(load) as Record<string, () => void>;
  onEndReached!();
  for (const count of [1, 2, 3]) {
    onMomentumScrollBegin!();
    // Lets the empty answer arrive, which marks the end as near again before the next scroll.
    await Promise.resolve();
    expect(load).toHaveBeenCalledTimes(count);
  }
});
