/*
 * Shows an order opened by link and lets its buyer proceed or cancel while time is left. Gaining
 * focus runs `init`, which loads the order into the store; only then are order and buttons drawn.
 * PROCEED leads either to an alert about the seller's address, whose confirmation books the order
 * or opens the payment page, or to the page for choosing an address. All of the page's own
 * messages share one alert held in the state, while request failures arrive through the slices.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { checkAppLocation } from '@/location/AddressActions';
import { AppConstants } from '@/model/constants';
import { openOrders, ordersFromShops } from '@/orders/openOrders';
import { isPaidToShop } from '@/orders/page/orderRules';
import { CancelNote } from '@/orders/parts/CancelNote';
import { hasAddressOfSeller } from '@/orders/rules';
import { isCancelled, isProcessed } from '@/orders/vocabulary';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { addOrderSlice, deepLinkOrderDetailSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert, CustomLoader, StatusAlert, type CustomAlertProps } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { MainButton, SideButton } from '@/ui/widgets';

import { getOrderDetailById } from '../DeepLinkOrderActions';
import { ExpiryLine } from './ExpiryLine';
import { bookLinkOrder, cancelLinkOrder, takeAddressOf } from './linkOrderActions';
import { linkOrderAlerts } from './linkOrderAlerts';
import { secondsLeft } from './linkOrderRules';
import { OrderHead } from './OrderHead';
import { DeliverySection, GoodsSection, ShopDetail } from './OrderParts';
import { OrderPlacedSuccessfully } from './OrderPlacedSuccessfully';

const connector = connect(
  (state: RootState) => {
    const link = deepLinkOrderDetailSlice.read(state);
    // Cancelling and booking report their progress in the add-order slice, although the order
    // itself lives in the link slice.
    const changes = addOrderSlice.read(state);
    return {
      order: link[AppConstants.DEEP_LINK_ORDER_DETAIL_DATA],
      isLoading: link[AppConstants.DEEP_LINK_ORDER_DETAIL_REQUEST_LOADING],
      isCancelling: changes[AppConstants.ADD_ORDER_CANCEL_REQUEST_LOADING],
      isPlacing: changes[AppConstants.ADD_ORDER_UPDATE_REQUEST_LOADING],
      phone: signedIn(state).phone,
    };
  },
  {
    bookLinkOrder,
    cancelLinkOrder,
    checkAppLocation,
    firebaseAnalyticsAction,
    getOrderDetailById,
    takeAddressOf,
  },
);

/**
 * The order is kept in the store, not here; this state only says whether it may be shown, whether
 * its time is over and which alert is up.
 */
interface State {
  /** The store holds the order of this page, as it is now. */
  isLoaded: boolean;
  /** Seconds that were left then; missing for an order without a limit. */
  seconds: number | undefined;
  isAlertVisible: boolean;
  alert: CustomAlertProps;
}

/** An order that a shop has sent as a link: its buyer confirms the address, or cancels it. */
class DeepLinkOrderDetailView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'DeepLinkOrderDetail'>,
  State
