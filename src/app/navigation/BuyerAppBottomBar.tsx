import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import type { RouteParams } from '@/services/navigation';

import { BuyerTabBarContainer } from '../menus/tabs/BuyerTabBarContainer';
import { staying } from './routers';
import { ScreenStack } from './ScreenStack';

const Tab = createBottomTabNavigator<RouteParams>();

const options = { headerShown: false };

const ShopStack = () => <ScreenStack stack="shop" initial="Shop" />;

const ProfileStack = () => <ScreenStack stack="profile" initial="Profile" />;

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
