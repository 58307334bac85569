import type { OrderRecord } from '@/model/records/orders';
import { isMadeByBuyer, isMadeBySeller } from '@/orders/rules';
import { onNavigate } from '@/services/navigation';

const asBuyer = { fromScreen: 'CustomerView', customerOrders: true };

/** Shows the order for which no other can be made yet, above the list that holds it. */
export function openLiveOrder(order: Partial<OrderRecord>): void {
  const { _id: id = '', orderStatus } = order;
  if (isMadeByBuyer(order)) {
    onNavigate('DrawerOrders', { ...asBuyer, tabIndex: 1 });
    onNavigate('UserPickUpOrderDetails', { ...asBuyer, orderId: id });
  } else if (isMadeBySeller(order)) {
    onNavigate('DrawerOrders', { ...asBuyer, tabIndex: 0 });
    if (orderStatus === 'order-place') onNavigate('DeepLinkOrderDetail', { id, isBack: true });
    else onNavigate('OrderPayment', { ...asBuyer, id, store_orders: true });
  }
}
