/*
 * Lays out the whole order page as one scrolling column, choosing sections by the order's state
 * and by who is looking. It keeps no state: the order and viewer come in as props, the rules
 * decide what is shown, and presses go back up through the callbacks. The expiry line and the
 * courier's notice arrive ready made, because their countdowns belong to the caller's state.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { OrderStatusBar } from '@/payments/statusBar';
import { Utils } from '@/services/utils';
import { MainButton, WRow, WText, WView } from '@/ui/widgets';

import { CancelNote } from '../parts/CancelNote';
import { FactLine } from '../parts/FactLine';
import { Folded } from '../parts/Folded';
import { HelpLine } from '../parts/HelpLine';
import { priceText } from '../rules';
import { isCancelled } from '../vocabulary';
import { Courier } from './Courier';
import { OrderAddress } from './OrderAddress';
import type { Party } from './orderLinks';
import {
  awaitsPickUp,
  isPaidToShop,
  sells,
  shippingLines,
  statusIndex,
  type Viewer,
} from './orderRules';
import { OrderSummary } from './OrderSummary';

interface OrderDetailsProps {
  /**
   * Any field may be absent, so each section has to cope with undefined.
   */
  order: Partial<OrderRecord>;
  viewer: Viewer;
  /** Stands at the foot of the summary. */
  expiry: ReactNode;
  /** Says that the courier gave the order up. */
  courierNotice: ReactNode;
  /** The courier has been asked for. */
  isPickupButtonDisable: boolean;
  onPickUp: () => void;
  /**
   * The party tells the caller whom the number belongs to; the number may be undefined and is
   * handed on as it is.
   */
  onCall: (party: Party, phone: string | undefined) => void;
  onTrack: () => void;
}

const Fact = ({ label, value }: { label: string; value: string }) => (
  <WRow dial={4} spaceBetween style={styles.fact}>
    <WText type="heading">{label}</WText>
    <WText type="body" right lines={0} style={styles.value}>
      {value}
    </WText>
  </WRow>
);

/** All that is known of an order, as far as it concerns who looks at it. */
export function OrderDetails({ order, viewer, onCall, ...props }: OrderDetailsProps) {
  // The default keeps the list of goods drawable when the order has none. Its rows are keyed by
  // index, since two goods may share a name.
  const { buyerPhoneNumber, productItemList = [], toviDeliveryStatus, userAddress } = order;
  const { isOwnPurchase, side } = viewer;
  // The side sets the wording of the status bar and the help line, while isOwnPurchase decides
  // which phone the address shows and where it stands.
  const isBuyer = side === 'buyer';
  // Computed once, as the length decides whether the fee section appears at all and the entries
  // then fill it. Labels serve as keys there, so they must differ from one another.
  const shipping = shippingLines(order, viewer);

  // The number shown and the number dialled can differ: for a buyer's number '51' the page shows
  // '+9151' but calls '51'. With one argument both are the same. An empty or missing number stays
  // so instead of becoming a bare '+91', and OrderAddress then leaves the phone line out.
  const address = (shown: string | undefined, dialled = shown) => (
    <OrderAddress address={userAddress} phone={shown} onCall={() => onCall('customer', dialled)} />
  );

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <OrderSummary
        order={order}
        isSeller={sells(viewer)}
        onCallShop={() => onCall('customer', order.vendorId?.phone)}
      >
        {props.expiry}
      </OrderSummary>
      <OrderStatusBar index={statusIndex(order)} isBuyer={isBuyer} />
      <HelpLine orderId={order.orderId} isBuyer={isBuyer} />

      {isCancelled(order) && <CancelNote order={order} />}
      {sells(viewer) && awaitsPickUp(order) && (
        <WView style={styles.pickUp}>
          <WText type="label" center>
            Order Ready? Click below
          </WText>
          <MainButton
            label="PICK UP NOW"
            disabled={props.isPickupButtonDisable}
            onPress={props.onPickUp}
          />
        </WView>
      )}
      {props.courierNotice}

      {!isOwnPurchase && address(buyerPhoneNumber && `+91${buyerPhoneNumber}`, buyerPhoneNumber)}
      <Fact label="Order Amount:" value={priceText(order.orderAmount)} />
      <Fact
        label="PAYMENT TYPE"
        value={isPaidToShop(order) ? 'Direct To Seller' : 'Tovi Payment'}
      />
      {!!toviDeliveryStatus && !sells(viewer) && (
        <Fact label="DELIVERY STATUS" value={toviDeliveryStatus} />
      )}
      {isOwnPurchase && address(userAddress?.contactPhone)}
      <Courier
        order={order}
        onCall={() => onCall('courier', order.courierinfo?.phone)}
        onTrack={props.onTrack}
      />

      <Folded title="ORDER DETAIL">
        {productItemList.map(({ name, price }, index) => (
          <FactLine key={index} label={name} value={priceText(price)} />
        ))}
        <FactLine type="name" label="Total Order Amount" value={priceText(order.orderAmount)} />
      </Folded>
      {shipping.length > 0 && (
        <Folded title="SHIPPING FEE">
          {shipping.map(({ label, amount, isNote }) => (
            <FactLine
              key={label}
              type={isNote ? 'note' : 'body'}
              label={label}
              value={priceText(amount)}
            />
          ))}
        </Folded>
      )}
    </ScrollView>
  );
}

/**
 * flexShrink on the value lets a long text wrap within the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(14) },
  fact: { gap: Utils.scaleSize(12) },
  value: { flexShrink: 1 },
  pickUp: { gap: Utils.scaleSize(8) },
});
