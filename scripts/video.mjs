/*
 * Makes the videos of the stand-in servers, that of the sweet shop and that of the feed: for each one
 * file, and the HLS playlist that names its parts. Needs ffmpeg. Run it with `node scripts/video.mjs`.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createRequire } from 'node:module';

import { Resvg } from '@resvg/resvg-js';

const require = createRequire(import.meta.url);
const emoji = require('@iconify-json/fluent-emoji-flat/icons.json').icons;
const face =
  require.resolve('@expo-google-fonts/nunito-sans/800ExtraBold/NunitoSans_800ExtraBold.ttf');

const RATE = 25;
const [WIDTH, HEIGHT] = [640, 360];
const SWEETS = ['cookie', 'doughnut', 'candy', 'cupcake', 'lollipop', 'chocolate-bar'];
const FALL = 0.9;
const EVERY = 0.7;
const PACKED = EVERY * (SWEETS.length - 1) + FALL;

const thing = (name, x, y, size, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 32}) translate(-16 -16)">${emoji[name].body}</g>`;

/** Falls into the box, faster and faster. */
function falling(name, index, time) {
  const part = (time - index * EVERY) / FALL;
  if (part < 0 || part > 1) return '';
  const from = WIDTH / 2 + (index % 2 ? 170 : -170);
  const x = from + (WIDTH / 2 - from) * part;
  return thing(name, x, 40 + 170 * part * part, 84 - 24 * part, 200 * part * (index % 2 ? -1 : 1));
}

function packing(time) {
  const isPacked = time > PACKED;
  const bounce = isPacked ? 1 + 0.18 * Math.exp(-5 * (time - PACKED)) : 1;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">
    <rect width="100%" height="100%" fill="#fbe3ec"/>
    <rect y="262" width="100%" height="98" fill="#c98a5b"/>
    <rect y="262" width="100%" height="8" fill="#a96c40"/>
    ${SWEETS.map((name, index) => falling(name, index, time)).join('')}
    ${thing(isPacked ? 'wrapped-gift' : 'package', WIDTH / 2, 218, 130 * bounce)}
    <text x="50%" y="326" fill="#fff" font-family="Nunito Sans" font-weight="800" font-size="26"
      text-anchor="middle">${isPacked ? 'Packed while you watch' : 'Fresh every morning'}</text>
  </svg>`;
}

const [TALL_WIDTH, TALL_HEIGHT, ROUND] = [360, 640, 4];
const KITES = [
  { x: 120, y: 190, size: 96 },
  { x: 250, y: 300, size: 72 },
  { x: 140, y: 400, size: 54 },
];

/** Ends as it begins, so that it can be repeated. */
function kites(time) {
  const sway = (shift) => Math.sin((2 * Math.PI * time) / ROUND + shift);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${TALL_WIDTH} ${TALL_HEIGHT}">
    <rect width="100%" height="100%" fill="#8fc7ea"/>
    <circle cx="290" cy="110" r="38" fill="#ffe08a"/>
    ${KITES.map(({ x, y, size }, index) => {
      const [left, top] = [x + 26 * sway(index * 2), y + 16 * sway(index * 2 + 1)];
      return `<path d="M${left} ${top} Q${left + 40} 520 180 640" stroke="#fff" fill="none"/>
        ${thing('kite', left, top, size, 14 * sway(index))}`;
    }).join('')}
    <path d="M0 640V540H70V500H150V560H230V520H300V550H360V640Z" fill="#b5694a"/>
  </svg>`;
}

const font = { fontFiles: [face], loadSystemFonts: false };
const coding = ['-c:v', 'libx264', '-profile:v', 'main', '-pix_fmt', 'yuv420p', '-crf', '27'];
const parts = ['-f', 'hls', '-hls_segment_type', 'fmp4', '-hls_flags', 'single_file'];

async function record({ name, draw, width, height, seconds, sound = [] }) {
  const input = ['-f', 'rawvideo', '-pix_fmt', 'rgba', '-s', `${width}x${height}`, '-r', `${RATE}`];
  const ffmpeg = spawn(
    'ffmpeg',
    [
      ...['-y', '-loglevel', 'error', ...input, '-i', '-', ...sound, ...coding],
      ...['-g', `${RATE * 2}`, ...parts, '-hls_time', '2', '-hls_playlist_type', 'vod'],
      ...['-hls_segment_filename', `${name}.mp4`, `${name}.m3u8`],
    ],
    { cwd: new URL('../sandbox/videos/', import.meta.url), stdio: ['pipe', 'inherit', 'inherit'] },
  );
  for (let index = 0; index < RATE * seconds; index++) {
    const { pixels } = new Resvg(draw(index / RATE), { font }).render();
    if (!ffmpeg.stdin.write(pixels)) await once(ffmpeg.stdin, 'drain');
  }
  ffmpeg.stdin.end();
}

/** A low hum, which tells whether the sound is on. */
const hum = `sine=frequency=220:duration=${ROUND},volume=0.2`;

await record({ name: 'sweets', draw: packing, width: WIDTH, height: HEIGHT, seconds: 6 });
await record({
  name: 'kites',
  draw: kites,
  width: TALL_WIDTH,
  height: TALL_HEIGHT,
  seconds: ROUND,
  sound: ['-f', 'lavfi', '-i', hum, '-c:a', 'aac', '-b:a', '24k'],
});
