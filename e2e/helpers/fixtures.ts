import { test as base, expect, type Page } from '@playwright/test';

import { startSandbox, type Sandbox } from '../../sandbox/server';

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

export const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).click();

export async function closeAlert(page: Page, text: string) {
  await expect(page.getByText(text)).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText(text)).toBeHidden();
}

/** Presses "back" as people do: not while a page or a dialog still moves. */
export async function goBack(page: Page) {
  await expect(page.locator('[aria-modal=true]')).toHaveCount(0);
  await page.waitForFunction(() => history.state === 2);
  await page.goBack();
}
