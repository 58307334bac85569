/*
 * Declares the main service's calls for orders, from creation through payment and delivery to
 * invoices. An order made in a call and one made outside it have separate request types and
 * addresses, but share the record type in their replies. The same path may serve several functions
 * that differ in the fields they allow or in the order of their arguments, so the signature has to
 * be checked before one is swapped for another.
 */
import type { Coordinate, DeliveryAddress } from '@/model/records/locations';
import type { Amount } from '@/model/records/money';
import type {
  CallOrderRequest,
  CourierStatusReply,
  DeliveryEstimate,
  OrderDeliveryMode,
  OrderItem,
  OrderListType,
  OrderMode,
  OrderParameters,
  OrderPaymentMode,
  OrderRecord,
} from '@/model/records/orders';
import type { CartItem } from '@/model/records/pickup';

import { openParams, params, service, value, type Page } from '../endpoint';

const { del, get, post, put } = service('base_url');

/** An order made outside a call: a seller's order by link, a pick-up or a catalogue order. */
export interface OfflineOrderRequest {
  deviceId?: string;
  agentId: string;
  vendorId: string;
  buyerName: string;
  buyerPhoneNumber: string;
  orderAmount: Amount;
  /** None for a catalogue order: its seller chooses later. */
  orderDeliveryMode: OrderDeliveryMode | null;
  /** Minutes. */
  orderExpiresTime: number;
  orderMode: OrderMode;
  /**
   * Required even when no payment mode is chosen yet; '' then fills the place.
   */
  orderPaymentMode: OrderPaymentMode | '';
  orderQuantity: number | string;
  productItemList: OrderItem[];
  totalWeight: number | string;
  addressAddedBy: 'seller' | 'buyer';
  orderStatus: string;
  createdBy: string;
  shippingAmount?: Amount;
  userAddress?: DeliveryAddress;
  /** Where a seller's order is picked up. */
  orderLocation?: DeliveryAddress;

  orderDescription?: string;
  coinAmount?: Amount;
  freeDelivery?: boolean;
  /** The courier's charge before the discount. */
  actualShippingAmount?: Amount;
  shippingAmountDiscount?: Amount;

  createdFrom?: 'microwebsite';
  /**
   * Typed through the order record, so a change of that record's type carries over to this
   * request.
   */
  websiteOrderServiceability?: OrderRecord['websiteOrderServiceability'];
  settlementData?: OrderRecord['settlementData'];
  cartItem?: CartItem[];
}

/**
 * Position, address and pincode are each optional, so the compiler accepts a request that names no
 * destination.
 */
export interface DeliveryEstimateRequest {
  deviceId?: string;
  userId?: string;
  vendorId: string;
  userLatitude?: Coordinate;
  userLongitude?: Coordinate;
  usersAddress?: string;
  /** Whether the seller asks and not the buyer. */
  requestByVendor: boolean;
  /** Kilograms. */
  totalWeight: number | string;
  freeDelivery?: boolean;
  userPincode?: number | string;
  orderCreatedBy?: 'buyer';
}

/** Makes or refreshes the payment gateway's orders of an order. */
export interface PaymentOrderRequest {
  _id: string;
  /** Includes the fee. */
  payableAmount: number;
  /**
   * Leaving the field out and passing undefined come to the same, since JSON drops undefined
   * values.
   */
  paymentMode?: OrderPaymentMode | undefined;
  /**
   * Already part of payableAmount: for an order of 500 with a fee of 10, payableAmount is 510 and
   * this is 10.
   */
  transactionFee?: number;
  requestedBy?: 'vendor' | 'buyer' | undefined;
  razorpayAccount?: 'old-account' | 'noddle-account';
  shippingAmount?: Amount;
}

/**
 * Shared by updateOrderVendor and CancelOrder. Neither fills in a status, so a caller of
 * CancelOrder has to give the cancelled one itself.
 */
export interface OrderStatusUpdate {
  orderStatus: string;
  razorPayTransactionId?: string;
  orderDeliveryMode?: OrderDeliveryMode;
  deliveryAmount?: Amount;
  /** Why a payment failed. */
  remarks?: string;
  orderTrackingStatus?: string;
}

/**
 * Here the order's id belongs to the body and not to the path, and remarks are required, unlike in
 * OrderStatusUpdate.
 */
export interface OrderTrackingUpdate {
  orderStatus: string;
  orderId: string;
  remarks: string;
}

/**
 * EditOrder accepts these besides the order's own fields. They are picked from the record, so
 * renaming one there stops this from compiling.
 */
type SelfDeliveryProgress = Pick<
  OrderRecord,
  'productDeliveryImage' | 'deliveryVendorStatus' | 'toviDeliveryStatusTracker'
>;

/**
 * The reply for one order. Lists put a page of records in data instead.
 */
interface Order {
  data: OrderRecord;
}

