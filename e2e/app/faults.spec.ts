/*
 * Puts the app through lost replies, a silent server, error pages and double presses, and checks
 * that each action happens once and ends in a clear state. A test signs in or opens the sign-in
 * page, scripts the next matching request through the sandbox's traffic, and then presses. The
 * result is read in the page and, where something was changed, in the town's data as well. Where a
 * time limit matters, the browser's clock is replaced before the first page loads and then moved
 * on by hand.
 */
import type { Locator, Page } from '@playwright/test';

import type { Town } from '../../sandbox/town';
import { faults } from '../../sandbox/traffic';
import { expect, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

/** Both presses are handled before anything is drawn anew. */
const pressTwice = (button: Locator) =>
  button.evaluate((element: HTMLElement) => {
    // Both clicks run in one go inside the page. Two ordinary Playwright clicks would be separate
    // steps, between which the app could already have disabled the button.
    element.click();
    element.click();
  });

/**
 * Exact, because a name otherwise matches as a part and in any case: Delete would also find the
 * button Delete HOME.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

const alertWith = (page: Page, text: string) =>
  page.locator('[role=dialog], [role=alertdialog]').filter({ hasText: text });

test('two presses and a lost reply make one address and one review', async ({ page, sandbox }) => {
  const { addressBooks, buyer, reviews } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await page.goto('/');
  await openRoute(page, 'DrawerMyAddress');
  await press(page, '+ ADD NEW ADDRESS');
  // The browser lets no test know the location.
  await press(page, 'OK');
  await press(page, 'Change');
  await page.getByPlaceholder('Search a new address.').fill('signal');
  await page.getByRole('button', { name: 'Signal Street' }).click();
  await press(page, 'CONFIRM LOCATION');
  // Taken just before the faulty request, so that the check below counts what the two presses and
  // any repeated request have added.
  const count = addressBooks[buyer._id]!.length;
  sandbox.traffic.next('POST /api/v1/user/address', faults.replyLost);
  await pressTwice(button(page, 'CONFIRM ADDRESS'));
  await expect(page.getByRole('heading', { name: 'MY ADDRESSES' })).toBeVisible();
  // One more and no further: the second press and a repeat after the lost reply could each have
  // made another address.
  expect(addressBooks[buyer._id]).toHaveLength(count + 1);

  await page.goto('/stores?id=account-asha');
  await press(page, 'Add a review');
  await page.getByRole('radio', { name: '4 stars' }).click();
  await page.getByLabel('Write a review').last().fill('Crisp and fresh');
  sandbox.traffic.next('POST /api/v1/review', faults.replyLost);
  await pressTwice(button(page, 'SUBMIT'));
  await expect(page.getByText('review created successfully.')).toBeVisible();
  expect(reviews.filter(({ review }) => review === 'Crisp and fresh')).toHaveLength(1);
});

/**
 * One row of the table below. The open function brings the page to where the button named in
 * confirm can be pressed, request selects the call whose reply is lost, and isDone looks in the
 * town's data and not at the page.
 */
interface Removal {
  what: string;
  open: (page: Page) => Promise<void>;
  confirm: string;
  /**
   * Starts with the method where that is needed to tell calls apart: the address path also takes
   * the POST that adds an address.
   */
  request: string;
  isDone: (town: Town) => boolean;
}

const removals: Removal[] = [
  {
    what: 'an address',
    async open(page) {
      await page.goto('/');
      await openRoute(page, 'DrawerMyAddress');
      await press(page, 'Delete HOME');
    },
    confirm: 'Delete',
    request: 'DELETE /api/v1/user/address',
    // Also true for an empty book, so it doesn't matter whether HOME was the only address.
    isDone: ({ addressBooks, buyer }) =>
      addressBooks[buyer._id]!.every(({ tag }) => tag !== 'HOME'),
  },
  {
    what: 'a favourite',
    async open(page) {
      await page.goto('/stores?id=account-asha');
      await press(page, 'Favourite');
    },
    confirm: 'REMOVE',
    request: 'DELETE /api/v1/user/favshop',
    isDone: ({ favourites, buyer }) => !favourites[buyer._id]!.includes('account-asha'),
  },
  {
    what: 'the account',
    async open(page) {
      await page.goto('/');
      await openRoute(page, 'AccountDelete');
      await page.getByRole('radio', { name: 'Bad experience' }).click();
    },
    confirm: 'CONFIRM',
    request: '/user/removeuser',
    // Compares the object itself, since the list holds the very account that buyer refers to.
    isDone: ({ accounts, buyer }) => !accounts.includes(buyer),
  },
];

// Declares one test for each row. The text in what becomes part of the title, so it must differ
// from row to row.
for (const { what, open, confirm, request, isDone } of removals) {
  test(`${what} is removed without a false alarm when the reply is lost`, async ({
    page,
    sandbox,
  }) => {
    const { traffic, town } = sandbox;
    await signInBefore(page, sandbox, town.buyer);
    await open(page);
    traffic.next(request, faults.replyLost);
    // Listening starts before the presses, or the failure could pass unnoticed.
    const lost = page.waitForEvent('requestfailed');
    await pressTwice(button(page, confirm));
    // Until the reply is really lost, the checks below would pass without having tested anything.
    await lost;
    // With no loader left the app has finished dealing with the failure, so a missing alert now
    // means that none is coming.
    await expect(page.locator('[aria-busy=true], [role=progressbar]')).toHaveCount(0);
    await expect(alertWith(page, 'Please try again')).toHaveCount(0);
    expect(isDone(town)).toBe(true);
  });
}

test('a profile is saved without a false alarm when the reply is lost', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  await signInBefore(page, sandbox, town.buyer);
  await page.goto('/');
  await openRoute(page, 'EditProfile');
  await page.getByLabel('Name', { exact: true }).fill('Meera T');
  traffic.next('/accounts/edit', faults.replyLost);
  await pressTwice(button(page, 'Update'));
  // The form closes by itself although its reply was lost; the name in the town then shows that
  // the save did take place.
  await expect(page.getByRole('heading', { name: 'PROFILE' })).toBeHidden();
  expect(town.buyer.name).toBe('Meera T');
});

