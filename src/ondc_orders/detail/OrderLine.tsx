/*
 * Draws one product of an order, with its first picture, price, quantity and status. Pressing the
 * picture hands the whole list of pictures to the caller, which is expected to show them.
 */
import { StyleSheet } from 'react-native';

import type { ONDCOrderItem } from '@/model/records/ondcOrders';
import { priceText } from '@/orders/rules';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

/** Orders hold one picture of a product, or a list of them. */
const picturesOf = ({ image = [] }: ONDCOrderItem) =>
  (Array.isArray(image) ? image : [image]).filter(Boolean);

interface OrderLineProps {
  line: ONDCOrderItem;
  onPressPicture: (pictures: string[]) => void;
}

export function OrderLine({ line, onPressPicture }: OrderLineProps) {
  const { productName, weight, weightUnit, discountedPrice, quantity, tags } = line;
  // A single 'a.jpg' becomes ['a.jpg'], and a missing, null or empty image becomes []. With an
  // empty list the picture can't be pressed, so the caller never gets a list without pictures from
  // here.
  const pictures = picturesOf(line);
  // Cancelled lines stay in the order's list and are told apart by their red text; any other tag
  // keeps the usual colour and is still written out as the status.
  const color = tags === 'Cancelled' ? Colors.red : Colors.appleBlack;
  return (
    <WRow dial={4} style={styles.line}>
      <WTouchable
        disabled={!pictures.length}
        accessibilityLabel={`Pictures of ${productName}`}
        onPress={() => onPressPicture(pictures)}
      >
        <Photo uri={pictures[0]} resizeMode="contain" style={styles.picture} />
      </WTouchable>
      <WView flex>
        <WText type="name" lines={0} color={color}>
          {productName}
        </WText>
        <WText type="body" lines={0} color={color}>
          Weight: {weight} {weightUnit} | Price: {priceText(discountedPrice)}
        </WText>
        <WText type="body" color={color}>
          Qty: {quantity?.count ?? 0}
        </WText>
        {!!tags && (
          <WText type="body" color={color}>
            Status: {tags}
          </WText>
        )}
      </WView>
    </WRow>
  );
}

const styles = StyleSheet.create({
  line: { gap: Utils.scaleSize(10), paddingVertical: Utils.scaleSize(6) },
  picture: { width: Utils.scaleSize(75), height: Utils.scaleSize(95), borderRadius: 8 },
});
