/*
 * Declares six parts of the store: the device with its login, location and call flags, the
 * onboarding screen, the server settings, the vendor's permissions, the invite link and the
 * analytics request. Each part pairs a state type with a factory for its first value, and
 * defineSlice ties the pair to a root key. The update and reset functions are then taken off the
 * slice and exported under names of their own. The device slice alone has a separate reset value,
 * which differs from its first value in a single flag.
 */
import { AppConstants } from '@/model/constants';
import type { LoginSide, VendorPermissions } from '@/model/records/accounts';
import type { VideoCallInfo } from '@/model/records/calls';
import type { DynamicMessages, MaintenanceStatus, ServerSettings } from '@/model/records/settings';

import { noRecord } from '../noRecord';
import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/**
 * The keys are computed from AppConstants, which TypeScript accepts in an interface only if the
 * constant has a literal or unique symbol type. Widening one of those constants to a plain string
 * would break this declaration.
 */
export interface DeviceState {
  /** The stored records are still being read, so no screens are chosen yet. */
  [AppConstants.DEVICE_ROUTE_LOADING]: boolean;
  /**
   * Separate from the skipped flags below. They all start false, so screens must also handle a
   * user who is neither logged in nor a guest.
   */
  [AppConstants.DEVICE_IS_LOGGED_IN]: boolean;
  /** The user looks around as a guest. */
  [AppConstants.DEVICE_IS_LOGIN_SKIPPED]: boolean;
  [AppConstants.DEVICE_IS_LOGIN_SKIPPED_APPLE]: boolean;
  [AppConstants.DEVICE_IS_WELCOME_SCREEN_SKIPPED]: boolean;
  [AppConstants.DEVICE_IS_INTERNET_CONNECTED]: boolean;
  [AppConstants.DEVICE_SAFEAREA_VIEW_IS_VISIBLE]: boolean;
  /**
   * Goes back to '' on a reset, so a token that is still needed afterwards has to be written
   * again.
   */
  [AppConstants.DEVICE_FCM_TOKEN]: string;
  [AppConstants.DEVICE_LOGIN_SCREEN_TYPE]: LoginSide | '';
  /** Whether the account may not create live events; pending while the server is asked. */
  [AppConstants.DEVICE_CREATE_EVENT_BLOCK]: boolean | typeof AppConstants.PENDING;

  /** The location sheet is open. */
  [AppConstants.DEVICE_IS_LOCTION_POPUP]: boolean;
  [AppConstants.DEVICE_IS_LOCTION_POPUP_MANUAL_ADDRESS_SELECTED]: boolean;
  /** The prompt to switch on the location service is open. */
  [AppConstants.DEVICE_TURN_ON_GPS_LOCTION_POPUP]: boolean;

  /** An answered call is being resumed. */
  [AppConstants.DEVICE_VIDEO_CALL_LOADING]: boolean;
  [AppConstants.DEVICE_IS_VIDEO_CALL]: boolean;
  /** A call is being placed. */
  [AppConstants.DEVICE_IS_VIDEO_CALLING]: boolean;
  /**
   * Held apart from the call flags, so a flag can be true while this is still undefined. Check it
   * before reading a field.
   */
  [AppConstants.DEVICE_VIDEO_CALL_DATA]: VideoCallInfo | undefined;
  [AppConstants.DEVICE_VIDEO_CALL_ERROR_MESSAGE]: string | undefined;
  /** The notice of an unanswered call is open, with its first sentence and the shop's number. */
  [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING]: boolean;
  [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING_MESSAGE]: string;
  [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING_PHONE_CALL_NUMBER]: string;

  /** Added at run time. */
  [AppConstants.DEVICE_EXTRA_DATA_LOADING]?: boolean;
  /**
   * Like its loading flag, this is in neither the first value nor the reset value, so it reads as
   * undefined until something is written.
   */
  [AppConstants.DEVICE_EXTRA_DATA]?: MaintenanceStatus;
}

