/*
 * Tests how an order that was sent is recognised among those the server lists. Each case puts one
 * stored order in the mocked reply and asks `find` whether it is the one sent, given the time of
 * the press and the order made last. A match resolves to a success with that order, anything else
 * to undefined.
 */
import type { OrderRecord } from '@/model/records/orders';

import { orderCreation } from './orderCreation';
import { answer } from './orders.testing';

jest.mock('@/services/api');

/**
 * The times of the orders are set relative to this moment, so the results don't depend on when the
 * tests run.
 */
const PRESS = Date.parse('2027-01-02T10:00:00Z');
const at = (seconds: number) => new Date(PRESS + seconds * 1000).toISOString();

/**
 * Differs on purpose from the stored order below: a space after 'Flat 4', a price of 80 against
 * 85, and no landmark. The row 'just made' shows that none of these prevents a match.
 */
const sent: Parameters<typeof orderCreation>[0] = {
  vendorId: 'asha',
  cartItem: [{ id: 'fudge', quantity: { count: 2 }, price: 80 }],
  productItemList: [],
  buyerPhoneNumber: '5000000001',
  shippingAmount: 40.5,
  orderPaymentMode: 'SelfPayment',
  orderDescription: '',
  coinAmount: '0',
  userAddress: {
    address_line1: 'Flat 4 ',
    address_line2: 'Lotus Avenue',
    contactName: 'Meera',
    contactPhone: '+915000000001',
  },
};

/** As the server keeps it. */
const stored: OrderRecord = {
  _id: 'order-8',
  orderId: 'tovi_8',
  orderStatus: 'payment-completed',
  vendorId: { _id: 'asha' },
  cartItem: [
    {
      id: { _id: 'fudge', productName: 'Fudge', status: 'active' },
      quantity: { count: 2 },
      price: 85,
    },
  ],
  productItemList: [],
  buyerPhoneNumber: '5000000001',
  shippingAmount: 40.5,
  orderPaymentMode: 'SelfPayment',
  userAddress: { ...sent.userAddress, address_line1: 'Flat 4', landmark: 'Gate 2' },
  createdAt: at(1),
};

/**
 * Spreads the whole stored address because the rows are merged one level deep; a lone
 * `contactName` would otherwise drop the other fields.
 */
const withAddress = (changes: object) => ({ userAddress: { ...stored.userAddress, ...changes } });

// The time has some tolerance: 4 seconds before the press, 09:59:56, still counts, while 60
// seconds before, 09:59:00, doesn't. Amounts are compared by value, so the text '40.50' equals
// 40.5.
it.each<[string, Partial<OrderRecord>, boolean]>([
  ['just made', {}, true],
  ['made by a clock that is a little slow', { createdAt: at(-4) }, true],
  ['with amounts as texts', { shippingAmount: '40.50' as never }, true],
  ['with a mere mobile number', withAddress({ contactPhone: '5000000001' }), true],
  ['made before', { createdAt: at(-60) }, false],
  ['made by an earlier press', { _id: 'order-7' }, false],
  ['cancelled since', { orderStatus: 'order-cancelled' }, false],
  ['lapsed', { orderStatus: 'order-expired' }, false],
  ['of another shop', { vendorId: { _id: 'gopal' } }, false],
  ['of other goods', { cartItem: [{ ...stored.cartItem![0]!, quantity: { count: 3 } }] }, false],
  ['to another flat', withAddress({ address_line1: 'Flat 5' }), false],
  ['to another street', withAddress({ address_line2: 'Mint Lane' }), false],
  ['to somebody else', withAddress({ contactName: 'Dev' }), false],
  ['at another charge', { shippingAmount: 45 }, false],
  ['paid in another way', { orderPaymentMode: 'ToviPayment' }, false],
])('an order %s counts as the one sent: %j, %s', async (_, changes, isIt) => {
  const order = { ...stored, ...changes };
  answer('GetOrders', { data: { docs: [order] } });
  // The order known from an earlier press. It has the same content as the stored one, so its `_id`
  // is what rules it out in the row with 'order-7'.
  const lastMade = { success: true, data: { ...stored, _id: 'order-7' } };
  const found = await orderCreation(sent).find({}, PRESS, lastMade);
  expect(found).toEqual(isIt ? { success: true, data: order } : undefined);
});

it('an order by link counts before its buyer has told where he lives, and afterwards', async () => {
  // Without an address or a charge in what was sent, neither can be held against the stored order.
  const link = { ...sent, userAddress: undefined, shippingAmount: undefined };
  const find = () => orderCreation(link, 'seller-my-orders').find({}, PRESS, undefined);
  // Two replies, one for each search: first the order without an address, then with the one its
  // buyer gave.
  answer(
    'GetOrders',
    { data: { docs: [{ ...stored, userAddress: undefined }] } },
    { data: { docs: [stored] } },
  );
  expect(await find()).toMatchObject({ success: true });
  expect(await find()).toMatchObject({ success: true });
});

it('the order that an earlier start has sent is looked for as it was then', async () => {
  answer('GetOrders', { data: { docs: [stored] } });
  // A charge of 53 wouldn't match the stored 40.5. The match comes from the last argument of
  // `find`, the order as it was first sent, which is compared in place of the present one.
  const dearer = { ...sent, shippingAmount: 53 };
  const found = await orderCreation(dearer).find({}, PRESS, undefined, sent);
  expect(found?.data).toEqual(stored);
});
