/*
 * Walks through the store of coins: collecting them, spending them on a coupon or a product, and
 * the ways that lead in from a video, an invitation or a guest's visit. Each test settles who is
 * signed in before it opens the first page, since the accounts differ. Faults are queued just
 * ahead of the press or page that sends the request. Results are read from the screen and, where
 * something is bought or changed, from the records of sandbox.town too.
 */
import { CODE } from '../../sandbox/town';
import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, goBack, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore, skipSignInBefore } from '../helpers/storedAccount';
import { videosBy } from '../helpers/videosBy';

// Holds for the whole file; two of the tests read back what the app has copied.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

test('coins are collected, and buy a coupon once', async ({ page, sandbox }) => {
  const { buyer, orders } = sandbox.town;
  // The first COLLECT brings the 497 for signing up, and COLLECT ALL the remaining 3. Together
  // they make 500, exactly the price of the coupon, so nothing may be left after one purchase.
  buyer.coins = { balance: 0, waiting: { signUp: 497, follow: 3 }, earned: {} };
  await signInBefore(page, sandbox, buyer);
  await page.goto('/');
  // Queued after the start page is opened, for the store to run into. The method is part of the
  // key, so only a reading of the wallet uses the fault up, not a POST.
  sandbox.traffic.next('GET /api/v1/wallet', faults.errorPage);
  await openRoute(page, 'RewardStore');
  await press(page, 'TRY AGAIN');
  await page.getByRole('button', { name: 'COLLECT', exact: true }).first().click();
  await expect(page.getByText('497')).toBeVisible();
  await press(page, 'COLLECT ALL');
  await expect(page.getByText('Complete the above activities')).toBeVisible();

  await page.getByRole('tab', { name: 'COUPONS' }).click();
  const redeem = page.getByRole('button', { name: 'REDEEM', exact: true });
  const count = orders.length;
  // The server's own words have to reach the buyer. A refused purchase must cost nothing either:
  // the next one needs the full 500 coins.
  sandbox.traffic.next('/wallet/reward/placeOrder', {
    status: 409,
    body: { message: 'This coupon is sold out.' },
  });
  await redeem.first().click();
  await press(page, 'YES');
  await closeAlert(page, 'This coupon is sold out.');

  // The price is all that there is. Another list of the store fails meanwhile.
  const products = sandbox.traffic.hold('POST /api/v1/wallet/reward', faults.errorPage);
  // The reply to the purchase is both held and lost, and YES gets a double click below. None of
  // this may lead to a second order.
  const buying = sandbox.traffic.hold('/wallet/reward/placeOrder', faults.replyLost);
  await openRoute(page, 'CouponOrder', { product_id: 'product-1' });
  await goBack(page);
  await redeem.first().click();
  await page.getByRole('button', { name: 'YES' }).dblclick();
  // The order matters: the failed list arrives while the purchase is still held, and only then is
  // the purchase let go. The failure must not disturb the coupon that is being bought.
  await deliver(page, products);
  buying.release();
  await closeAlert(page, 'Please try again');
  await expect(page.getByText('Order has been placed successfully.')).toBeVisible();
  const { couponCode = '' } = orders[0]!;
  await expect(page.getByText(couponCode)).toBeVisible();
  await press(page, 'COPY');
  await expect(page.getByText('COPIED')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(couponCode);
  await press(page, 'OK');
  // One order more than before and no coins left; a second purchase would change either number.
  expect([orders.length - count, buyer.coins.balance]).toEqual([1, 0]);
  await expect(redeem.first()).toBeDisabled();

  await page.getByText('View history').click();
  await expect(page.getByText('-500')).toBeVisible();
  await goBack(page);
  await expect(redeem.first()).toBeVisible();
});

test('in a low window, the Tab key leads past the notice board to the store', async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 740, height: 360 });
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'RewardStore');
  const board = page.getByTitle('Text');
  await expect(board.contentFrame().getByText('Collect coins every day')).toBeVisible();
  // The board is a frame with a document of its own. Focus is put on it once its text has loaded,
  // and two presses of Tab must lead out again to the first tab of the store, not round inside the
  // frame.
  await board.focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(page.getByRole('tab', { name: 'EARN' })).toBeFocused();

  await page.getByRole('tab', { name: 'COUPONS' }).press('Enter');
  const redeem = page.getByRole('button', { name: 'REDEEM', exact: true }).first();
  // The ratio of 1 asks for the whole button. The check doesn't scroll, and the tab was chosen by
  // key, so the layout itself has to leave room in a height of 360.
  await expect(redeem).toBeInViewport({ ratio: 1 });
});

test('a product goes to the cart once a mobile number is known', async ({ page, sandbox }) => {
  const { accounts } = sandbox.town;
  // This account is asked for a mobile number on the way to the cart. The record is the server's
  // own, so the number confirmed by the code can be read from it at the end.
  const neel = accounts.find(({ userId }) => userId === 'neel')!;
  await signInBefore(page, sandbox, neel);
  await page.goto('/');
  await openRoute(page, 'RewardStore', { tab: 1 });
  const redeem = page.getByRole('button', { name: 'REDEEM', exact: true });
  // Only one request for the product fails. After its alert is closed, the same button has to work
  // again.
  sandbox.traffic.next('/wallet/reward/product-1', faults.errorPage);
  await redeem.first().click();
  await press(page, 'OK');

  await redeem.first().click();
  await page.getByLabel('Mobile number').fill('5000000077');
  await press(page, 'Send');
  await page.getByLabel('One-time code').fill(CODE);
  await press(page, 'VERIFY');
  await expect(page.getByText('SHOPPING CART')).toBeVisible();
  expect(neel.mobile).toBe('5000000077');
});

test('the coins of a video lead to the store, and back to the video', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await openRoute(page, 'SingleVideoScreen', { video_id: videosBy(sandbox, 'tara')[0]?.videoId });
  // Matched by pattern, so the test doesn't depend on how many coins the video shows. The locator
  // serves again at the end to recognise the video.
  const coins = page.getByRole('button', { name: /^\d+ coins$/ });
  await coins.click();
  await page.getByRole('tab', { name: 'COUPONS' }).click();
  await page.getByRole('button', { name: /₹100 off/ }).click();
  await expect(page.getByText('COUPON DETAILS')).toBeVisible();
  // The first step leaves the coupon for the store, the second the store for the video.
  await goBack(page);
  await goBack(page);
  await expect(coins).toBeVisible();
});

test('an invitation is copied, and opens the app', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'DrawerReferEarn');
  await press(page, 'Copy the link');
  await expect(page.getByText('Copied to clipboard')).toBeVisible();
  // The copied text is opened as an address just as it is, so it has to be a complete link that
  // the app answers to.
  await page.goto(await page.evaluate(() => navigator.clipboard.readText()));
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
});

test('a guest is invited to sign in, also in a low window', async ({ page }) => {
  await page.setViewportSize({ width: 740, height: 360 });
  await skipSignInBefore(page);
  await page.goto('/');
  await openRoute(page, 'RewardStore');
  await press(page, 'LOG IN / SIGN UP');
  await expect(page.getByPlaceholder('Enter Mobile No')).toBeVisible();
});
