/*
 * Checks that devices sharing one account don't undo each other's saves. Pages are opened on the
 * same record, so that each holds a copy that grows old when the other saves or the test changes
 * the record. The older page then saves one thing, and the record must show that change beside
 * everything newer. Other tests hold, refuse or lose the reading that comes before a save, to pin
 * down when the save may still go out.
 */
import type { Page } from '@playwright/test';

import type { Account } from '../../sandbox/town';
import { faults } from '../../sandbox/traffic';
import { test } from '../helpers/devices';
import { closeAlert, deliver, expect, press } from '../helpers/fixtures';
import { fill } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';
import { expectTitle, fillBank, standInTown } from '../helpers/signUp';

/** A seller who has put off the bank's details. */
function register(seller: Account, picture: string) {
  // Object.assign changes the town's own account and returns that same object, so what the server
  // saves later can be read from the returned seller. No bank details are set here, and the tests
  // fill or skip exactly that step.
  return Object.assign(seller, {
    isProfileSkip: true,
    name: 'Ravi Kumaon',
    email: 'ravi@tovi.example',
    storeName: 'Ravi Lamps',
    storeLogo: picture,
    mainCategory: 'Grocery',
    whatsAppNumber: '5100000098',
    storeAddress: {
      address1: 'Shop 3',
      address2: 'Mint Lane, Old Bazaar',
      city: 'Sundarpur',
      state: 'Haryana',
      country: 'India',
      pincode: '122591',
      latitude: 28.4,
      longitude: 76.8,
    },
    addressProofPic: picture,
    kycDetail: {
      aadharNumber: '123412341234',
      aadharImage: picture,
      gstNumber: '06ABCDE1234F1Z5',
      panNumber: 'ABCDE1234F',
    },
  });
}

async function openBank(page: Page) {
  await press(page, 'Menu');
  await press(page, 'SHOP REGISTRATION');
  // With the fields that register sets, the registration is expected to open on the bank step and
  // not on the first one.
  await expectTitle(page, 'BANK DETAILS');
}

test('a registration that an old phone goes on with keeps what a new one has saved', async ({
  device,
  sandbox,
}) => {
  const seller = register(sandbox.town.newSeller, `${sandbox.origins[0]}/files/pictures/bell.png`);
  const old = await device(seller);
  const phone = await device(seller);
  // Both devices open the registration before either saves, so the old one keeps a copy without
  // the new address and bank details.
  for (const page of [old, phone]) await openBank(page);
  // An unfinished entry that is left behind on the old device. It must not replace the 0011223344
  // that the record holds at the end.
  await fill(old, { 'Account Number': '00' });
  await standInTown({ context: phone.context() });
  await phone.getByRole('tab', { name: 'Shop Details' }).click();
  await press(phone, 'Change');
  await press(phone, 'Change');
  await phone.getByPlaceholder('Search a new address.').fill('Lotus');
  await phone.getByRole('button', { name: 'Lotus Avenue' }).click();
  await press(phone, 'CONFIRM LOCATION');
  await fill(phone, { 'Flat, House No., Building, Company': 'Shop 8' });
  await press(phone, 'SAVE & PROCEED');
  await expectTitle(phone, 'SELLER DETAILS');
  await press(phone, 'SAVE & PROCEED');
  await expectTitle(phone, 'BANK DETAILS');
  await fillBank(phone);
  await fill(phone, { 'UPI ID': 'ravi@tovibank' });
  await press(phone, 'SUBMIT');
  await closeAlert(phone, 'Your shop will be live shortly!');
  // The operator gives the account another number.
  Object.assign(seller, { mobile: '5100000055', phone: '+915100000055' });

  // The old device goes back to the first step with its outdated copy, where the address is still
  // Shop 3, and changes one number.
  await old.getByRole('tab', { name: 'Shop Details' }).click();
  await fill(old, { 'Alternate Number/Whatsapp Number': '5100000077' });
  await press(old, 'SAVE & PROCEED');
  await expectTitle(old, 'SELLER DETAILS');
  // Polled, because the next step's title alone doesn't prove that the save has reached the
  // record.
  await expect.poll(() => seller.whatsAppNumber).toBe('5100000077');
  // Just the WhatsApp number comes from the old device. The address moved from Shop 3 and 122591
  // to Shop 8 and 122592 on the new one, the phone number is the operator's, and a registration
  // that was completed must stay complete though the old device is still in the middle of it.
  expect(seller).toMatchObject({
    isProfileComplete: true,
    phone: '+915100000055',
    mobile: '5100000055',
    upiId: 'ravi@tovibank',
    bankDetails: { accountNumber: '0011223344', accountIfscCode: 'TOWN0001234' },
    kycDetail: { aadharNumber: '123412341234', gstNumber: '06ABCDE1234F1Z5' },
    storeAddress: { address1: 'Shop 8', pincode: '122592', latitude: 28.4301 },
  });
});

