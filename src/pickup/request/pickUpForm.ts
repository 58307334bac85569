import { AppConstants } from '@/model/constants';
import { defineForm } from '@/state/forms';
import { dropReplies } from '@/state/requests';
import { updateUserPickUpOrderUIConstraints, userPickUpOrderSlice } from '@/state/slices';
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
  },
);

const loaded = [
  AppConstants.USER_PICK_UP_ORDER_USER_ADDRESS,
  AppConstants.USER_PICK_UP_ORDER_COIN_BALANCE,
  AppConstants.USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST,
  AppConstants.USER_PICK_UP_ORDER_DATA,
  AppConstants.USER_PICK_UP_ORDER_REQUEST_STATUS,
] as const;

/** Leaves nothing behind for the next request, not even by a late reply. */
export const clearRequest = (): AppThunk => (dispatch) => {
  loaded.forEach((field) => dispatch(dropReplies(userPickUpOrderSlice, field)));
  dispatch(pickUpForm.start());
};

/** What the page asks or tells by itself, besides what became of its requests. */
export const Questions = {
  noAddress: 'NoDropAddress',
  noTerms: 'TermsNotAccepted',
  beyondLimit: 'FreeDeliveryExceed',
  cancel: 'CancelOrder',
} as const;

export const ask = (status: string) => pickUpForm.write({ status: { status, message: '' } });
