/*
 * Draws the seller's tab bar by handing a fixed list of buttons and the navigator's own props to
 * TabBar. A press comes back with the name of its tab; the handler then looks up that tab's
 * parameters for the current user and navigates there. The user comes from the store through the
 * connector, the web view keys from the parent.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { connect, type ConnectedProps } from 'react-redux';

import { onNavigate, type RouteName, type RouteParams } from '@/services/navigation';
import { signedIn } from '@/state/signedIn';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';

import { sellerTabs, type WebViewKeys } from '../../navigation/sellerTabs';
import { TabBar, type TabButton } from './TabBar';

type SellerTab = keyof ReturnType<typeof sellerTabs>;

/** The page that shows the seller web console in a tab. */
const CONSOLE = 'TabBarSellerAppWebView';

/**
 * Each set is built once, when the module loads. A missing page gives false, since undefined is
 * never among the pages passed in.
 */
const on = (...pages: RouteName[]) => {
  const names = new Set<string | undefined>(pages);
  return (page?: string) => names.has(page);
};

/**
 * Four of these accept CONSOLE, so the page alone cannot tell which tab is in front.
 */
const buttons: TabButton<SellerTab>[] = [
  {
    tab: 'HomeTab',
    label: 'Home',
    icon: ['mdi:home-outline', 20],
    activeIcon: ['mdi:home', 23],
    gap: 3,
    isActiveOn: on('SellerDashBoard'),
  },
  {
    tab: 'OrdersTab',
    label: 'Orders',
    icon: ['mdi:shopping-outline', 20],
    activeIcon: ['mdi:shopping', 23],
    gap: 3,
    isActiveOn: on('OrdersONDC', CONSOLE),
  },
  {
    tab: 'InventoryTab',
    label: 'Inventory',
    icon: ['mdi:archive-outline', 20],
    activeIcon: ['mdi:archive', 23],
    gap: 3,
    isActiveOn: on('InventoryONDC', CONSOLE),
  },
  {
    tab: 'SettlementTab',
    label: 'Settlements',
    icon: ['mdi:bank-outline', 20],
    activeIcon: ['mdi:bank', 23],
    gap: 3,
    isActiveOn: on('SettlementONDC', CONSOLE),
  },
  {
    tab: 'ProfileTab',
    label: 'Profile',
    icon: ['mdi:account-circle-outline', 23],
    activeIcon: ['mdi:account-circle', 25],
    gap: 0,
    isActiveOn: on(CONSOLE),
  },
];

const connector = connect((state: RootState) => ({ user: signedIn(state) }));

interface TabBarContainerProps extends BottomTabBarProps, ConnectedProps<typeof connector> {
  webViewKeys: WebViewKeys;
}

export const TabBarContainer = connector(function TabBarContainer(props: TabBarContainerProps) {
  const { user, webViewKeys } = props;
  const open = (tab: SellerTab) => {
    // Looked up at the press, so the parameters fit the user and keys of the latest render.
    const params: RouteParams[SellerTab] = sellerTabs(user, webViewKeys)[tab];
    // Coming after the spread, pop stays true whatever the tab's parameters hold.
    onNavigate(tab, { ...params, pop: true });
  };
  return <TabBar {...props} buttons={buttons} onPress={open} backgroundColor={Colors.primary} />;
});
