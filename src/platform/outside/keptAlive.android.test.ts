/*
 * Checks that keptAlive holds a foreground service while another app is open, and how it shares
 * the single service with holdCall. The mocked notice library writes each start and end of a
 * service into "events", and openOther adds "open" there, so the tests compare one list for the
 * order of things. Time is faked and moves only when a test advances it.
 */
import { AppState, TurboModuleRegistry } from 'react-native';

import { holdCall } from '../call/holdCall';
import { keptAlive } from './keptAlive';

jest.mock('../permissions/permissions', () => ({ checkPermission: async () => 'granted' }));
jest.mock('../call/lockScreen', () => ({ showAppOnLockScreen: () => undefined }));

/**
 * The ids of the two notices, by which the events tell whose service starts or ends.
 */
const WAIT = 'other_app';
const CALL = 'current_call';

/** What happens, in order. */
let events: string[];
let types: string[];
let mockTask: () => Promise<void>;

interface Notice {
  id: string;
  android: { foregroundServiceTypes: string[] };
}

/** Like the library, it has one service at a time, which lasts as long as its task. */
const mockNotices = {
  createChannel: jest.fn(async () => undefined),
  displayNotification: async ({ id, android }: Notice) => {
    events.push(`${id} on`);
    types = android.foregroundServiceTypes;
    // Not awaited: showing the notice is done at once, while the service lasts until its task
    // resolves.
    void mockTask().then(() => events.push(`${id} off`));
  },
  registerForegroundService: (task: typeof mockTask) => (mockTask = task),
  stopForegroundService: async () => events.push('stop'),
};
// Jest lifts this above the imports and lets the factory name outer variables only if they begin
// with "mock". The object is read when loadCallNotices is called, by which time it exists.
jest.mock('../call/callNotices', () => ({
  loadCallNotices: async () => ({
    default: mockNotices,
    AndroidForegroundServiceBehavior: {},
    AndroidForegroundServiceType: { FOREGROUND_SERVICE_TYPE_SHORT_SERVICE: 'short' },
    AndroidImportance: {},
  }),
}));

/** Opens an app that stays open until the result is called. */
function openOther() {
  let close = () => undefined as void;
  // The promise runs its function at once, so "close" is already the real one when openOther
  // returns.
  const answer = new Promise<string>((resolve) => (close = () => resolve('picture')));
  const kept = keptAlive(() => {
    events.push('open');
    return answer;
  });
  // Also checks that the other app's answer comes through keptAlive unchanged.
  return async () => {
    close();
    expect(await kept).toBe('picture');
    await settle();
  };
}

/**
 * Lets pending promises and due timers run without moving the clock.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  events = [];
  mockNotices.createChannel.mockImplementation(async () => undefined);
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(null);
  AppState.currentState = 'active';
});

it('has a service before the other app opens, until that has closed', async () => {
  const close = openOther();
  await settle();
  expect(events).toEqual([`${WAIT} on`, 'open']);
  // Any other would need a permission.
  expect(types).toEqual(['short']);
  await close();
  expect(events.slice(2)).toEqual([`${WAIT} off`]);
});

it('keeps the service when a second press is refused', async () => {
  const close = openOther();
  await settle();
  // This one ends at once, while the first app is still open, and must not take the service with
  // it.
  await keptAlive(() => Promise.resolve('refused'));
  await settle();
  expect(events).toEqual([`${WAIT} on`, 'open']);
  await close();
  expect(events.slice(2)).toEqual([`${WAIT} off`]);
});

it('ends the service before Android ends the app for it', async () => {
  const close = openOther();
  // Android gives a short service about three minutes. Five seconds before that it must be over,
  // though the other app is still open and its answer still counts.
  await jest.advanceTimersByTimeAsync(3 * 60_000 - 5000);
  expect(events).toEqual([`${WAIT} on`, 'open', `${WAIT} off`]);
  await close();
});

// Neither an error nor endless silence from the library may keep the other app from opening: after
// 400 ms it is open, with no service.
it.each([
  ['fails', () => Promise.reject(new Error('No notices'))],
  ['never answers', () => new Promise<never>(() => undefined)],
])('opens the other app soon when the service %s', async (_, create) => {
  mockNotices.createChannel.mockImplementation(create);
  const close = openOther();
  await jest.advanceTimersByTimeAsync(400);
  expect(events).toEqual(['open']);
  await close();
});

it('has no service that starts once the other app has closed', async () => {
  let create = () => undefined as void;
  // Holds back the channel until "create" is called, which here happens after the other app has
  // closed.
  mockNotices.createChannel.mockReturnValue(
    new Promise((resolve) => (create = () => resolve(undefined))),
  );
  const close = openOther();
  await jest.advanceTimersByTimeAsync(400);
  await close();
  create();
  await settle();
  expect(events).toEqual(['open']);
});

it('leaves the service to a call that begins meanwhile', async () => {
  const close = openOther();
  await settle();
  const endCall = holdCall();
  await settle();
  // There is one service at a time, so the waiting one ends before the call's begins.
  expect(events).toEqual([`${WAIT} on`, 'open', `${WAIT} off`, `${CALL} on`]);
  await close();
  // Closing the other app adds no event, since the service is the call's by now.
  expect(events).toHaveLength(4);
  endCall();
  await settle();
  // Sorted, because the order of these two does not matter here.
  expect(events.slice(4).sort()).toEqual([`${CALL} off`, 'stop']);
});

it('leaves the service to a call that is on, and has it again afterwards', async () => {
  const endCall = holdCall();
  await settle();
  await openOther()();
  // During a call the other app opens without a notice of its own: the call's service is already
  // there.
  expect(events).toEqual([`${CALL} on`, 'open']);
  endCall();
  await settle();
  // Emptied so that the second opening is judged by itself, after the call has let go.
  events = [];
  await openOther()();
  expect(events).toEqual([`${WAIT} on`, 'open', `${WAIT} off`]);
});
