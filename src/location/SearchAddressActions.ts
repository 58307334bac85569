import { delay } from 'es-toolkit/promise/delay';

import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { Coordinate, MapRegion, PlaceResult } from '@/model/records/locations';
import { getPosition } from '@/platform/device/position';
import { ApiService, type ReplyOf } from '@/services/api';
import type { PlaceGroups, Places } from '@/services/api/endpoints/locations';
import { Utils } from '@/services/utils';
import { dropReplies, request } from '@/state/requests';
import type { FieldFor } from '@/state/fields';
import type { RequestStatus } from '@/state/requestStatus';
import {
  searchAddressSlice,
  shopAddressSlice,
  updateSearchAddressUIConstraints,
  type SearchAddressState,
} from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { placeParts } from './places';
import { positionTimeout, toRegion } from './regions';

const { ERROR, MESSAGE, STATUS, SUCCESS } = AppConstants;

/** How long suggestions wait for the position, and how long the device may go on looking for it. */
const POSITION_WAIT = 1000;
const POSITION_TIMEOUT = 60_000;

const BUYER_POSITION_TIMEOUT = 3000;

/** The maps service wants some token with a place's id. */
const DETAIL_TOKEN = 'pxv_gim_bwldfycs_zmhka';

export interface Point {
  latitude: Coordinate;
  longitude: Coordinate;
}

type Failed = typeof ERROR;

/** Not called when another place was chosen, or looked for, in the meantime. */
type PlaceCallback = (
  ...outcome:
    | [status: typeof SUCCESS, point: Point, place: PlaceResult]
    | [status: Failed, point: null, place: null]
) => void;
type PlaceDetailCallback = (
  ...outcome: [status: typeof SUCCESS, place: PlaceResult] | [status: Failed, place: null]
) => void;
export type RegionCallback = (
  ...outcome: [status: typeof SUCCESS, region: MapRegion] | [status: Failed, region: null]
) => void;

type PlaceReply = ReplyOf<'GetLocationDetail'>;

const ignore = () => undefined;

function placeIn({ data }: PlaceReply): PlaceResult | undefined {
  const { result, results } = (data ?? {}) as PlaceGroups;
  const found = result ?? results ?? (data as Places);
  const place = Array.isArray(found) ? found[0] : found;
  return place?.address_components && place;
}

interface Lookup {
  loading: FieldFor<SearchAddressState, boolean>;
  status?: FieldFor<SearchAddressState, RequestStatus>;
  announce?: typeof SUCCESS;
  send: (account: LoginRecord, state: RootState) => Promise<PlaceReply>;
  write?: (reply: PlaceReply) => Partial<SearchAddressState>;
  callback: (place: PlaceResult | undefined) => void;
}

/** All look-ups are for the place of the pin, so a new one makes the others' replies useless. */
const lookUp = ({ callback, ...options }: Lookup) =>
  request(searchAddressSlice, {
    ...options,
    fills: AppConstants.SEARCH_ADDRESS_REGION,
    success: (reply) => Boolean(placeIn(reply)),
    callback: (outcome, reply) => callback(outcome === SUCCESS ? placeIn(reply) : undefined),
  });

/** For a place that is chosen without a look-up: none on its way may replace it. */
export const dropPlaceLookups = () =>
  dropReplies(searchAddressSlice, AppConstants.SEARCH_ADDRESS_REGION);

const decimalText = (coordinate: Coordinate | undefined) => String(coordinate || 0);

const findPlace = (point: Point, { token }: LoginRecord) =>
  ApiService.GetLocationDetail({ ...point, token });

/** The place at a point of the map; `SEARCH_ADDRESS_LOADER` is up while it is looked for. */
export function getUserGeoLocation(
  latitude: Coordinate | undefined,
  longitude: Coordinate | undefined,
  callback: PlaceCallback = ignore,
) {
  const point = { latitude: decimalText(latitude), longitude: decimalText(longitude) };
  return lookUp({
    loading: AppConstants.SEARCH_ADDRESS_LOADER,
    send: (account) => findPlace(point, account),
    callback: (place) => (place ? callback(SUCCESS, point, place) : callback(ERROR, null, null)),
  });
}

/** The place where the device is; `SEARCH_ADDRESS_CURRENT_LOCATION_LOADING` is up meanwhile. */
export function getUserCurrentLocation(callback: PlaceCallback = ignore) {
  let position: Point;
  return lookUp({
    loading: AppConstants.SEARCH_ADDRESS_CURRENT_LOCATION_LOADING,
    async send(account, state) {
      position = await getPosition(positionTimeout(state));
      const { latitude, longitude } = position;
      const point = { latitude: decimalText(latitude), longitude: decimalText(longitude) };
      return findPlace(point, account);
    },
    callback: (place) => (place ? callback(SUCCESS, position, place) : callback(ERROR, null, null)),
  });
}

