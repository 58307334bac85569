/*
 * Loads what coins can buy: two paged lists, products and coupons, and the details of one item,
 * reached by its own id or by the id of an order. All of it lands in the reward slice. Details go
 * through `forMembers`, which dispatches nothing without a token, and the lists give no query in
 * that case. Pages therefore read the results from the slice, where the two ways to a product, or
 * to a coupon, share one field.
 */
import { AppConstants } from '@/model/constants';
import { Successes as OrderSuccesses } from '@/orders/vocabulary';
import { ApiService, type ReplyOf } from '@/services/api';
import { pagedList, request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { rewardSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { Successes } from './successes';

const { REWARD_REDEEM_COUPON_DETAILS, REWARD_REDEEM_PRODUCT_DETAILS, SUCCESS } = AppConstants;

/**
 * What both lists have in common. It is spread last into each, so a key added here overrides the
 * same key there.
 */
const catalogue = {
  success: { message: Successes.rewards },
  announce: SUCCESS,
  // If a reply has no data, rows and pages are both undefined, and `pagedList` has to deal with
  // that.
  read: ({ data }: ReplyOf<'RedeemProductDataApi'>) => ({
    rows: data?.docs,
    pages: data?.totalPages,
  }),
};

export const rewardProducts = pagedList(rewardSlice, {
  rows: AppConstants.REWARD_REDEEM_PRODUCTS_DATA,
  page: AppConstants.REWARD_REDEEM_PRODUCT_PAGE,
  pages: AppConstants.REWARD_REDEEM_PRODUCT_TOTAL_PAGE,
  loading: AppConstants.REWARD_PRODUCT_REQUEST_LOADING,
  loadingMore: AppConstants.REWARD_REDEEM_PRODUCT_FOOTER_LOADING,
  refreshing: AppConstants.REWARD_REDEEM_PRODUCT_PULL_TO_REFRESH,
  status: AppConstants.REWARD_PRODUCT_REQUEST_STATUS,
  // The token is checked here because the list isn't wrapped in `forMembers`. `as const` keeps the
  // type at the literal 'product' instead of any string.
  query: ({ token }) => (token ? { token, type: 'product' as const } : undefined),
  send: ApiService.RedeemProductDataApi,
  ...catalogue,
});
export const GetRedeemProductData = rewardProducts.load;

export const rewardCoupons = pagedList(rewardSlice, {
  rows: AppConstants.REWARD_REDEEM_COUPONS_DATA,
  page: AppConstants.REWARD_REDEEM_COUPON_PAGE,
  pages: AppConstants.REWARD_REDEEM_COUPON_TOTAL_PAGE,
  loading: AppConstants.REWARD_COUPON_REQUEST_LOADING,
  loadingMore: AppConstants.REWARD_REDEEM_COUPON_FOOTER_LOADING,
  refreshing: AppConstants.REWARD_REDEEM_COUPON_PULL_TO_REFRESH,
  status: AppConstants.REWARD_COUPON_REQUEST_STATUS,
  query: ({ token }) => (token ? { token, type: 'coupon' as const } : undefined),
  send: ApiService.RedeemCouponDataApi,
  ...catalogue,
});
export const GetRedeemCouponData = rewardCoupons.load;

/** Guests have no part in the rewards: nothing is asked for them. */
export const forMembers =
  <Result>(operation: AppThunk<Promise<Result>>): AppThunk<Promise<Result | undefined>> =>
  async (dispatch, getState) =>
    signedIn(getState()).token ? dispatch(operation) : undefined;

/**
 * The four detail readers share one loading flag and one status field, so a page can't tell from
 * these which of them is running or has failed.
 */
const reading = {
  loading: AppConstants.REWARD_REDEEM_REQUEST_LOADING,
  status: AppConstants.REWARD_REDEEM_REQUEST_STATUS,
  announce: SUCCESS,
} as const;

export const GetRewardProductDetails = (id: string) =>
  forMembers(
    request(rewardSlice, {
      ...reading,
      fills: REWARD_REDEEM_PRODUCT_DETAILS,
      send: ({ token }) => ApiService.RedeemProductDetailsApi({ token, id }),
      success: { message: Successes.rewards },
      // Data left out of the reply becomes an empty object, so readers of the field needn't expect
      // undefined.
      write: ({ data = {} }) => ({ [REWARD_REDEEM_PRODUCT_DETAILS]: data }),
    }),
  );

export const GetRewardCouponDetails = (id: string) =>
  forMembers(
    request(rewardSlice, {
      ...reading,
      fills: REWARD_REDEEM_COUPON_DETAILS,
      send: ({ token }) => ApiService.RedeemCouponDetailsApi({ token, id }),
      success: { message: Successes.rewards },
      write: ({ data = {} }) => ({ [REWARD_REDEEM_COUPON_DETAILS]: data }),
    }),
  );

/**
 * Takes the id of an order, not of a product, and fills the same field as
 * `GetRewardProductDetails`. What is stored is the order's whole record.
 */
export const GetOrderedRewardProductDetails = (order_id: string) =>
  forMembers(
    request(rewardSlice, {
      ...reading,
      fills: REWARD_REDEEM_PRODUCT_DETAILS,
      send: ({ token }) => ApiService.singleOrderDetail({ token, order_id }),
      success: { message: OrderSuccesses.fetched },
      write: ({ data = {} }) => ({ [REWARD_REDEEM_PRODUCT_DETAILS]: data }),
    }),
  );

export const GetOrderedRewardCouponDetails = (order_id: string) =>
  forMembers(
    request(rewardSlice, {
      ...reading,
      fills: REWARD_REDEEM_COUPON_DETAILS,
      send: ({ token }) => ApiService.singleOrderDetail({ token, order_id }),
      success: { message: OrderSuccesses.fetched },
      // Here the item is taken out of its order, unlike for products above: from `{ _id: 'o1',
      // productDetails: { _id: 'c1' } }` the field gets `{ _id: 'c1' }`. An order without details
      // leaves an empty object.
      write: ({ data }) => ({ [REWARD_REDEEM_COUPON_DETAILS]: data?.productDetails ?? {} }),
    }),
  );
