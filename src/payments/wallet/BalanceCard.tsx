/*
 * Draws a gradient card with a shop's logo, name, category, city and wallet balance. The shop is a
 * partial record, so the card can be drawn before anything has loaded: a missing logo gives way to
 * the placeholder picture, and a missing category or city drops out of its line together with the
 * separator.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import type { StoreRecord } from '@/model/records/shops';
import { priceText } from '@/orders/rules';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { categoryOf } from '@/shops/shopFacts';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WText, WView } from '@/ui/widgets';

interface BalanceCardProps {
  /**
   * Optional as a whole: without it the card works on an empty record, so the fields can be read
   * without a check of the shop itself.
   */
  shop?: Partial<StoreRecord>;
}

/** The seller's shop and what its wallet holds. */
export const BalanceCard = ({ shop = {} }: BalanceCardProps) => (
  <LinearGradient
    colors={[Colors.primary, Colors.purpleButton]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.card}
  >
    <Photo uri={shop.storeLogo || EnvironmentConfig.dummyImgUrl} style={styles.logo} />
    <WView flex style={styles.texts}>
      <WText type="heading" lines={2} allowFontScaling={false} color={Colors.white}>
        {shop.storeName}
      </WText>
      <WText type="body" allowFontScaling={false} color={Colors.white}>
        {[categoryOf(shop), shop.storeAddress?.city].filter(Boolean).join(' | ')}
      </WText>
      <WText type="label" lines={0} allowFontScaling={false} color={Colors.white}>
        {'Available balance :  '}
        <WText type="title" allowFontScaling={false} color={Colors.lightGreenType}>
          {priceText(shop.walletBalance)}
        </WText>
      </WText>
    </WView>
  </LinearGradient>
);

/**
 * The logo and the corner radii are fixed numbers and do not follow `Utils.scaleSize` as the gaps
 * and paddings do.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(14),
    padding: Utils.scaleSize(16),
    borderRadius: 16,
  },
  logo: { width: 64, height: 64, borderRadius: 12 },
  texts: { gap: Utils.scaleSize(4) },
});
