/*
 * Lists the coupons and walks a purchase through its steps. A press on a row reports the click and
 * opens the details; a press on its button keeps the coupon in the state and shows the alert that
 * asks for consent. Consent closes the alert, places the order under a loader and, after a truthy
 * reply, reloads the coupons. The coupon in the state links these steps, so ask has to run before
 * onBuy.
 */
import { Component } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import type { RewardItem } from '@/model/records/rewards';
import type { ScreenProps } from '@/services/navigation';
import { CustomLoader } from '@/ui/alerts';
import { ListComponent } from '@/ui/cards';
import { Line, PagedList } from '@/ui/lists';
import { swipedList } from '@/ui/widgets';

import { UnlockCouponAlert } from '../coupon/UnlockCouponAlert';
import { rewardCoupons } from '../RewardActions';
import { RewardOrderPlace } from '../RewardOrderActions';
import { CouponCard } from './CouponCard';

/**
 * No state is mapped, so changes in the store don't redraw the page by themselves; a new balance
 * arrives as a prop.
 */
const connector = connect(null, {
  firebaseAnalyticsAction,
  reloadCoupons: rewardCoupons.loadQuietly,
  RewardOrderPlace,
});

interface CouponsPageProps extends ConnectedProps<typeof connector> {
  navigation: ScreenProps<'RewardStore'>['navigation'];
  totalCoins: number;
}

interface State {
  /** The one whose button was pressed last. */
  coupon?: RewardItem;
  isAsking: boolean;
  /**
   * True from the placing of the order until its reply; it shows the loader.
   */
  isUnlocking: boolean;
}

class CouponsPageView extends Component<CouponsPageProps, State> {
  override state: State = { isAsking: false, isUnlocking: false };

  open = (coupon: RewardItem) => {
    const name = 'Rewards_redeem_coupon_click';
    this.props.firebaseAnalyticsAction(name, 'rewardStore', coupon._id, coupon.type);
    this.props.navigation.navigate('CouponDetails', { productDetails: coupon });
  };

  ask = (coupon: RewardItem) => {
    const name = 'rewards_redeem_coupon_unlock';
    this.props.firebaseAnalyticsAction(name, 'rewardStore', coupon._id, coupon.type);
    // Coupon and flag change in one update, so the alert appears with the price of the coupon just
    // pressed.
    this.setState({ coupon, isAsking: true });
  };

  onCancel = () => {
    // The coupon stays in the state, so the alert's price doesn't fall back to 0 as it closes.
    this.setState({ isAsking: false });
    this.props.firebaseAnalyticsAction('unlock_coupon_no_click', 'rewardStore');
  };

  onProceed = () => {
    this.props.firebaseAnalyticsAction('unlock_coupon_yes_click', 'rewardStore');
    this.setState({ isAsking: false });
    // onBuy runs without a pause up to its await, so the alert closes and the loader shows within
    // the same press.
    void this.onBuy();
  };

  /** The store's alert tells the code, or why there is none. */
  async onBuy() {
    // Read before the await, so the order is for the coupon that was agreed to, whatever the state
    // holds later.
    const { coupon } = this.state;
    if (!coupon) return;
    this.setState({ isUnlocking: true });
    const reply = await this.props.RewardOrderPlace(coupon._id);
    this.setState({ isUnlocking: false });
    // A falsy reply leaves the list as it is. The reload isn't awaited, as nothing here depends on
    // its end.
    if (reply) void this.props.reloadCoupons();
  }

  /**
   * Being a field, it is the same function at each render. That is why the list also gets the
   * balance as extraData: the rows' buttons depend on it, and neither the source nor this function
   * changes with it.
   */
  renderCoupon = ({ item }: ListRenderItemInfo<RewardItem>) => (
    <CouponCard
      coupon={item}
      totalCoins={this.props.totalCoins}
      onPress={() => this.open(item)}
      onUnlock={() => this.ask(item)}
    />
  );

  override render() {
    const { coupon, isAsking, isUnlocking } = this.state;
    return (
      <>
        <PagedList
          source={rewardCoupons}
          extraData={this.props.totalCoins}
          renderItem={this.renderCoupon}
          ItemSeparatorComponent={Line}
          empty={<ListComponent label="No Coupons Found!" />}
          style={swipedList}
        />
        <UnlockCouponAlert
          visible={isAsking}
          coinPrice={coupon?.coinPrice ?? 0}
          balance={this.props.totalCoins}
          onCancel={this.onCancel}
          onProceed={this.onProceed}
        />
        <CustomLoader isShowModalLoader isModalVisible={isUnlocking} />
      </>
    );
  }
}

export const CouponsPage = connector(CouponsPageView);
