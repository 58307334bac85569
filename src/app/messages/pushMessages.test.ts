import type { PushMessage } from '@/platform/messages/push';
import { ringWaitingCall } from '@/calls/ring/incoming';
import { AppConstants } from '@/model/constants';
import type { PushMessageData } from '@/model/records/messages';
import { ApiService } from '@/services/api';
import { plainRecords, ToviStorage } from '@/services/storage';
import { ToviEventEmitter, Utils } from '@/services/utils';
import {
  addOrderSlice,
  homeSlice,
  resetAddOrderState,
  resetShoppingState,
  shoppingSlice,
  updateShoppingUIConstraints,
} from '@/state/slices';
import { store } from '@/state/store';

import { init_call_event, watchMessages } from '.';
import { handleBackgroundMessages } from './pushMessages';

type Handle = (message: PushMessage) => Promise<void> | void;

const mockHandlers: Record<'inUse' | 'inBackground', Handle> = {
  inUse: jest.fn(),
  inBackground: jest.fn(),
};
const mockShowNotice = jest.fn().mockResolvedValue(undefined);

const mockCallScreen = { showCallScreen: jest.fn(), closeCallScreen: jest.fn() };
jest.mock('@/platform/call/callScreen', () => ({
  showCallScreen: async (call: unknown) => void mockCallScreen.showCallScreen(call),
  closeCallScreen: async (id: string) => void mockCallScreen.closeCallScreen(id),
}));
jest.mock('@/platform/device/deviceId', () => ({ deviceId: async () => 'phone' }));
jest.mock('@/platform/messages/notices', () => ({
  showNotice: (notice: unknown) => mockShowNotice(notice) as Promise<void>,
}));
jest.mock('@/platform/messages/push', () => ({
  onPushMessage: (handle: Handle) => (mockHandlers.inUse = handle),
  setBackgroundHandler: (handle: Handle) => (mockHandlers.inBackground = handle),
}));

jest.mock('@/platform/storage/secureStorage', () => ({
  secureStorage: jest.requireActual<typeof import('@/platform/storage/storage')>(
    '@/platform/storage/storage',
  ).storage,
}));

const { SHOPPING_VENDOR_CALLING_DATA, ADD_ORDERS, ADD_ORDER_COUNT } = AppConstants;

const shopping = () => shoppingSlice.read(store.getState());
const addOrder = () => addOrderSlice.read(store.getState());

async function receive(data: Partial<Record<keyof PushMessageData, string>>, where = 'inUse') {
  await mockHandlers[where as 'inUse']({ data });
  await jest.advanceTimersByTimeAsync(0);
}

beforeAll(() => {
  Utils.setTOVIEventEmitter(new ToviEventEmitter());
  init_call_event();
  watchMessages();
  handleBackgroundMessages();
});

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T10:00:00.000Z') });
  await ToviStorage.storeToviLoginData({ _id: 'me', token: 'my-token' });
  jest.clearAllMocks();
  store.dispatch(resetShoppingState());
  store.dispatch(resetAddOrderState());
});

const pendingCall = async () =>
  JSON.parse((await plainRecords.callData.get()) ?? 'null') as unknown;

test.each(['inUse', 'inBackground'])(
  'a call rings %s and can be answered for 30 s',
  async (where) => {
    const call = { event: 'calling', room: `tovi_${where}`, type: 'user', userName: 'Meera' };
    await receive(call, where);
    const payload = { ...call, uDeviceId: 'phone' };
    expect(mockCallScreen.showCallScreen).toHaveBeenCalledWith(
      expect.objectContaining({ callerName: 'Meera' }),
    );
    expect(await pendingCall()).toEqual({ expires_in: '2026-03-01T10:00:30.000Z', payload });
  },
);

test('the end of an earlier call neither silences the next nor ends the current one', async () => {
  await receive({ event: 'calling', room: 'next' });
  store.dispatch(updateShoppingUIConstraints({ [SHOPPING_VENDOR_CALLING_DATA]: { room: 'now' } }));

  for (const event of ['connected', 'reject', 'disconnect']) {
    await receive({ event, room: 'earlier' });
    expect(shopping()[SHOPPING_VENDOR_CALLING_DATA]).toEqual({ room: 'now' });
  }
  expect(mockCallScreen.closeCallScreen).not.toHaveBeenCalled();

  await receive({ event: 'disconnect', room: 'next' }, 'inBackground');
  expect(mockCallScreen.closeCallScreen).toHaveBeenCalledTimes(1);
  expect(shopping()[SHOPPING_VENDOR_CALLING_DATA]).toEqual({ room: 'now' });

  await receive({ event: 'disconnect', room: 'now' });
  expect(shopping()[SHOPPING_VENDOR_CALLING_DATA]).toMatchObject({ event: 'disconnect' });
  await receive({ event: 'reject' });
  expect(shopping()[SHOPPING_VENDOR_CALLING_DATA]).toEqual({ event: 'reject' });
});

