/*
 * Takes an accepted order through the choice of a delivery mode, packing, and the confirmation
 * that sends it off. The chosen mode lives in the orders slice, while the network's courier and
 * its last message are kept in this component's state. On-network delivery first has to find a
 * courier, and only then is the order packed; the other modes pack at once. Each step that waits
 * for the server takes a watcher from the parent beforehand and asks it afterwards, so that a late
 * answer doesn't lead on in the dialogs of another order.
 */
import { Component, createRef } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ONDCDeliveryMode, ONDCPartnerReply } from '@/model/records/ondcOrders';
import { shortWallet } from '@/pickup/delivery/courierCharge';
import { DeliveryChoice } from '@/pickup/delivery/DeliveryChoice';
import { DeliveryConfirmation } from '@/pickup/delivery/DeliveryConfirmation';
import { DeliveryRefusal } from '@/pickup/delivery/DeliveryRefusal';
import { deliveryWarnings } from '@/pickup/delivery/deliveryWarnings';
import { WalletCharge } from '@/pickup/delivery/WalletCharge';
import { StillOpen } from '@/platform/StillOpen';
import { EnvironmentConfig } from '@/services/config';
import type { ScreenProps } from '@/services/navigation';
import { alertAfterCalls } from '@/state/alertAfterCalls';
import { ondcOrdersSlice, updateOrdersONDCUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert } from '@/ui/alerts';
import { Images } from '@/ui/assets';
import { WText } from '@/ui/widgets';

import type { DialogName, DialogProps } from '../dialogs';
import {
  getSellerDetails,
  initLogisticPartner,
  pickUpONDCOrder,
  searchLogisticPartner,
  updateONDCOrderStatus,
} from '../ONDCOrderActions';
import { isFromOla } from '../orderRules';

const { ORDERS_ONDC_ORDER_DETAIL_DELIVERY_TYPE: MODE } = AppConstants;

const connector = connect(
  (state: RootState) => {
    const fields = ondcOrdersSlice.read(state);
    return {
      details: fields[AppConstants.ORDERS_ONDC_SINGLE_ORDER_DETAILS],
      mode: fields[MODE],
      walletBalance: fields[AppConstants.ORDERS_ONDC_SELLER_DETAILS].walletBalance,
      isPacking: fields[AppConstants.ORDERS_ONDC_UPDATE_LOADING],
      isSending: fields[AppConstants.ORDERS_ONDC_PICK_UP_LOADING],
    };
  },
  {
    getSellerDetails,
    initLogisticPartner,
    pickUpONDCOrder,
    searchLogisticPartner,
    updateONDCOrderStatus,
    updateOrdersONDCUIConstraints,
  },
);

/**
 * The keys are the labels that the seller sees, and the values are what the slice stores. Render
 * looks the label up again from the stored value, so the values have to stay distinct.
 */
const modes = {
  'Self Delivery': 'SelfDelivery',
  'Tovi Delivery': 'ToviDelivery',
  'On Network Delivery': 'OnNetworkDelivery',
} as const satisfies Record<string, ONDCDeliveryMode>;

type ModeName = keyof typeof modes;
const modeNames = Object.keys(modes) as ModeName[];
/**
 * These are the choices that render disables when the order's serviceability has panIndiaDelivery
 * set, which leaves Self Delivery.
 */
const couriers: ModeName[] = ['Tovi Delivery', 'On Network Delivery'];

interface HandOverProps extends DialogProps, ConnectedProps<typeof connector> {
  navigation: ScreenProps<'OrdersONDC'>['navigation'];
}

interface State {
  /** The network's courier for this order. */
  partner: ONDCPartnerReply;
  /** What the network has answered. */
  notice: string;
}

/** Leads the seller of an accepted order from its packing to its delivery. */
class HandOverView extends Component<HandOverProps, State> {
  override state: State = { partner: {}, notice: '' };

  private readonly stillOpen = createRef<true>();

  choose = (name: ModeName) => this.props.updateOrdersONDCUIConstraints({ [MODE]: modes[name] });

  /** Leads on, or tells above the dialogs of an order that was opened meanwhile. */
  lead(isOpen: () => boolean, ...next: DialogName[]) {
    // If the watched dialog is still open, only the next ones remain, and with no next one
    // everything closes. Otherwise the dialogs now open are passed along first: with 'detail'
    // open, a notice gives show('detail', 'networkNotice'), and with no next one nothing changes.
    this.props.show(...(isOpen() ? [] : this.props.open), ...next);
  }

  showNotice(isOpen: () => boolean, notice = '') {
    // With the ref empty, this component's own dialog can't carry the message, so it goes out as a
    // general alert instead.
    if (!this.stillOpen.current) return alertAfterCalls({ title: '', message: notice });
    // The text is set before the dialog opens, because the alert in render reads it from state.
    this.setState({ notice });
    this.lead(isOpen, 'networkNotice');
  }

  onProceedDelivery = async () => {
    const { mode } = this.props;
    // The watcher has to be taken before the first wait; taken later, it would vouch for whatever
    // order is open by then.
    const isOpen = this.props.watch('deliveryChoice');
    if (mode === 'OnNetworkDelivery') return this.searchPartner(isOpen);
    // The seller's details, which hold the wallet balance, are requested without waiting, so
    // packing isn't held up by them.
    if (mode === 'ToviDelivery') void this.props.getSellerDetails();
    return this.pack(isOpen);
  };

  /**
   * Both ways into packing end here. A failed update leaves the choice open for another try, and a
   * dialog closed meanwhile keeps the confirmation from appearing.
   */
  pack = async (isOpen: () => boolean) => {
    const isPacked = await this.props.updateONDCOrderStatus(true);
    if (isPacked && isOpen()) this.props.show('deliveryConfirmation');
  };

