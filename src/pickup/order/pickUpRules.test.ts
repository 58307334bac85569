/*
 * Checks the pick-up order rules with tables of partial orders and the results expected of them:
 * progress, permitted actions, courier tracking and payment lines. Orders hold just the fields a
 * case needs, so a field left out is part of what is tested. Where buyer and shop see different
 * things, one row carries both answers and the same order is run for each side.
 */
import type { CourierStatus, OrderRecord } from '@/model/records/orders';
import type { Viewer } from '@/orders/page/orderRules';

import { actionsOf, awaitsCourier, paymentLines, progressOf, trackingOf } from './pickUpRules';

type Order = Partial<OrderRecord>;

/**
 * Builds an order with the given courier steps in its tracker. The order's own status stays at
 * ready-to-pickup, so any progress beyond that in the expected results has to come from the
 * tracker.
 */
const tracked = (...steps: CourierStatus[]): Order => ({
  orderStatus: 'order-ready-to-pickup',
  toviDeliveryStatusTracker: steps.map((status) => ({ status, createdAt: '' })),
});

/**
 * Spread into an order, this moves the start action from the buyer to the shop and adds the goods
 * to the payment lines.
 */
const CATALOGUE = { createdFrom: 'microwebsite' };

// Steps are positions in a list that differs by side, so ready-to-pickup is 0 for the buyer and 1
// for the shop. The runner_cancelled row shows that a courier who dropped out sends the buyer back
// to step 0, although the tracker still says courier_assigned.
test.each<[Order, buyer: [number, string], shop: [number, string]]>([
  [{ orderStatus: 'payment-completed' }, [-1, 'Pick Up Not Initiated'], [0, 'ORDER RECEIVED']],
  [
    { orderStatus: 'order-ready-to-pickup' },
    [0, 'Searching for courier...'],
    [1, 'PICK UP INITIATED'],
  ],
  [
    { ...tracked('courier_assigned'), deliveryVendorStatus: 'runner_cancelled' },
    [0, 'Searching for courier...'],
    [1, 'PICK UP INITIATED'],
  ],
  [tracked('courier_assigned'), [1, 'Courier Assigned'], [1, 'PICK UP INITIATED']],
  [tracked('courier_assigned', 'parcel_picked_up'), [2, 'Order Picked-Up'], [2, 'Order Picked-Up']],
  [tracked('parcel_picked_up', 'parcel_delivered'), [3, 'Order Completed'], [3, 'Order Completed']],
  [{ orderStatus: 'order-cancelled' }, [-1, 'ORDER CANCELLED'], [-1, 'ORDER CANCELLED']],
  [
    { orderStatus: 'order-ready-to-pickup', orderDeliveryMode: 'SelfDelivery' },
    [0, 'PICK UP INITIATED'],
    [1, 'PICK UP INITIATED'],
  ],
])('%j has come so far for its buyer and for its shop', (order, buyer, shop) => {
  // Object.values follows the order of the keys, so progressOf has to return step before label to
  // match these pairs.
  expect(Object.values(progressOf(order, true))).toEqual(buyer);
  expect(Object.values(progressOf(order, false))).toEqual(shop);
});

test.each<[Order, buyer: string, shop: string]>([
  [{ orderStatus: 'payment-completed' }, 'start cancel', ''],
  [{ orderStatus: 'payment-completed', ...CATALOGUE }, 'cancel', 'start cancel'],
  [{ orderStatus: 'order-ready-to-pickup', ...CATALOGUE }, 'cancel', 'cancel'],
  [tracked('courier_assigned'), '', ''],
  [{ orderStatus: 'order-cancelled', ...CATALOGUE }, '', ''],
])('%j can be changed by its buyer and by its shop, and by nobody else', (order, buyer, shop) => {
  // Spells the permissions as words, such as 'start cancel'. Called without a side it stands for a
  // viewer who is neither buyer nor shop.
  const actions = (side?: Viewer['side']) => {
    const { canStart, canCancel } = actionsOf(order, { side, isOwnPurchase: side === 'buyer' });
    return [canStart && 'start', canCancel && 'cancel'].filter(Boolean).join(' ');
  };
  expect([actions('buyer'), actions('shop'), actions()]).toEqual([buyer, shop, '']);
});

test('nobody waits for a courier, or follows one, when there is none', () => {
  const order: Order = { orderStatus: 'order-ready-to-pickup', trackingUrl: 'x' };
  expect(awaitsCourier(order)).toBe(true);
  expect(awaitsCourier({ ...order, orderDeliveryMode: 'SelfDelivery' })).toBe(false);
  expect(awaitsCourier({ ...order, ...tracked('courier_assigned') })).toBe(false);
  expect(trackingOf(order)).toBe('x');
  // The trackingUrl is still set here, so the blank answer comes from the delivery alone.
  expect(trackingOf({ ...order, ...tracked('parcel_delivered') })).toBe('');
});

// A coin counts as a hundredth of a rupee: 500 coins take 5 off 12.5 and leave 7.5, and 1200 coins
// cover 12 in full. The discount is a share of the actual charge, 20 of 80 being 25.00%. The row
// with 0.1 and 0.2 guards against a floating-point sum such as 0.30000000000000004.
test.each<[Order, string[]]>([
  [{ freeDelivery: true, shippingAmount: 0 }, ['Free Delivery ']],
  [{ coinAmount: '1200', shippingAmount: 12 }, ['Coins Paid 1200', 'Amount Paid ₹0']],
  [{ coinAmount: '500', shippingAmount: 12.5 }, ['Coins Paid 500', 'Amount Paid ₹7.5']],
  [
    { coinAmount: '0', shippingAmount: 60, actualShippingAmount: 80, shippingAmountDiscount: 20 },
    ['Delivery charges ₹80', 'Discount ( 25.00% off ) ₹20', 'Amount Paid ₹60'],
  ],
  [
    { ...CATALOGUE, orderAmount: '0.1', shippingAmount: 0.2, actualShippingAmount: 0.2 },
    ['Order Amount ₹0.1', 'Delivery charges ₹0.2', 'Amount Paid ₹0.3'],
  ],
  [
    { ...CATALOGUE, orderPaymentMode: 'SelfPayment', orderAmount: 330, shippingAmount: 50 },
    ['Order Amount ₹330', 'Delivery charges ₹0', 'Cash on Delivery ₹380'],
  ],
  [
    { orderStatus: 'drafted', shippingAmount: 40, actualShippingAmount: 40 },
    ['Delivery charges ₹40', 'Payable Amount ₹40'],
  ],
])('%j is paid like this', (order, lines) => {
  expect(paymentLines(order).map(({ label, value }) => `${label} ${value}`)).toEqual(lines);
});
