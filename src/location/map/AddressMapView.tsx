/*
 * Lets a person choose a place on a map and hands it to the flow that asked for it. The search
 * state holds the place while it is chosen: mounting fills it, a moved pin or the current location
 * overwrites it, and PinPage draws it from the props. Confirming copies it into the address state,
 * and from there the route's screenType decides the way. A new seller's shop goes back to the
 * wizard, an offline order also gets its delivery address, and all but the wizard go on to
 * AddressDetailsConfirm. The route params are read through one getter, as they may be missing.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { RouteParams, ScreenProps } from '@/services/navigation';
import {
  addressSlice,
  deepLinkOrderDetailSlice,
  searchAddressSlice,
  updateAddOrderUIConstraints,
  updateAddressUIConstraints,
  updateSearchAddressUIConstraints,
  updateSellerProfileLoginUIConstraints,
} from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { pinFields } from '../places';
import { isKnown } from '../regions';
import { dropPlaceLookups } from '../SearchAddressActions';
import { selectCurrentLocation, type SelectPlace } from '../search/selectPlace';
import { PinPage } from './PinPage';

const { OFFLINE_ORDER, SELLER_PROFILE_LOGIN_NEW } = AppConstants;

/**
 * The place is flattened into plain props here, so that the confirm methods copy what the page
 * shows at that moment. The buyer comes from the deep-linked order and serves only for the contact
 * in deliverOrder.
 */
function mapStateToProps(state: RootState) {
  const pin = searchAddressSlice.read(state);
  return {
    title: pin[AppConstants.SEARCH_ADDRESS_TITLE],
    details: pin[AppConstants.SEARCH_ADDRESS_DETAILS],
    address: pin[AppConstants.SEARCH_ADDRESS_FORMATTED_ADDRESS],
    region: pin[AppConstants.SEARCH_ADDRESS_REGION],
    pincode: pin[AppConstants.SEARCH_ADDRESS_PINCODE],
    city: pin[AppConstants.SEARCH_ADDRESS_CITY],
    stateName: pin[AppConstants.SEARCH_ADDRESS_STATE],
    country: pin[AppConstants.SEARCH_ADDRESS_COUNTRY],
    landmark: pin[AppConstants.SEARCH_ADDRESS_LANDMARK],
    buyer: deepLinkOrderDetailSlice.read(state)[AppConstants.DEEP_LINK_ORDER_DETAIL_DATA].userId,
  };
}

/** The pin starts on the address that is edited, whole, so that it can be confirmed as it is. */
const editedAddressToPin = (): AppThunk => (dispatch, getState) => {
  const address = addressSlice.read(getState());
  // A region that isn't known is stored as undefined below. PinPage then keeps its confirm button
  // disabled until a place is found or the pin is moved.
  const region = address[AppConstants.ADDRESS_CURRENT_REGION];
  // This comes before the update, so that a look-up still under way from an earlier search can't
  // lay its place over the edited address.
  dispatch(dropPlaceLookups());
  dispatch(
    updateSearchAddressUIConstraints({
      [AppConstants.SEARCH_ADDRESS_TITLE]: address[AppConstants.ADDRESS_CURRENT_TITLE],
      [AppConstants.SEARCH_ADDRESS_DETAILS]: address[AppConstants.ADDRESS_CURRENT_DETAILS],
      [AppConstants.SEARCH_ADDRESS_FORMATTED_ADDRESS]:
        address[AppConstants.ADDRESS_FORMATTED_ADDRESS],
      [AppConstants.SEARCH_ADDRESS_REGION]: isKnown(region) ? region : undefined,
      [AppConstants.SEARCH_ADDRESS_PINCODE]: address[AppConstants.ADDRESS_PIN_CODE],
      [AppConstants.SEARCH_ADDRESS_CITY]: address[AppConstants.ADDRESS_CITY_NAME],
      [AppConstants.SEARCH_ADDRESS_STATE]: address[AppConstants.ADDRESS_STATE_NAME],
      [AppConstants.SEARCH_ADDRESS_LANDMARK]: address[AppConstants.ADDRESS_LANDMARK],
    }),
  );
};

