/*
 * Draws the folded sections at the foot of the order page: the cart, the parcel with its two
 * places, and the payment. The sections take the order as it is and leave the wording of
 * addresses, weight and payment lines to pickUpRules. Place and Fact are the small blocks from
 * which the parcel section is built.
 */
import { StyleSheet } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { FactLine } from '@/orders/parts/FactLine';
import { Folded } from '@/orders/parts/Folded';
import { PhoneLine } from '@/orders/parts/PhoneLine';
import { localPhone, rupees } from '@/orders/rules';
import { dialPhoneCall } from '@/services/contact';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WRow, WText, WView } from '@/ui/widgets';

import { dropPlace, paymentLines, shopPlace, weightText } from './pickUpRules';

interface PartProps {
  order: Partial<OrderRecord>;
}

/**
 * The id of a cart row holds the product's record, not a key, hence its new name here. It may be
 * absent, so its fields are read with optional chaining and the row still shows its price and
 * quantity. Rows are keyed by their position.
 */
export const CartDetails = ({ order: { cartItem: rows = [] } }: PartProps) => (
  <Folded title="CART DETAILS">
    {rows.map(({ id: product, price, quantity }, index) => (
      <WRow key={index} dial={4} style={styles.row}>
        <Photo uri={product?.productImages?.[0]} style={styles.photo} />
        <WView flex>
          <WText type="name" lines={2}>
            {product?.productName}
          </WText>
          <WText type="body">Price: {price}</WText>
          <WText type="body">Quantity: {quantity?.count}</WText>
          <WText type="note">
            {product?.weight}
            {product?.weightUnit}
          </WText>
        </WView>
      </WRow>
    ))}
  </Folded>
);

/**
 * The name is optional because the drop location is shown without one. An empty phone leaves out
 * the phone line, but an empty place still keeps its heading.
 */
interface PlaceProps {
  title: string;
  name?: string | undefined;
  place: string;
  phone: string;
}

const Place = ({ title, name, place, phone }: PlaceProps) => (
  <WView>
    <WText type="heading" accessibilityRole="header">
      {title}
    </WText>
    {!!name && <WText type="name">{name}</WText>}
    <WText type="body" lines={2}>
      {place}
    </WText>
    {!!phone && (
      <PhoneLine label="Phone." phone={phone} onPress={() => void dialPhoneCall(phone)} />
    )}
  </WView>
);

/**
 * The heading is drawn even for an empty value, so a caller that wants a substitute text must pass
 * it, as ParcelDetails does with Not Available.
 */
const Fact = ({ title, value }: { title: string; value: string }) => (
  <WView>
    <WText type="heading" accessibilityRole="header">
      {title}
    </WText>
    <WText type="body" lines={0}>
      {value}
    </WText>
  </WView>
);

export function ParcelDetails({ order }: PartProps) {
  // vendorId holds the shop's record, from which the pick-up name, address and phone are read. An
  // orderAmount that rupees turns into 0 is shown as an empty value rather than as ₹ 0; one of 250
  // reads ₹ 250.
  const { orderDescription, orderAmount, userAddress, vendorId: shop } = order;
  return (
    <Folded title="ORDER DETAILS">
      <Place
        title="Pick Up Location"
        name={shop?.storeName}
        place={shopPlace(shop?.storeAddress)}
        phone={localPhone(shop?.storeAddress?.contactPersonMobile)}
      />
      <Place
        title="Drop Location"
        place={dropPlace(userAddress)}
        phone={localPhone(userAddress?.contactPhone)}
      />
      <Fact title="Parcel Detail" value={orderDescription || 'Not Available'} />
      <Fact title="Approx Parcel Value" value={rupees(orderAmount) ? `₹ ${orderAmount}` : ''} />
      <Fact title="Select Parcel Weight" value={weightText(order)} />
    </Folded>
  );
}

/**
 * The label doubles as the React key, so paymentLines must not give two lines the same label.
 * Discounts are set apart by their green colour.
 */
export const PaymentInfo = ({ order }: PartProps) => (
  <Folded title="PAYMENT INFO">
    {paymentLines(order).map(({ label, value, isDiscount }) => (
      <FactLine
        key={label}
        label={label}
        value={value}
        color={isDiscount ? Colors.greenType1 : undefined}
      />
    ))}
  </Folded>
);

const styles = StyleSheet.create({
  row: { gap: Utils.scaleSize(10) },
  photo: { width: 56, height: 56, borderRadius: 8 },
});
