/*
 * Takes a product from the route through address, confirmation, order and shipping payment. PAY
 * NOW opens the confirmation, onBuy places the order for coins, and pay then settles the shipping,
 * unless the reply carries no gateway order and the purchase is complete at once. The placed order
 * is kept in state, so a failed payment is tried again without ordering a second time. Both
 * endings go through finish, which writes a success status to the reward slice; CartAlerts shows
 * it and leads back to the store.
 */
import { delay } from 'es-toolkit/promise/delay';
import { Component, createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, type AnalyticsName } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { RewardItem } from '@/model/records/rewards';
import { PayNowCard } from '@/payments/PayNowCard';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import {
  cartAddressSlice,
  settingsSlice,
  updateCartAddressUIConstraints,
  updateRewardUIConstraints,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert } from '@/ui/alerts';
import { Page } from '@/ui/pages';
import { SideButton, WText, WView } from '@/ui/widgets';

import { DiscountInfo } from '../parts/DiscountInfo';
import { NoteBox } from '../parts/NoteBox';
import { isPayable } from '../payment/isPayable';
import { PaymentBreakup } from '../payment/PaymentBreakup';
import { payShipping } from '../payment/payShipping';
import { hasPaid, isUnreported } from '../payment/reportPayment';
import { SelectedAddressCard } from '../payment/SelectedAddressCard';
import { readRewardOrder, RewardOrderPlace } from '../RewardOrderActions';
import { AddressSheet } from './AddressSheet';
import { CartAlerts } from './CartAlerts';
import { cartAddress } from './cartAddress';
import { CartOrderHeader } from './CartOrderHeader';
import { WarningStrip } from './WarningStrip';

/**
 * The address fields are spread in under their form names, so the name and state props here belong
 * to the delivery address, not to the account or the component.
 */
const connector = connect(
  (state: RootState) => ({
    ...cartAddress.read(state),
    number: cartAddressSlice.read(state)[AppConstants.CART_ADDRESS_NUMBER],
    mobile: signedIn(state).mobile ?? '',
    razor_key_id: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].razor_key_id ?? '',
  }),
  {
    firebaseAnalyticsAction,
    payShipping,
    readRewardOrder,
    RewardOrderPlace,
    updateCartAddressUIConstraints,
    updateRewardUIConstraints,
  },
);

/** By then the confirmation has closed: the gateway's sheet can't open above it. */
const CONFIRMATION_CLOSES_MS = 1000;

interface State {
  isAddressModalVisible: boolean;
  /**
   * Set by saving the sheet; until then the ADD ADDRESS button stands in place of the address
   * card.
   */
  isAddressAdded: boolean;
  orderConfirmModal: boolean;
  /**
   * True while an order is placed, read or paid. It stops onPayNow and init from starting a second
   * run, and locks the address.
   */
  isBusy: boolean;
  /** The order once it is placed, and what the payment gateway knows it by. */
  order?: { orderId: string; order_id: string } | undefined;
  /** Nothing is left to order or to pay. */
  isPaid: boolean;
}

/** Orders a product for coins, and takes the money for its shipping. */
class CouponCartView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'CouponCart'>,
  State
