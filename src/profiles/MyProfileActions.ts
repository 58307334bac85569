/*
 * Loads the signed-in user's own profile into the profile slice, then fills the edit form from the
 * same reply.
 */
import { ApiService } from '@/services/api';
import { fillProfileForm } from '@/session/profileForm';
import { AppConstants } from '@/state/constants';
import type { ProfileRecord } from '@/state/records/profiles';
import { request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { editProfileSlice, myProfileSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Reads the user's own profile, for the profile's screen and for the form that changes it. */
export const getUserDetail = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Read before the request starts, since it decides which of the two loading flags the request
  // uses.
  const isPulled = myProfileSlice.read(getState())[AppConstants.MY_PROFILE_PULL_TO_REFRESH];
  const reply = await dispatch(
    request(myProfileSlice, {
      loading: isPulled
        ? AppConstants.MY_PROFILE_PULL_TO_REFRESH
        : AppConstants.MY_PROFILE_SCREEN_LOADING,
      status: AppConstants.MY_PROFILE_SCREEN_REQUEST_STATUS,
      fills: AppConstants.MY_PROFILE_DATA,
      send: (state) => {
        const { token, userId = '' } = signedIn(state);
        return ApiService.GetUserProfileDetailById<{ user: ProfileRecord }>({
          token,
          userId,
          id: userId,
        });
      },
      success: { success: true },
      write: ({ user = {} }) => ({ [AppConstants.MY_PROFILE_DATA]: user }),
    }),
  );
  // A failed request, or a reply without a user, leaves the form as it was.
  if (!reply?.user) return;
  const countryCode = editProfileSlice.read(getState())[AppConstants.EDIT_PROFILE_COUNTRY_CODE];
  // The reply is spread last, so its country code wins; the one already in the form stays only
  // when the reply has none.
  dispatch(fillProfileForm({ countryCode, ...reply.user }));
};
