import { AppConstants } from '@/model/constants';
import type { UserRole } from '@/model/records/accounts';
import { onNavigate } from '@/services/navigation';
import { plainRecords, ToviStorage } from '@/services/storage';
import { ToviEventEmitter, Utils } from '@/services/utils';
import { deviceSlice, resetDeviceState, resetShoppingState, shoppingSlice } from '@/state/slices';
import { store } from '@/state/store';

import { init_call_event, init_call_handler } from '.';

jest.mock('@/platform/call/callScreen', () => ({ showCallScreen: async () => undefined }));
jest.mock('@/platform/messages/notices', () => ({}));
jest.mock('@/platform/messages/push', () => ({}));
jest.mock('@/platform/window/splash', () => ({ closeSplash: jest.fn() }));
jest.mock('@/services/navigation', () => ({ onNavigate: jest.fn() }));
jest.mock('@/platform/storage/secureStorage', () => ({
  secureStorage: jest.requireActual<typeof import('@/platform/storage/storage')>(
    '@/platform/storage/storage',
  ).storage,
}));

const { ACCEPT_CALL, SHOPPING_VENDOR_CALLING_DATA } = AppConstants;

const callIn = (seconds: number, status?: string) =>
  JSON.stringify({
    expires_in: new Date(Date.now() + seconds * 1000).toISOString(),
    payload: { room: 'tovi_1' },
    status,
  });

const current = () => shoppingSlice.read(store.getState())[SHOPPING_VENDOR_CALLING_DATA];
const device = () => deviceSlice.read(store.getState());

const signIn = (role: UserRole) => ToviStorage.storeToviLoginData({ _id: 'me', role });

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch(resetShoppingState());
  store.dispatch(resetDeviceState());
  await signIn('user');
});

test.each([
  ['answered 29 s after its message', 30 - 29, ACCEPT_CALL, true],
  ['answered 31 s after its message', 30 - 31, ACCEPT_CALL, false],
  ['that still rings', 20, undefined, false],
])('a call %s', async (_when, seconds, status, isOpened) => {
  await plainRecords.callData.set(callIn(seconds, status));
  await init_call_handler();
  expect(device()[AppConstants.DEVICE_VIDEO_CALL_LOADING]).toBe(false);
  expect(device()[AppConstants.DEVICE_IS_VIDEO_CALL]).toBe(isOpened);
  expect(current()).toEqual(isOpened ? { room: 'tovi_1' } : {});
  expect((await plainRecords.callData.get()) === null).toBe(isOpened);
});

test('a damaged record only ends the loading', async () => {
  await plainRecords.callData.set('{');
  await init_call_handler();
  expect(device()[AppConstants.DEVICE_VIDEO_CALL_LOADING]).toBe(false);
  expect(device()[AppConstants.DEVICE_IS_VIDEO_CALL]).toBe(false);
});

test('a call that comes in while another is resumed stays waiting', async () => {
  await plainRecords.callData.set(callIn(20, ACCEPT_CALL));
  const next = callIn(30);
  const stop = store.subscribe(() => {
    if (current()?.room) void plainRecords.callData.set(next);
  });
  await init_call_handler();
  stop();
  expect(device()[AppConstants.DEVICE_IS_VIDEO_CALL]).toBe(true);
  expect(await plainRecords.callData.get()).toBe(next);
});

test.each<[UserRole, boolean]>([
  ['semivendor', true],
  ['agent', false],
])(
  'an answer in the running app; the shop opens below the call of the role %s',
  async (role, isShop) => {
    Utils.setTOVIEventEmitter(new ToviEventEmitter());
    const stop = init_call_event();
    await signIn(role);
    await plainRecords.callData.set(callIn(20, ACCEPT_CALL));
    Utils.getEmitter()?.emit(AppConstants.ACCEPT_CALL_DATA_EVENT, {});
    await jest.advanceTimersByTimeAsync(5900);
    expect(current()).toEqual({ room: 'tovi_1' });
    expect(onNavigate).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(100);
    expect(jest.mocked(onNavigate).mock.calls).toEqual(isShop ? [['ShopTab']] : []);
    stop();
  },
);
