import type { Coordinate, SavedAddress } from '@/state/records/locations';

import { openParams, params, service, value } from '../endpoint';

const { del, get, post, put } = service('base_url');
const maps = service('ondc_base_url');
const ipLocation = service('ip_location_url');

type AddressFields = Partial<Omit<SavedAddress, '_id' | 'status'>>;

interface Point {
  latitude: Coordinate;
  longitude: Coordinate;
}

const locateByAddress = ipLocation.get('', openParams());

export const locationEndpoints = {
  GetAddressApi: get('/user/address'),
  GetAddressApiById: get('/user/address?userId={userId}'),
  getBuyerAddressSuggestionApi: get('/user/address?search={search}', params(), value('search')),
  AddAddressApi: post('/user/address', params<AddressFields>()),
  UpdateAddressApi: put(
    '/user/address',
    params<AddressFields & { addressId: string; status?: 'Default' }>(),
  ),
  DeleteAddressApi: del('/user/address/{addressId}'),

  // `_token` belongs to the maps service and is not the sign-in token.
  GetAutocomplete: maps.post(
    '/maps/autocomplete-v2-ola',
    params<{ _token: string; search: string } & Partial<Point>>(),
  ),
  GetAutocompleteAddressDetail: maps.post(
    '/maps/getdetails-ola',
    params<{ _token: string; placeId: string }>(),
  ),
  GetAutocompleteToken: maps.get('/maps/gettoken-ola'),
  GetLocationDetail: maps.post('/maps/getlocation-ola', params<Point>()),
  GetPincodeDetails: maps.post(
    '/maps/getpicodedetails-ola',
    openParams<Point | { token: string | undefined; pincode: string }>(),
  ),

  /** Takes nothing, so that no sign-in token can reach the outside service. */
  IPAddressApi: <Reply extends object>() => locateByAddress<Reply>({}),
};
