import type { Press } from '@/platform/window/PressFilter.types';

const DOUBLE_PRESS_MS = 300;
const FINGER_WIDTH = 40;

let latest: (Press & { pages: unknown }) | undefined;

/**
 * Whether a press is the rest of a double one that has already changed the pages in view. It would
 * fall on what has just come under the finger.
 */
export function isRestOfDouble(press: Press, pages: unknown): boolean {
  const first = latest;
  const isRest =
    first !== undefined &&
    first.pages !== pages &&
    press.time - first.time < DOUBLE_PRESS_MS &&
    Math.hypot(press.x - first.x, press.y - first.y) < FINGER_WIDTH;
  latest = { ...press, pages: isRest ? first.pages : pages };
  return isRest;
}
