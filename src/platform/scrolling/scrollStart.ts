import { debounce } from 'es-toolkit/function/debounce';
import type { ScrollViewProps } from 'react-native';

/** Longer than a moving finger leaves between two events. */
const PAUSE_MS = 250;

/**
 * Props by which a list tells that the person starts to scroll. Make them once for each list.
 * Rows that leave room below them have no momentum, so a moving finger counts as well.
 */
export function scrollStart(
  onStart: () => void,
): Pick<ScrollViewProps, 'onMomentumScrollBegin' | 'onScroll' | 'onTouchMove'> {
  return {
    onMomentumScrollBegin: onStart,
    onTouchMove: debounce(onStart, PAUSE_MS, { edges: ['leading'] }),
  };
}
