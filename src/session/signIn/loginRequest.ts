import { withTimeout } from 'es-toolkit/promise/withTimeout';
import { Platform } from 'react-native';

import { logLoginReply } from '@/analytics';
import type { LoginRecord, OtherRoleNotice } from '@/model/records/accounts';
import { appVersion } from '@/platform/device/appVersion';
import { device } from '@/platform/device/device';
import { deviceId } from '@/platform/device/deviceId';
import { fetchInTime } from '@/platform/network/inTime';
import { readJson } from '@/platform/network/json';
import { EnvironmentConfig } from '@/services/config';
import { plainRecords, ToviStorage } from '@/services/storage';

import { readPushToken } from '../pushToken';

/** A number with its one-time code, or one that the phone's caller-id service vouches for. */
export interface SignIn {
  /** With its plus sign. */
  countryCode: string;
  /** The number without its country code. */
  mobile: string;
  code: string;
  isSeller: boolean;
  callerProfile?: { email: string; name: string; photo: string };
}

/** The account that was signed in, or why there is none. */
interface LoginReply {
  record?: LoginRecord;
  message?: string;
  data?: OtherRoleNotice;
}

const LOGIN_TYPE = 'phone';
const PUSH_TOKEN_MS = 3000;

/** Nobody is kept from signing in by a push service that is missing or doesn't answer. */
const pushToken = (): Promise<string> =>
  withTimeout(readPushToken, PUSH_TOKEN_MS).then(
    (token) => token ?? '',
    () => '',
  );

async function loginBody(signIn: SignIn, knownPushToken: string) {
  const { countryCode, mobile, code, isSeller, callerProfile } = signIn;
  const referral = isSeller ? plainRecords.referredByVodaZaRiza : plainRecords.referredBy;
  return {
    loginType: LOGIN_TYPE,
    deviceType: Platform.OS,
    deviceToken: knownPushToken || (await pushToken()),
    deviceName: device.name,
    modelName: `${device.brand} ${device.model}`,
    currentAppVersion: appVersion,
    osVersion: device.osVersion,
    appVersionCode: device.buildNumber,
    deviceId: await deviceId(),
    referredBy: (await referral.get()) || undefined,
    code,
    screenType: isSeller ? 'semivendor' : 'user',
    phone: countryCode + mobile,
    countryCode,
    mobile,
    ...(callerProfile && {
      email: callerProfile.email || undefined,
      name: callerProfile.name || undefined,
      photo: callerProfile.photo || undefined,
      truecallerVerified: true,
    }),
  };
}

/**
 * Signs in on the server and stores the account. The request layer can't do it: the sign-in token is
 * in a header of the reply, and without one nobody is signed in.
 */
export async function sendLogin(signIn: SignIn, knownPushToken: string): Promise<LoginReply> {
  const body = JSON.stringify(await loginBody(signIn, knownPushToken));
  const response = await fetchInTime(`${EnvironmentConfig.base_url}/accounts/login`, {
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    body,
  });
  const reply = await readJson<LoginRecord & Omit<LoginReply, 'record'>>(response);
  logLoginReply(LOGIN_TYPE);
  if (response.status !== 200) return { message: reply.message, data: reply.data };

  const token = response.headers.get('authorization');
  if (!token) return {};

  const record = { ...reply, token, loginType: LOGIN_TYPE };
  await ToviStorage.storeToviLoginData(record);
  await plainRecords.referredBy.remove();
  await plainRecords.referredByVodaZaRiza.remove();
  return { record };
}
