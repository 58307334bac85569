import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { ApiService, type ReplyOf } from '@/services/api';
import type { FollowRecord } from '@/model/records/profiles';
import { pagedList } from '@/state/requests';
import { deviceSlice, myProfileSlice } from '@/state/slices';
import type { RootState } from '@/state/store';

import { learnFollows } from '../follow/FollowActions';

/** The flags and the status of both lists. */
const shared = {
  loading: AppConstants.MY_PROFILE_FOLLOW_LOADING,
  loadingMore: AppConstants.MY_PROFILE_FOOTER_LOADING,
  refreshing: AppConstants.MY_PROFILE_FOLLOW_REFRESH_LOADING,
  status: AppConstants.MY_PROFILE_FOLLOW_REQUEST_STATUS,
  success: { success: true },
  read: ({ data }: ReplyOf<'getfollowerlist'>) => ({ rows: data?.docs, pages: data?.totalPages }),
};

/** Whose list it is: the signed-in account's own without an id. Guests have no account that asks. */
function query(
  { token, userId: viewer = '' }: LoginRecord,
  state: RootState,
  userId = '',
  search = '',
) {
  const isGuest = deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED];
  return { token, userId: userId || viewer, search, tokenUserId: isGuest ? '' : viewer };
}

type Question = ReturnType<typeof query> & { page: number };
type Endpoint = typeof ApiService.getFollowerSearchById;

/** Guests have endpoints of their own; the others also tell whom the signed-in account follows. */
const asking =
  (all: [guest: Endpoint, viewer: Endpoint], found: [guest: Endpoint, viewer: Endpoint]) =>
  ({ page, search: key, ...account }: Question) =>
    (key ? found : all)[account.tokenUserId ? 1 : 0]({ ...account, key }, page);

const followersAlone = pagedList(myProfileSlice, {
  ...shared,
  rows: AppConstants.MY_PROFILE_FOLLOWER_RESPONSE,
  page: AppConstants.MY_PROFILE_FOLLOWER_PAGE,
  pages: AppConstants.MY_PROFILE_FOLLOWER_TOTAL_PAGE,
  query,
  send: asking(
    [ApiService.getfollowerlist, ApiService.getfollowerlistById],
    [ApiService.getFollowerSearch, ApiService.getFollowerSearchById],
  ),
});

const followingsAlone = pagedList(myProfileSlice, {
  ...shared,
  rows: AppConstants.MY_PROFILE_FOLLOWING_RESPONSE,
  page: AppConstants.MY_PROFILE_FOLLOWING_PAGE,
  pages: AppConstants.MY_PROFILE_FOLLOWING_TOTAL_PAGE,
  query,
  send: asking(
    [ApiService.getfollowinglist, ApiService.getfollowinglistById],
    [ApiService.getFollowingSearch, ApiService.getFollowingSearchById],
  ),
});

type Loads = Pick<typeof followersAlone, 'load' | 'refresh' | 'loadMore'>;

/** The lists also say whom the user follows. */
function telling<List extends Loads>(list: List, idOf: (row: FollowRecord) => string | undefined) {
  const learn = (load: ReturnType<Loads['load']>) =>
    learnFollows(load, ({ data }) =>
      (data?.docs ?? []).flatMap((row) => {
        const otherUserId = idOf(row);
        return otherUserId ? [{ otherUserId, followStatus: row.isFollow ?? false }] : [];
      }),
    );
  return {
    ...list,
    load: (...args: Parameters<Loads['load']>) => learn(list.load(...args)),
    refresh: (...args: Parameters<Loads['refresh']>) => learn(list.refresh(...args)),
    loadMore: () => learn(list.loadMore()),
  };
}

/** Who follows an account, or those among them whose names hold a text. */
export const followers = telling(followersAlone, ({ user }) => user?.userId);

/** Whom an account follows. */
export const followings = telling(followingsAlone, ({ otherUserId }) => otherUserId);
