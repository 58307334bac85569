import type { FormProblem } from '@/services/helper';

import { AppConstants } from '../constants';
import type {
  EventServiceType,
  EventSessionType,
  EventType,
  ZavuComment,
  ZavuEvent,
} from '../records/events';
import type { FileField } from '../records/files';
import { noRecord } from '../noRecord';
import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

export interface EventState {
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
  [AppConstants.EVENT_SINGLE_SCREEN_DATA]?: Partial<ZavuEvent>;
  [AppConstants.EVENT_SINGLE_SCREEN_REQUEST_LOADING]?: boolean;
  [AppConstants.EVENT_SINGLE_SCREEN_REQUEST_STATUS]?: RequestStatus;

  /** Added at run time. */
  [AppConstants.EVENT_REQUEST_FOOTER_LOADING]?: boolean;
  [AppConstants.EVENT_LIKED]?: boolean;
  [AppConstants.EVENT_FLAGED]?: boolean;
  [AppConstants.EVENT_LIST_REQUEST_STATUS]?: RequestStatus;
}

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

export const eventSlice = defineSlice('EVENT', {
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
export interface SocketState {
  [AppConstants.SOCKET_ZAVU_EVENTS]: ZavuEvent[];
  [AppConstants.SOCKET_ZAVU_PAGE_NUMBER]: number;
  [AppConstants.SOCKET_UPCOMING_EVENTS]: ZavuEvent[];
  [AppConstants.SOCKET_UPCOMING_PAGE_NUMBER]: number;
  /** Added at run time. */
  [AppConstants.EVENT_LIST_REQUEST_STATUS]?: RequestStatus;
  [AppConstants.EVENT_LIST_ZAVU_REQUEST_LOADING]?: boolean;
  [AppConstants.EVENT_LIST_REFRESH_ZAVU_REQUEST_LOADING]?: boolean;
  [AppConstants.EVENT_LIST_UPCOMING_REQUEST_LOADING]?: boolean;
  [AppConstants.EVENT_LIST_REFRESH_UPCOMING_REQUEST_LOADING]?: boolean;
  /** Held and never written. */
  [AppConstants.SOCKET_INCOMING_CALL_EVENTS]: object;
  [AppConstants.REPORT_REASON]: string;
}

export const socketSlice = defineSlice('SOCKET', {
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
export const { update: updateSocketUIConstraints, reset: resetSocketState } = socketSlice;

/** The host's own events, the form that makes them and the state of a running broadcast. */
export interface VendorEventState {
  [AppConstants.VENDOR_EVENT_DATA]: ZavuEvent[];
  [AppConstants.VENDOR_EVENT_REQUEST_LOADING]: boolean;
  [AppConstants.VENDOR_EVENT_REQUEST_STATUS]: RequestStatus;
  [AppConstants.VENDOR_GO_ZAVU_DATA]: Partial<ZavuEvent>;

  [AppConstants.VENDOR_EVENT_IMAGE]: FileField;
  [AppConstants.VENDOR_EVENT_IMAGE_LINK]: string;
  [AppConstants.VENDOR_EVENT_TITLE]: string;
  [AppConstants.VENDOR_EVENT_CATEGORY]: EventType | '';
  [AppConstants.VENDOR_EVENT_SERVICE_TYPE]: EventServiceType | '';
  [AppConstants.VENDOR_EVENT_SESSION_TYPE]: EventSessionType | '';
  [AppConstants.VENDOR_EVENT_DATE]: Date | string;
  /** "HH:mm:ss". */
  [AppConstants.VENDOR_EVENT_START_TIME]: string;
  [AppConstants.VENDOR_EVENT_END_TIME]: string;
  [AppConstants.VENDOR_EVENT_BOTTON_NAME]: string;
  [AppConstants.VENDOR_EVENT_BOTTON_LINK]: string;
  [AppConstants.VENDOR_EVENT_WHATSAPP_NUMBER]: string;
  /** A picked video, or the address of a stored one. Gone after a reset. */
  [AppConstants.VENDOR_EVENT_VIDEO_LINK]?: FileField | null;
  [AppConstants.VENDOR_EVENT_ERROR]: FormProblem[];
  [AppConstants.VENDOR_CREATE_EVENT_REQUEST_LOADING]: boolean;
  [AppConstants.VENDOR_CREATE_EVENT_REQUEST_STATUS]: RequestStatus;
  /** Percent, as text with two decimals while a video uploads. */
  [AppConstants.VENDOR_CREATE_EVENT_PROGRESS_LOADING]: number | string;

  [AppConstants.VENDOR_ZAVU_EVENT_REQUEST_STATUS]: RequestStatus;
  [AppConstants.VENDOR_ZAVU_EVENT_SLOT_ID]: string | undefined;

  /** Held and never written. */
  [AppConstants.VENDOR_EVENT_PAGE_NUMBER]: number;
  [AppConstants.VENDOR_EVENT_PULL_TO_REFRESH_LOADING]: boolean;
}

const clearedVendorEvent = (): VendorEventState => ({
  [AppConstants.VENDOR_EVENT_DATA]: [],
  [AppConstants.VENDOR_EVENT_REQUEST_LOADING]: false,
  [AppConstants.VENDOR_EVENT_REQUEST_STATUS]: unsetStatus(),
  [AppConstants.VENDOR_GO_ZAVU_DATA]: {},

  [AppConstants.VENDOR_EVENT_IMAGE]: '',
  [AppConstants.VENDOR_EVENT_IMAGE_LINK]: '',
  [AppConstants.VENDOR_EVENT_TITLE]: '',
  [AppConstants.VENDOR_EVENT_CATEGORY]: '',
  [AppConstants.VENDOR_EVENT_SERVICE_TYPE]: '',
  [AppConstants.VENDOR_EVENT_SESSION_TYPE]: '',
  [AppConstants.VENDOR_EVENT_DATE]: '',
  [AppConstants.VENDOR_EVENT_START_TIME]: '',
  [AppConstants.VENDOR_EVENT_END_TIME]: '',
  [AppConstants.VENDOR_EVENT_BOTTON_NAME]: '',
  [AppConstants.VENDOR_EVENT_BOTTON_LINK]: '',
  [AppConstants.VENDOR_EVENT_WHATSAPP_NUMBER]: '',
  [AppConstants.VENDOR_EVENT_ERROR]: [],
  [AppConstants.VENDOR_CREATE_EVENT_REQUEST_LOADING]: false,
  [AppConstants.VENDOR_CREATE_EVENT_REQUEST_STATUS]: unsetStatus(),
  [AppConstants.VENDOR_CREATE_EVENT_PROGRESS_LOADING]: 0,

  [AppConstants.VENDOR_ZAVU_EVENT_REQUEST_STATUS]: unsetStatus(),
  [AppConstants.VENDOR_ZAVU_EVENT_SLOT_ID]: undefined,

  [AppConstants.VENDOR_EVENT_PAGE_NUMBER]: 1,
  [AppConstants.VENDOR_EVENT_PULL_TO_REFRESH_LOADING]: false,
});

export const vendorEventSlice = defineSlice('VENDOR_EVENT', {
  initial: (): VendorEventState => ({
    ...clearedVendorEvent(),
    [AppConstants.VENDOR_EVENT_VIDEO_LINK]: null,
  }),
  reset: clearedVendorEvent,
});
export const { update: updateVendorEventUIConstraints, reset: resetVendorEventState } =
  vendorEventSlice;

/** A buddy's form for scheduling an event or going live at once. */
export interface UserEventState {
  /** The event being edited, as it was. */
  [AppConstants.USER_EVENT_DATA]: Partial<ZavuEvent>;
  [AppConstants.USER_EVENT_REQUEST_LOADING]: boolean;
  [AppConstants.USER_EVENT_REQUEST_STATUS]: RequestStatus;
  /** The event being edited; '' for a new one. */
  [AppConstants.USER_EVENT_ID]: string;
  [AppConstants.USER_EVENT_IMAGE]: FileField;
  [AppConstants.USER_EVENT_IMAGE_LINK]: string;
  [AppConstants.USER_EVENT_IMAGE_LOADING]: boolean;
  [AppConstants.USER_EVENT_PROFILE_IMAGE]: FileField;
  [AppConstants.USER_EVENT_PROFILE_IMAGE_LOADING]: boolean;
  [AppConstants.USER_EVENT_TITLE]: string;
  [AppConstants.USER_EVENT_DATE]: Date | string;
  /** "HH:mm:ss". */
  [AppConstants.USER_EVENT_START_TIME]: string;
  [AppConstants.USER_EVENT_PURPOSE]: string;
  [AppConstants.USER_EVENT_PURPOSE_NEW]: string;
  [AppConstants.USER_EVENT_BUTTON_NAME]: string;
  [AppConstants.USER_EVENT_BUTTON_NAME_NEW]: string;
  [AppConstants.USER_EVENT_BUTTON_LINK]: string;
  [AppConstants.USER_EVENT_WHATSAPP_NUMBER]: string;
  [AppConstants.USER_EVENT_ERROR]: FormProblem[];
  [AppConstants.USER_CREATE_EVENT_REQUEST_LOADING]: boolean;
  [AppConstants.USER_CREATE_EVENT_REQUEST_STATUS]: RequestStatus;
  /** Held and never written. */
  [AppConstants.USER_GO_ZAVU_DATA]: object;
  [AppConstants.USER_CREATE_EVENT_PROGRESS_LOADING]: number;
  /** Added at run time. */
  [AppConstants.USER_EVENT_USERNAME]?: string;
  [AppConstants.USER_EVENT_PROFILE_IMAGE_LINK]?: string;
}

export const userEventSlice = defineSlice('USER_EVENT', {
  initial: (): UserEventState => ({
    [AppConstants.USER_EVENT_DATA]: noRecord(),
    [AppConstants.USER_EVENT_REQUEST_LOADING]: false,
    [AppConstants.USER_EVENT_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.USER_EVENT_ID]: '',
    [AppConstants.USER_EVENT_IMAGE]: '',
    [AppConstants.USER_EVENT_IMAGE_LINK]: '',
    [AppConstants.USER_EVENT_IMAGE_LOADING]: false,
    [AppConstants.USER_EVENT_PROFILE_IMAGE]: '',
    [AppConstants.USER_EVENT_PROFILE_IMAGE_LOADING]: false,
    [AppConstants.USER_EVENT_TITLE]: '',
    [AppConstants.USER_EVENT_DATE]: '',
    [AppConstants.USER_EVENT_START_TIME]: '',
    [AppConstants.USER_EVENT_PURPOSE]: '',
    [AppConstants.USER_EVENT_PURPOSE_NEW]: '',
    [AppConstants.USER_EVENT_BUTTON_NAME]: '',
    [AppConstants.USER_EVENT_BUTTON_NAME_NEW]: '',
    [AppConstants.USER_EVENT_BUTTON_LINK]: '',
    [AppConstants.USER_EVENT_WHATSAPP_NUMBER]: '',
    [AppConstants.USER_EVENT_ERROR]: [],
    [AppConstants.USER_CREATE_EVENT_REQUEST_LOADING]: false,
    [AppConstants.USER_CREATE_EVENT_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.USER_GO_ZAVU_DATA]: {},
    [AppConstants.USER_CREATE_EVENT_PROGRESS_LOADING]: 0,
  }),
});
export const { update: updateUserEventUIConstraints, reset: resetUserEventState } = userEventSlice;

export interface MyEventsState {
  [AppConstants.MY_EVENTS_UPCOMING_DATA]: ZavuEvent[];
  [AppConstants.MY_EVENTS_UPCOMING_REQUEST_LOADING]: boolean;
  [AppConstants.MY_EVENTS_UPCOMING_REQUEST_STATUS]: RequestStatus;
  [AppConstants.MY_EVENTS_OVER_DATA]: ZavuEvent[];
  [AppConstants.MY_EVENTS_OVER_REQUEST_LOADING]: boolean;
  [AppConstants.MY_EVENTS_OVER_REQUEST_STATUS]: RequestStatus;
  [AppConstants.MY_EVENTS_OVER_PAGE]: number;
  [AppConstants.MY_EVENTS_OVER_TOTAL_PAGE]: number;
  /** Also the pull-to-refresh flag, whose constant names the same field. */
  [AppConstants.MY_EVENTS_OVER_FOOTER_LOADING]: boolean;
  [AppConstants.MY_EVENTS_UPCOMING_PAGE]: number;
  [AppConstants.MY_EVENTS_UPCOMING_TOTAL_PAGE]: number;
  [AppConstants.MY_EVENTS_UPCOMING_FOOTER_LOADING]: boolean;
}

export const myEventsSlice = defineSlice('MY_EVENTS', {
  initial: (): MyEventsState => ({
    [AppConstants.MY_EVENTS_UPCOMING_DATA]: [],
    [AppConstants.MY_EVENTS_UPCOMING_REQUEST_LOADING]: false,
    [AppConstants.MY_EVENTS_UPCOMING_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.MY_EVENTS_OVER_DATA]: [],
    [AppConstants.MY_EVENTS_OVER_REQUEST_LOADING]: false,
    [AppConstants.MY_EVENTS_OVER_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.MY_EVENTS_OVER_PAGE]: 0,
    [AppConstants.MY_EVENTS_OVER_TOTAL_PAGE]: 0,
    [AppConstants.MY_EVENTS_OVER_FOOTER_LOADING]: false,
    [AppConstants.MY_EVENTS_UPCOMING_PAGE]: 0,
    [AppConstants.MY_EVENTS_UPCOMING_TOTAL_PAGE]: 0,
    [AppConstants.MY_EVENTS_UPCOMING_FOOTER_LOADING]: false,
  }),
});
export const { update: updateMyEventsUIConstraints, reset: resetMyEventsState } = myEventsSlice;
