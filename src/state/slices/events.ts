/*
 * Declares two slices of the store: one for the event screens, and one for the lists of live and
 * upcoming events. For each it gives the shape of the state, the values it starts with and what a
 * reset leaves, then exports the slice's updater and resetter under names of their own. Fields are
 * keyed by AppConstants, so code that reads the state has to use the same constants. The event
 * slice resets to a smaller state than its first one, while the socket slice is defined with
 * `reset: false`. Optional keys can be missing, so a reader must accept undefined for them.
 */
import { AppConstants } from '@/model/constants';
import type { ZavuComment, ZavuEvent } from '@/model/records/events';

import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/**
 * The required keys are the ones clearedEvent fills, so they are present both at the start and
 * after a reset. A key that either state leaves out has to be optional here. Two constants with
 * the same text would name one and the same field.
 */
interface EventState {
  [AppConstants.EVENT_DATA]: ZavuEvent[];
  [AppConstants.EVENT_UPCOMING_DATA]: ZavuEvent[];
  [AppConstants.EVENT_REQUEST_LOADING]: boolean;
  [AppConstants.EVENT_PULL_TO_REFRESH_LOADING]: boolean;
  [AppConstants.EVENT_PAGE_NUMBER]: number;
  [AppConstants.EVENT_REQUEST_STATUS]: RequestStatus;

  [AppConstants.EVENT_FORM_NAME]: string;
  [AppConstants.EVENT_FORM_NUMBER]: string;
  [AppConstants.EVENT_FORM_MESSAGE]: string;
  [AppConstants.EVENT_ZAVU_VIEW_CONTACT_US_REQUEST_STATUS]: RequestStatus;

  [AppConstants.EVENT_FOLLOWER_COUNT]: number;
  [AppConstants.EVENT_FOLLOWING_COUNT]: number;
  [AppConstants.EVENT_CHECK_USER_FOLLOW]: boolean;
  /** Hearts; the wows have a count of their own. */
  [AppConstants.EVENT_LIKE_COUNT]: number;
  [AppConstants.EVENT_FLOWER_COUNT]: number;
  [AppConstants.EVENT_CAKE_COUNT]: number;
  [AppConstants.EVENT_CRACKER_COUNT]: number;
  [AppConstants.EVENT_WOW_COUNT]: number;
  [AppConstants.EVENT_USER_COINS_BALANCE]: number;
  [AppConstants.EVENT_USER_COINS_BALANCE_LOADING]: boolean;

  [AppConstants.EVENT_ZAVU_COMMENT_DATA]: ZavuComment[];
  [AppConstants.EVENT_ZAVU_PAGE_NUMBER]: number;
  /**
   * Null at the start and after a reset, which is not the same as 0 pages. In a comparison null
   * counts as 0, so `0 < null` is false and a check of the page against the total needs a case of
   * its own for null.
   */
  [AppConstants.EVENT_ZAVU_TOTAL_PAGE]: number | null;
  [AppConstants.EVENT_ZAVU_COMMENT_FOOTER_LOADING]: boolean;
  [AppConstants.EVENT_ZAVU_COMMENT_REQUEST_LOADING]: boolean;
  [AppConstants.EVENT_ZAVU_COMMENT_REQUEST_STATUS]: RequestStatus;
  [AppConstants.EVENT_ZAVU_COMMENT]: string;
  [AppConstants.EVENT_ZAVU_COMMENT_POST_REQUEST_LOADING]: boolean;
  [AppConstants.EVENT_ZAVU_COMMENT_POST_REQUEST_STATUS]: RequestStatus;

  /** Gone after a reset. */
  [AppConstants.EVENT_VIEWER_COUNT]?: number;
  [AppConstants.EVENT_ZAVU_VIEW_CONTACT_US_REQUEST_LOADING]?: boolean;
  /**
   * Starts as `{}`, which is truthy, and is undefined after a reset, so a plain truthiness test
   * does not tell whether an event was loaded.
   */
  [AppConstants.EVENT_SINGLE_SCREEN_DATA]?: Partial<ZavuEvent>;
  [AppConstants.EVENT_SINGLE_SCREEN_REQUEST_LOADING]?: boolean;
  [AppConstants.EVENT_SINGLE_SCREEN_REQUEST_STATUS]?: RequestStatus;

  /** Added at run time. */
  [AppConstants.EVENT_REQUEST_FOOTER_LOADING]?: boolean;
  [AppConstants.EVENT_LIKED]?: boolean;
  [AppConstants.EVENT_FLAGED]?: boolean;
  /**
   * SocketState has a field under this same constant. The two lie under different roots and do not
   * follow each other.
   */
  [AppConstants.EVENT_LIST_REQUEST_STATUS]?: RequestStatus;
}

/**
 * Serves both as the state after a reset and as the base of the initial one, so a default changed
 * here changes both. Each call builds new arrays, which keeps one state from sharing its lists
 * with the next. The return type makes the compiler reject a missing required key, but an optional
 * key left out goes unreported.
 */
