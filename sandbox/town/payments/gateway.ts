import type { PaymentOrderRequest } from '@/services/api/endpoints/orders';

export type GatewayAccount = NonNullable<PaymentOrderRequest['razorpayAccount']>;

/** What the payment gateway waits for. */
export interface GatewayOrder {
  id: string;
  account: GatewayAccount;
  /** Paise. */
  amount: number;
  /** The `_id` of what is paid. */
  reference: string;
  /** Set once it is paid. */
  paymentId?: string;
  /** Brings what is paid a step on. */
  onPaid: (paymentId: string) => void;
}
