/*
 * Draws a button whose content is a spinner, the caller's own drawing, or a label with an optional
 * icon. `WTouchable` handles the presses, and the state of loading or being disabled comes from
 * the caller.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';

import type { Edges } from '../placement';
import { WSpinner } from '../WSpinner';
import { WText } from '../texts/WText';
import { WTouchable } from './WTouchable';
import { WRow } from '../WView';

export interface WButtonProps {
  /**
   * Also read out by screen readers, even while a spinner or `component` takes its place.
   */
  label?: string;
  /** Stands before the label. */
  icon?: ReactNode;
  onPress?: () => void;
  /** Shows a spinner and ignores presses. */
  isLoading?: boolean;
  disabled?: boolean;
  /** Draws the content in place of the label. */
  component?: () => ReactNode;
  dial?: number;
  containerStyle?: StyleProp<ViewStyle>;
  btnPadding?: Edges;
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  /**
   * Colours the label and the spinner; an icon comes ready-made and keeps its own colour.
   */
  color?: ColorValue;
}

export function WButton({
  label,
  icon,
  onPress,
  isLoading,
  disabled,
  component,
  dial = 5,
  containerStyle,
  btnPadding,
  fontSize = textSize(14),
  fontWeight = 'bold',
  color = Colors.white,
}: WButtonProps) {
  // The order of the checks matters: loading hides even a custom `component`, and that in turn
  // leaves out both label and icon.
  const content = () => {
    if (isLoading) return <WSpinner color={color} />;
    if (component) return component();
    const text = (
      <WText center lines={0} type="name" fontSize={fontSize} fontWeight={fontWeight} color={color}>
        {label}
      </WText>
    );
    if (!icon) return text;
    return (
      <WRow dial={5} style={styles.withIcon}>
        {icon}
        {text}
      </WRow>
    );
  };
  // While loading, the button loses its handler but is not disabled, so it keeps its full opacity.
  // `containerStyle` comes last and can override the fading of a disabled button.
  return (
    <WTouchable
      dial={dial}
      padding={btnPadding}
      disabled={disabled}
      onPress={isLoading ? undefined : onPress}
      accessibilityLabel={label}
      aria-busy={isLoading}
      style={[disabled && styles.disabled, containerStyle]}
    >
      {content()}
    </WTouchable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  withIcon: { gap: Utils.scaleSize(8) },
});
