/*
 * Shows whether a courier is assigned and, once there is a name, a card with his progress, phone
 * and tracking button. Everything is derived from the order on each render; the presses go to the
 * caller.
 */
import type { OrderRecord } from '@/model/records/orders';
import { Colors } from '@/ui/assets';
import { WRow, WText } from '@/ui/widgets';

import { CourierCard, TrackButton } from '../parts/CourierCard';
import { PhoneLine } from '../parts/PhoneLine';
import { hasReached, isCancelled } from '../vocabulary';

interface CourierProps {
  order: Partial<OrderRecord>;
  onCall: () => void;
  onTrack: () => void;
}

/** Who brings an order, once somebody does. */
export function Courier({ order, onCall, onTrack }: CourierProps) {
  const { name, phone, profilePicture } = order.courierinfo ?? {};
  // Either the order's own status or the courier's progress is enough to call it delivered, which
  // also takes the tracking button away.
  const isDelivered =
    order.orderStatus === 'order-delivered' || hasReached(order, 'parcel_delivered');
  // Just an empty trackingUrl hides the button. A missing one leaves it visible, and trackOrder in
  // OrderPayment answers that press with a message.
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
        <CourierCard
          picture={profilePicture}
          button={isTracked && <TrackButton label="Track order" onPress={onTrack} />}
        >
          <WText type="body" lines={0}>
            {name}
            {isDelivered
              ? ' has delivered your order successfully'
              : ' is on his way to pickup your order'}
          </WText>
          {!!phone && <PhoneLine label="Contact:" phone={phone} onPress={onCall} />}
        </CourierCard>
      )}
    </>
  );
}
