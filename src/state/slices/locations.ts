/*
 * Holds three slices of location state: the buyer's address book with its entry form, the address
 * around which shops are looked for, and the place being searched or picked on a map. Each
 * interface fixes a shape, and the `initial` function typed with it builds the starting values, so
 * a required key without one does not compile. defineSlice takes a kind, a root key and these
 * options, and its update and reset are exported under names of their own. The address book and
 * the search are of kind 'page' and name one `common` key each; the shop address is 'app'.
 */
import { AppConstants } from '@/model/constants';
import type { MapRegion, PlaceResult, SavedAddress } from '@/model/records/locations';

import { emptyStatus, unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/** The buyer's address book, and the address that is being entered. */
export interface AddressState {
  /**
   * Computed keys work in an interface only because each constant has a literal type. Were one
   * widened to plain string, the compiler would refuse the member.
   */
  [AppConstants.ADDRESS_TYPE]: string;
  [AppConstants.ADDRESS_NAME]: string;
  /** Without "+91". */
  [AppConstants.ADDRESS_NUMBER]: string;
  [AppConstants.ADDRESS_DETAILS]: string;
  [AppConstants.ADDRESS_FORMATTED_ADDRESS]: string;
  [AppConstants.ADDRESS_LANDMARK]: string;
  /** The saved address that is chosen for the call. */
  [AppConstants.ADDRESS_ID]: string;
  [AppConstants.ADDRESS_CURRENT_TITLE]: string;
  [AppConstants.ADDRESS_CURRENT_DETAILS]: string;
  /** The map's pin, saved with the address. */
  [AppConstants.ADDRESS_CURRENT_REGION]: Partial<MapRegion>;
  /** The address last chosen, searched or located. */
  [AppConstants.ADDRESS_REGION]: Partial<MapRegion>;
  /**
   * Starts as [], so an empty address book and one that has not been read yet look the same here.
   * Only the request flag or the status can tell them apart.
   */
  [AppConstants.ADDRESS_DATA]: SavedAddress[];
  /**
   * Starts as {} and not as undefined, so its fields can be read at once, but each of them may be
   * undefined.
   */
  [AppConstants.ADDRESS_SET_DATA]: Partial<PlaceResult>;
  [AppConstants.ADDRESS_STATE_NAME]: string;
  [AppConstants.ADDRESS_CITY_NAME]: string;
  [AppConstants.ADDRESS_PIN_CODE]: string;
  [AppConstants.ADDRESS_SEARCH_LOADER]: boolean;
  [AppConstants.ADDRESS_IS_SEARCH]: boolean;
  /** Whether the saved addresses show none as the chosen one. */
  [AppConstants.ADDRESS_HIDE_COLOR]: boolean;
  [AppConstants.ADDRESS_REQUEST_LOADING]: boolean;
  /**
   * Starts from emptyStatus(), while the search slice starts from unsetStatus(). Look at what
   * readers test for before swapping one for the other.
   */
  [AppConstants.ADDRESS_REQUEST_STATUS]: RequestStatus;
}

/**
 * The saved list is the only key passed as `common`; the fields of the address being entered stay
 * out of it. A new key goes into the interface and into `initial`, and into `common` only if it is
 * to be treated as the address book is.
 */
export const addressSlice = defineSlice('page', AppConstants.ADDRESS_ROOT, {
  common: [AppConstants.ADDRESS_DATA],
  // A function and not a constant object: each call builds new {} and [] values, so two states
  // made from it never share a list or a region that one of them could change.
  initial: (): AddressState => ({
    [AppConstants.ADDRESS_TYPE]: '',
    [AppConstants.ADDRESS_NAME]: '',
    [AppConstants.ADDRESS_NUMBER]: '',
    [AppConstants.ADDRESS_DETAILS]: '',
    [AppConstants.ADDRESS_FORMATTED_ADDRESS]: '',
    [AppConstants.ADDRESS_LANDMARK]: '',
    [AppConstants.ADDRESS_ID]: '',
    [AppConstants.ADDRESS_CURRENT_TITLE]: '',
    [AppConstants.ADDRESS_CURRENT_DETAILS]: '',
    [AppConstants.ADDRESS_CURRENT_REGION]: {},
    [AppConstants.ADDRESS_REGION]: {},
    [AppConstants.ADDRESS_DATA]: [],
    [AppConstants.ADDRESS_SET_DATA]: {},
    [AppConstants.ADDRESS_STATE_NAME]: '',
    [AppConstants.ADDRESS_CITY_NAME]: '',
    [AppConstants.ADDRESS_PIN_CODE]: '',
    [AppConstants.ADDRESS_SEARCH_LOADER]: false,
    [AppConstants.ADDRESS_IS_SEARCH]: false,
    [AppConstants.ADDRESS_HIDE_COLOR]: false,
    [AppConstants.ADDRESS_REQUEST_LOADING]: false,
    [AppConstants.ADDRESS_REQUEST_STATUS]: emptyStatus(),
  }),
});
/**
 * Both functions are taken off the slice object and called without it, so they must not depend on
 * `this`.
 */
export const { update: updateAddressUIConstraints, reset: resetAddressState } = addressSlice;

/** Where shops are looked for. */
interface ShopAddressState {
  /**
   * '' stands for no region, where the other two slices use {} or undefined. A truth test rules it
   * out and narrows the type to a full MapRegion.
   */
  [AppConstants.SHOP_ADDRESS_REGION]: MapRegion | '';
  [AppConstants.SHOP_ADDRESS_TITLE]: string;
  [AppConstants.SHOP_ADDRESS_DETAILS]: string;
  [AppConstants.SHOP_ADDRESS_LANDMARK]: string;
  [AppConstants.SHOP_ADDRESS_TYPE]: string;
  [AppConstants.SHOP_ADDRESS_CITY]: string;
  [AppConstants.SHOP_ADDRESS_STATE]: string;
  /**
   * May be a number or text, so 560001 and "560001" are both valid and differ under ===. Convert
   * before comparing.
   */
  [AppConstants.SHOP_ADDRESS_PINCODE]: number | string;
  /** Added at run time. */
  [AppConstants.SHOP_ADDRESS_SEARCH_LOADER]?: boolean;
  /**
   * Kept apart from SHOP_ADDRESS_PINCODE, with its own loading flag and status, so a pin code can
   * be looked up without touching that of the address in use.
   */
  [AppConstants.SHOP_ADDRESS_SEARCH_PINCODE]?: string;
  [AppConstants.SHOP_ADDRESS_SEARCH_PINCODE_LOADING]?: boolean;
  [AppConstants.SHOP_ADDRESS_SEARCH_PINCODE_STATUS]?: RequestStatus;
  [AppConstants.SHOP_ADDRESS_REQUEST_CURRENT_LOCATION_LOADING]?: boolean;
}

export const shopAddressSlice = defineSlice('app', AppConstants.SHOP_ADDRESS_ROOT, {
  // The optional keys are left out, so a fresh state has just the eight keys below. An optional
  // flag reads as undefined until it is written: a truth test takes that as not loading, but `===
  // false` does not hold yet.
  initial: (): ShopAddressState => ({
    [AppConstants.SHOP_ADDRESS_REGION]: '',
    [AppConstants.SHOP_ADDRESS_TITLE]: '',
    [AppConstants.SHOP_ADDRESS_DETAILS]: '',
    [AppConstants.SHOP_ADDRESS_LANDMARK]: '',
    [AppConstants.SHOP_ADDRESS_TYPE]: '',
    [AppConstants.SHOP_ADDRESS_CITY]: '',
    [AppConstants.SHOP_ADDRESS_STATE]: '',
    [AppConstants.SHOP_ADDRESS_PINCODE]: '',
  }),
});
export const { update: updateShopAddressUIConstraints, reset: resetShopAddressState } =
  shopAddressSlice;

/** An autocomplete request that failed keeps its text under the error key. */
interface AutoCompleteStatus extends RequestStatus {
  /**
   * Optional, so readers must allow for undefined even when they hold an AutoCompleteStatus.
   */
  [AppConstants.ERROR]?: string;
}

/** The place that is being searched for or picked on the map. */
export interface SearchAddressState {
  [AppConstants.SEARCH_ADDRESS_REQUEST_LOADING]: boolean;
  [AppConstants.SEARCH_ADDRESS_ID]: string;
  /**
   * The key is required though its value may be undefined, so `initial` has to list it. undefined
   * means that no place has been picked.
   */
  [AppConstants.SEARCH_ADDRESS_REGION]: MapRegion | undefined;
  /** Where the device is. */
  [AppConstants.SEARCH_USER_CURRENT_REGION]: MapRegion | undefined;
  [AppConstants.SEARCH_ADDRESS_TITLE]: string;
  [AppConstants.SEARCH_ADDRESS_DETAILS]: string;
  [AppConstants.SEARCH_ADDRESS_CURRENT_TITLE]: string;
  [AppConstants.SEARCH_ADDRESS_CURRENT_DETAILS]: string;
  [AppConstants.SEARCH_ADDRESS_LANDMARK]: string;
  [AppConstants.SEARCH_ADDRESS_LOADER]: boolean;
  [AppConstants.SEARCH_ADDRESS_PINCODE]: string;
  [AppConstants.SEARCH_ADDRESS_CITY]: string;
  [AppConstants.SEARCH_ADDRESS_STATE]: string;
  [AppConstants.SEARCH_ADDRESS_COUNTRY]: string;
  /** The place's name and phone number when it is a business. */
  [AppConstants.SEARCH_ADDRESS_NAME]: string;
  [AppConstants.SEARCH_ADDRESS_PHONE_NUMBER]: string;
  [AppConstants.SEARCH_ADDRESS_FORMATTED_ADDRESS]: string;
  [AppConstants.SEARCH_ADDRESS_REQUEST_STATUS]: RequestStatus;
  [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_TOKEN]: string;
  /**
   * undefined and [] differ: undefined is the start, before any suggestions are held, while [] can
   * record a search that found nothing. Rule out undefined before mapping over it.
   */
  [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA]: PlaceResult[] | undefined;
  [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_LOADING]: boolean;
  [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_PLACE_DETAIL]: PlaceResult | undefined;
  /** Added at run time. */
  [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_STATUS]?: AutoCompleteStatus;
  [AppConstants.SEARCH_ADDRESS_CURRENT_LOCATION_LOADING]?: boolean;
}

/**
 * The device's region is passed as `common`, and the region of the searched place is not, though
 * both have the same type. Writing one in place of the other would compile, so mind which key is
 * meant.
 */
export const searchAddressSlice = defineSlice('page', AppConstants.SEARCH_ADDRESS_ROOT, {
  common: [AppConstants.SEARCH_USER_CURRENT_REGION],
  initial: (): SearchAddressState => ({
    [AppConstants.SEARCH_ADDRESS_REQUEST_LOADING]: false,
    [AppConstants.SEARCH_ADDRESS_ID]: '',
    [AppConstants.SEARCH_ADDRESS_REGION]: undefined,
    [AppConstants.SEARCH_USER_CURRENT_REGION]: undefined,
    [AppConstants.SEARCH_ADDRESS_TITLE]: '',
    [AppConstants.SEARCH_ADDRESS_DETAILS]: '',
    [AppConstants.SEARCH_ADDRESS_CURRENT_TITLE]: '',
    [AppConstants.SEARCH_ADDRESS_CURRENT_DETAILS]: '',
    [AppConstants.SEARCH_ADDRESS_LANDMARK]: '',
    [AppConstants.SEARCH_ADDRESS_LOADER]: false,
    [AppConstants.SEARCH_ADDRESS_PINCODE]: '',
    [AppConstants.SEARCH_ADDRESS_CITY]: '',
    [AppConstants.SEARCH_ADDRESS_STATE]: '',
    [AppConstants.SEARCH_ADDRESS_COUNTRY]: '',
    [AppConstants.SEARCH_ADDRESS_NAME]: '',
    [AppConstants.SEARCH_ADDRESS_PHONE_NUMBER]: '',
    [AppConstants.SEARCH_ADDRESS_FORMATTED_ADDRESS]: '',
    [AppConstants.SEARCH_ADDRESS_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_TOKEN]: '',
    [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_DATA]: undefined,
    [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_LOADING]: false,
    [AppConstants.SEARCH_ADDRESS_AUTO_COMPLETE_PLACE_DETAIL]: undefined,
  }),
});
export const { update: updateSearchAddressUIConstraints, reset: resetSearchAddressState } =
  searchAddressSlice;
