/*
 * Checks the sums, the time limit and the address text of an order by link. One base order, whose
 * address was not added by its shop, is varied by spreading, so a case shows just what differs.
 */
import type { OrderRecord } from '@/model/records/orders';

import { costs, secondsLeft, shopAddress } from './linkOrderRules';

const order: Partial<OrderRecord> = {
  orderAmount: '500',
  orderPaymentMode: 'ToviPayment',
  vendorId: { _id: 'asha' },
  addressAddedBy: 'meera',
};
const direct: typeof order = { ...order, orderPaymentMode: 'SelfPayment' };

// The row with 0.1 and 0.2 guards the rounding: added as plain floats they give
// 0.30000000000000004, which `toEqual` would refuse.
test.each([
  [order, undefined, { shipping: 0, payable: 500, dueNow: 500 }],
  [order, 60, { shipping: 0, payable: 500, dueNow: 500 }],
  [order, '100', { shipping: 40, payable: 540, dueNow: 540 }],
  [{ ...order, orderAmount: 0.1 }, 60.2, { shipping: 0.2, payable: 0.3, dueNow: 0.3 }],
  [{ ...order, addressAddedBy: 'asha' }, 100, { shipping: 0, payable: 500, dueNow: 500 }],
  [direct, 60, { shipping: 0, payable: 500, dueNow: 0 }],
  [direct, 60.5, { shipping: 1, payable: 501, dueNow: 1 }],
])('the buyer pays the courier beyond the share of the shop: %#', (facts, price, expected) => {
  expect(costs(facts, price === undefined ? undefined : { price })).toEqual(expected);
});

test('an order expires by its own time, or when the servers say so', () => {
  const createdAt = new Date(Date.now() - 10 * 60_000).toISOString();
  const left = (facts: typeof order) => secondsLeft({ createdAt, ...facts });
  // Ten of 180 minutes have passed, which leaves 170 * 60 = 10200 seconds. The precision of -1
  // allows a difference of under 5 seconds for the time the test takes.
  expect(left({ orderExpiresTime: 180 })).toBeCloseTo(170 * 60, -1);
  expect(left({ orderExpiresTime: 9 })).toBe(0);
  expect(left({ orderExpiresTime: 180, orderStatus: 'order-expired' })).toBe(0);
  expect(left({})).toBeUndefined();
});

test('a shop’s address leaves out what isn’t known', () => {
  expect(shopAddress({ city: 'Pune', pincode: 411001 })).toBe('Pune- 411001');
  expect(shopAddress({ address1: 'Shop 1', city: 'Pune', state: 'MH', country: 'India' })).toBe(
    'Shop 1, Pune, MH, India',
  );
});
