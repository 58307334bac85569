/*
 * Keeps order state in two slices. The first carries an order from the seller's form through the
 * buyer's confirmation, and also holds the orders list and the order screen; the second holds an
 * order that a buyer opened from a link, with the address fields for it. CallOrderForm picks the
 * fields that matter in a call, and AskedOrder adds the buyer's question to them, so the answer
 * does not depend on the form. A delivery estimate belongs to one address and one weight, so the
 * first slice exports an update built by updatePriced, while the second exports its plain one.
 */
import { AppConstants } from '@/model/constants';
import type { DeliveryAddress, SavedAddress } from '@/model/records/locations';
import type {
  DeliveryCost,
  DeliveryEstimate,
  InventoryItem,
  OrderChoice,
  OrderRecord,
  PayableFigures,
} from '@/model/records/orders';
import type { PhoneContact } from '@/model/records/shops';
import type { FormProblem } from '@/services/helper';

import { noRecord } from '../noRecord';
import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';
import { updatePriced } from './updatePriced';

/** The order that a seller puts together in a call. */
export type CallOrderForm = Pick<
  AddOrderState,
  | typeof AppConstants.ADD_ORDERS
  | typeof AppConstants.ADD_ORDER_COUNT
  | typeof AppConstants.ADD_ORDER_WEIGHT
  | typeof AppConstants.ADD_ORDER_EDIT_DATA
>;

/** What a buyer is asked to confirm: the form may have closed by the time he answers. */
export type AskedOrder = CallOrderForm & { choice: OrderChoice; questionId: string };

