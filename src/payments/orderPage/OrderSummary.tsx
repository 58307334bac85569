/*
 * Draws the head of an order's page: its number, shop, item count, dates and payment badge, with
 * the caller's own content at the foot. Each optional fact is left out when the order lacks it, so
 * a partly loaded order can be drawn too. The viewer's role matters only for the badge, whose look
 * is decided by paymentBadge from the order and from whether the shop was paid directly.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { PhoneLine } from '@/orders/page/PhoneLine';
import { orderNumber } from '@/orders/rules';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import type { OrderRecord } from '@/state/records/orders';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { paymentBadge } from '../badges';
import { OrderBadge } from '../OrderBadge';
import { isPaidToShop } from './orderRules';

/**
 * Every field of the order may be missing, which is why the reads below use optional access.
 */
interface OrderSummaryProps {
  order: Partial<OrderRecord>;
  isSeller: boolean;
  onCallShop: () => void;
  /** Stands at the foot. */
  children: ReactNode;
}

/** What an order is, and how it stands with its payment. */
export function OrderSummary({ order, isSeller, onCallShop, children }: OrderSummaryProps) {
  // The field vendorId holds the shop's record here, with name and phone, and not a bare id; hence
  // the other local name.
  const { orderTracking, productItemList, razorPayTransactionId, vendorId: shop } = order;
  // The time of payment is that of the first matching entry in the tracking list. Without a list
  // or a match the "Paid at" line does not appear.
  const payment = orderTracking?.find(({ status }) => status === 'payment-completed');
  // This counts the entries of the product list and not their quantities: one entry gives "1
  // item", two give "2 items".
  const count = productItemList?.length ?? 0;
  return (
    <WView style={styles.block}>
      <WRow dial={4} spaceBetween>
        <WText type="heading">Order Id : {orderNumber(order.orderId)}</WText>
        {Images.LogoToviIcon}
      </WRow>
      <WRow dial={4} style={styles.summary}>
        <WView flex style={styles.facts}>
          <WText type="name" lines={2}>
            {shop?.storeName}
          </WText>
          <WText type="body">{`${count} item${count > 1 ? 's' : ''}`}</WText>
          <WText type="body">{formatDate(order.createdAt, 'DD MMM YYYY, hh:mm A')}</WText>
          {!!razorPayTransactionId && (
            <WText type="note" lines={2}>
              Transaction Id : {razorPayTransactionId}
            </WText>
          )}
          {payment && (
            <WText type="note">
              Paid at : {formatDate(payment.createdAt, 'DD MMM YY, hh:mm A')}
            </WText>
          )}
          {!!shop?.phone && (
            <PhoneLine label="Mobile Number:" phone={shop.phone} onPress={onCallShop} />
          )}
        </WView>
        <OrderBadge {...paymentBadge(order, { isPaidToShop: isPaidToShop(order), isSeller })} />
      </WRow>
      {children}
    </WView>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: Utils.scaleSize(8),
    padding: Utils.scaleSize(12),
    borderRadius: 12,
    backgroundColor: Colors.lightPurple,
  },
  summary: { gap: Utils.scaleSize(10) },
  facts: { gap: Utils.scaleSize(2) },
});
