/*
 * Composes pictures of invented packs, front and back, and one board that shows how such pictures
 * get spoiled. Small helpers return SVG markup as strings, `photo` lays them over a ground of 200
 * by 230 units, and `fault` puts one into a tile of the board. Later layers cover earlier ones, so
 * the order of arguments matters. `pictures.mjs` renders the results at fixed widths: 400 pixels
 * make two per unit for a pack, 924 make one and a half for the board.
 */
import { art, place, rect, scene, word } from './canvas.mjs';

const BARS = [2, 1, 1, 3, 1, 2, 1, 1, 2, 3, 1, 1, 2, 1, 3, 1, 1, 2, 2, 1];

function barcode(x, y, width, height) {
  // Each bar is followed by a gap of one unit. The bars add up to 32 and the 20 gaps to 20, so a
  // width of 50 gives a unit of about 0.96. The last gap stays empty inside the width.
  const unit = width / BARS.reduce((sum, bar) => sum + bar + 1, 0);
  let left = x;
  return BARS.map((bar) => {
    // Only the printed number is rounded; `left` keeps its full value, so that errors do not add
    // up along the code.
    const stripe = rect(left.toFixed(2), y, (bar * unit).toFixed(2), height, 0, '#222');
    left += (bar + 1) * unit;
    return stripe;
  }).join('');
}

/**
 * The last line is shorter, as at the end of a paragraph: 45.6 of 76. A single line would be short
 * too.
 */
const lines = (x, y, width, count, gap = 7) =>
  Array.from({ length: count }, (_, i) =>
    rect(x, y + i * gap, i === count - 1 ? width * 0.6 : width, 2.6, 1.3, '#a9a5b5'),
  ).join('');

/**
 * Fills the space between the text lines, which end at 115.6, and the price at 146. A table given
 * in its place has to fit there.
 */
const grid = '<path d="M62 122h76M62 131h76M62 140h76M104 122v18" stroke="#c9c5d6" fill="none"/>';

/**
 * Stands right of the barcode, which ends at 112, and inside the panel, which ends at 144.
 */
const vegetarian =
  rect(124, 157, 14, 14, 1, '#fff', 'stroke="#00a82d" stroke-width="1.5"') +
  '<circle cx="131" cy="164" r="4" fill="#00a82d"/>';

/** How to wash, dry and iron. */
const care = ['mdi:washing-machine', 'mdi:tumble-dryer', 'mdi:iron']
  .map((name, i) => place(art(name, '#4d6fa8'), 64 + i * 27, 122, 18))
  .join('');

/** What the law asks for on the back of a pack: facts, maker, price and code. */
const facts = (title, table = grid, mark = vegetarian) =>
  rect(56, 66, 88, 112, 4, '#fff') +
  word(title, 100, 72, 7, '#333', 80) +
  lines(62, 85, 76, 5) +
  table +
  word('MRP ₹199', 84, 146, 6, '#333', 46) +
  barcode(62, 157, 50, 15) +
  mark;

/**
 * The shadow's middle is at y 208, where pouch, box and bottle all end. A pack drawn over it hides
 * the upper part.
 */
const photo = (ground, ...layers) =>
  scene(
    200,
    230,
    rect(0, 0, 200, 230, 0, ground),
    '<ellipse cx="100" cy="208" rx="72" ry="8" fill="rgba(0,0,0,0.12)"/>',
    ...layers,
  );

const pouch = (color, seal) =>
  `<path d="M44 26h112l-4 14c8 50 8 112 4 168H44c-4-56-4-118 4-168z" fill="${color}"/>` +
  rect(44, 20, 112, 14, 2, seal) +
  rect(46, 202, 108, 8, 2, seal);

const box = (color, side) =>
  rect(44, 24, 112, 184, 4, color) + `<path d="M156 28l12 8v164l-12 8z" fill="${side}"/>`;

/**
 * The cap ends at y 40, where the neck begins.
 */
const bottle = (color, cap) =>
  rect(78, 14, 44, 26, 5, cap) +
  `<path d="M82 40h36c2 14 32 14 32 40v116a12 12 0 0 1-12 12H62a12 12 0 0 1-12-12V80c0-26 30-26 32-40z" fill="${color}"/>`;

