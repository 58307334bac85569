/*
 * Drives the landing page, and the buyer's menu in a seller's hands, to see where their buttons
 * lead a guest, a buyer and a seller. Sign-in is prepared before the app loads, then a screen is
 * opened by its route name and its buttons are pressed. The sandbox logs the requests and can be
 * told how to answer the next one.
 */
import { expect, goBack, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore, skipSignInBefore } from '../helpers/storedAccount';

test('the landing page asks a guest to sign in', async ({ page }) => {
  await skipSignInBefore(page);
  await page.goto('/');
  await openRoute(page, 'LandingPage');
  await press(page, 'Add a shop');
  await expect(page.getByRole('dialog', { name: /^Log In/ })).toBeVisible();
  // Checked once the dialog is up: this offer is for a signed-in buyer, as the next test shows,
  // and not for a guest.
  await expect(page.getByRole('button', { name: 'Become a seller' })).toHaveCount(0);
});

test('the landing page leads buyers and sellers to pages of their own', async ({
  page,
  sandbox,
}) => {
  const { buyer, seller } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  // The app reads the settings at its start, too.
  const reads = () => sandbox.traffic.to('/settings').length;
  const before = reads();
  await page.goto('/');
  await expect.poll(reads).toBeGreaterThan(before);
  // Queued after the app's first read has been counted. Set earlier, the failure would go to that
  // read, and the landing page would have no TRY AGAIN to press.
  sandbox.traffic.next('/settings', { status: 500, body: { success: false } });
  await openRoute(page, 'LandingPage');
  await press(page, 'TRY AGAIN');
  await press(page, 'Shops');
  await expect(page.getByRole('tab', { name: 'SHOP', selected: true })).toBeVisible();
  await openRoute(page, 'LandingPage');
  await press(page, 'Become a seller');
  await expect(page.getByRole('heading', { name: 'SHOP DETAILS' })).toBeVisible();

  // The same page changes its account here. The goto loads the app anew, and the button Shops now
  // ends at the orders instead of the SHOP tab.
  await signInBefore(page, sandbox, seller);
  await page.goto('/');
  await openRoute(page, 'LandingPage');
  await press(page, 'Shops');
  await expect(page.getByRole('heading', { name: 'ONDC ORDERS' })).toBeVisible();
});

test("the buyer's menu opens the favourites without a position, too", async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await openRoute(page, 'DrawerSellerZone');
  await expect(page.getByText('Hi, Asha Devrukar')).toBeVisible();
  await press(page, 'FAVOURITES');
  await expect(page.getByRole('heading', { name: /FAVOURITES/ })).toBeVisible();
  await goBack(page);
  await press(page, 'BACK TO SELLER ZONE');
  await expect(page.getByText('Hi, Asha Sweets')).toBeVisible();
});
