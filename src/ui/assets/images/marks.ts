/*
 * Composes the brand drawings from two tintable parts, the bag and the name glyph, which place
 * fits into rectangles on a scene. The helpers differ in layout: side by side, stacked, on a round
 * ground or framed as a stamp. They run once, when marks is built, and the picture sets then take
 * the entries as they are or bring them to another size with at.
 */
import { Colors } from '../colors';
import { circle, glyph, place, scene, type Drawing } from './drawing';

/** The product's mark: a shopping bag that plays a video. */
const bag = (color: string): Drawing => ({
  markup:
    `<path d="M15 16v-4.5a9 9 0 0 1 18 0V16" fill="none" stroke="${color}" stroke-width="4" stroke-linecap="round"/>` +
    `<path fill="${color}" fill-rule="evenodd" d="M9.6 15h28.8a4 4 0 0 1 4 3.6l2 21.9a5 5 0 0 1-5 5.5H8.6a5 5 0 0 1-5-5.5l2-21.9a4 4 0 0 1 4-3.6zM19.5 23.2v14.6a1.3 1.3 0 0 0 2 1.1l11.7-7.3a1.3 1.3 0 0 0 0-2.2l-11.7-7.3a1.3 1.3 0 0 0-2 1.1z"/>`,
  box: [3, 0, 42, 47],
  width: 24,
  height: 27,
});

const name = (color: string) => glyph('word:tovi', color);

/** The mark with the product's name at its right. */
const lockup = (mark: string, word: string, height: number): Drawing => ({
  ...scene(112, 48, place(bag(mark), 0, 0, 42, 48), place(name(word), 48, 7, 64, 36)),
  width: (height * 112) / 48,
  height,
});

/**
 * The bag takes y 0 to 28 and the name y 30 to 47, so a gap of 2 keeps them apart. Both are
 * centred in the 48 units: 9 + 30 + 9 and 3 + 42 + 3.
 */
const stacked = (color: string): Drawing =>
  scene(48, 48, place(bag(color), 9, 0, 30, 28), place(name(color), 3, 30, 42, 17));

/** A delivery by the product's own couriers, and what became of its money. */
const delivery = (ground: string, sign?: Drawing): Drawing =>
  scene(
    100,
    100,
    circle(50, 50, 50, ground),
    place(glyph('mdi:moped', Colors.white), 18, 16, 64, 50),
    place(name(Colors.white), 30, 66, 40, 18),
    sign ? circle(80, 20, 20, Colors.white) + place(sign, 65, 5, 30) : '',
  );

/** A rubber stamp, slightly askew. */
const stamp = (word: Drawing, color: string): Drawing => ({
  ...scene(
    120,
    64,
    `<g transform="rotate(-12 60 32)"><rect x="5" y="15" width="110" height="34" rx="6" fill="rgba(255,255,255,0.9)" stroke="${color}" stroke-width="3"/>`,
    `<rect x="10" y="20" width="100" height="24" rx="3" fill="none" stroke="${color}" stroke-width="1.2"/>`,
    place(word, 16, 24, 88, 16),
    '</g>',
  ),
  // Stands on a third of a small phone's width.
  width: 96,
  height: 51,
});

/**
 * A lockup of height 24 is 24 * 112 / 48 = 56 wide, exactly the 56 by 24 slot it gets in
 * ToviBuddyIcon; the red pill follows at 60 and ends at 108, the scene's edge. The on-hold and
 * refund signs share the colour of their ground, so they show up thanks to the white circle that
 * delivery puts under them.
 */
export const marks = {
  LogoIcon: bag(Colors.white),
  LogoWithToviWhiteIcon: stacked(Colors.white),
  ToviWhiteGreenIcon: lockup(Colors.secondary, Colors.white, 22),
  ToviWhiteLogoIcon: lockup(Colors.white, Colors.white, 40),
  LogoToviIcon: lockup(Colors.primary, Colors.primary, 36),
  ToviBlueIcon: lockup(Colors.blue, Colors.blue, 24),
  ToviBuddyIcon: scene(
    108,
    24,
    place(lockup(Colors.primary, Colors.primary, 24), 0, 0, 56, 24),
    `<rect x="60" y="4" width="48" height="16" rx="8" fill="${Colors.red}"/>`,
    place(glyph('word:BUDDY', Colors.white), 65, 7.5, 38, 9),
  ),
  ByToviDelivery: delivery(Colors.primary),
  ToviDeliveryOnHoldIcon: delivery(Colors.yellowText, glyph('mdi:pause-circle', Colors.yellowText)),
  ToviDeliveryRefundIcon: delivery(Colors.darkGreen, glyph('mdi:cash-refund', Colors.darkGreen)),
  PendingStampIcon: stamp(glyph('word:PENDING', Colors.orangeNew), Colors.orangeNew),
  RejectedStampIcon: stamp(glyph('word:REJECTED', Colors.red), Colors.red),
};
