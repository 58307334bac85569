import { AppConstants } from '@/model/constants';
import type { CallData, OrderConfirmationStatus } from '@/model/records/calls';
import type { DeliveryAddress } from '@/model/records/locations';
import type { CallOrderRequest, OrderRecord } from '@/model/records/orders';
import { hearConfirmation } from '@/orders/call/confirmation';
import { withoutNulls } from '@/platform/network/json';
import { updateShoppingUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { currentCall, isOfOtherCall } from '../currentCall';
import { getToviDeliveryAvailability } from '../DeliveryActions';
import { isRepeated, type Channel } from './channels';

/** What the call service tells of a call. Orders and addresses can come as JSON or as records. */
export interface CallMessage extends CallData {
  order?: unknown;
  address?: unknown;
  orderConfirmationStatus?: OrderConfirmationStatus;
}

type Effect = (message: CallMessage) => AppThunk;

const parse = (content: unknown): unknown =>
  (typeof content === 'string' && content ? withoutNulls(JSON.parse(content)) : content) ||
  undefined;

/** Messages can come late: what is said of a room changes nothing once no call is left. */
const isOfEndedCall = ({ room }: CallData, call: CallData = {}): boolean =>
  Boolean(room) && !call.room && !call.event;

const updateCall: Effect = (message) => (dispatch, getState) => {
  const { event, token } = currentCall(getState()) ?? {};
  // It came late: a call that was answered doesn't ring again.
  if (message.event === 'calling' && event === 'connected') return;
  const call = { token, ...message };
  dispatch(updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: call }));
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

/** The orders that stand already stay in sight: a change of one can be refused. */
const confirmOrder: Effect = (message) =>
  hearConfirmation({ ...message, order: message.order as CallOrderRequest | undefined });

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
    const current = currentCall(getState());
    const effect = effects[message.event ?? ''];
    if (!effect || isOfOtherCall(message, current) || isOfEndedCall(message, current)) return;
    const read = { ...message, order: parse(message.order), address: parse(message.address) };
    if (!isRepeated(channel, read)) dispatch(effect(read));
  };
