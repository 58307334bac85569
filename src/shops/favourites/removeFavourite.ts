import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import { shoppingSlice, updateShoppingUIConstraints, type ShoppingState } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { deleteAgentFromFavorite } from '../AgentActions';
import { favouriteShops, getVendorNearMeList } from '../ShopListActions';

const { SELLER_FAVORITE_DATA, SELLER_FAVORITE_PULL_TO_REFRESH } = AppConstants;

const hasMorePages = (favourites: Readonly<ShoppingState>) =>
  Number(favourites[AppConstants.SELLER_FAVORITE_TOTAL_PAGE]) >
  Number(favourites[AppConstants.SELLER_FAVORITE_PAGE_NUMBER]);

/** Takes a shop out of the favourites. The list's refresh sign shows until that is done. */
export const removeFavourite =
  (shop: StoreRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(
      updateShoppingUIConstraints({
        [AppConstants.SHOPPING_NEARME_VENDOR_DATA]: shop,
        [SELLER_FAVORITE_PULL_TO_REFRESH]: true,
      }),
    );
    const isRemoved = await dispatch(deleteAgentFromFavorite(shop._id));
    dispatch(updateShoppingUIConstraints({ [SELLER_FAVORITE_PULL_TO_REFRESH]: false }));
    if (!isRemoved) return;
    const favourites = shoppingSlice.read(getState());
    const others = favourites[SELLER_FAVORITE_DATA].filter(({ _id }) => _id !== shop._id);
    dispatch(updateShoppingUIConstraints({ [SELLER_FAVORITE_DATA]: others }));
    // The later pages have moved up by one shop, which the next page would leave out.
    if (hasMorePages(favourites)) void dispatch(favouriteShops.loadQuietly());
    void dispatch(getVendorNearMeList());
  };
