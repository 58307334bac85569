import type { OrderRecord } from '@/model/records/orders';
import { Colors } from '@/ui/assets';

import { isCancelled, isPaid, isUnpaid } from '../vocabulary';

/** A round sign beside an order. Without a label it shows a shopping bag: the shop collects the money. */
export interface Badge {
  color: string;
  label?: string;
}

export const CANCELLED: Badge = { color: Colors.red, label: 'CANCELLED' };
export const EXPIRED: Badge = { color: Colors.grayType4, label: 'EXPIRED' };
const PAID: Badge = { color: Colors.green, label: 'PAID' };
const AWAITED: Badge = { color: Colors.yellowText, label: 'PENDING' };
const DUE: Badge = { ...AWAITED, label: 'UNPAID' };
export const BY_SHOP: Badge = { color: Colors.primary };

/** An unpaid order, as those who pay see it or those who wait for the money. */
export const unpaidBadge = (isSeller: boolean): Badge => (isSeller ? AWAITED : DUE);

/** How an order stands with its payment, in the words of those who pay or of those who wait for it. */
export function paymentBadge(
  order: Partial<OrderRecord>,
  { isPaidToShop, isSeller }: { isPaidToShop: boolean; isSeller: boolean },
): Badge {
  if (isCancelled(order)) return CANCELLED;
  if (order.orderStatus === 'order-expired') return EXPIRED;
  if (isPaidToShop && (isUnpaid(order) || isPaid(order))) return BY_SHOP;
  return isUnpaid(order) ? unpaidBadge(isSeller) : PAID;
}

/** How a product that was bought with coins stands. */
export function rewardBadge({ orderStatus }: Partial<OrderRecord>): Badge {
  if (orderStatus === 'payment-completed') return PAID;
  const isOver = orderStatus === 'payment-failed' || orderStatus === 'order-cancelled';
  return isOver ? CANCELLED : DUE;
}
