import type { RewardItem } from '@/model/records/rewards';

/** Whatever has no price can't be bought in a list. */
export const isAffordable = ({ coinPrice }: Partial<RewardItem>, totalCoins: number): boolean =>
  Number(coinPrice) > 0 && Number(totalCoins) >= Number(coinPrice);
