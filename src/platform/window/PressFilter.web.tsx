import { useEffect, useEffectEvent, useRef } from 'react';

import { besideControl } from './besideControl';
import type { PressFilterProps } from './PressFilter.types';

/** Browsers make a press known as a click, which the toolkit's filter for phones lets pass. */
export function PressFilter({ isMeant, children }: PressFilterProps) {
  /** Older iPhones don't tell it of a click. */
  const pointer = useRef('');
  const filter = useEffectEvent((event: MouseEvent) => {
    const { detail, timeStamp: time, clientX: x, clientY: y } = event;
    if (detail === 0) return; // It comes from a key.
    // Browsers count the presses of a mouse that follow each other, but not those of a finger.
    const isFirst = detail === 1 && pointer.current !== 'touch';
    if (!isMeant({ time, x, y }) && !isFirst) {
      event.stopPropagation();
      return;
    }
    const control = besideControl(event);
    if (!control) return;
    event.stopPropagation();
    control.click();
  });
  useEffect(() => {
    const onPointerDown = ({ pointerType }: PointerEvent) => {
      pointer.current = pointerType;
    };
    const onClick = (event: MouseEvent) => filter(event);
    window.addEventListener('pointerdown', onPointerDown, true);
    window.addEventListener('click', onClick, true);
    return () => {
      window.removeEventListener('pointerdown', onPointerDown, true);
      window.removeEventListener('click', onClick, true);
    };
  }, []);
  return children;
}
