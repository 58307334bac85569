/*
 * Drives a seller's shop settings through the page while the sandbox plays the server. Each test
 * signs a seller in first, works the form, and then compares the seller's record in the town with
 * what was typed. Assigning to that record directly plays a second device, and the traffic object
 * fails or holds a chosen request. Faults have to be set up before the press that sends the
 * request they are meant for.
 */
import type { Page } from '@playwright/test';

import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, press, test } from '../helpers/fixtures';
import { chooseFile } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

test.use({ viewport: { width: 360, height: 740 } });

const PICTURE = 'assets/images/favicon.png';

const pick = (page: Page, button: string, ...files: string[]) => chooseFile(page, button, files);

test('a seller changes what the shop shows, and buyers see it', async ({ page, sandbox }) => {
  const { town, traffic } = sandbox;
  const { seller } = town;
  // A function rather than a value, so that each check reads the requests recorded up to that
  // moment.
  const saves = () => traffic.to('/accounts/update-vendor-profile');
  await signInBefore(page, sandbox, seller);
  await page.goto('/stores?id=account-asha');
  const edit = page.getByRole('button', { name: 'EDIT' });
  await expect(edit).toBeVisible();
  // Another device has changed it since.
  seller.upiId = 'sweets@tovibank';
  await edit.click();

  await expect(page.getByRole('textbox', { name: 'UPI ID' })).toHaveValue('sweets@tovibank');
  await expect(page.getByLabel('Shop Name')).toHaveValue('Asha Sweets');
  await expect(page.getByLabel('Shop Name')).not.toBeEditable();
  await expect(page.getByRole('button', { name: /Select Main Category/ })).toBeDisabled();
  // Five digits have to be refused in the page itself: the empty list of saves below shows that
  // nothing was sent. The ten digits filled in later pass.
  await page.getByLabel('WhatsApp Number').fill('51000');
  await press(page, 'UPDATE');
  await expect(page.getByText('Please Enter Valid Number!')).toBeVisible();
  expect(saves()).toEqual([]);

  await page.getByLabel('WhatsApp Number').fill('5100000077');
  await page.getByLabel('Special Deals/ Shop Tag Line').fill('Fresh laddoos daily');
  // The wait starts before the press, because an event that fires during the press would be missed
  // by a later wait.
  const choosing = page.waitForEvent('filechooser');
  await press(page, 'Add pictures');
  const pictures = await choosing;
  // The picture is removed while the file chooser is still open, so the two new files must be
  // added to the list as it is now, not as it was when the chooser opened.
  await press(page, 'Remove picture 1');
  await pictures.setFiles([PICTURE, PICTURE]);
  await press(page, 'Remove the video');
  await pick(page, 'ADD VIDEO', 'sandbox/videos/kite.mp4');

  // A picture that fails holds the save back, and what has arrived is not sent again.
  traffic.next('/products/upload', { status: 500, body: { message: 'Disk full' } });
  await press(page, 'UPDATE');
  await closeAlert(page, 'Disk full');
  expect(saves()).toEqual([]);
  // The shop's own save loses its reply here, yet this one press must still end in the message of
  // success.
  traffic.next('/accounts/update-vendor-profile', faults.replyLost);
  await press(page, 'UPDATE');
  await closeAlert(page, 'Shop updated successfully');
  // Two pictures and a video make three files. One upload failed and was sent again, so 3 + 1 = 4;
  // sending everything again would give more.
  expect(traffic.to('/products/upload')).toHaveLength(4);

  await expect(page.getByText('Fresh laddoos daily')).toBeVisible();
  expect(seller).toMatchObject({
    storeName: 'Asha Sweets',
    mainCategory: 'Sweets & Snacks',
    whatsAppNumber: '5100000077',
    upiId: 'sweets@tovibank',
    phone: '+915100000001',
    videoPath: expect.stringContaining('/files/uploads/'),
  });
  expect(seller.storeImages).toHaveLength(4);
  // The same file was chosen twice. Four different entries show that its two uploads were kept
  // apart instead of one standing in for both.
  expect(new Set(seller.storeImages).size).toBe(4);
  await page.reload();
  await expect(page.getByText('Fresh laddoos daily')).toBeVisible();
});

test('a shop that is saved at once keeps what another device has changed', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/stores?id=account-asha');
  await expect(page.getByRole('button', { name: 'EDIT' })).toBeVisible();
  town.seller.upiId = 'sweets@tovibank';
  // The hold is in place before EDIT, so the form opens on the details the page already had, with
  // the older UPI ID.
  const renewal = traffic.hold('/fetch-store-details');
  await press(page, 'EDIT');
  await page.getByLabel('Special Deals/ Shop Tag Line').fill('Fresh laddoos daily');
  await press(page, 'UPDATE');
  // The fresh details arrive only after UPDATE was pressed. The save must wait for them or leave
  // the UPI ID alone, or else the older one would overwrite the other device's.
  await deliver(page, renewal);
  await closeAlert(page, 'Shop updated successfully');
  expect(town.seller).toMatchObject({
    upiId: 'sweets@tovibank',
    storeOffer: 'Fresh laddoos daily',
  });
});

test('a seller names the areas where the shop delivers', async ({ page, sandbox }) => {
  const { town, traffic } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  await openRoute(page, 'ServiceType');
  const area = page.getByLabel('Select Service Area');
  await expect(page.getByRole('button', { name: 'SAVE' })).toBeDisabled();
  await area.fill('1');
  await expect(page.getByRole('button', { name: 'SAVE' })).toBeEnabled();
  await area.fill('');
  // Typed key by key, so the field handles each space as it comes. The three codes become separate
  // entries, which is why one can be removed by its own button below.
  await area.pressSequentially('122593 122594 122595');
  await press(page, 'SAVE');
  await closeAlert(page, 'Please select service type!');

  await press(page, 'Where can you deliver');
  await press(page, 'Pincode');
  await press(page, 'Remove 122594');
  traffic.next('/updateReachArea', { status: 422, body: { message: 'Not now' } });
  await press(page, 'SAVE');
  await closeAlert(page, 'Not now');
  // Pressed again with nothing entered anew: after a refusal the form still holds the choice and
  // the two codes that are left.
  await press(page, 'SAVE');
  await closeAlert(page, 'Service area updated successfully.');
  await expect(page.getByRole('heading', { name: 'SERVICE AREA' })).toBeHidden();
  expect(town.serviceAreas['account-asha']).toEqual({
    reachType: 'pincode',
    reachValue: '122593,122595',
  });
});
