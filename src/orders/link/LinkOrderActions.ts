/*
 * Turns the seller's form into an order and sends it to be created. `linkOrder` collects the
 * fields from the store and `firstStatus` picks the status the order starts with. `createOrder`
 * refuses the seller's own phone number, then sends the order and reports one of three outcomes:
 * created, already in process or failed. The form's status and the callback are filled separately,
 * and the refusal of a phone number reaches only the status.
 */
import { AppConstants } from '@/model/constants';
import type { DeliveryAddress } from '@/model/records/locations';
import type { OrderRecord, OrderStatus } from '@/model/records/orders';
import { deviceId } from '@/platform/device/deviceId';
import { sendOrder } from '@/payments/notes/earlierPayments';
import { request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { addOrderSlice, updateAddOrderUIConstraints } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { orderCreation } from '../orderCreation';
import { firstLine, goodsAmount, roundedToPaise, rupees, WALLET_SHARE } from '../rules';

const {
  ADD_ORDER_CUSTOMER_ADDRESS,
  ADD_ORDER_DATA,
  ADD_ORDER_DELIVERY_ESTIMATE,
  ADD_ORDER_REQUEST_STATUS,
  ERROR,
  SUCCESS,
} = AppConstants;

/**
 * A third outcome beside success and error: the same order is already being processed.
 */
const EXISTS = 'OrderAlreadyExists';

/** Minutes. */
const EXPIRY = 180;
/**
 * Minutes, like `EXPIRY`: the default cut-off of 3 hours gives 180.
 */
const HOUR = 60;
const CUT_OFF_HOURS = 3;

/** How far an order is when it is made: some wait for the buyer, some for a payment. */
function firstStatus(isBySeller: boolean, isPaidToSeller: boolean, shipping: number): OrderStatus {
  // While the buyer is to add the address, neither the payment nor the courier's price matters.
  if (!isBySeller) return 'order-place';
  // Comes before the payment check, so an order paid to the seller is still drafted when shipping
  // is over the share. A price equal to the share isn't over it.
  if (shipping > WALLET_SHARE) return 'drafted';
  return isPaidToSeller ? 'payment-completed' : 'order-place';
}

/** The order that the seller's form describes. */
function linkOrder(state: RootState) {
  const form = addOrderSlice.read(state);
  const { _id: sellerId = '' } = signedIn(state);
  const buyerName = form[AppConstants.ADD_ORDER_CUSTOMER_NAME];
  const buyerPhoneNumber = form[AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER];
  const rows = form[AppConstants.ADD_ORDERS] ?? [];
  const address = form[ADD_ORDER_CUSTOMER_ADDRESS] ?? {};
  // Without a choice the buyer adds the address, and the order then carries neither a shipping
  // amount nor a user address.
  const addressAddedBy = form[AppConstants.ADD_ORDER_ADD_ADDRESS] ?? 'buyer';
  const isBySeller = addressAddedBy === 'seller';
  const isPaidToSeller = form[AppConstants.ADD_ORDER_PAYMENT_MODE] === 'self';
  // Rounded before it is compared with the share, so 60.003 counts as 60 and a fraction that is
  // never shown can't change the status.
  const shippingAmount = roundedToPaise(rupees(form[ADD_ORDER_DELIVERY_ESTIMATE]?.price));
  // An empty or zero cut-off also falls back to 3 hours. It is used only when the buyer adds the
  // address: a cut-off of 5 gives 300 minutes.
  const cutOff = form[AppConstants.ADD_ORDER_CUT_OFF_TIME] || CUT_OFF_HOURS;
  // Quantity and amount cover every row, but the item list leaves out rows without a name. Rows
  // priced 10, 20 and 5, the last one unnamed, give quantity 3, amount 35 and two items.
  return {
    agentId: sellerId,
    buyerName,
    buyerPhoneNumber,
    orderAmount: goodsAmount(rows),
    orderDeliveryMode: 'ToviDelivery',
    orderExpiresTime: isBySeller ? EXPIRY : cutOff * HOUR,
    orderMode: 'Offline',
    orderPaymentMode: isPaidToSeller ? 'SelfPayment' : 'ToviPayment',
    orderQuantity: rows.length,
    productItemList: rows
      .map(({ product_description: name, price }) => ({ name, price }))
      .filter(({ name }) => name),
    totalWeight: form[AppConstants.ADD_ORDER_WEIGHT] ?? 0,
    vendorId: sellerId,
    addressAddedBy,
    orderStatus: firstStatus(isBySeller, isPaidToSeller, shippingAmount),
    createdBy: sellerId,
    ...(isBySeller && {
      shippingAmount,
      userAddress: {
        city: address.city,
        state: address.state,
        zipcode: address.zipcode,
        contactName: buyerName,
        latitude: address.region?.latitude,
        longitude: address.region?.longitude,
        contactPhone: buyerPhoneNumber,
        addressType: address.tag ?? '',
        address_line1: firstLine(address),
        landmark: address.landmark,
        address_line2: address.address_line2,
      },
    }),
  } as const;
}

/**
 * The outcome decides the type of the second argument, so a caller that checks the first gets an
 * order, a text or a failure without a cast.
 */
type CreateOrderCallback = (
  ...outcome:
    | [outcome: typeof EXISTS, message: string | undefined]
    | [outcome: typeof SUCCESS, order: OrderRecord]
    | [outcome: typeof ERROR, failure: object]
) => void;

const SAME_PHONE =
  'Customer phone number is same as your mobile number. Kindly enter a different phone number.';

/** Makes the order of the seller's form; its customer gets it as a link. */
export const createOrder =
  (
    orderLocation: DeliveryAddress,
    callback: CreateOrderCallback = () => undefined,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Built once, before anything is awaited, so later edits of the form don't change the order
    // that is being sent.
    const order = linkOrder(getState());
    const { mobile = '' } = signedIn(getState());
    // Ends without a request and without calling the callback; a caller learns of it from the
    // form's status.
    if (order.buyerPhoneNumber === mobile) {
      const status = { status: ERROR, message: SAME_PHONE };
      dispatch(updateAddOrderUIConstraints({ [ADD_ORDER_REQUEST_STATUS]: status }));
      return;
    }
    await dispatch(
      request(addOrderSlice, {
        loading: AppConstants.ADD_ORDER_REQUEST_LOADING,
        status: ADD_ORDER_REQUEST_STATUS,
        fills: ADD_ORDER_DATA,
        once: 'create order',
        keepsPage: true,
        creates: orderCreation(order, 'seller-my-orders'),
        send: async ({ token }) =>
          dispatch(
            sendOrder('vendor', { deviceId: await deviceId(), token, ...order, orderLocation }),
          ),
        // An order already in process counts as a success here, so that `write` can give it a
        // status of its own instead of an error.
        success: ({ data, orderAlreadyInProcess }) => Boolean(data || orderAlreadyInProcess),
        write: ({ data = {}, orderAlreadyInProcess }) => ({
          [ADD_ORDER_DATA]: data,
          [ADD_ORDER_REQUEST_STATUS]: orderAlreadyInProcess
            ? { status: EXISTS, message: '' }
            : { status: SUCCESS, message: 'Order details sent to customer via SMS' },
        }),
        // A shorthand method doesn't bind its own name, so `callback` inside it is the caller's
        // function and not a recursion. The order in process is tested first because its outcome
        // is a success too.
        callback(outcome, reply) {
          const { data, message, orderAlreadyInProcess } = reply;
          if (orderAlreadyInProcess) callback(EXISTS, message);
          else if (outcome === SUCCESS && data) callback(SUCCESS, data);
          else callback(ERROR, reply);
        },
      }),
    );
  };
