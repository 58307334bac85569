/*
 * Composes banners, badges and small signs, all built as soon as the module is loaded; the files
 * are written later, when `pictures.mjs` goes through the entries. A drawing has its own units,
 * and the width beside it only sets the scale: 1080 pixels for a banner of 360 by 130 units make
 * three per unit and a height of 390. Most helpers return markup to be placed in a scene, while
 * `arrow` returns a whole scene. In the banners the opaque ground of `hills` has to come first, as
 * it would hide whatever was listed before it.
 */
import { circle } from '../../src/ui/assets/images/drawing.ts';
import { marks } from '../../src/ui/assets/images/marks.ts';
import { moneyBag, shop } from '../../src/ui/assets/images/scenes.ts';
import { art, place, rect, scene, word } from './canvas.mjs';

/** A coloured ground with soft round hills, for what a screen lays over it. */
const hills = (width, height, color) =>
  rect(0, 0, width, height, 0, color) +
  circle(width * 0.1, height * 1.05, height * 0.6, 'rgba(255,255,255,0.08)') +
  circle(width * 0.9, height * 0.05, height * 0.5, 'rgba(255,255,255,0.08)') +
  circle(width * 0.72, height * 1.2, height * 0.62, 'rgba(255,255,255,0.1)');

/**
 * `width` is that of the whole scene, and the shadow takes 84 percent of it, centred: for 360 it
 * runs from 28.8 to 331.2. `y` is its middle, and it reaches 9 units above and below whatever the
 * width. It goes after `hills` but before the things that stand on it, since its see-through black
 * would otherwise darken them.
 */
const floor = (width, y) =>
  `<ellipse cx="${width / 2}" cy="${y}" rx="${width * 0.42}" ry="9" fill="rgba(0,0,0,0.14)"/>`;

/**
 * Each spot is the left edge, the top edge and the size of one coin. They are drawn in the order
 * of the list, so a later coin covers an earlier one: `[26, 18, 42]` lies over the right part of
 * `[2, 34, 34]`, which ends at 36. An empty list gives an empty string and draws nothing.
 */
const coins = (spots) => spots.map(([x, y, size]) => place(art('emoji:coin'), x, y, size)).join('');

/**
 * `turn` is in degrees around 12 12, the middle of the 24 units. The sign is 18 wide and starts 3
 * from the edge, so it is centred on the same point and a half turn leaves it in place, pointing
 * up. That way one shape serves both files, and they stay aligned when a screen swaps them.
 */
const arrow = (turn) =>
  scene(
    24,
    24,
    `<g transform="rotate(${turn} 12 12)">${place(art('mdi:chevron-down', '#707070'), 3, 3, 18)}</g>`,
  );

/** Pictures that single screens place, by file: the width in pixels, and the drawing. */
export const screens = {
  'marker_100.png': [
    100,
    scene(
      100,
      100,
      place(art('mdi:map-marker', '#fff'), 10, 0, 80, 100),
      place(art('mdi:map-marker', '#ed1846'), 15, 5, 70, 90),
    ),
  ],
  'OrderPlacedBallon.png': [
    600,
    scene(
      200,
      200,
      floor(200, 186),
      place(art('emoji:balloon'), 20, 10, 70, 100),
      place(art('emoji:balloon'), 108, 4, 74, 104),
      place(art('emoji:package'), 48, 84, 104),
      place(art('emoji:party-popper'), 4, 132, 50),
      place(art('emoji:check-mark-button'), 136, 138, 42),
    ),
  ],
  'tovibonus-yellow.png': [
    240,
    scene(
      80,
      24,
      rect(0, 0, 80, 24, 12, '#fbae17'),
      place(art('mdi:star', '#fff'), 8, 5, 14),
      word('BONUS', 48, 7.5, 9, '#fff', 46),
    ),
  ],
  'DownArrow.png': [72, arrow(0)],
  'UpArrow.png': [72, arrow(180)],
  'todaysoffer.png': [
    360,
    scene(
      120,
      34,
      '<path d="M0 0h120l-9 13 9 13H8l-8 8z" fill="#ed1846"/><path d="M0 26h8l-8 8z" fill="#a80d2f"/>',
      word("TODAY'S OFFER", 56, 8, 10, '#fff', 96),
    ),
  ],
  'tovi.png': [
    240,
    scene(60, 60, rect(0, 0, 60, 60, 0, '#7459af'), place(marks.LogoWithToviWhiteIcon, 8, 8, 44)),
  ],
  'orange_reward_banner_coin_icon.png': [
    390,
    scene(
      130,
      70,
      coins([
        [2, 34, 34],
        [26, 18, 42],
        [62, 6, 30],
        [58, 34, 36],
        [90, 26, 40],
      ]),
    ),
  ],
  'buddy_rewards_redbanner.png': [
    1080,
    scene(
      360,
      130,
      hills(360, 130, '#d6153f'),
      place(art('emoji:wrapped-gift'), 286, 62, 58),
      coins([
        [264, 20, 26],
        [314, 14, 34],
        [250, 90, 24],
        [16, 92, 26],
        [48, 102, 18],
      ]),
    ),
  ],
  'apply_for_buddy_banner.png': [
    1080,
    scene(
      360,
      170,
      hills(360, 170, '#7459af'),
      floor(360, 156),
      place(art('emoji:movie-camera'), 40, 66, 88),
      place(art('emoji:woman'), 132, 46, 104),
      place(moneyBag, 252, 28, 58),
      place(art('emoji:chart-increasing'), 250, 92, 62),
      place(art('emoji:red-heart'), 104, 24, 30),
    ),
  ],
  'tovi_vendor_banner.png': [
    1080,
    scene(
      360,
      170,
      hills(360, 170, '#75cdbe'),
      floor(360, 156),
      place(shop, 102, 20, 156, 138),
      place(art('emoji:package'), 40, 96, 62),
      place(art('emoji:motor-scooter'), 262, 82, 76),
      place(art('emoji:telephone-receiver'), 52, 32, 42),
    ),
  ],
  'seller-zone-backgroun.png': [1080, scene(360, 200, hills(360, 200, '#7459af'))],
  'helpDeskIcon.png': [
    750,
    scene(
      250,
      146,
      floor(250, 136),
      place(art('emoji:woman'), 78, 32, 94),
      `<path d="M82 82a43 43 0 0 1 86 0" fill="none" stroke="#2b2440" stroke-width="7"/>`,
      rect(74, 76, 14, 28, 6, '#2b2440') + rect(162, 76, 14, 28, 6, '#2b2440'),
      `<path d="M168 102c0 14-10 18-24 18" fill="none" stroke="#2b2440" stroke-width="4"/>` +
        circle(142, 120, 5, '#0af5b2'),
      place(art('emoji:speech-balloon'), 180, 12, 56),
      place(art('emoji:red-question-mark'), 194, 22, 26),
      place(art('emoji:open-book'), 14, 84, 54),
    ),
  ],
  'SupportCenter.png': [
    1080,
    scene(
      360,
      200,
      hills(360, 200, '#7459af'),
      floor(360, 186),
      place(art('emoji:laptop'), 116, 82, 128, 108),
      place(art('emoji:headphone'), 36, 92, 82),
      place(art('emoji:telephone'), 250, 104, 76),
      place(art('emoji:speech-balloon'), 232, 58, 50),
      place(art('emoji:envelope'), 94, 54, 38),
    ),
  ],
};
