/*
 * Shows the wallet balance, passed through rupees, above the charge for the delivery, which is
 * printed as it comes. The link to the price list appears only when the caller gives a handler for
 * it.
 */
import { StyleSheet } from 'react-native';

import type { Amount } from '@/model/records/money';
import { rupees } from '@/orders/rules';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

interface WalletChargeProps {
  /** What is in the seller's wallet. */
  balance: Amount | undefined;
  /**
   * Not formatted here, so the caller passes it ready to be read after the rupee sign: 50 is shown
   * as ₹50. SendOrder gives the cost that courierCharge has already put through rupees.
   */
  charge: Amount;
  /** Opens the courier's price list, where he has one. */
  onShowCharges?: (() => void) | undefined;
}

/** What a delivery takes from the seller's wallet. */
export const WalletCharge = ({ balance, charge, onShowCharges }: WalletChargeProps) => (
  <WView style={styles.charge}>
    <WRow dial={6} style={styles.wallet}>
      {Images.WalletIconP}
      <WText type="label" style={styles.link}>
        ₹{rupees(balance)}
      </WText>
    </WRow>
    <WText type="label" center>
      Tovi Riri Delivery Charges
    </WText>
    <WText type="title" center>
      ₹{charge}
    </WText>
    {onShowCharges && (
      <WTouchable dial={5} accessibilityRole="link" onPress={onShowCharges}>
        <WText type="label" color={Colors.primary} style={styles.link}>
          View Delivery Charges
        </WText>
      </WTouchable>
    )}
  </WView>
);

const styles = StyleSheet.create({
  charge: { gap: Utils.scaleSize(4) },
  wallet: { gap: Utils.scaleSize(6) },
  link: { textDecorationLine: 'underline' },
});
