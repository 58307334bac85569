/*
 * Tells whether the wizard's tabs are filled in, by running each form's own error finder over the
 * values in the state. Nothing is stored, so the answer follows each change of the state.
 */
import type { FormOf } from '@/state/forms';
import type { FormErrors } from '@/ui/forms';

import { findPayoutErrors, payoutForm } from './bank/payoutForm';
import { findPickupErrors, pickupForm } from './pickup/pickupForm';
import { findSellerErrors, sellerForm } from './seller/sellerForm';
import { findShopErrors, shopForm } from './shop/shopForm';

/**
 * Counts keys, not messages: an error finder must leave out the fields that are right.
 */
const isFilled =
  <Values extends object>(form: FormOf<Values>, errorsOf: (values: Values) => FormErrors<Values>) =>
  (state: object) =>
    Object.keys(errorsOf(form.read(state))).length === 0;

const isShopFilled = isFilled(shopForm, findShopErrors);
const isPickupFilled = isFilled(pickupForm, findPickupErrors);

/** By the rules that mark the fields, so that whatever holds a tab back is shown on it. */
export const isShopComplete = (state: object) => isShopFilled(state) && isPickupFilled(state);
export const isSellerComplete = isFilled(sellerForm, findSellerErrors);
/**
 * Holds even while the bank's picture is on the device only, so it does not replace
 * uploadBankImages.
 */
export const isBankComplete = isFilled(payoutForm, findPayoutErrors);

export const isComplete = (state: object) =>
  isShopComplete(state) && isSellerComplete(state) && isBankComplete(state);
