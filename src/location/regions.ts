import { AppConstants } from '@/model/constants';
import type { Coordinate, MapRegion, StoredRegion } from '@/model/records/locations';
import { settingsSlice } from '@/state/slices';

type AnyRegion = StoredRegion | '' | undefined;

export const SPANS = { latitudeDelta: 0.0043, longitudeDelta: 0.0034 };

/** Where maps open while no position is known. */
export const DEFAULT_REGION = { latitude: 28.4231875, longitude: 76.8493193, ...SPANS };

/** The surroundings of a point, any part of which may be missing. */
export const regionAt = (latitude?: Coordinate, longitude?: Coordinate): MapRegion => ({
  latitude: Number(latitude) || '',
  longitude: Number(longitude) || '',
  ...SPANS,
});

/** Servers send numbers or their texts, and may leave out any of them. */
export const toRegion = (region: AnyRegion) => ({
  latitude: Number((region && region.latitude) || 0),
  longitude: Number((region && region.longitude) || 0),
  latitudeDelta: Number((region && region.latitudeDelta) || SPANS.latitudeDelta),
  longitudeDelta: Number((region && region.longitudeDelta) || SPANS.longitudeDelta),
});

export const isKnown = (region: AnyRegion): region is MapRegion =>
  Boolean(region && Number(region.latitude));

/** The first region that has a position, ready for a map. */
export const firstKnown = (...regions: AnyRegion[]) =>
  toRegion(regions.find(isKnown) ?? DEFAULT_REGION);

/** How long the device may take to find its position. */
export const positionTimeout = (state: object) =>
  (settingsSlice.read(state)[AppConstants.SETTINGS_DATA].timeout ?? 5) * 1000;
