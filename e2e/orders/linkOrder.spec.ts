/*
 * Browser tests of an order that a shop has sent as a link: the buyer opens it, chooses an
 * address, and pays, confirms or cancels. They work on one stored order, tovi_100025, which is
 * altered in place before the page reads it and compared again after the page has acted. Replies
 * of the sandbox are replaced one at a time to see that a failed estimate, a failed read or a
 * fault on the last request leaves the buyer with a way on. The sums checked on the screen are the
 * same ones that end up in the order's shipping details.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import type { StoredOrder } from '../../sandbox/town/orders';
import { faults } from '../../sandbox/traffic';
import { closeAlert, expect, goBack, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

/** An order that the shop has just sent: its buyer has yet to say where it goes. */
async function openLink(page: Page, sandbox: Sandbox, details: Partial<StoredOrder> = {}) {
  const { buyer, orders } = sandbox.town;
  const order = orders.find(({ orderId }) => orderId === 'tovi_100025')!;
  // The details come last, so a test can override anything set here. The stored object itself is
  // changed and returned, which lets a test see what the sandbox has made of it later.
  Object.assign(order, { addressAddedBy: buyer._id, userAddress: undefined, ...details });
  await signInBefore(page, sandbox, buyer);
  await page.goto(order.orderLink!);
  return order;
}

async function chooseAddress(page: Page, line: string) {
  // PROCEED has to be pressed twice before the addresses are offered, also when the buyer comes
  // back through Change.
  await press(page, 'PROCEED');
  await press(page, 'PROCEED');
  await page.getByRole('button', { name: line }).click();
}

const inOrders = (page: Page) => page.getByRole('heading', { name: 'ORDERS' });

test('an order that the shop collects for is placed once, to a near address', async ({
  page,
  sandbox,
}) => {
  const order = await openLink(page, sandbox, { orderPaymentMode: 'SelfPayment' });
  await chooseAddress(page, 'Second floor, Clock Tower Chambers');
  // The sum stands in more than one place, and a locator that matches several elements would fail
  // without first().
  await expect(page.getByText('₹ 0.00').first()).toBeVisible();
  await expect(page.getByText('Estimating Delivery Price...')).toBeHidden();

  // The fault falls on the request that places the order, yet the buyer must be told of success
  // and the order must be stored as paid.
  sandbox.traffic.next('/order/update-offline-order', faults.replyLost);
  await press(page, 'CONFIRM');
  await closeAlert(page, 'ORDER PLACED SUCCESSFULLY');
  await expect(inOrders(page)).toBeVisible();
  // The delivery costs 30 although the buyer was shown 0.00, as the shop bears it in this mode.
  expect(order).toMatchObject({
    orderStatus: 'payment-completed',
    userAddress: { addressType: 'WORK' },
    shippingAmount: 30,
  });
  // Nothing lies below on which it could be placed again.
  await goBack(page);
  await expect(page.getByText('PAYMENT')).toBeHidden();
});

test('the arrow of the payment closes the order, and nothing that lies below', async ({
  page,
  sandbox,
}) => {
  const order = sandbox.town.orders.find(({ orderId }) => orderId === 'tovi_100025')!;
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'DrawerContactUs');
  const message = page.getByRole('textbox').last();
  await message.fill('Half a word');
  // The list is built before the loop changes the order, so the first round keeps the stored value
  // and the second names the buyer. Only in the second is an address asked for; the first goes on
  // with YES.
  for (const addressAddedBy of [order.addressAddedBy, sandbox.town.buyer._id]) {
    order.addressAddedBy = addressAddedBy;
    await openRoute(page, 'DeepLinkOrderDetail', { id: 'tovi_100025', isBack: true });
    if (addressAddedBy === sandbox.town.buyer._id) {
      await chooseAddress(page, 'Second floor, Clock Tower Chambers');
    } else {
      await press(page, 'PROCEED');
      await press(page, 'YES');
    }
    await expect(page.getByRole('heading', { name: 'PAYMENT' })).toBeVisible();
    await press(page, 'Back');
    // A click succeeds only if nothing covers the field, and the kept text shows that the screen
    // below was neither closed nor loaded anew.
    await message.click();
    await expect(message).toHaveValue('Half a word');
  }
});

