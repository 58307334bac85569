import type { RewardItem } from '@/model/records/rewards';

/** Whether somebody has the coins for a reward. One without a price is not for sale. */
export const canRedeem = (reward: Partial<RewardItem> | undefined, coins: number): boolean =>
  reward?.coinPrice !== undefined && coins >= reward.coinPrice;
