/*
 * Builds the push functions on Firebase messaging, which is loaded when one of them is first used
 * rather than when the app starts. Each function waits for loadService before it touches Firebase.
 * Where the native module is absent, those that return a promise reject, while the listening ones
 * and the background handler swallow the failure and stay silent.
 */
import { TurboModuleRegistry } from 'react-native';

import { createdOnce } from '../createdOnce';
import type { PushMessage, PushService } from './push.types';

const loadService = createdOnce(async () => {
  if (!TurboModuleRegistry.get('NativeRNFBTurboMessaging')) {
    throw new Error('This build has no push service');
  }
  // Loaded only here, since loading it fails in a build without it.
  const firebase = await import('@react-native-firebase/messaging');
  return { firebase, messaging: firebase.getMessaging() };
});

type Service = Awaited<ReturnType<typeof loadService>>;

/** Without the service there is nothing to hear. */
function subscribe(start: (service: Service) => () => void): () => void {
  // Loading takes a while, so the caller may stop before there is anything to stop. The flag then
  // keeps the listener from being added at all; once it has been added, stop removes it.
  let isStopped = false;
  let stop: (() => void) | undefined;
  loadService().then(
    (service) => {
      if (!isStopped) stop = start(service);
    },
    () => undefined,
  );
  return () => {
    isStopped = true;
    stop?.();
  };
}

export const firebasePush: PushService = {
  async getPushToken() {
    const { firebase, messaging } = await loadService();
    // An empty token becomes null, so callers have one value to test for.
    return (await firebase.getToken(messaging)) || null;
  },

  async deletePushToken() {
    const { firebase, messaging } = await loadService();
    await firebase.deleteToken(messaging);
  },

  onPushTokenRefresh: (listener) =>
    subscribe(({ firebase, messaging }) => firebase.onTokenRefresh(messaging, listener)),

  onPushMessage: (listener) =>
    subscribe(({ firebase, messaging }) =>
      firebase.onMessage(messaging, (message) => listener(message as PushMessage)),
    ),

  setBackgroundHandler(handler) {
    // Returns at once and registers the handler when loading is done. The handler's promise is
    // passed back to Firebase, so it must last as long as the work does.
    loadService().then(
      ({ firebase, messaging }) =>
        firebase.setBackgroundMessageHandler(messaging, (message) =>
          handler(message as PushMessage),
        ),
      () => undefined,
    );
  },

  async getOpeningMessage() {
    const { firebase, messaging } = await loadService();
    // Null when the app was not opened from a notice.
    return (await firebase.getInitialNotification(messaging)) as PushMessage | null;
  },

  onMessageOpened: (listener) =>
    subscribe(({ firebase, messaging }) =>
      firebase.onNotificationOpenedApp(messaging, (message) => listener(message as PushMessage)),
    ),
};
