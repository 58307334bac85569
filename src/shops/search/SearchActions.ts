import { AppConstants } from '@/model/constants';
import type { StoreListItem } from '@/model/records/shops';
import { ApiService } from '@/services/api';
import { pagedList } from '@/state/requests';
import { searchSlice, updateSearchUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { addToFavoriteAgent, deleteAgentFromFavorite } from '../AgentActions';
import { asker, chosenPlace } from '../shopPlaces';
import { Successes } from '../successes';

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
  query: (_account, state, search: string) =>
    search.length < SHORTEST_TEXT
      ? undefined
      : { ...chosenPlace(state), ...asker(state), category: '', search },
  send: ApiService.VendorNearMeListApi,
  success: { message: Successes.shopsFound },
  read: ({ data }) => ({ rows: data?.vendorList }),
  write: ({ data }) => ({
    [AppConstants.SEARCH_REACHED_LAST_PAGE]: !data?.vendorList?.length,
  }),
});
export const { load: getSearchListData } = foundShops;

/** Begins another search: nothing of the one before stays. */
export const searchShops =
  (text: string): AppThunk =>
  (dispatch) => {
    dispatch(foundShops.clear());
    dispatch(updateSearchUIConstraints({ [AppConstants.SEARCH_TEXT]: text }));
    void dispatch(getSearchListData(text));
  };

/** What the last press wanted of the hearts that are being saved. */
const wanted = new Map<string, boolean>();

/** Turns the heart of a found shop at once, and back to what is saved when that fails. */
export const toggleFavourite =
  ({ id, isFavorite: wasFavorite = false }: StoreListItem): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const turn = (isFavorite: boolean) => {
      const shops = searchSlice.read(getState())[AppConstants.SEARCH_SHOPS_DATA];
      const turned = shops.map((shop) => (shop.id === id ? { ...shop, isFavorite } : shop));
      dispatch(updateSearchUIConstraints({ [AppConstants.SEARCH_SHOPS_DATA]: turned }));
    };
    const isSaving = wanted.has(id);
    wanted.set(id, !wasFavorite);
    turn(!wasFavorite);
    if (isSaving) return;

    let saved = wasFavorite;
    while (wanted.get(id) !== saved) {
      const save = saved ? deleteAgentFromFavorite : addToFavoriteAgent;
      if (!(await dispatch(save(id)))) break;
      saved = !saved;
    }
    wanted.delete(id);
    turn(saved);
  };
