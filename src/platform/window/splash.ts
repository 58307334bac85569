import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the picture that a phone shows at the app's start until it is closed. */
export const keepSplash = (): void => void preventAutoHideAsync();

export const closeSplash = (): void => hide();
