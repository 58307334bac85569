import { parse, SvgAst, type JsxAST, type SvgProps } from 'react-native-svg';

import type { Drawing } from './drawing';

const parsed = new Map<string, JsxAST | null>();

function elementsOf({ markup, box }: Drawing) {
  const known = parsed.get(markup);
  if (known !== undefined) return known;
  const fresh = parse(`<svg viewBox="${box.join(' ')}">${markup}</svg>`);
  parsed.set(markup, fresh);
  return fresh;
}

/** Reads its markup when it is first shown, so that icons cost nothing at the app's start. */
export function Artwork({ drawing, ...props }: { drawing: Drawing } & SvgProps) {
  const { width, height } = drawing;
  return <SvgAst ast={elementsOf(drawing)} override={{ width, height, ...props }} />;
}