/**
 * A function and not a constant, so the first state and each reset get an object of their own.
 * Four flags start true: the route and call loading flags, the internet connection and the safe
 * area. Code that reads the connection before anything has been written therefore sees the app as
 * online.
 */
const initialDevice = (): DeviceState => ({
  [AppConstants.DEVICE_ROUTE_LOADING]: true,
  [AppConstants.DEVICE_IS_LOGGED_IN]: false,
  [AppConstants.DEVICE_IS_LOGIN_SKIPPED]: false,
  [AppConstants.DEVICE_IS_LOGIN_SKIPPED_APPLE]: false,
  [AppConstants.DEVICE_IS_WELCOME_SCREEN_SKIPPED]: false,
  [AppConstants.DEVICE_IS_INTERNET_CONNECTED]: true,
  [AppConstants.DEVICE_SAFEAREA_VIEW_IS_VISIBLE]: true,
  [AppConstants.DEVICE_FCM_TOKEN]: '',
  [AppConstants.DEVICE_LOGIN_SCREEN_TYPE]: '',
  [AppConstants.DEVICE_CREATE_EVENT_BLOCK]: false,

  [AppConstants.DEVICE_IS_LOCTION_POPUP]: false,
  [AppConstants.DEVICE_IS_LOCTION_POPUP_MANUAL_ADDRESS_SELECTED]: false,
  [AppConstants.DEVICE_TURN_ON_GPS_LOCTION_POPUP]: false,

  [AppConstants.DEVICE_VIDEO_CALL_LOADING]: true,
  [AppConstants.DEVICE_IS_VIDEO_CALL]: false,
  [AppConstants.DEVICE_IS_VIDEO_CALLING]: false,
  [AppConstants.DEVICE_VIDEO_CALL_DATA]: undefined,
  [AppConstants.DEVICE_VIDEO_CALL_ERROR_MESSAGE]: undefined,
  [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING]: false,
  [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING_MESSAGE]: '',
  [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING_PHONE_CALL_NUMBER]: '',
});

export const deviceSlice = defineSlice('app', AppConstants.DEVICE_ROOT, {
  initial: initialDevice,
  // The override has to follow the spread, because the later key wins: initialDevice() gives false
  // for the location sheet and the reset ends with true. The rest returns to its first value, so
  // the user counts as logged out and DEVICE_ROUTE_LOADING is true again until other code clears
  // it.
  reset: () => ({ ...initialDevice(), [AppConstants.DEVICE_IS_LOCTION_POPUP]: true }),
});
export const { update: updateDeviceUIConstraints, reset: resetDeviceState } = deviceSlice;

interface WelcomeScreenState {
  /**
   * Nothing here ties the loading flag to the status, so code that finishes a request has to write
   * both.
   */
  [AppConstants.WELCOME_SCREEN_REQEUST_LOADING]: boolean;
  [AppConstants.WELCOME_SCREEN_REQUEST_STATUS]: RequestStatus;
  /**
   * Typed as undefined, and the errors below as never[], so the compiler accepts no real content
   * in either. Widen the type before storing something.
   */
  [AppConstants.WELCOME_SCREEN_DATA]: undefined;
  [AppConstants.WELCOME_SCREEN_ERRORS]: never[];
  /** The onboarding page that opens first. */
  [AppConstants.WELCOME_SCREEN_INDEX]: number;
}

export const welcomeScreenSlice = defineSlice('app', AppConstants.WELCOME_SCREEN_ROOT, {
  initial: (): WelcomeScreenState => ({
    [AppConstants.WELCOME_SCREEN_REQEUST_LOADING]: false,
    [AppConstants.WELCOME_SCREEN_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.WELCOME_SCREEN_DATA]: undefined,
    [AppConstants.WELCOME_SCREEN_ERRORS]: [],
    [AppConstants.WELCOME_SCREEN_INDEX]: 0,
  }),
});
export const { update: updateWelcomeScreenUIConstraints, reset: resetWelcomeScreenState } =
  welcomeScreenSlice;

