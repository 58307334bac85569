/*
 * Exercises what surrounds the app's pages: the side that an account or a guest gets, the notices
 * that can take the place of the tabs, the loading of pages on demand and the ways between them. A
 * test usually sets up the town or the browser's storage before the first load, then changes
 * something and reloads, moves the clock or opens a route. Page files are refused or delayed by
 * routes that match the start of their names, which have to be set before the page is first
 * opened.
 */
import type { Page } from '@playwright/test';

import { faults } from '../../sandbox/traffic';
import { deliver, expect, goBack, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const text = (page: Page, content: string) => page.getByText(content, { exact: true });

test('an account finds its own side of the app, after a restart too', async ({ page, sandbox }) => {
  const { buyer, seller } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  // The second start finds what the first one left in the browser, and must come to the same side.
  for (let start = 1; start <= 2; start++) {
    await page.goto('/');
    await expect(text(page, 'SHOP')).toBeVisible();
    await expect(text(page, 'Settlements')).toBeHidden();
  }

  // The seller follows in the browser that has just served the buyer, so a side remembered from
  // before must not win.
  await signInBefore(page, sandbox, seller);
  for (let start = 1; start <= 2; start++) {
    await page.goto('/');
    await expect(text(page, 'Settlements')).toBeVisible();
  }
});

test("a guest gets the buyers' tabs, even after a refused sign-in as a seller", async ({
  page,
}) => {
  // An init script runs before the page's own scripts, so the app finds both entries at its first
  // read. The leftover `seller` must not outweigh the skipped sign-in.
  await page.addInitScript(() => {
    localStorage.setItem('tovi_skip_login_data', '{"device_is_login_skipped":true}');
    localStorage.setItem('screen_type', 'seller');
  });
  await page.goto('/');
  await expect(text(page, 'SHOP')).toBeVisible();
});

test('an account whose session has run out signs in again', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  // The browser still holds its sign-in, but the town no longer knows the session.
  sandbox.town.sessions.clear();
  for (let start = 1; start <= 2; start++) {
    await page.goto('/');
    await expect(page.getByPlaceholder('Enter Mobile No')).toBeVisible();
  }
  // Two starts but one logout: the first start has done away with the dead sign-in, so the second
  // has nothing left to end.
  expect(sandbox.traffic.to('accounts/logout')).toHaveLength(1);
});

test('settings that fail to load are asked for again', async ({ page, sandbox }) => {
  // Installed before the first load, so that the app sets its timers on this clock and
  // `fastForward` can fire them.
  await page.clock.install();
  sandbox.traffic.next('/settings', faults.errorPage);
  await page.goto('/');
  await expect.poll(() => sandbox.traffic.to('/settings').length).toBe(1);
  // Nothing is pressed or reloaded, so the second request can only come from a timer that falls
  // due within these 15 seconds.
  await page.clock.fastForward(15_000);
  await expect.poll(() => sandbox.traffic.to('/settings').length).toBe(2);
  await page.getByRole('link', { name: 'Terms & Conditions' }).press('Enter');
  // Asking again is not enough. The terms have to open in their frame, which shows that the late
  // settings are put to use.
  await expect(text(page, 'Invalid URL')).toHaveCount(0);
  await expect(page.locator('iframe')).toBeVisible();
});

