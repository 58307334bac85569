/*
 * Runs one browser test for each entry of a table: it sets members of a record in the sandbox town
 * to null, then opens the page that shows the record. The nulls are in place before the sign-in
 * and the first load, so the app meets the gaps from its start. A case passes when its text is
 * visible and the page has thrown no uncaught error.
 */
import type { Page } from '@playwright/test';

import type { Town } from '../../sandbox/town';
import { expect, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

/** Makes these members null, as servers do for what is unset and for accounts that are deleted. */
const unset = (record: object | undefined, ...names: string[]) =>
  Object.assign(record!, Object.fromEntries(names.map((name) => [name, null])));

/**
 * `shows` has to be a text that the blanked members do not supply, or the case could not pass.
 */
interface Case {
  what: string;
  forget: (town: Town) => void;
  open: (page: Page) => Promise<void>;
  shows: string;
}

const cases: Case[] = [
  {
    what: 'an order without address, goods and courier',
    forget: ({ orders }) =>
      unset(
        orders.find(({ _id }) => _id === 'order-16'),
        'userAddress',
        'productItemList',
        'courierinfo',
      ),
    open: (page) => openRoute(page, 'OrderPayment', { id: 'order-16', store_orders: true }),
    shows: 'Order Id : 100016',
  },
  {
    what: 'an order by link whose shop has no address',
    // The shop hangs on the order as an object under `vendorId`, so the nulls go into the shop and
    // the order stays whole.
    forget: ({ orders }) =>
      unset(orders.find(({ _id }) => _id === 'order-25')?.vendorId, 'storeAddress', 'photo'),
    // The link names the order by the number that the page shows, not by its `_id`.
    open: (page) => openRoute(page, 'DeepLinkOrderDetail', { id: 'tovi_100025' }),
    shows: 'Order Id : 100025',
  },
  {
    what: 'a reward without pictures',
    forget: ({ rewards }) =>
      unset(
        rewards.find(({ _id }) => _id === 'product-1'),
        'mediaList',
        'brandLogo',
      ),
    open: (page) => openRoute(page, 'CouponOrder', { product_id: 'product-1' }),
    shows: 'Steel cup with a straw, 750 ml',
  },
  {
    what: 'a shop without address and pictures',
    forget: ({ seller }) => unset(seller, 'storeAddress', 'storeImages', 'photo'),
    open: (page) => openRoute(page, 'SellerDetails', { vendorId: 'account-asha' }),
    shows: 'Taking calls now',
  },
];

for (const { what, forget, open, shows } of cases) {
  test(`${what} is shown all the same`, async ({ page, sandbox }) => {
    const mistakes: string[] = [];
    // Listens before the first navigation, so that errors during start-up count too.
    page.on('pageerror', ({ message }) => mistakes.push(message));
    forget(sandbox.town);
    await signInBefore(page, sandbox, sandbox.town.buyer);
    await page.goto('/');
    await open(page);
    await expect(page.getByText(shows).first()).toBeVisible();
    // The text may be visible although another part of the page has thrown, so the errors are
    // checked apart from it.
    expect(mistakes).toEqual([]);
  });
}
