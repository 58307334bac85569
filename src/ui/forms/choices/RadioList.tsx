import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WText, WTouchable, WView } from '@/ui/widgets';

interface RadioListProps<Option extends string> {
  options: readonly Option[];
  value: string;
  onChange: (option: Option) => void;
}

/** One choice out of a few, all of them in view. */
export const RadioList = <Option extends string>(props: RadioListProps<Option>) => (
  <WView accessibilityRole="radiogroup">
    {props.options.map((option) => (
      <WTouchable
        key={option}
        onPress={() => props.onChange(option)}
        accessibilityRole="radio"
        checked={option === props.value}
        accessibilityLabel={option}
        style={styles.option}
      >
        {option === props.value ? Images.RoundCheckedBoxIcon : Images.RoundUnCheckedBoxIcon}
        <WText type="body" color={Colors.gray}>
          {option}
        </WText>
      </WTouchable>
    ))}
  </WView>
);

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(8),
    minHeight: 40,
    paddingHorizontal: Utils.scaleSize(6),
  },
});
