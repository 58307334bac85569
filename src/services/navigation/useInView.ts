import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

import { whileFocused } from './focus';

/** Whether the page around is the one in view, as it always is where there is none. */
export function useInView(): boolean {
  const page = useContext(NavigationContext);
  const [isInView, setInView] = useState(() => page?.isFocused() ?? true);

  useEffect(() => {
    if (!page) return undefined;
    return whileFocused(page, () => {
      setInView(true);
      return () => setInView(false);
    });
  }, [page]);

  return isInView;
}
