/*
 * Has the payment gateway's order made or renewed and hands the resulting order to the caller.
 * `updateOrderAmount` sends the request, and on success `keep` stores the order in the slice that
 * fits its payer before the callback runs.
 */
import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { ApiService } from '@/services/api';
import type { PaymentOrderRequest } from '@/services/api/endpoints/orders';
import { request } from '@/state/requests';
import {
  addOrderSlice,
  updateAddOrderUIConstraints,
  updateDeepLinkOrderDetailUIConstraints,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

const { ERROR, SUCCESS } = AppConstants;

type PaymentOrderCallback = (
  ...outcome:
    [outcome: typeof SUCCESS, order: OrderRecord] | [outcome: typeof ERROR, message: string]
) => void;

/** An order belongs where its payer's screens look for it. */
const keep =
  (order: OrderRecord, payer: PaymentOrderRequest['requestedBy']): AppThunk =>
  (dispatch) => {
    // Any other payer, or none, leaves the store as it is; the caller then has the order only from
    // the callback.
    if (payer === 'vendor') {
      dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_DATA]: order }));
    } else if (payer === 'buyer') {
      const changes = { [AppConstants.DEEP_LINK_ORDER_DETAIL_DATA]: order };
      dispatch(updateDeepLinkOrderDetailUIConstraints(changes));
    }
  };

/** Makes or renews the payment gateway's orders of an order; a checkout can follow. */
export const updateOrderAmount =
  (
    payment: PaymentOrderRequest,
    callback: PaymentOrderCallback = () => undefined,
  ): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      request(addOrderSlice, {
        // Only the newest of the gateway's orders can be paid.
        fills: AppConstants.ADD_ORDER_DATA,
        send: ({ token }) => ApiService.UpdateOrderAmountAPI({ token, ...payment }),
        // A reply whose order has no id counts as a failure, even if the request itself went
        // through.
        success: ({ data }) => Boolean(data?._id),
        // The order is stored before the caller hears of it, so a checkout started from the
        // callback finds the new one in the store. A late reply to an overtaken request doesn't
        // get here.
        callback(outcome, { data, message }) {
          if (outcome === ERROR || !data) return callback(ERROR, message || 'Please try again.');
          dispatch(keep(data, payment.requestedBy));
          callback(SUCCESS, data);
        },
      }),
    );
