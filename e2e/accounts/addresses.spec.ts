/*
 * Tests how addresses are added, edited, chosen and deleted, and how a shop is placed on the map,
 * in a browser against a sandbox server. What the page shows is checked together with the requests
 * that reached the server. `traffic.next` sets the answer to a coming request and `traffic.hold`
 * keeps one back until `deliver`, so both must be called before the step that sends it. Most tests
 * start with `openAddresses`, which signs in the buyer.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { faults } from '../../sandbox/traffic';
import { deliver, expect, goBack, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const confirmPlace = (page: Page) => page.getByRole('button', { name: 'CONFIRM LOCATION' });

/**
 * Leaves out the reads, as the address book may load any number of times. What remains are the
 * requests that change something.
 */
const changes = ({ traffic }: Sandbox) =>
  traffic.to('/user/address').filter(({ method }) => method !== 'GET');

async function openAddresses(page: Page, sandbox: Sandbox) {
  // Must come before `goto`, so that the app finds the account when it starts.
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'DrawerMyAddress');
  await expect(heading(page, 'MY ADDRESSES')).toBeVisible();
}

/** Moves the map under its pin, to the north-west. Meanwhile, the place before can't be confirmed. */
async function dragMap(page: Page) {
  // Waits until the map is there and nothing lies above it.
  await page.locator('.leaflet-container').hover({ position: { x: 180, y: 100 } });
  await page.mouse.move(180, 250);
  await page.mouse.down();
  // The map follows the mouse by 60 pixels to the right and 90 down, which puts the pin further
  // north-west.
  await page.mouse.move(240, 340, { steps: 5 });
  // Checked while the button is still held down: the place is unsettled from the first move on,
  // not just after the release.
  await expect(confirmPlace(page)).toHaveAttribute('aria-busy', 'true');
  await page.mouse.up();
  // Waits until the new place has been looked up, so that callers can confirm it at once.
  await expect(confirmPlace(page)).not.toHaveAttribute('aria-busy', 'true');
}

async function searchPlace(page: Page, text: string, place: string) {
  await press(page, 'Change');
  await page.getByPlaceholder('Search a new address.').fill(text);
  await page.getByRole('button', { name: place }).click();
}

test('somebody who refuses the location adds an address by dragging the map', async ({
  page,
  sandbox,
}) => {
  // The map still comes when the connection fails at first.
  await page.route(/leaflet/, (route) => route.abort(), { times: 1 });
  await openAddresses(page, sandbox);
  // Used twice, so the alert about the refused location has to come on each visit to the map.
  const openMap = async () => {
    await press(page, '+ ADD NEW ADDRESS');
    await expect(page.getByText('Location Permission is required!')).toBeVisible();
    await press(page, 'OK');
  };
  await openMap();
  // Without a location or a move of the map there is no place to confirm.
  await expect(confirmPlace(page)).toBeDisabled();
  await goBack(page);
  await openMap();

  await dragMap(page);
  await expect(page.getByText('Mint Lane, Old Bazaar')).toBeVisible();
  const [lookup] = sandbox.traffic.to('/maps/getlocation-ola');
  const point = lookup?.body as Record<'latitude' | 'longitude', string>;
  // 28.4232 is the middle of the town, so the pin has moved north.
  expect(Number(point.latitude)).toBeGreaterThan(28.4232);

  // A place that can't be found leaves the pin where it was.
  sandbox.traffic.next('/maps/getlocation-ola', { status: 500, body: {} });
  // The arrow key moves the map without the mouse and sends the second lookup, the one that fails.
  await page.locator('.leaflet-container').press('ArrowUp');
  // The lookup must have been sent first, or the next check could pass before the button is ever
  // busy.
  await expect.poll(() => sandbox.traffic.to('/maps/getlocation-ola').length).toBe(2);
  await expect(confirmPlace(page)).not.toHaveAttribute('aria-busy', 'true');
  await confirmPlace(page).click();

  // Nine digits once the hyphen is dropped, one too few.
  await page.getByLabel('Mobile Number').fill('53000-0000');
  await press(page, 'CONFIRM ADDRESS');
  await expect(page.getByText('Mobile number must be of 10 digit')).toBeVisible();
  // Twelve digits with the country code. Without it and the signs, 5300000009 remains, which is
  // valid.
  await page.getByLabel('Mobile Number').fill('+91 53000-00009');
  await press(page, 'CONFIRM ADDRESS');
  await expect(page.getByText('Address added successfully.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Contact - +91-5300000009')).toBeVisible();

  // The region is still the point of the first lookup, as the second one failed. A list must match
  // in length too, so exactly one address was sent.
  expect(changes(sandbox)).toMatchObject([
    {
      method: 'POST',
      body: {
        contactPhone: '+915300000009',
        tag: 'HOME',
        zipcode: '122591',
        region: { latitude: Number(point.latitude), longitude: Number(point.longitude) },
      },
    },
  ]);
});

