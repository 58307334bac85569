import type { ScrollViewProps } from 'react-native';

/** Longer than the browser leaves between two events of one scroll, the last of which comes late. */
const PAUSE_MS = 250;

/**
 * Props by which a list tells that the person starts to scroll. Make them once for each list.
 * Browsers tell nothing of momentum, so a scroll after a pause counts as a new one.
 */
export function scrollStart(
  onStart: () => void,
): Pick<ScrollViewProps, 'onMomentumScrollBegin' | 'onScroll'> {
  let last = 0;
  return {
    onScroll: () => {
      const now = Date.now();
      if (now - last > PAUSE_MS) onStart();
      last = now;
    },
  };
}
