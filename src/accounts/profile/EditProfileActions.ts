import { isConnected } from '@/platform/network/network';
import { PICK_CANCELLED, pickPicture, type PickedFile } from '@/platform/media/pictures';
import { getUserDetail } from '@/profiles/MyProfileActions';
import { ApiService } from '@/services/api';
import { uploadFile, type UploadedFile } from '@/services/api/uploads';
import { AppConstants } from '@/state/constants';
import type { LoginRecord } from '@/state/records/accounts';
import { request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import {
  deviceSlice,
  editProfileSlice,
  updateDeviceUIConstraints,
  updateEditProfileUIConstraints,
  type EditProfileState,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { storeAccount } from '../storeAccount';

type Picture = EditProfileState[typeof AppConstants.EDIT_PROFILE_PHOTO];

const isPicked = (picture: Picture): picture is PickedFile =>
  typeof picture === 'object' && 'path' in picture && !('file_url' in picture);

const publish = (status: string, message = '') =>
  updateEditProfileUIConstraints({
    [AppConstants.EDIT_PROFILE_REQUEST_STATUS]: { status, message },
  });

const uploads = new WeakMap<PickedFile, Promise<UploadedFile>>();

/** Sends a picture once, however often it is asked for, and again after a failure. */
function uploadOnce(picture: PickedFile, token: string): Promise<UploadedFile> {
  const running = uploads.get(picture);
  if (running) return running;
  const upload = uploadFile(picture, { token });
  uploads.set(picture, upload);
  upload.catch(() => uploads.delete(picture));
  return upload;
}

/** Brings the form's picture to the server, unless it is there. Offline, it stays as it is. */
const sendPicture = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const pictureNow = () => editProfileSlice.read(getState())[AppConstants.EDIT_PROFILE_PHOTO];
  const picture = pictureNow();
  if (!isPicked(picture) || !(await isConnected())) return;
  const uploaded = await uploadOnce(picture, signedIn(getState()).token ?? '');
  if (pictureNow() !== picture) return;
  const stored = { ...picture, ...uploaded };
  dispatch(updateEditProfileUIConstraints({ [AppConstants.EDIT_PROFILE_PHOTO]: stored }));
};

/** Lets the user choose a picture, which is on its way while the form is filled in further. */
export const uploadProfilePic = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const picture = await pickPicture({ crop: { width: 300, height: 300 }, quality: 0.4 });
    dispatch(updateEditProfileUIConstraints({ [AppConstants.EDIT_PROFILE_PHOTO]: picture }));
    await dispatch(sendPicture());
  } catch (error) {
    const { message } = error as Error;
    if (message === PICK_CANCELLED) return;
    dispatch(publish(AppConstants.ERROR, message || 'Please try again'));
  }
};

/** What the server is told of the profile: nothing of fields that are empty. */
function profileBody(form: Readonly<EditProfileState>, { userId = '', token }: LoginRecord) {
  const mobile = form[AppConstants.EDIT_PROFILE_PHONE_NUMBER];
  const countryCode = form[AppConstants.EDIT_PROFILE_COUNTRY_CODE] || '+91';
  const picture = form[AppConstants.EDIT_PROFILE_PHOTO];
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
    photo: typeof picture === 'object' && 'file_url' in picture ? picture.file_url : undefined,
  };
}

/** Saves the profile, the first one as well as later changes. */
export const callCreateProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const reply = await dispatch(
    request(editProfileSlice, {
      loading: AppConstants.EDIT_PROFILE_REQUEST_LOADING,
      status: AppConstants.EDIT_PROFILE_REQUEST_STATUS,
      once: 'save profile',
      send: async () => {
        await dispatch(sendPicture());
        const form = editProfileSlice.read(getState());
        const body = profileBody(form, signedIn(getState()));
        return ApiService.UpdateProfileEdit(body);
      },
      success: { success: true },
    }),
  );
  if (!reply) return;

  const account = reply.user ?? signedIn(getState());
  await dispatch(storeAccount({ ...account, isProfileComplete: true }));
  const wasLoggedIn = deviceSlice.read(getState())[AppConstants.DEVICE_IS_LOGGED_IN];
  dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_LOGGED_IN]: true }));
  if (!wasLoggedIn) return;
  void dispatch(getUserDetail());
  dispatch(publish(AppConstants.NAVIGATE));
};
