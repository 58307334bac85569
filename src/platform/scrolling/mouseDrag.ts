import { swallowClick } from './swallowClick';

/** So far a mouse can move while it presses something. */
const PRESS_MOVES = 10;
/** Longer than a page takes to come into place. */
const TURN_MS = 800;

const isStrip = (node: Element) =>
  node.scrollWidth > node.clientWidth && /auto|scroll/.test(getComputedStyle(node).overflowX);

function stripAround(target: EventTarget | null): HTMLElement | undefined {
  let node = target instanceof Element && !target.matches('input, textarea') ? target : null;
  while (node && !isStrip(node)) node = node.parentElement;
  return (node as HTMLElement | null) ?? undefined;
}

/** Ends the turn of the page that was dragged last. */
let settle = (): void => undefined;

function onMouseDown({ button, target, clientX: from }: MouseEvent) {
  const strip = button === 0 && stripAround(target);
  if (!strip) return;
  settle();
  const { scrollLeft: start, clientWidth: width, style } = strip;
  const hasPages = getComputedStyle(strip).scrollSnapType !== 'none';
  let distance: number | undefined;

  const drag = ({ clientX }: MouseEvent) => {
    if (distance === undefined && Math.abs(from - clientX) < PRESS_MOVES) return;
    distance = from - clientX;
    document.getSelection()?.removeAllRanges();
    // It would keep the strip on its page.
    style.scrollSnapType = 'none';
    strip.scrollLeft = start + distance;
  };
  const end = () => {
    window.removeEventListener('mousemove', drag);
    if (distance === undefined) return;
    swallowClick();
    if (!hasPages) return;
    const turn = distance > 0 ? Math.ceil : Math.floor;
    // The toolkit gives its lists a `scrollTo` of their own.
    strip.scroll({ left: turn(strip.scrollLeft / width) * width, behavior: 'smooth' });
    const timer = setTimeout(() => settle(), TURN_MS);
    settle = () => {
      clearTimeout(timer);
      style.scrollSnapType = '';
    };
  };
  window.addEventListener('mousemove', drag);
  window.addEventListener('mouseup', end, { once: true });
}

/** Lets a mouse drag whatever scrolls sideways, as a finger does. The result ends that. */
export function dragByMouse(): () => void {
  window.addEventListener('mousedown', onMouseDown);
  return () => window.removeEventListener('mousedown', onMouseDown);
}
