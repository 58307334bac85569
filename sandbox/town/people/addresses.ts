/*
 * Holds the saved addresses of two buyers, keyed by account `_id`. City, postcode and map region
 * come from the shared tables of places, but the second address line repeats town and postcode as
 * text, so a change of a postcode has to be made here too.
 */
import type { SavedAddress } from '@/model/records/locations';

import { areas, regionAt, TOWN } from '../places';
import { COUNTRY_CODE } from './accounts';

/**
 * Spread into two addresses. The spread copies the fields but not the `region` object, so both
 * addresses hold the same one, and a change within it would show in both.
 */
const inLakeColony = {
  city: TOWN.city,
  state: TOWN.state,
  zipcode: areas['Lake Colony'].pincode,
  region: regionAt(areas['Lake Colony'].latitude, areas['Lake Colony'].longitude),
};

/** The address books, by the `_id` of their owners. */
export const addressBooks: Record<string, SavedAddress[]> = {
  'account-meera': [
    {
      _id: 'address-1',
      tag: 'HOME',
      status: 'Default',
      contactName: 'Meera Talvadi',
      contactPhone: `${COUNTRY_CODE}5000000001`,
      address_line1: 'Flat 4, Neem House',
      address_line2: 'Lotus Avenue, Lake Colony, Sundarpur, Haryana 122592, India',
      landmark: 'Opposite the boat house',
      ...inLakeColony,
    },
    {
      _id: 'address-2',
      tag: 'WORK',
      contactName: 'Meera Talvadi',
      contactPhone: `${COUNTRY_CODE}5000000001`,
      address_line1: 'Second floor, Clock Tower Chambers',
      address_line2: 'Clock Tower Road, Old Bazaar, Sundarpur, Haryana 122591, India',
      landmark: '',
      city: TOWN.city,
      state: TOWN.state,
      zipcode: areas['Old Bazaar'].pincode,
      region: regionAt(areas['Old Bazaar'].latitude, areas['Old Bazaar'].longitude),
    },
  ],
  'account-dev': [
    {
      _id: 'address-3',
      tag: 'HOME',
      status: 'Default',
      contactName: 'Dev Kesaria',
      contactPhone: `${COUNTRY_CODE}5000000002`,
      address_line1: 'House 17',
      address_line2: 'Boat House Road, Lake Colony, Sundarpur, Haryana 122592, India',
      landmark: '',
      ...inLakeColony,
    },
  ],
};
