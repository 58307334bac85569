/*
 * Shows one product with its pictures and, below them, related products under category headings.
 * The product comes from the store and not from the route: pressing a related one writes it there,
 * and the same screen draws again with it. For the owner of the catalogue the cart icon, the
 * buying row and the quantity controls all disappear together.
 */
import { Component } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { CatalogueProduct } from '@/model/records/pickup';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { sellerCatalogSlice, updateCataloguesUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { Pager } from '@/ui/lists';
import { Page } from '@/ui/pages';

import { moreProducts, productsOf } from '../cartRules';
import { isOwnCatalogue } from '../CatalogueActions';
import { ProductSections } from '../products/ProductSections';
import { ProductHead } from './ProductHead';

const connector = connect(
  (state: RootState) => {
    const catalogue = sellerCatalogSlice.read(state);
    return {
      catalogues_cart_data: catalogue[AppConstants.SELLER_CATALOG_CART_DATA],
      single_catalogue_data: catalogue[AppConstants.SELLER_CATALOG_SINGLE_DATA],
      isOwner: isOwnCatalogue(state),
    };
  },
  { updateCataloguesUIConstraints },
);

/**
 * An undefined list becomes an empty one, so the pager gets an array even for a product without
 * pictures.
 */
function Pictures({ addresses = [] }: { addresses: string[] | undefined }) {
  // Three tenths of the window, so 240 in a window 800 high. The hook draws again when the window
  // changes, and the outer box and the pages share the number so that they stay equally high.
  const height = useWindowDimensions().height * 0.3;
  return (
    <View style={{ height }}>
      <Pager
        items={addresses}
        renderPage={(uri, width) => (
          <View style={[styles.page, { width, height }]}>
            <Photo uri={uri} resizeMode="contain" style={styles.picture} />
          </View>
        )}
        dotColor={Colors.grayBg}
        shownDotColor="rgb(60, 60, 60)"
        dotsStyle={styles.dots}
      />
    </View>
  );
}

const headingOf = (category: string) => `More "${category}" Products`;

/** A product, and under it what else the shop has of its kind. */
class SellerCataloguesProductDetailsView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'SellerCataloguesProductDetails'>
> {
  /** The cart knows how many of the product it holds. */
  get product(): CatalogueProduct {
    const { catalogues_cart_data: catalogue, single_catalogue_data: shown } = this.props;
    // The copy in the cart data wins because it carries the current count; the one that was
    // pressed may hold an older count.
    const known = productsOf(catalogue).find(({ _id }) => _id === shown._id);
    // Not found in the cart data means none held: quantity 0 makes QuantityControl show "Add",
    // whatever count the pressed copy had.
    return known ?? ({ ...shown, quantity: 0 } as CatalogueProduct);
  }

  /**
   * No navigation happens here. The new _id reaches render through the store and changes both keys
   * there, which starts the pictures and the list afresh.
   */
  openProduct = (product: CatalogueProduct) =>
    this.props.updateCataloguesUIConstraints({
      [AppConstants.SELLER_CATALOG_SINGLE_DATA]: product,
    });

  /**
   * Replacing takes this page off the stack, so going back from the cart does not return to it.
   */
  openCart = () => this.props.navigation.replace('SellerCataloguesCartDetails');

  /**
   * Keys hang on _id alone: another product mounts a new pager and a new list, back at their
   * beginnings, while a changed count keeps the _id and so leaves the reader's place as it is.
   */
  override render() {
    const { isOwner, catalogues_cart_data: catalogue } = this.props;
    // Read once for the whole render, since every read searches the cart data again and may build
    // a new object.
    const { product } = this;
    // Undefined serves as the sign for an owner: ProductHead leaves out its buying row on it, and
    // the header gets no handler.
    const onCart = isOwner ? undefined : this.openCart;
    return (
      <Page title="PRODUCT DETAILS" showCartIcon={!isOwner} onPressHeaderRight={onCart}>
        <Pictures key={product._id} addresses={product.productImages} />
        <ProductSections
          key={`more than ${product._id}`}
          sections={moreProducts(catalogue, product)}
          headingOf={headingOf}
          hasControl={!isOwner}
          onPress={this.openProduct}
          ListHeaderComponent={<ProductHead product={product} onCart={onCart} />}
          contentContainerStyle={styles.list}
        />
      </Page>
    );
  }
}

export const SellerCataloguesProductDetails = connector(SellerCataloguesProductDetailsView);

const styles = StyleSheet.create({
  page: { padding: Utils.scaleSize(12) },
  picture: { flex: 1, borderRadius: 12, backgroundColor: Colors.transparent },
  dots: {
    position: 'absolute',
    right: 0,
    bottom: Utils.scaleSize(20),
    left: 0,
  },
  list: { paddingBottom: Utils.scaleSize(24) },
});
