import type { ScrollViewProps } from 'react-native';

/** Props by which a list tells that the person starts to scroll. Make them once for each list. */
export function scrollStart(
  onStart: () => void,
): Pick<ScrollViewProps, 'onMomentumScrollBegin' | 'onScroll'> {
  return { onMomentumScrollBegin: onStart };
}
