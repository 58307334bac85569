/*
 * Mounts CallContainer on a real store, with the video room, the sounds and five API methods
 * replaced, and plays calls through it. openCall signs a user in and opens a call; tell then
 * changes that call in the store, press uses a button found by its label, and pass moves the fake
 * clock. The tests read the outcome from the store, from the API mocks and from what MockRoom
 * records.
 */
import { Component } from 'react';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import type { UserRole } from '@/model/records/accounts';
import type { CallData } from '@/model/records/calls';
import { NoAnswer } from '@/platform/network/inTime';
import { ApiService } from '@/services/api';
import {
  addressSlice,
  deviceSlice,
  shoppingSlice,
  updateAddressUIConstraints,
  updateDeviceUIConstraints,
  updateShoppingUIConstraints,
  updateUserUIConstraints,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';
import { WTouchable } from '@/ui/widgets';

import { CallContainer } from './CallContainer';
import { CallAddOrderBtn } from './orders/CallAddOrderBtn';

/**
 * MockRoom writes these three: the keys it was told to join with, in order, the last microphone
 * setting, and the number of rooms mounted now. Only the keys are emptied before each test; the
 * count returns to 0 as each test unmounts the app.
 */
const joined: string[] = [];
let isHeard = false;
let rooms = 0;

class MockRoom extends Component {
  override componentDidMount() {
    rooms += 1;
  }
  override componentWillUnmount() {
    rooms -= 1;
  }
  connect = ({ accessToken }: { accessToken: string }) => joined.push(accessToken);
  setLocalAudioEnabled = async (isOn: boolean) => (isHeard = isOn);
  override render = () => null;
}

// Jest runs this factory while the imports load, before the class MockRoom exists. The getter puts
// off reading it until the room is used.
jest.mock('@/platform/room', () => ({
  LocalVideo: () => null,
  RemoteVideo: () => null,
  get VideoRoom() {
    return MockRoom;
  },
}));
jest.mock('@/platform/media/loopSound', () => ({ loopSound: () => () => undefined }));
jest.mock('@/platform/device/keepAwake', () => ({ keepAwake: () => () => undefined }));

const room = 'tovi_1';
const reply = (body: object) => jest.fn(() => Promise.resolve(body));
/**
 * DisconnectCall answers without the status 200, so callDisconnect takes it as refused and sends a
 * "cancle" as well.
 */
const api = {
  CreateCall: reply({ data: { event: 'disconnect' } }),
  DisconnectCall: reply({ status: 'error' }),
  HeartBeatCall: reply({}),
  GetAddressApi: reply({}),
  VendorPermissionApi: reply({}),
};

let store: ToviStore;
let app: ReactTestRenderer;

/**
 * Replaces the whole call rather than adding to it, so a key or type that is left out is gone from
 * the store. The room stays the same unless the caller names another.
 */
const tell = (call: CallData) =>
  act(() =>
    store.dispatch(
      updateShoppingUIConstraints({
        [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: { room, ...call },
      }),
    ),
  );
/**
 * The async form also lets promises settle between timers, so pass(0) is enough to finish replies
 * that are already there.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const isOpen = () => deviceSlice.read(store.getState())[AppConstants.DEVICE_IS_VIDEO_CALL];
const press = (label: string) =>
  act(() => {
    const button = app.root
      .findAllByType(WTouchable)
      .find(({ props }) => props.accessibilityLabel === label);
    // Where no button bears the label this calls undefined and throws, so the test fails here
    // instead of passing without a press.
    (button?.props.onPress as () => void)();
  });

/**
 * The order matters: the container shows nothing without a signed-in token, and the call with its
 * key has to be in the store before the flag mounts the screen. The type names the side that
 * called, "user" for the caller's own call here.
 */
async function openCall(role: UserRole, isCaller: boolean) {
  store.dispatch(
    updateUserUIConstraints({ [AppConstants.USER_DATA]: { _id: 'me', token: 'signed-in', role } }),
  );
  await tell({ event: 'calling', token: 'key', type: isCaller ? 'user' : 'vendor' });
  act(() =>
    store.dispatch(
      updateDeviceUIConstraints({
        [AppConstants.DEVICE_IS_VIDEO_CALL]: true,
        [AppConstants.DEVICE_VIDEO_CALL_DATA]: isCaller ? { incoming_call: true } : {},
      }),
    ),
  );
  await pass(0);
}

// The fake clock comes before the mount, so that timers of the app run on it. Clearing the mocks
// forgets their calls but keeps the replies given above.
beforeEach(() => {
  jest.useFakeTimers();
  joined.length = 0;
  Object.assign(ApiService, api);
  jest.clearAllMocks();
  store = createToviStore();
  act(() => {
    app = create(
      <Provider store={store}>
        <CallContainer />
      </Provider>,
    );
  });
});

afterEach(() => {
  act(() => app.unmount());
  jest.useRealTimers();
});

// The key "key" is joined on opening, so an event that repeats it joins nothing, while "new key"
// adds a second entry. In these rows a "reject" closes the call for its caller only. The last
// column stands for the open flag and, as 1 or 0, for the rooms still mounted.
test.each<[UserRole, boolean, CallData[], string[], boolean]>([
  ['user', true, [{ event: 'connected', token: 'key' }], ['key'], true],
  ['user', true, [{ event: 'connected', token: 'new key' }], ['key', 'new key'], true],
  ['user', true, [{ event: 'busy' }], ['key'], true],
  ['user', true, [{ event: 'reject' }], ['key'], false],
  ['vendor', true, [{ event: 'reject' }], ['key'], false],
  ['agent', true, [{ event: 'reject' }], ['key'], false],
  ['vendor', false, [{ event: 'reject' }, { event: 'busy' }], ['key'], true],
  ['agent', false, [{ event: 'disconnect' }], ['key'], false],
  ['user', false, [{ event: 'reject' }], ['key'], true],
])('a call of a %s (caller: %s) follows %j', async (role, isCaller, events, keys, stays) => {
  await openCall(role, isCaller);
  events.forEach(tell);
  await pass(0);
  expect(joined).toEqual(keys);
  expect([isOpen(), rooms]).toEqual([stays, Number(stays)]);
});

// The second join would switch the microphone on again if the mute were kept only in the room.
test('whoever is mute stays so when the room is joined anew', async () => {
  await openCall('vendor', false);
  expect(isHeard).toBe(true);
  press('Mute');
  await pass(0);
  await tell({ event: 'connected', token: 'new key' });
  await pass(0);
  expect([joined, isHeard]).toEqual([['key', 'new key'], false]);
});

// Before the answer the caller's hanging up is sent as "cancle", afterwards as "disconnect". The
// token sent is the one of the sign-in, not the call's "key", which only opens the room.
test.each<[UserRole, boolean, string, CallData]>([
  ['user', true, 'calling', { event: 'cancle', type: 'user' }],
  ['user', true, 'connected', { event: 'disconnect', type: 'user' }],
  ['vendor', false, 'connected', { event: 'disconnect', type: 'vendor' }],
])('hanging up: %s, caller %s, %s', async (role, isCaller, event, sent) => {
  await openCall(role, isCaller);
  await tell({ event, token: 'key', type: isCaller ? 'user' : 'vendor' } as CallData);
  press('End call');
  await pass(0);
  expect(api.CreateCall.mock.calls).toMatchObject([[{ room, token: 'signed-in', ...sent }]]);
  expect(rooms).toBe(0);
  const call = shoppingSlice.read(store.getState())[AppConstants.SHOPPING_VENDOR_CALLING_DATA];
  expect(call).toBeUndefined();
});

test.each<[UserRole, boolean, boolean]>([
  ['user', false, true],
  ['user', true, false],
  ['agent', false, true],
])('a %s (caller: %s) takes orders as the shop: %s', async (role, isCaller, isShop) => {
  await openCall(role, isCaller);
  await tell({ event: 'connected', token: 'key' });
  await pass(0);
  expect(app.root.findAllByType(CallAddOrderBtn)).toHaveLength(Number(isShop));
  expect(api.VendorPermissionApi).toHaveBeenCalledTimes(Number(isShop));
});

// The end of a call must not empty the address slice, which the shop was filling in before it
// rang.
test('a shop that is called keeps the address that it was entering for a customer', async () => {
  const place = { [AppConstants.ADDRESS_FORMATTED_ADDRESS]: 'Long Lane 5' };
  act(() => store.dispatch(updateAddressUIConstraints(place)));
  await openCall('vendor', false);
  await tell({ event: 'disconnect' });
  expect([isOpen(), addressSlice.read(store.getState())]).toMatchObject([false, place]);
});

// At 29,900 ms the room is still mounted, and the next 100 ms reach the limit of 30,000. The
// special answer serves one request only, so it doesn't reach later tests.
test.each([
  ['without a connection', () => Promise.resolve({ status: 'error' })],
  ['after a reply that is no JSON', () => Promise.reject(new NoAnswer())],
])('a call that nobody answers ends after 30 s, also %s', async (_, answer) => {
  api.DisconnectCall.mockImplementationOnce(answer);
  await openCall('user', true);
  await pass(29_900);
  expect(rooms).toBe(1);
  await pass(100);
  expect(api.DisconnectCall).toHaveBeenCalledTimes(1);
  expect([isOpen(), rooms]).toEqual([false, 0]);
});

// The answer comes at 20 s, and 24.5 s later two heartbeats have gone out. By then 44.5 s have
// passed since the start, so the unused DisconnectCall shows that the 30 s limit ended with the
// answer.
test('an answered call is kept alive until it is over', async () => {
  await openCall('user', true);
  await pass(20_000);
  expect(api.HeartBeatCall).not.toHaveBeenCalled();
  await tell({ event: 'connected', token: 'key' });
  await pass(24_500);
  expect(api.HeartBeatCall.mock.calls).toMatchObject([
    [{ room, event: 'connected' }],
    [{ room, event: 'connected' }],
  ]);
  await tell({ event: 'disconnect' });
  await pass(60_000);
  expect(api.HeartBeatCall).toHaveBeenCalledTimes(2);
  expect(api.DisconnectCall).not.toHaveBeenCalled();
});
