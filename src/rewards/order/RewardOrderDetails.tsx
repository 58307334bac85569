/*
 * Shows one ordered product with its address and payment breakup and, while it is payable, a
 * countdown and a pay card. Each focus reads the order and sets the countdown from its updatedAt;
 * when that ends, the pay card goes at once and the order is read again a second later. A new
 * payment and a new cancel question both check isBusy first. Questions and outcomes travel through
 * the reward slice to StatusAlert, and alertFor gives them their buttons and next steps.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { ordersOfBuyer } from '@/orders/openOrders';
import { orderNumber } from '@/orders/rules';
import { windowSince } from '@/orders/page/orderRules';
import { PayNowCard } from '@/payments/PayNowCard';
import { EnvironmentConfig } from '@/services/config';
import type { ScreenProps } from '@/services/navigation';
import { backTo } from '@/services/navigation/work';
import { withoutDialCode } from '@/services/typedNumbers';
import { Utils } from '@/services/utils';
import { rewardSlice, updateRewardUIConstraints } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomLoader, StatusAlert } from '@/ui/alerts';
import { Failure } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { WText } from '@/ui/widgets';

import { failedPaymentAlert } from '../payment/failedPaymentAlert';
import { isPayable } from '../payment/isPayable';
import { PaymentBreakup } from '../payment/PaymentBreakup';
import { payShipping } from '../payment/payShipping';
import { SelectedAddressCard } from '../payment/SelectedAddressCard';
import { GetOrderedRewardProductDetails } from '../RewardActions';
import { cancelRewardDetailOrder } from '../RewardOrderActions';
import { ContactUsCard } from './ContactUsCard';
import { DeliveryStatus } from './DeliveryStatus';
import { GetMoreRewardCard } from './GetMoreRewardCard';
import { OrderDetailHeader } from './OrderDetailHeader';

const { ARE_YOU_SURE, DELETE, MESSAGE_SUCCESS, REJECTED, REWARD_DETAIL_REQUEST_STATUS, SUCCESS } =
  AppConstants;

const connector = connect(
  (state: RootState) => ({
    isLoading: rewardSlice.read(state)[AppConstants.REWARD_REDEEM_REQUEST_LOADING],
  }),
  {
    cancelRewardDetailOrder,
    GetOrderedRewardProductDetails,
    payShipping,
    updateRewardUIConstraints,
  },
);

/**
 * Thirty minutes, which init measures from the order's updatedAt.
 */
const PAY_WINDOW_SECONDS = 1800;

interface State {
  /**
   * Undefined until a first read succeeds; a later failed read leaves the last order in place.
   */
  order?: OrderRecord;
  /** Seconds that were left to pay when the countdown began; 0 once it has ended. */
  count?: number | undefined;
  /**
   * A payment or a cancellation is under way.
   */
  isBusy: boolean;
}

/** A product that was ordered for coins. Its shipping can be paid for a while. */
class RewardOrderDetailsView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'RewardOrderDetails'>,
  State
