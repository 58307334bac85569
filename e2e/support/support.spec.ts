/*
 * Sends tickets through the help desk, contact and support forms and compares what the sandbox
 * stored or logged with what was typed. Where a form is first sent incomplete, the test goes on
 * from its complaints to a ticket that is accepted. A ticket with a picture takes two requests,
 * the upload and then the ticket itself, and the tests hold or refuse them to place an event
 * between the two.
 */
import type { Page } from '@playwright/test';

import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, goBack, press, test } from '../helpers/fixtures';
import { choose, chooseFile } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';
import { signInBefore, skipSignInBefore } from '../helpers/storedAccount';

const CREATED = 'Thank you for your message!';

/**
 * Fetches the picture over the page's own request context, so the relative path is resolved
 * against the same base address as the page. The label disappears once a picture is chosen;
 * waiting for that keeps a following SUBMIT from running ahead of the choice.
 */
async function addScreenshot(page: Page) {
  const picture = await page.request.get('/files/pictures/bell.png');
  const buffer = await picture.body();
  await chooseFile(page, 'Upload Screenshot', { name: 'bell.png', mimeType: 'image/png', buffer });
  await expect(page.getByText('Upload Screenshot')).toBeHidden();
}

test('a guest writes to the help desk, with a picture', async ({ page, sandbox }) => {
  await skipSignInBefore(page);
  await page.goto('/');
  await openRoute(page, 'DrawerHelpDesk');
  await press(page, 'Menu');
  await press(page, 'HELP DESK');
  await press(page, 'Connect With Us');
  await press(page, 'SUBMIT');
  // Name, mobile number, email address, issue type and message make five. The screenshot is not
  // among them, as a ticket may go without one.
  await expect(page.getByText('Required', { exact: true })).toHaveCount(5);

  await page.getByLabel('Full Name').fill('Kavi');
  // Nine digits, one short of ten: the field is no longer empty, so this gets past the check for
  // required fields and meets the one for the length.
  await page.getByLabel('Mobile Number').fill('987654321');
  await page.getByLabel('Email Address').fill('kavi@tovi.example');
  await choose(page, 'Issue Type', 'Profile');
  await page.getByLabel('Message').fill('My picture is gone.');
  await press(page, 'SUBMIT');
  await closeAlert(page, 'Phone number must be 10 digit');

  // A country code and spaces are accepted. Of +91 98765 43210 the ticket below keeps the last ten
  // digits, 9876543210.
  await page.getByLabel('Mobile Number').fill('+91 98765 43210');
  await addScreenshot(page);
  const upload = sandbox.traffic.hold('/products/upload');
  // The upload is held, so the second click falls while the first ticket is still under way. It
  // must not make another one.
  await page.getByRole('button', { name: 'SUBMIT' }).dblclick();
  await deliver(page, upload);
  await closeAlert(page, CREATED);
  await expect(page.getByRole('heading', { name: 'CONNECT WITH US' })).toBeHidden();
  await expect(page.getByRole('tab', { name: 'SHOP', selected: true })).toBeVisible();
  // Comparing the whole list fails for a second ticket as well as for a wrong field. The picture
  // was chosen as bell.png and is expected to be stored as bell.jpg.
  expect(sandbox.town.tickets).toEqual([
    {
      name: 'Kavi',
      email: 'kavi@tovi.example',
      description: 'My picture is gone.',
      issueType: 'Profile',
      mobile: '9876543210',
      images: expect.stringContaining('bell.jpg'),
    },
  ]);
});

test('a contact ticket names its sender, and carries no sign-in token', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'DrawerContactUs');
  // The number comes from the account. Waiting for it makes sure the form has been filled from
  // there before the test adds the rest.
  await expect(page.getByLabel('Mobile Number')).toHaveValue('5000000001');
  await choose(page, 'Issue Type', 'Call');
  await page.getByLabel('Message').fill('Nobody answers.');
  await press(page, 'SUBMIT');
  await closeAlert(page, CREATED);
  const [request] = sandbox.traffic.to('/helpDesk');
  // The buyer is signed in, yet the header has to be empty, while the name is still taken from the
  // account.
  expect(request).toMatchObject({
    headers: { authorization: '' },
    body: { name: 'Meera Talvadi' },
  });
  // Without a screenshot the key is left out altogether, not sent with an empty value.
  expect(request?.body).not.toHaveProperty('images');
});

