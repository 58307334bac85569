import { remove } from 'es-toolkit/array/remove';
import { Router } from 'express';

import type { Town } from '../../town';
import type { GatewayAccount, GatewayOrder } from '../../town/payments/gateway';
import { handlersFor, Refusal } from '../handlers';

interface Payment {
  account: GatewayAccount;
  rupees: number;
  /** The `_id` of what is paid. Only its newest gateway order can be. */
  reference: string;
  onPaid: GatewayOrder['onPaid'];
}

/** Paise: the gateway takes no smaller sum. */
const SMALLEST = 100;

/** Makes an order of the payment gateway, and gives its id. */
export function askForPayment(town: Town, { rupees, ...payment }: Payment): string {
  const amount = Math.round(rupees * 100);
  if (!(amount >= SMALLEST)) throw new Refusal('The amount must be at least ₹1.', 422);
  remove(
    town.gatewayOrders,
    ({ reference, paymentId }) => reference === payment.reference && !paymentId,
  );
  const id = town.newId('order_Tovi');
  town.gatewayOrders.push({ ...payment, id, amount });
  return id;
}

/** Stands in for the payment gateway, as its own checkout talks to it. */
export function gatewayApi(town: Town): Router {
  const { open } = handlersFor(town);
  const api = Router();

  function find(id: string | undefined, key: string | undefined): GatewayOrder {
    const { razor_key_id, razorpay_noddle_key } = town.settings;
    const keys = { 'old-account': razor_key_id, 'noddle-account': razorpay_noddle_key };
    const order = town.gatewayOrders.find((each) => each.id === id && keys[each.account] === key);
    if (!order) throw new Refusal('The id provided does not exist', 400);
    return order;
  }

  api.get(
    '/orders/:id',
    open(({ params, query }) => {
      const { amount, paymentId } = find(params.id, query.key);
      return { amount, razorpay_payment_id: paymentId };
    }),
  );

  api.post(
    '/orders/:id/payments',
    open(({ params, query }) => {
      const order = find(params.id, query.key);
      if (order.paymentId) throw new Refusal('Payment already done for this order.', 400);
      const paymentId = town.newId('pay_Tovi');
      order.onPaid(paymentId);
      order.paymentId = paymentId;
      return { razorpay_payment_id: paymentId };
    }),
  );

  return api;
}
