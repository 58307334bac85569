import { scaleSize, scaleSizeNew } from '@/services/utils/sizes';

import type { Drawing } from './drawing';

/** The same drawing at a size of the 320-point design. */
export const at = (art: Drawing, width: number, height = width): Drawing => ({
  ...art,
  width: scaleSize(width),
  height: scaleSize(height),
});

export const atNew = (art: Drawing, size: number): Drawing => ({
  ...art,
  width: scaleSizeNew(size),
  height: scaleSizeNew(size),
});
