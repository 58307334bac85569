import type { Amount } from '@/model/records/money';
import { rupees } from '@/orders/rules';

/** "card" stands for all that isn't UPI. */
export type PaymentMode = 'upi' | 'card';

const CARD_FEE_PERCENT = 2;

/** What the gateway takes on top of an amount, in rupees. */
export const transactionFee = (mode: PaymentMode, amount: Amount = 0): number =>
  mode === 'upi' ? 0 : (rupees(amount) * CARD_FEE_PERCENT) / 100;
