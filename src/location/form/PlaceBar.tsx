/*
 * Shows a place as two texts between an icon and a button, and leaves the change of place to the
 * caller. It holds no state, so a new place appears as soon as the caller passes it.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { WButton, WRow, WText, WView } from '@/ui/widgets';

interface PlaceBarProps {
  icon: ReactNode;
  /**
   * May be missing, as a place can have an address without a name; the address is required.
   */
  title: string | undefined;
  address: string;
  onChange: () => void;
}

/** The chosen place at the head of a form, with the way back to the choice. */
export const PlaceBar = ({ icon, title, address, onChange }: PlaceBarProps) => (
  <WRow dial={4} style={styles.bar}>
    {icon}
    <WView flex>
      <WText type="name" lines={2} color={Colors.white}>
        {title}
      </WText>
      <WText type="note" lines={2} color={Colors.white}>
        {address}
      </WText>
    </WView>
    <WButton
      label="CHANGE"
      onPress={onChange}
      color={Colors.primary}
      fontSize={textSize(11)}
      containerStyle={styles.change}
    />
  </WRow>
);

/**
 * The button reverses the colours of the bar, white under primary text, to stand out from it.
 */
const styles = StyleSheet.create({
  bar: {
    gap: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(16),
    paddingVertical: Utils.scaleSize(10),
    backgroundColor: Colors.primary,
  },
  change: {
    paddingHorizontal: Utils.scaleSize(10),
    paddingVertical: Utils.scaleSize(6),
    borderRadius: Utils.scaleSize(6),
    backgroundColor: Colors.white,
  },
});
