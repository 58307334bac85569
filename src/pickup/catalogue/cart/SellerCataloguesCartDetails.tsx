/*
 * Shows the chosen products with their totals and leads on to the choice of an address. The
 * store's catalogue passes through cartContents, which drops products with a count of zero and
 * then empty sections, and the result feeds both the product list and the sums below it. Nothing
 * is kept in the component itself, so a changed count reaches the screen through the store alone.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { FactLine } from '@/orders/parts/FactLine';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { sellerCatalogSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { Page } from '@/ui/pages';
import { MainButton, WText, WView } from '@/ui/widgets';

import { cartContents, totalsOf } from '../cartRules';
import { ProductSections } from '../products/ProductSections';
import { DottedRule, PriceDetails } from './PriceDetails';

/**
 * cartContents remembers its result per catalogue array, so an unrelated store change yields the
 * same list and connect sees equal props. Filtering afresh here would redraw the page on each
 * dispatch.
 */
const connector = connect((state: RootState) => ({
  cart_data: cartContents(sellerCatalogSlice.read(state)[AppConstants.SELLER_CATALOG_CART_DATA]),
}));

/** What the buyer has chosen in a shop's catalogue. */
class SellerCataloguesCartDetailsView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'SellerCataloguesCartDetails'>
> {
  proceed = () =>
    this.props.navigation.navigate('ChangeAddress', {
      from: 'Microwebsite',
      addressAddedBy: 'buyer',
    });

  renderSummary() {
    // One product listed at ₹100 and sold at ₹80 gives a price of 100, a discount of -20 and a
    // total of 80; with no saving, the closing sentence is left out.
    const { amount, total_amount, saving } = totalsOf(this.props.cart_data);
    return (
      <WView style={styles.summary}>
        <PriceDetails>
          <FactLine label="Price" value={`₹${amount}`} />
          <FactLine label="Discount" value={`-₹${saving}`} color={Colors.greenReal} />
          <DottedRule />
          <FactLine type="name" label="Total Amount" value={`₹${total_amount}`} />
          <DottedRule />
          {saving !== 0 && (
            <WText type="label" lines={2} color={Colors.greenReal}>
              You will save {saving} on this order
            </WText>
          )}
        </PriceDetails>
      </WView>
    );
  }

  override render() {
    const { cart_data } = this.props;
    // Sections without chosen products are already gone, so a length of zero means that nothing is
    // chosen.
    const isEmpty = !cart_data.length;
    return (
      <Page title="CART" foot={!isEmpty && <MainButton label="Proceed" onPress={this.proceed} />}>
        {isEmpty ? (
          <WView flex dial={5} style={styles.empty}>
            <WText type="label" center lines={0}>
              Looks like you don&apos;t have any products in your cart
            </WText>
          </WView>
        ) : (
          <ProductSections
            sections={cart_data}
            isCartLine
            ListFooterComponent={this.renderSummary()}
          />
        )}
      </Page>
    );
  }
}

export const SellerCataloguesCartDetails = connector(SellerCataloguesCartDetailsView);

const styles = StyleSheet.create({
  summary: { paddingVertical: Utils.scaleSize(18) },
  empty: { padding: Utils.scaleSize(30) },
});
