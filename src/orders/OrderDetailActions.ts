/*
 * Reads one order, or how far its courier is, through the shared request helper. The screen
 * decides which slice takes the order, since the order's own screen and the one of pick-ups keep
 * separate state. The courier's answer is not written to the state here but handed to the caller's
 * callback.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { CourierStatusReply } from '@/model/records/orders';
import { ApiService, type ReplyOf } from '@/services/api';
import { request } from '@/state/requests';
import { addOrderSlice, userPickUpOrderSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { Successes } from './vocabulary';

const { ERROR, SUCCESS } = AppConstants;

/** The screen that shows the order: the order's own, or the one of pick-ups and catalogue orders. */
type OrderScreen = 'OrderPaymentDetails' | 'UserPickUpDetails';

/** Reads an order for its screen. A silent reading shows no loader. */
export const getSingleOrderDetail = (
  order_id: string,
  screen: OrderScreen = 'OrderPaymentDetails',
  silent = false,
): AppThunk<Promise<ReplyOf<'singleOrderDetail'> | undefined>> => {
  // Both screens send the same call and judge it by the same message; what differs is where
  // loader, status and order are kept.
  const reading = {
    send: ({ token }: LoginRecord) => ApiService.singleOrderDetail({ order_id, token }),
    success: { message: Successes.fetched },
  };
  if (screen === 'UserPickUpDetails') {
    return request(userPickUpOrderSlice, {
      ...reading,
      loading: silent ? undefined : AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_REQUEST_LOADING,
      status: AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_REQUEST_STATUS,
      fills: AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DATA,
      announce: SUCCESS,
      write: ({ data = {} }) => ({ [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DATA]: data }),
    });
  }
  return request(addOrderSlice, {
    ...reading,
    loading: silent ? undefined : AppConstants.ORDER_DETAIL_REQUEST_LOADING,
    status: AppConstants.ORDER_DETAIL_REQUEST_STATUS,
    fills: AppConstants.ORDER_DETAIL_DATA,
    // The amount to pay starts as the full order amount, or 0 if the reply has none, so a new
    // reading also replaces an amount set before.
    write: ({ data = {} }) => ({
      [AppConstants.ORDER_DETAIL_DATA]: data,
      [AppConstants.ORDER_DETAIL_PAYABLE_AMOUNT]: data.orderAmount ?? 0,
    }),
  });
};

type CourierCallback = (
  ...outcome: [outcome: typeof SUCCESS, courier: CourierStatusReply] | [outcome: typeof ERROR]
) => void;

/** Asks how far the courier of the shown order is. */
export const getSingleOrderDunzoStatus = (tid: string, callback: CourierCallback) =>
  request(addOrderSlice, {
    status: AppConstants.ORDER_DETAIL_REQUEST_STATUS,
    fills: AppConstants.ORDER_DETAIL_DATA,
    send: ({ token }) => ApiService.GetDunzoStatus({ tid, token }),
    // That no courier has been found yet is an answer too, so it must not reach the caller as an
    // error.
    success: ({ message }) =>
      message === Successes.courierStatus || message === Successes.noCourierYet,
    // On success the courier is an object even if the reply had no data, so its fields may be
    // missing. A failure passes no second argument.
    callback: (outcome, { data = {} }) =>
      outcome === SUCCESS ? callback(SUCCESS, data) : callback(ERROR),
  });
