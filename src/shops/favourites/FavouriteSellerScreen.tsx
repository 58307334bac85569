/*
 * Shows the buyer's favourite shops as a paged list in two columns, loaded through the page's
 * focus handler. A tap on a shop opens its details, and a tap on its cross removes it, either at
 * once or after a warning. The warning hangs on a single state field: it is visible as long as
 * `doomed` holds a shop. Two alerts watch separate status fields, one in the shopping slice for
 * the list's requests and one in the agent slice.
 */
import { Component } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { agentSlice, shoppingSlice } from '@/state/slices';
import { StatusAlert } from '@/ui/alerts';
import { PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';

import { favouriteShops } from '../ShopListActions';
import { FavouriteSellerComponent } from './FavouriteSellerComponent';
import { NoFavourites } from './NoFavourites';
import { RemovalWarning } from './RemovalWarning';
import { removeFavourite } from './removeFavourite';

/**
 * No state is mapped to props: the list gets its source directly, and only the actions are bound
 * here.
 */
const connector = connect(null, {
  firebaseAnalyticsAction,
  loadFavourites: favouriteShops.load,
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

  /**
   * Given to the page as onFocus, so coming back to the page asks for the favourites again.
   */
  init = () => void this.props.loadFavourites();

  openShop = ({ _id: vendorId }: StoreRecord) => {
    this.props.firebaseAnalyticsAction('Favorite_seller_store_profile_tap', 'favseller', vendorId);
    this.props.navigation.navigate('SellerDetails', { vendorId });
  };

  /**
   * Both flags are needed for the warning. A shop with free delivery that no customer listed goes
   * at once, and so does a listed one without free delivery.
   */
  onHeartPress = (shop: StoreRecord) => {
    if (shop.freeDelivery && shop.customerListedSeller) this.setState({ doomed: shop });
    else void this.props.removeFavourite(shop);
  };

  closeWarning = () => this.setState({ doomed: undefined });

  /**
   * Takes the shop out of the state before the warning is closed, since closing clears it. If no
   * shop is waiting any more, nothing is removed.
   */
  remove = () => {
    const { doomed } = this.state;
    this.closeWarning();
    if (doomed) void this.props.removeFavourite(doomed);
  };

  /**
   * A field and not an inline function, so the list gets the same renderer each time and opening
   * the warning does not hand it a new one.
   */
  renderShop = ({ item }: ListRenderItemInfo<StoreRecord>) => (
    <FavouriteSellerComponent
      shop={item}
      onSellerPress={this.openShop}
      onHeartPress={this.onHeartPress}
    />
  );

  override render() {
    return (
      <Page title="MY FAVOURITES" onFocus={this.init}>
        <PagedList
          source={favouriteShops}
          numColumns={2}
          renderItem={this.renderShop}
          empty={<NoFavourites onShop={() => this.props.navigation.navigate('Shop')} />}
          columnWrapperStyle={styles.row}
          contentContainerStyle={styles.grid}
        />
        <RemovalWarning
          visible={Boolean(this.state.doomed)}
          onCancel={this.closeWarning}
          onRemove={this.remove}
        />
        <StatusAlert slice={shoppingSlice} field={AppConstants.SELLER_FAVORITE_REQUEST_STATUS} />
        <StatusAlert slice={agentSlice} field={AppConstants.AGENT_DETAIL_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const FavouriteSellerScreen = connector(FavouriteSellerView);

/**
 * Pushes the two cards of a row to its edges. A card that is alone in its row stays at the left.
 */
const styles = StyleSheet.create({
  grid: { paddingHorizontal: Utils.scaleSize(8), paddingBottom: Utils.scaleSize(60) },
  row: { justifyContent: 'space-between' },
});
