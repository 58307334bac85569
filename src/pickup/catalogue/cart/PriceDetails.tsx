/*
 * Gives amounts a titled frame, shared by the cart and the checkout, and a dashed rule to part
 * them; the lines inside are the caller's children, in the caller's order.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

/** A framed box of amounts. */
export const PriceDetails = ({ children }: { children: ReactNode }) => (
  <WView style={styles.box}>
    <WText type="heading" accessibilityRole="header">
      Price Details
    </WText>
    {children}
  </WView>
);

export const DottedRule = () => <WView style={styles.rule} />;

/**
 * Stands below the components that use it, which works because they read it only when rendering.
 */
const styles = StyleSheet.create({
  box: {
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(14),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 12,
  },
  rule: { borderBottomWidth: 1, borderStyle: 'dashed', borderColor: Colors.tagLightGray },
});
