/*
 * Draws the suggestions that the search field has put into the store and reports the one that is
 * pressed. A suggestion has no point yet, so a press first fetches the details of the place, and
 * onSelect is called when they have arrived. The caller decides on the icon and on the wording of
 * the rows.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { PlaceResult } from '@/model/records/locations';
import { Utils } from '@/services/utils';
import { searchAddressSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { selectSuggestion, type SelectPlace } from './selectPlace';

const connector = connect(
  (state: RootState) => {
    const search = searchAddressSlice.read(state);
    return {
      places: search[AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA] ?? [],
      isLoading: search[AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_LOADING],
      error: search[AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_STATUS]?.[AppConstants.ERROR],
    };
  },
  { selectSuggestion },
);

interface SuggestionsProps extends ConnectedProps<typeof connector> {
  icon: ReactElement;
  /** The one or two lines that tell of a place. */
  linesOf: (place: PlaceResult) => (string | undefined)[];
  /** Says why there is nothing. */
  showError?: boolean;
  /**
   * Called after the details have come with success; a failed request doesn't reach it.
   */
  onSelect: SelectPlace;
}

/** The places that fit the typed text: a handful, so they scroll with their page. */
export const Suggestions = connector(function Suggestions(props: SuggestionsProps) {
  const { places, isLoading, error, showError, icon, linesOf, onSelect } = props;
  // The spinner and the error belong to an empty list: while a new search loads, earlier
  // suggestions stay in view. Without showError the box stays empty but keeps its minimum height.
  if (!places.length) {
    return (
      <WView dial={5} style={styles.notice}>
        {isLoading ? (
          <WSpinner color={Colors.primary} />
        ) : (
          showError && (
            <WText type="label" color={Colors.red}>
              {error}
            </WText>
          )
        )}
      </WView>
    );
  }
  return places.map((place, index) => {
    // linesOf may give one line, which leaves details undefined. The !! below turns an empty text
    // into false, as React Native doesn't accept a bare string inside a view.
    const [title, details] = linesOf(place);
    return (
      <WTouchable
        key={place.place_id ?? index}
        onPress={() => void props.selectSuggestion(place.place_id ?? '', onSelect)}
        style={styles.row}
      >
        {icon}
        <WView flex>
          <WText type="label">{title}</WText>
          {!!details && <WText type="note">{details}</WText>}
        </WView>
      </WTouchable>
    );
  });
});

/**
 * The notice has a minimum height, so the page doesn't jump when the spinner comes and goes.
 */
const styles = StyleSheet.create({
  notice: { minHeight: Utils.scaleSize(50) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(10),
    minHeight: 52,
    marginHorizontal: Utils.scaleSize(16),
    paddingVertical: Utils.scaleSize(8),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.light_color,
  },
});
