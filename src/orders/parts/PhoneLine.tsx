/*
 * Shows a label and a phone number that can be pressed; the call itself is left to onPress.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

interface PhoneLineProps {
  label: string;
  /**
   * OrderSummary draws the line only when there is a number.
   */
  phone: string | undefined;
  onPress: () => void;
}

export const PhoneLine = ({ label, phone, onPress }: PhoneLineProps) => (
  <WRow dial={4} style={styles.line}>
    <WText type="body">{label}</WText>
    <WTouchable accessibilityRole="link" accessibilityLabel={`Call ${phone}`} onPress={onPress}>
      <WText type="label" color={Colors.primary} style={styles.phone}>
        {phone}
      </WText>
    </WTouchable>
  </WRow>
);

/**
 * On a narrow screen the number moves below its label.
 */
const styles = StyleSheet.create({
  line: { flexWrap: 'wrap', columnGap: Utils.scaleSize(6) },
  phone: { textDecorationLine: 'underline' },
});
