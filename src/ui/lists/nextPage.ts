import type { FlatListProps } from 'react-native';

import { scrollStart } from '@/platform/scrolling/scrollStart';

type ListProps = Pick<
  FlatListProps<unknown>,
  'onEndReached' | 'onEndReachedThreshold' | 'onMomentumScrollBegin' | 'onScroll'
>;

/**
 * Props by which a list asks for its next page: near its end, and once for each time that the person
 * scrolls. Make them once for each list.
 */
export function nextPage(load: () => void): ListProps {
  let hasScrolled = false;
  let isNearEnd = false;

  const loadOnce = () => {
    if (!hasScrolled || !isNearEnd) return;
    hasScrolled = false;
    isNearEnd = false;
    load();
  };

  return {
    ...scrollStart(() => {
      hasScrolled = true;
      loadOnce();
    }),
    onEndReachedThreshold: 0.9,
    // A list tells so once for each of its lengths, perhaps before anybody has scrolled.
    onEndReached: () => {
      isNearEnd = true;
      loadOnce();
    },
  };
}
