import { parse, SvgAst, type JsxAST } from 'react-native-svg';

export interface SvgMarkupProps {
  /** What an `svg` element holds. */
  markup: string;
  viewBox: string;
  width: number | string;
  height: number | string;
}

const parsed = new Map<string, JsxAST | null>();

function elementsOf(markup: string) {
  const known = parsed.get(markup);
  if (known !== undefined) return known;
  const fresh = parse(`<svg>${markup}</svg>`);
  parsed.set(markup, fresh);
  return fresh;
}

/** Reads its markup when it is first shown, so that icons cost nothing at the app's start. */
export const SvgMarkup = ({ markup, ...frame }: SvgMarkupProps) => (
  <SvgAst ast={elementsOf(markup)} override={frame} />
);
