/*
 * Searches the servers' order list for an order that matches a sent request, so that an order
 * which does exist can stand in for the answer. orderCreation bundles the sent record with a find
 * and a tell. Its find gives findMade a test built on isMadeOf, and findMade turns the first
 * listed order that passes into a reply. With no match the result is undefined, and tell then has
 * nothing to say.
 */
import { isEqual } from 'es-toolkit/predicate/isEqual';

import type { OrderListType, OrderRecord } from '@/model/records/orders';
import { ApiService, type ReplyOf } from '@/services/api';
import type { OfflineOrderRequest } from '@/services/api/endpoints/orders';
import { plain, says } from '@/services/storedTexts';
import { silence, type Creation } from '@/state/requests';

import { orderNumber } from './rules';
import { isOver } from './vocabulary';

/** Milliseconds by which the clocks of the servers may differ. */
const CLOCKS_DIFFER = 5000;

/**
 * isIt is asked last, after the checks on time and on isOver, so it need only compare identity and
 * contents.
 */
interface Wanted<Reply> {
  isIt: (made: OrderRecord) => boolean;
  /** What the request would have answered. */
  replyOf: (made: OrderRecord) => Reply;
  list?: OrderListType | undefined;
}

/** Looks for an order that was made since a moment of the servers' clock, and stands. */
export async function findMade<Reply extends object>(
  token: string | undefined,
  since: number,
  { isIt, replyOf, list = 'customer-my-orders' }: Wanted<Reply>,
): Promise<Reply | undefined> {
  // One page is read, so an order that is not on page 1 of this list counts as not found.
  const reply = await ApiService.GetOrders({ token, page: 1, requestType: list });
  if (!reply.data) return silence(reply) as Reply | undefined;
  // With since at 100000, an order from 95000 on is recent enough. A missing createdAt parses to
  // NaN, which fails the comparison, so such an order is passed over.
  const made = reply.data.docs?.find(
    (order) =>
      Date.parse(order.createdAt ?? '') >= since - CLOCKS_DIFFER && !isOver(order) && isIt(order),
  );
  return made && replyOf(made);
}

export const placedEarlier = ({ orderId }: OrderRecord) =>
  `Your earlier order was placed after all. Order Id: ${orderNumber(orderId)}`;

type SentOrder = Pick<
  OfflineOrderRequest,
  | 'vendorId'
  | 'cartItem'
  | 'productItemList'
  | 'orderDescription'
  | 'userAddress'
  | 'buyerPhoneNumber'
  | 'shippingAmount'
  | 'orderPaymentMode'
  | 'coinAmount'
>;

/**
 * Flattens the goods into one list whose order counts: a cart item 'a' with count 2 and a product
 * 'Sweet' at '50' become 'a', 2, 'Sweet', '50', each put through plain. An id may be a bare string
 * or an object with _id, and both forms compare alike.
 */
const goodsOf = ({ cartItem = [], productItemList = [] }: Partial<SentOrder> | OrderRecord) =>
  [
    ...cartItem.flatMap(({ id, quantity }) => [
      typeof id === 'string' ? id : id?._id,
      quantity?.count,
    ]),
    ...productItemList.flatMap(({ name, price }) => [name, price]),
  ].map(plain);

/** Servers may rewrite the rest. */
const isMadeOf = (made: OrderRecord, sent: SentOrder) =>
  made.vendorId?._id === sent.vendorId &&
  isEqual(goodsOf(made), goodsOf(sent)) &&
  says(made, sent, [
    'orderDescription',
    'buyerPhoneNumber',
    'shippingAmount',
    'orderPaymentMode',
    'coinAmount',
  ]) &&
  says(made.userAddress, sent.userAddress, [
    'address_line1',
    'address_line2',
    'contactName',
    'contactPhone',
  ]);

/** How a request makes an order outside of calls, and only one. */
export const orderCreation = (
  record: SentOrder,
  list?: OrderListType,
): Creation<ReplyOf<'CreateOrderAPI'>> => ({
  record,
  find: ({ token }, since, lastMade, sent: SentOrder = record) =>
    findMade(token, since, {
      // Two orders may have the same contents, so the one already known as the last made is ruled
      // out by its _id first.
      isIt: (made) => made._id !== lastMade?.data?._id && isMadeOf(made, sent),
      replyOf: (data) => ({ success: true, data }),
      list,
    }),
  // A draft lapses by itself.
  tell: ({ data }) => (data && data.orderStatus !== 'drafted' ? placedEarlier(data) : undefined),
});
