/*
 * Checks how the app gets on with the browser around it: focus and Escape in stacked dialogs,
 * touch and mouse, keys, history, lost connections, a stored sign-in and picture files. Most tests
 * sign a buyer in through storage and then open a page by the name of its route, while the
 * cropping test loads the picture module alone. Where the screen can not tell what was requested,
 * the sandbox's record of traffic does.
 */
import type { Page } from '@playwright/test';
import { build } from 'esbuild';

import type { Sandbox } from '../../sandbox/server';
import type * as Pictures from '../../src/platform/media/pictures.web';
import { expect, goBack, pressEscape, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const shopTab = (page: Page) => page.getByRole('tab', { name: 'SHOP' });
const offlineAlert = (page: Page) =>
  page.getByRole('alertdialog', { name: 'No internet connection.' });

/**
 * Waits for the tabs, because callers go on at once to open routes or cut the connection, and both
 * need an app that has started.
 */
async function openHome(page: Page, sandbox: Sandbox) {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await expect(shopTab(page)).toBeVisible();
}

/** Changes the number of a profile, which brings up a modal for its code. */
async function openModal(page: Page, sandbox: Sandbox) {
  // Emptied before the sign-in, so that the app starts without a number and the one filled in
  // below is a change.
  Object.assign(sandbox.town.buyer, { mobile: '', phone: '' });
  await openHome(page, sandbox);
  await openRoute(page, 'EditProfile');
  await page.getByLabel('Mobile number').fill('5000000099');
  await button(page, 'Update').click();
  await expect(page.getByRole('dialog')).toBeVisible();
}

test('an alert keeps the keys from the modal below it, and gives the focus back', async ({
  page,
  context,
  sandbox,
}) => {
  await openModal(page, sandbox);
  await page.getByLabel('One-time code').fill('123456');
  // Offline only from here: the modal needed the connection to open, and now the failing VERIFY
  // request puts an alert on top of it.
  await context.setOffline(true);
  await button(page, 'VERIFY').click();
  await expect(button(page, 'Got it!')).toBeFocused();
  // Escape may neither close the alert nor reach the modal, whose VERIFY button is needed again
  // below.
  await page.keyboard.press('Escape');
  await expect(button(page, 'Got it!')).toBeFocused();

  await page.keyboard.press('Enter');
  await expect(offlineAlert(page)).toBeHidden();
  await expect(button(page, 'VERIFY')).toBeFocused();
  // One step back and one forward must end on the same button, which shows that the keys work in
  // the modal again.
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Tab');
  await expect(button(page, 'VERIFY')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a dialog hears of Escape in the text of a frame', async ({ page, sandbox }) => {
  await openHome(page, sandbox);
  await openRoute(page, 'RewardStore');
  await page.getByRole('link', { name: 'see more...' }).click();
  const dialog = page.getByRole('dialog', { name: 'Announcement' });
  // The click moves the focus into the frame. Key events there do not bubble into the page around
  // it, so a listener on the page alone would miss Escape.
  await dialog.frameLocator('iframe').getByText('Shipping is paid').click();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
});

test('a finger beside a small control presses it, a mouse what it points at', async ({
  page,
  sandbox,
}) => {
  await openHome(page, sandbox);
  await openRoute(page, 'ChangeAddress');
  const bin = page.getByRole('button', { name: /^Delete / }).first();
  // Tap and click use one point, 4 pixels to the right of the button's box and 4 above it, so only
  // the kind of pointer differs. For a box at x 300, y 200 with a width of 24, that is 328, 196.
  const { x, y, width } = (await bin.boundingBox())!;
  await page.touchscreen.tap(x + width + 4, y - 4);
  await pressEscape(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.mouse.click(x + width + 4, y - 4);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the space bar chooses radio buttons and ticks boxes', async ({ page }) => {
  await page.goto('/');
  const buyer = page.getByRole('radio', { name: 'BUYER' });
  await buyer.press('Space');
  await expect(buyer).toBeChecked();
  // The box starts out ticked, so the key shows its effect by taking the tick away.
  await page.getByRole('checkbox').press('Space');
  await expect(page.getByRole('checkbox')).not.toBeChecked();
});

test('back closes a modal first, then leaves the page, and at last the app', async ({
  page,
  sandbox,
}) => {
  await openModal(page, sandbox);
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(heading(page, 'PROFILE')).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'PROFILE')).toBeHidden();
  // An address with `metadata` comes before the app in this history. Reaching it with the third
  // step proves that the modal and the page took one step each and left none behind.
  await page.goBack();
  await expect(page).toHaveURL(/metadata/);
});

test('a page whose requests all fail offline says so once, and loads when online again', async ({
  page,
  context,
  sandbox,
}) => {
  const { _id: vendorId, storeName = '' } = sandbox.town.seller;
  const openShop = () => openRoute(page, 'SellerDetails', { vendorId });
  await openHome(page, sandbox);
  // A visit with a connection comes first, so that the later failure can be put down to being
  // offline and not to the shop or its route.
  await openShop();
  await expect(heading(page, storeName)).toBeVisible();
  await goBack(page);

  await context.setOffline(true);
  await openShop();
  // No person closes the alert before the page's last request has failed.
  await expect(page.getByText('No Connection')).toBeVisible();
  await button(page, 'Got it!').click();
  // A single press has closed the alert. If each failed request had raised its own, another would
  // still be here.
  await expect(offlineAlert(page)).toHaveCount(0);
  await page.goBack();

  await context.setOffline(false);
  await expect(page.getByText('Back Online')).toBeVisible();
  await openShop();
  await expect(heading(page, storeName)).toBeVisible();
});

test('a sign-in outlasts a reload, and its token is nowhere to be read', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  await page.goto('/');
  await page.getByRole('radio', { name: 'BUYER' }).click();
  await page.getByPlaceholder('Enter Mobile No').fill(town.buyer.mobile ?? '');
  await button(page, 'LOGIN AS BUYER').click();
  await page.getByLabel('One-time code').fill('123456');
  await button(page, 'VERIFY').click();
  await expect(shopTab(page)).toBeVisible();

  const [token = ''] = town.sessions.keys();
  // Spreading copies the stored entries into a plain object, so a token kept there as it is would
  // turn up in the text.
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain(token);
  await page.reload();
  await expect(shopTab(page)).toBeVisible();
  await openRoute(page, 'FavouriteSellerScreen');
  // Compares the whole list, so a request without the token, or a second one, fails the test as
  // well as a wrong token does.
  await expect
    .poll(() => traffic.to('/fetch-favorites-shops').map(({ headers }) => headers.authorization))
    .toEqual([token]);
});

