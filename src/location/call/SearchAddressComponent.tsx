/*
 * Lets the user settle on a place with a pin on a map, or by name on a search page that takes the
 * map's place. The device's position, the pin and the search all end in one handler, which writes
 * the place to the store; the map page then shows it from there. The parent hears of it only when
 * the place is confirmed, and reads it from the store itself.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { signedIn } from '@/state/signedIn';
import { addressSlice, updateAddressUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';

import { PinPage } from '../map/PinPage';
import { chosenAddressFields, newAddressFields } from '../places';
import { dropPlaceLookups } from '../SearchAddressActions';
import { SearchPage } from '../search/SearchPage';
import { selectCurrentLocation, type SelectPlace } from '../search/selectPlace';

function mapStateToProps(state: RootState) {
  const address = addressSlice.read(state);
  return {
    title: address[AppConstants.ADDRESS_CURRENT_TITLE],
    address: address[AppConstants.ADDRESS_FORMATTED_ADDRESS],
    region: address[AppConstants.ADDRESS_CURRENT_REGION],
    user: signedIn(state),
  };
}

const connector = connect(mapStateToProps, {
  dropPlaceLookups,
  selectCurrentLocation,
  updateAddressUIConstraints,
});

interface SearchAddressComponentProps {
  /** A saved address gets another place. */
  isEditing: boolean;
  /** The place is in the store. */
  onSelectSearchedAddress: () => void;
  onBackPress: () => void;
}

interface State {
  isSearch: boolean;
}

/** The place of an address is chosen during a call, on a map or by its name. */
class SearchAddressComponentView extends Component<
  SearchAddressComponentProps & ConnectedProps<typeof connector>,
  State
> {
  /**
   * The map comes first; the search opens from it and closes again after a choice or on the way
   * back.
   */
  override state: State = { isSearch: false };

  override componentDidMount() {
    // A saved address is changed from where it is.
    if (!this.props.isEditing) this.fetchUserCurrentLocation();
  }

  /**
   * A lookup started here ends in onSelect, which would write to the store even after this
   * component is gone.
   */
  override componentWillUnmount() {
    this.props.dropPlaceLookups();
  }

  fetchUserCurrentLocation = () => void this.props.selectCurrentLocation(this.onSelect);

  /**
   * A saved address takes over the fields of the place, while a new one is also given those that
   * come from the user. Closing the search does no harm when the place came from the map, where it
   * is closed already.
   */
  onSelect: SelectPlace = (...found) => {
    const { isEditing, user } = this.props;
    this.props.updateAddressUIConstraints(
      isEditing ? chosenAddressFields(...found) : newAddressFields(user, ...found),
    );
    this.closeSearch();
  };

  openSearch = () => this.setState({ isSearch: true });

  closeSearch = () => this.setState({ isSearch: false });

  /**
   * Until a place has given an address text, a press on the button does nothing.
   */
  onConfirm = () => {
    if (this.props.address) this.props.onSelectSearchedAddress();
  };

  override render() {
    const { title, address, region, onBackPress } = this.props;
    // On the search page, back leads to the map and not out of the component.
    if (this.state.isSearch) {
      return (
        <SearchPage
          headerTitle="SEARCH DELIVERY ADDRESS"
          onBack={this.closeSearch}
          onSelect={this.onSelect}
        />
      );
    }
    return (
      <PinPage
        headerTitle="ADD DELIVERY ADDRESS"
        onBack={onBackPress}
        pinLabel="Package will be delivered here"
        selectTitle="SELECT DELIVERY LOCATION"
        region={region}
        title={title}
        address={address}
        onSelect={this.onSelect}
        onCurrentLocationPress={this.fetchUserCurrentLocation}
        onChange={this.openSearch}
        onConfirm={this.onConfirm}
      />
    );
  }
}

export const SearchAddressComponent = connector(SearchAddressComponentView);
