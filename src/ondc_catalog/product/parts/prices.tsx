/*
 * Asks for the two prices of a product and shows what the seller is left with after the platform
 * fee. Both parts read the same product_selling_price field, so typing a price updates the check
 * against the MRP as well as the settlement amount. The fee comes from the settings in the store,
 * not from the form.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { FieldAlert } from '@/ui/forms';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { readPlatformFee, settlementAmount } from '../../settlement';
import { ABOVE_MRP, isAboveMrp } from '../checks';
import { ProductInput } from '../fields/ProductInput';
import { PlatformFees } from './PlatformFees';
import type { ProductPart } from './productPart';

/** The text has no room under one field. */
const sayBelow = { status: false };

export const Prices: ProductPart = ({ field }) => {
  const mrp = field('product_mrp');
  const price = field('product_selling_price');
  // Worked out anew on each render from the current values. While it is true, the selling price
  // gets an error state that is off, so its own message gives way to the one across the full width
  // under the row.
  const isAbove = isAboveMrp(price.value, mrp.value);
  return (
    <WView>
      <WRow style={styles.row}>
        <WView flex>
          <ProductInput name="product_mrp" {...mrp} />
        </WView>
        <WView flex>
          <ProductInput
            name="product_selling_price"
            {...price}
            isError={isAbove ? sayBelow : price.isError}
          />
        </WView>
      </WRow>
      {isAbove && <FieldAlert>{ABOVE_MRP}</FieldAlert>}
      <WText type="note" lines={0} style={styles.note}>
        Note: Enter the price including all taxes.
      </WText>
    </WView>
  );
};

export const Settlement: ProductPart = ({ field }) => {
  const [isExplained, setExplained] = useState(false);
  // With a fee of 5, a price of '100' shows as 95.00, and an empty price as 0.
  const fee = useSelector(readPlatformFee);
  // Serves both the link and the PlatformFees panel, so a press in either one turns the
  // explanation to its other state.
  const flip = () => setExplained(!isExplained);
  return (
    <WView>
      <WText type="label">Settlement Amount</WText>
      <WText type="heading">₹{settlementAmount(field('product_selling_price').value, fee)}</WText>
      <WTouchable onPress={flip} style={styles.link}>
        <WText type="label" color={Colors.primary} style={styles.linkText}>
          {`Platform Fess (${fee}%)`}
        </WText>
      </WTouchable>
      <PlatformFees visible={isExplained} fee={fee} onPress={flip} />
    </WView>
  );
};

const styles = StyleSheet.create({
  row: { gap: Utils.scaleSize(8) },
  note: { marginTop: 6 },
  link: { alignSelf: 'flex-start', paddingVertical: 4 },
  linkText: { textDecorationLine: 'underline' },
});
