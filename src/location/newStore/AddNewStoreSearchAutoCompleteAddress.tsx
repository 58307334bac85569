/*
 * Finds the place of a shop in two steps within one screen: a search page, then a map to put the
 * pin right. Whatever finds a place ends in select, which writes it to the search state; onSelect
 * also turns to the map. Confirming first fetches the full details of a place that came from a
 * moved pin, then fills the store form from the search state. The result decides whether the form
 * opens or an alert says that the area isn't served. Going back to the search or leaving the
 * screen drops the look-ups under way.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, firebaseAnalyticsScreensLog } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { ScreenProps } from '@/services/navigation';
import {
  resetUserAddNewStoreState,
  searchAddressSlice,
  updateSearchAddressUIConstraints,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';

import { checkAppLocation } from '../AddressActions';
import { PinPage } from '../map/PinPage';
import { shopPinFields } from '../places';
import { dropPlaceLookups } from '../SearchAddressActions';
import { selectCurrentLocation, selectSuggestion, type SelectPlace } from '../search/selectPlace';
import { fillStoreForm } from './storeAddress';
import { StoreSearchPage } from './StoreSearchPage';

function mapStateToProps(state: RootState) {
  const place = searchAddressSlice.read(state);
  return {
    title: place[AppConstants.SEARCH_ADDRESS_TITLE],
    address: place[AppConstants.SEARCH_ADDRESS_FORMATTED_ADDRESS],
    region: place[AppConstants.SEARCH_ADDRESS_REGION],
  };
}

const connector = connect(mapStateToProps, {
  checkAppLocation,
  dropPlaceLookups,
  fillStoreForm,
  firebaseAnalyticsAction,
  firebaseAnalyticsScreensLog,
  resetUserAddNewStoreState,
  selectCurrentLocation,
  selectSuggestion,
  updateSearchAddressUIConstraints,
});

interface State {
  /**
   * Both pages share one route, so going back from the map is a change of this state and not a
   * navigation.
   */
  page: 'search' | 'map';
  isAlertModalVisible: boolean;
}

/** Where a shop is that a user lists, or that has moved. */
class AddNewStoreAddressView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'AddNewStoreSearchAutoCompleteAddress'>,
  State
