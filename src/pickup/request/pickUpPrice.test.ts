/*
 * Checks the price rules of a pick-up request against a real store filled through the slices' own
 * actions. Each row is turned into a state by stateOf, then priced, so settings, estimate and form
 * are read just as on the page. The first table covers the order's price fields and the amount
 * due, the second how many coins are spent.
 */
import { AppConstants } from '@/model/constants';
import type { DeliveryEstimate } from '@/model/records/orders';
import { updateSettingsUIConstraints, updateUserPickUpOrderUIConstraints } from '@/state/slices';
import { createToviStore } from '@/state/store';

import { pickUpPrice, pricedFields } from './pickUpPrice';

interface Given extends DeliveryEstimate {
  isOffered?: boolean;
  /**
   * In paise, so 4000 coins are worth 40 rupees. Zero still means paying with coins; only leaving
   * it out means razorpay.
   */
  coins?: number;
}

/** The state of a request page; coins, where they are given, are the way to pay. */
function stateOf({ isOffered = false, coins, ...estimate }: Given) {
  // A new store for each case keeps one row's state out of the next.
  const store = createToviStore();
  store.dispatch(
    updateSettingsUIConstraints({ [AppConstants.SETTINGS_DATA]: { freeDeliveryCredit: 30 } }),
  );
  // Without given coins the balance is still 2000, which shows that a balance alone lowers nothing
  // while razorpay is chosen.
  store.dispatch(
    updateUserPickUpOrderUIConstraints({
      isDeliveryFree: isOffered,
      [AppConstants.USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST]: estimate,
      [AppConstants.USER_PICK_UP_ORDER_PAYMENT_TYPE]: coins === undefined ? 'razorpay' : 'coins',
      [AppConstants.USER_PICK_UP_ORDER_COIN_BALANCE]: coins ?? 2000,
    }),
  );
  return store.getState();
}

const free = { isOffered: true, price: 85 };
/**
 * The offer is on, yet being outside the radius overrides it: 85 less the credit of 30 leaves 55.
 */
const far = { isOffered: true, freeDeliveryUnavailable: true };
const limited = { isOffered: true, freeDeliveryExceed: true, price: 120, discountOffered: 20 };

// Prices are worked out in paise: '19.99' less 5.5 is 1999 - 550 = 1449, or 14.49. For 10.5 less
// 10 the rest of 0.50 is raised to 1, so the discount shrinks to 9.5.
test.each<[Given, status: string, shipping: number, discount: number, due: number]>([
  [{ price: 85, discountOffered: 10 }, 'drafted', 75, 10, 75],
  [{ price: '19.99', discountOffered: 5.5 }, 'drafted', 14.49, 5.5, 14.49],
  [{ price: 85, discountOffered: 10, coins: 10_000 }, 'payment-completed', 85, 0, 0],
  [{ price: 45, discountOffered: 10, coins: 4000 }, 'drafted', 45, 0, 5],
  // The gateway takes no less than a rupee.
  [{ price: 50, coins: 4901 }, 'drafted', 50, 0, 1],
  [{ price: 50, coins: 4899 }, 'drafted', 50, 0, 1.01],
  [{ price: 50, coins: 5000 }, 'payment-completed', 50, 0, 0],
  [{ price: 10.5, discountOffered: 10 }, 'drafted', 1, 9.5, 1],
  [free, 'payment-completed', 0, 85, 0],
  [{ ...far, price: 85, coins: 6000 }, 'payment-completed', 55, 30, 0],
  [{ ...far, price: 85, coins: 5000 }, 'drafted', 55, 30, 5],
  [{ ...limited, coins: 10_000 }, 'drafted', 120, 0, 20],
  [limited, 'drafted', 100, 20, 100],
  // Nobody gets money for a delivery.
  [{ ...far, price: 20 }, 'payment-completed', 0, 20, 0],
])('%j is %s at %d', (given, orderStatus, shippingAmount, shippingAmountDiscount, due) => {
  const state = stateOf(given);
  // The check for free delivery compares identity, so a row must pass the free object itself and
  // not a copy.
  expect(pricedFields(state)).toEqual({
    orderStatus,
    shippingAmount,
    shippingAmountDiscount,
    freeDelivery: given === free,
    actualShippingAmount: given.price,
  });
  expect(pickUpPrice(state).due).toBe(due);
});

// A delivery for ₹12 needs 1200 coins. With 1160, the missing 40 paise are raised to a rupee, so
// only 1100 coins are spent.
test.each([
  [500, 500, 7],
  [1160, 1100, 1],
  [1500, 1200, 0],
])('of %d coins, %d go into a delivery for ₹12', (coins, coinsToUse, due) => {
  expect(pickUpPrice(stateOf({ price: 12, coins }))).toMatchObject({
    requiredCoins: 1200,
    coinsToUse,
    due,
  });
});