/** All that is known of a suggestion. */
export const getPlaceDetail = (placeId: string, callback: PlaceDetailCallback = ignore) =>
  lookUp({
    loading: AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_LOADING,
    status: AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_STATUS,
    announce: SUCCESS,
    send: ({ token }) =>
      ApiService.GetAutocompleteAddressDetail({ placeId, _token: DETAIL_TOKEN, token }),
    write: (reply) => ({
      [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_TOKEN]: '',
      [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_PLACE_DETAIL]: placeIn(reply),
      [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA]: [],
    }),
    callback: (place) => (place ? callback(SUCCESS, place) : callback(ERROR, null)),
  });

type PincodeReply = ReplyOf<'GetPincodeDetails'>;

/** Shops are looked for at the place. */
function deliveryPlace(reply: PincodeReply) {
  const place = placeIn(reply);
  const { lat, lng } = place?.geometry?.location ?? {};
  const { region, details, locality, district, state, pincode } = placeParts(lat, lng, place);
  return {
    [AppConstants.SHOP_ADDRESS_REGION]: region,
    [AppConstants.SHOP_ADDRESS_TITLE]: 'Deliver to',
    [AppConstants.SHOP_ADDRESS_DETAILS]: details,
    [AppConstants.SHOP_ADDRESS_CITY]: locality || district,
    [AppConstants.SHOP_ADDRESS_STATE]: state,
    [AppConstants.SHOP_ADDRESS_PINCODE]: pincode,
    [AppConstants.SHOP_ADDRESS_SEARCH_PINCODE]: '',
  };
}

export const getLocationViaPinCode = (pincode: string) =>
  request(shopAddressSlice, {
    loading: AppConstants.SHOP_ADDRESS_SEARCH_PINCODE_LOADING,
    status: AppConstants.SHOP_ADDRESS_SEARCH_PINCODE_STATUS,
    fills: AppConstants.SHOP_ADDRESS_REGION,
    send: ({ token }) => ApiService.GetPincodeDetails({ token, pincode }),
    success: { message: 'You have successfully recived pincode data.' },
    fallback: 'Please try again.',
    write: deliveryPlace,
  });

export const getUserCurrentLocationViaPinCode = () =>
  request(shopAddressSlice, {
    loading: AppConstants.SHOP_ADDRESS_REQUEST_CURRENT_LOCATION_LOADING,
    fills: AppConstants.SHOP_ADDRESS_REGION,
    async send(_account, state) {
      const { latitude, longitude } = await getPosition(positionTimeout(state));
      const point = { latitude: decimalText(latitude), longitude: decimalText(longitude) };
      return ApiService.GetPincodeDetails(point);
    },
    success: { message: 'You have successfully recived latlng data.' },
    write: deliveryPlace,
  });

/** A device that takes its time must not hold up the suggestions: the next ones can use it. */
async function positionNow(state: RootState): Promise<Point> {
  const position = await Promise.race([
    getPosition(POSITION_TIMEOUT).catch(ignore),
    delay(POSITION_WAIT).then(ignore),
  ]);
  const shops = toRegion(shopAddressSlice.read(state)[AppConstants.SHOP_ADDRESS_REGION]);
  return {
    latitude: position?.latitude || shops.latitude,
    longitude: position?.longitude || shops.longitude,
  };
}

/** Suggests places for a text, if wanted near the device. */
export const getAutoCompleteApi = (search: string, withPosition = false) =>
  request(searchAddressSlice, {
    loading: AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_LOADING,
    status: AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_STATUS,
    fills: AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA,
    send: async ({ token }, state) =>
      ApiService.GetAutocomplete({
        _token: searchAddressSlice.read(state)[AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_TOKEN],
        search,
        ...(withPosition && (await positionNow(state))),
        token,
      }),
    success: { success: true },
    write: ({ data = [] }) => ({
      [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_STATUS]: { [STATUS]: SUCCESS, [MESSAGE]: '' },
      [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA]: data,
    }),
    // A failure without an answer leaves the list, and its text where `request` puts it.
    writeFailure: (reply) =>
      reply instanceof Error
        ? {}
        : {
            [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_STATUS]: {
              [STATUS]: ERROR,
              [ERROR]: reply.message ?? '',
            },
            [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA]: [],
          },
  });

/** Empties the list under the search field, for good: no reply on its way fills it again. */
export const clearAutoComplete = (): AppThunk => (dispatch) => {
  dispatch(dropReplies(searchAddressSlice, AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA));
  dispatch(
    updateSearchAddressUIConstraints({
      [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA]: [],
      [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_STATUS]: { [ERROR]: '' },
    }),
  );
};

/**
 * Notes where the buyer is, for the shop lists and for maps that open later. Resolves in time even if
 * nobody answers the browser's question whether it may look, which its own limit leaves out.
 */
export const getCurrentLocation =
  (callback: RegionCallback = ignore): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const note = (position: Point) => {
      const region = toRegion(position);
      dispatch(
        updateSearchAddressUIConstraints({ [AppConstants.SEARCH_USER_CURRENT_REGION]: region }),
      );
      callback(SUCCESS, region);
    };
    const looking = getPosition(BUYER_POSITION_TIMEOUT).then(note, (error: unknown) => {
      Utils.log('No position ===> ', error);
      callback(ERROR, null);
    });
    await Promise.race([looking, delay(BUYER_POSITION_TIMEOUT)]);
  };
