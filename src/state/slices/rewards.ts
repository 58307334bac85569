/*
 * Holds the state of the reward area in two 'page' slices: one for coins, their history, the
 * reward store and its orders, the other for the address form of a reward order. The first also
 * names some of its keys as `common`, which the address slice does not. Products, coupons and coin
 * history page independently of each other. Several fields start with a placeholder of another
 * type than their later value, so readers must check the type before use.
 */
import { AppConstants } from '@/model/constants';
import type { MapRegion } from '@/model/records/locations';
import type { OrderRecord } from '@/model/records/orders';
import type { CoinActivity, CoinHistoryEntry, RewardItem } from '@/model/records/rewards';

import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/** A text that is an empty record until it is first written. */
type LateText = string | Record<string, never>;

/** The coin wallet with its history, the reward store and its orders. */
export interface RewardState {
  /**
   * The request flags come in families, such as activity, earn, product, coupon and redeem, so
   * that parts of the screen can load and fail separately. Write the pair of flag and status of
   * the same family.
   */
  [AppConstants.REWARD_REQUEST_LOADING]: boolean;
  [AppConstants.REWARD_REQUEST_PULL_TO_REFRESH]: boolean;
  [AppConstants.REWARD_REQUEST_STATUS]: RequestStatus;
  [AppConstants.REWARD_ACTIVITY_REQUEST_LOADING]: boolean;
  [AppConstants.REWARD_ACTIVITY_REQUEST_STATUS]: RequestStatus;
  [AppConstants.REWARD_EARN_REQUEST_LOADING]: boolean;
  [AppConstants.REWARD_EARN_REQUEST_STATUS]: RequestStatus;
  [AppConstants.REWARD_DATA]: CoinActivity[];
  /**
   * A separate number from the coins that wait to be collected below; neither field is computed
   * from the other here.
   */
  [AppConstants.REWARD_TOTAL_COINS]: number;
  /** Coins that wait to be collected; the home slice's `REDEEM_COINS_COUNTS` follows. */
  [AppConstants.REWARD_COINS_TO_BE_REDEEMED]: number;
  [AppConstants.REWARD_PRODUCT_REQUEST_LOADING]: boolean;
  [AppConstants.REWARD_PRODUCT_REQUEST_STATUS]: RequestStatus;
  [AppConstants.REWARD_REDEEM_PRODUCTS_DATA]: RewardItem[];
  /**
   * Starts at 1 and belongs with the product total below. Coupons have a pair of their own, so
   * reset or advance the pair that matches the list.
   */
  [AppConstants.REWARD_REDEEM_PRODUCT_PAGE]: number;
  [AppConstants.REWARD_REDEEM_PRODUCT_TOTAL_PAGE]: number | null;
  [AppConstants.REWARD_REDEEM_PRODUCT_FOOTER_LOADING]: boolean;
  [AppConstants.REWARD_REDEEM_PRODUCT_PULL_TO_REFRESH]: boolean;
  [AppConstants.REWARD_COUPON_REQUEST_LOADING]: boolean;
  [AppConstants.REWARD_COUPON_REQUEST_STATUS]: RequestStatus;
  /**
   * Same element type as the product list, so the compiler does not notice when coupons are
   * written to the products or the other way round.
   */
  [AppConstants.REWARD_REDEEM_COUPONS_DATA]: RewardItem[];
  [AppConstants.REWARD_REDEEM_COUPON_PAGE]: number;
  [AppConstants.REWARD_REDEEM_COUPON_TOTAL_PAGE]: number | null;
  [AppConstants.REWARD_REDEEM_COUPON_FOOTER_LOADING]: boolean;
  [AppConstants.REWARD_REDEEM_COUPON_PULL_TO_REFRESH]: boolean;
  [AppConstants.REWARD_REDEEM_REQUEST_LOADING]: boolean;
  [AppConstants.REWARD_REDEEM_REQUEST_STATUS]: RequestStatus;
  /**
   * Partial and {} at first, so fields have to be checked one by one; an empty record is truthy.
   */
  [AppConstants.REWARD_REDEEM_COUPON_DETAILS]: Partial<RewardItem>;
  /** The product on show, or the whole order of one. */
  [AppConstants.REWARD_REDEEM_PRODUCT_DETAILS]: Partial<RewardItem & OrderRecord>;
  /**
   * Check with `typeof value === 'string'` and not for truthiness: the starting {} is truthy, so
   * `if (value)` would pass before any text was written.
   */
  [AppConstants.REWARD_REDEEM_COUPON_UNLOCK_DATA]: LateText;
  /** The product order just placed, and its order at the payment gateway. */
  [AppConstants.REWARD_REDEEM_PRODUCT_COUPON_ORDER_ID]: LateText;
  [AppConstants.REWARD_REDEEM_PRODUCT_PURCHASE_DATA]: LateText;
  /**
   * Placing an order, reading its status and tracking it have a flag and a status each, so
   * tracking does not disturb the result of placing.
   */
  [AppConstants.REWARD_CART_ORDER_LOADING]: boolean;
  [AppConstants.REWARD_CART_ORDER_REQUEST_STATUS]: RequestStatus;
  [AppConstants.REWARD_CART_ORDER_STATUS_LOADING]: boolean;
  [AppConstants.REWARD_CART_ORDER_STATUS_REQUEST_STATUS]: RequestStatus;
  [AppConstants.REWARD_CART_ORDER_TRACK_LOADING]: boolean;
  [AppConstants.REWARD_CART_ORDER_TRACK_REQUEST_STATUS]: RequestStatus;
  /**
   * A status without a loading flag of the same name, unlike the families above.
   */
  [AppConstants.REWARD_DETAIL_REQUEST_STATUS]: RequestStatus;
  [AppConstants.COIN_HISTORY_DATA]: CoinHistoryEntry[];
  /** '' counts as page 1, no total and false. */
  [AppConstants.COIN_HISTORY_DATA_PAGE]: number | '';
  /**
   * The placeholder '' behaves differently under the two fallback operators: `'' || 1` gives 1,
   * but `'' ?? 1` gives ''. Adding to it joins text, as '' + 1 gives '1', so replace it before
   * counting pages.
   */
  [AppConstants.COIN_HISTORY_DATA_TOTAL_PAGE]: number | '';
  [AppConstants.COIN_HISTORY_DATA_FOOTER_LOADING]: boolean | '';
}

