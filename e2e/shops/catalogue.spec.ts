/*
 * Follows a buyer from a shop's catalogue through the cart and the checkout to the order, and
 * checks the sums, the delivery charge and that an order is made once. openCatalogue loads a
 * shop's page afresh, cartButton tells how full the cart is, and the checkout is reached from
 * there by pressing. Faults are queued before the step that asks the server, and the finished
 * order is read from the front of town.orders. The last test looks at the same list as a seller,
 * who gets no cart.
 */
import type { Page } from '@playwright/test';

import { faults } from '../../sandbox/traffic';
import { openCheckout } from '../helpers/checkout';
import { correctHome } from '../helpers/corrections';
import { closeAlert, expect, goBack, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

// The promise is returned, so the test waits until the account is in place.
test.beforeEach(({ page, sandbox }) => signInBefore(page, sandbox, sandbox.town.buyer));

/**
 * The name 'asha' leads to /stores?id=account-asha. This is a full page load, so whatever should
 * outlast it can't live in the page's memory alone.
 */
const openCatalogue = async (page: Page, shop: string) => {
  await page.goto(`/stores?id=account-${shop}`);
  await press(page, 'View Products');
};

/**
 * The count is of different products, not of pieces: two laddoos and one portion of fudge make 'Go
 * to Cart (2)'.
 */
const cartButton = (page: Page, count: number) =>
  page.getByRole('button', { name: `Go to Cart (${count})` });

test('quick presses all count, also after a visit to another tab', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await expect(page.getByRole('button', { name: 'EDIT' })).toBeVisible();
  await openRoute(page, 'SellerDetails', { vendorId: 'account-asha' });
  await press(page, 'View Products');
  await press(page, 'Add Saffron laddoo');
  const more = page.getByRole('button', { name: 'One Saffron laddoo more' });
  const { x, y } = (await more.boundingBox())!;
  // Bare taps on a point measured once, because a click would wait for the button to be ready and
  // so slow the presses down. The first piece from Add and these four make the 5 expected below.
  for (let times = 0; times < 4; times++) await page.touchscreen.tap(x + 10, y + 10);
  await expect(more.locator('..').getByText('5', { exact: true })).toBeVisible();
});

test('a buyer fills a cart and orders it, paid in cash, once', async ({ page, sandbox }) => {
  const { town, traffic } = sandbox;
  const orderCount = town.orders.length;
  // The order takes the last piece: its buyer still has to learn that it was his.
  town.catalogue.find((item) => item.productName === 'Milk fudge squares')!.availableQuantity = 1;
  await openCatalogue(page, 'asha');
  await press(page, 'Add Saffron laddoo');
  await press(page, 'One Saffron laddoo more');
  await press(page, 'Sort');
  await press(page, 'Price : High To Low');
  await press(page, 'Add Milk fudge squares');
  // The new order of the list must not lose the laddoos that are in the cart already.
  await expect(page.getByRole('button', { name: 'One Saffron laddoo more' })).toBeVisible();
  await cartButton(page, 2).click();
  await expect(page.getByText('You will save 119.5 on this order')).toBeVisible();
  await press(page, 'Proceed');

  traffic.next('/order/delivery-estimation', faults.refused);
  await page.getByText('Neem House').click();
  await expect(page.getByText('The delivery charge could not be loaded.')).toBeVisible();
  await press(page, 'TRY AGAIN');
  await expect(page.getByText('₹1850.5')).toBeVisible();
  // The last request is the one from TRY AGAIN. It has to carry the weight of the whole cart, like
  // the refused one before it.
  expect(traffic.to('/order/delivery-estimation').at(-1)?.body).toMatchObject({ totalWeight: 2.5 });

  await page.getByRole('radio', { name: 'Cash on Delivery' }).click();
  // The order's reply is lost, and the list of orders, from which the app could learn what
  // happened, is refused as well. It can only ask the buyer to try again, and the second press
  // must find the first order instead of making another.
  traffic.next('/order/create-order', faults.replyLost);
  traffic.next('/order/get-orders', faults.refused);
  await press(page, 'Place Order');
  await closeAlert(page, 'Please try again');
  await press(page, 'Place Order');
  await closeAlert(page, 'Order Placed Successfully!');
  await expect(page.getByRole('heading', { name: 'ORDERS' })).toBeVisible();
  expect(town.orders).toHaveLength(orderCount + 1);
  expect(town.orders[0]).toMatchObject({
    orderStatus: 'payment-completed',
    settlementData: { amount: 1850.5 },
    cartItem: [{ quantity: { count: 2 } }, { quantity: { count: 1 } }],
  });
  // Back skips the checkout that is done with and returns to the shop.
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'ASHA SWEETS' })).toBeVisible();
});

