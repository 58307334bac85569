import type { Page } from '@playwright/test';

import { closeAlert, deliver, expect, press, test } from '../helpers/fixtures';
import { signInBefore } from '../helpers/storedAccount';

const LIST = 'get-ondc-orders-list';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const cards = (page: Page) => page.getByText(/^Order Id: #/);

test('each tab shows its own orders, also after a late reply', async ({ page, sandbox }) => {
  const { traffic, town } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  await page.getByRole('button', { name: /^Completed: / }).click();
  await expect(tab(page, 'Completed')).toHaveAttribute('aria-selected', 'true');
  await expect(cards(page)).toHaveCount(6);

  const overdue = traffic.hold('get-ondc-overdue-orders-list');
  await tab(page, 'Overdue').click();
  await tab(page, 'Pending').click();
  await expect(cards(page)).toHaveCount(6);
  const shown = await cards(page).allTextContents();
  await deliver(page, overdue);
  await expect(cards(page)).toHaveText(shown);

  // 45 orders are three pages, and none comes twice.
  const pages = () => traffic.to(LIST).map(({ body }) => (body as { page: number }).page);
  await tab(page, 'All').click();
  const seen = new Set<string>();
  await expect
    .poll(async () => {
      (await cards(page).allTextContents()).forEach((text) => seen.add(text));
      // In one step: a row can leave the list at any moment.
      await cards(page)
        .last()
        .evaluate((card) => card.scrollIntoView());
      return seen.size;
    })
    .toBe(town.ondcOrders.length);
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
  const before = traffic.to(LIST).length;
  await search.pressSequentially('20041');
  await expect(cards(page)).toHaveCount(1);
  await expect(search).toBeFocused();
  expect(traffic.to(LIST)).toHaveLength(before + 1);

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
