/*
 * Drives `openCheckout` down to the native gateway with a mock of the Razorpay library, whose
 * `open` settles as each case needs. The cases cover how a rejection is read on both systems and
 * how a payment passes its id on.
 */
import { Platform } from 'react-native';
import RazorpayCheckout from 'react-native-razorpay';

import { openCheckout, type CheckoutOptions } from './checkout';

jest.mock('react-native-razorpay', () => ({ __esModule: true, default: { open: jest.fn() } }));

const open = jest.spyOn(RazorpayCheckout, 'open');
const pay = () => openCheckout({} as CheckoutOptions);

/**
 * Android gives the text twice: within JSON, which would match no known wording of a cancellation,
 * and as a plain field, which is the one read.
 */
const onAndroid = (description: string) => ({
  description: JSON.stringify({ error: { description } }),
  error: { description },
});

test.each([
  ['ios', { description: 'Payment cancelled by user' }, { status: 'cancelled' }],
  ['android', onAndroid('Payment processing cancelled by user'), { status: 'cancelled' }],
  ['ios', { description: 'Declined' }, { status: 'failed', description: 'Declined' }],
  ['android', onAndroid('Declined'), { status: 'failed', description: 'Declined' }],
  ['android', {}, { status: 'failed', description: 'Please try again.' }],
] as const)('a failure on %s is read: %#', async (system, failure, result) => {
  // The system is read anew at each failure, so replacing it here is enough.
  jest.replaceProperty(Platform, 'OS', system);
  open.mockRejectedValue(failure);
  expect(await pay()).toEqual(result);
});

test('a payment has its id', async () => {
  open.mockResolvedValue({ razorpay_payment_id: 'pay_7' });
  expect(await pay()).toEqual({ status: 'paid', razorpay_payment_id: 'pay_7' });
});