test('maintenance stops the named version only, and until it is over', async ({
  page,
  sandbox,
}) => {
  const { maintenance } = sandbox.town;
  await page.clock.install();
  // The flag is on, but it names a version other than the one that runs here, so the tabs appear
  // as usual. With 1.0.0 below, the same flag stops the app.
  Object.assign(maintenance, { maintenanceFlag: true, androidVersion: '1.0.1' });
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await expect(text(page, 'SHOP')).toBeVisible();

  maintenance.androidVersion = '1.0.0';
  await page.reload();
  await expect(text(page, 'WE WILL BE BACK SHORTLY')).toBeVisible();
  await expect(text(page, 'SHOP')).toBeHidden();

  // In so low a window the notice has to scroll. A ratio of 1 demands that the whole link can be
  // brought into view, not just its edge.
  await page.setViewportSize({ width: 740, height: 360 });
  await text(page, 'WE WILL BE BACK SHORTLY').hover();
  await page.mouse.wheel(0, 500);
  await expect(page.getByRole('link')).toBeInViewport({ ratio: 1 });

  const failure = { status: 502, body: { message: 'Bad Gateway' } };
  // Holding the answer splits the check in two: the notice must stay while the request is pending,
  // and also after it has failed with 502. A failure says nothing about the end of the
  // maintenance.
  const answer = sandbox.traffic.hold('/app-maintenance-status', failure);
  // Counted before the clock moves, because the earlier loads have asked too. The next 60 seconds
  // must add exactly one request.
  const asked = sandbox.traffic.to('/app-maintenance-status').length;
  await page.clock.fastForward(60_000);
  await expect.poll(() => sandbox.traffic.to('/app-maintenance-status').length).toBe(asked + 1);
  await expect(text(page, 'WE WILL BE BACK SHORTLY')).toBeVisible();
  await deliver(page, answer);
  await expect(text(page, 'WE WILL BE BACK SHORTLY')).toBeVisible();

  maintenance.maintenanceFlag = false;
  // The app finds out by its own next request. There is no reload here, unlike at the start of the
  // maintenance.
  await page.clock.fastForward(60_000);
  await expect(text(page, 'SHOP')).toBeVisible();
});

test('an optional update can wait, a forced one cannot', async ({ page, context, sandbox }) => {
  const { settings } = sandbox.town;
  Object.assign(settings, {
    androidVersion: '1.0.3',
    androidLink: `${sandbox.origins[0]}/pages/faq`,
  });
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await expect(text(page, settings.message ?? '')).toBeVisible();
  await button(page, 'NO').click();
  await expect(text(page, 'SHOP')).toBeVisible();

  // 1.0.1 is lower than the version offered before but still above 1.0.0, at which the maintenance
  // test stops the app. The flag is the text `'true'`, not a boolean.
  Object.assign(settings, { androidVersion: '1.0.1', isHardUpdate: 'true' });
  await page.reload();
  const store = context.waitForEvent('page');
  await button(page, 'GO').click();
  expect((await store).url()).toBe(settings.androidLink);
  // Following the link does not count as having updated, so the notice stays and the tabs remain
  // out of reach.
  await expect(button(page, 'GO')).toBeVisible();
  await expect(text(page, 'SHOP')).toBeHidden();
});

test('a page that fails to load can be loaded again', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await expect(text(page, 'SHOP')).toBeVisible();
  // An aborted request fails as a lost connection does. Once the route is gone, the button alone
  // brings the page, without opening its route again.
  await page.route(/EditProfile-/, (route) => route.abort());
  await openRoute(page, 'EditProfile');
  await expect(button(page, 'TRY AGAIN')).toBeVisible();
  await page.unroute(/EditProfile-/);
  await button(page, 'TRY AGAIN').click();
  await expect(page.getByRole('heading', { name: 'PROFILE' })).toBeVisible();
});

test('a page of others, which may refuse to show in the app, opens in a new tab', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  const own = `${sandbox.origins[0]}/pages/faq`;
  await openRoute(page, 'WebViewScreen', { url: own });
  await expect(page.getByRole('heading', { name: 'HELP DESK' })).toBeVisible();
  await expect(button(page, 'OPEN IN A NEW TAB')).toBeHidden();

  // Both names lead to the same server, but to the browser they are different origins, so the same
  // page now counts as one of others.
  const url = own.replace('127.0.0.1', 'localhost');
  await openRoute(page, 'WebViewScreen', { url });
  const tab = page.context().waitForEvent('page');
  await button(page, 'OPEN IN A NEW TAB').click();
  expect((await tab).url()).toBe(url);
});

test("the browser's back button leads back through the pages", async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await expect(text(page, 'SHOP')).toBeVisible();
  const url = `${sandbox.origins[0]}/metadata.json`;
  await openRoute(page, 'WebViewScreen', { headerTitle: 'FIRST', url });
  await openRoute(page, 'RuduRaduzu');
  await expect(text(page, 'FIRST')).toBeHidden();
  await goBack(page);
  await expect(text(page, 'FIRST')).toBeVisible();
  await goBack(page);
  await expect(text(page, 'FIRST')).toBeHidden();
  await expect(text(page, 'SHOP')).toBeVisible();

  await openRoute(page, 'WebViewScreen', { headerTitle: 'FIRST', url });
  await openRoute(page, 'RuduRaduzu');
  await expect(text(page, 'FIRST')).toBeHidden();
  // Both steps are asked for in one go, so the second comes before the app has dealt with the
  // first. It must end with the tabs in view all the same.
  await page.evaluate(() => {
    history.back();
    history.back();
  });
  await expect(page.locator('iframe')).toBeVisible();
  await expect(text(page, 'SHOP')).toBeVisible();
});

