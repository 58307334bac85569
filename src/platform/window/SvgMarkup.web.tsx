import type { SvgMarkupProps } from './SvgMarkup';

/** A browser reads the markup by itself. */
export const SvgMarkup = ({ markup, ...frame }: SvgMarkupProps) => (
  <svg {...frame} dangerouslySetInnerHTML={{ __html: markup }} />
);
