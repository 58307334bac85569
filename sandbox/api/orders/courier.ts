import { clamp } from 'es-toolkit/math/clamp';
import { Router } from 'express';

import type { Coordinate } from '@/model/records/locations';
import type { DeliveryCost, DeliveryEstimate } from '@/model/records/orders';
import type { DeliveryEstimateRequest } from '@/services/api/endpoints/orders';

import type { Account, Town } from '../../town';
import { areas } from '../../town/places';
import { handlersFor } from '../handlers';
import { findEmployer } from '../shops/shops';

interface Point {
  latitude?: Coordinate;
  longitude?: Coordinate;
}

interface CourierQuestion {
  vendorId: string;
  orderType?: 'Offline';
  userLatitude?: Coordinate;
  userLongitude?: Coordinate;
}

const KILOMETRES_PER_DEGREE = 111.32;
const MINIMUM_BALANCE = 100;

/** Kilometres from the shop, for what is ordered in a call, and what the courier takes for it. */
const FARTHEST_OF_CALLS = 3;
const CALL_CHARGES = [35, 55] as const;

const STEP = 500;
/** The app takes the first fifty rows for light parcels and the rest for heavy ones. */
const STEPS = 50;

/** Rupees for each half kilometre. */
const charges = (first: number, more: number): DeliveryCost[] =>
  Array.from({ length: STEPS }, (_, step) => ({
    minDistance: step * STEP,
    maxDistance: (step + 1) * STEP,
    deliveryCost: first + step * more,
  }));

/** What the courier takes, by the weight in kilograms up to which it holds. */
const chargeTables = [
  { upTo: 6, rows: charges(30, 10) },
  { upTo: 15, rows: charges(50, 15) },
];

/** Kilometres; exact enough within a town. */
function distance(one: Point, other: Point): number {
  const north = Number(one.latitude) - Number(other.latitude);
  const east = Number(one.longitude) - Number(other.longitude);
  const shrink = Math.cos((Number(one.latitude) * Math.PI) / 180);
  return Math.hypot(north, east * shrink) * KILOMETRES_PER_DEGREE;
}

const kilometresTo = (shop: Account, to: Point) => distance(shop.storeAddress ?? {}, to);

function isServed({ serviceablePincodes }: Town, to: Point): boolean {
  const [nearest] = Object.values(areas).sort((a, b) => distance(to, a) - distance(to, b));
  return serviceablePincodes.includes(nearest?.pincode ?? '');
}

/** Whether the courier brings a parcel of so many kilograms from a shop to a place, and for what. */
function estimateDelivery(town: Town, shop: Account, to: Point, weight: number): DeliveryEstimate {
  const table = chargeTables.find(({ upTo }) => weight <= upTo);
  if (!table) return { toviDelivery: false, reason: 'We carry up to 15 kgs.' };
  const metres = kilometresTo(shop, to) * 1000;
  // A place that isn't known is nowhere near.
  const row = table.rows.find(({ maxDistance }) => metres <= maxDistance);
  if (!row || !isServed(town, to)) {
    return { toviDelivery: false, reason: 'Currently, we are not serving in this area.' };
  }
  return { toviDelivery: true, price: row.deliveryCost, message: 'Tovi delivery is available.' };
}

/** Rupees off the courier's price for buyers who ask for him. */
const DISCOUNT = 10;

/** How far, in kilometres, and how much, in kilograms, a shop's free delivery brings. */
const FARTHEST_FREE = 3;
const HEAVIEST_FREE = 6;

/** What a buyer hears who has something picked up at a shop. */
function buyersTerms(kilometres: number, { freeDelivery, totalWeight }: DeliveryEstimateRequest) {
  if (!freeDelivery) return { discountOffered: DISCOUNT };
  if (kilometres > FARTHEST_FREE) return { freeDeliveryUnavailable: true };
  if (Number(totalWeight) <= HEAVIEST_FREE) return {};
  const message = `Free delivery is for parcels of up to ${HEAVIEST_FREE} kgs.`;
  return { freeDeliveryExceed: true, message, discountOffered: DISCOUNT };
}

/** Whether the courier comes for what a shop sells in a call. */
export function courierCheck(town: Town, shop: Account, to?: Point): DeliveryEstimate {
  const minBalanceForDelivery = MINIMUM_BALANCE;
  if (Number(shop.walletBalance ?? 0) < MINIMUM_BALANCE) {
    return { toviDelivery: false, insufficientBalance: true, minBalanceForDelivery };
  }
  const isTooFar = to && kilometresTo(shop, to) > FARTHEST_OF_CALLS;
  const estimate = estimateDelivery(town, shop, to ?? shop.storeAddress ?? {}, 0);
  return {
    ...(isTooFar
      ? { toviDelivery: false, reason: `We deliver up to ${FARTHEST_OF_CALLS} kms from the shop.` }
      : { ...estimate, price: estimate.price && clamp(Number(estimate.price), ...CALL_CHARGES) }),
    insufficientBalance: false,
    minBalanceForDelivery,
  };
}

export function courierApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const api = Router();

  api.post(
    '/order/deliverystatus',
    signedIn<CourierQuestion>((_seller, { body }) => {
      const { vendorId, orderType, userLatitude: latitude, userLongitude: longitude } = body;
      const to = orderType === 'Offline' ? undefined : { latitude, longitude };
      return { success: true, data: courierCheck(town, findEmployer(town, vendorId), to) };
    }),
  );

  api.post(
    '/order/delivery-estimation',
    signedIn<DeliveryEstimateRequest>((_account, { body }) => {
      const { vendorId, userLatitude: latitude, userLongitude: longitude, totalWeight } = body;
      const shop = findEmployer(town, vendorId);
      const to = { latitude, longitude };
      const estimate = estimateDelivery(town, shop, to, Number(totalWeight));
      const isForBuyer = estimate.toviDelivery && body.orderCreatedBy === 'buyer';
      const terms = isForBuyer ? buyersTerms(kilometresTo(shop, to), body) : {};
      return { success: true, data: { ...estimate, ...terms } };
    }),
  );

  api.post(
    '/order/order-parameters',
    signedIn(() => ({
      success: true,
      data: { deliveryCosting: chargeTables.flatMap(({ rows }) => rows), ...town.orderTerms },
    })),
  );

  return api;
}