const connector = connect(mapStateToProps, {
  editedAddressToPin,
  firebaseAnalyticsAction,
  selectCurrentLocation,
  updateAddOrderUIConstraints,
  updateAddressUIConstraints,
  updateSearchAddressUIConstraints,
  updateSellerProfileLoginUIConstraints,
});

/**
 * Keyed by the route's addressAddedBy, these are the titles of the search page that onChange
 * opens.
 */
const SEARCH_TITLES = {
  buyer: 'ADD DELIVERY ADDRESS',
  seller: "ADD BUYER'S ADDRESS",
  newseller: 'SET SHOP LOCATION',
};

/** The names under which the seller's wizard, which waits for the place, can lie below the map. */
const WIZARDS = ['SellerStoreInfoProfile', 'SellerLoginProfile'] as const;

/** The place of an address, or of a new seller's shop, is chosen on a map. */
class AddressMapViewView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'AddressMapView'>
> {
  /** Once: the place that somebody chose here is still there after a look at another page. */
  override componentDidMount() {
    // There are three starts. With fromPredictions the place already in the search state stays, an
    // address being edited is copied there, and otherwise the device's location is looked up. The
    // listener is set before the early return, so that it also works for a place from the
    // predictions.
    const { fromPredictions, screenType } = this.flow;
    // A buyer's wizard lies outside the tabs, where going back alone doesn't lead.
    if (screenType === SELLER_PROFILE_LOGIN_NEW && !this.wizardBelow) {
      // The removal itself isn't prevented; the wizard is opened besides. A POP_TO is let through
      // without that. The goBack in returnToWizard passes here too, so in that case openWizard
      // runs first without params and then again with selected_pincode.
      this.props.navigation.addListener('beforeRemove', ({ data }) => {
        if (data.action.type !== 'POP_TO') this.openWizard();
      });
    }
    if (fromPredictions) return;
    if (screenType === 'EditAddress') this.props.editedAddressToPin();
    else this.fetchUserCurrentLocation();
  }

  /**
   * A route opened without params gives an empty object, so the callers can destructure it and get
   * undefined for each field.
   */
  get flow() {
    return this.props.route.params ?? {};
  }

  fetchUserCurrentLocation = () => void this.props.selectCurrentLocation(this.onSelect);

  /**
   * The page isn't told of the new place directly. The fields go to the search state and come back
   * as props, which moves the map and changes the texts.
   */
  onSelect: SelectPlace = (...found) =>
    this.props.updateSearchAddressUIConstraints(pinFields(...found));

  onChange = () => {
    // Without addressAddedBy the search opens as for a buyer, with 'ADD DELIVERY ADDRESS'. The
    // default holds for this title only; deliverOrder reads the param as it is.
    const { addressAddedBy = 'buyer' } = this.flow;
    this.props.navigation.navigate('SearchAddress', { headerTitle: SEARCH_TITLES[addressAddedBy] });
  };

  onConfirmPress = () => {
    // The default for region covers undefined, so the address state gets an empty object rather
    // than nothing.
    const { title, address, region = {}, pincode, city, stateName, landmark } = this.props;
    const { screenType, addressAddedBy, OrderID, addressId } = this.flow;
    // This is written before the flows part, so every one of them finds the confirmed place in the
    // address state. The region goes in twice, under ADDRESS_REGION and ADDRESS_CURRENT_REGION;
    // editedAddressToPin reads the second when the address is edited again.
    this.props.updateAddressUIConstraints({
      [AppConstants.ADDRESS_CURRENT_TITLE]: title,
      [AppConstants.ADDRESS_FORMATTED_ADDRESS]: address,
      [AppConstants.ADDRESS_PIN_CODE]: pincode,
      [AppConstants.ADDRESS_CITY_NAME]: city,
      [AppConstants.ADDRESS_STATE_NAME]: stateName,
      [AppConstants.ADDRESS_REGION]: region,
      [AppConstants.ADDRESS_CURRENT_REGION]: region,
      [AppConstants.ADDRESS_LANDMARK]: landmark,
    });
    // The wizard's flow ends here and never reaches AddressDetailsConfirm. An offline order does:
    // it stores its address first and then goes on like the others.
    if (screenType === SELLER_PROFILE_LOGIN_NEW) return this.returnToWizard();
    if (screenType === OFFLINE_ORDER) this.deliverOrder();
    this.props.navigation.navigate('AddressDetailsConfirm', {
      screenType,
      addressAddedBy,
      OrderID,
      addressId,
    });
  };

  deliverOrder() {
    const { title, address, region, pincode, city, stateName, buyer } = this.props;
    const { addressAddedBy } = this.flow;
    // Only a buyer's address is written into the order here. For a seller just the analytics event
    // below is sent, and for 'newseller' or no value neither happens.
    if (addressAddedBy === 'buyer') {
      // The title becomes the first address line and the whole formatted address the second. The
      // contact is the buyer of the deep-linked order, with empty texts where there is no buyer or
      // no name or phone.
      this.props.updateAddOrderUIConstraints({
        [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: {
          address_line1: title,
          address_line2: address,
          city,
          state: stateName,
          zipcode: pincode,
          region,
          contactName: buyer?.name ?? '',
          contactPhone: buyer?.phone ?? '',
        },
      });
    }
    if (addressAddedBy === 'buyer' || addressAddedBy === 'seller') {
      this.props.firebaseAnalyticsAction('Offline_buyer_add_address');
    }
  }

  /**
   * Looks through the routes of this screen's own navigator. If both wizards are there, the order
   * of WIZARDS decides and SellerStoreInfoProfile wins; if neither is, the result is undefined.
   */
  get wizardBelow() {
    const below = this.props.navigation.getState().routes.map(({ name }) => name);
    return WIZARDS.find((name) => below.includes(name));
  }

  /**
   * With no wizard in the stack, SellerLoginProfile is opened. The merge adds the new params to
   * those the wizard already has; without it they would be replaced.
   */
  openWizard(params: RouteParams['SellerLoginProfile'] = {}) {
    const wizard = this.wizardBelow ?? 'SellerLoginProfile';
    this.props.navigation.navigate(wizard, params, { merge: true });
  }

  returnToWizard() {
    const { region, pincode, navigation } = this.props;
    // A place with a PIN code such as '122592' makes the wizard's PIN field non-editable, while
    // one without leaves it open for typing. The house is reset, since it belonged to the place
    // before. Missing coordinates become 0.
    this.props.updateSellerProfileLoginUIConstraints({
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE]: pincode,
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE_NON_EDITABLE]: Boolean(pincode),
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CITY]: this.props.city,
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STATE]: this.props.stateName,
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_COUNTRY]: this.props.country,
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LANDMARK]: this.props.landmark,
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STREET]: this.props.address,
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HOUSE]: '',
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LATITUDE]: region?.latitude || 0,
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LONGITUDE]: region?.longitude || 0,
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_TITLE]: this.props.title,
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_DETAIL]: this.props.details,
    });
    // The state is filled by now, so the wizard finds the new place when it shows. Going back
    // comes first to take the map off the stack; the wizard then gets selected_pincode as the sign
    // that a place was chosen.
    navigation.goBack();
    this.openWizard({ selected_pincode: true });
  }

  override render() {
    const { title, address, region, navigation } = this.props;
    const { headerTitle, selectTitle, screenType } = this.flow;
    // Only the label on the pin depends on the flow: a seller's shop is where orders are picked
    // up, any other place is where they are delivered.
    const isPickUp = screenType === SELLER_PROFILE_LOGIN_NEW;
    return (
      <PinPage
        headerTitle={headerTitle ?? 'ADD ADDRESS'}
        onBack={navigation.goBack}
        pinLabel={isPickUp ? 'Order will be picked up from here' : 'Package will be delivered here'}
        selectTitle={selectTitle ?? 'SELECT LOCATION'}
        region={region}
        title={title}
        address={address}
        onSelect={this.onSelect}
        onCurrentLocationPress={this.fetchUserCurrentLocation}
        onChange={this.onChange}
        onConfirm={this.onConfirmPress}
      />
    );
  }
}

export const AddressMapView = connector(AddressMapViewView);
