/*
 * Draws looping animations as functions of time. `saveAnimation` calls each `draw(t)` `count`
 * times, with t = i / count, so t starts at 0 and never reaches 1. No frame keeps anything for the
 * next: whatever moves is worked out from t alone.
 */
import { art, place, rect, scene } from './canvas.mjs';

const GLASS =
  'M27 17H73C73 40 54 44 54 50C54 56 73 60 73 83H27C27 60 46 56 46 50C46 44 27 40 27 17Z';

/** An hourglass `turned` degrees, `run` of whose sand has fallen. */
function hourglass(run, turned, frame, sand) {
  // The stream shows only while sand is falling. The upper sand keeps its foot at the neck, y 50,
  // and the lower heap stands on y 83: at half time they fill 38 to 50 and 72 to 83.
  const falling = run > 0 && run < 1 ? rect(49.2, 48, 1.6, 34, 0, sand) : '';
  return (
    `<g transform="rotate(${turned} 50 50)">` +
    `<clipPath id="glass"><path d="${GLASS}"/></clipPath><path d="${GLASS}" fill="#dff3fd"/>` +
    `<g clip-path="url(#glass)">${rect(20, 26 + 24 * run, 60, 24 * (1 - run), 0, sand)}` +
    `${falling}${rect(20, 83 - 22 * run, 60, 22 * run, 0, sand)}</g>` +
    `<path d="${GLASS}" fill="none" stroke="#a9d8ee" stroke-width="2"/>` +
    rect(20, 9, 60, 9, 4, frame) +
    rect(20, 82, 60, 9, 4, frame) +
    '</g>'
  );
}

/**
 * Starts and ends at rest: 0.25 gives 0.16, 0.5 gives 0.5.
 */
const ease = (t) => t * t * (3 - 2 * t);

/** The sand runs out, then the glass is turned over. */
const turning = (frame, sand) => (t) =>
  scene(
    100,
    100,
    t < 0.8
      ? hourglass(t / 0.8, 0, frame, sand)
      : hourglass(1, 180 * ease((t - 0.8) / 0.2), frame, sand),
  );

const COLORS = ['#7459af', '#ed1846', '#fbae17', '#0af5b2'];

/** Dots that swell one after another around the product's bag. */
const loader = (bag) => (t) => {
  const dots = Array.from({ length: 12 }, (_, i) => {
    const angle = (i / 12) * 2 * Math.PI;
    // The share of a loop since this dot was largest. Adding 1 keeps the remainder from being
    // negative: at t = 0, dot 3 has the age 0.75 and a radius of 2.22, while dot 0 has 5.5.
    const age = (t - i / 12 + 1) % 1;
    const radius = 2 + 3.5 * (1 - age) ** 2;
    const [x, y] = [50 + 38 * Math.sin(angle), 50 - 38 * Math.cos(angle)];
    return `<circle cx="${x.toFixed(2)}" cy="${y.toFixed(2)}" r="${radius.toFixed(2)}" fill="${COLORS[i % 4]}"/>`;
  });
  const lift = 2.5 * Math.sin(2 * Math.PI * t);
  return scene(
    100,
    100,
    '<circle cx="50" cy="50" r="50" fill="#fff"/>',
    ...dots,
    place(bag, 34, 33 + lift, 32, 34),
  );
};

const house = (x, height, color) =>
  rect(x, 66 - height, 18, height, 1, color) +
  rect(x + 4, 70 - height, 4, 5, 0, '#fff') +
  rect(x + 10, 70 - height, 4, 5, 0, '#fff');

/**
 * The houses end at 88, which leaves a gap of 12 before the next copy, 100 further on.
 */
const street =
  house(0, 26, '#c9bce4') +
  house(22, 38, '#b4a3d8') +
  house(46, 20, '#d9cff0') +
  house(70, 32, '#c1b2e0');

/** A courier's scooter rides past a row of houses that repeats. */
const ride = (scooter) => (t) =>
  scene(
    100,
    100,
    '<clipPath id="view"><circle cx="50" cy="50" r="50"/></clipPath><g clip-path="url(#view)">',
    rect(0, 0, 100, 100, 0, '#eaf6ff'),
    `<g transform="translate(${(100 * t).toFixed(2)} 0)">${street}<g transform="translate(-100 0)">${street}</g></g>`,
    rect(0, 66, 100, 34, 0, '#8c86a0'),
    ...[-25, 0, 25, 50, 75].map((x) => rect(x + ((100 * t) % 25), 84, 13, 2.5, 1, '#fff')),
    place(scooter, 22, 30 + (Math.round(t * 20) % 2), 56, 50),
    '</g>',
  );

/**
 * At 40 frames the glass runs for 32 and turns for 8. The scooter's jolt counts twentieths of t,
 * so with 20 frames it changes at each one.
 */
export const animations = (bag) => ({
  'hourglassNew.gif': { draw: turning('#7459af', '#fbae17'), width: 240, count: 40, delay: 60 },
  'order_detail_sand_timer.gif': {
    draw: turning('#ed1846', '#ff9d5c'),
    width: 240,
    count: 40,
    delay: 60,
  },
  'loader.gif': { draw: loader(bag), width: 180, count: 24, delay: 50 },
  'order_detail_bike.gif': {
    draw: ride(art('emoji:motor-scooter')),
    width: 240,
    count: 20,
    delay: 60,
  },
});
