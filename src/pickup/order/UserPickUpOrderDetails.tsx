import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { OrderDeliveryMode, OrderRecord } from '@/model/records/orders';
import {
  cancelOrderAtOrderPayment,
  getOrders,
  getSingleOrderDetail,
  updateOrderStatus,
} from '@/orders/OrderActions';
import { CourierEvents } from '@/orders/parts/CourierEvents';
import { isFromCatalogue } from '@/orders/rules';
import type { ScreenProps } from '@/services/navigation';
import { repeatOnline } from '@/services/repeatOnline';
import { Utils } from '@/services/utils';
import { getVendorNearMeList } from '@/shops/ShopListActions';
import { dropReplies } from '@/state/requests';
import { emptyStatus } from '@/state/requestStatus';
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
import { actionsOf, isBroughtByShop, isBuyerOf } from './pickUpRules';

const {
  USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_IMAGE_PROOF: PROOF,
  USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_TYPE: DELIVERY_TYPE,
  USER_PICK_UP_GET_ORDER_DETAIL_ORDER_STATUS: STEP,
  USER_PICK_UP_GET_ORDER_DETAIL_REQUEST_STATUS: READING_STATUS,
  USER_PICK_UP_ORDER_REQUEST_STATUS: CHANGE_STATUS,
} = AppConstants;

const connector = connect(
  (state: RootState) => {
    const fields = userPickUpOrderSlice.read(state);
    return {
      heldOrder: fields[AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DATA],
      isLoading: fields[AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_REQUEST_LOADING],
      isStarting: fields[AppConstants.USER_PICK_UP_ORDER_REQUEST_LOADING],
      isCancelling: fields[AppConstants.USER_PICK_UP_ORDER_CANCEL_LOADING],
      userId: signedIn(state)._id,
    };
  },
  {
    cancelOrderAtOrderPayment,
    clearStatus: () => dropReplies(userPickUpOrderSlice, CHANGE_STATUS, emptyStatus()),
    firebaseAnalyticsAction,
    getOrders,
    getSingleOrderDetail,
    getVendorNearMeList,
    updateOrderStatus,
    updateUserPickUpOrderUIConstraints,
    webEngageEventsLog,
  },
);

const REFRESH_MS = 45_000;

interface State {
  /** The order was cancelled or sent for from here. */
  hide_bottom_button: boolean;
}

/** A pick-up or catalogue order, for its buyer and its shop. */
class UserPickUpOrderDetailsView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'UserPickUpOrderDetails'>,
  State
> {
  override state: State = { hide_bottom_button: false };

  override componentWillUnmount() {
    this.props.clearStatus();
  }

  get id() {
    return this.props.route.params?.orderId ?? '';
  }

  /** The store can still hold an order that was looked at before. */
  get order(): Partial<OrderRecord> {
    const { heldOrder } = this.props;
    return heldOrder._id === this.id ? heldOrder : {};
  }

  get isBuyer() {
    return isBuyerOf(this.order, this.props.userId);
  }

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

  autoRefreshOrdersView = () =>
    void this.props.getSingleOrderDetail(this.id, 'UserPickUpDetails', true);

  goBack = () => {
    const { fromScreen = '', customerOrders = false } = this.props.route.params ?? {};
    this.props.navigation.navigate('DrawerOrders', { fromScreen, customerOrders, tabIndex: 1 });
  };

  trackOrder = (url: string) =>
    this.props.navigation.navigate('WebViewScreen', { url, headerTitle: 'Track Order' });

  onFinish = () =>
    this.props.updateUserPickUpOrderUIConstraints({
      [CHANGE_STATUS]: { status: NO_COURIER, message: '' },
    });

  showChange = () => {
    this.setState({ hide_bottom_button: true });
    this.readOrder();
  };

  proceedCancelOrder = () =>
    void this.props.cancelOrderAtOrderPayment(
      { orderId: this.id, cancelBy: 'User' },
      'order-cancelled',
      this.showChange,
    );

  ChangeOrderStatus = async (deliveryType?: OrderDeliveryMode, deliveryAmount = 0) => {
    const { order } = this;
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

  refreshLists = () => {
    void this.props.getOrders('customer-my-orders');
    void this.props.getVendorNearMeList();
  };

  leave = () => {
    this.refreshLists();
    this.props.navigation.goBack();
  };

  alertFor = (status: SeenStatus) =>
    pickUpAlert(status, { onClose: this.refreshLists, onFailure: this.leave });

  renderStart() {
    const { isStarting, isCancelling, navigation } = this.props;
    const isBusy = isStarting || isCancelling;
    return isFromCatalogue(this.order) ? (
      <SendOrder
        order={this.order}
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
    const { canCancel, ...actions } = actionsOf(this.order, this.isBuyer);
    const canStart = actions.canStart && !this.state.hide_bottom_button;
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
    const { order, isBuyer } = this;
    const { isLoading } = this.props;
    return (
      <Page title="ORDER" onBack={this.goBack} onFocus={this.init} foot={this.renderFoot()}>
        <WView flex>
          {order._id && (
            <PickUpDetails
              order={order}
              isBuyer={isBuyer}
              delivery={!isBuyer && isBroughtByShop(order) && <SelfDelivery order={order} />}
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
