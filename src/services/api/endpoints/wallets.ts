import type { DeliveryAddress } from '@/state/records/locations';

import { params, service } from '../endpoint';

const { get, post, put } = service('base_url');

const rewardPage = <Type extends string>() => params<{ type: Type; page: number }>();

/** The seller's wallet holds rupees, the coin wallet pays in the reward store. */
export const walletEndpoints = {
  WalletDataApi: post('/wallet/get-wallet-details', params<{ status: '' | 'credit' | 'debit' }>()),
  AddMoneyApi: post(
    '/wallet/add-wallet',
    params<{
      sellerId: string;
      paymentType: string;
      amount: number;
      bonusAmount: number;
      transactionFee: number;
    }>(),
  ),

  WalletApi: get('/wallet'),
  GetUsersCoinsBalance: get('/wallet/users-coin-balance'),
  getCoinHistoryApi: post('/wallet/coin-wallet-history', params<{ page: number; limit: number }>()),
  EarnCoinApi: post(
    '/wallet',
    params<{ activityId: string; activity: string; userId: string; isCredited: true }>(),
  ),
  CollectAllApi: put('/wallet'),
  CollectByActivityApi: put('/wallet?activity={activity}'),

  RedeemProductDataApi: post('/wallet/reward', rewardPage<'product'>()),
  RedeemCouponDataApi: post('/wallet/reward', rewardPage<'coupon'>()),
  RedeemProductDetailsApi: get('/wallet/reward/{id}'),
  RedeemCouponDetailsApi: get('/wallet/reward/{id}'),
  RewardPlaceOrderAPI: post(
    '/wallet/reward/placeOrder',
    params<{ productId: string; address: DeliveryAddress }>(),
  ),
};
