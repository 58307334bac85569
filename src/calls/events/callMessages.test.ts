/*
 * Checks how messages from the socket and from push change the current call in the store,
 * including those that come twice, late or for another room.
 */
import { AppConstants } from '@/model/constants';
import { resetShoppingState, shoppingSlice, updateShoppingUIConstraints } from '@/state/slices';
import { store } from '@/state/store';

import { applyCallMessage, type CallMessage } from './callMessages';
import type { Channel } from './channels';

const { SHOPPING_VENDOR_CALLING_DATA } = AppConstants;
const PENDING = AppConstants.ORDER_CONFIRMATION_PENDING;

const shopping = () => shoppingSlice.read(store.getState());
const call = () => shopping()[SHOPPING_VENDOR_CALLING_DATA];

/**
 * Each test gets a new room, so its messages can't pass for repeats of an earlier test's.
 */
let rooms = 0;
let room: string;

/**
 * The message is spread last, so a test can name another room.
 */
const tell = (channel: Channel, message: CallMessage) =>
  store.dispatch(applyCallMessage(channel, { room, ...message }));

beforeEach(() => {
  room = `tovi_${++rooms}`;
  store.dispatch(resetShoppingState());
  store.dispatch(
    updateShoppingUIConstraints({
      [SHOPPING_VENDOR_CALLING_DATA]: { room, event: 'calling', token: 'key' },
    }),
  );
});

test('an answer keeps the key to the room, unless it brings one', () => {
  tell('socket', { event: 'connected' });
  expect(call()).toMatchObject({ event: 'connected', token: 'key' });
  tell('push', { event: 'disconnect', token: 'new' });
  expect(call()).toMatchObject({ event: 'disconnect', token: 'new' });
});

test('messages of other rooms change nothing, nor do those after the call', () => {
  tell('socket', { event: 'disconnect', room: 'another' });
  expect(call()).toMatchObject({ event: 'calling' });
  store.dispatch(updateShoppingUIConstraints({ [SHOPPING_VENDOR_CALLING_DATA]: undefined }));
  tell('push', { event: 'disconnect' });
  expect(call()).toBeUndefined();
});

test('each message counts once, whichever way is faster and however often it is sent', () => {
  // Collects one entry for each store update, so its length tells how many messages were applied.
  const applied: unknown[] = [];
  const stop = store.subscribe(() =>
    applied.push(shopping()[AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]),
  );
  const order = '{"orderAmount":30,"orderDescription":null}';
  const confirmation = { event: 'orderconfirmation', orderConfirmationStatus: PENDING } as const;
  // The order comes as text or as an object, and a null field counts as absent, so all four are
  // alike. The first socket message is the twin of the first push and is skipped. The second
  // socket message repeats its own channel, so it counts as new, and the last push is its twin:
  // two updates in all.
  tell('push', { ...confirmation, order });
  tell('socket', { ...confirmation, order: { orderAmount: 30 } });
  tell('socket', { ...confirmation, order });
  tell('push', { ...confirmation, order });
  expect(applied).toEqual([PENDING, PENDING]);
  // A different amount makes it a new message, hence the third update.
  tell('push', { ...confirmation, order: '{"orderAmount":20}' });
  expect(applied).toHaveLength(3);
  stop();
});
