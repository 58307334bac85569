/*
 * Binds the fields for listing a shop to one slice and holds the checks and the last step around
 * them. findStoreErrors judges the typed values, and findRefusal then compares a filled form with
 * the settings and the signed-in user. completeDraft folds the values into the address draft kept
 * in the same slice, so it has to run before that draft is read for sending.
 */
import { AppConstants } from '@/model/constants';
import { defineForm, type ValuesOf } from '@/state/forms';
import { signedIn } from '@/state/signedIn';
import {
  settingsSlice,
  updateUserAddNewStoreUIConstraints,
  userAddNewStoreSlice,
} from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';
import { findErrors, mobileError, pincodeError, REQUIRED } from '@/ui/forms';

/** What a buyer tells of a shop. */
export const storeForm = defineForm(userAddNewStoreSlice, {
  name: AppConstants.USER_ADD_NEW_STORE_STORE_NAME,
  nickName: AppConstants.USER_ADD_NEW_STORE_STORE_NICK_NAME,
  number: AppConstants.USER_ADD_NEW_STORE_STORE_NUMBER,
  address: AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_DETAIL,
  shopNumber: AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_SHOP_NUMBER,
  landmark: AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_LANDMARK,
  pincode: AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_PINCODE,
  category: AppConstants.USER_ADD_NEW_STORE_STORE_CATEGORY,
});

export const draftOf = (state: RootState) =>
  userAddNewStoreSlice.read(state)[AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS];

/**
 * Typed text alone doesn't make an address: with hasPlace false, REQUIRED is passed for it even
 * when the field is filled.
 */
export const findStoreErrors = (values: ValuesOf<typeof storeForm>, hasPlace: boolean) =>
  findErrors(values, ['name', 'number', 'address', 'pincode'], {
    address: hasPlace ? undefined : REQUIRED,
    number: mobileError(values.number),
    pincode: pincodeError(values.pincode),
  });

/** Why a shop can't be listed though its form is complete. */
export type Refusal = 'unserved' | 'own number';

export const findRefusal = (): AppThunk<Refusal | undefined> => (_, getState) => {
  const { number, pincode } = storeForm.read(getState());
  const served = settingsSlice.read(getState())[AppConstants.SETTINGS_DATA_SERVICEABLE_PINCODES];
  // The pincode is tested before the number, so a shop that fails both tests is reported as
  // 'unserved'.
  if (!served.includes(pincode)) return 'unserved';
  return number === signedIn(getState()).mobile ? 'own number' : undefined;
};

/** Brings what was typed into the address that is sent. */
export const completeDraft = (): AppThunk => (dispatch, getState) => {
  const { name, number, address, shopNumber, landmark, pincode } = storeForm.read(getState());
  // Spreading the old draft keeps what the form has no field for, such as the city. For
  // address_line1 the first non-empty value wins: no shop number, city 'Pune' and pincode '411001'
  // give 'Pune'.
  const draft = draftOf(getState());
  dispatch(
    updateUserAddNewStoreUIConstraints({
      [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS]: {
        ...draft,
        contactName: name,
        contactPhone: number,
        zipcode: pincode,
        address_line1: shopNumber || draft.city || pincode,
        address_line2: address,
        landmark,
        addressType: 'Shop',
      },
    }),
  );
};
