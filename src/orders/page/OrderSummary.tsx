/*
 * Gathers the facts of one order, from the shop's name to the time of payment, and hands them to
 * SummaryBlock, which draws the frame, the order number and the payment badge. The order may be
 * partial, so the lines for a transaction, a payment and a phone are left out while their data is
 * missing. Pressing the phone number only runs onCallShop.
 */
import type { ReactNode } from 'react';

import type { OrderRecord } from '@/model/records/orders';
import { formatDate } from '@/services/dates';
import { Images } from '@/ui/assets';
import { WText } from '@/ui/widgets';

import { PhoneLine } from '../parts/PhoneLine';
import { SummaryBlock } from '../parts/SummaryBlock';
import { orderNumber } from '../rules';

interface OrderSummaryProps {
  order: Partial<OrderRecord>;
  isSeller: boolean;
  onCallShop: () => void;
  /** Stands at the foot. */
  children: ReactNode;
}

/** What an order is, and how it stands with its payment. */
export function OrderSummary({ order, isSeller, onCallShop, children }: OrderSummaryProps) {
  const { orderTracking, productItemList, razorPayTransactionId, vendorId: shop } = order;
  // Taken from the tracking list and not from orderStatus, so the line stays once the order has
  // moved past its payment. The first matching entry counts.
  const payment = orderTracking?.find(({ status }) => status === 'payment-completed');
  // A missing list counts as 0. 1 reads "1 item", 3 reads "3 items".
  const count = productItemList?.length ?? 0;
  return (
    <SummaryBlock
      order={order}
      number={orderNumber(order.orderId)}
      isSeller={isSeller}
      logo={Images.LogoToviIcon}
      facts={
        <>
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
        </>
      }
    >
      {children}
    </SummaryBlock>
  );
}
