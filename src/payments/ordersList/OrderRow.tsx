/*
 * Lays out one pressable row of an order list, with a sign on the left and the name above the
 * caller's facts on the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { WText, WTouchable, WView } from '@/ui/widgets';

/**
 * Sign and facts are ready-made nodes, so the row knows nothing of orders and different lists can
 * fill it.
 */
interface OrderRowProps {
  sign: ReactNode;
  name: string | undefined;
  onPress: () => void;
  children: ReactNode;
}

/** An order in a list: how it stands, whose it is, and its facts. */
export const OrderRow = ({ sign, name, onPress, children }: OrderRowProps) => (
  <WTouchable onPress={onPress} style={styles.row}>
    <WView style={styles.sign}>{sign}</WView>
    <WView flex style={styles.facts}>
      <WText type="name">{name}</WText>
      {children}
    </WView>
  </WTouchable>
);

/**
 * The sign's column has a fixed width, which keeps the names of successive rows in line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(12),
    paddingHorizontal: Utils.scaleSize(14),
    paddingVertical: Utils.scaleSize(12),
  },
  sign: { width: Utils.scaleSize(60) },
  facts: { gap: Utils.scaleSize(2) },
});
