/*
 * Registers a shop step by step, through the shop's details, the seller's details and the bank
 * details, with steps skipped, refused or resumed. A test enters either by openWizard, which signs
 * a number in through the form, or by openProfileTab, which starts from a stored account with some
 * details known. The helpers fill one step each and expect to be called in the order of the steps.
 * What was saved is judged by the next title on the screen or by the requests that profiles
 * collects.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../sandbox/server';
import type { Account } from '../sandbox/town';
import { faults } from '../sandbox/traffic';
import type { SellerProfileBody } from '../src/services/api/endpoints/accounts';
import { answer, test } from './devices';
import { closeAlert, expect, press } from './fixtures';
import { openRoute } from './openRoute';
import { signInBefore } from './storedAccount';

/**
 * One number for both sides: the test of the would-be shopper signs in with it as a seller first
 * and then as a buyer.
 */
const NUMBER = '5999999999';

/** What was sent of the shop, save by save. */
const profiles = ({ traffic }: Sandbox) =>
  traffic.to('/update-vendor-profile').map(({ body }) => body as SellerProfileBody);

/**
 * An exact match, so that a longer heading which merely contains the name doesn't pass for the
 * step.
 */
const expectTitle = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name, exact: true })).toBeVisible();

test.beforeEach(async ({ context }) => {
  // The browser needs both the permission and a position before the app asks where the shop is.
  // The latitude set here comes back in the saved profile of the map test.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 28.4232, longitude: 76.8493 });
});

/**
 * Expects the sign-in form to be open already and doesn't load a page, so it can also follow on a
 * return to the form. The button takes its label from the chosen side, so pressing it by name also
 * proves that the choice was taken.
 */
async function signIn(page: Page, side: 'SELLER' | 'BUYER') {
  await page.getByRole('radio', { name: side }).click();
  await page.getByPlaceholder('Enter Mobile No').fill(NUMBER);
  await press(page, `LOGIN AS ${side}`);
  await page.getByLabel('One-time code').fill('123456');
  await press(page, 'VERIFY');
}

async function openWizard(page: Page) {
  await page.goto('/');
  await signIn(page, 'SELLER');
  await expectTitle(page, 'SHOP DETAILS');
}

/** Goes on with the registration of a shop of which this is known. */
async function openProfileTab(page: Page, sandbox: Sandbox, known: Partial<Account>) {
  const { newSeller } = sandbox.town;
  // The account is completed before it is signed in. The flag comes last, so nothing in known can
  // undo it; with it the seller gets the tabs rather than the wizard.
  Object.assign(newSeller, known, { isProfileSkip: true });
  await signInBefore(page, sandbox, newSeller);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Profile' }).click();
}

async function choosePicture(page: Page, button: string) {
  // The wait begins before the presses and is awaited only after them. Awaited here, it would
  // block the press that opens the chooser; begun later, it could miss the event. The picture's
  // path is relative to the directory the tests run in.
  const chooser = page.waitForEvent('filechooser');
  await press(page, button);
  await press(page, 'Photo Library');
  await (await chooser).setFiles('assets/images/favicon.png');
  await press(page, 'Choose');
}

/**
 * Fills the first step and saves it. What comes next depends on the account, a new seller's
 * contract or the seller's details, so the caller checks that.
 */
async function fillShop(page: Page) {
  await page.getByLabel('Shop Name').fill('Ravi Lamps');
  await page.getByLabel('Shop Owner Name').fill('Ravi Kumaon');
  await page.getByLabel('Alternate Number/Whatsapp Number').fill('5999999998');
  await page.getByLabel('Email Id').fill('ravi@tovi.example');
  await press(page, 'Shop Category');
  await press(page, 'Grocery');
  await choosePicture(page, 'Upload Shop Image');
  // Takes the position given to the browser before the test, without a search on the map.
  await press(page, 'Share Shop Location');
  await press(page, 'CONFIRM LOCATION');
  await page.getByLabel('Flat, House No., Building, Company').fill('Shop 7');
  await press(page, 'SAVE & PROCEED');
}

/** A new seller agrees to the contract first. */
async function agree(page: Page) {
  await page.getByRole('checkbox').click();
  await press(page, 'I Accept');
  // The contract came in between when fillShop saved, so the step is saved a second time after the
  // consent.
  await press(page, 'SAVE & PROCEED');
  await expectTitle(page, 'SELLER DETAILS');
}

async function fillBank(page: Page) {
  await page.getByLabel("Account Holder's Name").fill('Ravi Kumaon');
  await page.getByLabel('Account Number').fill('0011223344');
  await page.getByLabel('Bank Name').fill('Town Bank');
  await page.getByLabel('IFSC Code').fill('TOWN0001234');
  await press(page, 'Proof Of Bank Details');
  await press(page, 'Passbook cover');
  // The button is named after the kind of proof, so the choice above has to come first.
  await choosePicture(page, 'Upload Passbook cover');
}

