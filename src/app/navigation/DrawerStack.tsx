/*
 * Puts the tab layout of one side and the pages that cover the tabs into a single drawer
 * navigator, with the registry's `CustomDrawer` as the menu. The covering pages are built once,
 * when the module loads, so their routes keep the same components from render to render.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';

import type { LoginRecord, LoginSide } from '@/model/records/accounts';
import type { RouteParams } from '@/services/navigation';
import { pagesIn } from '@/services/navigation/pages';
import { Utils } from '@/services/utils';

import { BuyerAppBottomBar } from './BuyerAppBottomBar';
import { pageOf } from './pageOf';
import { ScreenRegistry } from './ScreenRegistry';
import { SellerAppBottomBar } from './SellerAppBottomBar';
import type { WebViewKeys } from './sellerTabs';

export interface DrawerStackProps {
  /** An empty record for a guest. */
  userData: LoginRecord;
  webViewKeys: WebViewKeys;
  /** The side of the app that is shown; the buyers' where it is not "seller". */
  screenType: LoginSide | '';
}

type BarRoutes = Record<'SellerAppBottomBar' | 'BuyerAppBottomBar', undefined>;

const Drawer = createDrawerNavigator<RouteParams & BarRoutes>();

const options = { headerShown: false, drawerStyle: { width: Utils.scaleSize(220) } };

/** Pages that cover the tabs too. */
const fullScreenPages = pagesIn('drawer').map((name) => (
  <Drawer.Screen key={name} name={name} component={pageOf(name)} />
));

/**
 * Just one bar route exists at a time, so a change of `screenType` drops the other bar along with
 * what is open inside it. The seller bar is given as a render callback because it needs `account`,
 * the props left over once `screenType` is taken out.
 */
export const DrawerStack = ({ screenType, ...account }: DrawerStackProps) => (
  <Drawer.Navigator
    screenOptions={options}
    drawerContent={(props) => <ScreenRegistry.CustomDrawer {...props} />}
  >
    {screenType === 'seller' ? (
      <Drawer.Screen name="SellerAppBottomBar">
        {() => <SellerAppBottomBar {...account} />}
      </Drawer.Screen>
    ) : (
      <Drawer.Screen name="BuyerAppBottomBar" component={BuyerAppBottomBar} />
    )}
    {fullScreenPages}
  </Drawer.Navigator>
);
