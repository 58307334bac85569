/*
 * Keeps the state of three profile areas: the user's own profile with followers and followed
 * users, another user's profile, and the blocking of users with the list of those blocked. The own
 * profile is an 'app' slice, the other two are 'page' slices. Data that loads separately has its
 * own loading flag and status, so videos can fail while the profile itself shows. Paged lists
 * start at page 1 with a null total.
 */
import { AppConstants } from '@/model/constants';
import type { FeedVideo } from '@/model/records/feed';
import type {
  BlockedUserRecord,
  EventReminder,
  FollowRecord,
  ProfileRecord,
} from '@/model/records/profiles';

import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/**
 * Falls into two groups: the profile with its videos and events, then the follower and following
 * lists.
 */
interface MyProfileState {
  /**
   * Starts as {}, which is truthy; test a field of the record, not the record, to learn whether
   * the profile has arrived.
   */
  [AppConstants.MY_PROFILE_DATA]: ProfileRecord;
  [AppConstants.MY_PROFILE_VIDEOS]: FeedVideo[];
  /** The events that the user saved. */
  [AppConstants.MY_PROFILE_UPCOMING_VIDEOS]: EventReminder[];
  /**
   * The element type never lets no entry in, so for typed code this list stays empty. The saved
   * events are in MY_PROFILE_UPCOMING_VIDEOS.
   */
  [AppConstants.MY_PROFILE_EVENTS]: never[];
  [AppConstants.MY_PROFILE_SCREEN_LOADING]: boolean;
  [AppConstants.MY_PROFILE_VIDEOS_LOADING]: boolean;
  [AppConstants.MY_PROFILE_EVENTS_LOADING]: boolean;
  [AppConstants.MY_PROFILE_PULL_TO_REFRESH]: boolean;
  [AppConstants.MY_PROFILE_SCREEN_REQUEST_STATUS]: RequestStatus;
  [AppConstants.MY_PROFILE_VIDEOS_REQUEST_STATUS]: RequestStatus;
  [AppConstants.MY_PROFILE_EVENTS_REQUEST_STATUS]: RequestStatus;

  /**
   * Followers and followed users are held side by side with a page and a total for each, so paging
   * through one list leaves the place in the other alone.
   */
  [AppConstants.MY_PROFILE_FOLLOWER_RESPONSE]: FollowRecord[];
  [AppConstants.MY_PROFILE_FOLLOWING_RESPONSE]: FollowRecord[];
  [AppConstants.MY_PROFILE_FOLLOWER_PAGE]: number;
  [AppConstants.MY_PROFILE_FOLLOWING_PAGE]: number;
  /**
   * null means that no total is stored yet. Test for it explicitly: it compares as 0, so `page <
   * total` is false for page 1 just as if the last page were reached.
   */
  [AppConstants.MY_PROFILE_FOLLOWER_TOTAL_PAGE]: number | null;
  [AppConstants.MY_PROFILE_FOLLOWING_TOTAL_PAGE]: number | null;
  /** Held and never written; the page keeps what it searches for. */
  [AppConstants.MY_PROFILE_FOLLOWER_SEARCH_VALUE]: string;
  [AppConstants.MY_PROFILE_FOLLOWING_SEARCH_VALUE]: string;
  /**
   * The loading flags and the status from here on are single fields that serve both follow lists,
   * unlike the page numbers. Two loads at once, one per list, would write the same flags.
   */
  [AppConstants.MY_PROFILE_FOLLOW_LOADING]: boolean;
  [AppConstants.MY_PROFILE_FOLLOW_REFRESH_LOADING]: boolean;
  [AppConstants.MY_PROFILE_FOOTER_LOADING]: boolean;
  [AppConstants.MY_PROFILE_FOLLOW_REQUEST_STATUS]: RequestStatus;
}

