import { AppConstants } from '@/model/constants';
import type { DeliveryAddress, SavedAddress } from '@/model/records/locations';
import { firstLine } from '@/orders/rules';
import { withoutDialCode } from '@/services/typedNumbers';
import type { AddressState } from '@/state/slices';

import { isKnown, SPANS, toRegion } from '../regions';

/** The address book without the entries that were removed. */
export const currentAddresses = (book: SavedAddress[]) =>
  book.filter(({ status }) => status !== 'Delete');

/** An address as the book has it by now, where it may have been corrected since it was chosen. */
export const asSaved = <Address extends DeliveryAddress>(
  book: SavedAddress[],
  address: Address & { _id?: string },
): Address | SavedAddress =>
  (address._id && currentAddresses(book).find(({ _id }) => _id === address._id)) || address;

/** A saved address in the fields of the one that is being entered. */
export function enteredFields(address: SavedAddress): Partial<AddressState> {
  const region = isKnown(address.region) ? { ...toRegion(address.region), ...SPANS } : {};
  return {
    [AppConstants.ADDRESS_NAME]: address.contactName ?? '',
    [AppConstants.ADDRESS_NUMBER]: withoutDialCode(address.contactPhone),
    [AppConstants.ADDRESS_DETAILS]: address.address_line1 ?? '',
    [AppConstants.ADDRESS_FORMATTED_ADDRESS]: address.address_line2 ?? '',
    [AppConstants.ADDRESS_LANDMARK]: address.landmark ?? '',
    [AppConstants.ADDRESS_PIN_CODE]: String(address.zipcode ?? ''),
    [AppConstants.ADDRESS_CITY_NAME]: address.city ?? '',
    [AppConstants.ADDRESS_STATE_NAME]: address.state ?? '',
    [AppConstants.ADDRESS_TYPE]: address.tag ?? '',
    [AppConstants.ADDRESS_CURRENT_REGION]: region,
    [AppConstants.ADDRESS_REGION]: region,
  };
}

/** The form knows the common labels in small letters. */
export const editedFields = (address: SavedAddress): Partial<AddressState> => ({
  ...enteredFields(address),
  [AppConstants.ADDRESS_TYPE]: (address.tag ?? '').toLowerCase(),
  [AppConstants.ADDRESS_CURRENT_TITLE]: address.city ?? '',
  [AppConstants.ADDRESS_CURRENT_DETAILS]: [address.state, address.zipcode]
    .filter(Boolean)
    .join(' - '),
});

/** What the shop's device is told of the address during a call. */
export const callAddress = (address: SavedAddress): DeliveryAddress => ({
  city: address.city ?? '',
  state: address.state ?? '',
  tag: address.tag ?? '',
  address_line1: address.address_line1 ?? '',
  address_line2: address.address_line2 ?? '',
  landmark: address.landmark ?? '',
  zipcode: address.zipcode ?? '',
  contactName: address.contactName ?? '',
  contactPhone: withoutDialCode(address.contactPhone),
  latitude: address.region?.latitude ?? '',
  longitude: address.region?.longitude ?? '',
});

/** The delivery address inside an order. */
export const orderAddress = (address: DeliveryAddress): DeliveryAddress => ({
  latitude: address.region?.latitude,
  longitude: address.region?.longitude,
  contactName: address.contactName,
  contactPhone: address.contactPhone,
  city: address.city,
  state: address.state,
  zipcode: address.zipcode,
  address_line1: firstLine(address),
  address_line2: address.address_line2,
  landmark: address.landmark,
  addressType: address.tag,
});
