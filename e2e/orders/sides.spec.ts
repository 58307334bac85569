/*
 * Checks that whoever opens an order by its link gets the page for his side of that order, and
 * that Back leads to the matching list. The side depends on the order and not on the role of the
 * account, so a seller can be the buyer of one order and the shop of another. Tests change
 * accounts and orders in the sandbox before the page is opened.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from '../helpers/fixtures';
import { signInBefore } from '../helpers/storedAccount';

/**
 * Exact names are needed here: otherwise ORDERS would also match the heading SHOP ORDERS, and
 * CANCEL a button named Cancel Order.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a seller who bought an order elsewhere is its buyer, also by its link', async ({
  page,
  sandbox,
}) => {
  const { buyer } = sandbox.town;
  // The buyer becomes a seller before signing in, while the order still belongs to him as its
  // buyer.
  Object.assign(buyer, { role: 'vendor', storeName: 'Meera Crafts', isProfileComplete: true });
  await signInBefore(page, sandbox, buyer);
  await page.goto('/order/order-24');
  // The visible button is awaited first, because the two checks for hidden ones would pass on a
  // page that is still loading.
  await expect(button(page, 'SUBMIT REVIEW')).toBeVisible();
  await expect(button(page, 'PICK UP NOW')).toBeHidden();
  await expect(button(page, 'CANCEL')).toBeHidden();
  await press(page, 'Back');
  await expect(heading(page, 'ORDERS')).toBeVisible();
});

for (const orderPaymentMode of ['SelfPayment', 'ToviPayment'] as const) {
  test(`a shop that opens the link which it sent serves the order: ${orderPaymentMode}`, async ({
    page,
    sandbox,
  }) => {
    const { orders, seller } = sandbox.town;
    const order = orders.find(({ _id }) => _id === 'order-24')!;
    Object.assign(order, { orderPaymentMode });
    await signInBefore(page, sandbox, seller);
    await page.goto(order.orderLink!);
    await expect(button(page, 'PICK UP NOW')).toBeVisible();
    await expect(button(page, 'SUBMIT REVIEW')).toBeHidden();
    await press(page, 'Back');
    await expect(heading(page, 'SHOP ORDERS')).toBeVisible();
  });
}

/** With what tells the page, and what tells the list that Back leads to. */
const ownPages = [
  ['a catalogue order for its shop', 'seller', 'order-102', 'Initiate Pickup', 'tovi_100102'],
  ['a pick-up for its buyer', 'buyer', 'order-6', 'Initiate Pickup', 'tovi_100006'],
  ['a product of the reward store', 'buyer', 'order-1', 'TRACK ORDER', 'Rewards'],
  ['a coupon', 'buyer', 'order-2', 'COPY', 'Rewards'],
] as const;

for (const [name, side, id, control, row] of ownPages) {
  test(`a link opens the own page of ${name}, and Back leads to its list`, async ({
    page,
    sandbox,
  }) => {
    await signInBefore(page, sandbox, sandbox.town[side]);
    await page.goto(`/order/${id}`);
    await expect(button(page, control)).toBeVisible();
    // After a reload the page has nothing but its address to tell which order and which side it
    // shows.
    await page.reload();
    await expect(button(page, control)).toBeVisible();
    await press(page, 'Back');
    // Matched by a part of the name, as a row's button holds more than the order number. The first
    // match is enough where several fit.
    await expect(page.getByRole('button', { name: row }).first()).toBeVisible();
  });
}
