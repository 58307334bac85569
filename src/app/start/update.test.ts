/*
 * Checks offeredUpdate on Android with 3.1.2 as the installed version.
 */
import { Platform } from 'react-native';

import type { ServerSettings } from '@/model/records/settings';

import { offeredUpdate, type Update } from './update';

jest.mock('@/platform/device/appVersion', () => ({ appVersion: '3.1.2' }));

/**
 * The installed 3.1.2 counts as 312, so 3.1.5 is 3 ahead and offered, 3.1.4 is only 2 ahead, and
 * 3.10.0 counts as 3100. An empty version counts as 0.
 */
const cases: [androidVersion: string, isHardUpdate: string, Update | undefined][] = [
  ['3.1.5', 'false', 'optional'],
  ['3.1.4', 'false', undefined],
  ['3.10.0', 'false', 'optional'],
  ['3.1.3', 'true', 'forced'],
  ['3.1.2', 'true', undefined],
  ['3.0.9', 'true', undefined],
  ['3.1.9', 'yes', undefined],
  ['', 'true', undefined],
];

it.each(cases)('version %j in the store, forced: %s', (androidVersion, isHardUpdate, update) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const settings = { androidVersion, iosVersion: '1.0.0', isHardUpdate } as ServerSettings;
  expect(offeredUpdate(settings)).toBe(update);
});
