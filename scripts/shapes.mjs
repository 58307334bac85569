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
const OUTPUT = new URL('ui/assets/images/shapes/', SOURCES);

const emoji = require('@iconify-json/fluent-emoji-flat/icons.json').icons;
const face = require.resolve('@expo-google-fonts/nunito-sans/900Black/NunitoSans_900Black.ttf');
/**
 * The copy gives the parser an ArrayBuffer that holds the font and nothing else, since a Node
 * Buffer can be a view into a larger shared one.
 */
const font = opentype.parse(new Uint8Array(readFileSync(face)).buffer);

/**
 * Hands undefined or an empty outline on as it is, so that an unknown icon reaches the check in
 * shape() instead of becoming a path without data.
 */
const path = (d) => d && `<path d="${d}"/>`;
const collections = {
  // Turns the dashed name into the export's camel case: "phone-outline" becomes mdiPhoneOutline.
  mdi: (name) => path(mdi[`mdi${name.replace(/(^|-)(\w)/g, (_, dash, c) => c.toUpperCase())}`]),
  emoji: (name) => emoji[name]?.body,
  word: (text) => path(font.getPath(text, 0, 0, 24).toPathData(2)),
};

export function shape(name) {
  // Splits at the first colon only, so a word may contain colons itself: "word:a:b" gives "word"
  // and "a:b".
  const [collection, key] = name.split(/:(.*)/s);
  const markup = collections[collection](key);
  if (!markup) throw new Error(`No such shape: ${name}`);
  // The view starts at -100 because a word is set with its baseline at y = 0, which puts its
  // letters at negative heights.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-100 -100 400 400">${markup}</svg>`;
  const { x, y, width, height } = new Resvg(svg).getBBox();
  // A hundredth of a point is as fine as anybody sees.
  const { data } = optimize(svg, { floatPrecision: 2, multipass: true });
  return [
    [x, y, width, height].map((value) => Math.round(value * 100) / 100),
    data.replace(/^<svg[^>]*>|<\/svg>$/g, ''),
  ];
}

function namesIn(folder) {
  // The folder of generated files is left out, or a name that no drawing uses any more would be
  // found in boxes.ts and kept for good. Names count only in single quotes.
  return readdirSync(folder, { recursive: true })
    .filter((file) => /\.tsx?$/.test(file) && !file.includes('shapes/'))
    .flatMap(
      (file) =>
        readFileSync(new URL(file, folder), 'utf8').match(/(?<=')(mdi|emoji|word):[^']+/g) ?? [],
    );
}

async function write(file, code) {
  const path = fileURLToPath(new URL(file, OUTPUT));
  const note = `// Written by scripts/shapes.mjs: name a shape in a drawing, then run that script.
    // Material Design Icons (Apache 2.0), Fluent Emoji (MIT, Microsoft Corporation).`;
  const style = await resolveConfig(path);
  writeFileSync(path, await format(`${note}\n${code}`, { ...style, parser: 'typescript' }));
}

// Importing shape() from elsewhere writes nothing; the files are made only when the script is run
// itself.
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  // Each name is kept once and in sorted order, so the output doesn't depend on the order in which
  // files are read.
  const shapes = [...new Set(namesIn(SOURCES))].sort().map((name) => [name, ...shape(name)]);
  const boxes = shapes.map(([name, box]) => `'${name}': ${JSON.stringify(box)},`);
  const markup = shapes.map(([name, , text]) => `'${name}': ${JSON.stringify(text)},`);
  const groups = shapes.map(([name, , text]) => `<g id="${name}">${text}</g>`);
  await write('boxes.ts', `export const boxes = {${boxes.join('\n')}} as const;`);
  await write(
    'markup.ts',
    `import type { boxes } from './boxes';
    export const markup: Readonly<Record<keyof typeof boxes, string>> = {${markup.join('\n')}};`,
  );
  writeFileSync(
    new URL('shapes.svg', OUTPUT),
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">\n${groups.join('\n')}\n</svg>\n`,
  );
  console.log(`${shapes.length} shapes`);
}
