/*
 * Shows a pick-up or catalogue order, keeps it fresh while the page is in focus, and lets it be
 * sent for or cancelled. The order and the statuses of its requests live in the pick-up order
 * slice; the component adds one flag, which hides the start button after a change made here. Focus
 * starts the reading and the timer, and the cleanup that init returns ends them. Cancelling and
 * sending both finish in showChange, which reads the order anew. Failures and the end of a courier
 * search reach the user through the status fields that StatusAlert watches.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { OrderDeliveryMode } from '@/model/records/orders';
import {
  cancelOrderAtOrderPayment,
  getSingleOrderDetail,
  updateOrderStatus,
} from '@/orders/OrderActions';
import { sells, viewerOf } from '@/orders/page/orderRules';
import { CourierEvents } from '@/orders/parts/CourierEvents';
import { isFromCatalogue } from '@/orders/rules';
import type { ScreenProps } from '@/services/navigation';
import { backTo } from '@/services/navigation/work';
import { repeatOnline } from '@/services/repeatOnline';
import { Utils } from '@/services/utils';
import { getVendorNearMeList } from '@/shops/ShopListActions';
import { signedIn } from '@/state/signedIn';
import { updateUserPickUpOrderUIConstraints, userPickUpOrderSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomLoader, StatusAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { MainButton, SideButton, WRow, WText, WView } from '@/ui/widgets';

import { SelfDelivery } from '../delivery/SelfDelivery';
import { SendOrder } from '../delivery/SendOrder';
import { NO_COURIER, pickUpAlert } from './pickUpAlerts';
import { PickUpDetails } from './PickUpDetails';
import { actionsOf, isBroughtByShop } from './pickUpRules';

/**
 * Reading and changing the order have separate status fields, and StatusAlert is given both. PROOF
 * and STEP are the seller's unsent input, which init's cleanup empties.
 */
const {
  USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_IMAGE_PROOF: PROOF,
  USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_TYPE: DELIVERY_TYPE,
  USER_PICK_UP_GET_ORDER_DETAIL_ORDER_STATUS: STEP,
  USER_PICK_UP_GET_ORDER_DETAIL_REQUEST_STATUS: READING_STATUS,
  USER_PICK_UP_ORDER_REQUEST_STATUS: CHANGE_STATUS,
} = AppConstants;

/**
 * The loading flags are kept apart so that the button pressed shows the progress, while either
 * flag disables both buttons.
 */
const connector = connect(
  (state: RootState) => {
    const fields = userPickUpOrderSlice.read(state);
    return {
      order: fields[AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DATA],
      isLoading: fields[AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_REQUEST_LOADING],
      isStarting: fields[AppConstants.USER_PICK_UP_ORDER_REQUEST_LOADING],
      isCancelling: fields[AppConstants.USER_PICK_UP_ORDER_CANCEL_LOADING],
      user: signedIn(state),
    };
  },
  {
    cancelOrderAtOrderPayment,
    firebaseAnalyticsAction,
    getSingleOrderDetail,
    getVendorNearMeList,
    updateOrderStatus,
    updateUserPickUpOrderUIConstraints,
    webEngageEventsLog,
  },
);

/**
 * The time between two readings of the order, 45 seconds.
 */
const REFRESH_MS = 45_000;

interface State {
  /** The order was cancelled or sent for from here, and has not been read since. */
  hide_bottom_button: boolean;
}

/** A pick-up or catalogue order, for its buyer and its shop. */
class UserPickUpOrderDetailsView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'UserPickUpOrderDetails'>,
  State
