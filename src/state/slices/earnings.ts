/*
 * Holds the records behind earning money in the app: a buddy's application, the bank form for
 * payouts, and two reward overviews, one for buddies and one for shops. defineSlice turns each
 * `initial` into read, update and reset, and the last two are exported as thunks that act on the
 * store that dispatches them. An update replaces lists and error arrays whole and never appends to
 * them. The bank form alone belongs to each page; the rest is the app's, so what one page loads
 * the others see as well.
 */
import { AppConstants } from '@/model/constants';
import type {
  BuddyApplicationStatus,
  BuddyInfo,
  CallRewardEntry,
  DeliveryChargeEntry,
  StoreRewardsInfo,
  WithdrawalEntry,
  ZavuRewardEntry,
} from '@/model/records/earnings';
import type { FileField } from '@/model/records/files';
import type { FormProblem } from '@/services/helper';

import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';
import type { NumberCheck } from './accounts';

/** An application's state is the message; the whole reply comes with it. */
interface BuddyStatusRead extends RequestStatus {
  /**
   * request itself writes just a word and a message into a status, so this member has to come from
   * a `write` that sets the whole status. The next request on the same status field removes it
   * again.
   */
  [AppConstants.RESPONSE]?: BuddyApplicationStatus;
}

/** The application to the buddy programme. */
export interface ToviBuddyState {
  [AppConstants.TOVI_BUDDY_REQUEST_LOADING]: boolean;
  /** Held and never filled. */
  [AppConstants.TOVI_BUDDY_DATA]: never[];
  [AppConstants.TOVI_BUDDY_FULL_NAME]: string;
  [AppConstants.TOVI_BUDDY_PHONE_NUMBER]: string;
  [AppConstants.TOVI_BUDDY_INSTAGRAM]: string;
  [AppConstants.TOVI_BUDDY_FACEBOOK]: string;
  [AppConstants.TOVI_BUDDY_YOUTUBE]: string;
  [AppConstants.TOVI_BUDDY_MESSAGE]: string;
  [AppConstants.TOVI_BUDDY_VERIFIED_NUMBER]: NumberCheck;
  [AppConstants.TOVI_BUDDY_REQUEST_STATUS]: RequestStatus;
  /**
   * Kept apart from TOVI_BUDDY_REQUEST_STATUS, because a request empties the status field it is
   * given as it starts: with one field for both, a read would wipe the other outcome.
   */
  [AppConstants.TOVI_BUDDY_GET_REQUEST_STATUS]: BuddyStatusRead;
  /**
   * An update puts its array in place of this one: it has to bring the problems that still hold,
   * and [] clears them all.
   */
  [AppConstants.TOVI_BUDDY_ERRORS]: FormProblem[];
}

export const toviBuddySlice = defineSlice('app', AppConstants.TOVI_BUDDY_ROOT, {
  initial: (): ToviBuddyState => ({
    [AppConstants.TOVI_BUDDY_REQUEST_LOADING]: false,
    [AppConstants.TOVI_BUDDY_DATA]: [],
    [AppConstants.TOVI_BUDDY_FULL_NAME]: '',
    [AppConstants.TOVI_BUDDY_PHONE_NUMBER]: '',
    [AppConstants.TOVI_BUDDY_INSTAGRAM]: '',
    [AppConstants.TOVI_BUDDY_FACEBOOK]: '',
    [AppConstants.TOVI_BUDDY_YOUTUBE]: '',
    [AppConstants.TOVI_BUDDY_MESSAGE]: '',
    [AppConstants.TOVI_BUDDY_VERIFIED_NUMBER]: 'pending',
    [AppConstants.TOVI_BUDDY_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.TOVI_BUDDY_GET_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.TOVI_BUDDY_ERRORS]: [],
  }),
});
export const { update: updateTovibuddyUIConstraints, reset: resetTovibuddyState } = toviBuddySlice;

