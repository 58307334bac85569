/*
 * Renders one chip per option as a controlled radio group: the choice lives with the caller, a
 * press hands the option's value to onChange, and the new value comes back as a prop. The chip
 * whose value equals it is filled with its own color, and its text takes whatever inkOn gives for
 * that color.
 */
import { StyleSheet, type ColorValue } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, inkOn } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

interface ChoiceChipsProps<Value> {
  /** The question that they answer. */
  label: string;
  /**
   * Each label is also the React key of its chip, so labels must differ within one list.
   */
  options: readonly { label: string; value: Value; color?: ColorValue }[];
  value: Value;
  onChange: (value: Value) => void;
}

/** Short answers beside each other, at most three on a line. */
export const ChoiceChips = <Value extends string | boolean>({
  label: question,
  options,
  value: chosen,
  onChange,
}: ChoiceChipsProps<Value>) => (
  <WRow accessibilityRole="radiogroup" accessibilityLabel={question} style={styles.chips}>
    {options.map(({ label, value, color = Colors.primary }) => {
      const isChosen = value === chosen;
      return (
        <WTouchable
          key={label}
          dial={5}
          accessibilityRole="radio"
          checked={isChosen}
          onPress={() => onChange(value)}
          style={[
            styles.chip,
            options.length > 2 && styles.narrow,
            isChosen && { borderColor: color, backgroundColor: color },
          ]}
        >
          <WText type="label" center lines={2} color={isChosen ? inkOn(color) : Colors.appleBlack}>
            {label}
          </WText>
        </WTouchable>
      );
    })}
  </WRow>
);

/**
 * Widths and gap add up to just under a full line: 2 × 49.2 + 1.5 = 99.9, and 3 × 32.3 + 2 × 1.5 =
 * 99.9. A wider gap or chip would push the last one onto the next line.
 */
const styles = StyleSheet.create({
  chips: { flexWrap: 'wrap', gap: '1.5%', rowGap: Utils.scaleSize(8) },
  chip: {
    width: '49.2%',
    minHeight: 44,
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 22,
    backgroundColor: Colors.white,
  },
  narrow: { width: '32.3%' },
});