const clearedEvent = (): EventState => ({
  [AppConstants.EVENT_DATA]: [],
  [AppConstants.EVENT_UPCOMING_DATA]: [],
  [AppConstants.EVENT_REQUEST_LOADING]: false,
  [AppConstants.EVENT_PULL_TO_REFRESH_LOADING]: false,
  [AppConstants.EVENT_PAGE_NUMBER]: 1,
  [AppConstants.EVENT_REQUEST_STATUS]: unsetStatus(),

  [AppConstants.EVENT_FORM_NAME]: '',
  [AppConstants.EVENT_FORM_NUMBER]: '',
  [AppConstants.EVENT_FORM_MESSAGE]: '',
  [AppConstants.EVENT_ZAVU_VIEW_CONTACT_US_REQUEST_STATUS]: unsetStatus(),

  [AppConstants.EVENT_FOLLOWER_COUNT]: 0,
  [AppConstants.EVENT_FOLLOWING_COUNT]: 0,
  [AppConstants.EVENT_CHECK_USER_FOLLOW]: false,
  [AppConstants.EVENT_LIKE_COUNT]: 0,
  [AppConstants.EVENT_FLOWER_COUNT]: 0,
  [AppConstants.EVENT_CAKE_COUNT]: 0,
  [AppConstants.EVENT_CRACKER_COUNT]: 0,
  [AppConstants.EVENT_WOW_COUNT]: 0,
  [AppConstants.EVENT_USER_COINS_BALANCE]: 0,
  [AppConstants.EVENT_USER_COINS_BALANCE_LOADING]: false,

  [AppConstants.EVENT_ZAVU_COMMENT_DATA]: [],
  [AppConstants.EVENT_ZAVU_PAGE_NUMBER]: 0,
  [AppConstants.EVENT_ZAVU_TOTAL_PAGE]: null,
  [AppConstants.EVENT_ZAVU_COMMENT_FOOTER_LOADING]: false,
  [AppConstants.EVENT_ZAVU_COMMENT_REQUEST_LOADING]: false,
  [AppConstants.EVENT_ZAVU_COMMENT_REQUEST_STATUS]: unsetStatus(),
  [AppConstants.EVENT_ZAVU_COMMENT]: '',
  [AppConstants.EVENT_ZAVU_COMMENT_POST_REQUEST_LOADING]: false,
  [AppConstants.EVENT_ZAVU_COMMENT_POST_REQUEST_STATUS]: unsetStatus(),
});

export const eventSlice = defineSlice('page', AppConstants.EVENT_ROOT, {
  // Adds the keys that a reset drops. EVENT_VIEWER_COUNT, for example, is 0 here and undefined
  // after a reset, so adding 1 gives 1 in the first case and NaN in the second unless the reader
  // supplies a default. The spread stands first, so a key set in both places would take the value
  // given here.
  initial: (): EventState => ({
    ...clearedEvent(),
    [AppConstants.EVENT_VIEWER_COUNT]: 0,
    [AppConstants.EVENT_ZAVU_VIEW_CONTACT_US_REQUEST_LOADING]: false,
    [AppConstants.EVENT_SINGLE_SCREEN_DATA]: {},
    [AppConstants.EVENT_SINGLE_SCREEN_REQUEST_LOADING]: false,
    [AppConstants.EVENT_SINGLE_SCREEN_REQUEST_STATUS]: unsetStatus(),
  }),
  reset: clearedEvent,
});
export const { update: updateEventUIConstraints, reset: resetEventState } = eventSlice;

/** The events that are live and those to come, which all screens share and no reset empties. */
interface SocketState {
  [AppConstants.SOCKET_ZAVU_EVENTS]: ZavuEvent[];
  /**
   * Starts at 0, whereas EVENT_PAGE_NUMBER starts at 1: adding one gives page 1 here and page 2
   * there.
   */
  [AppConstants.SOCKET_ZAVU_PAGE_NUMBER]: number;
  [AppConstants.SOCKET_UPCOMING_EVENTS]: ZavuEvent[];
  [AppConstants.SOCKET_UPCOMING_PAGE_NUMBER]: number;
  /** Added at run time. */
  [AppConstants.EVENT_LIST_REQUEST_STATUS]?: RequestStatus;
  /**
   * This flag and the three below are undefined until first written. That reads as off in a
   * condition, but a comparison with `=== false` does not match it.
   */
  [AppConstants.EVENT_LIST_ZAVU_REQUEST_LOADING]?: boolean;
  [AppConstants.EVENT_LIST_REFRESH_ZAVU_REQUEST_LOADING]?: boolean;
  [AppConstants.EVENT_LIST_UPCOMING_REQUEST_LOADING]?: boolean;
  [AppConstants.EVENT_LIST_REFRESH_UPCOMING_REQUEST_LOADING]?: boolean;
  /** Held and never written. */
  [AppConstants.SOCKET_INCOMING_CALL_EVENTS]: object;
  [AppConstants.REPORT_REASON]: string;
}

export const socketSlice = defineSlice('app', AppConstants.SOCKET_ROOT, {
  initial: (): SocketState => ({
    [AppConstants.SOCKET_ZAVU_EVENTS]: [],
    [AppConstants.SOCKET_ZAVU_PAGE_NUMBER]: 0,
    [AppConstants.SOCKET_UPCOMING_EVENTS]: [],
    [AppConstants.SOCKET_UPCOMING_PAGE_NUMBER]: 0,
    [AppConstants.SOCKET_INCOMING_CALL_EVENTS]: {},
    [AppConstants.REPORT_REASON]: '',
  }),
  reset: false,
});
/**
 * The slice is defined with `reset: false`, so do not count on resetSocketState to empty the
 * lists.
 */
export const { update: updateSocketUIConstraints, reset: resetSocketState } = socketSlice;
