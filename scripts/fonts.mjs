/*
 * Makes the faces that browsers load: those of the app with Latin letters and the signs that its texts
 * have. Other letters come from the device.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import subsetFont from 'subset-font';

const require = createRequire(import.meta.url);
const OUTPUT = new URL('../assets/fonts/', import.meta.url);
const FACES = ['400Regular', '600SemiBold', '700Bold', '800ExtraBold'];

const latin = Array.from({ length: 0x100 - 0x20 }, (_, i) => String.fromCharCode(0x20 + i));
const letters = [...latin, '–—‘’“”•…₹−×'].join('');

for (const face of FACES) {
  const file = require.resolve(`@expo-google-fonts/nunito-sans/${face}/NunitoSans_${face}.ttf`);
  const subset = await subsetFont(readFileSync(file), letters, { targetFormat: 'woff2' });
  writeFileSync(new URL(`NunitoSans_${face}.woff2`, OUTPUT), subset);
  console.log(face, subset.length);
}
