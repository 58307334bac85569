/*
 * Shows a buyer what an order by link costs, then books it outright or leads on to the payment
 * page. The order, the delivery estimate and two loading flags come from the store; the
 * component's own state holds the alerts and the flag of the amount request. Focusing the page
 * asks for the estimate, `costs` turns order and estimate into the sums on display, and `submit`
 * picks the next step from the same sums. Where the courier is paid for, the amount goes out
 * first, then the buyer agrees to the charge, and only then the payment page opens.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { openOrders, ordersFromShops } from '@/orders/openOrders';
import { addOrderDeliveryEstimate, updateOrderAmount } from '@/orders/OrderActions';
import { FactLine } from '@/orders/parts/FactLine';
import { hasAddressOfSeller, roundedToPaise, rupees, WALLET_SHARE } from '@/orders/rules';
import { isConnected } from '@/platform/network/network';
import type { ScreenProps } from '@/services/navigation';
import { startOfWork } from '@/services/navigation/work';
import { Utils } from '@/services/utils';
import { addOrderSlice, deepLinkOrderDetailSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert, StatusAlert, type CustomAlertProps } from '@/ui/alerts';
import { Images } from '@/ui/assets';
import { Page } from '@/ui/pages';
import { WText } from '@/ui/widgets';

import { ExtraChargesAlert } from '../ExtraChargesAlert';
import { PayNowCard } from '../PayNowCard';
import { bookLinkOrder } from './linkOrderActions';
import { amountText, costs } from './linkOrderRules';
import { OrderHead } from './OrderHead';
import { DeliverySection, GoodsSection } from './OrderParts';

const connector = connect(
  (state: RootState) => {
    // The estimate lies in the slice of the order form, so it can belong to another order. `costs`
    // ignores it for an address of the seller, and `bookLinkOrder` clears it there.
    const form = addOrderSlice.read(state);
    return {
      order: deepLinkOrderDetailSlice.read(state)[AppConstants.DEEP_LINK_ORDER_DETAIL_DATA],
      estimate: form[AppConstants.ADD_ORDER_DELIVERY_ESTIMATE],
      isEstimating: form[AppConstants.ADD_ORDER_DELIVERY_ESTIMATE_LOADING],
      isBooking: form[AppConstants.ADD_ORDER_UPDATE_REQUEST_LOADING],
    };
  },
  { addOrderDeliveryEstimate, bookLinkOrder, updateOrderAmount },
);

interface State {
  /** The payment gateway's order is being made. */
  update_amount_loading: boolean;
  isAlertVisible: boolean;
  /**
   * Kept apart from the flag: closing flips only `isAlertVisible`, and the next `tell` replaces
   * these props.
   */
  alert: CustomAlertProps;
  /** Asks whether the buyer agrees with the courier's charge. */
  isShippingAlertVisible: boolean;
}

/** What an order by link costs its buyer, before he places or pays it. */
class DeepLinkOrderPaymentView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'DeepLinkOrderPayment'>,
  State
