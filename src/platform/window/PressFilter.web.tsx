import { useEffect, useEffectEvent } from 'react';

import type { PressFilterProps } from './PressFilter.types';

/** Browsers make a press known as a click, which the toolkit's filter for phones lets pass. */
export function PressFilter({ isMeant, children }: PressFilterProps) {
  const filter = useEffectEvent((event: PointerEvent) => {
    const { detail, pointerType, timeStamp: time, clientX: x, clientY: y } = event;
    if (detail === 0) return; // It comes from a key.
    // Browsers count the presses of a mouse that follow each other, but not those of a finger.
    const isFirst = detail === 1 && pointerType !== 'touch';
    if (!isMeant({ time, x, y }) && !isFirst) event.stopPropagation();
  });
  useEffect(() => {
    const onClick = (event: PointerEvent) => filter(event);
    window.addEventListener('click', onClick, true);
    return () => window.removeEventListener('click', onClick, true);
  }, []);
  return children;
}
