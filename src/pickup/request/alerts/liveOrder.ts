import type { OrderRecord } from '@/model/records/orders';
import { buyersLists } from '@/orders/openOrders';
import { isMadeByBuyer, isMadeBySeller } from '@/orders/rules';
import { onNavigate } from '@/services/navigation';

/** Shows the order for which no other can be made yet, above the list that holds it. */
export function openLiveOrder(order: Partial<OrderRecord>): void {
  const { _id: id = '', orderStatus } = order;
  if (isMadeByBuyer(order)) {
    onNavigate('DrawerOrders', { ...buyersLists, tabIndex: 1 });
    onNavigate('UserPickUpOrderDetails', { ...buyersLists, orderId: id });
  } else if (isMadeBySeller(order)) {
    onNavigate('DrawerOrders', { ...buyersLists, tabIndex: 0 });
    if (orderStatus === 'order-place') onNavigate('DeepLinkOrderDetail', { id, isBack: true });
    else onNavigate('OrderPayment', { ...buyersLists, id, store_orders: true });
  }
}
