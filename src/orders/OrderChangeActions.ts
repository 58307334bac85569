import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { OrderDeliveryMode, OrderRecord, OrderStatus } from '@/model/records/orders';
import { ApiService, type ReplyOf } from '@/services/api';
import { request, type Outcome } from '@/state/requests';
import {
  addOrderSlice,
  updateAddOrderUIConstraints,
  userPickUpOrderSlice,
  type AddOrderState,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { isFromCatalogue, roundedToPaise, rupees } from './rules';
import { isCancelled, isProcessed, Successes } from './vocabulary';

/** Pages of orders drop what would fill these when they close: the next page is another order's. */
const { ORDER_DETAIL_REQUEST_STATUS, USER_PICK_UP_ORDER_REQUEST_STATUS } = AppConstants;
const { ADD_ORDER_REQUEST_STATUS, ERROR, SUCCESS } = AppConstants;

/** Calls back with what the server answered, or with what went wrong. */
type ReplyCallback = (outcome: Outcome, reply: object | undefined) => void;

const refuse = (
  status: typeof ADD_ORDER_REQUEST_STATUS | typeof ORDER_DETAIL_REQUEST_STATUS,
  message: string,
) => updateAddOrderUIConstraints({ [status]: { status: ERROR, message } });

const NO_ID = 'Order ID is not available.';

interface StatusChange {
  /** The order's `_id`. */
  orderId: string;
  orderData?: Partial<OrderRecord>;
  /** Why a payment failed. */
  failed_message?: string;
  trackingStatus?: string;
  /** "User" when the buyer of a pick-up changes it. */
  pickUpBy?: 'User';
  /** Set right after a checkout. */
  from?: 'PaymentMethod';
  /** What the seller chose for an order of his catalogue. */
  deliveryType?: OrderDeliveryMode;
  deliveryAmount?: number;
}

function statusUpdate(change: StatusChange, orderStatus: OrderStatus | '') {
  const { orderData = {}, deliveryType, deliveryAmount = 0 } = change;
  const { failed_message, trackingStatus } = change;
  const isCharged = deliveryType === 'ToviDelivery' && deliveryAmount > 0;
  return {
    orderStatus,
    ...(isFromCatalogue(orderData) && {
      orderDeliveryMode: deliveryType,
      ...(isCharged && { deliveryAmount }),
    }),
    ...(failed_message && { remarks: failed_message }),
    ...(trackingStatus && { orderTrackingStatus: trackingStatus }),
  };
}

/** Looks whether an order was changed, though nobody said so. */
export const findChanged =
  (
    orderId: string,
    isChanged: (order: OrderRecord) => boolean,
    message: string = Successes.updated,
  ) =>
  async ({ token }: LoginRecord): Promise<ReplyOf<'singleOrderDetail'>> => {
    const reply = await ApiService.singleOrderDetail({ token, order_id: orderId });
    if (!reply.data) return reply;
    return isChanged(reply.data) ? { ...reply, success: true, message } : {};
  };

/** Who leaves the page and comes back joins a change on its way: no courier is ordered twice. */
const underWay = new Map<string, ReturnType<typeof ApiService.updateOrderVendor>>();

/** Brings an order to its next status. A failure is called back only after a checkout. */
export function updateOrderStatus(
  change: StatusChange,
  orderStatus: OrderStatus | '' = '',
  callback?: (outcome: Outcome) => void,
): AppThunk<Promise<unknown>> {
  const isAfterCheckout = change.pickUpBy === 'User' && change.from === 'PaymentMethod';
  const once = `${orderStatus} ${change.orderId}`;
  const sending = {
    once,
    keepsPage: isAfterCheckout,
    send({ token }: LoginRecord) {
      const update = { token, ...statusUpdate(change, orderStatus) };
      const reply =
        underWay.get(once) ??
        ApiService.updateOrderVendor(update, change.orderId).finally(() => underWay.delete(once));
      underWay.set(once, reply);
      return reply;
    },
    find: findChanged(change.orderId, (order) => order.orderStatus === orderStatus),
    success: { success: true },
    callback: (outcome: Outcome) => (outcome === SUCCESS || isAfterCheckout) && callback?.(outcome),
  };
  if (change.pickUpBy !== 'User') {
    return request(addOrderSlice, {
      ...sending,
      status: ORDER_DETAIL_REQUEST_STATUS,
      fills: ORDER_DETAIL_REQUEST_STATUS,
    });
  }
  return request(userPickUpOrderSlice, {
    ...sending,
    loading: AppConstants.USER_PICK_UP_ORDER_REQUEST_LOADING,
    status: USER_PICK_UP_ORDER_REQUEST_STATUS,
    fills: USER_PICK_UP_ORDER_REQUEST_STATUS,
    announce: 'OrderPickedUp',
    announceFailure: isAfterCheckout ? 'AUTOPICKUPFAILED' : undefined,
  });
}

/** The courier's charge as estimated last, else as it is booked on the order. */
function shippingAmountOf(form: Readonly<AddOrderState>) {
  const { price } = form[AppConstants.ADD_ORDER_DELIVERY_ESTIMATE] ?? {};
  return price ? roundedToPaise(rupees(price)) : form[AppConstants.ADD_ORDER_DATA].shippingAmount;
}

/** Books the courier's charge on the held order by link, and brings it to a status if one is given. */
export const updateOrderDetail =
  (orderStatus: OrderStatus | undefined, callback: ReplyCallback): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const form = addOrderSlice.read(getState());
    const { orderId } = form[AppConstants.ADD_ORDER_DATA];
    if (!orderId) return void dispatch(refuse(ADD_ORDER_REQUEST_STATUS, NO_ID));
    const changes = {
      shippingAmount: shippingAmountOf(form),
      ...(orderStatus && { orderStatus }),
    };
    await dispatch(
      request(addOrderSlice, {
        loading: AppConstants.ADD_ORDER_UPDATE_REQUEST_LOADING,
        status: ADD_ORDER_REQUEST_STATUS,
        once: `update ${orderId}`,
        keepsPage: true,
        isRepeatable: true,
        send: ({ token }) => ApiService.UpdateOrderDetailAPI({ orderId, token, ...changes }),
        success: { message: Successes.updated },
        write: () => ({ [ADD_ORDER_REQUEST_STATUS]: { status: SUCCESS, message: '' } }),
        callback: (outcome, reply) => callback(outcome, outcome === SUCCESS ? reply.data : reply),
      }),
    );
  };