/** The order that is being put together, the orders list, and the order on the order screen. */
export interface AddOrderState {
  [AppConstants.ADD_ORDER_REQUEST_LOADING]: boolean;
  [AppConstants.ADD_ORDER_REQUEST_STATUS]: RequestStatus;
  /**
   * [] means that no problem is known, which is also the case before the form has been checked.
   */
  [AppConstants.ADD_ORDER_ERRORS]: FormProblem[];
  /**
   * undefined at the start, so allow for that before counting or mapping. This is one of the four
   * keys that CallOrderForm picks, so a change of its type here also changes the call's form and
   * AskedOrder.
   */
  [AppConstants.ADD_ORDERS]: InventoryItem[] | undefined;
  /** The order of the call that the seller changes. */
  [AppConstants.ADD_ORDER_EDIT_DATA]: OrderRecord | undefined;
  /**
   * Kept as text. Convert it before adding, since "90" + "10" joins into "9010" instead of giving
   * 100.
   */
  [AppConstants.ADD_ORDER_AMOUNT]: string;
  [AppConstants.ADD_ORDER_DESCRIPTION]: string;
  [AppConstants.ADD_ORDER_ADDRESS]: string;
  /** Hours; 0 counts as 3. */
  [AppConstants.ADD_ORDER_CUT_OFF_TIME]: number;
  /** Kilograms. */
  [AppConstants.ADD_ORDER_WEIGHT]: number | undefined;
  [AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: string;
  [AppConstants.ADD_ORDER_CUSTOMER_NAME]: string;
  /**
   * undefined until there is an address. A new address makes an earlier estimate unfit, which is
   * why this key is handed to updatePriced below.
   */
  [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: DeliveryAddress | undefined;
  /**
   * Holds good only for the address and weight it was made for. Write those two through
   * updateAddOrderUIConstraints and not through the slice's own update, which is not told that
   * they belong together.
   */
  [AppConstants.ADD_ORDER_DELIVERY_ESTIMATE]: DeliveryEstimate | undefined;
  /**
   * Starts as undefined, so there are three states: not set yet, true and false. A plain truth
   * test treats the first and the last alike.
   */
  [AppConstants.ADD_ORDER_DELIVERY_ESTIMATE_LOADING]: boolean | undefined;
  /** The order last created, or the one that is being confirmed or paid. */
  [AppConstants.ADD_ORDER_DATA]: Partial<OrderRecord>;
  /** Whether the seller accepts the terms. */
  [AppConstants.ADD_ORDER_TERMS_AND_CONDITIONS]: boolean;
  /** Whether the terms and the shipping charges are being read. */
  [AppConstants.ADD_ORDER_LOADING]: boolean;
  [AppConstants.ADD_ORDER_TERMS_AND_CONDITIONS_DATA]: string[];
  [AppConstants.ADD_ORDER_SHIPPING_CHARGES_DATA]: DeliveryCost[];
  [AppConstants.ADD_ORDER_CONTACTS_LIST]: PhoneContact[];
  /**
   * The text and the suggestions are separate keys, so the list may still belong to an earlier
   * text until new suggestions are written.
   */
  [AppConstants.ADD_ORDER_BUYER_ADDRESS_SUGGESTION_TEXT]: string;
  [AppConstants.ADD_ORDER_BUYER_ADDRESS_SUGGESTIONS]: SavedAddress[];
  /**
   * From here on the keys serve the orders list and then the order screen. They share the slice
   * with the form, so a reset of the slice concerns the list and the opened order as well.
   */
  [AppConstants.ORDER_DATA]: OrderRecord[];
  [AppConstants.ORDER_REQUEST_LOADING]: boolean;
  [AppConstants.ORDER_REQUEST_STATUS]: RequestStatus;
  [AppConstants.ORDER_PAGE_NUMBER]: number;
  /**
   * null until a total is known. Rule it out before comparing: at run time `1 < null` counts null
   * as 0 and gives false, which would look like the last page.
   */
  [AppConstants.ORDER_TOTAL_PAGE]: number | null;
  [AppConstants.ORDER_FOOTER_LOADING]: boolean;
  [AppConstants.ORDER_PULL_TO_REFRESH_LOADING]: boolean;
  [AppConstants.ORDER_DETAIL_REQUEST_LOADING]: boolean;
  [AppConstants.ORDER_DETAIL_REQUEST_STATUS]: RequestStatus;
  /**
   * Any field may be undefined, so check for the one that is needed before acting on the order.
   */
  [AppConstants.ORDER_DETAIL_DATA]: Partial<OrderRecord>;
  /**
   * Takes its type from the order's own amount, so the two change together. It starts as 0, which
   * does not yet mean that nothing is to be paid.
   */
  [AppConstants.ORDER_DETAIL_PAYABLE_AMOUNT]: OrderRecord['orderAmount'];
  /** Whether the buyer spends coins on the order. */
  [AppConstants.ORDER_DETAIL_IS_DICOUNT]: boolean;
  [AppConstants.ORDER_DETAIL_IS_RAZORPAY_ID_LOADING]: boolean;
  /** Added at run time. */
  [AppConstants.ADD_ORDER_COUNT]?: number | string;
  /**
   * Carries its own items, count, weight and edited order, so a confirmation can be completed from
   * here after the form has been cleared. CallOrderForm leaves this key out, so one asked order
   * cannot contain another.
   */
  askedOrder?: AskedOrder;
  [AppConstants.ADD_ORDER_ADD_ADDRESS]?: 'seller' | 'buyer';
  [AppConstants.ADD_ORDER_PAYMENT_MODE]?: 'self' | 'tovi';
  [AppConstants.ADD_ORDER_CANCEL_REQUEST_LOADING]?: boolean;
  [AppConstants.ADD_ORDER_UPDATE_REQUEST_LOADING]?: boolean;
  [AppConstants.DELETE_ORDER_REQUEST_STATUS]?: RequestStatus;
  /**
   * Absent until the figures are written, whereas ORDER_DETAIL_PAYABLE_AMOUNT has a value from the
   * start. Do not take one as proof of the other.
   */
  [AppConstants.ORDER_DETAIL_PAYABLE_DATA]?: PayableFigures;
}

export const addOrderSlice = defineSlice('page', AppConstants.ADD_ORDER_ROOT, {
  // The weight starts as 0 although its type allows undefined, while the address starts as
  // undefined. A check for `weight !== undefined` therefore passes on a fresh form and does not
  // show that a weight was entered.
  initial: (): AddOrderState => ({
    [AppConstants.ADD_ORDER_REQUEST_LOADING]: false,
    [AppConstants.ADD_ORDER_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.ADD_ORDER_ERRORS]: [],
    [AppConstants.ADD_ORDERS]: undefined,
    [AppConstants.ADD_ORDER_EDIT_DATA]: undefined,
    [AppConstants.ADD_ORDER_AMOUNT]: '',
    [AppConstants.ADD_ORDER_DESCRIPTION]: '',
    [AppConstants.ADD_ORDER_ADDRESS]: '',
    [AppConstants.ADD_ORDER_CUT_OFF_TIME]: 0,
    [AppConstants.ADD_ORDER_WEIGHT]: 0,
    [AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: '',
    [AppConstants.ADD_ORDER_CUSTOMER_NAME]: '',
    [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: undefined,
    [AppConstants.ADD_ORDER_DELIVERY_ESTIMATE]: undefined,
    [AppConstants.ADD_ORDER_DELIVERY_ESTIMATE_LOADING]: undefined,
    [AppConstants.ADD_ORDER_DATA]: noRecord(),
    [AppConstants.ADD_ORDER_TERMS_AND_CONDITIONS]: false,
    [AppConstants.ADD_ORDER_LOADING]: false,
    [AppConstants.ADD_ORDER_TERMS_AND_CONDITIONS_DATA]: [],
    [AppConstants.ADD_ORDER_SHIPPING_CHARGES_DATA]: [],
    [AppConstants.ADD_ORDER_CONTACTS_LIST]: [],
    [AppConstants.ADD_ORDER_BUYER_ADDRESS_SUGGESTION_TEXT]: '',
    [AppConstants.ADD_ORDER_BUYER_ADDRESS_SUGGESTIONS]: [],
    [AppConstants.ORDER_DATA]: [],
    [AppConstants.ORDER_REQUEST_LOADING]: false,
    [AppConstants.ORDER_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.ORDER_PAGE_NUMBER]: 1,
    [AppConstants.ORDER_TOTAL_PAGE]: null,
    [AppConstants.ORDER_FOOTER_LOADING]: false,
    [AppConstants.ORDER_PULL_TO_REFRESH_LOADING]: false,
    [AppConstants.ORDER_DETAIL_REQUEST_LOADING]: false,
    [AppConstants.ORDER_DETAIL_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.ORDER_DETAIL_DATA]: noRecord(),
    [AppConstants.ORDER_DETAIL_PAYABLE_AMOUNT]: 0,
    [AppConstants.ORDER_DETAIL_IS_DICOUNT]: false,
    [AppConstants.ORDER_DETAIL_IS_RAZORPAY_ID_LOADING]: false,
  }),
});
/**
 * Only reset is taken here. The plain update stays on addOrderSlice, because the exported name for
 * updating is bound below to the one from updatePriced.
 */
export const { reset: resetAddOrderState } = addOrderSlice;

/**
 * Names the estimate's key first, then the keys on which the estimate depends. An estimate for 2
 * kilograms is wrong once the weight is 5, and one for the old address is wrong for a new one.
 * Another field that bears on the delivery price has to join this array, or a change to it would
 * not be linked to the estimate.
 */
export const updateAddOrderUIConstraints = updatePriced(
  addOrderSlice,
  AppConstants.ADD_ORDER_DELIVERY_ESTIMATE,
  [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS, AppConstants.ADD_ORDER_WEIGHT],
);

/** The order that a buyer opened from a link. */
interface DeepLinkOrderDetailState {
  [AppConstants.DEEP_LINK_ORDER_DETAIL_REQUEST_LOADING]: boolean;
  [AppConstants.DEEP_LINK_ORDER_DETAIL_REQUEST_STATUS]: RequestStatus;
  [AppConstants.DEEP_LINK_ORDER_DETAIL_DATA]: Partial<OrderRecord>;
  /** Held and never written; the address travels inside the order. */
  [AppConstants.DEEP_LINK_ORDER_DETAIL_ERRORS]: never[];
  /**
   * Held apart from the order record, so the id can be known while the record is still {}.
   */
  [AppConstants.DEEP_LINK_ORDER_DETAIL_ORDER_ID]: string;
  /**
   * The address is kept in parts, each a text of its own. Except for the country they start as '',
   * so a part that was not filled in can be found by a truth test.
   */
  [AppConstants.DEEP_LINK_ORDER_DETAIL_PINCODE]: string;
  [AppConstants.DEEP_LINK_ORDER_DETAIL_COUNTRY]: string;
  [AppConstants.DEEP_LINK_ORDER_DETAIL_STATE]: string;
  [AppConstants.DEEP_LINK_ORDER_DETAIL_CITY]: string;
  [AppConstants.DEEP_LINK_ORDER_DETAIL_HOUSE]: string;
  [AppConstants.DEEP_LINK_ORDER_DETAIL_STREET]: string;
  [AppConstants.DEEP_LINK_ORDER_DETAIL_LANDMARK]: string;
  /**
   * 0 is only the starting value here, but latitude 0 with longitude 0 is also a real point in the
   * sea off West Africa. Treat the pair as not set before using it for a map or a distance.
   */
  [AppConstants.DEEP_LINK_ORDER_DETAIL_LATITUDE]: number;
  [AppConstants.DEEP_LINK_ORDER_DETAIL_LONGITUDE]: number;
  [AppConstants.DEEP_LINK_ORDER_DETAIL_ADDRESS_TITLE]: string;
  [AppConstants.DEEP_LINK_ORDER_DETAIL_ADDRESS_DETAIL]: string;
  /**
   * A text and not a boolean, whatever the name suggests: '' is falsy, but any other text is
   * truthy, even "false".
   */
  [AppConstants.DEEP_LINK_ENABLE]: string;
}

export const deepLinkOrderDetailSlice = defineSlice(
  'page',
  AppConstants.DEEP_LINK_ORDER_DETAIL_ROOT,
  {
    // The country is the only text that starts filled in. A check for empty address fields passes
    // it at once, so it does not show that the buyer chose it.
    initial: (): DeepLinkOrderDetailState => ({
      [AppConstants.DEEP_LINK_ORDER_DETAIL_REQUEST_LOADING]: false,
      [AppConstants.DEEP_LINK_ORDER_DETAIL_REQUEST_STATUS]: unsetStatus(),
      [AppConstants.DEEP_LINK_ORDER_DETAIL_DATA]: {},
      [AppConstants.DEEP_LINK_ORDER_DETAIL_ERRORS]: [],
      [AppConstants.DEEP_LINK_ORDER_DETAIL_ORDER_ID]: '',
      [AppConstants.DEEP_LINK_ORDER_DETAIL_PINCODE]: '',
      [AppConstants.DEEP_LINK_ORDER_DETAIL_COUNTRY]: 'India',
      [AppConstants.DEEP_LINK_ORDER_DETAIL_STATE]: '',
      [AppConstants.DEEP_LINK_ORDER_DETAIL_CITY]: '',
      [AppConstants.DEEP_LINK_ORDER_DETAIL_HOUSE]: '',
      [AppConstants.DEEP_LINK_ORDER_DETAIL_STREET]: '',
      [AppConstants.DEEP_LINK_ORDER_DETAIL_LANDMARK]: '',
      [AppConstants.DEEP_LINK_ORDER_DETAIL_LATITUDE]: 0,
      [AppConstants.DEEP_LINK_ORDER_DETAIL_LONGITUDE]: 0,
      [AppConstants.DEEP_LINK_ORDER_DETAIL_ADDRESS_TITLE]: '',
      [AppConstants.DEEP_LINK_ORDER_DETAIL_ADDRESS_DETAIL]: '',
      [AppConstants.DEEP_LINK_ENABLE]: '',
    }),
  },
);
/**
 * This reset belongs to the order opened from a link, although its name does not say so. The order
 * screen's data lives in addOrderSlice and goes with resetAddOrderState.
 */
export const {
  update: updateDeepLinkOrderDetailUIConstraints,
  reset: resetOrderDetailPaymentState,
} = deepLinkOrderDetailSlice;
