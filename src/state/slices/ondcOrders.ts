/*
 * Keeps the state of a seller's ONDC orders in two slices: the settlements, and the orders
 * themselves from the list through the opened order to cancelling and proof of delivery. Both
 * place filters and page figures beside the rows, followed by the lines and details of a single
 * order. Settlements are of kind 'page' and orders of kind 'app', and each slice has its own keys,
 * so an order opened from a settlement does not overwrite the one being handled. An unset filter
 * or date is '', and a record that has not been read starts as {}.
 */
import { AppConstants } from '@/model/constants';
import type { FileField } from '@/model/records/files';
import type {
  ONDCCancelItem,
  ONDCDeliveryMode,
  ONDCOrderCounts,
  ONDCOrderDetailData,
  ONDCOrderItem,
  ONDCSellerOrder,
  ONDCSettlement,
  ONDCSettlementStatus,
  ONDCSettlementTotals,
} from '@/model/records/ondcOrders';
import type { StoreRecord } from '@/model/records/shops';

import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

interface SettlementState {
  [AppConstants.SETTLEMENT_ONDC_REQUEST_LOADING]: boolean;
  [AppConstants.SETTLEMENT_ONDC_REQUEST_STATUS]: RequestStatus;
  [AppConstants.SETTLEMENT_ONDC_DATA]: ONDCSettlement[];
  /**
   * Starts at 0 with a total of 0, so `page < total` is 0 < 0, which is false: no further page
   * seems due until an answer has set the total.
   */
  [AppConstants.SETTLEMENT_ONDC_PAGE_NUMBER]: number;
  [AppConstants.SETTLEMENT_ONDC_TOTAL_PAGES]: number;
  [AppConstants.SETTLEMENT_ONDC_FOOTER_LOADING]: boolean;
  [AppConstants.SETTLEMENT_ONDC_PULL_TO_REFRESH]: boolean;
  /** '' for all. */
  [AppConstants.SETTLEMENT_ONDC_STATUS]: ONDCSettlementStatus | '';
  [AppConstants.SETTLEMENT_ONDC_SEARCH_TEXT]: string;
  /**
   * Rule out '' before calling a Date method, since a string has no toISOString and the call would
   * throw. The two dates are independent, so one may be set while the other is still ''.
   */
  [AppConstants.SETTLEMENT_ONDC_START_DATE]: Date | '';
  [AppConstants.SETTLEMENT_ONDC_END_DATE]: Date | '';
  /**
   * Starts as {}, so a total may be undefined. Give it a fallback before adding, because undefined
   * + 5 is NaN.
   */
  [AppConstants.SETTLEMENT_ONDC_PAYMENTS_COUNT]: ONDCSettlementTotals;
  [AppConstants.SETTLEMENT_ONDC_ORDER_DETAILS_LOADING]: boolean;
  /**
   * The lines and the details of the opened order are two keys. Write both when another order is
   * opened, or the lines of one order would stand beside the details of another.
   */
  [AppConstants.SETTLEMENT_ONDC_SINGLE_ORDER_DATA]: ONDCOrderItem[];
  [AppConstants.SETTLEMENT_ONDC_SINGLE_ORDER_DETAILS]: ONDCOrderDetailData;
  /** The version of the network protocol. */
  [AppConstants.SETTLEMENT_ONDC_ORDER_VERSION]: string;
}

export const settlementSlice = defineSlice('page', AppConstants.SETTLEMENT_ONDC_ROOT, {
  initial: (): SettlementState => ({
    [AppConstants.SETTLEMENT_ONDC_REQUEST_LOADING]: false,
    [AppConstants.SETTLEMENT_ONDC_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.SETTLEMENT_ONDC_DATA]: [],
    [AppConstants.SETTLEMENT_ONDC_PAGE_NUMBER]: 0,
    [AppConstants.SETTLEMENT_ONDC_TOTAL_PAGES]: 0,
    [AppConstants.SETTLEMENT_ONDC_FOOTER_LOADING]: false,
    [AppConstants.SETTLEMENT_ONDC_PULL_TO_REFRESH]: false,
    [AppConstants.SETTLEMENT_ONDC_STATUS]: '',
    [AppConstants.SETTLEMENT_ONDC_SEARCH_TEXT]: '',
    [AppConstants.SETTLEMENT_ONDC_START_DATE]: '',
    [AppConstants.SETTLEMENT_ONDC_END_DATE]: '',
    [AppConstants.SETTLEMENT_ONDC_PAYMENTS_COUNT]: {},
    [AppConstants.SETTLEMENT_ONDC_ORDER_DETAILS_LOADING]: false,
    [AppConstants.SETTLEMENT_ONDC_SINGLE_ORDER_DATA]: [],
    [AppConstants.SETTLEMENT_ONDC_SINGLE_ORDER_DETAILS]: {},
    [AppConstants.SETTLEMENT_ONDC_ORDER_VERSION]: '',
  }),
});
export const { update: updateSettlementONDCUIConstraints, reset: resetSettlementONDCState } =
  settlementSlice;

