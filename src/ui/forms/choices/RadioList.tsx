import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WText, WTouchable, WView } from '@/ui/widgets';

interface RadioOptionProps {
  label: string;
  /** Explains the option, under its name. */
  note?: string;
  isChosen: boolean;
  disabled?: boolean | undefined;
  onPress: () => void;
}

/** One of a few choices, where they don't stand in a plain list. */
export const RadioOption = ({ label, note, isChosen, disabled, onPress }: RadioOptionProps) => (
  <WTouchable
    disabled={disabled}
    onPress={onPress}
    accessibilityRole="radio"
    checked={isChosen}
    accessibilityLabel={label}
    style={[styles.option, disabled && styles.disabled]}
  >
    {isChosen ? Images.RoundCheckedBoxIcon : Images.RoundUnCheckedBoxIcon}
    <WView style={styles.texts}>
      <WText type="body" lines={0}>
        {label}
      </WText>
      {!!note && (
        <WText type="note" lines={0}>
          {note}
        </WText>
      )}
    </WView>
  </WTouchable>
);

interface RadioListProps<Option extends string> {
  /** What is asked, for screen readers. */
  label?: string;
  options: readonly Option[];
  /** Those that can't be chosen now. */
  disabled?: readonly Option[] | undefined;
  value: string;
  onChange: (option: Option) => void;
}

/** One choice out of a few, all of them in view. */
export const RadioList = <Option extends string>(props: RadioListProps<Option>) => (
  <WView accessibilityRole="radiogroup" accessibilityLabel={props.label}>
    {props.options.map((option) => (
      <RadioOption
        key={option}
        label={option}
        isChosen={option === props.value}
        disabled={props.disabled?.includes(option)}
        onPress={() => props.onChange(option)}
      />
    ))}
  </WView>
);

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(8),
    minHeight: 40,
    paddingVertical: 4,
    paddingHorizontal: Utils.scaleSize(6),
  },
  disabled: { opacity: 0.4 },
  texts: { flexShrink: 1 },
});
