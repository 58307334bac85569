/*
 * Composes the app's named vector drawings from one-colour glyphs, emoji shapes and hand-written
 * paths, and collects them in one table. Drawings nest: `disc`, `marked` and `place` fit one into
 * another by its box, so the display size of an inner drawing has no effect there. Glyphs,
 * pictures and discs put off their markup until it is first read, but a `place` among the layers
 * of a scene reads the inner markup as soon as the scene is made. The constants have to stay above
 * the table, whose entries use them while the module loads.
 */
import { Colors } from '../colors';
import { circle, disc, glyph, marked, picture, place, scene, type Drawing } from './drawing';
import { shop } from './scenes';
import { sign } from './signs';

const { white, primary, gray, appleBlack, blue, darkGreen } = Colors;

/**
 * Shared by two discs: it takes 0.66 of the plain one, and 0.72 of the inner disc of the ring,
 * which itself takes 0.88, so about 0.63 of the whole.
 */
const WHATSAPP = glyph('mdi:whatsapp', white);

/** A document of the kind that `word` names. */
const certificate = (word: Drawing) =>
  scene(
    32,
    24,
    `<path d="M3 0h26a3 3 0 0 1 3 3v18a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V3a3 3 0 0 1 3-3z" fill="${primary}"/>`,
    place(word, 4, 6, 24, 12),
  );

const upiWord = glyph('word:UPI', '#66686c');
const arrows = scene(
  18,
  20,
  '<path d="M0 0l8 10-8 10z" fill="#ed752e"/><path d="M8 0l10 10L8 20l5-10z" fill="#0d8a45"/>',
);

/** The sparks of a festival's cracker: at an angle, as long as `length`, with a ball at the end. */
const spark = (angle: number, length: number, color: string) =>
  `<g transform="rotate(${angle} 32 38)"><path d="M32 32V${32 - length}" stroke="${color}" stroke-width="4" stroke-linecap="round"/>` +
  `${circle(32, 25 - length, 3.4, color)}</g>`;

/**
 * Long and short sparks alternate, 28 degrees apart. The body and its band come last, so they lie
 * over whatever reaches down to them.
 */
const fountain = scene(
  64,
  64,
  ...[-56, 0, 56].map((angle) => spark(angle, 17, '#fbae17')),
  ...[-28, 28].map((angle) => spark(angle, 12, '#ff6486')),
  '<path d="M27 36h10l11 25a3 3 0 0 1-3 3H19a3 3 0 0 1-3-3z" fill="#ed1846"/>',
  '<path d="M23.5 44h17l3 7h-23z" fill="#ffd700"/>',
);

/** A face with an open mouth and raised brows. */
const amazed = (color: string) =>
  scene(
    24,
    24,
    `<circle cx="12" cy="12" r="10" fill="none" stroke="${color}" stroke-width="2"/>`,
    `<path d="M6.8 7.400q1.5-1.5 3.2-1M17.2 7.400q-1.5-1.5-3.2-1" fill="none" stroke="${color}" stroke-width="1.3" stroke-linecap="round"/>`,
    circle(8.7, 10.4, 1.5, color) + circle(15.3, 10.4, 1.5, color),
    `<ellipse cx="12" cy="16" rx="2.3" ry="2.9" fill="${color}"/>`,
  );

/** Drawings that the icon set places under several names. */
export const drawings = {
  // A function, since the colour varies. Each call makes a new drawing that keeps its own markup.
  cross: (color: string = appleBlack) => glyph('mdi:close-thick', color, 14),
  error: sign('#ffe1e7', Colors.red, 'mdi:exclamation-thick'),
  errorGray: sign('#efefef', Colors.grayType4, 'mdi:exclamation-thick'),
  flag: glyph('mdi:flag-variant', white, 20),
  person: glyph('mdi:account', primary),
  verified: scene(
    24,
    24,
    circle(12, 12, 7, white),
    place(glyph('mdi:check-decagram', darkGreen), 0, 0, 24),
  ),
  close: glyph('mdi:close', white, 16),
  heart: picture('emoji:red-heart'),
  cake: picture('emoji:birthday-cake'),
  cracker: fountain,
  flower: picture('emoji:bouquet'),
  wow: picture('emoji:astonished-face'),
  wowWhite: amazed(white),
  calendar: glyph('mdi:calendar-month', primary),
  video: glyph('mdi:video', white),
  currentPin: glyph('mdi:map-marker-radius', blue, 20),
  homeGray: glyph('mdi:home', gray, 14),
  workGray: glyph('mdi:briefcase', gray, 14),
  mapPinGray: glyph('mdi:map-marker', gray, 14),
  star: glyph('mdi:star', Colors.yellowText),
  starGray: glyph('mdi:star', Colors.tagLightGray),
  plus: glyph('mdi:plus-thick', primary),
  coin: picture('emoji:coin'),
  camera: glyph('mdi:camera', white, 22),
  /** Readable on white and on green alike. */
  whatsAppRing: disc(white, disc(darkGreen, WHATSAPP, 24, 0.72), 24, 0.88),
  whatsAppPlain: glyph('mdi:whatsapp', darkGreen),
  whatsAppDisc: disc(darkGreen, WHATSAPP, 24, 0.66),
  phoneCall: glyph('mdi:phone-in-talk', white),
  phoneBlue: glyph('mdi:phone', blue),
  scooter: picture('emoji:motor-scooter'),
  dropDown: glyph('mdi:chevron-down', gray),
  callDisc: disc(primary, glyph('mdi:phone', white), 24),
  storeOrders: marked(shop, picture('emoji:package')),
  pickUpBag: scene(
    70,
    45,
    place(picture('emoji:motor-scooter'), 26, 2, 44, 42),
    place(picture('emoji:shopping-bags'), 0, 8, 30, 36),
  ),
  gst: certificate(glyph('word:GST', white)),
  ifsc: certificate(glyph('word:IFSC', white)),
  // The word is centred within 56 by 10, which leaves 10 free at either side of the pill.
  // Spreading the scene reads its markup at once and copies it as a plain string. The size has to
  // follow the spread to replace 76 by 20; the box stays as it was, so the pill is shown smaller:
  // 20 × 64 / 76 is about 16.8, hence 17.
  status: (word: Drawing, color: string) => ({
    ...scene(
      76,
      20,
      `<rect width="76" height="20" rx="10" fill="${color}"/>`,
      place(word, 10, 5, 56, 10),
    ),
    width: 64,
    height: 17,
  }),
  storeActive: glyph('mdi:storefront', primary),
  /** Askew, since the buttons that carry it are turned by 45 degrees. */
  hangUp: scene(
    28,
    28,
    `<g transform="rotate(-45 14 14)">${place(glyph('mdi:phone-hangup', white), 0, 0, 28)}</g>`,
  ),
  upiTile: scene(32, 32, place(arrows, 8, 1, 16, 15), place(upiWord, 1, 18, 30, 13)),
  upi: scene(64, 24, place(upiWord, 0, 2, 42, 20), place(arrows, 46, 2, 18, 20)),
};
