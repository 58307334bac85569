import { pick } from 'es-toolkit/object/pick';
import { createContext, use, useState, type ComponentType } from 'react';

import type { PageName } from '@/services/navigation';
import { keyboardAwareFunc } from '@/ui/pages/keyboardAwareFunc';

import { PreLoginScreens, ScreenRegistry } from './ScreenRegistry';

/** The pages whose screen has another name, apart from the prefix of the side menus' copies. */
const screenNames = {
  DrawerFavoriteSeller: 'FavouriteSellerScreen',
  DrawerUserProfile: 'Profile',
  Home: 'HomeTwo',
  Onboard: 'OnboardingPager',
  SellerStoreInfoProfile: 'SellerLoginProfile',
  Shop: 'Shopping',
  TabBarSellerAppWebView: 'SellerAppWebView',
  UserPickUpOrder: 'UserPickedUpOrder',
} as const satisfies { [Page in PageName]?: string };

type ScreenOf<Page> = Page extends keyof typeof screenNames
  ? (typeof screenNames)[Page]
  : Page extends `Drawer${infer Name}`
    ? Name
    : Page;

type ScreenName = ScreenOf<PageName>;

const screens: Record<ScreenName, ComponentType<object>> = {
  ...ScreenRegistry,
  ...PreLoginScreens,
};

/** Forms that scroll clear of the on-screen keyboard. */
const keyboardAware = new Set<ScreenName>(['SigninScreen', 'VerifyOtpScreen']);

/** The parameters that name the one record, or the account's side, which a page shows. */
const recordParams: { [Screen in ScreenName]?: string | string[] } = {
  CouponDetails: ['orderDetails', 'productDetails'],
  CouponOrder: ['product_id', 'productDetails'],
  Orders: 'fromScreen',
  RewardOrderDetails: 'productDetails',
  SellerLoginProfile: 'screenType',
};

interface Handles {
  navigation: unknown;
  route: { params?: object };
}

/** The record can be named by its id, or come whole. */
function recordOf(params: object = {}, names: string[]): string | undefined {
  const values = Object.values(pick(params as Record<string, string | { _id?: string }>, names));
  const records = values.map((value) => (typeof value === 'object' ? value._id : value));
  return records.find((record) => record !== undefined);
}

/** Starts the screen anew when the page, open as it is, is asked to show another record. */
function showingOneRecord(Screen: ComponentType<object>, names: string[]) {
  return function RecordPage(props: Handles) {
    const asked = recordOf(props.route.params, names);
    const [shown, setShown] = useState(asked);
    if (asked !== undefined && asked !== shown) setShown(asked);
    return <Screen key={shown} {...props} />;
  };
}

/** The handles of the seller's tab that holds a stack. */
export const TabHandles = createContext<Handles | undefined>(undefined);

/** Shows what the tab was opened with: pressing the tab again brings new parameters there. */
const withTabHandles = (Screen: ComponentType<object>) =>
  function TabPage(props: Handles) {
    return <Screen {...(use(TabHandles) ?? props)} />;
  };

const tabPages = new Set<PageName>([
  'OrdersONDC',
  'SellerStoreInfoProfile',
  'TabBarSellerAppWebView',
]);

/** The component that a page shows. */
export function pageOf(page: PageName): ComponentType<object> {
  const name = (
    page in screenNames
      ? screenNames[page as keyof typeof screenNames]
      : page.replace(/^Drawer/, '')
  ) as ScreenName;
  let Screen = keyboardAware.has(name) ? keyboardAwareFunc(screens[name]) : screens[name];
  const names = recordParams[name];
  if (names) Screen = showingOneRecord(Screen, [names].flat()) as typeof Screen;
  return tabPages.has(page) ? (withTabHandles(Screen) as typeof Screen) : Screen;
}
