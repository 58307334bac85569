import { isEqual } from 'es-toolkit/predicate/isEqual';

import type { DeliveryAddress } from '@/model/records/locations';

import type { SliceOf } from '../fields';
import { forget } from '../requests/running';
import type { AppThunk } from '../store';

/** What a price depends on: an address that is written once more is the same place. */
function placeOf(value: unknown) {
  if (typeof value !== 'object' || !value) return value;
  const { region, address_line2, zipcode } = value as DeliveryAddress;
  return [region?.latitude, region?.longitude, address_line2, zipcode];
}

/**
 * The update of a slice that holds a courier's price. The price is for one address and one weight:
 * another value of these fields ends it, and the answers to earlier questions are not wanted any more.
 */
export const updatePriced =
  <Fields extends object>(
    slice: SliceOf<Fields>,
    price: keyof Fields,
    pricedFor: (keyof Fields)[],
  ) =>
  (changes: Partial<Fields>): AppThunk =>
  (dispatch, getState) => {
    const held = slice.read(getState());
    const isOther = pricedFor.some(
      (name) => name in changes && !isEqual(placeOf(changes[name]), placeOf(held[name])),
    );
    const noPrice = isOther ? { ...forget(held, price), [price]: undefined } : {};
    dispatch(slice.update({ ...noPrice, ...changes }));
  };
