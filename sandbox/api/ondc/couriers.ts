/*
 * Moves orders along their delivery by the clock instead of a timer: followCouriers works out from
 * pickUpAskedAt which step an order has reached by now and writes that onto it. Orders without
 * that time stay untouched.
 */
import type { ONDCFulfilmentCode } from '@/model/records/ondcOrders';

import type { Town } from '../../town';
import { appCourier, both, fulfilment, type StoredONDCOrder } from '../../town/ondc/orders';
import { payCharge } from '../payments/wallets';

const STEP_MS = 30_000;

const steps: { status: string; code: ONDCFulfilmentCode }[] = [
  { status: 'looking_for_courier', code: 'Packed' },
  { status: 'courier_assigned', code: 'Packed' },
  { status: 'parcel_picked_up', code: 'Order-picked-up' },
  { status: 'out_for_delivery', code: 'Out-for-delivery' },
  { status: 'parcel_delivered', code: 'Order-delivered' },
];

function follow(town: Town, order: StoredONDCOrder, askedAt: number) {
  // The first step holds at once and another follows each 30 seconds: after 65 seconds floor(65 /
  // 30) + 1 = 3 steps have passed, so the last is parcel_picked_up. From 120 seconds on slice
  // returns all five.
  const passed = steps.slice(0, Math.floor((Date.now() - askedAt) / STEP_MS) + 1);
  const last = passed.at(-1);
  if (!last) return;
  Object.assign(order, fulfilment(last.code));
  if (order.orderDeliveryMode === 'ToviDelivery') {
    // The fields of appCourier join from the second step on; before that this source is false,
    // which Object.assign skips.
    Object.assign(order, passed.length > 1 && appCourier, {
      deliveryVendorStatus: last.status,
      toviDeliveryStatusTracker: passed.map(({ status }) => ({ status })),
    });
  }
  if (last.code !== 'Packed') payCharge(town, order);
  if (last.code === 'Order-delivered') Object.assign(order, both('Completed'));
}

/** Brings every order that a courier was asked for to where he is by now. */
export function followCouriers(town: Town) {
  for (const order of town.ondcOrders) {
    if (order.pickUpAskedAt) follow(town, order, order.pickUpAskedAt);
  }
}
