import type { Page } from '@playwright/test';

import { expect, press } from './fixtures';
import { openRoute } from './openRoute';

/** Another flat for the address HOME, entered on pages above the one in view, which comes back then. */
export async function correctHome(page: Page) {
  await openRoute(page, 'ChangeAddress');
  await press(page, 'Edit HOME');
  await page.getByLabel(/^Flat No/).fill('Flat 9');
  await press(page, 'CONFIRM ADDRESS');
  await expect(page.getByRole('heading', { name: 'SET LOCATION' })).toBeVisible();
  await press(page, 'Back');
}
