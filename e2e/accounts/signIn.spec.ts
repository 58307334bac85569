/*
 * Signs buyers, sellers and guests in through the app's own pages, and checks that wrong codes,
 * double presses, lost connections and restarts leave them in the right place. Most tests go
 * through openSignIn, askForCode and enterCode in that order, since each leaves the page that the
 * next one needs. The others start from a stored sign-in or a stored skip. Settings of the
 * sandbox's town are changed before the page loads, and its recorded traffic tells how many
 * requests a press really caused.
 */
import type { Page } from '@playwright/test';

import type { Traffic } from '../../sandbox/traffic';
import { expect, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore, skipSignInBefore } from '../helpers/storedAccount';

/**
 * The space is deliberate input: the request must carry +919876543210.
 */
const NEW_NUMBER = '98765 43210';

/**
 * Waits until the side is checked, because the label of the login button and the account's side
 * depend on it.
 */
async function openSignIn(page: Page, side: 'SELLER' | 'BUYER') {
  await page.goto('/');
  await page.getByRole('radio', { name: side }).click();
  await expect(page.getByRole('radio', { name: side })).toBeChecked();
}

/**
 * The pattern fits the button of either side, so the caller's choice in openSignIn stands.
 */
async function askForCode(page: Page, number: string) {
  await page.getByPlaceholder('Enter Mobile No').fill(number);
  await page.getByRole('button', { name: /^LOGIN AS/ }).click();
}

/**
 * Takes any text, not just digits: one test enters a whole message and leaves it to the app to
 * find 123456 in it.
 */
async function enterCode(page: Page, code: string) {
  await page.getByLabel('One-time code').fill(code);
  await page.getByRole('button', { name: 'VERIFY' }).click();
}

/**
 * Gives the bodies in recorded order, so a test can check both their content and their number.
 */
const sentTo = (traffic: Traffic, path: string) => traffic.to(path).map(({ body }) => body);

/**
 * Alerts may have either role. The text may be just a part of the message, and its case does not
 * matter.
 */
const alertWith = (page: Page, text: string) =>
  page.locator('[role=dialog], [role=alertdialog]').filter({ hasText: text });

/**
 * Counts instead of looking for visibility, so the same alert shown twice fails. The final count
 * keeps later presses from meeting a dialog that is still closing.
 */
async function closeAlert(page: Page, text: string) {
  await expect(alertWith(page, text)).toHaveCount(1);
  await alertWith(page, text).getByRole('button').click();
  await expect(alertWith(page, text)).toHaveCount(0);
}

test('a buyer signs in and finds the shops, now and after a restart', async ({ page, sandbox }) => {
  await openSignIn(page, 'BUYER');
  await askForCode(page, `+91 ${sandbox.town.buyer.mobile}`);
  await expect(page.getByText(`OTP sent to ${sandbox.town.buyer.phone}`)).toBeVisible();
  await enterCode(page, 'Your code for Tovi is 123456.');

  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
});

test('a guest looks around, and signs in once it is asked for', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  await page.reload();
  await openRoute(page, 'SellerDetails', { vendorId: 'account-asha' });
  await page.getByRole('button', { name: 'Favourite' }).click();
  await page.getByRole('button', { name: 'LOG IN / SIGN UP' }).click();

  const buyers = page.getByRole('radio', { name: 'BUYER' });
  await expect(buyers).toBeChecked();
  // The arrow keys go to SELLER and back, so the sign-in that follows also shows that the choice
  // works by keyboard.
  await buyers.press('ArrowLeft');
  await page.getByRole('radio', { name: 'SELLER' }).press('ArrowRight');
  await askForCode(page, sandbox.town.buyer.mobile ?? '');
  await enterCode(page, '123456');
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  await openRoute(page, 'Profile');
  await expect(page.getByRole('heading', { name: sandbox.town.buyer.name })).toBeVisible();
});

