/*
 * Asks for deliveries from a shop that the buyer lists by its number, and pays for them with
 * money, with coins or not at all. listShop leads to the request page, where the estimate is read
 * without a further tap, so a prepared estimate or failure must be queued before it is called.
 * askAsha combines that with the sign-in and the first tap on the request. The outcome is read
 * from the sandbox's orders and coin balance, with the newest order at index 0.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { faults } from '../../sandbox/traffic';
import type { DeliveryEstimate } from '../../src/model/records/orders';
import { payAndLoseApp } from '../helpers/checkout';
import { closeAlert, deliver, expect, goBack, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

// The position needs the permission as well, or the browser would refuse to tell it to the page.
test.use({ geolocation: { latitude: 28.4232, longitude: 76.8493 }, permissions: ['geolocation'] });

const ESTIMATE = '/order/delivery-estimation';
const CREATION = '/order/create-order-offline-v2';

const initiate = (page: Page) => press(page, 'INITIATE DELIVERY');

/** The buyer lists a shop by its number and asks for a delivery from there. */
async function listShop(page: Page, mobile: string) {
  await openRoute(page, 'AddNewStoreSearchAutoCompleteAddress');
  await page.getByPlaceholder('Enter pick up location').fill('Kiran');
  await page.getByRole('button', { name: 'Kiran Cycle Works' }).click();
  await press(page, 'CONFIRM LOCATION');
  await page.getByLabel('Mobile No.').fill(mobile);
  await press(page, 'CONFIRM PICKUP ADDRESS');
  await press(page, 'GET DELIVERY FROM THIS SHOP');
}

/**
 * The estimate is queued before anything is opened. Its fields are spread last, so a test can also
 * override toviDelivery.
 */
async function askAsha(page: Page, sandbox: Sandbox, estimate: DeliveryEstimate) {
  const body = { success: true, data: { toviDelivery: true, ...estimate } };
  sandbox.traffic.next(ESTIMATE, { body });
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await listShop(page, sandbox.town.seller.mobile!);
  await initiate(page);
}

test('a buyer pays for a delivery, and the courier is on his way', async ({ page, sandbox }) => {
  await askAsha(page, sandbox, { price: 85, discountOffered: 10 });
  await press(page, 'PAY NOW');
  await expect(page.getByRole('button', { name: 'PROCEED' })).toBeVisible();
  await expect(page.getByText('₹75.00').last()).toBeVisible();
  const [order] = sandbox.town.orders;
  // The order exists as a draft before it is paid, and its price is the one after the discount: 85
  // - 10 = 75.
  expect(order).toMatchObject({ orderStatus: 'drafted', shippingAmount: 75 });

  await press(page, 'PROCEED');
  await press(page, 'Pay');
  // The same order object is read again, so this works as long as the sandbox changes its orders
  // in place.
  await expect.poll(() => order!.orderStatus).toBe('order-ready-to-pickup');
  // Just the start is compared, since the seconds run on: 00:04:58 and 00:04:31 both fit.
  await expect(page.getByText(/^00:04:/)).toBeVisible();
  await expect(page.getByText('PICK UP CONFIRMED')).toHaveCount(0);
});

test('the courier of a paid delivery can be asked though the app ended behind the payment', async ({
  page,
  sandbox,
}) => {
  await askAsha(page, sandbox, { price: 85 });
  await press(page, 'PAY NOW');
  await press(page, 'PROCEED');
  await payAndLoseApp(page, sandbox);
  await closeAlert(page, /^It was for order \d+.$/);
  // The app was gone before it could ask for the courier, so the buyer does it by hand from the
  // order.
  await press(page, 'Initiate Pickup');
  await expect.poll(() => sandbox.town.orders[0]!.orderStatus).toBe('order-ready-to-pickup');
});

test('a parcel goes to the address as it was corrected last', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await listShop(page, sandbox.town.seller.mobile!);
  await press(page, 'View All Addresses');
  await press(page, 'Edit HOME');
  await page.getByLabel(/^Flat No/).fill('Flat 9');
  await press(page, 'CONFIRM ADDRESS');
  await closeAlert(page, 'Address updated successfully.');
  await press(page, 'Back');
  // The corrected address must have reached the request before the delivery is asked for, or the
  // order could still take the old one.
  await expect(page.getByText(/^Flat 9/)).toBeVisible();
  await initiate(page);
  await press(page, 'PAY NOW');
  await expect(page.getByRole('button', { name: 'PROCEED' })).toBeVisible();
  expect(sandbox.town.orders[0]!.userAddress?.address_line1).toBe('Flat 9');
});

test('coins pay a delivery, and come back when it is cancelled', async ({ page, sandbox }) => {
  const { coins } = sandbox.town.buyer;
  // Set before the app starts, so that the first balance it reads is this one.
  coins.balance = 1500;
  await askAsha(page, sandbox, { price: 12, discountOffered: 2 });
  await page.getByRole('radio', { name: 'Pay with tovi coins' }).click();
  await press(page, 'PAY NOW');
  await expect(page.getByText('PARCEL IS READY FOR PICKUP ?')).toBeVisible();
  // 1200 coins are gone, which is the full price of 12 at 100 coins a rupee. The discount of 2
  // doesn't lower what is paid in coins.
  expect(coins.balance).toBe(300);

  await press(page, 'CANCEL ORDER');
  await press(page, 'YES');
  await expect(page.getByRole('heading', { name: 'ORDERS' })).toBeVisible();
  // The cancellation gives back all 1200 coins: 300 + 1200 = 1500.
  expect(coins.balance).toBe(1500);
});

