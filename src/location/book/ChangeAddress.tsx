/*
 * Lets the user pick the address for an order and then moves on to the page that the order's flow
 * needs. The route's params, read through `order`, decide the wording, the alerts and the next
 * page. `AddressComponent` writes the chosen address to the store and then calls
 * `onSelectAddress`, which navigates or, for a link order, first sends the address to the server.
 * Apart from this, the page checks the location service when it mounts and loads the addresses on
 * focus.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { SavedAddress } from '@/model/records/locations';
import { updateOrderAddress } from '@/payments/DeepLinkOrderActions';
import { AddressUpdate } from '@/payments/linkOrder/AddressUpdate';
import { ToviCommon } from '@/platform/device/locationService';
import { onceInView, type ScreenProps } from '@/services/navigation';
import { signedIn } from '@/state/signedIn';
import type { RootState } from '@/state/store';
import { Page } from '@/ui/pages';

import { checkAppLocation, getAddress } from '../AddressActions';
import { isLocationOff } from '../device/isLocationOff';
import { LocationOffStrip } from '../device/LocationOffStrip';
import { AddressAlert } from './AddressAlert';
import { AddressComponent } from './AddressComponent';
import { orderAddress } from './savedAddress';

const { OFFLINE_ORDER } = AppConstants;

/**
 * Only whether there is a token reaches the page, so a token replaced by another doesn't redraw
 * it.
 */
const connector = connect((state: RootState) => ({ isSignedIn: Boolean(signedIn(state).token) }), {
  checkAppLocation,
  getAddress,
  updateOrderAddress,
});

interface State {
  /** Android's location service is off. */
  visible: boolean;
}

/** An order's delivery address is taken from the address book. */
class ChangeAddressView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'ChangeAddress'>,
  State
> {
  override state: State = { visible: false };

  override componentDidMount() {
    void this.checkLocation();
  }

  /**
   * The page can be opened without params; the empty object then makes each field undefined
   * instead of breaking the destructuring.
   */
  get order() {
    return this.props.route.params ?? {};
  }

  /**
   * Tied to focus and not to mounting, so that coming back from adding or editing an address loads
   * the list again.
   */
  init = () => {
    if (this.props.isSignedIn) void this.props.getAddress();
  };

  checkLocation = async () => {
    const visible = await isLocationOff();
    // Undefined means that there is no answer, so the strip stays as it was.
    if (visible !== undefined) this.setState({ visible });
  };

  handleTurnonLocation = () => ToviCommon.turnOnLocation(() => this.setState({ visible: false }));

  addNewAddress = async () => {
    if (!(await this.props.checkAppLocation())) return;
    const { from, addressAddedBy } = this.order;
    // Both conditions are needed: a 'seller' coming from any flow but the offline order gets the
    // buyer's titles and is passed on as 'buyer'.
    const isForBuyer = from === OFFLINE_ORDER && addressAddedBy === 'seller';
    this.props.navigation.navigate('AddressMapView', {
      screenType: 'AddNewAddress',
      addressAddedBy: isForBuyer ? 'seller' : 'buyer',
      headerTitle: isForBuyer ? "ADD BUYER'S ADDRESS" : 'ADD DELIVERY ADDRESS',
      selectTitle: isForBuyer ? "SELECT BUYER'S LOCATION" : 'SELECT DELIVERY LOCATION',
    });
  };

  /** The address is in the store, where the next page looks for it. */
  onSelectAddress = (address: SavedAddress) => {
    const { navigation } = this.props;
    const { from, addressAddedBy } = this.order;
    // An offline order goes to the seller's form if the seller adds the address; for anyone else
    // the order itself is updated. In the pick-up flow, `merge` keeps the params which that page
    // already has. Other combinations stay on this page.
    if (from === OFFLINE_ORDER) {
      if (addressAddedBy === 'seller') navigation.navigate('DrawerCreateOrder');
      else void this.updateLinkOrder(address);
    } else if (addressAddedBy === 'buyer') {
      if (from === 'UserPickUpOrder')
        navigation.navigate('UserPickUpOrder', undefined, { merge: true });
      if (from === 'Microwebsite') navigation.navigate('SellerCataloguesCheckout');
    }
  };

  async updateLinkOrder(address: SavedAddress) {
    const { navigation } = this.props;
    const body = { userAddress: orderAddress(address) };
    // Only a non-empty message leads on to payment; without one the user stays here and can choose
    // again.
    const message = await this.props.updateOrderAddress(body, this.order.OrderID ?? '');
    if (message) onceInView(navigation, () => navigation.navigate('DeepLinkOrderPayment'));
  }

  override render() {
    const { navigation } = this.props;
    const { from, addressAddedBy } = this.order;
    // `showNewList` without `isVideoCall` gives the order cards, so a press here runs `choose` and
    // doesn't change the default address.
    return (
      <Page title="SET LOCATION" onFocus={this.init}>
        {this.state.visible && <LocationOffStrip onTurnOn={this.handleTurnonLocation} />}
        <AddressComponent
          navigation={navigation}
          from={from}
          addressAddedBy={addressAddedBy}
          showNewList
          onAddNewAddress={() => void this.addNewAddress()}
          onSelectAddress={this.onSelectAddress}
          onPressLater={navigation.goBack}
        />
        {(from === OFFLINE_ORDER || from === 'UserPickUpOrder') && <AddressAlert />}
        <AddressUpdate />
      </Page>
    );
  }
}

export const ChangeAddress = connector(ChangeAddressView);
