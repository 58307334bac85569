/*
 * Lists the cart by category inside the checkout's own scrolling page; nestedScrollEnabled lets
 * the inner list scroll there on Android.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import type { CatalogueSection } from '@/model/records/pickup';
import { Utils } from '@/services/utils';
import { WView } from '@/ui/widgets';

import { ProductRow } from '../products/ProductRow';
import { SectionHeading } from '../products/ProductSections';

/** The cart, which scrolls by itself so that the price stays near. */
export function CheckoutCart({ cart }: { cart: CatalogueSection[] }) {
  // On a window 660 high, up to two categories get at most 300 and more get 440.
  const maxHeight = useWindowDimensions().height / (cart.length > 2 ? 1.5 : 2.2);
  return (
    <ScrollView nestedScrollEnabled style={[styles.cart, { maxHeight }]}>
      {cart.map(({ categoryName, data }) => (
        <Fragment key={categoryName}>
          <SectionHeading>{categoryName}</SectionHeading>
          <WView style={styles.products}>
            {data.map((product) => (
              <ProductRow key={product._id} product={product} isCartLine lowest={1} />
            ))}
          </WView>
        </Fragment>
      ))}
    </ScrollView>
  );
}

/**
 * A ScrollView grows by default; 0 keeps a short cart as low as its content.
 */
const styles = StyleSheet.create({
  cart: { flexGrow: 0 },
  products: { gap: Utils.scaleSize(10) },
});
