/*
 * Drives a seller's home page in a browser against a sandbox server: the switch that opens and
 * closes the shop, and the order figures with their chart. The tests sign in before the first page
 * load and then steer both ends, the page through clicks and the server through replies that are
 * queued, held or refused. What the page shows is compared with the sandbox's own records and with
 * the requests it logged. A reply has to be queued or held before the click that causes its
 * request, or the ordinary answer gets there first.
 */
import type { Page } from '@playwright/test';

import { faults } from '../../sandbox/traffic';
import {
  closeAlert,
  deliver,
  expect,
  goBack,
  leaveAndReturn,
  press,
  test,
} from '../helpers/fixtures';
import { signInBefore } from '../helpers/storedAccount';

const counts = '/ondc-seller/ondc-order-count';

/**
 * The pattern needs a digit after the colon, so the button matches only once it carries a number.
 */
const total = (page: Page) => page.getByRole('button', { name: /^ONDC Orders: \d/ });

/**
 * The field's button is found by how its name starts, so the rest of that name may change with the
 * chosen range.
 */
async function choose(page: Page, field: string, range: string) {
  await page.getByRole('button', { name: new RegExp(`^${field}`) }).click();
  await page.getByRole('button', { name: range, exact: true }).click();
}

test('a shop is open once the servers have accepted both of its statuses', async ({
  page,
  sandbox,
}) => {
  const { traffic } = sandbox;
  const { seller } = sandbox.town;
  await signInBefore(page, sandbox, seller);
  await page.goto('/');
  const toggle = page.getByRole('switch', { name: 'Shop online' });
  await expect(toggle).toBeChecked();

  await toggle.click();
  await press(page, 'NO');
  await expect(page.getByText('SHUTTER DOWN?')).toBeHidden();
  // Answering NO must send nothing. The log is read after the question has gone, when the answer
  // has been dealt with.
  expect(traffic.to('PUT /api/v1/user/store')).toHaveLength(0);
  await toggle.click();
  await expect(page.getByText(/^Asha Sweets will not be able to receive calls/)).toBeVisible();
  // The reply to this change gets lost, yet the shop has to end up inactive on the page and
  // offline in both of the sandbox's statuses.
  traffic.next('PUT /api/v1/user/store', faults.replyLost);
  await press(page, 'YES');
  await expect(page.getByText('Inactive', { exact: true })).toBeVisible();
  // Polled, because the two statuses are changed by separate requests and the second may still be
  // on its way.
  await expect
    .poll(() => [seller.storeStatus, seller.callingStatus])
    .toEqual(['offline', 'offline']);

  // Opening is refused at the calling status alone. One accepted change out of two must not count
  // as open, so the page stays at Inactive and says nothing about being online.
  traffic.next('PUT /api/v1/agent/call', {
    status: 400,
    body: { message: 'Please add an agent first.' },
  });
  await toggle.click();
  await closeAlert(page, 'Please add an agent first.');
  await expect(page.getByText('Inactive', { exact: true })).toBeVisible();
  await expect(page.getByText('You are now online')).toHaveCount(0);

  await toggle.click();
  await expect(page.getByText('You are now online')).toBeVisible();
  await expect(page.getByText('Active', { exact: true })).toBeVisible();
  expect([seller.storeStatus, seller.callingStatus]).toEqual(['online', 'online']);

  // Another device can close it, and pages above this one can change it.
  await press(page, 'My shop');
  // The sandbox's status is altered only once the dashboard is covered, so the Inactive seen after
  // going back cannot be left over from before.
  await expect(toggle).toBeHidden();
  seller.storeStatus = 'offline';
  await goBack(page);
  await expect(page.getByText('Inactive', { exact: true })).toBeVisible();
});

test('who has gone on to another tab still hears that the shop could not be closed', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  await page.getByRole('switch', { name: 'Shop online' }).click();
  const refusal = traffic.hold('PUT /api/v1/user/store', {
    status: 409,
    body: { message: 'A buyer is ordering.' },
  });
  await press(page, 'YES');
  await page.getByRole('tab', { name: 'Orders' }).click();
  // No switch left means that the Home tab is gone before the refusal is let through; otherwise
  // the alert could still come from the dashboard itself.
  await expect(page.getByRole('switch')).toHaveCount(0);
  await deliver(page, refusal);
  await closeAlert(page, 'Shop status: A buyer is ordering.');

  // So does who has left between the two changes that it takes.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('switch', { name: 'Shop online' }).click();
  // The first change is held and will succeed, while the second is refused in advance. The refusal
  // therefore arises only after the seller has left for Orders.
  const first = traffic.hold('PUT /api/v1/user/store');
  traffic.next('PUT /api/v1/agent/call', { status: 409, body: { message: 'Not now.' } });
  await press(page, 'YES');
  await page.getByRole('tab', { name: 'Orders' }).click();
  await expect(page.getByRole('switch')).toHaveCount(0);
  await deliver(page, first);
  await closeAlert(page, 'Shop status: Not now.');
});

test('the numbers are always those of the range that is chosen', async ({ page, sandbox }) => {
  const { traffic, town } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  traffic.next(counts, faults.refused);
  await page.goto('/');
  await closeAlert(page, 'Please try again');
  // Figures that could not be read must not make the shop look closed.
  await expect(page.getByText('Inactive')).toHaveCount(0);
  await press(page, 'TRY AGAIN');
  await expect(total(page)).toBeVisible();

  // The reply for Yesterday is held while This Month is answered. When it arrives last it must not
  // replace the newer total, hence the same check before and after the delivery.
  const late = traffic.hold(counts);
  await choose(page, 'Orders of', 'Yesterday');
  await choose(page, 'Orders of', 'This Month');
  const all = total(page).and(page.getByRole('button', { name: `: ${town.ondcOrders.length}` }));
  await expect(all).toBeVisible();
  await deliver(page, late);
  await expect(all).toBeVisible();

  traffic.next(counts, { status: 400, body: { success: false } });
  await choose(page, 'Chart of', 'Last 15 Days');
  await press(page, 'TRY AGAIN');
  // The group has to match fifteen times, once for each day with its count.
  await expect(page.getByRole('img', { name: /^Orders per day(.*?: \d+){15}/ })).toBeVisible();
  // Changing the chart must keep the range of the numbers: This Month still goes out as day 30,
  // beside a graphLimit of 15.
  expect(traffic.to(counts).at(-1)?.body).toEqual({
    userId: town.seller._id,
    day: 30,
    graphLimit: 15,
  });
});

test('a dashboard that is left open follows the day and the window', async ({ page, sandbox }) => {
  const { traffic, town } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  await expect(total(page)).toBeVisible();
  const chart = page.getByRole('img', { name: /^Orders per day/ });
  const width = async () => (await chart.boundingBox())!.width;
  const before = await width();
  await page.setViewportSize({ width: 560, height: 740 });
  await expect.poll(width).toBeGreaterThan(before + 100);

  // Counted before leaving, so that coming back is seen to cause one more request.
  const asked = traffic.to(counts).length;
  await leaveAndReturn(page);
  await expect.poll(() => traffic.to(counts)).toHaveLength(asked + 1);
});
