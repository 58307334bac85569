import type { CoinActivity, CoinWallet } from '@/state/records/rewards';

import type { Account } from './accounts';
import { picture } from './pictures';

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

/** Those of one activity, or all that wait. */
export function collectCoins({ coins }: Account, activity?: string) {
  for (const [id, amount] of Object.entries(coins.waiting)) {
    if (activity && activity !== id) continue;
    coins.balance += amount;
    delete coins.waiting[id];
  }
}

/** Says whether there were enough; otherwise none are taken. */
export function spendCoins({ coins }: Account, amount: number): boolean {
  if (!(amount >= 0 && amount <= coins.balance)) return false;
  coins.balance -= amount;
  return true;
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
