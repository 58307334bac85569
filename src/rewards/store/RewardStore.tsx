/*
 * Puts the reward screen together: the banner with the balance on top and, below it, either the
 * coin history or three tabs that can also be swiped. When the page gets the focus, init requests
 * wallet, products, coupons and history; a guest gets an invitation to log in instead. Wallet data
 * and request states are read from the reward slice, while the component's own state holds just
 * the open tab and whether the history is shown. An alert follows four request states of the same
 * slice.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { OnBack } from '@/platform/window/OnBack';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { logout } from '@/session/signOut';
import { deviceSlice, rewardSlice, updateSkipLoginUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader, StatusAlert } from '@/ui/alerts';
import { Strings } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { SwipeArea, Tabs, WView } from '@/ui/widgets';

import { getCoinHistoryData, getWalletData } from '../CoinActions';
import { RewardCoinHistory } from '../history/RewardCoinHistory';
import { GetRedeemCouponData, GetRedeemProductData } from '../RewardActions';
import { CouponsPage } from './CouponsPage';
import { EarnPage } from './EarnPage';
import { GuestInvitation } from './GuestInvitation';
import { ProductsPage } from './ProductsPage';
import { RewardsBanner } from './RewardsBanner';
import { storeAlert } from './storeAlert';

const connector = connect(
  (state: RootState) => {
    // The total is made a number of at least 0: '120' gives 120, while undefined, text that isn't
    // a number and -5 all give 0. hasWallet means that some activities are known, not that there
    // are coins.
    const reward = rewardSlice.read(state);
    return {
      isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
      totalCoins: Math.max(Number(reward[AppConstants.REWARD_TOTAL_COINS]) || 0, 0),
      hasWallet: reward[AppConstants.REWARD_DATA].length > 0,
      isLoading: reward[AppConstants.REWARD_REQUEST_LOADING],
      hasFailed: reward[AppConstants.REWARD_REQUEST_STATUS].status === AppConstants.ERROR,
    };
  },
  {
    firebaseAnalyticsAction,
    getCoinHistoryData,
    GetRedeemCouponData,
    GetRedeemProductData,
    getWalletData,
    logout,
    updateSkipLoginUIConstraints,
  },
);

/**
 * The order counts: activeIndex, the route's tab and PRODUCTS are positions in this array, and
 * renderTab takes 0 as earning, 1 as products and the rest as coupons. Moving an entry means
 * changing those too.
 */
const tabs = [
  { title: Strings._earn, line: 36 },
  { title: Strings._products, line: 66 },
  { title: Strings._coupon, line: 60 },
];
const PRODUCTS = 1;

interface State {
  activeIndex: number;
  viewHistory: boolean;
}

/** Where coins are collected and spent. */
class RewardStoreView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'RewardStore'>,
  State