> {
  override state: State = { hide_bottom_button: false };

  override componentDidUpdate({ order }: this['props']) {
    // A courier can give it up later.
    const isChanged = order.orderStatus !== this.props.order.orderStatus;
    // A new status means that the order has been read again, so actionsOf can decide about the
    // button once more. The test of the flag keeps this from setting state on further updates.
    if (isChanged && this.state.hide_bottom_button) this.setState({ hide_bottom_button: false });
  }

  /**
   * Empty when the route has no parameters, so callers get a string in any case.
   */
  get id() {
    return this.props.route.params?.orderId ?? '';
  }

  /**
   * Worked out anew at each use, from the order and user currently in the store, so it follows a
   * change of either.
   */
  get viewer() {
    return viewerOf(this.props.order, this.props.user, false);
  }

  /**
   * Given to Page as onFocus. The delivery type is set back to self delivery, so SendOrder does
   * not begin with a mode chosen for another order. The returned function must run when focus is
   * lost: it stops the timer, and it clears the proof and the picked step, which would otherwise
   * turn up on the next order, as the slice is shared.
   */
  init = () => {
    this.readOrder();
    this.props.updateUserPickUpOrderUIConstraints({ [DELIVERY_TYPE]: 'SelfDelivery' });
    const stop = repeatOnline(REFRESH_MS, this.autoRefreshOrdersView);
    return () => {
      stop();
      this.props.updateUserPickUpOrderUIConstraints({ [PROOF]: '', [STEP]: '' });
    };
  };

  readOrder = () => void this.props.getSingleOrderDetail(this.id, 'UserPickUpDetails');

  /**
   * The timer's reading, which differs from readOrder in its last argument alone. Retries and
   * changes made here go through readOrder.
   */
  autoRefreshOrdersView = () =>
    void this.props.getSingleOrderDetail(this.id, 'UserPickUpDetails', true);

  /**
   * Hands the route's origin back to the orders screen, with defaults for a page opened without
   * parameters.
   */
  goBack = () => {
    const { fromScreen = '', customerOrders = false } = this.props.route.params ?? {};
    backTo(this.props.navigation, 'DrawerOrders', { fromScreen, customerOrders, tabIndex: 1 });
  };

  trackOrder = (url: string) =>
    this.props.navigation.navigate('WebViewScreen', { url, headerTitle: 'Track Order' });

  /**
   * No request lies behind this: it writes a status of its own kind into the field for changes, so
   * that StatusAlert takes it to pickUpAlert like the outcome of a request.
   */
  onFinish = () =>
    this.props.updateUserPickUpOrderUIConstraints({
      [CHANGE_STATUS]: { status: NO_COURIER, message: '' },
    });

  /**
   * The flag goes up before the reading starts, so the button is already gone while the store
   * still holds the old order and a second pickup cannot be started from it. It comes down in
   * componentDidUpdate when the status differs.
   */
  showChange = () => {
    this.setState({ hide_bottom_button: true });
    this.readOrder();
  };

  /**
   * Success is reported by the callback, so the order is read again through showChange.
   */
  proceedCancelOrder = () =>
    void this.props.cancelOrderAtOrderPayment(
      { orderId: this.id, cancelBy: 'User' },
      'order-cancelled',
      this.showChange,
    );

  /**
   * The plain button passes no arguments, which gives an undefined mode and an amount of 0.
   * SendOrder passes both, for example ToviDelivery and 50. Its confirmation waits for the promise
   * returned here.
   */
  ChangeOrderStatus = async (deliveryType?: OrderDeliveryMode, deliveryAmount = 0) => {
    // Taken before the request, because showChange can bring a newer order into the props; the
    // event below then reports the pickup location of the order that was sent.
    const { order } = this.props;
    await this.props.updateOrderStatus(
      { orderId: this.id, pickUpBy: 'User', orderData: order, deliveryType, deliveryAmount },
      'order-ready-to-pickup',
      this.showChange,
    );
    this.props.firebaseAnalyticsAction('User_pick_up_confirm', 'UserPickUpConfirmed');
    this.props.webEngageEventsLog('Pickup placed', {
      'pickup location': order.vendorId?.storeAddress,
    });
  };

  refreshShops = () => void this.props.getVendorNearMeList();

  /**
   * The way out after a failure. Unlike goBack it returns to whatever screen came before, and it
   * has the list of shops read again first.
   */
  leave = () => {
    this.refreshShops();
    this.props.navigation.goBack();
  };

  /**
   * Joins a status to its two endings: closing the alert refreshes the shops, and a failure also
   * leaves the page. Which one applies is up to pickUpAlert.
   */
  alertFor = (status: SeenStatus) =>
    pickUpAlert(status, { onClose: this.refreshShops, onFailure: this.leave });

  /**
   * An order from the catalogue needs a delivery mode first, so SendOrder asks for it and calls
   * ChangeOrderStatus at the end. Any other order is sent for at the first press, without a mode.
   */
  renderStart() {
    const { isStarting, isCancelling, navigation } = this.props;
    const isBusy = isStarting || isCancelling;
    return isFromCatalogue(this.props.order) ? (
      <SendOrder
        order={this.props.order}
        isBusy={isBusy}
        isSending={isStarting}
        onSend={this.ChangeOrderStatus}
        navigation={navigation}
      />
    ) : (
      <MainButton
        label="Initiate Pickup"
        color={Colors.green}
        disabled={isBusy}
        isLoading={isStarting}
        onPress={() => void this.ChangeOrderStatus()}
      />
    );
  }

  renderFoot() {
    const { isStarting, isCancelling } = this.props;
    const { canCancel, ...actions } = actionsOf(this.props.order, this.viewer);
    // The flag holds back starting alone; whether the order can be cancelled rests with actionsOf.
    const canStart = actions.canStart && !this.state.hide_bottom_button;
    // With neither action Page gets no foot, rather than an empty row.
    if (!canStart && !canCancel) return undefined;
    return (
      <>
        {canStart && (
          <WText type="label" center lines={0}>
            You have still not initiated pickup for this order!
          </WText>
        )}
        <WRow style={styles.buttons}>
          {canCancel && (
            <WView flex>
              <SideButton
                label="Cancel Order"
                color={Colors.red}
                disabled={isStarting || isCancelling}
                isLoading={isCancelling}
                onPress={this.proceedCancelOrder}
              />
            </WView>
          )}
          {canStart && <WView flex>{this.renderStart()}</WView>}
        </WRow>
      </>
    );
  }

  override render() {
    const { viewer } = this;
    // Whoever is not the buyer sees the shop's page.
    const isBuyer = viewer.side === 'buyer';
    // A present _id tells a loaded order from an empty one. During a new reading the details stay
    // on screen with the loader over them, and the failure with its retry appears only when there
    // is no order and no reading under way. SelfDelivery needs a viewer who sells and an order
    // that the shop brings itself.
    const { order, isLoading } = this.props;
    return (
      <Page title="ORDER" onBack={this.goBack} onFocus={this.init} foot={this.renderFoot()}>
        <WView flex>
          {!!order._id && (
            <PickUpDetails
              order={order}
              isBuyer={isBuyer}
              delivery={sells(viewer) && isBroughtByShop(order) && <SelfDelivery order={order} />}
              onSearchEnd={this.onFinish}
              onTrack={this.trackOrder}
            />
          )}
          {!order._id && !isLoading && <Failure what="This order" onRetry={this.readOrder} />}
          {isLoading && <CustomLoader isAbove />}
        </WView>
        <CourierEvents order={order} withoutSearch={!isBuyer} />
        <StatusAlert
          slice={userPickUpOrderSlice}
          field={[READING_STATUS, CHANGE_STATUS]}
          alertFor={this.alertFor}
        />
      </Page>
    );
  }
}

export const UserPickUpOrderDetails = connector(UserPickUpOrderDetailsView);

const styles = StyleSheet.create({ buttons: { gap: Utils.scaleSize(10) } });
