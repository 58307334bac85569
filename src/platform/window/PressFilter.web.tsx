import { useEffect, useEffectEvent, useRef } from 'react';

import { besideControl } from './besideControl';
import type { PressFilterProps } from './PressFilter.types';

const PRESS_MOVES = 10;

/** A mouse that marks a text or moves a map ends with a click, too, and means no control there. */
const isDragged = ({ clientX, clientY }: MouseEvent, start?: PointerEvent) =>
  start !== undefined && Math.hypot(clientX - start.clientX, clientY - start.clientY) > PRESS_MOVES;

/** Browsers make a press known as a click, which the toolkit's filter for phones lets pass. */
export function PressFilter({ isMeant, children }: PressFilterProps) {
  /** How the press began. Older iPhones don't tell of a click what made it. */
  const start = useRef<PointerEvent>(undefined);
  const filter = useEffectEvent((event: MouseEvent) => {
    const { detail, timeStamp: time, clientX: x, clientY: y } = event;
    if (detail === 0) return; // It comes from a key.
    const isFinger = start.current?.pointerType === 'touch';
    // Browsers count the presses of a mouse that follow each other, but not those of a finger.
    if (!isMeant({ time, x, y }) && (isFinger || detail > 1)) {
      event.stopPropagation();
      return;
    }
    const control = isDragged(event, start.current) ? undefined : besideControl(event, isFinger);
    if (!control) return;
    event.stopPropagation();
    control.click();
  });
  useEffect(() => {
    const onPointerDown = (event: PointerEvent) => {
      start.current = event;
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
