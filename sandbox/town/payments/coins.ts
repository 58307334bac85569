import type { CoinActivity, CoinHistoryEntry, CoinWallet } from '@/model/records/rewards';

import type { Account } from '../people/accounts';
import { picture } from '../pictures';

export interface Coins {
  /** What the reward store and deliveries are paid with; 100 coins are worth a rupee. */
  balance: number;
  /** Earned coins that are not yet collected, by activity. */
  waiting: Record<string, number>;
  /** All that an activity ever brought. */
  earned: Record<string, number>;
}

interface Offer extends CoinActivity {
  /** What doing it once brings. */
  coins: number;
}

const offers: Offer[] = [
  { _id: 'signUp', type: 'oneTime', text: 'Sign up', coins: 500, icon: picture('party-popper') },
  {
    _id: 'videoView',
    type: 'dailyLimit',
    text: 'Watch videos',
    coins: 5,
    MaxLimit: 100,
    icon: picture('clapper-board'),
  },
  {
    _id: 'sharedVideo',
    type: 'dailyLimit',
    text: 'Share videos',
    coins: 10,
    MaxLimit: 50,
    icon: picture('megaphone'),
  },
  {
    _id: 'zavuStreamView',
    type: 'dailyNoLimit',
    text: 'Watch live streams',
    coins: 2,
    timeLimit: '00:30:00',
    icon: picture('television'),
  },
  {
    _id: 'eventShared',
    type: 'dailyLimit',
    text: 'Share events',
    coins: 10,
    MaxLimit: 50,
    icon: picture('admission-tickets'),
  },
  { _id: 'follow', type: 'noLimit', text: 'Follow others', coins: 1, icon: picture('handshake') },
];

const DAY = 24 * 3_600_000;

const sale = {
  title: 'Diwali Sale',
  eventTime: '2026-11-07T14:00:00.000Z',
  eventEndTime: '2026-11-07T15:05:09.000Z',
};

const formerly: CoinHistoryEntry[] = [
  { activity: 'heartCount', coins: 10, eventId: sale },
  { activity: 'customerOrder', coins: 300, activityMessage: 'Coins used for a delivery' },
  { activity: 'refundCustomerOrder', coins: 300, activityMessage: 'Your delivery was cancelled' },
  { activity: 'zavuStreamView', coins: 12, eventId: sale },
  { activity: 'cakeCount', coins: 50, eventId: sale },
  { activity: 'flowerCount', coins: 5, eventId: sale },
  { activity: 'crakersCount', coins: 20, eventId: sale },
];

/** A history of so many entries. It ends with the account's beginning. */
export const coinHistory = (count: number): CoinHistoryEntry[] =>
  Array.from({ length: count }, (_, index) => ({
    ...(index === count - 1
      ? { activity: 'signUp', coins: 500 }
      : formerly[index % formerly.length]),
    _id: `coins-${count - index}`,
    createdAt: new Date(Date.parse('2026-12-30T16:00:00Z') - index * DAY).toISOString(),
  }));

export const noCoins = (): Coins => ({ balance: 0, waiting: {}, earned: {} });

/** They wait to be collected. Beyond an activity's limit, nothing more is earned. */
export function earnCoins({ coins: { earned, waiting } }: Account, activity: string) {
  const offer = offers.find(({ _id }) => _id === activity);
  if (!offer) return;
  const soFar = earned[activity] ?? 0;
  const more = Math.min(offer.coins, (offer.MaxLimit ?? Infinity) - soFar);
  earned[activity] = soFar + more;
  waiting[activity] = (waiting[activity] ?? 0) + more;
}

/** The town as far as coins go. */
interface Ledgers {
  coinHistories: Record<string, CoinHistoryEntry[]>;
}

function note({ coinHistories }: Ledgers, { _id: id }: Account, entry: CoinHistoryEntry) {
  const history = coinHistories[id] ?? [];
  const newest = { _id: `coins-${history.length + 1}`, createdAt: new Date().toISOString() };
  coinHistories[id] = [{ ...newest, ...entry }, ...history];
}

/** What is collected of other activities has no name in the history. */
const NOTED = ['signUp', 'zavuStreamView'];

/** Those of one activity, or all that wait. */
export function collectCoins(town: Ledgers, account: Account, only?: string) {
  const { coins } = account;
  for (const [activity, amount] of Object.entries(coins.waiting)) {
    if (only && only !== activity) continue;
    coins.balance += amount;
    if (NOTED.includes(activity)) note(town, account, { activity, coins: amount });
    delete coins.waiting[activity];
  }
}

/** Says whether there were enough; otherwise none are taken. The entry tells what for. */
export function spendCoins(
  town: Ledgers,
  account: Account,
  amount: number,
  entry?: CoinHistoryEntry,
): boolean {
  const { coins } = account;
  if (!(amount >= 0 && amount <= coins.balance)) return false;
  coins.balance -= amount;
  if (amount) note(town, account, { activity: 'customerOrder', coins: amount, ...entry });
  return true;
}

export function refundCoins(
  town: Ledgers,
  account: Account,
  amount: number,
  activityMessage: string,
) {
  if (!amount) return;
  account.coins.balance += amount;
  note(town, account, { activity: 'refundCustomerOrder', coins: amount, activityMessage });
}

/** The wallet as the app shows it. */
export function coinWallet({ coins: { balance, earned, waiting } }: Account): CoinWallet {
  return {
    list: offers.map(({ coins: _, ...offer }) => ({
      ...offer,
      totalAmount: waiting[offer._id] ?? 0,
      coinConsumed: earned[offer._id] ?? 0,
    })),
    totalAmount: balance,
    totalRedeemAvailable: Object.values(waiting).reduce((sum, amount) => sum + amount, 0),
  };
}
