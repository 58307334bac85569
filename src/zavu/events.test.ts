/*
 * Runs the thunks for events, lists, comments and wows against a real store with a mocked
 * `ApiService`, and checks what the slices hold after success, failure and overlapping answers. A
 * test sets the replies on `api`, dispatches, and reads the outcome through `event` or `listed`.
 * Where order matters, the test leaves the request unawaited, or holds its reply back in a
 * promise, and dispatches something else before the answer arrives.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { createPageStore } from '@/state/pageStore';
import {
  eventSlice,
  resetEventState,
  updateEventUIConstraints,
  updateUserUIConstraints,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import {
  eventCheckFollowStatus,
  getUsersCoinsBalance,
  sendWow,
  updateZavuComments,
  zavuComments,
} from './EngagementActions';
import { countersOf, getEventById, getSingleEventDetail, stopZavuStatus } from './EventActions';
import { getZavuEvents, zavuEvents } from './eventLists';

jest.mock('@/services/api');
/**
 * The automatic mock turns the service's methods into mocks that return undefined until a test
 * gives them a reply; the cast only tells the compiler so.
 */
const api = ApiService as unknown as Record<keyof typeof ApiService, jest.Mock>;

let store: ToviStore;
beforeEach(() => {
  // Also removes the replies set by earlier tests, including queued ones that were not used, which
  // `clearAllMocks` would keep.
  jest.resetAllMocks();
  store = createToviStore();
  // `_id` and `userId` differ, so a request that expects 'meera' shows which of the two was sent.
  const account = { token: 'T', _id: 'account-meera', userId: 'meera' };
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));
});

const event = () => eventSlice.read(store.getState());
const listed = () => zavuEvents.view(store.getState()).rows.map(({ _id }) => _id);
const eventsReply = (...ids: string[]) => ({
  httpCode: 200,
  responseBody: { data: ids.map((_id) => ({ _id })) },
});

test('the live events stay through failures and resets, until a list without them comes', async () => {
  api.GetZavuEventsByIdV2Api.mockResolvedValueOnce(eventsReply('a', 'b'));
  await store.dispatch(getZavuEvents());
  api.GetZavuEventsByIdV2Api.mockResolvedValueOnce({ httpCode: 500 });
  await store.dispatch(getZavuEvents(true));
  expect(listed()).toEqual(['a', 'b']);

  // The viewer resets its slice when it closes, which must not stop the list of the page below.
  api.GetZavuEventsByIdV2Api.mockResolvedValueOnce(eventsReply());
  const sent = store.dispatch(getZavuEvents());
  // Falls between the request and its reply. If the reset made the list drop its answer, 'a' and
  // 'b' would still be listed below.
  store.dispatch(resetEventState());
  await sent;
  expect(zavuEvents.view(store.getState())).toMatchObject({ rows: [], isEmpty: true });
});

test('the lists are read anew only when a recording was ended', async () => {
  // The first attempt is refused and must not read any list; the second succeeds and reads each of
  // the two lists once.
  api.EditEvent.mockResolvedValueOnce({ success: false }).mockResolvedValueOnce({ success: true });
  await store.dispatch(stopZavuStatus('a'));
  expect(api.GetZavuEventsByIdV2Api).not.toHaveBeenCalled();
  await store.dispatch(stopZavuStatus('a'));
  expect(api.EditEvent).toHaveBeenLastCalledWith(
    expect.objectContaining({ userId: 'meera', eventId: 'a', isZavu: false }),
  );
  expect(api.GetZavuEventsByIdV2Api).toHaveBeenCalledTimes(1);
  expect(api.GetUpcomingEventsByIdV2Api).toHaveBeenCalledTimes(1);
});

test.each([
  ['none', { success: true, events: [] }],
  ['another event', { success: true, events: [{ _id: 'b' }] }],
])('an event is not found when the server answers with %s', async (_, reply) => {
  api.GetSingleEvent.mockResolvedValue(reply);
  // Both replies say `success: true`, so success alone is not enough: the event asked for must be
  // among those returned.
  expect(await store.dispatch(getSingleEventDetail('a'))).toBeUndefined();
  expect(event()[AppConstants.EVENT_SINGLE_SCREEN_REQUEST_STATUS]).toMatchObject({
    status: 'error',
    message: 'This event could not be found.',
  });
});

