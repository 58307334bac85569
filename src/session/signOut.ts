import { delay } from 'es-toolkit/promise/delay';

import { signOutOfEngagement } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { keptContacts } from '@/platform/contacts/keptContacts';
import { canRestart, restart } from '@/platform/device/restart';
import { removeNotices } from '@/platform/messages/notices';
import { forgetOpeningLink } from '@/platform/outside/openingLink';
import { watchRecord } from '@/platform/storage/otherTabs';
import { isHeld, letGo } from '@/platform/window/held';
import { ApiService } from '@/services/api';
import { repeatOnline } from '@/services/repeatOnline';
import { plainRecords, ToviStorage } from '@/services/storage';
import { Utils } from '@/services/utils';
import { alertAfterCalls } from '@/state/alertAfterCalls';
import { request } from '@/state/requests';
import { isCallAbove } from '@/state/useCallAbove';
import { signedIn } from '@/state/signedIn';
import {
  deviceSlice,
  loginSlice,
  resetEditProfileState,
  resetHomeState,
  resetUserState,
  updateDeviceUIConstraints,
  updateLoginUIConstraints,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { leavePushToken, sendPushToken } from './pushToken';
import { isRemembered, storedAccount } from './storedRecords';

async function clearRecords() {
  await ToviStorage.clearToviSkipLoginScreenData();
  await ToviStorage.clearToviLoginData();
  await plainRecords.referredBy.remove();
  await plainRecords.screenType.remove();
  await plainRecords.referredByVodaZaRiza.remove();
  // It would ring at the next start, whoever is there.
  await plainRecords.callData.remove();
  // They hold addresses.
  await plainRecords.sentOrders.remove();
  await keptContacts.forget();
}

/** The next start finds nobody signed in, whatever a server says afterwards. */
const forgetAccount = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isGuest = deviceSlice.read(getState())[AppConstants.DEVICE_IS_LOGIN_SKIPPED];
  const stored = await storedAccount();
  // Another tab may have signed in anew by now, which stays.
  if (!stored._id || stored.token === signedIn(getState()).token) await clearRecords();
  removeNotices().catch((error: unknown) => Utils.log('Notices ===> error ', error));
  signOutOfEngagement();
  dispatch(
    updateDeviceUIConstraints({
      [AppConstants.DEVICE_IS_LOGIN_SKIPPED]: false,
      [AppConstants.DEVICE_FCM_TOKEN]: '',
      // The sign-in opens on the side that guests know.
      ...(isGuest && { [AppConstants.DEVICE_LOGIN_SCREEN_TYPE]: 'buyer' }),
    }),
  );
  dispatch(resetEditProfileState());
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

/** Who signs in next has nothing to do with the page that a link opened before. */
async function restartForNext() {
  forgetOpeningLink();
  letGo();
  await restart();
}

/** Resolves with whether the app starts anew. */
const logoutUser =
  ({ isAccountDeleted }: LogoutOptions = {}): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    if (!(await dispatch(endSession())) && !isAccountDeleted) return false;
    dispatch(resetHomeState());
    dispatch(resetUserState());
    dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_LOGGED_IN]: false }));
    await restartForNext();
    return true;
  };

/** A restart would end a call, a payment or a broadcast. */
const isBusy = (state: object) => isCallAbove(state) || isHeld();

const TRY_AGAIN_MS = 5000;
const LOOK_AGAIN_MS = 1000;
let stopTrying: (() => void) | undefined;

/** The account still looks signed in, but gets no notices any more. */
const tryAgain = (): AppThunk => (dispatch, getState) => {
  const { token } = signedIn(getState());
  stopTrying = repeatOnline(TRY_AGAIN_MS, () => {
    const isOwn = signedIn(getState()).token === token;
    if (!isOwn) stopTrying?.();
    // A server can fail for hours.
    else if (!isBusy(getState())) void dispatch(signOutOnce(logoutUser()));
  });
};

const leave =
  (options: LogoutOptions): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(updateLoginUIConstraints({ [AppConstants.LOGIN_REQEUST_LOADING]: true }));
    await leavePushToken().catch((error: unknown) => Utils.log('Push token ===> error ', error));
    const isOver = await dispatch(logoutUser(options)).finally(() =>
      dispatch(updateLoginUIConstraints({ [AppConstants.LOGIN_REQEUST_LOADING]: false })),
    );
    if (!isOver) {
      const { message } = loginSlice.read(getState())[AppConstants.LOGIN_REQUEST_STATUS];
      if (message) alertAfterCalls({ title: AppConstants.OOPS, message });
      dispatch(tryAgain());
    }
    return isOver;
  };

/** Every refused request asks for a sign-out. One is enough, and it lasts until the app restarts. */
let isLeaving = false;

const signOutOnce =
  (signOut: AppThunk<Promise<boolean>>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (isLeaving) return;
    isLeaving = true;
    isLeaving = await dispatch(signOut).catch((error: unknown) => {
      Utils.log('Logout ===> error ', error);
      return false;
    });
  };

/** Signs out on this device, or on the server too, which restarts the app. */
export const logout = (alsoOnServer = false, options: LogoutOptions = {}) =>
  signOutOnce(async (dispatch) => {
    stopTrying?.();
    await dispatch(forgetAccount());
    return alsoOnServer && dispatch(leave(options));
  });

/**
 * The servers refuse the account, such as after a sign-out in another tab. What runs goes on to its end:
 * if a call were cut off here, the other side would stay alone with an open microphone.
 */
export const followRefusal = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  while (isBusy(getState())) await delay(LOOK_AGAIN_MS);
  await dispatch(logout(true));
};

/** A browser's tabs share the stored account: one that goes on with another would disturb its user. */
export const watchOtherTabs = (): AppThunk<() => void> => (_dispatch, getState) => {
  let nextTry: ReturnType<typeof setTimeout> | undefined;
  const follow = async () => {
    clearTimeout(nextTry);
    const account = signedIn(getState());
    if (await isRemembered(account)) return;
    if (!isBusy(getState()) && (await canRestart()))
      await (account._id ? restartForNext() : restart());
    else nextTry = setTimeout(() => void follow(), TRY_AGAIN_MS);
  };
  const stop = watchRecord(AppConstants.TOVI_LOGIN_DATA, () => void follow());
  return () => {
    clearTimeout(nextTry);
    stop();
  };
};
