/*
 * Ties names to the requests about two wallets, the seller's money and a person's coins, and about
 * the rewards that coins buy. Coins are earned with a POST, collected with a PUT and spent by
 * placing an order for a reward.
 */
import type { DeliveryAddress } from '@/model/records/locations';
import type { WalletDetails, WalletTopUp } from '@/model/records/payments';
import type {
  CoinHistoryEntry,
  CoinWallet,
  RewardItem,
  RewardOrderResult,
} from '@/model/records/rewards';

import { params, service, type Page } from '../endpoint';

const { get, post, put } = service('base_url');

/**
 * A function, because a constant can't take a type argument. `rewardPage<'coupon'>()` makes `{
 * type: 'product' }` a compile error, though both requests use one path. The argument is gone at
 * run time, so callers still pass `type` themselves.
 */
const rewardPage = <Type extends string>() => params<{ type: Type; page: number }>();

export interface EarnCoinRequest {
  activityId: string;
  activity: string;
  /** The account's `_id`. */
  userId: string;
  /**
   * The literal type makes a request with `false` a compile error.
   */
  isCredited: true;
}

export interface RewardOrderRequest {
  productId: string;
  /**
   * The whole address is sent, not the id of a stored one.
   */
  address: DeliveryAddress;
}

/**
 * Reading, earning and collecting all answer with the wallet, so a caller can replace its copy
 * without asking again.
 */
interface Coins {
  data: CoinWallet;
}

interface Rewards {
  data: Page<RewardItem>;
}

/** The seller's wallet holds rupees, the coin wallet pays in the reward store. */
export const walletEndpoints = {
  WalletDataApi: post(
    '/wallet/get-wallet-details',
    params<{ status: '' | 'credit' | 'debit' }>(),
  ).answers<{ data: WalletDetails }>(),
  AddMoneyApi: post(
    '/wallet/add-wallet',
    params<{
      sellerId: string;
      paymentType: string;
      amount: number;
      /**
       * Sent beside `amount` and the fee as a number of its own; the caller works out all three.
       */
      bonusAmount: number;
      transactionFee: number;
    }>(),
  ).answers<{ data: WalletTopUp }>(),

  WalletApi: get('/wallet').answers<Coins>(),
  GetUsersCoinsBalance: get('/wallet/users-coin-balance').answers<{ data: number }>(),
  getCoinHistoryApi: post(
    '/wallet/coin-wallet-history',
    params<{ page: number; limit: number }>(),
  ).answers<{ data: Page<CoinHistoryEntry> }>(),
  EarnCoinApi: post('/wallet', params<EarnCoinRequest>()).answers<Coins>(),
  CollectAllApi: put('/wallet').answers<Coins>(),
  CollectByActivityApi: put('/wallet?activity={activity}').answers<Coins>(),

  RedeemProductDataApi: post('/wallet/reward', rewardPage<'product'>()).answers<Rewards>(),
  RedeemCouponDataApi: post('/wallet/reward', rewardPage<'coupon'>()).answers<Rewards>(),
  RedeemProductDetailsApi: get('/wallet/reward/{id}').answers<{ data: RewardItem }>(),
  RedeemCouponDetailsApi: get('/wallet/reward/{id}').answers<{ data: RewardItem }>(),
  RewardPlaceOrderAPI: post('/wallet/reward/placeOrder', params<RewardOrderRequest>()).answers<{
    data: RewardOrderResult;
  }>(),
};