/**
 * One way to drag along the column `x` from one height to another, in pixels of the viewport, so
 * that the same test can run for both pointers.
 */
type Pull = (page: Page, x: number, from: number, to: number) => Promise<void>;

const pulls: Record<string, Pull> = {
  async mouse({ mouse }, x, from, to) {
    await mouse.move(x, from);
    await mouse.down();
    await mouse.move(x, to, { steps: 5 });
    await mouse.up();
  },
  async finger(page, x, from, to) {
    // Playwright's own touchscreen can only tap, so the drag goes through the DevTools protocol,
    // which ties this test to Chromium.
    const devtools = await page.context().newCDPSession(page);
    // Each height becomes one touch point. `touchEnd` is sent without any, since the protocol
    // wants an empty list once the finger is lifted.
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) => {
      const touchPoints = heights.map((y) => ({ x, y }));
      return devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
    };
    await touch('touchStart', from);
    await touch('touchMove', (from + to) / 2);
    await touch('touchMove', to);
    await touch('touchEnd');
  },
};

for (const [pointer, pull] of Object.entries(pulls)) {
  test(`a list pulled down by ${pointer} is loaded again, and no row is pressed`, async ({
    page,
    sandbox,
  }) => {
    await openHome(page, sandbox);
    await openRoute(page, 'FavouriteSellerScreen');
    const shop = page.getByText('Asha Sweets');
    const { x, y } = (await shop.boundingBox())!;
    const loads = () => sandbox.traffic.to('/fetch-favorites-shops').length;
    expect(loads()).toBe(1);

    // Starts 100 pixels above the top of the shop's text and ends 10 below it: with `y` at 300,
    // from 200 to 310, and the finger passes 255 on its way. The pointer is thus let go over the
    // row, which is why a press of it has to be ruled out.
    await pull(page, x + 10, y - 100, y + 10);
    await expect.poll(loads).toBe(2);
    await expect(heading(page, 'MY FAVOURITES')).toBeVisible();
    // A plain click must still open the row. This shows that the row can be pressed at all, so the
    // check above means something.
    await shop.click();
    await expect(heading(page, 'MY FAVOURITES')).toBeHidden();
  });
}

