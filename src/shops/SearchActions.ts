/*
 * Searches shops by name, page by page, around the chosen place.
 */
import { ApiService } from '@/services/api';
import { AppConstants } from '@/state/constants';
import { pagedList } from '@/state/requests';
import { searchSlice } from '@/state/slices';

import type { ShopListReply } from './ShopListActions';
import { asker, chosenPlace } from './shopPlaces';
import { Successes } from './successes';

/** Shorter texts would find half the town. */
const SHORTEST_TEXT = 3;

/** The shops whose name holds a text. */
export const foundShops = pagedList(searchSlice, {
  rows: AppConstants.SEARCH_SHOPS_DATA,
  page: AppConstants.SEARCH_PAGE_NUMBER,
  loading: AppConstants.SEARCH_REQUEST_LOADING,
  loadingMore: AppConstants.SEARCH_FOOTER_LOADING,
  refreshing: AppConstants.SEARCH_PULL_TO_REFRESH_LOADING,
  status: AppConstants.SEARCH_REQUEST_STATUS,
  // The text isn't trimmed, so spaces count: "ab" gives no query, "abc" does.
  query: (state, search: string) =>
    search.length < SHORTEST_TEXT
      ? undefined
      : { ...chosenPlace(state), ...asker(state), category: '', search },
  send: (query): Promise<ShopListReply> => ApiService.VendorNearMeListApi(query),
  success: { message: Successes.shopsFound },
  read: ({ data }) => ({ rows: data?.vendorList }),
  // No total is read here, so the end shows only in a page without shops: one with a single shop
  // still leaves the flag false, an empty or missing list sets it.
  write: ({ data }) => ({
    [AppConstants.SEARCH_REACHED_LAST_PAGE]: !data?.vendorList?.length,
  }),
});
export const { load: getSearchListData } = foundShops;
