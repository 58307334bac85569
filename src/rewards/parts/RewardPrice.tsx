/*
 * Shows a product's shop price struck through, next to its price in coins. Missing prices count as
 * 0, so an empty product still gives a complete line.
 */
import { StyleSheet } from 'react-native';

import type { RewardItem } from '@/model/records/rewards';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText } from '@/ui/widgets';

import { CoinAmount } from './CoinAmount';

interface RewardPriceProps {
  product: Partial<RewardItem>;
  /** Adds what is paid besides the coins. */
  hasShipping?: boolean;
}

/** What a product costs in shops, and in coins. */
export function RewardPrice({ product, hasShipping }: RewardPriceProps) {
  const { regularPrice, coinPrice, shippingCharge } = product;
  // With 250 coins and a charge of 40, the amount reads '250 + ₹ 40', or just '250' without
  // hasShipping. If the coin price is 0 or missing, the charge is left out too and '0' remains.
  const shipping = hasShipping && coinPrice && shippingCharge ? ` + ₹ ${shippingCharge}` : '';
  return (
    <WRow dial={4} style={styles.line}>
      <StruckPrice rupees={regularPrice} />
      <CoinAmount coins={`${coinPrice || 0}${shipping}`} color={Colors.greenType1} />
    </WRow>
  );
}

/** The price that coins replace. */
export const StruckPrice = ({ rupees }: { rupees: number | undefined }) => (
  <WText type="label" color={Colors.gray} style={styles.struck}>
    ₹ {rupees || 0}
  </WText>
);

const styles = StyleSheet.create({
  line: { gap: Utils.scaleSize(6) },
  struck: { textDecorationLine: 'line-through' },
});
