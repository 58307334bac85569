import { Platform } from 'react-native';

import { appVersion } from '@/platform/device/appVersion';

import { ToviStorage } from '../storage';

/** The push project's web client, which nothing needs so far. */
export const WEB_CLIENT_ID = '';
export const firebaseConfig = {
  apiKey: '',
  authDomain: '',
  projectId: '',
  storageBucket: '',
  messagingSenderId: '',
  appId: '',
  measurementId: '',
};

/** Who does something on which device. It is only gathered: nothing is sent. */
export async function callTrackingApi(activity: string) {
  // Nearly every module loads this one, and needs none of these.
  const [{ device }, { deviceId }, { getPushToken }] = await Promise.all([
    import('@/platform/device/device'),
    import('@/platform/device/deviceId'),
    import('@/platform/messages/push'),
  ]);
  const [id, pushToken, user] = await Promise.all([
    deviceId(),
    getPushToken().catch(() => null),
    ToviStorage.getToviLoginData().catch(() => undefined),
  ]);
  return {
    activity,
    platform: Platform.OS,
    appVersion,
    apiLevel: String(Platform.Version ?? ''),
    brand: device.brand,
    model: device.model,
    deviceId: id,
    carrier: '',
    ipAddress: '',
    macAddress: '',
    deviceToken: pushToken ?? '',
    user: user?.response ?? {},
  };
}
