import { requireOptionalNativeModule } from 'expo';

interface LockScreen {
  showApp: (isShown: boolean) => void;
}

/** Lets the app be seen and used on a locked phone, which is right during a call alone. */
export const showAppOnLockScreen = (isShown: boolean): void =>
  requireOptionalNativeModule<LockScreen>('LockScreen')?.showApp(isShown);
