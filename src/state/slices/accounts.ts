/*
 * Holds what the app knows of an account and of the forms and dialogs around it. An `initial`
 * function gives each slice its record, from which defineSlice makes read, update and reset.
 * Updates and resets are thunks: nothing happens before they are dispatched. An update merges one
 * level deep into the live record, while a reset puts a new record in its place, so optional
 * fields missing from `initial` are gone after it. Slices owned by 'page' keep what is typed or
 * checked apart for each page; the others are the app's.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord, OtherRoleNotice } from '@/model/records/accounts';
import type { UploadedFile } from '@/model/records/files';
import type { RewardItem } from '@/model/records/rewards';
import type { PickedFile } from '@/platform/media/pictures';

import { emptyStatus, unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

export const signupSlice = defineSlice('app', AppConstants.SIGNUP_ROOT, { initial: () => ({}) });

export interface LoginState {
  [AppConstants.LOGIN_REQEUST_LOADING]: boolean;
  [AppConstants.LOGIN_REQUEST_STATUS]: RequestStatus;
  [AppConstants.OTHER_ROLE_ERROR]: OtherRoleNotice;
  /**
   * One field holds the whole form, and updates merge no deeper than the top level: a form written
   * with the e-mail address alone would lose the password, so an update has to bring both.
   */
  [AppConstants.LOGIN_FORM]: {
    [AppConstants.LOGIN_FORM_EMAIL]: string;
    [AppConstants.LOGIN_FORM_PASSWORD]: string;
  };
  /** Held and never written. */
  [AppConstants.LOGIN_API_AUTHORISATION_TOKEN]: string;
  [AppConstants.LOGIN_ERRORS]: never[];
}

export const loginSlice = defineSlice('app', AppConstants.LOGIN_ROOT, {
  // A function, since updates write into the record itself: were one object shared, a reset would
  // bring back everything written to it, the last typed form included.
  initial: (): LoginState => ({
    [AppConstants.LOGIN_REQEUST_LOADING]: false,
    [AppConstants.LOGIN_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.OTHER_ROLE_ERROR]: {},
    [AppConstants.LOGIN_FORM]: {
      [AppConstants.LOGIN_FORM_EMAIL]: '',
      [AppConstants.LOGIN_FORM_PASSWORD]: '',
    },
    [AppConstants.LOGIN_API_AUTHORISATION_TOKEN]: '',
    [AppConstants.LOGIN_ERRORS]: [],
  }),
});
/**
 * Neither function uses `this`, so both can be taken out of the slice and passed around.
 */
export const { update: updateLoginUIConstraints, reset: resetLoginState } = loginSlice;

interface UserState {
  /** Unset or without a token while nobody is signed in. */
  [AppConstants.USER_DATA]: LoginRecord | undefined;
  [AppConstants.USER_LOGGED_IN_FROM_APPLE]: boolean;
}

/**
 * signedIn reads the account here, and a running request compares its token with the one at the
 * start: started with 'a' and ended with 'b', it raises no alert for a failure. Sign-in has to put
 * a new object here: a token changed inside the old one would change on both sides of that
 * comparison and look like the same account.
 */
export const userSlice = defineSlice('app', AppConstants.USER_ROOT, {
  initial: (): UserState => ({
    [AppConstants.USER_DATA]: undefined,
    [AppConstants.USER_LOGGED_IN_FROM_APPLE]: false,
  }),
});
export const { update: updateUserUIConstraints, reset: resetUserState } = userSlice;

interface SkipLoginState {
  /** The prompt that asks a guest to sign in is open. */
  [AppConstants.SKIP_LOGIN_IS_MODAL_VISIBLE]: boolean;
  [AppConstants.SKIP_LOGIN_REQUEST_LOADING]: boolean;
  [AppConstants.SKIP_LOGIN_REQUEST_STATUS]: RequestStatus;
  /** Added at run time: leaving the prompt also opens the home tab. */
  [AppConstants.SKIP_LOGIN_IS_FULL_MODAL_VISIBLE]?: boolean;
}

/**
 * The optional flag for the full prompt is left out of `initial`: it reads as undefined, which
 * counts as false, until an update adds it, and a reset takes it away again.
 */
export const skipLoginSlice = defineSlice('app', AppConstants.SKIP_LOGIN_ROOT, {
  initial: (): SkipLoginState => ({
    [AppConstants.SKIP_LOGIN_IS_MODAL_VISIBLE]: false,
    [AppConstants.SKIP_LOGIN_REQUEST_LOADING]: false,
    [AppConstants.SKIP_LOGIN_REQUEST_STATUS]: unsetStatus(),
  }),
});
export const { update: updateSkipLoginUIConstraints, reset: resetSkipLoginState } = skipLoginSlice;

/** Whether a mobile number has passed its one-time code. */
export type NumberCheck = 'pending' | 'verified';

