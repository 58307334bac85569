/*
 * Answers requests for chosen script files with 404, as a server does once a release has replaced
 * them, and checks how the open page copes. A route holds until it is taken away, so each test
 * blocks its files before the step that first needs them.
 */
import type { Page } from '@playwright/test';

import { talk, test } from '../helpers/devices';
import { expect, press } from '../helpers/fixtures';
import { chooseFile } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

/** A new release has taken the place of files that the open page has not loaded yet. */
const removeFiles = (page: Page, names: RegExp) =>
  page.route(names, (route) => route.fulfill({ status: 404 }));

const notice = (page: Page) =>
  page.getByRole('alertdialog', { name: 'This part could not be loaded' });

test('a call goes on where a new release has replaced the choice of addresses', async ({
  buyer,
  shop,
}) => {
  await removeFiles(buyer, /AddressModal-/);
  await talk(buyer, shop);
  // Twice, since a refusal has to leave the call's button usable, and a second failure must be
  // offered in the same way as the first.
  for (let time = 1; time <= 2; time++) {
    await press(buyer, 'CHOOSE ADDRESS');
    await press(buyer, 'Not now');
    await expect(notice(buyer)).toBeHidden();
  }
  // The page has not been reloaded, so the success below shows that a failed load is not
  // remembered for good.
  await buyer.unroute(/AddressModal-/);
  await press(buyer, 'CHOOSE ADDRESS');
  await expect(buyer.getByText('Flat 4, Neem House')).toBeVisible();
});

test('a picture and the map say that a new release has replaced them, and reload the page', async ({
  page,
  sandbox,
}) => {
  const replaced = /cropDialog-|leaflet/;
  await removeFiles(page, replaced);
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'EditProfile');
  await chooseFile(page, 'Change the picture', 'assets/images/favicon.png');
  await press(page, 'Not now');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await openRoute(page, 'DrawerMyAddress');
  await press(page, '+ ADD NEW ADDRESS');
  // The browser lets no test know the location.
  await press(page, 'OK');
  await expect(notice(page)).toBeVisible();
  // The wait starts before the press, because a load that came between the two would be missed.
  const reload = page.waitForEvent('load');
  await press(page, 'Reload');
  await reload;
});