test('comments that are pushed while the first page loads stay, and are there once', async () => {
  // The promise runs its function at once, so `answer` is set as soon as the mock is prepared,
  // before anything calls it.
  let answer!: (reply: object) => void;
  api.ZavuCommentsApi.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const sent = store.dispatch(zavuComments.load('a'));
  // The second '4' is dropped, which leaves 4, 3 with the newest first. The page then brings 3 and
  // 2; 3 is known already, so only 2 is added at the end.
  for (const _id of ['3', '4', '4']) store.dispatch(updateZavuComments({ _id }));
  answer({ success: true, data: { docs: [{ _id: '3' }, { _id: '2' }], totalPages: 1 } });
  await sent;
  const comments = event()[AppConstants.EVENT_ZAVU_COMMENT_DATA];
  expect(comments.map(({ _id }) => _id)).toEqual(['4', '3', '2']);
});

test('what is known of the viewer outlasts requests that fail', async () => {
  api.GetUsersCoinsBalance.mockResolvedValueOnce({ data: 7 }).mockResolvedValueOnce({
    status: 500,
  });
  api.CheckIsFollowed.mockResolvedValueOnce({ isFollowd: true }).mockResolvedValueOnce({
    success: false,
  });
  // The first round brings a balance of 7 and a followed host, the second only failures. The
  // values of the first must remain, and the loading flag must be false after a failure too.
  for (let time = 1; time <= 2; time++) {
    await store.dispatch(getUsersCoinsBalance());
    await store.dispatch(eventCheckFollowStatus('asha'));
  }
  expect(event()).toMatchObject({
    [AppConstants.EVENT_USER_COINS_BALANCE]: 7,
    [AppConstants.EVENT_USER_COINS_BALANCE_LOADING]: false,
    [AppConstants.EVENT_CHECK_USER_FOLLOW]: true,
  });
});

test('a wow shows at once, and no more when it got lost', async () => {
  // The mock resolves with an error instead of rejecting, so the thunk has to recognise the
  // failure by the value it gets.
  api.SubmitZavuEventActivitiesApi.mockResolvedValueOnce(new Error('Network request failed'));
  const sent = store.dispatch(sendWow('a'));
  // Nothing was awaited yet, so the mark must be set during the dispatch itself, before the reply
  // is known.
  expect(event()[AppConstants.EVENT_LIKED]).toBe(true);
  await sent;
  expect(event()[AppConstants.EVENT_LIKED]).toBe(false);
});

test('what lies below another event keeps its own counters', async () => {
  // Two pages share one store beneath them, but each has an event slice of its own. With a common
  // slice, the later reading of 'b' would make both counts 3 instead of 8 and 3.
  const [below, above] = [createPageStore(store), createPageStore(store)];
  api.getUserEventByIdApi.mockImplementation(async ({ eventId }: { eventId: string }) => ({
    success: true,
    event: { viewsCounts: eventId === 'a' ? 8 : 3 },
  }));
  await below.dispatch(getEventById('a'));
  await above.dispatch(getEventById('b'));
  const counts = [below, above].map(
    (page) => eventSlice.read(page.getState())[AppConstants.EVENT_VIEWER_COUNT],
  );
  expect(counts).toEqual([8, 3]);
});

test('counters that were pushed during a reading are newer', async () => {
  let answer!: (reply: object) => void;
  api.getUserEventByIdApi.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const read = store.dispatch(getEventById('a'));
  // Arrives after the request and before its reply, so its 1 must win over the older 0. `liked`
  // was not pushed, and is therefore taken from the reply.
  store.dispatch(updateEventUIConstraints(countersOf({ viewsCounts: 1 })));
  answer({ success: true, event: { viewsCounts: 0, liked: true } });
  await read;
  expect(event()).toMatchObject({
    [AppConstants.EVENT_VIEWER_COUNT]: 1,
    [AppConstants.EVENT_LIKED]: true,
  });
});
