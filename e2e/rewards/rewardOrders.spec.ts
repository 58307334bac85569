/*
 * Drives the app in a browser against a sandbox server and checks what becomes of reward orders:
 * placed once, paid once, paid late or cancelled. The tests act through the page and then compare
 * the screen with sandbox.town, whose records are the very objects that the server changes, so a
 * test can alter an order behind the app's back or read its status at any time. sandbox.traffic
 * scripts the next exchange with a path, holds one open until deliver, and lists the requests that
 * a path has received. A fault or a hold has to be set before the press that causes the request.
 */
import type { Page } from '@playwright/test';

import { askForPayment } from '../../sandbox/api/payments/gateway';
import type { Town } from '../../sandbox/town';
import { faults } from '../../sandbox/traffic';
import type { OrderRecord, OrderStatus } from '../../src/model/records/orders';
import { orderNumber } from '../../src/orders/rules';
import { payAndLoseApp } from '../helpers/checkout';
import { closeAlert, deliver, expect, goBack, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

/**
 * Used in two ways: whole, as the answer to one request in traffic.next, and split into status and
 * json for page.route. The tests look for its message in the alert, so a change of the text has to
 * be made there too.
 */
const refusal = { status: 500, body: { message: 'Please come back later.' } };

// The account is put in place before a test opens its first page, so the tests start out signed
// in.
test.beforeEach(async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
});

test('a coupon that takes the last coins is unlocked once, and its code copied', async ({
  context,
  page,
  sandbox,
}) => {
  // Without the permission to read, navigator.clipboard.readText in the check below would be
  // refused by the browser.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const { buyer, orders, rewards } = sandbox.town;
  const [coupon] = rewards;
  const count = orders.length;
  // The balance is exactly the coupon's price. It is too little for product-1, whose REDEEM stays
  // disabled, and one purchase has to leave 0.
  buyer.coins.balance = coupon!.coinPrice;
  await page.goto('/rproducts/product-1');
  await expect(page.getByRole('button', { name: 'REDEEM' })).toBeDisabled();

  await openRoute(page, 'CouponDetails', { productDetails: coupon });
  await press(page, 'REDEEM');
  // There are two chances for a second order here: the reply to the first request is lost, and YES
  // is pressed twice. The page still has to report success, with count + 1 orders in the end.
  sandbox.traffic.next('/placeOrder', faults.replyLost);
  await page.getByRole('button', { name: 'YES' }).dblclick();
  await closeAlert(page, 'Order has been placed successfully.');
  await press(page, 'COPY');
  await expect(page.getByText('COPIED')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(orders[0]!.couponCode);
  expect([orders.length, buyer.coins.balance]).toEqual([count + 1, 0]);
});

test('Back from a bought coupon leads to the orders, though the store shows another one below', async ({
  page,
  sandbox,
}) => {
  const { orders, rewards } = sandbox.town;
  const bought = orders.find(({ rewardType }) => rewardType === 'coupon')!;
  await page.goto('/');
  // This coupon is not bought and lies at the bottom. Its REDEEM is awaited so that the page is
  // really drawn before the orders cover it; Back from the bought coupon must stop at the orders
  // and not come down to this one.
  await openRoute(page, 'CouponDetails', { productDetails: rewards[0] });
  await expect(page.getByRole('button', { name: 'REDEEM' })).toBeVisible();
  await openRoute(page, 'DrawerOrders', { tabIndex: 1 });
  await page.getByText(bought.productDetails!.name!, { exact: true }).click();
  await expect(page.getByText(bought.couponCode!)).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'ORDERS' })).toBeVisible();
});

