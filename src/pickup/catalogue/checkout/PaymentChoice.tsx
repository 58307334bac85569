/*
 * Offers prepaid or cash as two radio buttons. The choice is held by the caller: isCod marks one
 * of the buttons, and a press only reports the value of the other or the same one.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WText, WTouchable, WView } from '@/ui/widgets';

interface PaymentChoiceProps {
  isCod: boolean;
  /**
   * Also called when the button already chosen is pressed, so it may repeat the current value.
   */
  onChange: (isCod: boolean) => void;
}

const CHOICES = [
  { label: 'Prepaid', value: false },
  { label: 'Cash on Delivery', value: true },
];

export const PaymentChoice = ({ isCod, onChange }: PaymentChoiceProps) => (
  <WView accessibilityRole="radiogroup">
    {CHOICES.map(({ label, value }) => (
      <WTouchable
        key={label}
        onPress={() => onChange(value)}
        accessibilityRole="radio"
        accessibilityLabel={label}
        checked={isCod === value}
        style={styles.choice}
      >
        {isCod === value ? Images.RoundCheckedBoxIcon : Images.RoundUnCheckedBoxIcon}
        <WText type="label">{label}</WText>
      </WTouchable>
    ))}
  </WView>
);

const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(10),
    minHeight: 44,
  },
});
