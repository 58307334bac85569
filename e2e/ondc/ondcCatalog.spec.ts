import { readFileSync } from 'node:fs';

import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, press, test } from '../helpers/fixtures';
import { choose, chooseFile, fill } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

/**
 * Pieces of request paths, by which `traffic` is told which requests to fail, hold or list.
 */
const CATEGORIES = 'get-catalogue-categories';
const CREATE = 'create-catalogues';
const UPLOAD = '/products/upload';

const PICTURE = readFileSync('assets/images/image_type_not_allowed.png');

/**
 * The order counts: the account has to be stored before the app loads, and the app has to be
 * loading before `openRoute` can wait for its navigation.
 */
async function openForm(page: Page, sandbox: Sandbox) {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await openRoute(page, 'AddCatalogONDC', { from: 'sellerDrawer' });
}

/**
 * All files have the same bytes, so it is by their names that the pictures are told apart in the
 * request at the end.
 */
async function pickImages(page: Page, ...names: string[]) {
  const files = names.map((name) => ({ name, mimeType: 'image/png', buffer: PICTURE }));
  await chooseFile(page, 'Add pictures', files);
}

test('a packaged sweet is listed once, with the pictures that are left', async ({
  page,
  sandbox,
}) => {
  const { traffic } = sandbox;
  // Set before the form opens, because that is when the categories are asked for. The failure is
  // shown, and a category can still be chosen afterwards.
  traffic.next(CATEGORIES, { status: 500, body: { message: 'Closed for now.' } });
  await openForm(page, sandbox);
  await expect(page.getByText('Closed for now.')).toBeVisible();
  await choose(page, 'Main Category', 'Grocery');
  await choose(page, 'Sub Category', 'Indian Sweets');

  await press(page, 'Add Product Images');
  // The first picture arrives last.
  const front = traffic.hold(UPLOAD);
  await pickImages(page, 'front.png');
  // Waits until the upload of `front.png` has arrived and is held; set any earlier, the failure
  // below could hit that one instead of `side.png`.
  await expect.poll(() => traffic.to(UPLOAD)).toHaveLength(1);
  traffic.next(UPLOAD, { status: 500, body: {} });
  await pickImages(page, 'side.png');
  await expect(page.getByText('Upload image issue')).toBeVisible();
  await pickImages(page, 'back.png');
  // The pictures count in the order they were chosen: front, side, back. So the second is
  // `side.png`, whose upload failed, and it is removed while `front.png` is still under way.
  await press(page, 'Remove: Picture 2');
  await deliver(page, front);
  await press(page, 'CONTINUE');
  await press(page, 'Save & Continue');

  // Pressed with the fields empty, this sends nothing: the single request found at the end is that
  // of the second press.
  await press(page, 'Submit Catalog');
  await expect(page.getByText('Required!')).toHaveCount(8);
  await fill(page, {
    'Product Name*': 'Coconut squares',
    'EAN/Barcode Number*': '8901234567',
    'Net Weight*': '12.50',
    'Available Quantity*': '40',
    'Product Description*': 'Fresh every morning.',
    'Product MRP*': '200',
    'Selling Price*': '180',
    'Manufacturer Name*': 'Asha Sweets',
    'Common Name*': 'Sweets',
    'Manufacturer Address*': 'Mint Lane',
    'Nutritional Information*': '450 kcal',
    'Manufacture FSSAI License Number*': '10012022000123',
    'Additives Information*': 'None',
  });
  // The unit is joined to the weight and the trailing zero dropped: `12.50` and `KG` are sent as
  // `12.5KG`.
  await press(page, 'Unit*');
  await press(page, 'KG');
  // Though the reply is lost, the page has to report success, and without submitting the product
  // twice: `others` must be empty.
  traffic.next(CREATE, faults.replyLost);
  await press(page, 'Submit Catalog');
  await expect(page.getByText('Catalog Submitted Successfully!')).toBeVisible();

  const [request, ...others] = traffic.to(CREATE);
  expect(others).toEqual([]);
  // Arrays have to match in length and order, so there are exactly two pictures, with the front
  // first although its upload ended last.
  expect(request?.body).toMatchObject({
    status: 'pending',
    productImages: [/front/, /back/].map((name) => expect.stringMatching(name)),
    statutory_reqs_packaged_commodities: { net_quantity_or_measure_of_commodity_in_pkg: '12.5KG' },
    statutory_reqs_prepackaged_food: { additives_info: 'None' },
  });
});

