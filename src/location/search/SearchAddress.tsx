/*
 * Shows the search page and hands the place chosen there to the map screen. The place goes into
 * the search slice first, and the navigation follows, so the map can read it from the store when
 * it comes up.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import type { ScreenProps } from '@/services/navigation';
import { updateSearchAddressUIConstraints } from '@/state/slices';

import { pinFields } from '../places';
import { SearchPage } from './SearchPage';
import type { SelectPlace } from './selectPlace';

const connector = connect(null, { updateSearchAddressUIConstraints });

/** Finds a place for the pin of the map below. */
class SearchAddressView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'SearchAddress'>
> {
  onSelect: SelectPlace = (...found) => {
    const { navigation } = this.props;
    // A place arrives after a request, and by then the person may have left; without this check he
    // would be pulled to the map.
    if (!navigation.isFocused()) return;
    this.props.updateSearchAddressUIConstraints(pinFields(...found));
    // The map keeps what else it was opened with.
    navigation.navigate('AddressMapView', { fromPredictions: true }, { merge: true });
  };

  override render() {
    const { navigation, route } = this.props;
    return (
      <SearchPage
        headerTitle={route.params?.headerTitle ?? 'ADD ADDRESS'}
        onBack={navigation.goBack}
        onSelect={this.onSelect}
      />
    );
  }
}

export const SearchAddress = connector(SearchAddressView);
