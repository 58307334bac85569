import { AppConstants } from '@/model/constants';
import type { Coordinate, PlaceResult } from '@/model/records/locations';

import { mayLocate } from '../device/mayLocate';
import { getPlaceDetail, getUserCurrentLocation } from '../SearchAddressActions';

/** Takes a chosen place, with the point that it was chosen by. */
export type SelectPlace = (
  latitude: Coordinate | undefined,
  longitude: Coordinate | undefined,
  place: PlaceResult,
) => void;

/** Chooses the place where the device is, if it can be found and nobody has refused it. */
export const selectCurrentLocation = (onSelect: SelectPlace) =>
  getUserCurrentLocation((status, point, place) => {
    if (status === AppConstants.SUCCESS) onSelect(point.latitude, point.longitude, place);
    else void mayLocate();
  });

/** Chooses a place that was only suggested so far. */
export const selectSuggestion = (placeId: string, onSelect: SelectPlace) =>
  getPlaceDetail(placeId, (status, place) => {
    if (status !== AppConstants.SUCCESS) return;
    const { lat, lng } = place.geometry?.location ?? {};
    onSelect(lat, lng, place);
  });