test('somebody in New York gets an address in the middle of the stand-in town', async ({
  context,
  page,
  sandbox,
}) => {
  await context.grantPermissions(['geolocation']);
  // Far outside the town, though the permission is granted. The saved region below is the town's
  // middle, not this point.
  await context.setGeolocation({ latitude: 40.71, longitude: -74.01 });
  await openAddresses(page, sandbox);
  await press(page, '+ ADD NEW ADDRESS');
  await expect(page.getByText('Mint Lane, Old Bazaar')).toBeVisible();
  await confirmPlace(page).click();
  await page.getByLabel('Mobile Number').fill('5300000009');
  await press(page, 'CONFIRM ADDRESS');
  await expect(page.getByText('Address added successfully.')).toBeVisible();
  const region = { latitude: 28.4232, longitude: 76.8493 };
  expect(changes(sandbox)).toMatchObject([{ method: 'POST', body: { region } }]);
});

test('an edited address stays one address, confirmed as it is or moved by a search', async ({
  page,
  sandbox,
}) => {
  // Read before the page changes anything, to compare the requests with the address as it was.
  const [home] = sandbox.town.addressBooks[sandbox.town.buyer._id]!;
  const { city, state, zipcode } = home!;
  await openAddresses(page, sandbox);

  await press(page, 'Edit HOME');
  await press(page, 'CHANGE');
  await confirmPlace(page).click();
  await press(page, 'CONFIRM ADDRESS');
  await press(page, 'OK');
  const same = { addressId: home!._id, city, state, zipcode, tag: 'HOME' };
  // One PUT with the old id and no POST: confirming the same place changes the address and adds
  // none.
  expect(changes(sandbox)).toMatchObject([{ method: 'PUT', body: same }]);

  await press(page, 'Edit HOME');
  await press(page, 'CHANGE');
  await searchPlace(page, 'signal', 'Signal Street');
  await expect(heading(page, 'SELECT DELIVERY LOCATION')).toBeVisible();
  await confirmPlace(page).click();
  await page.getByRole('button', { name: 'Other' }).click();
  // This is the Home key. It puts the caret before the label, so the typed `home ` leads to the
  // tag `HOME OTHER`.
  await page.getByLabel('Label').press('Home');
  await page.keyboard.type('home ');
  await press(page, 'CONFIRM ADDRESS');
  await press(page, 'OK');
  const moved = { addressId: home!._id, zipcode: '122593', tag: 'HOME OTHER' };
  // The empty object stands for the PUT already checked above. The second one has the same id but
  // the zip code of the new place.
  expect(changes(sandbox)).toMatchObject([{}, { method: 'PUT', body: moved }]);
});

test('an address book that did not load can be asked for again', async ({ page, sandbox }) => {
  // Names the method as well, so that just the loading of the list fails.
  sandbox.traffic.next('GET /api/v1/user/address', faults.errorPage);
  await openAddresses(page, sandbox);
  await press(page, 'OK');
  // A failed load must not look like an empty address book.
  await expect(page.getByText('No Address Added!')).toBeHidden();
  await press(page, 'TRY AGAIN');
  await expect(page.getByText('HOME')).toBeVisible();
});

test('an address is saved while the address book below still loads, or has failed to', async ({
  page,
  sandbox,
}) => {
  await openAddresses(page, sandbox);
  await expect(page.getByText('WORK')).toBeVisible();
  // Covers the address book with another page. Going back makes it load again, and that request is
  // the one held below.
  await openRoute(page, 'Search');
  const message = 'Try later.';
  const list = sandbox.traffic.hold('GET /api/v1/user/address', { status: 500, body: { message } });
  await goBack(page);
  await press(page, 'Edit WORK');
  const confirm = page.getByRole('button', { name: 'CONFIRM ADDRESS' });
  await expect(confirm).toBeVisible();
  // The list is still on its way here, and must not keep the form busy.
  await expect(confirm).not.toHaveAttribute('aria-busy', 'true');
  // The list's failure arrives while the form lies above it, so its message must stay hidden and
  // the form must still save.
  await deliver(page, list);
  await expect(page.getByText(message)).toBeHidden();
  await confirm.click();
  await expect(page.getByText('Address updated successfully.')).toBeVisible();
});

