import { markupOf } from './shapes';
import { boxes } from './shapes/boxes';

type Box = readonly [left: number, top: number, width: number, height: number];

/** A vector picture: SVG markup, the part of its plane that shows, and the size that it shows at. */
export interface Drawing {
  markup: string;
  box: Box;
  width: number;
  height: number;
}

type ShapeName = keyof typeof boxes;
export type GlyphName = Exclude<ShapeName, `emoji:${string}`>;
export type PictureName = Extract<ShapeName, `emoji:${string}`>;

/** A start shows few of the app's pictures, so each is drawn up once it is looked at. */
function drawing(draw: () => string, box: Box, longerSide: number): Drawing {
  const scale = longerSide / Math.max(box[2], box[3]);
  let markup: string | undefined;
  return {
    get markup() {
      return (markup ??= draw());
    },
    box,
    width: box[2] * scale,
    height: box[3] * scale,
  };
}

export const resized = (art: Drawing, width: number, height: number): Drawing => ({
  get markup() {
    return art.markup;
  },
  box: art.box,
  width,
  height,
});

/** A shape in one colour. Without `at` it shows at its natural size, whose longer side is `size`. */
export function glyph(name: GlyphName, color: string, size = 18): Drawing {
  return drawing(() => `<g fill="${color}">${markupOf(name)}</g>`, boxes[name], size);
}

/** A shape in its own colours. */
export function picture(name: PictureName, size = 24): Drawing {
  return drawing(() => markupOf(name), boxes[name], size);
}

const round = (value: number) => Math.round(value * 1000) / 1000;

/** Markup of `art` inside a rectangle of another drawing: centred, and as large as fits. */
export function place(
  { markup, box }: Drawing,
  x: number,
  y: number,
  width: number,
  height = width,
): string {
  const scale = Math.min(width / box[2], height / box[3]);
  const left = x + (width - box[2] * scale) / 2 - box[0] * scale;
  const top = y + (height - box[3] * scale) / 2 - box[1] * scale;
  return `<g transform="translate(${round(left)} ${round(top)}) scale(${round(scale)})">${markup}</g>`;
}

/** Layers of markup, the first at the back. */
export const scene = (width: number, height: number, ...layers: string[]): Drawing =>
  drawing(() => layers.join(''), [0, 0, width, height], Math.max(width, height));

export const circle = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

/** `art` on a round ground; `share` is the part of the width that it takes. */
export function disc(ground: string, art: Drawing, size = 24, share = 0.58): Drawing {
  const inset = 50 * (1 - share);
  return drawing(
    () => circle(50, 50, 50, ground) + place(art, inset, inset, 100 * share),
    [0, 0, 100, 100],
    size,
  );
}

/** `art` with a small round mark at its lower right corner, cut out by a white ring. */
export function marked(art: Drawing, mark: Drawing, size = 64): Drawing {
  const corner = () => circle(80, 80, 20, '#fff') + place(mark, 63, 63, 34);
  return drawing(() => place(art, 4, 4, 88) + corner(), [0, 0, 100, 100], size);
}
