/*
 * Fetches what an order form needs besides the order: terms, courier charges and saved addresses
 * of buyers. The terms for sellers and for buyers come in one reply but belong to two slices, so
 * the first are written by the request and the second dispatched after it.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { request, type Outcome } from '@/state/requests';
import { addOrderSlice, updateUserPickUpOrderUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Reads the terms of orders and what the courier takes. Resolves with whether they came. */
export const shippingChargesAndTandCData = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const reply = await dispatch(
    request(addOrderSlice, {
      loading: AppConstants.ADD_ORDER_LOADING,
      send: ({ token }) => ApiService.ShippingChargesAndTandCApi({ token }),
      success: ({ data }) => Boolean(data),
      write: ({ data = {} }) => ({
        [AppConstants.ADD_ORDER_SHIPPING_CHARGES_DATA]: data.deliveryCosting ?? [],
        [AppConstants.ADD_ORDER_TERMS_AND_CONDITIONS_DATA]: data.orderPageTermsAndCondition ?? [],
      }),
    }),
  );
  // Without a reply the buyer's terms stay as they were, and the caller learns of it by false.
  if (!reply) return false;
  const { orderPageTermsAndConditionForBuyer: terms = [] } = reply.data ?? {};
  dispatch(
    updateUserPickUpOrderUIConstraints({
      [AppConstants.USER_PICK_UP_ORDER_TERMS_AND_CONDITIONS]: terms,
    }),
  );
  return true;
};

/** Finds saved addresses of buyers by a name or a phone number. */
export const buyerAddressSuggestions = (
  searchText: string,
  callback?: (outcome: Outcome) => void,
) =>
  request(addOrderSlice, {
    fills: AppConstants.ADD_ORDER_BUYER_ADDRESS_SUGGESTIONS,
    send: ({ token }) => ApiService.getBuyerAddressSuggestionApi({ token }, searchText),
    // An empty list counts as success, because Boolean([]) is true: finding nobody is no failure.
    success: ({ data }) => Boolean(data),
    write: ({ data = [] }) => ({ [AppConstants.ADD_ORDER_BUYER_ADDRESS_SUGGESTIONS]: data }),
    // Suggestions of an earlier search would otherwise stay under a text they do not match.
    writeFailure: () => ({ [AppConstants.ADD_ORDER_BUYER_ADDRESS_SUGGESTIONS]: [] }),
    callback,
  });
