import { AppConstants } from '@/model/constants';
import { dropReplies } from '@/state/requests';
import { shoppingSlice, updateShoppingUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { addToFavoriteAgent, deleteAgentFromFavorite } from '../AgentActions';
import { getFavouriteSellers, getVendorNearMeList } from '../ShopListActions';

const { SHOPPING_VENDOR_DETAILS } = AppConstants;

const markShop =
  (shopId: string, isFavorite: boolean): AppThunk =>
  (dispatch, getState) => {
    const details = shoppingSlice.read(getState())[SHOPPING_VENDOR_DETAILS];
    if (details.shopDetails?._id !== shopId) return;
    const shopDetails = { ...details.shopDetails, isFavorite };
    // A reply that is on its way may not know of the change.
    dispatch(dropReplies(shoppingSlice, SHOPPING_VENDOR_DETAILS));
    dispatch(
      updateShoppingUIConstraints({ [SHOPPING_VENDOR_DETAILS]: { ...details, shopDetails } }),
    );
  };

/** Makes the shop on show a favourite, or one no longer. Resolves with whether that was done. */
export const keepFavourite =
  (shopId: string, isFavorite: boolean): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const change = isFavorite ? addToFavoriteAgent : deleteAgentFromFavorite;
    if (!(await dispatch(change(shopId)))) return false;
    dispatch(markShop(shopId, isFavorite));
    void dispatch(getVendorNearMeList());
    if (!isFavorite) void dispatch(getFavouriteSellers());
    return true;
  };
