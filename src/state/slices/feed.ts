/*
 * Declares the slices behind the video feed: the home feed, the video page, the upload form,
 * reports, the user's own videos and a single opened video. Each pairs a state type with a
 * function that builds its starting values, and hands out an updater and a resetter that the rest
 * of the app imports by name. The video page and the list of own videos also name a smaller state
 * for resets, built by a function that their initial state spreads. The other slices pass only an
 * initial state. Some constants key a field in more than one state, so a value is identified by
 * its root together with its key.
 */
import { AppConstants } from '@/model/constants';
import type {
  FeedVideo,
  FollowListEntry,
  LikeListEntry,
  VideoCategory,
  VideoComment,
} from '@/model/records/feed';
import type { FileField } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import type { FormProblem } from '@/services/helper';

import { noRecord } from '../noRecord';
import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/**
 * Holds the feed together with the comments of a post and the text being typed. The comment list
 * has its own page number and loading flag, so loading comments need not disturb the flags of the
 * feed.
 */
interface HomeState {
  [AppConstants.HOME_DATA]: FeedVideo[];
  [AppConstants.HOME_REQUEST_LOADING]: boolean;
  [AppConstants.HOME_PULL_TO_REFRESH_LOADING]: boolean;
  [AppConstants.HOME_REQUEST_STATUS]: RequestStatus;
  [AppConstants.HOME_COMMENT_DATA]: VideoComment[];
  [AppConstants.HOME_COMMENT_REQUEST_LOADING]: boolean;
  [AppConstants.HOME_LIKE_POST_ARRAY]: LikeListEntry[];
  [AppConstants.REDEEM_COINS_COUNTS]: number;
  /** Held and never written. */
  [AppConstants.HOME_PAGE_NUMBER]: number;
  [AppConstants.HOME_COMMENT_PAGE_NUMBER]: number;
  [AppConstants.HOME_POST_COMMENT_LOADING]: boolean;
  [AppConstants.HOME_COMMENT_TEXT]: string;
  /**
   * The type `never[]` admits only an empty array, so storing an entry in this field or the next
   * one takes a change of type first.
   */
  [AppConstants.HOME_FOLLOWED_LIST_DATA]: never[];
  [AppConstants.HOME_COMMENTED_POST_ARRAY]: never[];
  [AppConstants.HOME_CURRENT_COMMENT_COUNT]: number;
  [AppConstants.HOME_CURRENT_COMMENT_ID]: string;
  /** Added at run time. */
  [AppConstants.HOME_REQUEST_FOOTER_LOADING]?: boolean;
  /**
   * Undefined until a list is first stored, which differs from an empty list; code that maps over
   * it needs a fallback.
   */
  [AppConstants.HOME_FOLLOW_USER_LIST]?: FollowListEntry[];
}

/**
 * No `reset` is given here, so what a reset leaves is up to defineSlice. Every required key must
 * be listed in the initial state, while the optional ones are left out and read as undefined until
 * written.
 */
export const homeSlice = defineSlice('app', AppConstants.HOME_ROOT, {
  initial: (): HomeState => ({
    [AppConstants.HOME_DATA]: [],
    [AppConstants.HOME_REQUEST_LOADING]: false,
    [AppConstants.HOME_PULL_TO_REFRESH_LOADING]: false,
    [AppConstants.HOME_PAGE_NUMBER]: 1,
    [AppConstants.HOME_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.HOME_COMMENT_DATA]: [],
    [AppConstants.HOME_COMMENT_PAGE_NUMBER]: 0,
    [AppConstants.HOME_COMMENT_REQUEST_LOADING]: false,
    [AppConstants.HOME_POST_COMMENT_LOADING]: false,
    [AppConstants.HOME_COMMENT_TEXT]: '',
    [AppConstants.HOME_LIKE_POST_ARRAY]: [],
    [AppConstants.REDEEM_COINS_COUNTS]: 0,
    [AppConstants.HOME_FOLLOWED_LIST_DATA]: [],
    [AppConstants.HOME_COMMENTED_POST_ARRAY]: [],
    [AppConstants.HOME_CURRENT_COMMENT_COUNT]: 0,
    [AppConstants.HOME_CURRENT_COMMENT_ID]: '',
  }),
});
export const { update: updateHomeUIConstraints, reset: resetHomeState } = homeSlice;

