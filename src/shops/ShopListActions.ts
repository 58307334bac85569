/*
 * Sets up three paged shop lists in the shopping slice: the shops near the buyer, those of the
 * chosen place and the buyer's favourites. Each gives pagedList the state fields it uses, a query
 * built from the state, the request to send and a way to read the reply. The first two spread
 * shopLists, so they share one status field and one refresh flag, and both take the selected
 * category from the state when their query is built.
 */
import { AppConstants } from '@/model/constants';
import { ApiService, type ReplyOf } from '@/services/api';
import { pagedList } from '@/state/requests';
import { shoppingSlice } from '@/state/slices';
import type { RootState } from '@/state/store';

import { asker, buyerPosition, chosenPlace, hasPosition } from './shopPlaces';
import { Successes } from './successes';

type ShopListReply = ReplyOf<'VendorListApi'>;

/** The servers' refusal to send an empty list. Behind a page with shops, it ends the list. */
const hasNoShops = ({ message }: Partial<ShopListReply>, isLaterPage = false) =>
  message === 'No list has been found.' && !isLaterPage;

const category = (state: RootState) =>
  shoppingSlice.read(state)[AppConstants.SHOPPING_SELECTED_CATEGORY];

const shopLists = {
  status: AppConstants.SHOPPING_REQUEST_STATUS,
  refreshing: AppConstants.SHOPPING_REQUEST_PULL_TO_REFRESH_LOADING,
  success: { statusCode: 200 },
  announce: AppConstants.SUCCESS,
  // A reply without data gives undefined rows here instead of throwing.
  read: ({ data }: ShopListReply) => ({ rows: data?.vendorList }),
} as const;

/** The shops near the buyer. Without a position there are none to ask for. */
export const nearbyShops = pagedList(shoppingSlice, {
  ...shopLists,
  rows: AppConstants.SHOPPING_VENDOR_NEARME_LIST,
  page: AppConstants.SHOPPING_VENDOR_NEARME_PAGE_NUMBER,
  loading: AppConstants.SHOPPING_REQUEST_LOADING,
  loadingMore: AppConstants.SHOPPING_REQUEST_NEARME_FOOTER_LOADING,
  query(_account, state) {
    const position = buyerPosition(state);
    // Later spreads win where keys coincide: the buyer's own position replaces that of the chosen
    // place.
    return hasPosition(position)
      ? { ...chosenPlace(state), ...position, ...asker(state), category: category(state) }
      : undefined;
  },
  send: ApiService.VendorNearMeListApi,
  write: ({ data }) => ({
    [AppConstants.SHOPPING_VENDOR_NEARME_TOTAL_PAGE]: data?.totalCount ?? 0,
  }),
  // On a first page, the refusal empties the list, so that shops of an earlier query do not
  // linger. While the footer flag is set, the empty object leaves the rows that are already
  // loaded.
  writeFailure: (reply, fields) =>
    hasNoShops(reply, fields[AppConstants.SHOPPING_REQUEST_NEARME_FOOTER_LOADING])
      ? { [AppConstants.SHOPPING_VENDOR_NEARME_LIST]: [] }
      : {},
});
export const { load: getVendorNearMeList } = nearbyShops;

/** All shops of the chosen place. */
const allShops = pagedList(shoppingSlice, {
  ...shopLists,
  rows: AppConstants.SHOPPING_VENDOR_LIST,
  page: AppConstants.SHOPPING_VENDOR_PAGE_NUMBER,
  loading: shopLists.refreshing,
  loadingMore: AppConstants.SHOPPING_REQUEST_FOOTER_LOADING,
  // Checks the chosen place and not the buyer's own position, so this list also works for a place
  // that the buyer only picked.
  query(_account, state) {
    const place = chosenPlace(state);
    return hasPosition(place) ? { ...place, category: category(state) } : undefined;
  },
  send: ApiService.VendorListApi,
  write: ({ data }) => ({ [AppConstants.SHOPPING_VENDOR_TOTAL_PAGE]: data?.totalCount ?? 0 }),
  writeFailure: (reply, fields) =>
    hasNoShops(reply, fields[AppConstants.SHOPPING_REQUEST_FOOTER_LOADING])
      ? { [AppConstants.SHOPPING_VENDOR_LIST]: [] }
      : {},
});
export const { load: getVendorList } = allShops;

export const favouriteShops = pagedList(shoppingSlice, {
  rows: AppConstants.SELLER_FAVORITE_DATA,
  page: AppConstants.SELLER_FAVORITE_PAGE_NUMBER,
  pages: AppConstants.SELLER_FAVORITE_TOTAL_PAGE,
  loading: AppConstants.SELLER_FAVORITE_REQUEST_LOADING,
  loadingMore: AppConstants.SELLER_FAVORITE_FOOTER_REQUEST_LOADING,
  refreshing: AppConstants.SELLER_FAVORITE_PULL_TO_REFRESH,
  status: AppConstants.SELLER_FAVORITE_REQUEST_STATUS,
  // The position is spread without a check, so favourites are asked for even when it is unknown.
  query: ({ token }, state) => ({ token, limit: 10, ...buyerPosition(state) }),
  send: ApiService.FavouriteSellerGetApi,
  success: { message: Successes.favourites },
  announce: AppConstants.SUCCESS,
  // The page count is read here, next to the rows, whereas the other two lists store theirs
  // through write.
  read: ({ data }) => ({ rows: data?.docs, pages: data?.totalPages }),
});
export const { load: getFavouriteSellers } = favouriteShops;
