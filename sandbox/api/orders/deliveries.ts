import type { CourierStatus, OrderRecord } from '@/model/records/orders';
import { isMadeByBuyer } from '@/orders/rules';
import { hasReached, isUnpaid } from '@/orders/vocabulary';

import { courier, type StoredOrder } from '../../town/orders';
import { pageAddress } from '../../town/pages';
import { Refusal } from '../handlers';

const STEP_MS = 30_000;
const STEPS: CourierStatus[] = [
  'looking_for_courier',
  'courier_assigned',
  'parcel_picked_up',
  'parcel_delivered',
];

/** Kilograms: the courier comes for a heavier parcel of a shop, and leaves it there. */
const HEAVIEST = 12;

const UNPAID: StoredOrder['orderStatus'][] = ['order-place', 'drafted', 'payment-initiated'];

/** Buyers name the most that their parcels may weigh. */
const isTooHeavy = (order: StoredOrder) =>
  !isMadeByBuyer(order) && Number(order.totalWeight) > HEAVIEST;

const statusAfter: Partial<Record<CourierStatus, StoredOrder['orderStatus']>> = {
  parcel_picked_up: 'order-pickup',
  parcel_delivered: 'order-delivered',
};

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
  order.orderStatus = (status && statusAfter[status]) ?? order.orderStatus;
  // It can be sent again.
  if (status === 'runner_cancelled') {
    Object.assign(order, {
      orderStatus: 'payment-completed',
      pickUpAskedAt: undefined,
      deliveryPartnerTaskId: undefined,
    });
  }
}

/** Nobody has paid it, and nobody will. */
export const lapse = (order: StoredOrder): StoredOrder =>
  Object.assign(
    order,
    isMadeByBuyer(order)
      ? { orderStatus: 'order-cancelled', cancelledBy: 'orderexpired' }
      : { orderStatus: 'order-expired' },
  );

/** The shipping of a reward is paid, if there is something to pay. */
export function payReward(order: StoredOrder, razorPayTransactionId?: string) {
  Object.assign(order, {
    orderStatus: 'payment-completed',
    razorPayTransactionId,
    trackingUrl: `${pageAddress('tracking')}?id=TOVI${order.orderId.slice(-4)}`,
  });
}

/** The gateway tells of a payment by itself, which takes a moment. */
const TOLD_AFTER_MS = 10_000;

/** Brings an order to where it is by now: its courier goes on, or nobody has paid it in time. */
export function catchUp(order: StoredOrder, now = Date.now()) {
  const { gatewayPayment, orderExpiresTime, orderStatus, pickUpAskedAt } = order;
  const isTold = gatewayPayment && now > gatewayPayment.at + TOLD_AFTER_MS;
  if (isTold && isUnpaid(order)) return payReward(order, gatewayPayment.id);
  // Whoever begins to pay a reward gets the whole time again.
  const since = (order.rewardType ? order.updatedAt : order.createdAt) ?? '';
  if (pickUpAskedAt) followCourier(order, pickUpAskedAt, now);
  else if (orderExpiresTime && UNPAID.includes(orderStatus)) {
    const isOver = now > Date.parse(since) + orderExpiresTime * 60_000;
    if (isOver) lapse(order);
  }
}

/** What a seller tells of an order that he brings himself. */
export type OwnDelivery = Pick<
  OrderRecord,
  'deliveryVendorStatus' | 'productDeliveryImage' | 'toviDeliveryStatusTracker'
>;

/** Notes the next step, or the photo that proves the delivery. */
export function bringOrder(order: StoredOrder, { productDeliveryImage, ...step }: OwnDelivery) {
  const isOut = hasReached(order, 'parcel_picked_up');
  const isSent = order.orderStatus === 'order-ready-to-pickup' || isOut;
  if (order.orderDeliveryMode !== 'SelfDelivery' || !isSent) {
    throw new Refusal('This order is not delivered by you.', 409);
  }
  if (productDeliveryImage) return Object.assign(order, { productDeliveryImage });

  const { deliveryVendorStatus: status } = step;
  const next = isOut ? 'parcel_delivered' : 'parcel_picked_up';
  if (!status || status !== next || hasReached(order, status)) {
    throw new Refusal('This order is further already.', 409);
  }
  if (isOut && !order.productDeliveryImage) throw new Refusal('Please upload a proof first.', 422);
  return Object.assign(order, step, { orderStatus: statusAfter[status] });
}

/** What the courier's service says of an order. */
export function courierStatus({ deliveryVendorStatus, toviDeliveryStatusTracker }: StoredOrder) {
  const last = toviDeliveryStatusTracker?.at(-1);
  return {
    OrderStatus: deliveryVendorStatus === 'runner_cancelled' ? 'cancelled' : deliveryVendorStatus,
    createdAt: last?.createdAt,
  };
}
