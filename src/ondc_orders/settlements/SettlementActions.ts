/*
 * Defines the filters, the paged list and the single order of the settlement page, all kept in
 * `settlementSlice`. The list reads the filters from the state when it builds its query, so a
 * filter has to be written before the load that should obey it. Reading a single order likewise
 * depends on its version already being in the slice.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { defineForm } from '@/state/forms';
import { dropReplies, pagedList, request } from '@/state/requests';
import { settlementSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { isoText, PAGE_SIZE } from '../orderList';
import { serviceFor } from '../serviceFor';

/** What narrows the list. */
export const settlementFilters = defineForm(settlementSlice, {
  search: AppConstants.SETTLEMENT_ONDC_SEARCH_TEXT,
  start: AppConstants.SETTLEMENT_ONDC_START_DATE,
  end: AppConstants.SETTLEMENT_ONDC_END_DATE,
  status: AppConstants.SETTLEMENT_ONDC_STATUS,
});

/** What the network owes for each order. */
export const settlements = pagedList(settlementSlice, {
  rows: AppConstants.SETTLEMENT_ONDC_DATA,
  page: AppConstants.SETTLEMENT_ONDC_PAGE_NUMBER,
  pages: AppConstants.SETTLEMENT_ONDC_TOTAL_PAGES,
  loading: AppConstants.SETTLEMENT_ONDC_REQUEST_LOADING,
  loadingMore: AppConstants.SETTLEMENT_ONDC_FOOTER_LOADING,
  refreshing: AppConstants.SETTLEMENT_ONDC_PULL_TO_REFRESH,
  query: ({ token, _id: userId = '' }, state) => {
    const { search, start, end, status } = settlementFilters.read(state);
    return {
      token,
      limit: PAGE_SIZE,
      search,
      startDate: isoText(start),
      endDate: isoText(end),
      status,
      settlementStatus: '',
      paymentMode: '',
      userId,
    };
  },
  send: ApiService.GetONDCSettlementsApi,
  // The reply's flag is judged by its truth, so a missing one counts as a failure.
  success: ({ success }) => Boolean(success),
  read: ({ result }) => ({
    rows: result?.totalData?.sample,
    pages: Math.ceil((result?.totalData?.count ?? 0) / PAGE_SIZE),
  }),
  // Sums that are missing become an empty object; the page number then tells the view that the
  // server has answered at all.
  write: ({ result }) => ({
    [AppConstants.SETTLEMENT_ONDC_PAYMENTS_COUNT]: result?.websiteOrderPayment ?? {},
  }),
});

/** Reads the order of a settlement. Until it is there, none shows. */
export const getSingleOrderDetailsSettlement =
  (orderId: string): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    // Comes before the request so that the order opened last is gone from the dialog while the new
    // one is being read.
    dispatch(dropReplies(settlementSlice, AppConstants.SETTLEMENT_ONDC_SINGLE_ORDER_DETAILS, {}));
    return dispatch(
      request(settlementSlice, {
        loading: AppConstants.SETTLEMENT_ONDC_ORDER_DETAILS_LOADING,
        status: AppConstants.SETTLEMENT_ONDC_REQUEST_STATUS,
        fills: AppConstants.SETTLEMENT_ONDC_SINGLE_ORDER_DETAILS,
        send: ({ token }, state) => {
          // The version is looked up when the request is sent. '1.2.0' leads to the `V2` endpoint,
          // anything else, '' included, to the plain one.
          const version = settlementSlice.read(state)[AppConstants.SETTLEMENT_ONDC_ORDER_VERSION];
          return serviceFor(version, 'GetSingleSettlementOrderApi')({ token, orderId });
        },
        // A reply without `otherData` holds no order, so it counts as a failure even if the call
        // itself went through.
        success: ({ data }) => Boolean(data?.otherData),
        // Lines and details are written together. The drop above names just the details, so older
        // lines may remain until now, but the dialog shows lines only along with details.
        write: ({ data: { itemRes = [], otherData = {} } = {} }) => ({
          [AppConstants.SETTLEMENT_ONDC_SINGLE_ORDER_DATA]: itemRes,
          [AppConstants.SETTLEMENT_ONDC_SINGLE_ORDER_DETAILS]: otherData,
        }),
      }),
    );
  };
