/*
 * Fills an OrderRow for a seller's order, with a payment badge as its sign and the amount, order
 * id and date as its facts.
 */
import type { OrderRecord } from '@/model/records/orders';
import { formatDate } from '@/services/dates';
import { WText } from '@/ui/widgets';

import { paymentBadge } from '../parts/badges';
import { OrderBadge } from '../parts/OrderBadge';
import { OrderRow } from './OrderRow';

interface SellerOrderProps {
  order: OrderRecord;
  /** The viewer waits for its payment. */
  isSeller: boolean;
  name: string | undefined;
  onPress: () => void;
}

/** An order that a seller made, in a call or as a link. */
export function SellerOrder({ order, isSeller, name, onPress }: SellerOrderProps) {
  // An order without a payment mode counts as "ToviPayment", so isPaidToShop is false for it; a
  // mode such as "self" makes it true.
  const { orderPaymentMode = 'ToviPayment' } = order;
  const isPaidToShop = orderPaymentMode !== 'ToviPayment';
  // The amount is compared with undefined instead of tested for truth, so an amount of 0 still
  // shows as ₹0.
  return (
    <OrderRow
      sign={<OrderBadge {...paymentBadge(order, { isPaidToShop, isSeller })} />}
      name={name}
      onPress={onPress}
    >
      {order.orderAmount !== undefined && <WText type="body">Amount : ₹{order.orderAmount}</WText>}
      <WText type="body">Order Id : {order.orderId}</WText>
      <WText type="note">Ordered on {formatDate(order.createdAt, 'MMM, DD, YYYY')}</WText>
    </OrderRow>
  );
}
