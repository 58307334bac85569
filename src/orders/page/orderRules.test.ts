/*
 * Checks the rules that decide what each viewer sees of an order and can do with it: the step
 * reached, the time to pay, the pick-up, the foot of the page, shipping costs, place and phone
 * number. Many cases spread a few facts over one base order, so a row names just what differs from
 * it. The three viewers below serve both as input and as the expected results of viewerOf.
 */
import type { LoginRecord } from '@/model/records/accounts';
import type { CourierStatus, OrderRecord } from '@/model/records/orders';

import {
  awaitsPickUp,
  expiryLine,
  footOf,
  localNumber,
  placeLine,
  shippingLines,
  statusIndex,
  type Viewer,
  viewerOf,
  windowSince,
} from './orderRules';

type Order = Partial<OrderRecord>;

/**
 * For known sides isOwnPurchase follows from the side, so these objects must keep the two in step
 * to equal what viewerOf returns.
 */
const buyer: Viewer = { side: 'buyer', isOwnPurchase: true };
const shop: Viewer = { side: 'shop', isOwnPurchase: false };
const agent: Viewer = { side: 'agent', isOwnPurchase: false };

/**
 * Paid through Tovi, brought by Tovi and with a house in its address: only the status keeps this
 * order from being picked up. The ids are what viewerOf compares with the account.
 */
const order: Order = {
  orderStatus: 'order-place',
  orderMode: 'Offline',
  orderPaymentMode: 'ToviPayment',
  orderDeliveryMode: 'ToviDelivery',
  vendorId: { _id: 'asha' },
  userId: { _id: 'meera' },
  userAddress: { address_line1: 'Flat 4' },
};

/**
 * The times stay empty, since only the steps matter to the cases that use this.
 */
const tracked = (...steps: CourierStatus[]): Order => ({
  toviDeliveryStatusTracker: steps.map((status) => ({ status, createdAt: '' })),
});

// The order of checks shows in the last rows: a runner who cancelled gives 1 although the tracker
// says delivered, and a cancelled order gives -1 before the courier is looked at. A finished
// delivery counts as 3 only with a tracker; without one the order's own status decides, here 1.
test.each<[Order, number]>([
  [{ orderStatus: 'order-place' }, 0],
  [{ orderStatus: 'payment-completed' }, 1],
  [{ orderStatus: 'order-ready-to-pickup' }, 1],
  [{ orderStatus: 'order-delivered' }, -1],
  [{ orderStatus: 'payment-completed', deliveryVendorStatus: 'finished' }, 1],
  [{ deliveryVendorStatus: 'finished', ...tracked('courier_assigned') }, 3],
  [{ deliveryVendorStatus: 'finished', ...tracked('parcel_picked_up') }, 2],
  [{ deliveryVendorStatus: 'runner_cancelled', ...tracked('parcel_delivered') }, 1],
  [{ orderStatus: 'orderCancelled', ...tracked('parcel_delivered') }, -1],
])('%j has come to step %i', (facts, index) => {
  expect(statusIndex(facts)).toBe(index);
});

test('who sees the time to pay, and who can cancel', () => {
  // When the shop collects the payment itself, the clock plays no part: the shop can cancel with 0
  // seconds left, the buyer can't even with 10.
  const direct: Order = { ...order, orderPaymentMode: 'SelfPayment' };
  expect(expiryLine(order, buyer, 10)).toEqual({ hasTime: true, canCancel: true });
  expect(expiryLine(order, shop, 10)).toEqual({ hasTime: false, canCancel: true });
  expect(expiryLine(order, shop, 0).canCancel).toBe(false);
  expect(expiryLine(direct, buyer, 10).canCancel).toBe(false);
  expect(expiryLine(direct, shop, 0).canCancel).toBe(true);
});

// A task at the delivery partner rules out a pick-up for call orders only; the offline order in
// the first row has one and still passes.
test.each<[string, Order, boolean]>([
  ['a paid link order', { deliveryPartnerTaskId: 'task' }, true],
  ['an order without a house', { userAddress: {} }, false],
  ['an order that the shop brings', { orderDeliveryMode: 'SelfDelivery' }, false],
  ['a call order paid through Tovi', { orderMode: 'VideoCall', razorPayTransactionId: 'p' }, true],
  ['a call order without a payment', { orderMode: 'VideoCall' }, false],
  [
    'a call order that the shop collects for',
    { orderMode: 'VideoCall', orderPaymentMode: 'SelfPayment', orderStatus: 'order-place' },
    true,
  ],
  [
    'a call order with a courier',
    { orderMode: 'VideoCall', razorPayTransactionId: 'p', deliveryPartnerTaskId: 'task' },
    false,
  ],
])('%s can be picked up: %#', (_name, facts, expected) => {
  // The facts are spread last, so a row can replace the paid status, as the one with 'order-place'
  // does.
  expect(awaitsPickUp({ ...order, orderStatus: 'payment-completed', ...facts })).toBe(expected);
});

