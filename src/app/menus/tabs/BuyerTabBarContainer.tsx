import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { AppConstants } from '@/model/constants';
import { onNavigate, type RouteName, type RouteParams } from '@/services/navigation';
import { Colors } from '@/ui/assets';

import { pagesWithoutBar } from './pagesWithoutBar';
import { TabBar, type TabButton } from './TabBar';

type BuyerTab = 'ShopTab' | 'ProfileTab';

const tabParams = {
  ShopTab: { screen: 'Shop', pop: true },
  ProfileTab: { screen: 'Profile', pop: true },
} satisfies { [Tab in BuyerTab]: RouteParams[Tab] };

/** Pages of the shop's tab that have nothing to do with the shop. */
const menuPages: readonly RouteName[] = [
  'Orders',
  'DrawerOrders',
  'DrawerUserProfile',
  'DrawerFavoriteSeller',
  'DrawerMyVideos',
  'DrawerMyAddress',
  'DrawerBecomeVendor',
  'DrawerCallHistory',
  'DrawerSellerZone',
  'DrawerHelpDesk',
  'DrawerToviBuddy',
  'DrawerBecomeBuddy',
  'DrawerUpload',
  'DrawerSellerDetails',
  'DrawerEventList',
  'DrawerServiceType',
  'DrawerCallLogs',
  'DrawerCreateEvent',
  'DrawerBankDetails',
  'DrawerContactUs',
  'DrawerReferEarn',
  'DrawerBuddyRewards',
  'SellerDashBoard',
];
const menuPageNames = new Set<string | undefined>(menuPages);

const buttons: TabButton<BuyerTab>[] = [
  {
    tab: 'ShopTab',
    label: AppConstants.SHOP_TAB_LABEL,
    icon: ['mdi:storefront-outline', 20],
    activeIcon: ['mdi:storefront', 23],
    gap: 3,
    isActiveOn: (page) => !menuPageNames.has(page),
  },
  {
    tab: 'ProfileTab',
    label: 'PROFILE',
    icon: ['mdi:account-outline', 18],
    activeIcon: ['mdi:account', 23],
    gap: 3,
    isActiveOn: () => true,
  },
];

const withoutBar = new Set<string>([...pagesWithoutBar, 'DrawerUpload']);

export const BuyerTabBarContainer = (props: BottomTabBarProps) => (
  <TabBar
    {...props}
    buttons={buttons}
    onPress={(tab) => onNavigate(tab, tabParams[tab])}
    pagesWithoutBar={withoutBar}
    backgroundColor={Colors.buyerAppPrimary}
  />
);
