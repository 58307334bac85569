/*
 * Lets a buyer in a call choose the delivery address, see his orders and answer the shop's
 * questions about them. The component keeps two addresses: the one chosen last, and the one that
 * was chosen when he answered. The number of orders in the store ties them together: while it is
 * zero the address may change, and once an order stands the card shows the address of the answer
 * and a press on it brings up a tip. The address sheet is one modal whose steps are driven from
 * here through modalType.
 */
import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { checkAppLocation } from '@/location/AddressActions';
import { Corrections } from '@/location/book/Corrections';
import { shareAddress } from '@/location/call/shareAddress';
import { getCurrentLocation } from '@/location/SearchAddressActions';
import { AppConstants } from '@/model/constants';
import type { SavedAddress } from '@/model/records/locations';
import { OrderDetailModal } from '@/orders/call/OrderDetailModal';
import { OrderList } from '@/orders/call/OrderList';
import { addressText } from '@/orders/rules';
import { loadOrTell } from '@/platform/device/missingPart';
import { navigationRef } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { shoppingSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { lateOverlay } from '@/ui/overlays/lateOverlay';
import { ShortTip, WView } from '@/ui/widgets';

import { CallAddressCard } from './CallAddressCard';

/** It brings the map's code with it. */
const loadAddressModal = async () => (await import('@/location/call/AddressModal')).AddressModal;

/**
 * Shares its loader with onChooseAddress, which waits for the same code before it opens the sheet.
 */
const AddressModal = lateOverlay(loadAddressModal);

/**
 * A missing order list counts as zero orders, so the address can be chosen before any order has
 * come.
 */
const connector = connect(
  (state: RootState) => ({
    orders_length:
      shoppingSlice.read(state)[AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]?.order?.length ??
      0,
  }),
  { checkAppLocation, firebaseAnalyticsAction, getCurrentLocation, shareAddress },
);

interface BuyerOrdersProps {
  /** Whether the controls of the call show. */
  isButtonDisplay: boolean;
  /** Whether he has agreed to the order that he was asked about last. */
  onAnswer: (isAgreed: boolean) => void;
}

type Props = BuyerOrdersProps & ConnectedProps<typeof connector>;

interface State {
  isAddressModalVisible: boolean;
  modalType: 'choose' | 'search' | 'add';
  /** What the shop was told last. */
  address?: SavedAddress;
  /** Where the order goes that he agreed to: he can have chosen another address before it stood. */
  agreed?: SavedAddress | undefined;
}

/** Where the buyer wants his order, and what he says to it. */
class BuyerOrdersView extends Component<Props, State> {
  override state: State = { isAddressModalVisible: false, modalType: 'choose' };

  private readonly tip = createRef<ShortTip>();

  /**
   * Acts on the step from no orders to some. If he agreed while address A was chosen and picked B
   * before the order arrived, the card goes back to A, and the tip tells him how to change that.
   * The two are compared as objects, not by their content.
   */
  override componentDidUpdate({ orders_length }: Props) {
    const { address, agreed } = this.state;
    const isOrdered = this.props.orders_length > 0 && !orders_length;
    if (isOrdered && agreed && agreed !== address) this.tip.current?.show();
  }

  /** What he corrects of his address is news for the shop, too. */
  onCorrect = (address: SavedAddress) => {
    // A falsy result of shareAddress leaves the card as it was, so it doesn't show a correction
    // that wasn't passed on.
    if (this.props.shareAddress(address)) this.setState({ address });
  };

  /** An order is for the address that it was made for. */
  onChooseAddress = async () => {
    // Ends before the analytics event and the loading of the sheet, so neither happens while an
    // order stands.
    if (this.props.orders_length) {
      this.tip.current?.show();
      return;
    }
    this.props.firebaseAnalyticsAction('video_call_select_address');
    if (await loadOrTell(loadAddressModal)) {
      // Closing the sheet leaves modalType where it was, so each opening sets it back to the first
      // step.
      this.setState({ isAddressModalVisible: true, modalType: 'choose' });
    }
  };

  onClose = () => {
    this.props.firebaseAnalyticsAction('video_call_close_address');
    this.setState({ isAddressModalVisible: false });
  };

  onSelectAddress = (address: SavedAddress) => {
    this.setState({ isAddressModalVisible: false });
    // An order can have come since the sheet was opened.
    if (this.props.orders_length) this.tip.current?.show();
    else this.setState({ address });
  };

  /** What he agrees to later changes the order, but not where it goes. */
  onAnswer = (isAgreed: boolean) => {
    this.props.onAnswer(isAgreed);
    // The updater form reads the address when the update is applied, so a choice that is still
    // pending counts. While an order stands the earlier value is kept.
    if (!this.props.orders_length) this.setState(({ address }) => ({ agreed: address }));
  };

  /**
   * The sheet goes from 'choose' to 'search', then to 'add' once a place is picked, and back to
   * 'choose' after saving.
   */
  onChangeAddress = () => {
    this.props.firebaseAnalyticsAction('Video_call_add_address_change');
    this.setState({ modalType: 'search' });
  };

  onAddNewAddress = async () => {
    this.props.firebaseAnalyticsAction('video_call_add_address');
    // Without the go-ahead of checkAppLocation the sheet stays at the step where it is.
    if (!(await this.props.checkAppLocation())) return;
    // Not awaited: the search step shows at once, and the location may come later.
    void this.props.getCurrentLocation();
    this.setState({ modalType: 'search' });
  };

  onSelectSearchedAddress = () => {
    this.props.firebaseAnalyticsAction('video_call_user_select_address');
    this.setState({ modalType: 'add' });
  };

  onSaveButtonPress = () => {
    this.props.firebaseAnalyticsAction('video_call_add_address_save');
    this.setState({ modalType: 'choose' });
  };

  override render() {
    const { isButtonDisplay, orders_length } = this.props;
    const { isAddressModalVisible, modalType, agreed } = this.state;
    // With no orders this is the address chosen last. With one or more it is the agreed address,
    // or the chosen one if no agreed address is known, as after this component was mounted anew
    // during a call.
    const address = (orders_length && agreed) || this.state.address;
    // With box-none the container takes no touches itself, so those beside the cards reach what
    // lies below.
    return (
      <WView flex pointerEvents="box-none" style={styles.cards}>
        {!orders_length && <Corrections address={this.state.address} onCorrect={this.onCorrect} />}
        <ShortTip
          ref={this.tip}
          arrowDown
          isVideoCallOrder
          message="For address change, ask the seller to Delete your current order"
          style={styles.tip}
        />
        <CallAddressCard
          addressSelected={Boolean(address)}
          addressType={address?.tag ?? ''}
          address={addressText(address)}
          onChooseAddress={() => void this.onChooseAddress()}
        />
        <OrderList isDisplay={isButtonDisplay} />
        <OrderDetailModal onAnswer={this.onAnswer} />
        <AddressModal
          visible={isAddressModalVisible}
          modalTitle="SELECT DELIVERY LOCATION"
          modalType={modalType}
          isVideoCall
          navigation={navigationRef}
          onClose={this.onClose}
          onSelectAddress={this.onSelectAddress}
          onChangeAddress={this.onChangeAddress}
          onAddNewAddress={() => void this.onAddNewAddress()}
          onSelectSearchedAddress={this.onSelectSearchedAddress}
          onSaveButtonPress={this.onSaveButtonPress}
        />
      </WView>
    );
  }
}

const styles = StyleSheet.create({
  cards: { gap: Utils.scaleSize(6) },
  tip: {
    width: '60%',
    bottom: '100%',
    left: 0,
    minWidth: Utils.scaleSize(190),
    marginBottom: Utils.scaleSize(14),
  },
});

export const BuyerOrders = connector(BuyerOrdersView);
