/*
 * Builds a wallet's history backwards: it starts from the balance passed in and undoes one
 * movement after another, so the newest closing balance equals that balance. Times are minutes
 * before `now`, which keeps the history recent whenever it is asked for.
 */
import type { WalletDetails, WalletTransaction } from '@/model/records/payments';

const DAY = 24 * 60;

/**
 * The bonuses below are written out by this rate: 5% of 200 is 10, and of 500 it is 25.
 */
export const walletSettings: NonNullable<WalletDetails['appSettings']> = {
  bonusFrequency: 0.05,
  walletOffer: 'Get 5% extra on every top up',
};

/** A movement of a shop's wallet. */
export interface StoredMovement extends WalletTransaction {
  _id: string;
  shopId: string;
  /** The order's `_id`. */
  orderId?: string;
  amount: number;
  bonusAmount?: number;
  createdAt: string;
}

/** Rupees that a movement adds to the balance. */
export const changeOf = ({ status, amount, bonusAmount = 0 }: StoredMovement) =>
  status === 'credit' ? amount + bonusAmount : -amount;

/** The wallet of Asha Sweets up to now, newest movement first. */
export function movementsAt(now: number, balance: number): StoredMovement[] {
  const topUp = { status: 'credit', paymentType: 'addwallet' } as const;
  const hold = { status: 'debit', paymentType: 'onhold' } as const;
  const charge = { status: 'debit', paymentType: 'deliverycharge' } as const;
  const refund = { status: 'credit', paymentType: 'refund' } as const;

  // Rows must stand newest first, as nothing sorts them and both ids and balances follow their
  // order.
  const movements: [
    minutesAgo: number,
    Pick<StoredMovement, 'amount'> & Partial<StoredMovement>,
  ][] = [
    [50, { ...hold, amount: 60, orderId: 'order-20' }],
    [65, { ...hold, amount: 45, orderId: 'order-17' }],
    [160, { ...charge, amount: 45, orderId: 'order-16' }],
    [DAY, { ...topUp, amount: 200, bonusAmount: 10, transactionId: 'pay_Tovi2Sandbox' }],
    [2 * DAY, { ...charge, amount: 45, orderId: 'order-13' }],
    [4 * DAY, { ...refund, amount: 45, orderId: 'order-11' }],
    [4 * DAY + 20, { ...hold, amount: 45, orderId: 'order-11' }],
    [9 * DAY, { ...topUp, amount: 500, bonusAmount: 25, transactionId: 'pay_Tovi1Sandbox' }],
  ];
  let closingBalance = balance;
  return movements.map(([minutesAgo, details], index) => {
    const movement: StoredMovement = {
      ...topUp,
      ...details,
      _id: `movement-${movements.length - index}`,
      shopId: 'account-asha',
      createdAt: new Date(now - minutesAgo * 60_000).toISOString(),
      closingBalance,
    };
    // Done after the movement is built, as its own closing balance includes it. From a balance of
    // 500, the hold of 60 closes at 500 and the next older movement at 560.
    closingBalance -= changeOf(movement);
    return movement;
  });
}
