import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { expect, press } from './fixtures';

/** A buyer puts a product into the cart of a shop, and goes to where it is ordered. */
export async function openCheckout(page: Page) {
  await page.goto('/stores?id=account-asha');
  await press(page, 'View Products');
  await press(page, 'Add Saffron laddoo');
  await press(page, 'Cart');
  await press(page, 'Proceed');
  await page.getByText('Neem House').click();
}

/** Leads from the page of an order by link to its payment. */
export async function openPayment(page: Page) {
  await press(page, 'PROCEED');
  await press(page, 'YES');
  await press(page, 'PAY NOW');
}

/** Pays, and the phone ends the app behind that of the bank: nobody hears of it. */
export async function payAndLoseApp(page: Page, sandbox: Sandbox) {
  const paying = sandbox.traffic.hold('/payments');
  await press(page, 'Pay');
  await expect.poll(() => sandbox.traffic.to('/payments')).toHaveLength(1);
  page.once('dialog', (dialog) => void dialog.accept());
  await page.goto('/');
  paying.release();
}
