import type { ReactNode } from 'react';

import { DIMMED } from '@/ui/alerts';
import { ModalLayer, WView } from '@/ui/widgets';

interface DismissibleLayerProps {
  visible: boolean;
  /** Names the layer for screen readers. */
  label: string;
  onClose: () => void;
  children: ReactNode;
}

const claim = () => true;

/** A question over the dimmed page. A press anywhere but on its buttons closes it. */
export const DismissibleLayer = ({ visible, label, onClose, children }: DismissibleLayerProps) => (
  <ModalLayer visible={visible} onBack={onClose} label={label}>
    <WView
      flex
      dial={5}
      backgroundColor={DIMMED}
      onStartShouldSetResponder={claim}
      onResponderRelease={onClose}
    >
      {children}
    </WView>
  </ModalLayer>
);
