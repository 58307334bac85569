/*
 * Draws one order of the list: its number, customer, price and status, and the actions that its
 * delivery mode allows. The card holds no state; each press hands the order to a handler from the
 * parent. DeliveryLink picks at most one link from the mode and the courier's steps, while
 * FulfilmentControl decides by itself whether to show anything.
 */
import { upperFirst } from 'es-toolkit/string/upperFirst';
import { memo } from 'react';
import { StyleSheet, type ColorValue } from 'react-native';

import type { ONDCFulfilmentCode, ONDCSellerOrder } from '@/model/records/ondcOrders';
import { dialPhoneCall } from '@/services/contact';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { FIELD_HEIGHT } from '@/ui/forms';
import { WButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { hasCourierStep } from '../orderRules';
import { FulfilmentControl } from './FulfilmentControl';

/**
 * The card is memoized on a shallow comparison, so these should keep their identity between
 * renders. The orders page passes arrow fields made once per instance; inline functions there
 * would draw every card anew each time.
 */
interface OrderHandlers {
  onPressViewOrder: (order: ONDCSellerOrder) => void;
  onValueChange: (order: ONDCSellerOrder, code: ONDCFulfilmentCode) => void;
  onPressUploadImage: (order: ONDCSellerOrder) => void;
  onPressCourierInfo: (order: ONDCSellerOrder) => void;
}

/**
 * Keys must match the status to the letter: 'In-progress' is yellow while 'In Progress' is blue. A
 * status that is not listed falls back to appleBlack.
 */
const statusColors: Record<string, ColorValue> = {
  Cancelled: Colors.red,
  Created: Colors.yellowText,
  'In-progress': Colors.yellowText,
  Accepted: Colors.green,
  Completed: Colors.darkGreen,
  'In Progress': Colors.blue,
};

interface LinkProps {
  label: string;
  onPress: () => void;
}

const Link = ({ label, onPress }: LinkProps) => (
  <WTouchable accessibilityRole="link" onPress={onPress} style={styles.link}>
    <WText type="tag" lines={2} color={Colors.primary} style={styles.underlined}>
      {label}
    </WText>
  </WTouchable>
);

/**
 * Receives all the handlers from the card's spread but uses two of them.
 */
function DeliveryLink({
  order,
  onPressUploadImage,
  onPressCourierInfo,
}: OrderHandlers & { order: ONDCSellerOrder }) {
  const { orderDeliveryMode: mode, ondcOrderStatus } = order;
  const isPickedUp = hasCourierStep(order, 'parcel_picked_up');
  // A seller who delivers himself can add the proof once the parcel is picked up, unless the order
  // is cancelled. A cancelled SelfDelivery order fails the next test as well and gets no link at
  // all.
  if (mode === 'SelfDelivery' && isPickedUp && ondcOrderStatus !== 'Cancelled') {
    return <Link label="Delivery Confirmation Proof" onPress={() => onPressUploadImage(order)} />;
  }
  // The network's courier can be looked up from the start, the app's own only after the pick-up. A
  // ToviDelivery order without that step therefore shows nothing here.
  if (mode === 'OnNetworkDelivery' || (mode === 'ToviDelivery' && isPickedUp)) {
    return <Link label="Courier Info" onPress={() => onPressCourierInfo(order)} />;
  }
  return null;
}

/** An order in the list, with what the seller can do about it. */
export const OrderCard = memo(function OrderCard({
  order,
  ...handlers
}: OrderHandlers & { order: ONDCSellerOrder }) {
  // The empty default keeps the colour lookup on a string when there is no status. Other gaps are
  // filled where they are drawn: a missing price becomes a dash, a missing version leaves a bare
  // V, and a missing name reads as 'the customer' in the label of the call button.
  const { billing, ondcOrderStatus = '', orderDeliveryMode: mode } = order;
  return (
    <WView style={styles.card}>
      {order.orderStatus === 'Created' && (
        <WView accessibilityRole="image" accessibilityLabel="New" style={styles.new}>
          {Images.NewONDCOrderIcon}
        </WView>
      )}
      <WText type="label">
        {'Order Id: '}
        <WText type="label" color={Colors.blue}>
          #{order.orderId}
        </WText>
        {`  V${order.context?.core_version ?? ''}`}
      </WText>
      <WRow dial={4} spaceBetween style={styles.pair}>
        <WText type="note">{formatDate(order.createdAt, 'DD MMM YY, hh:mm A')}</WText>
        <DeliveryLink order={order} {...handlers} />
      </WRow>
      {mode === 'OnNetworkDelivery' && (
        <WText type="note">Track Id: {order.onNetworklogisticData?.onNetworklogisticOrderId}</WText>
      )}
      <WRow dial={4} style={styles.line}>
        <WText type="name" style={styles.customer}>
          {upperFirst(billing?.name ?? '')}
        </WText>
        <WTouchable
          onPress={() => void dialPhoneCall(billing?.phone)}
          accessibilityLabel={`Call ${billing?.name ?? 'the customer'}`}
        >
          {Images.CallCircle}
        </WTouchable>
        <WView flex />
        <WText type="name" style={styles.price}>
          ₹{order.quote?.price?.value ?? '–'}
        </WText>
      </WRow>
      <WRow spaceBetween style={styles.pair}>
        <WText type="body">
          {'Status: '}
          <WText type="label" color={statusColors[ondcOrderStatus] ?? Colors.appleBlack}>
            {ondcOrderStatus}
          </WText>
        </WText>
        {!!mode && (
          <WText type="body">
            {'Delivery Mode: '}
            <WText type="label" color={Colors.blue}>
              {mode}
            </WText>
          </WText>
        )}
      </WRow>
      <WRow dial={4} style={styles.line}>
        <WView style={styles.control}>
          <FulfilmentControl order={order} onValueChange={handlers.onValueChange} />
        </WView>
        <WButton
          label="View Order"
          color={Colors.white}
          onPress={() => handlers.onPressViewOrder(order)}
          containerStyle={styles.view}
        />
      </WRow>
    </WView>
  );
});

/**
 * The card clips its content, so the New badge at its top right corner follows the rounded edge.
 * The View Order button takes FIELD_HEIGHT as its least height and half of that as its radius,
 * like the code box beside it, so that the two match.
 */
const styles = StyleSheet.create({
  card: {
    gap: Utils.scaleSize(6),
    marginHorizontal: Utils.scaleSize(16),
    marginBottom: Utils.scaleSize(12),
    padding: Utils.scaleSize(14),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  new: { position: 'absolute', top: 0, right: 0 },
  line: { gap: Utils.scaleSize(8) },
  link: { flexShrink: 1, paddingVertical: 4 },
  underlined: { textDecorationLine: 'underline' },
  customer: { flexShrink: 1 },
  price: { flexShrink: 0 },
  /** The second goes below the first where both don't fit. */
  pair: { flexWrap: 'wrap', columnGap: Utils.scaleSize(8) },
  control: { flex: 1 },
  view: {
    minHeight: FIELD_HEIGHT,
    paddingHorizontal: Utils.scaleSize(14),
    borderRadius: FIELD_HEIGHT / 2,
    backgroundColor: Colors.primary,
  },
});
