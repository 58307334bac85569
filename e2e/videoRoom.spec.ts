/*
 * Plays a call between a buyer and a shop in two browser contexts, with the shop's page closed
 * when the call begins. openDevice returns a page once the sandbox knows a device for its account,
 * and expectToSee checks that a moving picture arrives. The town's records show at the end how the
 * call was closed.
 */
import type { Browser, Page } from '@playwright/test';

import type { Sandbox } from '../sandbox/server';
import type { Account } from '../sandbox/town';
import { expect, test } from './fixtures';
import { signInBefore } from './storedAccount';

/** A device of its own, on which the account can be reached. */
async function openDevice(browser: Browser, sandbox: Sandbox, account: Account, path = '/') {
  const isSeller = account === sandbox.town.seller;
  const page = await (await browser.newContext()).newPage();
  await signInBefore(page, sandbox, account, isSeller ? 'seller' : 'buyer');
  await page.goto(sandbox.origins[0] + path);
  // A session without a device token does not count, as a call needs a device to go to.
  const isReachable = () =>
    [...sandbox.town.sessions.values()].some((one) => one.account === account && one.deviceToken);
  await expect.poll(isReachable).toBe(true);
  return page;
}

/** Runs in the browser. */
const framesOf = (video: HTMLVideoElement) => video.getVideoPlaybackQuality().totalVideoFrames;

/**
 * The label picks the video by the name of the other side. Its presence alone would not prove a
 * running picture, so frames are counted: with 40 at first, the poll waits for more than 50.
 */
async function expectToSee(page: Page, name = '') {
  const picture = page.locator(`video[aria-label="${name}"]`);
  const seen = await picture.evaluate(framesOf);
  await expect.poll(() => picture.evaluate(framesOf)).toBeGreaterThan(seen + 10);
}

test('a shop whose page was closed answers a call, and both see each other', async ({
  browser,
  sandbox,
}) => {
  const { buyer, seller } = sandbox.town;
  const closed = await openDevice(browser, sandbox, seller);
  const caller = await openDevice(browser, sandbox, buyer, `/stores?id=${seller._id}`);
  // Closing the page leaves its context open, with the sign-in stored in it. The page opened from
  // it later is therefore the same device coming back.
  const device = closed.context();
  await closed.close();

  await caller.getByText('+91 5100000001').first().click();
  await caller.getByText('IN APP CALL').click();
  await expect(caller.getByText('Calling...')).toBeVisible();

  // Opened once the buyer's page says that it is calling, so the ring has to reach a page that did
  // not exist when the call was made.
  const shop = await device.newPage();
  await shop.goto(sandbox.origins[0] ?? '');
  const ring = shop.getByRole('dialog', { name: 'Incoming call' });
  await expect(ring.getByRole('heading', { name: buyer.name })).toBeVisible();
  await ring.getByRole('button', { name: 'Answer' }).click();
  await expect(ring).toBeHidden();

  // Both cameras are turned on before either picture is measured, because each side sees what the
  // other one sends.
  for (const page of [caller, shop]) {
    await page.getByRole('button', { name: 'Turn camera on' }).click();
  }
  await expectToSee(caller, seller.storeName);
  await expectToSee(shop, buyer.name);

  await caller.getByRole('button', { name: 'End call' }).click();
  await expect(shop.getByRole('button', { name: 'End call' })).toBeHidden();
  expect(sandbox.town.calls[0]).toMatchObject({ userId: buyer._id, callStatus: 'disconnect' });
});
