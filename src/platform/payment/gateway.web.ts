/*
 * Loads Razorpay's script, opens its sheet in the page and resolves once the sheet reports a
 * payment or is closed. A failed attempt doesn't settle the promise; it only changes what closing
 * will answer.
 */
import { createdOnce } from '../createdOnce';
import { element } from '../dialogs/browserDialog';
import { failed, type CheckoutOptions, type CheckoutResult } from './checkout.types';

interface Sheet {
  open(): void;
  on(
    event: 'payment.failed',
    listener: (failure: { error?: { description?: string } }) => void,
  ): void;
}

declare global {
  interface Window {
    Razorpay: new (options: object) => Sheet;
  }
}

/** The gateway wants its script to come from its own address. */
const loadScript = createdOnce(
  () =>
    new Promise((resolve, reject) => {
      const src = 'https://checkout.razorpay.com/v1/checkout.js';
      document.head.append(element('script', { src, onload: resolve, onerror: reject }));
    }),
);

export async function payAtGateway(options: CheckoutOptions): Promise<CheckoutResult> {
  await loadScript();
  return new Promise((resolve) => {
    // What closing answers with. It starts as cancelled and becomes, say, failed with 'Declined'
    // after such an attempt, while a later payment still resolves as paid.
    let outcome: CheckoutResult = { status: 'cancelled' };
    // The options come first, so that they can't replace the two callbacks which settle the
    // promise.
    const sheet = new window.Razorpay({
      ...options,
      handler: ({ razorpay_payment_id }: { razorpay_payment_id: string }) =>
        resolve({ status: 'paid', razorpay_payment_id }),
      modal: { ondismiss: () => resolve(outcome) },
    });
    // The sheet stays open for another attempt.
    sheet.on('payment.failed', ({ error }) => {
      outcome = failed(error?.description);
    });
    sheet.open();
  });
}