test('a buyer pays a flat charge where no courier goes, and can’t order there without one', async ({
  page,
  sandbox,
}) => {
  const [home] = sandbox.town.addressBooks[sandbox.town.buyer._id] ?? [];
  // Moves the buyer's home before any page is opened. Asha's shop can't deliver there at all,
  // while Nazneen's charges a flat amount.
  home!.region = { latitude: 28.4395, longitude: 76.8399 };
  const checkOut = async () => {
    await press(page, 'Cart');
    await press(page, 'Proceed');
    await page.getByText('Neem House').click();
  };
  const pay = page.getByRole('button', { name: 'Proceed to pay' });

  await openCatalogue(page, 'asha');
  await press(page, 'Add Saffron laddoo');
  await checkOut();
  await expect(page.getByText('Currently, we are not serving in this area.')).toBeVisible();
  await expect(pay).toBeDisabled();

  await openCatalogue(page, 'nazneen');
  await press(page, 'Add Handloom cotton saree');
  await checkOut();
  // The saree's 1950 and the flat charge of 99 make 2049, the same sum that the order records
  // below.
  await expect(page.getByText('₹2049')).toBeVisible();
  await pay.click();
  await press(page, 'PROCEED');
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeVisible();
  // A reload would leave the payment alone, so the browser asks first; not so a UPI app that opens.
  const questions: string[] = [];
  // With a listener attached, the browser waits until the dialog is answered, so it has to be
  // dismissed here. That also cancels the reload and keeps the payment on the screen for the Pay
  // that follows.
  page.on('dialog', (dialog) => {
    questions.push(dialog.type());
    void dialog.dismiss();
  });
  await page.evaluate(() => location.assign('upi://pay'));
  await page.evaluate(() => location.reload());
  await press(page, 'Pay');
  await closeAlert(page, 'Order Placed Successfully!');
  // Two attempts to leave, but one question: the reload asked, and the link to the UPI app didn't.
  expect(questions).toEqual(['beforeunload']);
  expect(sandbox.town.orders[0]).toMatchObject({
    orderStatus: 'payment-completed',
    shippingAmount: 99,
    settlementData: { amount: 2049 },
  });
});

test('an order goes to the address as it was corrected while the checkout was open', async ({
  page,
  sandbox: { town },
}) => {
  await openCheckout(page);
  await expect(page.getByText('Delivering To:')).toBeVisible();
  await correctHome(page);
  // Awaited a second time because the correction leads away from the checkout. The order must take
  // the address as it stands now, not as it was when the checkout opened.
  await expect(page.getByText('Delivering To:')).toBeVisible();
  await page.getByRole('radio', { name: 'Cash on Delivery' }).click();
  await press(page, 'Place Order');
  await closeAlert(page, 'Order Placed Successfully!');
  expect(town.orders[0]!.userAddress?.address_line1).toBe('Flat 9');
});

test('a product is found among a thousand and put into the cart from its page', async ({
  page,
}) => {
  await openCatalogue(page, 'yusuf');
  // Put in from the list, so that the count of 2 at the end shows that the list and the product's
  // page fill the same cart.
  await press(page, 'Add Assam black leaf tea, 50 g');
  // Typed in small letters although the name begins with a capital, so the search must not care
  // about case.
  await page.getByPlaceholder('Search any product').fill('wayanad ginger gift tin, 100 g');
  await press(page, 'Wayanad ginger gift tin, 100 g');
  await expect(page.getByRole('heading', { name: 'PRODUCT DETAILS' })).toBeVisible();
  await press(page, 'Add Wayanad ginger gift tin, 100 g');
  await press(page, 'Back');
  await expect(cartButton(page, 2)).toBeVisible();
});

test('what a search finds can be ordered though the shop’s list did not load', async ({
  page,
  sandbox,
}) => {
  // Set before the shop is opened, so that its list is what fails. The search has to bring the
  // product by itself, with enough known about it to fill a cart.
  sandbox.traffic.next('/vozovur/catalogues-group-by-categories', faults.refused);
  await openCatalogue(page, 'asha');
  await page.getByPlaceholder('Search any product').fill('laddoo');
  await press(page, 'Saffron laddoo');
  await press(page, 'Add Saffron laddoo');
  await press(page, 'Back');
  await expect(cartButton(page, 1)).toBeVisible();
});

test('a seller sees the own products without a cart', async ({ page, sandbox }) => {
  // Signs in once more, in place of the buyer whom the step before each test has set.
  await signInBefore(page, sandbox, sandbox.town.seller);
  await openCatalogue(page, 'asha');
  await page.getByRole('button', { name: /^Saffron laddoo.*₹330/ }).click();
  await expect(page.getByText('Last 25 left')).toBeVisible();
  // A count of 0 would also hold on a page that is still empty, so the text about the stock is
  // awaited first. The pattern covers the cart button as well as each button that begins with Add.
  await expect(page.getByRole('button', { name: /cart|^Add/i })).toHaveCount(0);
});
