/*
 * Sends a point to the geocoder and gives back its parsed reply.
 */
import type { Coordinate, PlaceResult } from '@/model/records/locations';
import { fetchInTime } from '@/platform/network/inTime';
import { readJson } from '@/platform/network/json';
import { EnvironmentConfig } from '@/services/config';

interface GeocoderReply {
  /**
   * Can be missing, so callers have to allow for a reply without a list.
   */
  results?: PlaceResult[];
}

/** Asks the Google geocoder for the addresses at a point. */
export async function geocode(latitude: Coordinate, longitude: Coordinate): Promise<GeocoderReply> {
  const { geocoder_url, mapApiKey } = EnvironmentConfig;
  // `URLSearchParams` escapes the values: the point 28.4,77 is sent as `latlng=28.4%2C77`.
  const query = new URLSearchParams({ latlng: `${latitude},${longitude}`, key: mapApiKey });
  const reply = await fetchInTime(`${geocoder_url}?${query}`);
  return readJson(reply);
}
