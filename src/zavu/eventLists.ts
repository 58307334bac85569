/*
 * Defines the lists of live and of upcoming events, whose rows and loading flags are kept in the
 * socket slice. Both use the same query, test of success and reading of the reply, and differ in
 * their endpoint and fields. The two functions at the end choose between loading and refreshing,
 * which have separate flags.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { ApiService, type ReplyOf } from '@/services/api';
import { pagedList } from '@/state/requests';
import { socketSlice } from '@/state/slices';

/** Both lists come whole: the first page is the last. */
const shared = {
  status: AppConstants.EVENT_LIST_REQUEST_STATUS,
  // An account without `userId` sends an empty string instead of leaving the parameter out.
  query: ({ token, userId = '' }: LoginRecord) => ({ token, userId }),
  success: { httpCode: 200 },
  read: ({ responseBody }: ReplyOf<'GetZavuEventsByIdV2Api'>) => ({
    rows: responseBody?.data,
    pages: 1,
  }),
};

/** The events that are live. */
export const zavuEvents = pagedList(socketSlice, {
  ...shared,
  rows: AppConstants.SOCKET_ZAVU_EVENTS,
  page: AppConstants.SOCKET_ZAVU_PAGE_NUMBER,
  pages: AppConstants.SOCKET_ZAVU_PAGE_NUMBER,
  loading: AppConstants.EVENT_LIST_ZAVU_REQUEST_LOADING,
  refreshing: AppConstants.EVENT_LIST_REFRESH_ZAVU_REQUEST_LOADING,
  send: ApiService.GetZavuEventsByIdV2Api,
});

/**
 * The status field comes from `shared`, so both lists report into the same one; only rows, page
 * and loading flags are separate.
 */
export const upcomingEvents = pagedList(socketSlice, {
  ...shared,
  rows: AppConstants.SOCKET_UPCOMING_EVENTS,
  page: AppConstants.SOCKET_UPCOMING_PAGE_NUMBER,
  pages: AppConstants.SOCKET_UPCOMING_PAGE_NUMBER,
  loading: AppConstants.EVENT_LIST_UPCOMING_REQUEST_LOADING,
  refreshing: AppConstants.EVENT_LIST_REFRESH_UPCOMING_REQUEST_LOADING,
  send: ApiService.GetUpcomingEventsByIdV2Api,
});

export const getZavuEvents = (isRefresh = false) =>
  isRefresh ? zavuEvents.refresh() : zavuEvents.load();

export const getUpcomingEvents = (isRefresh = false) =>
  isRefresh ? upcomingEvents.refresh() : upcomingEvents.load();
