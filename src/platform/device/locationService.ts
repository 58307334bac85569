import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';

/** Android's switch for the location, which an app can ask the user to turn on. */
export const ToviCommon = {
  isLocationPermissionEnabled: async (): Promise<'enabled' | 'disabled'> =>
    (await hasServicesEnabledAsync()) ? 'enabled' : 'disabled',

  /** Calls back once the user has answered, whatever the answer is. */
  turnOnLocation: (callback?: () => void): void =>
    void enableNetworkProviderAsync()
      .catch(() => undefined)
      .then(callback),
};
