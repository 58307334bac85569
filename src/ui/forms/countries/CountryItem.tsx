/*
 * Draws a country as a pressable row with its flag, its name and, where given, its dial code.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/ui/assets';
import { WText, WTouchable } from '@/ui/widgets';

import { CountryFlag } from './CountryFlag';

interface CountryItemProps {
  code: string;
  /**
   * Read out after the name, as in "India, +91"; without it the name is read alone.
   */
  dialCode?: string;
  name: string;
  /** Its place in the list. */
  index?: number;
  /**
   * Gets no argument, so the list binds the row's country itself.
   */
  onSelectCountry: () => void;
}

/** One row of a country list. */
export const CountryItem = ({ code, dialCode, name, onSelectCountry }: CountryItemProps) => (
  <WTouchable
    style={styles.row}
    onPress={() => onSelectCountry()}
    accessibilityLabel={dialCode ? `${name}, ${dialCode}` : name}
  >
    <CountryFlag code={code} />
    <WText type="name" style={styles.name}>
      {name}
    </WText>
    <WText type="label" color={Colors.primary}>
      {dialCode}
    </WText>
  </WTouchable>
);

/**
 * The name takes the free width, which pushes the dial code to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingVertical: 8 },
  name: { flex: 1, marginHorizontal: 20 },
});
