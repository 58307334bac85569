/*
 * Sends the form in the edit-profile slice to the server and brings the reply into the signed-in
 * account. `callCreateProfile` first uploads a newly picked picture, then sends the body, stores
 * the account and marks the device as logged in. Through the slice's status it tells the page
 * whether to close or to show an error.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { getUserDetail } from '@/profiles/own/MyProfileActions';
import { ApiService } from '@/services/api';
import { INDIA } from '@/services/typedNumbers';
import { request } from '@/state/requests';
import { isSellerRole, signedIn } from '@/state/signedIn';
import {
  deviceSlice,
  editProfileSlice,
  updateDeviceUIConstraints,
  updateEditProfileUIConstraints,
  type EditProfileState,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { isUnsent, storeFile } from '@/state/uploads';
import { alertAfterCalls } from '@/state/alertAfterCalls';

import { ACCOUNT, storeAccount } from '../storeAccount';

const publish = (status: string, message = '') =>
  updateEditProfileUIConstraints({
    [AppConstants.EDIT_PROFILE_REQUEST_STATUS]: { status, message },
  });

/** Tells why a picture could not be picked or uploaded. */
export const reportPicture = (message: string) =>
  publish(AppConstants.ERROR, message || 'Please try again');

/** Brings a newly picked picture to the server, and resolves with its address there. */
const uploadProfilePic =
  (
    photo: EditProfileState[typeof AppConstants.EDIT_PROFILE_PHOTO],
  ): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    // A string is an address already, so nothing is uploaded and no photo is sent. A picked file
    // that is no longer unsent gives its own `file_url` without a second upload.
    if (typeof photo === 'string') return undefined;
    return (isUnsent(photo) ? await dispatch(storeFile(photo)) : photo)?.file_url;
  };

/** What the server is told of the profile: nothing of fields that are empty. */
function profileBody(
  form: Readonly<EditProfileState>,
  { userId = '', token }: LoginRecord,
  photo: string | undefined,
) {
  // The number's fields go out together or not at all. A code of '91' with the number '12345'
  // gives the phone '9112345'; an empty code falls back to India's.
  const mobile = form[AppConstants.EDIT_PROFILE_PHONE_NUMBER];
  const countryCode = form[AppConstants.EDIT_PROFILE_COUNTRY_CODE] || INDIA.dial_code;
  return {
    userId,
    token,
    name: form[AppConstants.EDIT_PROFILE_NAME] || undefined,
    ...(mobile && { phone: countryCode + mobile, countryCode, mobile }),
    email: form[AppConstants.EDIT_PROFILE_EMAIL] || undefined,
    userName: form[AppConstants.EDIT_PROFILE_USERNAME] || `tovi_${userId}`,
    dob: form[AppConstants.EDIT_PROFILE_DOB] || undefined,
    Anneversary_date: form[AppConstants.EDIT_PROFILE_ANNIVERSARY_DATE] || undefined,
    gender: form[AppConstants.EDIT_PROFILE_GENDER_STATUS] || undefined,
    Marital_status: form[AppConstants.EDIT_PROFILE_MARITAL_STATUS] || undefined,
    isWhatsApp: form[AppConstants.EDIT_PROFILE_IS_NOTIFY_ON_WHATSAPP] || undefined,
    isEmail: form[AppConstants.EDIT_PROFILE__IS_NOTIFY_ON_EMAIL] || undefined,
    isSms: form[AppConstants.EDIT_PROFILE_IS_NOTIFY_ON_NUMBER] || undefined,
    photo,
  };
}

const PICTURE_MISSING =
  'Your profile is saved, but the picture could not be uploaded. Please try again.';

/**
 * Saves the profile, the first one as well as later changes. A picture that can't be uploaded holds
 * nothing else up; the form then stays open on it.
 */
export const callCreateProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Kept for its identity: the end of the save compares it with the record that the slice holds by
  // then.
  const page = editProfileSlice.read(getState());
  // A copy, so that the body is built from what the form held at the call, whatever is typed while
  // the picture uploads.
  const form = { ...page };
  let isPictureMissing = false;
  const reply = await dispatch(
    request(editProfileSlice, {
      loading: AppConstants.EDIT_PROFILE_REQUEST_LOADING,
      status: AppConstants.EDIT_PROFILE_REQUEST_STATUS,
      once: 'save profile',
      about: 'Profile',
      changes: ACCOUNT,
      isRepeatable: true,
      async send(user) {
        // Set back on each run of `send`, or a failed upload in an earlier run would still count
        // against one that worked.
        isPictureMissing = false;
        const photo = await dispatch(uploadProfilePic(form[AppConstants.EDIT_PROFILE_PHOTO])).catch(
          () => {
            isPictureMissing = true;
            return undefined;
          },
        );
        return ApiService.UpdateProfileEdit(profileBody(form, user, photo));
      },
      success: { success: true },
    }),
  );
  // Without a reply the account and the logged-in flag stay as they are.
  if (!reply) return;

  const before = signedIn(getState());
  // For a seller the account's own isProfileComplete counts, or the earlier one if it is
  // undefined. For other roles it becomes true whatever the reply says: with false in the reply, a
  // 'semivendor' stays incomplete and a 'user' is complete.
  const account = reply.user ?? before;
  // For sellers, it is their shop's registration that can be incomplete.
  const { isProfileComplete = before.isProfileComplete } = isSellerRole(account)
    ? account
    : { isProfileComplete: true };
  await dispatch(storeAccount({ ...account, isProfileComplete }));
  // Has to be read before the next line sets the flag. It tells a later change from a first
  // profile, which needs neither the reload nor NAVIGATE.
  const wasLoggedIn = deviceSlice.read(getState())[AppConstants.DEVICE_IS_LOGGED_IN];
  dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_LOGGED_IN]: true }));
  if (wasLoggedIn) void dispatch(getUserDetail());

  // Compared by identity: false once the slice has a new record, as after the reset when
  // EditProfile is left. A missing picture is then told in an alert, and a full success closes
  // nothing.
  const isOpen = editProfileSlice.read(getState()) === page;
  if (isPictureMissing) {
    if (isOpen) dispatch(publish(AppConstants.ERROR, PICTURE_MISSING));
    else alertAfterCalls({ title: AppConstants.OOPS, message: PICTURE_MISSING });
  } else if (wasLoggedIn && isOpen) {
    dispatch(publish(AppConstants.NAVIGATE));
  }
};
