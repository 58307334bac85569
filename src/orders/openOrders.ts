import { CommonActions } from '@react-navigation/native';

import type { PageName, RouteParams, ScreenProps } from '@/services/navigation';

/** Where an order is made, addressed and paid. */
const pagesOfOrder = new Set<string>([
  'AddressDetailsConfirm',
  'AddressMapView',
  'ChangeAddress',
  'ConfirmOfflineOrderDetail',
  'ConfirmOfflineOrderDetailAddress',
  'CreateOrder',
  'DeepLinkOrderDetail',
  'DeepLinkOrderPayment',
  'DrawerConfirmOfflineOrderDetail',
  'DrawerConfirmOfflineOrderDetailAddress',
  'DrawerCreateOrder',
  'DrawerOrders',
  'Orders',
  'PaymentMethod',
  'SearchAddress',
  'SellerCataloguesCartDetails',
  'SellerCataloguesCheckout',
  'UserPickUpOrder',
] satisfies PageName[]);

/** What shops made for the buyer, in his list of orders. */
export const ordersFromShops = {
  fromScreen: 'CustomerView',
  customerOrders: true,
  tabIndex: 0,
} as const;

export interface OpenOrders extends NonNullable<RouteParams['DrawerOrders']> {
  /** How many pages go at least. */
  leaving: number;
  /** The `_id` of a buyer's order whose page opens on the list. */
  orderId?: string;
}

/** Opens the list of orders in place of every page on which a placed order could be paid again. */
export function openOrders(
  navigation: Pick<ScreenProps<'PaymentMethod'>['navigation'], 'dispatch'>,
  { leaving, orderId, tabIndex, ...origin }: OpenOrders,
): void {
  navigation.dispatch(({ key, routes }) => {
    const first = routes.findIndex(({ name }) => pagesOfOrder.has(name));
    const staying = Math.min(routes.length - leaving, first < 0 ? Infinity : first);
    const shown: { name: string; key?: string; params?: object }[] = [
      ...routes.slice(0, Math.max(staying, 1)),
      { name: 'DrawerOrders', params: { ...origin, tabIndex } },
      ...(orderId ? [{ name: 'UserPickUpOrderDetails', params: { ...origin, orderId } }] : []),
    ];
    return { ...CommonActions.reset({ index: shown.length - 1, routes: shown }), target: key };
  });
}
