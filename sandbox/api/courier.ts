import type { Coordinate } from '@/state/records/locations';
import type { DeliveryEstimate } from '@/state/records/orders';

import type { Account } from '../town';

const KILOMETRES_PER_DEGREE = 111.32;
const FARTHEST = 3;
const CHEAPEST = 35;
const DEAREST = 55;
const MINIMUM_BALANCE = 100;

interface Point {
  latitude?: Coordinate;
  longitude?: Coordinate;
}

/** Kilometres; exact enough within a town. */
function distance(one: Point, other: Point): number {
  const north = Number(one.latitude) - Number(other.latitude);
  const east = Number(one.longitude) - Number(other.longitude);
  const shrink = Math.cos((Number(one.latitude) * Math.PI) / 180);
  return Math.hypot(north, east * shrink) * KILOMETRES_PER_DEGREE;
}

/** Whether the courier brings a parcel from a shop to a place, and what the shop pays for it. */
export function courierCheck(shop: Account, to?: Point): DeliveryEstimate {
  const minBalanceForDelivery = MINIMUM_BALANCE;
  if (Number(shop.walletBalance ?? 0) < MINIMUM_BALANCE) {
    return { toviDelivery: false, insufficientBalance: true, minBalanceForDelivery };
  }
  const kilometres = to ? distance(shop.storeAddress ?? {}, to) : 0;
  const price = Math.round(CHEAPEST + ((DEAREST - CHEAPEST) * kilometres) / FARTHEST);
  return {
    // A place that isn't known is nowhere near.
    ...(kilometres <= FARTHEST
      ? { toviDelivery: true, price, message: 'Tovi delivery is available.' }
      : { toviDelivery: false, reason: `We deliver up to ${FARTHEST} kms from the shop.` }),
    insufficientBalance: false,
    minBalanceForDelivery,
  };
}
