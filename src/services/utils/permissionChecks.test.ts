/*
 * Runs the permission checks through Utils against a simulated system. A check reads mockStates,
 * and a request takes the next of mockAnswers and writes it back there, so that the loop in the
 * checks sees the new state. The alerts and the requests are recorded, and the tests compare them
 * with what a person should have seen. States are set anew by the tests that read them.
 */
import { Platform, TurboModuleRegistry } from 'react-native';
import * as permissions from 'react-native-permissions';

import { showAlert } from '@/platform/dialogs/alerts';
import { isXiaomi } from '@/platform/device/maker';
import type { PermissionName, PermissionState } from '@/platform/permissions/permissions';
import { storage } from '@/platform/storage/storage';

import { Utils } from '.';

type States = Partial<Record<PermissionName, PermissionState>>;

/** What each permission is, and what the person answers when asked. */
let mockStates: States;
let mockAnswers: Partial<Record<PermissionName, PermissionState[]>>;
/**
 * Jest lifts the mock calls above the imports and lets their factories use outer variables only
 * when the names begin with "mock".
 */
const mockAsked = jest.fn<void, [PermissionName]>();

jest.mock('@/platform/dialogs/alerts', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/device/maker', () => ({ isXiaomi: jest.fn() }));
jest.mock('@/platform/permissions/permissions', () => ({
  checkPermission: async (name: PermissionName) => mockStates[name],
  requestPermission: async (name: PermissionName) => {
    mockAsked(name);
    // Without a prepared answer the person grants, which also ends the asking loop.
    mockStates[name] = mockAnswers[name]?.shift() ?? 'granted';
  },
  openSettings: jest.fn(async () => undefined),
}));

jest.mock('react-native-permissions', () => ({
  canUseFullScreenIntent: jest.fn(),
  openSettings: jest.fn(async () => undefined),
}));

/**
 * What each alert was given, oldest first, so index 0 is the first hint shown.
 */
const alerts = () => jest.mocked(showAlert).mock.calls.map(([alert]) => alert);

beforeEach(async () => {
  jest.clearAllMocks();
  // Puts back the platform and the native module lookup that some tests replace.
  jest.restoreAllMocks();
  jest.mocked(isXiaomi).mockReturnValue(false);
  mockAnswers = {};
  await storage.removeItem('overlay_settings_opened');
});

const CAMERA = 'Camera permission is required to access the video call feature.';
const MICROPHONE = 'Microphone permission is required to access the video call feature.';
const STORAGE = 'Storage permission is required to access the video upload feature.';
const LOCATION = 'Location Permission is required!';

// The columns are the check, the states before it, its result, the permissions requested in order
// and the warnings. A missing camera passes but a missing microphone doesn't. A blocked camera
// ends the check before the microphone is asked for. Android's storage check gives false although
// the person grants, because it asks once and returns the state from before the answer; the iOS
// one looks again and gives true.
test.each<[keyof typeof Utils, States, boolean, PermissionName[], string[]]>([
  ['checkPermissionsForIOS', { camera: 'granted', microphone: 'granted' }, true, [], []],
  ['checkPermissionsForIOS', { camera: 'unavailable', microphone: 'granted' }, true, [], []],
  ['checkPermissionsForIOS', { camera: 'blocked', microphone: 'denied' }, false, [], [CAMERA]],
  ['checkPermissionsForIOS', { camera: 'granted', microphone: 'blocked' }, false, [], [MICROPHONE]],
  ['checkPermissionsForIOS', { camera: 'granted', microphone: 'unavailable' }, false, [], []],
  [
    'checkPermissionsForAndroid',
    { camera: 'denied', microphone: 'denied' },
    true,
    ['camera', 'microphone'],
    [],
  ],
  ['checkPermissionsForAndroidStoragePermission', { photos: 'denied' }, false, ['photos'], []],
  ['checkPermissionsForAndroidStoragePermission', { photos: 'blocked' }, false, [], [STORAGE]],
  ['checkPermissionsForIOSStoragePermission', { photos: 'denied' }, true, ['photos'], []],
  ['checkPermissionsForIOSStoragePermission', { photos: 'limited' }, false, [], []],
  ['checkLocationPermissionsForAndroid', { location: 'denied' }, false, ['location'], []],
  ['checkLocationPermissionsForIOS', { location: 'blocked' }, false, [], []],
  ['checkLocationPermissionsForIOSRepeatative', { location: 'denied' }, true, ['location'], []],
  ['checkLocationPermissionsForAndroidRepeatative', { location: 'blocked' }, false, [], [LOCATION]],
])('%s with %j: %s', async (name, states, result, asked, messages) => {
  // A copy, because a request writes its answer into this object and would change the table's row.
  mockStates = { ...states };
  // Called without arguments, so the storage checks warn with their default text.
  expect(await (Utils[name] as () => Promise<boolean>)()).toBe(result);
  expect(mockAsked.mock.calls.flat()).toEqual(asked);
  expect(alerts().map(({ message }) => message)).toEqual(messages);
});

// The first request leaves the camera denied and the second makes it blocked, which ends the loop
// with one warning. The microphone is never reached.
test('a person is asked again until the system takes the refusal for final', async () => {
  mockStates = { camera: 'denied' };
  mockAnswers = { camera: ['denied', 'blocked'] };
  expect(await Utils.checkPermissionsForAndroid()).toBe(false);
  expect(mockAsked).toHaveBeenCalledTimes(2);
  expect(alerts()).toMatchObject([{ message: CAMERA, buttons: [{ text: 'Open Settings' }] }]);
});

// Reading any state gives a rejected promise, which the check must turn into false instead of
// passing it on.
test('a check that fails allows nothing', async () => {
  mockStates = new Proxy({}, { get: () => Promise.reject(new Error('No such service')) });
  expect(await Utils.checkPermissionsForIOS()).toBe(false);
});

// Off Android the result is undefined, not false: the question wasn't put at all.
test('only Android is asked for notices', async () => {
  mockStates = { notifications: 'blocked' };
  expect(await Utils.requestNotificationPermissionForAndroid()).toBeUndefined();
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(await Utils.requestNotificationPermissionForAndroid()).toBe(false);
  expect(alerts()).toMatchObject([
    { message: 'Notification Permission is required for video call feature.' },
  ]);
});

// The check gives true both times, because the hint is no condition for going on.
test('the hint for calls over other apps shows until they are allowed', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({});
  jest.mocked(permissions.canUseFullScreenIntent).mockResolvedValueOnce(false);
  expect(await Utils.checkPermissionsForAndroidOverlay()).toBe(true);
  alerts()[0]?.buttons?.[0]?.onPress?.();
  // The button doesn't hand back the promise of opening the settings, so the test lets pending
  // work finish first.
  await new Promise(setImmediate);
  expect(permissions.openSettings).toHaveBeenCalledWith('fullscreen');

  jest.mocked(permissions.canUseFullScreenIntent).mockResolvedValueOnce(true);
  expect(await Utils.checkPermissionsForAndroidOverlay()).toBe(true);
  // The list covers both checks, so a single title shows that the second one added no hint.
  expect(alerts().map(({ title }) => title)).toEqual(['Other Permission']);
});

// Seeing the hint doesn't silence it: two checks give two alerts. Only after the button is pressed
// does the third check leave the count at two.
test('on a make of phone that tells nothing, one visit to its settings is enough', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(isXiaomi).mockReturnValue(true);
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({});
  await Utils.checkPermissionsForAndroidOverlay();
  await Utils.checkPermissionsForAndroidOverlay();
  expect(showAlert).toHaveBeenCalledTimes(2);
  alerts()[0]?.buttons?.[0]?.onPress?.();
  await Utils.checkPermissionsForAndroidOverlay();
  expect(showAlert).toHaveBeenCalledTimes(2);
});

// On other makes the check returns before it stores its mark, so that call doesn't use up the one
// showing.
test('the hint for calls over the lock screen shows once, and on one make of phone', async () => {
  await Utils.checkPermissionsForAndroidLockPopup();
  expect(showAlert).not.toHaveBeenCalled();

  jest.mocked(isXiaomi).mockReturnValue(true);
  await Utils.checkPermissionsForAndroidLockPopup();
  await Utils.checkPermissionsForAndroidLockPopup();
  expect(alerts()).toMatchObject([
    { title: 'Other Permissions', buttons: [{ text: 'Open Settings' }, { text: 'Continue' }] },
  ]);
});
