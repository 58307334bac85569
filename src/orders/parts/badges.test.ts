/*
 * Pins the labels that badges give for an order's status. The table calls paymentBadge as a buyer,
 * with and without money going to the shop; the second test calls deliveryBadge, where the
 * courier's status and the side that looks also count.
 */
import type { OrderRecord } from '@/model/records/orders';

import { paymentBadge } from './badges';
import { deliveryBadge } from '../list/deliveryBadge';

test.each<[OrderRecord['orderStatus'], buyer: string, paidToShop: string | undefined]>([
  ['order-place', 'UNPAID', undefined],
  ['drafted', 'UNPAID', undefined],
  ['payment-failed', 'UNPAID', undefined],
  ['payment-completed', 'PAID', undefined],
  ['order-processing', 'PAID', 'PAID'],
  ['orderCancelled', 'CANCELLED', 'CANCELLED'],
  ['order-expired', 'EXPIRED', 'EXPIRED'],
])('an order in "%s" says %s, and %s when its shop collects the money', (status, ...labels) => {
  // False comes first, so the results line up with the two label columns. "order-processing" is in
  // neither the paid nor the unpaid list, so it misses the shop's badge and ends as PAID both
  // times.
  const shown = [false, true].map(
    (isPaidToShop) =>
      paymentBadge({ orderStatus: status }, { isPaidToShop, isSeller: false }).label,
  );
  expect(shown).toEqual(labels);
});

test('the courier’s steps go before the status of a buyer’s order', () => {
  // Undefined can mean a badge without a label or no badge at all; the cash case below does not
  // tell them apart.
  const label = (order: Partial<OrderRecord>, isSeller = false) =>
    deliveryBadge(order, isSeller)?.label;
  const paid = { orderStatus: 'payment-completed' } as const;
  expect(label(paid)).toBe('PAID');
  expect(label(paid, true)).toBe('ORDER\nRECEIVED');
  expect(label({ ...paid, deliveryVendorStatus: 'runner_cancelled' })).toBe('PAID');
  expect(label({ ...paid, deliveryVendorStatus: 'parcel_delivered' })).toBe('ORDER\nCOMPLETED');
  const cash = { createdFrom: 'microwebsite', orderPaymentMode: 'SelfPayment' } as const;
  expect(label({ ...paid, ...cash })).toBeUndefined();
  expect(label({ orderStatus: 'drafted' })).toBe('UNPAID');
  expect(label({ orderStatus: 'order-place', deliveryVendorStatus: 'parcel_delivered' })).toBe(
    'ORDER\nCOMPLETED',
  );
  expect(label({ orderStatus: 'drafted' }, true)).toBe('PENDING');
});
