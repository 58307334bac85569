/*
 * The page on which a buyer browses one shop's products, narrows, sorts or searches them, and goes
 * on to a product or the cart. Mounting opens the catalogue of the shop in the route, and each
 * change of a filter is stored in the slice before the products are loaded again. The search text
 * and the outcomes of the requests live in the component's state, while products, results and cart
 * stay in the slice, where the child components read them.
 */
import { debounce } from 'es-toolkit/function/debounce';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { CatalogueItem } from '@/model/records/pickup';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { dropReplies, type Outcome } from '@/state/requests';
import {
  sellerCatalogSlice,
  updateCataloguesUIConstraints,
  type SellerCatalogState,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader } from '@/ui/alerts';
import { Images } from '@/ui/assets';
import { DropDownInput, SearchInput } from '@/ui/forms';
import { Page } from '@/ui/pages';
import { WRow } from '@/ui/widgets';

import {
  cataloguesData,
  fetchCatalogues,
  isOwnCatalogue,
  openCatalogue,
  SellerCategories,
} from '../CatalogueActions';
import { CartButton } from './CartButton';
import { CatalogueList } from './CatalogueList';
import { SearchResults } from './SearchResults';

const { SELLER_CATALOG_CATEGORY, SELLER_CATALOG_SEARCHED_DATA, SELLER_CATALOG_SORTING_OPTION } =
  AppConstants;

/**
 * Milliseconds without typing before a search is sent.
 */
const PAUSE = 300;

/**
 * The values go to the service unchanged as sortBy, and 0 is also what is sent when nothing was
 * chosen.
 */
const SORTING_OPTIONS = [
  { label: 'All Products', value: 0 },
  { label: 'Price : Low To High', value: 1 },
  { label: 'Price : High To Low', value: -1 },
] as const;

type Choice = Pick<
  SellerCatalogState,
  typeof SELLER_CATALOG_CATEGORY | typeof SELLER_CATALOG_SORTING_OPTION
>;

/**
 * The cart and the products are left out on purpose of this mapping: if they were read here, a
 * press on "+" would redraw the whole page.
 */
const connector = connect(
  (state: RootState) => {
    const catalogue = sellerCatalogSlice.read(state);
    return {
      loading: catalogue[AppConstants.SELLER_CATALOG_REQUEST_LOADING],
      catalogues_categories_options: catalogue[AppConstants.SELLER_CATALOG_CATEGORIES],
      isOwner: isOwnCatalogue(state),
    };
  },
  {
    cataloguesData,
    // Names the same field that fetchCatalogues fills, because a search may still be under way
    // when the text is cleared.
    clearSearch: () => dropReplies(sellerCatalogSlice, SELLER_CATALOG_SEARCHED_DATA, []),
    fetchCatalogues,
    openCatalogue,
    SellerCategories,
    updateCataloguesUIConstraints,
  },
);

/**
 * The two failures are kept apart, so that a failed search does not put a failure in place of the
 * products, and each retry repeats its own request.
 */
interface State {
  searchText: string;
  isSearchProductsVisible: boolean;
  hasSearchFailed: boolean;
  /** The products could not be loaded. */
  hasFailed: boolean;
}

/** A shop's products, from which a buyer fills a cart. */
class SellerCataloguesView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'SellerCatalogues'>,
  State
