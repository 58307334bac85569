import type { FlatListProps } from 'react-native';

import { scrollStart } from '@/platform/scrolling/scrollStart';

type ListProps = Pick<
  FlatListProps<unknown>,
  'onEndReached' | 'onEndReachedThreshold' | 'onMomentumScrollBegin' | 'onScroll'
>;

/**
 * Props by which a list asks for its next page: near its end, and once for each time that the person
 * scrolls. `load` resolves with nothing when none came. Make them once for each list.
 */
export function nextPage(load: () => Promise<unknown>): ListProps {
  let hasScrolled = false;
  let isNearEnd = false;

  const loadOnce = async () => {
    if (!hasScrolled || !isNearEnd) return;
    hasScrolled = false;
    isNearEnd = false;
    // The list is as long as before then, and doesn't tell of its end again.
    if (!(await load())) isNearEnd = true;
  };

  return {
    ...scrollStart(() => {
      hasScrolled = true;
      void loadOnce();
    }),
    onEndReachedThreshold: 0.9,
    // A list tells so once for each of its lengths, perhaps before anybody has scrolled.
    onEndReached: () => {
      isNearEnd = true;
      void loadOnce();
    },
  };
}
