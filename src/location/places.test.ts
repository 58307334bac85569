/*
 * Pins down how a found place is turned into the fields of the search and address slices. The
 * tests build small places with placeOf, pass them with a point to the functions of places, and
 * compare the results. Since toMatchObject looks just at the fields it is given, further fields
 * may be added to the results without breaking these tests.
 */
import { AppConstants } from '@/model/constants';
import type { PlaceResult } from '@/model/records/locations';

import {
  contactMobile,
  currentAddressFields,
  newAddressFields,
  placeParts,
  shopPinFields,
} from './places';

const KINDS = {
  sublocality: 'sublocality_level_1',
  locality: 'locality',
  district: 'administrative_area_level_2',
  state: 'administrative_area_level_1',
  country: 'country',
  pincode: 'postal_code',
};

/**
 * The wanted kind stands second in types, after 'political', so a lookup that read just the first
 * type would find nothing here.
 */
const placeOf = (parts: Partial<Record<keyof typeof KINDS, string>>): PlaceResult => ({
  address_components: Object.entries(parts).map(([name, long_name]) => ({
    long_name,
    types: ['political', KINDS[name as keyof typeof KINDS]],
  })),
});

const SUNDARPUR = { locality: 'Sundarpur', district: 'Jhelani', state: 'Haryana' };

// Missing parts must leave no stray separator. With a PIN code alone the comma list is empty and
// drops out, giving '122591' and not ' - 122591'; the title stays empty, as a PIN code is no
// title.
test.each([
  [
    { sublocality: 'Lake Colony', ...SUNDARPUR, country: 'India', pincode: '122592' },
    'Lake Colony',
    'Sundarpur, Jhelani, Haryana, India - 122592',
  ],
  [SUNDARPUR, 'Sundarpur', 'Sundarpur, Jhelani, Haryana'],
  [{ locality: 'Sundarpur', pincode: '122591' }, 'Sundarpur', 'Sundarpur - 122591'],
  [{ district: 'Jhelani', state: 'Haryana' }, 'Jhelani', 'Jhelani, Haryana'],
  [{ pincode: '122591' }, '', '122591'],
  [{}, '', ''],
])('the lines of an address with %j', (parts, title, details) => {
  expect(placeParts(1, 2, placeOf(parts))).toMatchObject({ title, details });
});

// Texts become numbers, so '28.5' gives 28.5. Zero and undefined both end as '', which marks a
// missing coordinate.
test('a place keeps the point that it was found by; none is no place on the map', () => {
  expect(placeParts('28.5', 76, {}).region).toMatchObject({ latitude: 28.5, longitude: 76 });
  expect(placeParts(0, undefined).region).toMatchObject({ latitude: '', longitude: '' });
});

// '053000 00001' has two groups: its last eleven characters are '53000 00001', and without the
// space they give '5300000001'. Three groups, or no number, give ''.
test.each([
  ['053000 00001', '5300000001'],
  ['0530 000 001', ''],
  [undefined, ''],
])('a shop whose phone number is written %j', (formatted_phone_number, phone) => {
  const shop = { ...placeOf(SUNDARPUR), name: 'Blue Kettle', formatted_phone_number };
  expect(shopPinFields(1, 2, { ...shop, business_status: 'OPERATIONAL' })).toMatchObject({
    [AppConstants.SEARCH_ADDRESS_TITLE]: 'Blue Kettle',
    [AppConstants.SEARCH_ADDRESS_DETAILS]: 'Blue Kettle, Sundarpur, Jhelani, Haryana',
    [AppConstants.SEARCH_ADDRESS_NAME]: 'Blue Kettle',
    [AppConstants.SEARCH_ADDRESS_PHONE_NUMBER]: phone,
  });
  // Without a business_status the name still serves as the title, but is not kept as the name of a
  // shop.
  expect(shopPinFields(1, 2, shop)).toMatchObject({
    [AppConstants.SEARCH_ADDRESS_TITLE]: 'Blue Kettle',
    [AppConstants.SEARCH_ADDRESS_NAME]: '',
  });
});

test('a new address takes its city from the locality when it has no district', () => {
  const place = placeOf({ locality: 'Sundarpur' });
  const city = AppConstants.ADDRESS_CITY_NAME;
  expect(newAddressFields({ name: 'Meera' }, 1, 2, place)).toMatchObject({
    [city]: 'Sundarpur',
    [AppConstants.ADDRESS_NAME]: 'Meera',
    [AppConstants.ADDRESS_NUMBER]: '',
    [AppConstants.ADDRESS_TYPE]: 'home',
  });
  // The device's own place takes its city from the district alone, so the same place gives ''
  // here.
  expect(currentAddressFields(1, 2, place)[city]).toBe('');
});

// The country code falls back to the phone number: '+447700900001' marks the third account as
// foreign though it has no code. With neither of them, as in the second row, the number is kept.
test.each([
  [{ mobile: '5000000001', phone: '+915000000001', countryCode: '+91' }, '5000000001'],
  [{ mobile: '5000000001' }, '5000000001'],
  [{ mobile: '7700900001', phone: '+447700900001' }, ''],
  [{ mobile: '7700900001', countryCode: '+44' }, ''],
])('the contact of a new address for %j', (account, mobile) => {
  expect(contactMobile(account)).toBe(mobile);
});
