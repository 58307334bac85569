/*
 * Draws the coloured buttons and the corner cross that the alerts put on their cards.
 * ProceedDiscard sets two AlertButtons side by side, in an order that its caller picks. A press
 * goes straight to the caller's callback and does nothing when there is none; no alert is closed
 * from here.
 */
import {
  StyleSheet,
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, inkOn } from '@/ui/assets';
import { WButton, WRow, WTouchable } from '@/ui/widgets';

interface AlertButtonProps {
  label?: string;
  onPress?: () => void;
  color?: ColorValue | null;
  width?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

export function AlertButton({ label, onPress, color, width = '48%', style }: AlertButtonProps) {
  // `??` replaces null as well as undefined, so a caller can pass on a colour that was never set.
  // The label's colour is worked out from the result, and so suits the fallback too.
  const backgroundColor = color ?? Colors.alertGreenBtn;
  return (
    <WButton
      label={label}
      onPress={() => onPress?.()}
      color={inkOn(backgroundColor)}
      containerStyle={[styles.button, { width, backgroundColor }, style]}
    />
  );
}

interface ProceedDiscardProps {
  proceedText?: string;
  onPressProceed?: () => void;
  proceedColor?: ColorValue | null;
  discardTxt?: string;
  OnPressDiscard?: () => void;
  discardColor?: ColorValue | null;
  isDiscardFirst?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
}

export function ProceedDiscard(props: ProceedDiscardProps) {
  // Made once and placed before or after the proceed button. Red is filled in here because
  // AlertButton itself would fall back to green.
  const discard = (
    <AlertButton
      label={props.discardTxt}
      onPress={props.OnPressDiscard}
      color={props.discardColor ?? Colors.alertRedBtn}
      style={styles.half}
    />
  );
  return (
    <WRow spaceBetween style={props.style}>
      {props.isDiscardFirst && discard}
      <AlertButton
        label={props.proceedText}
        onPress={props.onPressProceed}
        color={props.proceedColor}
        style={styles.half}
      />
      {!props.isDiscardFirst && discard}
    </WRow>
  );
}

/**
 * Lies over the card's corner without taking room in its layout; the zIndex keeps later content
 * from covering it.
 */
export const AlertCross = ({ onPress }: { onPress?: () => void }) => (
  <WTouchable
    dial={5}
    onPress={() => onPress?.()}
    hitSlop={Utils.scaleSize(20)}
    accessibilityLabel="Close"
    style={styles.cross}
  >
    {Images.CrossIcon}
  </WTouchable>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    minHeight: 44,
    paddingHorizontal: Utils.scaleSize(4),
    paddingVertical: Utils.scaleSize(6),
    borderRadius: Utils.scaleSize(8),
  },
  /** As high as the other one, whose label may take two lines. */
  half: { alignSelf: 'stretch' },
  cross: { position: 'absolute', top: Utils.scaleSize(12), right: Utils.scaleSize(12), zIndex: 1 },
});