  searchPartner = async (isOpen: () => boolean) => {
    void this.props.getSellerDetails();
    const partner = await this.props.searchLogisticPartner();
    // This comes before setState, so that a courier found for an order that is no longer open
    // doesn't replace the one in state.
    if (!isOpen()) return;
    this.setState({ partner });
    if (partner.insufficientBalance && !partner.status) {
      // The open dialogs are passed along, so the refusal lies above the delivery choice and the
      // seller returns to it after closing.
      return this.props.show(...this.props.open, 'shortWallet');
    }
    if (!partner.status) return this.showNotice(isOpen, partner.message);
    const isOlas = partner.providerBPPId === EnvironmentConfig.ola_logistics_id;
    // An order from Ola may only go out with Ola's own courier. If the search found another
    // provider, the flow stops with a notice before the order is packed.
    if (isFromOla(this.props.details) && !isOlas) {
      return this.showNotice(isOpen, 'Ola Logistics Not Found');
    }
    return this.pack(isOpen);
  };

  pickUpDelivery = async () => {
    const isOpen = this.props.watch('deliveryConfirmation');
    if (this.props.mode === 'OnNetworkDelivery') {
      // The network's message is shown whatever the outcome, and closing that notice is what
      // reports the change to the list.
      const { message } = await this.props.initLogisticPartner();
      return this.showNotice(isOpen, message);
    }
    const reply = await this.props.pickUpONDCOrder();
    // Without a next dialog, lead closes the confirmation if it is still open. Only a reply that
    // arrived without success goes on to the short wallet.
    if (!reply || reply.success) return this.lead(isOpen);
    if (this.stillOpen.current) return this.lead(isOpen, 'shortWallet');
    return alertAfterCalls({ title: shortWallet.title, message: shortWallet.text });
  };

  topUp = () => {
    // Calling show without names closes every dialog before the other screen opens.
    this.props.show();
    this.props.navigation.navigate('RuduRaduzu');
  };

  showCharges = () => {
    this.props.show();
    this.props.navigation.navigate('ShippingCharges', { from: 'ONDCOrder' });
  };

  closeNotice = () => {
    this.props.close('networkNotice');
    this.props.onChanged();
  };

  renderCharge() {
    const { details, mode, walletBalance } = this.props;
    // Self delivery costs nothing from the wallet, so the confirmation shows no charge. Tovi's
    // charge comes from the order itself and falls back to 0, while the network's comes from the
    // courier that searchPartner has put into state.
    if (mode === 'SelfDelivery') return null;
    if (mode === 'ToviDelivery') {
      return (
        <WalletCharge
          balance={walletBalance}
          charge={details.actualShippingAmount ?? 0}
          onShowCharges={this.showCharges}
        />
      );
    }
    const { deliveryCharges = 0, providerName } = this.state.partner;
    return (
      <>
        <WalletCharge balance={walletBalance} charge={deliveryCharges} />
        <WText type="body" center lines={0}>
          Logistic Provider: {providerName}
        </WText>
      </>
    );
  }

  renderShortWallet() {
    const { open, close, mode } = this.props;
    // Only the on-network refusal names a provider and a charge, since the partner in state may be
    // left over from an earlier search when another mode is chosen.
    const { providerName, deliveryCharges } = this.state.partner;
    return (
      <DeliveryRefusal
        {...shortWallet}
        visible={open.includes('shortWallet')}
        onTopUp={this.topUp}
        onClose={() => close('shortWallet')}
      >
        {mode === 'OnNetworkDelivery' && (
          <>
            <WText type="body" center lines={0}>
              Logistic Provider: {providerName}
            </WText>
            <WText type="body" center>
              Delivery Charges: ₹{deliveryCharges}
            </WText>
          </>
        )}
      </DeliveryRefusal>
    );
  }

  /**
   * All the dialogs are mounted at once, and the parent's list of open names decides which are
   * visible. An order from Ola is offered on-network delivery alone. While the order is being
   * packed the delivery choice refuses to close, so the watcher still holds when the answer
   * arrives.
   */
  override render() {
    const { open, close, details, mode, isPacking, isSending } = this.props;
    const isByTovi = mode === 'ToviDelivery';
    return (
      <>
        <StillOpen ref={this.stillOpen} />
        <DeliveryChoice
          visible={open.includes('deliveryChoice')}
          modes={isFromOla(details) ? ['On Network Delivery'] : modeNames}
          disabledModes={details.ondcOrderServiceability?.panIndiaDelivery ? couriers : []}
          chosen={modeNames.find((name) => modes[name] === mode) ?? ''}
          onChoose={this.choose}
          isLoading={isPacking}
          onProceed={() => void this.onProceedDelivery()}
          onClose={() => !isPacking && close('deliveryChoice')}
        />
        <DeliveryConfirmation
          visible={open.includes('deliveryConfirmation')}
          charge={this.renderCharge()}
          warnings={deliveryWarnings(mode !== 'SelfDelivery', false)}
          backText={isByTovi ? 'Back' : 'No'}
          proceedText={isByTovi ? 'Proceed' : 'Yes'}
          isLoading={isSending}
          onProceed={() => void this.pickUpDelivery()}
          onClose={() => close('deliveryConfirmation')}
        />
        {this.renderShortWallet()}
        <CustomAlert
          isModalVisible={open.includes('networkNotice')}
          storeAlert
          storeComponent={Images.DeliveryStatusScoterIcon}
          description={this.state.notice}
          isShowSingleBtn
          onPressSingleClose={this.closeNotice}
        />
      </>
    );
  }
}

export const HandOver = connector(HandOverView);
