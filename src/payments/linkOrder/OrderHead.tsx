import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import type { OrderRecord } from '@/state/records/orders';
import { Colors } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { paymentBadge } from '../badges';
import { OrderBadge } from '../OrderBadge';
import { isPaidThroughTovi } from './linkOrderRules';

interface OrderHeadProps {
  order: Partial<OrderRecord>;
  /** Stands under the facts. */
  children?: ReactNode;
}

/** Which order it is, and how it stands with its payment. */
export const OrderHead = ({ order, children }: OrderHeadProps) => (
  <WView style={styles.block}>
    <WText type="heading">Order Id : {order.orderId?.split('_')[1]}</WText>
    <WRow dial={4} spaceBetween style={styles.summary}>
      <WView flex style={styles.facts}>
        <WText type="name" lines={2}>
          {order.userId?.name}
        </WText>
        <WText type="body">{order.orderQuantity || ''} items</WText>
        <WText type="note">{formatDate(order.createdAt, 'DD MMM YYYY, h:mm A')}</WText>
      </WView>
      <OrderBadge
        {...paymentBadge(order, { isPaidToShop: !isPaidThroughTovi(order), isSeller: false })}
      />
    </WRow>
    {children}
  </WView>
);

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
