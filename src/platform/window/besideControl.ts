import { FINGER } from './finger';

const CONTROL = '[tabindex], button, a';
const PRESSABLE = '[tabindex="0"]:not([aria-disabled=true])';
/** They do something else at each place. */
const EXACT = 'input, textarea, select, video';

/** Where to look for controls that reach this far. */
const STEPS = [0, -8, 8, -15, 15, -FINGER / 2, FINGER / 2];

/** How far a point is from a control, if it lies in the room of a finger around it. */
function distanceTo(control: Element, x: number, y: number): number {
  const { left, top, width, height } = control.getBoundingClientRect();
  const gap = (offset: number, size: number) => {
    const beside = Math.max(0, -offset, offset - size);
    return beside > 0 && beside > (FINGER - size) / 2 ? Infinity : beside;
  };
  return Math.hypot(gap(x - left, width), gap(y - top, height));
}

/** Whether one is on the other, as a pencil on a card that can be pressed itself. */
function liesOn(control: Element, ground: Element): boolean {
  const { left, top, width, height } = control.getBoundingClientRect();
  return control !== ground && distanceTo(ground, left + width / 2, top + height / 2) === 0;
}

/**
 * The small control that a press just missed, unless a neighbour takes it. Browsers know no
 * `hitSlop`, and room around each control would cover its neighbours. A finger also misses what lies on
 * another control; a mouse means the one that it points at.
 */
export function besideControl(event: MouseEvent, isFinger: boolean): HTMLElement | undefined {
  const { target, clientX: x, clientY: y } = event;
  if (!(target instanceof Element) || target.closest(EXACT)) return undefined;
  const hit = target.closest(CONTROL);
  if (hit && !isFinger) return undefined;
  const around = STEPS.flatMap((down) =>
    STEPS.map((right) =>
      document.elementFromPoint(x + right, y + down)?.closest<HTMLElement>(PRESSABLE),
    ),
  );
  let nearest: HTMLElement | undefined;
  let least = Infinity;
  for (const control of new Set(around)) {
    if (!control || (hit && !liesOn(control, hit))) continue;
    const distance = distanceTo(control, x, y);
    // Where the point is in a control, something lies over that.
    if (distance > 0 && distance < least) [nearest, least] = [control, distance];
  }
  return nearest;
}
