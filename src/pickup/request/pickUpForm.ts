import { AppConstants } from '@/model/constants';
import { defineForm } from '@/state/forms';
import {
  shoppingSlice,
  updateUserPickUpOrderUIConstraints,
  userPickUpOrderSlice,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** What a buyer says of the parcel that he wants to have picked up, and what became of it. */
export const pickUpForm = defineForm(
  { read: userPickUpOrderSlice.read, update: updateUserPickUpOrderUIConstraints },
  {
    address: AppConstants.USER_PICK_UP_ORDER_DROP_ADDRESS,
    detail: AppConstants.USER_PICK_UP_ORDER_DESCRIPTION,
    value: AppConstants.USER_PICK_UP_ORDER_AMOUNT,
    weight: AppConstants.USER_PICK_UP_ORDER_WEIGHT,
    paymentType: AppConstants.USER_PICK_UP_ORDER_PAYMENT_TYPE,
    coinsToUse: AppConstants.USER_PICK_UP_ORDER_COIN_PAYMENT_AMOUNT,
    addresses: AppConstants.USER_PICK_UP_ORDER_USER_ADDRESS,
    coins: AppConstants.USER_PICK_UP_ORDER_COIN_BALANCE,
    estimate: AppConstants.USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST,
    order: AppConstants.USER_PICK_UP_ORDER_DATA,
    status: AppConstants.USER_PICK_UP_ORDER_REQUEST_STATUS,
    shop: 'shop',
    isDeliveryFree: 'isDeliveryFree',
  },
);

/** Begins a request at the shop that was chosen last. Pages above may choose others. */
export const startRequest = (): AppThunk => (dispatch, getState) => {
  const shopping = shoppingSlice.read(getState());
  dispatch(
    updateUserPickUpOrderUIConstraints({
      shop: shopping[AppConstants.SHOPPING_NEARME_VENDOR_DATA],
      isDeliveryFree: shopping[AppConstants.SHOPPING_VENDOR_NEARME_FREE_DELIVERY],
    }),
  );
  dispatch(pickUpForm.write({ paymentType: 'razorpay', weight: 6 }));
};

/** What the page asks or tells by itself, besides what became of its requests. */
export const Questions = {
  noAddress: 'NoDropAddress',
  noTerms: 'TermsNotAccepted',
  beyondLimit: 'FreeDeliveryExceed',
  cancel: 'CancelOrder',
} as const;

export const ask = (status: string) => pickUpForm.write({ status: { status, message: '' } });
