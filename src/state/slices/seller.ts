/*
 * Covers the seller's side in five slices: the sign-up wizard, the public store profile, the
 * service area, the dashboard, and the zone where the shop is switched on or off. The wizard,
 * dashboard and zone are 'app' slices; the store profile and service area are 'page' slices. They
 * share no fields, so a fact that appears in two of them, such as the shop being online, has to be
 * written to both. Statuses start from three different helpers, so do not assume that an untouched
 * status looks alike across the slices.
 */
import { AppConstants } from '@/model/constants';
import type { FileField } from '@/model/records/files';
import type { SelectOption } from '@/model/records/forms';
import type { Coordinate } from '@/model/records/locations';
import type { ONDCDashboardSummary } from '@/model/records/ondcOrders';
import type { StoreRecord } from '@/model/records/shops';

import { blankStatus, emptyStatus, unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/** The seller sign-up wizard. */
export interface SellerProfileLoginState {
  /**
   * The wizard's fields share one flat record under one long prefix. Blank lines part them into
   * request state, shop and owner, address, documents, and bank details.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_LOADING]: boolean;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_STATUS]: RequestStatus;
  /**
   * Uploading has its own flag, apart from the request flag, so that a file in transit and a form
   * being sent can be told apart.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_IMAGE_LOADING]: boolean;
  /** Percent, as text with two decimals while a video uploads. */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PROGRESS_LOADING]: number | string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_SHOW_BACK]: boolean;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_FROM_BECOME_VENDOR]: boolean;

  /**
   * Names and numbers are kept as the text of the inputs. The phone and WhatsApp numbers are two
   * fields, and a change to one does not carry over to the other here.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STORE_NAME]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_OWNER_NAME]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_WHATSAPP_NUMBER]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PHONE_NUMBER]: string;
  /** Added at run time. */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_EMAIL]?: string;
  /**
   * A file field starts as ''. That is falsy, so a truthiness test shows whether something was
   * picked, whichever form FileField then has.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LOGO]: FileField;
  /**
   * The choices on offer, as options. What the seller picks is a plain string in
   * SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORY_SELECTED, so the two cannot be compared directly.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORIES]: SelectOption[];
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORIES_REQUEST_LOADING]: boolean;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORY_SELECTED]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HEAR_ABOUT_US]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HEAR_ABOUT_US_TEXT]: string;
  /**
   * Acceptance and the visibility of the agreement are two flags: closing the modal does not count
   * as accepting, and a writer has to set the one it means.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_IS_AGREEMENT_ACCEPTED]: boolean;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_AGREEMENT_MODAL_VISIBLE]: boolean;

  /**
   * Text, so that a code that is half typed can be held as it is; its length must be checked
   * before use.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE]: string;
  /** Whether the map supplied the PIN code. */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE_NON_EDITABLE]: boolean;
  /**
   * Starts as 'India', the one text in this form with a filled-in start value. A check for an
   * untouched form must not expect '' here.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_COUNTRY]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STATE]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CITY]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HOUSE]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STREET]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LANDMARK]: string;
  /**
   * Latitude and longitude both start at 0, which is also a legal point on the globe, in the Gulf
   * of Guinea. Being a number therefore does not show that a place was chosen.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LATITUDE]: Coordinate;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LONGITUDE]: Coordinate;
  /** The place on the map, in the two lines that are shown of it. */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_TITLE]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_DETAIL]: string;

  /** The Aadhaar number, or a PAN given in its place. */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_AADHAR_NUMBER]: string;
  /**
   * The document itself; the number above is separate text, so replacing one leaves the other
   * unchanged and both need checking together.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_AADHAR]: FileField;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_PROOF]: FileField;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PAN_CARD_NUMBER]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PAN_PROOF]: FileField;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_COMPANY_NAME]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_FSSAI_LICENSE_NUMBER]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_NUMBER]: string;
  /**
   * The proof that goes with the GST number; it has no part in the case of the flag below.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_PROOF]: FileField;
  /** Despite its name: the seller has none and declares an enrolment number instead. */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HAVE_GST_NUMBER]: boolean;
  /**
   * Depends on the flag above. With false, the start value, the GST number and its proof apply;
   * with true, this enrolment number takes their place. A validator that reads the flag by its
   * name would demand the wrong field.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_ENROLLMENT_NUMBER]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_ENROLLMENT_MODAL_VISIBLE]: boolean;
  /**
   * Starts as null, where most file fields here start as '' and the bank proof image as undefined.
   * A test for `=== ''` misses this one, while a truthiness test covers the three forms.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_DECLARATION_SIGN]: FileField | null;

  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ACCOUNT_HOLDER_NAME]: string;
  /**
   * Must stay text. As a number it would lose leading zeros, and above 2^53 also digits:
   * 9007199254740993 becomes 9007199254740992.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ACCOUNT_NUMBER]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_NAME]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_IFSC_CODE]: string;
  /** The kind of proof. */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_PROOF]: string;
  /**
   * Undefined is its start value, but the key is still required, so `initial` has to list it. The
   * kind of proof above is chosen separately from this image.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_PROOF_IMAGE]: FileField | undefined;
  /**
   * Optional only by content: the key is present from the start with '', so look at the text and
   * not at whether the key exists.
   */
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_UPI_ID]: string;
  [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_QR_CODE_IMAGE]: FileField;
}

