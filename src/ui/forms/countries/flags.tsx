/*
 * Draws a flag from the full set of SVG texts; an unknown code gives undefined.
 */
import * as flags from 'country-flag-icons/string/1x1';
import { SvgXml } from 'react-native-svg';

const pictures: Readonly<Record<string, string | undefined>> = flags;

export function drawFlag(code: string, size: number) {
  const xml = pictures[code];
  return xml && <SvgXml xml={xml} width={size} height={size} />;
}
