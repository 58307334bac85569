/*
 * Makes the videos of the stand-in servers, for the sweet shop, the feed and live events: for each one
 * file, and the HLS playlist that names it. Needs ffmpeg. Run it with `node scripts/video.mjs`.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createRequire } from 'node:module';

import { Resvg } from '@resvg/resvg-js';

const require = createRequire(import.meta.url);
const emoji = require('@iconify-json/fluent-emoji-flat/icons.json').icons;
const face =
  require.resolve('@expo-google-fonts/nunito-sans/800ExtraBold/NunitoSans_800ExtraBold.ttf');

const RATE = 15;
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

const ROUND = 4;

/** Goes there and back once in a round, so that a film ends as it begins and can be repeated. */
const sway = (time, shift = 0) => Math.sin((2 * Math.PI * time) / ROUND + shift);

/** How a film's thing moves, in a square of 360 that is in the middle of the picture. */
const moves = {
  /** Hangs or floats. */
  floating: (name, time) =>
    [
      [110, 90, 120],
      [262, 190, 96],
      [120, 290, 76],
    ].map(([x, y, size], index) =>
      thing(
        name,
        x + 26 * sway(time, index * 2),
        y + 16 * sway(time, index * 2 + 1),
        size,
        14 * sway(time, index),
      ),
    ),
  /** Goes by, one after the other. */
  passing: (name, time) =>
    [0, 1, 2].map((index) => {
      const part = (time / ROUND + index) / 3;
      const hop = 6 * Math.abs(sway(4 * time));
      return thing(name, 690 - 1020 * part, 240 - hop, 170);
    }),
  /** Is at work. */
  shaking: (name, time) => [
    thing(name, 180, 200 - 14 * Math.abs(sway(3 * time)), 210, 7 * sway(2 * time)),
  ],
  /** They grow, one after the other. */
  gathering: (name, time) =>
    Array.from({ length: 16 }, (_, index) => {
      const size = 44 + 34 * Math.min(Math.max(time * 6 - index, 0), 1);
      return thing(name, 51 + 86 * (index % 4), 309 - 86 * Math.floor(index / 4), size);
    }),
};

/** What the feed shows, and how it moves. */
const feed = {
  'diya-lamp': 'gathering',
  candy: 'gathering',
  kite: 'floating',
  teapot: 'shaking',
  sari: 'floating',
  books: 'gathering',
  bouquet: 'floating',
  'teddy-bear': 'shaking',
  'auto-rickshaw': 'passing',
  mango: 'gathering',
  drum: 'shaking',
  'cricket-game': 'shaking',
  'long-drum': 'shaking',
  'pot-of-food': 'shaking',
  peacock: 'passing',
  toolbox: 'shaking',
  elephant: 'passing',
  lotus: 'floating',
  'mobile-phone': 'shaking',
  'leafy-green': 'floating',
  bicycle: 'passing',
};

/** The same for live events, whose pictures are wide. */
const live = {
  sari: 'floating',
  bouquet: 'floating',
  'convenience-store': 'passing',
  'mobile-phone': 'shaking',
  books: 'gathering',
  'teddy-bear': 'shaking',
};

/** On the ground that the stand-ins' picture of the same thing has. */
const scene = (name, move, width, height) => (time) => {
  const hue = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0) * 7, 0) % 360;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
    <rect width="100%" height="100%" fill="hsl(${hue}, 60%, 88%)"/>
    <rect y="${height / 2 + 130}" width="100%" height="100%" fill="hsl(${hue}, 40%, 68%)"/>
    <g transform="translate(${width / 2 - 180} ${height / 2 - 180})">
      ${moves[move](name, time).join('')}
    </g>
  </svg>`;
};

const font = { fontFiles: [face], loadSystemFonts: false };
const picture = ['-c:v', 'libx264', '-profile:v', 'main', '-pix_fmt', 'yuv420p'];
const small = ['-preset', 'veryslow', '-tune', 'animation', '-crf', '32'];
const parts = ['-hls_playlist_type', 'vod', '-hls_segment_type', 'fmp4'];
const hls = ['-f', 'hls', ...parts, '-hls_flags', 'single_file'];

async function record({ name, draw, width, height, seconds, sound = [] }) {
  const input = ['-f', 'rawvideo', '-pix_fmt', 'rgba', '-s', `${width}x${height}`, '-r', `${RATE}`];
  const ffmpeg = spawn(
    'ffmpeg',
    [
      ...['-y', '-loglevel', 'error', ...input, '-i', '-', ...sound, ...picture, ...small],
      ...['-g', `${RATE * seconds}`, '-hls_time', `${seconds}`, ...hls],
      ...['-hls_segment_filename', `${name}.mp4`, `${name}.m3u8`],
    ],
    { cwd: new URL('../sandbox/videos/', import.meta.url), stdio: ['pipe', 'inherit', 'inherit'] },
  );
  for (let index = 0; index < RATE * seconds; index++) {
    const { pixels } = new Resvg(draw(index / RATE), { font }).render();
    if (!ffmpeg.stdin.write(pixels)) await once(ffmpeg.stdin, 'drain');
  }
  ffmpeg.stdin.end();
  await once(ffmpeg, 'close');
}

/** A low hum, which tells whether the sound is on. */
const hum = `sine=frequency=220:duration=${ROUND}:sample_rate=16000,volume=0.2`;
const sound = ['-f', 'lavfi', '-i', hum, '-c:a', 'aac', '-b:a', '8k'];

await record({ name: 'sweets', draw: packing, width: WIDTH, height: HEIGHT, seconds: 6 });
for (const [films, ending, width, height] of [
  [feed, '', HEIGHT, WIDTH],
  [live, '-live', WIDTH, HEIGHT],
]) {
  for (const [thing, move] of Object.entries(films)) {
    const draw = scene(thing, move, width, height);
    await record({ name: thing + ending, draw, width, height, seconds: ROUND, sound });
  }
}
