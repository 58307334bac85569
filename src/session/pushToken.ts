import { AppConstants } from '@/model/constants';
import { deletePushToken, getPushToken, requestPushPermission } from '@/platform/messages/push';
import { checkPermission as permissionState } from '@/platform/permissions/permissions';
import { ApiService } from '@/services/api';
import { repeatOnline } from '@/services/repeatOnline';
import { plainRecords } from '@/services/storage';
import { Utils } from '@/services/utils';
import { answer, isAnswer } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { deviceSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { isRemembered } from './storedRecords';

/** Notices for an account that has left no longer arrive. What fails is done before the next reading. */
export async function leavePushToken(): Promise<void> {
  await plainRecords.leftPushToken.set('true');
  await deletePushToken();
  await plainRecords.leftPushToken.remove();
}

export async function readPushToken(): Promise<string | null> {
  if (await plainRecords.leftPushToken.get()) await leavePushToken();
  return getPushToken();
}

const mayAsk = async () => (await permissionState('notifications')) === 'denied';

/** The push token, or null where there is none. */
export async function getToken(): Promise<string | null> {
  try {
    if (await mayAsk()) await requestPushPermission();
    return (await readPushToken()) || null;
  } catch {
    return null;
  }
}

export async function requestPermission(): Promise<string | null> {
  try {
    await requestPushPermission();
  } catch {
    Utils.log('permission rejected');
    return null;
  }
  return getToken();
}

export const checkPermission = async (): Promise<string | null> =>
  (await mayAsk()) ? requestPermission() : getToken();

/**
 * Tells the server where to reach the account's device; an empty push token: nowhere any more. Resolves
 * with whether the server has answered.
 */
export async function sendPushToken(
  token: string | undefined,
  deviceToken: string,
): Promise<boolean> {
  return isAnswer(await answer(() => ApiService.update_device_token_api({ token, deviceToken })));
}

const TRY_AGAIN_MS = 10_000;

/**
 * Registers the device's push token for the signed-in account, unless that is being signed out. It goes
 * on until the server has it: without it, a shop doesn't ring.
 */
export const updateDeviceTokenUser =
  (deviceToken: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const account = signedIn(getState());
    const isLoggedIn = deviceSlice.read(getState())[AppConstants.DEVICE_IS_LOGGED_IN];
    if (!isLoggedIn || !account.token || !deviceToken || !(await isRemembered(account))) return;
    if (await sendPushToken(account.token, deviceToken)) return;
    const stop = repeatOnline(TRY_AGAIN_MS, () => {
      stop();
      // By then there can be another one, or none after a sign-out.
      const current = deviceSlice.read(getState())[AppConstants.DEVICE_FCM_TOKEN];
      void dispatch(updateDeviceTokenUser(current));
    });
  };
