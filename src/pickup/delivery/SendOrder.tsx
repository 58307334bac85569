import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { isCashOnDelivery, rupees } from '@/orders/rules';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import type { OrderDeliveryMode, OrderRecord } from '@/state/records/orders';
import { updateUserPickUpOrderUIConstraints, userPickUpOrderSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { MainButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { courierCharge, isEstimated, type CourierCharge } from './courierCharge';
import { websiteOrdersDeliveryEstimate } from './DeliveryActions';
import { DeliveryChoice } from './DeliveryChoice';
import { DeliveryConfirmation } from './DeliveryConfirmation';
import { deliveryWarnings } from './deliveryWarnings';

const connector = connect(
  (state: RootState) => {
    const fields = userPickUpOrderSlice.read(state);
    return {
      deliveryType: fields[AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_TYPE],
      isEstimating: Boolean(fields[AppConstants.USER_PICK_UP_ORDER_DELIVERY_ESTIMATE_LOADING]),
    };
  },
  { updateUserPickUpOrderUIConstraints, websiteOrdersDeliveryEstimate },
);

const modes = {
  'Self Delivery': 'SelfDelivery',
  'Tovi Delivery': 'ToviDelivery',
} as const satisfies Record<string, OrderDeliveryMode>;

type ModeName = keyof typeof modes;
const modeNames = Object.keys(modes) as ModeName[];

interface SendOrderProps extends ConnectedProps<typeof connector> {
  order: Partial<OrderRecord>;
  /** The order is being sent or cancelled. */
  isBusy: boolean;
  isSending: boolean;
  onSend: (mode: OrderDeliveryMode | undefined, cost: number) => Promise<void>;
  navigation: ScreenProps<'UserPickUpOrderDetails'>['navigation'];
}

interface State {
  dialog?: 'choice' | 'confirmation' | 'refusal' | undefined;
  charge: CourierCharge;
  /** Why nothing is known of the courier's charge. */
  failure: string;
}

/** Leads the seller of a catalogue order from its packing to its delivery. */
class SendOrderView extends Component<SendOrderProps, State> {
  override state: State = { charge: { cost: 0 }, failure: '' };

  open = () => this.setState({ dialog: 'choice', failure: '' });

  close = () => this.setState({ dialog: undefined });

  choose = (name: ModeName) =>
    this.props.updateUserPickUpOrderUIConstraints({
      [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_TYPE]: modes[name],
    });

  proceed = async () => {
    const { order, deliveryType } = this.props;
    if (deliveryType !== 'ToviDelivery') return this.setState({ dialog: 'confirmation' });
    if (!isEstimated(order)) return this.showCharge(courierCharge(order));
    this.setState({ failure: '' });
    const answer = await this.props.websiteOrdersDeliveryEstimate(order);
    if (!answer) return this.setState({ failure: 'Please try again' });
    // The seller may have closed the question meanwhile.
    if (this.state.dialog === 'choice') this.showCharge(courierCharge(order, answer));
  };

  showCharge = (charge: CourierCharge) =>
    this.setState({ charge, dialog: charge.refusal ? 'refusal' : 'confirmation' });

  send = async () => {
    await this.props.onSend(this.props.deliveryType || undefined, this.state.charge.cost);
    this.close();
  };

  topUp = () => {
    this.close();
    this.props.navigation.navigate('RuduRaduzu');
  };

  showCharges = () => {
    this.close();
    this.props.navigation.navigate('ShippingCharges', { from: 'microwebsiteOrder' });
  };

  renderCharge() {
    return (
      <WView style={styles.charge}>
        <WRow dial={6} style={styles.wallet}>
          {Images.WalletIconP}
          <WText type="label" style={styles.link}>
            ₹{rupees(this.props.order.vendorId?.walletBalance)}
          </WText>
        </WRow>
        <WText type="label" center>
          Tovi Riri Delivery Charges
        </WText>
        <WText type="title" center>
          ₹{this.state.charge.cost}
        </WText>
        <WTouchable dial={5} accessibilityRole="link" onPress={this.showCharges}>
          <WText type="label" color={Colors.primary} style={styles.link}>
            View Delivery Charges
          </WText>
        </WTouchable>
      </WView>
    );
  }

  renderRefusal() {
    const { title, text, isWalletShort } = this.state.charge.refusal ?? {};
    return (
      <CustomAlert
        isModalVisible={this.state.dialog === 'refusal'}
        storeAlert
        storeComponent={Images.ErrorImageIcon}
        title={title}
        description={text}
        extraComponent={isWalletShort}
        extraFeild={
          <WTouchable dial={5} accessibilityRole="link" onPress={this.topUp}>
            <WText type="name" color={Colors.primary} style={styles.link}>
              TOP UP WALLET
            </WText>
          </WTouchable>
        }
        isShowSingleBtn
        onPressSingleClose={this.close}
        isHideAlert
      />
    );
  }

  override render() {
    const { order, deliveryType, isBusy, isSending, isEstimating } = this.props;
    const { dialog, failure } = this.state;
    const isByTovi = deliveryType === 'ToviDelivery';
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
          charge={isByTovi && this.renderCharge()}
          warnings={deliveryWarnings(isByTovi, isCash)}
          backText={isCash ? 'Back' : 'No'}
          proceedText={isCash ? 'Proceed' : 'Yes'}
          isLoading={isSending}
          onProceed={() => void this.send()}
          onClose={this.close}
        />
        {this.renderRefusal()}
      </>
    );
  }
}

export const SendOrder = connector(SendOrderView);

const styles = StyleSheet.create({
  charge: { gap: Utils.scaleSize(4) },
  wallet: { gap: Utils.scaleSize(6) },
  link: { textDecorationLine: 'underline' },
});
