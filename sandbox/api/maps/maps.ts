/*
 * Answers address questions from the town's own places. Text is matched against
 * `formatted_address`, ids against `place_id`, and coordinates go through `streetAt`, which
 * filters out shops and sorts the filtered copy by distance, so `town.places` keeps its order. A
 * pincode is first turned into its area's coordinates and then takes the same way. The geocoder
 * shares `streetAt`; the IP lookup depends on neither the town nor the request.
 */
import { Router } from 'express';

import type { Coordinate } from '@/model/records/locations';

import type { Town } from '../../town';
import { areas, TOWN, type Place } from '../../town/places';
import { handlersFor, Refusal } from '../handlers';

/**
 * Either may arrive as text, as from the geocoder's query; `distance` converts both with Number.
 */
interface Point {
  latitude: Coordinate;
  longitude: Coordinate;
}

const SUGGESTIONS = 5;

/** In degrees: good enough to find the nearest. */
const distance = ({ latitude, longitude }: Point, { geometry: { location } }: Place) =>
  Math.hypot(location.lat - Number(latitude), location.lng - Number(longitude));

/** The nearest street; shops are found by their names only. */
const streetAt = (town: Town, point: Point): Place | undefined =>
  town.places
    .filter(({ business_status }) => !business_status)
    .sort((one, other) => distance(point, one) - distance(point, other))[0];

/** The proxy of the maps provider. */
export function mapsApi(town: Town): Router {
  const { open, signedIn } = handlersFor(town);
  const api = Router();
  const placeAt = (point: Point) => streetAt(town, point);

  api.post(
    '/maps/autocomplete-v2-ola',
    signedIn<{ search: string }>((_account, { body }) => {
      // An empty search is contained in every address, so it gives the first five places.
      const text = body.search.trim().toLowerCase();
      const data = town.places
        .filter(({ formatted_address }) => formatted_address.toLowerCase().includes(text))
        .slice(0, SUGGESTIONS);
      // No match is a 404 refusal, not a success with an empty list.
      if (!data.length) throw new Refusal('No address found.', 404);
      return { success: true, data };
    }),
  );

  api.post(
    '/maps/getdetails-ola',
    signedIn<{ placeId: string }>((_account, { body }) => {
      const result = town.places.find(({ place_id }) => place_id === body.placeId);
      if (!result) throw new Refusal('Place not found.', 404);
      return { success: true, data: { result } };
    }),
  );

  api.post(
    '/maps/getlocation-ola',
    signedIn<Point>((_account, { body }) => ({
      success: true,
      data: { results: [placeAt(body)] },
    })),
  );

  api.post(
    '/maps/getpicodedetails-ola',
    open<Partial<Point> & { pincode?: string }>(({ body: { pincode, latitude, longitude } }) => {
      // Coordinates count only without a pincode. When they are missing too, 0, 0 is used, and the
      // nearest street is still found, however far away it is.
      if (!pincode) {
        const point = { latitude: latitude ?? 0, longitude: longitude ?? 0 };
        const message = 'You have successfully recived latlng data.';
        return { success: true, message, data: { results: [placeAt(point)] } };
      }
      const area = Object.values(areas).find((other) => other.pincode === pincode);
      if (!area) throw new Refusal('Pincode not found.', 404);
      const message = 'You have successfully recived pincode data.';
      // An area carries its own latitude and longitude, so it can serve as the point.
      return { success: true, message, data: { results: [placeAt(area)] } };
    }),
  );

  return api;
}

/** The Google geocoder. */
export function geocoderApi(town: Town): Router {
  const { open } = handlersFor(town);
  return Router().get(
    '/',
    open(({ query }) => {
      // '12.5,77.5' becomes two texts; the defaults step in only for parts that are missing.
      const [latitude = 0, longitude = 0] = query.latlng?.split(',') ?? [];
      return { status: 'OK', results: [streetAt(town, { latitude, longitude })] };
    }),
  );
}

/** Finds every device in the middle of the town. */
export function ipLocationApi(): Router {
  const { pincode, latitude, longitude } = areas['Old Bazaar'];
  const { city, state, country } = TOWN;
  // Replies in plain JSON without `handlersFor`, as the body holds no own address that would need
  // an origin.
  return Router().get('/', (_request, response) => {
    response.json({
      latitude,
      longitude,
      city,
      region: state,
      country_name: country,
      postal: pincode,
    });
  });
}
