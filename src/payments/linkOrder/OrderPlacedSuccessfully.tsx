/*
 * Draws a fixed page which says that the order is placed and paid. It takes no props, checks
 * nothing and has no button, so whoever shows it must know that the payment went through.
 */
import { Image, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

/** Stands in for an order by link that its buyer has paid. */
export const OrderPlacedSuccessfully = () => (
  <WView flex dial={2} backgroundColor={Colors.white} style={styles.page}>
    {Images.OrderSuccessBackImageIcon}
    {Images.OrderPlacedIcon}
    <WText type="title" center lines={0} accessibilityRole="header">
      ORDER PLACED SUCCESSFULLY
    </WText>
    <WView dial={5} style={styles.card}>
      <Image source={Images.OrderPlacedBallon} resizeMode="contain" style={styles.picture} />
      <WText type="label" center lines={0}>
        PAYMENT SUCCESSFULLY COMPLETED FOR THIS ORDER
      </WText>
    </WView>
  </WView>
);

/**
 * The balloon is an image source, not a ready element like the other two pictures, so it needs its
 * size from here.
 */
const styles = StyleSheet.create({
  page: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
  card: {
    gap: Utils.scaleSize(12),
    padding: Utils.scaleSize(20),
    borderRadius: 12,
    backgroundColor: Colors.lightPurple,
  },
  picture: { width: 200, height: 200 },
});