test('a product is ordered and paid once, after a change of mind and a refused report', async ({
  page,
  sandbox,
}) => {
  const { buyer, gatewayOrders, orders } = sandbox.town;
  await page.goto('/rproducts/product-1');
  await press(page, 'REDEEM');
  await press(page, 'PAY NOW');
  await expect(page.getByText('Please Select Address')).toBeVisible();

  await press(page, 'ADD ADDRESS');
  // Two spaces as a name and five digits as a PIN code both count as missing, which makes the two
  // '*required' marks further down. Correcting just these two fields is then enough to save.
  await page.getByLabel('NAME', { exact: true }).fill('  ');
  await page.getByLabel('HOUSE NO./HOUSE NAME').fill('Neem House');
  await page.getByLabel('ROAD/STREET NAME').fill('Lake Road');
  await page.getByLabel('FULL ADDRESS').fill('Second gate, Lake Colony');
  await page.getByLabel('LANDMARK').fill('Water tower');
  await page.getByLabel('PINCODE').fill('38200');
  await page.getByLabel('CITY').fill('Gandhinagar');
  await page.getByLabel('STATE', { exact: true }).fill('Gujarat');
  await press(page, 'SAVE');
  await expect(page.getByText('*required')).toHaveCount(2);
  await page.getByLabel('NAME', { exact: true }).fill('Meera');
  await page.getByLabel('PINCODE').fill('382001');
  await press(page, 'SAVE');

  await press(page, 'PAY NOW');
  await press(page, 'YES');
  await press(page, 'Cancel');
  await closeAlert(page, 'You have cancelled the payment');
  // New orders stand at the front of the list. The record is kept by reference, so the later
  // checks see what the payment has changed in it. Its address_line1 joins house, road and the
  // part of FULL ADDRESS before the comma: 'Second gate, Lake Colony' gives 'Second gate'.
  const [order] = orders;
  expect(order).toMatchObject({
    orderStatus: 'order-place',
    userAddress: {
      contactPhone: buyer.mobile,
      address_line1: 'Neem House, Lake Road, Second gate',
      zipcode: '382001',
    },
  });

  await press(page, 'PAY NOW');
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  // Scripted only once the Pay button shows, because the refusal is spent on the next request to
  // this path. Set earlier, it could meet a request from the opening of the payment instead of the
  // report that it was made.
  sandbox.traffic.next(`/order/user/${order!._id}`, refusal);
  await press(page, 'Pay');
  // The refusal holds for one request, so the app's next report gets through, and the success
  // alert follows the first one.
  await closeAlert(page, 'Please come back later.');
  await closeAlert(page, 'Payment successfully completed.');
  await expect(page.getByRole('heading', { name: 'REWARDS' })).toBeVisible();

  // The gateway's list is read from its end, unlike the orders, which are read from the front.
  const { paymentId } = gatewayOrders.at(-1)!;
  expect(order).toMatchObject({
    orderStatus: 'payment-completed',
    razorPayTransactionId: paymentId,
  });
  // PAY NOW was pressed three times: without an address, before the cancelled payment and for the
  // real one. Still, each of these paths has received a single request.
  expect(sandbox.traffic.to('/placeOrder')).toHaveLength(1);
  expect(sandbox.traffic.to('/payments')).toHaveLength(1);
  expect(buyer.coins.balance).toBe(900);
});

/** From the product's page to the question whether to proceed. */
async function fillCart(page: Page, button: string) {
  await press(page, 'REDEEM');
  await press(page, 'ADD ADDRESS');
  await page.getByLabel('FULL ADDRESS').fill('Second gate, Lake Colony');
  await press(page, 'Close');
  // A cart with money to pay ends in PAY NOW, like that of product-1, and one for coins alone in
  // CONFIRM, like that of product-2. The answer to the question is left to the caller, who may
  // want to hold the request first.
  await press(page, button);
}

