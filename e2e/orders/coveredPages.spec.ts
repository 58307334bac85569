/*
 * Browser tests for pages that lie below another one while something happens to them. A notice or
 * a direct jump covers a checkout, a payment or a half-filled order, and a held reply is often
 * delivered while it is covered. The page below must keep its own data, act for its own order and
 * tell its outcome once the user is back or has gone on by a tab. The tests use the order objects
 * of the sandbox directly, both to prepare a state and to check the final one.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import type { Account } from '../../sandbox/town';
import { openCheckout, openPayment } from '../helpers/checkout';
import { closeAlert, deliver, expect, goBack, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

const PAY = '/order/update-razorpayid-v2';

/** A notice opens somebody's profile above whatever page is open. */
async function openNotice(page: Page, sandbox: Sandbox, to: Account) {
  // The notice needs a device to go to, so the app's token must have arrived first.
  await expect.poll(() => sandbox.traffic.to('/user/updateDeviceToken').length).toBeGreaterThan(0);
  sandbox.push(to, {
    data: { type: 'user', id: 'dev' },
    notification: { title: 'New follower', body: 'Dev Kesaria follows you' },
  });
  await page.getByRole('alert').getByRole('button', { name: 'New follower' }).click();
  // Waits for the profile itself, so callers can rely on the page below being covered when they go
  // on.
  await expect(page.getByText('@dev', { exact: true })).toBeVisible();
}

const payments = (page: Page) => page.getByRole('heading', { name: 'PAYMENTS' });

test('an order that is ordered and paid above the payment of another leaves that one alone', async ({
  page,
  sandbox,
}) => {
  const { buyer, orders } = sandbox.town;
  const first = orders.find(({ orderId }) => orderId === 'tovi_100025')!;
  // A copy with its own ids. The amount of 55 differs from the first order, so the requests at the
  // end show which order was paid with which sum.
  const second = { ...first, _id: 'order-second', orderId: 'tovi_100099', orderAmount: 55 };
  orders.push(second);
  const pay = async () => {
    await openPayment(page);
    await expect(payments(page)).toBeVisible();
  };
  await signInBefore(page, sandbox, buyer);
  await page.goto('/oo?id=tovi_100025');
  await pay();
  // Builds the stack: payment of the first order, a profile, the second order and its payment. Two
  // payment pages are then open at once, and only the upper one may be paid.
  await openNotice(page, sandbox, buyer);
  await openRoute(page, 'DeepLinkOrderDetail', { id: 'tovi_100099', isBack: true });
  await pay();
  await press(page, 'PROCEED');
  await press(page, 'Pay');
  await closeAlert(page, 'Payment Successfully completed.');
  expect([first, second].map(({ orderStatus }) => orderStatus)).toEqual([
    'order-place',
    'payment-completed',
  ]);

  // Two steps back uncover the first payment, which must still be ready to pay with its own
  // amount.
  await goBack(page);
  await goBack(page);
  await press(page, 'PROCEED');
  await press(page, 'Pay');
  await closeAlert(page, 'Payment Successfully completed.');
  expect(first.orderStatus).toBe('payment-completed');
  // Checks number and order of the payments as well: the second order first, then the first, each
  // with its own id and sum.
  expect(sandbox.traffic.to(PAY)).toMatchObject([
    { body: { _id: second._id, payableAmount: 55 } },
    { body: { _id: first._id, payableAmount: first.orderAmount } },
  ]);
});

