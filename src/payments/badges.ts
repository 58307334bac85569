import { isCancelled, isPaid } from '@/orders/vocabulary';
import type { OrderRecord, OrderStatus } from '@/state/records/orders';
import { Colors } from '@/ui/assets';

/** A round sign beside an order. Without a label it shows a shopping bag: the shop collects the money. */
export interface Badge {
  color: string;
  label?: string;
}

const UNPAID: (string | undefined)[] = [
  'order-place',
  'drafted',
  'payment-initiated',
  'payment-failed',
] satisfies OrderStatus[];

export const CANCELLED: Badge = { color: Colors.red, label: 'CANCELLED' };
export const EXPIRED: Badge = { color: Colors.grayType4, label: 'EXPIRED' };
const PAID: Badge = { color: Colors.green, label: 'PAID' };
const BY_SHOP: Badge = { color: Colors.primary };

/** How an order stands with its payment, in the words of those who pay or of those who wait for it. */
export function paymentBadge(
  order: Partial<OrderRecord>,
  { isPaidToShop, isSeller }: { isPaidToShop: boolean; isSeller: boolean },
): Badge {
  if (isCancelled(order)) return CANCELLED;
  if (order.orderStatus === 'order-expired') return EXPIRED;
  const isUnpaid = UNPAID.includes(order.orderStatus);
  if (isPaidToShop && (isUnpaid || isPaid(order))) return BY_SHOP;
  return isUnpaid ? { color: Colors.yellowText, label: isSeller ? 'PENDING' : 'UNPAID' } : PAID;
}

/** How a product that was bought with coins stands. */
export function rewardBadge({ orderStatus }: Partial<OrderRecord>): Badge {
  if (orderStatus === 'payment-completed') return PAID;
  const isOver = orderStatus === 'payment-failed' || orderStatus === 'order-cancelled';
  return isOver ? CANCELLED : { color: Colors.yellowText, label: 'UNPAID' };
}
