/*
 * Props that the phone and browser forms of `HeldFocus` share; only the browser's reads `isHeld`.
 */
import type { ReactNode } from 'react';

export interface HeldFocusProps {
  isHeld: boolean;
  children: ReactNode;
}