// Three orders are placed in turn, each while or before another page covers its cart. The first is
// paid from its details page, the second is answered while the orders are open, and the third
// costs only coins.
test('a cart knows what became of its order while other pages lay above it', async ({
  page,
  sandbox,
}) => {
  const { buyer, orders } = sandbox.town;
  // Enough coins for all three orders, so that no REDEEM is disabled on the way.
  buyer.coins.balance = 5000;
  await page.goto('/');
  await openRoute(page, 'RewardStore');
  await openRoute(page, 'CouponOrder', { product_id: 'product-1' });
  await fillCart(page, 'PAY NOW');
  await press(page, 'YES');
  await press(page, 'Cancel');
  await closeAlert(page, 'You have cancelled the payment');
  // The page with the order's details is opened above the cart that placed it. Paying here has to
  // reach that cart as well, which must give way to the rewards without announcing a placed order.
  await openRoute(page, 'RewardOrderDetails', { productDetails: orders[0] });
  await press(page, 'Pay Now');
  await press(page, 'Pay');
  await closeAlert(page, 'Payment Successfully completed.');
  await expect(page.getByRole('heading', { name: 'REWARDS' })).toBeVisible();
  await expect(page.getByText('Order has been placed successfully.')).toBeHidden();

  // One that was placed below another page waits for its money.
  orders[0]!.createdAt = new Date(0).toISOString();
  await openRoute(page, 'CouponOrder', { product_id: 'product-1' });
  await fillCart(page, 'PAY NOW');
  // Held before YES is pressed, so that the answer can't arrive until the orders lie above the
  // cart.
  const ordering = sandbox.traffic.hold('/placeOrder');
  await press(page, 'YES');
  // The list of requests runs on through the whole test, so the second order makes it 2 and the
  // third 3. Waiting for the number ensures that the request is out before another page is opened.
  await expect.poll(() => sandbox.traffic.to('/placeOrder')).toHaveLength(2);
  await openRoute(page, 'DrawerOrders');
  await deliver(page, ordering);
  // Until the new order takes the front, orders[0] is the one paid before. The poll therefore
  // waits for the new record as well as for its status.
  await expect.poll(() => orders[0]!.orderStatus).toBe('payment-initiated');
  await page.getByRole('tab', { name: 'SHOP' }).click();
  await closeAlert(page, 'Your order waits to be paid.');

  // One that costs nothing besides its coins is placed once, and nobody leaves meanwhile.
  orders[0]!.createdAt = new Date(0).toISOString();
  await openRoute(page, 'CouponOrder', { product_id: 'product-2' });
  await fillCart(page, 'CONFIRM');
  const placing = sandbox.traffic.hold('/placeOrder');
  await press(page, 'YES');
  await expect.poll(() => sandbox.traffic.to('/placeOrder')).toHaveLength(3);
  // Back must have no effect while the order is being placed. Had it closed the cart, the goBack
  // further down would come to another page, and the message of success would not be found.
  await press(page, 'Back');
  await openRoute(page, 'CouponDetails', { productDetails: sandbox.town.rewards[0] });
  await expect(page.getByRole('heading', { name: 'COUPON DETAILS' })).toBeVisible();
  await deliver(page, placing);
  await goBack(page);
  await expect(page.getByText('Order has been placed successfully.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'CONFIRM' })).toBeHidden();
});

test('a cart tells of its own order, not of one that was placed below it', async ({
  page,
  sandbox,
}) => {
  // A locator is looked up afresh at each use, so this one serves for the message being hidden now
  // and visible later.
  const placed = page.getByText('Order has been placed successfully.');
  sandbox.town.buyer.coins.balance = 5000;
  await page.goto('/');
  await openRoute(page, 'CouponOrder', { product_id: 'product-2' });
  await fillCart(page, 'CONFIRM');
  const placing = sandbox.traffic.hold('/placeOrder');
  await press(page, 'YES');
  await expect.poll(() => sandbox.traffic.to('/placeOrder')).toHaveLength(1);

  await openRoute(page, 'CouponOrder', { product_id: 'product-1' });
  await fillCart(page, 'PAY NOW');
  // The upper cart asks but places nothing, so the answer delivered next can only belong to the
  // cart below. The upper one has to keep its PAY NOW and stay silent.
  await press(page, 'NO');
  await deliver(page, placing);
  await expect(page.getByRole('button', { name: 'PAY NOW' })).toBeVisible();
  await expect(placed).toBeHidden();
  // Two steps back, for the cart and for the product's page it was opened from, uncover the first
  // cart with its message.
  await goBack(page);
  await goBack(page);
  await expect(placed).toBeVisible();
});

/** Was ordered ten minutes ago. */
function unpaidProduct(town: Town, ids?: Pick<OrderRecord, '_id' | 'orderId'>) {
  // Without ids, the town's own order is changed in place. With ids, a shallow copy is added at
  // the end of the list, so find still comes upon the first product the next time. The copy takes
  // over the state which that order has by then; the fields assigned below are reset.
  const product = town.orders.find(({ rewardType }) => rewardType === 'product')!;
  const order = ids ? { ...product, ...ids } : product;
  if (ids) town.orders.push(order);
  // The age is ten minutes and 0.3 seconds. Of half an hour, 19:59.7 is left, so the countdown
  // starts below 20 minutes and never shows 00:20:00.
  Object.assign(order, {
    orderStatus: 'order-place',
    updatedAt: new Date(Date.now() - 600_300).toISOString(),
    razorPayOrderId: askForPayment(town, {
      account: 'old-account',
      rupees: 49,
      reference: order._id,
      // Paying this gateway order does nothing to the order's record by itself.
      onPaid: () => undefined,
    }),
  });
  return order;
}

test('an unpaid order can be paid or cancelled for half an hour', async ({ page, sandbox }) => {
  const order = unpaidProduct(sandbox.town);
  await page.goto('/');
  await openRoute(page, 'DrawerOrders', { tabIndex: 1 });
  await page.getByText(order.productDetails!.name!).click();
  await expect(page.getByText('UNPAID').last()).toBeVisible();
  // Anything from 00:19:59 down to 00:10:00 fits, which leaves a slow run almost ten minutes.
  await expect(page.getByText(/^Order expires in 00:1\d:\d\d$/)).toBeVisible();

  await press(page, 'Pay Now');
  await press(page, 'Cancel');
  await closeAlert(page, 'You have cancelled the payment.');
  // Cancelling the payment leads back to the list, so the order is opened again. NO must leave it
  // as it is, with the link still there for the second try.
  await page.getByText(order.productDetails!.name!).click();
  await page.getByRole('link', { name: 'Cancel Order' }).click();
  await press(page, 'NO');
  await page.getByRole('link', { name: 'Cancel Order' }).click();
  await press(page, 'YES');
  await closeAlert(page, 'Orders has been cancelled successfully!');
  await expect(page.getByText('CANCELLED').first()).toBeVisible();
  expect(order.orderStatus).toBe('order-cancelled');
});

test('an order that another device has paid or cancelled is not paid again', async ({
  page,
  sandbox,
}) => {
  const order = unpaidProduct(sandbox.town);
  await page.goto('/');
  const outcomes = {
    'payment-completed': 'Payment Successfully completed.',
    'order-cancelled': 'This order can not be paid any more.',
  } as const;
  for (const [status, text] of Object.entries(outcomes)) {
    order.orderStatus = 'order-place';
    await openRoute(page, 'RewardOrderDetails', { productDetails: order });
    await expect(page.getByRole('button', { name: 'Pay Now' })).toBeVisible();
    // Changed only after the page has drawn its Pay Now, so the page still believes in
    // 'order-place' and has to ask the server before it opens a payment. The cast is needed
    // because Object.entries gives its keys as plain strings.
    order.orderStatus = status as keyof typeof outcomes;
    await press(page, 'Pay Now');
    await closeAlert(page, text);
    expect(order.orderStatus).toBe(status);
  }
  // In both rounds the app must only have read: a single report on the order's path would make
  // this list longer.
  expect(sandbox.traffic.to(`/order/user/${order._id}`)).toEqual([]);
});

/** However often the app reports the payment meanwhile. */
async function payUnnoticed(page: Page, order: OrderRecord) {
  await openRoute(page, 'RewardOrderDetails', { productDetails: order });
  await press(page, 'Pay Now');
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  const reports = `**/order/user/${order._id}`;
  // Unlike traffic.next, this route answers each matching request until it is removed, and does so
  // in the browser. The server never hears of the payment, which is why the order is still
  // 'payment-initiated' below.
  await page.route(reports, (route) =>
    route.fulfill({ status: refusal.status, json: refusal.body }),
  );
  await press(page, 'Pay');
  await expect(page.getByText('Please come back later.')).toBeVisible();
  expect(order.orderStatus).toBe('payment-initiated');
  await press(page, 'Close');
  await expect(page.getByText('Please come back later.')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'ORDERS' })).toBeVisible();
  await expect(page.getByText(order.productDetails!.name!).last()).toBeVisible();
  // From here on a report reaches the server again, so the callers can decide what triggers the
  // next one.
  await page.unroute(reports);
}

