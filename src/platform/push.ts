import * as Notifications from 'expo-notifications';

import { requestPermission } from './permissions';

/** Where the push service reaches this phone; rejects on phones without such a service. */
export async function getPushToken(): Promise<string | null> {
  const token = await Notifications.getDevicePushTokenAsync();
  return String(token.data) || null;
}

/** Nothing sent to the old token arrives any more. */
export const deletePushToken = (): Promise<void> => Notifications.unregisterForNotificationsAsync();

export const requestPushPermission = async (): Promise<boolean> =>
  (await requestPermission('notifications')) === 'granted';
