import { signOutOfEngagement } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { showAlert } from '@/platform/dialogs/alerts';
import { deletePushToken } from '@/platform/messages/push';
import { keptContacts } from '@/platform/contacts/keptContacts';
import { canRestart, restart } from '@/platform/device/restart';
import { watchRemoval } from '@/platform/storage/otherTabs';
import { ApiService } from '@/services/api';
import { plainRecords, ToviStorage } from '@/services/storage';
import { Utils } from '@/services/utils';
import { request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import {
  deviceSlice,
  loginSlice,
  resetHomeState,
  resetUserState,
  updateDeviceUIConstraints,
  updateEditProfileUIConstraints,
  updateLoginUIConstraints,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { sendPushToken } from './pushToken';

/** The next start finds nobody signed in, whatever a server says afterwards. */
const forgetAccount = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isGuest = deviceSlice.read(getState())[AppConstants.DEVICE_IS_LOGIN_SKIPPED];
  await ToviStorage.clearToviSkipLoginScreenData();
  await ToviStorage.clearToviLoginData();
  await plainRecords.referredBy.remove();
  await plainRecords.screenType.remove();
  await plainRecords.referredByVodaZaRiza.remove();
  await keptContacts.forget();
  signOutOfEngagement();
  dispatch(
    updateDeviceUIConstraints({
      [AppConstants.DEVICE_IS_LOGIN_SKIPPED]: false,
      [AppConstants.DEVICE_FCM_TOKEN]: '',
      // The sign-in opens on the side that guests know.
      ...(isGuest && { [AppConstants.DEVICE_LOGIN_SCREEN_TYPE]: 'buyer' }),
    }),
  );
  dispatch(updateEditProfileUIConstraints({ [AppConstants.EDIT_PROFILE_PHONE_NUMBER]: '' }));
};

/** An error page or a lost answer keeps nobody signed in: only the status of a failure does. */
const sendLogout = (token: string | undefined) =>
  ApiService.LogoutUser({ token }).then(
    ({ status, message }) => ({ status, message }),
    () => ({}),
  );

/** Whether the session is over, as it is when the server refuses the token, too. */
const endSession = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { token } = signedIn(getState());
  let isRefused = false;
  const onRefusal = () => {
    isRefused = true;
  };
  Utils.getEmitter()?.on('logout', onRefusal);
  void sendPushToken(token, '');
  const reply = await dispatch(
    request(loginSlice, {
      loading: AppConstants.LOGIN_REQEUST_LOADING,
      status: AppConstants.LOGIN_REQUEST_STATUS,
      send: () => sendLogout(token),
      success: {},
    }),
  );
  Utils.getEmitter()?.off('logout', onRefusal);
  return isRefused || Boolean(reply);
};

interface LogoutOptions {
  /** There is nothing left to stay signed in to, so the server's answer doesn't matter. */
  isAccountDeleted?: boolean;
}

/** Resolves with whether the app starts anew. */
const logoutUser =
  ({ isAccountDeleted }: LogoutOptions): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!(await dispatch(endSession())) && !isAccountDeleted) {
      const { message } = loginSlice.read(getState())[AppConstants.LOGIN_REQUEST_STATUS];
      if (message) showAlert({ title: AppConstants.OOPS, message });
      return false;
    }
    dispatch(resetHomeState());
    dispatch(resetUserState());
    dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_LOGGED_IN]: false }));
    await restart();
    return true;
  };

/** Every refused request asks for a sign-out. One is enough, and it lasts until the app restarts. */
let isLeaving = false;

const leave =
  (options: LogoutOptions): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (isLeaving) return;
    isLeaving = true;
    dispatch(updateLoginUIConstraints({ [AppConstants.LOGIN_REQEUST_LOADING]: true }));
    try {
      await dispatch(forgetAccount());
      await deletePushToken().catch((error: unknown) => Utils.log('Push token ===> error ', error));
      isLeaving = await dispatch(logoutUser(options));
    } catch (error) {
      isLeaving = false;
      throw error;
    } finally {
      dispatch(updateLoginUIConstraints({ [AppConstants.LOGIN_REQEUST_LOADING]: false }));
    }
  };

/** Signs out on this device, or on the server too, which restarts the app. */
export const logout =
  (alsoOnServer = false, options: LogoutOptions = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(alsoOnServer ? leave(options) : forgetAccount());
    } catch (error) {
      Utils.log('Logout ===> error ', error);
    }
  };

/** A browser's tabs share the stored account: one that goes on with it would sign out the next. */
export const watchOtherTabs = (): (() => void) =>
  watchRemoval(AppConstants.TOVI_LOGIN_DATA, async () => {
    if (await canRestart()) await restart();
  });
