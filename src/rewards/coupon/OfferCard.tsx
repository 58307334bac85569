import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { card } from '../parts/card';
import { CoinAmount } from '../parts/CoinAmount';
import { CouponCode } from '../parts/CouponCode';

interface OfferCardProps {
  details: { title: string; offer: string };
  coins: number;
  /** It has been bought: its code stands in place of its price. */
  unlocked: boolean;
  couponCode: string;
}

/** What a coupon gives, and what it costs or its code. */
export const OfferCard = ({ details, coins, unlocked, couponCode }: OfferCardProps) => (
  <WView style={[card, styles.card]}>
    <WRow spaceBetween style={styles.offer}>
      <WView flex>
        <WText type="heading" lines={0}>
          {details.title}
        </WText>
        <WText type="body" lines={0}>
          {details.offer}
        </WText>
      </WView>
      {!unlocked && <CoinAmount coins={coins} icon={Images.RewardCoinBigIcon} type="heading" />}
    </WRow>
    {unlocked && <CouponCode code={couponCode} />}
  </WView>
);

const styles = StyleSheet.create({
  card: { gap: Utils.scaleSize(10) },
  offer: { gap: Utils.scaleSize(12) },
});