test('the way to a far address is priced before it is paid', async ({ page, sandbox }) => {
  const [home] = sandbox.town.addressBooks[sandbox.town.buyer._id]!;
  // Moves the first address of the buyer's book before the page reads it. The way there then costs
  // 100, against 30 to the near one.
  home!.region = { latitude: 28.3932, longitude: 76.8643 };
  const order = await openLink(page, sandbox);
  await chooseAddress(page, 'Second floor, Clock Tower Chambers');
  await page.getByRole('link', { name: 'Change' }).click();

  sandbox.traffic.next('/order/delivery-estimation', faults.errorPage);
  await chooseAddress(page, 'Flat 4, Neem House');
  await closeAlert(page, 'Please try again');
  // With no estimate at hand this press only fetches the price. The payment starts with the next
  // press, which the empty list of requests below confirms.
  await press(page, 'PAY NOW');
  await expect(page.getByText('₹ 40.00')).toBeVisible();
  expect(sandbox.traffic.to('/order/update-razorpayid-v2')).toEqual([]);

  await press(page, 'PAY NOW');
  await expect(page.getByText('Rs. 100.00')).toBeVisible();
  await press(page, 'CONFIRM');
  await press(page, 'PROCEED');
  await press(page, 'Pay');
  await closeAlert(page, 'Payment Successfully completed.');
  await expect(inOrders(page)).toBeVisible();
  // Of the 100 the buyer pays 40, which leaves 60 to the shop.
  expect(order).toMatchObject({
    orderStatus: 'payment-completed',
    shippingDetails: { totalShippingCharges: 100, paidThroughRazorpay: 40 },
  });
});

test('a courier who takes a little more than the shop pays gets a rupee of the buyer', async ({
  page,
  sandbox,
}) => {
  // With 60 borne by the shop, 60.50 would leave half a rupee. The buyer is asked for a whole one
  // instead, and the wallet gives 59.50, so the parts still add up to the price.
  const body = { success: true, data: { toviDelivery: true, price: 60.5 } };
  sandbox.traffic.next('/order/delivery-estimation', { body });
  const order = await openLink(page, sandbox, { orderPaymentMode: 'SelfPayment' });
  await chooseAddress(page, 'Second floor, Clock Tower Chambers');
  await expect(page.getByText('₹ 1.00').first()).toBeVisible();
  await press(page, 'PAY NOW');
  for (const amount of ['Rs. 60.50', 'Rs. 59.50', 'Rs. 1.00']) {
    await expect(page.getByText(amount)).toBeVisible();
  }
  await press(page, 'CONFIRM');
  await press(page, 'PROCEED');
  await press(page, 'Pay');
  await closeAlert(page, 'Payment Successfully completed.');
  expect(order).toMatchObject({
    shippingDetails: { totalShippingCharges: 60.5, deductedFromWallet: 59.5 },
  });
});

test('an order that can’t be read is asked for again, expires and is cancelled', async ({
  page,
  sandbox,
}) => {
  const order = await openLink(page, sandbox);
  // Just under three hours are left; the pattern lets up to ten minutes pass, so a slow start
  // doesn't fail it.
  await expect(page.getByText(/^Order expires in 02:5\d:\d\d$/)).toBeVisible();
  await press(page, 'PROCEED');
  // Going back reads the order again, and that read is the one that fails.
  sandbox.traffic.next('/order/fetch-offline-order', { status: 500, body: { message: 'Later.' } });
  await goBack(page);
  await closeAlert(page, 'Later.');
  await press(page, 'TRY AGAIN');

  sandbox.traffic.next('/order/cancel-order', faults.replyLost);
  await press(page, 'CANCEL ORDER');
  await closeAlert(page, 'Order Has Been Cancelled Successfully.');
  await expect(page.getByRole('button', { name: 'tovi_100025' })).toContainText('CANCELLED');
  await page.goto(order.orderLink!);
  await expect(page.getByText('ORDER CANCELLED', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'PROCEED' })).toBeHidden();

  // The expiry counts in minutes, so an order made 55 seconds ago with a limit of 1 has about five
  // seconds left. It runs out around the time the page is loaded, and the check below waits for
  // that.
  const createdAt = new Date(Date.now() - 55_000).toISOString();
  Object.assign(order, { orderStatus: 'order-place', orderExpiresTime: 1, createdAt });
  await page.reload();
  await expect(page.getByRole('heading', { name: 'ORDER EXPIRED' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'PROCEED' })).toBeDisabled();

  // An order that is gone.
  await page.goto('/oo?id=tovi_7');
  await closeAlert(page, 'Order not found.');
  await expect(page.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
});
