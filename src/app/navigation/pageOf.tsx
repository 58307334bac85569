/*
 * Finds the component for a page by its screen's name and, for pages of a tab, hands it the tab's
 * navigation and route instead of the stack's.
 */
import { createContext, use, type ComponentType } from 'react';

import type { PageName } from '@/services/navigation';
import { pages, type ScreenName } from '@/services/navigation/pages';

import { PreLoginScreens, ScreenRegistry } from './ScreenRegistry';

const screens: Record<ScreenName, ComponentType<object>> = {
  ...ScreenRegistry,
  ...PreLoginScreens,
};

interface Handles {
  navigation: unknown;
  route: unknown;
}

/** The handles of the seller's tab that holds a stack. */
export const TabHandles = createContext<Handles | undefined>(undefined);

const withTabHandles = (Screen: ComponentType<object>) =>
  function TabPage(props: object) {
    // Outside a tab there are no handles, and the page keeps its own props.
    return <Screen {...(use(TabHandles) ?? props)} />;
  };

/** The component that a page shows. */
export function pageOf(page: PageName): ComponentType<object> {
  // Without a `screen` entry, "DrawerMyAddress" would give "MyAddress".
  const { screen = page.replace(/^Drawer/, ''), isOfTab } = pages[page];
  const Screen = screens[screen as ScreenName];
  return isOfTab ? withTabHandles(Screen) : Screen;
}
