/*
 * Draws one order in a list, worded for whoever looks at it. A seller sees the buyer's name and
 * how the order is paid, a buyer sees the shop's name and the courier charges. Both see the order
 * id, the date and, if `deliveryBadge` gives one, a badge.
 */
import { StyleSheet } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { formatDate } from '@/services/dates';
import { Colors } from '@/ui/assets';
import { WRow, WText } from '@/ui/widgets';

import { OrderBadge } from '../parts/OrderBadge';
import { isCashOnDelivery } from '../rules';
import { isPaid } from '../vocabulary';
import { deliveryBadge } from './deliveryBadge';
import { OrderRow } from './OrderRow';

interface BuyerOrderProps {
  order: OrderRecord;
  /** The viewer is the shop that the order went to. */
  isSeller: boolean;
  onPress: () => void;
}

/** A pick-up or catalogue order, which its buyer made. */
export function BuyerOrder({ order, isSeller, onPress }: BuyerOrderProps) {
  const badge = deliveryBadge(order, isSeller);
  const isCash = isCashOnDelivery(order);
  // Cash on delivery wins over the paid state, so such an order is never called paid. An order
  // that is neither cash nor paid shows the seller no line about the amount, and shows the buyer
  // the charges without the word 'paid'.
  const hasPaid = !isCash && isPaid(order);
  return (
    <OrderRow
      sign={badge && <OrderBadge {...badge} />}
      name={isSeller ? order.buyerName : order.vendorId?.storeName}
      onPress={onPress}
    >
      {!isSeller && (
        <WText type="body">
          Courier charges {hasPaid && 'paid '}: ₹ {order.shippingAmount ?? 0}
        </WText>
      )}
      <WText type="body">Order Id : {order.orderId}</WText>
      {isSeller && (isCash || hasPaid) && (
        <WText type="body">Amount : {isCash ? 'Cash on Delivery' : 'Paid By Customer'}</WText>
      )}
      <WRow spaceBetween>
        <WText type="note">Date: {formatDate(order.createdAt, 'MMM, DD\u00a0 h:mm a')}</WText>
        <WText type="tag" color={Colors.primary} style={styles.link}>
          details
        </WText>
      </WRow>
    </OrderRow>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
