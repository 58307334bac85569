/*
 * Composes illustrations from emoji, icons, words and a few hand-drawn parts. Each entry pairs a
 * width in pixels with a drawing in units of its own, and `pictures.mjs` passes both to
 * `savePicture` under the entry's file name. The height follows from the drawing's proportions:
 * 250 by 200 units at 750 pixels give 600 pixels of height. Layers are listed from back to front,
 * so moving one changes what it covers.
 */
import { art, place, rect, scene, word } from './canvas.mjs';
import { marks } from '../../src/ui/assets/images/marks.ts';
import { moneyBag, shop } from '../../src/ui/assets/images/scenes.ts';

/** Under what stands on light and on dark pages. */
const SHADE = 'rgba(0,0,0,0.12)';
/**
 * White at 16 percent lightens a dark page, where a black shade would hardly show.
 */
const LIGHT = 'rgba(255,255,255,0.16)';

/**
 * Measured for scenes of 250 by 200: it reaches from 7 to 243 across and from 175 to 197 down. It
 * comes first in a scene, so that things stand on it.
 */
const ground = (color) => `<ellipse cx="125" cy="186" rx="118" ry="11" fill="${color}"/>`;

/** A phone whose screen, 0 0 to 72 130, shows `content`. */
const phone = (x, y, scale, screen, content, frame = '#2b2440') =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${rect(-6, -10, 84, 154, 12, frame)}` +
  `<clipPath id="screen${x}"><rect width="72" height="130" rx="5"/></clipPath>` +
  `<g clip-path="url(#screen${x})">${rect(0, 0, 72, 130, 0, screen)}${content}</g>` +
  `${rect(26, -6, 20, 2.6, 1.3, '#6d6488')}</g>`;

/**
 * Placed in the units of a phone's screen, 72 wide, so its middle is at 36. It belongs in the
 * `content` of `phone`, which moves and scales it.
 */
const endCall = `<circle cx="36" cy="112" r="10" fill="#ed1846"/>${place(art('mdi:phone-hangup', '#fff'), 29, 105, 14)}`;

/**
 * The tail starts one unit inside the box, so that no seam shows, and hangs 13 below it. `height`
 * does not count the tail: a bubble at y 6 with a height of 34 reaches down to 53.
 */
const bubble = (x, y, width, height, color) =>
  rect(x, y, width, height, 10, color) +
  `<path d="M${x + 18} ${y + height - 1}l-6 14 20-14z" fill="${color}"/>`;

/**
 * Each character gets a box of 19 every 24 units, with its middle at 9.5. Four of them from x 124
 * end at 215, inside the bubble that spans 112 to 230; a longer text needs a wider bubble.
 */
const pairs = (text, x, y) =>
  [...text]
    .map(
      (digit, i) =>
        rect(x + i * 24, y, 19, 24, 4, '#fff') +
        word(digit, x + 9.5 + i * 24, y + 6, 12, '#003030', 16),
    )
    .join('');

/**
 * The outline is centred on the edge of the rectangle, so a rectangle from 1 to 83 looks 84 wide,
 * just like the bar. The bar is drawn later and covers the window's upper edge.
 */
const browser =
  rect(1, 5, 82, 70, 7, '#fff', 'stroke="#2b2440" stroke-width="2"') +
  '<path d="M7 4h70a7 7 0 0 1 7 7v9H0v-9a7 7 0 0 1 7-7z" fill="#2b2440"/>' +
  ['#ed1846', '#fbae17', '#0af5b2']
    .map((color, i) => `<circle cx="${10 + i * 9}" cy="12" r="3" fill="${color}"/>`)
    .join('');

/**
 * The keys are file names in the images folder. `screens` is spread after this object, so an entry
 * there with the same name would take the place of one here.
 */
export const scenes = {
  'sellerlogin.png': [
    750,
    scene(
      250,
      200,
      ground(SHADE),
      place(shop, 6, 38, 152, 148),
      phone(172, 44, 0.92, '#cfe8ff', place(art('emoji:woman'), 8, 26, 56) + endCall),
      place(art('emoji:package'), 132, 146, 40),
      bubble(98, 6, 62, 34, '#fff') +
        place(moneyBag, 104, 9, 24) +
        place(art('mdi:plus-thick', '#00a82d'), 134, 15, 16),
    ),
  ],
  'entertainment.png': [
    750,
    scene(
      250,
      200,
      ground(LIGHT),
      phone(
        89,
        22,
        1.06,
        '#7459af',
        place(art('emoji:dress'), 12, 20, 48) +
          place(art('mdi:play-circle', 'rgba(255,255,255,0.92)'), 22, 74, 28),
        '#e4def0',
      ),
      place(art('emoji:shopping-bags'), 18, 104, 72),
      place(art('emoji:wrapped-gift'), 176, 118, 62),
      place(art('emoji:party-popper'), 24, 30, 46),
      place(art('emoji:popcorn'), 184, 22, 50),
      place(art('emoji:red-heart'), 70, 76, 22),
      place(art('mdi:music', '#0af5b2'), 180, 82, 26),
    ),
  ],
  'otp-image.png': [
    750,
    scene(
      250,
      200,
      ground(LIGHT),
      phone(
        30,
        26,
        1.06,
        '#e8dcff',
        place(art('emoji:locked-with-key'), 14, 36, 44) + rect(14, 92, 44, 8, 4, '#7459af'),
        '#fff',
      ),
      bubble(112, 44, 118, 58, '#0af5b2'),
      pairs('4826', 124, 61),
      place(art('emoji:bell'), 206, 24, 34),
      place(art('emoji:check-mark-button'), 134, 132, 42),
    ),
  ],
  'reward_bg.png': [
    750,
    scene(
      250,
      200,
      ground('#efe9f9'),
      place(art('emoji:trophy'), 84, 24, 82, 100),
      place(art('emoji:wrapped-gift'), 20, 104, 80),
      place(art('emoji:wrapped-gift'), 160, 116, 66),
      place(moneyBag, 94, 118, 66),
      ...[
        [22, 44],
        [56, 12],
        [184, 18],
        [216, 62],
      ].map(([x, y]) => place(art('emoji:coin'), x, y, 26)),
      place(art('emoji:party-popper'), 182, 60, 36),
    ),
  ],
  'tovi_ondc_icon.png': [
    1080,
    scene(
      260,
      50,
      place(marks.LogoToviIcon, 8, 3, 104, 44),
      rect(126, 6, 2, 38, 1, '#cecece'),
      place(art('mdi:hub', '#1c75bc'), 142, 8, 34),
      word('ONDC', 216, 9, 20, '#1c75bc', 68),
      word('NETWORK', 216, 35, 7, '#707070', 68),
    ),
  ],
  'phone-book-icon.png': [96, scene(48, 48, place(art('mdi:contacts', '#7459af'), 2, 2, 44))],
  'offline-order-phone-book-icon.png': [
    96,
    scene(46, 48, place(art('mdi:book-account', '#7459af'), 2, 2, 42, 44)),
  ],
  'ondc-order-icon.png': [
    180,
    scene(
      84,
      90,
      place(art('emoji:package'), 2, 0, 80, 72),
      rect(6, 62, 72, 26, 13, '#fff'),
      rect(9, 65, 66, 20, 10, '#1c75bc'),
      word('ONDC', 42, 70, 10, '#fff', 52),
    ),
  ],
  'website-order-icon.png': [
    180,
    scene(
      84,
      100,
      `<g transform="translate(0 10)">${browser}${place(art('emoji:shopping-cart'), 18, 24, 48)}</g>`,
    ),
  ],
};
