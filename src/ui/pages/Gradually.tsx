import { useDeferredValue, type ReactNode } from 'react';

interface GraduallyProps {
  /** Shows until all is drawn. */
  standIn: ReactNode;
  children: ReactNode;
}

/** Draws much that comes at once bit by bit, so that the page stays smooth meanwhile. */
export const Gradually = ({ standIn, children }: GraduallyProps) =>
  useDeferredValue(true, false) ? children : standIn;
