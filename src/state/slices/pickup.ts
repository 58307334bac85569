/*
 * Holds what a buyer fills in and sees around orders: the pick-up request with its order list and
 * detail, and a shop's catalogue with its cart and order. Both shapes become 'page' slices whose
 * `initial` factories build the starting values. Their update functions are not taken from the
 * slice directly but made by updatePriced, which is told the field for the delivery price and the
 * fields that belong to it. Writers should therefore go through the exported update functions,
 * while the resets come straight from the slices.
 */
import { AppConstants } from '@/model/constants';
import type { HeldFile } from '@/model/records/files';
import type { SelectOption } from '@/model/records/forms';
import type { DeliveryAddress, SavedAddress } from '@/model/records/locations';
import type { DeliveryEstimate, OrderDeliveryMode, OrderRecord } from '@/model/records/orders';
import type { CatalogueItem, CatalogueProduct, CatalogueSection } from '@/model/records/pickup';
import type { StoreRecord } from '@/model/records/shops';

import { noRecord } from '../noRecord';
import { blankStatus, unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';
import { updatePriced } from './updatePriced';

/** A buyer's request for a pick-up, the list of such orders, and the one on its detail screen. */
export interface UserPickUpOrderState {
  /** Kilograms: 6 or 15; 0 counts as 6. */
  [AppConstants.USER_PICK_UP_ORDER_WEIGHT]: number;
  [AppConstants.USER_PICK_UP_ORDER_REQUEST_LOADING]: boolean;
  [AppConstants.USER_PICK_UP_ORDER_DESCRIPTION]: string;
  /**
   * May be a number or text, so convert before adding: '50' + 20 gives '5020' in JavaScript, while
   * Number('50') + 20 gives 70.
   */
  [AppConstants.USER_PICK_UP_ORDER_AMOUNT]: number | string;
  [AppConstants.USER_PICK_UP_ORDER_DROP_ADDRESS]: DeliveryAddress;
  /**
   * '' is the start value and means that no method is picked, so a branch on the two methods needs
   * a third case.
   */
  [AppConstants.USER_PICK_UP_ORDER_PAYMENT_TYPE]: 'razorpay' | 'coins' | '';
  /** Held and never written. */
  [AppConstants.USER_PICK_UP_ORDER_PICK_UP_ADDRESS]: undefined;
  [AppConstants.USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST]: DeliveryEstimate | undefined;
  /**
   * Three-valued: it starts as undefined, so a test for `=== false` does not match before the
   * first write.
   */
  [AppConstants.USER_PICK_UP_ORDER_DELIVERY_ESTIMATE_LOADING]: boolean | undefined;
  [AppConstants.USER_PICK_UP_ORDER_REQUEST_STATUS]: RequestStatus;
  /** The order just created or already open; none after a server error. */
  [AppConstants.USER_PICK_UP_ORDER_DATA]: Partial<OrderRecord> | null;
  [AppConstants.USER_PICK_UP_ORDER_TERMS_AND_CONDITIONS]: string[];
  /**
   * Deletion has a status apart from USER_PICK_UP_ORDER_REQUEST_STATUS, so the outcome of one does
   * not overwrite that of the other.
   */
  [AppConstants.DELETE_USER_PICK_UP_ORDER_REQUEST_STATUS]: RequestStatus;
  /** 100 coins are worth a rupee. */
  [AppConstants.USER_PICK_UP_ORDER_COIN_BALANCE]: number | '';
  /**
   * Starts as '' like the balance, not as 0, and '' + 250 gives the text '250'. At the rate given
   * above, 250 coins are worth 2.50 rupees.
   */
  [AppConstants.USER_PICK_UP_ORDER_COIN_PAYMENT_AMOUNT]: number | '';
  [AppConstants.USER_PICK_UP_ORDER_USER_ADDRESS]: SavedAddress[];
  [AppConstants.USER_PICK_UP_ORDER_CANCEL_LOADING]: boolean;
  [AppConstants.USER_PICK_UP_GET_ORDERS_DATA]: OrderRecord[];
  [AppConstants.USER_PICK_UP_GET_ORDER_REQUEST_LOADING]: boolean;
  [AppConstants.USER_PICK_UP_GET_ORDER_REQUEST_STATUS]: RequestStatus;
  /**
   * Separate from the request flag and the footer flag, so that a refresh, a first load and a
   * further page can be shown differently.
   */
  [AppConstants.USER_PICK_UP_GET_ORDER_PULL_TO_REFRESH_LOADING]: boolean;
  [AppConstants.USER_PICK_UP_GET_ORDER_FOOTER_LOADING]: boolean;
  /**
   * Starts as null. JavaScript compares null as 0, so `1 < null` is false and a test for a further
   * page fails until a total is stored; with a total of 3, `1 < 3` holds.
   */
  [AppConstants.USER_PICK_UP_GET_ORDER_TOTAL_PAGE]: number | null;
  /**
   * The type has no null here, unlike USER_PICK_UP_ORDER_DATA, so clear it with an empty record.
   */
  [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DATA]: Partial<OrderRecord>;
  [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_REQUEST_LOADING]: boolean;
  /**
   * Starts as a bare {} where the other statuses of this slice start from blankStatus(), so a
   * reader must cope with absent fields.
   */
  [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_REQUEST_STATUS]: RequestStatus;
  [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_TYPE]: OrderDeliveryMode | '';
  /** The step of his own delivery that the seller picks. */
  [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_ORDER_STATUS]:
    'Out For Delivery' | 'Order Delivered' | '';
  [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_ORDER_STATUS_LOADING]: boolean;
  /** The photo that proves the delivery. */
  [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_IMAGE_PROOF]: HeldFile;
  /** Held and never written; the photo carries its address itself. */
  [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_IMAGE_PROOF_LINK]: string;
  [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_IMAGE_PROOF_LOADING]: boolean;
  /** Added at run time. */
  [AppConstants.USER_PICK_UP_GET_ORDER_PAGE_NUMBER]?: number;
  /** Where the parcel is picked up, and whether the shop pays for that. */
  shop?: Partial<StoreRecord>;
  /**
   * Missing from `initial` like `shop`. Undefined is as falsy as false, so a plain truthiness test
   * cannot tell "not known yet" from "the shop does not pay".
   */
  isDeliveryFree?: boolean;
}

export const userPickUpOrderSlice = defineSlice('page', AppConstants.USER_PICK_UP_ORDER_ROOT, {
  // A factory and not a shared constant: the array and object literals are built anew on each
  // call, so a list changed in one state cannot show up in the next.
  initial: (): UserPickUpOrderState => ({
    [AppConstants.USER_PICK_UP_ORDER_WEIGHT]: 0,
    [AppConstants.USER_PICK_UP_ORDER_REQUEST_LOADING]: false,
    [AppConstants.USER_PICK_UP_ORDER_DESCRIPTION]: '',
    [AppConstants.USER_PICK_UP_ORDER_AMOUNT]: 0,
    [AppConstants.USER_PICK_UP_ORDER_DROP_ADDRESS]: {},
    [AppConstants.USER_PICK_UP_ORDER_PAYMENT_TYPE]: '',
    [AppConstants.USER_PICK_UP_ORDER_PICK_UP_ADDRESS]: undefined,
    [AppConstants.USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST]: undefined,
    [AppConstants.USER_PICK_UP_ORDER_DELIVERY_ESTIMATE_LOADING]: undefined,
    [AppConstants.USER_PICK_UP_ORDER_REQUEST_STATUS]: blankStatus(),
    [AppConstants.USER_PICK_UP_ORDER_DATA]: noRecord(),
    [AppConstants.USER_PICK_UP_ORDER_TERMS_AND_CONDITIONS]: [],
    [AppConstants.DELETE_USER_PICK_UP_ORDER_REQUEST_STATUS]: blankStatus(),
    [AppConstants.USER_PICK_UP_ORDER_COIN_BALANCE]: '',
    [AppConstants.USER_PICK_UP_ORDER_COIN_PAYMENT_AMOUNT]: '',
    [AppConstants.USER_PICK_UP_ORDER_USER_ADDRESS]: [],
    [AppConstants.USER_PICK_UP_ORDER_CANCEL_LOADING]: false,
    [AppConstants.USER_PICK_UP_GET_ORDERS_DATA]: [],
    [AppConstants.USER_PICK_UP_GET_ORDER_REQUEST_LOADING]: false,
    [AppConstants.USER_PICK_UP_GET_ORDER_REQUEST_STATUS]: blankStatus(),
    [AppConstants.USER_PICK_UP_GET_ORDER_PULL_TO_REFRESH_LOADING]: false,
    [AppConstants.USER_PICK_UP_GET_ORDER_FOOTER_LOADING]: false,
    [AppConstants.USER_PICK_UP_GET_ORDER_TOTAL_PAGE]: null,
    [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DATA]: noRecord(),
    [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_REQUEST_LOADING]: false,
    [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_REQUEST_STATUS]: {},
    [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_TYPE]: '',
    [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_ORDER_STATUS]: '',
    [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_ORDER_STATUS_LOADING]: false,
    [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_IMAGE_PROOF]: {},
    [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_IMAGE_PROOF_LINK]: '',
    [AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_IMAGE_PROOF_LOADING]: false,
  }),
});
/**
 * Takes no `update` from the slice, because the function of that role is the priced one built
 * below.
 */
export const { reset: resetUserPickUpOrderState } = userPickUpOrderSlice;

/**
 * The estimate is tied to the drop address and the weight. If another field comes to influence the
 * price, it belongs in this list too.
 */
export const updateUserPickUpOrderUIConstraints = updatePriced(
  userPickUpOrderSlice,
  AppConstants.USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST,
  [AppConstants.USER_PICK_UP_ORDER_DROP_ADDRESS, AppConstants.USER_PICK_UP_ORDER_WEIGHT],
);

/** A shop's catalogue as a buyer browses it, with the cart and the order made from it. */
export interface SellerCatalogState {
  [AppConstants.SELLER_CATALOG_REQUEST_LOADING]: boolean;
  [AppConstants.SELLER_CATALOG_REQUEST_STATUS]: RequestStatus;
  /**
   * Starts as {} and is Partial, so check a field before using it, even once a product is open.
   */
  [AppConstants.SELLER_CATALOG_SINGLE_DATA]: Partial<CatalogueProduct>;
  [AppConstants.SELLER_CATALOG_DATA]: CatalogueSection[];
  [AppConstants.SELLER_CATALOG_CATEGORIES]: SelectOption[];
  [AppConstants.SELLER_CATALOG_CATEGORY]: string;
  /** By price: 1 rising, -1 falling, 0 or '' neither. */
  [AppConstants.SELLER_CATALOG_SORTING_OPTION]: 0 | 1 | -1 | '';
  /**
   * Search hits are a flat list of items, while the catalogue and the cart are lists of sections;
   * code written for one shape does not fit the other.
   */
  [AppConstants.SELLER_CATALOG_SEARCHED_DATA]: CatalogueItem[];
  [AppConstants.SELLER_CATALOG_SEARCH_LOADING]: boolean;
  [AppConstants.SELLER_CATALOG_DELIVERY_ADDRESS]: Partial<SavedAddress>;
  [AppConstants.SELLER_CATALOG_DELIVERY_ESTIMATION_LOADING]: boolean;
  /**
   * Starts at 0, so the number alone does not tell a free delivery from one without an estimate.
   * The pick-up slice has undefined for the latter.
   */
  [AppConstants.SELLER_CATALOG_DELIVERY_AMOUNT]: number;
  /** Held and never written. */
  [AppConstants.SELLER_CATALOG_ORDER_AMOUNT]: number;
  [AppConstants.SELLER_CATALOG_ORDER_DATA]: Partial<OrderRecord>;
  /** The whole catalogue with the quantities that the buyer chose. */
  [AppConstants.SELLER_CATALOG_CART_DATA]: CatalogueSection[];
  /** Whose catalogue it is. Pages above it may have other shops read. */
  shop?: StoreRecord;
}

export const sellerCatalogSlice = defineSlice('page', AppConstants.SELLER_CATALOG_ROOT, {
  // Sorting starts at 0, in neither direction. With 1, prices of 30, 10 and 20 are to be shown as
  // 10, 20, 30; with -1 as 30, 20, 10.
  initial: (): SellerCatalogState => ({
    [AppConstants.SELLER_CATALOG_REQUEST_LOADING]: false,
    [AppConstants.SELLER_CATALOG_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.SELLER_CATALOG_SINGLE_DATA]: {},
    [AppConstants.SELLER_CATALOG_DATA]: [],
    [AppConstants.SELLER_CATALOG_CATEGORIES]: [],
    [AppConstants.SELLER_CATALOG_CATEGORY]: '',
    [AppConstants.SELLER_CATALOG_SORTING_OPTION]: 0,
    [AppConstants.SELLER_CATALOG_SEARCHED_DATA]: [],
    [AppConstants.SELLER_CATALOG_SEARCH_LOADING]: false,
    [AppConstants.SELLER_CATALOG_DELIVERY_ADDRESS]: {},
    [AppConstants.SELLER_CATALOG_DELIVERY_ESTIMATION_LOADING]: false,
    [AppConstants.SELLER_CATALOG_DELIVERY_AMOUNT]: 0,
    [AppConstants.SELLER_CATALOG_ORDER_AMOUNT]: 0,
    [AppConstants.SELLER_CATALOG_ORDER_DATA]: noRecord(),
    [AppConstants.SELLER_CATALOG_CART_DATA]: [],
  }),
});
/**
 * The exported names say "Catalogues" while the slice and its constants say "SellerCatalog".
 */
export const { reset: resetCataloguesState } = sellerCatalogSlice;

/**
 * Weight plays no part here: the delivery address is the one field named beside the amount.
 */
export const updateCataloguesUIConstraints = updatePriced(
  sellerCatalogSlice,
  AppConstants.SELLER_CATALOG_DELIVERY_AMOUNT,
  [AppConstants.SELLER_CATALOG_DELIVERY_ADDRESS],
);
