import { Linking, Platform, TurboModuleRegistry } from 'react-native';
import type { Permission } from 'react-native-permissions';

import { tellMissing } from '../device/missing';
import type { PermissionName, PermissionState } from './permissions.types';

export type { PermissionName, PermissionState } from './permissions.types';

type Names = Record<Exclude<PermissionName, 'notifications'>, Permission[]>;

/** One granted name is enough: Android lets a person allow only the approximate location. */
const NAMES: Names =
  Platform.OS === 'ios'
    ? {
        camera: ['ios.permission.CAMERA'],
        microphone: ['ios.permission.MICROPHONE'],
        photos: ['ios.permission.PHOTO_LIBRARY'],
        location: ['ios.permission.LOCATION_WHEN_IN_USE'],
      }
    : {
        camera: ['android.permission.CAMERA'],
        microphone: ['android.permission.RECORD_AUDIO'],
        photos: [], // The system's picker hands over what a person picks, without a permission.
        location: [
          'android.permission.ACCESS_FINE_LOCATION',
          'android.permission.ACCESS_COARSE_LOCATION',
        ],
      };

/** Android tells only in reply to a request that a permission is refused for good. */
const blocked = new Set<PermissionName>();

async function ask(how: 'check' | 'request', name: PermissionName): Promise<PermissionState> {
  if (!TurboModuleRegistry.get('RNPermissions')) {
    tellMissing('access to the camera, the microphone, pictures, the location and notices');
    return 'unavailable';
  }
  // Loaded only here, since loading it fails in a build without it.
  const permissions = await import('react-native-permissions');
  if (name === 'notifications') {
    const { status } =
      how === 'check'
        ? await permissions.checkNotifications()
        : await permissions.requestNotifications(['alert', 'badge', 'sound']);
    return status;
  }
  const [main, ...others] = NAMES[name];
  if (!main) return 'granted';
  const states =
    how === 'check'
      ? await permissions.checkMultiple([main, ...others])
      : await permissions.requestMultiple([main, ...others]);
  return others.some((other) => states[other] === 'granted') ? 'granted' : states[main];
}

export async function checkPermission(name: PermissionName): Promise<PermissionState> {
  const state = await ask('check', name);
  return state === 'denied' && blocked.has(name) ? 'blocked' : state;
}

export async function requestPermission(name: PermissionName): Promise<PermissionState> {
  const state = await ask('request', name);
  if (state === 'blocked') blocked.add(name);
  return state;
}

/** The app's page in the system's settings. */
export async function openSettings(): Promise<void> {
  blocked.clear();
  await Linking.openSettings();
}
