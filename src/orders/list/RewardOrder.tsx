/*
 * Fills an OrderRow for an order paid with coins. A coupon shows its brand's logo as the sign, and
 * any other reward type gets the badge that rewardBadge derives from the order, with a gift icon.
 * Below the name come the coins spent, a "Rewards" pill and the order date.
 */
import { StyleSheet } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { EnvironmentConfig } from '@/services/config';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WRow, WText, WView } from '@/ui/widgets';

import { rewardBadge } from '../parts/badges';
import { OrderBadge } from '../parts/OrderBadge';
import { OrderRow } from './OrderRow';

/**
 * The caller decides what a press opens; the row itself doesn't look at where the order leads.
 */
interface RewardOrderProps {
  /**
   * Its productDetails may be missing: the name is then undefined, and a coupon falls back to the
   * dummy image, as it does for an empty brandLogo.
   */
  order: OrderRecord;
  onPress: () => void;
}

/** A coupon or a product that was bought with coins. */
export const RewardOrder = ({ order, onPress }: RewardOrderProps) => (
  <OrderRow
    sign={
      order.rewardType === 'coupon' ? (
        <Photo
          uri={order.productDetails?.brandLogo || EnvironmentConfig.dummyImgUrl}
          resizeMode="contain"
          style={styles.logo}
        />
      ) : (
        <OrderBadge {...rewardBadge(order)} icon={Images.WhiteGiftBigIcon} />
      )
    }
    name={order.productDetails?.name}
    onPress={onPress}
  >
    <WRow dial={4} style={styles.price}>
      {Images.RewardCoinIcon}
      <WText type="body">{order.coinAmount}</WText>
      <WView style={styles.pill}>
        <WText type="tag" color={Colors.primary}>
          Rewards
        </WText>
      </WView>
    </WRow>
    <WText type="note">Ordered on {formatDate(order.createdAt, 'MMM, DD, YYYY')}</WText>
  </OrderRow>
);

/**
 * The logo is 60 scaled units wide, the same as the sign column of OrderRow, so changing one calls
 * for changing the other.
 */
const styles = StyleSheet.create({
  logo: { width: Utils.scaleSize(60), height: Utils.scaleSize(60), borderRadius: 8 },
  price: { gap: Utils.scaleSize(6) },
  pill: {
    paddingHorizontal: Utils.scaleSize(8),
    paddingVertical: Utils.scaleSize(1),
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.lightPrimaryBorder,
  },
});
