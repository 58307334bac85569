import type { BankAccountRecord, BuddyInfo, StoreRewardsInfo } from '@/state/records/earnings';

import { params, service, value } from '../endpoint';

const { get, post, put } = service('base_url');

export const earningEndpoints = {
  GetStoreRewardsInfo: get('/rewardTransaction/list').answers<{ data: StoreRewardsInfo }>(),
  GetEarnHistoryData: get(
    '/rewardTransaction/earnHistory?page={page}&vendorId={vendorId}',
    params(),
    value('vendorId'),
  ),
  GetDeliveriesRewardsHistory: get('/order/deliveryorderslist?page={page}'),
  GetWithdrawRewards: get('/rewardTransaction/withdrawHistory?page={page}'),
  WithdrawRequest: get('/rewardTransaction/withdrawRequest'),
  AddRewardsBankDetail: put('/rewardTransaction/update', params<BankAccountRecord>()),

  toviBuddyApi: post(
    '/influencer',
    params<{
      name: string;
      phone: string;
      socialMedia: { igLink: string; fbLink?: string; youtubeLink?: string };
      description: string;
    }>(),
  ),
  toviBuddyStatusApi: get('/influencer'),
  BuddyRewardsInfo: get('/liverewardtransaction/list').answers<{ data: BuddyInfo }>(),
  GetBuddyEarnHistoryData: get('/liverewardtransaction/earnHistory?page={page}'),
  GetBuddyWithdrawRewards: get('/liverewardtransaction/withdrawHistory?page={page}'),
  WithdrawBuddyRequest: get('/liverewardtransaction/withdrawRequest'),
  updatePerMinuteEventRewards: post(
    '/liverewardtransaction/zavu-stream-gift-coins',
    params<{ slot_id: string; eventId: string }>(),
  ),
};
