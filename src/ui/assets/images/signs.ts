import { Colors } from '../colors';
import { disc, glyph, type Drawing, type GlyphName } from './drawing';

const badge = (color: string, mark: GlyphName) => disc(color, glyph(mark, Colors.white));
export const greenTick = badge(Colors.alertGreenBtn, 'mdi:check-bold');
export const redCross = badge(Colors.red, 'mdi:close-thick');

/** A plain sign on a strong ground inside a pale ring. */
export const sign = (ring: string, color: string, mark: GlyphName, size = 64) =>
  disc(ring, badge(color, mark), size, 0.76);

/** The picture of a message: art on a softly coloured ground. */
export const medallion = (art: Drawing, tint: string = Colors.purpleLight, size = 72) =>
  disc(tint, art, size, 0.64);
