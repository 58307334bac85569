import { moveCount } from '@/platform/window/moves';
import type { Press } from '@/platform/window/PressFilter.types';

const DOUBLE_PRESS_MS = 300;
const FINGER_WIDTH = 40;

let latest: (Press & { moves: number }) | undefined;

/**
 * Whether a press isn't the rest of a double one that has already changed what is in view. That would
 * fall on what has just come under the finger.
 */
export function isMeant(press: Press): boolean {
  const first = latest;
  const moves = moveCount();
  const isRest =
    first !== undefined &&
    first.moves !== moves &&
    press.time - first.time < DOUBLE_PRESS_MS &&
    Math.hypot(press.x - first.x, press.y - first.y) < FINGER_WIDTH;
  latest = isRest ? { ...first, ...press } : { ...press, moves };
  return !isRest;
}
