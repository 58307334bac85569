/*
 * Decides what each seller tab opens with: a page of the web console or a native screen. The
 * settings choose for orders, inventory and settlements, while the profile depends on whether the
 * user skipped signing up.
 */
import type { LoginRecord } from '@/model/records/accounts';
import type { ServerSettings } from '@/model/records/settings';
import type { RouteParams } from '@/services/navigation';
import { consoleAddress } from '@/services/links/sellerConsole';
import { hasSkippedSignUp } from '@/state/signedIn';

export type WebViewKeys = NonNullable<ServerSettings['showOndcWebView']>;

type SellerTab = 'HomeTab' | 'OrdersTab' | 'InventoryTab' | 'SettlementTab' | 'ProfileTab';

/** What each of the seller's tabs opens with. */
export function sellerTabs(user: LoginRecord, webViewKeys: WebViewKeys) {
  // Console tabs share one screen and differ only in address and title. Within this function the
  // name hides the global `console`.
  const console = (path: string, headerTitle: string) => ({
    screen: 'TabBarSellerAppWebView' as const,
    WebUrl: consoleAddress(user, path),
    headerTitle,
  });
  // With `showOndcOrderWebView` set, the orders tab opens "/orders" in the console; otherwise it
  // opens `OrdersONDC` at index 0.
  return {
    HomeTab: { screen: 'SellerDashBoard' },
    OrdersTab: webViewKeys.showOndcOrderWebView
      ? console('/orders', 'ONDC ORDERS')
      : { screen: 'OrdersONDC', activeTabIndex: 0 },
    InventoryTab: webViewKeys.showOndcInventoryWebView
      ? console('/inventory', 'INVENTORY')
      : { screen: 'InventoryONDC' },
    SettlementTab: webViewKeys.showOndcSettlementWebView
      ? console('/ondc-settlement', 'ONDC SETTLEMENTS')
      : { screen: 'SettlementONDC' },
    ProfileTab: hasSkippedSignUp(user)
      ? { screen: 'SellerStoreInfoProfile', isBack: true, screenType: 'sellerDrawer' }
      : console('/shopdetails', 'PROFILE'),
  } satisfies { [Tab in SellerTab]: RouteParams[Tab] };
}
