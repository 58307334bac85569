/*
 * Drives the order list and the order pages in a browser against a sandbox whose data the tests
 * read and change directly. openOrders signs an account in and opens the list by its route, with
 * parameters that choose the shop's or the buyer's side. Replies are held back or made to fail
 * before the tap that asks for them. The sandbox's record of requests then shows how often
 * something was really sent.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import type { Account } from '../../sandbox/town';
import { faults } from '../../sandbox/traffic';
import { deliver, expect, press, scrollTo, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

const SHOP = { fromScreen: 'SellerZone', customerOrders: false, tabIndex: 0 };

/**
 * The sign-in is prepared before the first page load, and the route is opened in the running app,
 * so the three steps keep this order.
 */
async function openOrders(page: Page, sandbox: Sandbox, account: Account, params: object) {
  await signInBefore(page, sandbox, account);
  await page.goto('/');
  await openRoute(page, 'DrawerOrders', params);
}

const order = (page: Page, id: string) => page.getByRole('button', { name: id });

test('a shop finds an order, has it picked up, and its buyer follows the courier', async ({
  page,
  browser,
  sandbox,
}) => {
  const { buyer, orders, seller } = sandbox.town;
  await openOrders(page, sandbox, seller, SHOP);
  await order(page, 'tovi_100016').scrollIntoViewIfNeeded();
  await scrollTo(page, order(page, 'tovi_100008'));

  await order(page, 'tovi_100024').click();
  await press(page, 'PICK UP NOW');
  await expect(page.getByText('You cannot undo this operation')).toBeVisible();
  await press(page, 'YES');
  await expect(page.getByText('You have successfully updated order status.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: 'SHOP ORDERS' })).toBeVisible();

  // An hour later.
  orders.find(({ orderId }) => orderId === 'tovi_100024')!.pickUpAskedAt! -= 3_600_000;
  // The buyer gets a browser context of his own, so that he doesn't share the shop's sign-in. The
  // relative address in openOrders needs the base URL given here.
  const phone = await (await browser.newContext({ baseURL: sandbox.origins[0] })).newPage();
  await openOrders(phone, sandbox, buyer, { fromScreen: 'CustomerView', customerOrders: true });
  await order(phone, 'tovi_100024').click();
  await expect(phone.getByText('Kiran Dhole has delivered your order successfully')).toBeVisible();
  await expect(phone.getByLabel('Step 4 of 4: Order Completed')).toBeVisible();
  await press(phone, 'SUBMIT REVIEW');
  await expect(phone.getByRole('radio', { name: '4 stars' })).toBeVisible();
  await phone.context().close();
});

test('Back leads to an order’s place in the list, or to the beginning from further down', async ({
  page,
  sandbox,
}) => {
  await openOrders(page, sandbox, sandbox.town.seller, SHOP);
  const visit = async (id: string) => {
    await order(page, id).click();
    await expect(page.getByRole('heading', { name: 'PAYMENT' })).toBeVisible();
    // Counted before Back, so that the check below sees just the reading which Back causes: after
    // 2 readings there must be exactly 3. The reply is held from before the tap, or it could
    // arrive before deliver waits for it.
    const reads = sandbox.traffic.to('/order/get-orders').length;
    const reading = sandbox.traffic.hold('/order/get-orders');
    await press(page, 'Back');
    await deliver(page, reading);
    expect(sandbox.traffic.to('/order/get-orders')).toHaveLength(reads + 1);
  };
  await visit('tovi_100016');
  await expect(order(page, 'tovi_100025')).not.toBeInViewport();
  await expect(order(page, 'tovi_100016')).toBeInViewport();

  await scrollTo(page, order(page, 'tovi_100008'));
  await visit('tovi_100008');
  // The row that had to be out of view after tovi_100016 must now be in view: from this far down,
  // Back starts the list anew.
  await expect(order(page, 'tovi_100025')).toBeInViewport();
});

test('an order is cancelled once, and one that can’t be read can be tried again', async ({
  page,
  sandbox,
}) => {
  const { buyer, orders } = sandbox.town;
  await openOrders(page, sandbox, buyer, { fromScreen: 'CustomerView', customerOrders: true });
  // The failure is used up by the first opening, so the second tap on the same order gets a real
  // answer.
  sandbox.traffic.next('/order/order-22', faults.errorPage);
  await order(page, 'tovi_100022').click();
  await press(page, 'OK');
  await order(page, 'tovi_100022').click();

  // The time runs on during the test, so the last digits stay open: 00:47:05 fits, 00:39:59
  // doesn't.
  await expect(page.getByText(/^Order expires in 00:4\d:\d\d$/)).toBeVisible();
  await page.getByText('Cancel Order').click();
  await press(page, 'NO');
  await page.getByText('Cancel Order').click();
  await press(page, 'YES');
  await expect(page.getByText('Order Successfully cancelled.')).toBeVisible();
  await press(page, 'OK');
  await expect(order(page, 'tovi_100022')).toContainText('CANCELLED');
  expect(orders.find(({ _id }) => _id === 'order-22')?.orderStatus).toBe('order-cancelled');
  // One request in total also proves that NO sent nothing.
  expect(sandbox.traffic.to('/order/cancel-order')).toHaveLength(1);
});

test('what became of an order is not told on the page of another one', async ({
  page,
  sandbox,
}) => {
  const customer = { fromScreen: 'CustomerView', customerOrders: true, tabIndex: 1 };
  await openOrders(page, sandbox, sandbox.town.buyer, customer);
  await order(page, 'tovi_100006').click();
  // Held until the page of the other order is open, so that the outcome of the cancellation
  // arrives on the wrong page.
  const answer = sandbox.traffic.hold('/order/cancel-order');
  await press(page, 'Cancel Order');
  await press(page, 'Back');
  await order(page, 'tovi_100005').click();
  await deliver(page, answer);
  // Waiting for the payment details gives a stray message time to show. A count of zero passes at
  // once, and would prove nothing on a page not yet drawn.
  await press(page, 'PAYMENT INFO');
  await expect(page.getByText('Delivery charges')).toBeVisible();
  await expect(page.getByText('Order cancelled successfully!')).toHaveCount(0);
});

test('the menu changes the list of a shop, and a failed list can be asked for again', async ({
  page,
  sandbox,
}) => {
  await openOrders(page, sandbox, sandbox.town.seller, { ...SHOP, tabIndex: 1 });
  await expect(order(page, 'tovi_100006')).toContainText('ORDER RECEIVED');
  // Set after the first list has loaded, so that the failure meets the reading which the menu
  // causes.
  sandbox.traffic.next('/order/get-orders', { status: 500, body: { message: 'Try later.' } });
  await press(page, 'Menu');
  await press(page, 'TOVI ORDERS');
  await expect(page.getByRole('heading', { name: 'SHOP ORDERS' })).toBeVisible();
  await expect(page.getByText('Try later.')).toBeVisible();
  await press(page, 'OK');
  await press(page, 'TRY AGAIN');
  await expect(order(page, 'tovi_100025')).toContainText('PENDING');
});
