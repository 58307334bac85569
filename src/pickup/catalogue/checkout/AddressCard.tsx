/*
 * Shows where an order goes, or why it can't go there, with a button to change the address. A
 * problem takes the place of the heading and turns it red, while the address stays readable below.
 * The card decides nothing itself: the text and the reaction to the button come from its caller.
 */
import { StyleSheet } from 'react-native';

import type { SavedAddress } from '@/model/records/locations';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

interface AddressCardProps {
  /**
   * Any field may be missing: absent or empty address lines are filtered out, so they leave no
   * blank row.
   */
  address: Partial<SavedAddress>;
  /** Why nothing can be delivered there. */
  problem?: string;
  onChange: () => void;
}

/**
 * An empty problem counts as none, for the text and the colour alike.
 */
export const AddressCard = ({ address, problem, onChange }: AddressCardProps) => (
  <WRow dial={4} style={styles.card}>
    <WView flex style={styles.texts}>
      <WText type="name" lines={0} color={problem ? Colors.red : undefined}>
        {problem || 'Delivering To:'}
      </WText>
      <WText type="label" lines={2}>
        {address.contactName}
      </WText>
      <WText type="body">{address.contactPhone}</WText>
      {[address.address_line1, address.address_line2].filter(Boolean).map((line) => (
        <WText key={line} type="body" lines={0}>
          {line}
        </WText>
      ))}
    </WView>
    <WTouchable dial={5} onPress={onChange} style={styles.button}>
      <WText type="label" color={Colors.primary}>
        Change
      </WText>
    </WTouchable>
  </WRow>
);

const styles = StyleSheet.create({
  card: {
    gap: Utils.scaleSize(12),
    padding: Utils.scaleSize(14),
    borderRadius: 12,
    backgroundColor: Colors.lightPurple,
  },
  texts: { gap: Utils.scaleSize(2) },
  button: {
    minHeight: 40,
    paddingHorizontal: Utils.scaleSize(12),
    borderWidth: 1,
    borderColor: Colors.primary,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
});
