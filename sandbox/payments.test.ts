/*
 * Plays payments through the HTTP interface of a running sandbox: for orders, for a seller's
 * wallet and for rewards. The tests sign in, send requests and then read the replies as well as
 * the records in `sandbox.town`, which the server itself works on. Nobody waits for time to pass;
 * instead the tests set the times of orders back. A new sandbox for each test gives the balances
 * the same start.
 */
import type { OrderRecord } from '@/model/records/orders';
import type { WalletDetails } from '@/model/records/payments';

import { startSandbox, type Sandbox } from './server';
import { CODE } from './town';

/**
 * One loose type for the replies of several paths, so a field that it names may be missing from a
 * given reply.
 */
interface Reply {
  success?: boolean;
  message?: string;
  razorpay_payment_id?: string;
  data: OrderRecord & WalletDetails;
}

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = await startSandbox();
});

afterEach(() => sandbox.close());

/**
 * The token goes out and comes back in the authorization header. A reply without one gives an
 * empty token, which only `signIn` makes use of.
 */
async function send(path: string, body: object, token = '', method = 'POST') {
  const response = await fetch(sandbox.origins[0] + path, {
    method,
    headers: { 'Content-Type': 'application/json', Authorization: token },
    body: JSON.stringify(body),
  });
  const reply = (await response.json()) as Reply;
  return { token: response.headers.get('authorization') ?? '', reply };
}

const signIn = async (mobile = '', screenType = 'user') => {
  const person = { phone: `+91${mobile}`, mobile, countryCode: '+91', code: CODE, screenType };
  return (await send('/api/v1/accounts/login', person)).token;
};

/**
 * The key in the address tells the gateway on which account the payment is made; the body stays
 * empty.
 */
const pay = (order = '', key = '') => send(`/gateway/orders/${order}/payments?key=${key}`, {});

it('takes a payment once, with the key of its account, and moves the order on', async () => {
  const { buyer, orders, settings } = sandbox.town;
  const order = orders.find(({ orderStatus }) => orderStatus === 'order-place')!;
  // The seller has paid for the way to the address that he entered.
  const shippingDetails = {
    totalShippingCharges: 95,
    deductedFromWallet: 60,
    paidThroughRazorpay: 35,
  };
  // The payment must leave these figures alone, which the check after it confirms.
  Object.assign(order, { shippingAmount: 95, shippingDetails });
  const token = await signIn(buyer.mobile);
  const payment = {
    _id: order._id,
    paymentMode: 'ToviPayment',
    requestedBy: 'buyer',
    razorpayAccount: 'noddle-account',
  };
  const ask = (payableAmount = 180) =>
    send('/api/v1/order/update-razorpayid-v2', { ...payment, payableAmount }, token);

  // 0.99 is refused, while the 180 used from here on is accepted.
  expect((await ask(0.99)).reply).toMatchObject({ success: false });
  const old = (await ask()).reply.data.razorPayOrderId;
  // Asking again gives a new gateway order, which takes the place of the old one.
  const id = (await ask()).reply.data.razorPayOrderId;
  // The first try has the current order but the key of the other account, the second the right key
  // but the replaced order. Neither may move the order on.
  await pay(id, settings.razor_key_id);
  await pay(old, settings.razorpay_noddle_key);
  expect(order.orderStatus).toBe('order-place');

  const { reply } = await pay(id, settings.razorpay_noddle_key);
  expect(order).toMatchObject({
    orderStatus: 'payment-completed',
    razorPayTransactionId: reply.razorpay_payment_id,
    shippingDetails,
  });
  // Once the order is paid, neither a second payment nor a new request for one is accepted.
  expect((await pay(id, settings.razorpay_noddle_key)).reply).toMatchObject({ success: false });
  expect((await ask()).reply).toMatchObject({ success: false });
});

