/*
 * Changes which shops are a person's favourites, renames a vendor and loads the list of
 * favourites, all through agentSlice. Adding and removing come from one factory, so they differ
 * only in the endpoint, the message and the state that the check afterwards looks for.
 */
import { AppConstants } from '@/model/constants';
import { ApiService, type ServerReply } from '@/services/api';
import { pagedList, request, type Outcome } from '@/state/requests';
import { agentSlice } from '@/state/slices';

import { agentsRequest } from './ShopDetailActions';
import { Successes } from './successes';

type Callback = (outcome: Outcome) => void;

/** Adding and removing share their flag and their status. */
const changeFavourite = (isFavourite: boolean) => (shopId: string, callback?: Callback) => {
  const send = isFavourite ? ApiService.AddFavSeller : ApiService.DeleteAddedFavSeller;
  const message = isFavourite ? Successes.favouriteAdded : Successes.favouriteRemoved;
  // The key under "once" names the shop but not the direction, so adding and removing the same
  // shop share it, while two shops have separate keys.
  return request(agentSlice, {
    loading: AppConstants.AGENT_ADD_TO_FAVORITE_REQUEST_LOADING,
    status: AppConstants.AGENT_DETAIL_REQUEST_STATUS,
    once: `favourite ${shopId}`,
    send: ({ token }): Promise<ServerReply> => send({ token, shopId }),
    async find({ _id: userId = '' }) {
      // Tells from the shop's own details whether the wanted state holds. After a removal, a
      // missing isFavorite becomes false, equals the wanted false and gives the success message.
      // Without shop details the result is an empty object, which matches no success.
      const { responseBody } = await ApiService.VendorDetailsApiById({ storeId: shopId, userId });
      const shop = responseBody?.data?.shopDetails;
      return shop && Boolean(shop.isFavorite) === isFavourite ? { message } : {};
    },
    success: { message },
    callback,
  });
};

export const addToFavoriteAgent = changeFavourite(true);
export const deleteAgentFromFavorite = changeFavourite(false);

export const updateVendorNickName = (userId: string, nickName: string, callback?: Callback) =>
  request(agentSlice, {
    send: ({ token }) => ApiService.UpdateProfile({ token, userId, nickName }),
    success: { success: true },
    callback,
  });

/** The favourites as rows that name their shop. */
const favouriteAgents = pagedList(agentSlice, {
  rows: AppConstants.AGENT_FAVORITE_DATA,
  page: AppConstants.AGENT_FAVORITE_PAGE_NUMBER,
  pages: AppConstants.AGENT_FAVORITE_TOTAL_PAGE,
  loading: AppConstants.AGENT_FAVORITE_REQUEST_LOADING,
  loadingMore: AppConstants.AGENT_FAVORITE_FOOTER_REQUEST_LOADING,
  refreshing: AppConstants.AGENT_FAVORITE_PULL_TO_REFRESH,
  status: AppConstants.AGENT_FAVORITE_REQUEST_STATUS,
  query: ({ token }) => ({ token }),
  send: ({ page: pageNo, token }) => ApiService.FavoriteSellerGet({ token, pageNo }),
  success: { message: Successes.favourites },
  // Rows without a shopId are dropped, so a page can show fewer rows than the server sent. The
  // number of pages still comes from the server's own total.
  read: ({ data }) => ({
    rows: data?.docs?.filter(({ shopId }) => shopId),
    pages: data?.totalPages,
  }),
});
export const { load: getFavoriteAgents } = favouriteAgents;

/** As for a shop's page, with the flag and the status of the favourites. */
export const getAgentActiveList = agentsRequest(agentSlice, {
  shop: AppConstants.AGENT_FAVORITE_AGENT_CALL_LOADING,
  status: AppConstants.AGENT_FAVORITE_REQUEST_STATUS,
});
