/*
 * Runs the call actions against the real store to check how a call is placed, answered, given up
 * and ended, and how the courier check for an address behaves. The ApiService methods, the device
 * id and the closing of the page are replaced, and the clock is fake, so pauses and repeats pass
 * when a test advances the time. Results are read from two places: the payloads that reached
 * CreateCall, in the order they were sent, and what the store holds afterwards.
 */
import { AppConstants } from '@/model/constants';
import type { CallData } from '@/model/records/calls';
import { NoAnswer } from '@/platform/network/inTime';
import { ApiService } from '@/services/api';
import {
  deviceSlice,
  resetDeviceState,
  resetShoppingState,
  shoppingSlice,
  updateShoppingUIConstraints,
  updateUserUIConstraints,
} from '@/state/slices';
import { store } from '@/state/store';

import {
  callDisconnect,
  callHeartBeat,
  callShop,
  closePlacedCall,
  sendCallPayload,
} from './CallActions';
import { forgetDeliveryAvailability, getToviDeliveryAvailability } from './DeliveryActions';
import { applyCallMessage } from './events/callMessages';

// A fixed id makes whole payloads comparable: the first test expects it back as uDeviceId.
jest.mock('@/platform/device/deviceId', () => ({ deviceId: async () => 'phone' }));

/**
 * Jest lifts jest.mock above the other statements and lets its factory refer to outside variables
 * only if their names begin with "mock", so the prefix has to stay. The set is first touched when
 * a listener registers, by which time it exists.
 */
const mockOnClose = new Set<() => void>();
jest.mock('@/platform/window/pageClose', () => ({
  watchPageClose(listener: () => void) {
    mockOnClose.add(listener);
    return () => mockOnClose.delete(listener);
  },
}));
/**
 * Calls the listeners without removing them. Each one stays until the function that watchPageClose
 * returned is called, which wait() does when its timer runs out.
 */
const closePage = () => mockOnClose.forEach((listener) => listener());

const { ERROR, SHOPPING_VENDOR_CALLING_DATA, SUCCESS } = AppConstants;

const device = () => deviceSlice.read(store.getState());
const shopping = () => shoppingSlice.read(store.getState());
const call = () => shopping()[SHOPPING_VENDOR_CALLING_DATA];

/**
 * With undefined, the reply arrives but carries no data, which callShop reports as ERROR below.
 */
const answer = (data: CallData | undefined) => jest.fn(() => Promise.resolve({ data }));
let createCall: jest.SpyInstance;
/**
 * Repeats and events that overtake one another show up here, as the list keeps each request in the
 * order of sending.
 */
const sentEvents = () =>
  createCall.mock.calls.map(([payload]) => (payload as CallData).event as string);

/**
 * Returns the promise of the action, so a test can await the reply or go on while the request is
 * still under way.
 */
const dial = (room = 'tovi_1', callback = jest.fn()) =>
  store.dispatch(sendCallPayload({ event: 'calling', type: 'user', room }, callback));

// The minute comes first so that pauses and repeats left by the previous test run out against the
// old mock. Requests they still send are then wiped by clearAllMocks, and what they wrote goes
// with the two resets. Done the other way round, they would leak into the next test.
beforeEach(async () => {
  await jest.advanceTimersByTimeAsync(60_000);
  jest.clearAllMocks();
  store.dispatch(resetDeviceState());
  store.dispatch(resetShoppingState());
  // The user's token 't' goes out with a request, while the reply below brings 'key'. Two
  // different values show which of them ended up where.
  store.dispatch(
    updateUserUIConstraints({ [AppConstants.USER_DATA]: { _id: 'me', name: 'Meera', token: 't' } }),
  );
  // clearAllMocks forgets calls but keeps implementations, so the usual reply has to be set again
  // after a test that replaced it.
  createCall = jest
    .spyOn(ApiService, 'CreateCall')
    .mockImplementation(answer({ event: 'calling', room: 'tovi_1', token: 'key' }) as never);
});

// Jest runs beforeAll ahead of beforeEach wherever it is written, so the clock is already fake
// when beforeEach advances it.
beforeAll(() => jest.useFakeTimers());

