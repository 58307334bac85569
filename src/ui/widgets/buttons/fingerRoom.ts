/*
 * Measures a control at layout and, when either side is shorter than FINGER, returns a hitSlop
 * that makes up the difference. A hitSlop given by the caller wins over the measured one, and the
 * caller's own onLayout still runs after the measuring.
 */
import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

import { FINGER } from '@/platform/window/finger';

import type { TouchProps } from './fingerRoom.types';

const isFingerSized = ({ width, height }: LayoutRectangle) => width >= FINGER && height >= FINGER;

function slopOf({ width, height }: LayoutRectangle) {
  // Half of what is missing goes to each side: were FINGER 44, a width of 20 would give 12 left
  // and 12 right.
  const horizontal = Math.max(0, (FINGER - width) / 2);
  const vertical = Math.max(0, (FINGER - height) / 2);
  return { top: vertical, bottom: vertical, left: horizontal, right: horizontal };
}

/** Lets presses count beside a control that is smaller than a finger. */
export function useFingerRoom({ hitSlop, onLayout }: TouchProps): TouchProps {
  const [small, setSmall] = useState<LayoutRectangle>();

  const measure = (event: LayoutChangeEvent) => {
    const { layout } = event.nativeEvent;
    const changed = layout.width !== small?.width || layout.height !== small?.height;
    if (changed) setSmall(isFingerSized(layout) ? undefined : layout);
    onLayout?.(event);
  };

  return { hitSlop: hitSlop ?? (small && slopOf(small)), onLayout: measure };
}