test('an app that is reloaded while its account is deleted ends on sign-in', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  await signInBefore(page, sandbox, town.buyer);
  await page.goto('/');
  await openRoute(page, 'AccountDelete');
  await page.getByRole('radio', { name: 'Bad experience' }).click();
  // The server deletes the account but gives no reply, so the app is left waiting for a
  // confirmation.
  traffic.next('/user/removeuser', { acts: true, silent: true });
  await press(page, 'CONFIRM');
  // The reload must come after the deletion. Otherwise the app would start again with an account
  // that still exists.
  await expect.poll(() => town.accounts).not.toContain(town.buyer);
  await page.reload();
  await expect(page.getByPlaceholder('Enter Mobile No')).toBeVisible();
});

test('a sign-out shows that it goes on, and ends when the server stays silent', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  // Installed before the page is opened, so that the timers the app sets are the ones moved on
  // below.
  await page.clock.install();
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  await press(page, 'Menu');
  await press(page, 'LOGOUT');
  traffic.next('/accounts/logout', faults.silent);
  await pressTwice(page.getByRole('dialog').getByRole('button', { name: 'LOGOUT' }));
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
  // Two presses make one request. This also waits until it has been sent, since moving the clock
  // earlier could skip past a time limit that hasn't started.
  await expect.poll(() => traffic.to('/accounts/logout').length).toBe(1);
  // Thirty seconds pass at once for the page. The app has to give up by then and sign out without
  // the server's answer.
  await page.clock.fastForward(30_000);
  await expect(page.getByPlaceholder('Enter Mobile No')).toBeVisible();
});

test('the app starts though nobody says whether there is maintenance', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  await page.clock.install();
  await signInBefore(page, sandbox, town.buyer);
  traffic.next('/app-maintenance-status', faults.silent);
  await page.goto('/');
  await expect.poll(() => traffic.to('/app-maintenance-status').length).toBe(1);
  // Ten seconds without an answer must be enough for the app to go on and show the shop.
  await page.clock.fastForward(10_000);
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
});

test('a sign-in ends when the server stays silent, and tells nothing of error pages', async ({
  page,
  sandbox: { traffic, town },
}) => {
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('radio', { name: 'BUYER' }).click();
  await page.getByPlaceholder('Enter Mobile No').fill(town.buyer.mobile!);
  traffic.next('/request-otp', faults.silent);
  await pressTwice(page.getByRole('button', { name: /^LOGIN AS/ }));
  await expect.poll(() => traffic.to('/request-otp').length).toBe(1);
  await page.clock.fastForward(30_000);
  await expect(alertWith(page, 'Please try again')).toBeVisible();
  await alertWith(page, 'Please try again').getByRole('button').click();

  await page.getByRole('button', { name: /^LOGIN AS/ }).click();
  await page.getByLabel('One-time code').fill('123456');
  // The login gets an error page in place of a proper answer. The user should see the general
  // message and nothing of that page.
  traffic.next('/accounts/login', faults.errorPage);
  await press(page, 'VERIFY');
  await expect(alertWith(page, 'Please try again')).toBeVisible();
  await alertWith(page, 'Please try again').getByRole('button').click();
  // The same code is sent again without being typed anew, so the failed login must have left the
  // form as it was.
  await press(page, 'VERIFY');
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  // One request went unanswered and one was answered, which makes two. The double press and the
  // failed login add none.
  expect(traffic.to('/request-otp')).toHaveLength(2);
});