test("a guest's profile tab leads straight to signing in", async ({ page }) => {
  await skipSignInBefore(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await page.getByRole('button', { name: 'LOGIN' }).click();
  await expect(page.getByPlaceholder('Enter Mobile No')).toBeVisible();
});

test('a new number leads to its profile, now and after a restart', async ({ page, sandbox }) => {
  await openSignIn(page, 'BUYER');
  await askForCode(page, NEW_NUMBER);
  await enterCode(page, '123456');

  await expect(page.getByRole('heading', { name: 'PROFILE' })).toBeVisible();
  // An array has to match in length too, so this also proves that the code was asked for once.
  expect(sentTo(sandbox.traffic, 'request-otp')).toMatchObject([{ phone: '+919876543210' }]);
  await page.reload();
  await expect(page.getByRole('heading', { name: 'PROFILE' })).toBeVisible();
});

test('a new seller is led to the registration of his shop', async ({ page }) => {
  await openSignIn(page, 'SELLER');
  await askForCode(page, NEW_NUMBER);
  await enterCode(page, '123456');
  await expect(page.getByText('Waiting for the OTP')).toHaveCount(0);
  await expect(page.getByText('Get Ready')).toHaveCount(0);
});

test("the buyers' side tells a seller where to sign in, each time", async ({ page, sandbox }) => {
  await openSignIn(page, 'BUYER');
  await askForCode(page, sandbox.town.seller.mobile ?? '');
  await enterCode(page, '123456');
  await expect(alertWith(page, 'You are a seller')).toBeVisible();
  await closeAlert(page, 'This number has a shop. Please login as a seller.');
  // The same code is checked again without typing, and the alert must come back instead of
  // counting as already told.
  await page.getByRole('button', { name: 'VERIFY' }).click();
  await closeAlert(page, 'This number has a shop. Please login as a seller.');
});

test('a wrong code is told once, and can be corrected', async ({ page, sandbox }) => {
  await openSignIn(page, 'BUYER');
  await askForCode(page, sandbox.town.buyer.mobile ?? '');
  await enterCode(page, '654321');
  await closeAlert(page, 'Please enter valid OTP.');
  await expect(page.getByLabel('One-time code')).toHaveValue('654321');
  await page.getByLabel('One-time code').press('End');
  // Added behind the wrong code in a single input event, so the field is offered 654321123456 and
  // has to settle on the new code.
  await page.keyboard.insertText('123456');
  await page.getByRole('button', { name: 'VERIFY' }).click();
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
});

test('a code that does not arrive can be asked for again', async ({ page, sandbox }) => {
  // Installed before the page loads, so that the countdown runs on the controlled clock from its
  // start.
  await page.clock.install();
  await openSignIn(page, 'BUYER');
  await askForCode(page, NEW_NUMBER);
  const resend = page.getByRole('button', { name: 'RESEND OTP' });
  await expect(resend).toBeDisabled();
  // Something has to be in the field, or its being empty after the resend would prove nothing.
  await page.getByLabel('One-time code').fill('12');
  // Jumps past the wait of 60 seconds and stops the clock there. The new countdown therefore
  // stands still at 60 Sec and can be read without a race.
  await page.clock.pauseAt(Date.now() + 61_000);
  await resend.click();
  await expect(page.getByText('Waiting for the OTP... 60 Sec')).toBeVisible();
  await expect(page.getByLabel('One-time code')).toHaveValue('');
  // The page may change before the request is recorded, hence the polling.
  await expect.poll(() => sentTo(sandbox.traffic, 'request-otp')).toHaveLength(2);
});

/** Runs in the browser, and does what its own translation does. */
function translate() {
  // The function is sent to the browser as source, so it can use nothing from this module.
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const found: Node[] = [];
  // All text nodes are collected first: replacing one during the walk would detach the walker's
  // current node and end the walk early.
  while (texts.nextNode()) found.push(texts.currentNode);
  for (const text of found) {
    const font = document.createElement('font');
    font.textContent = text.textContent;
    // The old node leaves the page, so code that kept hold of it would go on writing where nobody
    // sees it.
    text.parentNode?.replaceChild(font, text);
  }
}

test('the code page counts on when the browser translates it', async ({ page, sandbox }) => {
  sandbox.town.settings.changeNumberDelayDuration = 5;
  await page.clock.install();
  await openSignIn(page, 'BUYER');
  // A clock can only be paused at a time still ahead, hence the extra second. From here on time
  // passes in runFor alone.
  await page.clock.pauseAt(Date.now() + 1000);
  await askForCode(page, NEW_NUMBER);
  await expect(page.getByText('Waiting for the OTP')).toBeVisible();
  await page.evaluate(translate);
  // Four of the five seconds pass, which leaves 1 Sec; the last one frees the button.
  await page.clock.runFor(4000);
  await expect(page.getByText('Waiting for the OTP... 1 Sec')).toBeVisible();
  await page.clock.runFor(1000);
  await expect(page.getByRole('button', { name: 'RESEND OTP' })).toBeEnabled();
});

test('two presses in one turn ask for one code, and check it once', async ({ page, sandbox }) => {
  const pressTwice = (name: string) =>
    page.getByRole('button', { name }).evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
  // A wait of one second lets the resend be tried without a controlled clock.
  sandbox.town.settings.changeNumberDelayDuration = 1;
  await openSignIn(page, 'BUYER');
  await page.getByPlaceholder('Enter Mobile No').fill(NEW_NUMBER);
  await pressTwice('LOGIN AS BUYER');
  await expect(page.getByRole('button', { name: 'RESEND OTP' })).toBeEnabled();
  expect(sandbox.traffic.to('request-otp')).toHaveLength(1);
  await pressTwice('RESEND OTP');
  await page.getByLabel('One-time code').fill('123456');
  await pressTwice('VERIFY');
  await expect(page.getByRole('heading', { name: 'PROFILE' })).toBeVisible();
  // One code from the login button and one from the resend make two, though each was pressed
  // twice.
  expect(sandbox.traffic.to('request-otp')).toHaveLength(2);
  expect(sandbox.traffic.to('accounts/login')).toHaveLength(1);
});

test('an incomplete number asks for no code', async ({ page, sandbox }) => {
  await openSignIn(page, 'BUYER');
  // Nine digits, one fewer than in NEW_NUMBER.
  await askForCode(page, '98765 4321');
  await closeAlert(page, 'Please enter a valid mobile number');
  expect(sandbox.traffic.to('request-otp')).toEqual([]);
});

test('a lost connection stops nobody for long', async ({ page, context, sandbox }) => {
  await openSignIn(page, 'BUYER');
  await context.setOffline(true);
  await askForCode(page, sandbox.town.buyer.mobile ?? '');
  await closeAlert(page, 'No internet connection.');
  await context.setOffline(false);
  // The number is not typed again: the failed attempt must have left it in the field.
  await page.getByRole('button', { name: 'LOGIN AS BUYER' }).click();

  await page.getByLabel('One-time code').fill('123456');
  await context.setOffline(true);
  await page.getByRole('button', { name: 'VERIFY' }).click();
  await closeAlert(page, 'No Internet Connection');
  await context.setOffline(false);
  await page.getByRole('button', { name: 'VERIFY' }).click();
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
});

test('an app that starts offline goes on once there is a connection', async ({ page, sandbox }) => {
  const { maintenance, buyer } = sandbox.town;
  await signInBefore(page, sandbox, buyer);
  await page.addInitScript(() => {
    // Going offline through the browser context would keep the page itself from loading, so only
    // the flag is changed. It is made writable because the test sets it to true later.
    Object.defineProperty(navigator, 'onLine', { value: false, writable: true });
  });
  await page.goto('/');
  const tryAgain = page.getByRole('button', { name: 'TRY AGAIN' });
  await tryAgain.click();
  await expect(page.getByText("You're offline")).toBeVisible();
  // Checked once the offline page is showing, which takes the place of the alert.
  await expect(alertWith(page, 'No internet connection.')).toHaveCount(0);

  // What the servers say at a start counts at this one too.
  Object.assign(maintenance, { maintenanceFlag: true, androidVersion: '1.0.0' });
  await page.evaluate(() => Object.assign(navigator, { onLine: true }));
  await tryAgain.click();
  await expect(page.getByText('WE WILL BE BACK SHORTLY')).toBeVisible();
});

test('what a buyer does is recorded, what a guest does is not', async ({ page, sandbox }) => {
  // Reads the telemetry anew at each call, as the polling below needs.
  const openedScreens = () =>
    sandbox.town.telemetry
      .filter(({ values }) => values[0] === 'screen_view')
      .map(({ values }) => (values[1] as { screen_name: string }).screen_name);

  await skipSignInBefore(page);
  await page.goto('/');
  await openRoute(page, 'Search');
  await expect(page.getByPlaceholder('Enter shop name')).toBeVisible();

  await signInBefore(page, sandbox, sandbox.town.buyer);
  // The guest's skip is still stored and has to go before the next load, so that the app starts
  // for the buyer.
  await page.evaluate(() => localStorage.removeItem('tovi_skip_login_data'));
  await page.goto('/');
  await openRoute(page, 'AddNewStoreSearchAutoCompleteAddress');
  // The list is compared whole, so a view recorded for the guest's search would fail here too.
  await expect.poll(openedScreens).toEqual(['Add_New_Store']);
});
