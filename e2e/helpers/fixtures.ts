import { test as base, expect, type Locator, type Page } from '@playwright/test';

import { startSandbox, type Sandbox } from '../../sandbox/server';
import type { HeldReply } from '../../sandbox/traffic';

/** Each test has stand-in servers of its own, which it can look into and set faults in. */
export const test = base.extend<{ sandbox: Sandbox }>({
  sandbox: async ({}, provide) => {
    const sandbox = await startSandbox({ site: process.env.TOVI_SITE });
    await provide(sandbox);
    await sandbox.close();
  },
  baseURL: async ({ sandbox }, provide) => provide(sandbox.origins[0]),
});

export { expect };

/** Presses a button, once it has no spinner: until then, a press does nothing. */
export const press = (page: Page, name: string) =>
  page
    .getByRole('button', { name, exact: true })
    .and(page.locator(':not([aria-busy=true])'))
    .click();

export async function closeAlert(page: Page, text: string | RegExp) {
  await expect(page.getByText(text)).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText(text)).toBeHidden();
}

/** Closes a dialog by keyboard: it hears of keys from when it has the focus. */
export async function pressEscape(page: Page) {
  await expect(page.getByRole('dialog').locator(':focus')).toBeVisible();
  await page.keyboard.press('Escape');
}

/** Sends a reply that was held back, and waits until the page has drawn what it makes of it. */
export async function deliver(page: Page, { text, release }: HeldReply) {
  const read = page.waitForEvent('requestfinished', (request) =>
    `${request.method()} ${new URL(request.url()).pathname}`.includes(text),
  );
  release();
  await read;
  await page.evaluate(
    () => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))),
  );
}

/** Presses "back" as people do: not while a page or a dialog still moves. */
export async function goBack(page: Page) {
  await expect(page.locator('[aria-modal=true]')).toHaveCount(0);
  // Browsers tell the app of it only once something was pressed.
  await page.evaluate(() => document.body.click());
  await page.waitForFunction(() => history.state === 2);
  await page.goBack();
}

/** Turns the wheel until a row further down has come: without a pause, turns count as a single one. */
export async function scrollTo(page: Page, row: Locator) {
  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(row).toBeVisible({ timeout: 500 });
  }).toPass();
}

/** As if another tab had been open for a while. */
export const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