/**
 * Only a type for the global that the bundle creates in the page. Code that uses it has to run
 * inside `page.evaluate`.
 */
declare const pictures: typeof Pictures;

/**
 * Twice as wide as high, so that half its width makes a square and a wrong ratio shows in the
 * numbers.
 */
const WIDE_PICTURE = {
  name: 'shop.svg',
  mimeType: 'image/svg+xml',
  buffer: Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="400" height="200" />'),
};

test('a picture is cropped to any shape or to a frame, unless that is cancelled', async ({
  page,
}) => {
  // Bundles the module in memory and puts its exports into a global named `pictures`. `.web.ts`
  // comes first among the extensions, so imports without one find the browser's variant before the
  // plain file.
  const { outputFiles } = await build({
    entryPoints: ['src/platform/media/pictures.web.ts'],
    globalName: 'pictures',
    resolveExtensions: ['.web.ts', '.ts'],
    bundle: true,
    write: false,
  });
  await page.goto('/metadata.json');
  await page.addScriptTag({ content: outputFiles[0]!.text });

  // Starts a pick and returns as soon as the crop dialog is up. The promise is wrapped in an
  // object because an async function that returned it bare would wait for it to settle, and that
  // takes the press on a button which the caller makes later.
  const pick = async (crop: Pictures.PictureOptions['crop']) => {
    const choosing = page.waitForEvent('filechooser');
    // Not awaited, since the file has yet to be chosen. A refusal is turned into its message, so
    // both outcomes come back as plain values.
    const picked = page.evaluate(
      (options) =>
        pictures.pickPicture(options).then(
          ({ width, height, filename }) => ({ width, height, filename }),
          ({ message }: Error) => message,
        ),
      { crop },
    );
    await (await choosing).setFiles(WIDE_PICTURE);
    await expect(button(page, 'Choose')).toBeVisible();
    return { picked };
  };

  const whole = await pick(true);
  await button(page, 'Choose').click();
  expect(await whole.picked).toEqual({ width: 400, height: 200, filename: 'shop.jpg' });

  const half = await pick(true);
  // Drags from 5 pixels inside the right edge to the left by half the canvas's width. The full
  // width stood for 400 pixels of the picture in the first pick, so 200 remain, and the height
  // stays at 200.
  const { x, y, width, height } = (await page.locator('cropper-canvas').boundingBox())!;
  await page.mouse.move(x + width - 5, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2 - 5, y + height / 2, { steps: 3 });
  await page.mouse.up();
  await button(page, 'Choose').click();
  expect(await half.picked).toMatchObject({ width: 200, height: 200 });

  // Here the frame sets the size of the result: 300 by 300, although the picture is only 200 high.
  const framed = await pick({ width: 300, height: 300 });
  await button(page, 'Choose').click();
  expect(await framed.picked).toMatchObject({ width: 300, height: 300 });

  const cancelled = await pick(true);
  await button(page, 'Cancel').click();
  expect(await cancelled.picked).toBe('User cancelled image selection');
});
