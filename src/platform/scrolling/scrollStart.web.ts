import { debounce } from 'es-toolkit/function/debounce';
import type { ScrollViewProps } from 'react-native';

/** Longer than the browser leaves between two events of one scroll, the last of which comes late. */
const PAUSE_MS = 250;

/**
 * Props by which a list tells that the person starts to scroll. Make them once for each list.
 * Browsers tell nothing of momentum, so a scroll after a pause counts as a new one, and so does an
 * attempt to scroll rows that leave room below them. A finger that swipes on and on makes no pause.
 */
export function scrollStart(
  onStart: () => void,
): Pick<ScrollViewProps, 'onMomentumScrollBegin' | 'onScroll' | 'onTouchMove'> {
  const move = debounce(onStart, PAUSE_MS, { edges: ['leading'] });
  const endPause = () => move.cancel();
  const events = { onScroll: move, onWheel: move, onTouchMove: move, onTouchStart: endPause };
  return events;
}
