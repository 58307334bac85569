/*
 * Holds the inventory's data side: what the list is filtered by, how its pages are fetched, and
 * the changes to a product's stock or existence. The filter, the rows and the request flags share
 * inventorySlice, and inventoryData builds each query from the filter as it stands at that moment.
 * A stock change is written into the loaded rows before the server answers and settled afterwards.
 * A deletion waits for its request and then loads the list again.
 */
import { AppConstants } from '@/model/constants';
import type { ONDCCatalogItem } from '@/model/records/ondcCatalog';
import { ApiService, type ServerReply } from '@/services/api';
import { defineForm } from '@/state/forms';
import { isUnderWay, pagedList, request } from '@/state/requests';
import { inventorySlice, updateInventoryUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { findItems, isBeingSaved } from '../OndcCatalogActions';

const {
  INVENTORY_CATALOG_DATA,
  INVENTORY_CATALOG_REQUEST_LOADING,
  INVENTORY_CATALOG_REQUEST_STATUS,
} = AppConstants;

const PAGE_SIZE = 20;

/** Which products the list shows: `status` is the number of the tab. */
export const inventoryChoice = defineForm(inventorySlice, {
  search: AppConstants.INVENTORY_CATALOG_SEARCH_TEXT,
  status: AppConstants.INVENTORY_CATALOG_STATUS,
  stocks: AppConstants.INVENTORY_CATALOG_DROP_DOWN_OPTIONS,
});

/** What the tabs ask for. */
const statuses = ['', 'active', 'pending', 'rejected', 'drafted'] as const;

export const inventoryData = pagedList(inventorySlice, {
  rows: INVENTORY_CATALOG_DATA,
  page: AppConstants.INVENTORY_CATALOG_PAGE_NUMBER,
  pages: AppConstants.INVENTORY_CATALOG_TOTAL_PAGES,
  loading: INVENTORY_CATALOG_REQUEST_LOADING,
  loadingMore: AppConstants.INVENTORY_CATALOG_FOOTER_LOADING,
  refreshing: AppConstants.INVENTORY_CATALOG_PULL_TO_REFRESH,
  // The stored tab number is turned into the server's word: 2 gives 'pending', while 0 and a
  // number beyond the list give '', which names no status.
  query: ({ token, _id: userId = '' }, state) => {
    const { search, status, stocks } = inventoryChoice.read(state);
    return { token, limit: PAGE_SIZE, search, status: statuses[status] ?? '', stocks, userId };
  },
  send: ApiService.ONDCInventoryAPI,
  // A reply without data counts as a failure, whatever else it carries.
  success: ({ data }) => Boolean(data),
  read: ({ data }) => ({ rows: data?.results, pages: data?.catCount }),
  // A reply without counts stores {}, so the tabs show 0 and not the dash that stands for counts
  // not yet known.
  write: ({ data }) => ({ [AppConstants.INVENTORY_CATALOG_COUNTS]: data?.count ?? {} }),
});

/**
 * Copies just the row with this id and passes the others on as they are, which spares their
 * memoised cards a new render. If the row is no longer loaded, nothing in the list changes.
 */
const showQuantity =
  (_id: string | undefined, availableQuantity: ONDCCatalogItem['availableQuantity']): AppThunk =>
  (dispatch, getState) => {
    const items = inventorySlice
      .read(getState())
      [INVENTORY_CATALOG_DATA].map((item) =>
        item._id === _id ? { ...item, availableQuantity } : item,
      );
    dispatch(updateInventoryUIConstraints({ [INVENTORY_CATALOG_DATA]: items }));
  };

/**
 * Names the request of one product. The request and isChanging must build the same string, or the
 * card would not notice its own save.
 */
const stockChange = (_id = '') => `updateCataloguesAvailableQuantity ${_id}`;

/** Also by the form, which has the stock, too. */
export const isChanging = (item: ONDCCatalogItem) =>
  isBeingSaved(item) || isUnderWay(inventorySlice, stockChange(item._id));

/** Puts a product in or out of stock. The list shows it at once, unless the server refuses. */
export const updateCataloguesAvailableQuantity =
  (isInStock: boolean, item: ONDCCatalogItem): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    const { _id = '' } = item;
    // Switching on sends a fixed '250', not the earlier quantity: a product with 12 that goes off
    // and on again has 250.
    const availableQuantity = isInStock ? '250' : '0';
    // Shown before the request is sent. The item passed in still holds the old quantity, which the
    // callback puts back after any outcome other than success.
    dispatch(showQuantity(_id, availableQuantity));
    return dispatch(
      request(inventorySlice, {
        loading: AppConstants.INVENTORY_CATALOG_UPDATE_LOADING,
        status: INVENTORY_CATALOG_REQUEST_STATUS,
        once: stockChange(_id),
        about: item.productName,
        changes: `product ${_id}`,
        isRepeatable: true,
        send: ({ token }) => ApiService.ONDCUpdateCatalogAPI({ token, availableQuantity, _id }),
        success: { success: true },
        // The list can have been read anew meanwhile.
        callback: (outcome) =>
          dispatch(
            showQuantity(
              _id,
              outcome === AppConstants.SUCCESS ? availableQuantity : item.availableQuantity,
            ),
          ),
      }),
    );
  };

/** Deletes a product, and reads the list anew from its first page. */
export const deleteCatalogue =
  ({ _id = '', productId = '', productName }: ONDCCatalogItem): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Awaited so that the reload below can't read the list while the deletion is still on its way.
    await dispatch(
      request(inventorySlice, {
        loading: INVENTORY_CATALOG_REQUEST_LOADING,
        status: INVENTORY_CATALOG_REQUEST_STATUS,
        once: `deleteCatalogue ${_id}`,
        about: productName,
        send: ({ token }): Promise<ServerReply> => ApiService.DeleteInventoryApi({ token, _id }),
        // Tells from the server's products whether this one is gone. An empty result counts as
        // deleted, since every() is true for an empty array; no result at all counts as not
        // deleted.
        find: async (account) => {
          const items = await findItems(account, productId);
          return { success: items?.every((item) => item._id !== _id) ?? false };
        },
        success: { success: true },
      }),
    );
    await dispatch(inventoryData.load());
  };

/** The next visit begins with all products. Those of a narrower choice don't stand in for them. */
export const leaveInventory = (): AppThunk => (dispatch, getState) => {
  // Read before start() resets it. The untouched choice is '', 0 and '', all falsy, and keeps the
  // loaded rows; leaving from tab 2 clears them.
  const { search, status, stocks } = inventoryChoice.read(getState());
  if (search || status || stocks) dispatch(inventoryData.clear());
  dispatch(inventoryChoice.start());
};
