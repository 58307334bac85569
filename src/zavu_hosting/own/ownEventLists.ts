/*
 * Defines the two lists behind the account's own events, both asked from one endpoint and told
 * apart by eventType. They share a slice but keep rows, pages and flags under separate keys, so
 * one can load without disturbing the other.
 */
import { omit } from 'es-toolkit/object/omit';

import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { pagedList } from '@/state/requests';
import { myEventsSlice } from '@/state/slices';

/** The signed-in account's events that are still to come. All of them are one page. */
export const upcomingMyEvents = pagedList(myEventsSlice, {
  rows: AppConstants.MY_EVENTS_UPCOMING_DATA,
  page: AppConstants.MY_EVENTS_UPCOMING_PAGE,
  pages: AppConstants.MY_EVENTS_UPCOMING_TOTAL_PAGE,
  loading: AppConstants.MY_EVENTS_UPCOMING_REQUEST_LOADING,
  refreshing: AppConstants.MY_EVENTS_UPCOMING_FOOTER_LOADING,
  status: AppConstants.MY_EVENTS_UPCOMING_REQUEST_STATUS,
  // Up to 100 events are asked for in a single request.
  query: ({ token }) => ({ token, eventType: 'upcoming' as const, limit: 100 }),
  // The request carries a page number, which is dropped because this list isn't fetched by pages.
  send: (request) => ApiService.GetEventByUserIdAPI(omit(request, ['page'])),
  success: { success: true },
  // A fixed total of 1 tells the list that no further page follows.
  read: ({ eventList }) => ({ rows: eventList?.docs, pages: 1 }),
});
export const listUpcomingMyEvents = upcomingMyEvents.load;

/** Those that have been held, or whose time has passed. */
export const overMyEvents = pagedList(myEventsSlice, {
  rows: AppConstants.MY_EVENTS_OVER_DATA,
  page: AppConstants.MY_EVENTS_OVER_PAGE,
  pages: AppConstants.MY_EVENTS_OVER_TOTAL_PAGE,
  loading: AppConstants.MY_EVENTS_OVER_REQUEST_LOADING,
  loadingMore: AppConstants.MY_EVENTS_OVER_FOOTER_LOADING,
  refreshing: AppConstants.MY_EVENTS_OVER_PULL_REFRESH_LOADING,
  status: AppConstants.MY_EVENTS_OVER_REQUEST_STATUS,
  // Ten at a time, with the total taken from the answer: 23 past events make three pages, the last
  // with three rows.
  query: ({ token }) => ({ token, eventType: 'past' as const, limit: 10 }),
  send: ApiService.GetEventByUserIdAPI,
  success: { success: true },
  read: ({ eventList }) => ({ rows: eventList?.docs, pages: eventList?.totalPages }),
});
export const listOverMyEvents = overMyEvents.load;
