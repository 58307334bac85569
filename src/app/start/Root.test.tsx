/*
 * Starts the real App with a stored account and checks where a start leads that was caused by a
 * notice, a link or an accepted call. Each case prepares its cause first, since App asks for it
 * while it comes up. Native parts are mocked, while storage, store and navigation are the app's
 * own code.
 */
import { retry } from 'es-toolkit/function/retry';
import { hide } from 'expo-splash-screen';
import type { ReactNode } from 'react';
import { Linking } from 'react-native';
import { create } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import { getOpeningMessage } from '@/platform/messages/push';
import { navigationRef } from '@/services/navigation';
import { plainRecords, ToviStorage } from '@/services/storage';
import { deviceSlice } from '@/state/slices';
import { store } from '@/state/store';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);
// The two wrappers just pass their children through; the rest of the library stays real.
jest.mock('react-native-gesture-handler', () => {
  const Plain = ({ children }: { children: ReactNode }) => children;
  const library = jest.requireActual<object>('react-native-gesture-handler');
  return { ...library, PanGestureHandler: Plain, GestureHandlerRootView: Plain };
});
jest.mock('./overlays', () => ({ overlays: [] }));
jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: jest.fn(), hide: jest.fn() }));
jest.mock('@/platform/messages/notices', () => ({ watchNoticeTaps: () => () => undefined }));
// By default, no message opened the app. A case that needs one overrides getOpeningMessage for a
// single call.
jest.mock('@/platform/messages/push', () => ({
  requestPushPermission: async () => true,
  getPushToken: async () => null,
  getOpeningMessage: jest.fn(async () => null),
  onMessageOpened: () => () => undefined,
  onPushMessage: () => () => undefined,
  onPushTokenRefresh: () => () => undefined,
}));

/**
 * Tries again every 50 ms, up to 400 times, so for about 20 seconds.
 */
const soon = (check: () => void) => retry(async () => check(), { delay: 50, retries: 400 });

/**
 * App is imported here and not at the top, so that beforeAll can store the account first. The
 * module is evaluated once, and later cases share its store.
 */
async function start() {
  // It reads the stored account as soon as it is loaded.
  const { App } = await import('./App');
  return create(<App />);
}

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  globalThis.fetch = async () => new Response('{}');
  // The token makes loadStoredState count the user as signed in, and the complete profile keeps
  // chooseRoutes from stopping at the profile form.
  const account = { _id: 'meera', userId: 'meera', token: 'sign-in' };
  await ToviStorage.storeToviLoginData({ ...account, role: 'user', isProfileComplete: true });
});

// The two cases use different ids, so a page left over from the first can't satisfy the second.
test.each([
  [
    'notice',
    'dev',
    () => {
      const message = { data: { type: 'user', id: 'dev' } };
      jest.mocked(getOpeningMessage).mockResolvedValueOnce(message);
    },
  ],
  [
    'link',
    'asha',
    () => {
      const link = 'https://tovi.example/users?id=asha';
      jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce(link);
    },
  ],
])('the %s that started the app opens its page', async (_kind, user_id, tap) => {
  tap();
  const app = await start();
  await soon(() => {
    expect(hide).toHaveBeenCalled();
    expect(navigationRef.isReady() && navigationRef.getCurrentRoute()).toMatchObject({
      name: 'OtherUserProfile',
      params: { user_id },
    });
  });
  app.unmount();
});

test('the call whose answer started the app opens', async () => {
  // Half a minute ahead, so the call hasn't run out when the app reads it.
  const expires_in = new Date(Date.now() + 30_000).toISOString();
  const payload = { event: 'calling', room: 'room', token: 'room-key' };
  const call = { expires_in, payload, status: AppConstants.ACCEPT_CALL };
  // Has to be stored before the start, as the app looks for an answered call then.
  await plainRecords.callData.set(JSON.stringify(call));
  const app = await start();
  await soon(() =>
    expect(deviceSlice.read(store.getState())[AppConstants.DEVICE_IS_VIDEO_CALL]).toBe(true),
  );
  app.unmount();
});
