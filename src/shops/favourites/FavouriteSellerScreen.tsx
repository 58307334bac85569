import { Component } from 'react';
import { FlatList, StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { RefreshControl } from '@/platform/RefreshControl';
import { whileFocused, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import type { StoreRecord } from '@/state/records/shops';
import { agentSlice, shoppingSlice } from '@/state/slices';
import { StatusAlert } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert, CustomLoader } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { nextPage } from '@/ui/nextPage';
import { HeaderStrip } from '@/ui/pages';
import { WSpinner, WView } from '@/ui/widgets';

import { favouriteShops } from '../ShopListActions';
import { FavouriteSellerComponent } from './FavouriteSellerComponent';
import { NoFavourites } from './NoFavourites';
import { RemovalWarning } from './RemovalWarning';
import { removeFavourite } from './removeFavourite';

const connector = connect((state: RootState) => ({ favourites: favouriteShops.view(state) }), {
  firebaseAnalyticsAction,
  loadFavourites: favouriteShops.load,
  loadMoreFavourites: favouriteShops.loadMore,
  refreshFavourites: favouriteShops.refresh,
  removeFavourite,
});

interface State {
  /** The shop that is to go, while its buyer is told what that means. */
  doomed?: StoreRecord | undefined;
}

/** The shops that a buyer marked as favourites or listed. */
class FavouriteSellerView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'FavouriteSellerScreen'>,
  State
> {
  override state: State = {};

  private readonly paging = nextPage(() => void this.props.loadMoreFavourites());
  private stopWatching?: () => void;

  override componentDidMount() {
    this.stopWatching = whileFocused(this.props.navigation, () => void this.props.loadFavourites());
  }

  override componentWillUnmount() {
    this.stopWatching?.();
  }

  refresh = () => void this.props.refreshFavourites();

  openShop = ({ _id: vendorId }: StoreRecord) => {
    this.props.firebaseAnalyticsAction('Favorite_seller_store_profile_tap', 'favseller', vendorId);
    this.props.navigation.navigate('SellerDetails', { vendorId });
  };

  onHeartPress = (shop: StoreRecord) => {
    if (shop.freeDelivery && shop.customerListedSeller) this.setState({ doomed: shop });
    else void this.props.removeFavourite(shop);
  };

  closeWarning = () => this.setState({ doomed: undefined });

  remove = () => {
    const { doomed } = this.state;
    this.closeWarning();
    if (doomed) void this.props.removeFavourite(doomed);
  };

  renderShop = ({ item }: ListRenderItemInfo<StoreRecord>) => (
    <FavouriteSellerComponent
      shop={item}
      onSellerPress={this.openShop}
      onHeartPress={this.onHeartPress}
    />
  );

  renderShops() {
    const { rows, isEmpty, isLoading, isLoadingMore, isRefreshing } = this.props.favourites;
    if (isLoading && !rows.length) return <CustomLoader />;
    return (
      <FlatList
        data={rows}
        numColumns={2}
        keyExtractor={({ _id }) => _id}
        renderItem={this.renderShop}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={this.refresh} />}
        {...this.paging}
        ListEmptyComponent={
          isEmpty ? (
            <NoFavourites onShop={() => this.props.navigation.navigate('Shop')} />
          ) : undefined
        }
        ListFooterComponent={
          isLoadingMore ? (
            <WView style={styles.footer}>
              <WSpinner color={Colors.primary} />
            </WView>
          ) : undefined
        }
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.grid}
      />
    );
  }

  override render() {
    return (
      <WView flex backgroundColor={Colors.white}>
        <HeaderStrip
          HeaderTitle="MY FAVOURITES"
          logoWithTovi={false}
          showToviIcon={false}
          showVeryLagerLabel
          isShowMenuIcon={false}
          onPressHeaderLeft={this.props.navigation.goBack}
        />
        {this.renderShops()}
        <RemovalWarning
          visible={Boolean(this.state.doomed)}
          onCancel={this.closeWarning}
          onRemove={this.remove}
        />
        <StatusAlert
          slice={shoppingSlice}
          field={AppConstants.SELLER_FAVORITE_REQUEST_STATUS}
          show={CustomAlert}
        />
        <StatusAlert
          slice={agentSlice}
          field={AppConstants.AGENT_DETAIL_REQUEST_STATUS}
          show={CustomAlert}
        />
      </WView>
    );
  }
}

export const FavouriteSellerScreen = connector(FavouriteSellerView);

const styles = StyleSheet.create({
  grid: { flexGrow: 1, paddingHorizontal: Utils.scaleSize(8), paddingBottom: Utils.scaleSize(60) },
  row: { justifyContent: 'space-between' },
  footer: { paddingTop: Utils.scaleSize(15) },
});
