/*
 * Runs `getUserDetail` three times against a real store with a mocked API, to show that a loaded
 * profile fills the form but leaves an edited field alone. The steps build on each other: the name
 * edited in the second is still expected in the third.
 */
import { profileForm } from '@/accounts/profile/profileFields';
import { AppConstants } from '@/model/constants';
import type { ProfileRecord } from '@/model/records/profiles';
import { ApiService } from '@/services/api';
import { updateUserUIConstraints } from '@/state/slices';
import { createToviStore } from '@/state/store';

import { getUserDetail } from './MyProfileActions';

jest.mock('@/services/api', () => ({ ApiService: { GetUserProfileDetailById: jest.fn() } }));

it('fills the form with the profile, but for what the user has changed there', async () => {
  const store = createToviStore();
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { userId: 'meera' } }));
  const name = () => profileForm.read(store.getState()).name;
  // Each answer serves a single call, so every load needs its own beforehand.
  const answer = (user: ProfileRecord) =>
    jest.mocked(ApiService.GetUserProfileDetailById).mockResolvedValueOnce({ success: true, user });

  answer({ name: 'Meera Talvadi' });
  await store.dispatch(getUserDetail());
  expect(name()).toBe('Meera Talvadi');

  answer({ name: 'Meera Talvadi' });
  // Not awaited yet: the edit has to fall between the request and its reply.
  const late = store.dispatch(getUserDetail());
  store.dispatch(profileForm.write({ name: 'Meera T' }));
  await late;
  expect(name()).toBe('Meera T');

  // The untouched gender is taken over, while the older edit of the name survives a load that
  // began after it.
  answer({ name: 'Meera Talvadi', gender: 'female' });
  await store.dispatch(getUserDetail());
  expect(profileForm.read(store.getState())).toMatchObject({ name: 'Meera T', gender: 'female' });
});
