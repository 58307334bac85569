/*
 * Takes the seller from the Initiate Pickup button through a choice of delivery mode to a
 * confirmation or a refusal. The chosen mode lives in the pick-up order slice and comes back as a
 * prop, while the open dialog, the charge and the failure text are component state. Self delivery
 * goes straight to the confirmation; for the courier the charge is worked out first, from the
 * order itself or from an estimate, and it decides which dialog follows. Confirming hands the mode
 * and the cost to onSend, and the dialog closes once that has resolved.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { OrderDeliveryMode, OrderRecord } from '@/model/records/orders';
import { isCashOnDelivery } from '@/orders/rules';
import type { ScreenProps } from '@/services/navigation';
import { updateUserPickUpOrderUIConstraints, userPickUpOrderSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { MainButton } from '@/ui/widgets';

import { courierCharge, isEstimated, type CourierCharge } from './courierCharge';
import { websiteOrdersDeliveryEstimate } from './DeliveryActions';
import { DeliveryChoice } from './DeliveryChoice';
import { DeliveryConfirmation } from './DeliveryConfirmation';
import { DeliveryRefusal } from './DeliveryRefusal';
import { deliveryWarnings } from './deliveryWarnings';
import { WalletCharge } from './WalletCharge';

const connector = connect(
  (state: RootState) => {
    // The loading field becomes a plain boolean, so that a field not yet set counts as not
    // loading.
    const fields = userPickUpOrderSlice.read(state);
    return {
      deliveryType: fields[AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_TYPE],
      isEstimating: Boolean(fields[AppConstants.USER_PICK_UP_ORDER_DELIVERY_ESTIMATE_LOADING]),
    };
  },
  { updateUserPickUpOrderUIConstraints, websiteOrdersDeliveryEstimate },
);

/**
 * The keys are the names given to DeliveryChoice, the values are what the slice and onSend
 * receive. The satisfies clause checks the values against OrderDeliveryMode yet keeps the literal
 * keys, from which ModeName is made.
 */
const modes = {
  'Self Delivery': 'SelfDelivery',
  'Tovi Delivery': 'ToviDelivery',
} as const satisfies Record<string, OrderDeliveryMode>;

type ModeName = keyof typeof modes;
/**
 * Object.keys is typed as string[], hence the cast. The order of the keys above is the order in
 * which the modes are handed over.
 */
const modeNames = Object.keys(modes) as ModeName[];

interface SendOrderProps extends ConnectedProps<typeof connector> {
  order: Partial<OrderRecord>;
  /** The order is being sent or cancelled. */
  isBusy: boolean;
  isSending: boolean;
  /**
   * Must settle only when the request is over, since send waits for it before closing the
   * confirmation.
   */
  onSend: (mode: OrderDeliveryMode | undefined, cost: number) => Promise<void>;
  navigation: ScreenProps<'UserPickUpOrderDetails'>['navigation'];
}

interface State {
  /**
   * One field serves three dialogs, so no two of them can be visible at once; undefined means that
   * none is.
   */
  dialog?: 'choice' | 'confirmation' | 'refusal' | undefined;
  charge: CourierCharge;
  /** Why nothing is known of the courier's charge. */
  failure: string;
}

/** Leads the seller of a catalogue order from its packing to its delivery. */
class SendOrderView extends Component<SendOrderProps, State> {
  override state: State = { charge: { cost: 0 }, failure: '' };

  /**
   * A failure left from an earlier estimate is wiped, so the choice opens without an old message.
   */
  open = () => this.setState({ dialog: 'choice', failure: '' });

  close = () => this.setState({ dialog: undefined });

  /**
   * Writes to the slice, not to state. The new value returns as deliveryType, which marks the
   * chosen name and steers proceed.
   */
  choose = (name: ModeName) =>
    this.props.updateUserPickUpOrderUIConstraints({
      [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_TYPE]: modes[name],
    });

  proceed = async () => {
    const { order, deliveryType } = this.props;
    // A delivery by the shop itself needs neither an estimate nor a look at the wallet.
    if (deliveryType !== 'ToviDelivery') return this.setState({ dialog: 'confirmation' });
    // Without free or pan-India delivery in the order's serviceability, its own shippingAmount is
    // the charge and no request is made.
    if (!isEstimated(order)) return this.showCharge(courierCharge(order));
    this.setState({ failure: '' });
    const answer = await this.props.websiteOrdersDeliveryEstimate(order);
    // A falsy answer means that nothing was learnt, so the choice stays open with a message to try
    // again. A courier who declines does give an answer, and that one goes on to courierCharge.
    if (!answer) return this.setState({ failure: 'Please try again' });
    // The seller may have closed the question meanwhile.
    if (this.state.dialog === 'choice') this.showCharge(courierCharge(order, answer));
  };

  /**
   * Charge and dialog are set together, so neither dialog is drawn with the previous charge. With
   * a charge of 45, a wallet of 45 leads to the refusal and one of 46 to the confirmation, as
   * courierCharge wants more in the wallet than the cost.
   */
  showCharge = (charge: CourierCharge) =>
    this.setState({ charge, dialog: charge.refusal ? 'refusal' : 'confirmation' });

  send = async () => {
    // A falsy mode is passed on as undefined, the form that onSend takes for no mode.
    await this.props.onSend(this.props.deliveryType || undefined, this.state.charge.cost);
    this.close();
  };

  /**
   * Navigating does not touch the dialog field, so it is cleared here before the seller is taken
   * elsewhere.
   */
  topUp = () => {
    this.close();
    this.props.navigation.navigate('RuduRaduzu');
  };

  showCharges = () => {
    this.close();
    this.props.navigation.navigate('ShippingCharges', { from: 'microwebsiteOrder' });
  };

  override render() {
    const { order, deliveryType, isBusy, isSending, isEstimating } = this.props;
    const { dialog, charge, failure } = this.state;
    const isByTovi = deliveryType === 'ToviDelivery';
    // Cash matters here only when the courier brings the order; with self delivery the buttons
    // stay No and Yes, whatever the payment mode.
    const isCash = isByTovi && isCashOnDelivery(order);
    return (
      <>
        <MainButton
          label="Initiate Pickup"
          color={Colors.green}
          disabled={isBusy}
          isLoading={isSending}
          onPress={this.open}
        />
        <DeliveryChoice
          visible={dialog === 'choice'}
          modes={modeNames}
          chosen={modeNames.find((name) => modes[name] === deliveryType) ?? ''}
          onChoose={this.choose}
          failure={failure}
          isLoading={isEstimating}
          onProceed={() => void this.proceed()}
          onClose={this.close}
        />
        <DeliveryConfirmation
          visible={dialog === 'confirmation'}
          charge={
            isByTovi && (
              <WalletCharge
                balance={order.vendorId?.walletBalance}
                charge={charge.cost}
                onShowCharges={this.showCharges}
              />
            )
          }
          warnings={deliveryWarnings(isByTovi, isCash)}
          backText={isCash ? 'Back' : 'No'}
          proceedText={isCash ? 'Proceed' : 'Yes'}
          isLoading={isSending}
          onProceed={() => void this.send()}
          onClose={this.close}
        />
        <DeliveryRefusal
          visible={dialog === 'refusal'}
          {...charge.refusal}
          onTopUp={this.topUp}
          onClose={this.close}
        />
      </>
    );
  }
}

export const SendOrder = connector(SendOrderView);
