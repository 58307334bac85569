/*
 * Follows a signed-in buyer through shop pages: opening them, marking favourites, writing reviews
 * and listing a new shop. Pages are often opened above one another, so many checks are about a
 * lower page keeping its text and a late reply leaving the wrong shop alone. Replies are queued or
 * held in the sandbox before the action that asks for them. The outcome is then read from the
 * screen, from the logged requests and from the sandbox's records.
 */
import type { Page } from '@playwright/test';

import type { HeldReply } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, goBack, press, test } from '../helpers/fixtures';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const heart = (page: Page) => page.getByRole('button', { name: 'Favourite' });
/**
 * The attribute holds text, so the boolean is compared as "true" or "false". The assertion's
 * promise is returned, and a caller that does not await it checks nothing.
 */
const isFavourite = (page: Page, is: boolean) =>
  expect(heart(page)).toHaveAttribute('aria-pressed', String(is));

// The promise is returned so that Playwright waits for it, and the account is in place before a
// test loads its first page.
test.beforeEach(({ page, sandbox }) => signInBefore(page, sandbox, sandbox.town.buyer));

test('a shop opens from the web shop, from a shared link and from the favourites', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  // The web shop is shown inside a frame, so its links can be reached only through the frame
  // locator.
  await page.frameLocator('iframe').getByRole('link', { name: 'Gopal Book Depot' }).click();
  await expect(heading(page, 'GOPAL BOOK DEPOT')).toBeVisible();
  await expect(page.getByText('Taking calls now')).toBeVisible();

  await press(page, 'Share');
  // Takes the text from "http" up to the next white space. Without a link in the dialog the result
  // is undefined, and the goto below fails.
  const link = /http\S+/.exec(await page.getByRole('alertdialog').innerText())?.[0];
  await page.goto(link!);
  await expect(heading(page, 'GOPAL BOOK DEPOT')).toBeVisible();
  await isFavourite(page, false);
  await heart(page).click();
  await isFavourite(page, true);

  await page.goto('/');
  await openRoute(page, 'FavouriteSellerScreen');
  await press(page, 'Asha Sweets');
  await expect(heading(page, 'ASHA SWEETS')).toBeVisible();
  // The removal is refused by the server. Its message has to appear exactly once, not once for
  // each page that knows about favourites.
  sandbox.traffic.next('/user/favshop', { status: 500, body: { message: 'Closed' } });
  await heart(page).click();
  await press(page, 'REMOVE');
  await expect(page.getByText('Closed', { exact: true })).toHaveCount(1);
  await press(page, 'OK');
  await press(page, 'Back');
  // This shop is in the list because its heart was pressed above, after the shared link was
  // opened.
  await press(page, 'Remove Gopal Book Depot');
  await expect(page.getByRole('button', { name: 'Gopal Book Depot' })).toHaveCount(0);
});

test('a shop that its answer lacks can be asked for again', async ({ page, sandbox }) => {
  const body = { responseBody: { message: 'Profile details.', data: { shopDetails: null } } };
  // The request itself succeeds with status 200, but shopDetails is null. That has to lead to a
  // retry and not to an empty page.
  sandbox.traffic.next('/fetch-store-details', { status: 200, body });
  await page.goto('/stores?id=account-asha');
  await press(page, 'TRY AGAIN');
  await expect(heading(page, 'ASHA SWEETS')).toBeVisible();
});

