/*
 * Checks the shop search: when typing becomes a request, how the list pages and refreshes, and
 * what happens to favourites and late replies. openSearch brings up the page with no shops on it,
 * and filling the field is what starts a search. The requests are read back from the sandbox's
 * log, so the tests know what was asked as well as what is shown.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { closeAlert, deliver, expect, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore, skipSignInBefore } from '../helpers/storedAccount';

const LIST = '/storelist/nearby';
const field = (page: Page) => page.getByPlaceholder('Enter shop name');
const heart = (page: Page) => page.getByRole('button', { name: 'Favourite' });
/**
 * The cast is not checked at run time. userId is optional because a guest's search goes out
 * without it.
 */
const searches = ({ traffic }: Sandbox) =>
  traffic.to(LIST).map(({ body }) => body as { search?: string; page: number; userId?: string });

async function openSearch(page: Page) {
  await page.goto('/');
  await openRoute(page, 'Search');
  await expect(page.getByText('No Shops Found!')).toBeVisible();
}

test('letters typed quickly are one search; a guest stays unnamed and sees the shops', async ({
  page,
  sandbox,
}) => {
  await skipSignInBefore(page);
  await openSearch(page);

  await page.clock.install();
  // The clock can be paused only at a time ahead of its own, so the target lies a minute on.
  await page.clock.pauseAt(Date.now() + 60_000);
  await field(page).pressSequentially('as');
  // A search waits for 500 ms without typing. At 499 ms the "h" starts the wait again, another 499
  // ms still send nothing, and the one after that sends a single search for "ash".
  await page.clock.runFor(499);
  await field(page).press('h');
  await page.clock.runFor(499);
  expect(searches(sandbox)).toEqual([]);
  await page.clock.runFor(1);
  // The page's timers stand still until the clock resumes, including those that showing the result
  // may need.
  await page.clock.resume();

  await expect(page.getByText('Asha Sweets')).toBeVisible();
  expect(searches(sandbox)).toEqual([expect.objectContaining({ search: 'ash', page: 1 })]);
  expect(searches(sandbox)[0]).not.toHaveProperty('userId');

  await heart(page).click();
  await expect(page.getByText('Log In / Sign Up to your Tovi account to continue')).toBeVisible();
});

test('the list pages, refreshes and says when it is empty', async ({ page, sandbox }) => {
  const { accounts, buyer, seller } = sandbox.town;
  // Twelve shops need more than one page: ten come first, and scrolling has to fetch the other
  // two. Each copy gets an _id and a name of its own.
  for (let number = 1; number <= 12; number += 1) {
    accounts.push({ ...seller, _id: `stall-${number}`, storeName: `Stall ${number}` });
  }
  await signInBefore(page, sandbox, buyer);
  await openSearch(page);
  await field(page).fill('stall');
  const shops = page.getByText(/^Stall \d+$/);
  await expect(shops).toHaveCount(10);
  const heading = page.getByText('LISTED SHOPS');
  // Remembers where the heading rests, to tell later that the list is back at its top and to know
  // where to pull.
  const top = (await heading.boundingBox())!;
  await shops.last().hover();
  await page.mouse.wheel(0, 2000);
  await expect(page.getByText('Stall 12')).toBeAttached();
  expect(searches(sandbox).slice(0, 2)).toMatchObject([{ page: 1 }, { page: 2 }]);

  await page.mouse.wheel(0, -4000);
  // The list is still moving, and can be pulled down at its top only.
  await expect.poll(() => heading.boundingBox()).toEqual(top);
  // Removes eleven entries starting twelve from the end, so Stall 1 to Stall 11 go and Stall 12 is
  // left for the refresh to find.
  accounts.splice(-12, 11);
  await page.mouse.move(top.x + 10, top.y + 5);
  await page.mouse.down();
  // The pull is made in five moves, so that it reaches the page as a drag and not as one jump.
  await page.mouse.move(top.x + 10, top.y + 200, { steps: 5 });
  await page.mouse.up();
  await expect(shops).toHaveCount(1);

  await field(page).fill('nowhere');
  await expect(page.getByText('No Shops Found!')).toBeVisible();
});

test('a favourite stays after a restart; one that is not saved goes back', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  const isFilled = (is: boolean) => expect(heart(page)).toHaveAttribute('aria-pressed', String(is));
  const find = async () => {
    await openSearch(page);
    await field(page).fill('gopal');
  };
  await find();
  await isFilled(false);
  // With the refusal held back, the heart can be seen filled before the server has answered, and
  // then seen to go back.
  const refusal = sandbox.traffic.hold('/user/favshop', {
    status: 500,
    body: { message: 'Closed' },
  });
  await heart(page).click();
  await isFilled(true);
  refusal.release();
  await closeAlert(page, 'Closed');
  await isFilled(false);

  await heart(page).click();
  await isFilled(true);
  // The heart fills before the server has answered, so the saved favourite is awaited here.
  // Reloading sooner could overtake it.
  await expect
    .poll(() => sandbox.town.favourites[sandbox.town.buyer._id])
    .toContain('account-gopal');
  await find();
  await isFilled(true);
});

test('a reply that comes late changes nothing', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await openSearch(page);
  const late = sandbox.traffic.hold(LIST);
  await field(page).fill('asha');
  // Makes sure that the first search has gone out and taken the hold. Otherwise the second fill
  // could replace the text during the typing delay, and the held reply would belong to "gopal".
  await expect.poll(() => searches(sandbox)).toHaveLength(1);

  await field(page).fill('gopal');
  await expect(page.getByText('Gopal Book Depot')).toBeVisible();
  await deliver(page, late);
  await expect(page.getByText('Gopal Book Depot')).toBeVisible();
  await expect(page.getByText('Asha Sweets')).toBeHidden();
});

test("a shop of the web shop opens on the app's own page", async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await page.frameLocator('iframe').getByRole('link', { name: 'Asha Sweets' }).click();
  await expect(page.locator('iframe')).toBeHidden();
});
