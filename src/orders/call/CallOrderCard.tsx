/*
 * Draws one order of a call as a small card with its number of items, total and address. The
 * record passed in is the source of all that it shows, and it keeps no state of its own. On the
 * shop's side the same card is taller and ends with the buttons that edit or delete the order.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { addressText } from '../rules';
import { SellerButtons } from './SellerButtons';

interface CallOrderCardProps {
  item: OrderRecord;
  /** The shop's side can change the order. */
  isAgent: boolean;
}

/** An order that was placed in the call, as both sides see it. */
export const CallOrderCard = memo(function CallOrderCard({ item, isAgent }: CallOrderCardProps) {
  // The defaults stand in for undefined fields alone: a record without a quantity reads "0 Items",
  // and one without an amount shows just the rupee sign.
  const { orderQuantity = 0, orderAmount = '', userAddress } = item;
  return (
    <WView style={[styles.card, isAgent && styles.sellerCard]}>
      <WRow dial={4} spaceBetween style={styles.head}>
        <WText type="tag" color={Colors.white}>
          ORDER DETAILS
        </WText>
        <WText type="tag" color={Colors.white}>
          {orderQuantity} Items
        </WText>
      </WRow>
      <WText type="note" lines={2} color={Colors.white}>
        {`Total Amount : ₹${orderAmount}`}
      </WText>
      <WText type="note" lines={3} color={Colors.white}>
        {addressText(userAddress)}
      </WText>
      {isAgent && <SellerButtons item={item} />}
    </WView>
  );
});

/**
 * `sellerCard` follows `card` in the style array, so its minHeight of 110 replaces the 70.
 */
const styles = StyleSheet.create({
  card: {
    width: Utils.scaleSize(150),
    minHeight: Utils.scaleSize(70),
    // All lines fit into the buyer's strip.
    gap: 1,
    paddingHorizontal: Utils.scaleSize(8),
    paddingVertical: 4,
    borderRadius: Utils.scaleSize(8),
    backgroundColor: 'rgba(64, 64, 64, 0.75)',
  },
  head: { flexWrap: 'wrap' },
  sellerCard: {
    minHeight: Utils.scaleSize(110),
    gap: Utils.scaleSize(3),
    paddingVertical: Utils.scaleSize(5),
  },
});
