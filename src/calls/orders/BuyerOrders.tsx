import { isEqual } from 'es-toolkit/predicate/isEqual';
import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { checkAppLocation } from '@/location/AddressActions';
import { asSaved, callAddress } from '@/location/book/savedAddress';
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
import { addressSlice, shoppingSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { lateOverlay } from '@/ui/overlays/lateOverlay';
import { ShortTip, WView } from '@/ui/widgets';

import { CallAddressCard } from './CallAddressCard';

/** It brings the map's code with it. */
const loadAddressModal = async () => (await import('@/location/call/AddressModal')).AddressModal;

const AddressModal = lateOverlay(loadAddressModal);

const connector = connect(
  (state: RootState) => ({
    addressBook: addressSlice.read(state)[AppConstants.ADDRESS_DATA],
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

interface State {
  isAddressModalVisible: boolean;
  modalType: 'choose' | 'search' | 'add';
  /** What the shop was told last. */
  address?: SavedAddress;
}

/** Where the buyer wants his order, and what he says to it. */
class BuyerOrdersView extends Component<
  BuyerOrdersProps & ConnectedProps<typeof connector>,
  State
> {
  override state: State = { isAddressModalVisible: false, modalType: 'choose' };

  private readonly tip = createRef<ShortTip>();

  /** What he corrects of his address is news for the shop, too. */
  override componentDidUpdate() {
    const { address } = this.state;
    const saved = address && asSaved(this.props.addressBook, address);
    if (!saved || isEqual(callAddress(saved), callAddress(address))) return;
    if (this.props.shareAddress(saved)) this.setState({ address: saved });
  }

  /** An order is for the address that it was made for. */
  onChooseAddress = async () => {
    if (this.props.orders_length) {
      this.tip.current?.show();
      return;
    }
    this.props.firebaseAnalyticsAction('video_call_select_address');
    if (await loadOrTell(loadAddressModal)) {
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

  onChangeAddress = () => {
    this.props.firebaseAnalyticsAction('Video_call_add_address_change');
    this.setState({ modalType: 'search' });
  };

  onAddNewAddress = async () => {
    this.props.firebaseAnalyticsAction('video_call_add_address');
    if (!(await this.props.checkAppLocation())) return;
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
    const { isButtonDisplay } = this.props;
    const { isAddressModalVisible, modalType, address } = this.state;
    return (
      <WView flex pointerEvents="box-none" style={styles.cards}>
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
        <OrderDetailModal onAnswer={this.props.onAnswer} />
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
