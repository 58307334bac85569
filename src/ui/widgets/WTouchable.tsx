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

export type WTouchableProps = ComponentProps<typeof TouchableOpacity> & PlacementProps;

const FINGER = 44;

/** How far presses count beside a control that is smaller than a finger. */
function reach({ width, height }: LayoutRectangle) {
  const horizontal = Math.max(0, (FINGER - width) / 2);
  const vertical = Math.max(0, (FINGER - height) / 2);
  return { top: vertical, bottom: vertical, left: horizontal, right: horizontal };
}

const isFingerSized = ({ width, height }: LayoutRectangle) => width >= FINGER && height >= FINGER;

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
