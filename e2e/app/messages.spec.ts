import type { Page } from '@playwright/test';

import { expect, press, test } from '../helpers/fixtures';
import { signInBefore, skipSignInBefore } from '../helpers/storedAccount';

const profile = (page: Page) => page.getByText('@dev', { exact: true });

test('a notice of the push service shows in the page and opens the profile', async ({
  page,
  sandbox,
}) => {
  const { buyer } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await page.goto('/');
  // The server needs the device's token to reach this browser, so the push has to wait until one
  // has been sent.
  await expect.poll(() => sandbox.traffic.to('/user/updateDeviceToken').length).toBeGreaterThan(0);

  sandbox.push(buyer, {
    data: { type: 'user', id: 'dev' },
    notification: { title: 'New follower', body: 'Dev Kesaria follows you' },
  });
  await page.getByRole('alert').getByRole('button', { name: 'New follower' }).click();
  await expect(profile(page)).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('links open pages for an account, and nothing for a guest', async ({ page, sandbox }) => {
  await skipSignInBefore(page);
  await page.goto('/users?id=dev');
  await expect(page.locator('iframe')).toBeVisible();
  // A profile that isn't there yet looks the same as one that never comes. The fixed pause gives a
  // wrong one two seconds to appear.
  await page.waitForTimeout(2000);
  await expect(profile(page)).toBeHidden();

  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/users?id=dev');
  await expect(profile(page)).toBeVisible();
});

test('a reload keeps the page that a link opened, until that was closed', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  const openLink = async () => {
    await page.goto('/users?id=dev');
    await expect(profile(page)).toBeVisible();
    await page.reload();
    await expect(profile(page)).toBeVisible();
  };
  await openLink();
  await press(page, 'Back');
  await expect(profile(page)).toBeHidden();
  await page.reload();
  await expect(page.locator('iframe')).toBeVisible();
  await page.waitForTimeout(2000);
  await expect(profile(page)).toBeHidden();
  // Having closed the page once must not block the same link when it is opened anew.
  await openLink();
});

test('the web shop comes to whoever leaves the page of a link before that has loaded', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  // Set up before the page is opened, as the request goes out during loading.
  const asked = page.waitForRequest(/SellerDetails-/);
  // The handler neither answers nor passes the request on, so the code for this page stays on its
  // way and the page can't finish loading.
  await page.route(/SellerDetails-/, () => undefined);
  await page.goto('/stores?id=account-asha');
  await asked;
  // Nothing of the page is drawn yet, so the app's navigation is asked directly whether it has got
  // there.
  await page.waitForFunction(
    () => window.toviNavigation?.getCurrentRoute()?.name === 'SellerDetails',
  );
  await page.getByRole('tab', { name: 'SHOP' }).click();
  await expect(page.locator('iframe')).toBeVisible();
});
