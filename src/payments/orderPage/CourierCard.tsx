/*
 * Tells whether a courier has been assigned to an order and, once one has a name, shows a card
 * with photo, phone and a tracking button. All of it is worked out from the order on each render
 * and no state is kept. Presses are only reported to the parent, which does the calling and
 * tracking.
 */
import { StyleSheet } from 'react-native';

import { hasReached, isCancelled } from '@/orders/vocabulary';
import { Utils } from '@/services/utils';
import type { OrderRecord } from '@/state/records/orders';
import { Colors, inkOn, textSize } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WButton, WRow, WText, WView } from '@/ui/widgets';

import { PhoneLine } from './PhoneLine';

/**
 * The callbacks take no arguments, so the parent has to know itself which order and which number
 * are meant.
 */
interface CourierCardProps {
  order: Partial<OrderRecord>;
  onCall: () => void;
  onTrack: () => void;
}

/** Who brings an order, once somebody does. */
export function CourierCard({ order, onCall, onTrack }: CourierCardProps) {
  // The name decides whether there is a courier. Without courier details all three fields are
  // undefined, the heading says "Not Yet" and the card is left out.
  const { name, phone, profilePicture } = order.courierinfo ?? {};
  // Either sign is enough, the order's own status or the parcel step, so the text is right even if
  // only one of them has been updated.
  const isDelivered =
    order.orderStatus === 'order-delivered' || hasReached(order, 'parcel_delivered');
  // Delivery or cancellation takes away the tracking button, but the courier's name and phone stay
  // on the card.
  const isTracked = !isDelivered && !isCancelled(order) && order.trackingUrl !== '';
  return (
    <>
      <WRow dial={4} spaceBetween>
        <WText type="heading">Courier Assigned</WText>
        <WText type="name" color={name ? Colors.greenType1 : Colors.red}>
          {name ? 'YES' : 'Not Yet'}
        </WText>
      </WRow>
      {!!name && (
        <WRow dial={4} style={styles.card}>
          <Photo uri={profilePicture} style={styles.photo} />
          <WView flex style={styles.texts}>
            <WText type="body" lines={0}>
              {name}
              {isDelivered
                ? ' has delivered your order successfully'
                : ' is on his way to pickup your order'}
            </WText>
            {!!phone && <PhoneLine label="Contact:" phone={phone} onPress={onCall} />}
          </WView>
          {isTracked && (
            <WButton
              label="Track order"
              fontSize={textSize(11)}
              color={inkOn(Colors.green)}
              onPress={onTrack}
              containerStyle={styles.track}
            />
          )}
        </WRow>
      )}
    </>
  );
}

/**
 * The tracking button's radius is half its minimum height, 18 of 36, which gives it round ends at
 * that height.
 */
const styles = StyleSheet.create({
  card: {
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(10),
    borderRadius: 12,
    backgroundColor: Colors.lightPurple,
  },
  photo: circle(44),
  texts: { gap: Utils.scaleSize(2) },
  track: {
    minHeight: 36,
    paddingHorizontal: Utils.scaleSize(10),
    borderRadius: 18,
    backgroundColor: Colors.green,
  },
});
