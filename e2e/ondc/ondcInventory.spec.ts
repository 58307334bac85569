import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, press, scrollTo, test } from '../helpers/fixtures';
import { signInBefore } from '../helpers/storedAccount';

/**
 * Returns once products are shown, so the first request for the list is over, and a fault set
 * afterwards meets a later one.
 */
async function openInventory(page: Page, sandbox: Sandbox) {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Inventory' }).click();
  await expect(page.getByText('Saffron laddoo')).toBeVisible();
}

/** What the catalogue was asked for since the test began. */
const questions = ({ traffic }: Sandbox) =>
  traffic.to('/get-catalogues').map(({ body }) => body as Record<string, unknown>);

/**
 * The switch is away while a change to its product is under way, so a test can find the product
 * visible and its switch hidden.
 */
const stock = (page: Page, name: string) => page.getByRole('switch', { name });

test('a seller scrolls through 45 products, and narrows them down', async ({ page, sandbox }) => {
  await openInventory(page, sandbox);
  await expect(page.getByRole('tab', { name: 'All (45)' })).toBeVisible();
  await scrollTo(page, page.getByText('Walnut fudge, 500 g'));
  // Three pages hold all 45 products, so one more turn at the end must not ask for a fourth.
  await page.mouse.wheel(0, 3000);
  expect(questions(sandbox).map((question) => question.page)).toEqual([1, 2, 3]);

  // The reply of the tab that was left comes last.
  const late = sandbox.traffic.hold('/get-catalogues');
  await page.getByLabel('Search by Product Name').fill('laddoo');
  // The search has to be out, as the fourth request, before the tab changes; otherwise the hold
  // could catch the request of the new tab.
  await expect.poll(() => questions(sandbox)).toHaveLength(4);
  await page.getByRole('tab', { name: 'Pending' }).click();
  await expect(page.getByText('Date laddoo, 500 g')).toBeVisible();
  // Saffron laddoo fits the search but isn't pending, so it would show up here if the late reply
  // were still taken.
  await deliver(page, late);
  await expect(page.getByText('Saffron laddoo')).toBeHidden();

  // The loader of the tab keeps the focus until it has gone.
  await expect(page.locator('[aria-modal=true]')).toHaveCount(0);
  // Puts the caret behind `laddoo`, so that the typed keys make it `laddooxyz`.
  await page.getByLabel('Search by Product Name').press('End');
  await page.getByLabel('Search by Product Name').pressSequentially('xyz');
  await expect(page.getByText('No Catalogs Found!')).toBeVisible();
  await expect(page.getByLabel('Search by Product Name')).toBeFocused();
  expect(questions(sandbox).at(-1)).toMatchObject({ search: 'laddooxyz', status: 'pending' });
  // Three pages, the search, the tab and one more: the three keys of `xyz` were gathered into a
  // single request.
  expect(questions(sandbox)).toHaveLength(6);

  // Leaving the page and returning drops the search and the status; with either of them left, the
  // laddoo would stay hidden.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Inventory' }).click();
  await expect(page.getByText('Saffron laddoo')).toBeVisible();
  await press(page, 'All Catalogs');
  await press(page, 'Out of Stocks');
  await expect(page.getByText('Mango pickle in mustard oil')).toBeVisible();
  await expect(page.getByText('Saffron laddoo')).toBeHidden();
});

test('a product goes out of stock, unless the server refuses', async ({ page, sandbox }) => {
  const [laddoo] = sandbox.town.catalogue;
  await openInventory(page, sandbox);
  const refusal = { status: 400, body: { success: false, message: 'Stock is locked.' } };
  // After a refusal, the switch has to return to on, with the quantity as before.
  sandbox.traffic.next('/update-catalogues', refusal);
  await stock(page, 'Saffron laddoo').click();
  await closeAlert(page, 'Stock is locked.');
  await expect(stock(page, 'Saffron laddoo')).toBeChecked();
  await expect(page.getByText('Available Quantity: 25').first()).toBeVisible();

  // The server makes this change although its reply is lost, so the switch has to end up off, in
  // line with the stock of `0`.
  sandbox.traffic.next('/update-catalogues', faults.replyLost);
  await stock(page, 'Saffron laddoo').click();
  await expect(stock(page, 'Saffron laddoo')).not.toBeChecked();
  expect(laddoo?.availableQuantity).toBe('0');
  // Switching on again stores `250`, not just anything above zero.
  await stock(page, 'Saffron laddoo').click();
  await expect.poll(() => laddoo?.availableQuantity).toBe('250');

  // The list can be read anew while a change is under way, which shows all the same.
  const change = sandbox.traffic.hold('/update-catalogues');
  await stock(page, 'Saffron laddoo').click();
  // Set after the first list was read, so it hits the one that the tab `Active` asks for; TRY
  // AGAIN then gets a proper list.
  sandbox.traffic.next('/get-catalogues', { status: 500, body: { message: 'Not now.' } });
  await page.getByRole('tab', { name: 'Active' }).click();
  await press(page, 'TRY AGAIN');
  await expect(page.getByText('Saffron laddoo')).toBeVisible();
  // The list is new, but the change is still held, so the product comes without its switch until
  // the reply is delivered.
  await expect(stock(page, 'Saffron laddoo')).toBeHidden();
  await deliver(page, change);
  await expect(stock(page, 'Saffron laddoo')).not.toBeChecked();
});