export const myProfileSlice = defineSlice('app', AppConstants.MY_PROFILE_SCREEN_ROOT, {
  // The arrays are created inside the function, so two states built from it do not share a list.
  initial: (): MyProfileState => ({
    [AppConstants.MY_PROFILE_DATA]: {},
    [AppConstants.MY_PROFILE_VIDEOS]: [],
    [AppConstants.MY_PROFILE_UPCOMING_VIDEOS]: [],
    [AppConstants.MY_PROFILE_EVENTS]: [],
    [AppConstants.MY_PROFILE_SCREEN_LOADING]: false,
    [AppConstants.MY_PROFILE_VIDEOS_LOADING]: false,
    [AppConstants.MY_PROFILE_EVENTS_LOADING]: false,
    [AppConstants.MY_PROFILE_PULL_TO_REFRESH]: false,
    [AppConstants.MY_PROFILE_SCREEN_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.MY_PROFILE_VIDEOS_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.MY_PROFILE_EVENTS_REQUEST_STATUS]: unsetStatus(),

    [AppConstants.MY_PROFILE_FOLLOWER_RESPONSE]: [],
    [AppConstants.MY_PROFILE_FOLLOWING_RESPONSE]: [],
    [AppConstants.MY_PROFILE_FOLLOWER_PAGE]: 1,
    [AppConstants.MY_PROFILE_FOLLOWING_PAGE]: 1,
    [AppConstants.MY_PROFILE_FOLLOWER_TOTAL_PAGE]: null,
    [AppConstants.MY_PROFILE_FOLLOWING_TOTAL_PAGE]: null,
    [AppConstants.MY_PROFILE_FOLLOWER_SEARCH_VALUE]: '',
    [AppConstants.MY_PROFILE_FOLLOWING_SEARCH_VALUE]: '',
    [AppConstants.MY_PROFILE_FOLLOW_LOADING]: false,
    [AppConstants.MY_PROFILE_FOLLOW_REFRESH_LOADING]: false,
    [AppConstants.MY_PROFILE_FOOTER_LOADING]: false,
    [AppConstants.MY_PROFILE_FOLLOW_REQUEST_STATUS]: unsetStatus(),
  }),
});
/**
 * The names differ in style from the slice: the update function says "MyProfileScreen", the reset
 * function just "Profile". The latter concerns the user's own profile and not the one of another
 * user.
 */
export const { update: updateMyProfileScreenUIConstraints, reset: resetProfileState } =
  myProfileSlice;

/**
 * Mirrors the first part of the own profile, with a follow flag and a report reason added and
 * without the follow lists.
 */
export interface OtherUserProfileState {
  [AppConstants.OTHER_USER_PROFILE_DATA]: ProfileRecord;
  [AppConstants.OTHER_USER_PROFILE_VIDEOS]: FeedVideo[];
  /** The events that the user saved. */
  [AppConstants.OTHER_USER_PROFILE_UPCOMING_VIDEOS]: EventReminder[];
  /**
   * Held apart from the profile record, so a change of the record does not by itself change this
   * flag. It starts as false, which also covers the time before the answer is known.
   */
  [AppConstants.OTHER_USER_PROFILE_IS_FOLLOWED]: boolean;
  [AppConstants.OTHER_USER_PROFILE_REQUEST_LOADING]: boolean;
  [AppConstants.OTHER_USER_VIDEOS_REQUEST_LOADING]: boolean;
  [AppConstants.OTHER_USER_SAVED_EVENTS_REQUEST_LOADING]: boolean;
  /** Also named by the pull-to-refresh constants of the user's videos and saved events. */
  [AppConstants.OTHER_USER_PROFILE_PULL_TO_REFRESH]: boolean;
  [AppConstants.OTHER_USER_PROFILE_REQUEST_STATUS]: RequestStatus;
  [AppConstants.OTHER_USER_VIDEOS_REQUEST_STATUS]: RequestStatus;
  [AppConstants.OTHER_USER_SAVED_EVENTS_REQUEST_STATUS]: RequestStatus;
  /** Held and never written. */
  [AppConstants.OTHER_USER_PROFILE_EVENTS]: never[];
  /**
   * The constant lacks the OTHER_USER prefix of its neighbours, yet the value belongs to this
   * slice and must be written through its update function.
   */
  [AppConstants.REPORT_REASON]: string;
}

