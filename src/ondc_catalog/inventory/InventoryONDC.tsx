/*
 * Shows the seller's inventory as a paged list under status tabs, a search field and a stock
 * filter. The choice lives in the store: a handler writes it there first and then loads, because
 * the query of inventoryData reads it from the store and takes no arguments. Tabs and the filter
 * load at once, while typing loads after a pause. The local state holds just the product awaiting
 * a confirmed deletion and whether a reload may cover the screen with the loader. Unmounting
 * cancels a waiting search before it resets the choice.
 */
import { debounce } from 'es-toolkit/function/debounce';
import { Component } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ONDCCatalogItem } from '@/model/records/ondcCatalog';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import type { ValuesOf } from '@/state/forms';
import { inventorySlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert, CustomLoader, StatusAlert } from '@/ui/alerts';
import { Images } from '@/ui/assets';
import { DropDownInput, SearchInput } from '@/ui/forms';
import { PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { CountTabs, MainButton, WText, WView } from '@/ui/widgets';

import { editCatalogue } from '../OndcCatalogActions';
import {
  deleteCatalogue,
  inventoryChoice,
  inventoryData,
  leaveInventory,
  updateCataloguesAvailableQuantity,
} from './OndcInventoryActions';
import { InventoryCard } from './InventoryCard';

/**
 * Milliseconds without a further keystroke before the search is sent.
 */
const PAUSE = 500;

/**
 * The position of a tab is what gets stored as status, so the order must match that of statuses in
 * OndcInventoryActions: tab 2 is Pending here and 'pending' there. The count is the key under
 * which the server's counts hold the tab's number.
 */
const InventoryStatusTabs = [
  { title: 'All', count: 'totalCount' },
  { title: 'Active', count: 'activeCount' },
  { title: 'Pending', count: 'pendingCount' },
  { title: 'Rejected', count: 'rejectedCount' },
  { title: 'Drafted', count: 'draftedCount' },
] as const;

/**
 * The value goes into the list's query as it is. The first one, '', is also what onChooseStocks
 * falls back to.
 */
const StockFilterOptions = [
  { label: 'All Catalogs', value: '' },
  { label: 'Out of Stocks', value: '1' },
  { label: 'Low Stocks', value: '50' },
];

const connector = connect(
  (state: RootState) => {
    // Rows already present tell a reload from a first load: loading with 0 rows gives isReloading
    // false, loading with 20 gives true.
    const { isLoading, rows } = inventoryData.view(state);
    return {
      // The first load has the list's own loader.
      isReloading: isLoading && rows.length > 0,
      counts: inventorySlice.read(state)[AppConstants.INVENTORY_CATALOG_COUNTS],
      ...inventoryChoice.read(state),
    };
  },
  {
    deleteCatalogue,
    editCatalogue,
    leaveInventory,
    loadInventory: inventoryData.load,
    updateCataloguesAvailableQuantity,
    writeChoice: inventoryChoice.write,
  },
);

interface State {
  /** The product that is to be deleted, which the alert asks about. */
  doomed?: ONDCCatalogItem | undefined;
  /** The loader lies above the list, where it would take the focus from the search. */
  hasLoader: boolean;
}

/** What a seller offers on the network. */
class InventoryONDCView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'InventoryONDC'>,
  State
> {
  /**
   * Starts without the loader, as opening the screen is no choice of a tab or filter.
   */
  override state: State = { hasLoader: false };

  /**
   * Props are read when the pause ends, and the load then takes the text from the store, so the
   * latest text is searched even though no argument is passed.
   */
  private readonly search = debounce(() => void this.props.loadInventory(), PAUSE);

  /**
   * The cancel comes first: a search still waiting would otherwise load the list after the screen
   * has gone.
   */
  override componentWillUnmount() {
    this.search.cancel();
    this.props.leaveInventory();
  }

  /**
   * Runs whenever the page gets the focus, so a return from the product form reads the list again,
   * without covering it.
   */
  init = () => {
    this.setState({ hasLoader: false });
    void this.props.loadInventory();
  };

  /**
   * Any waiting search is cancelled because this load already includes the text typed so far;
   * without that a second, equal request would follow. The choice has to be written before the
   * load, which reads it from the store.
   */
  choose(choice: Partial<ValuesOf<typeof inventoryChoice>>) {
    this.search.cancel();
    this.setState({ hasLoader: true });
    this.props.writeChoice(choice);
    void this.props.loadInventory();
  }

  /**
   * A press on the tab that is already active neither shows the loader nor sends a request.
   */
  onPressTab = (status: number) => {
    if (status !== this.props.status) this.choose({ status });
  };

  /**
   * An option without a value counts as '', so it compares equal to the unfiltered choice.
   */
  onChooseStocks = ({ value: stocks = '' }: { value?: string }) => {
    if (stocks !== this.props.stocks) this.choose({ stocks });
  };

  /**
   * The text is stored at once, so the field keeps up with the typing, and just the request waits.
   * Typing "tea" with less than 500 ms between the letters causes one load, for "tea". Clearing
   * the field takes the same path with ''.
   */
  onChangeText = (search: string) => {
    this.setState({ hasLoader: false });
    this.props.writeChoice({ search });
    this.search();
  };

  /**
   * The product is handed over before the navigation, so that the form doesn't open ahead of it.
   */
  onPressEdit = (item: ONDCCatalogItem) => {
    this.props.editCatalogue(item);
    this.props.navigation.navigate('AddCatalogONDC', { from: 'editCatalogue' });
  };

  openForm = () => this.props.navigation.navigate('AddCatalogONDC', { from: 'sellerDrawer' });

  /**
   * Setting the product is what opens the alert, whose visibility is Boolean(doomed).
   */
  askToDelete = (doomed: ONDCCatalogItem) => this.setState({ doomed });

  closeAlert = () => this.setState({ doomed: undefined });

  /**
   * Hangs on the alert's discard button, which is labelled YES here, while the proceed button says
   * NO and closes it. The product is taken from the state before it is cleared there, and the
   * loader is allowed for the reload that follows.
   */
  onPressDelete = () => {
    const { doomed } = this.state;
    this.setState({ doomed: undefined, hasLoader: true });
    if (doomed) void this.props.deleteCatalogue(doomed);
  };

  /**
   * The callbacks are class fields or bound action creators and keep their identity between
   * renders, so a memoised card is drawn again just for a changed item. Inline functions here
   * would undo that.
   */
  renderItem = ({ item }: ListRenderItemInfo<ONDCCatalogItem>) => (
    <InventoryCard
      item={item}
      onSwitch={this.props.updateCataloguesAvailableQuantity}
      onEdit={this.onPressEdit}
      onDelete={this.askToDelete}
    />
  );

  /**
   * Tabs show a dash until there are counts, and 0 for a count the server left out. During a
   * reload the search field shows its own spinner if hasLoader is false; otherwise the loader
   * above the page does, so the two don't appear together.
   */
  renderFilters() {
    const { counts, search, status, stocks, isReloading } = this.props;
    return (
      <>
        <CountTabs
          tabs={InventoryStatusTabs.map(({ title, count }) => ({
            title,
            count: counts ? (counts[count] ?? 0) : '–',
          }))}
          active={status}
          onPress={this.onPressTab}
        />
        <WView style={styles.filters}>
          <SearchInput
            placeholder="Search by Product Name/EAN Number"
            value={search}
            onChangeText={this.onChangeText}
            onClear={() => this.onChangeText('')}
            onSubmit={this.search.flush}
            isLoading={isReloading && !this.state.hasLoader}
            icon={Images.SearchHeaderIcon}
          />
          <DropDownInput
            categories={StockFilterOptions}
            value={StockFilterOptions.find(({ value }) => value === stocks)}
            onChange={this.onChooseStocks}
          />
        </WView>
      </>
    );
  }

  override render() {
    const { isReloading } = this.props;
    const { doomed, hasLoader } = this.state;
    return (
      <Page title="INVENTORY" hasMenu onFocus={this.init}>
        {this.renderFilters()}
        <PagedList
          source={inventoryData}
          renderItem={this.renderItem}
          contentContainerStyle={styles.list}
          empty={
            <WView flex dial={5} style={styles.nothing}>
              <WText type="heading">No Catalogs Found!</WText>
              <MainButton label="+ Add Products" onPress={this.openForm} />
            </WView>
          }
        />
        <CustomLoader isShowModalLoader isModalVisible={hasLoader && isReloading} />
        <CustomAlert
          isModalVisible={Boolean(doomed)}
          title="Are you sure?"
          description="Do you really want to delete this record?"
          alertType={AppConstants.DELETE}
          proceedText={AppConstants.NO}
          onPressProceed={this.closeAlert}
          discardTxt={AppConstants.YES}
          OnPressDiscard={this.onPressDelete}
          ignoresBack
        />
        <StatusAlert slice={inventorySlice} field={AppConstants.INVENTORY_CATALOG_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const InventoryONDC = connector(InventoryONDCView);

const styles = StyleSheet.create({
  filters: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(12) },
  list: {
    gap: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(12),
    paddingBottom: Utils.scaleSize(16),
  },
  nothing: { gap: Utils.scaleSize(16) },
});