/**
 * Three groups share this state: the list, the order being handled, and what the dialogs need. The
 * handled order and the dialog's order are separate records and may be different orders, so an
 * action has to take its order from the group it belongs to.
 */
export interface ONDCOrdersState {
  [AppConstants.ORDERS_ONDC_REQUEST_LOADING]: boolean;
  [AppConstants.ORDERS_ONDC_REQUEST_STATUS]: RequestStatus;
  [AppConstants.ORDERS_ONDC_DATA]: ONDCSellerOrder[];
  [AppConstants.ORDERS_ONDC_PAGE_NUMBER]: number;
  [AppConstants.ORDERS_ONDC_TOTAL_PAGES]: number;
  [AppConstants.ORDERS_ONDC_FOOTER_LOADING]: boolean;
  [AppConstants.ORDERS_ONDC_PULL_TO_REFRESH]: boolean;
  /** The status tab; the overdue tab leaves it as it was. */
  [AppConstants.ORDERS_ONDC_STATUS]: number;
  [AppConstants.ORDERS_ONDC_SEARCH_TEXT]: string;
  /**
   * '' means no limit on that side; either date may be set without the other.
   */
  [AppConstants.ORDERS_ONDC_START_DATE]: Date | '';
  [AppConstants.ORDERS_ONDC_END_DATE]: Date | '';
  /** Missing until a list has come. */
  [AppConstants.ORDERS_ONDC_ORDERS_COUNT]?: ONDCOrderCounts;
  /**
   * Held apart from ORDERS_ONDC_ORDERS_COUNT and present from the start, so 0 can mean that
   * nothing is overdue or that no count has come yet.
   */
  [AppConstants.ORDERS_ONDC_OVERDUE_COUNT]: number;

  /** The order being handled, and its version of the network protocol. */
  [AppConstants.ORDERS_ONDC_ORDER_ID]: string;
  [AppConstants.ORDERS_ONDC_ORDER_VERSION]: string;
  [AppConstants.ORDERS_ONDC_ORDER_DETAILS_LOADING]: boolean;
  /**
   * Starts as [] beside details of {}, so a screen can render before the order has been read, but
   * it must not take the empty list for an order without lines.
   */
  [AppConstants.ORDERS_ONDC_SINGLE_ORDER_DATA]: ONDCOrderItem[];
  [AppConstants.ORDERS_ONDC_SINGLE_ORDER_DETAILS]: ONDCOrderDetailData;
  /**
   * '' until a mode is known. A truth test leaves only the real delivery modes in the type.
   */
  [AppConstants.ORDERS_ONDC_ORDER_DETAIL_DELIVERY_TYPE]: ONDCDeliveryMode | '';
  /**
   * Each field of the store may be undefined, above all at the start, when the record is {}.
   */
  [AppConstants.ORDERS_ONDC_SELLER_DETAILS]: Partial<StoreRecord>;
  /**
   * Updating, pick-up, delivery status and cancelling each have their own flag, so one action can
   * show as busy without the others.
   */
  [AppConstants.ORDERS_ONDC_UPDATE_LOADING]: boolean;
  [AppConstants.ORDERS_ONDC_PICK_UP_LOADING]: boolean;
  [AppConstants.ORDERS_ONDC_DELIVERY_STATUS_LOADING]: boolean;
  /** Held and never written. */
  [AppConstants.ORDERS_ONDC_ORDER_DELIVERY_STATUS]: string;

  [AppConstants.ORDERS_ONDC_ORDER_CANCEL_LOADING]: boolean;
  /** Held and never written: the order's lines serve. */
  [AppConstants.ORDERS_ONDC_SINGLE_PARTIAL_ORDER_DATA]: ONDCOrderItem[];
  /**
   * The chosen lines are records of their own, apart from the order's lines, so choosing or
   * dropping one leaves the order as it was read. [] means that no line is chosen.
   */
  [AppConstants.ORDERS_ONDC_PARTIAL_CANCEL_ITEMS]: ONDCCancelItem[];
  /**
   * Separate from ORDERS_ONDC_ORDER_CANCEL_LOADING, so cancelling some lines and cancelling the
   * order can be told apart while they run.
   */
  [AppConstants.ORDERS_ONDC_PARTIAL_CANCEL_LOADING]: boolean;

