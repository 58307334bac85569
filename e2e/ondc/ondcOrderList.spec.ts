/*
 * Browser tests for the seller's list of ONDC orders: its tabs, its search, its pages and how it
 * refreshes. The sandbox plays the server: a test changes the orders in `town`, while `traffic`
 * records the requests and can hold back or replace a reply. Each test signs in before the app is
 * first loaded, acts on the page and then compares what is shown with what was asked for. Holds
 * and replacement replies have to be set before the action that sends the request.
 */
import type { Page } from '@playwright/test';

import { both, ondcOrder } from '../../sandbox/town/ondc/orders';
import type { Sandbox } from '../../sandbox/server';
import { closeAlert, deliver, expect, leaveAndReturn, press, test } from '../helpers/fixtures';
import { signInBefore } from '../helpers/storedAccount';

const LIST = 'get-ondc-orders-list';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const cards = (page: Page) => page.getByText(/^Order Id: #/);

/** An order comes in, and a notice tells of it. */
function bringOrder({ town, push }: Sandbox) {
  // Numbered before the order is added, the notice after it, so both carry the same number: with
  // 45 orders the new one is 46 and the notice reads "Number 46".
  const order = ondcOrder(town.ondcOrders.length + 1, Date.now(), both('Created'));
  // New orders go to the front, where the town keeps its latest ones.
  town.ondcOrders.unshift(order);
  const notice = { title: 'New ONDC order', body: `Number ${town.ondcOrders.length}` };
  push(town.seller, { data: { type: 'ONDC_ORDER', id: order._id, ...notice } });
  return notice.body;
}

test('each tab shows its own orders, also after a late reply', async ({ page, sandbox }) => {
  const { traffic, town } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  await page.getByRole('button', { name: /^Completed: / }).click();
  await expect(tab(page, 'Completed')).toHaveAttribute('aria-selected', 'true');
  await expect(cards(page)).toHaveCount(6);

  // Held before the tab is opened, so the Overdue reply is still out when the seller has already
  // moved on to Pending.
  const overdue = traffic.hold('get-ondc-overdue-orders-list');
  await tab(page, 'Overdue').click();
  await tab(page, 'Pending').click();
  await expect(cards(page)).toHaveCount(6);
  // The texts are noted before the late reply is let in. Comparing them, and not just their
  // number, shows a list that was swapped for another of the same length.
  const shown = await cards(page).allTextContents();
  await deliver(page, overdue);
  await expect(cards(page)).toHaveText(shown);

  // 45 orders are three pages, and none comes twice.
  const pages = () => traffic.to(LIST).map(({ body }) => (body as { page: number }).page);
  await tab(page, 'All').click();
  const seen = new Set<string>();
  await expect
    .poll(async () => {
      // The texts are gathered over many rounds because cards scrolled out of view may no longer
      // be on the page. A set counts a card once however often it is seen, so its size grows to 45
      // only when 45 different cards have come by.
      (await cards(page).allTextContents()).forEach((text) => seen.add(text));
      // In one step: a row can leave the list at any moment.
      await cards(page)
        .last()
        .evaluate((card) => card.scrollIntoView());
      return seen.size;
    })
    .toBe(town.ondcOrders.length);
  // Just the last three requests count, since the list may have been asked for earlier in this
  // test. A page asked for twice would push page 1 out of the three.
  expect(pages().slice(-3)).toEqual([1, 2, 3]);
});

test('a search keeps what is typed, and a failure never traps the seller', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  await tab(page, 'Orders').click();
  const search = page.getByPlaceholder('Search by Customer Name/Order ID');
  await expect(cards(page).first()).toBeVisible();
  // Counted after the first cards are visible, so that the five typed characters can be shown to
  // cost one request together and not one each.
  const before = traffic.to(LIST).length;
  await search.pressSequentially('20041');
  await expect(cards(page)).toHaveCount(1);
  await expect(search).toBeFocused();
  expect(traffic.to(LIST)).toHaveLength(before + 1);

  // Two failures wait in line, one for each of the next two requests. The first is told in an
  // alert, the second in the page itself without an OK button, and TRY AGAIN then gets a real
  // reply.
  traffic.next(LIST, { status: 400, body: { message: 'We are counting your orders.' } });
  traffic.next(LIST, { status: 400, body: { message: 'We are still counting.' } });
  await tab(page, 'Riri').click();
  await closeAlert(page, 'We are counting your orders.');
  await expect(page.getByText('We are still counting.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'OK' })).toHaveCount(0);
  await press(page, 'TRY AGAIN');
  await expect(cards(page)).toHaveCount(1);
  await expect(search).toHaveValue('20041');
});

test('orders that come in show by themselves, and the list keeps its place', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  // The notice is sent to the seller's device, so the app must have handed in its device token
  // before an order is brought.
  await expect.poll(() => traffic.to('/user/updateDeviceToken').length).toBeGreaterThan(0);
  const total = page.getByRole('button', { name: /^ONDC Orders: \d/ });
  // Takes the first run of digits from the label, so "ONDC Orders: 45" gives 45 and 46 is expected
  // next. A missing label gives NaN, which fails the comparison below.
  const before = Number((await total.getAttribute('aria-label'))?.match(/\d+/)?.[0]);
  bringOrder(sandbox);
  await expect(total).toHaveAccessibleName(`ONDC Orders: ${before + 1}`);

  await tab(page, 'Orders').click();
  await expect(cards(page).first()).toContainText('#TOVI-ONDC-20046');
  const pages = () => traffic.to(LIST).map(({ body }) => (body as { page: number }).page);
  const oldest = page.getByText('#TOVI-ONDC-20001');
  // One scroll reaches only the end of what is loaded so far. The whole step is repeated until the
  // oldest order is in view, and the short timeout lets a round that came too early fail fast and
  // scroll again.
  await expect(async () => {
    await cards(page)
      .last()
      .evaluate((card) => card.scrollIntoView());
    await expect(oldest).toBeInViewport({ timeout: 500 });
  }).toPass();
  expect(pages()).toEqual([1, 2, 3]);

  // An open order stays as it is.
  await page.getByRole('button', { name: 'View Order' }).last().click();
  await expect(page.getByText('Total Amount')).toBeVisible();
  const notice = bringOrder(sandbox);
  await expect(page.getByText(notice)).toBeVisible();
  // The notice has arrived, yet no page was asked for again while the order is open.
  expect(pages()).toEqual([1, 2, 3]);
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  // Closing the order makes up for it: all three loaded pages are read again, not just the first,
  // which is why the oldest order can still be in view. The tab then counts 45 + 2 = 47.
  await expect.poll(pages).toEqual([1, 2, 3, 1, 2, 3]);
  await expect(tab(page, 'All')).toHaveText(/\(47\)/);
  await expect(oldest).toBeInViewport();

  // Meant for the refresh on coming back. It ends after page 1 fails, and the seller keeps the old
  // list and his place in it without being told.
  traffic.next(LIST, { status: 400, body: { message: 'We are counting your orders.' } });
  await leaveAndReturn(page);
  await expect.poll(pages).toEqual([1, 2, 3, 1, 2, 3, 1]);
  await expect(oldest).toBeInViewport();
  await expect(page.getByText('We are counting your orders.')).toHaveCount(0);
});
