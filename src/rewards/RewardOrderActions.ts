/*
 * Places orders paid with coins and afterwards reads, updates, tracks or cancels them. A purchase
 * takes its address from the cart, goes out under a key for its product, and has the wallet read
 * again once it succeeds. Status updates are made by one factory, set up for each place that shows
 * the outcome, and they share a key for each order with cancelling. Purchases, status updates and
 * cancelling also tell `request` how to find out from the server's orders whether the operation
 * took effect.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { DeliveryAddress } from '@/model/records/locations';
import type { OrderRecord, OrderStatus } from '@/model/records/orders';
import { findChanged } from '@/orders/OrderChangeActions';
import { findMade, placedEarlier } from '@/orders/orderCreation';
import { isCancelled, Successes as OrderSuccesses } from '@/orders/vocabulary';
import { ApiService, type ReplyOf } from '@/services/api';
import { request, type RequestOptions } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { cartAddressSlice, rewardSlice, type RewardState } from '@/state/slices';

import { readWalletAnew } from './CoinActions';
import { forMembers } from './RewardActions';
import { Successes } from './successes';

const {
  REWARD_CART_ORDER_LOADING,
  REWARD_CART_ORDER_STATUS_REQUEST_STATUS,
  REWARD_DETAIL_REQUEST_STATUS,
  SUCCESS,
} = AppConstants;

/**
 * Builds the delivery address from the cart's fields. Only the text before the first comma of the
 * details is used: house '4', street 'Hill Street' and details 'Lake View, Pune' give '4, Hill
 * Street, Lake View'. Without a region the coordinates are empty strings, and without a contact
 * number the account's mobile number is used.
 */
function addressIn(state: object, { mobile = '' }: LoginRecord): DeliveryAddress {
  const cart = cartAddressSlice.read(state);
  const region = cart[AppConstants.CART_ADDRESS_REGION] || undefined;
  const [firstPart] = cart[AppConstants.CART_ADDRESS_DETAILS].split(',');
  const house = [cart[AppConstants.CART_HOUSE_NO], cart[AppConstants.CART_STREET_NAME]];
  return {
    latitude: region?.latitude ?? '',
    longitude: region?.longitude ?? '',
    contactName: cart[AppConstants.CART_ADDRESS_NAME],
    contactPhone: cart[AppConstants.CART_ADDRESS_NUMBER] || mobile,
    city: cart[AppConstants.CART_ADDRESS_CITY],
    state: cart[AppConstants.CART_ADDRESS_STATE],
    zipcode: cart[AppConstants.CART_ADDRESS_PINCODE],
    address_line1: [...house, firstPart].join(', '),
    address_line2: cart[AppConstants.CART_ADDRESS_LANDMARK],
  };
}

/** What the server says of an order just placed. One that was looked for comes whole. */
type Placed = ReplyOf<'RewardPlaceOrderAPI'> & { order?: OrderRecord };

/**
 * Buys a coupon or product with coins. The reply's data holds the coupon's code, or the order of the
 * product with what the payment gateway waits for, if there is something to pay. It comes no sooner
 * than `ready`, for a page that nobody may leave before it goes on.
 */
export const RewardOrderPlace = (productId: string, ready?: Promise<void>) =>
  forMembers(async (dispatch, getState): Promise<Placed | undefined> => {
    // Taken once, before anything is sent. The same object goes to the server and into the record
    // of the creation, so a later change to the cart affects neither.
    const order = { productId, address: addressIn(getState(), signedIn(getState())) };
    const reply = await dispatch(
      request(rewardSlice, {
        loading: REWARD_CART_ORDER_LOADING,
        status: AppConstants.REWARD_CART_ORDER_REQUEST_STATUS,
        once: `redeem ${productId}`,
        keepsPage: true,
        // A promise returned from `finally` holds back the result until it settles, so both
        // success and failure wait for `ready`. Without `ready` there is no wait. Should `ready`
        // reject, that rejection would replace the reply.
        send: ({ token }): Promise<Placed> =>
          ApiService.RewardPlaceOrderAPI({ token, ...order }).finally(() => ready),
        creates: {
          record: order,
          find: ({ token }, since, lastMade) =>
            findMade(token, since, {
              // The product alone isn't enough, since it can be bought repeatedly. If the last
              // known purchase made order 'A' and the server lists 'A' and 'B' for this product,
              // only 'B' matches.
              isIt: ({ _id, productDetails }) =>
                productDetails?._id === productId && _id !== lastMade?.data?.orderId,
              // Gives a found order the shape of a direct reply, with the message that `success`
              // tests for, so that `write` handles both alike. Note the different spelling of the
              // gateway's order id on the two sides.
              replyOf: (order): Placed => ({
                message: Successes.placed,
                data: {
                  orderId: order._id,
                  couponCode: order.couponCode,
                  razorpayorderId: order.razorPayOrderId,
                },
                order,
              }),
            }),
          // Only a reply built from a found order carries `order`; for a direct one this gives
          // undefined.
          tell: ({ order: earlier }) => earlier && placedEarlier(earlier),
        },
        success: { message: Successes.placed },
        announce: SUCCESS,
        // The coupon code is written on every success, so an order without one clears the code of
        // the purchase before. The two payment fields are written only if the gateway has an id to
        // wait for, and otherwise keep their earlier values.
        write: ({ data }) => ({
          [AppConstants.REWARD_REDEEM_COUPON_UNLOCK_DATA]: data?.couponCode ?? '',
          ...(data?.razorpayorderId && {
            [AppConstants.REWARD_REDEEM_PRODUCT_PURCHASE_DATA]: data.razorpayorderId,
            [AppConstants.REWARD_REDEEM_PRODUCT_COUPON_ORDER_ID]: data.orderId ?? '',
          }),
        }),
      }),
    );
    // A failed purchase leaves the wallet alone. The reading isn't awaited, so the buyer's next
    // step doesn't depend on it.
    if (reply) void dispatch(readWalletAnew());
    return reply;
  });