test('the next start reports a payment that the app closed upon', async ({ page, sandbox }) => {
  const order = unpaidProduct(sandbox.town);
  await page.goto('/');
  await payUnnoticed(page, order);
  // The reload discards whatever the page held in memory, so the payment has to be remembered in
  // the browser's storage to be reported now. The poll allows for the time which that report
  // takes.
  await page.reload();
  await expect.poll(() => order.orderStatus).toBe('payment-completed');
  expect(order.razorPayTransactionId).toBe(sandbox.town.gatewayOrders.at(-1)!.paymentId);
});

test('a payment is reported until the server takes note, or until it is too late', async ({
  page,
  sandbox,
}) => {
  const order = unpaidProduct(sandbox.town);
  // The clock has to be replaced before the app is loaded, so that the timers it sets are the ones
  // which fastForward moves.
  await page.clock.install();
  await page.goto('/');
  await payUnnoticed(page, order);
  // Leaps over the app's wait before it reports again, without the test waiting a real minute.
  await page.clock.fastForward(61_000);
  await closeAlert(page, `It was for order ${orderNumber(order.orderId)}.`);
  expect(order.orderStatus).toBe('payment-completed');
  // What another device has made of it.
  for (const [number, status] of ['order-cancelled', 'payment-failed'].entries()) {
    // For number 0 this gives the orderId tovi_100770, which the alert names as 100770, without
    // its prefix. Ids of their own keep the two late orders apart from each other and from the
    // paid one.
    const ids = { _id: `order-late-${number}`, orderId: `tovi_10077${number}` };
    const late = unpaidProduct(sandbox.town, ids);
    // No order's page lies below, whose reading the clock would cut.
    await page.goto('/');
    await payUnnoticed(page, late);
    // Set while the app still waits to report again. The report then meets an order that can't
    // become paid any more, and the buyer has to be told so.
    late.orderStatus = status as OrderStatus;
    await page.clock.fastForward(61_000);
    await closeAlert(page, `Your payment for order 10077${number} came too late.`);
  }
});

