/*
 * Tests the broadcast actions with a real store and a mocked ApiService. A case sets what the
 * servers answer, dispatches an action, and checks what was sent, what the action resolved with or
 * what the slice holds. Time is faked, so repeated attempts run only when a test moves the clock.
 */
import { AppConstants } from '@/model/constants';
import type { ZavuEvent } from '@/model/records/events';
import { ApiService } from '@/services/api';
import { noteServerTime } from '@/services/serverClock';
import { createPageStore } from '@/state/pageStore';
import { updateUserUIConstraints, vendorEventSlice } from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import {
  endBroadcast,
  endIfMissed,
  startBroadcast,
  updateEventHeartBeatStatus,
} from './BroadcastActions';

jest.mock('@/services/api');
jest.mock('@/platform/network/network', () => ({ isConnected: async () => true }));
const api = ApiService as unknown as Record<keyof typeof ApiService, jest.Mock>;

/**
 * The mocks resolve with this error instead of rejecting, so the actions meet a lost connection as
 * a value.
 */
const LOST = new Error('Network request failed');
const DONE = { success: true, data: { currentSlotId: 'slot' } };

let store: ToviStore;
beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  store = createToviStore();
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { token: 'T' } }));
});
afterEach(() => jest.useRealTimers());

/**
 * The `isZavu` flags in the order of sending: true for a start, false for an end. Signs of life go
 * through the same call.
 */
const sent = () =>
  api.CreateUserEvent.mock.calls.map(([{ isZavu }]: [{ isZavu: boolean }]) => isZavu);
const broadcast = () => vendorEventSlice.read(store.getState());
/**
 * The async form lets promises settle between timers, which attempts that wait for one another
 * need.
 */
const wait = () => jest.advanceTimersByTimeAsync(60_000);

test.each([true, false])('a start without an answer is looked up: on air %s', async (isZavu) => {
  api.CreateUserEvent.mockResolvedValue(LOST);
  // The first look-up is lost as well, so only a later one can settle whether the start counted.
  api.getUserEventByIdApi
    .mockResolvedValueOnce(LOST)
    .mockResolvedValue({ success: true, event: { isZavu, currentSlotId: 'slot' } });
  const started = store.dispatch(startBroadcast('a'));
  await wait();
  expect(await started).toBe(isZavu);
  expect(broadcast()).toMatchObject({
    [AppConstants.VENDOR_ZAVU_EVENT_SLOT_ID]: isZavu ? 'slot' : undefined,
    [AppConstants.VENDOR_ZAVU_EVENT_REQUEST_STATUS]: {
      message: isZavu ? '' : 'Please try again',
    },
  });
});

test('a start counts also for a host who has left its page meanwhile', async () => {
  const page = createPageStore(store);
  api.CreateUserEvent.mockResolvedValue(DONE);
  const started = page.dispatch(startBroadcast('left'));
  // Closed before the answer is awaited; the result must still arrive.
  page.close();
  expect(await started).toBe(true);
});

test('a broadcast gives its signs of life by the servers’ clock', async () => {
  // A Date header holds whole seconds, so the moment is rounded up first: 12:00:00.400 becomes
  // 12:00:01, and a minute is added. With a fraction, the header would name an earlier moment than
  // the one compared below.
  const inMinute = new Date(Math.ceil(Date.now() / 1000) * 1000 + 60_000);
  noteServerTime({ headers: new Headers({ Date: inMinute.toUTCString() }) });
  await store.dispatch(updateEventHeartBeatStatus('a'));
  const [{ lastModifiedHearBeat }] = api.CreateUserEvent.mock.calls[0] as [Partial<ZavuEvent>];
  expect(Date.parse(lastModifiedHearBeat!)).toBeGreaterThanOrEqual(inMinute.getTime());
});

test('an event is ended as soon as there is an answer', async () => {
  api.CreateUserEvent.mockResolvedValue(LOST);
  void store.dispatch(endBroadcast('b'));
  await jest.advanceTimersByTimeAsync(1000);
  api.CreateUserEvent.mockResolvedValue(DONE);
  await wait();
  // Two attempts are lost within the first second and the third is answered. The rest of the
  // minute brings no fourth.
  expect(sent()).toEqual([false, false, false]);
});

test.each(['page', 'device'])(
  'a late end leaves what was started anew on another %s',
  async (on) => {
    const [first, second] = [createPageStore(store), createPageStore(store)];
    api.CreateUserEvent.mockResolvedValue(DONE);
    await first.dispatch(startBroadcast(on));
    api.CreateUserEvent.mockResolvedValue(LOST);
    void first.dispatch(endBroadcast(on));
    await jest.advanceTimersByTimeAsync(1000);
    const sentBefore = sent().length;
    api.CreateUserEvent.mockResolvedValue(DONE);
    // On the same device a second page starts the event again. For another device the look-up
    // names the slot 'another', while the first start was given 'slot'.
    if (on === 'page') await second.dispatch(startBroadcast(on));
    else api.getUserEventByIdApi.mockResolvedValue({ event: { currentSlotId: 'another' } });
    await wait();
    // Only what was sent after the new start matters: no false may follow, as that would end the
    // newer broadcast.
    expect(sent().slice(sentBefore)).toEqual(on === 'page' ? [true] : []);
  },
);

const past = new Date(0).toISOString();

// Each row holds a title, the event as the servers have it, and the flags to be sent. Only the
// first event has reached its time without being attended or ended, so it alone gets an end.
test.each([
  ['was to begin by now', { eventTime: past }, [false]],
  ['is to come', { eventTime: '2100-01-01T00:00:00.000Z' }, []],
  ['runs on another device', { eventTime: past, hostAttended: true, isZavu: true }, []],
  ['is over', { eventTime: past, eventEndTime: past }, []],
])('whoever leaves an event that %s', async (_, event, expected) => {
  api.getUserEventByIdApi.mockResolvedValue({ success: true, event });
  api.CreateUserEvent.mockResolvedValue(DONE);
  await store.dispatch(endIfMissed('missed'));
  expect(sent()).toEqual(expected);
});