/**
 * The required keys are those of clearedVideo. The post-comment flag is optional because only the
 * initial state sets it, and the comment page number because neither state does.
 */
interface VideoState {
  [AppConstants.VIDEO_DATA]: FeedVideo[];
  [AppConstants.VIDEO_REQUEST_LOADING]: boolean;
  [AppConstants.VIDEO_REQUEST_STATUS]: RequestStatus;
  [AppConstants.VIDEO_COMMENT_DATA]: VideoComment[];
  [AppConstants.VIDEO_COMMENT_REQUEST_LOADING]: boolean;
  [AppConstants.VIDEO_POST_COMMENT_TEXT]: string;
  /** Gone after a reset. */
  [AppConstants.VIDEO_POST_COMMENT_REQUEST_LOADING]?: boolean;
  /** Added at run time. */
  [AppConstants.VIDEO_COMMENT_PAGE_NUMBER]?: number;
}

/**
 * The state a reset leaves and the base of the initial one. It is a function so that each call
 * returns new arrays instead of handing out the same ones again.
 */
const clearedVideo = (): VideoState => ({
  [AppConstants.VIDEO_DATA]: [],
  [AppConstants.VIDEO_REQUEST_LOADING]: false,
  [AppConstants.VIDEO_REQUEST_STATUS]: unsetStatus(),
  [AppConstants.VIDEO_COMMENT_DATA]: [],
  [AppConstants.VIDEO_COMMENT_REQUEST_LOADING]: false,
  [AppConstants.VIDEO_POST_COMMENT_TEXT]: '',
});

export const videoSlice = defineSlice('page', AppConstants.VIDEO_ROOT, {
  // The flag added here is false at the start and missing after a reset. Both read as off in a
  // condition, but only the first equals false.
  initial: (): VideoState => ({
    ...clearedVideo(),
    [AppConstants.VIDEO_POST_COMMENT_REQUEST_LOADING]: false,
  }),
  reset: clearedVideo,
});
export const { update: updateVideoUIConstraints, reset: resetVideoState } = videoSlice;

/**
 * The form is nested as one object inside the upload state. Apart from the category's null, an
 * unfilled field is an empty string or an empty array, so every key is present even in an
 * untouched form.
 */
export interface UploadVideoForm {
  /** The chosen category's value; null once the choice was cleared. */
  [AppConstants.UPLOAD_VIDEO_FORM_CATEGORY]: string | null;
  [AppConstants.UPLOAD_VIDEO_FORM_TAGS]: string[];
  /** The picked video; '' for none. */
  [AppConstants.UPLOAD_VIDEO_FORM_VIDEO_LINK]: PickedFile | '';
  [AppConstants.UPLOAD_VIDEO_FORM_VIDEO_TITLE]: string;
  [AppConstants.UPLOAD_VIDEO_BUTTON_NAME]: string;
  [AppConstants.UPLOAD_VIDEO_BUTTON_LINK]: string;
  [AppConstants.UPLOAD_VIDEO_PRODUCT_TITLE]: string;
  [AppConstants.UPLOAD_VIDEO_PRODUCT_DESCRIPTION]: string;
  /**
   * This is the product image that the form edits. The upload state has a field under the same
   * constant, one level up, whose type allows nothing but null.
   */
  [AppConstants.UPLOAD_VIDEO_PRODUCT_IMAGE]: FileField;
}

/**
 * Progress starts as the number 0 and becomes text during an upload, so convert it before
 * comparing: as text "100.00" sorts before "45.50", while Number() gives 100 and 45.5 in the right
 * order.
 */
export interface UploadVideoState {
  [AppConstants.UPLOAD_VIDEO_GET_CATEGORIES_REQUEST_LOADING]: boolean;
  [AppConstants.UPLOAD_VIDEO_CATEGORIES]: VideoCategory[];
  [AppConstants.UPLOAD_VIDEO_REQUEST_LOADING]: boolean;
  [AppConstants.UPLOAD_VIDEO_REQUEST_STATUS]: RequestStatus;
  [AppConstants.UPLOAD_VIDEO_FORM]: UploadVideoForm;
  [AppConstants.UPLOAD_VIDEO_ERRORS]: FormProblem[];
  /** Percent, as text with two decimals while a video uploads. */
  [AppConstants.UPLOAD_VIDEO_PROGRESS]: number | string;
  /** Held and never written; the product's fields live in the form. */
  [AppConstants.UPLOAD_VIDEO_DATA]: never[];
  /**
   * The same constants key the product's title, description and image inside the form. Read them
   * through UPLOAD_VIDEO_FORM; the copies at this level keep their starting values.
   */
  [AppConstants.UPLOAD_VIDEO_PRODUCT_TITLE]: string;
  [AppConstants.UPLOAD_VIDEO_PRODUCT_DESCRIPTION]: string;
  [AppConstants.UPLOAD_VIDEO_PRODUCT_IMAGE]: null;
  /** Added at run time. */
  [AppConstants.UPLOAD_VIDEO_COMPRESS_LOADING]?: boolean;
}

