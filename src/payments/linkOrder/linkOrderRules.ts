import type { StoreAddress } from '@/model/records/locations';
import type { Amount } from '@/model/records/money';
import type { DeliveryEstimate, OrderRecord } from '@/model/records/orders';
import { isPaidToShop, windowSince } from '@/orders/page/orderRules';
import {
  aboveWalletShare,
  courierPayment,
  goodsAmount,
  hasAddressOfSeller,
  rupees,
} from '@/orders/rules';

type Order = Partial<OrderRecord>;

/** "₹ 710.00" */
export const amountText = (amount: Amount | undefined) => `₹ ${rupees(amount).toFixed(2)}`;

/** Seconds in which the buyer can still confirm; none for an order without a limit. */
export function secondsLeft({ createdAt, orderExpiresTime, orderStatus }: Order) {
  if (orderStatus === 'order-expired') return 0;
  return orderExpiresTime ? Math.floor(windowSince(createdAt, orderExpiresTime * 60)) : undefined;
}

export function shopAddress({ address1, city, state, country, pincode }: StoreAddress = {}) {
  const place = [address1, city, state, country].filter(Boolean).join(', ');
  return [place, pincode].filter(Boolean).join('- ');
}

/** What an order costs its buyer, in rupees. He pays the courier only beyond what the shop does. */
export function costs(order: Order, estimate: DeliveryEstimate | undefined) {
  const goods = rupees(order.orderAmount);
  const isForCourierAlone = isPaidToShop(order);
  const courierShare = isForCourierAlone ? courierPayment : aboveWalletShare;
  const shipping = hasAddressOfSeller(order) ? 0 : courierShare(estimate?.price);
  const payable = goodsAmount([{ price: goods }, { price: shipping }]);
  return { shipping, payable, dueNow: isForCourierAlone ? shipping : payable };
}
