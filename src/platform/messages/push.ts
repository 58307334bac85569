/*
 * Hands on the functions of the push service chosen in pushService, and asks for the permission to
 * show notices.
 */
import { requestPermission } from '../permissions/permissions';
import { pushService } from './pushService';

export type { PushMessage } from './push.types';

/**
 * Taken off their object, these functions lose it as "this", so a service's methods must not rely
 * on it.
 */
export const {
  getPushToken,
  deletePushToken,
  onPushTokenRefresh,
  onPushMessage,
  setBackgroundHandler,
  getOpeningMessage,
  onMessageOpened,
} = pushService;

export const requestPushPermission = async (): Promise<boolean> =>
  (await requestPermission('notifications')) === 'granted';
