/*
 * Lays out the buyers' side as two tabs under a custom tab bar, each tab holding a screen stack of
 * its own. Both stacks sit in a wrapper that follows the focus of its tab.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';

import type { RouteParams } from '@/services/navigation';
import { WView } from '@/ui/widgets';

import { BuyerTabBarContainer } from '../menus/tabs/BuyerTabBarContainer';
import { staying } from './routers';
import { ScreenStack } from './ScreenStack';

const Tab = createBottomTabNavigator<RouteParams>();

const options = { headerShown: false };

/** Keeps the keyboard out of the tab while it lies behind the other one, which a browser wouldn't. */
function InTab({ children }: PropsWithChildren) {
  // `useIsFocused` renders the wrapper again when the focus moves, so `inert` flips while the
  // stack inside stays mounted.
  const apart = { inert: !useIsFocused() };
  return (
    <WView flex {...apart}>
      {children}
    </WView>
  );
}

/**
 * Declared outside the navigator: a component created during render would be a new type each time
 * and remount its stack.
 */
const ShopStack = () => (
  <InTab>
    <ScreenStack stack="shop" initial="Shop" />
  </InTab>
);

const ProfileStack = () => (
  <InTab>
    <ScreenStack stack="profile" initial="Profile" />
  </InTab>
);

export const BuyerAppBottomBar = () => (
  <Tab.Navigator
    screenOptions={options}
    UNSTABLE_router={staying}
    tabBar={(props) => <BuyerTabBarContainer {...props} />}
  >
    <Tab.Screen name="ShopTab" component={ShopStack} />
    <Tab.Screen name="ProfileTab" component={ProfileStack} />
  </Tab.Navigator>
);
