import type { Page } from '@playwright/test';

import { expect, test } from '../helpers/fixtures';
import { signInBefore } from '../helpers/storedAccount';

test.use({ viewport: { width: 1280, height: 720 }, hasTouch: false, isMobile: false });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test('by keyboard, a page that opens has the focus, and none behind it is reached', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await page.frameLocator('iframe').getByRole('link', { name: 'Gopal Book Depot' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'GOPAL BOOK DEPOT' })).toBeFocused();

  await tab(page, 'PROFILE').press('Enter');
  await expect(page.getByRole('heading', { name: 'PROFILE' })).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(button(page, 'Menu')).toBeFocused();
});