  /** The listed order that a dialog is about. */
  [AppConstants.ORDERS_ONDC_ORDER_ITEM]: Partial<ONDCSellerOrder>;
  /** Why the order returns to its origin. */
  [AppConstants.ORDERS_ONDC_RTO_REASON]: string;
  /** The photo that proves the delivery. */
  [AppConstants.ORDERS_ONDC_ORDER_DELIVERY_IMAGE]: FileField;
  /** Held and never written: the photo holds its address. */
  [AppConstants.ORDERS_ONDC_ORDER_DELIVERY_IMAGE_LINK]: string;
  /** Held and never written: the photo's button knows. */
  [AppConstants.ORDERS_ONDC_ORDER_DELIVERY_IMAGE_LOADING]: boolean;
  [AppConstants.ORDERS_ONDC_ORDER_DELIVERY_IMAGE_UPDATE_LOADING]: boolean;
}

export const ondcOrdersSlice = defineSlice('app', AppConstants.ORDERS_ONDC_ROOT, {
  // ORDERS_ONDC_ORDERS_COUNT is optional and left out, so it reads as undefined at first, while
  // the overdue count is 0. The delivery photo starts as '', which FileField allows, so a truth
  // test tells whether there is one.
  initial: (): ONDCOrdersState => ({
    [AppConstants.ORDERS_ONDC_REQUEST_LOADING]: false,
    [AppConstants.ORDERS_ONDC_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.ORDERS_ONDC_DATA]: [],
    [AppConstants.ORDERS_ONDC_PAGE_NUMBER]: 0,
    [AppConstants.ORDERS_ONDC_TOTAL_PAGES]: 0,
    [AppConstants.ORDERS_ONDC_FOOTER_LOADING]: false,
    [AppConstants.ORDERS_ONDC_PULL_TO_REFRESH]: false,
    [AppConstants.ORDERS_ONDC_STATUS]: 0,
    [AppConstants.ORDERS_ONDC_SEARCH_TEXT]: '',
    [AppConstants.ORDERS_ONDC_START_DATE]: '',
    [AppConstants.ORDERS_ONDC_END_DATE]: '',
    [AppConstants.ORDERS_ONDC_OVERDUE_COUNT]: 0,

    [AppConstants.ORDERS_ONDC_ORDER_ID]: '',
    [AppConstants.ORDERS_ONDC_ORDER_VERSION]: '',
    [AppConstants.ORDERS_ONDC_ORDER_DETAILS_LOADING]: false,
    [AppConstants.ORDERS_ONDC_SINGLE_ORDER_DATA]: [],
    [AppConstants.ORDERS_ONDC_SINGLE_ORDER_DETAILS]: {},
    [AppConstants.ORDERS_ONDC_ORDER_DETAIL_DELIVERY_TYPE]: '',
    [AppConstants.ORDERS_ONDC_SELLER_DETAILS]: {},
    [AppConstants.ORDERS_ONDC_UPDATE_LOADING]: false,
    [AppConstants.ORDERS_ONDC_PICK_UP_LOADING]: false,
    [AppConstants.ORDERS_ONDC_DELIVERY_STATUS_LOADING]: false,
    [AppConstants.ORDERS_ONDC_ORDER_DELIVERY_STATUS]: '',

    [AppConstants.ORDERS_ONDC_ORDER_CANCEL_LOADING]: false,
    [AppConstants.ORDERS_ONDC_SINGLE_PARTIAL_ORDER_DATA]: [],
    [AppConstants.ORDERS_ONDC_PARTIAL_CANCEL_ITEMS]: [],
    [AppConstants.ORDERS_ONDC_PARTIAL_CANCEL_LOADING]: false,

    [AppConstants.ORDERS_ONDC_ORDER_ITEM]: {},
    [AppConstants.ORDERS_ONDC_RTO_REASON]: '',
    [AppConstants.ORDERS_ONDC_ORDER_DELIVERY_IMAGE]: '',
    [AppConstants.ORDERS_ONDC_ORDER_DELIVERY_IMAGE_LINK]: '',
    [AppConstants.ORDERS_ONDC_ORDER_DELIVERY_IMAGE_LOADING]: false,
    [AppConstants.ORDERS_ONDC_ORDER_DELIVERY_IMAGE_UPDATE_LOADING]: false,
  }),
});
export const { update: updateOrdersONDCUIConstraints, reset: resetOrdersONDCState } =
  ondcOrdersSlice;