/** The form of the bank account to which withdrawals are paid. */
interface SellerRewardsBankDetailState {
  [AppConstants.SELLER_REWARDS_BANK_DETAIL_ACCOUNT_HOLDER_NAME]: string;
  [AppConstants.SELLER_REWARDS_BANK_DETAIL_ACCOUNT_NUMBER]: string;
  [AppConstants.SELLER_REWARDS_BANK_DETAIL_IFSC_CODE]: string;
  [AppConstants.SELLER_REWARDS_BANK_DETAIL_BANK_NAME]: string;
  [AppConstants.SELLER_REWARDS_BANK_DETAIL_IMAGE]: FileField | null;
  /** The kind of proof that the picture shows. */
  [AppConstants.SELLER_REWARDS_BANK_DETAIL_STATEMENT_PROOF]: string;
  [AppConstants.SELLER_REWARDS_BANK_DETAIL_REQUEST_STATUS]: RequestStatus;
  [AppConstants.SELLER_REWARDS_BANK_DETAIL_ERROR]: FormProblem[];
  [AppConstants.SELLER_REWARDS_BANK_DETAIL_REQUEST_LOADING]: boolean;
}

/**
 * Each page that opens the form has its own record, so account data typed on one doesn't show on
 * another.
 */
export const sellerRewardsBankDetailSlice = defineSlice(
  'page',
  AppConstants.SELLER_REWARDS_BANK_DETAIL_ROOT,
  {
    initial: (): SellerRewardsBankDetailState => ({
      [AppConstants.SELLER_REWARDS_BANK_DETAIL_ACCOUNT_HOLDER_NAME]: '',
      [AppConstants.SELLER_REWARDS_BANK_DETAIL_ACCOUNT_NUMBER]: '',
      [AppConstants.SELLER_REWARDS_BANK_DETAIL_IFSC_CODE]: '',
      [AppConstants.SELLER_REWARDS_BANK_DETAIL_BANK_NAME]: '',
      [AppConstants.SELLER_REWARDS_BANK_DETAIL_IMAGE]: null,
      [AppConstants.SELLER_REWARDS_BANK_DETAIL_STATEMENT_PROOF]: '',
      [AppConstants.SELLER_REWARDS_BANK_DETAIL_REQUEST_STATUS]: unsetStatus(),
      [AppConstants.SELLER_REWARDS_BANK_DETAIL_ERROR]: [],
      [AppConstants.SELLER_REWARDS_BANK_DETAIL_REQUEST_LOADING]: false,
    }),
  },
);
/**
 * Dispatch both from the page with the form: the thunks read and write the store that runs them,
 * and another page's store can hold another record of this slice.
 */
export const {
  update: updateSellerRewardsBankDetailUIConstraints,
  reset: resetSellerRewardsBankDetailState,
} = sellerRewardsBankDetailSlice;

