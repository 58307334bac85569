/*
 * Checks that Android sizes come out two points smaller, or one with scaleSizeNew, even at zero
 * and below.
 */
import { sizesOn } from './sizes.testing';

// 44 × 360 / 320 is 49.5, which rounds to 50 before the offset.
it.each([
  [[320, 640, 2], 8, 6, 7],
  [[320, 640, 2], 0, -2, -1],
  [[320, 640, 2], -7.5, -9, -8],
  [[360, 780, 3], 44, 48, 49],
] as const)('on a screen of %j, %d is %d, or %d', (screen, size, scaled, scaledNew) => {
  const { scaleSize, scaleSizeNew } = sizesOn(screen);
  expect([scaleSize(size), scaleSizeNew(size)]).toEqual([scaled, scaledNew]);
});
