import { omitBy } from 'es-toolkit/object/omitBy';
import { isEqual } from 'es-toolkit/predicate/isEqual';

import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { editProfileSlice, updateEditProfileUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

const valuesOf = (record: LoginRecord) => ({
  [AppConstants.EDIT_PROFILE_EMAIL]: record.email ?? '',
  [AppConstants.EDIT_PROFILE_NAME]: record.name ?? '',
  [AppConstants.EDIT_PROFILE_USERNAME]: record.userName ?? '',
  [AppConstants.EDIT_PROFILE_COUNTRY_CODE]: record.countryCode ?? '',
  [AppConstants.EDIT_PROFILE_PHONE_NUMBER]: record.mobile ?? '',
  [AppConstants.EDIT_PROFILE_PHOTO]: record.photo ?? '',
  [AppConstants.EDIT_PROFILE_LOGIN_TYPE]: record.loginType ?? '',
  [AppConstants.EDIT_PROFILE_IS_NOTIFY_ON_WHATSAPP]: record.isWhatsApp ?? false,
  [AppConstants.EDIT_PROFILE_IS_NOTIFY_ON_NUMBER]: record.isSMS ?? false,
  [AppConstants.EDIT_PROFILE__IS_NOTIFY_ON_EMAIL]: record.isEmail ?? false,
  [AppConstants.EDIT_PROFILE_GENDER_STATUS]: record.gender ?? '',
  [AppConstants.EDIT_PROFILE_MARITAL_STATUS]: record.Marital_status ?? '',
  [AppConstants.EDIT_PROFILE_DOB]: record.dob ?? null,
  [AppConstants.EDIT_PROFILE_ANNIVERSARY_DATE]: record.Anneversary_date ?? null,
});

/** What the forms were filled with last. */
const filled = new WeakMap<object, ReturnType<typeof valuesOf>>();

/** The number that the account has, whatever is typed into the form. */
export const savedNumber = (state: object) =>
  filled.get(editProfileSlice.read(state))?.[AppConstants.EDIT_PROFILE_PHONE_NUMBER] ?? '';

/** The profile form starts with what is known of the account. */
export const fillProfileForm =
  (record: LoginRecord): AppThunk =>
  (dispatch, getState) => {
    const values = valuesOf(record);
    dispatch(updateEditProfileUIConstraints(values));
    filled.set(editProfileSlice.read(getState()), values);
  };

/** The same for news of the account. They leave alone what somebody has changed there. */
export const refreshProfileForm =
  (record: LoginRecord): AppThunk =>
  (dispatch, getState) => {
    const form = editProfileSlice.read(getState());
    const before = filled.get(form);
    const values = valuesOf(record);
    filled.set(form, values);
    const isChanged = (name: keyof typeof values) => before && !isEqual(form[name], before[name]);
    dispatch(updateEditProfileUIConstraints(omitBy(values, (_, name) => Boolean(isChanged(name)))));
  };