// Both presses start before either has a reply. The payload list has a single entry, for tovi_1,
// so the second press is dropped and not queued.
test('two quick presses place one call', async () => {
  const first = jest.fn();
  await Promise.all([dial('tovi_1', first), dial('tovi_2')]);
  expect(createCall.mock.calls).toEqual([
    [{ event: 'calling', type: 'user', room: 'tovi_1', uDeviceId: 'phone', token: 't' }],
  ]);
  expect(first.mock.calls).toEqual([[SUCCESS]]);
  expect(call()).toMatchObject({ event: 'calling', token: 'key' });
});

/**
 * Empties the store before the event goes out, so the event has to carry its room itself. Nothing
 * is awaited, which lets a test dial again in the same moment.
 */
const hangUp = () => {
  store.dispatch(updateShoppingUIConstraints({ [SHOPPING_VENDOR_CALLING_DATA]: undefined }));
  void store.dispatch(sendCallPayload({ event: 'cancle', room: 'tovi_1' }));
};

// Of what is sent here, 'orders', tovi_2 and tovi_4 don't get through. The next call is held back
// for about 2 s: at 1.9 s only the hang-up has followed the first call, at 2.1 s tovi_3 has gone
// out too. As toMatchObject also compares the length of arrays, a further request would fail the
// test.
test('a hang-up right after dialling reaches the shop at once, and then the next call, once', async () => {
  await dial();
  void store.dispatch(sendCallPayload({ event: 'orders', room: 'tovi_1' }));
  await dial('tovi_2');
  hangUp();
  void dial('tovi_3');
  void dial('tovi_4');
  await jest.advanceTimersByTimeAsync(1900);
  expect(sentEvents()).toEqual(['calling', 'cancle']);
  await jest.advanceTimersByTimeAsync(200);
  expect(createCall.mock.calls.slice(1)).toMatchObject([
    [{ event: 'cancle', room: 'tovi_1' }],
    [{ event: 'calling', room: 'tovi_3' }],
  ]);
});

// The call to tovi_2 is still waiting behind the hang-up when it is closed. Five seconds are well
// past the 2 s pause, so it would have shown up by then.
test('a call that is given up before its turn never reaches the shop', async () => {
  await dial();
  hangUp();
  void dial('tovi_2');
  closePlacedCall();
  await jest.advanceTimersByTimeAsync(5000);
  expect(sentEvents()).toEqual(['calling', 'cancle']);
});

test('an address waits until the one before has arrived', async () => {
  await dial();
  // Gets past the pause that follows dialling, so that the unanswered request is all that holds an
  // address back.
  await jest.advanceTimersByTimeAsync(2100);
  let arrive: (reply: object) => void = () => undefined;
  // The promise runs its executor at once, so arrive is the real resolver before the first address
  // is sent. Until the test calls it, the request for 'home' stays open.
  createCall.mockReturnValueOnce(new Promise<object>((resolve) => (arrive = resolve)));
  for (const tag of ['home', 'other', 'work']) {
    void store.dispatch(sendCallPayload({ event: 'address', room: 'tovi_1', address: { tag } }));
    await jest.advanceTimersByTimeAsync(10);
  }
  const addresses = () =>
    createCall.mock.calls.slice(1).map(([{ address }]) => (address as { tag: string }).tag);
  expect(addresses()).toEqual(['home']);
  arrive({});
  await jest.advanceTimersByTimeAsync(10);
  // While 'home' was open, 'work' took the place of 'other', so just the latest waiting address
  // follows.
  expect(addresses()).toEqual(['home', 'work']);
});

test('the shop hears of the address that was chosen last, however early and whatever is lost', async () => {
  await dial();
  const choose = (tag: string) =>
    void store.dispatch(sendCallPayload({ event: 'address', room: 'tovi_1', address: { tag } }));
  // A lost request is played by a promise that resolves with an error instead of rejecting. The
  // two errors meet 'home' and the first 'work'; the second 'work' gets the usual reply, which
  // ends the repeats. 'home' is not tried again, because a newer address has replaced it by then.
  createCall.mockResolvedValueOnce(new TypeError()).mockResolvedValueOnce(new TypeError());
  choose('home');
  await jest.advanceTimersByTimeAsync(2100);
  choose('work');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(createCall.mock.calls.slice(1)).toMatchObject(
    ['home', 'work', 'work'].map((tag) => [{ event: 'address', address: { tag } }]),
  );
});

