/*
 * Composes the onboarding pictures from SVG markup and shared emoji, glyphs and scenes, and wraps
 * each in a component. The strings are put together once, when the module loads; rendering just
 * hands the finished drawing and a size to `Artwork`. Parts are listed from back to front, so
 * their order matters: what comes later covers what came before.
 */
import { Colors, Fonts } from '@/ui/assets';
import { Artwork, type ArtworkSize } from '@/ui/assets/images/Artwork';
import {
  circle,
  glyph,
  picture,
  place,
  scene,
  type Drawing,
  type GlyphName,
} from '@/ui/assets/images/drawing';
import { moneyBag, shop } from '@/ui/assets/images/scenes';

const { white, red } = Colors;

/**
 * Without an `ry`, SVG uses `rx` for both directions, so one radius rounds the corners evenly.
 */
const rect = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

/** A soft light behind the things, and their shade on the ground. */
const stage =
  circle(150, 120, 118, 'rgba(255,255,255,0.16)') +
  '<ellipse cx="150" cy="226" rx="130" ry="12" fill="rgba(0,0,0,0.16)"/>';

/**
 * `stage` has to come first to lie behind the rest. The large things stand on its shade, centred
 * at 226: the cart ends at 74 + 150 = 224, the gift at 142 + 84 = 226.
 */
const fun = scene(
  300,
  240,
  stage,
  place(picture('emoji:shopping-cart'), 84, 74, 150),
  place(picture('emoji:shopping-bags'), 22, 132, 92),
  place(picture('emoji:wrapped-gift'), 206, 142, 84),
  place(picture('emoji:movie-camera'), 196, 30, 66),
  place(picture('emoji:red-heart'), 60, 56, 44),
  place(picture('emoji:coin'), 132, 22, 38),
);

/**
 * The shop is centred, as 62 + 176 / 2 = 150 is half the scene's width, and it reaches down to 46
 * + 178 = 224, just at the shade.
 */
const market = scene(
  300,
  240,
  stage,
  place(shop, 62, 46, 176, 178),
  place(picture('emoji:video-camera'), 16, 34, 62),
  place(picture('emoji:shopping-bags'), 226, 22, 60),
  place(picture('emoji:woman'), 8, 142, 84),
  place(picture('emoji:package'), 216, 156, 72),
);

/**
 * The woman covers the edge of the film frames, and the camera in turn covers hers. A thing that
 * is moved should keep its lower edge near 226 if it stands on the ground, as the camera does with
 * 134 + 92.
 */
const celebrity = scene(
  300,
  240,
  stage,
  place(picture('emoji:film-frames'), 18, 32, 76),
  place(picture('emoji:woman'), 84, 50, 136),
  place(picture('emoji:movie-camera'), 10, 134, 92),
  place(moneyBag, 204, 136, 86),
  place(picture('emoji:red-heart'), 214, 26, 56),
  place(picture('emoji:coin'), 234, 92, 36),
);

const SPLASH =
  'M168 4c44-8 72 16 98 34 30 20 62 42 66 88 4 44-20 62-30 92-10 32-34 66-84 70-40 4-64-14-104-8-44 6-84-2-100-44-14-36 8-58 4-94-4-38-10-66 26-90C80 28 124 12 168 4z';

/**
 * The path finds its fill by the id `splash`, so the two must change together. The gradient's ends
 * are fractions of the shape's box, which makes it run from the upper left to the lower right.
 */
const backdrop =
  '<defs><linearGradient id="splash" x1="0" y1="0" x2="1" y2="1">' +
  '<stop offset="0" stop-color="#9fd0ff"/><stop offset="1" stop-color="#2b5be0"/>' +
  `</linearGradient></defs><path d="${SPLASH}" fill="url(#splash)"/>`;

/** A striped awning as wide as the phone's screen. */
const awning = [0, 1, 2, 3, 4, 5, 6]
  .map((i) => {
    // A stripe is 16 wide and 26 high, 18 straight and 8 for the round end. Seven of them run from
    // 113 to 113 + 7 * 16 = 225, the same span as the red sign in `shopfront`. Even ones are red,
    // so both outer stripes are.
    const stripe = 'M0 0h16v18a8 8 0 0 1-16 0z';
    return `<path transform="translate(${113 + i * 16} 150)" d="${stripe}" fill="${i % 2 ? white : '#c9102f'}"/>`;
  })
  .join('');

