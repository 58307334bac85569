/*
 * Defines how the list of blocked users is loaded and how one of them is unblocked. `pagedList`
 * gets the store keys, the request and the way to read a reply; the thunk sends the unblocking and
 * then loads that same list again.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { pagedList, request } from '@/state/requests';
import { blockUserSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** All whom the user has blocked, or those among them whose names hold a text. */
export const blockedUsers = pagedList(blockUserSlice, {
  rows: AppConstants.BLOCK_USER_LIST_DATA,
  page: AppConstants.BLOCK_USER_PAGE_NUMBER,
  pages: AppConstants.BLOCK_USER_TOTAL_PAGE,
  loading: AppConstants.BLOCK_USER_LIST_REQUEST_LOADING,
  loadingMore: AppConstants.BLOCK_USER_FOOTER_LOADING,
  refreshing: AppConstants.BLOCK_USER_PULL_TO_REFRESH,
  status: AppConstants.BLOCK_USER_LIST_REQUEST_STATUS,
  // Without an argument the search is empty, and `send` then picks the plain list endpoint.
  query: ({ token }, _state, search: string = '') => ({ token, search }),
  // Taking `search` out of the rest keeps the empty text from being sent to the plain endpoint.
  send: ({ search, ...list }) =>
    search ? ApiService.SearchBlockUserApi({ ...list, search }) : ApiService.BlockUserListApi(list),
  success: ({ data }) => Boolean(data),
  read: ({ data }) => ({ rows: data?.docs, pages: data?.totalPages }),
});

/** `id` is the `otherUserId` of a row. Resolves once the whole list is shown without it. */
export const UnBlockThisUser =
  (id: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The id is part of both names below, so requests for different people are told apart.
    const reply = await dispatch(
      request(blockUserSlice, {
        loading: AppConstants.BLOCK_USER_REQUEST_LOADING,
        status: AppConstants.BLOCK_USER_REQUEST_STATUS,
        once: `unblock ${id}`,
        changes: `blocking of ${id}`,
        isRepeatable: true,
        send: ({ token }) => ApiService.unBlockUserApi({ token, id }),
        success: { message: 'User has been unblocked successfully.' },
      }),
    );
    // The row is not removed locally; the reload brings the list without it. With no reply there
    // is no reload, and the promise resolves at once.
    if (reply) await dispatch(blockedUsers.load());
  };
