/*
 * Declares four parts of the store that deal with shops: the shopping state with its lists, open
 * shop and call, the shop search, the form for listing a new shop, and the favourites with the
 * choice of call-takers. Each has a state type and a factory for its first value, which
 * defineSlice ties to a root key, the first two under 'app' and the last two under 'page'.
 * Shopping and search also have a reset value whose keys differ from the first value, so whether a
 * key is present can depend on whether a reset has run.
 */
import { AppConstants } from '@/model/constants';
import type {
  CallAddressMessage,
  CallConfirmationMessage,
  CallData,
  CallOrdersMessage,
  OrderConfirmationStatus,
} from '@/model/records/calls';
import type { SelectOption } from '@/model/records/forms';
import type { AddressDraft } from '@/model/records/locations';
import type { DeliveryEstimate } from '@/model/records/orders';
import type {
  AgentRecord,
  CategoryOption,
  FavoriteShop,
  PhoneContact,
  ReviewRecord,
  StoreListItem,
  StorePageData,
  StoreRecord,
} from '@/model/records/shops';

import { noRecord } from '../noRecord';
import { blankStatus, emptyStatus, unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/** Shop lists, the open shop, and the video call with its orders. */
export interface ShoppingState {
  /** Unset once a call has been cleared. */
  [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: CallData | undefined;
  [AppConstants.SHOPPING_VENDOR_NEARME_LIST]: StoreListItem[];
  /** The last "orders" message of the call. */
  [AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]: CallOrdersMessage | undefined;
  /**
   * Starts as {}, which is truthy, so test a field of the page and not the object to learn whether
   * a shop is loaded.
   */
  [AppConstants.SHOPPING_VENDOR_DETAILS]: StorePageData;
  [AppConstants.SHOPPING_REQUEST_STATUS]: RequestStatus;
  [AppConstants.SHOPPING_VENDOR_REVIEWS_REQUEST_STATUS]: RequestStatus;
  [AppConstants.SHOPPING_REQUEST_LOADING]: boolean;
  /** Also `SHOPPING_VENDOR_REVIEWS_REQUEST_LOADING`. */
  [AppConstants.SHOPPING_VENDOR_DETAILS_REQUEST_LOADING]: boolean;
  [AppConstants.SHOPPING_REQUEST_PULL_TO_REFRESH_LOADING]: boolean;
  [AppConstants.SHOPPING_VENDOR_REVIEWS]: ReviewRecord[];
  /**
   * False at first, so code that loads reviews only while this is true has to ask for the first
   * page without that check.
   */
  [AppConstants.SHOPPING_VENDOR_HAS_MORE_REVIEW]: boolean;
  [AppConstants.SHOPPING_VENDOR_REVIEWS_PAGE]: number;
  /** Also `SHOPPING_VENDOR_REVIEWS_PULL_TO_REFRESH`. */
  [AppConstants.SHOPPING_VENDOR_REVIEWS_FOOTER_LOADING]: boolean;
  /**
   * Starts at 1, whereas the review page and the search page start at 0. Paging code moved from
   * one list to another has to allow for that.
   */
  [AppConstants.SHOPPING_VENDOR_NEARME_PAGE_NUMBER]: number;
  /**
   * Null until a number is written. In a comparison null counts as 0, so 1 < null is false and a
   * test of page against total would end the paging at once. Handle null separately.
   */
  [AppConstants.SHOPPING_VENDOR_NEARME_TOTAL_PAGE]: number | null;
  /** The last "address" message of the call. */
  [AppConstants.SHOPPING_VENDOR_AGENTS_ADDRESS_DATA]: CallAddressMessage | undefined;
  [AppConstants.SHOPPING_VENDOR_AGENTS_OPEN_PAYMENT_ALERT]: boolean;
  [AppConstants.SHOPPING_CATEGORY_DATA]: CategoryOption[];
  [AppConstants.SHOPPING_ADD_STORE_CATEGORY_DATA]: SelectOption[];
  [AppConstants.SHOPPING_SELECTED_CATEGORY]: string;
  /** The shop whose agents are being asked for; '' for none. */
  [AppConstants.SHOPPING_AGENT_REQUEST_LOADING]: string;
  /**
   * Holds whole shop records, while AGENT_FAVORITE_DATA in the agent state holds FavoriteShop
   * entries. Filling one list leaves the other as it was.
   */
  [AppConstants.SELLER_FAVORITE_DATA]: StoreRecord[];
  [AppConstants.SELLER_FAVORITE_REQUEST_LOADING]: boolean;
  [AppConstants.SELLER_FAVORITE_FOOTER_REQUEST_LOADING]: boolean;
  [AppConstants.SELLER_FAVORITE_PULL_TO_REFRESH]: boolean;
  [AppConstants.SELLER_FAVORITE_REQUEST_STATUS]: RequestStatus;
  /** The shop chosen for a pick-up request. */
  [AppConstants.SHOPPING_NEARME_VENDOR_DATA]: Partial<StoreRecord>;
  /** Added at run time, the first two also by a reset. */
  [AppConstants.SELLER_FAVORITE_PAGE_NUMBER]?: number;
  /**
   * Has three readings: undefined before a reset, null after one, and a number once it is written.
   * A check with == null covers the first two.
   */
  [AppConstants.SELLER_FAVORITE_TOTAL_PAGE]?: number | null;
  [AppConstants.SHOPPING_REQUEST_NEARME_FOOTER_LOADING]?: boolean;
  [AppConstants.SHOPPING_REQUEST_FOOTER_LOADING]?: boolean;
  /**
   * Unlike the near-me list, this one has no first value, so a reader needs a fallback such as []
   * before it maps or counts the shops.
   */
  [AppConstants.SHOPPING_VENDOR_LIST]?: StoreListItem[];
  [AppConstants.SHOPPING_VENDOR_PAGE_NUMBER]?: number;
  [AppConstants.SHOPPING_VENDOR_TOTAL_PAGE]?: number | null;
  [AppConstants.SHOPPING_VENDOR_NEARME_FREE_DELIVERY]?: boolean;
  [AppConstants.SHOPPING_VENDOR_SHOP_DETAILS]?: Partial<StoreRecord>;
  /**
   * Can be a status, false or missing. A missing value is not === false, so compare with the
   * status that is wanted.
   */
  [AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]?: OrderConfirmationStatus | false;
  /** The last "orderconfirmation" message of the call. */
  [AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]?: CallConfirmationMessage;
  [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA_LOADING]?: boolean;
  [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA]?: DeliveryEstimate;
  [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_IS_BALANCE_INSUFFICIENT]?: boolean;
  [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_MESSAGING]?: string;
  [AppConstants.SHOPPING_VENDOR_IS_EDIT_REVIEW]?: boolean;
  /**
   * Kept apart from the edit flag above: turning the flag off doesn't clear the review, so the two
   * have to be written together.
   */
  [AppConstants.SHOPPING_VENDOR_EDIT_REVIEW_DATA]?: ReviewRecord;
}

/**
 * Builds new arrays and objects on each call, so no two states share them. The call data starts as
 * {} but is undefined once a call has been cleared, so readers meet both. The favourites' page and
 * total are absent here, and adding them would break the test of the first state. Shopping and
 * reviews start from emptyStatus() but the favourites from unsetStatus(), so don't swap these
 * without looking at the code that reads them.
 */
const initialShopping = (): ShoppingState => ({
  [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: {},
  [AppConstants.SHOPPING_VENDOR_NEARME_LIST]: [],
  [AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]: noRecord(),
  [AppConstants.SHOPPING_VENDOR_DETAILS]: {},
  [AppConstants.SHOPPING_REQUEST_STATUS]: emptyStatus(),
  [AppConstants.SHOPPING_VENDOR_REVIEWS_REQUEST_STATUS]: emptyStatus(),
  [AppConstants.SHOPPING_REQUEST_LOADING]: false,
  [AppConstants.SHOPPING_VENDOR_DETAILS_REQUEST_LOADING]: false,
  [AppConstants.SHOPPING_REQUEST_PULL_TO_REFRESH_LOADING]: false,
  [AppConstants.SHOPPING_VENDOR_REVIEWS]: [],
  [AppConstants.SHOPPING_VENDOR_HAS_MORE_REVIEW]: false,
  [AppConstants.SHOPPING_VENDOR_REVIEWS_PAGE]: 0,
  [AppConstants.SHOPPING_VENDOR_REVIEWS_FOOTER_LOADING]: false,
  [AppConstants.SHOPPING_VENDOR_NEARME_PAGE_NUMBER]: 1,
  [AppConstants.SHOPPING_VENDOR_NEARME_TOTAL_PAGE]: null,
  [AppConstants.SHOPPING_VENDOR_AGENTS_ADDRESS_DATA]: undefined,
  [AppConstants.SHOPPING_VENDOR_AGENTS_OPEN_PAYMENT_ALERT]: false,
  [AppConstants.SHOPPING_CATEGORY_DATA]: [],
  [AppConstants.SHOPPING_ADD_STORE_CATEGORY_DATA]: [],
  [AppConstants.SHOPPING_SELECTED_CATEGORY]: '',
  [AppConstants.SHOPPING_AGENT_REQUEST_LOADING]: '',
  [AppConstants.SELLER_FAVORITE_DATA]: [],
  [AppConstants.SELLER_FAVORITE_REQUEST_LOADING]: false,
  [AppConstants.SELLER_FAVORITE_FOOTER_REQUEST_LOADING]: false,
  [AppConstants.SELLER_FAVORITE_PULL_TO_REFRESH]: false,
  [AppConstants.SELLER_FAVORITE_REQUEST_STATUS]: unsetStatus(),
  [AppConstants.SHOPPING_NEARME_VENDOR_DATA]: {},
});

export const shoppingSlice = defineSlice('app', AppConstants.SHOPPING_ROOT, {
  initial: initialShopping,
  // Before a reset the favourites' page is undefined, and undefined + 1 is NaN; after one, 1 + 1
  // gives page 2. Code that asks for the next page needs its own starting number if no reset has
  // run. Other run-time keys, such as the shop list and the confirmation alert, are not in this
  // object, so a reset drops them.
  reset: () => ({
    ...initialShopping(),
    [AppConstants.SELLER_FAVORITE_PAGE_NUMBER]: 1,
    [AppConstants.SELLER_FAVORITE_TOTAL_PAGE]: null,
  }),
});
export const { update: updateShoppingUIConstraints, reset: resetShoppingState } = shoppingSlice;

/** The shop search. */
interface SearchState {
  [AppConstants.SEARCH_REQUEST_LOADING]: boolean;
  /**
   * An empty list alone doesn't tell a search without hits from one that hasn't run, so look at
   * the request status too.
   */
  [AppConstants.SEARCH_SHOPS_DATA]: StoreListItem[];
  /** Held and never filled. */
  [AppConstants.SEARCH_ALL_DATA]: never[];
  [AppConstants.SEARCH_SELECTED_DATA]: never[];
  [AppConstants.SEARCH_USERS_DATA]: never[];
  [AppConstants.SEARCH_VIDEOS_DATA]: never[];
  [AppConstants.SEARCH_TEXT]: string;
  /**
   * Nothing here puts the page or SEARCH_REACHED_LAST_PAGE back when the text changes. Code that
   * starts a new search has to do so, or it goes on from the old text's page.
   */
  [AppConstants.SEARCH_PAGE_NUMBER]: number;
  [AppConstants.SEARCH_PULL_TO_REFRESH_LOADING]: boolean;
  [AppConstants.SEARCH_REACHED_LAST_PAGE]: boolean;
  [AppConstants.SEARCH_REQUEST_STATUS]: RequestStatus;
  /** Absent after a reset. */
  [AppConstants.SEARCH_FOOTER_LOADING]?: boolean;
}

/**
 * Serves as the reset value and as the base of the first value. A footer flag added here would
 * also turn up after a reset, where the test expects it to be gone.
 */
const emptySearch = (): SearchState => ({
  [AppConstants.SEARCH_REQUEST_LOADING]: false,
  [AppConstants.SEARCH_SHOPS_DATA]: [],
  [AppConstants.SEARCH_ALL_DATA]: [],
  [AppConstants.SEARCH_SELECTED_DATA]: [],
  [AppConstants.SEARCH_USERS_DATA]: [],
  [AppConstants.SEARCH_VIDEOS_DATA]: [],
  [AppConstants.SEARCH_TEXT]: '',
  [AppConstants.SEARCH_PAGE_NUMBER]: 0,
  [AppConstants.SEARCH_PULL_TO_REFRESH_LOADING]: false,
  [AppConstants.SEARCH_REACHED_LAST_PAGE]: false,
  [AppConstants.SEARCH_REQUEST_STATUS]: unsetStatus(),
});

export const searchSlice = defineSlice('app', AppConstants.SEARCH_ROOT, {
  // The footer flag reads false before a reset and undefined after one. Both are falsy, so test it
  // for truth and not with === false.
  initial: () => ({ ...emptySearch(), [AppConstants.SEARCH_FOOTER_LOADING]: false }),
  reset: emptySearch,
});
export const { update: updateSearchUIConstraints, reset: resetSearchState } = searchSlice;

/** The form with which a buyer lists a shop that the app doesn't know yet. */
interface UserAddNewStoreState {
  [AppConstants.USER_ADD_NEW_STORE_REQUEST_LOADING]: boolean;
  [AppConstants.USER_ADD_NEW_STORE_STORE_NUMBER]: string;
  [AppConstants.USER_ADD_NEW_STORE_STORE_CATEGORY]: string;
  [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS]: AddressDraft;
  [AppConstants.USER_ADD_NEW_STORE_STORE_NAME]: string;
  [AppConstants.USER_ADD_NEW_STORE_STORE_NICK_NAME]: string;
  [AppConstants.USER_ADD_NEW_STORE_CONTACTS_LIST]: PhoneContact[];
  /**
   * This and the next three address parts are stored beside the draft address object, and nothing
   * in the slice keeps the two in step. A writer that changes one has to update the other if both
   * are read.
   */
  [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_SHOP_NUMBER]: string;
  [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_DETAIL]: string;
  [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_LANDMARK]: string;
  [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_PINCODE]: string;
  [AppConstants.USER_ADD_NEW_STORE_REQUEST_STATUS]: RequestStatus;
  /** What the servers know of the shop by now. */
  listed?: { data?: StoreRecord; freeDelivery?: boolean };
}

/**
 * The `listed` entry is missing from the first value, and its own fields are optional too, so read
 * it as listed?.data and expect undefined.
 */
export const userAddNewStoreSlice = defineSlice('page', AppConstants.USER_ADD_NEW_STORE_ROOT, {
  initial: (): UserAddNewStoreState => ({
    [AppConstants.USER_ADD_NEW_STORE_REQUEST_LOADING]: false,
    [AppConstants.USER_ADD_NEW_STORE_STORE_NUMBER]: '',
    [AppConstants.USER_ADD_NEW_STORE_STORE_CATEGORY]: '',
    [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS]: {},
    [AppConstants.USER_ADD_NEW_STORE_STORE_NAME]: '',
    [AppConstants.USER_ADD_NEW_STORE_STORE_NICK_NAME]: '',
    [AppConstants.USER_ADD_NEW_STORE_CONTACTS_LIST]: [],
    [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_SHOP_NUMBER]: '',
    [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_DETAIL]: '',
    [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_LANDMARK]: '',
    [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_PINCODE]: '',
    [AppConstants.USER_ADD_NEW_STORE_REQUEST_STATUS]: blankStatus(),
  }),
});
export const { update: updateUserAddNewStoreUIConstraints, reset: resetUserAddNewStoreState } =
  userAddNewStoreSlice;

/**
 * Favourites, the chooser of a shop's call-takers, and what becomes of the buyer's own review; all added
 * at run time.
 */
interface AgentState {
  /** Those of the page's own shop who can take a call. */
  [AppConstants.SHOPPING_VENDOR_AGENTS_LIST]?: AgentRecord[];
  /**
   * Adding and deleting a review have a flag and a status each, so the outcome of one doesn't
   * overwrite that of the other.
   */
  [AppConstants.SHOPPING_VENDOR_ADD_REVIEW_LOADING]?: boolean;
  [AppConstants.SHOPPING_VENDOR_ADD_REVIEW_STATUS]?: RequestStatus;
  [AppConstants.SHOPPING_VENDOR_DELETE_REVIEW_LOADING]?: boolean;
  [AppConstants.SHOPPING_VENDOR_DELETE_REVIEW_STATUS]?: RequestStatus;
  /** The chooser's visibility, by the place that opens it. */
  [AppConstants.AGENT_MODAL_SHOP_REQUEST_LOADING]?: boolean;
  /**
   * Each opening place has its own flag, so the chooser must be closed through the same key that
   * opened it.
   */
  [AppConstants.AGENT_MODAL_FAV_SELLER_REQUEST_LOADING]?: boolean;
  [AppConstants.AGENT_MODAL_REQUEST_LOADING]?: boolean;
  [AppConstants.AGENT_ADD_TO_FAVORITE_REQUEST_LOADING]?: boolean;
  [AppConstants.AGENT_DETAIL_REQUEST_STATUS]?: RequestStatus;
  [AppConstants.AGENT_FAVORITE_DATA]?: FavoriteShop[];
  [AppConstants.AGENT_FAVORITE_PAGE_NUMBER]?: number;
  /**
   * Can't be null, unlike the total of the seller favourites: here a total that isn't known is a
   * missing key.
   */
  [AppConstants.AGENT_FAVORITE_TOTAL_PAGE]?: number;
  [AppConstants.AGENT_FAVORITE_REQUEST_LOADING]?: boolean;
  [AppConstants.AGENT_FAVORITE_FOOTER_REQUEST_LOADING]?: boolean;
  [AppConstants.AGENT_FAVORITE_PULL_TO_REFRESH]?: boolean;
  [AppConstants.AGENT_FAVORITE_REQUEST_STATUS]?: RequestStatus;
  /** The shop whose agents are being asked for; '' for none. */
  [AppConstants.AGENT_FAVORITE_AGENT_CALL_LOADING]?: string;
}

export const agentSlice = defineSlice('page', AppConstants.AGENT_ROOT, {
  // An empty object is valid because each key is optional. Unwritten flags read as undefined and
  // so count as off, but the lists and page numbers need a fallback: AGENT_FAVORITE_DATA is
  // undefined here, where SELLER_FAVORITE_DATA starts as [].
  initial: (): AgentState => ({}),
});
export const { update: updateAgentUIConstraints, reset: resetAgentState } = agentSlice;
