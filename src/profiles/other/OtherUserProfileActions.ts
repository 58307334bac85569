/*
 * Holds the requests behind another person's page: profile, videos and saved events, each filling
 * its own key of one slice. The page passes callbacks to learn how a request ended, while loading
 * flags and statuses go to the store. The profile request is shared by the page's own load and by
 * a quieter reload after a follow. The last thunk asks about the signed-in account instead and
 * writes its answer to the device slice.
 */
import { AppConstants } from '@/model/constants';
import { ApiService, type ReplyOf } from '@/services/api';
import { isGranted, request, type Outcome, type RequestOptions } from '@/state/requests';
import {
  deviceSlice,
  otherUserProfileSlice,
  updateDeviceUIConstraints,
  type OtherUserProfileState,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

/**
 * Gets the outcome alone. The callback of a PersonRequest also gets the reply, from which the page
 * takes the `_id` for the events.
 */
type Callback = (outcome: Outcome) => void;
type PersonRequest = RequestOptions<OtherUserProfileState, ReplyOf<'GetUserProfileDetail'>>;

/**
 * The options are left out by `refreshFollowers`, so that its reload sets no loading flag and no
 * status on the page.
 */
const personRequest = (
  userId: string,
  options?: Pick<PersonRequest, 'loading' | 'status' | 'callback'>,
) =>
  request(otherUserProfileSlice, {
    ...options,
    fills: AppConstants.OTHER_USER_PROFILE_DATA,
    // `userId` is the person asked about and `id` the account that asks. Guests use the endpoint
    // that takes no asking account.
    send: ({ token, userId: id = '' }, state) =>
      deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED]
        ? ApiService.GetUserProfileDetail({ token, userId })
        : ApiService.GetUserProfileDetailById({ token, userId, id }),
    success: { success: true },
    // A reply without a user stores an empty record, so readers can take its fields without a
    // check.
    write: ({ user = {} }) => ({ [AppConstants.OTHER_USER_PROFILE_DATA]: user }),
  });

/** Reads the profile of the account with this public id. */
export const getOtherUserDetail = (userId: string, callback?: PersonRequest['callback']) =>
  personRequest(userId, {
    loading: AppConstants.OTHER_USER_PROFILE_REQUEST_LOADING,
    status: AppConstants.OTHER_USER_PROFILE_REQUEST_STATUS,
    callback,
  });

/** The account's page, if the user is on it, shows its new number of followers. */
export const refreshFollowers =
  (userId: string): AppThunk =>
  (dispatch, getState) => {
    // The slice holds one person at a time. Reading somebody else here would replace the person
    // whose page is shown.
    const shown = otherUserProfileSlice.read(getState())[AppConstants.OTHER_USER_PROFILE_DATA];
    if (shown.userId === userId) void dispatch(personRequest(userId));
  };

export const getOtherUserVideos = (userId: string, callback?: Callback) =>
  request(otherUserProfileSlice, {
    loading: AppConstants.OTHER_USER_VIDEOS_REQUEST_LOADING,
    status: AppConstants.OTHER_USER_VIDEOS_REQUEST_STATUS,
    fills: AppConstants.OTHER_USER_PROFILE_VIDEOS,
    // Asks for page 0 and no other.
    send: ({ token }) => ApiService.GetUserProfileVideos({ token, userId, page_number: 0 }),
    success: { success: true },
    write: ({ videos = [] }) => ({ [AppConstants.OTHER_USER_PROFILE_VIDEOS]: videos }),
    callback,
  });

/** Reads the events that an account saved, by its `_id`. */
export const getUpcomingEventVideos = (_id: string, callback?: Callback) =>
  request(otherUserProfileSlice, {
    loading: AppConstants.OTHER_USER_SAVED_EVENTS_REQUEST_LOADING,
    status: AppConstants.OTHER_USER_SAVED_EVENTS_REQUEST_STATUS,
    fills: AppConstants.OTHER_USER_PROFILE_UPCOMING_VIDEOS,
    // The endpoint calls its parameter `userId`, but here it must be the `_id` and not the public
    // id.
    send: ({ token }) => ApiService.getupcomingeventvideos({ token, userId: _id }),
    success: isGranted,
    write: ({ data = [] }) => ({ [AppConstants.OTHER_USER_PROFILE_UPCOMING_VIDEOS]: data }),
    callback,
  });

/** Asks whether the signed-in account may create live events. */
export const getBlockCreateEvent = (): AppThunk<Promise<void>> => async (dispatch) => {
  // The mark has three values: pending while the question is open, then true or false.
  const mark = (isBlocked: boolean | typeof AppConstants.PENDING) =>
    dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_CREATE_EVENT_BLOCK]: isBlocked }));
  // Set before the request, so that an answer from an earlier run isn't taken for the new one.
  mark(AppConstants.PENDING);
  const reply = await dispatch(
    request(otherUserProfileSlice, {
      // Asks about the signed-in account's own id. No `write` is given, so the reply doesn't
      // replace the person held in this slice.
      send: ({ token, userId = '' }) => ApiService.GetUserProfileDetail({ token, userId }),
      success: { success: true },
    }),
  );
  // Without a reply, or without the field in it, the mark becomes false and doesn't stay pending.
  mark(reply?.user?.blockCreateEvent ?? false);
};