export const uploadVideoSlice = defineSlice('page', AppConstants.UPLOAD_VIDEO_ROOT, {
  // The category starts as '' although clearing the choice gives null, so a test for a missing
  // category has to cover both; `!category` does, `=== null` does not. The compress flag is left
  // out and is undefined until compression first writes it.
  initial: (): UploadVideoState => ({
    [AppConstants.UPLOAD_VIDEO_GET_CATEGORIES_REQUEST_LOADING]: false,
    [AppConstants.UPLOAD_VIDEO_CATEGORIES]: [],
    [AppConstants.UPLOAD_VIDEO_REQUEST_LOADING]: false,
    [AppConstants.UPLOAD_VIDEO_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.UPLOAD_VIDEO_FORM]: {
      [AppConstants.UPLOAD_VIDEO_FORM_CATEGORY]: '',
      [AppConstants.UPLOAD_VIDEO_FORM_TAGS]: [],
      [AppConstants.UPLOAD_VIDEO_FORM_VIDEO_LINK]: '',
      [AppConstants.UPLOAD_VIDEO_FORM_VIDEO_TITLE]: '',
      [AppConstants.UPLOAD_VIDEO_BUTTON_NAME]: '',
      [AppConstants.UPLOAD_VIDEO_BUTTON_LINK]: '',
      [AppConstants.UPLOAD_VIDEO_PRODUCT_TITLE]: '',
      [AppConstants.UPLOAD_VIDEO_PRODUCT_DESCRIPTION]: '',
      [AppConstants.UPLOAD_VIDEO_PRODUCT_IMAGE]: '',
    },
    [AppConstants.UPLOAD_VIDEO_ERRORS]: [],
    [AppConstants.UPLOAD_VIDEO_PROGRESS]: 0,
    [AppConstants.UPLOAD_VIDEO_DATA]: [],
    [AppConstants.UPLOAD_VIDEO_PRODUCT_TITLE]: '',
    [AppConstants.UPLOAD_VIDEO_PRODUCT_DESCRIPTION]: '',
    [AppConstants.UPLOAD_VIDEO_PRODUCT_IMAGE]: null,
  }),
});
export const { update: updateUploadVideoUIConstraints, reset: resetUploadVideoState } =
  uploadVideoSlice;

interface ReportState {
  [AppConstants.REPORT_REQUEST_LOADING]: boolean;
  /**
   * SocketState in the events slices holds a field under this constant too. They are separate
   * values under separate roots.
   */
  [AppConstants.REPORT_REASON]: string;
  [AppConstants.REPORT_REQUEST_STATUS]: RequestStatus;
}

export const reportSlice = defineSlice('page', AppConstants.REPORT_ROOT, {
  initial: (): ReportState => ({
    [AppConstants.REPORT_REQUEST_LOADING]: false,
    [AppConstants.REPORT_REASON]: '',
    [AppConstants.REPORT_REQUEST_STATUS]: unsetStatus(),
  }),
});
export const { update: updateReportUIConstraints, reset: resetReportState } = reportSlice;