test('a product is deleted only by YES', async ({ page, sandbox }) => {
  const { catalogue } = sandbox.town;
  const deletions = () => sandbox.traffic.to('/delete-catalogue');
  await openInventory(page, sandbox);
  await press(page, 'Delete Saffron laddoo');
  // Escape must not answer the question: NO can be pressed next only if the dialog is still open.
  await page.keyboard.press('Escape');
  await press(page, 'NO');
  expect(deletions()).toEqual([]);

  sandbox.traffic.next('/delete-catalogue', {
    status: 409,
    body: { success: false, message: 'An order needs it.' },
  });
  await press(page, 'Delete Saffron laddoo');
  await press(page, 'YES');
  await closeAlert(page, 'An order needs it.');
  await expect(page.getByText('Saffron laddoo')).toBeVisible();

  // The product is gone from the catalogue although the reply is lost. The page has to treat that
  // as done: the count falls from 45 to 44, and there is no alert to close with OK.
  sandbox.traffic.next('/delete-catalogue', faults.replyLost);
  await press(page, 'Delete Saffron laddoo');
  await press(page, 'YES');
  await expect(page.getByText('Saffron laddoo')).toBeHidden();
  await expect(page.getByRole('tab', { name: 'All (44)' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'OK' })).toHaveCount(0);
  expect(catalogue.some(({ productName }) => productName === 'Saffron laddoo')).toBe(false);
});

test('an edited product keeps its variants and what is left of it, and the list shows the change', async ({
  page,
  sandbox,
}) => {
  const [laddoo] = sandbox.town.catalogue;
  await openInventory(page, sandbox);
  await press(page, 'view variants');
  await page.getByLabel('Product Name*').fill('Cardamom laddoo');
  // Buyers go on ordering.
  laddoo!.availableQuantity = '21';
  await press(page, 'Submit Catalog');
  await press(page, 'Go to Inventory');
  await expect(page.getByText('Cardamom laddoo')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Inventory', selected: true })).toBeVisible();
  const variants = [{ _id: 'variant-laddoo-1' }, { _id: 'variant-laddoo-2' }];
  // The quantity was changed to `21` behind the open form, so the submission must not write back
  // the number that the form had read.
  expect(laddoo).toMatchObject({ status: 'pending', variants, availableQuantity: '21' });
  expect(laddoo?.variants).toHaveLength(2);
});

test('a corrected price outlasts the one whose variants are still being read', async ({
  page,
  sandbox,
}) => {
  const [laddoo] = sandbox.town.catalogue;
  const price = page.getByLabel('Selling Price*').first();
  await openInventory(page, sandbox);
  await press(page, 'view variants');
  await expect(page.getByRole('button', { name: 'Delete variant 2' })).toBeVisible();
  await price.fill('34');
  // The button awaited above shows that the form's own reading is over, so this holds the one that
  // the submission starts.
  const reading = sandbox.traffic.hold('/get-catalogue-varient');
  await press(page, 'Submit Catalog');
  // Leaves the form while the price of `34` still waits for the variants, then opens the same
  // product again to correct it.
  await press(page, 'Back');
  await press(page, 'YES');
  await press(page, 'view variants');
  await expect(page.getByRole('button', { name: 'Delete variant 2' })).toBeVisible();
  await price.fill('340');
  await press(page, 'Submit Catalog');
  // Let go only after `340` was submitted, so the older submission gets its chance to come last.
  await deliver(page, reading);
  await expect(page.getByText('Catalog Submitted Successfully!')).toBeVisible();
  // Both submissions are sent, and the catalogue has to end with `340`, whichever was ready first.
  await expect.poll(() => sandbox.traffic.to('/create-catalogues')).toHaveLength(2);
  expect(laddoo?.discountedPrice).toBe('340');
  expect(laddoo?.variants).toHaveLength(2);
});

test('a price arrives before the stock is switched, though its request is lost', async ({
  page,
  sandbox,
}) => {
  const [laddoo] = sandbox.town.catalogue;
  await openInventory(page, sandbox);
  await press(page, 'Edit Saffron laddoo');
  await page.getByLabel('Selling Price*').first().fill('340');
  // Here the request itself is lost once it is let go, so `340` can reach the catalogue only if
  // the page sends it again.
  const correction = sandbox.traffic.hold('/create-catalogues', { lost: true });
  await press(page, 'Submit Catalog');
  await press(page, 'Back');
  await press(page, 'YES');
  await expect(page.getByText('Saffron laddoo')).toBeVisible();
  await expect(stock(page, 'Saffron laddoo')).toBeHidden();
  // Not by `deliver`, which waits for the request to finish; a lost one may not.
  correction.release();
  // The click waits for the switch, which is away as long as the price is under way.
  await stock(page, 'Saffron laddoo').click();
  await expect.poll(() => laddoo?.availableQuantity).toBe('0');
  // Checked without polling: once the stock is `0`, the price must already be there, as it has to
  // arrive first.
  expect(laddoo?.discountedPrice).toBe('340');
});
