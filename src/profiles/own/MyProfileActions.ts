import { isEqual } from 'es-toolkit/predicate/isEqual';

import { profileForm } from '@/accounts/profile/profileFields';
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { fillProfileForm } from '@/session/signIn/fillProfileForm';
import { request } from '@/state/requests';
import { myProfileSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Reads the user's own profile, for the profile's screen and for the form that changes it. */
export const getUserDetail = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const form = profileForm.read(getState());
  const isPulled = myProfileSlice.read(getState())[AppConstants.MY_PROFILE_PULL_TO_REFRESH];
  const reply = await dispatch(
    request(myProfileSlice, {
      loading: isPulled
        ? AppConstants.MY_PROFILE_PULL_TO_REFRESH
        : AppConstants.MY_PROFILE_SCREEN_LOADING,
      status: AppConstants.MY_PROFILE_SCREEN_REQUEST_STATUS,
      fills: AppConstants.MY_PROFILE_DATA,
      send: ({ token, userId = '' }) =>
        ApiService.GetUserProfileDetailById({ token, userId, id: userId }),
      success: { success: true },
      write: ({ user = {} }) => ({ [AppConstants.MY_PROFILE_DATA]: user }),
    }),
  );
  // What the user has changed there meanwhile stays.
  if (!reply?.user || !isEqual(profileForm.read(getState()), form)) return;
  dispatch(fillProfileForm({ countryCode: form.countryCode, ...reply.user }));
};
