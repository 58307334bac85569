import { randomUUID } from 'expo-crypto';

import { requestPermission } from './permissions';

const KEY = 'push_token';

/** The id under which the servers reach this browser. */
export async function getPushToken(): Promise<string | null> {
  localStorage[KEY] ??= randomUUID();
  return localStorage.getItem(KEY);
}

/** Nothing sent to the old token arrives any more. */
export async function deletePushToken(): Promise<void> {
  localStorage.removeItem(KEY);
}

export const requestPushPermission = async (): Promise<boolean> =>
  (await requestPermission('notifications')) === 'granted';
