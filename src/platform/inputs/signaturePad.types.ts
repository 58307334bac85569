import type { Ref } from 'react';

import type { PickedFile } from '../media/pictures.types';

export interface SignaturePadHandle {
  clear: () => void;
  /** The drawing as a PNG without its blank margins; nothing while the pad is empty. */
  read: () => Promise<PickedFile | undefined>;
}

export interface SignaturePadProps {
  ref: Ref<SignaturePadHandle>;
  height: number;
  /** A finger has begun or ended a line. What scrolls around the pad must hold still meanwhile. */
  onDrawing: (isDrawing: boolean) => void;
}

export const PEN = '#333333';
export const SIGNATURE = { mime: 'image/png', filename: 'signature' } as const;