test('who skips the bank on one device keeps the account that another has saved', async ({
  device,
  sandbox,
}) => {
  const picture = `${sandbox.origins[0]}/files/pictures/bell.png`;
  const seller = register(sandbox.town.newSeller, picture);
  const page = await device(seller);
  await openBank(page);
  // Typed but not submitted. Skipping has to drop it, so that 99 doesn't end up as the account
  // number.
  await fill(page, { 'Account Number': '99' });
  const account = {
    accountCancleChequeUpload: picture,
    bankDetails: {
      accountName: 'Ravi Kumaon',
      accountNumber: '0011223344',
      accountBankName: 'Town Bank',
      accountIfscCode: 'TOWN0001234',
      accountCancleCheque: 'Passbook cover',
    },
  };
  // Written after the page was opened, as a save from another device would be. The page has no
  // knowledge of these bank details when Skip is pressed.
  Object.assign(seller, account);
  await press(page, 'Skip');
  await closeAlert(page, 'Your shop will be live shortly!');
  // The skip completes the registration and leaves the whole bank account in place: neither the
  // typed 99 nor an empty value may be written over it.
  expect(seller).toMatchObject({ ...account, isProfileComplete: true });
});

test('a registration is saved after a look at the record, unless it was left by then', async ({
  device,
  sandbox,
}) => {
  const { town, traffic, origins } = sandbox;
  const page = await device(register(town.newSeller, `${origins[0]}/files/pictures/bell.png`));
  const saves = () => traffic.to('/update-vendor-profile');
  await openBank(page);
  await fillBank(page);
  // The reading before the save gets no answer at all. Without it the page can't tell what is
  // newer, so it reports the failure, sends no save and keeps the typed account number for another
  // try.
  traffic.next('/accounts/detail', faults.refused);
  await press(page, 'SUBMIT');
  await closeAlert(page, 'Please try again');
  await expect(page.getByLabel('Account Number')).toHaveValue('0011223344');
  // The second reading is held, which leaves time to go back between the press and the answer.
  const reading = traffic.hold('/accounts/detail');
  await press(page, 'SUBMIT');
  await press(page, 'Back');
  await deliver(page, reading);
  // Covers both tries above: the refused reading and the one whose answer came after the page was
  // left. Neither may lead to a save.
  expect(saves()).toEqual([]);

  await openBank(page);
  await fillBank(page);
  // Here the server does answer, though with a refusal. Unlike a reading that fails on the way,
  // this doesn't stop the registration, and exactly one save goes out.
  traffic.next('/accounts/detail', { status: 422, body: { message: 'Not now.' } });
  await press(page, 'SUBMIT');
  await closeAlert(page, 'Your shop will be live shortly!');
  expect(saves()).toHaveLength(1);
});

test('a profile whose request is lost is saved all the same beside a registration', async ({
  device,
  sandbox,
}) => {
  const { town, traffic, origins } = sandbox;
  const seller = register(town.newSeller, `${origins[0]}/files/pictures/bell.png`);
  const page = await device(seller);
  await openRoute(page, 'EditProfile');
  await fill(page, { Name: 'Ravi K', Username: 'ravi7' });
  // The profile's request is kept open and set to be lost once it is released, so its failure can
  // be placed in the middle of the registration.
  const profile = traffic.hold('/accounts/edit', { lost: true });
  await press(page, 'Update');
  await press(page, 'Back');
  await openBank(page);
  await fillBank(page);
  // Begun before SUBMIT, since the response could otherwise arrive before anyone waits for it.
  const upload = page.waitForResponse(/products\/upload/);
  await press(page, 'SUBMIT');
  await upload;
  // The upload has been answered, so the registration is under way when the profile's request
  // fails.
  profile.release();
  await closeAlert(page, 'Your shop will be live shortly!');
  // The new name must survive twice over: its own request was lost, and the registration started
  // from a record that still said Ravi Kumaon.
  expect(seller).toMatchObject({ name: 'Ravi K', userName: 'ravi7', isProfileComplete: true });
});

