/*
 * Shows one coupon, either on offer in the store or already bought, depending on whether the route
 * carries an order. On focus the coupon is loaded through the matching action, and the code in
 * state decides which form the page takes: undefined means locked, with a redeem button, and a
 * string means unlocked. Redeeming opens a confirmation, whose approval runs unlock; that places
 * the order and stores the code, which switches the page over without another load. Failures reach
 * the user through the statuses in the reward slice.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, type AnalyticsName } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { RewardItem } from '@/model/records/rewards';
import { ordersOfBuyer } from '@/orders/openOrders';
import { EnvironmentConfig } from '@/services/config';
import type { ScreenProps } from '@/services/navigation';
import { backTo } from '@/services/navigation/work';
import { Utils } from '@/services/utils';
import { rewardSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomLoader, failureAlert, StatusAlert } from '@/ui/alerts';
import { Colors, Images, Strings } from '@/ui/assets';
import { Failure, Photo } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { MainButton, WRow, WText, WView } from '@/ui/widgets';

import { canRedeem } from '../parts/canRedeem';
import { card } from '../parts/card';
import { NoteBox } from '../parts/NoteBox';
import { ServerHtml } from '../parts/ServerHtml';
import { GetOrderedRewardCouponDetails, GetRewardCouponDetails } from '../RewardActions';
import { RewardOrderPlace } from '../RewardOrderActions';
import { CouponSheet } from './CouponSheet';
import { OfferCard } from './OfferCard';
import { OfferDetailCard } from './OfferDetailCard';
import { ProductNoteCard } from './ProductNoteCard';
import { UnlockCouponAlert } from './UnlockCouponAlert';

/**
 * The balance decides whether the coupon can be redeemed. Loading and ordering have separate
 * flags, so placing an order spins the button and does not replace the page.
 */
const connector = connect(
  (state: RootState) => {
    const rewards = rewardSlice.read(state);
    return {
      reward_total_coins: rewards[AppConstants.REWARD_TOTAL_COINS],
      loading: rewards[AppConstants.REWARD_REDEEM_REQUEST_LOADING],
      isOrdering: rewards[AppConstants.REWARD_CART_ORDER_LOADING],
    };
  },
  {
    firebaseAnalyticsAction,
    GetOrderedRewardCouponDetails,
    GetRewardCouponDetails,
    RewardOrderPlace,
  },
);

/**
 * An absent code and an empty one differ: absent means locked, while '' means unlocked by an order
 * that came without a code.
 */
interface State {
  coupon?: RewardItem;
  /** Known once the coupon is unlocked. */
  code?: string;
  unlockCouponModal: boolean;
  offerDetailModal: boolean;
  stepsToAvailModal: boolean;
}

/** A coupon of the reward store, or one that was bought there. */
class CouponDetailsView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'CouponDetails'>,
  State
