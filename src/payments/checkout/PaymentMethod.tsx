/*
 * Runs a payment from the choice of a mode to the page that follows it. onProceed asks the flow
 * for a gateway order, notes the payment, opens the gateway and hands a paid result to finish,
 * which has the flow follow it up. The outcome then goes through tell to the alert here, or
 * elsewhere once the page is unmounted. What is paid, noted or still untold sits in plain fields
 * rather than in state, so that the navigation listener and the unmount read its latest value.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import type { OrderRecord } from '@/model/records/orders';
import { sendOrderLink } from '@/orders/offline/orderLinkOffer';
import { openOrders } from '@/orders/openOrders';
import { rupees } from '@/orders/rules';
import { isOver } from '@/orders/vocabulary';
import { isConnected } from '@/platform/network/network';
import { onceInView, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Page } from '@/ui/pages';
import { MainButton, WText } from '@/ui/widgets';

import { followPayments, isHeldUp, lateText, readPaidOrder } from '../notes/earlierPayments';
import { notePayment, type NotedPayment } from '../notes/paymentNotes';
import { transactionFee, type PaymentMode } from './fees';
import { flowOf, kindOf, type PaidOrder, type PaymentFlow } from './flows';
import type { Payment } from './gatewayOrders';
import { mayOpenGateway, openGateway } from './openGateway';
import { PaymentAlert, tellAnywhere, type PaymentOutcome } from './PaymentAlert';
import { PaymentModes } from './PaymentModes';
import { razorpayConfig } from './razorpayConfig';

const connector = connect(null, {
  // What to ask and how to follow up differ by flow, so these two creators take the flow as an
  // argument and connect dispatches the thunk they return.
  ask: ({ ask }: PaymentFlow, payment: Payment) => ask(payment),
  firebaseAnalyticsAction,
  followPayments,
  isHeldUp,
  mayOpenGateway,
  // A flow without a follow-up still needs something to dispatch. The empty thunk resolves with
  // undefined, which finish takes for success.
  follow: ({ follow }: PaymentFlow, paid: PaidOrder) => follow?.(paid) ?? (async () => undefined),
  notePayment,
  openGateway,
  readPaidOrder,
  sendOrderLink,
  webEngageEventsLog,
});

interface State {
  payment_method: PaymentMode;
  loader: boolean;
  outcome: PaymentOutcome;
  is_alert_visible: boolean;
  isWhatsAppChecked: boolean;
}

/** Takes money through the payment gateway, for orders and for the seller's wallet. */
class PaymentMethodView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'PaymentMethod'>,
  State