test('a closing page hangs up at once, even before the call service has answered', async () => {
  await dial();
  hangUp();
  closePage();
  // Advancing by 0 ms runs pending promise steps without letting a pause pass, so the hang-up
  // can't have waited for a timer.
  await jest.advanceTimersByTimeAsync(0);
  expect(sentEvents()).toEqual(['calling', 'cancle']);

  // This request stays open for good, so the hang-up for tovi_2 has to go out without any reply to
  // the call.
  createCall.mockReturnValue(new Promise(() => undefined));
  void dial('tovi_2');
  await jest.advanceTimersByTimeAsync(0);
  closePage();
  await jest.advanceTimersByTimeAsync(0);
  expect(createCall).toHaveBeenLastCalledWith(
    expect.objectContaining({ event: 'cancle', room: 'tovi_2' }),
  );
});

test.each<[string, () => Promise<object>]>([
  [
    'takes it',
    async () => {
      await new Promise((resolve) => setTimeout(resolve, 5000));
      return { data: { event: 'calling', token: 'key' } };
    },
  ],
  ['says nothing', () => new Promise(() => undefined)],
])(
  'a call that is closed while its request is on its way ends, and the service %s',
  async (_, reply) => {
    // The shop's answer arrives while the request is still open, ahead of the service's own reply.
    createCall.mockImplementationOnce(async () => {
      store.dispatch(applyCallMessage('socket', { event: 'connected', room: 'tovi_1' }));
      return reply();
    });
    const callback = jest.fn();
    void dial('tovi_1', callback);
    await jest.advanceTimersByTimeAsync(0);
    closePlacedCall();
    // By now the buyer has closed the call, so this late answer must not bring it back, although
    // it has both the room and a key.
    store.dispatch(applyCallMessage('push', { event: 'connected', room: 'tovi_1', token: 'key' }));
    // Ten seconds cover the 5 s after which the first row's reply arrives, so that late success is
    // also shown to leave the store empty and the callback uncalled.
    await jest.advanceTimersByTimeAsync(10_000);
    // The first can overtake the call itself.
    expect(sentEvents()).toEqual(['calling', 'cancle', 'cancle']);
    expect([call(), callback.mock.calls]).toEqual([undefined, []]);
  },
);

test('a call whose reply is lost is ended until the service hears of it', async () => {
  // The call itself gets no answer, the first 'cancle' is lost, and the second gets the usual
  // reply. No third one follows in the 40 s.
  createCall.mockRejectedValueOnce(new NoAnswer()).mockResolvedValueOnce(new TypeError());
  const callback = jest.fn();
  await dial('tovi_1', callback);
  expect(callback.mock.calls).toEqual([[ERROR]]);
  await jest.advanceTimersByTimeAsync(40_000);
  expect(sentEvents()).toEqual(['calling', 'cancle', 'cancle']);

  // From here on no try succeeds, so the repeats have to end by time. The bounds fit untilHeard,
  // which pauses 2 s between tries and starts no new round after 30 s: about fifteen tries fall
  // into the first 29 s, beside the three events from before, and hardly one comes later.
  createCall.mockResolvedValue(new TypeError());
  void store.dispatch(sendCallPayload({ event: 'disconnect', room: 'tovi_2' }));
  await jest.advanceTimersByTimeAsync(29_000);
  const tries = sentEvents().length;
  expect(tries).toBeGreaterThan(12);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sentEvents().length - tries).toBeLessThan(3);
});

// The reply still says 'calling' although the shop has already connected. The newer event must
// survive, yet the token has to be taken from the reply, as the socket message had none.
test('a shop that answers before the call service does is heard', async () => {
  createCall.mockImplementation(async () => {
    store.dispatch(applyCallMessage('socket', { event: 'connected', room: 'tovi_1' }));
    return { data: { event: 'calling', room: 'tovi_1', token: 'key' } };
  });
  await dial();
  expect(call()).toMatchObject({ event: 'connected', token: 'key' });
});

