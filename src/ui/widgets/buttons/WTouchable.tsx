import type { ComponentProps } from 'react';
import { Platform, TouchableOpacity } from 'react-native';

import { noteMove } from '@/platform/window/moves';

import { placed, type PlacementProps } from '../placement';
import { useFingerRoom } from './fingerRoom';
import { pressWithKeys } from './groupKeys';

type ToolkitProps = Omit<ComponentProps<typeof TouchableOpacity>, 'accessibilityState'>;

interface WTouchableProps extends ToolkitProps, PlacementProps {
  /** Of a radio button or a check box. */
  checked?: boolean;
  /** Of a tab, or of a button that stays pressed. */
  selected?: boolean;
  /** Takes something away without asking: its neighbour comes under the finger. */
  removes?: boolean;
}

function accessOf(props: WTouchableProps) {
  const { checked, selected, disabled, focusable, accessibilityRole = 'button' } = props;
  const isPressed = Platform.OS === 'web' && accessibilityRole === 'button';
  return {
    onKeyDownCapture: accessibilityRole === 'button' ? undefined : pressWithKeys,
    'aria-checked': checked,
    [isPressed ? 'aria-pressed' : 'aria-selected']: selected,
    // A closing dialog gives the focus back to the button that opened it, and would take it out of
    // the order of the Tab key if it had no place there of its own.
    tabIndex: disabled || focusable === false ? -1 : 0,
  };
}

export function WTouchable({ onLayout, hitSlop, removes, onPress, ...rest }: WTouchableProps) {
  const room = useFingerRoom({ onLayout, hitSlop });
  const remove: typeof onPress = (event) => {
    noteMove();
    onPress?.(event);
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      {...accessOf(rest)}
      {...placed('column', rest)}
      {...room}
      onPress={removes ? remove : onPress}
    />
  );
}
