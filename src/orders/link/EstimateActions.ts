/*
 * Asks the delivery service for a price to the customer's address and keeps the answer in the
 * order form. The address and weight are read from the store once, before the request, and an
 * address without coordinates ends the action there. A refusal by the courier is handled as a
 * failure, which clears the price held so far.
 */
import { AppConstants } from '@/model/constants';
import { deviceId } from '@/platform/device/deviceId';
import { ApiService } from '@/services/api';
import { request, type Outcome } from '@/state/requests';
import {
  addOrderSlice,
  deepLinkOrderDetailSlice,
  updateAddOrderUIConstraints,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

const { ADD_ORDER_DELIVERY_ESTIMATE, ADD_ORDER_REQUEST_STATUS, ERROR } = AppConstants;

const NOT_ON_MAP = 'This address is not on the map. Please choose another one.';

/** Asks what the courier takes from a shop, or from the seller's own, to the customer's address. */
export const addOrderDeliveryEstimate =
  (
    shopId?: string,
    requestByVendor = true,
    callback?: (outcome: Outcome, reply: object) => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const form = addOrderSlice.read(state);
    const { region = {}, address_line2 } = form[AppConstants.ADD_ORDER_CUSTOMER_ADDRESS] ?? {};
    const { latitude: userLatitude, longitude: userLongitude } = region;
    // A coordinate of 0 is treated like a missing one. Nothing is sent then; the form's status and
    // the callback both get the error.
    if (!userLatitude || !userLongitude) {
      const status = { status: ERROR, message: NOT_ON_MAP };
      dispatch(updateAddOrderUIConstraints({ [ADD_ORDER_REQUEST_STATUS]: status }));
      callback?.(ERROR, new Error(NOT_ON_MAP));
      return;
    }
    // Stands in for the weight when the form has none. A form weight of 0 also falls through to
    // this order's weight, and then to 0.
    const linkOrder =
      deepLinkOrderDetailSlice.read(state)[AppConstants.DEEP_LINK_ORDER_DETAIL_DATA];
    await dispatch(
      request(addOrderSlice, {
        loading: AppConstants.ADD_ORDER_DELIVERY_ESTIMATE_LOADING,
        status: ADD_ORDER_REQUEST_STATUS,
        fills: ADD_ORDER_DELIVERY_ESTIMATE,
        send: async ({ token, _id: ownId = '' }) =>
          ApiService.offlineOrderToviDeliveryStatus({
            deviceId: await deviceId(),
            token,
            vendorId: shopId || ownId,
            userLatitude,
            userLongitude,
            usersAddress: address_line2,
            requestByVendor,
            totalWeight: form[AppConstants.ADD_ORDER_WEIGHT] || linkOrder.totalWeight || 0,
          }),
        // The reply can succeed while the courier declines, so both flags have to be true.
        success: ({ success, data }) => success === true && data?.toviDelivery === true,
        write: ({ data }) => ({ [ADD_ORDER_DELIVERY_ESTIMATE]: data }),
        // Drops the old price, so that an earlier 45 can't pass for the price of a refused
        // delivery. The courier's reason, if there is one, becomes the message of the status.
        writeFailure: ({ data }) => ({
          [ADD_ORDER_DELIVERY_ESTIMATE]: undefined,
          ...(data?.reason && {
            [ADD_ORDER_REQUEST_STATUS]: { status: ERROR, message: data.reason },
          }),
        }),
        callback,
      }),
    );
  };