test('a support ticket survives what goes wrong on its way', async ({ page, context, sandbox }) => {
  const { town, traffic } = sandbox;
  await signInBefore(page, sandbox, town.seller);
  await page.goto('/');
  await openRoute(page, 'SupportCenter');
  await choose(page, 'Select Issue Type', 'Others');
  await press(page, 'SUBMIT');
  // The issue type is chosen already. What is missing is the issue in words, asked for after
  // Others, and the email address.
  await expect(page.getByText('Required', { exact: true })).toHaveCount(2);
  await page.getByLabel('Enter issue').fill('Signboard');
  await page.getByLabel('Email Address').fill('asha@');
  await press(page, 'SUBMIT');
  await closeAlert(page, 'Invalid email');
  await page.getByLabel('Email Address').fill('asha@tovi.example');

  await addScreenshot(page);
  // Three failures follow at different points: no network, a refused upload, and a fault on the
  // ticket itself. The form is not filled again in between, so the success at the end shows that
  // its input and picture outlasted them.
  await context.setOffline(true);
  await press(page, 'SUBMIT');
  await closeAlert(page, 'No internet connection.');
  await context.setOffline(false);
  traffic.next('/products/upload', { status: 413, body: { message: 'Too large.' } });
  await press(page, 'SUBMIT');
  await closeAlert(page, 'Too large.');
  traffic.next('/helpDesk', faults.errorPage);
  await press(page, 'SUBMIT');
  await closeAlert(page, 'Please try again');
  // Read before the last attempt. Afterwards the list holds a ticket and could no longer show that
  // the failures left none behind.
  expect(town.tickets).toEqual([]);

  await press(page, 'SUBMIT');
  await closeAlert(page, 'Our team will get back to you within 24 hours');
  expect(town.tickets).toMatchObject([
    {
      name: town.seller.name,
      storeName: town.seller.storeName,
      issueType: 'Others',
      description: 'Signboard',
      message: '',
      imageUrl: expect.stringContaining('bell.jpg'),
    },
  ]);
});

test('a ticket takes no picture along that was chosen for another', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'DrawerContactUs');
  await choose(page, 'Issue Type', 'Call');
  await page.getByLabel('Message').fill('First');
  await addScreenshot(page);
  // Holding the upload keeps the first ticket unfinished while its page is left and a second form
  // is opened and filled. The picture then arrives with the second form on the screen, but has to
  // stay with the first ticket.
  const upload = sandbox.traffic.hold('/products/upload');
  await press(page, 'SUBMIT');
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'CONNECT WITH US' })).toBeHidden();
  await openRoute(page, 'DrawerContactUs');
  await choose(page, 'Issue Type', 'Video');
  await page.getByLabel('Message').fill('Second');
  await deliver(page, upload);
  await press(page, 'SUBMIT');
  // Either ticket may be stored first, so the test waits for their number and then looks them up
  // by description. The pairs become an object, in which order does not count.
  await expect.poll(() => sandbox.town.tickets).toHaveLength(2);
  const pictures = sandbox.town.tickets.map((ticket) => [ticket.description, 'images' in ticket]);
  expect(Object.fromEntries(pictures)).toEqual({ First: true, Second: false });
});

test('the help desk leads to its pages, and back to the shops', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto('/');
  await press(page, 'Menu');
  await press(page, 'HELP DESK');
  await press(page, 'Delivery Policy');
  await expect(page.locator('iframe')).toHaveAttribute('src', /pages\/delivery/);
  await goBack(page);
  await expect(page.getByText('Disclamer')).toBeVisible();
  // The pages are left in the reverse order of their opening: the policy, the help desk, the shops
  // in their iframe, and at last the seller zone where a seller starts.
  await goBack(page);
  await expect(page.locator('iframe')).toBeVisible();
  await goBack(page);
  await expect(page.getByText('Hi, Asha Sweets')).toBeVisible();
});