export interface EditProfileState {
  [AppConstants.EDIT_PROFILE_NAME]: string;
  [AppConstants.EDIT_PROFILE_USERNAME]: string;
  [AppConstants.EDIT_PROFILE_EMAIL]: string;
  /** The dial code with its plus sign. */
  [AppConstants.EDIT_PROFILE_COUNTRY_CODE]: string;
  [AppConstants.EDIT_PROFILE_PHONE_NUMBER]: string;
  /** "DD/MM/YYYY", like the anniversary. */
  [AppConstants.EDIT_PROFILE_DOB]: string | null;
  [AppConstants.EDIT_PROFILE_ANNIVERSARY_DATE]: string | null;
  [AppConstants.EDIT_PROFILE_GENDER_STATUS]: string;
  [AppConstants.EDIT_PROFILE_MARITAL_STATUS]: string;
  [AppConstants.EDIT_PROFILE_LOGIN_TYPE]: string;
  [AppConstants.EDIT_PROFILE_IS_NOTIFY_ON_WHATSAPP]: boolean;
  [AppConstants.EDIT_PROFILE__IS_NOTIFY_ON_EMAIL]: boolean;
  [AppConstants.EDIT_PROFILE_IS_NOTIFY_ON_NUMBER]: boolean;
  [AppConstants.EDIT_PROFILE_REQUEST_LOADING]: boolean;
  /**
   * Starts as false where the other slices here start with a status object, so check it before
   * reading its members.
   */
  [AppConstants.EDIT_PROFILE_REQUEST_STATUS]: RequestStatus | false;
  /** The current picture's address, the picked file, or the reply to its upload. */
  [AppConstants.EDIT_PROFILE_PHOTO]: string | PickedFile | Partial<UploadedFile>;
  /**
   * Compare it with 'verified': 'pending' is a non-empty string and counts as true in a plain
   * test.
   */
  [AppConstants.EDIT_PROFILE_NUMBER_VERIFIED]: NumberCheck;
}

export const editProfileSlice = defineSlice('app', AppConstants.EDIT_PROFILE_ROOT, {
  // The photo starts as {}, which is truthy and has no address: only a look at what it holds tells
  // whether there is a picture. Dates start as null, unlike the empty texts around them.
  initial: (): EditProfileState => ({
    [AppConstants.EDIT_PROFILE_NAME]: '',
    [AppConstants.EDIT_PROFILE_USERNAME]: '',
    [AppConstants.EDIT_PROFILE_EMAIL]: '',
    [AppConstants.EDIT_PROFILE_COUNTRY_CODE]: '',
    [AppConstants.EDIT_PROFILE_PHONE_NUMBER]: '',
    [AppConstants.EDIT_PROFILE_DOB]: null,
    [AppConstants.EDIT_PROFILE_ANNIVERSARY_DATE]: null,
    [AppConstants.EDIT_PROFILE_GENDER_STATUS]: '',
    [AppConstants.EDIT_PROFILE_MARITAL_STATUS]: '',
    [AppConstants.EDIT_PROFILE_LOGIN_TYPE]: '',
    [AppConstants.EDIT_PROFILE_IS_NOTIFY_ON_WHATSAPP]: false,
    [AppConstants.EDIT_PROFILE__IS_NOTIFY_ON_EMAIL]: false,
    [AppConstants.EDIT_PROFILE_IS_NOTIFY_ON_NUMBER]: false,
    [AppConstants.EDIT_PROFILE_REQUEST_LOADING]: false,
    [AppConstants.EDIT_PROFILE_REQUEST_STATUS]: false,
    [AppConstants.EDIT_PROFILE_PHOTO]: {},
    [AppConstants.EDIT_PROFILE_NUMBER_VERIFIED]: 'pending',
  }),
});
/**
 * A reset during a request gives the reply another record to meet: with `fills` the reply is
 * dropped, without it a success is still written, into the new record.
 */
export const { update: updateEditProfileUIConstraints, reset: resetEditProfileState } =
  editProfileSlice;

interface CheckDataState {
  [AppConstants.CHECK_DATA_REQUEST_LOADING]: boolean;
  [AppConstants.CHECK_DATA_REQUEST_STATUS]: RequestStatus;
  /** The typed e-mail address, user name or number is taken. */
  [AppConstants.CHECK_DATA_FOR_EMAIL]: boolean;
  [AppConstants.CHECK_DATA_FOR_USERNAME]: boolean;
  /**
   * false means both not checked yet and found free, so it doesn't tell by itself whether a check
   * took place.
   */
  [AppConstants.CHECK_DATA_FOR_MOBILE]: boolean;
  [AppConstants.CHECK_DATA_FOR_MOBILE_MESSAGE]: string;
  /** An edited e-mail address or user name still waits for a good check. */
  [AppConstants.CHECK_DATA_ON_BLUR]: boolean;
}