export const samples = {
  'grocery-front.png': photo(
    '#fdf3e1',
    pouch('#e8a33d', '#b97a1e'),
    '<circle cx="100" cy="112" r="42" fill="#fff6e3"/>',
    place(art('emoji:sheaf-of-rice'), 66, 78, 68),
    word('RICE', 100, 46, 18, '#fff', 90),
    word('NET 1 KG', 100, 172, 11, '#fff', 90),
  ),
  'grocery-back.png': photo(
    '#fdf3e1',
    pouch('#e8a33d', '#b97a1e'),
    word('RICE', 100, 46, 12, '#fff'),
    facts('NUTRITION'),
  ),
  'fashion-front.png': photo(
    '#e9f1fb',
    box('#4d6fa8', '#38548a'),
    rect(54, 54, 92, 108, 4, '#dfe8f6'),
    place(art('emoji:t-shirt'), 58, 62, 84, 92),
    word('COTTON TEE', 100, 36, 10, '#fff', 96),
    word('SIZE M', 100, 176, 13, '#fff', 90),
  ),
  'fashion-back.png': photo(
    '#e9f1fb',
    box('#4d6fa8', '#38548a'),
    word('COTTON TEE', 100, 42, 9, '#fff', 96),
    facts('WASH CARE', care, word('M', 131, 159, 11, '#333')),
  ),
  'health-front.png': photo(
    '#e6f7ef',
    bottle('#2fa37c', '#17624a'),
    rect(56, 92, 88, 88, 4, '#fff'),
    place(art('emoji:herb'), 76, 98, 48),
    word('HERBAL', 100, 150, 10, '#17624a', 80),
    word('SHAMPOO', 100, 164, 9, '#17624a', 80),
  ),
  'health-back.png': photo('#e6f7ef', bottle('#2fa37c', '#17624a'), facts('INGREDIENTS')),
};

/**
 * A plain string and not a scene, so that each tile can blur, turn, scale or cover it.
 */
const jar =
  bottle('#f17c95', '#c94a68') +
  rect(56, 100, 88, 60, 4, '#fff') +
  word('CREAM', 100, 120, 18, '#c94a68', 76);

/** One way to spoil a product picture, with what is wrong written under it. */
function fault(index, caption, content) {
  // Three tiles a row. The steps exceed the tile's 200 by 230, which leaves 8 between columns and
  // 32 below for the caption: tile 4 starts at 208, 262.
  const [x, y] = [(index % 3) * 208, Math.floor(index / 3) * 262];
  // Only the content is clipped. The badge and the caption, which begins below the tile at y 237,
  // are drawn outside that group.
  return (
    `<g transform="translate(${x} ${y})"><clipPath id="tile${index}"><rect width="200" height="230" rx="10"/></clipPath>` +
    `<g clip-path="url(#tile${index})">${rect(0, 0, 200, 230, 0, '#fbeaf0')}${content}</g>` +
    '<circle cx="176" cy="24" r="17" fill="#ed1846"/>' +
    place(art('mdi:close-thick', '#fff'), 166, 14, 20) +
    `${word(caption, 100, 237, 14, '#333', 190)}</g>`
  );
}

export const notAllowed = scene(
  616,
  520,
  '<filter id="blur"><feGaussianBlur stdDeviation="7"/></filter>',
  fault(0, 'BLURRED', `<g filter="url(#blur)">${jar}</g>`),
  fault(
    1,
    'WATERMARK',
    `${jar}<g transform="rotate(-35 100 115)" opacity="0.6">${word('SAMPLE PHOTO', 100, 100, 28, '#333', 240)}</g>`,
  ),
  fault(
    2,
    'PRICE ON IT',
    `${jar}${rect(14, 168, 108, 42, 8, '#fbae17')}${word('ONLY ₹99', 68, 181, 16, '#fff', 92)}`,
  ),
  fault(3, 'CUT OFF', `<g transform="translate(64 74) scale(1.35)">${jar}</g>`),
  fault(4, 'TOO DARK', `${jar}${rect(0, 0, 200, 230, 0, 'rgba(10,8,20,0.82)')}`),
  fault(
    5,
    'OTHER ITEMS',
    `<g transform="translate(6 70) scale(0.62)">${jar}</g>${place(art('emoji:running-shoe'), 104, 40, 84)}${place(art('emoji:teddy-bear'), 108, 128, 80)}`,
  ),
);
