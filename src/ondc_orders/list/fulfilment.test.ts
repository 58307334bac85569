/*
 * Checks the two rules behind the delivery control: when it is shown, and which steps it offers.
 * Both tables feed short tuples through order, which builds just enough of an order for those
 * functions.
 */
import type { ONDCSellerOrder } from '@/model/records/ondcOrders';

import { fulfilmentOf, hasFulfilment } from './fulfilment';

type Facts = [
  orderStatus: string,
  mode: ONDCSellerOrder['orderDeliveryMode'],
  code: string,
  deliveryVendorStatus?: string,
];

/**
 * The cast lets the order leave out every field that fulfilmentOf and hasFulfilment don't read; a
 * rule that reads another field needs it added here.
 */
const order = ([orderStatus, orderDeliveryMode, code, deliveryVendorStatus]: Facts) =>
  ({
    _id: 'order',
    orderStatus,
    orderDeliveryMode,
    deliveryVendorStatus,
    fulfillments: [{ state: { descriptor: { code } } }],
  }) as ONDCSellerOrder;

// The Cancelled rows show that the vendor's status decides: only an rto_ value there keeps the
// delivery in sight.
test.each<[Facts, boolean]>([
  [['Created', 'OnNetworkDelivery', 'Packed'], false],
  [['Accepted', 'SelfDelivery', 'Packed'], false],
  [['Accepted', 'OnNetworkDelivery', 'Packed'], true],
  [['Cancelled', 'SelfDelivery', 'Cancelled'], false],
  [['Cancelled', 'ToviDelivery', 'RTO-Initiated', 'rto_initiated'], true],
  [['Cancelled', 'SelfDelivery', 'RTO-Delivered', 'rto_delivered'], true],
  [['In-progress', '', 'Packed'], false],
  [['In-progress', 'ToviDelivery', 'Order-picked-up'], false],
  [['In-progress', 'ToviDelivery', 'Out-for-delivery'], true],
])('the seller of an order with %j sees how far its delivery is: %s', (facts, isShown) => {
  expect(hasFulfilment(order(facts))).toBe(isShown);
});

// Lost is in no table, so it offers nothing yet is not an end.
test.each([
  ['SelfDelivery', 'Packed', ['Order-picked-up'], false],
  ['SelfDelivery', 'Out-for-delivery', ['Order-delivered', 'RTO-Initiated'], false],
  ['ToviDelivery', 'Out-for-delivery', ['RTO-Initiated'], false],
  ['ToviDelivery', 'RTO-Initiated', ['RTO-Delivered', 'RTO-Disposed'], false],
  ['SelfDelivery', 'Order-delivered', [], true],
  ['SelfDelivery', 'Lost', [], false],
] as const)('after %s, %s come %j', (mode, code, next, isEnd) => {
  const control = fulfilmentOf(order(['In-progress', mode, code]));
  expect(control.options.map(({ value }) => value)).toEqual(next);
  expect(control.isEnd).toBe(isEnd);
});