interface SettingsState {
  [AppConstants.SETTINGS_REQUEST_LOADING]: boolean;
  [AppConstants.SETTINGS_REQUEST_STATUS]: RequestStatus;
  [AppConstants.SETTINGS_DATA]: ServerSettings;
  [AppConstants.SETTINGS_DATA_DYNAMIC_MESSAGES]: DynamicMessages;
  /** The PIN codes where the app serves. */
  [AppConstants.SETTINGS_DATA_SERVICEABLE_PINCODES]: string[];
  [AppConstants.SETTINGS_ERROR]: never[];
}

export const settingsSlice = defineSlice('app', AppConstants.SETTINGS_ROOT, {
  // The PIN code list starts empty, so until it is filled a lookup with includes() is false for
  // each code. To tell "not loaded" from "not served", look at the request status as well.
  initial: (): SettingsState => ({
    [AppConstants.SETTINGS_REQUEST_LOADING]: false,
    [AppConstants.SETTINGS_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.SETTINGS_DATA]: noRecord(),
    [AppConstants.SETTINGS_DATA_DYNAMIC_MESSAGES]: {},
    [AppConstants.SETTINGS_DATA_SERVICEABLE_PINCODES]: [],
    [AppConstants.SETTINGS_ERROR]: [],
  }),
});
export const { update: updateSettingsUIConstraints, reset: resetSettingsState } = settingsSlice;

interface VendorPermissionState {
  [AppConstants.VENDOR_PERMISSION_REQUEST_LOADING]: boolean;
  [AppConstants.VENDOR_PERMISSION_REQUEST_STATUS]: RequestStatus;
  /**
   * Starts as {}, so a permission that hasn't been loaded reads as undefined, and a plain truth
   * test takes it as not granted.
   */
  [AppConstants.VENDOR_PERMISSION_DATA]: VendorPermissions;
}

export const vendorPermissionSlice = defineSlice('app', AppConstants.VENDOR_PERMISSION_ROOT, {
  initial: (): VendorPermissionState => ({
    [AppConstants.VENDOR_PERMISSION_REQUEST_LOADING]: false,
    [AppConstants.VENDOR_PERMISSION_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.VENDOR_PERMISSION_DATA]: {},
  }),
});
export const { update: updateVendorPermissionUIConstraints, reset: resetVendorPermissionState } =
  vendorPermissionSlice;

interface DynamicLinkState {
  /**
   * Required by the type, so clearing the invite means writing '' and not removing the key.
   */
  [AppConstants.DYNAMIC_LINK_INVITE_ID]: string;
}

export const dynamicLinkSlice = defineSlice('app', AppConstants.DYNAMIC_LINK_ROOT, {
  initial: (): DynamicLinkState => ({ [AppConstants.DYNAMIC_LINK_INVITE_ID]: '' }),
});
export const { update: updateDynamicLinkUIConstraints, reset: resetDynamicLinkState } =
  dynamicLinkSlice;

interface FirebaseAnalyticsState {
  [AppConstants.FIREBASE_ANALYTICS_REQUEST_LOADING]: boolean;
  [AppConstants.FIREBASE_ANALYTICS_REQUEST_STATUS]: RequestStatus;
  [AppConstants.FIREBASE_ANALYTICS_DATA]: never[];
}

export const firebaseAnalyticsSlice = defineSlice('app', AppConstants.FIREBASE_ANALYTICS_ROOT, {
  initial: (): FirebaseAnalyticsState => ({
    [AppConstants.FIREBASE_ANALYTICS_REQUEST_LOADING]: false,
    [AppConstants.FIREBASE_ANALYTICS_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.FIREBASE_ANALYTICS_DATA]: [],
  }),
});
export const { update: updatefirebaseAnalyticsUIConstraints, reset: resetfirebaseAnalyticsState } =
  firebaseAnalyticsSlice;
