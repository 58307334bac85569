type Method = 'upi' | 'card' | 'netbanking' | 'paylater' | 'wallet';

/** What the gateway's checkout is opened with. */
export interface CheckoutOptions {
  name: string;
  description: string;
  currency: 'INR';
  /** The key id of the gateway's account that issued the order. */
  key: string;
  /** The gateway's order, which fixes the amount. */
  order_id: string;
  prefill: { email: string; contact: string; name: string };
  config?:
    | {
        display: {
          blocks: { other: { name: string; instruments: { method: Method }[] } };
          hide: { method: Method }[];
          sequence: string[];
          preferences: { show_default_blocks: boolean };
        };
      }
    | undefined;
  theme: { color: string };
}

export type CheckoutResult =
  | { status: 'paid'; razorpay_payment_id: string }
  | { status: 'cancelled' }
  | { status: 'failed'; description: string };

export const failed = (description?: string): CheckoutResult => ({
  status: 'failed',
  description: description || 'Please try again.',
});
