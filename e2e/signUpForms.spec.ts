/*
 * Takes a new seller through the sign-up wizard: a PIN code check, then the shop's details, the
 * identity papers and the bank account. openWizard, checkPincode, fillShop and saveShop build on
 * one another in that order, as each needs the screen that the one before leaves open. The tests
 * fill in the later steps themselves. They then compare the profile requests in the sandbox's log,
 * of which each completed step sends one.
 */
import type { Page } from '@playwright/test';

import { faults } from '../sandbox/traffic';
import { closeAlert, expect, press, test } from './fixtures';

// Gives the browser a fixed position and the permission to tell it, so sharing the shop's location
// needs no prompt.
test.use({ geolocation: { latitude: 28.4232, longitude: 76.8493 }, permissions: ['geolocation'] });

const SAVE = '/accounts/update-vendor-profile';

async function openWizard(page: Page) {
  await page.goto('/');
  await page.getByRole('radio', { name: 'SELLER' }).click();
  await page.getByPlaceholder('Enter Mobile No').fill('98765 43210');
  await page.getByRole('button', { name: /^LOGIN AS/ }).click();
  await page.getByLabel('One-time code').fill('123456');
  await press(page, 'VERIFY');
}

async function checkPincode(page: Page, pincode: string) {
  await page.getByLabel('Shop PIN Code').fill(pincode);
  await press(page, 'CHECK');
}

async function pick(page: Page, button: string) {
  // The listener is set up before the presses and awaited after them. A chooser that opens while
  // nobody listens would be missed, and awaiting it here would block the presses that open it.
  const chooser = page.waitForEvent('filechooser');
  await press(page, button);
  await press(page, 'Photo Library');
  await (await chooser).setFiles('assets/images/favicon.png');
  await press(page, 'Choose');
}

async function fillShop(page: Page) {
  await page.getByLabel('Shop Name').fill('Meera Saris');
  await page.getByLabel('Shop Owner Name').fill('Meera Joshi');
  await page.getByLabel('Alternate Number/Whatsapp Number').fill('5100000099');
  await page.getByLabel('Email Id').fill('meera@shops.example');
  await press(page, 'Shop Category');
  await press(page, 'Fashion');
  await pick(page, 'Upload Shop Image');
  await press(page, 'Share Shop Location');
  await press(page, 'CONFIRM LOCATION');
  await page.getByLabel('Flat, House No., Building, Company').fill('12');
}

/**
 * The first press only brings up the box that has to be ticked and accepted; the second one saves.
 * Waiting for the identity field lets callers go straight on with the next step.
 */
async function saveShop(page: Page) {
  await press(page, 'SAVE & PROCEED');
  await page.getByRole('checkbox').click();
  await press(page, 'I Accept');
  await press(page, 'SAVE & PROCEED');
  await expect(page.getByLabel('Aadhaar/PAN Card Number')).toBeVisible();
}

/** Draws upwards with a finger, which would scroll what is around the pad. */
async function sign(page: Page) {
  const pad = page.getByLabel('Signature', { exact: true });
  // Touches are sent at positions in the window, so the pad has to be in view before it is
  // measured.
  await pad.scrollIntoViewIfNeeded();
  const place = await pad.boundingBox();
  const { x = 0, y = 0 } = place ?? {};
  // These raw touches go through the DevTools protocol, which Playwright offers for Chromium
  // browsers only.
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: object[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: touchPoints as [] });
  await touch('touchStart', { x: x + 40, y: y + 90 });
  // Ten moves of 12 to the right and 7 upwards: the stroke runs from 40, 90 to 160, 20, measured
  // from the pad's top left corner.
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', { x: x + 40 + step * 12, y: y + 90 - step * 7 });
  }
  // The end of a touch is sent with an empty list of points, as the protocol demands.
  await touch('touchEnd');
  // Had the stroke scrolled the page, the pad would now be somewhere else.
  expect(await pad.boundingBox()).toEqual(place);
}