const cancelling = (orderId: string) => ({
  once: `cancel ${orderId}`,
  send: ({ token }: LoginRecord) => ApiService.CancelOrderAPI({ orderId, token }),
  find: findChanged(orderId, isCancelled),
  success: { success: true },
});

const PLACED = 'This order was placed meanwhile, so it was not cancelled.';

/** Cancels the held order by link, unless its buyer has placed it on another page or device. */
export const cancelOrder =
  (callback: ReplyCallback): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { _id } = addOrderSlice.read(getState())[AppConstants.ADD_ORDER_DATA];
    if (!_id) return void dispatch(refuse(ADD_ORDER_REQUEST_STATUS, NO_ID));
    await dispatch(
      request(addOrderSlice, {
        loading: AppConstants.ADD_ORDER_CANCEL_REQUEST_LOADING,
        status: ADD_ORDER_REQUEST_STATUS,
        ...cancelling(_id),
        async send({ token }) {
          const read = await ApiService.singleOrderDetail({ token, order_id: _id });
          if (!read.data) return read;
          const isPlaced = isProcessed(read.data) && !isCancelled(read.data);
          return isPlaced
            ? { message: PLACED }
            : ApiService.CancelOrderAPI({ orderId: _id, token });
        },
        write: () => ({ [ADD_ORDER_REQUEST_STATUS]: { status: SUCCESS, message: '' } }),
        callback: (outcome, reply) => callback(outcome, outcome === SUCCESS ? reply.data : reply),
      }),
    );
  };