> {
  override state: State = { isBusy: false };

  /**
   * The reread that endCount has planned, kept so that unmounting can drop it.
   */
  private rereading?: ReturnType<typeof setTimeout>;

  override componentWillUnmount() {
    clearTimeout(this.rereading);
  }

  /**
   * The same id reads the order and cancels it. It is empty if the page was opened without
   * productDetails.
   */
  get id() {
    return this.props.route.params?.productDetails?._id ?? '';
  }

  /**
   * Runs on focus and on retry. If the read fails, order is undefined and count stays as it was.
   */
  init = async () => {
    const order = await this.load();
    // A window that is already over gives 0, which is stored as undefined, so no pay window
    // appears. The 0 in state is left to endCount, for a countdown that ran out on this page.
    const secondsLeft = order && windowSince(order.updatedAt, PAY_WINDOW_SECONDS);
    if (order) this.setState({ count: secondsLeft || undefined });
  };

  /**
   * Does not touch count, so the rereads after a cancellation or an ended countdown do not restart
   * the time.
   */
  load = async () => {
    const order = (await this.props.GetOrderedRewardProductDetails(this.id))?.data;
    if (order) this.setState({ order });
    return order;
  };

  /** In the very second, the server may still take the order for open. */
  endCount = () => {
    // The 0 removes the pay card in the same update, before the server is asked again. The header
    // keeps its window without a time until the reread shows that the order is no longer payable.
    this.setState({ count: 0 });
    this.rereading = setTimeout(() => void this.load(), 1000);
  };

  /**
   * Writes to the field that the second StatusAlert reads, so the message comes back through
   * alertFor with its buttons.
   */
  tell = (status: string, message: string) =>
    this.props.updateRewardUIConstraints({
      [REWARD_DETAIL_REQUEST_STATUS]: { status, message, isOutcome: true },
    });

  /**
   * Reached from the pay card and from the alert of a failed payment, so the guard stands here
   * rather than at the button.
   */
  onPayNow = async () => {
    const { order, isBusy } = this.state;
    if (!order || isBusy) return;
    this.setState({ isBusy: true });
    // Two ids go along: orderId is the record's own _id, order_id the one that Razorpay gave the
    // order.
    const isPaid = await this.props.payShipping('order', {
      orderId: order._id,
      order_id: order.razorPayOrderId ?? '',
      key: EnvironmentConfig.razor_pay_key,
      prefill: { name: order.userId?.name ?? '' },
      page: this.props.navigation,
    });
    // The page is released whether or not the payment went through. After a success the order is
    // not read again here, because closing that alert leaves the page.
    this.setState({ isBusy: false });
    if (isPaid) this.tell(SUCCESS, 'Payment Successfully completed.');
  };

  /**
   * Only asks. The cancellation starts in proceedCancelOrder, once the alert is confirmed.
   */
  onCancelOrder = () => {
    if (!this.state.isBusy) this.tell(DELETE, 'You want to cancel the order?');
  };

  /** Meanwhile, nobody can pay it. */
  proceedCancelOrder = async () => {
    this.setState({ isBusy: true });
    // The order is read again only after a successful cancellation, and isBusy holds until then,
    // so no payment starts on the outdated record.
    if (await this.props.cancelRewardDetailOrder({ orderId: this.id })) await this.load();
    this.setState({ isBusy: false });
  };

  /** The list is read anew. */
  leave = () => backTo(this.props.navigation, 'DrawerOrders', ordersOfBuyer);

  /**
   * Maps a status to its alert: DELETE becomes the cancel question, SUCCESS a message that leaves
   * the page, and the rest is left to failedPaymentAlert. A falsy result from there is passed on
   * as it is.
   */
  alertFor = (status: SeenStatus) => {
    const { message: description } = status;
    if (status.status === DELETE) {
      const onPressProceed = () => void this.proceedCancelOrder();
      // Returned without the closing handlers, so this alert is not told to leave the page when it
      // is dismissed.
      return { title: ARE_YOU_SURE, description, alertType: REJECTED, onPressProceed };
    }
    // The single button and the cross both lead back to the orders.
    const closing = {
      isShowSingleBtn: true,
      onPressSingleClose: this.leave,
      handdleCrossCloseBtn: this.leave,
    };
    if (status.status === SUCCESS) return { ...closing, title: MESSAGE_SUCCESS, description };
    const alert = failedPaymentAlert(status, this.id, () => void this.onPayNow());
    // The alert is spread last, so handlers of its own replace the closing ones.
    return alert && { ...closing, ...alert };
  };

  renderOrder(order: OrderRecord) {
    const { productDetails: product = {}, userAddress: address = {}, trackingUrl } = order;
    // Tracking and expected delivery appear only for a paid order.
    const isPaid = order.orderStatus === 'payment-completed';
    // The landmark takes the place of address_line2 when both exist. Empty parts are filtered out
    // before joining: '12 Park Road', no landmark, 'Block B' and 'Pune' give '12 Park Road, Block
    // B, Pune'.
    const place = [
      address.address_line1,
      address.landmark || address.address_line2,
      address.city,
      address.state,
      address.zipcode,
    ];
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <OrderDetailHeader
          rewardDetails={order}
          count={this.isOpen ? this.state.count : undefined}
          onEnd={this.endCount}
          onCancelOrder={this.onCancelOrder}
        />
        <WText type="heading">Order Id : {orderNumber(order.orderId)}</WText>
        {isPaid && !!trackingUrl && <DeliveryStatus trackingUrl={trackingUrl} />}
        {isPaid && (
          <WText type="label" lines={0}>
            EXPECTED DELIVERY : {order.productDetails?.deliveryDetails}
          </WText>
        )}
        <SelectedAddressCard
          address_name={address.contactName ?? ''}
          address_number={withoutDialCode(address.contactPhone)}
          cart_address_details={place.filter(Boolean).join(', ')}
        />
        <PaymentBreakup productDetails={product} />
        <GetMoreRewardCard />
        <ContactUsCard />
      </ScrollView>
    );
  }

  /**
   * Judged by the loaded order alone, not by the countdown. The pay card needs both this and a
   * count above 0.
   */
  get isOpen() {
    const { order } = this.state;
    return order !== undefined && isPayable(order);
  }

  override render() {
    // An order in state is drawn before isLoading is looked at, so a reread does not swap the page
    // for the loader. Loader and failure are for the time before the first successful read.
    const { order, isBusy } = this.state;
    return (
      <Page
        title="ORDER DETAILS"
        onBack={this.leave}
        onFocus={() => void this.init()}
        foot={
          this.isOpen &&
          !!this.state.count && (
            <PayNowCard
              total={order?.shippingAmount ?? 0}
              caption="Total amount"
              label="Pay Now"
              loading={isBusy}
              onPayNow={() => void this.onPayNow()}
            />
          )
        }
      >
        {order ? (
          this.renderOrder(order)
        ) : this.props.isLoading ? (
          <CustomLoader />
        ) : (
          <Failure what="This order" onRetry={() => void this.init()} />
        )}
        <StatusAlert slice={rewardSlice} field={AppConstants.REWARD_REDEEM_REQUEST_STATUS} />
        <StatusAlert
          slice={rewardSlice}
          field={REWARD_DETAIL_REQUEST_STATUS}
          alertFor={this.alertFor}
        />
      </Page>
    );
  }
}

export const RewardOrderDetails = connector(RewardOrderDetailsView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(16) },
});
