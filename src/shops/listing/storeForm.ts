import { mapKeys, mapValues } from 'es-toolkit/object';
import { isEmptyObject } from 'es-toolkit/predicate';

import {
  isShortNumber,
  isShortPincode,
  SHORT_NUMBER,
  SHORT_PINCODE,
} from '@/location/form/NumberLines';
import { AppConstants } from '@/state/constants';
import { signedIn } from '@/state/signedIn';
import {
  settingsSlice,
  updateUserAddNewStoreUIConstraints,
  userAddNewStoreSlice,
} from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

const fields = {
  name: AppConstants.USER_ADD_NEW_STORE_STORE_NAME,
  nickName: AppConstants.USER_ADD_NEW_STORE_STORE_NICK_NAME,
  number: AppConstants.USER_ADD_NEW_STORE_STORE_NUMBER,
  address: AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_DETAIL,
  shopNumber: AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_SHOP_NUMBER,
  landmark: AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_LANDMARK,
  pincode: AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_PINCODE,
  category: AppConstants.USER_ADD_NEW_STORE_STORE_CATEGORY,
} as const;

export type StoreField = keyof typeof fields;

/** What the form's fields hold. */
export type StoreForm = Record<StoreField, string>;

export function readStoreForm(state: RootState): StoreForm {
  const held = userAddNewStoreSlice.read(state);
  return mapValues(fields, (constant) => held[constant]);
}

export const draftOf = (state: RootState) =>
  userAddNewStoreSlice.read(state)[AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS];

export const writeStoreFields = (texts: Partial<StoreForm>) =>
  updateUserAddNewStoreUIConstraints(mapKeys(texts, (_, field) => fields[field]));

const REQUIRED = 'Required!';

/** What is wrong, by the field that says so. */
export type FormErrors = Partial<StoreForm>;

/** What is missing, or else the first thing that is wrong. */
function errorsOf(state: RootState): FormErrors {
  const { name, number, address, pincode } = readStoreForm(state);
  const missing: FormErrors = {
    ...(!name && { name: REQUIRED }),
    ...(!number && { number: REQUIRED }),
    ...((!address || isEmptyObject(draftOf(state))) && { address: REQUIRED }),
    ...(!pincode && { pincode: REQUIRED }),
  };
  if (!isEmptyObject(missing)) return missing;
  if (isShortNumber(number)) return { number: SHORT_NUMBER };
  if (isShortPincode(pincode)) return { pincode: SHORT_PINCODE };
  return {};
}

/** Why a shop can't be listed though its form is complete. */
export type Refusal = 'unserved' | 'own number';

function refusalOf(state: RootState): Refusal | undefined {
  const { number, pincode } = readStoreForm(state);
  const served = settingsSlice.read(state)[AppConstants.SETTINGS_DATA_SERVICEABLE_PINCODES];
  if (!served.includes(pincode)) return 'unserved';
  return number === signedIn(state).mobile ? 'own number' : undefined;
}

export const checkStoreForm =
  (): AppThunk<{ errors: FormErrors; refusal: Refusal | undefined }> => (_, getState) => {
    const errors = errorsOf(getState());
    return { errors, refusal: isEmptyObject(errors) ? refusalOf(getState()) : undefined };
  };

/** Brings what was typed into the address that is sent. */
export const completeDraft = (): AppThunk => (dispatch, getState) => {
  const { name, number, address, shopNumber, landmark, pincode } = readStoreForm(getState());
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