/** How an order stands by now. */
export const readRewardOrder = (order_id: string, keepsPage = false) =>
  request(rewardSlice, {
    keepsPage,
    // With no field to write and no status, the order reaches the caller through the returned
    // promise alone.
    send: ({ token }) => ApiService.singleOrderDetail({ token, order_id }),
    success: { message: OrderSuccesses.fetched },
  });

interface OrderReference {
  /** The `_id` of the reward's order. */
  orderId: string;
  /** The payment gateway's id of the payment. */
  razor_pay_trasaction_id?: string | undefined;
  /** Why a payment failed. */
  failed_message?: string;
  /**
   * Sent on as `orderTrackingStatus`, along with the change of the order's status.
   */
  trackingStatus?: string;
}

/**
 * The part of a request in which the status updates below may differ; everything else is fixed by
 * `statusUpdate`.
 */
type Outcomes = Pick<
  RequestOptions<RewardState, { data?: OrderRecord }>,
  'keepsPage' | 'status' | 'write'
>;

/** One change at a time: an order that is being cancelled can't be paid, on whatever page. */
const changeOf = (orderId: string) => `change ${orderId}`;

/**
 * Takes the outcomes first, once for each exported updater, and then the order and its new status
 * on each call. Optional values that are missing or empty are left out of the update:
 * 'payment-completed' with the payment id 'pay_1' sends just `orderStatus` and
 * `razorPayTransactionId`.
 */
const statusUpdate =
  (outcomes: Outcomes) => (reference: OrderReference, orderStatus: OrderStatus) => {
    const { orderId, razor_pay_trasaction_id, failed_message, trackingStatus } = reference;
    const update = {
      orderStatus,
      ...(razor_pay_trasaction_id && { razorPayTransactionId: razor_pay_trasaction_id }),
      ...(failed_message && { remarks: failed_message }),
      ...(trackingStatus && { orderTrackingStatus: trackingStatus }),
    };
    return request(rewardSlice, {
      ...outcomes,
      once: changeOf(orderId),
      // The role picks the endpoint, not the new status: for a user even 'payment-completed' goes
      // through `CancelOrder`. The chosen function is called apart from `ApiService`, so it can't
      // rely on `this`.
      send: ({ token, role }) => {
        const send = role === 'user' ? ApiService.CancelOrder : ApiService.updateOrderVendor;
        return send({ token, ...update }, orderId);
      },
      find: findChanged(orderId, (order) => order.orderStatus === orderStatus),
      success: { message: OrderSuccesses.updated },
    });
  };

export type UpdateOrderStatus = ReturnType<typeof statusUpdate>;

/** No page hears of it. */
export const updateOrderStatusQuietly = statusUpdate({});

/** From the cart. */
export const updateRewardOrderStatus = statusUpdate({
  status: REWARD_CART_ORDER_STATUS_REQUEST_STATUS,
  keepsPage: true,
  // Goes by the status in the returned order, not by the one asked for. Any other status adds
  // nothing to the slice from here.
  write: ({ data }) =>
    data?.orderStatus === 'payment-completed'
      ? {
          [REWARD_CART_ORDER_STATUS_REQUEST_STATUS]: {
            status: SUCCESS,
            message: 'Payment successfully completed.',
          },
        }
      : {},
});

/** From the order's own page. */
export const updateRewardDetailOrderStatus = statusUpdate({
  status: REWARD_DETAIL_REQUEST_STATUS,
  keepsPage: true,
});

/**
 * Unlike a status update this has no `once` key, so it doesn't take part in the rule of one change
 * at a time. Remarks are sent even when there are none, as an empty string.
 */
const trackingUpdate =
  (status: Outcomes['status']) =>
  ({ orderId, failed_message: remarks = '' }: OrderReference, orderStatus: OrderStatus) =>
    request(rewardSlice, {
      status,
      send: ({ token }) =>
        ApiService.orderUpdateTrackingStatus({ token, orderId, orderStatus, remarks }),
      success: { message: OrderSuccesses.tracked },
    });

/** Notes how far the payment has come, from the cart. */
export const updateRewardOrderTrackingStatus = trackingUpdate(
  AppConstants.REWARD_CART_ORDER_TRACK_REQUEST_STATUS,
);

/** The same from the order's own page. */
export const updateRewardDetailOrderTrackingStatus = trackingUpdate(REWARD_DETAIL_REQUEST_STATUS);

/**
 * Uses the same key as the status updates of this order, which is what keeps a payment and a
 * cancellation apart. Whether an order counts as cancelled is left to `isCancelled`, and
 * `findChanged` is given the very message that `success` tests for.
 */
export const cancelRewardDetailOrder = ({ orderId }: OrderReference) =>
  request(rewardSlice, {
    status: REWARD_DETAIL_REQUEST_STATUS,
    once: changeOf(orderId),
    send: ({ token }) => ApiService.CancelRewardOrder({ token }, orderId),
    find: findChanged(orderId, isCancelled, Successes.cancelled),
    success: { message: Successes.cancelled },
    announce: SUCCESS,
  });
