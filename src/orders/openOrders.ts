import { CommonActions } from '@react-navigation/native';

import type { RouteParams, ScreenProps } from '@/services/navigation';
import { isAtWork, startOfWork, type Route } from '@/services/navigation/work';

/** The lists of who buys, and of a shop. */
export const buyersLists = { fromScreen: 'CustomerView', customerOrders: true } as const;
export const shopsLists = { fromScreen: 'SellerZone', customerOrders: false } as const;

/** What shops made for the buyer. */
export const ordersFromShops = { ...buyersLists, tabIndex: 0 } as const;

/** What the buyer asked for himself. */
export const ordersOfBuyer = { ...buyersLists, tabIndex: 1 } as const;

export interface OpenOrders extends NonNullable<RouteParams['DrawerOrders']> {
  /** The `_id` of a buyer's order whose page opens on the list. */
  orderId?: string;
}

/** The pages without those of the order that was placed on the last one, wherever they are. */
function withoutOrder(routes: readonly Route[]): readonly Route[] {
  const orderOf = (index: number) => {
    const { key, name, params } = routes[startOfWork(routes, index)]!;
    return (params as { id?: string } | undefined)?.id ? JSON.stringify([name, params]) : key;
  };
  const placed = orderOf(routes.length - 1);
  return routes.filter((_, index) => !index || orderOf(index) !== placed);
}

/** An open list is taken along, unless somebody is at work on a page above it. */
function withoutList(routes: readonly Route[]): readonly Route[] {
  const list = routes.findIndex(({ name }) => name === 'DrawerOrders' || name === 'Orders');
  return list > 0 && !routes.slice(list).some(isAtWork) ? routes.slice(0, list) : routes;
}

/** Opens the list of orders in place of every page on which the placed order could be paid again. */
export function openOrders(
  navigation: Pick<ScreenProps<'PaymentMethod'>['navigation'], 'dispatch'>,
  { orderId, tabIndex, ...origin }: OpenOrders,
): void {
  navigation.dispatch(({ key, routes }) => {
    const shown: Pick<Route, 'name' | 'params'>[] = [
      ...withoutList(withoutOrder(routes)),
      { name: 'DrawerOrders', params: { ...origin, tabIndex } },
      ...(orderId ? [{ name: 'UserPickUpOrderDetails', params: { ...origin, orderId } }] : []),
    ];
    return { ...CommonActions.reset({ index: shown.length - 1, routes: shown }), target: key };
  });
}