// An assigned courier takes 'serve' away from the shop. Before payment a buyer gets 'contact' only
// if the money goes straight to the shop.
test.each<[Order, Viewer, string | undefined]>([
  [{ orderStatus: 'order-cancelled' }, shop, 'contact'],
  [{ orderStatus: 'payment-failed' }, shop, undefined],
  [{ orderStatus: 'payment-completed' }, agent, 'serve'],
  [{ orderStatus: 'payment-completed', ...tracked('courier_assigned') }, shop, undefined],
  [{ orderStatus: 'order-place' }, buyer, undefined],
  [{ orderStatus: 'order-place', orderPaymentMode: 'SelfPayment' }, buyer, 'contact'],
  [{ orderStatus: 'order-dispatch' }, buyer, 'review'],
  [{ orderStatus: 'order-expired' }, buyer, undefined],
])('%j has at its foot, for %j: %s', (facts, viewer, foot) => {
  expect(footOf({ ...order, ...facts }, viewer)).toBe(foot);
});

// The ids are compared before the role, so a buyer with the role 'vendor' is still the buyer. The
// role decides only for the call-taker, whose id matches neither side.
test.each<[string, LoginRecord, Viewer]>([
  ['its buyer', { _id: 'meera', role: 'user' }, buyer],
  ['its buyer, who sells elsewhere', { _id: 'meera', role: 'vendor' }, buyer],
  ['its shop', { _id: 'asha', role: 'vendor' }, shop],
  ['its shop, on a phone that takes it for a buyer', { _id: 'asha', role: 'user' }, shop],
  ['a call-taker', { _id: 'ravi', role: 'agent' }, agent],
])('an order says who looks at it, whatever way led there: %s', (_name, account, viewer) => {
  // Both ways of opening the page must give the same viewer; the flag only counts for somebody
  // without a side.
  expect([true, false].map((isPurchase) => viewerOf(order, account, isPurchase))).toEqual([
    viewer,
    viewer,
  ]);
});

test('nobody else serves an order, not even another shop', () => {
  // This vendor matches neither id and so gets no side, which sends a paid order on to 'review'.
  const stranger = viewerOf(order, { _id: 'dev', role: 'vendor' }, false);
  expect(footOf({ ...order, orderStatus: 'payment-completed' }, stranger)).toBe('review');
});

test('each side sees how the courier was paid where it was involved', () => {
  // The buyer added the address, so the buyer sees the costs; 'asha' further down turns that
  // round. The wallet's 60 is more than the charge of 50, so the line for the wallet shows 50.
  const paid: Order = {
    ...order,
    orderStatus: 'payment-completed',
    shippingAmount: 95,
    addressAddedBy: 'meera',
    shippingDetails: {
      totalShippingCharges: 50,
      deductedFromWallet: 60,
      paidThroughRazorpay: 35,
    },
  };
  // Compares labels and amounts only; isNote isn't checked here.
  const amounts = (facts: Order, viewer: Viewer) =>
    shippingLines({ ...paid, ...facts }, viewer).map(({ label, amount }) => [label, amount]);
  expect(amounts({}, buyer)).toEqual([
    ['Shipping Charges levied', 50],
    ['Shipping Charges', 35],
    ["Deducted from seller's wallet", 50],
    ['Paid through payment gateway', 35],
  ]);
  // Before the payment there is nothing to tell the buyer about shipping.
  expect(amounts({ orderStatus: 'order-place' }, buyer)).toEqual([]);
  expect(amounts({}, shop)).toEqual([]);
  expect(amounts({ addressAddedBy: 'asha' }, shop)).toEqual([
    ['Shipping Charges levied', 50],
    ['Deducted from wallet', 50],
    ['Paid through payment gateway', 35],
  ]);
});

test('the place is named once', () => {
  // Parts that the address line already names are left out, which leaves just the state in the
  // second case. Without an address line the result is empty.
  const place = { city: 'Pune', state: 'Maharashtra', zipcode: 411001 };
  expect(placeLine({ ...place, address_line2: 'Mint Lane' })).toBe('Pune, Maharashtra- 411001');
  expect(placeLine({ ...place, address_line2: 'Mint Lane, Pune 411001' })).toBe('Maharashtra');
  expect(placeLine(place)).toBe('');
});

test('numbers are dialled without their country code', () => {
  // Without its plus the first number has 12 digits and loses the leading two; the second has 10
  // and stays whole.
  expect(['+915000000001', '5000000001', ''].map(localNumber)).toEqual([
    '5000000001',
    '5000000001',
    '',
  ]);
});

test('nobody has longer than the whole hour, whatever the clock says', () => {
  // Gives minutes, rounded so that the moment between the two clock readings doesn't matter. A
  // start 70 minutes ago is held at 0, one 30 minutes ahead at 60.
  const leftSince = (minutesAgo: number) =>
    Math.round(windowSince(new Date(Date.now() - minutesAgo * 60_000).toISOString()) / 60);
  expect([10, 70, -30].map(leftSince)).toEqual([50, 0, 60]);
  // An empty start parses to NaN, which must come out as 0.
  expect(windowSince('')).toBe(0);
});