it('tops a wallet up with the bonus, and holds, charges and refunds what couriers get', async () => {
  const { seller, orders, settings, walletMovements } = sandbox.town;
  const token = await signIn(seller.mobile, 'semivendor');
  const topUp = { amount: 333, bonusAmount: 1000, transactionFee: 6.66 };
  const { reply } = await send('/api/v1/wallet/add-wallet', topUp, token);
  // Asking for the top-up credits nothing yet; the balance waits for the payment.
  expect(seller.walletBalance).toBe(500);
  await pay(reply.data.razorPayOrderId, settings.razor_key_id);
  // The balance grows by 349.65: the 333 paid and 16.65 on top, which is 5 percent. The bonus of
  // 1000 that the request names does not count.
  expect(seller.walletBalance).toBe(849.65);

  const [paid, other] = orders.filter(
    ({ orderStatus, createdBy }) => orderStatus === 'payment-completed' && createdBy === seller._id,
  );
  for (const { _id } of [paid!, other!]) {
    const change = { orderStatus: 'order-ready-to-pickup' };
    await send(`/api/v1/order/${_id}`, change, token, 'PUT');
  }
  // Each of the two orders holds back 45 as soon as it is ready for pickup.
  expect(seller.walletBalance).toBe(849.65 - 90);
  // Makes the pickup request 61 seconds old, so that this order is charged for good while the
  // other is cancelled.
  paid!.pickUpAskedAt = Date.now() - 61_000;
  await send('/api/v1/order/cancel-order', { orderId: other!._id }, token);

  const history = await send('/api/v1/wallet/get-wallet-details', { status: '' }, token);
  const { paymentHistories, vendorDetails } = history.reply.data;
  // The 45 of the cancelled order are back, and those of the other stay spent.
  expect(vendorDetails?.walletBalance).toBe(849.65 - 45);
  expect(paymentHistories?.[0]?.data[0]).toMatchObject({
    paymentType: 'refund',
    closingBalance: 849.65 - 45,
    orderId: { orderId: other!.orderId, userId: { name: 'Meera Talvadi', mobile: '5000000001' } },
  });
  const ofPaid = walletMovements.filter(({ orderId }) => orderId === paid!._id);
  // The charge has replaced the hold: the order has one movement in the list and not two.
  expect(ofPaid.map(({ paymentType }) => paymentType)).toEqual(['deliverycharge']);
});

it('lets an order be sent again, and charged again, that its courier gave up', async () => {
  const { seller, orders } = sandbox.town;
  const token = await signIn(seller.mobile, 'semivendor');
  // The order of this weight is the one that its courier gives up.
  const order = orders.find(({ totalWeight }) => totalWeight === 15)!;
  const path = `/api/v1/order/${order._id}`;
  const sendOff = () => send(path, { orderStatus: 'order-ready-to-pickup' }, token, 'PUT');
  // The second round shows that giving up leaves the order fit to be sent again, with the 45 held
  // and returned once more.
  for (const attempt of ['first', 'second']) {
    // The attempt is part of the compared value so that a failure names its round.
    expect([attempt, (await sendOff()).reply.success]).toEqual([attempt, true]);
    expect(order.deliveryVendorStatus).toBe('looking_for_courier');
    expect(seller.walletBalance).toBe(500 - 45);
    // The request for pickup is now 61 seconds older, and the order is looked at after one more
    // request to the server.
    order.pickUpAskedAt! -= 61_000;
    await send('/api/v1/order/get-orders', { page: 1 }, token);
    expect(order).toMatchObject({
      orderStatus: 'payment-completed',
      deliveryVendorStatus: 'runner_cancelled',
    });
    expect(seller.walletBalance).toBe(500);
  }
});

it('sends a reward once its payment is reported, and cancels it after half an hour without', async () => {
  const { buyer, orders, settings } = sandbox.town;
  const token = await signIn(buyer.mobile);
  const redeem = async (productId: string) =>
    (await send('/api/v1/wallet/reward/placeOrder', { productId, address: {} }, token)).reply;
  const { data } = await redeem('product-1');
  expect(buyer.coins.balance).toBe(900);
  // Another product is refused as well, so the limit holds for the buyer and not for each product.
  expect((await redeem('product-3')).message).toBe('You can only redeem one product per day.');

  const order = orders.find(({ _id }) => _id === data.orderId)!;
  const report = async (razorPayTransactionId?: string) => {
    const update = { orderStatus: 'payment-completed', razorPayTransactionId };
    return (await send(`/api/v1/order/user/${order._id}`, update, token, 'PUT')).reply.success;
  };
  // A report without a transaction id is refused.
  expect(await report()).toBe(false);
  const { reply } = await pay(order.razorPayOrderId, settings.razor_key_id);
  // Unlike the shop's order in the first test, this one does not move on by the payment itself but
  // only by the report of it.
  expect(order.orderStatus).toBe('order-place');
  expect(await report(reply.razorpay_payment_id)).toBe(true);
  expect(order.trackingUrl).toContain('=');

  // Puts the order back to unpaid and dates it to 1970, far beyond the half hour. Even the
  // transaction id that was accepted before now comes too late.
  Object.assign(order, { orderStatus: 'payment-initiated', updatedAt: new Date(0).toISOString() });
  expect(await report(reply.razorpay_payment_id)).toBe(false);
  // Cancelling gives no coins back: the balance is 900, as it was after redeeming.
  expect([order.orderStatus, buyer.coins.balance]).toEqual(['order-cancelled', 900]);
});
