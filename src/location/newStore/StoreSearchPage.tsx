/*
 * Lays out the search for a shop's place: a text field, a button that locates it on a map, the
 * suggestions, and the demo block at the end. It passes no results between them itself. The field
 * and the suggestions get no shared props, and a picked place goes straight to the parent's
 * onSelect. The parent also does the locating, while the button's spinner follows the search
 * state.
 */
import { ScrollView } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { PlaceResult } from '@/model/records/locations';
import { Utils } from '@/services/utils';
import { searchAddressSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { Page } from '@/ui/pages';
import { MainButton, WText, WView } from '@/ui/widgets';

import { SearchField } from '../search/SearchField';
import type { SelectPlace } from '../search/selectPlace';
import { Suggestions } from '../search/Suggestions';
import { HowItWorks } from './HowItWorks';

/**
 * The flag comes from the store because the look-up is started by the parent, which passes only
 * onLocate.
 */
const connector = connect((state: RootState) => ({
  isLocating: searchAddressSlice.read(state)[AppConstants.SEARCH_ADDRESS_CURRENT_LOCATION_LOADING],
}));

interface StoreSearchPageProps extends ConnectedProps<typeof connector> {
  onBack: () => void;
  onSelect: SelectPlace;
  onFocus: () => void;
  /** Suggestions were asked for. */
  onSearch: () => void;
  onLocate: () => void;
}

/**
 * Each suggestion shows the place's name first and its address below. As the function stands
 * outside the component, it is the same one at every render.
 */
const linesOf = ({ name, formatted_address }: PlaceResult) => [name, formatted_address];

/** A shop is found by its name or street. */
export const StoreSearchPage = connector(function StoreSearchPage(props: StoreSearchPageProps) {
  // With 'handled', a tap on a suggestion counts while the keyboard is open; by default the first
  // tap would only close the keyboard.
  return (
    <Page title="SEARCH PICK UP ADDRESS" onBack={props.onBack}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <SearchField
          withPosition
          pause={500}
          placeholder="Enter pick up location"
          onFocus={props.onFocus}
          onSearch={props.onSearch}
        />
        <WText type="label" center color={Colors.gray}>
          OR
        </WText>
        <WView padding={Utils.scaleSize(14)}>
          <MainButton label="Locate On Map" onPress={props.onLocate} isLoading={props.isLocating} />
        </WView>
        <Suggestions
          showError
          icon={Images.ShopDetailsAddressIcon}
          linesOf={linesOf}
          onSelect={props.onSelect}
        />
        <HowItWorks />
      </ScrollView>
    </Page>
  );
});
