import { Platform } from 'react-native';

import { showAlert } from '@/platform/dialogs/alerts';
import type { AlertButton } from '@/platform/dialogs/alerts.types';
import { isXiaomi } from '@/platform/device/maker';
import { needsOverlayPermission, openOverlaySettings } from '@/platform/permissions/overlay';
import {
  checkPermission,
  openSettings,
  requestPermission,
  type PermissionName,
  type PermissionState,
} from '@/platform/permissions/permissions';

import { ToviStorage } from '../storage';
import { log } from './log';

type Warn = (text: string) => void;

interface Question {
  name: PermissionName;
  /** Asks a single time and doesn't wait for the answer: a grant counts from the next check on. */
  once?: boolean;
  /** For a person who has refused for good. */
  warn?: () => void;
}

export const showPermissionAndroidAlert: Warn = (text) =>
  showAlert({
    title: 'Warning',
    message: text,
    buttons: [{ text: 'Open Settings', onPress: () => void openSettings() }],
  });

export const showPermissionIOSAlert: Warn = (text) =>
  showAlert({ title: 'Warning', message: text });

/** Without `once` it asks until the system takes a repeated refusal for a final one. */
async function ask({ name, once, warn }: Question): Promise<PermissionState> {
  let state = await checkPermission(name);
  while (state === 'denied') {
    await requestPermission(name);
    if (once) return state;
    state = await checkPermission(name);
  }
  if (state === 'blocked') warn?.();
  return state;
}

const isGranted = async (question: Question) => (await ask(question)) === 'granted';

/** A feature whose check fails may not go on. */
const check =
  <Args extends unknown[]>(mayGoOn: (...args: Args) => Promise<boolean>) =>
  (...args: Args): Promise<boolean> =>
    mayGoOn(...args).catch((error: unknown) => {
      log('Error requesting permissions:', error);
      return false;
    });

const callDevices = { camera: 'Camera', microphone: 'Microphone' };

type CallDevice = keyof typeof callDevices;

const askForCall = (name: CallDevice, warn: Warn) =>
  ask({
    name,
    warn: () =>
      warn(`${callDevices[name]} permission is required to access the video call feature.`),
  });

/** A call does without a camera that isn't there, but not without one that was refused. */
const callCheck = (warn: Warn) =>
  check(
    async () =>
      (await askForCall('camera', warn)) !== 'blocked' &&
      (await askForCall('microphone', warn)) === 'granted',
  );

export const checkPermissionsForAndroid = callCheck(showPermissionAndroidAlert);
export const checkPermissionsForIOS = callCheck(showPermissionIOSAlert);

/** Of a device that somebody turns on in a call. One that isn't there says so by itself. */
export const checkCallDevice = check(
  async (name: CallDevice) =>
    (await askForCall(
      name,
      Platform.OS === 'ios' ? showPermissionIOSAlert : showPermissionAndroidAlert,
    )) !== 'blocked',
);

/** For somebody who answers a call: he can refuse the microphone and listen. */
export const askForMicrophone = check(() => isGranted({ name: 'microphone' }));

const storageCheck = (warn: Warn, once: boolean) =>
  check((text: string = 'Storage permission is required to access the video upload feature.') =>
    isGranted({ name: 'photos', once, warn: () => warn(text) }),
  );

export const checkPermissionsForAndroidStoragePermission = storageCheck(
  showPermissionAndroidAlert,
  true,
);
export const checkPermissionsForIOSStoragePermission = storageCheck(showPermissionIOSAlert, false);

const locationCheck = check(() => isGranted({ name: 'location', once: true }));
const repeatedLocationCheck = (warn: Warn) =>
  check(() =>
    isGranted({ name: 'location', warn: () => warn('Location Permission is required!') }),
  );

export const checkLocationPermissionsForAndroid = locationCheck;
export const checkLocationPermissionsForIOS = locationCheck;
export const checkLocationPermissionsForAndroidRepeatative = repeatedLocationCheck(
  showPermissionAndroidAlert,
);
export const checkLocationPermissionsForIOSRepeatative =
  repeatedLocationCheck(showPermissionIOSAlert);

const noticeCheck = check(() =>
  isGranted({
    name: 'notifications',
    warn: () =>
      showPermissionAndroidAlert('Notification Permission is required for video call feature.'),
  }),
);

export const requestNotificationPermissionForAndroid = async (): Promise<boolean | undefined> =>
  Platform.OS === 'android' ? noticeCheck() : undefined;

const showCallHint = (title: string, lines: string[], others: AlertButton[] = []) =>
  showAlert({
    title,
    message: lines.join('\n'),
    buttons: [{ text: 'Open Settings', onPress: () => void openOverlaySettings() }, ...others],
  });

/** Tells how to let incoming calls show over other apps. They are no condition for anything. */
export const checkPermissionsForAndroidOverlay = check(async () => {
  if (!(await needsOverlayPermission())) return true;
  if (isXiaomi()) {
    showCallHint('Other Permissions', [
      'Make sure following permissions are allowed to get the incoming call',
      '1.) Display pop-up windows while running in the background.',
      '2.) Show on lock screen',
      '3.) Display pop-up window',
    ]);
  } else {
    showCallHint('Other Permission', [
      'Make sure following permission is allowed to get the incoming call',
      '1.) Display pop-up window',
    ]);
  }
  return true;
});

/** The same for the lock screen, once a phone. */
export const checkPermissionsForAndroidLockPopup = check(async () => {
  const { response } = await ToviStorage.getToviLockPopupPermissionData();
  if (response?.is_open || !isXiaomi()) return true;
  await ToviStorage.storeToviLockPopupPermissionData({ is_open: true });
  showCallHint(
    'Other Permissions',
    [
      'Make sure following permission is allowed to get the incoming call over lock screen.',
      '1.) Show on lock screen',
    ],
    [{ text: 'Continue' }],
  );
  return true;
});
