/*
 * Draws a product as a card with texts, prices and a photo, and lays the quantity control over the
 * photo's lower edge. The control is a sibling of the pressable area, not a child, so changing the
 * count is kept apart from opening the product. A cart line differs from a plain row in its
 * prices, which then cover the whole quantity. ListPrice is shared with the product page.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Amount } from '@/model/records/money';
import type { CatalogueProduct } from '@/model/records/pickup';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { STEPPER_HEIGHT } from '@/ui/forms';
import { WText, WTouchable, WView } from '@/ui/widgets';

import { priceOf } from '../cartRules';
import { QuantityControl } from './QuantityControl';

export interface ProductRowProps {
  product: CatalogueProduct;
  /**
   * Without it the card can't be pressed and loses its button role for screen readers.
   */
  onPress?: (product: CatalogueProduct) => void;
  /** Sellers see their own products without the control. */
  hasControl?: boolean;
  /** The least that "-" leaves in the cart. */
  lowest?: number;
  /** Shows what all its units cost together. */
  isCartLine?: boolean;
}

/** A product of a list. It is drawn again only when the product itself changes. */
export const ProductRow = memo(function ProductRow(props: ProductRowProps) {
  // memo compares every prop shallowly, so a handler created anew on each render of the parent
  // would redraw the row as well; pass a stable one. A changed count shows only if the product
  // arrives as a new object.
  const { product, onPress, hasControl = true, lowest, isCartLine } = props;
  const { productName, description, price, discountedPrice, productImages, quantity } = product;
  // A missing amount counts as 0. Outside a cart line the quantity plays no part and the unit
  // price is shown as it is.
  const cost = (amount: Amount = 0) => (isCartLine ? priceOf(amount, quantity) : amount);
  return (
    <View style={styles.card}>
      <WTouchable
        onPress={onPress && (() => onPress(product))}
        disabled={!onPress}
        accessibilityRole={onPress ? 'button' : 'none'}
        style={styles.content}
      >
        <WView flex style={styles.texts}>
          <WText type="name" lines={3}>
            {productName}
          </WText>
          <WText type="note" lines={2}>
            {description}
          </WText>
          <WText type="name" lines={2}>
            ₹{cost(discountedPrice)} <ListPrice>{cost(price)}</ListPrice>
          </WText>
        </WView>
        <Photo uri={productImages?.[0]} style={styles.photo} />
      </WTouchable>
      {hasControl && (
        <View style={styles.control}>
          <QuantityControl product={product} lowest={lowest} />
        </View>
      )}
    </View>
  );
});

/** What the product costs elsewhere, struck through. */
export const ListPrice = ({ children }: { children: Amount }) => (
  <WText type="body" color={Colors.gray} style={styles.listPrice}>
    ₹{children}
  </WText>
);

/**
 * Both the content and the control's offsets are measured from this padding, so changing it moves
 * photo and control together.
 */
const PADDING = Utils.scaleSize(12);
const PHOTO = { width: Utils.scaleSize(112), height: Utils.scaleSize(96) };

/**
 * At a scale of 1 the control's middle lies at 12 + 96 = 108, the photo's lower edge. Its lower
 * half hangs below, which is why minHeight adds half a stepper: the padding of 12 then remains
 * under it. Across, 0.8 of 112 is 89.6, with 11.2 left on either side, so it sits centred on the
 * photo.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  content: {
    flexDirection: 'row',
    gap: PADDING,
    minHeight: PHOTO.height + STEPPER_HEIGHT / 2 + 2 * PADDING,
    padding: PADDING,
  },
  texts: { gap: Utils.scaleSize(4) },
  listPrice: { textDecorationLine: 'line-through' },
  photo: { ...PHOTO, borderRadius: 10 },
  /** Over the lower edge of the photo. */
  control: {
    position: 'absolute',
    top: PADDING + PHOTO.height - STEPPER_HEIGHT / 2,
    right: PADDING + PHOTO.width * 0.1,
    width: PHOTO.width * 0.8,
  },
});
