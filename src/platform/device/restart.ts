import { reloadAppAsync } from 'expo';
import { Platform } from 'react-native';

/** Starts the app anew from its entry point, with a fresh store. */
export const restart = (): Promise<void> => reloadAppAsync();

/** A browser gets the app back only from a site that answers. */
export const canRestart = async (): Promise<boolean> =>
  Platform.OS !== 'web' ||
  fetch(window.location.href, { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );
