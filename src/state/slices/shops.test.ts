/*
 * Checks on a real store how the shopping and search states differ before and after a reset.
 */
import { AppConstants } from '@/model/constants';

import { createToviStore } from '../store';
import { resetSearchState, resetShoppingState, searchSlice, shoppingSlice } from './shops';

test('a reset gives the favourites their paging and takes the search footer flag away', () => {
  const store = createToviStore();
  // Reads the store anew at each call, so the later expectations see the state after the
  // dispatches.
  const shopping = () => shoppingSlice.read(store.getState());
  const search = () => searchSlice.read(store.getState());

  expect(shopping()).not.toHaveProperty(AppConstants.SELLER_FAVORITE_PAGE_NUMBER);
  expect(search()).toHaveProperty(AppConstants.SEARCH_FOOTER_LOADING, false);

  store.dispatch(resetShoppingState());
  store.dispatch(resetSearchState());

  expect(shopping()).toMatchObject({
    [AppConstants.SELLER_FAVORITE_PAGE_NUMBER]: 1,
    [AppConstants.SELLER_FAVORITE_TOTAL_PAGE]: null,
  });
  // Holds only if a reset replaces the state: merging would leave the old false in place.
  expect(search()).not.toHaveProperty(AppConstants.SEARCH_FOOTER_LOADING);
});
