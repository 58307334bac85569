/*
 * Draws a dashed card that asks for a new address; it keeps no state and leaves what follows a
 * press to the callback from its parent.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WText, WTouchable } from '@/ui/widgets';

interface CustomAddressProps {
  /**
   * May be left out: the card is drawn all the same, with no handler behind it.
   */
  onAddNewAddress?: () => void;
}

export const CustomAddress = ({ onAddNewAddress }: CustomAddressProps) => (
  <WTouchable dial={5} onPress={onAddNewAddress} style={styles.card}>
    <WText type="name" color={Colors.primary}>
      + ADD NEW ADDRESS
    </WText>
  </WTouchable>
);

const styles = StyleSheet.create({
  card: {
    minHeight: Utils.scaleSize(44),
    margin: Utils.scaleSize(14),
    marginBottom: Utils.scaleSize(4),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.primary,
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.lightPurple,
  },
});
