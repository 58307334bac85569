import { writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';
import gif from 'gifenc';

import { glyph, place, scene } from '../../src/ui/assets/images/drawing.ts';
import { shape } from '../shapes.mjs';

const { GIFEncoder, applyPalette, quantize } = gif;
const FOLDER = new URL('../../assets/images/', import.meta.url);

/** Any shape of the collections, in its own colours or painted. */
export function art(name, color = '#000') {
  const [box, markup] = shape(name);
  return { box, markup: `<g fill="${color}">${markup}</g>` };
}

export const rect = (x, y, width, height, radius, color, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}" ${more}/>`;

/** A word of the app's type, as high as `height` and centred on `x`. */
export const word = (text, x, y, height, color, width = 200) =>
  place(art(`word:${text}`, color), x - width / 2, y, width, height);

export { glyph, place, scene };

function render({ markup, box }, width) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box.join(' ')}">${markup}</svg>`;
  return new Resvg(svg, { fitTo: { mode: 'width', value: width } }).render();
}

export function savePicture(file, drawing, width) {
  writeFileSync(new URL(file, FOLDER), render(drawing, width).asPng());
}

const onWhite = (pixels) => {
  const opaque = new Uint8Array(pixels);
  for (let i = 0; i < opaque.length; i += 4) {
    const alpha = pixels[i + 3] / 255;
    for (let c = i; c < i + 3; c++) opaque[c] = Math.round(pixels[c] + 255 * (1 - alpha));
    opaque[i + 3] = 255;
  }
  return opaque;
};

/** Saves `count` frames of `draw(t)`, `t` running from 0 to 1; what is empty stays see-through. */
export function saveAnimation(file, { draw, width, count, delay }) {
  const frames = Array.from({ length: count }, (_, i) => render(draw(i / count), width));
  const solid = frames.map((frame) => onWhite(frame.pixels));
  const samples = solid.filter((_, i) => i % Math.ceil(count / 4) === 0);
  const palette = quantize(Buffer.concat(samples), 63);
  const clear = palette.length;
  const encoder = GIFEncoder();
  const drawn = frames.map(({ pixels }, i) =>
    applyPalette(solid[i], palette).map((color, p) => (pixels[p * 4 + 3] < 64 ? clear : color)),
  );
  /** Whether a frame can be drawn over the one before it, which no frame can wipe off by itself. */
  const isAbove = drawn.map(
    (frame, i) => i > 0 && frame.every((color, p) => color !== clear || drawn[i - 1][p] === clear),
  );
  drawn.forEach((frame, i) => {
    const changes = frame.map((color, p) => (color === drawn[i - 1]?.[p] ? clear : color));
    encoder.writeFrame(isAbove[i] ? changes : frame, frames[i].width, frames[i].height, {
      palette: i ? undefined : [...palette, [255, 255, 255]],
      delay,
      transparent: true,
      transparentIndex: clear,
      dispose: isAbove[i + 1] ? 1 : 2,
    });
  });
  encoder.finish();
  writeFileSync(new URL(file, FOLDER), encoder.bytes());
}
