/*
 * Heads the order page with the product, its price, the order date and a badge, and below them the
 * time left to pay. The caller owns count, which has three meanings: undefined shows no pay
 * window, a positive number runs a countdown, and 0 shows the window without a time. When the
 * countdown ends, onEnd lets the caller move count to 0; cancelling is offered in both forms of
 * the window.
 */
import { StyleSheet } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { PayWindow } from '@/orders/parts/PayWindow';
import { OrderBadge } from '@/orders/parts/OrderBadge';
import { rewardBadge } from '@/orders/parts/badges';
import { formatDate, formatSeconds } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { Countdown, WRow, WText, WView } from '@/ui/widgets';

import { RewardPrice } from '../parts/RewardPrice';

interface OrderDetailHeaderProps {
  rewardDetails: OrderRecord;
  /** Seconds that were left to pay when the countdown began; 0 once it has ended. */
  count: number | undefined;
  /**
   * Expected to lead to a count of 0, which replaces the countdown by the window without a time.
   */
  onEnd: () => void;
  onCancelOrder: () => void;
}

/** A product's order, how it stands, and how long it can be paid. */
export function OrderDetailHeader(props: OrderDetailHeaderProps) {
  // count also serves as the key of Countdown. A reread that changes it from 1200 to 900 mounts a
  // new countdown starting at 900, while an unchanged count lets the running one go on. The double
  // negation keeps a bare 0 from being rendered as a child.
  const { rewardDetails: order, count, onEnd, onCancelOrder } = props;
  return (
    <WView style={styles.band}>
      <WRow dial={4} style={styles.order}>
        <WView flex style={styles.facts}>
          <WText type="heading" lines={0}>
            {order.productDetails?.name}
          </WText>
          <RewardPrice product={order.productDetails ?? {}} />
          <WText type="note">{formatDate(order.createdAt, 'DD MMM YYYY h:mm A')}</WText>
          {order.orderStatus === 'payment-completed' && (
            <WText type="note" lines={0}>
              Transaction Id : {order.razorPayTransactionId}
            </WText>
          )}
        </WView>
        <OrderBadge {...rewardBadge(order)} icon={Images.WhiteGiftBigIcon} />
      </WRow>
      {!!count && (
        <Countdown key={count} seconds={count} onEnd={onEnd}>
          {(secondsLeft) => (
            <PayWindow time={formatSeconds(secondsLeft)} onCancel={onCancelOrder} />
          )}
        </Countdown>
      )}
      {count === 0 && <PayWindow onCancel={onCancelOrder} />}
    </WView>
  );
}

const styles = StyleSheet.create({
  band: {
    gap: Utils.scaleSize(12),
    padding: Utils.scaleSize(14),
    borderRadius: Utils.scaleSize(12),
    backgroundColor: Colors.lightPurple,
  },
  order: { gap: Utils.scaleSize(10) },
  facts: { gap: Utils.scaleSize(4) },
});
