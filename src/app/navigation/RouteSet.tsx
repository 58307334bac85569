import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';

import { standInOrigin } from '@/platform/network/standIn';
import { watchBackButton } from '@/platform/window/backButton';
import { noteMove } from '@/platform/window/moves';
import type { RouteParams } from '@/services/navigation';
import { Colors } from '@/ui/assets';

declare global {
  interface Window {
    /** What moves between the pages on screen, in builds for the stand-in servers: browser tests use it. */
    toviNavigation?: NavigationContainerRefWithCurrent<RouteParams>;
  }
}

interface RouteSetProps {
  containerRef?: NavigationContainerRefWithCurrent<RouteParams>;
  onReady?: () => void;
  children: ReactNode;
}

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: Colors.white },
};

const ignore = () => undefined;

/** A navigation tree that fills the screen. */
export function RouteSet({ containerRef, onReady, children }: RouteSetProps) {
  const ownRef = useNavigationContainerRef<RouteParams>();
  const ref = containerRef ?? ownRef;

  useEffect(() => {
    if (standInOrigin) window.toviNavigation = ref;
  }, [ref]);

  useEffect(noteMove, []);

  // The navigation library knows the back button of phones, but not the browser's.
  useEffect(
    () =>
      watchBackButton(() => {
        const canGoBack = ref.isReady() && ref.canGoBack();
        if (canGoBack) ref.goBack();
        return canGoBack;
      }),
    [ref],
  );

  return (
    <NavigationContainer
      ref={ref}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={onReady}
      onStateChange={noteMove}
      // A request for a route that the shown layout doesn't hold opens nothing.
      onUnhandledAction={ignore}
      // Links and menus name pages of a tab without naming the tab.
      navigationInChildEnabled
    >
      {children}
    </NavigationContainer>
  );
}
