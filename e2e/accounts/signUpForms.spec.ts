/*
 * Fills in the three steps of the registration and checks what happens when pictures, lists or the
 * signature are missing. The helpers type and choose, the sandbox's traffic refuses single
 * requests, and the saves recorded under SAVE show which steps really went through. A refusal is
 * set right before the action it should hit, because it is used up by the next request to its
 * path.
 */
import type { Page } from '@playwright/test';

import { faults } from '../../sandbox/traffic';
import { closeAlert, expect, press, test } from '../helpers/fixtures';
import { choose, choosePicture, fill } from '../helpers/formFields';
import {
  checkPincode,
  fillBank,
  fillShop,
  openWizard,
  saveShop,
  standInTown,
} from '../helpers/signUp';

test.beforeEach(standInTown);

const SAVE = '/accounts/update-vendor-profile';

/** Draws upwards with a finger, which would scroll what is around the pad. */
async function sign(page: Page) {
  const pad = page.getByLabel('Signature', { exact: true });
  await pad.scrollIntoViewIfNeeded();
  const place = await pad.boundingBox();
  // A pad that is not visible has no box, and the drawing then starts from the page's corner.
  const { x = 0, y = 0 } = place ?? {};
  // Playwright's own touchscreen can only tap, so the stroke is sent through the DevTools
  // protocol, which ties this helper to Chromium.
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: object[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: touchPoints as [] });
  await touch('touchStart', { x: x + 40, y: y + 90 });
  // Ten small moves go from (40, 90) to (160, 20) inside the pad, the first of them to (52, 83).
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', { x: x + 40 + step * 12, y: y + 90 - step * 7 });
  }
  await touch('touchEnd');
  // Had the finger scrolled the page, the pad would now be elsewhere.
  expect(await pad.boundingBox()).toEqual(place);
}

test('a shop without a GSTIN is registered in three steps', async ({ page, sandbox }) => {
  const saves = () => sandbox.traffic.to(SAVE).map(({ body }) => body as object);
  await openWizard(page);
  await checkPincode(page, '122591');
  await fillShop(page);
  await saveShop(page);

  await fill(page, { 'Aadhaar/PAN Card Number': '123412341234' });
  await choosePicture(page, 'Upload Aadhaar/PAN');
  await choosePicture(page, 'Shop Address Proof');
  await fill(page, { 'PAN Card Number': 'ABCDE1234F' });
  await page.getByRole('radio', { name: 'No' }).click();
  const declaration = page.getByRole('dialog', { name: 'NON GST DECLERATION' });
  await declaration.getByLabel('GSTIN Enrollment Number').fill('abcde1234567890');
  await press(page, 'Close');
  // What is missing is the signature.
  await press(page, 'SAVE & PROCEED');
  // The pad is still empty, so the declaration must refuse to be saved.
  await press(page, 'Save');
  await closeAlert(page, 'Please provide and save signature');
  await sign(page);
  await press(page, 'Save');
  await expect(page.getByRole('img', { name: 'Signature' })).toBeVisible();
  await page.getByRole('checkbox').click();
  // This button belongs to the declaration, and the next one, with the ampersand, to the step
  // itself.
  await press(page, 'SAVE AND PROCEED');
  await press(page, 'SAVE & PROCEED');

  await expect(page.getByRole('button', { name: 'Upload Proof' })).toBeDisabled();
  await fillBank(page);
  // The bank's pictures go up with the last step.
  sandbox.traffic.next('/products/upload', { status: 422, body: { message: 'Too large' } });
  await press(page, 'SUBMIT');
  await closeAlert(page, 'Upload image issue');
  // The refused picture stopped the last step before its save, so only the first two are there.
  expect(saves()).toHaveLength(2);
  await press(page, 'SUBMIT');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  expect(await page.evaluate(() => localStorage.getItem('screen_type'))).toBe('seller');
  const address = (file: string) => expect.stringMatching(`/files/uploads/.*${file}$`);
  // Extra fields are ignored, but there must be exactly three saves, and only the last completes
  // the profile.
  expect(saves()).toMatchObject([
    { isProfileComplete: false, storeLogo: address('jpg'), mainCategory: 'Grocery' },
    {
      isProfileComplete: false,
      addressProofPic: address('jpg'),
      kycDetail: { aadharImage: address('jpg'), signature: address('signature') },
    },
    {
      isProfileComplete: true,
      accountCancleChequeUpload: address('jpg'),
      bankDetails: { accountNumber: '0011223344', accountCancleCheque: 'Passbook cover' },
    },
  ]);
});

test('lists that did not arrive are asked for again', async ({ page, sandbox }) => {
  const { traffic } = sandbox;
  traffic.next('/api/v1/settings', faults.errorPage);
  traffic.next('/get-catalogue-categories', faults.errorPage);
  await openWizard(page);
  await checkPincode(page, '122594');
  await expect(page.getByText("Your shop is outside Tovi's serviceable area.")).toBeVisible();
  // The failed request and its repetition: the pin code could not be judged without the settings.
  expect(traffic.to('/api/v1/settings')).toHaveLength(2);
  await checkPincode(page, '122591');
  await press(page, 'OK');
  // Works only if the categories, refused the first time, were fetched again.
  await choose(page, 'Shop Category', 'Fashion');
  await expect(page.getByRole('button', { name: 'Shop Category: Fashion' })).toBeVisible();
});

test('a picture that the server refused holds its step back', async ({ page, sandbox }) => {
  const { traffic } = sandbox;
  await openWizard(page);
  await checkPincode(page, '122591');
  await press(page, 'SAVE & PROCEED');
  await expect(page.getByText('Required!')).toHaveCount(6);
  await fillShop(page);
  await saveShop(page);

  traffic.next('/products/upload', { status: 422, body: { message: 'Too large' } });
  await fill(page, { 'Aadhaar/PAN Card Number': '123412341234' });
  await choosePicture(page, 'Upload Aadhaar/PAN');
  await closeAlert(page, 'Upload image issue');
  await choosePicture(page, 'Shop Address Proof');
  await fill(page, { 'PAN Card Number': 'ABCDE1234F', 'GSTIN Number': '06ABCDE1234F1Z5' });
  await press(page, 'SAVE & PROCEED');
  // All but the refused picture is filled in, so one field is still missing and no second save
  // goes out.
  await expect(page.getByText('Required!')).toHaveCount(1);
  expect(traffic.to(SAVE)).toHaveLength(1);

  // Uploads the picture already chosen, without choosing it again.
  await press(page, 'Send again');
  await expect(page.getByText('Required!')).toHaveCount(0);
  await press(page, 'SAVE & PROCEED');
  await expect(page.getByLabel('IFSC Code')).toBeVisible();
  expect(traffic.to(SAVE)).toHaveLength(2);
});