test('an address is made the default, chosen for an order and deleted', async ({
  page,
  sandbox,
}) => {
  await openAddresses(page, sandbox);
  await page.getByRole('button', { name: 'WORK Set Default' }).click();
  await expect(page.getByRole('button', { name: 'WORK Default Address' })).toBeVisible();

  await press(page, 'Delete HOME');
  await press(page, 'Delete');
  await expect(page.getByText('HOME')).toBeHidden();

  const message = 'Order updated successfully!';
  // Gives the answer for this order here, since the test is about the address that is sent with
  // it.
  sandbox.traffic.next('/order/update-offline-order/7001', { body: { message, data: {} } });
  await openRoute(page, 'ChangeAddress', {
    from: 'offline_order',
    addressAddedBy: 'buyer',
    OrderID: '7001',
  });
  // Refuses the deletion, so WORK stays in the list and can be chosen below.
  sandbox.traffic.next('/user/address/', { status: 500, body: { message: 'Try later.' } });
  await press(page, 'Delete WORK');
  await press(page, 'Delete');
  // One alert, though the address book lies below.
  await press(page, 'OK');
  await page.getByRole('button', { name: 'Second floor, Clock Tower Chambers' }).click();
  await expect(heading(page, 'SET LOCATION')).toBeHidden();
  // The order gets the address's tag as `addressType`.
  expect(sandbox.traffic.to('PUT /api/v1/order/update-offline-order/7001')).toMatchObject([
    { body: { userAddress: { addressType: 'WORK', zipcode: '122591' } } },
  ]);
});

test('a shop is listed where it can be served, under the place that was picked last', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'AddNewStoreSearchAutoCompleteAddress');
  const search = page.getByPlaceholder('Enter pick up location');
  await search.fill('pine');
  await page.getByRole('button', { name: 'Pine Terrace' }).click();
  await confirmPlace(page).click();
  // The place can be found and picked, but isn't served, so the page stays open for another
  // choice.
  await expect(page.getByText('Non-Serviceable Area')).toBeVisible();
  await press(page, 'OK');

  await dragMap(page);
  // Holds the details of the dragged place, so that they arrive after the user has already begun a
  // new search.
  const moved = sandbox.traffic.hold('/maps/getdetails-ola');
  await confirmPlace(page).click();
  await press(page, 'Change');
  await search.fill('kettle');
  // The late answer must neither close the search nor count as the choice, or the next button
  // would be gone.
  await deliver(page, moved);
  await page.getByRole('button', { name: 'Blue Kettle Bakery' }).click();
  await confirmPlace(page).click();
  await expect(heading(page, 'SET PICK-UP LOCATION')).toBeHidden();
  // One request each for Pine Terrace, the dragged place and the bakery.
  expect(sandbox.traffic.to('/maps/getdetails-ola')).toHaveLength(3);
});

test('a half-filled address is not mixed with one that is edited on a page above it', async ({
  page,
  sandbox,
}) => {
  await openAddresses(page, sandbox);
  await openRoute(page, 'AddressDetailsConfirm', {
    screenType: 'AddNewAddress',
    addressAddedBy: 'buyer',
  });
  // With two forms in the page, `last` finds the upper one. Locators search anew at each use, so
  // after going back the same two find the first form again.
  const name = page.getByLabel('Name', { exact: true }).last();
  const flat = page.getByLabel(/^Flat No/).last();
  await name.fill('Aunt Leela');
  await flat.fill('Flat 12');
  await openRoute(page, 'ChangeAddress');
  await press(page, 'Edit WORK');
  // The form above must start with its own address, not with what was typed below.
  await expect(flat).not.toHaveValue('Flat 12');
  await press(page, 'Back');
  await expect(heading(page, 'SET LOCATION')).toBeVisible();
  await press(page, 'Back');
  await expect(heading(page, 'EDIT ADDRESS')).toBeVisible();
  // Both values are back, so the edited address hasn't replaced the unfinished one.
  await expect(name).toHaveValue('Aunt Leela');
  await expect(flat).toHaveValue('Flat 12');
});

test('a place on the map stays chosen while a shop is placed on a page above it', async ({
  page,
  sandbox,
}) => {
  await openAddresses(page, sandbox);
  await press(page, '+ ADD NEW ADDRESS');
  await press(page, 'OK');
  await dragMap(page);
  // Opens the other map above this one, to pick a different place there.
  await openRoute(page, 'AddNewStoreSearchAutoCompleteAddress');
  await page.getByPlaceholder('Enter pick up location').fill('pine');
  await page.getByRole('button', { name: 'Pine Terrace' }).click();
  await expect(page.getByText('Pine Terrace').first()).toBeVisible();
  await goBack(page);
  // The shop's place must be gone from the whole page, or the map below would have taken it over.
  await expect(page.getByText('Pine Terrace')).toHaveCount(0);
  await confirmPlace(page).click();
  await expect(page.getByLabel('Main Address')).toHaveValue(/^Mint Lane, Old Bazaar/);
});
