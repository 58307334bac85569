/*
 * Declares the calls for saved addresses, place search and a location lookup by network address,
 * each on its own service. The address calls share one reply type, so a caller can replace its
 * list after a change. Most place lookups share a looser reply type whose shape has to be tested
 * before use.
 */
import type { Coordinate, PlaceResult, SavedAddress } from '@/model/records/locations';

import { openParams, params, service, value } from '../endpoint';

const { del, get, post, put } = service('base_url');
const maps = service('ondc_base_url');
const ipLocation = service('ip_location_url');

/**
 * Leaves out the id and the status. An update adds them back as addressId and an optional status,
 * whose one permitted value is 'Default'.
 */
type AddressFields = Partial<Omit<SavedAddress, '_id' | 'status'>>;

interface Point {
  latitude: Coordinate;
  longitude: Coordinate;
}

/** Every change of the address book answers with the whole of it. */
interface AddressBook {
  data: SavedAddress[];
}

export type Places = PlaceResult | PlaceResult[] | undefined;

/**
 * Either spelling may hold the places, and each may be a single place, a list or nothing.
 */
export interface PlaceGroups {
  result?: Places;
  results?: Places;
}

/**
 * The places may stand directly in data or one level down in a group, so a reader has to tell the
 * two apart first.
 */
interface PlacesFound {
  data: Places | PlaceGroups;
}

/**
 * The empty path leaves the configured address as it is. This function stays private to the
 * module; callers go through IPAddressApi, which passes it an empty object.
 */
const locateByAddress = ipLocation.get('', openParams()).answers<{
  latitude: Coordinate;
  longitude: Coordinate;
  city: string;
  region: string;
  country_name: string;
  postal: string;
}>();

export const locationEndpoints = {
  GetAddressApi: get('/user/address').answers<AddressBook>(),
  GetAddressApiById: get('/user/address?userId={userId}').answers<AddressBook>(),
  getBuyerAddressSuggestionApi: get(
    '/user/address?search={search}',
    params(),
    value('search'),
  ).answers<AddressBook>(),
  AddAddressApi: post('/user/address', params<AddressFields>()).answers<AddressBook>(),
  UpdateAddressApi: put(
    '/user/address',
    params<AddressFields & { addressId: string; status?: 'Default' }>(),
  ).answers<AddressBook>(),
  DeleteAddressApi: del('/user/address/{addressId}').answers<AddressBook>(),

  // `_token` belongs to the maps service and is not the sign-in token.
  GetAutocomplete: maps
    .post(
      '/maps/autocomplete-v2-ola',
      params<{ _token: string; search: string } & Partial<Point>>(),
    )
    .answers<{ data: PlaceResult[] }>(),
  GetAutocompleteAddressDetail: maps
    .post('/maps/getdetails-ola', params<{ _token: string; placeId: string }>())
    .answers<PlacesFound>(),
  GetAutocompleteToken: maps.get('/maps/gettoken-ola'),
  GetLocationDetail: maps.post('/maps/getlocation-ola', params<Point>()).answers<PlacesFound>(),
  GetPincodeDetails: maps
    .post(
      '/maps/getpicodedetails-ola',
      openParams<Point | { token: string | undefined; pincode: string }>(),
    )
    .answers<PlacesFound>(),

  /** Takes nothing, so that no sign-in token can reach the outside service. */
  IPAddressApi: () => locateByAddress({}),
};
