/*
 * Fits a coupon into the shared RewardRow. The brand's logo, the price and both handlers pass
 * straight through, while isAffordable decides from the price and the balance whether the button
 * can be pressed.
 */
import type { RewardItem } from '@/model/records/rewards';
import { WText } from '@/ui/widgets';

import { isAffordable } from './isAffordable';
import { RewardRow } from './RewardRow';

interface CouponCardProps {
  coupon: RewardItem;
  /** The user's balance. */
  totalCoins: number;
  onPress: () => void;
  onUnlock: () => void;
}

export const CouponCard = ({ coupon, totalCoins, onPress, onUnlock }: CouponCardProps) => (
  <RewardRow
    name={coupon.name}
    picture={coupon.brandLogo}
    coins={coupon.coinPrice}
    canRedeem={isAffordable(coupon, totalCoins)}
    onRedeem={onUnlock}
    onPress={onPress}
  >
    <WText type="name">{coupon.brandName}</WText>
    <WText type="body" lines={2}>
      {coupon.name}
    </WText>
  </RewardRow>
);
