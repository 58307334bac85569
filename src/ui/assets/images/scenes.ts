/*
 * Builds the larger illustrations by joining layers of SVG text, where a later layer is painted
 * over an earlier one, so the order of arguments decides what hides what. A shopfront is wall,
 * front, awning, beam and pavement; the finished shops are placed in bigger scenes here and
 * exported for the alerts. The strings are put together once, when the module is evaluated, with
 * no randomness, so the same picture comes out at every start.
 */
import { Colors } from '../colors';
import { circle, glyph, picture, place, scene, type Drawing, type PictureName } from './drawing';

/**
 * One stripe of the awning: 18 wide from x 5, straight from y 16 to 36, then a half circle of
 * radius 9 that reaches down to y 45.
 */
const AWNING = 'M5 16h18v20a9 9 0 0 1-18 0z';
/**
 * Five stripes shifted by 18 each cover x 5 to 95, leaving 5 free on both sides of the 100-wide
 * scene. Odd ones are white, so 0, 2 and 4 carry the colour and both ends are coloured. The step
 * must stay equal to the stripe's width, or gaps or overlaps appear.
 */
const awning = (color: string) =>
  [0, 1, 2, 3, 4]
    .map(
      (i) =>
        `<path transform="translate(${i * 18} 0)" d="${AWNING}" fill="${i % 2 ? '#fff' : color}"/>`,
    )
    .join('');

/** A shop seen from the street; `front` fills the space under its awning, from 14 40 to 86 88. */
const shopfront = (color: string, front: string): Drawing =>
  scene(
    100,
    92,
    '<rect x="10" y="26" width="80" height="62" fill="#e9defa"/>',
    front,
    awning(color),
    `<rect x="3" y="6" width="94" height="11" rx="3" fill="${color}"/>`,
    '<rect x="3" y="86" width="94" height="5" rx="2.5" fill="#8c86a0"/>',
  );

const OPEN =
  '<rect x="18" y="50" width="36" height="26" rx="2" fill="#8fd3f5"/><path d="M22 72l16-20h8L30 72z" fill="#c3e9fb"/>' +
  '<rect x="60" y="50" width="22" height="38" rx="2" fill="#6b4390"/><circle cx="78" cy="70" r="1.8" fill="#ffd700"/>';

/**
 * Starts at y 40, above the awning's lowest point at 45, so no wall shows between them. Its foot
 * at 87 runs one unit under the pavement, which shopfront paints later from 86.
 */
const SHUTTER =
  '<rect x="16" y="40" width="68" height="47" fill="#b9b6c6"/>' +
  [50, 57, 64, 71, 78]
    .map((y) => `<rect x="16" y="${y}" width="68" height="2" fill="#8c86a0"/>`)
    .join('') +
  '<rect x="45" y="80" width="10" height="3" rx="1.5" fill="#5b556e"/>';

/**
 * The word sits inside the board with 5 free at each side (27 to 73 within 22 to 78) and 4 above
 * and below (62 to 74 within 58 to 78).
 */
const closedSign =
  '<path d="M30 60l20-12 20 12" fill="none" stroke="#5b556e" stroke-width="2"/>' +
  `<rect x="22" y="58" width="56" height="20" rx="4" fill="${Colors.red}"/>` +
  place(glyph('word:CLOSED', Colors.white), 27, 62, 46, 12);

export const shop = shopfront(Colors.primary, OPEN);
/** Stands out on the colour of the app, too. */
const redShop = shopfront(Colors.red, OPEN);
/**
 * The sign has to come after OPEN, since its board overlaps both the window and the door and would
 * be hidden behind them otherwise.
 */
export const closedShop = shopfront(Colors.grayType4, OPEN + closedSign);
export const shutteredShop = shopfront(Colors.red, SHUTTER);

/** A money bag of this country: the collection's one carries a dollar. */
export const moneyBag = scene(
  32,
  32,
  place(picture('emoji:money-bag'), 1, 0, 30, 32),
  circle(16, 20, 6.5, '#8c5543'),
  place(glyph('mdi:currency-rupee', '#f3c07b'), 12.5, 16, 7, 8),
);

/** The bank of the collection carries a dollar too. */
export const bank = scene(
  32,
  32,
  place(picture('emoji:bank'), 0, 0, 32),
  circle(16, 8, 4.2, '#9b9b9b'),
  place(glyph('mdi:currency-rupee', '#321b41'), 13, 5, 6),
);

const PAPER = ['#fbae17', '#0af5b2', '#ed1846', '#7459af', '#4d92f9'];

