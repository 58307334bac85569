/*
 * Turns the messages that arrive during a call into store updates. The table at the end picks an
 * effect by the event's name, and each effect takes the message's data and returns a thunk to
 * dispatch. Orders and confirmations share store keys: showing one clears the other.
 */
import { AppConstants } from '@/state/constants';
import type { CallData } from '@/state/records/calls';
import type { DeliveryAddress } from '@/state/records/locations';
import type { PushMessageData } from '@/state/records/messages';
import type { CallOrderRequest, OrderItem, OrderRecord } from '@/state/records/orders';
import {
  shoppingSlice,
  updateAddOrderUIConstraints,
  updateHomeUIConstraints,
  updateShoppingUIConstraints,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { features } from './features';

const REFILL_AFTER = 1000;

type Effect = (data: PushMessageData) => AppThunk;

/**
 * Missing or empty text gives undefined, while malformed JSON throws. The effects parse before
 * they dispatch, so a damaged message changes nothing in the store. The cast checks no fields.
 */
const parse = <Content>(text: string | undefined) =>
  text ? (JSON.parse(text) as Content) : undefined;

/** Messages can come late. Those without a room count for any call. */
export const isOfOtherCall = ({ room }: CallData, call: CallData = {}): boolean =>
  Boolean(room && call.room && room !== call.room);

/** The other side has answered or ended the call. */
export const updateCall: Effect = (data) => (dispatch, getState) => {
  // With no current call stored, the default in isOfOtherCall leaves no room to compare, so the
  // message is taken.
  const current = shoppingSlice.read(getState())[AppConstants.SHOPPING_VENDOR_CALLING_DATA];
  if (isOfOtherCall(data, current)) return;
  dispatch(updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: data }));
};

const showOrders: Effect = (data) => (dispatch) => {
  const order = parse<OrderRecord[]>(data.order);
  dispatch(
    updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]: { ...data, order },
      [AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]: undefined,
      [AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: false,
    }),
  );
};

const refillOrder =
  (items: OrderItem[]): AppThunk =>
  (dispatch) => {
    // The item's own fields are spread last and win over the index and description set here. The
    // count is stored as text: three items give "3".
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

const confirmOrder: Effect = (data) => (dispatch) => {
  const { orderConfirmationStatus } = data;
  const order = parse<CallOrderRequest>(data.order);
  const items = order?.productItemList;
  // An empty list passes too and refills the form with no rows and a count of "0". Without a list
  // the form is left as it is.
  if (items) {
    if (orderConfirmationStatus !== AppConstants.ORDER_CONFIRMATION_ACCEPTED) {
      dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDERS]: [] }));
    }
    // Runs whatever the status, after the alert below is stored. Unless the order was accepted,
    // the rows are emptied first and come back a second later. Nothing cancels the timer.
    setTimeout(() => dispatch(refillOrder(items)), REFILL_AFTER);
  }
  dispatch(
    updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]: { ...data, order },
      [AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: orderConfirmationStatus,
      [AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]: undefined,
    }),
  );
};

const showAddress: Effect = (data) => (dispatch) => {
  const { userId, vendorId, agentId } = data;
  const address = parse<DeliveryAddress>(data.address);
  if (address && features.getToviDeliveryAvailability) {
    const { latitude, longitude } = address;
    void dispatch(
      features.getToviDeliveryAvailability(userId, vendorId, agentId, latitude, longitude),
    );
  }
  // Stored even when the message has no address; the field is then undefined beside the rest of
  // the data.
  dispatch(
    updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_AGENTS_ADDRESS_DATA]: { ...data, address },
    }),
  );
};

const countCoins: Effect =
  ({ totalRedeemAvailable }) =>
  (dispatch) => {
    // Text such as "12" becomes 12; a missing or non-numeric amount becomes NaN, and so 0.
    dispatch(
      updateHomeUIConstraints({
        [AppConstants.REDEEM_COINS_COUNTS]: Number(totalRedeemAvailable) || 0,
      }),
    );
  };

/** What the screens get to know of a message, by its event. */
export const callMessages: Partial<Record<string, Effect>> = {
  connected: updateCall,
  orders: showOrders,
  orderconfirmation: confirmOrder,
  address: showAddress,
  reward: countCoins,
};