export const sellerProfileLoginSlice = defineSlice('app', AppConstants.SELLER_PROFILE_LOGIN_ROOT, {
  // Progress starts as the number 0 but is text during a video upload, so convert it before
  // comparing. As text '9.00' > '10.00' is true, since '9' sorts after '1'; Number('9.00') >
  // Number('10.00') is false. The e-mail key is not listed, as it is optional, and reads as
  // undefined until written.
  initial: (): SellerProfileLoginState => ({
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_LOADING]: false,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_IMAGE_LOADING]: false,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PROGRESS_LOADING]: 0,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_SHOW_BACK]: false,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_FROM_BECOME_VENDOR]: false,

    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STORE_NAME]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_OWNER_NAME]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_WHATSAPP_NUMBER]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PHONE_NUMBER]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LOGO]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORIES]: [],
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORIES_REQUEST_LOADING]: false,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORY_SELECTED]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HEAR_ABOUT_US]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HEAR_ABOUT_US_TEXT]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_IS_AGREEMENT_ACCEPTED]: false,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_AGREEMENT_MODAL_VISIBLE]: false,

    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE_NON_EDITABLE]: false,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_COUNTRY]: 'India',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STATE]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CITY]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HOUSE]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STREET]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LANDMARK]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LATITUDE]: 0,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LONGITUDE]: 0,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_TITLE]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_DETAIL]: '',

    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_AADHAR_NUMBER]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_AADHAR]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_PROOF]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PAN_CARD_NUMBER]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PAN_PROOF]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_COMPANY_NAME]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_FSSAI_LICENSE_NUMBER]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_NUMBER]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_PROOF]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HAVE_GST_NUMBER]: false,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_ENROLLMENT_NUMBER]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_ENROLLMENT_MODAL_VISIBLE]: false,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_DECLARATION_SIGN]: null,

    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ACCOUNT_HOLDER_NAME]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ACCOUNT_NUMBER]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_NAME]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_IFSC_CODE]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_PROOF]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_PROOF_IMAGE]: undefined,
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_UPI_ID]: '',
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_QR_CODE_IMAGE]: '',
  }),
});
/**
 * Renamed on export so that screens can import the functions of several slices side by side
 * without a clash of `update` and `reset`.
 */
export const {
  update: updateSellerProfileLoginUIConstraints,
  reset: resetSellerProfileLoginState,
} = sellerProfileLoginSlice;

/**
 * The shop's page as its owner edits it: pictures and video, texts, categories and contact
 * details.
 */
