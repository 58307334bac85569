/*
 * Asks the server to remind the person of one event, files the outcome in the event slice and logs
 * the reminder to analytics.
 */
import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { ApiService, type ServerReply } from '@/services/api';
import { request, type Outcome } from '@/state/requests';
import { eventSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Asks for a notice when the event begins. The event's own page has a status of its own. */
export const createNotification =
  (
    eventId: string,
    callback?: (outcome: Outcome, reply: ServerReply) => void,
    isEventPage = false,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Riri watches EVENT_REQUEST_STATUS and EventSinglePage the other field, so a failure raises
    // its alert on the page that asked.
    const reply = await dispatch(
      request(eventSlice, {
        status: isEventPage
          ? AppConstants.EVENT_SINGLE_SCREEN_REQUEST_STATUS
          : AppConstants.EVENT_REQUEST_STATUS,
        send: ({ token }) => ApiService.createNotificationApi({ token, eventId }),
        success: { message: 'You will get notification.' },
        announce: AppConstants.SUCCESS,
        callback,
      }),
    );
    // Reached after the request has settled; without a reply nothing is logged.
    if (reply) dispatch(firebaseAnalyticsAction('Zavu_upcoming_event_description_notify'));
  };
