/*
 * Passes the slice's products to ProductSections and chooses what to show when there are none. The
 * products and the loading flag come from the store, while the failure comes from the page, which
 * learns of it through the request's callback. An owner gets the rows without the control for the
 * quantity.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { CatalogueProduct } from '@/model/records/pickup';
import { Utils } from '@/services/utils';
import { sellerCatalogSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { WText } from '@/ui/widgets';

import { isOwnCatalogue } from '../CatalogueActions';
import { ProductSections } from '../products/ProductSections';

/**
 * Picks single fields, so that changes elsewhere in the slice, such as new search results, do not
 * redraw the list.
 */
const connector = connect((state: RootState) => {
  const catalogue = sellerCatalogSlice.read(state);
  return {
    catalogues: catalogue[AppConstants.SELLER_CATALOG_DATA],
    loading: catalogue[AppConstants.SELLER_CATALOG_REQUEST_LOADING],
    isOwner: isOwnCatalogue(state),
  };
});

interface CatalogueListProps extends ConnectedProps<typeof connector> {
  hasFailed: boolean;
  onRetry: () => void;
  onPress: (product: CatalogueProduct) => void;
}

/** The products of the chosen category. A change of the cart redraws this list and not its page. */
export const CatalogueList = connector(function CatalogueList(props: CatalogueListProps) {
  const { catalogues, loading, isOwner, hasFailed, onRetry, onPress } = props;
  // Loading is checked first: during a retry hasFailed still holds the last outcome, and the
  // failure would otherwise stay on show until the reply. The notice that nothing was found is
  // left for a load that ended well.
  const standIn = () => {
    if (loading) return undefined;
    if (hasFailed) return <Failure what="The products" onRetry={onRetry} />;
    return (
      <WText type="label" center style={styles.nothing}>
        No Catalogs Found!
      </WText>
    );
  };
  return (
    <ProductSections
      sections={catalogues}
      hasControl={!isOwner}
      onPress={onPress}
      ListEmptyComponent={standIn()}
      contentContainerStyle={styles.list}
    />
  );
});

const styles = StyleSheet.create({
  /** The button over the list must not hide the last row. */
  list: { paddingBottom: Utils.scaleSize(90) },
  nothing: { marginTop: Utils.scaleSize(60), color: Colors.gray },
});
