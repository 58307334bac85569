/*
 * Makes the video that the stand-in servers give the sweet shop: one file, and the HLS playlist that
 * names its parts. Needs ffmpeg. Run it with `node scripts/video.mjs`.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createRequire } from 'node:module';

import { Resvg } from '@resvg/resvg-js';

const require = createRequire(import.meta.url);
const emoji = require('@iconify-json/fluent-emoji-flat/icons.json').icons;
const face =
  require.resolve('@expo-google-fonts/nunito-sans/800ExtraBold/NunitoSans_800ExtraBold.ttf');

const [WIDTH, HEIGHT, RATE, SECONDS] = [640, 360, 25, 6];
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

function frame(time) {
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

const font = { fontFiles: [face], loadSystemFonts: false };
const input = ['-f', 'rawvideo', '-pix_fmt', 'rgba', '-s', `${WIDTH}x${HEIGHT}`, '-r', `${RATE}`];
const coding = ['-c:v', 'libx264', '-profile:v', 'main', '-pix_fmt', 'yuv420p', '-crf', '27'];
const parts = ['-f', 'hls', '-hls_segment_type', 'fmp4', '-hls_flags', 'single_file'];
const ffmpeg = spawn(
  'ffmpeg',
  [
    ...['-y', '-loglevel', 'error', ...input, '-i', '-', ...coding, '-g', `${RATE * 2}`, ...parts],
    ...['-hls_time', '2', '-hls_playlist_type', 'vod', '-hls_segment_filename', 'sweets.mp4'],
    'sweets.m3u8',
  ],
  { cwd: new URL('../sandbox/videos/', import.meta.url), stdio: ['pipe', 'inherit', 'inherit'] },
);
for (let index = 0; index < RATE * SECONDS; index++) {
  const { pixels } = new Resvg(frame(index / RATE), { font }).render();
  if (!ffmpeg.stdin.write(pixels)) await once(ffmpeg.stdin, 'drain');
}
ffmpeg.stdin.end();
