import type { ONDCSettlement, ONDCSettlementTotals } from '@/model/records/ondcOrders';
import { rupees } from '@/orders/rules';

/** All of these are rupees. */
export const orderTotal = ({ orderAmount, shippingAmount }: ONDCSettlement) =>
  rupees(orderAmount) + rupees(shippingAmount);

/** What the seller is paid, which is the whole order until the server has settled it. */
export const settlementAmount = (row: ONDCSettlement) =>
  rupees(row.settlementData?.amount) || orderTotal(row);

export function commissionOf(row: ONDCSettlement): number {
  const { tcsIt, tcsGst } = row.settlementData ?? {};
  const taxes = tcsIt ? rupees(tcsIt) + rupees(tcsGst) : 0;
  return orderTotal(row) * rupees(row.toviCommission?.value) + taxes;
}

export const totalEarnings = (totals: ONDCSettlementTotals) =>
  rupees(totals.websitePendingPayment) + rupees(totals.websiteCompletePayment);
