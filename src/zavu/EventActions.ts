import { pick } from 'es-toolkit/object/pick';
import { isEqual } from 'es-toolkit/predicate/isEqual';

import { AppConstants } from '@/model/constants';
import type { EventCounters, ZavuEvent } from '@/model/records/events';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { deviceSlice, eventSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { getUpcomingEvents, getZavuEvents } from './eventLists';

/** The filtered search, which finds all events that are live, or all others. */
const findEvents = (
  isZavu: boolean,
  list: typeof AppConstants.EVENT_DATA | typeof AppConstants.EVENT_UPCOMING_DATA,
) =>
  request(eventSlice, {
    loading: AppConstants.EVENT_REQUEST_LOADING,
    status: AppConstants.EVENT_REQUEST_STATUS,
    fills: list,
    send({ token, userId = '' }, state) {
      const isGuest = deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED];
      const search = isGuest ? ApiService.GetEventList : ApiService.GetEventListById;
      return search({ token, userId, filter: { isZavu } });
    },
    success: { success: true },
    write: ({ events = [] }) => ({ [list]: events }),
  });

export const getEventData = () => findEvents(true, AppConstants.EVENT_DATA);
export const getUpcomingEventData = () => findEvents(false, AppConstants.EVENT_UPCOMING_DATA);

/** Resolves with the event that the event's own page asks for. */
export const getSingleEventDetail =
  (eventId: string): AppThunk<Promise<ZavuEvent | undefined>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request(eventSlice, {
        loading: AppConstants.EVENT_SINGLE_SCREEN_REQUEST_LOADING,
        status: AppConstants.EVENT_SINGLE_SCREEN_REQUEST_STATUS,
        send: ({ token }) => ApiService.GetSingleEvent({ token }, eventId),
        success: ({ success, events }) => Boolean(success) && events?.[0]?._id === eventId,
        fallback: 'This event could not be found.',
        write: ({ events = [] }) => ({ [AppConstants.EVENT_SINGLE_SCREEN_DATA]: events[0] }),
      }),
    );
    return reply?.events?.[0];
  };

/** What the event slice holds of the counters of the event being watched. */
export const countersOf = (event: EventCounters) => ({
  [AppConstants.EVENT_LIKE_COUNT]: event.heartCount ?? 0,
  [AppConstants.EVENT_FLOWER_COUNT]: event.flowerCount ?? 0,
  [AppConstants.EVENT_CAKE_COUNT]: event.cakeCount ?? 0,
  [AppConstants.EVENT_CRACKER_COUNT]: event.crakersCount ?? 0,
  [AppConstants.EVENT_WOW_COUNT]: event.likeCounts ?? 0,
  [AppConstants.EVENT_VIEWER_COUNT]: event.viewsCounts ?? 0,
});

const counters = Object.keys(countersOf({})) as (keyof ReturnType<typeof countersOf>)[];

/** Reads the counters of the event being watched, and what this viewer has done to it. */
export function getEventById(eventId: string) {
  let before: object;
  return request(eventSlice, {
    fills: AppConstants.EVENT_VIEWER_COUNT,
    send({ token }, state) {
      before = pick(eventSlice.read(state), counters);
      return ApiService.getUserEventByIdApi({ token, eventId });
    },
    success: { success: true },
    write: ({ event = {} }, fields) => ({
      // Those that were pushed meanwhile are newer.
      ...(isEqual(pick(fields, counters), before) && countersOf(event)),
      // A wow or a report can be on its way still.
      [AppConstants.EVENT_LIKED]: event.liked || fields[AppConstants.EVENT_LIKED],
      [AppConstants.EVENT_FLAGED]: event.flaged || fields[AppConstants.EVENT_FLAGED],
    }),
  });
}

/** Counts a viewer in or out. */
export const updateViews = (eventId: string, action: 'add' | 'sub') =>
  request(eventSlice, {
    send: ({ token, userId = '' }) =>
      ApiService.UpdateViewCounts({ token, type: 'view', userId, eventId, action }),
    success: { success: true },
  });

/** Ends a recorded event that has played out, for everybody. */
export const stopZavuStatus =
  (eventId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request(eventSlice, {
        send: ({ token, userId = '' }) =>
          ApiService.EditEvent({ token, userId, eventId, isZavu: false }),
        success: { success: true },
      }),
    );
    if (!reply) return;
    void dispatch(getZavuEvents());
    void dispatch(getUpcomingEvents());
  };
