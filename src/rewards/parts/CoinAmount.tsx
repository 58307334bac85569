/*
 * Puts a coin icon before an amount. The amount is not formatted, so callers can pass a number or
 * a finished text such as '+500' or '250 + ₹ 40'.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WRow, WText } from '@/ui/widgets';

interface CoinAmountProps extends Pick<ComponentProps<typeof WText>, 'type' | 'color'> {
  /** Shown as it comes. */
  coins: number | string | undefined;
  /**
   * Left out, it becomes the standard coin; null shows none.
   */
  icon?: ReactNode;
}

export const CoinAmount = ({
  coins,
  icon = Images.RewardCoinIcon,
  type = 'name',
  color,
}: CoinAmountProps) => (
  <WRow dial={4} style={styles.amount}>
    {icon}
    <WText type={type} color={color}>
      {coins}
    </WText>
  </WRow>
);

const styles = StyleSheet.create({ amount: { gap: Utils.scaleSize(4) } });
