/*
 * Plays the gateway with a dialog of three buttons and a server that holds the order. The order is
 * read first for its amount; then the dialog opens, and the button pressed decides the result.
 * Only 'Pay' calls the server again.
 */
import { showAlert } from '../dialogs/alerts';
import { standInOrigin } from '../network/standIn';
import { failed, type CheckoutOptions, type CheckoutResult } from './checkout.types';

interface GatewayOrder {
  /** Paise. */
  amount: number;
  razorpay_payment_id?: string;
}

/** Takes the place of the gateway's sheet. */
export async function payAtStandIn(options: CheckoutOptions): Promise<CheckoutResult> {
  const { key, order_id, name, config } = options;
  const address = `${standInOrigin}/gateway/orders/${order_id}`;

  async function ask(path: string, init?: RequestInit): Promise<GatewayOrder> {
    const response = await fetch(`${address}${path}?key=${key}`, init);
    const reply = (await response.json()) as GatewayOrder & { message?: string };
    // The server's message travels with the error, and becomes the description when the first
    // reading of the order fails.
    if (!response.ok) throw new Error(reply.message);
    return reply;
  }

  async function pay(): Promise<CheckoutResult> {
    // The reply can be lost after the payment.
    const order = await ask('/payments', { method: 'POST' }).catch(() => ask(''));
    const { razorpay_payment_id } = order;
    return razorpay_payment_id ? { status: 'paid', razorpay_payment_id } : failed();
  }

  let amount: number;
  try {
    // Read before the dialog opens, as its message shows the amount. A failure here answers at
    // once, without a dialog.
    ({ amount } = await ask(''));
  } catch (error) {
    return failed((error as Error).message);
  }
  return new Promise((resolve) => {
    const answer = (result: CheckoutResult) => () => resolve(result);
    // The amount is divided by 100, so 12345 paise show as ₹123.45. When both requests of `pay`
    // fail, its second callback still settles the promise.
    showAlert({
      title: name,
      message: `₹${(amount / 100).toFixed(2)}\n${config?.display.blocks.other.name ?? ''}`,
      buttons: [
        { text: 'Pay', onPress: () => void pay().then(resolve, () => resolve(failed())) },
        { text: 'Fail', onPress: answer(failed('Your payment was declined by the bank.')) },
        { text: 'Cancel', onPress: answer({ status: 'cancelled' }), style: 'cancel' },
      ],
    });
  });
}
