/*
 * Drives the app through the registration of a shop and through the change between seller and
 * buyer, with a sandbox in place of the servers. A test starts from the wizard or from a stored
 * sign-in, works the screens through shared helpers, and checks what is shown as well as what was
 * sent. The sandbox's town holds the accounts and sessions, and its traffic records requests and
 * can fail or hold one. Accounts are changed before the page loads, and a fault is set just before
 * the press that should meet it.
 */
import type { Sandbox } from '../../sandbox/server';
import { faults } from '../../sandbox/traffic';
import type { SellerProfileBody } from '../../src/services/api/endpoints/accounts';
import { answer, test } from '../helpers/devices';
import { closeAlert, deliver, expect, goBack, press } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import {
  checkPincode,
  expectTitle,
  fillBank,
  fillSeller,
  fillShop,
  openWizard,
  saveShop,
  signIn,
  standInTown,
} from '../helpers/signUp';
import { signInBefore } from '../helpers/storedAccount';

test.beforeEach(standInTown);

/** What was sent of the shop, save by save. */
const profiles = ({ traffic }: Sandbox) =>
  traffic.to('/update-vendor-profile').map(({ body }) => body as SellerProfileBody);

test('a new number opens a shop, which a buyer finds and calls', async ({
  page,
  sandbox,
  device,
}) => {
  await openWizard(page);
  await checkPincode(page, '122591');
  await fillShop(page);
  await saveShop(page);
  await fillSeller(page);
  await press(page, 'SAVE & PROCEED');
  await expectTitle(page, 'BANK DETAILS');
  await fillBank(page);
  await press(page, 'SUBMIT');
  await expect(page.getByText('Hi, Ravi Lamps')).toBeVisible();

  // The buyer gets a page of his own while the seller's stays open, since the call needs both ends
  // at once.
  const phone = await device(sandbox.town.buyer);
  await phone.frameLocator('iframe').getByText('Ravi Lamps').click();
  // Playwright refuses to click when several buttons match, so the first is named.
  await phone.getByRole('button', { name: '+91 5999999999' }).first().click();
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
  // Set before YES, so that the request it causes is the one to lose its answer.
  sandbox.traffic.next('/accounts/directlogin', faults.replyLost);
  await press(page, 'YES');
  await expect(page.getByRole('radio', { name: 'BUYER' })).toBeChecked();
  await signIn(page, 'BUYER');
  await expectTitle(page, 'PROFILE');
});

test('the account has left the phone, for a guest as well as for who signs in next', async ({
  page,
  sandbox,
}) => {
  const { buyer, sessions } = sandbox.town;
  await openWizard(page);
  await press(page, 'LOGIN AS BUYER');
  await press(page, 'YES');
  await press(page, 'Skip');
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await press(page, 'LOGIN');
  await signIn(page, 'BUYER', buyer.mobile);
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  // The notices of each go to a token of their own.
  const [former, current] = [...sessions.values()].map(({ deviceToken }) => deviceToken);
  // Without this check a missing second session would pass: undefined also differs from the former
  // token.
  expect(current).toBeTruthy();
  expect(current).not.toBe(former);
});

test('a seller skips two steps, and goes on later where he stopped', async ({ page, sandbox }) => {
  await openWizard(page);
  await checkPincode(page, '122591');
  await fillShop(page);
  await saveShop(page);
  // The second click may fall on the step that follows. Ending at BANK DETAILS shows that the pair
  // moved on by one step only.
  await page.getByRole('button', { name: 'Skip' }).dblclick();
  await expectTitle(page, 'BANK DETAILS');
  const message = 'The register is closed for a minute.';
  // This refusal serves one request, so the same button succeeds once the alert is closed.
  sandbox.traffic.next('/update-vendor-profile', { status: 409, body: { message } });
  await press(page, 'Skip');
  await closeAlert(page, message);
  await press(page, 'Skip');
  await expect(page.getByText('Hi, Ravi Lamps')).toBeVisible();
  // The count is exact: a save repeated by the double click fails here as a missing one would.
  expect(profiles(sandbox)).toHaveLength(3);

  await press(page, 'Menu');
  await press(page, 'SHOP REGISTRATION');
  // The shop was saved and the seller's details were skipped, so the wizard opens at the second
  // step.
  await expectTitle(page, 'SELLER DETAILS');
});

