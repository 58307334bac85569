/*
 * Takes an offline order through its last step: the delivery is priced when the page mounts, the
 * seller confirms, and the order is placed. A confirmation goes from submit, by way of the charges
 * question if something is due, to handleConfirm, which ends either on the payment page or in an
 * outcome alert. Closing that alert decides which page comes next. The estimate and the loading
 * flags live in the store, the dialogs in component state, and the mark of an order already placed
 * on the instance, since nothing drawn depends on it.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { openExistingOrder, openSellersOrders } from '@/orders/offline/existingOrder';
import { sendOrderLink } from '@/orders/offline/orderLinkOffer';
import { placeOrder, priceDelivery, type Attempt } from '@/orders/offline/placeOrder';
import { OwnPlace } from '@/orders/OwnPlace';
import { courierPayment } from '@/orders/rules';
import { onceInView, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { addOrderSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Page } from '@/ui/pages';
import { MainButton, WText } from '@/ui/widgets';

import { ConfirmAlerts } from './ConfirmAlerts';
import { OrderSummary } from './OrderSummary';

const connector = connect(
  (state: RootState) => {
    const form = addOrderSlice.read(state);
    return {
      estimate: form[AppConstants.ADD_ORDER_DELIVERY_ESTIMATE],
      isEstimating: form[AppConstants.ADD_ORDER_DELIVERY_ESTIMATE_LOADING],
      isCreating: form[AppConstants.ADD_ORDER_REQUEST_LOADING],
      order: form[AppConstants.ADD_ORDER_DATA],
    };
  },
  {
    firebaseAnalyticsAction,
    placeOrder,
    priceDelivery,
    sendOrderLink,
    webEngageEventsLog,
  },
);

/** Such as a missing connection, or an earlier payment that may still be under way. */
const isToldElsewhere = ({ status, message, isAnswered }: Attempt) =>
  status === AppConstants.ERROR && !message && !isAnswered;

/**
 * An outcome is what opens the alert, so clearing it to undefined closes it.
 */
interface State {
  isAskedForCharges: boolean;
  outcome?: Attempt | undefined;
  isWhatsAppChecked: boolean;
}

/** The last step of an order to an address that its seller entered: what the courier takes. */
class ConfirmOfflineOrderDetailView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'ConfirmOfflineOrderDetail'>,
  State
