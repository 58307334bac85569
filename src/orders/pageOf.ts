import type { OrderRecord } from '@/model/records/orders';
import type { Destination } from '@/services/navigation';

import { buyersLists, shopsLists } from './openOrders';
import { isMadeByBuyer, isSameAccount } from './rules';

/** The lists that an account has an order in: sellers buy, too. */
export const listsOf = ({ userId }: Partial<OrderRecord>, viewer: string | undefined) =>
  isSameAccount(userId?._id, viewer) ? buyersLists : shopsLists;

/** Whether its buyer made an order: a pick-up, one from a catalogue, or a reward. */
export const isOfBuyer = (order: Partial<OrderRecord>) =>
  Boolean(order.rewardType) || isMadeByBuyer(order);

/** An order's own page, as an account sees it. */
export function pageOf(order: OrderRecord, viewer: string | undefined): Destination {
  const { _id, rewardType } = order;
  if (rewardType === 'coupon') return ['CouponDetails', { orderDetails: order, from: 'orders' }];
  if (rewardType) return ['RewardOrderDetails', { productDetails: order }];
  const lists = listsOf(order, viewer);
  if (isMadeByBuyer(order)) return ['UserPickUpOrderDetails', { orderId: _id, ...lists }];
  return ['OrderPayment', { id: _id, store_orders: lists.customerOrders, ...lists }];
}