> {
  override state: State = { activeIndex: 0, viewHistory: false };

  /**
   * Page calls this on focus. For a signed-in user it returns the function that closes the
   * history; a guest, who sees no history, gets undefined.
   */
  init = () => {
    if (this.props.isGuest) {
      // The invitation takes up the page for a guest, so both login modals are hidden, and no
      // reward request is sent.
      this.props.updateSkipLoginUIConstraints({
        [AppConstants.SKIP_LOGIN_IS_MODAL_VISIBLE]: false,
        [AppConstants.SKIP_LOGIN_IS_FULL_MODAL_VISIBLE]: false,
      });
      return undefined;
    }
    // The four requests start side by side; none waits for another.
    this.loadWallet();
    void this.props.GetRedeemProductData();
    void this.props.GetRedeemCouponData();
    void this.props.getCoinHistoryData();
    const { tab } = this.props.route.params ?? {};
    // Without a tab in the route, the one that was open stays open.
    if (tab) this.showTab(tab);
    return this.onPressRewardHistory;
  };

  /** What is known already stays in view meanwhile. */
  loadWallet = () => void this.props.getWalletData(this.props.hasWallet ? 'redeem' : undefined);

  /**
   * An index outside the array is ignored, so callers needn't check the ends: on the first tab, a
   * step of -1 asks for tabs[-1], which is undefined, and nothing changes.
   */
  showTab = (activeIndex: number) => {
    if (tabs[activeIndex]) this.setState({ activeIndex });
  };

  /**
   * Handles presses on the tabs. Swiping calls showTab directly, so reaching the products by a
   * swipe sends no event.
   */
  onTab = (index: number) => {
    this.showTab(index);
    if (index !== PRODUCTS) return;
    this.props.firebaseAnalyticsAction('rewards_earn_redeem_click', 'rewardStore');
  };

  onPressViewHistory = () => this.setState({ viewHistory: true });

  onPressRewardHistory = () => this.setState({ viewHistory: false });

  /**
   * EarnPage reads the store itself and needs no props. The two catalogues take the same props, so
   * one element serves for both; as they are different components, a change of tab still mounts
   * the new list afresh.
   */
  renderTab() {
    const { navigation, totalCoins } = this.props;
    const { activeIndex } = this.state;
    if (!activeIndex) return <EarnPage />;
    const Catalogue = activeIndex === PRODUCTS ? ProductsPage : CouponsPage;
    return <Catalogue navigation={navigation} totalCoins={totalCoins} />;
  }

  /**
   * The banner stays in both views, since its link switches between them. OnBack is mounted only
   * with the history, so its handler applies just while there is a history to close. The open tab
   * is kept in the state meanwhile and is there again afterwards.
   */
  renderStore() {
    const { activeIndex, viewHistory } = this.state;
    return (
      <>
        <RewardsBanner
          totalEarn={this.props.totalCoins}
          viewHistory={viewHistory}
          onViewHistory={this.onPressViewHistory}
          onRewardHistory={this.onPressRewardHistory}
        />
        <WView flex style={styles.below}>
          {viewHistory ? (
            <>
              <OnBack onBack={this.onPressRewardHistory} />
              <RewardCoinHistory />
            </>
          ) : (
            <>
              <Tabs isFilled tabs={tabs} active={activeIndex} onPress={this.onTab} />
              <SwipeArea onSwipe={(step) => this.showTab(activeIndex + step)}>
                {this.renderTab()}
              </SwipeArea>
            </>
          )}
        </WView>
      </>
    );
  }

  /**
   * The order of the checks matters. Guests come first, as no wallet is requested for them. A
   * failure takes over the page only while no activities are known, so after a failed reload the
   * earlier ones stay in view. The loader is added to the store and doesn't replace it, which
   * keeps the lists mounted.
   */
  renderContent() {
    const { hasFailed, hasWallet, isGuest, isLoading } = this.props;
    if (isGuest) return <GuestInvitation onLogin={() => void this.props.logout()} />;
    if (hasFailed && !hasWallet) return <Failure what="Your wallet" onRetry={this.loadWallet} />;
    return (
      <WView flex>
        {this.renderStore()}
        {isLoading && <CustomLoader isAbove />}
      </WView>
    );
  }

  /**
   * The alert stands beside the content, so it stays mounted whichever of the three contents is
   * shown.
   */
  override render() {
    return (
      <Page title={Strings.rewardStore} hasMenu onFocus={this.init}>
        {this.renderContent()}
        <StatusAlert
          slice={rewardSlice}
          field={[
            AppConstants.REWARD_REDEEM_REQUEST_STATUS,
            AppConstants.REWARD_PRODUCT_REQUEST_STATUS,
            AppConstants.REWARD_COUPON_REQUEST_STATUS,
            AppConstants.REWARD_CART_ORDER_REQUEST_STATUS,
          ]}
          alertFor={storeAlert}
        />
      </Page>
    );
  }
}

export const RewardStore = connector(RewardStoreView);

const styles = StyleSheet.create({
  // In a low window, the tabs and a row keep their room.
  below: { minHeight: Utils.scaleSize(130) },
});
