import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { Coordinate, PlaceResult } from '@/model/records/locations';
import { INDIA } from '@/services/typedNumbers';
import type { AddressState, SearchAddressState } from '@/state/slices';

import { regionAt } from './regions';

const joined = (texts: string[], separator = ', ') => texts.filter(Boolean).join(separator);

/** The parts of an address, out of a place and its point. */
export function placeParts(
  latitude: Coordinate | undefined,
  longitude: Coordinate | undefined,
  place: PlaceResult = {},
) {
  const part = (kind: string) =>
    place.address_components?.find(({ types }) => types?.includes(kind))?.long_name ?? '';

  const locality = part('locality');
  const district = part('administrative_area_level_2');
  const state = part('administrative_area_level_1');
  const country = part('country');
  const pincode = part('postal_code');
  return {
    region: regionAt(latitude, longitude),
    title: part('sublocality_level_1') || locality || district,
    details: joined([joined([locality, district, state, country]), pincode], ' - '),
    formattedAddress: place.formatted_address ?? '',
    locality,
    district,
    state,
    country,
    pincode,
    landmark: part('landmark'),
  };
}

type Found = Parameters<typeof placeParts>;

/** A place that was found for the map's pin, as the search slice holds it. */
export function pinFields(...found: Found): Partial<SearchAddressState> {
  const place = placeParts(...found);
  return {
    [AppConstants.SEARCH_ADDRESS_TITLE]: place.title,
    [AppConstants.SEARCH_ADDRESS_DETAILS]: place.details,
    [AppConstants.SEARCH_ADDRESS_FORMATTED_ADDRESS]: place.formattedAddress,
    [AppConstants.SEARCH_ADDRESS_REGION]: place.region,
    [AppConstants.SEARCH_ADDRESS_PINCODE]: place.pincode,
    [AppConstants.SEARCH_ADDRESS_CITY]: place.locality || place.district,
    [AppConstants.SEARCH_ADDRESS_STATE]: place.state,
    [AppConstants.SEARCH_ADDRESS_COUNTRY]: place.country,
    [AppConstants.SEARCH_ADDRESS_LANDMARK]: place.landmark,
  };
}

/** Numbers in two groups only: the last ten digits, without a leading zero. */
function phoneOf({ formatted_phone_number = '' }: PlaceResult): string {
  const isInTwoGroups = formatted_phone_number.split(' ').length === 2;
  return isInTwoGroups ? formatted_phone_number.slice(-11).replace(' ', '') : '';
}

/** The same for a place that may be a shop. */
export function shopPinFields(...found: Found): Partial<SearchAddressState> {
  const [, , place = {}] = found;
  const { name = '', business_status } = place;
  const { title, details } = placeParts(...found);
  return {
    ...pinFields(...found),
    [AppConstants.SEARCH_ADDRESS_TITLE]: name || title,
    [AppConstants.SEARCH_ADDRESS_DETAILS]: joined([name, details]),
    [AppConstants.SEARCH_ADDRESS_NAME]: business_status ? name : '',
    [AppConstants.SEARCH_ADDRESS_PHONE_NUMBER]: phoneOf(place),
  };
}

/** The device's own place, as the address slice holds it until the buyer chooses another. */
export function currentAddressFields(...found: Found): Partial<AddressState> {
  const place = placeParts(...found);
  return {
    [AppConstants.ADDRESS_CURRENT_TITLE]: place.title,
    [AppConstants.ADDRESS_CURRENT_DETAILS]: place.formattedAddress,
    [AppConstants.ADDRESS_FORMATTED_ADDRESS]: place.formattedAddress,
    [AppConstants.ADDRESS_CURRENT_REGION]: place.region,
    [AppConstants.ADDRESS_REGION]: place.region,
    [AppConstants.ADDRESS_PIN_CODE]: place.pincode,
    [AppConstants.ADDRESS_CITY_NAME]: place.district,
    [AppConstants.ADDRESS_STATE_NAME]: place.state,
    [AppConstants.ADDRESS_IS_SEARCH]: true,
    [AppConstants.ADDRESS_SEARCH_LOADER]: false,
  };
}

/** An account's number as the contact of an address, whose numbers are Indian: couriers phone them. */
export function contactMobile({ mobile = '', phone = '', countryCode = phone }: LoginRecord) {
  const isForeign = countryCode.startsWith('+') && !countryCode.startsWith(INDIA.dial_code);
  return isForeign ? '' : mobile;
}

/** A place that the buyer chose for an address. */
export function chosenAddressFields(...found: Found): Partial<AddressState> {
  const place = placeParts(...found);
  return {
    ...currentAddressFields(...found),
    [AppConstants.ADDRESS_CURRENT_DETAILS]: place.details,
    [AppConstants.ADDRESS_CITY_NAME]: place.district || place.locality,
    [AppConstants.ADDRESS_LANDMARK]: place.landmark,
  };
}

/** The same for a new one, which is taken for his own home at first. */
export const newAddressFields = (user: LoginRecord, ...found: Found): Partial<AddressState> => ({
  ...chosenAddressFields(...found),
  [AppConstants.ADDRESS_NAME]: user.name ?? '',
  [AppConstants.ADDRESS_NUMBER]: contactMobile(user),
  [AppConstants.ADDRESS_TYPE]: 'home',
  [AppConstants.ADDRESS_DETAILS]: '',
});
