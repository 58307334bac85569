/*
 * Mounts the live channel of event 'a' on a fake socket and checks which pushed messages reach the
 * store and the callbacks of the screen. `tell` plays the server: it calls the listeners that the
 * component registered while mounting, so it has an effect only after the mount in `beforeEach`.
 * Each test starts with a new store, in which the account 'me' is signed in. Timers are faked, so
 * that the delayed close can be followed to the millisecond.
 */
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import type { FetchEventPayload, ZavuComment } from '@/model/records/events';
import { ApiService } from '@/services/api';
import { eventSlice, updateEventUIConstraints, updateUserUIConstraints } from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { ViewZavuInfo } from './ViewZavuInfo';

type Listener = (payload?: FetchEventPayload) => void;

/**
 * Holds one map of listeners for each call of `io`. It is emptied in place before each test,
 * because the mock below keeps pushing into this same array.
 */
const sockets: Map<string, Listener>[] = [];
jest.mock('socket.io-client', () => ({
  io: () => {
    const listeners = new Map<string, Listener>();
    sockets.push(listeners);
    // A map holds one listener per name, so a second `on` for a name replaces the first. `once` is
    // the same function here, which means that its listener stays after it was called.
    const on = (name: string, listener: Listener) => listeners.set(name, listener);
    return {
      on,
      once: on,
      off: (name: string) => listeners.delete(name),
      disconnect: jest.fn(),
      io: { on: jest.fn(), off: jest.fn() },
    };
  },
}));

const screen = {
  onEvent: jest.fn(),
  handleAlert: jest.fn(),
  closeModal: jest.fn(),
  handleRedFlag: jest.fn(),
};
let store: ToviStore;
let channel: ReactTestRenderer;

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  sockets.length = 0;
  store = createToviStore();
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { _id: 'me' } }));
  await act(() => {
    channel = create(
      <Provider store={store}>
        <ViewZavuInfo id="a" {...screen} />
      </Provider>,
    );
  });
});
afterEach(() => act(() => channel.unmount()));

/**
 * Takes the listener that was registered last. `clearAllMocks` drops the calls of earlier tests,
 * so this is the one of the channel mounted for the current test.
 */
const appStateListener = () => {
  const { calls } = jest.mocked(AppState).addEventListener.mock;
  return calls[calls.length - 1]![1] as (state: string) => void;
};

/**
 * Every open connection hears the message, so a connection left over by mistake would show as a
 * callback that runs twice.
 */
const tell = (payload?: FetchEventPayload, name = 'fetch-event') =>
  act(() => sockets.forEach((listeners) => listeners.get(name)?.(payload)));
const event = () => eventSlice.read(store.getState());

test('messages about other events and to other people change nothing', async () => {
  store.dispatch(updateEventUIConstraints({ [AppConstants.EVENT_WOW_COUNT]: 7 }));
  await tell({ event: { _id: 'b', likeCounts: 1 }, actionType: 'heartCount' });
  await tell({ event: { _id: 'b' }, actionType: 'end-event' });
  await tell({ event: { _id: 'b' }, actionType: 'event-blocked' });
  // The event is the right one here, but the message is for the account 'you', while 'me' is
  // signed in.
  await tell({ event: { _id: 'a' }, actionType: 'insufficient-coins', data: { userId: 'you' } });
  await tell();
  // Lets a close that was wrongly scheduled by 'event-blocked' run now, before the callbacks are
  // checked.
  jest.runOnlyPendingTimers();
  Object.values(screen).forEach((callback) => expect(callback).not.toHaveBeenCalled());
  expect(event()[AppConstants.EVENT_WOW_COUNT]).toBe(7);
});

test('counters are shown, and a gift with its sender; the marks stay the own ones', async () => {
  store.dispatch(updateEventUIConstraints({ [AppConstants.EVENT_LIKED]: false }));
  // `liked` and `flaged` come with a message that somebody else caused, so they must not replace
  // the viewer's own marks. The cake count is missing, and is expected as 0.
  const counted = { _id: 'a', likeCounts: 1500, viewsCounts: 3, liked: true, flaged: true };
  await tell({ event: counted, actionType: 'likeCounts', userInfo: { name: 'Dev' } });
  expect(screen.onEvent).not.toHaveBeenCalled();
  await tell({ event: counted, actionType: 'crakersCount', userInfo: { name: 'Dev' } });
  expect(screen.onEvent.mock.calls).toEqual([['cracker', 'Dev']]);
  expect(event()).toMatchObject({
    [AppConstants.EVENT_WOW_COUNT]: 1500,
    [AppConstants.EVENT_VIEWER_COUNT]: 3,
    [AppConstants.EVENT_CAKE_COUNT]: 0,
    [AppConstants.EVENT_LIKED]: false,
  });
  expect(event()[AppConstants.EVENT_FLAGED]).toBeFalsy();
});

test.each([
  ['who came before the connection is counted as well', 'connect'],
  ['without a connection, there are the counters of the start', 'connect_error'],
])('%s', async (_what, name) => {
  const reply = { success: true, event: { _id: 'a', viewsCounts: 1 } };
  jest.spyOn(ApiService, 'getUserEventByIdApi').mockResolvedValue(reply);
  await tell(undefined, name);
  expect(event()[AppConstants.EVENT_VIEWER_COUNT]).toBe(1);
});

test('each message counts once, also after the app was away', async () => {
  const change = appStateListener();
  change('background');
  change('active');
  // A second 'active' with no 'background' before it must not add a connection that listens too,
  // or the gift below would be told twice.
  change('active');
  // A comment comes without `event`; the event it belongs to is named by `data.eventId._id`.
  const data: ZavuComment = { _id: 'comment-1', eventId: { _id: 'a' } };
  await tell({ actionType: 'add-comment', data });
  await tell({ event: { _id: 'a' }, actionType: 'cakeCount' });
  expect(screen.onEvent).toHaveBeenCalledTimes(1);
  expect(event()[AppConstants.EVENT_ZAVU_COMMENT_DATA]).toEqual([data]);
});

test('an event that ended closes its screen at once, a blocked one after its notice', async () => {
  await tell({ event: { _id: 'a' }, actionType: 'event-blocked' });
  expect(screen.handleRedFlag).toHaveBeenCalledWith(true, 'YOUR EVENT IS NOW BLOCKED', true);
  // The notice stays for 3000 ms: at 2999 the screen is still open, and the one millisecond below
  // closes it.
  jest.advanceTimersByTime(2999);
  expect(screen.closeModal).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(screen.closeModal).toHaveBeenCalledTimes(1);
  // No time passes here, so the count can go from 1 to 2 only if this close is immediate.
  await tell({ event: { _id: 'a' }, actionType: 'end-event' });
  expect(screen.closeModal).toHaveBeenCalledTimes(2);
});

test('the delayed close ends with its screen', async () => {
  await tell({ event: { _id: 'a' }, actionType: 'event-blocked' });
  await act(() => channel.unmount());
  jest.advanceTimersByTime(3000);
  expect(screen.closeModal).not.toHaveBeenCalled();
});
