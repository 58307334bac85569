import type { BankDetails } from './accounts';
import type { StoreRecord } from './shops';

/** The account to which withdrawals are paid. */
export interface BankAccountRecord extends BankDetails {
  /** The photo that proves the account. */
  accountCancleChequeUpload?: string;
}

/** A seller's reward account, in rupees. */
export interface StoreRewardsInfo extends Pick<
  StoreRecord,
  'storeName' | 'storeLogo' | 'mainCategory' | 'storeAddress'
> {
  rPointBalance?: number;
  withdrawMinLimit?: number;
  rewardBankDetails?: BankAccountRecord;
}

/** A buddy's reward account, in rupees. */
export interface BuddyInfo {
  name?: string;
  userName?: string;
  photo?: string;
  zavuPointBalance?: number;
  withdrawMinLimit?: number;
  /** The most that a buddy can earn a day. */
  zavuWithdrawDailyLimit?: number;
  rewardBankDetails?: BankAccountRecord;
}

interface Person {
  name?: string;
  photo?: string;
}

/** What a shop earned with a call. */
export interface CallRewardEntry {
  _id?: string;
  /** The caller. */
  userId?: Person;
  agentId?: Person;
  rPoint?: number;
  callStartAt?: string;
  callEndAt?: string;
}

/** What a shop paid for a delivery. */
export interface DeliveryChargeEntry {
  _id?: string;
  /** The buyer. */
  userId?: Person;
  orderId?: string;
  amount?: number;
  createdAt?: string;
}

/** What a buddy earned with a live event. */
export interface ZavuRewardEntry {
  _id?: string;
  eventId?: { title?: string; imageLink?: string };
  amount?: number;
  eventStartTime?: string;
  eventEndTime?: string;
}

export interface WithdrawalEntry {
  _id?: string;
  /** "COMPLETED" or "PENDING"; anything else has failed. */
  status?: string;
  userId?: { rewardBankDetails?: BankAccountRecord };
  amount?: number;
  updatedAt?: string;
  remarks?: string;
}

export interface BuddyApplication {
  name: string;
  phone: string;
  socialMedia: { igLink: string; fbLink?: string; youtubeLink?: string };
  /** Why the person wants to be a buddy. */
  description: string;
}

/** What became of an application. */
export interface BuddyApplicationStatus extends Partial<BuddyApplication> {
  /** "InReview", "Rejected" or another state, shown as it comes. */
  status?: string;
  remark?: string;
  message?: string;
}