test('a call that comes in during another one rings when that is over', async () => {
  store.dispatch(updateShoppingUIConstraints({ [SHOPPING_VENDOR_CALLING_DATA]: { room: 'now' } }));
  await receive({ event: 'calling', room: 'now' });
  await receive({ event: 'calling', room: 'second' });
  expect(mockCallScreen.showCallScreen).not.toHaveBeenCalled();
  await ringWaitingCall();
  await ringWaitingCall();
  expect(mockCallScreen.showCallScreen).toHaveBeenCalledTimes(1);
});

describe('an order that is to be confirmed', () => {
  const items = [{ name: 'Rice' }, { name: 'Tea', index: 7, product_description: 'Green tea' }];
  const order = JSON.stringify({ productItemList: items });
  const rows = [
    { index: 0, product_description: 'Rice', name: 'Rice' },
    { index: 7, product_description: 'Green tea', name: 'Tea' },
  ];
  const old = [{ index: 0, product_description: 'Old' }];

  test.each([
    [AppConstants.ORDER_CONFIRMATION_PENDING, []],
    [AppConstants.ORDER_CONFIRMATION_ACCEPTED, old],
  ])('fills the rows a second later when it is %s', async (orderConfirmationStatus, until) => {
    store.dispatch(addOrderSlice.update({ [ADD_ORDERS]: old }));
    const choice = { deliveryType: 'self', paymentType: 'self' } as const;
    store.dispatch(
      addOrderSlice.update({ askedOrder: { ...addOrder(), choice, questionId: '1' } }),
    );
    store.dispatch(
      updateShoppingUIConstraints({
        [AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]:
          AppConstants.ORDER_CONFIRMATION_PENDING,
      }),
    );
    // The event can be missing.
    await receive({ event: '', orderConfirmationStatus, order });
    expect(shopping()[AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]).toBe(
      orderConfirmationStatus,
    );
    expect(shopping()[AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]?.order).toEqual({
      productItemList: items,
    });
    await jest.advanceTimersByTimeAsync(900);
    expect(addOrder()[ADD_ORDERS]).toEqual(until);
    await jest.advanceTimersByTimeAsync(100);
    expect(addOrder()[ADD_ORDERS]).toEqual(rows);
    expect(addOrder()[ADD_ORDER_COUNT]).toBe('2');
  });

  test('changes nothing when it is damaged, and the next message is handled', async () => {
    const before = { ...shopping() };
    await receive({ event: 'orderconfirmation', order: order.slice(1) });
    expect(shopping()).toEqual(before);
    await receive({ event: 'reward', totalRedeemAvailable: '40' });
    expect(homeSlice.read(store.getState())[AppConstants.REDEEM_COINS_COUNTS]).toBe(40);
  });
});

test('the orders of a call take the place of a confirmation', async () => {
  store.dispatch(
    updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]: {},
      [AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: AppConstants.ORDER_CONFIRMATION_PENDING,
    }),
  );
  await receive({ event: 'orders', order: '[{"_id":"1"}]' });
  expect(shopping()).toMatchObject({
    [AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]: { event: 'orders', order: [{ _id: '1' }] },
    [AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: false,
  });
  expect(shopping()[AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]).toBeUndefined();
});

test('a delivery is checked only when the buyer has sent an address', async () => {
  const check = jest.spyOn(ApiService, 'dunzoToviDeliveryStatus').mockResolvedValue({});
  const data = { event: 'address', userId: 'u', vendorId: 'v', agentId: 'a' };
  await receive(data);
  expect(check).not.toHaveBeenCalled();
  await receive({ ...data, address: '{"latitude":"28.6","longitude":"77.2"}' });
  expect(check.mock.calls).toMatchObject([[{ userLatitude: '28.6', userLongitude: '77.2' }]]);
  expect(shopping()[AppConstants.SHOPPING_VENDOR_AGENTS_ADDRESS_DATA]).toMatchObject({
    address: { latitude: '28.6' },
  });
});

const notice = { title: 'New', body: 'Look' };

test.each<[string, string, PushMessage, string | undefined]>([
  ['inUse', 'a follower', { data: { type: 'user' }, notification: notice }, 'default'],
  ['inUse', 'a video without a text', { data: { type: 'video' } }, undefined],
  ['inUse', 'a shop', { data: { type: 'store' }, notification: notice }, undefined],
  ['inUse', 'an order', { data: { type: 'ONDC_ORDER', ...notice } }, 'seller_notify_ring'],
  ['inBackground', 'an order', { data: { type: 'ONDC_ORDER', ...notice } }, 'seller_notify_ring'],
  ['inBackground', 'a follower', { data: { type: 'user' }, notification: notice }, undefined],
])('%s, the notice of %s', async (where, _what, message, sound) => {
  await mockHandlers[where as 'inUse'](message);
  if (!sound) expect(mockShowNotice).not.toHaveBeenCalled();
  else {
    expect(mockShowNotice).toHaveBeenCalledWith(
      expect.objectContaining({ title: 'New', text: 'Look', sound }),
    );
  }
});
