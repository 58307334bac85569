/*
 * Copies the shapes that the app's drawings name out of their collections, so that it carries those
 * and no others. Names: "mdi:phone" (Material Design Icons), "emoji:package" (Fluent Emoji, flat),
 * "word:TOVI" (a word drawn in the app's heaviest type).
 */
import { readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';

import { Resvg } from '@resvg/resvg-js';
import * as mdi from '@mdi/js';
import opentype from 'opentype.js';
import { format, resolveConfig } from 'prettier';
import { optimize } from 'svgo';

const require = createRequire(import.meta.url);
const SOURCES = new URL('../src/', import.meta.url);
const OUTPUT = new URL('ui/assets/images/shapes.ts', SOURCES);

const emoji = require('@iconify-json/fluent-emoji-flat/icons.json').icons;
const face = require.resolve('@expo-google-fonts/nunito-sans/900Black/NunitoSans_900Black.ttf');
const font = opentype.parse(new Uint8Array(readFileSync(face)).buffer);

const path = (d) => d && `<path d="${d}"/>`;
const collections = {
  mdi: (name) => path(mdi[`mdi${name.replace(/(^|-)(\w)/g, (_, dash, c) => c.toUpperCase())}`]),
  emoji: (name) => emoji[name]?.body,
  word: (text) => path(font.getPath(text, 0, 0, 24).toPathData(2)),
};

export function shape(name) {
  const [collection, key] = name.split(/:(.*)/s);
  const markup = collections[collection](key);
  if (!markup) throw new Error(`No such shape: ${name}`);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-100 -100 400 400">${markup}</svg>`;
  const { x, y, width, height } = new Resvg(svg).getBBox();
  // Every start of the app loads them: a hundredth of a point is as fine as anybody sees.
  const { data } = optimize(svg, { floatPrecision: 2, multipass: true });
  return [
    [x, y, width, height].map((value) => Math.round(value * 100) / 100),
    data.replace(/^<svg[^>]*>|<\/svg>$/g, ''),
  ];
}

function namesIn(folder) {
  return readdirSync(folder, { recursive: true })
    .filter((file) => /\.tsx?$/.test(file) && !file.endsWith('shapes.ts'))
    .flatMap(
      (file) =>
        readFileSync(new URL(file, folder), 'utf8').match(/(?<=')(mdi|emoji|word):[^']+/g) ?? [],
    );
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const names = [...new Set(namesIn(SOURCES))].sort();
  const rows = names.map((name) => `'${name}': ${JSON.stringify(shape(name))},`);
  const code = `// Written by scripts/shapes.mjs: name a shape in a drawing, then run that script.
    // Material Design Icons (Apache 2.0), Fluent Emoji (MIT, Microsoft Corporation).
    type Shape = readonly [box: readonly [number, number, number, number], markup: string];
    const all = {${rows.join('\n')}} satisfies Record<string, Shape>;
    export const shapes: Readonly<Record<keyof typeof all, Shape>> = all;`;
  const style = await resolveConfig(fileURLToPath(OUTPUT));
  writeFileSync(OUTPUT, await format(code, { ...style, parser: 'typescript' }));
  console.log(`${names.length} shapes`);
}
