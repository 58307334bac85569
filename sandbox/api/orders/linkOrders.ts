import { omit } from 'es-toolkit/object/omit';
import { pick } from 'es-toolkit/object/pick';
import { Router } from 'express';

import type { DeliveryAddress } from '@/model/records/locations';
import type { OrderStatus } from '@/model/records/orders';
import { hasAddressOfSeller, rupees, WALLET_SHARE } from '@/orders/rules';
import { isPaid } from '@/orders/vocabulary';

import type { Account, Town } from '../../town';
import { COUNTRY_CODE } from '../../town/people/accounts';
import type { StoredOrder } from '../../town/orders';
import { handlersFor, Refusal } from '../handlers';
import { findOrder, isSideOf } from './orders';

/** What the app tells of an order by link, or of a catalogue order that is paid. */
interface Changes {
  userAddress?: DeliveryAddress;
  shippingAmount?: number;
  orderStatus?: OrderStatus;
  razorPayTransactionId?: string;
  transactionFee?: number;
}

const AWAITS_BUYER: StoredOrder['orderStatus'][] = [
  'order-place',
  'payment-initiated',
  'payment-failed',
];

/** Nothing is left to pay here: the shop collects the money itself. */
function place(order: StoredOrder, shipping: number) {
  if (order.orderPaymentMode !== 'SelfPayment' && rupees(order.orderAmount)) {
    throw new Refusal('This order has to be paid first.', 409);
  }
  if (!order.userAddress) throw new Refusal('Please choose a delivery address.', 422);
  if (!hasAddressOfSeller(order)) {
    if (shipping > WALLET_SHARE) {
      throw new Refusal('The delivery of this order has to be paid first.', 409);
    }
    order.shippingDetails = { totalShippingCharges: shipping, deductedFromWallet: shipping };
  }
  order.orderStatus = 'payment-completed';
}

function change(order: StoredOrder, account: Account, body: Changes) {
  const { userAddress, orderStatus, shippingAmount = order.shippingAmount } = body;
  // The answer to an earlier request may have been lost.
  if (orderStatus && orderStatus === order.orderStatus) return;
  if (order.orderStatus === 'drafted') {
    throw new Refusal('The shop has yet to pay for the delivery of this order.', 409);
  }
  if (!AWAITS_BUYER.includes(order.orderStatus)) {
    throw new Refusal('This order can not be changed any more.', 409);
  }
  if (userAddress) Object.assign(order, { userAddress, addressAddedBy: account._id });
  if (orderStatus === 'payment-completed') place(order, rupees(shippingAmount));
  order.shippingAmount = rupees(shippingAmount);
}

/** Tells the buyer of an order by text message. */
export function sendLink(town: Town, order: StoredOrder): void {
  const { buyerPhoneNumber = '', orderLink: link = '', vendorId: shop } = order;
  const text = `${shop?.storeName} has an order for you. Open it and confirm it in time.`;
  town.sendText({ to: COUNTRY_CODE + buyerPhoneNumber, text, link });
}

/** Whoever has the link sees the order, but not how to reach its buyer: numbers can be guessed. */
const forStrangers = ({ userId, ...order }: StoredOrder) => ({
  ...omit(order, ['buyerPhoneNumber', 'userAddress']),
  userId: userId && pick(userId, ['_id', 'name']),
});

/** Orders that a shop sends its customers as links. */
export function linkOrdersApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const api = Router();

  api.get(
    '/order/fetch-offline-order/:id',
    signedIn((account, { params: { id } }) => {
      const order = town.orders.find(({ _id, orderId }) => id === _id || id === orderId);
      if (!order) throw new Refusal('Order not found.', 404);
      const data = isSideOf(order, account) ? order : forStrangers(order);
      return { success: true, message: 'Order fetched successfully!', data };
    }),
  );

  api.put(
    '/order/update-offline-order/:id',
    signedIn<Changes>((account, { params, body }) => {
      const data = findOrder(town, account, params.id);
      const { razorPayTransactionId, transactionFee } = body;
      if (!razorPayTransactionId) change(data, account, body);
      else if (isPaid(data)) Object.assign(data, { razorPayTransactionId, transactionFee });
      else throw new Refusal('This order has not been paid.', 409);
      return { success: true, message: 'Order updated successfully!', data };
    }),
  );

  return api;
}
