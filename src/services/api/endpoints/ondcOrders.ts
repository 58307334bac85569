/*
 * Declares the calls for a seller's network orders. Lists, settlements and delivery images go to
 * the catalogue service, while work on a single order goes to one of two dashboard services,
 * depending on the order's protocol version. Functions ending in V2 take the same body as their
 * namesakes, so the parameter sets are declared once and shared by both. The caller has to pick
 * the function that fits the order, as nothing here does so.
 */
import type {
  ONDCCancelItem,
  ONDCDashboardSummary,
  ONDCDeliveryMode,
  ONDCFulfilmentCode,
  ONDCOrderDetail,
  ONDCOrderPage,
  ONDCPartnerReply,
  ONDCSettlementPage,
} from '@/model/records/ondcOrders';
import type { StoreRecord } from '@/model/records/shops';

import { params, service } from '../endpoint';

const catalog = service('base_url_catalog');
const network = service('dashboard_base_url');
/** Answers for orders of the network protocol's version 1.2.0. */
const network2 = service('dashboard_base_url_v2');

/**
 * The part common to the order, overdue and settlement lists; each adds its own search or status
 * fields. All are required, so an unused filter still needs a value.
 */
interface ListQuery {
  limit: number;
  page: number;
  search: string;
  startDate: string;
  endDate: string;
  userId: string;
}

/**
 * Used by the detail calls of both versions and by the two logistics calls, which exist for the
 * second version alone.
 */
const byOrder = params<{ orderId: string }>();

/**
 * Permits one step at a time: either { _id: 'o1', isPacked: true }, or an acceptance that sets
 * both status fields together. An acceptance with just one of them does not compile.
 */
const statusUpdate = params<
  { _id: string } & ({ isPacked: true } | { ondcOrderStatus: 'Accepted'; orderStatus: 'Accepted' })
>();

const pickUp = params<{
  orderId: string;
  vendorId: string;
  pickupType: 'order';
  /**
   * The key is required, so an order without a mode passes ''.
   */
  orderDeliveryMode: ONDCDeliveryMode | '';
}>();

const deliveryStatus = params<{
  orderId: string;
  deliveryStatus: ONDCFulfilmentCode;
  /** Why the order goes back to the shop. */
  rtoInitiatedReason?: string;
}>();

/**
 * The two fixed fields have literal types, so a caller has to write them out and can send no other
 * value.
 */
const cancellation = params<{
  orderId: string;
  deliveryPanelCancellation: true;
  cancelledBy: 'seller';
}>();

/**
 * Names the items to cancel, whereas a full cancellation sends the order id and two fixed marks.
 */
const partialCancellation = params<{ orderId: string; items: ONDCCancelItem[] }>();

interface OrderDetail {
  data: ONDCOrderDetail;
}

/**
 * A pick-up can be answered and still report too little balance, so callers have to read this flag
 * as well.
 */
interface PickUp {
  insufficientWalletBalance: boolean;
}

/** Some of the servers spell "success" like this. */
interface StatusChange {
  /**
   * Has to keep the servers' spelling; under the usual one the field would read as undefined.
   */
  sucess: boolean;
}

/**
 * The second version's base already leads to the order calls, so its paths lack the /ondc-seller
 * prefix: update-order is /ondc-seller/update-order on the first service and /update-order on the
 * second.
 */
export const ondcOrderEndpoints = {
  ONDCSellerDashboardAPI: network
    .post(
      '/ondc-seller/ondc-order-count',
      params<{ userId: string; day: number; graphLimit: number }>(),
    )
    .answers<{ data: ONDCDashboardSummary }>(),
  GetONDCOrdersApi: catalog
    .post(
      '/sellerOndc/get-ondc-orders-list',
      params<ListQuery & { status: string; searchOrderId: string }>(),
    )
    .answers<{ data: ONDCOrderPage }>(),
  getOverdueOrdersApi: catalog
    .post(
      '/sellerOndc/get-ondc-overdue-orders-list',
      params<ListQuery & { searchOrderId: string }>(),
    )
    .answers<{ data: ONDCOrderPage }>(),
  GetONDCSettlementsApi: catalog
    .post(
      '/sellerOndc/fetch-ondc-settlements',
      params<ListQuery & { status: string; settlementStatus: string; paymentMode: string }>(),
    )
    .answers<{ result: ONDCSettlementPage }>(),
  getSellerDetailsApi: catalog
    .post('/sellerOndc/fetch-customer-by-id', params<{ _id: string }>())
    .answers<{ result: Partial<StoreRecord> }>(),
  updateDeliveryImageApi: catalog.put(
    '/sellerOndc/update-order',
    params<{ _id: string; productDeliveryImage: string }>(),
  ),

  GetSingleONDCOrderApi: network
    .post('/ondc-seller/get-single-order-detail', byOrder)
    .answers<OrderDetail>(),
  GetSingleONDCOrderApiV2: network2
    .post('/get-single-order-detail', byOrder)
    .answers<OrderDetail>(),
  GetSingleSettlementOrderApi: network
    .post('/ondc-seller/get-single-order-detail', byOrder)
    .answers<OrderDetail>(),
  GetSingleSettlementOrderApiV2: network2
    .post('/get-single-order-detail', byOrder)
    .answers<OrderDetail>(),
  updateONDCStatusApi: network.post('/ondc-seller/update-order', statusUpdate),
  updateONDCStatusApiV2: network2.post('/update-order', statusUpdate),
  pickUpONDCOrderApi: network.post('/ondc-seller/pickup-ondc-order', pickUp).answers<PickUp>(),
  pickUpONDCOrderApiV2: network2.post('/pickup-ondc-order', pickUp).answers<PickUp>(),
  updateONDCDeliveryStatusApi: network
    .post('/ondc-seller/update-delivery-status', deliveryStatus)
    .answers<StatusChange>(),
  updateONDCDeliveryStatusApiV2: network2
    .post('/update-delivery-status', deliveryStatus)
    .answers<StatusChange>(),
  cancleONDCOrderApi: network.post('/ondc-seller/cancel-order', cancellation),
  cancleONDCOrderApiV2: network2.post('/cancel-order', cancellation),
  partialCancleONDCOrderApi: network.post(
    '/ondc-seller/partial-cancel-seller',
    partialCancellation,
  ),
  partialCancleONDCOrderApiV2: network2.post('/partial-cancel-seller', partialCancellation),
  searchLogisticsAPI: network2
    .post('/search-logistics-partner', byOrder)
    .answers<ONDCPartnerReply>(),
  initLogisticsAPI: network2.post('/init-logistics-partner', byOrder).answers<ONDCPartnerReply>(),
};
