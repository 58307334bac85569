import type { AppConstants } from '../constants';
import type { CallData, OrderConfirmationStatus } from './calls';

/** What a push message carries, all as texts: a notice's target, or the data of a call. */
export interface PushMessageData extends CallData {
  /** What the notice is about, such as "store"; in call messages the sender's side. */
  type?: string;
  /** The target of the notice. */
  id?: string;
  title?: string;
  body?: string;
  orderConfirmationStatus?: OrderConfirmationStatus;
  /** JSON of the order that the call is about. */
  order?: string;
  /** JSON of the buyer's delivery address. */
  address?: string;
  /** The coins that the user can spend, in a message of the event "reward". */
  totalRedeemAvailable?: string;
}

/** An incoming call that may still be answered. */
export interface PendingCallRecord {
  /** A date in ISO form. */
  expires_in: string;
  payload: PushMessageData;
  /** Set once the call is answered. */
  status?: typeof AppConstants.ACCEPT_CALL;
}
