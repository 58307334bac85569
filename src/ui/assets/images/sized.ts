import { scaleSize, scaleSizeNew } from '@/services/utils/sizes';

import { resized, type Drawing } from './drawing';

/** The same drawing at a size of the 320-point design. */
export const at = (art: Drawing, width: number, height = width): Drawing =>
  resized(art, scaleSize(width), scaleSize(height));

export const atNew = (art: Drawing, size: number): Drawing =>
  resized(art, scaleSizeNew(size), scaleSizeNew(size));
