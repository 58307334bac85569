/*
 * Builds the seller's menu as plain data from the login record and the web view keys. Tab
 * destinations come from the same helper that the navigation uses, while other rows open a page of
 * the seller console or a screen of their own. The wizard's destination and the action that
 * prepares it are exported too, because the account card opens the wizard in the same way; the
 * action has to be dispatched before the navigation.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { Destination } from '@/services/navigation';
import { consoleAddress } from '@/services/links/sellerConsole';
import { hasSkippedSignUp } from '@/state/signedIn';
import { updateSellerProfileLoginUIConstraints } from '@/state/slices';
import { Images, Strings } from '@/ui/assets';

import { sellerTabs, type WebViewKeys } from '../../navigation/sellerTabs';
import type { MenuEntry } from './MenuEntries';

/** Tells the sign-up wizard that it can go back to a signed-in account's screens. */
export const announceWizard = () =>
  updateSellerProfileLoginUIConstraints({
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_SHOW_BACK]: true,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_FROM_BECOME_VENDOR]: false,
  });

export const wizard: Destination = [
  'SellerLoginProfile',
  { isBack: true, screenType: 'sellerDrawer' },
];

/** What a seller's menu offers, from top to bottom. */
export function sellerMenu(user: LoginRecord, webViewKeys: WebViewKeys): MenuEntry[] {
  // The web view keys take effect here: with showOndcOrderWebView set, the OrdersTab parameters
  // point to a web view instead of the ONDC orders screen.
  const tabs = sellerTabs(user, webViewKeys);
  const isSemivendor = user.role === 'semivendor';
  // For the path "/return" and the shop "Silk & Co" this opens the console's return page under the
  // header "SILK & CO". A record without a shop name gets an empty header.
  const consolePage = (path: string): Destination => [
    'SellerAppWebView',
    { WebUrl: consoleAddress(user, path), headerTitle: (user.storeName ?? '').toUpperCase() },
  ];

  // The action comes along with the destination, so the list sets the wizard's flags before it
  // navigates.
  const registration: MenuEntry = {
    title: Strings.complete_registration_form,
    icon: Images.CompleteRegistration,
    run: announceWizard,
    to: wizard,
  };
  const helpDesk: MenuEntry = {
    title: Strings.helpDeskHeader,
    icon: Images.HelpIcon,
    to: ['DrawerHelpDesk'],
  };
  // A record without an id passes an empty string, which keeps the parameter a string.
  const accountSettings: MenuEntry = {
    title: 'ACCOUNT SETTINGS',
    icon: Images.DrawerProfileIcon,
    to: ['DrawerSellerDetails', { fromSellerZone: true, vendorId: user._id ?? '' }],
  };

  // The array order is the order on screen, and the titles must stay unique because the list uses
  // them as keys. Registration appears only for a semivendor who skipped the sign-up, and a
  // semivendor also finds account settings above the help desk rather than below it.
  return [
    {
      title: 'DASHBOARD',
      icon: Images.SellerDrawerDashboardIcon,
      to: ['HomeTab', tabs.HomeTab],
    },
    ...(isSemivendor && hasSkippedSignUp(user) ? [registration] : []),
    {
      title: Strings.create_order,
      icon: Images.SellerDrawerCreateNewOrderIcon,
      to: ['DrawerCreateOrder'],
    },
    {
      title: 'TOVI ORDERS',
      icon: Images.SellerZoneReceivedOrders,
      to: ['DrawerOrders', { fromScreen: 'SellerZone', customerOrders: false, tabIndex: 0 }],
    },
    {
      title: 'INVENTORY',
      icon: Images.DrawerInventoryIcon,
      to: ['InventoryTab', tabs.InventoryTab],
    },
    {
      title: 'ADD NEW PRODUCTS',
      icon: Images.AddCatalogIcon,
      to: ['AddCatalogONDC', { from: 'sellerDrawer' }],
    },
    { title: 'ONDC ORDERS', icon: Images.DrawerOrdersIcon, to: ['OrdersTab', tabs.OrdersTab] },
    { title: 'ONDC RETURN', icon: Images.DrawerReturnIcon, to: consolePage('/return') },
    {
      title: 'ONDC SETTLEMENT',
      icon: Images.DrawerSettlmentIcon,
      to: ['SettlementTab', tabs.SettlementTab],
    },
    { title: 'WEBSITE ORDERS', icon: Images.DrawerOrdersIcon, to: consolePage('/tovi-orders') },
    {
      title: 'WEBSITE SETTLEMENT',
      icon: Images.DrawerSettlmentIcon,
      to: consolePage('/website-settlement'),
    },
    { title: 'WALLET', icon: Images.SellerDrawerwalletIcon, to: ['RuduRaduzu'] },
    { title: 'FAQ & SUPPORT', icon: Images.SupportSectionIcon, to: consolePage('/support') },
    ...(isSemivendor ? [accountSettings, helpDesk] : [helpDesk, accountSettings]),
  ];
}
