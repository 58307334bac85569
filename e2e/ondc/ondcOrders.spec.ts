/*
 * Browser tests for what a seller does with a single ONDC order: cancel it or a part of it, accept
 * it, choose who delivers it and report its progress. Each test starts signed in on the Orders
 * tab, finds an order by its number and opens it. Many of them hold a reply, move on to another
 * order and then deliver it, to prove that a late answer does not act on the order now open.
 * Results are read from the page, from the requests in `traffic` and from the sandbox's own data,
 * which some tests also change directly.
 */
import type { Page } from '@playwright/test';

import { faults, type HeldReply } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

/**
 * Gives the search up to ten seconds to narrow the list.
 */
const AFTER = { timeout: 10_000 };

async function findOrder(page: Page, number: number) {
  // Expects two digits: 45 gives TOVI-ONDC-20045, while 5 would give the different id
  // TOVI-ONDC-2005.
  const id = `TOVI-ONDC-200${number}`;
  await page.getByPlaceholder('Search by Customer Name/Order ID').fill(id);
  // A list with one pattern demands exactly one card that matches it. Waiting for this keeps the
  // "View Order" press that follows from meeting several buttons or the card of an earlier search.
  await expect(page.getByText(/^Order Id: #/)).toHaveText([new RegExp(id)], AFTER);
}

async function viewOrder(page: Page, number: number) {
  await findOrder(page, number);
  await press(page, 'View Order');
  await expect(page.getByText('Total Amount')).toBeVisible();
}

test.beforeEach(async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Orders' }).click();
  await expect(page.getByText(/^Order Id: #/).first()).toBeVisible();
});

test('a seller cancels a part, accepts the rest, brings it and proves that it has arrived', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  // The sandbox's own object, not a copy sent to the page, so the stored picture can be read from
  // it further down.
  const [order] = town.ondcOrders;
  await viewOrder(page, 45);
  await press(page, 'Partial Cancel');
  const product = 'Buttermilk with roasted cumin';
  const box = page.getByRole('checkbox', { name: product });
  const more = page.getByRole('button', { name: `One ${product} more` });
  const less = page.getByRole('button', { name: `One ${product} less` });
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  // Ticking, stepping up and down and ticking anew must all end in one amount, which the request
  // below carries as count 2.
  await box.click();
  await more.click();
  for (let times = 0; times < 6; times++) await less.click();
  await more.click();
  await box.click();
  await box.click();
  for (let times = 0; times < 3; times++) await less.click();
  // The sandbox takes the cancellation but its reply does not arrive. The dialog must close all
  // the same, and the order opened next must show the part as cancelled.
  traffic.next('/partial-cancel-seller', faults.replyLost);
  await press(page, 'Confirm');
  await expect(page.getByText('Partial Cancel')).toBeHidden();
  const [cancellation] = traffic.to('/ondc-seller/partial-cancel-seller');
  expect(cancellation?.body).toMatchObject({
    orderId: 'ondc-45',
    items: [{ id: 'product-asha-4', quantity: { count: 2 }, tags: { reason_code: '002' } }],
  });

  await press(page, 'View Order');
  await expect(page.getByText('Status: Cancelled')).toBeVisible();
  await press(page, 'Accept');
  await page.getByRole('radio', { name: 'Self Delivery' }).click();
  await press(page, 'Proceed');
  await press(page, 'Yes');
  await closeAlert(page, 'PICK UP INITIATED');

  // The menu is found by the start of its name. The step needs an exact name, as Playwright
  // otherwise also accepts names that merely contain it.
  const chooseStep = async (step: string) => {
    await page.getByRole('button', { name: /^Update Status/ }).click();
    await page.getByRole('button', { name: step, exact: true }).click();
  };
  await chooseStep('Order Picked Up');
  await expect(page.getByText('Delivery Confirmation Proof')).toBeVisible();
  await chooseStep('Out For Delivery');
  await expect(page.getByText('Out For Delivery')).toBeVisible();
  await chooseStep('Order Delivered');
  // The upload button stays hidden until a picture is chosen, so delivery cannot be proven with
  // nothing.
  const isProven = page.getByRole('button', { name: 'Upload Image' });
  await expect(page.getByText('Upload Order Delivered Proof')).toBeVisible();
  await expect(isProven).toBeHidden();
  // The wait starts before the press that opens the file chooser and is awaited only afterwards.
  // Started later it could miss the event, and awaited here it would block the press.
  const choosing = page.waitForEvent('filechooser');
  await press(page, 'Select Image');
  await press(page, 'Photo Gallery');
  await (await choosing).setFiles('docs/screens.png');
  await press(page, 'Choose');
  await isProven.click();
  await expect(page.getByText('Upload Order Delivered Proof')).toBeHidden();
  // The closed dialog does not tell what was stored, so the order itself is polled until it holds
  // the address of the upload. Only then does choosing "Order Delivered" a second time complete
  // the order.
  await expect.poll(() => order?.productDeliveryImage).toContain('/files/uploads/');
  await chooseStep('Order Delivered');
  await expect(page.getByText('Status: Completed')).toBeVisible();
});

test('an empty wallet sends no courier; filled up, it is charged once', async ({
  page,
  sandbox,
}) => {
  const { seller, walletMovements } = sandbox.town;
  // A function, so that each call counts the movements of this order at that moment.
  const charges = () => walletMovements.filter(({ orderId }) => orderId === 'ondc-27');
  // Set in the sandbox before the order is opened, so the courier is asked for with nothing to pay
  // him from.
  seller.walletBalance = 0;
  await viewOrder(page, 27);
  await press(page, 'Accept');
  await page.getByRole('radio', { name: 'Tovi Delivery' }).click();
  await press(page, 'Proceed');
  await press(page, 'Proceed');
  await expect(page.getByText('INSUFFICIENT WALLET BALANCE')).toBeVisible();
  expect(charges()).toHaveLength(0);
  await page.getByRole('link', { name: 'TOP UP WALLET' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  seller.walletBalance = 500;
  await press(page, 'Back');

  // The order was accepted before the wallet turned out to be empty, so it now offers "Initiate
  // Pickup" instead of "Accept".
  await viewOrder(page, 27);
  await press(page, 'Initiate Pickup');
  await page.getByRole('radio', { name: 'Tovi Delivery' }).click();
  await press(page, 'Proceed');
  // The pickup is booked but its reply is lost. The seller must still hear of success, and a
  // second charge would show in the two checks below: one movement, and 500 - 45 = 455 left.
  sandbox.traffic.next('/pickup-ondc-order', faults.replyLost);
  await press(page, 'Proceed');
  await closeAlert(page, 'PICK UP INITIATED');
  expect(charges()).toHaveLength(1);
  expect(seller.walletBalance).toBe(455);
});

test('the network brings orders of its newer version only, and those of Ola with Ola', async ({
  page,
  sandbox,
}) => {
  await viewOrder(page, 26);
  await press(page, 'Accept');
  await page.getByRole('radio', { name: 'On Network Delivery' }).click();
  await press(page, 'Proceed');
  await closeAlert(page, 'Logistics partners of the network do not take this order.');
  // The order was accepted, which is the one update, but nothing was sent on to the network for
  // it.
  expect(sandbox.traffic.to('/ondc-seller/ondc-seller')).toHaveLength(0);
  expect(sandbox.traffic.to('/dashboard/ondc-seller/update-order')).toHaveLength(1);

  await viewOrder(page, 25);
  await press(page, 'Initiate Pickup');
  // This order leaves no choice of self delivery, so Proceed is pressed without picking an option.
  await expect(page.getByRole('radio', { name: 'Self Delivery' })).toBeHidden();
  await press(page, 'Proceed');
  // A reply in plain text carries no message to show, so the general "Please try again" is
  // expected. The same steps are then repeated from the start and must succeed.
  sandbox.traffic.next('/init-logistics-partner', { status: 502, body: 'Bad gateway' });
  await press(page, 'Yes');
  await closeAlert(page, 'Please try again');
  await viewOrder(page, 25);
  await press(page, 'Initiate Pickup');
  await press(page, 'Proceed');
  await press(page, 'Yes');
  await closeAlert(page, 'Ola Logistics will pick up your order.');
  await page.getByRole('link', { name: 'Courier Info' }).click();
  await expect(page.getByText('Name: Kiran Dhole')).toBeVisible();
});

test('what went wrong is told, and never shows another order', async ({ page, sandbox }) => {
  // Waits for the first request for an order's details, so it can be set before the search.
  sandbox.traffic.next('/get-single-order-detail', { status: 500, body: { message: 'Not now.' } });
  await findOrder(page, 44);
  await press(page, 'View Order');
  await closeAlert(page, 'Not now.');

  // The details of order 44 are held, its dialog is closed and order 43 is opened. When the late
  // reply comes in, the Cancel that follows must still concern 43, as the request body below
  // proves.
  const late = sandbox.traffic.hold('/get-single-order-detail');
  await press(page, 'View Order');
  await press(page, 'Close');
  await viewOrder(page, 43);
  await deliver(page, late);
  await press(page, 'Cancel');
  // Back answers neither yes nor no, also while the question still fades in.
  await page.keyboard.press('Escape');
  await press(page, 'NO');
  await press(page, 'Cancel');
  await press(page, 'YES');
  await closeAlert(page, 'Order has been cancelled successfully.');
  await expect(page.getByText('Status: Cancelled')).toBeVisible();
  // The whole list is compared, so neither Escape nor NO may have sent a request, and YES sent
  // exactly one.
  expect(sandbox.traffic.to('/cancel-order').map(({ body }) => body)).toEqual([
    { orderId: 'ondc-43', deliveryPanelCancellation: true, cancelledBy: 'seller' },
  ]);

  await viewOrder(page, 45);
  const failure = { status: 500, body: { message: 'No list now.' } };
  // Two replies are out at the same time. The failed list is let go first, so its alert appears
  // while the answer to Proceed is still held; that answer must then open no dialog behind the
  // alert.
  const list = sandbox.traffic.hold('/get-ondc-orders-list', failure);
  await press(page, 'Accept');
  const packed = sandbox.traffic.hold('/update-order');
  await press(page, 'Proceed');
  list.release();
  // The alert closes the question whose answer comes late.
  await expect(page.getByText('No list now.')).toBeVisible();
  await deliver(page, packed);
  await closeAlert(page, 'No list now.');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('an order that is accepted late leads to no hand-over of another one', async ({
  page,
  sandbox,
}) => {
  const { traffic } = sandbox;
  const list = traffic.hold('/get-ondc-orders-list', {
    status: 500,
    body: { message: 'Not now.' },
  });
  await page.getByPlaceholder('Search by Customer Name/Order ID').fill('TOVI');
  // Waits until the search for "TOVI" has really been sent, so that the held failure belongs to
  // it. The cards on the page are still those from before, and the first of them is opened.
  await expect
    .poll(() => traffic.to('/get-ondc-orders-list').at(-1)?.body)
    .toMatchObject({
      search: 'TOVI',
    });
  await page.getByRole('button', { name: 'View Order' }).first().click();
  // The acceptance stays unanswered while the failed list closes this order and the seller opens
  // number 44. Its late answer must not bring up the delivery options there.
  const accepting = traffic.hold('/update-order');
  await press(page, 'Accept');
  await deliver(page, list);
  await closeAlert(page, 'Not now.');
  await viewOrder(page, 44);
  await deliver(page, accepting);
  await expect(page.getByText('Select Delivery Option')).toBeHidden();
  await expect(page.getByText('Total Amount')).toBeVisible();
});

test('who leaves the orders packs no other one with a late answer, and hears of the courier', async ({
  page,
  sandbox,
}) => {
  const { traffic } = sandbox;
  // Leaves the orders by way of the dashboard, comes back, opens order 45 and only then lets the
  // held answer in, so the answer meets another order than the one it was asked for.
  const leave = async (answer: HeldReply) => {
    await openRoute(page, 'HomeTab', { screen: 'SellerDashBoard' });
    await page.getByRole('tab', { name: 'Orders' }).click();
    await viewOrder(page, 45);
    await deliver(page, answer);
  };
  await viewOrder(page, 25);
  await press(page, 'Initiate Pickup');
  const search = traffic.hold('/search-logistics-partner');
  await press(page, 'Proceed');
  await leave(search);
  // Order 45 can still be accepted, and no update was sent for any order: the late search result
  // was dropped.
  await expect(page.getByRole('button', { name: 'Accept' })).toBeEnabled();
  expect(traffic.to('/update-order')).toEqual([]);

  // Order 45 is still open from the step before and would cover the list.
  await press(page, 'Close');
  await viewOrder(page, 25);
  await press(page, 'Initiate Pickup');
  await press(page, 'Proceed');
  // Unlike the search, a booking has an effect the seller must know of, so its answer is told even
  // with another order open.
  const booking = traffic.hold('/init-logistics-partner');
  await press(page, 'Yes');
  await leave(booking);
  await closeAlert(page, 'Ola Logistics will pick up your order.');
});

test('a late answer concerns only its own order, and a failed change can be made again', async ({
  page,
  context,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  const refusal = (message: string) => ({ status: 500, body: { message } });
  await findOrder(page, 45);
  const list = traffic.hold('/get-ondc-orders-list', refusal('No list now.'));
  await page.getByPlaceholder('Search by Customer Name/Order ID').fill('');
  // The held failure has to belong to the emptied search. The list still shows order 45 alone
  // until then, which keeps "View Order" a single button.
  await expect
    .poll(() => traffic.to('/get-ondc-orders-list').at(-1)?.body)
    .toMatchObject({ search: '' });
  await press(page, 'View Order');
  const accepting = traffic.hold('/update-order', refusal('Not this one.'));
  await press(page, 'Accept');
  await deliver(page, list);
  // While the list is read again, another refusal is no reason to hide it.
  const again = traffic.hold('/get-ondc-orders-list');
  await closeAlert(page, 'No list now.');
  await deliver(page, accepting);
  await expect(page.getByText('Not this one.')).toBeVisible();
  await deliver(page, again);
  await closeAlert(page, 'Not this one.');

  await viewOrder(page, 45);
  await press(page, 'Partial Cancel');
  const box = page.getByRole('checkbox', { name: 'Buttermilk with roasted cumin' });
  await box.click();
  traffic.next('/partial-cancel-seller', refusal('Please wait.'));
  await press(page, 'Confirm');
  await closeAlert(page, 'Please wait.');
  // A refused cancellation keeps the dialog and the choice in it, ready to be confirmed again.
  await expect(box).toBeChecked();
  // Without an exact name this would also match "Partial Cancel".
  await page.getByRole('button', { name: 'Cancel', exact: true }).click();
  await press(page, 'Close');

  const order = town.ondcOrders.find(({ _id }) => _id === 'ondc-45')!;
  // Changes the sandbox's order in place, to one that the seller delivers himself and has picked
  // up. The page does not learn of it by itself.
  Object.assign(order, {
    orderStatus: 'In-progress',
    ondcOrderStatus: 'In-progress',
    orderDeliveryMode: 'SelfDelivery',
    fulfillments: [{ state: { descriptor: { code: 'Order-picked-up' } } }],
  });
  // Looking for another order first changes the search, so order 45 is fetched anew with its
  // changed state.
  await findOrder(page, 44);
  await findOrder(page, 45);
  await page.getByRole('button', { name: /^Update Status/ }).click();
  // The connection is cut after the menu is open, so just the change of step fails. The order must
  // then show the step it really has, "Order Picked Up".
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Out For Delivery', exact: true }).click();
  await press(page, 'Got it!');
  await expect(page.getByText('Order Picked Up')).toBeVisible();
});
