/*
 * Takes one camera permission through check, request and settings, with the library mocked to call
 * it "denied" when checked and "blocked" when requested.
 */
import { TurboModuleRegistry } from 'react-native';
import * as system from 'react-native-permissions';

import { checkPermission, openSettings, requestPermission } from './permissions';

jest.mock('react-native-permissions', () => ({
  checkMultiple: jest.fn(),
  requestMultiple: jest.fn(),
}));

// Any truthy module will do: without one, every answer would be "unavailable".
jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({});

it('keeps telling that a permission is refused for good, which Android says only once', async () => {
  jest
    .mocked(system.checkMultiple)
    .mockResolvedValue({ 'ios.permission.CAMERA': 'denied' } as never);
  jest
    .mocked(system.requestMultiple)
    .mockResolvedValue({ 'ios.permission.CAMERA': 'blocked' } as never);

  expect(await checkPermission('camera')).toBe('denied');
  expect(await requestPermission('camera')).toBe('blocked');
  expect(await checkPermission('camera')).toBe('blocked');
  await openSettings();
  // Opening the settings forgets the remembered refusal, so the library's own answer shows again.
  expect(await checkPermission('camera')).toBe('denied');
});
