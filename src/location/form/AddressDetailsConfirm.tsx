/*
 * Fills in the contact for an address whose place is already in the store, lets the form complete
 * it, and hands the result to the flow named by the route's parameters. The form writes to the
 * store and the page reads the values back as props, so both work on the same fields. On
 * confirming, the form passes on the promise of a save that has already begun. Depending on the
 * flow the page then moves on at once, or waits for that save or for the update of an order.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { DeliveryAddress } from '@/model/records/locations';
import { firstLine } from '@/orders/rules';
import { updateOrderAddress } from '@/payments/DeepLinkOrderActions';
import { AddressUpdate } from '@/payments/linkOrder/AddressUpdate';
import { onceInView, type ScreenProps } from '@/services/navigation';
import { signedIn } from '@/state/signedIn';
import {
  addOrderSlice,
  addressSlice,
  updateAddOrderUIConstraints,
  updateAddressUIConstraints,
  updateUserPickUpOrderUIConstraints,
  type AddressState,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { Page } from '@/ui/pages';
import { WView } from '@/ui/widgets';

import type { BookReply } from '../AddressActions';
import { currentAddresses } from '../book/savedAddress';
import { StillMap } from '../map/StillMap';
import { contactMobile } from '../places';
import { AddressFormComponent } from './AddressFormComponent';

const { OFFLINE_ORDER } = AppConstants;

/**
 * The pincode goes through `String`, so that a numeric one such as 122591 also leaves as text in
 * `zipcode`.
 */
function mapStateToProps(state: RootState) {
  const address = addressSlice.read(state);
  const order = addOrderSlice.read(state);
  const user = signedIn(state);
  return {
    name: address[AppConstants.ADDRESS_NAME],
    mobile: address[AppConstants.ADDRESS_NUMBER],
    mainAddress: address[AppConstants.ADDRESS_FORMATTED_ADDRESS],
    flat: address[AppConstants.ADDRESS_DETAILS],
    landmark: address[AppConstants.ADDRESS_LANDMARK],
    pincode: String(address[AppConstants.ADDRESS_PIN_CODE]),
    city: address[AppConstants.ADDRESS_CITY_NAME],
    stateName: address[AppConstants.ADDRESS_STATE_NAME],
    label: address[AppConstants.ADDRESS_TYPE],
    region: address[AppConstants.ADDRESS_CURRENT_REGION],
    userName: user.name ?? '',
    userMobile: contactMobile(user),
    customerName: order[AppConstants.ADD_ORDER_CUSTOMER_NAME],
    customerMobile: order[AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER],
  };
}

const connector = connect(mapStateToProps, {
  firebaseAnalyticsAction,
  updateAddOrderUIConstraints,
  updateAddressUIConstraints,
  updateOrderAddress,
  updateUserPickUpOrderUIConstraints,
});

/**
 * Details and landmark are emptied along with the new contact. Otherwise the flat typed for an
 * earlier address would turn up in this one. The place itself is not touched.
 */
const contact = (name: string, mobile: string, label: string): Partial<AddressState> => ({
  [AppConstants.ADDRESS_NAME]: name,
  [AppConstants.ADDRESS_NUMBER]: mobile,
  [AppConstants.ADDRESS_TYPE]: label,
  [AppConstants.ADDRESS_DETAILS]: '',
  [AppConstants.ADDRESS_LANDMARK]: '',
});