test('what became of an order is told when its page is back in view', async ({ page, sandbox }) => {
  const { buyer } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  // The reply is held before the order is placed and delivered only when a profile covers the
  // checkout, so the success arrives at a page that nobody sees.
  const placeBelowAnother = async () => {
    await openCheckout(page);
    await page.getByText('Cash on Delivery').click();
    const placing = sandbox.traffic.hold('/order/create-order-offline-v2');
    await press(page, 'Place Order');
    await openNotice(page, sandbox, buyer);
    await deliver(page, placing);
  };
  await placeBelowAnother();
  await goBack(page);
  await closeAlert(page, 'Order Placed Successfully!');
  await expect(page.getByRole('tab', { name: 'MY ORDERS', selected: true })).toBeVisible();
  // Coming back tells the outcome but must not place the order again.
  expect(sandbox.traffic.to('/order/create-order-offline-v2')).toHaveLength(1);

  // A tab closes the page for good, or leaves it where nobody may come back to it.
  for (const tab of ['SHOP', 'PROFILE']) {
    await placeBelowAnother();
    await page.getByRole('tab', { name: tab }).click();
    await closeAlert(page, 'Order Placed Successfully!');
  }
  // The success was already told on the PROFILE tab. Returning to SHOP must not bring the same
  // alert a second time.
  await page.getByRole('tab', { name: 'SHOP' }).click();
  await expect(page.getByRole('tab', { name: 'SHOP', selected: true })).toBeVisible();
  await expect(page.getByText('Order Placed Successfully!')).toHaveCount(0);
});

test('a prepaid order goes on to its payment when its page is back in view', async ({
  page,
  sandbox,
}) => {
  const { buyer } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await openCheckout(page);
  // Held until the notice covers the page. The payment must open on the way back, not on top of
  // the profile.
  const placing = sandbox.traffic.hold('/order/create-order-offline-v2');
  await press(page, 'Proceed to pay');
  await openNotice(page, sandbox, buyer);
  await deliver(page, placing);
  await goBack(page);
  await expect(payments(page)).toBeVisible();
});

test('an order by link is told below a notice, and its failed cancellation', async ({
  page,
  sandbox,
}) => {
  const { buyer, seller, orders } = sandbox.town;
  const order = orders.find(({ orderId }) => orderId === 'tovi_100025')!;
  // One order serves both halves. The seller's cancellation is refused, so the order remains open
  // and the buyer can place it by the link afterwards.
  order.orderPaymentMode = 'SelfPayment';
  await signInBefore(page, sandbox, seller);
  await page.goto('/');
  await openRoute(page, 'OrderPayment', { id: order._id });
  await press(page, 'CANCEL');
  const refusal = { status: 500, body: { message: 'Not now.' } };
  const cancelling = sandbox.traffic.hold('/order/cancel-order', refusal);
  await press(page, 'YES');
  await openNotice(page, sandbox, seller);
  await deliver(page, cancelling);
  await goBack(page);
  await closeAlert(page, 'Not now.');

  // The second sign-in replaces the seller by the buyer and takes effect with the page load that
  // follows.
  await signInBefore(page, sandbox, buyer);
  await page.goto('/oo?id=tovi_100025');
  await press(page, 'PROCEED');
  const placing = sandbox.traffic.hold('/order/update-offline-order');
  await press(page, 'YES');
  await openNotice(page, sandbox, buyer);
  await deliver(page, placing);
  await goBack(page);
  await closeAlert(page, 'Order has been successfully placed.');
  expect(order.orderStatus).toBe('payment-completed');
});

test('an order by link changes nothing of the one that a seller makes below it', async ({
  page,
  sandbox,
}) => {
  const { seller, orders } = sandbox.town;
  // A weight that the seller does not choose. He picks "3.01 to 6 kgs", so the request must say 6;
  // a 12 would have leaked in from the order by link.
  orders.find(({ orderId }) => orderId === 'tovi_100025')!.totalWeight = 12;
  await signInBefore(page, sandbox, seller);
  await page.goto('/');
  await openRoute(page, 'DrawerCreateOrder');
  await page.getByLabel('Buyer Name').fill('Mee');
  // This address is the one of type WORK, which the request at the end must still carry.
  await page.getByRole('button', { name: 'Clock Tower Chambers' }).click();
  await page.getByLabel('Enter Product Name').fill('Saffron laddoo');
  await page.getByLabel('Price').fill('500');
  await page.getByText('3.01 to 6 kgs').click();
  await openRoute(page, 'DeepLinkOrderDetail', { id: 'tovi_100025', isBack: true });
  // The other order has to be loaded before going back, otherwise it would have had no chance to
  // disturb the form.
  await expect(page.getByText('Order Id : 100025')).toBeVisible();
  await goBack(page);
  await press(page, 'PROCEED');
  await press(page, 'CONFIRM ORDER');
  await expect(page.getByText('Order Placed Successfully.')).toBeVisible();
  expect(sandbox.traffic.to('/order/create-order-offline-v2')).toMatchObject([
    { body: { totalWeight: 6, userAddress: { addressType: 'WORK' } } },
  ]);
});