export const checkDataSlice = defineSlice('page', AppConstants.CHECK_DATA_ROOT, {
  initial: (): CheckDataState => ({
    [AppConstants.CHECK_DATA_REQUEST_LOADING]: false,
    [AppConstants.CHECK_DATA_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.CHECK_DATA_FOR_EMAIL]: false,
    [AppConstants.CHECK_DATA_FOR_USERNAME]: false,
    [AppConstants.CHECK_DATA_FOR_MOBILE]: false,
    [AppConstants.CHECK_DATA_FOR_MOBILE_MESSAGE]: '',
    [AppConstants.CHECK_DATA_ON_BLUR]: false,
  }),
});
export const { update: updateCheckDataUIConstraints, reset: resetCheckDataState } = checkDataSlice;

/** What a passed one-time code is for. */
export type VerificationFlow = 'edit_profile' | 'apply_for_buddy' | 'reward_store';

interface VerifyMobileOtpState {
  [AppConstants.VERIFY_MOBILE_OTP_REQUEST_LOADING]: boolean;
  [AppConstants.VERIFY_MOBILE_OTP_REQUEST_STATUS]: RequestStatus;
  [AppConstants.VERIFY_MOBILE_OTP_IS_MODAL_VISIBLE]: boolean;
  /** Without its country code. */
  [AppConstants.VERIFY_MOBILE_OTP_PHONE_NUMBER]: string;
  [AppConstants.VERIFY_MOBILE_OTP_SCREEN]: VerificationFlow | '';
}

export const verifyMobileOtpSlice = defineSlice('app', AppConstants.VERIFY_MOBILE_OTP_ROOT, {
  initial: (): VerifyMobileOtpState => ({
    [AppConstants.VERIFY_MOBILE_OTP_REQUEST_LOADING]: false,
    [AppConstants.VERIFY_MOBILE_OTP_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.VERIFY_MOBILE_OTP_IS_MODAL_VISIBLE]: false,
    [AppConstants.VERIFY_MOBILE_OTP_PHONE_NUMBER]: '',
    [AppConstants.VERIFY_MOBILE_OTP_SCREEN]: '',
  }),
});
export const { update: updateVerifyMobileOtpUIConstraints, reset: resetVerifyMobileOtpState } =
  verifyMobileOtpSlice;

export interface MobileState {
  [AppConstants.MOBILE_MODAL_IS_VISIBLE]: boolean;
  [AppConstants.MOBILE_NUMBER_INPUT]: string;
  [AppConstants.MOBILE_REQUEST_LOADING]: boolean;
  [AppConstants.MOBILE_REQUEST_STATUS]: RequestStatus;
  [AppConstants.MOBILE_NUMBER_IS_VERIFIED]: boolean;
  /** What goes into the reward cart once there is a number. */
  product?: RewardItem;
}

export const mobileSlice = defineSlice('app', AppConstants.MOBILE_ROOT, {
  // `product` isn't set here, so a reset also forgets the reward that waited for a number. An
  // update that leaves it out keeps the old one, since the merge touches just the fields it gets.
  initial: (): MobileState => ({
    [AppConstants.MOBILE_MODAL_IS_VISIBLE]: false,
    [AppConstants.MOBILE_NUMBER_INPUT]: '',
    [AppConstants.MOBILE_REQUEST_LOADING]: false,
    [AppConstants.MOBILE_REQUEST_STATUS]: emptyStatus(),
    [AppConstants.MOBILE_NUMBER_IS_VERIFIED]: false,
  }),
});
export const { update: updateMobileNumberUIConstraints, reset: resetMobileNumberState } =
  mobileSlice;

interface AccountDeleteState {
  [AppConstants.ACCOUNT_DELETE_REQUEST_LOADING]: boolean;
  [AppConstants.ACCOUNT_DELETE_REQUEST_STATUS]: RequestStatus;
  [AppConstants.ACCOUNT_DELETE_REASON]: string;
  [AppConstants.ACCOUNT_DELETE_OTHER_REASON]: string;
}

/**
 * The page's own, so a reason typed on one page neither shows on another nor is cleared by its
 * reset.
 */
export const accountDeleteSlice = defineSlice('page', AppConstants.ACCOUNT_DELETE_ROOT, {
  initial: (): AccountDeleteState => ({
    [AppConstants.ACCOUNT_DELETE_REQUEST_LOADING]: false,
    [AppConstants.ACCOUNT_DELETE_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.ACCOUNT_DELETE_REASON]: '',
    [AppConstants.ACCOUNT_DELETE_OTHER_REASON]: '',
  }),
});
export const { update: updateAccountDeleteUIConstraints, reset: resetAccountDeleteState } =
  accountDeleteSlice;
