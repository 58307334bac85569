/*
 * Browser tests for the seller's settlements and for the hub that leads to order lists and the web
 * console. The first follows the list through a failed load, a filter, a search and the details of
 * single orders, comparing each view with the last request sent. The second changes a setting in
 * the sandbox, after which the Settlements tab shows the console in a frame instead. Both start
 * signed in on the home page, in a window as narrow as a phone.
 */
import type { Page } from '@playwright/test';

import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

test.use({ viewport: { width: 360, height: 740 } });

const LIST = '/sellerOndc/fetch-ondc-settlements';
const rows = (page: Page) => page.getByRole('button', { name: /^Order Id:/ });

test.beforeEach(async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
});

test('a seller looks up what an order brings', async ({ page, sandbox }) => {
  const { traffic, town } = sandbox;
  // Looks up the latest request at the time of the call, so it is used after the page shows the
  // result of that request.
  const asked = () => traffic.to(LIST).at(-1)?.body;
  traffic.next(LIST, faults.errorPage);
  await page.getByRole('tab', { name: 'Settlements' }).click();
  await expect(page.getByText('The list could not be loaded.')).toBeVisible();
  // A failed load must not look like earnings of nothing.
  await expect(page.getByText('₹0.00')).toHaveCount(0);
  await press(page, 'TRY AGAIN');
  await expect(rows(page).first()).toContainText('#TOVI-ONDC-20045  V1.2.0');
  expect(asked()).toMatchObject({ page: 1, limit: 20, status: '', userId: 'account-asha' });

  await page.getByRole('button', { name: /^Settlement Received/ }).click();
  await expect(rows(page).first()).toContainText('#TOVI-ONDC-20035');
  expect(asked()).toMatchObject({ page: 1, status: 'completed' });

  const search = page.getByLabel('Search by Customer Name/Order ID');
  // Seven letters are typed and one request is allowed for them, so typing has to pause before the
  // list is asked for.
  const before = traffic.to(LIST).length;
  await search.pressSequentially('rukmini');
  await expect(rows(page)).toHaveCount(1);
  await expect(search).toBeFocused();
  expect(traffic.to(LIST)).toHaveLength(before + 1);
  await search.fill('nobody');
  await expect(page.getByText('No Payment Yet!')).toBeVisible();
  // The search for "nobody" would otherwise stay in force and leave the list empty for the next
  // steps.
  await press(page, 'Clear');

  // Orders of either version of the protocol come from their own service, and never another's.
  await page.getByRole('button', { name: /^Total Earnings/ }).click();
  await expect(rows(page).first()).toContainText('20045');
  await rows(page).first().click();
  await expect(page.getByRole('dialog')).toContainText(town.ondcOrders[0]!.customerName!);
  await press(page, 'Close');
  // Meant for the second order. While it fails, its dialog must not show the customer of the first
  // order, which was open just before.
  traffic.next('/get-single-order-detail', { status: 404, body: { message: 'Order is archived' } });
  await rows(page).nth(1).click();
  await expect(page.getByText('Order is archived')).toBeVisible();
  await expect(page.getByRole('dialog')).not.toContainText(town.ondcOrders[0]!.customerName!);
  await press(page, 'TRY AGAIN');
  await expect(page.getByRole('dialog')).toContainText(town.ondcOrders[1]!.customerName!);
  // The first row, marked V1.2.0, is asked for at one service, the second at the other. The second
  // path stands twice because of the failure and TRY AGAIN, and the retry must not switch to the
  // first service.
  expect(traffic.to('/get-single-order-detail').map(({ path }) => path)).toEqual([
    '/ondc-seller/get-single-order-detail',
    '/dashboard/ondc-seller/get-single-order-detail',
    '/dashboard/ondc-seller/get-single-order-detail',
  ]);
});

test('the hub leads to the lists of orders and to the web console', async ({ page, sandbox }) => {
  const { town } = sandbox;
  // The console runs in a frame of its own, so its content is out of reach for locators on the
  // page.
  const consolePage = page.frameLocator('iframe');
  await openRoute(page, 'SellerOrdersScreen');
  await press(page, 'ONDC ORDERS');
  await expect(page.getByRole('heading', { name: 'Seller App' })).toBeVisible();
  await expect(consolePage.getByText('TOVI-ONDC-20045')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'BUYER ORDERS');
  await expect(page.getByRole('heading', { name: 'BUYER ORDERS' })).toBeVisible();

  town.settings.showOndcWebView = { showOndcSettlementWebView: true };
  // The setting is changed in the sandbox, so the app has to load again to learn of it. Holding
  // the reply makes sure that the tab is pressed after the new setting has come in.
  const settings = sandbox.traffic.hold('/settings');
  await page.reload();
  await deliver(page, settings);
  await page.getByRole('tab', { name: 'Settlements' }).click();
  await expect(page.getByRole('heading', { name: 'ONDC SETTLEMENTS' })).toBeVisible();
  await expect(consolePage.getByText('TOVI-ONDC-20045')).toBeVisible();
  await press(page, 'Tovi');
  await expect(page.getByRole('heading', { name: 'ONDC SETTLEMENTS' })).toBeHidden();
  // From here on the console cannot be loaded. The tab was left before, so opening it again sends
  // a fresh request that fails and leads to the alert.
  await page.route('**/console/**', (route) => route.abort());
  await page.getByRole('tab', { name: 'Settlements' }).click();
  await closeAlert(page, 'Invalid URL');
});
