import type { Amount } from './money';
import type { OrderRecord } from './orders';
import type { StoreRecord } from './shops';

/** A movement of the seller's wallet. */
export interface WalletTransaction {
  _id?: string;
  status: 'credit' | 'debit';
  /** "addwallet", "onhold" or "deliverycharge"; any other credit is a refund. */
  paymentType?: string;
  amount?: Amount;
  bonusAmount?: Amount;
  closingBalance?: Amount;
  transactionId?: string;
  createdAt?: string;
  /** The order that it belongs to, that order in a list, or only its id. */
  orderId?: Partial<OrderRecord> | Partial<OrderRecord>[] | string;
}

/** The movements of one day. */
export interface WalletHistorySection {
  date: string;
  data: WalletTransaction[];
}

export interface WalletDetails {
  vendorDetails?: StoreRecord;
  appSettings?: {
    /** Bonus in rupees for each rupee added. */
    bonusFrequency?: number;
    walletOffer?: string;
  };
  paymentHistories?: WalletHistorySection[];
}

/** The wallet entry that a top-up creates. */
export interface WalletTopUp {
  /** The payment gateway's order. */
  razorPayOrderId?: string;
}
