/*
 * Shows what a product search found, as a panel fed by the results and the loading flag in the
 * slice. The page decides when the panel is visible and whether the search failed, and a running
 * search opens it too. Without results a narrow strip holds a spinner, a failure or a notice; with
 * results a scrolling list takes its place.
 */
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { CatalogueItem } from '@/model/records/pickup';
import { Utils } from '@/services/utils';
import { sellerCatalogSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { Line, ListRow } from '@/ui/lists';
import { WSpinner, WText, WView } from '@/ui/widgets';

const { SELLER_CATALOG_SEARCHED_DATA, SELLER_CATALOG_SEARCH_LOADING } = AppConstants;

const connector = connect((state: RootState) => {
  const catalogue = sellerCatalogSlice.read(state);
  return {
    searched_data: catalogue[SELLER_CATALOG_SEARCHED_DATA],
    search_loading: catalogue[SELLER_CATALOG_SEARCH_LOADING],
  };
});

interface SearchResultsProps extends ConnectedProps<typeof connector> {
  isVisible: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  onPress: (product: CatalogueItem) => void;
}

/** The products found by their name, above the list of all. */
export const SearchResults = connector(function SearchResults(props: SearchResultsProps) {
  const { searched_data: found, search_loading: isLoading, hasFailed, onRetry, onPress } = props;
  const { height } = useWindowDimensions();
  // The page sets isVisible only when a search has ended, so the loading flag alone has to bring
  // up the spinner of a first search.
  if (!props.isVisible && !isLoading) return null;
  // Results in the slice take precedence over the flags: as long as there are some, the list is
  // drawn and not the spinner or the failure. Below, loading comes before failure because
  // hasFailed still tells of the previous search.
  if (!found.length) {
    return (
      <WView dial={5} style={[styles.panel, styles.strip]}>
        {isLoading ? (
          <WSpinner color={Colors.primary} />
        ) : hasFailed ? (
          <Failure what="The products" onRetry={onRetry} />
        ) : (
          <WText type="label">No Products Found!</WText>
        )}
      </WView>
    );
  }
  // With "handled", a tap on a row opens the product while the keyboard is up, where it would
  // otherwise only close the keyboard. The height is half the window's, so 400 of 800, and follows
  // a rotation.
  return (
    <FlatList
      data={found}
      keyExtractor={({ _id }) => _id}
      keyboardShouldPersistTaps="handled"
      ItemSeparatorComponent={Line}
      renderItem={({ item }) => (
        <ListRow onPress={() => onPress(item)} accessibilityLabel={item.productName}>
          <WText type="name" lines={2}>
            {item.productName}
          </WText>
        </ListRow>
      )}
      style={[styles.panel, { height: height / 2 }]}
    />
  );
});

/**
 * A FlatList grows and shrinks by default. Both are turned off so that the panel keeps its set
 * height beside the product list.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    flexShrink: 0,
    backgroundColor: Colors.white,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.15)',
  },
  strip: { minHeight: Utils.scaleSize(44) },
});
