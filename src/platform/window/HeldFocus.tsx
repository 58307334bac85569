import type { HeldFocusProps } from './HeldFocus.types';

/** Phones keep to what lies uppermost by themselves. */
export const HeldFocus = ({ children }: HeldFocusProps) => children;
