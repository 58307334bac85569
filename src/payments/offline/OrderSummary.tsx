/*
 * Draws the summary that a seller reads before confirming: the shop, the delivery address, the
 * goods and what is to be paid. The connector takes the shop's name from the signed-in user and
 * the rest from the add-order form, so the summary follows the form without the parent passing it
 * on. Only the shipping amount is handed in, because the parent works it out from the estimate.
 * Nothing here changes the order.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { FactLine } from '@/orders/parts/FactLine';
import { addressText, goodsAmount, priceText } from '@/orders/rules';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { addOrderSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

/**
 * The fields are picked one by one, and react-redux compares them shallowly, so a change elsewhere
 * in the form does not draw the summary again.
 */
const connector = connect((state: RootState) => {
  const form = addOrderSlice.read(state);
  return {
    storeName: signedIn(state).storeName,
    name: form[AppConstants.ADD_ORDER_CUSTOMER_NAME],
    phone: form[AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER],
    address: form[AppConstants.ADD_ORDER_CUSTOMER_ADDRESS],
    goods: form[AppConstants.ADD_ORDERS],
    count: form[AppConstants.ADD_ORDER_COUNT],
  };
});

/**
 * The parent passes shipping alone; the inherited fields are filled in by the connector.
 */
interface OrderSummaryProps extends ConnectedProps<typeof connector> {
  /** Rupees that are paid for the courier now. */
  shipping: number;
}

/**
 * The frame shared by the shop's block and the address block, so both keep the same border and
 * spacing.
 */
const Card = ({ children }: { children: ReactNode }) => (
  <WView style={styles.card}>{children}</WView>
);

/** The order of the form, as its seller confirms it. */
function OrderSummaryView({ goods = [], address = {}, shipping, ...props }: OrderSummaryProps) {
  // The time in the first card is the moment of drawing, not a stored date, so it moves on
  // whenever the summary is drawn again. Goods that are undefined become an empty list, which
  // leaves just the two amount lines. The total is taken from the goods alone: a shipping of 40
  // stands on its own line and is not added to it, and a shipping of 0 is written out as ₹0.
  return (
    <>
      <Card>
        <WText type="title" lines={2}>
          {props.storeName}
        </WText>
        <WRow spaceBetween>
          <WText type="body">{props.count} items</WText>
          <WText type="note">{formatDate(new Date().toISOString(), 'DD MMM YYYY, hh:mm A')}</WText>
        </WRow>
      </Card>
      <Card>
        <WRow dial={4} style={styles.heading}>
          {Images.AddressIconWithMapIcon}
          <WText type="name">Delivery Address</WText>
        </WRow>
        <WText type="label" lines={2}>
          {props.name}
        </WText>
        <WText type="body" lines={0}>
          {addressText(address, ' ')}
        </WText>
        <WText type="body">Mobile No.: {props.phone}</WText>
      </Card>
      <WText type="name" color={Colors.primary} accessibilityRole="header" style={styles.band}>
        ORDER DETAIL
      </WText>
      <WView style={styles.lines}>
        {goods.map(({ index, product_description, price }) => (
          <WView key={index} style={styles.line}>
            <FactLine label={product_description} value={priceText(price)} />
          </WView>
        ))}
        <FactLine type="label" label="Total Amount" value={priceText(goodsAmount(goods))} />
        <FactLine
          type="label"
          label="Payable Shipping Amount"
          value={shipping ? priceText(shipping) : '₹0'}
          color={Colors.greenType1}
        />
      </WView>
    </>
  );
}

/**
 * Other modules get the connected component, which needs the store's provider above it; the plain
 * view stays private.
 */
export const OrderSummary = connector(OrderSummaryView);

/**
 * The bottom border belongs to each product line, the last one included, and so also parts the
 * goods from the amounts below them.
 */
const styles = StyleSheet.create({
  card: {
    gap: Utils.scaleSize(6),
    padding: Utils.scaleSize(12),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: Utils.scaleSize(10),
  },
  heading: { gap: Utils.scaleSize(8) },
  band: {
    padding: Utils.scaleSize(10),
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.lightPurple,
  },
  lines: { gap: Utils.scaleSize(10) },
  line: {
    paddingBottom: Utils.scaleSize(10),
    borderBottomWidth: 1,
    borderBottomColor: Colors.lighterGray,
  },
});
