/*
 * Checks, with the library mocked, that Android's code watcher removes its subscription whether it
 * is stopped before or after listening has begun.
 */
import { TurboModuleRegistry } from 'react-native';
import { startOtpListener } from 'react-native-otp-verify';

import { watchCodeMessages } from './smsCode';

jest.mock('react-native-otp-verify', () => ({ startOtpListener: jest.fn() }));

const settle = () => new Promise((resolve) => setTimeout(resolve));

it('leaves nobody listening, even when it ends before it has begun', async () => {
  // Any object passes for the native module; with null the watcher would end before loading the
  // library.
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({});
  const remove = jest.fn();
  jest.mocked(startOtpListener).mockResolvedValue({ remove } as never);

  // Stopped in the same breath, while there is no subscription yet, so the removal has to come
  // once startOtpListener resolves.
  watchCodeMessages(jest.fn())();
  await settle();
  expect(remove).toHaveBeenCalledTimes(1);

  const listener = jest.fn();
  const stop = watchCodeMessages(listener);
  await settle();
  expect(startOtpListener).toHaveBeenLastCalledWith(listener);
  // Still the one removal from the first watcher: the second is listening.
  expect(remove).toHaveBeenCalledTimes(1);
  stop();
  expect(remove).toHaveBeenCalledTimes(2);
});
