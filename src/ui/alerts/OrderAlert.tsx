/*
 * Tells of newly placed orders from the store and runs a countdown while the buyer decides.
 * Opening the alert starts the countdown; the cross, the back button, the main button and the
 * countdown's end all go through closeModal, which stops it, clears the flag in the store and
 * informs the caller. Exactly one order leads to its payment screen, any other number to the list
 * of orders. The countdown runs in each case, even where the time isn't shown.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { countDown } from '@/services/countDown';
import { Utils } from '@/services/utils';
import { shoppingSlice, updateShoppingUIConstraints, type ShoppingState } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

import { AlertButton, AlertCross } from './AlertButtons';
import { AlertLayer } from './AlertLayer';

export interface OrderAlertProps {
  isModalVisible?: boolean;
  title?: string;
  storeName?: string;
  /** Stands before the time that is left to pay. */
  timeText?: string;
  /** The button's label. */
  checkoutTitle?: string;
  navigation: { navigate: (route: string, params: object) => void };
  onClose?: () => void;
  firebaseAnalyticsAction: (
    name: string,
    apiName: string,
    postId?: string,
    eventType?: string,
  ) => void;
}

/**
 * Supplied by `connect` at the end, so callers of OrderAlert pass only OrderAlertProps.
 */
interface StoreProps {
  orderCount: number;
  singleOrder: OrderRecord | undefined;
  updateShoppingUIConstraints: (changes: Partial<ShoppingState>) => void;
}

interface State {
  secondsLeft: number;
}

/**
 * 59 minutes and 59 seconds, 3599 in all: the longest time that fits the display, whose hour is a
 * fixed 0.
 */
const TIME_TO_PAY = 59 * 60 + 59;

/** Tells a buyer, after a call, which orders were placed in it, and leads to paying them. */
class OrderAlertView extends Component<OrderAlertProps & StoreProps, State> {
  override state: State = { secondsLeft: TIME_TO_PAY };
  /**
   * Set exactly while a countdown is under way, so it serves as the running flag too.
   */
  private stopTimer?: (() => void) | undefined;

  /**
   * An alert that mounts already open gets no change of `isModalVisible`, so componentDidUpdate
   * wouldn't start its countdown.
   */
  override componentDidMount() {
    if (this.props.isModalVisible) this.updateTimer();
  }

  /**
   * Only the step from closed to open counts. closeModal ends the countdown while the alert may
   * still be visible, and an update in that moment would otherwise start a new one.
   */
  override componentDidUpdate(previous: OrderAlertProps) {
    if (this.props.isModalVisible && !previous.isModalVisible) this.updateTimer();
  }

  /**
   * Without this the countdown would go on after unmounting, and at its end report a close and
   * call onClose.
   */
  override componentWillUnmount() {
    this.endTimer();
  }

  /** A countdown that still runs, out of sight, goes on. */
  updateTimer = () => {
    // Starting a second one would overwrite the only handle to the first, which could then no
    // longer be stopped.
    if (this.stopTimer) return;
    this.setState({ secondsLeft: TIME_TO_PAY });
    this.stopTimer = countDown(TIME_TO_PAY, this.tick);
  };

  endTimer = () => {
    // Clearing the handle is what allows updateTimer to start again; a repeated call does nothing.
    this.stopTimer?.();
    this.stopTimer = undefined;
  };

  /**
   * Zero is falsy, so it closes the alert rather than being shown. This happens also if the caller
   * has hidden the alert without closeModal.
   */
  tick = (secondsLeft: number) => {
    if (secondsLeft) this.setState({ secondsLeft });
    else this.closeModal();
  };

  /**
   * openScreen ends here as well, so a press of the main button reports its own event and then the
   * close.
   */
  closeModal = () => {
    const { singleOrder, onClose, firebaseAnalyticsAction } = this.props;
    firebaseAnalyticsAction(
      singleOrder ? 'order_placed_close' : 'multiple_orders_placed_close',
      'ordersModal',
    );
    this.endTimer();
    this.props.updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_AGENTS_OPEN_PAYMENT_ALERT]: false,
    });
    onClose?.();
  };

  /**
   * Navigation comes before closing. An order without `_id` is passed on with an empty id.
   */
  openScreen = () => {
    const { singleOrder, navigation, firebaseAnalyticsAction } = this.props;
    if (singleOrder) {
      const { _id: id = '' } = singleOrder;
      firebaseAnalyticsAction('Order_placed_pay_now', 'orders', id, 'order');
      navigation.navigate('OrderPayment', { id, store_orders: true, customerOrders: true });
    } else {
      firebaseAnalyticsAction('multiple_orders_placed_check_orders', 'orders', '', 'order');
      navigation.navigate('DrawerOrders', {
        fromScreen: 'CustomerView',
        customerOrders: true,
        tabIndex: 0,
      });
    }
    this.closeModal();
  };

  /**
   * 3599 gives " 0:59:59". The parts aren't padded, so 65 gives " 0:1:5".
   */
  renderTimeLeft() {
    const { secondsLeft } = this.state;
    return (
      <WText type="name" fontSize={12} center>
        {this.props.timeText}
        <WText type="name" fontSize={12} color={Colors.red}>
          {` 0:${Math.floor(secondsLeft / 60)}:${secondsLeft % 60}`}
        </WText>
      </WText>
    );
  }

  /**
   * An empty list reads like a single order, since only a count above 1 changes the sentence.
   */
  override render() {
    const { isModalVisible, title, storeName, orderCount, singleOrder, checkoutTitle } = this.props;
    return (
      <AlertLayer visible={isModalVisible} label={title} onBack={this.closeModal}>
        <AlertCross onPress={this.closeModal} />
        <WView dial={5} style={styles.body}>
          {Images.OrderPlaceIcon}
          <WText type="body" fontSize={16} center lines={0} accessibilityRole="header">
            {title}
          </WText>
          <WText type="name" fontSize={12} center lines={0}>
            {orderCount > 1
              ? `Your ${orderCount} orders from\n ${storeName} have been placed`
              : 'Your order has been placed'}
          </WText>
          {singleOrder?.orderPaymentMode === 'ToviPayment' && this.renderTimeLeft()}
        </WView>
        <AlertButton
          label={checkoutTitle}
          onPress={this.openScreen}
          color={Colors.alertRedBtn}
          width="100%"
        />
      </AlertLayer>
    );
  }
}

const styles = StyleSheet.create({
  body: { gap: Utils.scaleSize(8), marginBottom: Utils.scaleSize(18) },
});

/**
 * Returns just a count and an order taken from the store, not the array: the `[]` fallback is new
 * on each call and would make `connect` render again after every store change.
 */
function mapStateToProps(state: RootState) {
  const message = shoppingSlice.read(state)[AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST];
  const orders = message?.order ?? [];
  return { orderCount: orders.length, singleOrder: orders.length === 1 ? orders[0] : undefined };
}

export const OrderAlert = connect(mapStateToProps, { updateShoppingUIConstraints })(OrderAlertView);