test('a seller who completes the last step is found and called by buyers', async ({
  page,
  sandbox,
  device,
}) => {
  const { buyer, newSeller } = sandbox.town;
  const picture = '/files/pictures/lamp.png';
  // Everything except the bank details is known already, so the registration opens at its last
  // step, and SUBMIT completes it.
  await openProfileTab(page, sandbox, {
    storeName: 'Ravi Lamps',
    name: 'Ravi Kumaon',
    email: 'ravi@tovi.example',
    whatsAppNumber: '5999999998',
    mainCategory: 'Grocery',
    storeLogo: picture,
    storeAddress: {
      pincode: '122591',
      address1: 'Shop 7',
      address2: 'Mint Lane',
      city: 'Sundarpur',
      state: 'Haryana',
    },
    kycDetail: {
      aadharNumber: '123412341234',
      aadharImage: picture,
      panNumber: 'ABCDE1234F',
      gstNumber: '06ABCDE1234F1Z5',
    },
    addressProofPic: picture,
  });
  await fillBank(page);
  await press(page, 'SUBMIT');
  await closeAlert(page, 'Your shop will be live shortly!');
  await expect(page.getByText('Hi, Ravi Lamps')).toBeVisible();

  // From here on two devices take part: page remains the seller's, and phone is the buyer's. The
  // call is started on the one, answered on the other, and then has to show as connected on the
  // first.
  const phone = await device(buyer);
  await phone.frameLocator('iframe').getByText('Ravi Lamps').click();
  await phone
    .getByRole('button', { name: `+91 ${newSeller.mobile}` })
    .first()
    .click();
  await phone.getByText('IN APP CALL').click();
  await answer(page).click();
  await expect(phone.getByText('Connected on audio')).toBeVisible();
});

test('somebody who wanted to shop becomes a buyer, though the answer is lost', async ({
  page,
  sandbox,
}) => {
  await openWizard(page);
  await press(page, 'LOGIN AS BUYER');
  // The answer to the switch is lost after YES, so the app can't tell whether it took place.
  // Signing in again with the same number has to arrive at the buyer's profile all the same.
  sandbox.traffic.next('/accounts/directlogin', faults.replyLost);
  await press(page, 'YES');
  await signIn(page, 'BUYER');
  await expectTitle(page, 'PROFILE');
});

test('a seller skips two steps, and goes on later where he stopped', async ({ page, sandbox }) => {
  await openWizard(page);
  await page.getByPlaceholder('Enter Shop PIN Code').fill('122591');
  await press(page, 'CHECK');
  await fillShop(page);
  await agree(page);
  await press(page, 'Skip');
  await expectTitle(page, 'BANK DETAILS');
  const message = 'The register is closed for a minute.';
  // Refuses one save. The seller has to stay at this step, for the second Skip to repeat the
  // request and succeed.
  sandbox.traffic.next('/update-vendor-profile', { status: 409, body: { message } });
  await press(page, 'Skip');
  await closeAlert(page, message);
  await press(page, 'Skip');
  await expect(page.getByText('Hi, Ravi Lamps')).toBeVisible();

  // Of the two skipped steps, the registration must resume at the earlier one.
  await press(page, 'Menu');
  await press(page, 'SHOP REGISTRATION');
  await expectTitle(page, 'SELLER DETAILS');
});

test('from the profile tab, a seller moves the shop on the map', async ({ page, sandbox }) => {
  await openProfileTab(page, sandbox, { storeName: 'Ravi Lamps' });
  await fillShop(page);
  await expectTitle(page, 'SELLER DETAILS');

  await page.getByRole('tab', { name: 'Shop Details' }).click();
  await press(page, 'Change');
  await press(page, 'Change');
  await page.getByPlaceholder('Search a new address.').fill('Lotus');
  await page.getByRole('button', { name: 'Lotus Avenue' }).click();
  await press(page, 'CONFIRM LOCATION');
  // Waits for the address of the new place to reach the form. Saving before that could send the
  // old one.
  await expect(page.getByLabel('Pin Code')).toHaveValue('122592');
  await page.getByLabel('Flat, House No., Building, Company').fill('Shop 8');
  await press(page, 'SAVE & PROCEED');
  await expectTitle(page, 'SELLER DETAILS');
  // One latitude for each save, in order: first the browser's own position, then that of Lotus
  // Avenue. A move that was lost would show 28.4232 twice.
  expect(profiles(sandbox).map(({ storeAddress }) => storeAddress?.latitude)).toEqual([
    28.4232, 28.4301,
  ]);
});

test('a buyer who applies comes to the home of sellers', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'DrawerBecomeVendor');
  await press(page, 'APPLY NOW');
  await fillShop(page);
  await agree(page);
  await press(page, 'Skip');
  await expectTitle(page, 'BANK DETAILS');
  await press(page, 'Skip');
  // For this account, which came in as a buyer, the last Skip ends at a button to press, not at
  // the home of sellers at once.
  await press(page, 'LOGIN AS SELLER');
  await expect(page.getByText('Hi, Ravi Lamps')).toBeVisible();
});
