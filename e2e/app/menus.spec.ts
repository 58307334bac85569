/*
 * Follows a seller's side menu: opening pages from it, signing out through it, and moving around
 * in it by keyboard. Signing out is checked across two tabs of one browser context, which share
 * their storage, and across a lost connection. The DASHBOARD entry serves as the sign that the
 * menu is open, and the recorded traffic shows how often the server was asked.
 */
import { expect, pressEscape, test } from '../helpers/fixtures';
import { signInBefore } from '../helpers/storedAccount';

test("a seller's menu opens pages, and signs out all tabs for good", async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  const menu = page.getByRole('button', { name: 'DASHBOARD' });
  const openMenu = () => page.getByRole('button', { name: 'Menu' }).click();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await expect(menu).toHaveCount(0);

  await openMenu();
  await page.getByRole('button', { name: 'INVENTORY' }).click();
  await expect(page.getByRole('tab', { name: 'Inventory', selected: true })).toBeVisible();
  await expect(menu).toHaveCount(0);

  // Opened in the same context, so this tab uses the same sign-in. Its page comes from a link,
  // which matters again after the account has changed.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/users?id=tara');
  await expect(otherTab.getByText('Tara Nilgiri')).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  await openMenu();
  await page.getByRole('button', { name: 'LOGOUT' }).click();
  // Looked up inside the dialog, because the menu has a LOGOUT button of its own.
  await page.getByRole('dialog').getByRole('button', { name: 'LOGOUT' }).click();
  await expect(page.getByPlaceholder('Enter Mobile No')).toBeVisible();
  await expect(otherTab.getByPlaceholder('Enter Mobile No')).toBeVisible();
  // Both tabs end on the sign-in page, but a single request goes out: the second tab follows and
  // doesn't sign out again.
  expect(sandbox.traffic.to('accounts/logout')).toHaveLength(1);
  await page.reload();
  await page.getByPlaceholder('Enter Mobile No').fill(sandbox.town.buyer.mobile ?? '');
  await page.getByRole('radio', { name: 'BUYER' }).click();
  await page.getByRole('button', { name: 'LOGIN AS BUYER' }).click();
  await page.getByLabel('One-time code').fill('123456');
  await page.getByLabel('One-time code').press('Enter');
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  // Signing in carries over to the other tab too, without any action there.
  await expect(otherTab.getByRole('tab', { name: 'SHOP' })).toBeVisible();

  // What a link opened for the one isn't shown to the other.
  const visits = sandbox.traffic.to('/accounts/detail/tara').length;
  await otherTab.reload();
  // Waiting for the shop gives the reloaded app time to start. Comparing the number of visits
  // straight away would prove little.
  await expect(otherTab.frameLocator('iframe').getByText('All shops')).toBeVisible();
  expect(sandbox.traffic.to('/accounts/detail/tara')).toHaveLength(visits);
});

test('a sign-out without a connection is finished once there is one', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Orders' }).click();
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'LOGOUT' }).click();
  // The connection goes after the menu and the dialog are open, so it is the confirmation that
  // meets the failure.
  await page.context().setOffline(true);
  await page.getByRole('dialog').getByRole('button', { name: 'LOGOUT' }).click();
  await page.getByRole('button', { name: 'Got it!' }).click();
  await page.context().setOffline(false);
  // Nothing is pressed after the connection returns: the app has to finish the sign-out by itself,
  // with one request reaching the server.
  await expect(page.getByPlaceholder('Enter Mobile No')).toBeVisible();
  expect(sandbox.traffic.to('accounts/logout')).toHaveLength(1);
});

test('by keyboard, an open menu keeps the focus and then gives it back', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Orders' }).click();
  const opener = page.getByRole('button', { name: 'Menu' });
  // Picks out the shop's name, DASHBOARD and the WHATSAPP entry. The first and last of these are
  // taken as the two ends of the menu.
  const entries = page.getByRole('button', { name: /^(Asha Sweets|DASHBOARD|.*WHATSAPP)/ });
  await opener.press('Enter');
  await expect(entries.first()).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(entries.nth(1)).toBeFocused();
  // Tab on the last entry goes round to the first, so the focus can't slip into the page behind
  // the menu.
  await entries.last().press('Tab');
  await expect(entries.first()).toBeFocused();

  const logout = page.getByRole('button', { name: 'LOGOUT' });
  await logout.press('Enter');
  await pressEscape(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The first Escape closes the dialog alone and returns the focus to the button that opened it.
  // The second one, below, closes the menu and does the same for Menu.
  await expect(logout).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
  await expect(page.getByRole('tab', { name: 'Orders', selected: true })).toBeVisible();
});