> {
  /**
   * A bought coupon starts unlocked, so the redeem button never shows for it. The order getter can
   * be used here because the props are set before the fields of the class.
   */
  override state: State = {
    code: this.order && (this.order.couponCode ?? ''),
    unlockCouponModal: false,
    offerDetailModal: false,
    stepsToAvailModal: false,
  };

  /** A coupon that has loaded is a success as well, of which nobody is told. */
  private isUnlocking = false;

  /**
   * An order without an _id counts as none, since the _id is needed to load its details.
   */
  get order() {
    const { orderDetails } = this.props.route.params ?? {};
    return orderDetails?._id ? orderDetails : undefined;
  }

  /**
   * Runs at each focus but loads only while there is no coupon, so coming back keeps what is shown
   * and tries a failed load again.
   */
  init = () => {
    if (!this.state.coupon) void this.load();
  };

  load = async () => {
    const coupon = await this.read();
    // A failed load leaves the state alone, and render then offers a retry.
    if (coupon) this.setState({ coupon });
  };

  async read(): Promise<RewardItem | undefined> {
    // The two sources differ in shape: an order's reply holds the coupon under productDetails,
    // while the store's reply is the coupon itself.
    if (this.order) {
      const reply = await this.props.GetOrderedRewardCouponDetails(this.order._id);
      return reply?.data?.productDetails;
    }
    const id = this.props.route.params?.productDetails?._id ?? '';
    return (await this.props.GetRewardCouponDetails(id))?.data;
  }

  log(event: AnalyticsName) {
    // Until the coupon has loaded, the event goes out with an empty id and type.
    const { _id = '', type = '' } = this.state.coupon ?? {};
    this.props.firebaseAnalyticsAction(event, 'rewardStore', _id, type);
  }

  openOffer = () => {
    this.setState({ offerDetailModal: true });
    this.log('redeem_coupon_offer_details_click');
  };

  openSteps = () => {
    this.setState({ stepsToAvailModal: true });
    this.log('redeem_coupon_step_to_avail_offer_click');
  };

  onRedeem = () => {
    this.setState({ unlockCouponModal: true });
    this.log('redeem_coupon_unlock_click');
  };

  closeConfirmation = () => this.setState({ unlockCouponModal: false });

  unlock = async () => {
    this.closeConfirmation();
    // The flag is checked and set with no await between, so a second approval can't place a second
    // order. As a field and not state, it takes effect at once.
    if (this.isUnlocking || !this.state.coupon) return;
    this.isUnlocking = true;
    // Called without a promise to wait for, unlike in the cart, as no payment sheet opens here.
    const reply = await this.props.RewardOrderPlace(this.state.coupon._id);
    // Lowered only after the request has ended, because alertFor needs it raised to tell an
    // unlocking from a mere load.
    this.isUnlocking = false;
    // Without a reply the code stays undefined and the coupon locked. A reply without a code still
    // unlocks, with ''.
    if (reply) this.setState({ code: reply.data?.couponCode ?? '' });
  };

  openOrders = () => backTo(this.props.navigation, 'DrawerOrders', ordersOfBuyer);

  openStore = () => {
    // The type 'coupon' opens tab 2, and other types open tab 1.
    const tab = this.state.coupon?.type === 'coupon' ? 2 : 1;
    this.props.navigation.navigate('RewardStore', { tab });
  };

  /**
   * Both statuses come through here. A success gets its own alert only while unlocking, and
   * everything else is left to failureAlert.
   */
  alertFor = (status: SeenStatus) =>
    status.status === AppConstants.SUCCESS && this.isUnlocking
      ? { title: Strings.success, description: status.message, isShowSingleBtn: true }
      : failureAlert(status);

  renderCoupon(coupon: RewardItem) {
    const { code } = this.state;
    const { name = '', brandName = '', brandLogo, coinPrice = 0, offerDetails = '' } = coupon;
    // Compares with undefined and not by truthiness, so an order with the code '' still shows as
    // unlocked. The offer text then stands on the page itself, and the card is told not to show
    // its offer details.
    const unlocked = code !== undefined;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <Photo
          uri={brandLogo || EnvironmentConfig.dummyImgUrl}
          resizeMode="contain"
          style={styles.banner}
        />
        <WView style={styles.cards}>
          <OfferCard
            details={{ title: `Get ${name}`, offer: `on ${brandName} Store` }}
            coins={coinPrice}
            unlocked={unlocked}
            couponCode={code ?? ''}
          />
          <OfferDetailCard
            productDetails={coupon}
            showOfferDetails={!unlocked}
            onOfferPress={this.openOffer}
            onStepsPress={this.openSteps}
          />
          {unlocked ? (
            <WView style={[card, styles.offer]}>
              <WRow dial={4} style={styles.heading}>
                {Images.RewardInfoBlackBigIcon}
                <WText type="heading">Offer Details</WText>
              </WRow>
              {!!offerDetails && <ServerHtml html={offerDetails} />}
              <NoteBox label="Note:" text={Strings._couponDetails_offer} />
            </WView>
          ) : (
            <ProductNoteCard />
          )}
        </WView>
      </ScrollView>
    );
  }

  renderButton(coupon: RewardItem) {
    // With the code known there is nothing left to redeem, so the button leads back to the store.
    if (this.state.code !== undefined) {
      return <MainButton label="GET MORE REWARDS" onPress={this.openStore} />;
    }
    // The one result sets both the disabled state and the colour, so the two can't disagree.
    const isAffordable = canRedeem(coupon, this.props.reward_total_coins);
    return (
      <MainButton
        label={Strings._redeem}
        disabled={!isAffordable}
        color={isAffordable ? Colors.red : Colors.orderExpiredGrayColor}
        isLoading={this.props.isOrdering}
        onPress={this.onRedeem}
      />
    );
  }

  override render() {
    const { coupon, unlockCouponModal, offerDetailModal, stepsToAvailModal } = this.state;
    // A coupon in hand is shown even while loading is true; the loader and the retry appear only
    // without one. The back button gets its own handler just for a bought coupon, which returns to
    // the orders.
    return (
      <Page
        title="COUPON DETAILS"
        onBack={this.order && this.openOrders}
        onFocus={this.init}
        foot={coupon && this.renderButton(coupon)}
      >
        {coupon ? (
          this.renderCoupon(coupon)
        ) : this.props.loading ? (
          <CustomLoader />
        ) : (
          <Failure what="This coupon" onRetry={() => void this.load()} />
        )}
        <CouponSheet
          title="OFFER DETAILS"
          html={coupon?.offerDetails}
          note={Strings._couponDetails_offer}
          visible={offerDetailModal}
          onClose={() => this.setState({ offerDetailModal: false })}
        />
        <CouponSheet
          title={Strings._avail_offer}
          html={coupon?.redeemSteps}
          visible={stepsToAvailModal}
          onClose={() => this.setState({ stepsToAvailModal: false })}
        />
        <UnlockCouponAlert
          visible={unlockCouponModal}
          coinPrice={coupon?.coinPrice ?? 0}
          balance={this.props.reward_total_coins}
          onCancel={this.closeConfirmation}
          onProceed={() => void this.unlock()}
        />
        <StatusAlert
          slice={rewardSlice}
          field={[
            AppConstants.REWARD_REDEEM_REQUEST_STATUS,
            AppConstants.REWARD_CART_ORDER_REQUEST_STATUS,
          ]}
          alertFor={this.alertFor}
        />
      </Page>
    );
  }
}

export const CouponDetails = connector(CouponDetailsView);

const styles = StyleSheet.create({
  content: { paddingBottom: Utils.scaleSize(16) },
  banner: {
    width: '100%',
    height: Utils.scaleSize(180),
    borderBottomLeftRadius: Utils.scaleSize(24),
    borderBottomRightRadius: Utils.scaleSize(24),
    backgroundColor: Colors.lightPurple,
  },
  cards: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(14) },
  offer: { gap: Utils.scaleSize(10) },
  heading: { gap: Utils.scaleSize(10) },
});
