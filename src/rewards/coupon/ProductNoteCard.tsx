/*
 * Draws a fixed hint, an icon beside grey text, that tells buyers where their purchases can be
 * found. It takes no props.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText } from '@/ui/widgets';

import { card } from '../parts/card';

export const ProductNoteCard = () => (
  <WRow dial={4} style={[card, styles.line]}>
    {Images.RewardInfoBlackIcon}
    <WText type="body" lines={0} color={Colors.gray} style={styles.text}>
      Products and coupons purchased from the rewards store will be visible in &apos;My Orders&apos;
    </WText>
  </WRow>
);

/**
 * The text takes the width that the icon leaves, so long wording wraps beside it.
 */
const styles = StyleSheet.create({
  line: { gap: Utils.scaleSize(10) },
  text: { flex: 1 },
});
