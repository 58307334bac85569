import { moveCount } from '@/platform/window/moves';
import type { Press } from '@/platform/window/PressFilter.types';

const DOUBLE_PRESS_MS = 300;
const FINGER_WIDTH = 40;

let latest: (Press & { pages: unknown; moves: number }) | undefined;

/**
 * Whether a press is the rest of a double one that has already changed what is in view. It would
 * fall on what has just come under the finger.
 */
export function isRestOfDouble(press: Press, pages: unknown): boolean {
  const first = latest;
  const view = { pages, moves: moveCount() };
  const isRest =
    first !== undefined &&
    (first.pages !== view.pages || first.moves !== view.moves) &&
    press.time - first.time < DOUBLE_PRESS_MS &&
    Math.hypot(press.x - first.x, press.y - first.y) < FINGER_WIDTH;
  latest = isRest ? { ...first, ...press } : { ...press, ...view };
  return isRest;
}