> {
  /**
   * The alert needs some outcome from the first render on; this one is not seen, because tell sets
   * the real one together with the visibility.
   */
  override state: State = {
    payment_method: 'upi',
    loader: false,
    outcome: { status: 'failed' },
    is_alert_visible: false,
    isWhatsAppChecked: true,
  };

  /**
   * Without a kind, onProceed skips both the isHeldUp check and the note.
   */
  private readonly kind = kindOf(this.props.route.params);

  private readonly flow = flowOf(this.props.route.params);
  private isCheckoutOpen = false;
  /**
   * Set once the gateway reports a payment and cleared only by leave. Until then PROCEED repeats
   * the follow-up instead of charging again.
   */
  private paid?: PaidOrder;

  /** Nothing for a top-up: the balance shows it. */
  private noted?: NotedPayment;
  private stayPaying?: () => void;
  private isLeft = false;
  /** What became of the payment, until somebody has read it. */
  private news?: PaymentOutcome | undefined;

  override componentDidMount() {
    // Nobody leaves an open checkout, nor a payment of which he has not been told.
    this.stayPaying = this.props.navigation.addListener('beforeRemove', (event) => {
      if (this.isCheckoutOpen || this.paid) event.preventDefault();
    });
  }

  override componentWillUnmount() {
    this.stayPaying?.();
    this.isLeft = true;
    // An outcome that is still unread, even one whose alert is open, would vanish with the page.
    if (this.news) this.tellElsewhere(this.news);
  }

  onProceed = async () => {
    const { mayOpenGateway: mayOpen, navigation, route } = this.props;
    // What is paid is not paid again.
    if (this.paid) return this.finish(this.paid);
    const amount = rupees(route.params?.amount);
    const fee = transactionFee(this.state.payment_method, amount);
    this.setState({ loader: true });
    if (this.kind && (await this.props.isHeldUp(this.kind))) {
      return this.setState({ loader: false });
    }
    const asked = await this.props.ask(this.flow, { amount, transactionFee: fee });
    // The reply has three forms: a string is a refusal to be shown, nothing ends the run quietly,
    // and an object holds what the gateway needs.
    if (typeof asked === 'string') return this.tellRefusal(asked);
    if (!asked || !mayOpen(navigation)) return this.setState({ loader: false });

    const { key, order_id } = asked;
    const order: Partial<OrderRecord> = asked.order ?? {};
    // Raised before the note is written, so that the page cannot be left during that wait either.
    this.isCheckoutOpen = true;
    if (this.kind && order._id) {
      // Noted before any money can be taken, so a payment whose result never gets back to this
      // page has left a note.
      this.noted = await this.props.notePayment(order._id, this.kind);
    }
    const result = await this.props.openGateway({
      key,
      order_id,
      config: razorpayConfig(this.state.payment_method),
    });
    this.isCheckoutOpen = false;
    if (result.status === 'paid') {
      // Kept before the follow-up starts, so that a follow-up that fails can be repeated with the
      // same payment.
      this.paid = { order, razorpayId: result.razorpay_payment_id, transactionFee: fee };
      return this.finish(this.paid);
    }
    // No payment was reported, so the note goes, and the next PROCEED makes its own.
    this.noted?.drop();
    this.noted = undefined;
    const { cancelled = 'You have cancelled the payment.' } = this.flow;
    const message = result.status === 'cancelled' ? cancelled : result.description;
    this.tell({ status: 'failed', message });
  };

  /**
   * May run several times for one payment, from PROCEED or from closing the alert, so a flow's
   * follow-up has to bear being repeated.
   */
  async finish(paid: PaidOrder) {
    this.setState({ loader: true });
    // Only a noted payment has its order read anew, as it may have been cancelled or have expired
    // during the checkout. If nothing comes back, the follow-up goes ahead.
    const order = this.noted && (await this.props.readPaidOrder(paid.order._id ?? ''));
    if (order && isOver(order)) {
      return this.tell({ status: 'late', message: lateText(order, paid.razorpayId) });
    }
    const message = await this.props.follow(this.flow, paid);
    if (message) return this.tell({ status: 'unfinished', message });
    // A flow with a success text gets its alert, and a page that is gone has tell pass the news
    // on. Any other flow moves on without an alert.
    if (this.flow.success || this.isLeft) return this.tell({ status: 'paid' });
    // Kept until leave runs, so that an unmount before that still tells of the payment.
    this.news = { status: 'paid' };
    onceInView(this.props.navigation, () => this.leave(paid.order._id));
    this.props.firebaseAnalyticsAction('User_pick_up_confirm', 'UserAutoPickUpConfirmed');
    this.props.webEngageEventsLog('Pickup placed');
  }

  /** The request layer tells by itself of a missing connection. */
  async tellRefusal(message: string) {
    if (await isConnected()) this.tell({ status: 'failed', message });
    else this.setState({ loader: false });
  }

  /** Whoever has left the page is led to the order that he has paid. */
  tellElsewhere(outcome: PaymentOutcome) {
    // Only a noted payment that went through is left to followPayments. Failed and late ones, and
    // those without a note, get a plain alert after their note, if any, is settled.
    if (this.noted && (outcome.status === 'paid' || outcome.status === 'unfinished')) {
      this.noted.leave();
      return void this.props.followPayments();
    }
    this.noted?.settle();
    tellAnywhere(this.flow, outcome);
  }

  tell(outcome: PaymentOutcome) {
    if (this.isLeft) return this.tellElsewhere(outcome);
    this.news = outcome;
    this.setState({ loader: false, outcome, is_alert_visible: true });
  }

  /** Goes to where the order is listed, or back to before the top-up. */
  leave = (orderId?: string) => {
    const { navigation } = this.props;
    const { leaving = 0, orders } = this.flow;
    this.noted?.settle();
    this.noted = undefined;
    // Has to come before the navigation below, since the beforeRemove listener holds the page for
    // as long as this is set.
    this.paid = undefined;
    this.news = undefined;
    this.setState({ is_alert_visible: false });
    if (orders) openOrders(navigation, { ...orders, orderId });
    else navigation.pop(leaving);
  };

  /**
   * After a failure the page goes back if the flow says how far, or else stays for another try. An
   * unfinished payment is followed up again where the flow wants that; everything else leaves the
   * page.
   */
  closeAlert = () => {
    const { status } = this.state.outcome;
    const { isFollowedAgain, leaving, success } = this.flow;
    this.news = undefined;
    this.setState({ is_alert_visible: false });
    if (status === 'failed') {
      if (leaving) this.props.navigation.pop(leaving);
    } else if (status === 'unfinished' && isFollowedAgain && this.paid) {
      void this.finish(this.paid);
    } else {
      if (status === 'paid' && success?.hasLink && this.state.isWhatsAppChecked)
        void this.props.sendOrderLink();
      this.leave();
    }
  };

  override render() {
    const { payment_method, loader, outcome, is_alert_visible, isWhatsAppChecked } = this.state;
    return (
      <Page
        title="PAYMENTS"
        foot={
          <MainButton
            label="PROCEED"
            color={Colors.greenType2}
            isLoading={loader}
            onPress={() => void this.onProceed()}
          />
        }
      >
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <WText type="heading" accessibilityRole="header">
            SELECT PAYMENT METHOD
          </WText>
          <PaymentModes
            amount={this.props.route.params?.amount || 0}
            chosen={payment_method}
            onChoose={(mode) => this.setState({ payment_method: mode })}
          />
        </ScrollView>
        <PaymentAlert
          flow={this.flow}
          outcome={outcome}
          isVisible={is_alert_visible}
          isWhatsAppChecked={isWhatsAppChecked}
          onCheckWhatsApp={() => this.setState({ isWhatsAppChecked: !isWhatsAppChecked })}
          onClose={this.closeAlert}
          onLeave={() => this.leave()}
        />
      </Page>
    );
  }
}

export const PaymentMethod = connector(PaymentMethodView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(14) },
});