test('a half-filled order waits below other pages, and is left by none of them', async ({
  page,
  sandbox,
}) => {
  const { seller } = sandbox.town;
  await signInBefore(page, sandbox, seller);
  await page.goto('/');
  await openRoute(page, 'DrawerCreateOrder');
  await page.getByLabel('Buyer Name').fill('Ila');
  await openRoute(page, 'OrderPayment', { id: sandbox.town.orders[0]!._id });
  await expect(page.getByText('Order Id :').first()).toBeVisible();
  await press(page, 'Back');
  // The click needs the field to be uncovered, so the value is checked on the page the seller
  // really sees.
  await page.getByLabel('Buyer Name').click();
  await expect(page.getByLabel('Buyer Name')).toHaveValue('Ila');

  // Nor is it left while it is sent.
  await page.getByText('Buyer will enter the delivery address').click();
  await page.getByLabel('Phone No.').fill('5000000077');
  await page.getByLabel('Enter Product Name').fill('Saffron laddoo');
  await page.getByLabel('Price').fill('500');
  const sending = sandbox.traffic.hold('/order/create-order-offline-v2');
  await press(page, 'PROCEED');
  // Back is pressed only once the request is on its way. The page must then stay until the reply
  // is in and tell of the created order.
  await expect.poll(() => sandbox.traffic.to('/order/create-order-offline-v2')).toHaveLength(1);
  await press(page, 'Back');
  await deliver(page, sending);
  await expect(page.getByText('Order created successfully')).toBeVisible();
});

test('a payment below another page is told on Back, or wherever a tab has led', async ({
  page,
  sandbox,
}) => {
  const { buyer, orders } = sandbox.town;
  const order = orders.find(({ orderId }) => orderId === 'tovi_100025')!;
  await signInBefore(page, sandbox, buyer);
  const payBelowAnother = async () => {
    // The first run leaves the order paid, so the second run has to make it payable again.
    order.orderStatus = 'order-place';
    await page.goto('/oo?id=tovi_100025');
    await openPayment(page);
    await press(page, 'PROCEED');
    await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
    // The list of orders is opened while the Pay button is already up, so the payment completes
    // with its own page covered.
    await openRoute(page, 'DrawerOrders');
    await press(page, 'Pay');
    // Asks the sandbox and not the page, because the outcome is not to be told before the user
    // moves on.
    await expect.poll(() => order.orderStatus).toBe('payment-completed');
  };
  await payBelowAnother();
  await goBack(page);
  await closeAlert(page, 'Payment Successfully completed.');

  // Whom a tab has led elsewhere, that leads to what he has paid.
  await payBelowAnother();
  await page.getByRole('tab', { name: 'SHOP' }).click();
  // With the payment page out of sight the alert names the order, and closing it leads to that
  // order's page.
  await closeAlert(page, 'It was for order 100025.');
  await expect(page.getByText('Order Id : 100025')).toBeVisible();
});

test('another shop has a catalogue of its own above a filled cart', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/stores?id=account-asha');
  await press(page, 'View Products');
  await press(page, 'Add Saffron laddoo');
  // Opened directly above the first shop, whose cart already holds one product. The second shop
  // must list its own goods.
  await openRoute(page, 'SellerDetails', { vendorId: 'account-gopal' });
  await expect(page.getByText('Gopal Book Depot').first()).toBeVisible();
  await press(page, 'View Products');
  await expect(page.getByText('Geometry box')).toBeVisible();
  // One step leaves the products of the second shop, the other the shop itself. The first shop
  // must still have its one product in the cart.
  await goBack(page);
  await goBack(page);
  await expect(page.getByText('Go to Cart (1)')).toBeVisible();
});
