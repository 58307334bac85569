import type { SvgMarkupProps } from './SvgMarkup';

/** A browser reads the markup by itself. It keeps to its frame, so cutting it there is left out. */
export const SvgMarkup = ({ markup, ...frame }: SvgMarkupProps) => (
  <svg {...frame} overflow="visible" dangerouslySetInnerHTML={{ __html: markup }} />
);