test('a payment that fails leaves the order to an earlier one that may still be under way', async ({
  page,
  sandbox,
}) => {
  const order = unpaidProduct(sandbox.town);
  const openOrder = async () => {
    await page.goto('/');
    await openRoute(page, 'RewardOrderDetails', { productDetails: order });
    await press(page, 'Pay Now');
  };
  await openOrder();
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  // Has to listen before the second openOrder, whose goto leaves an open payment and makes the
  // browser ask first. Accepting lets the page go, with the outcome of that payment unknown.
  page.once('dialog', (dialog) => void dialog.accept());
  await openOrder();
  // The second attempt is stopped by a warning; pressing Pay Now once more goes ahead in spite of
  // it. When that payment fails, the status must not follow, since the first one could still
  // succeed.
  await closeAlert(page, /^Your payment for order \d+ may still be under way./);
  await press(page, 'Pay Now');
  await press(page, 'Fail');
  await closeAlert(page, 'Your payment was declined by the bank.');
  expect(order.orderStatus).toBe('payment-initiated');
});

test('the shipping of a product is paid though the app ended behind the payment', async ({
  page,
  sandbox,
}) => {
  const order = unpaidProduct(sandbox.town);
  await page.goto('/');
  await openRoute(page, 'RewardOrderDetails', { productDetails: order });
  await press(page, 'Pay Now');
  await payAndLoseApp(page, sandbox);
  // The gateway tells the servers by itself, a moment later.
  Object.assign(order, { gatewayPayment: { id: 'pay-7', at: 0 } });
  await page.clock.install();
  await page.goto('/');
  await closeAlert(page, /^It was for order \d+.$/);
  await expect(page.getByRole('heading', { name: 'ORDER DETAILS' })).toBeVisible();
  // This id was put on the record by the test, so the app has completed the order from what the
  // gateway told the server.
  expect(order.razorPayTransactionId).toBe('pay-7');
});
