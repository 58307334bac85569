import { AppConstants } from '@/model/constants';
import { asPayment, PAISE, paise } from '@/orders/rules';
import { settingsSlice, userPickUpOrderSlice } from '@/state/slices';

const estimateOf = (state: object) =>
  userPickUpOrderSlice.read(state)[AppConstants.USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST] ?? {};

/**
 * What the delivery that a buyer asks for comes to, in rupees. A coin is worth a paisa. Coins pay the
 * courier's full price, without his discount.
 */
export function pickUpPrice(state: object) {
  const form = userPickUpOrderSlice.read(state);
  const { isDeliveryFree: isOffered } = form;
  const { freeDeliveryCredit } = settingsSlice.read(state)[AppConstants.SETTINGS_DATA];
  const { freeDeliveryExceed, freeDeliveryUnavailable, ...estimate } = estimateOf(state);
  const isOutsideRadius = Boolean(freeDeliveryUnavailable);
  const isBeyondLimit = Boolean(isOffered && freeDeliveryExceed && !isOutsideRadius);
  const isFree = Boolean(isOffered && !freeDeliveryExceed && !isOutsideRadius);

  const price = isFree ? 0 : paise(estimate.price);
  const reduction = isOutsideRadius ? freeDeliveryCredit : estimate.discountOffered;
  const payable = asPayment(price - paise(reduction));
  const discount = price - payable;

  const requiredCoins = isOutsideRadius ? payable : price;
  const coins = Number(form[AppConstants.USER_PICK_UP_ORDER_COIN_BALANCE]) || 0;
  const dueAfterCoins = asPayment(requiredCoins - coins);
  const spendsCoins = form[AppConstants.USER_PICK_UP_ORDER_PAYMENT_TYPE] === 'coins';
  const cost = spendsCoins ? requiredCoins : payable;
  return {
    isFree,
    /** The shop's free delivery is limited, and this one is beyond its limit. */
    isBeyondLimit,
    /** The address is too far away for it: the buyer gets a credit instead. */
    isOutsideRadius,
    price: price / PAISE,
    discount: discount / PAISE,
    payable: payable / PAISE,
    coins,
    requiredCoins,
    dueAfterCoins: dueAfterCoins / PAISE,
    // The rest depends on the chosen way to pay.
    cost: cost / PAISE,
    costDiscount: (price - cost) / PAISE,
    coinsToUse: spendsCoins ? requiredCoins - dueAfterCoins : 0,
    due: (spendsCoins ? dueAfterCoins : payable) / PAISE,
  };
}

/** What the order says of its price. */
export function pricedFields(state: object) {
  const { isFree, cost, costDiscount, due } = pickUpPrice(state);
  const { price } = estimateOf(state);
  return {
    orderStatus: due > 0 ? 'drafted' : 'payment-completed',
    shippingAmount: cost,
    freeDelivery: isFree,
    actualShippingAmount: price,
    shippingAmountDiscount: isFree ? price : costDiscount,
  } as const;
}
