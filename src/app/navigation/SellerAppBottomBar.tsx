/*
 * Draws the seller's bottom tabs, each holding a stack of its own. The entries from `sellerTabs`
 * become the tabs' initial parameters, and the `screen` among them decides which page a tab's
 * stack begins with. The tab's own handles go down through `TabHandles`, and the `staying` router
 * can refuse a change of tab.
 */
import { createBottomTabNavigator, type BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';

import type { LoginRecord } from '@/model/records/accounts';
import type { RouteParams } from '@/services/navigation';

import { TabBarContainer } from '../menus/tabs/TabBarContainer';
import { TabHandles } from './pageOf';
import { staying } from './routers';
import { ScreenStack } from './ScreenStack';
import { sellerTabs, type WebViewKeys } from './sellerTabs';

const Tab = createBottomTabNavigator<RouteParams>();

type TabName = keyof ReturnType<typeof sellerTabs>;

const options = { headerShown: false };

/**
 * A tab starts afresh each time it is opened, so that console pages are loaded again. It stays as it
 * is below the pages and calls that cover all tabs.
 */
function SellerTabBarStack({ navigation, route }: BottomTabScreenProps<RouteParams, TabName>) {
  // The selector gives a boolean, so a tab is drawn again only when it opens or closes, not at
  // each move in the tab state. Returning null unmounts its stack along with the pages' state.
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  if (!isOpen) return null;
  return (
    <TabHandles value={{ navigation, route }}>
      <ScreenStack stack="sellerTab" initial={route.params?.screen} />
    </TabHandles>
  );
}

interface SellerAppBottomBarProps {
  userData: LoginRecord;
  webViewKeys: WebViewKeys;
}

export function SellerAppBottomBar({ userData, webViewKeys }: SellerAppBottomBarProps) {
  // The order of the entries is the order of the tabs.
  const tabs = Object.entries(sellerTabs(userData, webViewKeys));
  return (
    <Tab.Navigator
      screenOptions={options}
      UNSTABLE_router={staying}
      tabBar={(props) => <TabBarContainer {...props} webViewKeys={webViewKeys} />}
    >
      {tabs.map(([name, params]) => (
        <Tab.Screen
          key={name}
          name={name as TabName}
          component={SellerTabBarStack}
          initialParams={params}
        />
      ))}
    </Tab.Navigator>
  );
}
