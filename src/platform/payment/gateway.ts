/*
 * Opens the native Razorpay sheet while the app is kept alive, and turns the promise of the sheet
 * into a result. A payment gives its id; a rejection goes through `readFailure`, which tells a
 * cancellation from a failure by its text.
 */
import { Platform } from 'react-native';

import { keptAlive } from '../outside/keptAlive';
import { failed, type CheckoutOptions, type CheckoutResult } from './checkout.types';

interface Failure {
  /** On Android, this is JSON. */
  description?: string;
  error?: { description?: string };
}

const CANCELLED = ['Payment cancelled by user', 'Payment processing cancelled by user'];

function readFailure({ description, error }: Failure): CheckoutResult {
  const text = Platform.OS === 'android' ? error?.description : description;
  // The whole text must match. 'Declined' stays a failure, and a missing text gets the default of
  // `failed`.
  return text && CANCELLED.includes(text) ? { status: 'cancelled' } : failed(text);
}

export async function payAtGateway(options: CheckoutOptions): Promise<CheckoutResult> {
  const { default: RazorpayCheckout } = await import('react-native-razorpay');
  try {
    const { razorpay_payment_id } = await keptAlive(() => RazorpayCheckout.open(options));
    return { status: 'paid', razorpay_payment_id };
  } catch (failure) {
    return readFailure(failure as Failure);
  }
}
