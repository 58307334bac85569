/*
 * Shows one product of the reward store and starts its redemption. On focus it asks for the wallet
 * and, while it holds no product, for the product's details, which it keeps in local state. The
 * coin balance, the loading flag and the account's number come from the store. The button in the
 * foot leads on to the cart, or raises the request for a mobile number if the account has none.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { RewardItem } from '@/model/records/rewards';
import { EnvironmentConfig } from '@/services/config';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { rewardSlice, updateMobileNumberUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader, StatusAlert } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { Failure, Photo } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { MainButton, WRow, WText, WView } from '@/ui/widgets';

import { getWalletData } from '../CoinActions';
import { canRedeem } from '../parts/canRedeem';
import { ServerHtml } from '../parts/ServerHtml';
import { GetRewardProductDetails } from '../RewardActions';
import { OrderFeatureCard } from './OrderFeatureCard';
import { OrderTitle } from './OrderTitle';
import { Slider } from './Slider';

/**
 * The balance is read from the store, not from the wallet call's reply, so the button follows
 * whenever the slice changes.
 */
const connector = connect(
  (state: RootState) => {
    const rewards = rewardSlice.read(state);
    return {
      reward_total_coins: rewards[AppConstants.REWARD_TOTAL_COINS],
      isLoading: rewards[AppConstants.REWARD_REDEEM_REQUEST_LOADING],
      user_number: signedIn(state).mobile,
    };
  },
  {
    firebaseAnalyticsAction,
    getWalletData,
    GetRewardProductDetails,
    updateMobileNumberUIConstraints,
  },
);

/**
 * Gives both kinds of entry one shape for the slider: 'a.png' becomes { url: 'a.png' }, which has
 * no type and is drawn as a picture, while an object passes unchanged. The placeholder replaces
 * only an undefined list; an empty list stays empty.
 */
const mediaOf = ({ mediaList = [EnvironmentConfig.dummyImgUrl] }: RewardItem) =>
  mediaList.map((media) => (typeof media === 'string' ? { url: media } : media));

interface State {
  /**
   * Undefined until a load succeeds. That alone decides whether the button and the details are
   * drawn.
   */
  product?: RewardItem;
}

/** A product of the reward store. */
class CouponOrderView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'CouponOrder'>,
  State
> {
  override state: State = {};

  /**
   * The wallet is asked for on every call, as coins can be spent while another page is on top. A
   * product already held is not loaded again.
   */
  init = () => {
    void this.props.getWalletData('redeem');
    if (!this.state.product) void this.load();
  };

  /**
   * Without a reply the state stays as it is, so the failure with its retry appears once loading
   * ends. The retry calls this directly and leaves the wallet alone.
   */
  load = async () => {
    // A route can carry an id or a whole record. The id wins, and of the record only `_id` is
    // used: the details are read anew.
    const { product_id, productDetails } = this.props.route.params ?? {};
    const reply = await this.props.GetRewardProductDetails(product_id || productDetails?._id || '');
    if (reply) this.setState({ product: reply.data });
  };

  onRedeem = (product: RewardItem) => {
    const { navigation, user_number } = this.props;
    // A second quick tap can arrive when the next page is already opening. Without this check it
    // would push another cart and count the event twice.
    if (!navigation.isFocused()) return;
    this.props.firebaseAnalyticsAction('rewards_redeem_product_buy_now', 'rewardStore');
    // An older cart can lie below this page.
    if (user_number) return navigation.push('CouponCart', { product });
    // Without a number no cart is opened. The product goes into the store along with the flag, so
    // it isn't lost while the number is asked for.
    this.props.updateMobileNumberUIConstraints({
      [AppConstants.MOBILE_MODAL_IS_VISIBLE]: true,
      product,
    });
  };

  /**
   * A missing `isReturnable` counts as not returnable and a missing `isDelivery` as no delivery,
   * so an incomplete record promises the buyer nothing extra.
   */
  renderProduct(product: RewardItem) {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <Slider images={mediaOf(product)} />
        <OrderTitle productDetails={product} />
        <OrderFeatureCard
          nonReturn={!product.isReturnable}
          deliveryOn={Boolean(product.isDelivery)}
          deliveryDetail={product.deliveryDetails ?? ''}
        />
        <WView style={styles.details}>
          <WRow dial={4} spaceBetween>
            <WText type="heading">Product Details: </WText>
            {!!product.brandLogo && (
              <Photo uri={product.brandLogo} resizeMode="contain" style={styles.logo} />
            )}
          </WRow>
          {!!product.productDescription && <ServerHtml html={product.productDescription} />}
        </WView>
      </ScrollView>
    );
  }

  /**
   * A held product comes before the loading flag, so a later request doesn't swap the page for a
   * spinner.
   */
  override render() {
    const { product } = this.state;
    // At a price of 200, a balance of 150 leaves the button grey and disabled, and exactly 200
    // enables it. While no product is held this is false.
    const isAffordable = canRedeem(product, this.props.reward_total_coins);
    return (
      <Page
        title={Strings._redeem}
        onFocus={this.init}
        foot={
          product && (
            <MainButton
              label={Strings._redeem}
              disabled={!isAffordable}
              color={isAffordable ? Colors.red : Colors.orderExpiredGrayColor}
              onPress={() => this.onRedeem(product)}
            />
          )
        }
      >
        {product ? (
          this.renderProduct(product)
        ) : this.props.isLoading ? (
          <CustomLoader />
        ) : (
          <Failure what="This product" onRetry={() => void this.load()} />
        )}
        <StatusAlert slice={rewardSlice} field={AppConstants.REWARD_REDEEM_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const CouponOrder = connector(CouponOrderView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(16), paddingBottom: Utils.scaleSize(24) },
  details: { gap: Utils.scaleSize(8), paddingHorizontal: Utils.scaleSize(16) },
  logo: { width: Utils.scaleSize(50), height: Utils.scaleSize(50), backgroundColor: Colors.white },
});
