/*
 * Draws a map that slides under a pin fixed at its middle, and keeps the two in step with the
 * chosen place. A drag runs leave, then lookUp, which asks for the address at the new point and
 * reports it through onSelect. The parent stores that place and passes it back as region. An
 * effect compares region with the point under the pin and moves the map if they differ. The pin's
 * point is a ref, so changing it draws nothing anew.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { Coordinate, MapRegion, PlaceResult } from '@/model/records/locations';
import { MapView, type MapHandle } from '@/platform/map/MapView';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { searchAddressSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { firstKnown, isKnown, toRegion } from '../regions';
import { getUserGeoLocation } from '../SearchAddressActions';

const MOVE_TIME = 500;

const connector = connect(
  (state: RootState) => {
    // SEARCH_USER_CURRENT_REGION only helps to choose where the map starts. The two flags hold the
    // map still while a place is being found.
    const search = searchAddressSlice.read(state);
    return {
      userRegion: search[AppConstants.SEARCH_USER_CURRENT_REGION],
      isLocating: Boolean(search[AppConstants.SEARCH_ADDRESS_CURRENT_LOCATION_LOADING]),
      isLookingUp: search[AppConstants.SEARCH_ADDRESS_LOADER],
    };
  },
  { getUserGeoLocation },
);

interface PinMapProps extends ConnectedProps<typeof connector> {
  /** The chosen place. The map goes wherever it is, also back after a look-up that found nothing. */
  region: Partial<MapRegion> | undefined;
  /** What the pin says. */
  label: string;
  /** Whether a person moves the map. It slides on for a moment when he lets go of it. */
  onMove: (isMoving: boolean) => void;
  /** A person has put the pin on another place. */
  onSelect: (latitude: Coordinate, longitude: Coordinate, place: PlaceResult) => void;
  /** Without it there is no button for the device's place. */
  onCurrentLocationPress?: () => void;
}

/** A map that moves under a fixed pin. */
export const PinMap = connector(function PinMap(props: PinMapProps) {
  const { region, userRegion, isLocating, isLookingUp, label, onCurrentLocationPress } = props;
  const map = useRef<MapHandle>(null);
  const { width } = useWindowDimensions();
  // Worked out once, at the first render, with the chosen place before the device's. Later changes
  // of region reach the map through the effect, not through this value.
  const [initialRegion] = useState(() => firstKnown(region, userRegion));
  /** Where the pin stands; nowhere while a person moves the map. */
  const pin = useRef<{ latitude: number; longitude: number } | undefined>(initialRegion);

  // The map stays put while something is looked up, while a person drags it, and while the place
  // isn't known.
  useEffect(() => {
    if (isLocating || isLookingUp || !pin.current || !isKnown(region)) return;
    const target = toRegion(region);
    const { latitude, longitude } = pin.current;
    // After a successful look-up the region normally equals the pin's point, so nothing moves.
    // After a failed one the region is still the old place: with the pin at 28.6 and the region at
    // 28.5, the map slides back to 28.5 once the loading flag drops.
    if (target.latitude === latitude && target.longitude === longitude) return;
    pin.current = target;
    map.current?.animateToRegion(target, MOVE_TIME);
  }, [region, isLocating, isLookingUp]);

  // Clearing the pin's point makes the effect return early, so a place that arrives during the
  // drag can't pull the map out of the person's hand.
  const leave = () => {
    pin.current = undefined;
    props.onMove(true);
  };

  const lookUp = (latitude: number, longitude: number) => {
    // The point is set before the look-up starts, so that the effect compares the answer with
    // where the pin stands now. Otherwise the pin would count as still moving, and the map
    // couldn't slide back after a failure.
    pin.current = { latitude, longitude };
    props.onMove(false);
    void props.getUserGeoLocation(latitude, longitude, (status, point, place) => {
      // Any status but SUCCESS is dropped here, which leaves the parent's place as it was. The
      // coordinates passed on are those of the answer, not the arguments of lookUp.
      if (status === AppConstants.SUCCESS) props.onSelect(point.latitude, point.longitude, place);
    });
  };

  // The hint and the pin lie over the map, so they take no touches; a drag that begins on them
  // would otherwise not reach the map.
  return (
    <WView flex>
      <MapView
        ref={map}
        tilesUrl={EnvironmentConfig.map_tiles_url}
        initialRegion={initialRegion}
        onDragStart={leave}
        onDragEnd={lookUp}
      />
      <WView dial={5} pointerEvents="none" style={styles.hint}>
        <WText type="tag">Place the pin accurately on the map</WText>
      </WView>
      <WView pointerEvents="none" style={styles.pin}>
        <WView dial={5} style={[styles.bubble, { width: width / 2 }]}>
          <WText type="tag" lines={0} center color={Colors.white}>{` ${label}`}</WText>
        </WView>
        <WView style={styles.tip} />
      </WView>
      {onCurrentLocationPress && (
        <WTouchable
          dial={5}
          onPress={onCurrentLocationPress}
          accessibilityLabel="Current Location"
          style={styles.locate}
        >
          {isLocating ? <WSpinner color={Colors.primary} /> : Images.CurrentPinIcon}
        </WTouchable>
      )}
    </WView>
  );
});

/**
 * Half the width of the pin's tip. The tip is an empty box whose borders form a triangle pointing
 * down: 9 + 9 = 18 wide and 9 * 1.5 = 13.5 high, with the side borders transparent.
 */
const TIP = 9;

const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    top: 0,
    width: '100%',
    paddingVertical: Utils.scaleSize(6),
    backgroundColor: Colors.lightPurple,
  },
  // Its lower edge, where the tip ends, is the middle of the map.
  pin: { position: 'absolute', bottom: '50%', alignSelf: 'center', alignItems: 'center' },
  bubble: {
    padding: Utils.scaleSize(7),
    borderRadius: Utils.scaleSize(6),
    backgroundColor: Colors.appleBlack,
  },
  tip: {
    borderTopWidth: TIP * 1.5,
    borderTopColor: Colors.appleBlack,
    borderLeftWidth: TIP,
    borderRightWidth: TIP,
    borderLeftColor: Colors.transparent,
    borderRightColor: Colors.transparent,
  },
  locate: {
    position: 'absolute',
    right: Utils.scaleSize(12),
    bottom: Utils.scaleSize(12),
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: Colors.white,
    elevation: 4,
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.3)',
  },
});
