/*
 * Walks a new seller through signing up, a step per function, with made-up details. The steps
 * share nothing but the page, and each counts on the form that the one before has opened:
 * `openWizard`, `fillShop`, `saveShop`, then `fillSeller`. `fillSeller` and `fillBank` only fill
 * in their forms; moving on from them is left to the caller. `signIn` serves buyers too.
 */
import { expect, type BrowserContext, type Page } from '@playwright/test';

import { press } from './fixtures';
import { choose, choosePicture, fill } from './formFields';

/** Lets the device find itself in the town. For `beforeEach`. */
export async function standInTown({ context }: { context: BrowserContext }) {
  // Without the permission, the page would not be given the position set next.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 28.4232, longitude: 76.8493 });
}

export const expectTitle = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name, exact: true })).toBeVisible();

/** Where no number is given, with one that has no account yet. */
export async function signIn(page: Page, side: 'SELLER' | 'BUYER', number = '5999999999') {
  // The side comes first, since the button pressed below is named after it, as in `LOGIN AS
  // SELLER`.
  await page.getByRole('radio', { name: side }).click();
  await page.getByPlaceholder('Enter Mobile No').fill(number);
  await press(page, `LOGIN AS ${side}`);
  await page.getByLabel('One-time code').fill('123456');
  await press(page, 'VERIFY');
}

/**
 * Returns once the shop's form is shown, so that filling it in can begin at once.
 */
export async function openWizard(page: Page) {
  await page.goto('/');
  await signIn(page, 'SELLER');
  await expectTitle(page, 'SHOP DETAILS');
}

export async function checkPincode(page: Page, pincode: string) {
  await page.getByLabel('Shop PIN Code').fill(pincode);
  await press(page, 'CHECK');
}

export async function fillShop(page: Page) {
  await fill(page, {
    'Shop Name': 'Ravi Lamps',
    'Shop Owner Name': 'Ravi Kumaon',
    'Alternate Number/Whatsapp Number': '5999999998',
    'Email Id': 'ravi@tovi.example',
  });
  await choose(page, 'Shop Category', 'Grocery');
  await choosePicture(page, 'Upload Shop Image');
  await press(page, 'Share Shop Location');
  await press(page, 'CONFIRM LOCATION');
  await fill(page, { 'Flat, House No., Building, Company': 'Shop 7' });
}

/** A new seller agrees to the contract first. */
export async function saveShop(page: Page) {
  // The first press brings up the contract; it takes the second, after accepting, to reach the
  // seller's details.
  await press(page, 'SAVE & PROCEED');
  await page.getByRole('checkbox').click();
  await press(page, 'I Accept');
  await press(page, 'SAVE & PROCEED');
  await expectTitle(page, 'SELLER DETAILS');
}

export async function fillSeller(page: Page) {
  await fill(page, { 'Aadhaar/PAN Card Number': '123412341234' });
  await choosePicture(page, 'Upload Aadhaar/PAN');
  await choosePicture(page, 'Shop Address Proof');
  await fill(page, { 'GSTIN Number': '06ABCDE1234F1Z5', 'PAN Card Number': 'ABCDE1234F' });
}

export async function fillBank(page: Page) {
  await fill(page, {
    "Account Holder's Name": 'Ravi Kumaon',
    'Account Number': '0011 2233 44',
    'Bank Name': 'Town Bank',
    'IFSC Code': 'TOWN0001234',
  });
  // The kind of proof comes before its picture, because the upload button looked for next bears
  // the name of the entry chosen here.
  await choose(page, 'Proof Of Bank Details', 'Passbook cover');
  await choosePicture(page, 'Upload Passbook cover');
}
