/*
 * Lays out one order for either side, as a single scrolling page from its id and counterpart down
 * to the payment. progressOf gives one step and label, which the picture, the status bar and the
 * status line share, so they cannot disagree. Parts that depend on a courier, a cancellation or a
 * cart appear only when the order has them. The page changes nothing itself: tracking and the end
 * of the search are reported through callbacks, and the shop's own delivery controls come in
 * ready-made.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { CancelNote } from '@/orders/parts/CancelNote';
import { CourierCard, TrackButton } from '@/orders/parts/CourierCard';
import { HelpLine } from '@/orders/parts/HelpLine';
import { PhoneLine } from '@/orders/parts/PhoneLine';
import { isFromCatalogue, localPhone } from '@/orders/rules';
import { isCancelled } from '@/orders/vocabulary';
import { OrderStatusBar } from '@/payments/statusBar';
import { dialPhoneCall, openWhatsApp } from '@/services/contact';
import { formatDate, formatSeconds } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { Countdown, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { CartDetails, ParcelDetails, PaymentInfo } from './OrderParts';
import { awaitsCourier, progressOf, trackingOf } from './pickUpRules';
import { StatusPicture } from './StatusPicture';

/** Seconds in which a courier is found as a rule. */
const SEARCH_TIME = 300;

/**
 * The phone is expected without its country code, because +91 is put before it on screen and for
 * WhatsApp; the call gets it as it is. An empty phone leaves just the name.
 */
interface CounterpartProps {
  role: 'Seller' | 'Buyer';
  name: string | undefined;
  phone: string;
}

/** The other side of an order, which can be called or written to. */
function Counterpart({ role, name = '', phone }: CounterpartProps) {
  const text = `Hello TOVI ${role} ${name}, I have an enquiry.`;
  return (
    <WView flex>
      <WText type="name" lines={2}>
        {name}
      </WText>
      {!!phone && (
        <>
          <WTouchable
            accessibilityRole="link"
            accessibilityLabel={`Call ${phone}`}
            onPress={() => void dialPhoneCall(phone)}
            style={styles.contact}
          >
            {Images.StoreProfilePhoneIcon}
            <WText type="label">+91 {phone}</WText>
          </WTouchable>
          <WTouchable
            accessibilityRole="link"
            accessibilityLabel={`Write to ${phone}`}
            onPress={() => void openWhatsApp({ text, phone: `+91${phone}` })}
            style={styles.contact}
          >
            {Images.WhatsAppNearByStoreIcon}
            <WText type="label">+91 {phone}</WText>
          </WTouchable>
        </>
      )}
    </WView>
  );
}

interface PickUpDetailsProps {
  order: Partial<OrderRecord>;
  /**
   * Decides whose contact is shown, whether the courier countdown can appear, and how the progress
   * is worded.
   */
  isBuyer: boolean;
  /** What the shop can do about its own delivery. */
  delivery: ReactNode;
  /** No courier was found in time. */
  onSearchEnd: () => void;
  /**
   * Called with the order's tracking address, and only when there is one, since the button is left
   * out otherwise.
   */
  onTrack: (url: string) => void;
}

/** All that is known of a pick-up or catalogue order. */
export function PickUpDetails({ order, isBuyer, ...props }: PickUpDetailsProps) {
  // The empty defaults let the page be drawn before a courier is known: courier.name is then
  // undefined and the whole Delivery Partner block is skipped. They stand in for undefined only,
  // not for null.
  const { buyerName, buyerPhoneNumber = '', courierinfo: courier = {}, vendorId: shop } = order;
  // The step counts from 0, with -1 for none reached, as StatusPicture expects it.
  const { step, label } = progressOf(order, isBuyer);
  const trackingUrl = trackingOf(order);
  // An empty result hides the contact line but keeps the card with the courier's name.
  const courierPhone = localPhone(courier.phone);
  // Conditions on strings and lengths are turned into booleans with !! because React Native fails
  // on a bare 0 or empty string outside a text element; a cart of length 0 would otherwise render
  // that 0. The countdown needs both a buyer and an order that awaits its courier, so onSearchEnd
  // comes from a buyer's page alone.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <WRow dial={4} spaceBetween style={styles.line}>
        <WText type="heading" lines={2} style={styles.shrinking}>
          Order Id : {order.orderId}
        </WText>
        <WText type="note" style={styles.date}>
          {formatDate(order.createdAt, 'DD MMM YY, hh:mm A')}
        </WText>
      </WRow>
      <WRow dial={4} style={styles.line}>
        {isBuyer ? (
          <Counterpart
            role="Seller"
            name={shop?.storeName}
            phone={localPhone(shop?.storeAddress?.contactPersonMobile)}
          />
        ) : (
          <Counterpart role="Buyer" name={buyerName} phone={buyerPhoneNumber} />
        )}
        <StatusPicture order={order} step={step} />
      </WRow>
      <OrderStatusBar index={step} userPickUp isCustomer={isBuyer} />
      <WRow dial={4} spaceBetween style={styles.status}>
        <WText type="heading">DELIVERY STATUS</WText>
        <WText type="name" color={isCancelled(order) ? Colors.red : Colors.greenType1}>
          {label}
        </WText>
      </WRow>
      {isBuyer && awaitsCourier(order) && (
        <WRow dial={4} spaceBetween style={styles.status}>
          <WText type="heading">ASSIGNING COURIER</WText>
          <WText type="name" color={Colors.greenType1}>
            <Countdown seconds={SEARCH_TIME} onEnd={props.onSearchEnd}>
              {formatSeconds}
            </Countdown>
          </WText>
        </WRow>
      )}
      {!!courier.name && (
        <>
          <WRow dial={4} spaceBetween>
            <WText type="heading" accessibilityRole="header">
              Delivery Partner
            </WText>
            {!!trackingUrl && (
              <TrackButton label=" TRACK NOW" onPress={() => props.onTrack(trackingUrl)} />
            )}
          </WRow>
          <CourierCard picture={courier.profilePicture}>
            <WText type="body" lines={0}>
              Name : {courier.name}
            </WText>
            {!!courierPhone && (
              <PhoneLine
                label="Contact :"
                phone={courierPhone}
                onPress={() => void dialPhoneCall(courierPhone)}
              />
            )}
          </CourierCard>
        </>
      )}
      {isCancelled(order) && (
        <CancelNote
          order={order}
          // Of an order from the catalogue it isn't known whether its buyer or its shop did it.
          isOwn={isBuyer && !isFromCatalogue(order)}
        />
      )}
      {props.delivery}
      <HelpLine orderId={order.orderId} isBuyer={isBuyer} />
      {!!order.cartItem?.length && <CartDetails order={order} />}
      <ParcelDetails order={order} />
      <PaymentInfo order={order} />
    </ScrollView>
  );
}

/**
 * In the top line the order id may shrink and wrap onto its second line, while the date keeps its
 * full width. The contact rows are at least 40 high, to leave room for a finger.
 */
const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(14) },
  line: { gap: Utils.scaleSize(10) },
  status: { flexWrap: 'wrap', columnGap: Utils.scaleSize(10) },
  shrinking: { flexShrink: 1 },
  date: { flexShrink: 0 },
  contact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(8),
    minHeight: 40,
  },
});
