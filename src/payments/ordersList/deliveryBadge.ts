/*
 * Picks the badge that shows how far an order has come, from a table of colours and labels keyed
 * by status.
 */
import type { CourierStatus, OrderRecord, OrderStatus } from '@/state/records/orders';
import { Colors } from '@/ui/assets';

import { CANCELLED, EXPIRED, type Badge } from '../badges';

/**
 * The table is partial: a status without an entry yields undefined, and so no badge.
 */
const badges: Partial<Record<OrderStatus | CourierStatus, Badge>> = {
  'order-cancelled': CANCELLED,
  'payment-completed': { color: Colors.lightGreenType, label: 'PAID' },
  'order-expired': EXPIRED,
  'order-ready-to-pickup': { color: Colors.lightGreenType, label: 'PICK UP\nINITIATED' },
  courier_assigned: { color: Colors.yellowText, label: 'COURIER\nASSIGNED' },
  parcel_picked_up: { color: Colors.lightGreenType, label: 'ORDER\nPICKED UP' },
  parcel_delivered: { color: Colors.lightGreenType, label: 'ORDER\nCOMPLETED' },
};

const RECEIVED: Badge = { color: '#300787', label: 'ORDER\nRECEIVED' };

/**
 * The loose element type lets includes take any status, even undefined, while satisfies still
 * checks the spelling of each step.
 */
const COURIER_STEPS: (string | undefined)[] = [
  'courier_assigned',
  'parcel_picked_up',
  'parcel_delivered',
] satisfies CourierStatus[];

/** How far an order is that its buyer made: the courier's steps go before its own status. */
export function deliveryBadge(
  { orderStatus, deliveryVendorStatus }: Partial<OrderRecord>,
  isSeller: boolean,
): Badge | undefined {
  // A paid order whose parcel is picked up shows "ORDER PICKED UP"; a courier status outside the
  // list falls back to the order's own.
  const status = COURIER_STEPS.includes(deliveryVendorStatus) ? deliveryVendorStatus : orderStatus;
  // To the seller a paid order is one that has come in, while the buyer sees "PAID".
  if (status === 'payment-completed' && isSeller) return RECEIVED;
  return status && badges[status];
}
