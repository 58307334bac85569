import { Utils } from '@/services/utils';

import type { Drawing } from './drawing';

/** The same drawing at a size of the 320-point design. */
export const at = (art: Drawing, width: number, height = width): Drawing => ({
  ...art,
  width: Utils.scaleSize(width),
  height: Utils.scaleSize(height),
});

export const atNew = (art: Drawing, size: number): Drawing => ({
  ...art,
  width: Utils.scaleSizeNew(size),
  height: Utils.scaleSizeNew(size),
});