test('a page stays in view until the next one is drawn, and has its focus back later', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await openRoute(page, 'DrawerHelpDesk');
  // The promise runs its function at once, so `arrive` is already the resolver when the route is
  // set. The test can then let the file through at a moment of its own choice.
  let arrive = () => {};
  const delay = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.route(/ContactUs-/, async (route) => {
    await delay;
    await route.continue();
  });
  const entry = button(page, 'Connect With Us');
  const request = page.waitForRequest(/ContactUs-/);
  await entry.press('Enter');
  // Makes sure that the next page is really being loaded. Without this wait, the old text could be
  // found merely because the press had not yet had an effect.
  await request;
  await expect(text(page, 'Delivery Policy')).toBeVisible();
  arrive();
  await expect(page.getByPlaceholder('Full Name')).toBeVisible();
  await expect(text(page, 'Delivery Policy')).toBeHidden();
  await goBack(page);
  await expect(entry).toBeFocused();
});

test('a double press on "Back" leaves the menu of the page below alone', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await openRoute(page, 'DrawerOrders');
  await openRoute(page, 'RuduRaduzu');
  // The second click falls when the page below may already be in view. A menu opened by it would
  // get in the way of the single press on "Menu" that follows.
  await button(page, 'Back').dblclick();
  await button(page, 'Menu').click();
  await expect(button(page, 'DASHBOARD')).toBeVisible();
});

test("a tab's button leads to the tab's first page, each time", async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  const tab = page.getByRole('tab', { name: 'PROFILE' });
  const edit = page.getByRole('button', { name: 'EDIT' });
  await tab.click();
  // The tab is already chosen when it is pressed in here, so the press has to lead back to its
  // first page instead of doing nothing. The second visit shows that this works more than once.
  for (let visit = 1; visit <= 2; visit++) {
    await edit.click();
    await expect(edit).toBeHidden();
    await tab.click();
    await expect(edit).toBeVisible();
  }
});

test("a seller's tab keeps its pages below others, until it is left", async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await expect(text(page, 'Settlements')).toBeVisible();
  await openRoute(page, 'EditProfile');
  const profile = text(page, 'PROFILE');
  await expect(profile).toBeVisible();

  await openRoute(page, 'ChangeAddress');
  await expect(profile).toBeHidden();
  await button(page, '+ ADD NEW ADDRESS').click();
  await expect(page.getByRole('heading', { name: 'ADD DELIVERY ADDRESS' })).toBeVisible();
  // The browser lets no test know the location.
  await button(page, 'OK').click();
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'SET LOCATION' })).toBeVisible();
  await goBack(page);
  await expect(profile).toBeVisible();

  await page.getByRole('tab', { name: 'Orders' }).click();
  // A count of 0 asks for more than `toBeHidden`, which also accepts an element that is still in
  // the document. While other pages lie on top, the profile need only be out of sight; once the
  // tab is left, it must be gone.
  await expect(profile).toHaveCount(0);
});

test('a page that only a newer release has opens after a restart', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await expect(text(page, 'SHOP')).toBeVisible();
  await page.route(/MyAddress-/, (route) => route.fulfill({ status: 404 }));
  await openRoute(page, 'DrawerMyAddress');
  await expect(button(page, 'TRY AGAIN')).toBeVisible();

  // The wait for `load` proves that the button restarts the app after a 404. The file stays
  // blocked until then, so the press can not succeed by simply fetching it again.
  const restart = page.waitForEvent('load');
  await button(page, 'TRY AGAIN').click();
  await restart;
  await page.unroute(/MyAddress-/);
  await openRoute(page, 'DrawerMyAddress');
  await expect(text(page, 'MY ADDRESSES')).toBeVisible();
});
