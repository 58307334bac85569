import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useState } from 'react';

import { noteMove } from '@/platform/window/moves';

import { whileFocused } from './focus';

type Focusable = Parameters<typeof whileFocused>[0];

/** What isn't there is no reason to hide anything. */
function useFocused(page: Focusable | undefined): boolean {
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

/** Whether the page around is the one in view, as it always is where there is none. */
export const useInView = (): boolean => useFocused(useContext(NavigationContext));

/** The same of the tab around the page. Who has left that may never see the page again. */
export const useTabInView = (): boolean => useFocused(useContext(NavigationContext)?.getParent());

/** Whether a call lies over the pages, where nothing may cover its End button. */
export const UnderCall = createContext(false);

/** Whether an open layer shows above the page around: what a call finds there already stays under it. */
export function useLayerShown(isOpen: boolean, isShown = false): boolean {
  const isUnderCall = useContext(UnderCall);
  const isVisible = useInView() && isOpen && (isShown || !isUnderCall);
  useEffect(() => {
    if (!isVisible) return undefined;
    noteMove();
    return noteMove;
  }, [isVisible]);
  return isVisible;
}