/** What a buddy earned with live events and withdrew. */
interface BuddyRewardsWithdrawState {
  [AppConstants.BUDDY_REWARDS_WITHDRAW_REQUEST_STATUS]: RequestStatus;
  /**
   * null until the buddy is read, so check it before using its members; the shop's counterpart
   * starts as {} instead.
   */
  [AppConstants.BUDDY_REWARDS_WITHDRAW_BUDDY_DATA]: BuddyInfo | null;
  /**
   * Each kind of work has a flag of its own. Requests that share a flag hold it up together: when
   * the first of two ends, true is written again, and false comes with the second.
   */
  [AppConstants.BUDDY_REWARDS_WITHDRAW_STORE_REQUEST_LOADING]: boolean;
  [AppConstants.BUDDY_REWARDS_WITHDRAW_REQUEST_FOR_WITHDRAW_LOADING]: boolean;
  [AppConstants.BUDDY_REWARDS_WITHDRAW_LIST_REQUEST_LOADING]: boolean;
  [AppConstants.BUDDY_REWARDS_WITHDRAW_LISTING_FOOTER_LOADING]: boolean;
  /**
   * A further page is added by writing the old and the new entries as one array: 10 held and 10
   * read make an update with 20. Written alone, the new 10 would replace the old.
   */
  [AppConstants.BUDDY_REWARDS_WITHDRAW_EARN_HISTORY_DATA]: ZavuRewardEntry[];
  [AppConstants.BUDDY_REWARDS_WITHDRAW_EARN_HISTORY_PAGE_NUMBER]: number;
  /**
   * Starts at 0 beside page 1, so a test for page < total, here 1 < 0, finds nothing more to load
   * until a total is written; with a total of 3 it finds pages 2 and 3.
   */
  [AppConstants.BUDDY_REWARDS_WITHDRAW_EARN_HISTORY_TOTAL_PAGE_NUMBER]: number;
  [AppConstants.BUDDY_REWARDS_WITHDRAW_DATA]: WithdrawalEntry[];
  [AppConstants.BUDDY_REWARDS_WITHDRAW_DATA_PAGE_NUMBER]: number;
  [AppConstants.BUDDY_REWARDS_WITHDRAW_DATA_TOTAL_PAGE_NUMBER]: number;
  [AppConstants.BUDDY_REWARDS_WITHDRAW_REWARD_POINT]: number;
  [AppConstants.BUDDY_REWARDS_WITHDRAW_CALL_REWARD_LIMIT]: number;
  /** Held and never written. */
  [AppConstants.BUDDY_REWARDS_WITHDRAW_DELIVERIES_DATA]: never[];
  [AppConstants.BUDDY_REWARDS_WITHDRAW_DELIVERIES_PAGE_NUMBER]: number;
  [AppConstants.BUDDY_REWARDS_WITHDRAW_DELIVERIES_TOTAL_PAGE_NUMBER]: number;
}

export const buddyRewardsWithdrawSlice = defineSlice(
  'app',
  AppConstants.BUDDY_REWARDS_WITHDRAW_ROOT,
  {
    // 0 points and a limit of 0 also stand for values not read yet, so they alone don't prove that
    // nothing was earned.
    initial: (): BuddyRewardsWithdrawState => ({
      [AppConstants.BUDDY_REWARDS_WITHDRAW_REQUEST_STATUS]: unsetStatus(),
      [AppConstants.BUDDY_REWARDS_WITHDRAW_BUDDY_DATA]: null,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_STORE_REQUEST_LOADING]: false,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_REQUEST_FOR_WITHDRAW_LOADING]: false,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_LIST_REQUEST_LOADING]: false,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_LISTING_FOOTER_LOADING]: false,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_EARN_HISTORY_DATA]: [],
      [AppConstants.BUDDY_REWARDS_WITHDRAW_EARN_HISTORY_PAGE_NUMBER]: 1,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_EARN_HISTORY_TOTAL_PAGE_NUMBER]: 0,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_DATA]: [],
      [AppConstants.BUDDY_REWARDS_WITHDRAW_DATA_PAGE_NUMBER]: 1,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_DATA_TOTAL_PAGE_NUMBER]: 0,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_REWARD_POINT]: 0,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_CALL_REWARD_LIMIT]: 0,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_DELIVERIES_DATA]: [],
      [AppConstants.BUDDY_REWARDS_WITHDRAW_DELIVERIES_PAGE_NUMBER]: 1,
      [AppConstants.BUDDY_REWARDS_WITHDRAW_DELIVERIES_TOTAL_PAGE_NUMBER]: 0,
    }),
  },
);
export const {
  update: updateBuddyRewardsWithdrawUIConstraints,
  reset: resetBuddyRewardsWithdrawState,
} = buddyRewardsWithdrawSlice;

