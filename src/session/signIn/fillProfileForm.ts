import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { defineForm } from '@/state/forms';
import { editProfileSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** What the profile form takes from the account, under the account's own names. */
const accountForm = defineForm(editProfileSlice, {
  email: AppConstants.EDIT_PROFILE_EMAIL,
  name: AppConstants.EDIT_PROFILE_NAME,
  userName: AppConstants.EDIT_PROFILE_USERNAME,
  countryCode: AppConstants.EDIT_PROFILE_COUNTRY_CODE,
  mobile: AppConstants.EDIT_PROFILE_PHONE_NUMBER,
  photo: AppConstants.EDIT_PROFILE_PHOTO,
  loginType: AppConstants.EDIT_PROFILE_LOGIN_TYPE,
  isWhatsApp: AppConstants.EDIT_PROFILE_IS_NOTIFY_ON_WHATSAPP,
  isSMS: AppConstants.EDIT_PROFILE_IS_NOTIFY_ON_NUMBER,
  isEmail: AppConstants.EDIT_PROFILE__IS_NOTIFY_ON_EMAIL,
  gender: AppConstants.EDIT_PROFILE_GENDER_STATUS,
  Marital_status: AppConstants.EDIT_PROFILE_MARITAL_STATUS,
  dob: AppConstants.EDIT_PROFILE_DOB,
  Anneversary_date: AppConstants.EDIT_PROFILE_ANNIVERSARY_DATE,
});

/** What the forms were filled with last. */
const filled = new WeakMap<object, LoginRecord>();

const filledWith = (state: object) => filled.get(editProfileSlice.read(state));

/** The number that the account has, whatever is typed into the form. */
export const savedNumber = (state: object) => filledWith(state)?.mobile ?? '';

/** The profile form starts with what is known of the account. */
export const fillProfileForm =
  (record: LoginRecord, former?: LoginRecord): AppThunk =>
  (dispatch, getState) => {
    dispatch(accountForm.start(record, former));
    filled.set(editProfileSlice.read(getState()), record);
  };

/** The same for news of the account. They leave alone what somebody has changed there. */
export const refreshProfileForm =
  (record: LoginRecord): AppThunk =>
  (dispatch, getState) =>
    dispatch(fillProfileForm(record, filledWith(getState())));
