import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { AppConstants } from '@/model/constants';
import { onNavigate, type PageName, type RouteParams } from '@/services/navigation';
import { Colors } from '@/ui/assets';

import { TabBar, type TabButton } from './TabBar';

type BuyerTab = 'ShopTab' | 'ProfileTab';

const tabParams = {
  ShopTab: { screen: 'Shop', pop: true },
  ProfileTab: { screen: 'Profile', pop: true },
} satisfies { [Tab in BuyerTab]: RouteParams[Tab] };

const others: readonly string[] = ['Orders', 'SellerDashBoard'] satisfies PageName[];

/**
 * Whether a page of the shop's tab has nothing to do with the shop, as those that menus open by a name
 * of their own. An order that is confirmed there has.
 */
const isMenuPage = (page = '') => others.includes(page) || /^Drawer(?!ConfirmOffline)/.test(page);

const buttons: TabButton<BuyerTab>[] = [
  {
    tab: 'ShopTab',
    label: AppConstants.SHOP_TAB_LABEL,
    icon: ['mdi:storefront-outline', 20],
    activeIcon: ['mdi:storefront', 23],
    gap: 3,
    isActiveOn: (page) => !isMenuPage(page),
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

export const BuyerTabBarContainer = (props: BottomTabBarProps) => (
  <TabBar
    {...props}
    buttons={buttons}
    onPress={(tab) => onNavigate(tab, tabParams[tab])}
    hiddenOn="DrawerUpload"
    backgroundColor={Colors.buyerAppPrimary}
  />
);
