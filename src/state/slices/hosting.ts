/*
 * Declares the slices for people who hold events: the host's events and creation form, a buddy's
 * scheduling form, and the user's lists of upcoming and past events. Form fields are kept flat
 * beside the request flags and statuses, so a single updater per slice covers typing, uploading
 * and the outcome of a request. The host's slice spreads a shared cleared state into its initial
 * one and resets to that cleared state, which lacks the video link. The other two pass only an
 * initial state. Empty form fields are mostly '', and optional keys are undefined until something
 * writes them.
 */
import { AppConstants } from '@/model/constants';
import type {
  EventServiceType,
  EventSessionType,
  EventType,
  ZavuEvent,
} from '@/model/records/events';
import type { FileField } from '@/model/records/files';
import type { FormProblem } from '@/services/helper';

import { noRecord } from '../noRecord';
import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/** The host's own events, the form that makes them and the state of a running broadcast. */
interface VendorEventState {
  [AppConstants.VENDOR_EVENT_DATA]: ZavuEvent[];
  [AppConstants.VENDOR_EVENT_REQUEST_LOADING]: boolean;
  [AppConstants.VENDOR_EVENT_REQUEST_STATUS]: RequestStatus;
  /**
   * Starts as an empty object, and a reset puts an empty object back. An object is truthy even
   * when empty, so check for a field of the event before relying on it.
   */
  [AppConstants.VENDOR_GO_ZAVU_DATA]: Partial<ZavuEvent>;

  /**
   * The image and its link are separate fields, and both start as ''. Changing one does not change
   * the other.
   */
  [AppConstants.VENDOR_EVENT_IMAGE]: FileField;
  [AppConstants.VENDOR_EVENT_IMAGE_LINK]: string;
  [AppConstants.VENDOR_EVENT_TITLE]: string;
  /**
   * '' stands for no choice yet, here and in the two fields below. Rule it out before passing the
   * value on as an EventType.
   */
  [AppConstants.VENDOR_EVENT_CATEGORY]: EventType | '';
  [AppConstants.VENDOR_EVENT_SERVICE_TYPE]: EventServiceType | '';
  [AppConstants.VENDOR_EVENT_SESSION_TYPE]: EventSessionType | '';
  /**
   * Starts as '' and may hold a Date or text, so narrow it before calling Date methods; the empty
   * string has none.
   */
  [AppConstants.VENDOR_EVENT_DATE]: Date | string;
  /** "HH:mm:ss". */
  [AppConstants.VENDOR_EVENT_START_TIME]: string;
  /**
   * Kept as text like the start time. Padded times compare correctly as strings, for example
   * "09:30:00" before "10:00:00", but '' sorts before every time, so an unset end would look
   * earlier than any start.
   */
  [AppConstants.VENDOR_EVENT_END_TIME]: string;
  [AppConstants.VENDOR_EVENT_BOTTON_NAME]: string;
  [AppConstants.VENDOR_EVENT_BOTTON_LINK]: string;
  [AppConstants.VENDOR_EVENT_WHATSAPP_NUMBER]: string;
  /** A picked video, or the address of a stored one. Gone after a reset. */
  [AppConstants.VENDOR_EVENT_VIDEO_LINK]?: FileField | null;
  [AppConstants.VENDOR_EVENT_ERROR]: FormProblem[];
  /**
   * Creating an event has its own flag and status, apart from those of loading the host's list, so
   * that the form and the list can be busy or fail independently.
   */
  [AppConstants.VENDOR_CREATE_EVENT_REQUEST_LOADING]: boolean;
  [AppConstants.VENDOR_CREATE_EVENT_REQUEST_STATUS]: RequestStatus;
  /** Percent, as text with two decimals while a video uploads. */
  [AppConstants.VENDOR_CREATE_EVENT_PROGRESS_LOADING]: number | string;

  [AppConstants.VENDOR_ZAVU_EVENT_REQUEST_STATUS]: RequestStatus;
  /**
   * The key is required though its value may be undefined, so both the initial and the cleared
   * state must name it. That differs from the video link, whose key is absent after a reset.
   */
  [AppConstants.VENDOR_ZAVU_EVENT_SLOT_ID]: string | undefined;

  /** Held and never written. */
  [AppConstants.VENDOR_EVENT_PAGE_NUMBER]: number;
  [AppConstants.VENDOR_EVENT_PULL_TO_REFRESH_LOADING]: boolean;
}

/**
 * Builds what a reset leaves, which clears the list of events as well as the form: a reset after
 * submitting also empties VENDOR_EVENT_DATA. The initial state spreads it too, so a default
 * changed here applies in both places.
 */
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

export const vendorEventSlice = defineSlice('page', AppConstants.VENDOR_EVENT_ROOT, {
  // Adds the video link as null. After a reset the key is missing and reads as undefined, so a
  // check for no video has to accept null, undefined and the '' that a FileField may hold; `!link`
  // covers the three.
  initial: (): VendorEventState => ({
    ...clearedVendorEvent(),
    [AppConstants.VENDOR_EVENT_VIDEO_LINK]: null,
  }),
  reset: clearedVendorEvent,
});
export const { update: updateVendorEventUIConstraints, reset: resetVendorEventState } =
  vendorEventSlice;

