/*
 * Reads one order, keeps it fresh while the page is in use, and carries out what buyer, shop or
 * agent may do with it. Each focus starts a full reading and a repeated refresh; the reply lands
 * in the order slice and comes back as props, while the component's state holds the two countdown
 * windows and two flags for the buttons and popup. Cancelling and pick-up first raise a notice
 * through tellOfOrder, and the work is done from the callbacks that alertFor gives to that notice.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { CourierStatusReply } from '@/model/records/orders';
import type { ScreenProps } from '@/services/navigation';
import { backTo, giveWay } from '@/services/navigation/work';
import { repeatOnline } from '@/services/repeatOnline';
import { RatingPopup } from '@/shops/reviews';
import { signedIn } from '@/state/signedIn';
import { addOrderSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomLoader, StatusAlert } from '@/ui/alerts';
import { Strings } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { WView } from '@/ui/widgets';

import {
  cancelOrderAtOrderPayment,
  getSingleOrderDetail,
  getSingleOrderDunzoStatus,
  updateOrderStatus,
} from '../OrderActions';
import { isOfBuyer, listsOf, pageOf } from '../pageOf';
import { CourierEvents } from '../parts/CourierEvents';
import { CourierNotice } from './CourierNotice';
import { ExpiryLine } from './ExpiryLine';
import { OrderDetails } from './OrderDetails';
import { OrderFoot } from './OrderFoot';
import { orderAlert } from './orderAlerts';
import { callParty, shareOrder, tellOfOrder } from './orderLinks';
import { footOf, hasCourier, otherSide, viewerOf, windowSince } from './orderRules';

const { DELETE, ORDER_STATUS_UPDATE, PHONE_ERROR, SUCCESS } = AppConstants;

/**
 * The order and its flags are read from the store, so an action's result reaches the page through
 * these props and not just through its reply.
 */
const connector = connect(
  (state: RootState) => {
    const orders = addOrderSlice.read(state);
    return {
      order: orders[AppConstants.ORDER_DETAIL_DATA],
      isLoading: orders[AppConstants.ORDER_DETAIL_REQUEST_LOADING],
      isCancelling: Boolean(orders[AppConstants.ADD_ORDER_CANCEL_REQUEST_LOADING]),
      user: signedIn(state),
    };
  },
  {
    callParty,
    cancelOrderAtOrderPayment,
    firebaseAnalyticsAction,
    getSingleOrderDetail,
    getSingleOrderDunzoStatus,
    tellOfOrder,
    updateOrderStatus,
    webEngageEventsLog,
  },
);

const REFRESH_MS = 30_000;

interface State {
  /** Seconds that were left when the countdown began; 0 while there is none. */
  orderWindow: number;
  /** The same since a courier gave the order up. Once it is over, its last time stays. */
  courierWindow: number;
  isRatingModalVisible: boolean;
  isPickupButtonDisable: boolean;
}

/** One order, for its buyer, its shop and the shop's agents. Nothing is paid here. */
class OrderPaymentView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'OrderPayment'>,
  State
