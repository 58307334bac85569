import { firebaseAnalyticsAction, type AnalyticsName } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { CoinWallet } from '@/model/records/rewards';
import { ApiService } from '@/services/api';
import { pagedList, request, type RequestOptions } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { rewardSlice, updateHomeUIConstraints, type RewardState } from '@/state/slices';
import type { AppThunk } from '@/state/store';

type WalletOptions = Pick<
  RequestOptions<RewardState, { data?: CoinWallet }>,
  'loading' | 'status' | 'announce' | 'send'
>;

/** How many requests were made, and which of them has changed the wallet last. */
const turns = { last: 0, changed: 0 };

/** Every operation on the wallet answers with the whole of it. A late reply brings back no old one. */
const walletRequest =
  (options: WalletOptions, afterwards?: Partial<RewardState>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const turn = ++turns.last;
    const isOutdated = () => turn < turns.changed;
    const reply = await dispatch(
      request(rewardSlice, {
        ...options,
        success: ({ data }) => Boolean(data?.list),
        write: ({ data }) => ({
          ...afterwards,
          ...(!isOutdated() && {
            [AppConstants.REWARD_DATA]: data?.list ?? [],
            [AppConstants.REWARD_TOTAL_COINS]: data?.totalAmount ?? 0,
            [AppConstants.REWARD_COINS_TO_BE_REDEEMED]: data?.totalRedeemAvailable ?? 0,
          }),
        }),
        writeFailure: () => ({ ...afterwards }),
      }),
    );
    if (!reply || isOutdated()) return;
    // A reading can be answered before a change that was sent earlier, and doesn't outdate it.
    if (!afterwards) turns.changed = turn;
    const count = reply.data?.totalRedeemAvailable ?? 0;
    dispatch(updateHomeUIConstraints({ [AppConstants.REDEEM_COINS_COUNTS]: count }));
  };

/** With "redeem" it runs unseen, or beneath the sign that a pulled list is loading. */
export const getWalletData = (mode?: 'redeem') =>
  walletRequest(
    {
      loading: mode === 'redeem' ? undefined : AppConstants.REWARD_REQUEST_LOADING,
      status: AppConstants.REWARD_REQUEST_STATUS,
      send: ({ token }) => ApiService.WalletApi({ token }),
    },
    { [AppConstants.REWARD_REQUEST_PULL_TO_REFRESH]: false },
  );

/** For a purchase, which has left fewer coins than any earlier answer says. */
export const readWalletAnew = (): AppThunk<Promise<void>> => (dispatch) => {
  turns.changed = ++turns.last;
  return dispatch(getWalletData('redeem'));
};

export const collectAllWalletData = (): AppThunk<Promise<void>> => (dispatch) => {
  dispatch(firebaseAnalyticsAction('rewards_earn_collect_all', 'rewardStore'));
  return dispatch(
    walletRequest({
      loading: AppConstants.REWARD_REQUEST_LOADING,
      status: AppConstants.REWARD_REQUEST_STATUS,
      send: ({ token }) => ApiService.CollectAllApi({ token }),
    }),
  );
};

const collectEvents: Partial<Record<string, AnalyticsName>> = {
  signUp: 'rewards_earn_login_collect',
  videoView: 'rewards_earn_video_view_collect',
  sharedVideo: 'rewards_earn_video_share_collect',
  zavuStreamView: 'rewards_earn_zavu_stream_view_collect',
  eventShared: 'rewards_earn_event_share_collect',
  follow: 'rewards_earn_follow_collect',
};

export const collectByActivity =
  (activity: string): AppThunk<Promise<void>> =>
  (dispatch) => {
    const event = collectEvents[activity];
    if (event) dispatch(firebaseAnalyticsAction(event, 'rewardStore'));
    return dispatch(
      walletRequest({
        loading: AppConstants.REWARD_ACTIVITY_REQUEST_LOADING,
        status: AppConstants.REWARD_REQUEST_STATUS,
        send: ({ token }) => ApiService.CollectByActivityApi({ token, activity }),
      }),
    );
  };

type EarningActivity = 'videoView' | 'sharedVideo' | 'zavuStreamView' | 'eventShared';

/** Reports what earns coins. How many it brings, if any, is up to the server; guests earn none. */
export const earnByActivity =
  (activity: EarningActivity, activityId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { token, _id: userId = '' } = signedIn(getState());
    if (!token) return;
    await dispatch(
      walletRequest({
        loading: AppConstants.REWARD_EARN_REQUEST_LOADING,
        status: AppConstants.REWARD_EARN_REQUEST_STATUS,
        announce: AppConstants.SUCCESS,
        send: () =>
          ApiService.EarnCoinApi({ token, activity, activityId, userId, isCredited: true }),
      }),
    );
  };

/** What the user earned and spent, newest first. */
export const coinHistory = pagedList(rewardSlice, {
  rows: AppConstants.COIN_HISTORY_DATA,
  page: AppConstants.COIN_HISTORY_DATA_PAGE,
  pages: AppConstants.COIN_HISTORY_DATA_TOTAL_PAGE,
  loading: AppConstants.COIN_HISTORY_DATA_FOOTER_LOADING,
  loadingMore: AppConstants.COIN_HISTORY_DATA_FOOTER_LOADING,
  refreshing: AppConstants.COIN_HISTORY_DATA_FOOTER_LOADING,
  query: ({ token }) => (token ? { token, limit: 10 } : undefined),
  send: ApiService.getCoinHistoryApi,
  success: { success: true },
  read: ({ data }) => ({ rows: data?.docs, pages: data?.totalPages }),
});
export const getCoinHistoryData = coinHistory.load;