/** What a shop earned with calls, paid for deliveries and withdrew. */
interface RewardsWithdrawState {
  [AppConstants.REWARDS_WITHDRAW_REQUEST_STATUS]: RequestStatus;
  /**
   * An empty object until it is read: its members can be used without a null check but are
   * undefined at first.
   */
  [AppConstants.REWARDS_WITHDRAW_STORE_DATA]: StoreRewardsInfo;
  [AppConstants.REWARDS_WITHDRAW_STORE_REQUEST_LOADING]: boolean;
  [AppConstants.REWARDS_WITHDRAW_REQUEST_FOR_WITHDRAW_LOADING]: boolean;
  [AppConstants.REWARDS_WITHDRAW_LIST_REQUEST_LOADING]: boolean;
  [AppConstants.REWARDS_WITHDRAW_LISTING_FOOTER_LOADING]: boolean;
  [AppConstants.REWARDS_WITHDRAW_EARN_HISTORY_DATA]: CallRewardEntry[];
  [AppConstants.REWARDS_WITHDRAW_EARN_HISTORY_PAGE_NUMBER]: number;
  [AppConstants.REWARDS_WITHDRAW_EARN_HISTORY_TOTAL_PAGE_NUMBER]: number;
  [AppConstants.REWARDS_WITHDRAW_DATA]: WithdrawalEntry[];
  [AppConstants.REWARDS_WITHDRAW_DATA_PAGE_NUMBER]: number;
  [AppConstants.REWARDS_WITHDRAW_DATA_TOTAL_PAGE_NUMBER]: number;
  [AppConstants.REWARDS_WITHDRAW_REWARD_POINT]: number;
  [AppConstants.REWARDS_WITHDRAW_CALL_REWARD_LIMIT]: number;
  [AppConstants.REWARDS_WITHDRAW_DELIVERIES_DATA]: DeliveryChargeEntry[];
  [AppConstants.REWARDS_WITHDRAW_DELIVERIES_PAGE_NUMBER]: number;
  [AppConstants.REWARDS_WITHDRAW_DELIVERIES_TOTAL_PAGE_NUMBER]: number;
}

/**
 * Needs a root that differs from the buddy's even without a trailing _root: defineSlice builds the
 * action types from what is left, so 'x_root' and 'x' would both answer to 'x_update' and take
 * each other's records.
 */
export const rewardsWithdrawSlice = defineSlice('app', AppConstants.REWARDS_WITHDRAW_ROOT, {
  // A reset puts this whole record in place, so a loading flag that was true drops to false even
  // though its request still runs.
  initial: (): RewardsWithdrawState => ({
    [AppConstants.REWARDS_WITHDRAW_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.REWARDS_WITHDRAW_STORE_DATA]: {},
    [AppConstants.REWARDS_WITHDRAW_STORE_REQUEST_LOADING]: false,
    [AppConstants.REWARDS_WITHDRAW_REQUEST_FOR_WITHDRAW_LOADING]: false,
    [AppConstants.REWARDS_WITHDRAW_LIST_REQUEST_LOADING]: false,
    [AppConstants.REWARDS_WITHDRAW_LISTING_FOOTER_LOADING]: false,
    [AppConstants.REWARDS_WITHDRAW_EARN_HISTORY_DATA]: [],
    [AppConstants.REWARDS_WITHDRAW_EARN_HISTORY_PAGE_NUMBER]: 1,
    [AppConstants.REWARDS_WITHDRAW_EARN_HISTORY_TOTAL_PAGE_NUMBER]: 0,
    [AppConstants.REWARDS_WITHDRAW_DATA]: [],
    [AppConstants.REWARDS_WITHDRAW_DATA_PAGE_NUMBER]: 1,
    [AppConstants.REWARDS_WITHDRAW_DATA_TOTAL_PAGE_NUMBER]: 0,
    [AppConstants.REWARDS_WITHDRAW_REWARD_POINT]: 0,
    [AppConstants.REWARDS_WITHDRAW_CALL_REWARD_LIMIT]: 0,
    [AppConstants.REWARDS_WITHDRAW_DELIVERIES_DATA]: [],
    [AppConstants.REWARDS_WITHDRAW_DELIVERIES_PAGE_NUMBER]: 1,
    [AppConstants.REWARDS_WITHDRAW_DELIVERIES_TOTAL_PAGE_NUMBER]: 0,
  }),
});
export const { update: updateRewardsWithdrawUIConstraints, reset: resetRewardsWithdrawState } =
  rewardsWithdrawSlice;
