/*
 * Puts the movable map above a card with the chosen place and the button that confirms it. It
 * keeps only whether the map is being moved; the place belongs to the parent, which gets a new one
 * through onSelect and passes it back in the props. PinMap reports the start and end of a drag,
 * and the button waits through the drag and through the look-ups that follow.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { MapRegion } from '@/model/records/locations';
import { Utils } from '@/services/utils';
import { searchAddressSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { Page } from '@/ui/pages';
import { MainButton, WText, WView } from '@/ui/widgets';

import { AddressLineConfirm } from './AddressLineConfirm';
import { PinMap } from './PinMap';
import { isKnown } from '../regions';
import { dropPlaceLookups } from '../SearchAddressActions';
import type { SelectPlace } from '../search/selectPlace';

const connector = connect(
  (state: RootState) => {
    // Either flag alone makes the button wait: the one for the address under the pin, or the one
    // for the search's suggestions.
    const search = searchAddressSlice.read(state);
    return {
      isLookingUp:
        search[AppConstants.SEARCH_ADDRESS_LOADER] ||
        search[AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_LOADING],
    };
  },
  { dropPlaceLookups },
);

interface PinPageProps extends ConnectedProps<typeof connector> {
  headerTitle: string;
  onBack: () => void;
  /** What the pin says. */
  pinLabel: string;
  /** Above the chosen place. */
  selectTitle: string;
  /** The chosen place. */
  region: Partial<MapRegion> | undefined;
  title: string;
  address: string;
  onSelect: SelectPlace;
  /**
   * Handed on to PinMap, which shows its location button only where this is given.
   */
  onCurrentLocationPress?: () => void;
  /** Opens the search. */
  onChange: () => void;
  onConfirm: () => void;
}

/** A place is chosen by moving a map under a pin. */
export const PinPage = connector(function PinPage(props: PinPageProps) {
  const { region, isLookingUp } = props;
  // This looks at the region alone, so a place without a title can still be confirmed.
  const isChosen = isKnown(region);
  /** The place that is shown isn't the one under the pin any more. */
  const [isMoving, setMoving] = useState(false);

  // The order matters. Dropping the look-ups first keeps a late answer from changing the place
  // after it was confirmed. The other way round, it would also drop a look-up that onConfirm
  // itself starts, as the page for a shop's address does.
  const confirm = () => {
    props.dropPlaceLookups();
    props.onConfirm();
  };

  // Without a known place the button is gray and disabled. With one it is red, and shows that it
  // is loading while the map moves or an address is looked up, as the texts above it may still
  // belong to the former place.
  return (
    <Page title={props.headerTitle} onBack={props.onBack}>
      <PinMap
        region={region}
        label={props.pinLabel}
        onMove={setMoving}
        onSelect={props.onSelect}
        onCurrentLocationPress={props.onCurrentLocationPress}
      />
      <WView style={styles.card}>
        <WText type="name" accessibilityRole="header" color={Colors.primary}>
          {props.selectTitle}
        </WText>
        <AddressLineConfirm
          addressTitle={props.title}
          address={props.address}
          onChange={props.onChange}
          style={styles.line}
        />
        <MainButton
          label="CONFIRM LOCATION"
          onPress={confirm}
          disabled={!isChosen}
          isLoading={isLookingUp || isMoving}
          color={isChosen ? Colors.darkRed : Colors.gray}
        />
      </WView>
    </Page>
  );
});

const styles = StyleSheet.create({
  card: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(16) },
  // Two lines of an address, so that the map keeps its size.
  line: { minHeight: Utils.scaleSize(54) },
});