interface StoreProfileState {
  [AppConstants.STORE_PROFILE_REQUEST_STATUS]: RequestStatus;
  [AppConstants.STORE_PROFILE_REQUEST_LOADING]: boolean;
  /**
   * One picture, separate from the media pictures below; both accept the same FileField values, so
   * the key decides which place a file goes to.
   */
  [AppConstants.STORE_PROFILE_IMAGE]: FileField;
  [AppConstants.STORE_PROFILE_NAME]: string;
  [AppConstants.STORE_PROFILE_LOCATION]: string;
  [AppConstants.STORE_PROFILE_VIDEO]: FileField;
  /**
   * The pictures as the form holds them. The type does not tie the length of this list to that of
   * the saved addresses below, so code that adds or removes a picture has to think of both.
   */
  [AppConstants.STORE_PROFILE_MEDIA_IMAGES]: FileField[];
  /** The addresses that the pictures are saved under. */
  [AppConstants.STORE_PROFILE_MEDIA_IMAGES_PAYLOAD]: string[];
  [AppConstants.STORE_PROFILE_ABOUT]: string;
  [AppConstants.STORE_PROFILE_STORE_OFFER]: string;
  /**
   * Entries are objects with a title, while the main category below is bare text. To compare them,
   * use the title: { title: 'Toys' } matches 'Toys' only through `.title`.
   */
  [AppConstants.STORE_PROFILE_CATEGORIES]: { title: string }[];
  [AppConstants.STORE_PROFILE_MAIN_CATEGORY]: string;
  /** Held and never written. */
  [AppConstants.STORE_PROFILE_ADDITIONAL_CATEGORY]: never[];
  [AppConstants.STORE_PROFILE_PHONE_NUMBER]: string;
  [AppConstants.STORE_PROFILE_WHATSAPP_NUMBER]: string;
  [AppConstants.STORE_PROFILE_UPI_ID]: string;
}

export const storeProfileSlice = defineSlice('page', AppConstants.STORE_PROFILE_ROOT, {
  // The status comes from emptyStatus() here, unlike the other slices around it, which use
  // unsetStatus() or blankStatus(). Check what a screen tests for before exchanging one for
  // another.
  initial: (): StoreProfileState => ({
    [AppConstants.STORE_PROFILE_REQUEST_STATUS]: emptyStatus(),
    [AppConstants.STORE_PROFILE_REQUEST_LOADING]: false,
    [AppConstants.STORE_PROFILE_IMAGE]: '',
    [AppConstants.STORE_PROFILE_NAME]: '',
    [AppConstants.STORE_PROFILE_LOCATION]: '',
    [AppConstants.STORE_PROFILE_VIDEO]: '',
    [AppConstants.STORE_PROFILE_MEDIA_IMAGES]: [],
    [AppConstants.STORE_PROFILE_MEDIA_IMAGES_PAYLOAD]: [],
    [AppConstants.STORE_PROFILE_ABOUT]: '',
    [AppConstants.STORE_PROFILE_STORE_OFFER]: '',
    [AppConstants.STORE_PROFILE_CATEGORIES]: [],
    [AppConstants.STORE_PROFILE_MAIN_CATEGORY]: '',
    [AppConstants.STORE_PROFILE_ADDITIONAL_CATEGORY]: [],
    [AppConstants.STORE_PROFILE_PHONE_NUMBER]: '',
    [AppConstants.STORE_PROFILE_WHATSAPP_NUMBER]: '',
    [AppConstants.STORE_PROFILE_UPI_ID]: '',
  }),
});
export const { update: updateStoreProfileUIConstraints, reset: resetStoreProfileState } =
  storeProfileSlice;

/**
 * Holds the outcome of requests about the service area, not the fields of a form.
 */
interface ServiceAreaState {
  [AppConstants.SERVICE_AREA_REQUEST_LOADING]: boolean;
  [AppConstants.SERVICE_AREA_REQUEST_STATUS]: RequestStatus;
  /** What the server answered to the last save; nothing reads it. */
  [AppConstants.SERVICE_AREA_DATA]: unknown;
}

export const serviceAreaSlice = defineSlice('page', AppConstants.SERVICE_AREA_ROOT, {
  // The data starts as an empty list, but its type is unknown, so the compiler demands a check
  // such as Array.isArray before anything is read from it.
  initial: (): ServiceAreaState => ({
    [AppConstants.SERVICE_AREA_REQUEST_LOADING]: false,
    [AppConstants.SERVICE_AREA_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.SERVICE_AREA_DATA]: [],
  }),
});
/**
 * These functions say "ReachArea" where the slice and its constants say "ServiceArea". A search
 * for one name does not find the other.
 */
export const { update: updateReachAreaUIConstraints, reset: resetReachAreaState } =
  serviceAreaSlice;