test('a shop profile keeps what was saved elsewhere while it was open', async ({
  device,
  sandbox,
}) => {
  const { seller } = sandbox.town;
  // The const assertion makes this a pair for the type checker, so that taking two pages out of it
  // below yields two known pages.
  const pages = [await device(seller), await device(seller)] as const;
  for (const page of pages) {
    await openRoute(page, 'StoreProfile', { shopDetails: seller });
    // Waiting for the filled field makes sure that both forms hold the older UPI ID before the
    // phone changes it.
    await expect(page.getByRole('textbox', { name: 'UPI ID' })).toHaveValue(seller.upiId ?? '');
  }
  const [tab, phone] = pages;
  await fill(phone, { 'UPI ID': 'sweets@tovibank' });
  await press(phone, 'UPDATE');
  await closeAlert(phone, 'Shop updated successfully');
  Object.assign(seller, { mobile: '5100000055', phone: '+915100000055' });
  // The tab edits another field than the phone did. Its form still shows the older UPI ID, which
  // must not be sent back as if it were a change.
  await fill(tab, { 'Special Deals/ Shop Tag Line': 'Fresh laddoos daily' });
  await press(tab, 'UPDATE');
  await closeAlert(tab, 'Shop updated successfully');
  expect(seller).toMatchObject({
    upiId: 'sweets@tovibank',
    storeOffer: 'Fresh laddoos daily',
    mobile: '5100000055',
    phone: '+915100000055',
  });
});

test('a shop profile is saved after a look at the shop, unless it was left by then', async ({
  device,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  const page = await device(town.seller);
  const saves = () => traffic.to('/update-vendor-profile');
  const offer = page.getByLabel('Special Deals/ Shop Tag Line');
  const open = async () => {
    await openRoute(page, 'StoreProfile', { shopDetails: town.seller });
    // On the first opening this waits for the page's own reading. A fault set before that request
    // would be used up by it and not by the UPDATE it is meant for.
    await expect.poll(() => traffic.to('/fetch-store-details').length).toBeGreaterThan(0);
    await offer.fill('Fresh laddoos daily');
  };
  await open();
  traffic.next('/fetch-store-details', faults.refused);
  await press(page, 'UPDATE');
  await closeAlert(page, 'Please try again');
  await expect(offer).toHaveValue('Fresh laddoos daily');
  const reading = traffic.hold('/fetch-store-details');
  await press(page, 'UPDATE');
  // One reading came from opening the page, one from the refused UPDATE and one from this press: 1
  // + 1 + 1 = 3. The page may be left once the held request is really on its way.
  await expect.poll(() => traffic.to('/fetch-store-details').length).toBe(3);
  // As a notice can do, though a loader covers the page.
  await page.evaluate(() => window.toviNavigation?.goBack());
  await deliver(page, reading);
  // Leaving the page withdraws the save, even though the answer it waited for does arrive.
  expect(saves()).toEqual([]);

  await open();
  traffic.next('/fetch-store-details', { status: 422, body: { message: 'Not now.' } });
  await press(page, 'UPDATE');
  await closeAlert(page, 'Shop updated successfully');
  expect(saves()).toHaveLength(1);
});

test('a corrected product keeps the prices and variants that another device has saved', async ({
  device,
  sandbox,
}) => {
  const { seller, catalogue } = sandbox.town;
  const laddoo = catalogue.find(({ productName }) => productName === 'Saffron laddoo')!;
  const pages = [await device(seller), await device(seller)] as const;
  for (const page of pages) {
    await page.getByRole('tab', { name: 'Inventory' }).click();
    await press(page, 'view variants');
    // The delete button of the second variant shows that the variants have loaded, so both devices
    // start from the same list.
    await expect(page.getByRole('button', { name: 'Delete variant 2' })).toBeVisible();
  }
  const [tab, phone] = pages;
  // The first price boxes belong to the product itself and those of the variants follow, which is
  // why 400 and 390 are looked for in the product's own price fields at the end.
  await phone.getByRole('textbox', { name: 'Product MRP*' }).first().fill('400');
  await phone.getByRole('textbox', { name: 'Selling Price*' }).first().fill('390');
  await press(phone, 'Delete variant 1');
  await phone.getByRole('button', { name: '+ Add Variants' }).last().click();
  // A new variant's boxes come after the existing ones, so the last box of a name is the new one.
  // The name has to match exactly to leave out longer labels.
  const last = (name: string) => phone.getByRole('textbox', { name, exact: true }).last();
  await last('EAN Number*').fill('8907');
  await last('Net Weight*').fill('250');
  await last('Product MRP*').fill('190');
  await last('Selling Price*').fill('180');
  await last('Available Quantity*').fill('6');
  await press(phone, 'Submit Catalog');
  await expect(phone.getByText('Catalog Submitted Successfully!')).toBeVisible();

  // The tab still lists the deleted variant and the old prices. Only the description is touched
  // here, so nothing else may be written from this form.
  await fill(tab, { 'Product Description*': 'With saffron from the hills.' });
  await press(tab, 'Submit Catalog');
  await expect(tab.getByText('Catalog Submitted Successfully!')).toBeVisible();
  // An array in toMatchObject must also agree in length. Exactly two variants are allowed, so the
  // deleted one may not return and the new one may not be lost.
  expect(laddoo).toMatchObject({
    description: 'With saffron from the hills.',
    price: '400',
    discountedPrice: '390',
    variants: [{ _id: 'variant-laddoo-2' }, { productId: '8907', weight: '250' }],
  });
});