/** Scraps of paper, strewn over 340 by 170 without a pattern that the eye can find. */
const confetti = Array.from({ length: 44 }, (_, i) => {
  // Keeping the fraction of i times a constant spreads the points evenly without visible rows, and
  // the same way each time. For i = 1, x is 6 + 328 * 0.7549, rounded to 254, and y is 95; for i =
  // 2 they are 173 and 28. The offsets keep x within 6 to 334 and y within 6 to 162.
  const x = Math.round(6 + 328 * ((i * 0.7549) % 1));
  const y = Math.round(6 + 156 * ((i * 0.5698) % 1));
  const color = PAPER[i % 5];
  // Each third scrap, starting with i = 0, is a dot with a radius of 2 to 5. The others are strips
  // turned about their own corner by i * 37 degrees, so neighbours lie at different angles.
  return i % 3
    ? `<rect x="${x}" y="${y}" width="9" height="5" rx="1" fill="${color}" transform="rotate(${i * 37} ${x} ${y})"/>`
    : `<circle cx="${x}" cy="${y}" r="${2 + (i % 4)}" fill="${color}"/>`;
}).join('');

/** The shade under what stands on the ground. */
const ground = (width: number, y: number, color: string) =>
  `<ellipse cx="${width / 2}" cy="${y}" rx="${width / 2}" ry="10" fill="${color}"/>`;

/**
 * The woman is painted second and covers the man where they overlap, from x 24 to 34. Both slots
 * end at y 44, so the two stand on one line.
 */
export const staff = scene(
  60,
  44,
  place(picture('emoji:man-office-worker-medium'), 24, 0, 36, 44),
  place(picture('emoji:woman-office-worker-medium'), 0, 4, 34, 40),
);

/** Somebody on the screen of a phone. */
const friend = (x: number, person: PictureName, tint: string) =>
  `<rect x="${x}" y="46" width="62" height="92" rx="9" fill="#2b2440"/>` +
  `<rect x="${x + 4}" y="54" width="54" height="76" rx="2" fill="${tint}"/>` +
  place(picture(person), x + 4, 78, 54, 52);

/**
 * Each ground comes first, so that things stand on it, and its centre lies 12 above the bottom
 * edge, which leaves room for its vertical radius of 10. In newOrder the word is laid flat and
 * then turned by 45 degrees about 44 20, which carries its centre to about 45 19, the middle of
 * the slanting band.
 */
export const scenes = {
  shopping: scene(
    90,
    75,
    place(picture('emoji:shopping-cart'), 30, 12, 60, 60),
    place(picture('emoji:shopping-bags'), 2, 24, 46, 48),
  ),
  maintenance: scene(
    240,
    190,
    ground(240, 178, '#efe9f9'),
    place(shop, 50, 30, 140, 145),
    place(picture('emoji:construction'), 4, 112, 66, 66),
    place(picture('emoji:construction'), 170, 112, 66, 66),
    place(picture('emoji:hammer-and-wrench'), 92, 92, 60, 60),
    place(picture('emoji:gear'), 196, 10, 36, 36),
    place(picture('emoji:gear'), 20, 34, 26, 26),
  ),
  buyerZone: scene(
    280,
    160,
    ground(280, 148, 'rgba(255,255,255,0.25)'),
    place(redShop, 84, 22, 112, 122),
    place(picture('emoji:shopping-bags'), 20, 78, 66, 66),
    place(picture('emoji:motor-scooter'), 186, 74, 78, 72),
    place(picture('emoji:video-camera'), 28, 18, 40, 40),
    place(picture('emoji:wrapped-gift'), 220, 16, 38, 38),
  ),
  orderPlaced: scene(340, 170, confetti),
  refer: scene(
    240,
    150,
    ground(240, 138, '#efe9f9'),
    friend(8, 'emoji:woman-raising-hand-medium', '#ffe1ea'),
    friend(170, 'emoji:man-raising-hand-medium', '#dcebff'),
    place(picture('emoji:wrapped-gift'), 76, 48, 88, 90),
    place(picture('emoji:coin'), 82, 10, 30),
    place(picture('emoji:coin'), 128, 10, 30),
  ),
  rewardBanner: scene(
    300,
    72,
    '<path d="M0 14h40v52H0l14-26zM300 14h-40v52h40l-14-26z" fill="#d98e00"/>',
    '<rect x="22" y="4" width="256" height="54" rx="6" fill="#fbae17"/>',
    '<rect x="28" y="10" width="244" height="42" rx="4" fill="none" stroke="#ffe3a8" stroke-width="2"/>',
    place(picture('emoji:coin'), 40, 15, 32, 32),
    place(glyph('word:REWARDS', Colors.white), 84, 20, 132, 22),
    place(picture('emoji:coin'), 228, 15, 32, 32),
  ),
  newOrder: scene(
    64,
    64,
    `<path d="M14 0h24l26 26v24z" fill="${Colors.red}"/>`,
    `<g transform="rotate(45 44 20)">${place(glyph('word:NEW', Colors.white), 30, 12.5, 28, 12)}</g>`,
  ),
};