> {
  override state: State = {
    update_amount_loading: false,
    isAlertVisible: false,
    alert: {},
    isShippingAlertVisible: false,
  };

  /**
   * When true, no estimate is asked for, shipping counts as 0 and the buyer gets no link to change
   * the address.
   */
  get isForSellersAddress() {
    return hasAddressOfSeller(this.props.order);
  }

  /** Rupees. */
  get courierPrice() {
    // The courier's whole price, not the buyer's part of it, which `costs` works out.
    return roundedToPaise(rupees(this.props.estimate?.price));
  }

  get isBusy() {
    return Boolean(this.props.isEstimating) || this.state.update_amount_loading;
  }

  /** The way to an address of the seller is priced already. */
  init = () => {
    // Runs on focus, and again from `submit` when no estimate has come. An order without a shop
    // asks for nothing.
    const { vendorId: shop } = this.props.order;
    if (shop && !this.isForSellersAddress) {
      void this.props.addOrderDeliveryEstimate(shop._id, false);
    }
  };

  submit = () => {
    const { order, estimate } = this.props;
    // An order of 500 paid through the app, with a courier price of 100, has 540 due and goes to
    // `askToPay`. If the goods are paid to the shop and the courier takes 60, nothing is due and
    // the order is booked at once.
    const { dueNow } = costs(order, estimate);
    if (this.isBusy) return;
    // Has to come before the check for nothing due, as the sums can't be relied on until the
    // courier's price is known. This press only asks for the estimate; the buyer presses again to
    // go on.
    if (!this.isForSellersAddress && !estimate) this.init();
    else if (!dueNow) this.props.bookLinkOrder(order, 'payment-completed', this.tellPlaced);
    else if (this.isForSellersAddress) {
      // The callback runs on success alone, so the payment page doesn't open for an order that
      // failed to be booked.
      this.props.bookLinkOrder(order, undefined, () => this.pay(dueNow));
    } else this.askToPay(dueNow);
  };

  askToPay(payableAmount: number) {
    const { _id, orderPaymentMode: paymentMode } = this.props.order;
    if (!_id) return this.tellFailure('Order ID is not found. please try again later.');
    // Set before the request goes out, so that `isBusy` turns further presses away until the
    // reply.
    this.setState({ update_amount_loading: true });
    // The whole price goes along with the buyer's sum: for a price of 100 on goods of 500,
    // `shippingAmount` is 100 while `payableAmount` is 540.
    const shippingAmount = this.courierPrice;
    const payment = { _id, payableAmount, shippingAmount, paymentMode };
    void this.props.updateOrderAmount(payment, (outcome, reply) => {
      this.setState({ update_amount_loading: false });
      if (outcome === AppConstants.ERROR) void this.tellRefusal(reply);
      else this.setState({ isShippingAlertVisible: true });
    });
  }

  pay(amount: number | string) {
    const { navigation } = this.props;
    const payment = { amount, paymentBy: 'buyer' } as const;
    // The reply that leads here can come after the buyer has left; without this check the payment
    // page would open over another one.
    if (navigation.isFocused()) navigation.navigate('PaymentMethod', payment);
  }

  payWithShipping = () => {
    this.closeShippingAlert();
    // Worked out anew from the current props, not kept from `askToPay`, and passed as text such as
    // "540.00".
    this.pay(costs(this.props.order, this.props.estimate).dueNow.toFixed(2));
  };

  closeShippingAlert = () => this.setState({ isShippingAlertVisible: false });

  tell(alert: CustomAlertProps) {
    this.setState({ alert, isAlertVisible: true });
  }

  tellFailure(description: string) {
    this.tell({
      title: AppConstants.OOPS,
      description,
      storeComponent: Images.ErrorImageIcon,
      // Closing the alert also leaves the page, so this suits only failures that the buyer can't
      // mend here.
      onPressSingleClose: () => {
        this.setState({ isAlertVisible: false });
        this.props.navigation.goBack();
      },
    });
  }

  /** The request layer tells by itself of a missing connection. */
  async tellRefusal(message: string) {
    if (await isConnected()) this.tellFailure(message);
  }

  tellPlaced = () =>
    this.tell({
      isOutcome: true,
      title: 'ORDER PLACED SUCCESSFULLY',
      storeComponent: Images.SuccessIcon,
      onPressSingleClose: this.leave,
    });

  leave = () => {
    this.setState({ isAlertVisible: false });
    openOrders(this.props.navigation, ordersFromShops);
  };

  /** The order's other pages close as well, however many the way has led over. */
  close = () => {
    const { navigation } = this.props;
    const { index, routes } = navigation.getState();
    // Counts this page too: at index 4 with a start of 2 it pops 3, which closes routes 4, 3 and 2
    // and shows route 1.
    navigation.pop(index + 1 - startOfWork(routes, index));
  };

  /**
   * No params are given, and `merge` keeps those that the detail page has already.
   */
  changeAddress = () =>
    this.props.navigation.navigate('DeepLinkOrderDetail', undefined, { merge: true });

  renderShippingAlert(shipping: number) {
    // For a price of 100 with 40 left to the buyer, the lines read 100, 60 and 40. With no
    // shipping due, the middle line shows `WALLET_SHARE` instead of a difference.
    const { courierPrice } = this;
    return (
      <ExtraChargesAlert
        isModalVisible={this.state.isShippingAlertVisible}
        picture={Images.PackageBlueIcon}
        charges={[
          { label: 'Total shipping charges', amount: courierPrice },
          {
            label: 'Included in seller invoice',
            amount: shipping ? courierPrice - shipping : WALLET_SHARE,
          },
          {
            label: 'Balance Payable now through payment gateway',
            amount: shipping,
            isDue: true,
          },
        ]}
        onPressProceed={this.payWithShipping}
        OnPressDiscard={this.closeShippingAlert}
      />
    );
  }

  override render() {
    const { order, estimate, isEstimating } = this.props;
    // `payable` and `dueNow` differ when the goods are paid to the shop: goods of 500 with
    // shipping of 1 show 501 as payable, but the card asks for 1.
    const { shipping, payable, dueNow } = costs(order, estimate);
    return (
      <Page
        title="PAYMENT"
        onBack={this.close}
        onFocus={this.init}
        foot={
          <PayNowCard
            total={dueNow.toFixed(2)}
            onPayNow={this.submit}
            disabled={this.isBusy}
            loading={this.state.update_amount_loading || this.props.isBooking}
          />
        }
      >
        <ScrollView contentContainerStyle={styles.content}>
          {isEstimating && (
            <WText type="label" center>
              Estimating Delivery Price...
            </WText>
          )}
          <OrderHead order={order} />
          <DeliverySection
            order={order}
            onChange={this.isForSellersAddress ? undefined : this.changeAddress}
          />
          <GoodsSection order={order}>
            <FactLine label="Additional Shipping Fee" value={amountText(shipping)} />
            <FactLine type="name" label="Payable Amount" value={amountText(payable)} />
          </GoodsSection>
        </ScrollView>
        {this.renderShippingAlert(shipping)}
        <CustomAlert
          storeAlert
          isShowSingleBtn
          {...this.state.alert}
          isModalVisible={this.state.isAlertVisible}
        />
        <StatusAlert slice={addOrderSlice} field={AppConstants.ADD_ORDER_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const DeepLinkOrderPayment = connector(DeepLinkOrderPaymentView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(14) },
});