test('coins leave a rupee to pay, since the gateway takes no less', async ({ page, sandbox }) => {
  const { coins } = sandbox.town.buyer;
  // 4960 coins are worth 49.60 of the 50 rupees, which would leave 0.40 to pay. So coins cover 49
  // rupees, 4900 coins are taken, 60 remain, and one rupee goes through the gateway.
  coins.balance = 4960;
  await askAsha(page, sandbox, { price: 50 });
  await page.getByRole('radio', { name: 'Pay with tovi coins' }).click();
  await press(page, 'PAY NOW');
  await expect(page.getByText('₹1.00').last()).toBeVisible();
  await press(page, 'PROCEED');
  await press(page, 'Pay');
  await expect.poll(() => sandbox.town.orders[0]!.orderStatus).toBe('order-ready-to-pickup');
  expect(coins.balance).toBe(60);
});

test('an order for coins is told of even if a tab closes its page first', async ({
  page,
  sandbox,
}) => {
  sandbox.town.buyer.coins.balance = 1500;
  await askAsha(page, sandbox, { price: 12 });
  await page.getByRole('radio', { name: 'Pay with tovi coins' }).click();
  const placing = sandbox.traffic.hold(CREATION);
  await press(page, 'PAY NOW');
  // The order has to be on its way before the page is left, since this is about a reply that
  // arrives when another page is in front.
  await expect.poll(() => sandbox.traffic.to(CREATION)).toHaveLength(1);
  await openRoute(page, 'DrawerOrders');
  await deliver(page, placing);
  await page.getByRole('tab', { name: 'SHOP' }).click();
  await closeAlert(page, 'Your order is placed.');
});

test('a request stays at its shop when another one is begun above it', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await listShop(page, sandbox.town.seller.mobile!);
  // Waiting for the estimate makes sure that the first request page is complete before another one
  // is put above it. The count of 2 below does the same for the second.
  await expect.poll(() => sandbox.traffic.to(ESTIMATE)).toHaveLength(1);
  await openRoute(page, 'DrawerOrders');
  await listShop(page, '5300000099');
  await expect.poll(() => sandbox.traffic.to(ESTIMATE)).toHaveLength(2);
  // Two steps back uncover the first request page, past the second one and the order list between
  // them.
  await goBack(page);
  await goBack(page);
  await initiate(page);
  await press(page, 'PAY NOW');
  await expect(page.getByRole('heading', { name: 'PAYMENTS' })).toBeVisible();
  // The second shop was listed last, yet the order has to name the shop of the page it was sent
  // from.
  expect(sandbox.town.orders[0]!.vendorId).toMatchObject({ storeName: 'Asha Sweets' });
});

test('a free delivery goes so far and carries so much', async ({ page, sandbox }) => {
  const estimate = { toviDelivery: true, price: 60, freeDeliveryUnavailable: true };
  sandbox.traffic.next(ESTIMATE, { body: { success: true, data: estimate } });
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await listShop(page, '5300000099');
  await expect(page.getByText('THIS SHOP IS OUTSIDE FREE DELIVERY RADIUS')).toBeVisible();
  await expect(page.getByText('₹20.00')).toBeVisible();
  await press(page, 'CHANGE ADDRESS');

  // This weight begins just above the 6 kgs that a free delivery carries, so the request is
  // stopped before an order is created.
  await page.getByRole('radio', { name: '6.01 to 15 kgs' }).click();
  await initiate(page);
  await expect(page.getByText('Free delivery is for parcels of up to 6 kgs.')).toBeVisible();
  await press(page, 'PROCEED');
  await expect(page.getByRole('button', { name: 'PAY NOW' })).toBeEnabled();
  // PROCEED only offers the payment. Without PAY NOW no order may have been sent.
  expect(sandbox.traffic.to(CREATION)).toEqual([]);
});

test('what fails on the way to a free delivery can be tried again, and is done once', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  await signInBefore(page, sandbox, town.buyer);
  await page.goto('/');
  // Both failures wait in the sandbox before the request page opens. The address is retried first,
  // and the estimate's failure is reported after that.
  traffic.next('/user/address', faults.errorPage);
  traffic.next(ESTIMATE, { status: 500, body: { message: 'The courier sleeps.' } });
  await listShop(page, '5300000099');
  await initiate(page);
  await page.getByLabel('Please Enter The Delivery Location').getByLabel('Close').click();
  await press(page, 'TRY AGAIN');
  await closeAlert(page, 'The courier sleeps.');
  // Without an estimate there is nothing to order, so the button stays disabled until the second
  // retry has brought one.
  await expect(page.getByRole('button', { name: 'INITIATE DELIVERY' })).toBeDisabled();
  await press(page, 'TRY AGAIN');

  const before = town.orders.length;
  // The order reaches the server and just its reply is lost. The count below grows by exactly one,
  // so the app must not have created it a second time.
  traffic.next(CREATION, faults.replyLost);
  await initiate(page);
  // Queued after the order was asked for, so that it refuses the confirmation of the pick-up. The
  // second tap then finds no failure left.
  traffic.next('PUT /', { status: 500, body: { message: 'Not now.' } });
  await press(page, 'CONFIRM PICK UP');
  await closeAlert(page, 'Not now.');
  await press(page, 'CONFIRM PICK UP');
  await closeAlert(page, 'PICK UP CONFIRMED');
  await expect(page.getByRole('heading', { name: 'ORDERS' })).toBeVisible();
  expect(town.orders).toHaveLength(before + 1);

  await openRoute(page, 'UserPickUpOrder');
  await initiate(page);
  await page.getByText('click here').click();
  await expect(page.getByText('ASSIGNING COURIER')).toBeVisible();
});