test('from the profile tab, a seller moves the shop on the map', async ({ page, sandbox }) => {
  const { newSeller } = sandbox.town;
  // The account is changed before the sign-in and the first load, so the app starts with a named
  // shop and a skipped profile.
  Object.assign(newSeller, { storeName: 'Ravi Lamps', isProfileSkip: true });
  await signInBefore(page, sandbox, newSeller);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await fillShop(page);
  await press(page, 'SAVE & PROCEED');
  await expectTitle(page, 'SELLER DETAILS');

  await page.getByRole('tab', { name: 'Shop Details' }).click();
  await press(page, 'Change');
  await press(page, 'Change');
  await page.getByPlaceholder('Search a new address.').fill('Lotus');
  await page.getByRole('button', { name: 'Lotus Avenue' }).click();
  await press(page, 'CONFIRM LOCATION');
  // Nobody typed this pin code; it has to follow from the address chosen.
  await expect(page.getByLabel('Pin Code')).toHaveValue('122592');
  await page.getByLabel('Flat, House No., Building, Company').fill('Shop 8');
  await press(page, 'SAVE & PROCEED');
  await expectTitle(page, 'SELLER DETAILS');
  // The first save has the place that fillShop gave, the second the one from the map. A stale
  // position would repeat 28.4232.
  expect(profiles(sandbox).map(({ storeAddress }) => storeAddress?.latitude)).toEqual([
    28.4232, 28.4301,
  ]);
});

test('a wizard that the menu opens above the profile tab has what was typed there', async ({
  page,
  sandbox,
}) => {
  const { newSeller } = sandbox.town;
  Object.assign(newSeller, { storeName: 'Ravi Lamps', isProfileSkip: true });
  await signInBefore(page, sandbox, newSeller);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Profile' }).click();
  // A locator is looked up at each use, so this one reads the field of whichever page is showing:
  // the tab, the wizard, then the tab again.
  const name = page.getByRole('textbox', { name: 'Shop Name' });
  await name.fill('Ravi Lamps and Lanterns');
  await openRoute(page, 'SellerLoginProfile', { isBack: true, screenType: 'sellerDrawer' });
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
  await expect(name).toHaveValue('Ravi Lamps and Lanterns');
  // Changed above and read below, to show that the draft is shared in both directions.
  await name.fill('Ravi Lanterns');
  await goBack(page);
  await expect(name).toHaveValue('Ravi Lanterns');
});

test('a buyer looks around, applies, and comes to the home of sellers', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'LandingPage');
  await press(page, 'Become a seller');
  await expect(page.getByLabel('Shop PIN Code')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'APPLY NOW');
  await press(page, 'Share Shop Location');
  await expectTitle(page, 'SET SHOP LOCATION');
  await goBack(page);
  await fillShop(page);
  await saveShop(page);
  await press(page, 'Skip');
  await expectTitle(page, 'BANK DETAILS');
  await press(page, 'Skip');
  await press(page, 'LOGIN AS SELLER');
  await expect(page.getByText('Hi, Ravi Lamps')).toBeVisible();
});

test('a wizard below other pages takes over what they save, and sends nothing once it is left', async ({
  page,
  sandbox,
}) => {
  const { newSeller } = sandbox.town;
  const document = `${sandbox.origins[0]}/files/pictures/bell.png`;
  // With the first two steps filled in, the registration opens at BANK DETAILS, which openBank
  // relies on.
  Object.assign(newSeller, {
    isProfileSkip: true,
    name: 'Ravi Kumaon',
    storeName: 'Ravi Lamps',
    upiId: 'old@tovibank',
    addressProofPic: document,
    kycDetail: {
      aadharNumber: '123412341234',
      aadharImage: document,
      gstNumber: '06ABCDE1234F1Z5',
      panNumber: 'ABCDE1234F',
    },
  });
  await signInBefore(page, sandbox, newSeller);
  await page.goto('/');
  const openBank = async () => {
    await press(page, 'Menu');
    await press(page, 'SHOP REGISTRATION');
    await expectTitle(page, 'BANK DETAILS');
  };
  await openBank();
  await fillBank(page);
  await openRoute(page, 'StoreProfile', { shopDetails: newSeller });
  await expectTitle(page, 'SHOP PROFILE');
  // The wizard below has a field of the same label, so the last one is meant.
  await page.getByLabel('UPI ID').last().fill('new@tovibank');
  await press(page, 'UPDATE');
  await closeAlert(page, 'Shop updated successfully');
  await expect(page.getByLabel('UPI ID')).toHaveValue('new@tovibank');
  // The UPI ID follows what the other page saved, while the account number typed earlier stays.
  await expect(page.getByLabel('Account Number')).toHaveValue('0011223344');

  // Counted after the update, so that only a save from the abandoned wizard can change the number.
  const saved = profiles(sandbox).length;
  // Holding the upload keeps SUBMIT unfinished while the wizard is left and a new, empty one is
  // opened.
  const upload = sandbox.traffic.hold('/products/upload');
  await press(page, 'SUBMIT');
  await press(page, 'Back');
  await openBank();
  await expect(page.getByLabel('Account Number')).toHaveValue('');
  // Only now does the old wizard get its answer, and it must not go on to save the profile.
  await deliver(page, upload);
  expect(profiles(sandbox)).toHaveLength(saved);
});