> {
  override state: State = {
    isAddressModalVisible: false,
    isAddressAdded: false,
    orderConfirmModal: false,
    isBusy: false,
    isPaid: false,
  };

  /**
   * The strip is told to show itself through this ref, so the cart keeps no state for it.
   */
  private readonly warning = createRef<WarningStrip>();

  /**
   * The number in the store is replaced by the one from the route, or by '' when none came, so one
   * from an earlier cart does not linger. With '' the address card shows the account's mobile
   * instead.
   */
  override componentDidMount() {
    const { number = '' } = this.props.route.params ?? {};
    this.props.updateCartAddressUIConstraints({ [AppConstants.CART_ADDRESS_NUMBER]: number });
  }

  /**
   * Falls back to an empty object, so the fields read from it are undefined and need defaults
   * where they are used.
   */
  get product(): Partial<RewardItem> {
    return this.props.route.params?.product ?? {};
  }

  /** A placed order can have been paid on its own page meanwhile, or be over. */
  init = async () => {
    // Runs each time the page gains focus. Before an order exists, during a request and after the
    // payment there is nothing to look up.
    const { order, isBusy, isPaid } = this.state;
    if (!order || isBusy || isPaid) return;
    // For such an order pay is run again to bring the report to the server, instead of reading the
    // order.
    if (isUnreported(order.orderId)) return this.pay();
    this.setState({ isBusy: true });
    // A failed read leaves now undefined, and the order then stays as it was.
    const now = (await this.props.readRewardOrder(order.orderId))?.data;
    this.setState({ isBusy: false });
    // A completed payment leads to the store without an alert. An order that can't be paid any
    // more is dropped, so the next PAY NOW asks for confirmation and places a new one.
    if (now?.orderStatus === 'payment-completed') this.openStore();
    else if (now && !isPayable(now)) this.setState({ order: undefined });
  };

  finish(message = 'Payment successfully completed.') {
    this.setState({ isPaid: true });
    // The alert comes from the slice and not from a call: CartAlerts watches this field. An
    // undefined message, as from a reply without one, takes the default text above.
    this.props.updateRewardUIConstraints({
      [AppConstants.REWARD_CART_ORDER_STATUS_REQUEST_STATUS]: {
        status: AppConstants.SUCCESS,
        message,
        isOutcome: true,
      },
    });
  }

  log(event: AnalyticsName) {
    const { _id = '', type = '' } = this.product;
    this.props.firebaseAnalyticsAction(event, 'rewardStore', _id, type);
  }

  addAddress = () => {
    this.openAddress();
    this.props.firebaseAnalyticsAction('rewards_cart_select_address', 'rewardStore');
  };

  openAddress = () => this.setState({ isAddressModalVisible: true });

  onPayNow = () => {
    // The event below is logged only for presses that are acted on or answered with the warning.
    if (this.state.isBusy) return;
    this.log('rewards_cart_place_order_pay_now');
    // The order of the cases matters: the address comes first, then an order already placed goes
    // straight to payment. Only a first purchase asks for confirmation, because only that one
    // deducts coins.
    if (!this.props.address) this.warning.current?.show();
    else if (this.state.order) void this.pay();
    else this.setState({ orderConfirmModal: true });
  };

  onDiscard = () => {
    this.setState({ orderConfirmModal: false });
    this.log('rewards_cart_place_order_discard');
  };

  onBuy = async () => {
    this.setState({ orderConfirmModal: false, isBusy: true });
    // The timer starts before the request, so the time the order takes counts towards the 1000 ms:
    // after a request of 700 ms, 300 ms of it are left.
    const isClosed = delay(CONFIRMATION_CLOSES_MS);
    const reply = await this.props.RewardOrderPlace(this.product._id ?? '', isClosed);
    // Nothing was ordered, so no order is kept, and PAY NOW starts with the confirmation again.
    if (!reply) return this.setState({ isBusy: false });
    const { orderId = '', razorpayorderId: order_id } = reply.data ?? {};
    // A gateway id means that shipping is still to be paid. Without one the order is complete, and
    // the server's message is shown as the success text.
    if (order_id) {
      const order = { orderId, order_id };
      this.setState({ order });
      // The order is passed along because this.state may not hold it yet right after setState.
      // isBusy stays true from the order into the payment, leaving no gap for another press.
      return this.pay(order);
    }
    this.setState({ isBusy: false });
    this.finish(reply.message);
  };

  /** What is paid already, the server is told of. */
  pay = async (order = this.state.order) => {
    if (!order) return;
    const { firebaseAnalyticsAction: log, name, navigation, number, razor_key_id } = this.props;
    this.setState({ isBusy: true });
    const isPaid = await this.props.payShipping('cart', {
      ...order,
      key: razor_key_id,
      prefill: { contact: number, name },
      page: navigation,
      // Logged when payShipping calls back, with the order's id rather than the product's.
      onOpen: () =>
        log('rewards_cart_place_order_pay_now_sure', 'rewardStore', order.orderId, 'product'),
    });
    // Ends the busy state whether or not the money came. After a failed payment the order stays in
    // state, so the next press pays for the same one.
    this.setState({ isBusy: false });
    if (isPaid) this.finish();
  };

  openStore = () => {
    const { navigation } = this.props;
    // The reply or the alert may come when another page is on top; then the user is left where he
    // is.
    if (navigation.isFocused()) navigation.popTo('RewardStore');
  };

  renderAddress() {
    if (!this.state.isAddressAdded) {
      return <SideButton label="ADD ADDRESS" onPress={this.addAddress} />;
    }
    // Blank parts are left out before joining: house '12' and street 'Hill Road' give '12, Hill
    // Road', and a missing house gives 'Hill Road' without a comma.
    const { name, number, mobile, house, street, address, landmark, city, state } = this.props;
    return (
      <SelectedAddressCard
        address_name={name}
        address_number={number || mobile}
        cart_house_no={[house, street].filter(Boolean).join(', ')}
        cart_address_details={address}
        cart_address_landmark={landmark}
        cart_address_city={city}
        cart_address_state={state}
        cart_address_zipcode={this.props.pincode}
        // A placed order goes where it was to go.
        onChange={this.state.order || this.state.isBusy ? undefined : this.openAddress}
      />
    );
  }

  override render() {
    const { product } = this;
    const { isAddressModalVisible, isBusy, isPaid, order, orderConfirmModal } = this.state;
    // The foot goes once isPaid is set or hasPaid holds for the order, so there is no button left
    // to pay with.
    return (
      <Page
        title="SHOPPING CART"
        onFocus={() => void this.init()}
        foot={
          !isPaid &&
          !hasPaid(order?.orderId) && (
            <WView>
              <WarningStrip ref={this.warning} text="Please Select Address" />
              <PayNowCard
                total={product.shippingCharge ?? 0}
                disabled={!this.props.address}
                loading={isBusy}
                onPayNow={this.onPayNow}
              />
            </WView>
          )
        }
      >
        <ScrollView contentContainerStyle={styles.content}>
          <CartOrderHeader productDetails={product} />
          <WText type="heading">Select your delivery address:</WText>
          {this.renderAddress()}
          <PaymentBreakup productDetails={product} />
          <DiscountInfo />
          <NoteBox
            label="NOTE:"
            text="Products and coupons purchased from the rewards shop will be visible in 'My Orders'"
          />
        </ScrollView>
        <AddressSheet
          visible={isAddressModalVisible}
          onClose={() => this.setState({ isAddressModalVisible: false })}
          onSave={() => this.setState({ isAddressModalVisible: false, isAddressAdded: true })}
        />
        <CustomAlert
          isModalVisible={orderConfirmModal}
          title="Are you sure"
          description="You want to proceed?"
          showWarning
          warningText="Your coins will be deducted once you click on 'Yes'. Coins once deducted cannot be recovered again under any circumstances."
          onPressProceed={() => void this.onBuy()}
          OnPressDiscard={this.onDiscard}
        />
        <CartAlerts
          orderId={order?.orderId}
          onPayAgain={() => void this.pay()}
          onFinish={this.openStore}
        />
      </Page>
    );
  }
}

export const CouponCart = connector(CouponCartView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(16) },
});
