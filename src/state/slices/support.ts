/*
 * Holds what two support forms and the landing page keep in the store: typed fields, their
 * starting values and the actions that write them. `defineSlice` gets each record's root and an
 * `initial` function, which builds new arrays and file holders whenever it is called, so that
 * stores share none. Screens dispatch an update with the fields that change, and read the record
 * through the slice. The field names come from `AppConstants`, so a type and its starting values
 * have to use the same constants.
 */
import { AppConstants } from '@/model/constants';
import type { HeldFile } from '@/model/records/files';
import type { BannerImage } from '@/model/records/settings';
import type { FormProblem } from '@/services/helper';

import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

export interface ContactUsState {
  [AppConstants.CONTACT_US_REQUEST_LOADING]: boolean;
  [AppConstants.CONTACT_US_REQUEST_STATUS]: RequestStatus;
  /**
   * The type admits only an empty array; storing items here takes a real element type first.
   */
  [AppConstants.CONTACT_US_DATA]: never[];
  [AppConstants.CONTACT_US_FULL_NAME]: string;
  [AppConstants.CONTACT_US_PHONE_NUMBER]: string;
  [AppConstants.CONTACT_US_EMAIL]: string;
  [AppConstants.CONTACT_US_MESSAGE]: string;
  [AppConstants.CONTACT_US_USER_TYPE]: string;
  /**
   * Starts as `{}`, which stands for no file: without a `path` it doesn't count as unsent, and
   * `addressOf` gives '' for it.
   */
  [AppConstants.CONTACT_US_IMAGE]: HeldFile;
  [AppConstants.CONTACT_US_ERRORS]: FormProblem[];
}

export const contactUsSlice = defineSlice('page', AppConstants.CONTACT_US_ROOT, {
  initial: (): ContactUsState => ({
    [AppConstants.CONTACT_US_REQUEST_LOADING]: false,
    [AppConstants.CONTACT_US_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.CONTACT_US_DATA]: [],
    [AppConstants.CONTACT_US_FULL_NAME]: '',
    [AppConstants.CONTACT_US_PHONE_NUMBER]: '',
    [AppConstants.CONTACT_US_EMAIL]: '',
    [AppConstants.CONTACT_US_MESSAGE]: '',
    [AppConstants.CONTACT_US_USER_TYPE]: '',
    [AppConstants.CONTACT_US_IMAGE]: {},
    [AppConstants.CONTACT_US_ERRORS]: [],
  }),
});
/**
 * Each slice calls its action creators `update` and `reset`, so they get names of their own here
 * to be exported side by side.
 */
export const { update: updateContactUsUIConstraints, reset: resetContactUsState } = contactUsSlice;

export interface SupportCenterState {
  [AppConstants.SUPPORT_CENTER_REQUEST_LOADING]: boolean;
  [AppConstants.SUPPORT_CENTER_REQUEST_STATUS]: RequestStatus;
  [AppConstants.SUPPORT_CENTER_DATA]: never[];
  [AppConstants.SUPPORT_CENTER_FULL_NAME]: string;
  [AppConstants.SUPPORT_CENTER_PHONE_NUMBER]: string;
  [AppConstants.SUPPORT_CENTER_EMAIL]: string;
  [AppConstants.SUPPORT_CENTER_MESSAGE]: string;
  /**
   * This field and the other user type below have no counterpart in the contact form, so the two
   * records are not interchangeable.
   */
  [AppConstants.SUPPORT_CENTER_STORE_NAME]: string;
  [AppConstants.SUPPORT_CENTER_USER_TYPE]: string;
  [AppConstants.SUPPORT_CENTER_USER_OTHER_TYPE]: string;
  [AppConstants.SUPPORT_CENTER_IMAGE]: HeldFile;
  [AppConstants.SUPPORT_CENTER_ERRORS]: FormProblem[];
}

export const supportCenterSlice = defineSlice('page', AppConstants.SUPPORT_CENTER_ROOT, {
  initial: (): SupportCenterState => ({
    [AppConstants.SUPPORT_CENTER_REQUEST_LOADING]: false,
    [AppConstants.SUPPORT_CENTER_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.SUPPORT_CENTER_DATA]: [],
    [AppConstants.SUPPORT_CENTER_FULL_NAME]: '',
    [AppConstants.SUPPORT_CENTER_PHONE_NUMBER]: '',
    [AppConstants.SUPPORT_CENTER_EMAIL]: '',
    [AppConstants.SUPPORT_CENTER_MESSAGE]: '',
    [AppConstants.SUPPORT_CENTER_STORE_NAME]: '',
    [AppConstants.SUPPORT_CENTER_USER_TYPE]: '',
    [AppConstants.SUPPORT_CENTER_USER_OTHER_TYPE]: '',
    [AppConstants.SUPPORT_CENTER_IMAGE]: {},
    [AppConstants.SUPPORT_CENTER_ERRORS]: [],
  }),
});
export const { update: updateSupportCenterUIConstraints, reset: resetSupportCenterState } =
  supportCenterSlice;

interface LandingPageState {
  [AppConstants.LANDING_PAGE_REQUEST_LOADING]: boolean;
  [AppConstants.LANDING_PAGE_REQUEST_STATUS]: RequestStatus;
  /**
   * The list is empty at the start too, so its length alone can't tell banners that were not
   * loaded yet from a server that has none.
   */
  [AppConstants.LANDING_PAGE_BANNER_IMAGES_DATA]: BannerImage[];
}

export const landingPageSlice = defineSlice('app', AppConstants.LANDING_PAGE_ROOT, {
  initial: (): LandingPageState => ({
    [AppConstants.LANDING_PAGE_REQUEST_LOADING]: false,
    [AppConstants.LANDING_PAGE_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.LANDING_PAGE_BANNER_IMAGES_DATA]: [],
  }),
});
export const { update: updateLandingPageUIConstraints, reset: resetLandingPageState } =
  landingPageSlice;
