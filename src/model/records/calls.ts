import type { AppConstants } from '../constants';
import type { DeliveryAddress } from './locations';
import type { CallOrderRequest, OrderRecord } from './orders';

/** "cancle" is the call service's own spelling. */
export type CallEvent =
  | 'calling'
  | 'busy'
  | 'connected'
  | 'reject'
  | 'cancle'
  | 'disconnect'
  | 'address'
  | 'orders'
  | 'orderconfirmation';

export type OrderConfirmationStatus =
  | typeof AppConstants.ORDER_CONFIRMATION_PENDING
  | typeof AppConstants.ORDER_CONFIRMATION_ACCEPTED
  | typeof AppConstants.ORDER_CONFIRMATION_CANCELLED;

/** The current call as the call service reports it; what else it holds goes back unchanged. */
export interface CallData {
  event?: CallEvent;
  /** "busy" when the shop's call-taker is in another call. */
  callStatus?: string;
  room?: string;
  /** This device's key to the video room; on the way out, the sign-in token. */
  token?: string;
  /** The side that has sent it: "user" is the buyer's. */
  type?: string;
  vendorId?: string;
  agentId?: string;
  agentName?: string;
  /** The buyer who calls. */
  userId?: string;
  userName?: string;
  /** The sending device, on the buyer's side and on the shop's. */
  uDeviceId?: string;
  vDeviceId?: string;
}

/** What a device posts to the call service. */
export interface CallPayload extends CallData {
  address?: DeliveryAddress;
  order?: CallOrderRequest;
  orderConfirmationStatus?: OrderConfirmationStatus;
}

/** Tells the shop where the buyer wants the order. */
export interface CallAddressMessage extends CallData {
  address?: DeliveryAddress;
}

/** Tells both sides the orders of the call. */
export interface CallOrdersMessage extends CallData {
  order?: OrderRecord[];
}

/** Carries an order to the buyer for confirmation, and the answer back. */
export interface CallConfirmationMessage extends CallData {
  order?: CallOrderRequest;
  orderConfirmationStatus?: OrderConfirmationStatus;
}

/** What the calling device keeps about the shop that it called. */
export interface VideoCallInfo {
  /** True on the device that placed the call, despite its name. */
  incoming_call?: boolean;
  storeName?: string;
  storeImage?: string;
}

/** One call of the call history. */
export interface CallLogEntry {
  _id?: string;
  createdAt?: string;
  callStartAt?: string;
  callEndAt?: string;
  /** What the call earned: rupees for a shop, points for a buyer. */
  rPoint?: number;
  isReward?: boolean;
  userId?: { name?: string; photo?: string };
  vendorId?: { storeName?: string; storeLogo?: string };
}
