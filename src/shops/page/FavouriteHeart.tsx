/*
 * Shows a heart that adds a shop to the favourites at once but asks before removing it. Whether it
 * is filled comes from the shop passed in, not from local state, so it changes only when the
 * parent hands down an updated record. Requests go through keepFavourite, and the agent slice
 * supplies both the busy flag and the status shown by StatusAlert. The one thing kept locally is
 * whether the question is open.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import { Utils } from '@/services/utils';
import { agentSlice, deviceSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert, StatusAlert } from '@/ui/alerts';
import { Colors, Images, Strings } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { askToSignIn } from '@/session/askToSignIn';
import { categoryOf, logoOf } from '../shopFacts';
import { keepFavourite } from './favouriteActions';

/**
 * The busy flag carries no shop id, so while it is set each mounted heart shows the spinner, not
 * just the one pressed.
 */
const connector = connect(
  (state: RootState) => ({
    isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
    isBusy: Boolean(agentSlice.read(state)[AppConstants.AGENT_ADD_TO_FAVORITE_REQUEST_LOADING]),
  }),
  { askToSignIn, firebaseAnalyticsAction, keepFavourite },
);

interface State {
  /** Asks whether to remove the shop. */
  visible: boolean;
}

/** Keeps a shop among the buyer's favourites, or takes it out again. */
class FavouriteHeartView extends Component<
  ConnectedProps<typeof connector> & { shop: StoreRecord },
  State
> {
  override state: State = { visible: false };

  /**
   * Guests are caught first, so neither the question nor a request can start without signing in.
   * After that only a shop that is already a favourite leads to the question.
   */
  onAddRemoveFavourite = () => {
    if (this.props.isGuest) this.props.askToSignIn();
    else if (this.props.shop.isFavorite) this.setState({ visible: true });
    else void this.add();
  };

  /**
   * Waits for the answer, so an addition is logged only when keepFavourite resolves to a truthy
   * value.
   */
  async add() {
    if (await this.props.keepFavourite(this.props.shop._id, true)) {
      this.log('store_profile_favorite_tap');
    }
  }

  /**
   * Unlike an addition, a removal is logged on confirmation, before its outcome is known. The
   * alert is closed first, so it doesn't stay over the page during the request.
   */
  onRemove = () => {
    this.closeAlert();
    this.log('store_profile_unfavorite');
    void this.props.keepFavourite(this.props.shop._id, false);
  };

  closeAlert = () => this.setState({ visible: false });

  log(name: 'store_profile_favorite_tap' | 'store_profile_unfavorite') {
    this.props.firebaseAnalyticsAction(name, '/user/favshop', this.props.shop._id, name);
  }

  /**
   * Shown inside the question, so that the buyer sees which shop is about to be removed.
   */
  renderShop() {
    const { shop } = this.props;
    return (
      <WView dial={5} style={styles.shop}>
        <Photo uri={logoOf(shop)} style={styles.logo} />
        <WText type="heading" center lines={2}>
          {shop.storeName}
        </WText>
        <WText type="label" center color={Colors.gray}>
          {categoryOf(shop)}
        </WText>
      </WView>
    );
  }

  /**
   * The spinner takes the place of the touchable, so a second press can't reach the handler while
   * a request runs. The alerts stand outside that choice and stay mounted in both cases.
   */
  override render() {
    const { isBusy } = this.props;
    const isFavourite = Boolean(this.props.shop.isFavorite);
    return (
      <>
        {isBusy ? (
          <WSpinner color={Colors.primary} />
        ) : (
          <WTouchable
            onPress={this.onAddRemoveFavourite}
            accessibilityLabel="Favourite"
            selected={isFavourite}
          >
            {isFavourite ? Images.FavShopHeartIcon : Images.HeartOutlineIcon}
          </WTouchable>
        )}
        <CustomAlert
          isModalVisible={this.state.visible}
          storeAlert
          storeComponent={this.renderShop()}
          description="Do you want to remove this shop from favourites?"
          proceedText={Strings.remove}
          onPressProceed={this.onRemove}
          discardTxt={AppConstants.CANCEL}
          OnPressDiscard={this.closeAlert}
        />
        <StatusAlert slice={agentSlice} field={AppConstants.AGENT_DETAIL_REQUEST_STATUS} />
      </>
    );
  }
}

export const FavouriteHeart = connector(FavouriteHeartView);

const styles = StyleSheet.create({
  shop: { gap: Utils.scaleSize(4) },
  logo: {
    width: Utils.scaleSize(70),
    height: Utils.scaleSize(70),
    marginBottom: Utils.scaleSize(4),
    borderRadius: Utils.scaleSize(10),
  },
});
