/*
 * Shows a count between two buttons without holding it: the parent owns `count`, hears of presses
 * through `onLess` and `onMore`, and passes the new number back. No bounds are checked here, so
 * "-" reports a press at 0 as well.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

interface StepButtonProps {
  sign: '+' | '-';
  name: string;
  /**
   * Goes on to the touchable; set only for "-" at a count of 1, where one less leaves 0.
   */
  removes?: boolean;
  onPress: () => void;
}

const StepButton = ({ sign, name, ...press }: StepButtonProps) => (
  <WTouchable dial={5} {...press} accessibilityLabel={name} style={styles.step}>
    <WText type="heading" color={Colors.white}>
      {sign}
    </WText>
  </WTouchable>
);

interface CountStepperProps {
  /** What is counted. */
  name: string | undefined;
  count: number;
  onLess: () => void;
  onMore: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A count between "-" and "+". */
export const CountStepper = ({ name, count, onLess, onMore, style }: CountStepperProps) => (
  <WRow dial={4} style={[styles.stepper, style]}>
    {/* Below one, "Add" can take its place. */}
    <StepButton sign="-" name={`One ${name} less`} removes={count === 1} onPress={onLess} />
    <WText type="name" center color={Colors.white} style={styles.count}>
      {count}
    </WText>
    <StepButton sign="+" name={`One ${name} more`} onPress={onMore} />
  </WRow>
);

/**
 * Not passed through `scaleSize`, unlike the least width of the count.
 */
export const STEPPER_HEIGHT = 40;

const styles = StyleSheet.create({
  stepper: { height: STEPPER_HEIGHT, borderRadius: 8, backgroundColor: Colors.greenReal },
  step: { flex: 1, height: '100%' },
  count: { minWidth: Utils.scaleSize(22) },
});
