/*
 * Draws the button that leads from the products to the cart, labelled with a count taken from the
 * slice's cart list.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { AtWork } from '@/services/navigation/work';
import { Utils } from '@/services/utils';
import { sellerCatalogSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { MainButton, WView } from '@/ui/widgets';

import { cartContents, productsOf } from '../cartRules';

const connector = connect((state: RootState) => {
  const catalogue = sellerCatalogSlice.read(state)[AppConstants.SELLER_CATALOG_CART_DATA];
  // Counts products and not units: 3 of one and 2 of another give 2. The cart list can also hold
  // products at quantity 0, hence cartContents first. As the result is a plain number, connect
  // skips the redraw while it stays the same.
  return { count: productsOf(cartContents(catalogue)).length };
});

interface CartButtonProps extends ConnectedProps<typeof connector> {
  onPress: () => void;
}

/** Floats over the products and counts those in the cart. */
export const CartButton = connector(({ count, onPress }: CartButtonProps) => (
  <WView dial={5} pointerEvents="box-none" style={styles.layer}>
    {count > 0 && <AtWork />}
    <WView style={styles.button}>
      <MainButton label={`Go to Cart (${count})`} onPress={onPress} />
    </WView>
  </WView>
));

/**
 * The layer spans the full width, and its box-none lets touches beside the button through to the
 * list.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', right: 0, bottom: Utils.scaleSize(20), left: 0 },
  button: { minWidth: '55%', borderRadius: 24, boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)' },
});
