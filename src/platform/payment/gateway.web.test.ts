/*
 * Puts a fake `Razorpay` class on the window that keeps the callbacks it is given, so that a case
 * can play the sheet's part by calling them. Each case checks the one result that a run of such
 * calls leads to.
 */
import type { CheckoutOptions } from './checkout.types';
import { payAtGateway } from './gateway.web';

interface SheetOptions {
  handler: (payment: { razorpay_payment_id: string }) => void;
  modal: { ondismiss: () => void };
}

let sheet: SheetOptions;
let failAttempt: (failure: { error: { description: string } }) => void;

window.Razorpay = class {
  constructor(options: object) {
    sheet = options as SheetOptions;
  }
  on(_event: string, listener: typeof failAttempt) {
    failAttempt = listener;
  }
  open() {}
};

const declined = { error: { description: 'Declined' } };

test.each([
  ['closed', () => sheet.modal.ondismiss(), { status: 'cancelled' }],
  [
    'closed after a failure',
    () => {
      failAttempt(declined);
      sheet.modal.ondismiss();
    },
    { status: 'failed', description: 'Declined' },
  ],
  [
    'paid at the second attempt',
    () => {
      failAttempt(declined);
      sheet.handler({ razorpay_payment_id: 'pay_7' });
    },
    { status: 'paid', razorpay_payment_id: 'pay_7' },
  ],
])('a sheet that is %s answers once', async (_, act, result) => {
  const paying = payAtGateway({} as CheckoutOptions);
  // The script tag is in the page as soon as `payAtGateway` is called, but the test reports its
  // load itself.
  document.querySelector('script')?.dispatchEvent(new Event('load'));
  // The sheet is made in promise steps after the load. A timer runs behind them, so the callbacks
  // are set when `act` needs them.
  await new Promise((resolve) => setTimeout(resolve));
  act();
  expect(await paying).toEqual(result);
});
