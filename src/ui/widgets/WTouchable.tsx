import { useState, type ComponentProps } from 'react';
import {
  Platform,
  StyleSheet,
  TouchableOpacity,
  View,
  type LayoutChangeEvent,
  type LayoutRectangle,
} from 'react-native';

import { placed, type PlacementProps } from './placement';

type ToolkitProps = Omit<ComponentProps<typeof TouchableOpacity>, 'accessibilityState'>;

export interface WTouchableProps extends ToolkitProps, PlacementProps {
  /** Of a radio button or a check box. */
  checked?: boolean;
  /** Of a tab, or of a button that stays pressed. */
  selected?: boolean;
}

const FINGER = 44;

/** How far presses count beside a control that is smaller than a finger. */
function reach({ width, height }: LayoutRectangle) {
  const horizontal = Math.max(0, (FINGER - width) / 2);
  const vertical = Math.max(0, (FINGER - height) / 2);
  return { top: vertical, bottom: vertical, left: horizontal, right: horizontal };
}

/** The browsers' toolkit lets the space bar press buttons only, not radio buttons, boxes and tabs. */
function pressWithSpace(event: React.KeyboardEvent<HTMLElement>) {
  const { key, target, currentTarget } = event;
  if (key !== ' ' || target !== currentTarget) return;
  event.preventDefault();
  currentTarget.click();
}

const isFingerSized = ({ width, height }: LayoutRectangle) => width >= FINGER && height >= FINGER;

function accessOf(props: WTouchableProps) {
  const { checked, selected, disabled, focusable, accessibilityRole = 'button' } = props;
  const isPressed = Platform.OS === 'web' && accessibilityRole === 'button';
  return {
    onKeyDownCapture: accessibilityRole === 'button' ? undefined : pressWithSpace,
    'aria-checked': checked,
    [isPressed ? 'aria-pressed' : 'aria-selected']: selected,
    // A closing dialog gives the focus back to the button that opened it, and would take it out of
    // the order of the Tab key if it had no place there of its own.
    tabIndex: disabled || focusable === false ? -1 : 0,
  };
}

export function WTouchable({ onLayout, hitSlop, children, ...rest }: WTouchableProps) {
  const [small, setSmall] = useState<LayoutRectangle>();
  const slop = hitSlop ?? (small && reach(small));

  const measure = (event: LayoutChangeEvent) => {
    const { layout } = event.nativeEvent;
    const changed = layout.width !== small?.width || layout.height !== small?.height;
    if (changed) setSmall(isFingerSized(layout) ? undefined : layout);
    onLayout?.(event);
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      {...accessOf(rest)}
      {...placed('column', rest)}
      hitSlop={slop}
      onLayout={measure}
    >
      {Platform.OS === 'web' && slop && <View style={[styles.reach, beyond(slop)]} />}
      {children}
    </TouchableOpacity>
  );
}

/** Browsers know no `hitSlop`; an empty view around the control does the same there. */
const beyond = (slop: NonNullable<WTouchableProps['hitSlop']>) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return { top: -top, right: -right, bottom: -bottom, left: -left };
};

const styles = StyleSheet.create({ reach: { position: 'absolute' } });
