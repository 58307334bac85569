import type {
  BankAccountRecord,
  BuddyApplication,
  DeliveryChargeEntry,
  WithdrawalEntry,
  ZavuRewardEntry,
} from '@/model/records/earnings';

import type { LoggedCall } from '../calls';
import { fans } from '../people/accounts';
import { picture } from '../pictures';

/** Rupees. */
export const rewardRules = { perCall: 5, perMinuteLive: 2, dailyLimit: 500, withdrawMinLimit: 100 };

/** An account's rewards that were not paid out yet. */
export interface RewardAccount {
  balance: number;
  rewardBankDetails?: BankAccountRecord;
}

/** With the `_id` of whose it is. */
export type Owned<Entry> = Entry & { _id: string; owner: string };

export interface StoredApplication extends BuddyApplication {
  status: 'InReview' | 'Rejected' | 'Approved';
  remark?: string;
}

const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;

const ashasBank: BankAccountRecord = {
  accountName: 'Asha Devrukar',
  accountNumber: '000111222333',
  accountBankName: 'Talvadi Cooperative Bank',
  accountIfscCode: 'TALV0000123',
};

const tarasBank: BankAccountRecord = {
  accountName: 'Tara Nilgiri',
  accountNumber: '000444555666',
  accountBankName: 'Nilgiri Peoples Bank',
  accountIfscCode: 'NILG0000456',
  accountCancleCheque: 'Cancelled Cheque',
  accountCancleChequeUpload: picture('page-facing-up'),
};

const OUTCOMES = [
  { status: 'COMPLETED' },
  { status: 'PENDING' },
  { status: 'FAILED', remarks: 'The bank does not know this account number.' },
];

/** A row for each of the last days, newest first. */
const rows = <Row>(count: number, make: (index: number, daysAgo: number) => Row) =>
  Array.from({ length: count }, (_, index) => make(index, (index + 3) * DAY));

/** What was earned, paid and withdrawn up to now. */
export function earningsAt(now: number) {
  const at = (age: number) => new Date(now - age).toISOString();

  const withdrawalsOf = (owner: string, rewardBankDetails: BankAccountRecord) =>
    rows(25, (index, age): Owned<WithdrawalEntry> => ({
      ...OUTCOMES[index % OUTCOMES.length],
      _id: `withdrawal-${owner}-${index}`,
      owner,
      userId: { rewardBankDetails },
      amount: 100 + index * 5,
      updatedAt: at(age),
    }));

  return {
    accounts: {
      'account-asha': { balance: 250, rewardBankDetails: ashasBank },
      'account-tara': { balance: 450, rewardBankDetails: tarasBank },
    } as Record<string, RewardAccount>,

    /** Rewarded calls from before the call history begins. */
    calls: rows(24, (index, age): LoggedCall => ({
      _id: `old-call-${index}`,
      userId: fans[index % fans.length]!._id,
      vendorId: 'account-asha',
      agentId: 'account-asha',
      createdAt: at(age),
      callStartAt: at(age),
      callEndAt: at(age - 90_000 - index * 7000),
      isReward: true,
      rPoint: rewardRules.perCall,
    })),

    /** Couriers' charges from before the wallet's history begins. */
    charges: rows(23, (index, age): Owned<DeliveryChargeEntry> => {
      const { name, photo } = fans[index % fans.length]!;
      return {
        _id: `old-charge-${index}`,
        owner: 'account-asha',
        userId: { name, photo },
        orderId: `tovi_${99_900 - index}`,
        amount: 40 + (index % 3) * 5,
        createdAt: at(age + 20 * DAY),
      };
    }),

    /** By slot, the time that an event is live without a break. */
    streams: rows(25, (index, age): Owned<ZavuRewardEntry> => ({
      _id: `old-slot-${index}`,
      owner: 'account-tara',
      eventId: {
        title: `Painting with Tara, part ${25 - index}`,
        imageLink: picture('artist-palette'),
      },
      amount: 20 + index,
      eventStartTime: at(age),
      eventEndTime: at(age - HOUR / 2),
    })),

    withdrawals: [
      ...withdrawalsOf('account-tara', tarasBank),
      ...withdrawalsOf('account-asha', ashasBank),
    ],

    /** By the `_id` of who applied to the buddy programme. */
    applications: {} as Record<string, StoredApplication>,
  };
}

export type Earnings = ReturnType<typeof earningsAt>;

export const rewardAccountOf = ({ accounts }: Earnings, id: string): RewardAccount =>
  (accounts[id] ??= { balance: 0 });

/** A shop earns with each call that it answers. */
export function rewardCall(earnings: Earnings, call: LoggedCall) {
  Object.assign(call, { isReward: true, rPoint: rewardRules.perCall });
  rewardAccountOf(earnings, call.vendorId).balance += rewardRules.perCall;
}
