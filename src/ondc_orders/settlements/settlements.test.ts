/*
 * Pins down the money rules of settlements: what commission is taken, what amount is settled and
 * what counts as earnings.
 */
import type { ONDCSettlement } from '@/model/records/ondcOrders';

import { commissionOf, settlementAmount, totalEarnings } from './settlementAmounts';

const row: ONDCSettlement = {
  _id: 'order-1',
  orderAmount: '500',
  shippingAmount: 40,
  toviCommission: { value: 0.05 },
};

// The commission is 5% of 500 + 40 = 540, shipping included: 27.00. The last row adds tcsIt and
// tcsGst, 27 + 2.7 + 2.7 = 32.40, and 540 - 32.40 leaves 507.6.
test.each<[ONDCSettlement['settlementData'], commission: string, settled: number]>([
  [undefined, '27.00', 540],
  [{ amount: 0, tcsIt: 0, tcsGst: 2.7 }, '27.00', 540],
  [{ amount: '507.6', tcsIt: 2.7, tcsGst: 2.7 }, '32.40', 507.6],
])('an order of 540 rupees with %j', (settlementData, commission, settled) => {
  const settlement = { ...row, settlementData };
  expect(commissionOf(settlement).toFixed(2)).toBe(commission);
  expect(settlementAmount(settlement)).toBe(settled);
});

test('rejected settlements are no earnings', () => {
  // One total is text: joined with a bare + it would give '100.520' instead of 120.5.
  const totals = { websitePendingPayment: '100.5', websiteCompletePayment: 20 };
  expect(totalEarnings({ ...totals, websitePendingRejected: 70 })).toBe(120.5);
  expect(totalEarnings({})).toBe(0);
});