> {
  override state: State = { page: 'search', isAlertModalVisible: false };

  /** The place under the moved pin, while only its address is known and not its name and phone. */
  private moveMapPlaceId = '';

  override componentDidMount() {
    // The form is emptied only for a new shop; a shop that is changed keeps what it has.
    const { fromScreen, onPress, item, updateStore } = this.store;
    // Nothing stays of a shop that was listed or changed before, such as its category.
    if (!updateStore) this.props.resetUserAddNewStoreState();
    this.props.firebaseAnalyticsScreensLog('Add_New_Store');
    // locateOnMap checks the location by itself, so the check here is left to the other ways in
    // and isn't made twice.
    if (onPress === 'LocateOnMap') void this.locateOnMap();
    else void this.props.checkAppLocation();
    // A suggestion picked before this screen opened is looked up at once, and onSelect then shows
    // the map without a search here.
    if (fromScreen === 'search' && onPress === 'Predictions' && item?.place_id) {
      void this.props.selectSuggestion(item.place_id, this.onSelect);
    }
  }

  /**
   * An answer that came after this would still write its place to the shared search state and set
   * the state of a screen that is gone.
   */
  override componentWillUnmount() {
    this.props.dropPlaceLookups();
  }

  get store() {
    return this.props.route.params ?? {};
  }

  showPage = (page: State['page']) => this.setState({ page });

  /** A place that is still looked up would open the form over the search. */
  searchAgain = () => {
    this.props.dropPlaceLookups();
    this.showPage('search');
  };

  locateOnMap = async () => {
    // If the check doesn't pass, the search page stays as it is, and neither the event nor the
    // look-up happens.
    if (!(await this.props.checkAppLocation())) return;
    this.props.firebaseAnalyticsAction('map_BLS_address');
    await this.props.selectCurrentLocation(this.onSelect);
  };

  /**
   * The id is cleared because a place given here counts as complete. onPinMoved, where that isn't
   * so, sets it again afterwards.
   */
  select: SelectPlace = (...found) => {
    this.moveMapPlaceId = '';
    this.props.updateSearchAddressUIConstraints(shopPinFields(...found));
  };

  onSelect: SelectPlace = (...found) => {
    this.select(...found);
    this.showPage('map');
  };

  /**
   * The map is already open, so no page is changed. The id must be set after select, which clears
   * it. A place without an id leaves it cleared, and confirming then uses the place as found.
   */
  onPinMoved: SelectPlace = (latitude, longitude, place) => {
    this.select(latitude, longitude, place);
    this.moveMapPlaceId = place.place_id ?? '';
  };

  /**
   * After a moved pin, confirming waits for the place's details, so that fillStoreForm can find a
   * name and phone. The select in the callback clears the id, so a second press, say after the
   * alert, confirms at once without another look-up.
   */
  onConfirmPressValidation = () => {
    if (!this.moveMapPlaceId) return this.confirm();
    void this.props.selectSuggestion(this.moveMapPlaceId, (...found) => {
      this.select(...found);
      this.confirm();
    });
  };

  confirm() {
    const { vendorId, updateStore = false, shopDetails, screenType } = this.store;
    // The shop's own details go in only when it is being updated. The form is filled from the
    // search state, so the place must be stored before this runs.
    const service = this.props.fillStoreForm(updateStore ? shopDetails : undefined);
    // An unserved place stays on the map with the alert over it. An unknown one opens the form as
    // a served one does, but only the served one is logged as confirmed.
    if (service === 'unserved') return this.setState({ isAlertModalVisible: true });
    this.props.navigation.navigate('AddNewStore', { updateStore, vendorId, screenType });
    if (service === 'served') this.props.firebaseAnalyticsAction('confirm_shop_location');
  }

  renderMapPage() {
    const { title, address, region } = this.props;
    // Back and Change both lead to the search page. No onCurrentLocationPress is passed, so this
    // map has no location button; the search page's Locate On Map does that work.
    return (
      <PinPage
        headerTitle="SET PICK-UP LOCATION"
        onBack={this.searchAgain}
        pinLabel="Package will be picked up from here"
        selectTitle="Set Pick-Up Location"
        region={region}
        title={title}
        address={address}
        onSelect={this.onPinMoved}
        onChange={this.searchAgain}
        onConfirm={this.onConfirmPressValidation}
      />
    );
  }

  renderSearchPage() {
    return (
      <StoreSearchPage
        onBack={this.props.navigation.goBack}
        onSelect={this.onSelect}
        onFocus={() => void this.props.checkAppLocation()}
        onSearch={() => this.props.firebaseAnalyticsAction('search_BLS_address')}
        onLocate={() => void this.locateOnMap()}
      />
    );
  }

  override render() {
    // The alert lies outside the choice of page, and closing it changes only its own flag, so the
    // person is back on the map with the same place.
    return (
      <>
        {this.state.page === 'map' ? this.renderMapPage() : this.renderSearchPage()}
        <CustomAlert
          isModalVisible={this.state.isAlertModalVisible}
          storeAlert
          storeComponent={Images.ErrorImageIcon}
          title="Non-Serviceable Area"
          description="This location is currently outside our serviceable area"
          isShowSingleBtn
          singleBtnTxt="OK"
          onPressSingleClose={() => this.setState({ isAlertModalVisible: false })}
          BtnBackgroundColor={Colors.darkRed}
          btnWidth="100%"
        />
      </>
    );
  }
}

export const AddNewStoreSearchAutoCompleteAddress = connector(AddNewStoreAddressView);
