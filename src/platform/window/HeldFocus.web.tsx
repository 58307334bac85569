/*
 * While `isHeld` is true, an effect moves the focus to the first button or tabbable element inside
 * the wrapper, and again whenever it lands in a part marked as hidden. The effect's cleanup ends
 * the watch before it hands the focus back.
 */
import { useEffect, useRef } from 'react';

import type { HeldFocusProps } from './HeldFocus.types';

/** Takes the keyboard's focus from the page behind, keeps it, and gives it back in the end. */
export function HeldFocus({ isHeld, children }: HeldFocusProps) {
  const frame = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const holder = frame.current;
    if (!isHeld || !holder) return undefined;
    // Noted before `take` moves the focus, or the way back would be lost.
    const before = document.activeElement as HTMLElement | null;
    const take = () => holder.querySelector<HTMLElement>('button, [tabindex="0"]')?.focus();
    const keep = ({ target }: FocusEvent) => {
      // Focus that goes to a part not marked as hidden, such as another layer on top, is left
      // alone.
      if ((target as HTMLElement).closest('[aria-hidden=true]')) take();
    };
    take();
    document.addEventListener('focusin', keep);
    return () => {
      document.removeEventListener('focusin', keep);
      // If the focus has meanwhile gone elsewhere, it stays there.
      if (holder.contains(document.activeElement)) before?.focus();
    };
  }, [isHeld]);
  return (
    <div ref={frame} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
