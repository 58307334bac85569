/*
 * Describes a press and the props that the phone and browser press filters share.
 */
import type { ReactNode } from 'react';

export interface Press {
  /** Milliseconds, from any beginning. */
  time: number;
  /**
   * Measured from the page on phones and from the visible window in browsers.
   */
  x: number;
  y: number;
}

export interface PressFilterProps {
  /**
   * False holds a press back, except that a mouse's first click isn't stopped for this alone.
   */
  isMeant: (press: Press) => boolean;
  children: ReactNode;
}