test('a buyer reviews a shop, changes the review and deletes it', async ({ page, sandbox }) => {
  const { reviews, buyer } = sandbox.town;
  // Searches the sandbox's records anew on each call, so it gives the review as it is now, or
  // undefined once it has been deleted.
  const own = () =>
    reviews.find(({ reviewBy, reviewOn }) => reviewBy === buyer._id && reviewOn === 'account-asha');
  await page.goto('/stores?id=account-asha');

  await press(page, 'Add a review');
  // Submitted without stars on purpose: a rating is required before a review can be saved.
  await press(page, 'SUBMIT');
  await expect(page.getByText('Please give rating!')).toBeVisible();
  await page.getByRole('radio', { name: '4 stars' }).click();
  // Playwright refuses to fill a locator that matches several elements, so the last match is
  // taken.
  await page.getByLabel('Write a review').last().fill('Crisp and fresh');
  sandbox.traffic.next('/review', { status: 500, body: { message: 'Closed' } });
  await press(page, 'SUBMIT');
  await expect(page.getByText('Closed', { exact: true })).toBeVisible();
  await press(page, 'GOT IT');
  // Nothing is filled in again after the failure. The form has to have kept the four stars and the
  // text, as the record below shows.
  await press(page, 'SUBMIT');
  await expect(page.getByText('review created successfully.')).toBeVisible();
  await press(page, 'GOT IT');
  expect(own()).toMatchObject({ rating: 4, review: 'Crisp and fresh' });

  await press(page, 'Edit review');
  await page.getByRole('radio', { name: '5 stars' }).click();
  await press(page, 'SUBMIT');
  await expect(page.getByText('review updated successfully!')).toBeVisible();
  await press(page, 'GOT IT');
  // Only the stars were changed, from 4 to 5, so the text must come through the edit untouched.
  expect(own()).toMatchObject({ rating: 5, review: 'Crisp and fresh' });

  await press(page, 'Delete review');
  await press(page, 'YES');
  await expect(page.getByText('Crisp and fresh')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Add a review' })).toBeVisible();
  expect(own()).toBeUndefined();
});

test("another shop's page has its own reviews, and leaves a half-typed one alone", async ({
  page,
  sandbox: { traffic },
}) => {
  const asha = page.getByText('Fresh and not too sweet.');
  const gopal = page.getByText('Lovely notebooks.');
  await page.goto('/stores?id=account-asha');
  await expect(asha).toBeVisible();
  await press(page, 'Add a review');
  // A locator is resolved at each use, so after Back the same constant looks at the page that is
  // then on show.
  const typed = page.getByLabel('Write a review').last();
  await typed.fill('Crisp and');

  // With these reviews held, the new page has none of its own yet. This is the moment in which the
  // other shop's reviews could wrongly show through.
  const reviews = traffic.hold('/reviewlistNew/account-gopal');
  await openRoute(page, 'SellerDetails', { vendorId: 'account-gopal' });
  await expect(heading(page, 'GOPAL BOOK DEPOT')).toBeVisible();
  await expect(asha).toBeHidden();
  await deliver(page, reviews);
  await expect(gopal).toBeVisible();
  await press(page, 'Back');
  // The text was never submitted, so it can only come from the form that stayed open under the
  // other shop's page.
  await expect(typed).toHaveValue('Crisp and');
  await press(page, 'Close');
  await expect(asha).toBeVisible();
});

test("a review that is written or deleted late leaves another shop's reviews on show", async ({
  page,
  sandbox: { traffic },
}) => {
  const gopal = page.getByText('Lovely notebooks.');
  // Opens the other shop above the first and lets the held answer arrive there. The reads of the
  // first shop's list are counted just before the delivery, so a reload that the answer sets off
  // behind the visible page would raise the number.
  const lookAtGopal = async (answer: HeldReply) => {
    await openRoute(page, 'SellerDetails', { vendorId: 'account-gopal' });
    await expect(gopal).toBeVisible();
    // The list on show can go on to its next page.
    const reads = traffic.to('/reviewlistNew/account-asha').length;
    await deliver(page, answer);
    await expect(gopal).toBeVisible();
    expect(traffic.to('/reviewlistNew/account-asha')).toHaveLength(reads);
    await press(page, 'Back');
  };
  await page.goto('/stores?id=account-asha');
  await press(page, 'Add a review');
  await page.getByRole('radio', { name: '4 stars' }).click();
  await page.getByLabel('Write a review').last().fill('Crisp and fresh');
  const saving = traffic.hold('/review');
  await press(page, 'SUBMIT');
  await lookAtGopal(saving);
  // The confirmation is still there to be dismissed after coming back to the shop that was
  // reviewed.
  await press(page, 'GOT IT');

  // Saving and deleting go to the same path. The hold on the save has been delivered by now, so
  // the deletion needs one of its own.
  const deletion = traffic.hold('/review');
  await press(page, 'Delete review');
  await press(page, 'YES');
  await lookAtGopal(deletion);
  await expect(page.getByText('Crisp and fresh')).toHaveCount(0);
});

test('a refused review is told, also on the page of another shop', async ({
  page,
  sandbox: { traffic },
}) => {
  // Starting at the home page gives the later Back somewhere to go when it leaves the first shop.
  await page.goto('/');
  await openRoute(page, 'SellerDetails', { vendorId: 'account-asha' });
  // Leaves the form closed and the refusal still held, so the caller decides on which page it
  // arrives. It can run twice because a refused review is not stored and the button still offers
  // to add one.
  const sendAndClose = async () => {
    await press(page, 'Add a review');
    await page.getByRole('radio', { name: '4 stars' }).click();
    await page.getByLabel('Write a review').last().fill('Crisp and fresh');
    const refusal = traffic.hold('/review', { status: 422, body: { message: 'Not now' } });
    await press(page, 'SUBMIT');
    await press(page, 'Close');
    return refusal;
  };
  await deliver(page, await sendAndClose());
  await closeAlert(page, 'Not now');

  const refusal = await sendAndClose();
  // The first shop's page is left before the other one opens, so the refusal has to be told
  // without the page that sent the review.
  await press(page, 'Back');
  await openRoute(page, 'SellerDetails', { vendorId: 'account-gopal' });
  await expect(page.getByText('Lovely notebooks.')).toBeVisible();
  await deliver(page, refusal);
  await closeAlert(page, 'Not now');
});

test('a favourite can be removed after an error of another kind', async ({ page, sandbox }) => {
  await page.goto('/stores?id=account-asha');
  const message = 'No list has been found.';
  // Makes the call fail first. The question about the favourite has to appear afterwards as if
  // there had been no error.
  sandbox.traffic.next('/getActiveAgentList', { status: 404, body: { message } });
  await press(page, 'Call +91 5100000001');
  await press(page, 'IN APP CALL');
  await expect(page.getByText(message)).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Close');

  await heart(page).click();
  await expect(page.getByText('Do you want to remove this shop from favourites?')).toBeVisible();
  await press(page, 'REMOVE');
  await isFavourite(page, false);
  // The heart alone could be wrong, so the sandbox's own list of favourites is checked too.
  expect(sandbox.town.favourites[sandbox.town.buyer._id]).not.toContain('account-asha');
});

test('a new shop is listed where orders are fetched, and nowhere else', async ({
  page,
  sandbox,
}) => {
  const confirm = () => press(page, 'CONFIRM PICKUP ADDRESS');
  const sent = () => sandbox.traffic.to('/user/create-store-by-customer');
  await page.goto('/');

  await openRoute(page, 'AddNewStore');
  await confirm();
  // Pressing a second time must not add to the messages: there are still four.
  await confirm();
  await expect(page.getByText('Required!')).toHaveCount(4);
  await press(page, 'Back');

  await openRoute(page, 'AddNewStoreSearchAutoCompleteAddress');
  await page.getByPlaceholder('Enter pick up location').fill('Kiran');
  await page.getByRole('button', { name: 'Kiran Cycle Works' }).click();
  await press(page, 'CONFIRM LOCATION');

  await press(page, 'Choose a contact');
  await page.getByPlaceholder('First name').fill('Kiran');
  // The number is typed with country code, space and dash. The form has to take over its ten
  // digits only: "+91 53000-00077" becomes "5300000077".
  await page.getByPlaceholder('Phone number').fill('+91 53000-00077');
  await press(page, 'Add');
  await page.getByText('+91 53000-00077').click();
  await expect(page.getByLabel('Mobile No.')).toHaveValue('5300000077');
  await page.getByLabel('Shop No./Block (Optional)').fill('Shed 4');

  await page.getByLabel('Pincode').fill('122594');
  await confirm();
  await expect(page.getByText('Non-Serviceable Area')).toBeVisible();
  await press(page, 'OK');
  // The area was refused before anything was sent, so no shop has been created so far.
  expect(sent()).toEqual([]);

  await page.getByLabel('Pincode').fill('122593');
  sandbox.traffic.next('/user/create-store-by-customer', { status: 500, body: {} });
  await confirm();
  // The button is looked for inside the error box, so an OK elsewhere on the page cannot be
  // pressed by mistake.
  await page.getByLabel('ERROR').getByRole('button', { name: 'OK' }).click();
  await confirm();
  await expect(page.getByText('Shop Added Successfully')).toBeVisible();
  // The first request is the one that got status 500, so it is cut off. The lengths of the arrays
  // are compared as well, which means that exactly one further request is allowed.
  expect(sent().slice(1)).toMatchObject([
    {
      body: {
        storeName: 'Kiran Cycle Works',
        mobile: '5300000077',
        mainCategory: 'Others',
        storeAddress: { address1: 'Shed 4', pincode: '122593', country: 'India' },
      },
    },
  ]);
  await press(page, 'FAVOURITES');
  await expect(page.getByRole('button', { name: 'Kiran Cycle Works', exact: true })).toBeVisible();
});

test('a half-filled listing waits while another shop is corrected above it', async ({ page }) => {
  await page.goto('/');
  await openRoute(page, 'AddNewStoreSearchAutoCompleteAddress');
  await page.getByPlaceholder('Enter pick up location').fill('Kiran');
  await page.getByRole('button', { name: 'Kiran Cycle Works' }).click();
  await press(page, 'CONFIRM LOCATION');
  // The last match is the form on top at that moment. The same locator therefore reads this form
  // now, the corrected shop's form while that lies above it, and this one again at the end.
  const name = page.getByLabel('Name', { exact: true }).last();
  await name.fill('Kiran and Sons');

  await openRoute(page, 'SellerDetails', { vendorId: 'account-sushila' });
  await press(page, 'EDIT');
  await expect(name).toHaveValue('Panhala Kirana');
  // Two steps back: one closes the edit form, the other the shop's page beneath it.
  await goBack(page);
  await goBack(page);
  await expect(name).toHaveValue('Kiran and Sons');
});