> {
  /**
   * Both windows start at 0, which shows no countdown until a full reading has set one.
   */
  override state: State = {
    orderWindow: 0,
    courierWindow: 0,
    isRatingModalVisible: false,
    isPickupButtonDisable: false,
  };

  get id() {
    return this.props.route.params.id;
  }

  /**
   * Worked out from the current props at each use, so it follows the order as soon as a reading
   * changes it.
   */
  get viewer() {
    const { order, user, route } = this.props;
    return viewerOf(order, user, Boolean(route.params.store_orders));
  }

  /**
   * The slice's order can be an empty record, so its _id tells whether there is one to show.
   */
  get isRead() {
    return Boolean(this.props.order._id);
  }

  /**
   * The result of repeatOnline is handed back to the page's onFocus. Dropping it would cut the
   * page off from what ends the repetition.
   */
  init = () => {
    void this.getOrderDetailsInIt();
    return repeatOnline(REFRESH_MS, this.autoRefreshOrdersView);
  };

  getOrderDetailsInIt = async () => {
    const reply = await this.props.getSingleOrderDetail(this.id);
    // It has failed, or a newer reading is under way.
    if (!reply?.data) return;
    const { data: order } = reply;
    // Such an order has a page of its own, so this one gives way before any window is set or
    // courier is asked for.
    if (isOfBuyer(order)) return giveWay(this.props, pageOf(order, this.props.user._id));
    const { orderMode, createdAt, roomDetails } = order;
    // An offline order's time runs from its creation, any other's from the end of its call.
    // Without that moment windowSince gets undefined.
    const start = orderMode === 'Offline' ? createdAt : roomDetails?.callEndAt;
    this.setState({ orderWindow: windowSince(start) });
    void this.props.getSingleOrderDunzoStatus(this.id, (_outcome, courier?: CourierStatusReply) => {
      const courierWindow = windowSince(courier?.createdAt);
      // A window of 0 is not stored. After a courier's cancellation 3595 s ago courierWindow is 5;
      // when those 5 s are over the page reads again and gets 0, but the state keeps 5. The
      // countdown thus keeps its key and stays at its last time instead of vanishing.
      if (courier?.OrderStatus === 'cancelled' && courierWindow) this.setState({ courierWindow });
    });
  };

  readAgain = () => void this.getOrderDetailsInIt();

  /**
   * Once the order is there, a refresh renews just the order and leaves both windows alone, so
   * running countdowns are not restarted.
   */
  autoRefreshOrdersView = () => {
    if (this.isRead) void this.props.getSingleOrderDetail(this.id, 'OrderPaymentDetails', true);
    // What is left of its time counts from the first reading.
    else this.readAgain();
  };

  goBack = () => {
    const { order, user, navigation, route } = this.props;
    const { fromScreen, customerOrders = false } = route.params;
    // A notice doesn't say from which list its order is.
    const lists =
      fromScreen === undefined ? listsOf(order, user._id) : { fromScreen, customerOrders };
    backTo(navigation, 'DrawerOrders', { ...lists, tabIndex: 0 });
  };

  leave = () => this.props.navigation.pop();

  /**
   * Whom this reaches depends on the viewer, as otherSide picks the phone, although the call is
   * made under the party 'seller'.
   */
  contactOtherSide = () => {
    this.props.firebaseAnalyticsAction('self_delivery_self_payment_contact_seller');
    void this.props.callParty('seller', otherSide(this.props.order, this.viewer).phone);
  };

  contactCustomer = () => void this.props.callParty('customer', this.props.order.buyerPhoneNumber);

  /**
   * Covers both a missing and an empty link: the user gets a message and stays on this page.
   */
  trackOrder = () => {
    const { trackingUrl: url } = this.props.order;
    if (!url) return this.props.tellOfOrder(PHONE_ERROR, 'Invlaid tracking url.');
    this.props.navigation.navigate('WebViewScreen', { url, headerTitle: 'Track Order' });
  };

  /**
   * The share icon is visible before the order is there; until then a press does nothing.
   */
  shareOrderLink = () => {
    if (this.isRead) void shareOrder(this.props.order);
  };

  /**
   * One handler opens and closes the popup, so it builds on the previous state and not on a value
   * read earlier.
   */
  toggleReviewModal = () =>
    this.setState(({ isRatingModalVisible }) => ({ isRatingModalVisible: !isRatingModalVisible }));

  /**
   * Only asks. The cancellation itself starts in proceedCancelOrder, and while one is running a
   * second question is not raised.
   */
  onCancelOrder = () => {
    if (this.props.isCancelling) return;
    this.props.firebaseAnalyticsAction('Seller_order_cancel');
    this.props.tellOfOrder(DELETE, 'ARE YOU SURE YOU WANT TO CANCEL THIS ORDER?');
  };

  /**
   * Takes the id from the route, so it does not depend on what the slice holds at that moment. The
   * success message is left to the callback given to the action.
   */
  proceedCancelOrder = () => {
    this.props.firebaseAnalyticsAction('seller_order_cancle_confirmation');
    this.props.webEngageEventsLog('Cancel order');
    void this.props.cancelOrderAtOrderPayment({ orderId: this.id }, 'order-cancelled', () =>
      this.props.tellOfOrder(SUCCESS, 'Order Successfully cancelled.'),
    );
  };

  pickupBtn = () => this.props.tellOfOrder(ORDER_STATUS_UPDATE, 'IS YOUR ORDER READY TO PICKUP?');

  /**
   * The button is disabled before the request goes out, so a second press can't send it again. An
   * empty reply enables it once more; after a success it stays disabled for as long as this
   * component is mounted, which also blocks cancelling at the foot.
   */
  ChangeOrderStatus = async () => {
    this.setState({ isPickupButtonDisable: true });
    const change = { orderId: this.id };
    const reply = await this.props.updateOrderStatus(change, 'order-ready-to-pickup');
    if (!reply) return this.setState({ isPickupButtonDisable: false });
    this.props.tellOfOrder(SUCCESS, 'You have successfully updated order status.');
    this.props.firebaseAnalyticsAction('Seller_order_pickup_now');
    this.props.webEngageEventsLog('Initiate pickup');
  };

  /**
   * Joins a notice to the work its buttons start, so the questions raised above lead back into
   * this class.
   */
  alertFor = (status: SeenStatus) =>
    orderAlert(status, {
      onLeave: this.leave,
      onCancel: this.proceedCancelOrder,
      onPickUp: () => void this.ChangeOrderStatus(),
    });

  /**
   * Clearing the window first removes the finished countdown. The reading that follows sets it
   * again if time is left and brings in what the order has become.
   */
  endOrderWindow = () => {
    this.setState({ orderWindow: 0 });
    this.readAgain();
  };

  renderOrder() {
    // The courier's notice needs all three of its conditions: the viewer's own purchase, no
    // courier at present, and a stored window. A new courier thus hides it without the window
    // being cleared.
    const { orderWindow, courierWindow, isPickupButtonDisable } = this.state;
    return (
      <OrderDetails
        order={this.props.order}
        viewer={this.viewer}
        expiry={
          <ExpiryLine
            order={this.props.order}
            viewer={this.viewer}
            seconds={orderWindow}
            onEnd={this.endOrderWindow}
            isCancelling={this.props.isCancelling}
            onCancel={this.onCancelOrder}
          />
        }
        courierNotice={
          this.viewer.isOwnPurchase &&
          !hasCourier(this.props.order) &&
          courierWindow > 0 && <CourierNotice seconds={courierWindow} onEnd={this.readAgain} />
        }
        isPickupButtonDisable={isPickupButtonDisable}
        onPickUp={this.pickupBtn}
        onCall={this.props.callParty}
        onTrack={this.trackOrder}
      />
    );
  }

  renderFoot() {
    const { order, isCancelling } = this.props;
    // Before the order is read there is no foot, and footOf may also find none for this viewer.
    const kind = this.isRead && footOf(order, this.viewer);
    if (!kind) return undefined;
    return (
      <OrderFoot
        kind={kind}
        isCustomer={otherSide(order, this.viewer).isCustomer}
        onContact={this.contactOtherSide}
        onContactCustomer={this.contactCustomer}
        onReview={this.toggleReviewModal}
        onCancel={this.onCancelOrder}
        isCancelling={isCancelling}
        isPickupButtonDisable={this.state.isPickupButtonDisable}
      />
    );
  }

  override render() {
    const { order, isLoading } = this.props;
    // The rating popup needs the shop's details, so it is left out while the order names no shop.
    const { vendorId: shop } = order;
    if (isOfBuyer(order)) {
      // Notices and links can't know its own page, which opens in a moment.
      return (
        <Page title="PAYMENT">
          <CustomLoader />
        </Page>
      );
    }
    // An order already read stays visible under the loader during a new reading. The failure card
    // shows just when there is neither an order nor a reading under way.
    return (
      <Page
        title="PAYMENT"
        onBack={this.goBack}
        showShareIcon
        onPressHeaderRight={this.shareOrderLink}
        onFocus={this.init}
        foot={this.renderFoot()}
      >
        <WView flex>
          {this.isRead && this.renderOrder()}
          {!this.isRead && !isLoading && <Failure what="This order" onRetry={this.readAgain} />}
          {isLoading && <CustomLoader isAbove />}
        </WView>
        <CourierEvents order={order} />
        <StatusAlert
          slice={addOrderSlice}
          field={AppConstants.ORDER_DETAIL_REQUEST_STATUS}
          alertFor={this.alertFor}
        />
        {shop && (
          <RatingPopup
            isModalVisible={this.state.isRatingModalVisible}
            onCloseModal={this.toggleReviewModal}
            reviewType="product"
            vendorId={shop._id}
            storeName={shop.storeName}
            storeImage={shop.photo}
            proceedText={Strings.submit}
          />
        )}
      </Page>
    );
  }
}

export const OrderPayment = connector(OrderPaymentView);
