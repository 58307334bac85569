/*
 * Defines the shop profile form: where each value lives in the store, how a shop record turns into
 * values, and which values are wrong. The page and the actions call startWith to fill the form,
 * and the form's view uses findStoreErrors to check it.
 */
import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import { categoryOf } from '@/shops/shopFacts';
import { defineForm, type ValuesOf } from '@/state/forms';
import { storeProfileSlice } from '@/state/slices';
import { mobileError, type FieldsOf, type FormErrors } from '@/ui/forms';

/** The shop as buyers see it. */
export const storeProfileForm = defineForm(storeProfileSlice, {
  logo: AppConstants.STORE_PROFILE_IMAGE,
  name: AppConstants.STORE_PROFILE_NAME,
  location: AppConstants.STORE_PROFILE_LOCATION,
  mobile: AppConstants.STORE_PROFILE_PHONE_NUMBER,
  whatsApp: AppConstants.STORE_PROFILE_WHATSAPP_NUMBER,
  upiId: AppConstants.STORE_PROFILE_UPI_ID,
  video: AppConstants.STORE_PROFILE_VIDEO,
  images: AppConstants.STORE_PROFILE_MEDIA_IMAGES,
  about: AppConstants.STORE_PROFILE_ABOUT,
  category: AppConstants.STORE_PROFILE_MAIN_CATEGORY,
  offer: AppConstants.STORE_PROFILE_STORE_OFFER,
});

/**
 * Derived from the form, so a field added above reaches the view and the checks by type.
 */
export type StoreValues = ValuesOf<typeof storeProfileForm>;
export type StoreFields = FieldsOf<StoreValues>;

/**
 * Cuts a country code off the mobile number: +911234567890 becomes 1234567890, and a number of ten
 * digits or fewer stays whole. This is for showing only, as a save takes the number from the
 * account and the shop record.
 */
const LOCAL_DIGITS = 10;

/**
 * Fields that the record lacks come out undefined.
 */
const valuesOf = (shop: Partial<StoreRecord>): Partial<StoreValues> => ({
  logo: shop.storeLogo,
  name: shop.storeName,
  location: shop.storeAddress?.address2,
  mobile: shop.mobile?.slice(-LOCAL_DIGITS),
  whatsApp: shop.whatsAppNumber,
  upiId: shop.upiId,
  video: shop.videoPath,
  images: shop.storeImages,
  about: shop.description,
  category: categoryOf(shop),
  offer: shop.storeOffer,
});

/**
 * Both shops go through the same mapping, so they can be compared value by value. Without a former
 * one, start gets undefined in its place.
 */
export const startWith = (shop: Partial<StoreRecord>, former?: Partial<StoreRecord>) =>
  storeProfileForm.start(valuesOf(shop), former && valuesOf(former));

/** The number that the shop has can be of another country, and passes as it is. */
export const findStoreErrors = (
  { whatsApp }: StoreValues,
  shop: Partial<StoreRecord>,
): FormErrors<StoreValues> =>
  whatsApp && whatsApp !== shop.whatsAppNumber && mobileError(whatsApp)
    ? { whatsApp: 'Please Enter Valid Number!' }
    : {};
