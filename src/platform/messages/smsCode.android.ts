import { TurboModuleRegistry, type EmitterSubscription } from 'react-native';

import type { watchCodeMessages as absent } from './smsCode';

export const watchCodeMessages: typeof absent = (listener) => {
  let isOver = false;
  let subscription: EmitterSubscription | undefined;

  const start = async () => {
    if (!TurboModuleRegistry.get('OtpVerify')) return;
    // Loaded only here, since loading it fails in a build without it.
    const { startOtpListener } = await import('react-native-otp-verify');
    subscription = await startOtpListener(listener);
    if (isOver) subscription.remove();
  };

  // Without Google's services the code is typed.
  start().catch(() => undefined);
  return () => {
    isOver = true;
    subscription?.remove();
  };
};
