import type { OrderRecord } from '@/model/records/orders';
import type { Destination } from '@/services/navigation';

import { ordersFromShops, ordersOfBuyer } from './openOrders';
import { isMadeByBuyer, isSameAccount } from './rules';

/** An order's own page, as an account sees it. */
export function pageOf(order: OrderRecord, viewer: string | undefined): Destination {
  const { _id, rewardType, userId } = order;
  if (rewardType === 'coupon') return ['CouponDetails', { orderDetails: order, from: 'orders' }];
  if (rewardType) return ['RewardOrderDetails', { productDetails: order }];
  const isBuyer = isSameAccount(userId?._id, viewer);
  if (isMadeByBuyer(order)) {
    const { fromScreen, customerOrders } = ordersOfBuyer;
    const origin = isBuyer ? { fromScreen, customerOrders } : { fromScreen: 'SellerZone' };
    return ['UserPickUpOrderDetails', { orderId: _id, ...origin }];
  }
  if (!isBuyer) return ['OrderPayment', { id: _id, fromScreen: 'SellerZone' }];
  const { fromScreen, customerOrders } = ordersFromShops;
  return ['OrderPayment', { id: _id, store_orders: true, fromScreen, customerOrders }];
}
