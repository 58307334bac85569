/*
 * Puts together a full search page: a text field, a button for the device's position and the list
 * of suggestions. The field and the list don't know each other; they meet in the search slice.
 * Both ways of choosing a place end in the same onSelect, with a point and a place.
 */
import { ScrollView } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { PlaceResult } from '@/model/records/locations';
import { searchAddressSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';
import { Page } from '@/ui/pages';

import { GetLocation } from '../device/GetLocation';
import { SearchField } from './SearchField';
import { selectCurrentLocation, type SelectPlace } from './selectPlace';
import { Suggestions } from './Suggestions';

const connector = connect(
  (state: RootState) => ({
    isLocating:
      searchAddressSlice.read(state)[AppConstants.SEARCH_ADDRESS_CURRENT_LOCATION_LOADING],
  }),
  { selectCurrentLocation },
);

interface SearchPageProps extends ConnectedProps<typeof connector> {
  headerTitle: string;
  onBack: () => void;
  onSelect: SelectPlace;
}

/**
 * Gives one line, so the row shows no second one. 'Lake Road' and 'Pune' become 'Lake Road, Pune';
 * a missing text drops out with its comma.
 */
const lineOf = ({ structured_formatting: text }: PlaceResult) => [
  [text?.main_text, text?.secondary_text].filter(Boolean).join(', '),
];

/** A place for a delivery is found by its name, or by the device. */
export const SearchPage = connector(function SearchPage(props: SearchPageProps) {
  const { headerTitle, onBack, onSelect, isLocating } = props;
  // With 'handled', a tap on a suggestion reaches its row while the keyboard is open, instead of
  // just closing it.
  return (
    <Page title={headerTitle} onBack={onBack}>
      <SearchField autoFocus pause={1000} placeholder="Search a new address." />
      <GetLocation
        is_current_location_loading={isLocating}
        onCurrentLocationPress={() => void props.selectCurrentLocation(onSelect)}
      />
      <ScrollView keyboardShouldPersistTaps="handled">
        <Suggestions
          icon={Images.AddStoreLocationSearchIcon}
          linesOf={lineOf}
          onSelect={onSelect}
        />
      </ScrollView>
    </Page>
  );
});
