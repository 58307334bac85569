/*
 * Brings a call between a buyer and a shop to its end in several ways, and checks that both sides
 * are quiet afterwards and can talk again without a pause. The endings are a table of functions
 * from which a loop makes the tests, so a new ending needs just a new entry. A separate test
 * covers two tabs of one browser that ring together.
 */
import type { Page } from '@playwright/test';

import { answer, end, expectQuiet, ring, talk, test } from '../helpers/devices';
import { expect, press } from '../helpers/fixtures';

/**
 * Either press can take the other's button away or draw it anew, so neither waits for its own, and
 * nothing comes between finding and pressing it.
 */
const pressBoth = (...presses: [page: Page, label: string][]) =>
  Promise.all(
    presses.map(([page, label]) =>
      page.evaluate(
        (name) =>
          document
            .querySelectorAll<HTMLElement>(`[aria-label="${name}"]`)
            .forEach((button) => button.click()),
        label,
      ),
    ),
  );

/**
 * A key completes the title "nothing is left when …". Its function finds both pages idle, sets up
 * the call itself and returns once the ending is set off; waiting for its effect is left to the
 * loop.
 */
const endings: Record<string, (buyer: Page, shop: Page) => Promise<unknown>> = {
  async 'the shop declines'(buyer, shop) {
    await ring(buyer, shop);
    await press(shop, 'Decline');
  },
  async 'the buyer hangs up while it rings'(buyer, shop) {
    await ring(buyer, shop);
    await end(buyer).click();
  },
  async 'the buyer leaves the page while it rings'(buyer, shop) {
    await ring(buyer, shop);
    await buyer.reload();
  },
  async 'the shop answers as the buyer hangs up'(buyer, shop) {
    await ring(buyer, shop);
    await pressBoth([buyer, 'End call'], [shop, 'Answer']);
  },
  async 'both hang up at once'(buyer, shop) {
    await talk(buyer, shop);
    await pressBoth([buyer, 'End call'], [shop, 'End call']);
  },
  async 'the shop loads its page anew'(buyer, shop) {
    await talk(buyer, shop);
    await shop.reload();
  },
};

for (const [name, finish] of Object.entries(endings)) {
  test(`nothing is left when ${name}, and the next call works at once`, async ({ shop, buyer }) => {
    await finish(buyer, shop);
    await expectQuiet(buyer, shop);
    await talk(buyer, shop);
    await end(buyer).click();
    await expectQuiet(buyer, shop);
  });
}

test('an answer in one tab of the browser silences the others', async ({ shop, buyer }) => {
  // A page of the same context shares the shop's storage, so this tab rings as well.
  const tab = await shop.context().newPage();
  await tab.goto(shop.url());
  await ring(buyer, shop);
  await expect(answer(tab)).toBeVisible();
  await answer(shop).click();
  await expect(answer(tab)).toHaveCount(0);
  await expect(buyer.getByText('Connected on audio')).toBeVisible();
});
