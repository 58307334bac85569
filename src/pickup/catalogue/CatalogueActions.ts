/*
 * Thunks that load a shop's products, categories and search results into the seller catalogue
 * slice and keep the buyer's cart there. The slice holds two lists of sections: the products on
 * show, which a change of category or order replaces, and the cart list, which carries the counts
 * across such changes. openCatalogue has to come first, because the requests for products take the
 * seller's id from the shop it stores. After that updateValue writes a new count to both lists,
 * and refreshCart and refreshShop bring stored data up to date.
 */
import { clamp } from 'es-toolkit/math/clamp';

import { AppConstants } from '@/model/constants';
import type { CatalogueProduct } from '@/model/records/pickup';
import type { StoreRecord } from '@/model/records/shops';
import { ApiService } from '@/services/api';
import { optionsOf } from '@/services/options';
import { request, type Outcome } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { sellerCatalogSlice, updateCataloguesUIConstraints } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { changesIn, productsOf, renewed, stockOf, withNewer, withQuantity } from './cartRules';

const {
  SELLER_CATALOG_CART_DATA,
  SELLER_CATALOG_CATEGORIES,
  SELLER_CATALOG_DATA,
  SELLER_CATALOG_REQUEST_LOADING,
  SELLER_CATALOG_REQUEST_STATUS,
  SELLER_CATALOG_SEARCHED_DATA,
  SUCCESS,
} = AppConstants;

const sellerIdIn = (state: RootState) => sellerCatalogSlice.read(state).shop?._id ?? '';

/** Sellers see their own catalogue as it is, without a cart. */
export function isOwnCatalogue(state: RootState): boolean {
  const sellerId = sellerIdIn(state);
  // An empty seller id is ruled out first, so with no shop in the slice the answer is false
  // whatever the account holds.
  return Boolean(sellerId) && sellerId === signedIn(state)._id;
}

/** Loads the products of the chosen category in the chosen order. The cart stays as it is. */
export const cataloguesData = (callback?: (outcome: Outcome) => void) =>
  request(sellerCatalogSlice, {
    loading: SELLER_CATALOG_REQUEST_LOADING,
    status: SELLER_CATALOG_REQUEST_STATUS,
    fills: SELLER_CATALOG_DATA,
    send({ token }, state) {
      const fields = sellerCatalogSlice.read(state);
      return ApiService.getSellerCatalogues({
        token,
        category: fields[AppConstants.SELLER_CATALOG_CATEGORY],
        sellerId: sellerIdIn(state),
        sortBy: fields[AppConstants.SELLER_CATALOG_SORTING_OPTION] || 0,
      });
    },
    // A reply without data counts as a failure, which empties the products through writeFailure.
    success: ({ data }) => Boolean(data),
    announce: SUCCESS,
    write({ data = [] }, { [SELLER_CATALOG_CART_DATA]: cart }) {
      // The cart's counts are laid over the loaded products: with 2 of a product in the cart it is
      // shown with 2, and a product the cart lacks gets 0.
      const counts = new Map(productsOf(cart).map(({ _id, quantity }) => [_id, quantity]));
      const catalogue = data.map(({ categoryName, catalogues = [] }) => ({
        categoryName,
        data: catalogues.map((item) => ({ ...item, quantity: counts.get(item._id) ?? 0 })),
      }));
      // The merge into the cart gets sections that already carry these counts, not the bare items
      // of the reply.
      return {
        [SELLER_CATALOG_DATA]: catalogue,
        [SELLER_CATALOG_CART_DATA]: withNewer(cart, catalogue),
      };
    },
    // Only the products are emptied. The cart must outlive a failed change of category.
    writeFailure: () => ({ [SELLER_CATALOG_DATA]: [] }),
    callback,
  });

/**
 * Leaves the chosen category and order aside, since the cart can hold products of other categories
 * than the one on show. It names no loading or status field.
 */
const readCart = () =>
  request(sellerCatalogSlice, {
    send: ({ token }, state) =>
      ApiService.getSellerCatalogues({
        token,
        category: '',
        sellerId: sellerIdIn(state),
        sortBy: 0,
      }),
    success: ({ data }) => Boolean(data),
    write({ data = [] }, fields) {
      // The sections are flattened because both lists are renewed from the same items, so that the
      // page and the cart agree.
      const items = data.flatMap(({ catalogues = [] }) => catalogues);
      return {
        [SELLER_CATALOG_DATA]: renewed(fields[SELLER_CATALOG_DATA], items),
        [SELLER_CATALOG_CART_DATA]: renewed(fields[SELLER_CATALOG_CART_DATA], items),
      };
    },
  });

/**
 * Reads anew, unseen, what the products of the cart cost and how many there are. Resolves with what
 * has changed.
 */
