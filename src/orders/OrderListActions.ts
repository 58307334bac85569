/*
 * Keeps two paged lists of orders that are fetched by the same server call but held in different
 * slices. They share how a page is asked for, judged and read, and differ in the state keys they
 * fill. The request type picks the list on loading and then goes along to the server.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { OrderListType } from '@/model/records/orders';
import { ApiService, type ReplyOf } from '@/services/api';
import { pagedList } from '@/state/requests';
import { addOrderSlice, userPickUpOrderSlice } from '@/state/slices';
import type { RootState } from '@/state/store';

import { holdsOwnOrders, Successes } from './vocabulary';

const listOf = {
  success: { message: Successes.listed },
  // The type goes out with the token, and nothing here checks that it suits the list. Loading a
  // list directly with a type of the other one would put those orders among the wrong rows.
  query: ({ token }: LoginRecord, _state: RootState, requestType?: OrderListType) => ({
    token,
    requestType,
  }),
  send: ApiService.GetOrders,
  // Without data both fields are undefined, which leaves it to the paged list what to do with a
  // reply that has no rows.
  read: ({ data }: ReplyOf<'GetOrders'>) => ({ rows: data?.docs, pages: data?.totalPages }),
};

/** What sellers made for buyers, in calls or as links. */
export const sellerOrders = pagedList(addOrderSlice, {
  ...listOf,
  rows: AppConstants.ORDER_DATA,
  page: AppConstants.ORDER_PAGE_NUMBER,
  pages: AppConstants.ORDER_TOTAL_PAGE,
  loading: AppConstants.ORDER_REQUEST_LOADING,
  loadingMore: AppConstants.ORDER_FOOTER_LOADING,
  refreshing: AppConstants.ORDER_PULL_TO_REFRESH_LOADING,
  status: AppConstants.ORDER_REQUEST_STATUS,
});

/** What buyers ordered themselves: pick-ups, catalogue orders and rewards. */
export const buyerOrders = pagedList(userPickUpOrderSlice, {
  ...listOf,
  rows: AppConstants.USER_PICK_UP_GET_ORDERS_DATA,
  page: AppConstants.USER_PICK_UP_GET_ORDER_PAGE_NUMBER,
  pages: AppConstants.USER_PICK_UP_GET_ORDER_TOTAL_PAGE,
  loading: AppConstants.USER_PICK_UP_GET_ORDER_REQUEST_LOADING,
  loadingMore: AppConstants.USER_PICK_UP_GET_ORDER_FOOTER_LOADING,
  refreshing: AppConstants.USER_PICK_UP_GET_ORDER_PULL_TO_REFRESH_LOADING,
  status: AppConstants.USER_PICK_UP_GET_ORDER_REQUEST_STATUS,
});

/** Loads the first page of the list that holds such orders. */
export const getOrders = (requestType?: OrderListType) =>
  (holdsOwnOrders(requestType) ? buyerOrders : sellerOrders).load(requestType);
