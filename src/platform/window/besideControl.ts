import { FINGER } from './finger';

const CONTROLS = '[tabindex], a, button, input, textarea, select, label, video';
const PRESSABLE = '[tabindex="0"]:not([aria-disabled=true])';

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

/**
 * The control that a press just missed, where nothing else takes it. Browsers know no `hitSlop`, and
 * room around each control would cover its neighbours.
 */
export function besideControl({
  target,
  clientX: x,
  clientY: y,
}: MouseEvent): HTMLElement | undefined {
  if (!(target instanceof Element) || target.closest(CONTROLS)) return undefined;
  const around = STEPS.flatMap((down) =>
    STEPS.map((right) =>
      document.elementFromPoint(x + right, y + down)?.closest<HTMLElement>(PRESSABLE),
    ),
  );
  let nearest: HTMLElement | undefined;
  let least = Infinity;
  for (const control of new Set(around)) {
    const distance = control ? distanceTo(control, x, y) : Infinity;
    if (control && distance < least) [nearest, least] = [control, distance];
  }
  return nearest;
}
