/*
 * Loads the user's profile, videos and saved events into the own-profile slice, and empties those
 * three fields again. Each reader describes its call to `request`: the flags, the field it fills,
 * the sending and what to write. Reading the profile goes one step further and passes the reply on
 * to the edit form.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { refreshProfileForm } from '@/session/signIn/fillProfileForm';
import { dropReplies, isGranted, request } from '@/state/requests';
import { editProfileSlice, myProfileSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Reads the user's own profile, for the profile's screen and for the form that changes it. */
export const getUserDetail = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // After a pull the request names the pull flag, not the screen's loading flag, which would put a
  // spinner in place of the card. So the page has to set the pull flag before it dispatches this.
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
      // A reply without a user writes an empty object, which the page takes for "nothing loaded
      // yet".
      write: ({ user = {} }) => ({ [AppConstants.MY_PROFILE_DATA]: user }),
    }),
  );
  // With no reply, or none with a user, the form keeps what it has.
  if (!reply?.user) return;
  // The form's country code comes first in the spread, so it stays only if the reply has no such
  // key.
  const countryCode = editProfileSlice.read(getState())[AppConstants.EDIT_PROFILE_COUNTRY_CODE];
  dispatch(refreshProfileForm({ countryCode, ...reply.user }));
};

/** The user's own videos. */
export const getProfileVideos = () =>
  request(myProfileSlice, {
    loading: AppConstants.MY_PROFILE_VIDEOS_LOADING,
    status: AppConstants.MY_PROFILE_VIDEOS_REQUEST_STATUS,
    fills: AppConstants.MY_PROFILE_VIDEOS,
    send: ({ token, userId = '' }) =>
      ApiService.GetUserProfileVideos({ token, userId, page_number: 0 }),
    success: { success: true },
    write: ({ videos = [] }) => ({ [AppConstants.MY_PROFILE_VIDEOS]: videos }),
  });

/** The events that the user saved. */
export const getUpcomingEventVideos = () =>
  request(myProfileSlice, {
    loading: AppConstants.MY_PROFILE_EVENTS_LOADING,
    status: AppConstants.MY_PROFILE_EVENTS_REQUEST_STATUS,
    fills: AppConstants.MY_PROFILE_UPCOMING_VIDEOS,
    // This call identifies the user by `_id`; the two readers above send `userId`.
    send: ({ token, _id: userId = '' }) => ApiService.getupcomingeventvideos({ token, userId }),
    success: isGranted,
    write: ({ data = [] }) => ({ [AppConstants.MY_PROFILE_UPCOMING_VIDEOS]: data }),
  });

/** Leaves nothing of the profile behind for the next visit. */
export const clearProfile = (): AppThunk => (dispatch) => {
  // Each field goes back to the empty value of its own kind: an object here, lists below.
  dispatch(dropReplies(myProfileSlice, AppConstants.MY_PROFILE_DATA, {}));
  dispatch(dropReplies(myProfileSlice, AppConstants.MY_PROFILE_VIDEOS, []));
  dispatch(dropReplies(myProfileSlice, AppConstants.MY_PROFILE_UPCOMING_VIDEOS, []));
};
