/*
 * Sets up the requests of the buddy rewards page: two paged histories and the account with its
 * withdrawal. All three work on one slice and report to one status field, while each history keeps
 * its rows and page numbers in fields of its own. The paging and the account logic come from
 * `pagedList` and `rewardAccount`; here they are given the fields and the server calls.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { pagedList } from '@/state/requests';
import { buddyRewardsWithdrawSlice } from '@/state/slices';

import { EARNINGS, readHistory, WITHDRAWALS } from './historyReplies';
import { rewardAccount } from './rewardAccount';

/**
 * Loading and refreshing use one field, and both histories share it, so it does not tell which of
 * them is being read.
 */
const shared = {
  loading: AppConstants.BUDDY_REWARDS_WITHDRAW_LIST_REQUEST_LOADING,
  loadingMore: AppConstants.BUDDY_REWARDS_WITHDRAW_LISTING_FOOTER_LOADING,
  refreshing: AppConstants.BUDDY_REWARDS_WITHDRAW_LIST_REQUEST_LOADING,
  status: AppConstants.BUDDY_REWARDS_WITHDRAW_REQUEST_STATUS,
} as const;

/** What the buddy earned with live events. */
export const streamRewards = pagedList(buddyRewardsWithdrawSlice, {
  ...shared,
  rows: AppConstants.BUDDY_REWARDS_WITHDRAW_EARN_HISTORY_DATA,
  page: AppConstants.BUDDY_REWARDS_WITHDRAW_EARN_HISTORY_PAGE_NUMBER,
  pages: AppConstants.BUDDY_REWARDS_WITHDRAW_EARN_HISTORY_TOTAL_PAGE_NUMBER,
  query: ({ token }) => ({ token }),
  send: ApiService.GetBuddyEarnHistoryData,
  success: EARNINGS,
  read: readHistory,
});
/**
 * The loader under the name by which the page connects it; the whole list is exported as well.
 */
export const getRewardsEarnData = streamRewards.load;

export const buddyWithdrawals = pagedList(buddyRewardsWithdrawSlice, {
  ...shared,
  rows: AppConstants.BUDDY_REWARDS_WITHDRAW_DATA,
  page: AppConstants.BUDDY_REWARDS_WITHDRAW_DATA_PAGE_NUMBER,
  pages: AppConstants.BUDDY_REWARDS_WITHDRAW_DATA_TOTAL_PAGE_NUMBER,
  query: ({ token }) => ({ token }),
  send: ApiService.GetBuddyWithdrawRewards,
  success: WITHDRAWALS,
  read: readHistory,
  // This reply also carries two figures about the account, kept beside the rows. Where one is
  // missing, 0 is stored.
  write: ({ data }) => ({
    [AppConstants.BUDDY_REWARDS_WITHDRAW_REWARD_POINT]: data?.rewardPoints ?? 0,
    [AppConstants.BUDDY_REWARDS_WITHDRAW_CALL_REWARD_LIMIT]: data?.callRewardDailyLimit ?? 0,
  }),
});
/**
 * Has to stand before the account below, which takes it as a value while the module loads.
 */
export const getWithdrawRewards = buddyWithdrawals.load;

/**
 * The names differ from those in `rewardAccount` because the page connects them as they are called
 * here. `listWithdrawals` gives the account logic the means to read the withdrawals again.
 */
export const {
  load: getBuddyInfo,
  reload: reloadBuddyInfo,
  withdraw: requestForWithdrawl,
} = rewardAccount(buddyRewardsWithdrawSlice, {
  status: shared.status,
  info: AppConstants.BUDDY_REWARDS_WITHDRAW_BUDDY_DATA,
  loading: AppConstants.BUDDY_REWARDS_WITHDRAW_STORE_REQUEST_LOADING,
  withdrawing: AppConstants.BUDDY_REWARDS_WITHDRAW_REQUEST_FOR_WITHDRAW_LOADING,
  read: ApiService.BuddyRewardsInfo,
  withdraw: ApiService.WithdrawBuddyRequest,
  listWithdrawals: getWithdrawRewards,
});
