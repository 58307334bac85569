/*
 * Ties the pickup address to its keys in the sign-up slice and checks whether it can be used.
 * Values are read through `pickupForm`, and `findPickupErrors` judges them without touching the
 * store.
 */
import { AppConstants } from '@/model/constants';
import { defineForm, type ValuesOf } from '@/state/forms';
import { sellerProfileLoginSlice } from '@/state/slices';
import { findErrors, REQUIRED, type FormErrors } from '@/ui/forms';

/** Where couriers pick up what the shop sells: one place, with all that is said of it. */
const place = {
  latitude: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LATITUDE,
  longitude: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LONGITUDE,
  pincode: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE,
  city: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CITY,
  state: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STATE,
  house: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HOUSE,
  street: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STREET,
  landmark: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LANDMARK,
  country: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_COUNTRY,
  title: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_TITLE,
  detail: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_DETAIL,
} as const;

/**
 * All eleven keys form one group. The list is read off `place`, so a key added there joins it.
 * `Object.keys` returns plain strings, hence the cast.
 */
export const pickupForm = defineForm(sellerProfileLoginSlice, place, [
  Object.keys(place) as (keyof typeof place)[],
]);

export type PickupValues = ValuesOf<typeof pickupForm>;

/** Without a place on the map the address can't be filled in. */
export const isPlaced = ({ latitude, longitude }: PickupValues) =>
  Boolean(Number(latitude) && Number(longitude));

/**
 * While the map place is missing, gaps in the address come down to one error on `latitude`. With
 * latitude '' and house '', `Number('')` is 0, so `isPlaced` is false and the result is `{
 * latitude: REQUIRED }`.
 */
export function findPickupErrors(values: PickupValues): FormErrors<PickupValues> {
  // These five are demanded; landmark, country, title and detail may stay empty. If nothing is
  // found here, the coordinates aren't asked for.
  const errors = findErrors(values, ['pincode', 'city', 'state', 'house', 'street'], {});
  return Object.keys(errors).length && !isPlaced(values) ? { latitude: REQUIRED } : errors;
}