/** A buddy's form for scheduling an event or going live at once. */
interface UserEventState {
  /** The event being edited, as it was. */
  [AppConstants.USER_EVENT_DATA]: Partial<ZavuEvent>;
  /**
   * Separate flags cover the form's request, the event image and the profile image, so one upload
   * ending does not hide that another is still running.
   */
  [AppConstants.USER_EVENT_REQUEST_LOADING]: boolean;
  [AppConstants.USER_EVENT_REQUEST_STATUS]: RequestStatus;
  [AppConstants.USER_EVENT_IMAGE]: FileField;
  [AppConstants.USER_EVENT_IMAGE_LINK]: string;
  [AppConstants.USER_EVENT_IMAGE_LOADING]: boolean;
  [AppConstants.USER_EVENT_PROFILE_IMAGE]: FileField;
  [AppConstants.USER_EVENT_PROFILE_IMAGE_LOADING]: boolean;
  [AppConstants.USER_EVENT_TITLE]: string;
  /**
   * A Date or text, with '' before a choice is made. The start time is a field of its own, so
   * changing the date leaves the time as it was.
   */
  [AppConstants.USER_EVENT_DATE]: Date | string;
  /** "HH:mm:ss". */
  [AppConstants.USER_EVENT_START_TIME]: string;
  [AppConstants.USER_EVENT_PURPOSE]: string;
  /**
   * Stored beside USER_EVENT_PURPOSE, not in place of it, and the button name below has the same
   * kind of pair. Code that clears one of a pair has to clear the other as well if both are to be
   * empty.
   */
  [AppConstants.USER_EVENT_PURPOSE_NEW]: string;
  [AppConstants.USER_EVENT_BUTTON_NAME]: string;
  [AppConstants.USER_EVENT_BUTTON_NAME_NEW]: string;
  [AppConstants.USER_EVENT_BUTTON_LINK]: string;
  [AppConstants.USER_EVENT_WHATSAPP_NUMBER]: string;
  [AppConstants.USER_EVENT_ERROR]: FormProblem[];
  [AppConstants.USER_CREATE_EVENT_REQUEST_LOADING]: boolean;
  [AppConstants.USER_CREATE_EVENT_REQUEST_STATUS]: RequestStatus;
  /** Held and never written. */
  [AppConstants.USER_EVENT_ID]: string;
  [AppConstants.USER_GO_ZAVU_DATA]: object;
  /**
   * Only a number here, unlike the host's progress field, which also takes text.
   */
  [AppConstants.USER_CREATE_EVENT_PROGRESS_LOADING]: number;
  /** Added at run time. */
  [AppConstants.USER_EVENT_USERNAME]?: string;
  /**
   * Like the user name above, it is missing from the initial state. Until it is written it is
   * undefined, while USER_EVENT_IMAGE_LINK starts as ''; a comparison with '' works only for the
   * latter.
   */
  [AppConstants.USER_EVENT_PROFILE_IMAGE_LINK]?: string;
}

/**
 * The whole form starts from this one function, which returns new arrays and objects on each call.
 * No separate reset state is given, so what a reset leaves is up to defineSlice.
 */
export const userEventSlice = defineSlice('page', AppConstants.USER_EVENT_ROOT, {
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

/**
 * Upcoming and past events each have their own list, loading flag, status, page and total, so one
 * list can load or fail without touching the other.
 */
interface MyEventsState {
  [AppConstants.MY_EVENTS_UPCOMING_DATA]: ZavuEvent[];
  [AppConstants.MY_EVENTS_UPCOMING_REQUEST_LOADING]: boolean;
  [AppConstants.MY_EVENTS_UPCOMING_REQUEST_STATUS]: RequestStatus;
  [AppConstants.MY_EVENTS_OVER_DATA]: ZavuEvent[];
  [AppConstants.MY_EVENTS_OVER_REQUEST_LOADING]: boolean;
  [AppConstants.MY_EVENTS_OVER_REQUEST_STATUS]: RequestStatus;
  /**
   * Page and total both start at 0, so `page < total` is false before anything has loaded (0 < 0)
   * and cannot be what triggers the first request. With page 1 of 3 stored it is true, and at 3 of
   * 3 false again.
   */
  [AppConstants.MY_EVENTS_OVER_PAGE]: number;
  [AppConstants.MY_EVENTS_OVER_TOTAL_PAGE]: number;
  /** Also the pull-to-refresh flag, whose constant names the same field. */
  [AppConstants.MY_EVENTS_OVER_FOOTER_LOADING]: boolean;
  [AppConstants.MY_EVENTS_UPCOMING_PAGE]: number;
  [AppConstants.MY_EVENTS_UPCOMING_TOTAL_PAGE]: number;
  /**
   * Unlike the flag for past events, this one carries no note of a shared constant. For past
   * events, a write to the refresh flag also changes the footer flag, since they are one field.
   */
  [AppConstants.MY_EVENTS_UPCOMING_FOOTER_LOADING]: boolean;
}

/**
 * Every key of the type is required and set here, so none of them is missing in the starting
 * state. A field added to MyEventsState without a value here does not compile unless it is
 * optional.
 */
export const myEventsSlice = defineSlice('app', AppConstants.MY_EVENTS_ROOT, {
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
