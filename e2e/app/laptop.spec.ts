/*
 * Checks the app on a wide screen with a mouse and a keyboard and without touch. The first test
 * drags rows sideways and makes sure that clicks and text selection still work; the second follows
 * the focus as pages open. Both sign in before the first page loads.
 */
import type { Locator, Page } from '@playwright/test';

import { deliver, expect, test } from '../helpers/fixtures';
import { signInBefore } from '../helpers/storedAccount';

test.use({ viewport: { width: 1280, height: 720 }, hasTouch: false, isMobile: false });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** Moves the mouse from the middle of something, with its button held. */
async function drag(page: Page, what: Locator, right: number) {
  // The mouse works in viewport coordinates, so the element has to be in view before its box is
  // measured.
  await what.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await what.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  // Five steps give the page moves in between, as a real drag does. A negative distance goes to
  // the left.
  await page.mouse.move(x + width / 2 + right, y + height / 2, { steps: 5 });
  await page.mouse.up();
}

test('a mouse drags tabs and pictures into view, and still presses and marks', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await tab(page, 'Orders').click();
  const order = page.getByText(/^Order Id: #/).first();
  await expect(order).toBeVisible();
  await expect(tab(page, 'Overdue')).not.toBeInViewport();
  await drag(page, tab(page, 'Completed'), -300);
  await expect(tab(page, 'Overdue')).toBeInViewport({ ratio: 1 });
  // The drag began and ended with the button over the tabs, yet it must not count as a press: the
  // selection stays on All.
  await expect(tab(page, 'All')).toHaveAttribute('aria-selected', 'true');
  // With the orders held back, the tab has to show as selected at once and not when its content
  // arrives.
  const overdue = sandbox.traffic.hold('overdue-orders');
  await tab(page, 'Overdue').click();
  await expect(tab(page, 'Overdue')).toHaveAttribute('aria-selected', 'true');
  await deliver(page, overdue);

  await drag(page, order, 100);
  // Dragging across plain text still selects it, so the sideways dragging may not take over the
  // whole page.
  expect(await page.evaluate(() => String(getSelection()))).not.toBe('');

  await page.goto('/stores?id=account-asha');
  const video = button(page, 'Play the video');
  const place = async () => (await video.boundingBox())?.x;
  const before = (await place())!;
  await drag(page, video, -100);
  // The mouse moves 100 pixels but the row ends 412 further left: it glides on to a resting place
  // after the release.
  await expect.poll(place).toBe(before - 412);
});

test('by keyboard, a page that opens has the focus, and none behind it is reached', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await page.frameLocator('iframe').getByRole('link', { name: 'Gopal Book Depot' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'GOPAL BOOK DEPOT' })).toBeFocused();

  await tab(page, 'PROFILE').press('Enter');
  await expect(page.getByRole('heading', { name: 'PROFILE' })).toBeFocused();
  // Going backwards from the heading must reach the Menu button and not something in the page that
  // lies behind.
  await page.keyboard.press('Shift+Tab');
  await expect(button(page, 'Menu')).toBeFocused();
});
