/*
 * Shows an address as a line that can be pressed to change it. Texts from the caller come first,
 * and the current address from the store fills the gaps. Two searches, one for addresses and one
 * for shops, decide over the spinner and the waiting text, each by its own rule.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { addressSlice, shopAddressSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WRow, WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { lineStyles } from './lineStyles';

const FETCHING = 'Fetching data...';

/**
 * Both search flags are read whichever one the spinner follows, because the waiting text depends
 * on the two together.
 */
const connector = connect((state: RootState) => {
  const address = addressSlice.read(state);
  return {
    currentTitle: address[AppConstants.ADDRESS_CURRENT_TITLE],
    currentDetails: address[AppConstants.ADDRESS_CURRENT_DETAILS],
    isSearching: address[AppConstants.ADDRESS_SEARCH_LOADER],
    isSearchingShops: Boolean(
      shopAddressSlice.read(state)[AppConstants.SHOP_ADDRESS_SEARCH_LOADER],
    ),
  };
});

interface AddressLineProps extends ConnectedProps<typeof connector> {
  /** Where one of these two is empty, the current address stands in. */
  addressTitle?: string;
  /**
   * Falls back by itself: a given title can stand over the current details.
   */
  address?: string;
  onChange: () => void;
  /** Marks the address as the selected one. */
  showSelectedIcon?: boolean;
  /** One line, without the title. */
  from_shopping?: boolean;
  /** Whose search the spinner tells of. */
  currentLoader?: 'shop';
  /**
   * Affects the title only, and only where there is none to show.
   */
  loading?: boolean;
  /**
   * Hides the spinner; the waiting text still appears.
   */
  hideLoader?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The current address, with the way to another. */
export const AddressLine = connector(function AddressLine(props: AddressLineProps) {
  const { isSearching, isSearchingShops, from_shopping, loading, onChange } = props;
  // The spinner follows one search: that for shops with 'shop', otherwise that for addresses.
  const isLoading = props.currentLoader === 'shop' ? isSearchingShops : isSearching;
  // Only when both searches run at once does the waiting text replace a known address. With one of
  // them running, the old texts stay beside the spinner. In the full form the text then takes the
  // title's place and the details are left out; in the short form it takes the place of the
  // address.
  const isFetching = isSearching && isSearchingShops;
  // The first text that isn't empty wins: the caller's, the store's, then the waiting text. With
  // `loading` unset and nothing known, the title stays empty.
  const title = props.addressTitle || props.currentTitle || (loading ? FETCHING : '');
  // Here the waiting text depends on `from_shopping`, not on `loading`: the short form has no
  // title, so without it the line would be blank.
  const address = props.address || props.currentDetails || (from_shopping ? FETCHING : '');

  return (
    <WTouchable onPress={onChange} style={props.style}>
      {isLoading && !props.hideLoader && <WSpinner color={Colors.primary} />}
      <WRow style={lineStyles.line}>
        {props.showSelectedIcon ? Images.SelectedAddressPinBlackIcon : Images.CurrentPinIcon}
        <WView flex>
          {!from_shopping && (
            <WText type="name" style={lineStyles.title}>
              {isFetching ? FETCHING : title}
            </WText>
          )}
          {(from_shopping || !isFetching) && (
            <WText type="body" lines={from_shopping ? 1 : 2} color={Colors.gray}>
              {isFetching ? FETCHING : address}
            </WText>
          )}
        </WView>
        <WText type="name" color={Colors.red}>
          Change
        </WText>
      </WRow>
    </WTouchable>
  );
});
