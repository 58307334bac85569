/*
 * Lays out the frame that order rows share: a pressable ListRow with a column of fixed width for
 * the sign, then the name above whatever facts the caller passes as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { ListRow } from '@/ui/lists';
import { WText, WView } from '@/ui/widgets';

interface OrderRowProps {
  sign: ReactNode;
  /**
   * Undefined leaves the name line without text, while the sign and the facts still show.
   */
  name: string | undefined;
  onPress: () => void;
  children: ReactNode;
}

/** An order in a list: how it stands, whose it is, and its facts. */
export const OrderRow = ({ sign, name, onPress, children }: OrderRowProps) => (
  <ListRow onPress={onPress}>
    <WView style={styles.sign}>{sign}</WView>
    <WView flex style={styles.facts}>
      <WText type="name">{name}</WText>
      {children}
    </WView>
  </ListRow>
);

const styles = StyleSheet.create({
  sign: { width: Utils.scaleSize(60) },
  facts: { gap: Utils.scaleSize(2) },
});