/**
 * Fills {id} from an argument of its own, and its place in a declaration is its place in the call:
 * EditOrder('o1', { token, orderAmount: 5 }) but updateOrderVendorDeliveryMode({ token,
 * orderDeliveryMode: 'SelfDelivery' }, 'o1'), both a PUT to /order/updateorder/o1. It can fill a
 * query as well, as in getSingleInvoice.
 */
const id = value('id');

/**
 * A field used in the path is sent in the body too unless params() is given its name.
 * UpdateOrderDetailAPI names orderId, so { token, orderId: 'o1', shippingAmount: 40 } sends just {
 * shippingAmount: 40 }. DeleteOrderAPI takes the id twice, once for the path and once for the
 * body.
 */
export const orderEndpoints = {
  AddOrder: post('/order/', params<CallOrderRequest>()),
  EditOrder: put(
    '/order/updateorder/{id}',
    id,
    params<CallOrderRequest & SelfDeliveryProgress>(),
  ).answers<Order>(),
  updateOrderVendorDeliveryMode: put(
    '/order/updateorder/{id}',
    params<{ orderDeliveryMode: OrderDeliveryMode }>(),
    id,
  ),
  CreateOrderAPI: post('/order/create-order-offline-v2', params<OfflineOrderRequest>()).answers<{
    data: OrderRecord;
    /**
     * Stands beside data and not in it, so a caller that passes on the record alone loses this
     * flag.
     */
    orderAlreadyInProcess: boolean;
  }>(),
  UpdateOfflineOrder: put(
    '/order/update-offline-order/{id}',
    params<{
      /**
       * UpdateOrderDetailAPI shares this path but changes the shipping amount; here the address
       * and payment fields can be sent, each on its own.
       */
      userAddress?: DeliveryAddress;
      razorPayTransactionId?: string;
      transactionFee?: number;
    }>(),
    id,
  ).answers<Order>(),
  UpdateOrderDetailAPI: put(
    '/order/update-offline-order/{orderId}',
    params<{ orderId: string; shippingAmount: Amount | undefined }>('orderId'),
  ).answers<Order>(),
  updateOrderVendor: put('/order/{id}', params<OrderStatusUpdate>(), id).answers<Order>(),
  CancelOrder: put('/order/user/{id}', params<OrderStatusUpdate>(), id).answers<Order>(),
  CancelOrderAPI: post('/order/cancel-order', params<{ orderId: string }>()).answers<Order>(),
  CancelRewardOrder: get('/order/ordercancelled/{id}', params(), id),
  DeleteOrderAPI: del('/order/{id}', id, params<{ id: string }>()),

  GetOrders: post(
    '/order/get-orders',
    params<{ page: number; requestType?: OrderListType | undefined }>(),
  ).answers<{ data: Page<OrderRecord> }>(),
  GetSingleAgentOrders: get(
    '/order/get-orders?page={page}&agentId={agentId}',
    params(),
    value('agentId'),
  ),
  singleOrderDetail: get('/order/{order_id}').answers<Order>(),
  GetOrderDetailsById: get('/order/fetch-offline-order/{id}', params(), id).answers<Order>(),
  ShippingChargesAndTandCApi: post('/order/order-parameters').answers<{ data: OrderParameters }>(),

  UpdateOrderAmountAPI: post(
    '/order/update-razorpayid-v2',
    params<PaymentOrderRequest>(),
  ).answers<Order>(),
  UpdateRazorpayId: post(
    '/order/update-razorpayid',
    params<{ orderAmount: Amount | undefined; orderDiscount: Amount | undefined }>(),
  ).answers<Order>(),
  orderUpdateTrackingStatus: post('/order/update-tracking-status', params<OrderTrackingUpdate>()),

  dunzoToviDeliveryStatus: post(
    '/order/deliverystatus',
    params<{
      /**
       * Both parties' ids are required here, while offlineOrderToviDeliveryStatus needs the
       * vendor's alone but also a weight. Both answer with the same estimate type.
       */
      vendorId: string;
      agentId: string;
      userId?: string;
      userLatitude?: Coordinate;
      userLongitude?: Coordinate;
      orderType?: 'Offline';
    }>(),
  ).answers<{ data: DeliveryEstimate }>(),
  offlineOrderToviDeliveryStatus: post(
    '/order/delivery-estimation',
    params<DeliveryEstimateRequest>(),
  ).answers<{ data: DeliveryEstimate }>(),
  dunzoToviEstimateDelivery: post('/dunzo/toviEstimateDelivery', openParams()),
  /** `tid` is the courier's task. */
  GetDunzoStatus: post('/dunzo/deliverystatus', params<{ tid: string }>()).answers<{
    data: CourierStatusReply;
  }>(),

  AddInvoiceApi: post('/invoice', openParams()),
  getInvoiceListApi: get('/invoice/?pageNo={pageNumber}&vendorId={vendorId}'),
  getAgentInvoiceListApi: get('/invoice/?pageNo={pageNumber}&agentId={agentId}'),
  getSingleInvoice: get('/invoice?invoiceId={id}', params(), id),
};
