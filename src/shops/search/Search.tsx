/*
 * Draws a search page whose typed text and whose results live apart: the text in component state,
 * the last search and its rows in the store. Typing fills the field at once but reaches
 * `searchShops` after a pause; that thunk empties the list, stores the text and loads again, and
 * the connected props bring the rows back. Focus and the clear button share `clearTextInput`,
 * which also drops a search that is still waiting.
 */
import { debounce } from 'es-toolkit/function/debounce';
import { Component } from 'react';
import { Keyboard, StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsScreensLog } from '@/analytics';
import { checkAppLocation } from '@/location/AddressActions';
import { AppConstants } from '@/model/constants';
import type { StoreListItem } from '@/model/records/shops';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { agentSlice, searchSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { StatusAlert } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { SearchInput } from '@/ui/forms';
import { PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { WText } from '@/ui/widgets';

import { foundShops, searchShops } from './SearchActions';
import { FoundShop } from './FoundShop';

/**
 * Milliseconds without a further key before a text is searched.
 */
const PAUSE = 500;

const connector = connect(
  (state: RootState) => ({
    found: foundShops.view(state),
    searchText: searchSlice.read(state)[AppConstants.SEARCH_TEXT],
  }),
  {
    searchShops,
    checkAppLocation,
    firebaseAnalyticsScreensLog,
  },
);

interface State {
  text: string;
}

/** Finds shops by their name. */
class SearchView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'Search'>,
  State
> {
  override state: State = { text: '' };

  /**
   * Keys 200 ms apart keep pushing the search back, so four of them lead to one search, 500 ms
   * after the last. `flush` runs a waiting search at once on submit, and `cancel` forgets it.
   */
  private readonly search = debounce((text: string) => this.props.searchShops(text), PAUSE);

  init = () => {
    this.clearTextInput();
    this.props.firebaseAnalyticsScreensLog('Search_store');
    return this.clearTextInput;
  };

  onChangeText = (text: string) => {
    this.setState({ text });
    this.search(text);
  };

  /**
   * The waiting search has to be cancelled first: left alone, it would fire after the list was
   * emptied and fill it with shops for a text that is no longer in the field. The empty text is
   * below the shortest that `foundShops` makes a query for.
   */
  clearTextInput = () => {
    this.search.cancel();
    this.setState({ text: '' });
    this.props.searchShops('');
  };

  goBack = () => {
    Keyboard.dismiss();
    this.props.navigation.goBack();
  };

  openShop = ({ id: vendorId }: StoreListItem) =>
    this.props.navigation.navigate('SellerDetails', { vendorId });

  renderShop = ({ item }: ListRenderItemInfo<StoreListItem>) => (
    <FoundShop shop={item} onPress={this.openShop} />
  );

  /** Says that nothing was found also before anything is searched, but not after a failure. */
  renderNothing() {
    // `searchText` is the search that was last dispatched, not the field's own text, so a retry
    // repeats what failed even if more was typed since.
    const { found, searchText, searchShops } = this.props;
    if (found.isLoading || found.rows.length) return undefined;
    if (found.hasFailed) {
      return <Failure what="The list" onRetry={() => searchShops(searchText)} />;
    }
    return (
      <WText type="label" center style={styles.nothing}>
        No Shops Found!
      </WText>
    );
  }

  renderShops() {
    // The rows belong to the store's text. The field may be ahead of it while the debounce waits,
    // so `state.text` would pair old rows with a new search.
    const { found, searchText } = this.props;
    return (
      <PagedList
        source={foundShops}
        args={[searchText]}
        renderItem={this.renderShop}
        ListHeaderComponent={
          found.rows.length ? <WText type="name">LISTED SHOPS</WText> : undefined
        }
        ListEmptyComponent={this.renderNothing()}
        contentContainerStyle={styles.shops}
      />
    );
  }

  override render() {
    return (
      <Page title="SEARCH ANY SHOP" onBack={this.goBack} onFocus={this.init}>
        <SearchInput
          placeholder="Enter shop name"
          value={this.state.text}
          isLoading={this.props.found.isLoading}
          icon={Images.AddStoreLocationSearchIcon}
          onChangeText={this.onChangeText}
          onClear={this.clearTextInput}
          onSubmit={this.search.flush}
          onFocus={() => void this.props.checkAppLocation()}
          style={styles.field}
        />
        {this.renderShops()}
        <StatusAlert slice={searchSlice} field={AppConstants.SEARCH_REQUEST_STATUS} />
        <StatusAlert slice={agentSlice} field={AppConstants.AGENT_DETAIL_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const Search = connector(SearchView);

const styles = StyleSheet.create({
  field: { margin: Utils.scaleSize(14) },
  shops: {
    gap: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(14),
    paddingBottom: Utils.scaleSize(20),
  },
  nothing: { marginTop: Utils.scaleSize(60), color: Colors.gray },
});
