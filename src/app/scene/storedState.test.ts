/*
 * Checks that skipping the sign-in is remembered in the store and on the device, and that a
 * guest's later events aren't logged.
 */
import { skipLogin } from '@/accounts/signIn/skipLogin';
import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { recordTelemetry } from '@/platform/telemetry/telemetry.testing';
import { deviceSlice } from '@/state/slices';
import { createToviStore } from '@/state/store';

import { loadStoredState } from './storedState';

it('opens the app to a guest, at the next start too, and records nothing of him', async () => {
  const calls = recordTelemetry();
  const isGuest = (store: ReturnType<typeof createToviStore>) =>
    deviceSlice.read(store.getState())[AppConstants.DEVICE_IS_LOGIN_SKIPPED];

  const store = createToviStore();
  await store.dispatch(skipLogin());
  // This event must be missing from the calls below, which hold the skip alone.
  store.dispatch(firebaseAnalyticsAction('next_1'));
  expect(isGuest(store)).toBe(true);
  expect(calls).toEqual([['analytics.logEvent', 'skip_login']]);

  // A second store stands for the next start: it can know of the guest only through what
  // loadStoredState reads back.
  const nextStart = createToviStore();
  await nextStart.dispatch(loadStoredState());
  expect(isGuest(nextStart)).toBe(true);
});