test('a shop without a GSTIN is registered in three steps', async ({ page, sandbox }) => {
  const saves = () => sandbox.traffic.to(SAVE).map(({ body }) => body as object);
  await openWizard(page);
  await checkPincode(page, '122591');
  await fillShop(page);
  await saveShop(page);

  await page.getByLabel('Aadhaar/PAN Card Number').fill('123412341234');
  await pick(page, 'Upload Aadhaar/PAN');
  await pick(page, 'Shop Address Proof');
  await page.getByLabel('PAN Card Number', { exact: true }).fill('ABCDE1234F');
  // Choosing No brings up the declaration that stands in for the GSTIN.
  await page.getByRole('radio', { name: 'No' }).click();
  const declaration = page.getByRole('dialog', { name: 'NON GST DECLERATION' });
  await declaration.getByLabel('GSTIN Enrollment Number').fill('abcde1234567890');
  // Closed with the number typed but nothing signed. The number is not typed again below.
  await press(page, 'Close');
  // What is missing is the signature.
  await press(page, 'SAVE & PROCEED');
  await press(page, 'Save');
  await closeAlert(page, 'Please provide and save signature');
  await sign(page);
  await press(page, 'Save');
  await expect(page.getByRole('img', { name: 'Signature' })).toBeVisible();
  await page.getByRole('checkbox').click();
  await press(page, 'SAVE AND PROCEED');
  await press(page, 'SAVE & PROCEED');

  await page.getByLabel("Account Holder's Name").fill('Meera Joshi');
  // The spaces must not reach the server, while the leading zeros must: "000 777 888 999" is saved
  // as "000777888999".
  await page.getByLabel('Account Number').fill('000 777 888 999');
  await page.getByLabel('Bank Name').fill('Solanki Bank');
  await page.getByLabel('IFSC Code').fill('SOLA0000789');
  // Nothing can be uploaded until the kind of proof is chosen; the button then takes that kind
  // into its name.
  await expect(page.getByRole('button', { name: 'Upload Proof' })).toBeDisabled();
  await press(page, 'Proof Of Bank Details');
  await press(page, 'Passbook cover');
  await pick(page, 'Upload Passbook cover');
  await press(page, 'SUBMIT');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  expect(await page.evaluate(() => localStorage.getItem('screen_type'))).toBe('seller');
  // Only the folder and the ending of an upload's address are compared. The picture picked is a
  // PNG, yet the saved addresses end in jpg.
  const address = (file: string) => expect.stringMatching(`/files/uploads/.*${file}$`);
  // One entry for each step, in order, and only the last may call the profile complete. Further
  // fields are ignored, but a fourth request would fail the comparison.
  expect(saves()).toMatchObject([
    { isProfileComplete: false, storeLogo: address('jpg'), mainCategory: 'Fashion' },
    {
      isProfileComplete: false,
      addressProofPic: address('jpg'),
      kycDetail: { aadharImage: address('jpg'), signature: address('signature') },
    },
    {
      isProfileComplete: true,
      accountCancleChequeUpload: address('jpg'),
      bankDetails: { accountNumber: '000777888999', accountCancleCheque: 'Passbook cover' },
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
  // The failed read and one repeat. The verdict on the first PIN code has to rest on the list that
  // the repeat brought.
  expect(traffic.to('/api/v1/settings')).toHaveLength(2);
  await checkPincode(page, '122591');
  await press(page, 'OK');
  await press(page, 'Shop Category');
  await press(page, 'Fashion');
  await expect(page.getByRole('button', { name: 'Shop Category: Fashion' })).toBeVisible();
});

test('a picture that the server refused holds its step back', async ({ page, sandbox }) => {
  const { traffic } = sandbox;
  await openWizard(page);
  await checkPincode(page, '122591');
  await press(page, 'SAVE & PROCEED');
  // Counts the messages of the untouched form, before fillShop supplies what is missing.
  await expect(page.getByText('Required!')).toHaveCount(6);
  await fillShop(page);
  await saveShop(page);

  // Queued after fillShop, which picks a picture of its own, so that the refusal meets the
  // identity picture.
  traffic.next('/products/upload', { status: 422, body: { message: 'Too large' } });
  await page.getByLabel('Aadhaar/PAN Card Number').fill('123412341234');
  await pick(page, 'Upload Aadhaar/PAN');
  await closeAlert(page, 'Upload image issue');
  await pick(page, 'Shop Address Proof');
  await page.getByLabel('PAN Card Number', { exact: true }).fill('ABCDE1234F');
  await page.getByLabel('GSTIN Number').fill('06ABCDE1234F1Z5');
  await press(page, 'SAVE & PROCEED');
  // Everything else is filled in, so the one message left is for the refused picture. The log
  // still holds just the save of the shop step.
  await expect(page.getByText('Required!')).toHaveCount(1);
  expect(traffic.to(SAVE)).toHaveLength(1);

  // Sends the picture that was already chosen; no file is picked a second time. Once it is
  // accepted the step can be saved, which makes the second request.
  await press(page, 'Send again');
  await expect(page.getByText('Required!')).toHaveCount(0);
  await press(page, 'SAVE & PROCEED');
  await expect(page.getByLabel('IFSC Code')).toBeVisible();
  expect(traffic.to(SAVE)).toHaveLength(2);
});
