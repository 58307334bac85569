import { AppConstants } from '@/state/constants';
import type { CallData, OrderConfirmationStatus } from '@/state/records/calls';
import type { DeliveryAddress } from '@/state/records/locations';
import type { CallOrderRequest, OrderItem, OrderRecord } from '@/state/records/orders';
import {
  addOrderSlice,
  shoppingSlice,
  updateAddOrderUIConstraints,
  updateShoppingUIConstraints,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { getToviDeliveryAvailability } from '../DeliveryActions';
import { isRepeated, type Channel } from './channels';

const REFILL_AFTER = 1000;

/** What the call service tells of a call. Orders and addresses can come as JSON or as records. */
export interface CallMessage extends CallData {
  order?: unknown;
  address?: unknown;
  orderConfirmationStatus?: OrderConfirmationStatus;
}

type Effect = (message: CallMessage) => AppThunk;

const parse = (content: unknown): unknown =>
  typeof content === 'string' && content ? JSON.parse(content) : content || undefined;

/** Messages can come late. Those without a room count for any call. */
export const isOfOtherCall = ({ room }: CallData, call: CallData = {}): boolean =>
  Boolean(room) && room !== call.room;

const updateCall: Effect = (message) => (dispatch, getState) => {
  const current = shoppingSlice.read(getState())[AppConstants.SHOPPING_VENDOR_CALLING_DATA];
  dispatch(
    updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: { token: current?.token, ...message },
    }),
  );
};

const showOrders: Effect = (message) => (dispatch) => {
  dispatch(
    updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]: {
        ...message,
        order: message.order as OrderRecord[] | undefined,
      },
      [AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]: undefined,
      [AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: false,
    }),
  );
};

let refill: ReturnType<typeof setTimeout>;

/** A form that was closed meanwhile stays empty. */
const refillOrder =
  (items: OrderItem[]): AppThunk =>
  (dispatch, getState) => {
    if (!addOrderSlice.read(getState())[AppConstants.ADD_ORDERS]) return;
    dispatch(
      updateAddOrderUIConstraints({
        [AppConstants.ADD_ORDERS]: items.map((item, index) => ({
          index,
          product_description: item.name,
          ...item,
        })),
        [AppConstants.ADD_ORDER_COUNT]: String(items.length),
      }),
    );
  };

const confirmOrder: Effect = (message) => (dispatch) => {
  const { orderConfirmationStatus } = message;
  const order = message.order as CallOrderRequest | undefined;
  const items = order?.productItemList;
  // An accepted order is recorded as the message has it, and stands in the form already.
  if (items && orderConfirmationStatus !== AppConstants.ORDER_CONFIRMATION_ACCEPTED) {
    dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDERS]: [] }));
    clearTimeout(refill);
    refill = setTimeout(() => dispatch(refillOrder(items)), REFILL_AFTER);
  }
  dispatch(
    updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]: { ...message, order },
      [AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: orderConfirmationStatus,
      [AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]: undefined,
    }),
  );
};

const showAddress: Effect = (message) => (dispatch) => {
  const { userId, vendorId, agentId } = message;
  const address = message.address as DeliveryAddress | undefined;
  if (address) {
    const { latitude, longitude } = address;
    void dispatch(getToviDeliveryAvailability(userId, vendorId, agentId, latitude, longitude));
  }
  dispatch(
    updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_AGENTS_ADDRESS_DATA]: { ...message, address },
    }),
  );
};

const effects: Partial<Record<string, Effect>> = {
  calling: updateCall,
  busy: updateCall,
  connected: updateCall,
  reject: updateCall,
  disconnect: updateCall,
  orders: showOrders,
  orderconfirmation: confirmOrder,
  address: showAddress,
};

/** Lets the screens know what the other side did, once for both channels. */
export const applyCallMessage =
  (channel: Channel, message: CallMessage): AppThunk =>
  (dispatch, getState) => {
    const current = shoppingSlice.read(getState())[AppConstants.SHOPPING_VENDOR_CALLING_DATA];
    const effect = effects[message.event ?? ''];
    if (!effect || isOfOtherCall(message, current)) return;
    const read = { ...message, order: parse(message.order), address: parse(message.address) };
    if (!isRepeated(channel, read)) dispatch(effect(read));
  };