export const otherUserProfileSlice = defineSlice('page', AppConstants.OTHER_USER_PROFILE_ROOT, {
  // The return type obliges this object to supply each required key; a field added to the
  // interface without a start value here does not compile.
  initial: (): OtherUserProfileState => ({
    [AppConstants.OTHER_USER_PROFILE_DATA]: {},
    [AppConstants.OTHER_USER_PROFILE_VIDEOS]: [],
    [AppConstants.OTHER_USER_PROFILE_UPCOMING_VIDEOS]: [],
    [AppConstants.OTHER_USER_PROFILE_IS_FOLLOWED]: false,
    [AppConstants.OTHER_USER_PROFILE_REQUEST_LOADING]: false,
    [AppConstants.OTHER_USER_VIDEOS_REQUEST_LOADING]: false,
    [AppConstants.OTHER_USER_SAVED_EVENTS_REQUEST_LOADING]: false,
    [AppConstants.OTHER_USER_PROFILE_PULL_TO_REFRESH]: false,
    [AppConstants.OTHER_USER_PROFILE_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.OTHER_USER_VIDEOS_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.OTHER_USER_SAVED_EVENTS_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.OTHER_USER_PROFILE_EVENTS]: [],
    [AppConstants.REPORT_REASON]: '',
  }),
});
export const { update: updateOtherUserProfileUIConstraints, reset: resetOtherUserProfileState } =
  otherUserProfileSlice;

/**
 * Two requests live side by side: BLOCK_USER_REQUEST_* for acting on one user and
 * BLOCK_USER_LIST_REQUEST_* for reading the list. Keep them apart, or a failed action looks like a
 * failed list.
 */
interface BlockUserState {
  [AppConstants.BLOCK_USER_REQUEST_LOADING]: boolean;
  [AppConstants.BLOCK_USER_REQUEST_STATUS]: RequestStatus;
  /**
   * One id and not a list, so writing another user's id replaces the former.
   */
  [AppConstants.BLOCK_USER_ID]: string;
  [AppConstants.BLOCK_USER_LIST_DATA]: BlockedUserRecord[];
  [AppConstants.BLOCK_USER_LIST_REQUEST_LOADING]: boolean;
  [AppConstants.BLOCK_USER_LIST_REQUEST_STATUS]: RequestStatus;
  [AppConstants.BLOCK_USER_PAGE_NUMBER]: number;
  /**
   * Starts as null beside a page number of 1, so the first page can be asked for before a total
   * exists.
   */
  [AppConstants.BLOCK_USER_TOTAL_PAGE]: number | null;
  [AppConstants.BLOCK_USER_FOOTER_LOADING]: boolean;
  [AppConstants.BLOCK_USER_PULL_TO_REFRESH]: boolean;
  /** Held and never written; the page keeps what it searches for. */
  [AppConstants.BLOCK_USER_SEARCH_TEXT]: string;
}

export const blockUserSlice = defineSlice('page', AppConstants.BLOCK_USER_ROOT, {
  initial: (): BlockUserState => ({
    [AppConstants.BLOCK_USER_REQUEST_LOADING]: false,
    [AppConstants.BLOCK_USER_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.BLOCK_USER_ID]: '',
    [AppConstants.BLOCK_USER_LIST_DATA]: [],
    [AppConstants.BLOCK_USER_LIST_REQUEST_LOADING]: false,
    [AppConstants.BLOCK_USER_LIST_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.BLOCK_USER_PAGE_NUMBER]: 1,
    [AppConstants.BLOCK_USER_TOTAL_PAGE]: null,
    [AppConstants.BLOCK_USER_FOOTER_LOADING]: false,
    [AppConstants.BLOCK_USER_PULL_TO_REFRESH]: false,
    [AppConstants.BLOCK_USER_SEARCH_TEXT]: '',
  }),
});
export const { update: updateBlockUserUIConstraints, reset: resetBlockUserState } = blockUserSlice;