> {
  override state: State = {
    isLoaded: false,
    seconds: undefined,
    isAlertVisible: false,
    alert: {},
  };

  /**
   * Only the buyer, recognised by phone number, gets the buttons. The check for a phone comes
   * first because two missing numbers would otherwise count as equal.
   */
  get canAct() {
    const { order, phone } = this.props;
    return Boolean(phone) && phone === order.userId?.phone && !isProcessed(order);
  }

  /**
   * Runs on focus and again on retry. `isLoaded` drops first, so that whatever order the store
   * still holds is not shown or acted on during the request; until the callback sets it again,
   * `render` shows the loader or the failure.
   */
  init = () => {
    this.setState({ isLoaded: false });
    void this.props.getOrderDetailById(this.props.route.params?.id ?? '', (_outcome, order) => {
      this.props.takeAddressOf(order);
      // Exactly 0 means the time is over, which is told at once unless the order is already
      // processed. Undefined means no limit and leaves the buttons enabled.
      const seconds = secondsLeft(order);
      this.setState({ isLoaded: true, seconds });
      if (seconds === 0 && !isProcessed(order)) this.show(linkOrderAlerts.expired);
    });
  };

  show = (alert: CustomAlertProps) => this.setState({ alert, isAlertVisible: true });

  /**
   * Leaves `alert` in place and only hides it; the next `show` replaces the contents.
   */
  closeAlert = () => this.setState({ isAlertVisible: false });

  /**
   * `seconds` is not counted down in this state: it keeps the value from loading until this sets
   * it to 0, which disables both buttons.
   */
  expire = () => {
    this.setState({ seconds: 0 });
    this.show(linkOrderAlerts.expired);
  };

  /**
   * Builds an alert only for an error that has a text. Closing it leaves for the order list, as
   * the shared alert does.
   */
  failureFor = ({ status, message }: SeenStatus) =>
    status === AppConstants.ERROR && message
      ? {
          ...linkOrderAlerts.failed,
          description: message,
          onPressSingleClose: this.openOrders,
        }
      : undefined;

  /**
   * The bare `openOrders` inside is the imported function, not this method. The alert is closed
   * first because it belongs to this page's state and would still be up on return.
   */
  openOrders = () => {
    this.closeAlert();
    openOrders(this.props.navigation, ordersFromShops);
  };

  /**
   * With a seller's address the buyer is asked about it first, and `handleConfirm` carries on from
   * the alert; without one the buyer has to choose an address.
   */
  submit = () => {
    if (hasAddressOfSeller(this.props.order)) this.show(linkOrderAlerts.address);
    else void this.chooseAddress();
  };

  async chooseAddress() {
    const { order, navigation } = this.props;
    // The location check is awaited, and the buyer may have left the page by then; without the
    // focus test, a page in the background would navigate.
    if (!(await this.props.checkAppLocation()) || !navigation.isFocused()) return;
    navigation.navigate('DrawerConfirmOfflineOrderDetailAddress', {
      addressAddedBy: 'buyer',
      OrderID: order.orderId,
    });
    this.props.firebaseAnalyticsAction('offline_buyer_order_proceed_tap');
  }

  /** The seller's address is right. */
  handleConfirm = () => {
    const { order, navigation } = this.props;
    // An order paid to the shop needs no payment page. Its alert stays open during booking, with
    // 'PLEASE WAIT...' on the button, until the `placed` alert takes its place.
    if (isPaidToShop(order)) {
      this.props.bookLinkOrder(order, 'payment-completed', () => this.show(linkOrderAlerts.placed));
    } else {
      // Closed before leaving, since `init` does not reset the alert and it would still cover the
      // page on return.
      this.closeAlert();
      navigation.navigate('DeepLinkOrderPayment');
    }
  };

  handleCancelOrder = () =>
    this.props.cancelLinkOrder(this.props.order, () => this.show(linkOrderAlerts.cancelled));

  renderOrder() {
    const { order } = this.props;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <OrderHead order={order}>
          {!isProcessed(order) && (
            <ExpiryLine seconds={this.state.seconds} onExpire={this.expire} />
          )}
        </OrderHead>
        {isCancelled(order) && <CancelNote order={order} />}
        <ShopDetail shop={order.vendorId} />
        {!!order.userAddress?.address_line2 && <DeliverySection order={order} />}
        <GoodsSection order={order} />
      </ScrollView>
    );
  }

  /**
   * Each action blocks the other: PROCEED is off while a cancellation runs, CANCEL ORDER while a
   * booking does.
   */
  renderButtons() {
    const { isCancelling, isPlacing } = this.props;
    const isOver = this.state.seconds === 0;
    return (
      <>
        <MainButton
          label="PROCEED"
          disabled={isOver || Boolean(isCancelling)}
          onPress={this.submit}
        />
        <SideButton
          label="CANCEL ORDER"
          color={Colors.red}
          disabled={isOver || isPlacing}
          isLoading={isCancelling}
          onPress={this.handleCancelOrder}
        />
      </>
    );
  }

  override render() {
    const { order, isLoading, isPlacing } = this.props;
    const { isLoaded, isAlertVisible, alert } = this.state;
    const isDone = isProcessed(order) && !isCancelled(order);
    // `isLoaded` matters here, as the store may still hold another, finished order. Cancelled
    // orders stay on the page to show their note, and processed 'SelfPayment' orders stay too,
    // without buttons.
    if (isLoaded && isDone && order.orderPaymentMode !== 'SelfPayment') {
      return <OrderPlacedSuccessfully />;
    }
    // `alert` is spread before the handlers, so the page's own handlers win over any that an alert
    // carries.
    return (
      <Page
        title="PAYMENT"
        isShowLeftBtn={Boolean(this.props.route.params?.isBack)}
        onFocus={this.init}
        foot={isLoaded && this.canAct && this.renderButtons()}
      >
        {isLoaded && this.renderOrder()}
        {!isLoaded &&
          (isLoading ? <CustomLoader /> : <Failure what="This order" onRetry={this.init} />)}
        <StatusAlert
          slice={deepLinkOrderDetailSlice}
          field={AppConstants.DEEP_LINK_ORDER_DETAIL_REQUEST_STATUS}
        />
        <StatusAlert
          slice={addOrderSlice}
          field={AppConstants.ADD_ORDER_REQUEST_STATUS}
          alertFor={this.failureFor}
        />
        <CustomAlert
          {...alert}
          isModalVisible={isAlertVisible}
          onPressSingleClose={this.openOrders}
          proceedText={isPlacing ? 'PLEASE WAIT...' : AppConstants.YES}
          onPressProceed={this.handleConfirm}
          OnPressDiscard={this.closeAlert}
        />
      </Page>
    );
  }
}

export const DeepLinkOrderDetail = connector(DeepLinkOrderDetailView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(14) },
});
