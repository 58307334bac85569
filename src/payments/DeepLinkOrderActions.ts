import { AppConstants } from '@/model/constants';
import type { DeliveryAddress } from '@/model/records/locations';
import type { OrderRecord } from '@/model/records/orders';
import { Successes } from '@/orders/vocabulary';
import { oneByOne } from '@/platform/network/oneByOne';
import { ApiService, type ReplyOf } from '@/services/api';
import { request } from '@/state/requests';
import { deepLinkOrderDetailSlice, updateAddOrderUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

const { SUCCESS } = AppConstants;

/** Whatever is asked, the reply holds the order as it is by then. */
const ofLink = {
  loading: AppConstants.DEEP_LINK_ORDER_DETAIL_REQUEST_LOADING,
  status: AppConstants.DEEP_LINK_ORDER_DETAIL_REQUEST_STATUS,
  fills: AppConstants.DEEP_LINK_ORDER_DETAIL_DATA,
  announce: SUCCESS,
  write: ({ data }: ReplyOf<'GetOrderDetailsById'>) => ({
    [AppConstants.DEEP_LINK_ORDER_DETAIL_DATA]: data ?? {},
  }),
} as const;

type OrderCallback = (outcome: typeof SUCCESS, order: Partial<OrderRecord>) => void;

/** Reads an order that came as a link. The callback is called once there is one. */
export const getOrderDetailById =
  (id: string, callback?: OrderCallback): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request(deepLinkOrderDetailSlice, {
        ...ofLink,
        send: ({ token }) => ApiService.GetOrderDetailsById({ token }, id),
        success: { message: Successes.fetched },
      }),
    );
    if (!reply) return;
    const order: Partial<OrderRecord> = reply.data ?? {};
    const { totalWeight } = order;
    // The charge of its delivery is asked for by weight.
    if (totalWeight) {
      dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_WEIGHT]: totalWeight }));
    }
    callback?.(SUCCESS, order);
  };

const sendAddress = oneByOne();

/** Sets where an order that came as a link is delivered. Resolves with the message of a success. */
export const updateOrderAddress =
  (
    body: { userAddress: DeliveryAddress },
    orderId: string,
  ): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request(deepLinkOrderDetailSlice, {
        ...ofLink,
        send: ({ token }) =>
          sendAddress(() => ApiService.UpdateOfflineOrder({ ...body, token }, orderId)),
        success: { message: Successes.updated },
      }),
    );
    return reply?.message;
  };