/**
 * The keys under `common` are the coin figures and the fetched lists. Loading flags, statuses,
 * page numbers and the details of an opened reward are not among them. A new list has to be judged
 * for this array as well as given a start value.
 */
export const rewardSlice = defineSlice('page', AppConstants.REWARD_ROOT, {
  common: [
    AppConstants.REWARD_DATA,
    AppConstants.REWARD_TOTAL_COINS,
    AppConstants.REWARD_COINS_TO_BE_REDEEMED,
    AppConstants.REWARD_REDEEM_PRODUCTS_DATA,
    AppConstants.REWARD_REDEEM_COUPONS_DATA,
    AppConstants.COIN_HISTORY_DATA,
  ],
  // Product and coupon paging starts at page 1 with a null total, while the coin history starts
  // with '' in its page, total and footer fields. Code shared by these lists must accept both
  // forms of "nothing loaded".
  initial: (): RewardState => ({
    [AppConstants.REWARD_REQUEST_LOADING]: false,
    [AppConstants.REWARD_REQUEST_PULL_TO_REFRESH]: false,
    [AppConstants.REWARD_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.REWARD_ACTIVITY_REQUEST_LOADING]: false,
    [AppConstants.REWARD_ACTIVITY_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.REWARD_EARN_REQUEST_LOADING]: false,
    [AppConstants.REWARD_EARN_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.REWARD_DATA]: [],
    [AppConstants.REWARD_TOTAL_COINS]: 0,
    [AppConstants.REWARD_COINS_TO_BE_REDEEMED]: 0,
    [AppConstants.REWARD_PRODUCT_REQUEST_LOADING]: false,
    [AppConstants.REWARD_PRODUCT_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.REWARD_REDEEM_PRODUCTS_DATA]: [],
    [AppConstants.REWARD_REDEEM_PRODUCT_PAGE]: 1,
    [AppConstants.REWARD_REDEEM_PRODUCT_TOTAL_PAGE]: null,
    [AppConstants.REWARD_REDEEM_PRODUCT_FOOTER_LOADING]: false,
    [AppConstants.REWARD_REDEEM_PRODUCT_PULL_TO_REFRESH]: false,
    [AppConstants.REWARD_COUPON_REQUEST_LOADING]: false,
    [AppConstants.REWARD_COUPON_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.REWARD_REDEEM_COUPONS_DATA]: [],
    [AppConstants.REWARD_REDEEM_COUPON_PAGE]: 1,
    [AppConstants.REWARD_REDEEM_COUPON_TOTAL_PAGE]: null,
    [AppConstants.REWARD_REDEEM_COUPON_FOOTER_LOADING]: false,
    [AppConstants.REWARD_REDEEM_COUPON_PULL_TO_REFRESH]: false,
    [AppConstants.REWARD_REDEEM_REQUEST_LOADING]: false,
    [AppConstants.REWARD_REDEEM_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.REWARD_REDEEM_COUPON_DETAILS]: {},
    [AppConstants.REWARD_REDEEM_PRODUCT_DETAILS]: {},
    [AppConstants.REWARD_REDEEM_COUPON_UNLOCK_DATA]: {},
    [AppConstants.REWARD_REDEEM_PRODUCT_COUPON_ORDER_ID]: {},
    [AppConstants.REWARD_REDEEM_PRODUCT_PURCHASE_DATA]: {},
    [AppConstants.REWARD_CART_ORDER_LOADING]: false,
    [AppConstants.REWARD_CART_ORDER_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.REWARD_CART_ORDER_STATUS_LOADING]: false,
    [AppConstants.REWARD_CART_ORDER_STATUS_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.REWARD_CART_ORDER_TRACK_LOADING]: false,
    [AppConstants.REWARD_CART_ORDER_TRACK_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.REWARD_DETAIL_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.COIN_HISTORY_DATA]: [],
    [AppConstants.COIN_HISTORY_DATA_PAGE]: '',
    [AppConstants.COIN_HISTORY_DATA_TOTAL_PAGE]: '',
    [AppConstants.COIN_HISTORY_DATA_FOOTER_LOADING]: '',
  }),
});
export const { update: updateRewardUIConstraints, reset: resetRewardState } = rewardSlice;

