// Names each script of the browser's bundle that has outgrown its limit.
import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { gzipSync } from 'node:zlib';

const SITE = 'dist/web';
const SCRIPTS = `${SITE}/_expo/static/js/web`;

/** In kilobytes, as they are sent: every start loads the first script, a page its own on its first visit. */
const LIMITS = { first: 350, page: 50 };
/** Libraries that are larger than any page. */
const LIBRARIES = { hls: 200, TwilioRoom: 100, flags: 60 };

const [, first] = /src="([^"]+\.js)"/.exec(readFileSync(`${SITE}/index.html`, 'utf8'));

function limitOf(file) {
  if (file === basename(first)) return LIMITS.first;
  return LIBRARIES[file.replace(/-\w+\.js$/, '')] ?? LIMITS.page;
}

const tooLarge = readdirSync(SCRIPTS)
  .filter((file) => file.endsWith('.js'))
  .map((file) => ({
    file,
    size: Math.round(gzipSync(readFileSync(`${SCRIPTS}/${file}`)).length / 1000),
    limit: limitOf(file),
  }))
  .filter(({ size, limit }) => size > limit);

for (const { file, size, limit } of tooLarge) {
  console.error(`${file} has ${size} KB gzipped, and may have ${limit}.`);
}
if (tooLarge.length) {
  console.error('"A fast start" in ARCHITECTURE.md tells how code loads only when it is needed.');
  process.exitCode = 1;
}