test("a busy shop is shown for 5 s, and the next call is not ended by the first one's timer", async () => {
  createCall.mockImplementation(answer({ event: 'busy', callStatus: 'busy', room: 'tovi_1' }));
  await dial();
  expect(call()).toMatchObject({ event: 'busy' });
  expect(device()[AppConstants.DEVICE_VIDEO_CALL_ERROR_MESSAGE]).toMatch(/^User is busy/);
  // The first call's 5 s have 2 s left here. The 5 s that follow the second call run past that
  // point, so an old timer that still acted would clear tovi_2.
  await jest.advanceTimersByTimeAsync(3000);

  createCall.mockImplementation(answer({ event: 'calling', room: 'tovi_2' }));
  await dial('tovi_2');
  expect(device()[AppConstants.DEVICE_VIDEO_CALL_ERROR_MESSAGE]).toBeUndefined();
  await jest.advanceTimersByTimeAsync(5000);
  expect(call()).toMatchObject({ room: 'tovi_2' });

  createCall.mockImplementation(answer({ event: 'busy', callStatus: 'busy', room: 'tovi_3' }));
  await dial('tovi_3');
  // The same news comes twice, by reply and by socket, and the call must still be gone after 5 s.
  store.dispatch(applyCallMessage('socket', { event: 'busy', room: 'tovi_3' }));
  await jest.advanceTimersByTimeAsync(5000);
  expect(call()).toBeUndefined();
});

test.each([
  ['refuses', answer(undefined), ERROR],
  ['takes', answer({ event: 'calling' }), SUCCESS],
])(
  'the call service %s a call: the phone number is kept for both',
  async (_how, reply, outcome) => {
    createCall.mockImplementation(reply);
    // One flag drives three expectations: the call in the store, the video call flag, and its
    // opposite, the flag for a shop that doesn't respond.
    const isCalling = outcome === SUCCESS;
    const callback = jest.fn();
    const shop = { _id: 'shop', storeName: 'Sweets', phone: '+915100000001' };
    await store.dispatch(callShop(shop, { _id: 'agent', name: 'Asha' }, callback));
    expect(callback.mock.calls).toEqual([[outcome]]);
    expect(Boolean(call())).toBe(isCalling);
    expect(device()).toMatchObject({
      [AppConstants.DEVICE_IS_VIDEO_CALL]: isCalling,
      [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING]: !isCalling,
      [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING_PHONE_CALL_NUMBER]: shop.phone,
    });
  },
);

test('two calls of the same moment get rooms of their own', async () => {
  const place = async () => {
    // Sets the clock back to the same instant before each call, so a room made from the time alone
    // would come out equal twice.
    jest.setSystemTime(Date.UTC(2027, 0, 2, 3));
    await store.dispatch(callShop({ _id: 'shop' }, { _id: 'agent' }));
    await jest.advanceTimersByTimeAsync(5000);
    // Clears the first call, so that the second one is placed as a fresh call.
    store.dispatch(resetShoppingState());
  };
  await place();
  await place();
  const [first, second] = createCall.mock.calls.map(([{ room }]) => (room as string) ?? '');
  expect(first).toMatch(/^tovi_\d{19}$/);
  expect(second).not.toBe(first);
});

// With status 200 the service has ended the call itself and no event follows. With 500 a 'cancle'
// has to tell the shop instead. The buyer sees the same in both cases.
test.each([
  [200, []],
  [500, ['cancle']],
])('giving up offers a phone call, also when the service says %s', async (status, events) => {
  jest.spyOn(ApiService, 'DisconnectCall').mockResolvedValue({ status });
  await dial();
  await store.dispatch(callDisconnect());
  await jest.advanceTimersByTimeAsync(0);
  expect(sentEvents()).toEqual(['calling', ...events]);
  expect(call()).toBeUndefined();
  expect(device()[AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING_MESSAGE]).toBe(
    'Seller Not Responding To In-App Call.',
  );
});

// The reply has no status, so giving up has failed, but the shop connected in the meantime. Ending
// the call now would cut off a shop that has just answered, hence no 'cancle'.
test('a shop that answers while the buyer gives up in vain is heard', async () => {
  await dial();
  jest.spyOn(ApiService, 'DisconnectCall').mockImplementation(async () => {
    store.dispatch(applyCallMessage('socket', { event: 'connected', room: 'tovi_1' }));
    return {};
  });
  await store.dispatch(callDisconnect());
  expect(sentEvents()).toEqual(['calling']);
  expect(call()).toMatchObject({ event: 'connected' });
});

