/*
 * Binds the seller's reward requests to one slice: three paged lists and the account with its
 * withdrawal. Each list has its own fields for rows, page number and page count, but all of them
 * share the flags and the status in shared. The load functions are exported under names of their
 * own for pages to dispatch, while two of the lists are also exported whole as sources for
 * PagedList.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { pagedList } from '@/state/requests';
import { rewardsWithdrawSlice } from '@/state/slices';

import { EARNINGS, readHistory, WITHDRAWALS } from './historyReplies';
import { rewardAccount } from './rewardAccount';

/**
 * The first load and a refresh raise the same flag, so state alone can't tell them apart, nor
 * which of the lists is loading.
 */
const shared = {
  loading: AppConstants.REWARDS_WITHDRAW_LIST_REQUEST_LOADING,
  loadingMore: AppConstants.REWARDS_WITHDRAW_LISTING_FOOTER_LOADING,
  refreshing: AppConstants.REWARDS_WITHDRAW_LIST_REQUEST_LOADING,
  status: AppConstants.REWARDS_WITHDRAW_REQUEST_STATUS,
} as const;

/** What the shop earned with calls. */
export const callRewards = pagedList(rewardsWithdrawSlice, {
  ...shared,
  rows: AppConstants.REWARDS_WITHDRAW_EARN_HISTORY_DATA,
  page: AppConstants.REWARDS_WITHDRAW_EARN_HISTORY_PAGE_NUMBER,
  pages: AppConstants.REWARDS_WITHDRAW_EARN_HISTORY_TOTAL_PAGE_NUMBER,
  // The account's _id travels as vendorId, which send takes out again because the endpoint wants
  // it as a separate argument after the page's fields.
  query: ({ token, _id: vendorId = '' }) => ({ token, vendorId }),
  send: ({ vendorId, ...page }) => ApiService.GetEarnHistoryData(page, vendorId),
  success: EARNINGS,
  read: readHistory,
});
export const getRewardsEarnData = callRewards.load;

/** What the shop paid for deliveries. */
export const deliveryCharges = pagedList(rewardsWithdrawSlice, {
  ...shared,
  rows: AppConstants.REWARDS_WITHDRAW_DELIVERIES_DATA,
  page: AppConstants.REWARDS_WITHDRAW_DELIVERIES_PAGE_NUMBER,
  pages: AppConstants.REWARDS_WITHDRAW_DELIVERIES_TOTAL_PAGE_NUMBER,
  query: ({ token }) => ({ token }),
  send: ApiService.GetDeliveriesRewardsHistory,
  success: { message: 'Orders delivery list has been getting successfully.' },
  read: readHistory,
});
export const getDeliveriesHistory = deliveryCharges.load;

const sellerWithdrawals = pagedList(rewardsWithdrawSlice, {
  ...shared,
  rows: AppConstants.REWARDS_WITHDRAW_DATA,
  page: AppConstants.REWARDS_WITHDRAW_DATA_PAGE_NUMBER,
  pages: AppConstants.REWARDS_WITHDRAW_DATA_TOTAL_PAGE_NUMBER,
  query: ({ token }) => ({ token }),
  send: ApiService.GetWithdrawRewards,
  success: WITHDRAWALS,
  read: readHistory,
  // The reply carries two figures besides the rows. Each becomes 0 when the reply lacks it, so
  // readers find a number.
  write: ({ data }) => ({
    [AppConstants.REWARDS_WITHDRAW_REWARD_POINT]: data?.rewardPoints ?? 0,
    [AppConstants.REWARDS_WITHDRAW_CALL_REWARD_LIMIT]: data?.callRewardDailyLimit ?? 0,
  }),
});
export const getWithdrawRewards = sellerWithdrawals.load;

/**
 * This must stay below getWithdrawRewards, a const that is read as soon as rewardAccount is
 * called. After a withdrawal that went through, that list is loaded again together with the
 * account.
 */
export const { load: getStoreInfo, withdraw: requestForWithdrawl } = rewardAccount(
  rewardsWithdrawSlice,
  {
    status: shared.status,
    info: AppConstants.REWARDS_WITHDRAW_STORE_DATA,
    loading: AppConstants.REWARDS_WITHDRAW_STORE_REQUEST_LOADING,
    withdrawing: AppConstants.REWARDS_WITHDRAW_REQUEST_FOR_WITHDRAW_LOADING,
    read: ApiService.GetStoreRewardsInfo,
    withdraw: ApiService.WithdrawRequest,
    listWithdrawals: getWithdrawRewards,
  },
);