> {
  override state: State = { isAskedForCharges: false, isWhatsAppChecked: false };

  /**
   * One object serves the page for its whole life: the search begins at mount, and the same object
   * is handed to placeOrder later.
   */
  private readonly place = new OwnPlace();
  /** The order is there, and waits for a payment from which the seller came back. */
  private isDrafted = false;

  /**
   * Both start side by side and neither waits for the other, so the price does not depend on how
   * long finding the place takes.
   */
  override componentDidMount() {
    void this.place.find();
    void this.estimate();
  }

  get dueNow() {
    return courierPayment(this.props.estimate?.price);
  }

  /**
   * The guard for submit and handleConfirm: a press during pricing or placing is dropped, which
   * keeps a double press from placing two orders once the loading flag has arrived in props.
   */
  get isBusy() {
    return Boolean(this.props.isEstimating) || this.props.isCreating;
  }

  /**
   * On success nothing is set here, because the price reaches the page through the estimate prop.
   * A failure that is told elsewhere leads back, as the page is of no use without a price; other
   * errors open the alert.
   */
  estimate = async () => {
    const { navigation } = this.props;
    const attempt = await this.props.priceDelivery();
    // The form keeps what was typed.
    if (isToldElsewhere(attempt)) onceInView(navigation, navigation.goBack);
    else if (attempt.status === AppConstants.ERROR) this.setState({ outcome: attempt });
  };

  logConfirmed() {
    this.props.firebaseAnalyticsAction('Offline_confirm_order');
    this.props.webEngageEventsLog('Confirm order');
  }

  /**
   * When nothing is due, the order is placed without a question and logged only once that has
   * worked. When something is due, the confirmation is logged here, as the question opens.
   */
  submit = () => {
    if (this.isBusy) return;
    if (!this.dueNow) return void this.handleConfirm();
    this.setState({ isAskedForCharges: true });
    this.logConfirmed();
  };

  handleConfirm = async () => {
    // Read before the wait, so the amount that decides the next step is the one that stood when
    // the seller confirmed, even if the estimate changes meanwhile.
    const { dueNow } = this;
    if (this.isBusy) return;
    // The order was placed by an earlier confirmation, so this one goes straight to the payment
    // and creates no second order.
    if (this.isDrafted) return this.pay(dueNow);

    const outcome = await this.props.placeOrder(this.place);
    const isPlaced = outcome.status === AppConstants.SUCCESS;
    // With 40 due, a placed order is marked as drafted and the payment page opens for 40. With 0
    // due, the code runs on to the success alert.
    if (isPlaced && dueNow) {
      this.isDrafted = true;
      // The seller may have closed the question meanwhile, or left the page.
      if (this.state.isAskedForCharges && this.props.navigation.isFocused()) this.pay(dueNow);
      return;
    }
    // Reached after a failure, or after a success with nothing due. The question is closed so that
    // the outcome does not appear beside it.
    this.closeCharges();
    // The same press sends it again.
    if (isToldElsewhere(outcome)) return;
    // Orders with an amount due returned earlier and were logged in submit, so this covers the
    // ones without a question.
    if (isPlaced) this.logConfirmed();
    // The WhatsApp offer starts ticked after a success; the seller has to untick it to send no
    // link.
    this.setState({ outcome, isWhatsAppChecked: isPlaced });
  };

  /**
   * The draft mark stays set, so a seller who returns unpaid can confirm again and land here once
   * more.
   */
  pay(amount: number) {
    this.closeCharges();
    this.props.navigation.navigate('PaymentMethod', { amount, paymentBy: 'vendor' });
  }

  closeCharges = () => this.setState({ isAskedForCharges: false });

  toggleWhatsApp = () =>
    this.setState(({ isWhatsAppChecked }) => ({ isWhatsAppChecked: !isWhatsAppChecked }));

  /**
   * The outcome and the tick are copied out first, because the state is cleared at once to close
   * the alert while the branches below still need them.
   */
  onPressSingleClose = async () => {
    const { navigation, order } = this.props;
    const { outcome, isWhatsAppChecked } = this.state;
    this.setState({ outcome: undefined });
    if (outcome?.status === AppConstants.ERROR) {
      // An error that was answered leads to the list of orders; any other returns to the page
      // before, where the form can be changed.
      if (outcome.isAnswered) openSellersOrders(navigation);
      else navigation.goBack();
    } else if (outcome?.status === AppConstants.SUCCESS) {
      // The link is sent before the page is left, and the wait keeps that order.
      if (isWhatsAppChecked) await this.props.sendOrderLink();
      openSellersOrders(navigation);
      this.props.firebaseAnalyticsAction('offline_order_successful');
    } else {
      openExistingOrder(navigation, order);
    }
  };

  override render() {
    // The button stays disabled while pricing runs and as long as there is no estimate, so submit
    // starts with a price at hand.
    const { estimate, isEstimating, isCreating } = this.props;
    return (
      <Page
        title="PAYMENT"
        foot={
          <MainButton
            label="CONFIRM ORDER"
            onPress={this.submit}
            isLoading={isCreating}
            disabled={isEstimating || !estimate}
          />
        }
      >
        <ScrollView contentContainerStyle={styles.content}>
          {isEstimating && (
            <WText type="label" center>
              Estimating Delivery Price...
            </WText>
          )}
          <OrderSummary shipping={this.dueNow} />
        </ScrollView>
        <ConfirmAlerts
          isAskedForCharges={this.state.isAskedForCharges}
          charge={estimate?.price}
          isCreating={isCreating}
          onConfirm={() => void this.handleConfirm()}
          onCancel={this.closeCharges}
          outcome={this.state.outcome}
          isWhatsAppChecked={this.state.isWhatsAppChecked}
          onWhatsAppPress={this.toggleWhatsApp}
          onPress={() => void this.onPressSingleClose()}
        />
      </Page>
    );
  }
}

export const ConfirmOfflineOrderDetail = connector(ConfirmOfflineOrderDetailView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
});