> {
  override state: State = {
    searchText: '',
    isSearchProductsVisible: false,
    hasSearchFailed: false,
    hasFailed: false,
  };

  /**
   * One debounced function for the life of the component, so that cancel and flush act on the same
   * timer. Typing "t", "te", "tea" with less than 300 ms between the letters sends one search, for
   * "tea".
   */
  private readonly search = debounce((text: string) => this.fetch(text), PAUSE);

  /** The shop from whose page this one was opened. */
  override componentDidMount() {
    // This also empties the cart, so a newly mounted page starts without one. The route may lack
    // params, and then no shop is set.
    void this.props.openCatalogue(this.props.route.params?.shop, this.onLoaded);
  }

  override componentWillUnmount() {
    // Otherwise a search still waiting would be sent after the page is gone.
    this.search.cancel();
  }

  load = () => void this.props.cataloguesData(this.onLoaded);

  /**
   * Also takes back an earlier failure once a load succeeds.
   */
  onLoaded = (outcome: Outcome) => this.setState({ hasFailed: outcome === AppConstants.ERROR });

  onValueChange = (choice: Partial<Choice>) => {
    // Has to come before the load, which reads category and order from the slice and not from its
    // arguments.
    this.props.updateCataloguesUIConstraints(choice);
    this.load();
  };

  onChangeText = (searchText: string) => {
    // The field shows the text at once; only the request waits for the pause.
    this.setState({ searchText });
    if (searchText) return this.search(searchText);
    // A search still waiting would otherwise go out after the text was cleared and open the panel
    // again.
    this.search.cancel();
    this.props.clearSearch();
    this.setState({ isSearchProductsVisible: false });
  };

  clearSearchText = () => this.onChangeText('');

  /**
   * Called directly by the retry, without the pause. The panel is opened on failure too, or the
   * buyer would not see that the search failed.
   */
  fetch = (text: string) =>
    void this.props.fetchCatalogues(text, (outcome) =>
      this.setState({
        isSearchProductsVisible: true,
        hasSearchFailed: outcome === AppConstants.ERROR,
      }),
    );

  hideSearch = () => this.setState({ isSearchProductsVisible: false });

  openProduct = (product: CatalogueItem) => {
    // The product travels through the slice, as navigate is given no params, so it is written
    // before the page changes.
    this.props.updateCataloguesUIConstraints({
      [AppConstants.SELLER_CATALOG_SINGLE_DATA]: product,
    });
    this.props.navigation.navigate('SellerCataloguesProductDetails');
  };

  openFound = (product: CatalogueItem) => {
    this.openProduct(product);
    // Clears the search behind the opened page, so that the way back leads to the products and not
    // to old results.
    this.clearSearchText();
  };

  openCart = () => this.props.navigation.navigate('SellerCataloguesCartDetails');

  /** The options are asked for again when they are needed, should they have failed to come. */
  onCategoryPress = () => {
    // The list is empty only before a reply or after a failure, since a successful one holds at
    // least "All Categories".
    if (!this.props.catalogues_categories_options.length) void this.props.SellerCategories();
  };

  /**
   * An option without a value falls back to '' for the category and 0 for the order. The category
   * is stored as a string, the order as a number.
   */
  renderFilters() {
    return (
      <WRow style={styles.filters}>
        <DropDownInput
          placeholder="Category"
          categories={this.props.catalogues_categories_options}
          onPress={this.onCategoryPress}
          onChange={({ value = '' }) =>
            this.onValueChange({ [SELLER_CATALOG_CATEGORY]: String(value) })
          }
          style={styles.filter}
        />
        <DropDownInput
          placeholder="Sort"
          categories={SORTING_OPTIONS}
          onChange={({ value = 0 }) =>
            this.onValueChange({ [SELLER_CATALOG_SORTING_OPTION]: value })
          }
          style={styles.filter}
        />
      </WRow>
    );
  }

  /**
   * Submitting flushes the debounce, which sends a waiting search at once. Owners get neither of
   * the two ways to the cart, the one in the header and the floating button. The retry of a search
   * uses the text as it now stands in the field.
   */
  override render() {
    const { loading, isOwner, navigation } = this.props;
    const { searchText, isSearchProductsVisible, hasSearchFailed, hasFailed } = this.state;
    return (
      <Page
        title={isOwner ? 'PRODUCTS' : 'ORDER NOW'}
        showCartIcon={!isOwner}
        onPressHeaderRight={isOwner ? undefined : this.openCart}
      >
        <SearchInput
          placeholder="Search any product"
          value={searchText}
          icon={Images.SearchHeaderIcon}
          onChangeText={this.onChangeText}
          onClear={this.clearSearchText}
          onSubmit={this.search.flush}
          onFocus={this.hideSearch}
          style={styles.search}
        />
        {this.renderFilters()}
        <SearchResults
          isVisible={isSearchProductsVisible}
          hasFailed={hasSearchFailed}
          onRetry={() => this.fetch(searchText)}
          onPress={this.openFound}
        />
        <CatalogueList hasFailed={hasFailed} onRetry={this.load} onPress={this.openProduct} />
        {!isOwner && <CartButton onPress={this.openCart} />}
        <CustomLoader isShowModalLoader isModalVisible={loading} onBack={navigation.goBack} />
      </Page>
    );
  }
}

export const SellerCatalogues = connector(SellerCataloguesView);

/**
 * With flex 1 the two filters share the row equally.
 */
const styles = StyleSheet.create({
  search: { marginHorizontal: Utils.scaleSize(14), marginTop: Utils.scaleSize(12) },
  filters: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(14) },
  filter: { flex: 1 },
});
