/*
 * Works out what a typed amount brings into the wallet and lists the amount, the bonus and the
 * total. An amount of "200" with a frequency of 0.1 gives ₹200, ₹20 and ₹220.
 */
import { StyleSheet } from 'react-native';

import { roundedToPaise } from '@/orders/rules';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

interface TopUpSummaryProps {
  /** As it was typed; empty for none. */
  amount: string;
  /** Rupees for each rupee. */
  bonusFrequency?: number;
}

/** What an amount brings into the wallet. */
export function TopUpSummary({ amount, bonusFrequency = 0 }: TopUpSummaryProps) {
  const entered = Number(amount);
  // Rounded before it is added, so that the total agrees with the two lines above it. The sum is
  // rounded again because adding decimals can leave a tail, as 0.1 + 0.2 does.
  const bonus = roundedToPaise(entered * bonusFrequency);
  // Looks at the typed text and not at the number: `Number('')` is 0, which would read as an
  // entered ₹0.
  const shown = (value: number) => (amount ? `₹${value}` : '₹ ____');
  return (
    <WView style={styles.lines}>
      <WRow spaceBetween>
        <WText type="body">• Amount entered</WText>
        <WText type="name">{shown(entered)}</WText>
      </WRow>
      <WRow spaceBetween>
        <WText type="body">• Tovi bonus applicable</WText>
        <WText type="name">{shown(bonus)}</WText>
      </WRow>
      <WRow spaceBetween dial={4}>
        <WText type="label" color={amount ? Colors.primary : Colors.appleBlack}>
          • Total top up in wallet
        </WText>
        <WText type="title" color={Colors.primary}>
          {shown(roundedToPaise(entered + bonus))}
        </WText>
      </WRow>
    </WView>
  );
}

const styles = StyleSheet.create({ lines: { gap: Utils.scaleSize(8) } });