test('giving up a call leaves a later one alone', async () => {
  const disconnect = jest.spyOn(ApiService, 'DisconnectCall');
  store.dispatch(updateShoppingUIConstraints({ [SHOPPING_VENDOR_CALLING_DATA]: { room: 'one' } }));
  // Another call takes over the store while the request for room 'one' is open. Even a successful
  // reply may then neither clear the store nor report the shop as not responding.
  disconnect.mockImplementation(async () => {
    const next = { [SHOPPING_VENDOR_CALLING_DATA]: { room: 'two' } };
    store.dispatch(updateShoppingUIConstraints(next));
    return { status: 200 };
  });
  await store.dispatch(callDisconnect());
  expect(call()).toEqual({ room: 'two' });
  expect(device()[AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING]).toBe(false);
});

// The awaited action must not reject either, as that would fail the test before next is checked.
test('a heartbeat that fails is followed by the next one', async () => {
  jest.spyOn(ApiService, 'HeartBeatCall').mockRejectedValue(new Error('Not JSON'));
  const next = jest.fn();
  await store.dispatch(callHeartBeat({ room: 'tovi_1' }, next));
  expect(next).toHaveBeenCalledTimes(1);
});

// The rows give the order of precedence: a low balance beats the reason, a reason beats the
// message, and a reply without data falls back to the general sentence. A minimum of 100 becomes
// ₹100 in the text.
test.each<[object, string]>([
  [{}, 'Currently, we are not serving in this area.'],
  [{ data: { reason: 'Too far', message: 'No' } }, 'Too far'],
  [
    { data: { insufficientBalance: true, minBalanceForDelivery: 100, reason: 'Poor' } },
    'You require a minimum balance of ₹100 to place an order with tovi delivery',
  ],
])('the courier check answers %j', async (reply, message) => {
  jest.spyOn(ApiService, 'dunzoToviDeliveryStatus').mockResolvedValue(reply);
  await store.dispatch(getToviDeliveryAvailability('u', 'v', 'a', 28, 77));
  expect(shopping()).toMatchObject({
    [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA_LOADING]: false,
    [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_MESSAGING]: message,
  });
});

test('a courier check that gets no answer is repeated, and says nothing of the area', async () => {
  const check = jest
    .spyOn(ApiService, 'dunzoToviDeliveryStatus')
    .mockResolvedValue(new TypeError('Failed to fetch'));
  const message = () => shopping()[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_MESSAGING];
  // Not awaited, because the repeats wait for a clock that only the following lines move; awaiting
  // here would hang.
  void store.dispatch(getToviDeliveryAvailability('u', 'v', 'a', 28, 77));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(message()).toBe('Tovi delivery could not be checked. Please try again later.');

  void store.dispatch(getToviDeliveryAvailability('u', 'v', 'a', 28, 77));
  await jest.advanceTimersByTimeAsync(1000);
  // The check is still being repeated when the reply changes, so a later try picks up the answer
  // and the message is emptied.
  check.mockResolvedValue({ data: { toviDelivery: true } });
  await jest.advanceTimersByTimeAsync(5000);
  expect(message()).toBe('');
  expect(shopping()[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA]).toEqual({
    toviDelivery: true,
  });
});

// An address message sets off a courier check, whose answer can be there before the page opens and
// calls forgetDeliveryAvailability. The answer may stay only if its room is that of the current
// call: tovi_1 matches and is kept, tovi_0 doesn't and is dropped.
test.each([
  ['of this call, which came ahead of its page, stays', 'tovi_1', { toviDelivery: true }],
  ['of an earlier call goes', 'tovi_0', undefined],
])("the courier's answer for an address %s", async (_, room, answered) => {
  jest
    .spyOn(ApiService, 'dunzoToviDeliveryStatus')
    .mockResolvedValue({ data: { toviDelivery: true } });
  const address = { latitude: 28, longitude: 77 };
  store.dispatch(updateShoppingUIConstraints({ [SHOPPING_VENDOR_CALLING_DATA]: { room } }));
  store.dispatch(applyCallMessage('socket', { event: 'address', room, address }));
  // Lets the courier's answer reach the store before the current call changes.
  await jest.advanceTimersByTimeAsync(0);
  store.dispatch(
    updateShoppingUIConstraints({ [SHOPPING_VENDOR_CALLING_DATA]: { room: 'tovi_1' } }),
  );
  store.dispatch(forgetDeliveryAvailability());
  expect(shopping()[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA]).toEqual(answered);
});
