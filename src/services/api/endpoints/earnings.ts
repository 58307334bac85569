/*
 * Declares the main service's calls for two sets of earnings, one under /rewardTransaction and one
 * under /liverewardtransaction. Each has its own list, earning history, withdrawal history and
 * withdrawal request, and the histories are read page by page.
 */
import type {
  BankAccountRecord,
  BuddyApplication,
  BuddyApplicationStatus,
  BuddyInfo,
  CallRewardEntry,
  DeliveryChargeEntry,
  StoreRewardsInfo,
  WithdrawalEntry,
  ZavuRewardEntry,
} from '@/model/records/earnings';

import { params, service, value, type Page } from '../endpoint';

const { get, post, put } = service('base_url');

/**
 * Shared by both withdrawal histories. The two extra numbers sit inside data beside the page's own
 * fields and may be missing.
 */
interface WithdrawHistory {
  data: Page<WithdrawalEntry> & {
    rewardPoints?: number;
    callRewardDailyLimit?: number;
  };
}

/**
 * Where value() follows params(), the caller gives that value as a second argument:
 * GetEarnHistoryData({ token, page: 2 }, 'v1') asks for page=2&vendorId=v1.
 */
export const earningEndpoints = {
  GetStoreRewardsInfo: get('/rewardTransaction/list').answers<{ data: StoreRewardsInfo }>(),
  GetEarnHistoryData: get(
    '/rewardTransaction/earnHistory?page={page}&vendorId={vendorId}',
    params(),
    value('vendorId'),
  ).answers<{ data: Page<CallRewardEntry> }>(),
  GetDeliveriesRewardsHistory: get('/order/deliveryorderslist?page={page}').answers<{
    data: Page<DeliveryChargeEntry>;
  }>(),
  GetWithdrawRewards: get(
    '/rewardTransaction/withdrawHistory?page={page}',
  ).answers<WithdrawHistory>(),
  WithdrawRequest: get('/rewardTransaction/withdrawRequest'),
  AddRewardsBankDetail: put('/rewardTransaction/update', params<BankAccountRecord>()),

  toviBuddyApi: post('/influencer', params<BuddyApplication>()),
  toviBuddyStatusApi: get('/influencer').answers<BuddyApplicationStatus>(),
  BuddyRewardsInfo: get('/liverewardtransaction/list').answers<{ data: BuddyInfo }>(),
  GetBuddyEarnHistoryData: get('/liverewardtransaction/earnHistory?page={page}').answers<{
    data: Page<ZavuRewardEntry>;
  }>(),
  GetBuddyWithdrawRewards: get(
    '/liverewardtransaction/withdrawHistory?page={page}',
  ).answers<WithdrawHistory>(),
  WithdrawBuddyRequest: get('/liverewardtransaction/withdrawRequest'),
  updatePerMinuteEventRewards: post(
    '/liverewardtransaction/zavu-stream-gift-coins',
    params<{ slot_id: string; eventId: string }>(),
  ),
};