interface SellerDashboardState {
  /**
   * Two indicators of activity that can be set independently; clearing one does not clear the
   * other.
   */
  [AppConstants.SELLER_DASHBOARD_REQUEST_LOADING]: boolean;
  [AppConstants.SELLER_DASHBOARD_ACTIVITY_INDICATOR_LOADING]: boolean;
  /** The range of the order counts, in days. */
  [AppConstants.SELLER_DASHBOARD_SELECTED_DROPDOWN_OPTION]: number;
  /** The range of the chart, as the server numbers it. */
  [AppConstants.SELLER_DASHBOARD_SELECTED_GRAPH_OPTION]: number;
  [AppConstants.SELLER_DASHBOARD_REQUEST_STATUS]: RequestStatus;
  /**
   * Starts as {}, so counts read from it are undefined and not 0 until a summary is stored.
   * Undefined in a sum gives NaN, as in undefined + 5, so supply a default first.
   */
  [AppConstants.SELLER_DASHBOARD_VENDOR_DETAILS]: ONDCDashboardSummary;
  /** Whether the shop is online. */
  [AppConstants.SELLER_DASHBOARD_STORE_STATUS]: boolean;
}

export const sellerDashboardSlice = defineSlice('app', AppConstants.SELLER_DASHBOARD_ROOT, {
  // Both range options start at 0 and are plain numbers, but they mean different things: 7 in the
  // dropdown option is seven days, while 7 in the graph option is whichever range the server gives
  // that number. Do not pass one where the other is expected.
  initial: (): SellerDashboardState => ({
    [AppConstants.SELLER_DASHBOARD_REQUEST_LOADING]: false,
    [AppConstants.SELLER_DASHBOARD_ACTIVITY_INDICATOR_LOADING]: false,
    [AppConstants.SELLER_DASHBOARD_SELECTED_DROPDOWN_OPTION]: 0,
    [AppConstants.SELLER_DASHBOARD_SELECTED_GRAPH_OPTION]: 0,
    [AppConstants.SELLER_DASHBOARD_REQUEST_STATUS]: blankStatus(),
    [AppConstants.SELLER_DASHBOARD_VENDOR_DETAILS]: {},
    [AppConstants.SELLER_DASHBOARD_STORE_STATUS]: false,
  }),
});
/**
 * The exported reset belongs to the dashboard alone; the zone slice below has its own, and
 * clearing one leaves the other's shop flag in place.
 */
export const { update: updateSellerDashboardUIConstraints, reset: resetSellerDashboardState } =
  sellerDashboardSlice;

/** What came of switching the shop on or off; the dashboard shows its own flag. */
export interface SellerZoneState {
  [AppConstants.SELLER_ZONE_REQUEST_LOADING]: boolean;
  /**
   * A second flag beside SELLER_DASHBOARD_STORE_STATUS. Nothing here links the two, so code that
   * switches the shop must also write the dashboard's flag if the dashboard is to show the change.
   */
  [AppConstants.SELLER_ZONE_STORE_STATUS]: boolean;
  [AppConstants.SELLER_ZONE_REQUEST_STATUS]: RequestStatus;
  /**
   * Partial and {} at first. The record is truthy even when empty, so test for a particular field.
   */
  [AppConstants.SELLER_ZONE_SEMI_VENDOR_DETAILS]: Partial<StoreRecord>;
  /** What became of the user's request to be a seller, in the server's words. */
  [AppConstants.SELLER_ZONE_VENDOR_APPLIED_STATUS]: string;
}

export const sellerZoneSlice = defineSlice('app', AppConstants.SELLER_ZONE_ROOT, {
  // The applied status starts as '', which means that no answer of the server is stored, not that
  // a request was refused. The shop flag starts as false, so before the first answer it reads like
  // a shop that is offline.
  initial: (): SellerZoneState => ({
    [AppConstants.SELLER_ZONE_REQUEST_LOADING]: false,
    [AppConstants.SELLER_ZONE_STORE_STATUS]: false,
    [AppConstants.SELLER_ZONE_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.SELLER_ZONE_SEMI_VENDOR_DETAILS]: {},
    [AppConstants.SELLER_ZONE_VENDOR_APPLIED_STATUS]: '',
  }),
});
export const { update: updateSellerZoneUIConstraints, reset: resetSellerZoneState } =
  sellerZoneSlice;
