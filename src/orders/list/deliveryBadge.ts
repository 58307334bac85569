/*
 * Picks the badge for an order that a buyer made, by trying the courier's step, then missing
 * payment, then the order's own status.
 */
import type { CourierStatus, OrderRecord, OrderStatus } from '@/model/records/orders';
import { Colors } from '@/ui/assets';

import { BY_SHOP, CANCELLED, EXPIRED, unpaidBadge, type Badge } from '../parts/badges';
import { isCashOnDelivery } from '../rules';
import { isUnpaid } from '../vocabulary';

/**
 * Holds order statuses and courier steps in one table. It is partial: a status without an entry
 * gives undefined, and the caller must cope with having no badge.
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
 * Other courier statuses are passed over, and the order's own status decides.
 */
const COURIER_STEPS: CourierStatus[] = ['courier_assigned', 'parcel_picked_up', 'parcel_delivered'];

/** How far an order is that its buyer made: the courier's steps go before its own status. */
export function deliveryBadge(order: Partial<OrderRecord>, isSeller: boolean): Badge | undefined {
  const { orderStatus, deliveryVendorStatus: step } = order;
  // This goes first, so an order at "parcel_picked_up" reads "ORDER PICKED UP" even if it is still
  // unpaid.
  if (step && COURIER_STEPS.includes(step)) return badges[step];
  if (isUnpaid(order)) return unpaidBadge(isSeller);
  // A completed payment reads RECEIVED for the seller and BY_SHOP for a buyer with cash on
  // delivery; any other buyer falls through to PAID in the table.
  if (orderStatus === 'payment-completed') {
    if (isSeller) return RECEIVED;
    if (isCashOnDelivery(order)) return BY_SHOP;
  }
  return orderStatus && badges[orderStatus];
}
