/*
 * Draws a reward's price as labelled rows between two thin rules, with a total below. It reads
 * three figures from the product and keeps no state, so only a new prop changes what it shows. The
 * coin value is there to be read; the balance row and the total both print the shipping charge and
 * so agree.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { RewardItem } from '@/model/records/rewards';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { CoinAmount } from '../parts/CoinAmount';
import { StruckPrice } from '../parts/RewardPrice';

/**
 * The label stands left, the amount given as children right.
 */
const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <WRow dial={4} spaceBetween style={styles.line}>
    <WText type="body" lines={0} color={Colors.gray} style={styles.label}>
      {label}
    </WText>
    {children}
  </WRow>
);

/** What a product costs in shops, in coins and besides, with the total in rupees. */
export const PaymentBreakup = ({ productDetails }: { productDetails: Partial<RewardItem> }) => {
  // Missing coins or shipping show as 0; a missing list price is handed on undefined.
  const { regularPrice, coinPrice, shippingCharge } = productDetails;
  // With a list price of 500, 300 coins and shipping of 49, the rows read 500, 300 and ₹ 49, and
  // the total is ₹ 49.
  return (
    <WView>
      <WText type="heading">Payment Details</WText>
      <WView style={styles.lines}>
        <Line label="List Price">
          <StruckPrice rupees={regularPrice} />
        </Line>
        <Line label="Value in coins">
          <CoinAmount coins={coinPrice || 0} type="label" color={Colors.greenType1} />
        </Line>
        <Line label="Balance payable after coins discount">
          <WText type="label" style={styles.price}>
            ₹ {shippingCharge || 0}
          </WText>
        </Line>
      </WView>
      <WRow dial={4} spaceBetween style={styles.line}>
        <WText type="heading">Total Payment</WText>
        <WText type="heading">₹ {shippingCharge || 0}</WText>
      </WRow>
    </WView>
  );
};

/**
 * A label may shrink and the price may not, so a long label gives way before the rupees do.
 */
const styles = StyleSheet.create({
  lines: {
    marginVertical: Utils.scaleSize(8),
    paddingVertical: Utils.scaleSize(6),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  line: { gap: Utils.scaleSize(12), minHeight: Utils.scaleSize(30) },
  label: { flexShrink: 1 },
  price: { flexShrink: 0 },
});
