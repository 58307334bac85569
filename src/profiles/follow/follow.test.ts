/*
 * Runs the follow actions against a real store with the two server calls replaced, and reads the
 * outcome through followStatusOf, as a button does. The store is new for each test, while the
 * counter of moments in FollowActions runs on; only the order of moments counts, not their values.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { eventSlice, updateUserUIConstraints } from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { changeFollow, checkFollowStatus, followStatusOf, learnFollows } from './FollowActions';

jest.mock('@/services/api', () => ({
  ApiService: { FollowUser: jest.fn(), CheckIsFollowed: jest.fn() },
}));
const follow = ApiService.FollowUser as unknown as jest.Mock;
const check = ApiService.CheckIsFollowed as unknown as jest.Mock;

let store: ToviStore;
// The account is needed: learnFollows drops answers when there is no token, and follow entries are
// kept per userId.
beforeEach(() => {
  store = createToviStore();
  const account = { token: 'T', userId: 'meera' };
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));
  follow.mockReset().mockResolvedValue({ success: true });
  check.mockReset();
});

const isFollowed = () => followStatusOf(store.getState(), 'asha');
/**
 * Used as a resolved value, not a rejection, so the request gets the error as its reply.
 */
const lost = new Error('Network request failed');

test('buttons show a follow at once, and a refused one no more', async () => {
  follow.mockResolvedValueOnce({ success: false });
  const sent = store.dispatch(changeFollow('asha', false, true));
  expect(isFollowed()).toBe(true);
  await sent;
  expect(isFollowed()).toBe(false);
  // The press added one and the refusal took it off again.
  expect(eventSlice.read(store.getState())[AppConstants.EVENT_FOLLOWER_COUNT]).toBe(0);
});

test('a second press waits for the answer to the first', async () => {
  const first = store.dispatch(changeFollow('asha', false));
  // Both presses carry the same once key; only the first reaches FollowUser, and its outcome is
  // what stays on show.
  await store.dispatch(changeFollow('asha', true));
  await first;
  expect(follow).toHaveBeenCalledTimes(1);
  expect(isFollowed()).toBe(true);
});

test('a lost reply is settled by the server, which would undo the follow if asked again', async () => {
  follow.mockResolvedValueOnce(lost);
  check.mockResolvedValueOnce(lost).mockResolvedValueOnce({ isFollowd: true });
  await store.dispatch(changeFollow('asha', false));
  expect(isFollowed()).toBe(false);

  // This press finds through CheckIsFollowed that the lost follow did arrive, and so succeeds
  // without sending FollowUser again.
  await store.dispatch(changeFollow('asha', false));
  expect(isFollowed()).toBe(true);
  expect(follow).toHaveBeenCalledTimes(1);
});

test('a failed check leaves open whether the user follows', async () => {
  // The refused reply writes nothing, so the status stays undefined. The empty one counts as an
  // answer, and its missing isFollowd is taken as false.
  check.mockResolvedValueOnce({ success: false, message: 'Closed' }).mockResolvedValueOnce({});
  await store.dispatch(checkFollowStatus('asha'));
  expect(isFollowed()).toBeUndefined();
  await store.dispatch(checkFollowStatus('asha'));
  expect(isFollowed()).toBe(false);
});

test('a newer answer counts, unless the button was pressed since it was asked for', async () => {
  check.mockResolvedValue({ isFollowd: true });
  await store.dispatch(checkFollowStatus('asha'));
  check.mockResolvedValue({ isFollowd: false });
  await store.dispatch(checkFollowStatus('asha'));
  expect(isFollowed()).toBe(false);

  // The check takes its moment first and the press a later one, so the check's false is dropped
  // when it arrives.
  const asked = store.dispatch(checkFollowStatus('asha'));
  const pressed = store.dispatch(changeFollow('asha', false));
  await Promise.all([asked, pressed]);
  expect(isFollowed()).toBe(true);
});

test.each([
  ['in order', [0, 1]],
  ['the later one first', [1, 0]],
])('of two answers on their way, that to the later question counts: %s', async (_how, order) => {
  // Both questions are asked before either is answered, the one that says true last. If that is
  // answered first, its entry bears the later moment and the older false is ignored.
  const questions = [false, true].map((followStatus) => {
    let answer = () => undefined as void;
    const reply = new Promise<object>((resolve) => (answer = () => resolve({})));
    const learn = learnFollows(
      () => reply,
      () => [{ otherUserId: 'asha', followStatus }],
    );
    return { learnt: store.dispatch(learn), answer };
  });
  for (const place of order) {
    questions[place]!.answer();
    // Waits until this answer has been dealt with before the next is given, so that the order is
    // the one under test.
    await questions[place]!.learnt;
  }
  expect(isFollowed()).toBe(true);
});
