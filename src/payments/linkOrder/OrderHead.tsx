/*
 * Sums up an order by link in one block, with room for whatever its page adds as children.
 */
import type { ReactNode } from 'react';

import type { OrderRecord } from '@/model/records/orders';
import { SummaryBlock } from '@/orders/parts/SummaryBlock';
import { formatDate } from '@/services/dates';
import { WText } from '@/ui/widgets';

interface OrderHeadProps {
  order: Partial<OrderRecord>;
  children?: ReactNode;
}

/**
 * An `orderId` of "tovi_100007" gives the number 100007; without an underscore there is none. A
 * quantity of 0 is left blank.
 */
export const OrderHead = ({ order, children }: OrderHeadProps) => (
  <SummaryBlock
    order={order}
    number={order.orderId?.split('_')[1]}
    facts={
      <>
        <WText type="name" lines={2}>
          {order.userId?.name}
        </WText>
        <WText type="body">{order.orderQuantity || ''} items</WText>
        <WText type="note">{formatDate(order.createdAt, 'DD MMM YYYY, h:mm A')}</WText>
      </>
    }
  >
    {children}
  </SummaryBlock>
);
