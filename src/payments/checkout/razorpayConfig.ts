/*
 * Builds the checkout's display setting: one list of methods is offered in a single block, the
 * other is hidden.
 */
import type { CheckoutOptions } from '@/platform/payment/checkout';

import type { PaymentMode } from './fees';

const upi = [{ method: 'upi' as const }];
const others = (['netbanking', 'card', 'paylater', 'wallet'] as const).map((method) => ({
  method,
}));

/** Has the checkout offer UPI alone, or all but UPI. */
export function razorpayConfig(mode: PaymentMode): CheckoutOptions['config'] {
  const isUpi = mode === 'upi';
  const name = isUpi ? 'Payment from UPI' : 'Other Payment modes';
  // 'block.other' refers to the key `other` under `blocks`, so the two must be renamed together.
  return {
    display: {
      blocks: { other: { name, instruments: isUpi ? upi : others } },
      hide: isUpi ? others : upi,
      sequence: ['block.other'],
      preferences: { show_default_blocks: false },
    },
  };
}