test('what was begun outlives a look at another page, until the form is left', async ({
  page,
  sandbox,
}) => {
  await openForm(page, sandbox);
  await choose(page, 'Main Category', 'Fashion');
  await choose(page, 'Sub Category', 'Sarees');
  await press(page, 'Add Product Images');
  await page.getByRole('textbox', { name: 'Enter Image URL' }).fill('https://tovi.example/a.jpg');
  await press(page, 'ADD');
  await press(page, 'CONTINUE');
  await press(page, 'Save & Continue');
  await fill(page, { 'Product Name*': 'Silk saree' });

  await openRoute(page, 'HelpDesk');
  await expect(page.getByRole('heading', { name: 'HELP DESK' })).toBeVisible();
  await press(page, 'Back');
  // A locator is looked up anew at each use, so this one also serves after the form was covered,
  // opened again or left.
  const name = page.getByRole('textbox', { name: 'Product Name*' });
  await expect(name).toHaveValue('Silk saree');

  // Nor does the menu's way to a new product take it away.
  await openRoute(page, 'HelpDesk');
  await openRoute(page, 'AddCatalogONDC', { from: 'sellerDrawer' });
  await expect(name).toHaveValue('Silk saree');

  // Going back from the form asks first: NO keeps what was typed, YES drops it.
  await press(page, 'Back');
  await press(page, 'NO');
  await expect(name).toHaveValue('Silk saree');
  await press(page, 'Back');
  await press(page, 'YES');
  await expect(name).toBeHidden();
  // After YES the same route starts from the beginning, with the choice of the main category.
  await openRoute(page, 'AddCatalogONDC', { from: 'sellerDrawer' });
  await expect(page.getByRole('button', { name: 'Main Category', exact: true })).toBeVisible();
});

test('variants are sent only when they were read and are complete; a refused deletion undoes itself', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Inventory' }).click();
  // The first reading of the variants fails and the one by TRY AGAIN succeeds, which the
  // submission needs to name the stored variants.
  traffic.next('get-catalogue-varient', faults.errorPage);
  await press(page, 'view variants');
  await press(page, 'TRY AGAIN');
  // The refused variant has to come back: `variant-laddoo-1` is still among those submitted at the
  // end.
  traffic.next('delete-varient', { status: 409, body: { message: 'An order needs it.' } });
  await press(page, 'Delete variant 1');
  await closeAlert(page, 'An order needs it.');

  await page.getByRole('button', { name: '+ Add Variants' }).last().click();
  await press(page, 'Submit Catalog');
  await expect(page.getByText('Required!')).toHaveCount(5);
  // The new variant stands below the stored ones, so the last field of a name belongs to it.
  const last = (name: string) => page.getByRole('textbox', { name, exact: true }).last();
  await last('Net Weight*').fill('250');
  await last('Product MRP*').fill('190');
  // At 200 the selling price is above the MRP of 190, which brings the message; 180 further down
  // is allowed.
  await last('Selling Price*').fill('200');
  // Only the number is kept: `6 boxes` is sent as `6`.
  await last('Available Quantity*').fill('6 boxes');
  await expect(page.getByText('selling price must be less or equal to price!')).toBeVisible();
  await last('Selling Price*').fill('180');
  // Held so that Back is pressed while the submission is under way. Its success then has to close
  // the question, which has become pointless.
  const submission = traffic.hold(CREATE);
  await press(page, 'Submit Catalog');
  await press(page, 'Back');
  const question = page.getByText('Are you sure you want to go back?');
  await expect(question).toBeVisible();
  await deliver(page, submission);
  await expect(page.getByText('Catalog Submitted Successfully!')).toBeVisible();
  await expect(question).toBeHidden();
  // Lengths have to match here too: one submission, with the two stored variants and the new one.
  // The press with empty fields has sent nothing.
  expect(traffic.to(CREATE).map(({ body }) => body)).toMatchObject([
    {
      variants: [
        { _id: 'variant-laddoo-1' },
        { _id: 'variant-laddoo-2' },
        { weight: '250', weightUnit: 'GRAMS', availableQuantity: '6', userId: town.seller._id },
      ],
    },
  ]);
});
