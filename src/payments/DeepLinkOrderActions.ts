import { Successes } from '@/orders/vocabulary';
import { ApiService } from '@/services/api';
import { AppConstants } from '@/state/constants';
import type { DeliveryAddress } from '@/state/records/locations';
import { request } from '@/state/requests';
import { deepLinkOrderDetailSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Sets where an order that came as a link is delivered. Resolves with the message of a success. */
export const updateOrderAddress =
  (
    body: { userAddress: DeliveryAddress },
    orderId: string,
  ): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request(deepLinkOrderDetailSlice, {
        loading: AppConstants.DEEP_LINK_ORDER_DETAIL_REQUEST_LOADING,
        status: AppConstants.DEEP_LINK_ORDER_DETAIL_REQUEST_STATUS,
        send: ({ token }) => ApiService.UpdateOfflineOrder({ ...body, token }, orderId),
        success: { message: Successes.updated },
        announce: AppConstants.SUCCESS,
        write: ({ data = {} }) => ({ [AppConstants.DEEP_LINK_ORDER_DETAIL_DATA]: data }),
      }),
    );
    return reply?.message;
  };
