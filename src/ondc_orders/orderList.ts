/*
 * Describes to `pagedList` how the seller's orders are asked for, judged and stored. `query`
 * builds the request from the slice, `send` picks the endpoint, and `read` and `write` take rows,
 * pages and counts from the reply. The overdue list shares all of this, and a query without
 * `status` is what marks it on the way.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { pagedList } from '@/state/requests';
import { ondcOrdersSlice } from '@/state/slices';

export const PAGE_SIZE = 20;

/** What the tabs of the order list ask for, by `ORDERS_ONDC_STATUS`. */
const statuses = ['', 'Accepted', 'Created', 'Completed', 'Cancelled'];

/**
 * An empty date stays '' instead of being converted, so an unset limit goes out as empty text.
 */
export const isoText = (date: Date | '') => date && date.toISOString();

/** The seller's orders on the network, as the search and the dates of the slice choose them. */
export const ondcOrders = pagedList(ondcOrdersSlice, {
  rows: AppConstants.ORDERS_ONDC_DATA,
  page: AppConstants.ORDERS_ONDC_PAGE_NUMBER,
  pages: AppConstants.ORDERS_ONDC_TOTAL_PAGES,
  loading: AppConstants.ORDERS_ONDC_REQUEST_LOADING,
  loadingMore: AppConstants.ORDERS_ONDC_FOOTER_LOADING,
  refreshing: AppConstants.ORDERS_ONDC_PULL_TO_REFRESH,
  status: AppConstants.ORDERS_ONDC_REQUEST_STATUS,
  query: ({ token, _id: userId = '' }, state, isOverdue = false) => {
    const fields = ondcOrdersSlice.read(state);
    const tab = fields[AppConstants.ORDERS_ONDC_STATUS];
    // An overdue query has no `status` key at all. The first tab has '', which is still a status,
    // so the two stay apart.
    return {
      token,
      limit: PAGE_SIZE,
      search: fields[AppConstants.ORDERS_ONDC_SEARCH_TEXT],
      startDate: isoText(fields[AppConstants.ORDERS_ONDC_START_DATE]),
      endDate: isoText(fields[AppConstants.ORDERS_ONDC_END_DATE]),
      searchOrderId: '',
      userId,
      ...(!isOverdue && { status: statuses[tab] ?? '' }),
    };
  },
  // Compares with `undefined` and not for truth, because the '' of the first tab must still reach
  // the normal list.
  send: ({ status, ...query }) =>
    status === undefined
      ? ApiService.getOverdueOrdersApi(query)
      : ApiService.GetONDCOrdersApi({ ...query, status }),
  success: { success: true },
  read: ({ data }) => ({
    rows: data?.ondcOrderData,
    pages: Math.ceil((data?.count ?? 0) / PAGE_SIZE),
  }),
  // Writes the one count that belongs to the list just loaded and leaves the other as it was.
  write: ({ data }, { status }) =>
    status === undefined
      ? { [AppConstants.ORDERS_ONDC_OVERDUE_COUNT]: data?.count ?? 0 }
      : { [AppConstants.ORDERS_ONDC_ORDERS_COUNT]: data?.toggleCount ?? {} },
});
