import { nextPage } from './nextPage';

it('loads once for each scroll that comes near the end, also where the end was near before', () => {
  const load = jest.fn();
  const { onEndReached, onMomentumScrollBegin } = nextPage(load) as Record<string, () => void>;
  const reachEnd = () => onEndReached!();
  const scroll = () => onMomentumScrollBegin!();

  reachEnd();
  expect(load).not.toHaveBeenCalled();
  scroll();
  expect(load).toHaveBeenCalledTimes(1);

  scroll();
  reachEnd();
  reachEnd();
  expect(load).toHaveBeenCalledTimes(2);
});
