/*
 * Checks scaled sizes without the Android offset.
 */
import { sizesOn } from './sizes.testing';

// Turning the screen changes nothing, because the shorter side counts.
it.each([
  [[320, 640, 2], 8, 8],
  [[320, 640, 2], -7.5, -7],
  [[360, 780, 3], 44, 50],
  [[780, 360, 3], 44, 50],
] as const)('on a screen of %j, %d is %d', (screen, size, scaled) => {
  expect(sizesOn(screen).scaleSize(size)).toBe(scaled);
});
