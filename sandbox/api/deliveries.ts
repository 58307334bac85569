import { isMadeByBuyer } from '@/orders/rules';
import type { CourierStatus } from '@/state/records/orders';

import { courier, type StoredOrder } from '../town/orders';
import { pageAddress } from '../town/pages';

const STEP_MS = 30_000;
const STEPS: CourierStatus[] = [
  'looking_for_courier',
  'courier_assigned',
  'parcel_picked_up',
  'parcel_delivered',
];

/** Kilograms: the courier comes for a heavier parcel of a shop, and leaves it there. */
const HEAVIEST = 5;

const UNPAID: StoredOrder['orderStatus'][] = ['order-place', 'drafted', 'payment-initiated'];

/** Buyers give the class of their parcel's weight, which the courier knows. */
const isTooHeavy = (order: StoredOrder) =>
  (order.totalWeight ?? 0) > HEAVIEST && !isMadeByBuyer(order);

function followCourier(order: StoredOrder, askedAt: number, now: number) {
  const steps = isTooHeavy(order) ? [...STEPS.slice(0, 2), 'runner_cancelled' as const] : STEPS;
  const passed = steps.slice(0, Math.floor((now - askedAt) / STEP_MS) + 1);
  const status = passed.at(-1);
  const hasCourier = passed.length > 1 && status !== 'runner_cancelled';
  Object.assign(order, {
    deliveryPartnerTaskId: `task-${order._id}`,
    deliveryVendorStatus: status,
    courierinfo: hasCourier ? courier : undefined,
    trackingUrl: hasCourier ? pageAddress('tracking') : '',
    toviDeliveryStatusTracker: passed.map((step, index) => ({
      status: step,
      createdAt: new Date(askedAt + index * STEP_MS).toISOString(),
    })),
  });
  if (status === 'parcel_picked_up') order.orderStatus = 'order-pickup';
  if (status === 'parcel_delivered') order.orderStatus = 'order-delivered';
}

/** Brings an order to where it is by now: its courier goes on, or nobody has paid it in time. */
export function catchUp(order: StoredOrder, now = Date.now()) {
  const { createdAt = '', orderExpiresTime, orderStatus, pickUpAskedAt } = order;
  if (pickUpAskedAt) followCourier(order, pickUpAskedAt, now);
  else if (orderExpiresTime && UNPAID.includes(orderStatus)) {
    const isOver = now > Date.parse(createdAt) + orderExpiresTime * 60_000;
    if (!isOver) return;
    if (!isMadeByBuyer(order)) order.orderStatus = 'order-expired';
    else Object.assign(order, { orderStatus: 'order-cancelled', cancelledBy: 'orderexpired' });
  }
}

/** What the courier's service says of an order. */
export function courierStatus({ deliveryVendorStatus, toviDeliveryStatusTracker }: StoredOrder) {
  const last = toviDeliveryStatusTracker?.at(-1);
  return {
    OrderStatus: deliveryVendorStatus === 'runner_cancelled' ? 'cancelled' : deliveryVendorStatus,
    createdAt: last?.createdAt,
  };
}