/**
 * The awning follows the wall to hang over its top, and the sign follows the awning to cover its
 * upper edge: the sign ends at 124 + 27 = 151, the awning starts at 150. All coordinates are those
 * of the whole scene, not of the shop.
 */
const shopfront =
  rect(117, 160, 104, 84, 0, '#ffe9d6') +
  rect(124, 186, 28, 58, 2, '#8c5543') +
  circle(146, 216, 2, '#ffd700') +
  rect(160, 186, 54, 38, 2, '#8fd3f5') +
  '<path d="M166 220l22-30h10l-22 30z" fill="#c3e9fb"/>' +
  '<path d="M178 196l9-8 9 8" fill="none" stroke="#5b556e" stroke-width="1.2"/>' +
  rect(171, 195, 32, 13, 2, red) +
  place(glyph('word:OPEN', white), 174, 198, 26, 7) +
  awning +
  rect(113, 124, 112, 27, 3, red) +
  circle(127, 137.5, 8, white) +
  place(glyph('mdi:check-bold', red), 122, 132.5, 10) +
  `<text x="140" y="141" font-family="${Fonts.Bold}" font-size="10" font-weight="700" fill="${white}">TOVI STORE</text>`;

/**
 * The screen spans 26 to 268. The shop's wall ends at 160 + 84 = 244, where the grey strip begins
 * that fills the remaining 24.
 */
const phone =
  rect(102, 14, 134, 268, 18, '#2b2440') +
  rect(109, 26, 120, 242, 8, white) +
  rect(152, 18, 34, 4, 2, '#6d6488') +
  rect(116, 33, 106, 17, 8.5, '#e7edf8') +
  place(glyph('mdi:magnify', '#2b5be0'), 121, 36, 11) +
  place(glyph('word:ONLINE SHOPPING', '#2b5be0'), 137, 38, 78, 7) +
  rect(116, 57, 106, 56, 6, '#eef3fd') +
  place(glyph('mdi:storefront', Colors.primary), 122, 65, 40) +
  rect(168, 71, 46, 6, 3, '#b9c6e2') +
  rect(168, 82, 32, 6, 3, '#d3dcee') +
  place(glyph('mdi:thumb-up', '#2b5be0'), 204, 92, 14) +
  shopfront +
  rect(109, 244, 120, 24, 0, '#8c86a0');

/**
 * The glyph of 20 sits in the middle of the square, as 7 + 20 + 7 = 34.
 */
const tile = (name: GlyphName, x: number, y: number) =>
  rect(x, y, 34, 34, 8, '#1c49c4') + place(glyph(name, white), x + 7, y + 7, 20);

/** A phone that shows a shop, with what is bought there around it. */
const world: Drawing = {
  ...scene(
    337,
    299.73,
    backdrop,
    phone,
    tile('mdi:cart', 52, 44),
    tile('mdi:truck-delivery', 34, 92),
    tile('mdi:thumb-up', 60, 138),
    tile('mdi:check-bold', 250, 40),
    tile('mdi:hours-24', 276, 88),
    tile('mdi:percent', 250, 134),
    place(picture('emoji:package'), 20, 226, 70),
    place(picture('emoji:package'), 62, 232, 64),
    place(picture('emoji:package'), 40, 184, 60),
    place(picture('emoji:wrapped-gift'), 206, 224, 70),
    '<path d="M284 214v-8a11 11 0 0 1 22 0v8" fill="none" stroke="#d98e00" stroke-width="4"/>',
    '<path d="M270 214h50l6 78h-62z" fill="#fbae17"/>',
    circle(295, 252, 15, white),
    place(glyph('mdi:percent', red), 286, 243, 18),
  ),
  width: 337,
  height: 299.73,
};

/**
 * Called at module level, so each component keeps one identity. Calling it during a render would
 * give a new component type each time, and React would mount the picture afresh.
 */
const illustration = (drawing: Drawing) =>
  function Illustration(size: ArtworkSize) {
    return <Artwork drawing={drawing} {...size} />;
  };

export const FunPicture = illustration(fun);
export const MarketPicture = illustration(market);
export const CelebrityPicture = illustration(celebrity);
/**
 * Its scene measures 337 by 299.73 instead of 300 by 240, so positions can't be carried over from
 * the other three.
 */
export const SvgComponent = illustration(world);
