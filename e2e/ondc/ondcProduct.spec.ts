/*
 * Browser tests for adding a product to the ONDC catalogue. `startProduct` walks through category,
 * picture and the common fields, and each test goes on with the fields of its category before it
 * submits or saves a draft. Replies are refused or lost on the way, to show that the form keeps
 * its content and that a draft is not sent twice. The last test works without the common steps and
 * checks that a picture picked for one form does not end up in the next.
 */
import type { Page } from '@playwright/test';

import { faults } from '../../sandbox/traffic';
import { closeAlert, expect, press, test } from '../helpers/fixtures';
import { choose, chooseFile, fill } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

const PICTURE = 'assets/images/favicon.png';

/**
 * The keys are the labels of the form fields, asterisk included, because `fill` finds the fields
 * by them.
 */
const product = {
  'Product Name*': 'Rose water',
  'EAN/Barcode Number*': '76',
  'Net Weight*': '500',
  'Available Quantity*': '9',
  'Product Description*': 'Cool',
  'Product MRP*': '60',
  'Selling Price*': '55',
};

/** Fills in what every product has. */
async function startProduct(page: Page, category: string, subCategory: string) {
  // Stops once the common fields are filled: what a category asks for besides, such as colour or
  // packaging cost, is left to the caller, and submitting right away would be refused.
  await openRoute(page, 'AddCatalogONDC', { from: 'sellerDrawer' });
  await choose(page, 'Main Category', category);
  await choose(page, 'Sub Category', subCategory);
  await press(page, 'Add Product Images');
  // A path on the app's own host, so the picture needs no outside server.
  await fill(page, { 'Enter Image URL': '/favicon.ico' });
  await press(page, 'ADD');
  await press(page, 'CONTINUE');
  await press(page, 'Save & Continue');
  await fill(page, product);
  await choose(page, 'Unit*', 'ML');
}

test('a beauty product keeps what was chosen, is refused, sent again and followed by the next one', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  await startProduct(page, 'Beauty & Personal Care', 'Bath & Body');
  // The name is exact because "No" would otherwise match any option with these letters in it.
  await page.getByRole('radio', { name: 'No', exact: true }).first().click();

  await press(page, 'Submit Catalog');
  // Five dropdowns are still empty: colour, gender, concerns, "Concious" and preferences. The
  // first of them gets the focus and is marked as invalid, and all five are chosen below.
  await expect(page.getByText('from dropdown menu!')).toHaveCount(5);
  const colour = page.getByRole('button', { name: 'Colour*' });
  await expect(colour).toBeFocused();
  await expect(colour).toHaveAttribute('aria-invalid', 'true');
  await choose(page, 'Colour*', 'Cyan');
  await choose(page, 'Gender*', 'Unisex');
  // One single option that has a comma in its name. It must be sent as this one string, while the
  // two preferences are sent as a list.
  await choose(page, 'Concerns*', 'odour, oil control');
  await choose(page, 'Concious*', 'Vegan');
  await choose(page, 'Preferences*', 'Herbal');
  // The list of preferences stays open after the first choice, so a second one can be added before
  // DONE closes it.
  await press(page, 'Organic');
  await press(page, 'DONE');
  await fill(page, { 'Ingrediants*': 'Roses' });
  await page.getByRole('button', { name: /^Expiry Date/ }).click();
  // Year and month are picked separately and sent as one value: 2030 and November become
  // "11/2030".
  await page.getByRole('radio', { name: '2030' }).click();
  await page.getByRole('radio', { name: 'November' }).click();
  await press(page, 'DONE');
  // Goes back to the first step and forward again, which must not lose what was chosen in the
  // second.
  await page.getByRole('tab', { name: 'Select Category' }).click();
  await press(page, 'Save & Continue');
  await expect(page.getByRole('button', { name: 'Colour*: Cyan' })).toBeVisible();

  traffic.next('create-catalogues', { status: 409, body: { message: 'This EAN is taken.' } });
  await press(page, 'Submit Catalog');
  await closeAlert(page, 'This EAN is taken.');
  // The same form is sent again without any change after the refusal, so the last recorded
  // request, checked below, shows that nothing was lost.
  await press(page, 'Submit Catalog');
  await expect(page.getByText('Catalog Submitted Successfully!')).toBeVisible();
  expect(traffic.to('create-catalogues').at(-1)?.body).toMatchObject({
    packagedFood: false,
    bpcProps: {
      concerns: 'odour, oil control',
      preference: ['Herbal', 'Organic'],
      expiryDate: '11/2030',
    },
  });

  await press(page, 'Upload Catalogs');
  // A field with a value carries it in its name, as in "Colour*: Cyan". The bare name therefore
  // means that the next product starts empty.
  await expect(page.getByRole('button', { name: 'Main Category', exact: true })).toBeVisible();
});

test('a seller of food saves a draft whose reply is lost, and finds a submitted product in the inventory', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');

  await startProduct(page, 'Food & Beverage', 'Beverages');
  const licence = page.getByRole('textbox', { name: 'FSSAI License Number*' });
  // The licence comes from the seller's account and is fixed here, so the test does not fill it
  // in.
  await expect(licence).toHaveValue(town.seller.fssaiLicense!);
  await expect(licence).not.toBeEditable();
  await fill(page, { 'Packaging Cost*': '5' });
  await press(page, '+ Add Variants');
  await press(page, 'Save And Go Back');
  // A new variant brings five required fields and blocks even a draft. Deleting it makes the draft
  // ready to save.
  await expect(page.getByText('Required!')).toHaveCount(5);
  await press(page, 'Delete variant 1');
  // The draft reaches the sandbox but its reply is lost. The page must close as after a success,
  // and the single request shows that the draft was not sent a second time.
  traffic.next('create-catalogues', faults.replyLost);
  await press(page, 'Save And Go Back');
  await expect(page.getByText('ADD SINGLE CATALOG')).toBeHidden();
  expect(traffic.to('create-catalogues')).toHaveLength(1);

  await startProduct(page, 'Food & Beverage', 'Beverages');
  // Overwrites the shared name and barcode, so "Ginger ale" in the inventory can only be this
  // product and not the draft saved before.
  await fill(page, {
    'Product Name*': 'Ginger ale',
    'EAN/Barcode Number*': '77',
    'Packaging Cost*': '5',
  });
  await press(page, 'Submit Catalog');
  await press(page, 'Go to Inventory');
  await expect(page.getByText('Ginger ale')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Inventory' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
});

test('pictures that are picked for a product come to no other one', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  const open = async () => {
    await openRoute(page, 'AddCatalogONDC', { from: 'sellerDrawer' });
    await choose(page, 'Main Category', 'Beauty & Personal Care');
    await choose(page, 'Sub Category', 'Bath & Body');
    await press(page, 'Add Product Images');
  };
  await open();
  const choosing = page.waitForEvent('filechooser');
  await press(page, 'Add pictures');
  // The chooser belongs to the first form and is kept open while the seller leaves and starts a
  // second product.
  const chooser = await choosing;
  await openRoute(page, 'OrdersTab', { screen: 'OrdersONDC' });
  await open();
  // Files are given to the old chooser first and to the new form afterwards. Had the first picture
  // come through, the new form would hold two, so "Picture 2" must not exist.
  await chooser.setFiles(PICTURE);
  await chooseFile(page, 'Add pictures', PICTURE);
  await expect(page.getByRole('button', { name: 'Remove: Picture 1' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Remove: Picture 2' })).toBeHidden();
});