/** The delivery address of a reward order. */
interface CartAddressState {
  /**
   * One flag and one status serve the whole form, so two address requests at once would overwrite
   * each other's outcome.
   */
  [AppConstants.CART_ADDRESS_REQUEST_LOADING]: boolean;
  [AppConstants.CART_ADDRESS_REQUEST_STATUS]: RequestStatus;
  [AppConstants.CART_ADDRESS_ID]: string;
  /**
   * Either a region object or ''. The empty text is falsy and an object is truthy, so a simple
   * test is enough before reading coordinates from it.
   */
  [AppConstants.CART_ADDRESS_REGION]: MapRegion | '';
  [AppConstants.CART_ADDRESS_TITLE]: string;
  [AppConstants.CART_ADDRESS_NAME]: string;
  /** Without "+91". */
  [AppConstants.CART_ADDRESS_NUMBER]: string;
  /**
   * This constant and the next lack the ADDRESS part of the other names, but they are fields of
   * the same form.
   */
  [AppConstants.CART_HOUSE_NO]: string;
  [AppConstants.CART_STREET_NAME]: string;
  [AppConstants.CART_ADDRESS_DETAILS]: string;
  [AppConstants.CART_ADDRESS_LANDMARK]: string;
  [AppConstants.CART_ADDRESS_TYPE]: string;
  [AppConstants.CART_ADDRESS_CITY]: string;
  [AppConstants.CART_ADDRESS_STATE]: string;
  [AppConstants.CART_ADDRESS_PINCODE]: string;
  /**
   * The current title and detail are stored apart from CART_ADDRESS_TITLE and
   * CART_ADDRESS_DETAILS; writing one pair leaves the other as it is.
   */
  [AppConstants.CART_ADDRESS_CURRENT_TITLE]: string;
  [AppConstants.CART_ADDRESS_CURRENT_DETAIL]: string;
}

export const cartAddressSlice = defineSlice('page', AppConstants.CART_ADDRESS_ROOT, {
  // The form starts blank, with '' even for the region, so the fields can be bound to text inputs
  // without passing undefined.
  initial: (): CartAddressState => ({
    [AppConstants.CART_ADDRESS_REQUEST_LOADING]: false,
    [AppConstants.CART_ADDRESS_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.CART_ADDRESS_ID]: '',
    [AppConstants.CART_ADDRESS_REGION]: '',
    [AppConstants.CART_ADDRESS_TITLE]: '',
    [AppConstants.CART_ADDRESS_NAME]: '',
    [AppConstants.CART_ADDRESS_NUMBER]: '',
    [AppConstants.CART_HOUSE_NO]: '',
    [AppConstants.CART_STREET_NAME]: '',
    [AppConstants.CART_ADDRESS_DETAILS]: '',
    [AppConstants.CART_ADDRESS_LANDMARK]: '',
    [AppConstants.CART_ADDRESS_TYPE]: '',
    [AppConstants.CART_ADDRESS_CITY]: '',
    [AppConstants.CART_ADDRESS_STATE]: '',
    [AppConstants.CART_ADDRESS_PINCODE]: '',
    [AppConstants.CART_ADDRESS_CURRENT_TITLE]: '',
    [AppConstants.CART_ADDRESS_CURRENT_DETAIL]: '',
  }),
});
export const { update: updateCartAddressUIConstraints, reset: resetCartAddressState } =
  cartAddressSlice;
