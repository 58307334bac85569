/*
 * Runs `callCreateProfile` on a real store with a mocked server call, and checks the account that
 * is left in the store for each role.
 */
import { AppConstants } from '@/model/constants';
import type { UserRole } from '@/model/records/accounts';
import { ApiService } from '@/services/api';
import { signedIn } from '@/state/signedIn';
import { updateUserUIConstraints } from '@/state/slices';
import { createToviStore } from '@/state/store';

import { callCreateProfile } from './EditProfileActions';

jest.mock('@/services/api', () => ({ ApiService: { UpdateProfileEdit: jest.fn() } }));

test.each<[UserRole, boolean]>([
  ['user', true],
  ['influencer', true],
  ['semivendor', false],
])('a saved profile of a %s completes the account: %s', async (role, isComplete) => {
  const store = createToviStore();
  const user = { userId: 'ravi', role, isProfileComplete: false };
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { ...user, token: 'T' } }));
  // The reply says false for each role, so a true can only come from the action. It carries no
  // token either: the expected 'T' shows that the stored one is kept.
  jest.mocked(ApiService.UpdateProfileEdit).mockResolvedValueOnce({ success: true, user });
  await store.dispatch(callCreateProfile());
  expect(signedIn(store.getState())).toEqual({
    ...user,
    token: 'T',
    isProfileComplete: isComplete,
  });
});