/** The user's own videos by review state: published, waiting ("upcoming") and blocked. */
interface VideoListState {
  /**
   * The three lists are kept apart, and each has its own page number and total, while the loading
   * flags and the request status are shared. A flag alone therefore does not say which list is
   * being loaded.
   */
  [AppConstants.VIDEOS_LIST_APPROVED_VIDEOS]: FeedVideo[];
  [AppConstants.VIDEOS_LIST_UPCOMING_VIDEOS]: FeedVideo[];
  [AppConstants.VIDEOS_LIST_REJECTED_VIDEOS]: FeedVideo[];
  [AppConstants.VIDEOS_LIST_REQUEST_LOADING]: boolean;
  [AppConstants.VIDEOS_LIST_FOOTER_LOADING]: boolean;
  /** Gone after a reset. */
  [AppConstants.VIDEOS_LIST_APPROVED_PAGE_NUMBER]?: number;
  /**
   * Can be in three states: a number, null from the initial state, or undefined after a reset. `==
   * null` catches both empty cases, `=== null` only the first.
   */
  [AppConstants.VIDEOS_LIST_APPROVED_TOTAL_PAGE]?: number | null;
  [AppConstants.VIDEOS_LIST_UPCOMING_PAGE_NUMBER]?: number;
  [AppConstants.VIDEOS_LIST_UPCOMING_TOTAL_PAGE]?: number | null;
  [AppConstants.VIDEOS_LIST_REJECTED_PAGE_NUMBER]?: number;
  [AppConstants.VIDEOS_LIST_REJECTED_TOTAL_PAGE]?: number | null;
  [AppConstants.VIDEOS_LIST_REQUEST_STATUS]?: RequestStatus;
  /**
   * Deleting has a status of its own, so its outcome does not overwrite that of loading the lists.
   */
  [AppConstants.VIDEOS_LIST_DELETE_REQUEST_STATUS]?: RequestStatus;
}

/**
 * Empties the lists and turns the loading flags off, but leaves out the page numbers, totals and
 * statuses. After a reset those are undefined, not back at their starting values.
 */
const clearedVideoList = (): VideoListState => ({
  [AppConstants.VIDEOS_LIST_APPROVED_VIDEOS]: [],
  [AppConstants.VIDEOS_LIST_UPCOMING_VIDEOS]: [],
  [AppConstants.VIDEOS_LIST_REJECTED_VIDEOS]: [],
  [AppConstants.VIDEOS_LIST_REQUEST_LOADING]: false,
  [AppConstants.VIDEOS_LIST_FOOTER_LOADING]: false,
});

export const videoListSlice = defineSlice('app', AppConstants.VIDEOS_LIST_ROOT, {
  // Page numbers start at 1 here and are undefined after a reset. A caller that asks for the next
  // page gets 1 + 1 = 2 in the first case and NaN in the second, unless it falls back to a page of
  // its own.
  initial: (): VideoListState => ({
    ...clearedVideoList(),
    [AppConstants.VIDEOS_LIST_APPROVED_PAGE_NUMBER]: 1,
    [AppConstants.VIDEOS_LIST_APPROVED_TOTAL_PAGE]: null,
    [AppConstants.VIDEOS_LIST_UPCOMING_PAGE_NUMBER]: 1,
    [AppConstants.VIDEOS_LIST_UPCOMING_TOTAL_PAGE]: null,
    [AppConstants.VIDEOS_LIST_REJECTED_PAGE_NUMBER]: 1,
    [AppConstants.VIDEOS_LIST_REJECTED_TOTAL_PAGE]: null,
    [AppConstants.VIDEOS_LIST_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.VIDEOS_LIST_DELETE_REQUEST_STATUS]: unsetStatus(),
  }),
  reset: clearedVideoList,
});
export const { update: updateVideoListUIConstraints, reset: resetVideoListState } = videoListSlice;

interface SingleVideoState {
  /** Without a `videoId`, no video is loaded. */
  [AppConstants.SINGLE_VIDEO_DATA]: Partial<FeedVideo>;
  [AppConstants.SINGLE_VIDEO_REQUEST_LOADING]: boolean;
  [AppConstants.SINGLE_VIDEO_REQUEST_STATUS]: RequestStatus;
}

/**
 * The starting record comes from noRecord() and not from null, in keeping with the Partial type.
 * Test its `videoId` to learn whether a video is there, not the record itself.
 */
export const singleVideoSlice = defineSlice('page', AppConstants.SINGLE_VIDEO_ROOT, {
  initial: (): SingleVideoState => ({
    [AppConstants.SINGLE_VIDEO_DATA]: noRecord(),
    [AppConstants.SINGLE_VIDEO_REQUEST_LOADING]: false,
    [AppConstants.SINGLE_VIDEO_REQUEST_STATUS]: unsetStatus(),
  }),
});
export const { update: updateSingleVideoUIConstraints, reset: resetSingleVideoState } =
  singleVideoSlice;
