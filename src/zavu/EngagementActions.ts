import { differenceBy } from 'es-toolkit/array/differenceBy';

import { AppConstants } from '@/model/constants';
import type { EventActivity, ZavuComment } from '@/model/records/events';
import { ApiService } from '@/services/api';
import { says } from '@/services/storedTexts';
import { isGranted, pagedList, request, silence } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { eventSlice, updateEventUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { leadForm } from './leadForm';

/** Leaves a viewer's contact for the host. */
export const SubmitEventLead = (eventId: string, dialCode: string, currentSlotId = '') =>
  request(eventSlice, {
    loading: AppConstants.EVENT_ZAVU_VIEW_CONTACT_US_REQUEST_LOADING,
    status: AppConstants.EVENT_ZAVU_VIEW_CONTACT_US_REQUEST_STATUS,
    once: `lead for ${eventId}`,
    send({ token }, state) {
      const { name, number, message } = leadForm.read(state);
      const phone = (dialCode + number).replace(' ', '');
      return ApiService.EventLead({ token, message, name, phone, eventId, currentSlotId });
    },
    success: { message: 'eventLead created successfully!' },
    // It shows nowhere else.
    write: ({ message }) => ({
      [AppConstants.EVENT_ZAVU_VIEW_CONTACT_US_REQUEST_STATUS]: {
        status: AppConstants.SUCCESS,
        message,
        isOutcome: true,
      },
    }),
  });

interface Activity {
  eventId: string;
  activity: EventActivity;
  action: 'add';
}

/** Sends a gift, a wow or a view. Its counter comes back over the event's channel. */
export const submitZavuActivities = (fields: Activity) =>
  request(eventSlice, {
    send: ({ token, _id: userId = '' }) =>
      ApiService.SubmitZavuEventActivitiesApi({ token, userId, ...fields }),
    success: { httpCode: 200 },
  });

/** Nobody sends a second wow: the button shows it at once, unless the wow gets lost. */
export const sendWow =
  (eventId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const mark = (isLiked: boolean) =>
      dispatch(updateEventUIConstraints({ [AppConstants.EVENT_LIKED]: isLiked }));
    mark(true);
    const reply = await dispatch(
      submitZavuActivities({ eventId, activity: 'likeCounts', action: 'add' }),
    );
    if (!reply) mark(false);
  };

/** Asks whether the viewer follows the host. Without an answer, what was known stays. */
export const eventCheckFollowStatus =
  (otherUserId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!signedIn(getState()).token) {
      const status = { status: AppConstants.ERROR, message: AppConstants.LOGIN_TO_CONTINUE };
      dispatch(updateEventUIConstraints({ [AppConstants.EVENT_LIST_REQUEST_STATUS]: status }));
      return;
    }
    await dispatch(
      request(eventSlice, {
        status: AppConstants.EVENT_LIST_REQUEST_STATUS,
        fills: AppConstants.EVENT_CHECK_USER_FOLLOW,
        send: ({ token, userId = '' }) =>
          ApiService.CheckIsFollowed({ token, userId, otherUserId }),
        success: isGranted,
        write: ({ isFollowd = false }) => ({ [AppConstants.EVENT_CHECK_USER_FOLLOW]: isFollowd }),
      }),
    );
  };

/** Follows an account, or ends that. The viewer's own button is `FollowListBtn`, which shows it. */
export const eventFollowUser = (otherUserId: string) =>
  request(eventSlice, {
    send: ({ token, userId = '' }) => ApiService.FollowUser({ token, userId, follow: otherUserId }),
    success: isGranted,
  });

/** The comments of the event on screen, newest first. Clear them before another event's. */
export const zavuComments = pagedList(eventSlice, {
  rows: AppConstants.EVENT_ZAVU_COMMENT_DATA,
  page: AppConstants.EVENT_ZAVU_PAGE_NUMBER,
  pages: AppConstants.EVENT_ZAVU_TOTAL_PAGE,
  loading: AppConstants.EVENT_ZAVU_COMMENT_REQUEST_LOADING,
  loadingMore: AppConstants.EVENT_ZAVU_COMMENT_FOOTER_LOADING,
  status: AppConstants.EVENT_ZAVU_COMMENT_REQUEST_STATUS,
  isLive: true,
  query: ({ token }, _state, eventId: string) => ({ token, eventId }),
  send: ApiService.ZavuCommentsApi,
  success: { success: true },
  read: ({ data }) => ({ rows: data?.docs, pages: data?.totalPages }),
});

export const getZavuComments = (eventId: string) => zavuComments.load(eventId);

/** Puts a comment that was pushed in front, once. */
export const updateZavuComments =
  (comment: ZavuComment): AppThunk =>
  (dispatch, getState) => {
    const comments = eventSlice.read(getState())[AppConstants.EVENT_ZAVU_COMMENT_DATA];
    if (comments.some(({ _id }) => _id === comment._id)) return;
    dispatch(
      updateEventUIConstraints({ [AppConstants.EVENT_ZAVU_COMMENT_DATA]: [comment, ...comments] }),
    );
  };

/** Sends the comment that is typed. It enters the list when it is pushed to everybody. */
export const postZavuComments =
  (eventId: string): AppThunk<Promise<object | undefined>> =>
  (dispatch, getState) => {
    const { [AppConstants.EVENT_ZAVU_COMMENT]: comment, ...event } = eventSlice.read(getState());
    const earlier = event[AppConstants.EVENT_ZAVU_COMMENT_DATA];
    return dispatch(
      request(eventSlice, {
        loading: AppConstants.EVENT_ZAVU_COMMENT_POST_REQUEST_LOADING,
        status: AppConstants.EVENT_ZAVU_COMMENT_POST_REQUEST_STATUS,
        once: `comment on ${eventId}`,
        send: ({ token, _id: userId = '' }) =>
          ApiService.AddZavuCommentsApi({ token, eventId, userId, comment }),
        creates: {
          record: { comment },
          async find({ token, _id: ownId }) {
            const reply = await ApiService.ZavuCommentsApi({ token, eventId, page: 1 });
            if (!reply.data) return silence(reply);
            const isThere = differenceBy(reply.data.docs ?? [], earlier, ({ _id }) => _id).some(
              (one) => says(one, { comment }, ['comment']) && one.userId?._id === ownId,
            );
            return isThere ? { success: true } : undefined;
          },
        },
        success: { success: true },
        announce: AppConstants.SUCCESS,
      }),
    );
  };

/** Reads the viewer's coins. Without an answer, the last balance stays. */
export const getUsersCoinsBalance = () =>
  request(eventSlice, {
    loading: AppConstants.EVENT_USER_COINS_BALANCE_LOADING,
    fills: AppConstants.EVENT_USER_COINS_BALANCE,
    send: ({ token }) => ApiService.GetUsersCoinsBalance({ token }),
    success: ({ data }) => typeof data === 'number',
    write: ({ data }) => ({ [AppConstants.EVENT_USER_COINS_BALANCE]: Number(data) }),
  });
