import { SvgMarkup, type SvgMarkupProps } from '@/platform/drawing/SvgMarkup';

import type { Drawing } from './drawing';

export type ArtworkSize = Partial<Pick<SvgMarkupProps, 'width' | 'height'>>;

/** Shows a drawing at its own size, or at another. */
export function Artwork({ drawing, ...size }: { drawing: Drawing } & ArtworkSize) {
  const { markup, box, width, height } = drawing;
  return (
    <SvgMarkup markup={markup} viewBox={box.join(' ')} width={width} height={height} {...size} />
  );
}