/** Completes the address of a place, and takes it where the flow wants it. */
class AddressDetailsConfirmView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'AddressDetailsConfirm'>
> {
  /**
   * Runs once, before anything is typed. A later call would overwrite the user's name, number and
   * label and empty the flat and the landmark.
   */
  override componentDidMount() {
    this.props.updateAddressUIConstraints(this.addressDetailsAutoFill());
  }

  /**
   * Without parameters each field is undefined: nothing is filled in on mounting, and no branch of
   * `onSaveAddress` applies.
   */
  get flow() {
    return this.props.route.params ?? {};
  }

  /**
   * A pick-up takes the account's contact whoever adds the address. In the next two flows only
   * 'buyer' does so; any other value, a missing one included, takes the customer's contact and
   * leaves the label empty for the form to ask. An address being edited falls to the default, so
   * its stored values stay.
   */
  addressDetailsAutoFill(): Partial<AddressState> {
    const { userName, userMobile, customerName, customerMobile } = this.props;
    const { screenType, addressAddedBy } = this.flow;
    switch (screenType) {
      case 'UserPickUpOrder':
        return contact(userName, userMobile, 'home');
      case OFFLINE_ORDER:
      case 'AddNewAddress':
        return addressAddedBy === 'buyer'
          ? contact(userName, userMobile, 'home')
          : contact(customerName, customerMobile, '');
      default:
        return {};
    }
  }

  /**
   * Built from the props at the moment of the call, not from the reply of the save, so it is ready
   * while the save is still running. `address_line1` holds the flat and `address_line2` the main
   * address. The point is given twice, by itself and within `region`.
   */
  deliveryAddress(): DeliveryAddress {
    const { region } = this.props;
    return {
      latitude: region.latitude,
      longitude: region.longitude,
      contactName: this.props.name,
      contactPhone: this.props.mobile,
      city: this.props.city,
      state: this.props.stateName,
      zipcode: this.props.pincode,
      address_line1: this.props.flat,
      address_line2: this.props.mainAddress,
      landmark: this.props.landmark,
      addressType: this.props.label,
      region,
    };
  }

  /**
   * Chooses by flow and by who adds the address. The save is under way whichever branch is taken,
   * and a combination without a branch stays on the page. It is an arrow function because the form
   * calls it without its object.
   */
  onSaveAddress = (saving: Promise<BookReply | undefined>) => {
    const { navigation } = this.props;
    const { screenType, addressAddedBy, addressId } = this.flow;
    const isBuyer = addressAddedBy === 'buyer';
    if (screenType === 'UserPickUpOrder' && isBuyer) {
      void this.deliverPickUp(saving);
    } else if (screenType === OFFLINE_ORDER && addressAddedBy === 'seller') {
      // The order gets its address before the page changes, so that the next page finds it in the
      // store. This flow doesn't wait for the address book.
      this.props.updateAddOrderUIConstraints({
        [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: this.deliveryAddress(),
      });
      this.props.firebaseAnalyticsAction('Offline_buyer_confirm_address');
      navigation.navigate('DrawerCreateOrder');
    } else if (screenType === OFFLINE_ORDER && isBuyer) {
      void this.deliverLinkOrder();
    } else if (screenType === 'AddNewAddress') {
      // Two pages are closed, this form and the one beneath it. An edit below closes the form
      // alone.
      void this.leaveOnceSaved(saving, 2);
    } else if (screenType === 'EditAddress' && addressId) {
      void this.leaveOnceSaved(saving, 1);
    }
  };

  /** What was typed is still there after a save that failed. */
  async leaveOnceSaved(saving: Promise<BookReply | undefined>, pages: number) {
    const { navigation } = this.props;
    // `saving` has to resolve to undefined when it fails, not reject, because the callers drop the
    // promise returned here.
    if (await saving) onceInView(navigation, () => navigation.pop(pages));
  }

  async deliverPickUp(saving: Promise<BookReply | undefined>) {
    const { navigation, updateUserPickUpOrderUIConstraints: update } = this.props;
    // The drop address is set before the page changes, and the list of addresses follows when the
    // save has answered. A failed save therefore leaves the old list, while the pick-up keeps its
    // new drop address.
    update({ [AppConstants.USER_PICK_UP_ORDER_DROP_ADDRESS]: this.deliveryAddress() });
    // With `merge` the parameters that the pick-up page already has are kept.
    navigation.navigate('UserPickUpOrder', undefined, { merge: true });
    const reply = await saving;
    if (!reply?.data) return;
    update({ [AppConstants.USER_PICK_UP_ORDER_USER_ADDRESS]: currentAddresses(reply.data) });
  }

  /**
   * Doesn't wait for the address book: the order carries the whole address itself. The address
   * enters the store first, then goes to the server. Without a message from the update the page
   * stays open, and confirming again repeats the update.
   */
  async deliverLinkOrder() {
    const { navigation } = this.props;
    const address = this.deliveryAddress();
    // The first line is worked out from the complete address, so the order can hold another
    // `address_line1` than the bare flat from `deliveryAddress`.
    const userAddress = { ...address, address_line1: firstLine(address) };
    this.props.updateAddOrderUIConstraints({
      [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: userAddress,
    });
    const message = await this.props.updateOrderAddress({ userAddress }, this.flow.OrderID ?? '');
    if (!message) return;
    onceInView(navigation, () => navigation.navigate('DeepLinkOrderPayment'));
    this.props.firebaseAnalyticsAction('offline_buyer_order_save_address_tap');
  }

  override render() {
    const { navigation, region } = this.props;
    const { screenType = '', addressAddedBy, addressId } = this.flow;
    const isBuyer = addressAddedBy === 'buyer';
    // Decides between a label that is optional free text and one that is required and picked from
    // chips. A seller in 'AddNewAddress' gets the free text; a buyer there, or a seller in
    // 'UserPickUpOrder', gets the chips.
    const isForCustomer =
      addressAddedBy === 'seller' &&
      [OFFLINE_ORDER, 'AddNewAddress', 'EditAddress'].includes(screenType);
    return (
      <Page title="EDIT ADDRESS">
        <WView style={styles.map}>
          <StillMap region={region} />
        </WView>
        <WView flex>
          <AddressFormComponent
            navigation={navigation}
            editAddressId={addressId}
            addingOwnAddress={!isForCustomer}
            addressAddedBy={addressAddedBy}
            headerTitle={isBuyer ? 'ADD DELIVERY ADDRESS' : "ADD BUYER'S ADDRESS"}
            selectTitle={isBuyer ? 'SELECT DELIVERY LOCATION' : "SELECT BUYER'S LOCATION"}
            onSaveButtonPress={this.onSaveAddress}
          />
        </WView>
        <AddressUpdate />
      </Page>
    );
  }
}

const styles = StyleSheet.create({ map: { height: '25%' } });

export const AddressDetailsConfirm = connector(AddressDetailsConfirmView);
