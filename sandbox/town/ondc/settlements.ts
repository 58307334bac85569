/*
 * Derives a settlement from a stored order without changing it: the group of the order decides the
 * status, and the deductions from goods plus delivery reach the amount only when that status is
 * 'completed'.
 */
import type { ONDCSettlement, ONDCSettlementStatus } from '@/model/records/ondcOrders';
import { goodsAmount, rupees } from '@/orders/rules';

import { groupOf, type ONDCGroup, type StoredONDCOrder } from './orders';

const COMMISSION = 0.05;
const TAX = 0.005;

const statuses: Record<ONDCGroup, ONDCSettlementStatus> = {
  Created: 'pending',
  Accepted: 'pending',
  Completed: 'completed',
  Cancelled: 'rejected',
};

/** What the network pays for an order. The amount is known once the order has arrived. */
export function settlementOf(order: StoredONDCOrder): ONDCSettlement {
  const { _id, orderId, createdAt, context, customerName, orderAmount } = order;
  const shippingAmount = rupees(order.deliveryChargesValue);
  const total = orderAmount + shippingAmount;
  // Rounded to two decimals before it is used, so the amount deducted equals the figures shown as
  // tcsIt and tcsGst.
  const tax = rupees((total * TAX).toFixed(2));
  const additionalCharges = order.orderDeliveryMode === 'ToviDelivery' ? 12.5 : 0;
  // The tax stands twice, once for each of those figures: a total of 140 loses 7, 0.7 and 0.7, and
  // 12.5 more with 'ToviDelivery'.
  const deductions = [total * COMMISSION, tax, tax, additionalCharges];
  const status = statuses[groupOf(order)];
  return {
    _id,
    orderId,
    createdAt,
    context,
    name: customerName,
    orderAmount: String(orderAmount),
    shippingAmount,
    toviCommission: { value: COMMISSION },
    settlementData:
      status === 'completed'
        ? {
            status,
            amount: goodsAmount([
              { price: total },
              ...deductions.map((price) => ({ price: -price })),
            ]),
            tcsIt: tax,
            tcsGst: tax,
          }
        : { status },
    ...(additionalCharges && { additionalCharges }),
  };
}