export const refreshCart = (): AppThunk<Promise<string[]>> => async (dispatch, getState) => {
  // A function and not a value: the state has to be read again after the request, or the old cart
  // would be compared with itself.
  const cart = () => sellerCatalogSlice.read(getState())[SELLER_CATALOG_CART_DATA];
  const before = cart();
  await dispatch(readCart());
  return changesIn(before, cart());
};

/** Opens a shop's catalogue with an empty cart. */
export const openCatalogue =
  (shop: StoreRecord | undefined, callback?: (outcome: Outcome) => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const nothing = { [SELLER_CATALOG_DATA]: [], [SELLER_CATALOG_CART_DATA]: [] };
    // Must run before the loads, as cataloguesData reads the shop's id from the slice. Emptying
    // both lists keeps the products of a former shop out of the new cart.
    dispatch(updateCataloguesUIConstraints({ shop, ...nothing }));
    // The two loads run side by side, and the callback hears only of the products.
    await Promise.all([dispatch(cataloguesData(callback)), dispatch(SellerCategories())]);
  };

/**
 * Reads anew what the catalogue's shop takes for a delivery. Tells whether that worked; if not, the
 * shop stays as it was.
 */
export const refreshShop = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const reply = await dispatch(
    request(sellerCatalogSlice, {
      send: ({ _id: userId = '' }, state) =>
        ApiService.VendorDetailsApiById({ storeId: sellerIdIn(state), userId }),
      // Checked down to shopDetails, so that write does not replace the shop with undefined.
      success: ({ responseBody }) => Boolean(responseBody?.data?.shopDetails),
      write: ({ responseBody }) => ({ shop: responseBody?.data?.shopDetails }),
    }),
  );
  return Boolean(reply);
};

export const SellerCategories = () =>
  request(sellerCatalogSlice, {
    loading: SELLER_CATALOG_REQUEST_LOADING,
    status: SELLER_CATALOG_REQUEST_STATUS,
    fills: SELLER_CATALOG_CATEGORIES,
    send: ({ token }) => ApiService.getOndcCatelogCategoriesApi({ token }),
    success: { success: true },
    announce: SUCCESS,
    write: ({ data = [] }) => ({
      [SELLER_CATALOG_CATEGORIES]: [
        { label: 'All Categories', value: '' },
        ...optionsOf(data.map(({ title }) => title)),
      ],
    }),
    // The empty list is what the page looks for when it decides to ask again. A successful reply
    // leaves at least "All Categories", even without titles.
    writeFailure: () => ({ [SELLER_CATALOG_CATEGORIES]: [] }),
  });

export const fetchCatalogues = (search: string, callback?: (outcome: Outcome) => void) =>
  request(sellerCatalogSlice, {
    loading: AppConstants.SELLER_CATALOG_SEARCH_LOADING,
    fills: SELLER_CATALOG_SEARCHED_DATA,
    send: (_account, state) => ApiService.searchCatalogues({ search, sellerId: sellerIdIn(state) }),
    // Goes by status and not by data, so a reply with a status but no data is an empty result and
    // not a failure.
    success: ({ status }) => Boolean(status),
    write: ({ data = [] }) => ({ [SELLER_CATALOG_SEARCHED_DATA]: data }),
    writeFailure: () => ({ [SELLER_CATALOG_SEARCHED_DATA]: [] }),
    callback,
  });

/** Puts a product into the cart or takes it out, one unit at a time, as far as the shop has it. */
export const updateValue =
  (shown: CatalogueProduct, step: 1 | -1, lowest = 0): AppThunk =>
  (dispatch, getState) => {
    const fields = sellerCatalogSlice.read(getState());
    const list = fields[SELLER_CATALOG_CART_DATA];
    const id = shown._id;
    // The cart's own entry wins over the product passed in, whose quantity may be out of date, for
    // instance when it comes from a search.
    const listed = productsOf(list).find(({ _id }) => _id === id);
    const product = listed ?? shown;
    // With 2 in stock and 2 in the cart, a step of 1 gives 3, which is clamped back to 2. The
    // upper bound never falls below the lower: with lowest 1 and no stock the range is 1 to 1. If
    // the stock has dropped to 1 while 4 are in the cart, even a step up brings the count down to
    // 1.
    const quantity = clamp(product.quantity + step, lowest, Math.max(lowest, stockOf(product)));
    if (quantity === product.quantity) return;
    // A search finds products that the shop's list lacks, be it older or not there at all.
    const cart = listed
      ? list
      : withNewer(list, [{ categoryName: shown.categoryId ?? '', data: [shown] }]);
    // Both lists change in one dispatch, so no render sees the new count in one and the old count
    // in the other.
    dispatch(
      updateCataloguesUIConstraints({
        [SELLER_CATALOG_DATA]: withQuantity(fields[SELLER_CATALOG_DATA], id, quantity),
        [SELLER_CATALOG_CART_DATA]: withQuantity(cart, id, quantity),
      }),
    );
  };
