import type { ReactNode } from 'react';

export interface ModalLayerProps {
  visible: boolean;
  animationType?: 'slide' | 'fade';
  /** Called by the system's back button and by Escape in the browser. */
  onBack?: () => void;
  /** Name of the layer for screen readers. */
  label?: string;
  children?: ReactNode;
}