/** Cancels an order from its own screen, as its seller or, for a pick-up, as its buyer. */
export const cancelOrderAtOrderPayment =
  (
    { orderId, cancelBy }: { orderId: string; cancelBy?: 'User' },
    _orderStatus?: OrderStatus,
    callback?: (outcome: typeof SUCCESS) => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!orderId) return void dispatch(refuse(ORDER_DETAIL_REQUEST_STATUS, NO_ID));
    const options = {
      ...cancelling(orderId),
      callback: (outcome: Outcome) => outcome === SUCCESS && callback?.(outcome),
    };
    await dispatch(
      cancelBy === 'User'
        ? request(userPickUpOrderSlice, {
            ...options,
            loading: AppConstants.USER_PICK_UP_ORDER_CANCEL_LOADING,
            status: USER_PICK_UP_ORDER_REQUEST_STATUS,
            fills: USER_PICK_UP_ORDER_REQUEST_STATUS,
            announce: AppConstants.DELETE,
          })
        : request(addOrderSlice, {
            ...options,
            loading: AppConstants.ADD_ORDER_CANCEL_REQUEST_LOADING,
            status: ORDER_DETAIL_REQUEST_STATUS,
            fills: ORDER_DETAIL_REQUEST_STATUS,
          }),
    );
  };

/** Notes how far an order's payment has come. */
export const updateOrderTrackingStatus = (
  { orderId = '', failed_message: remarks = '' }: Partial<StatusChange>,
  orderStatus: OrderStatus | '' = '',
  callback?: (outcome: typeof SUCCESS) => void,
) =>
  request(addOrderSlice, {
    status: ORDER_DETAIL_REQUEST_STATUS,
    send: ({ token }) =>
      ApiService.orderUpdateTrackingStatus({ orderStatus, orderId, remarks, token }),
    success: { message: Successes.tracked },
    callback: (outcome) => outcome === SUCCESS && callback?.(outcome),
  });

/** The seller brings the order himself. */
export const updateOrderStatusDeliveryMode = (
  orderId: string,
  callback?: (outcome: Outcome) => void,
) =>
  request(addOrderSlice, {
    status: ORDER_DETAIL_REQUEST_STATUS,
    send: ({ token }) =>
      ApiService.updateOrderVendorDeliveryMode(
        { orderDeliveryMode: 'SelfDelivery', token },
        orderId,
      ),
    success: { message: Successes.updated },
    write: () => ({
      [ORDER_DETAIL_REQUEST_STATUS]: {
        status: AppConstants.SELF_DELIVERY_SUCCESS,
        message: 'Please ensure to complete the delivery for the order.',
      },
    }),
    callback,
  });

/** What the buyer pays for the order of the order screen, with or without his coins. */
function payableOf(form: Readonly<AddOrderState>) {
  const order = form[AppConstants.ORDER_DETAIL_DATA];
  const figures = form[AppConstants.ORDER_DETAIL_PAYABLE_DATA] ?? {};
  const spendsCoins = form[AppConstants.ORDER_DETAIL_IS_DICOUNT];
  return {
    orderAmount: order.orderAmount,
    orderDiscount: spendsCoins ? figures.max_coin_discount : 0,
    payableAmount: spendsCoins ? figures.payable_amount : figures.payable_without_discount,
    coinUsed: spendsCoins ? figures.coins : 0,
    maxDiscount: figures.max_discount,
    shippingAmount: order.shippingAmount,
    razorPayOrderId: order.razorPayOrderId,
    _id: order._id,
  };
}

/** Renews the payment gateway's order of the order screen's order. */
export const updateOrderRazorpayIDStatus = (
  callback: (outcome: typeof SUCCESS, razorPayOrderId: string) => void,
) =>
  request(addOrderSlice, {
    loading: AppConstants.ORDER_DETAIL_IS_RAZORPAY_ID_LOADING,
    status: ORDER_DETAIL_REQUEST_STATUS,
    once: 'renew payment',
    send: ({ token }, state) =>
      ApiService.UpdateRazorpayId({ token, ...payableOf(addOrderSlice.read(state)) }),
    success: ({ data }) => Boolean(data?._id && data.razorPayOrderId),
    write: () => ({ [ORDER_DETAIL_REQUEST_STATUS]: { status: SUCCESS, message: '' } }),
    writeFailure: ({ data }) =>
      data?._id
        ? {
            [ORDER_DETAIL_REQUEST_STATUS]: {
              status: ERROR,
              message: 'Payment Order ID is not available.',
            },
          }
        : {},
    fallback: 'Please try again.',
    callback: (outcome, { data }) =>
      outcome === SUCCESS && callback(outcome, data?.razorPayOrderId ?? ''),
  });
