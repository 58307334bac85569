/*
 * Tests how a profile is created, edited and deleted, in a browser against a sandbox server. Many
 * tests are about order: an upload, a name check or a save is held back with `traffic.hold`, the
 * user goes on, and `deliver` then lets the answer through. Afterwards the page, the requests and
 * the accounts in `sandbox.town` are compared with what the user meant. Changes to the town and
 * prepared answers must come before the step that needs them.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import type { Account } from '../../sandbox/town';
import { faults, type Fault } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, goBack, press, test } from '../helpers/fixtures';
import { cropPicture } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

const tabs = (page: Page) => page.getByRole('tab', { name: 'SHOP' });
const heading = (page: Page) => page.getByRole('heading', { name: 'PROFILE' });
const update = (page: Page) => page.getByRole('button', { name: 'Update' });

/** The profiles that the server was asked to save. */
const saves = ({ traffic }: Sandbox) => traffic.to('POST /api/v1/accounts/edit');

/**
 * Picks an account that the app sends to the profile form first. Throws when the town has none, so
 * that a test stops with a clear reason.
 */
function incompleteAccount({ town }: Sandbox): Account {
  const account = town.accounts.find(({ isProfileComplete }) => !isProfileComplete);
  if (!account) throw new Error('Everybody has a profile');
  return account;
}

async function openProfile(page: Page, sandbox: Sandbox) {
  // Comes before `goto`, as the app must find the account when it starts.
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  await openRoute(page, 'EditProfile');
  await expect(heading(page)).toBeVisible();
}

test('a new account creates its profile and lands on the tabs, after a restart too', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await page.getByRole('radio', { name: 'BUYER' }).click();
  await page.getByPlaceholder('Enter Mobile No').fill('9876543210');
  await press(page, 'LOGIN AS BUYER');
  await page.getByLabel('One-time code').fill('123456');
  await press(page, 'VERIFY');

  await expect(heading(page)).toBeVisible();
  await expect(page.getByText('9876543210')).toBeVisible();
  await press(page, 'Submit');
  await expect(page.getByText('Above field is mandatory')).toBeVisible();
  await page.getByLabel('Name').fill('Kavi');
  // Has no domain after the sign, so it is refused as an address.
  await page.getByLabel('Email ID').fill('kavi@');
  await press(page, 'Submit');
  await expect(page.getByText('Please enter a valid email')).toBeVisible();
  // Both attempts were stopped in the form, before anything was sent.
  expect(saves(sandbox)).toHaveLength(0);

  await page.getByLabel('Email ID').fill('kavi@tovi.example');
  await press(page, 'Submit');
  await expect(tabs(page)).toBeVisible();
  // The phone was typed at sign-in, not in this form, and is sent with its country code.
  const changes = { name: 'Kavi', email: 'kavi@tovi.example', phone: '+919876543210' };
  expect(saves(sandbox)).toMatchObject([{ body: changes }]);
  // Shows that the finished profile was stored, as the app would otherwise ask for it again.
  await page.reload();
  await expect(tabs(page)).toBeVisible();
});

test('a saved profile that does not come back leaves the account as it was', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, incompleteAccount(sandbox));
  await page.goto('/');
  await page.getByLabel('Name').fill('Jeet');
  // Reports success but brings no account, so the app has to go on with the one it already holds.
  sandbox.traffic.next('/accounts/edit', { body: { success: true } });
  await press(page, 'Submit');
  await expect(tabs(page)).toBeVisible();
  await page.reload();
  await expect(tabs(page)).toBeVisible();

  // The next change is still that of the same account.
  await openRoute(page, 'EditProfile');
  await page.getByLabel('Name', { exact: true }).fill('Jeet');
  await update(page).click();
  await expect(heading(page)).toBeHidden();
  // Had the earlier answer overwritten the account with nothing, this change couldn't have reached
  // it.
  expect(sandbox.town.accounts).toContainEqual(expect.objectContaining({ name: 'Jeet' }));
});

test('a refused profile stays open, and says why each time', async ({ page, sandbox }) => {
  await signInBefore(page, sandbox, incompleteAccount(sandbox));
  await page.goto('/');
  await page.getByLabel('Name').fill('Jeet');
  const reason = 'Names are checked on Mondays.';
  const refusal = { status: 400, body: { success: false, message: reason } };
  // Each row holds the answers that one press uses up and the message that must follow. The same
  // refusal comes twice, to show that a repeated message is shown again.
  const failures: [Fault[], string][] = [
    [[refusal], reason],
    [[refusal], reason],
    // The app itself tries a second time where the server's answer says nothing.
    [[faults.errorPage, faults.errorPage], 'Please try again'],
  ];
  for (const [replies, message] of failures) {
    // Queued in order. With a single error page, the app's second try would succeed and no alert
    // would come.
    replies.forEach((fault) => sandbox.traffic.next('/accounts/edit', fault));
    await press(page, 'Submit');
    await closeAlert(page, message);
  }
  // No answer is prepared this time, so the same form, still filled in, goes through.
  await press(page, 'Submit');
  await expect(tabs(page)).toBeVisible();
});

test('a taken user name is not saved, whichever answer comes last', async ({ page, sandbox }) => {
  await openProfile(page, sandbox);
  const late = sandbox.traffic.hold('/checkuserdetails');
  await page.getByLabel('Username').fill('meera2');
  // Waits until the check of `meera2` is under way, or the held answer would belong to `dev`
  // instead.
  await expect.poll(() => sandbox.traffic.to('/checkuserdetails')).toHaveLength(1);
  await page.getByLabel('Username').fill('dev');
  await expect(page.getByText('This username is already taken')).toBeVisible();
  // The answer for the free name arrives last. It must not clear the warning about the name that
  // now stands in the field.
  await deliver(page, late);
  await expect(page.getByText('This username is already taken')).toBeVisible();
  await page.getByLabel('Name', { exact: true }).click();
  // Must save nothing while the name is taken. The single save expected at the end proves it.
  await update(page).click();

  await page.getByLabel('Username').fill('meera3');
  await update(page).click();
  await expect(heading(page)).toBeHidden();
  expect(saves(sandbox)).toMatchObject([{ body: { userName: 'meera3' } }]);
});

async function openCropping(page: Page) {
  const picture = await page.request.get('/files/pictures/woman-artist-medium-dark.png');
  // Starts waiting before the press, or the file chooser could open unnoticed.
  const choosing = page.waitForEvent('filechooser');
  await press(page, 'Change the picture');
  const buffer = await picture.body();
  await (await choosing).setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
}

async function choosePicture(page: Page) {
  await openCropping(page);
  await cropPicture(page, 'Change the picture');
}

test('a new picture is saved, even before it has reached the server', async ({ page, sandbox }) => {
  await openProfile(page, sandbox);
  // Held before the picture is chosen, so the save is pressed while the upload is still
  // unfinished.
  const upload = sandbox.traffic.hold('/products/upload');
  // A handle, unlike a locator, can be passed into the page, where both buttons are pressed in one
  // go.
  const save = await update(page).elementHandle();
  await openCropping(page);
  // Nobody presses faster.
  await page.getByRole('button', { name: 'Choose', exact: true }).evaluate(async (choose, next) => {
    (choose as HTMLElement).click();
    // Gives the page one turn to handle the first click, with no time for an upload to finish.
    await new Promise((resolve) => setTimeout(resolve));
    (next as HTMLElement).click();
  }, save);
  await deliver(page, upload);

  await expect(heading(page)).toBeHidden();
  // The file went in as `me.png`, and comes out of the cropping as a JPEG.
  expect(sandbox.town.buyer.photo).toContain('me.jpg');
  // The save has waited for the upload that was already running and not sent another.
  expect(sandbox.traffic.to('/products/upload')).toHaveLength(1);
});

test('what one changes outlasts other pages, and is saved as it was when one goes back', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  const name = page.getByLabel('Name', { exact: true });
  await openProfile(page, sandbox);
  await name.fill('Meera T');
  // Opens a page above the form, which must keep the unsaved name.
  await openRoute(page, 'Follow');
  await expect(page.getByRole('heading', { name: 'FOLLOWERS' })).toBeVisible();
  await goBack(page);
  await expect(name).toHaveValue('Meera T');
  // Reaches the form another way, through the profile page, and must find the same unsaved name.
  await openRoute(page, 'Profile');
  await press(page, 'EDIT');
  await expect(name).toHaveValue('Meera T');

  const upload = traffic.hold('/products/upload');
  await choosePicture(page);
  await update(page).click();
  // Leaves while the save still waits for the picture, so it has to finish without its page.
  await goBack(page);
  await expect(heading(page)).toBeHidden();
  await openRoute(page, 'EditProfile');
  // The pressed save has taken the typed name with it, so a new form starts from the stored one
  // until the save is through.
  await expect(name).toHaveValue('Meera Talvadi');
  await deliver(page, upload);
  await expect.poll(() => town.buyer.name).toBe('Meera T');
  expect(town.buyer.photo).toContain('me.jpg');
  // The form was open and untouched meanwhile, so it takes over the name that has just been saved.
  await expect(name).toHaveValue('Meera T');

  const refusal = traffic.hold('/accounts/edit', { status: 400, body: { message: 'Not now.' } });
  await update(page).click();
  await goBack(page);
  await deliver(page, refusal);
  // The form is gone when the refusal arrives. The alert therefore names what it is about.
  await closeAlert(page, 'Profile: Not now.');
});

test('a corrected profile outlasts the one whose picture is still on its way', async ({
  page,
  sandbox,
}) => {
  const name = page.getByLabel('Name', { exact: true });
  await openProfile(page, sandbox);
  await name.fill('Mira T');
  const upload = sandbox.traffic.hold('/products/upload');
  await choosePicture(page);
  // This first save waits for the picture, and the corrected one is made before it can finish.
  await update(page).click();
  await goBack(page);
  await openRoute(page, 'EditProfile');
  await name.fill('Meera T');
  await update(page).click();
  await deliver(page, upload);
  await expect(heading(page)).toBeHidden();
  // Both are sent, and the name below shows that the correction came last. The second save must
  // not drop the picture either.
  await expect.poll(() => saves(sandbox)).toHaveLength(2);
  expect(sandbox.town.buyer.name).toBe('Meera T');
  expect(sandbox.town.buyer.photo).toContain('me.jpg');
});

test('a second profile form shows what was typed on the first, and trusts no number that it finds there', async ({
  page,
  sandbox,
}) => {
  const { town } = sandbox;
  // Takes the number from the account before it signs in, so that the form offers a field for one.
  Object.assign(town.buyer, { mobile: '', phone: '' });
  const name = page.getByLabel('Name', { exact: true });
  await openProfile(page, sandbox);
  await name.fill('Meera T');
  // Typed but never confirmed with a code.
  await page.getByLabel('Mobile number').fill('5000000099');
  await openRoute(page, 'ProfileTab');
  await press(page, 'EDIT');
  // Two forms are in the page now, and `last` is the upper one.
  await expect(name.last()).toHaveValue('Meera T');
  await press(page, 'Update');
  // The number came from the other form, but still counts as new and needs its code before
  // anything is saved.
  await expect(page.getByLabel('One-time code')).toBeVisible();
  expect(saves(sandbox)).toHaveLength(0);
  await press(page, 'Close');

  await goBack(page);
  // Going back removes the upper form, so the locator finds a single one again.
  await expect(name).toHaveCount(1);
  await openRoute(page, 'ShopTab');
  await expect(name).toHaveValue('Meera T');
});

test('a picture that can not be uploaded holds up nothing but itself', async ({
  page,
  sandbox,
}) => {
  const { buyer } = sandbox.town;
  await openProfile(page, sandbox);
  const refusal = { status: 413, body: { message: 'Too large.' } };
  // Refuses the upload that starts as soon as the picture is chosen.
  sandbox.traffic.next('/products/upload', refusal);
  await choosePicture(page);
  await press(page, 'OK');
  await page.getByLabel('Name', { exact: true }).fill('Meera T');
  // The save tries the picture once more, and this refuses that try too. The name must be saved
  // nonetheless.
  sandbox.traffic.next('/products/upload', refusal);
  await update(page).click();
  await closeAlert(page, 'Your profile is saved, but the picture could not be uploaded.');
  expect(buyer.name).toBe('Meera T');
  expect(buyer.photo).not.toContain('me.jpg');

  // Nothing refuses the third try, so the picture gets through. The next update then puts it into
  // the profile.
  await press(page, 'Send again');
  await expect(page.getByText('The picture is not uploaded.')).toBeHidden();
  await update(page).click();
  await expect(heading(page)).toBeHidden();
  expect(buyer.photo).toContain('me.jpg');
});

test('a new mobile number is saved once its code was entered', async ({ page, sandbox }) => {
  const { buyer } = sandbox.town;
  // An account without a number is one that can still enter it here.
  Object.assign(buyer, { mobile: '', phone: '' });
  await openProfile(page, sandbox);
  const number = page.getByLabel('Mobile number');
  const code = page.getByLabel('One-time code');

  // Belongs to another account, so no code is asked for.
  await number.fill('5000000002');
  await update(page).click();
  await closeAlert(page, 'This Number is already in use, please enter another number.');
  await press(page, 'Back');
  await expect(heading(page)).toBeHidden();
  await openRoute(page, 'EditProfile');
  // The refused number isn't kept for the next visit.
  await expect(number).toHaveValue('');

  // Spaces and country code are accepted. The account ends up with 5000000099 and, as `phone`,
  // with +915000000099.
  await number.fill('+91 50000 00099');
  await update(page).click();
  await code.fill('654321');
  await press(page, 'VERIFY');
  await closeAlert(page, 'Please enter valid OTP.');
  // Leaves the code but not the form, where the number is still filled in.
  await press(page, 'CHANGE');
  await expect(code).toBeHidden();

  await update(page).click();
  // The wrong code must not come back when the same number is sent again.
  await expect(code).toHaveValue('');
  await expect(page.getByRole('button', { name: 'VERIFY' })).toBeDisabled();
  await code.fill('123456');
  // Filling in the right code saves nothing yet; that takes the press on VERIFY.
  expect(saves(sandbox)).toHaveLength(0);
  await press(page, 'VERIFY');
  await expect(heading(page)).toBeHidden();
  expect(buyer).toMatchObject({ mobile: '5000000099', phone: '+915000000099' });
});

// The account is already gone when the sign-out is sent, so its failure must not keep anybody
// signed in.
for (const signOut of ['works', 'fails']) {
  test(`a deleted account ends on sign-in, when the server's sign-out ${signOut}`, async ({
    page,
    sandbox,
  }) => {
    const { seller, accounts } = sandbox.town;
    await signInBefore(page, sandbox, seller);
    await page.goto('/');
    await press(page, 'Menu');
    await press(page, 'ACCOUNT SETTINGS');
    await press(page, 'Account Delete');
    await press(page, 'CONFIRM');
    await expect(page.getByText('Required')).toBeVisible();
    await page.getByRole('radio', { name: 'Other' }).click();
    await press(page, 'CONFIRM');
    // The choice of Other isn't enough without a reason in words.
    await expect(page.getByText('Required')).toBeVisible();
    await page.getByPlaceholder('Please help us understand').fill('Moving away');

    // Without a connection the deletion must fail with a notice and leave the page usable for
    // another try.
    await page.context().setOffline(true);
    await press(page, 'CONFIRM');
    await press(page, 'Got it!');
    await page.context().setOffline(false);

    const message = 'Please collect your order first.';
    sandbox.traffic.next('/user/removeuser', { status: 409, body: { message } });
    await press(page, 'CONFIRM');
    await expect(page.getByText(message)).toBeVisible();
    await press(page, 'CONFIRM');
    await expect(page.getByText('ACCOUNT SUCCESSFULLY DELETED')).toBeVisible();
    expect(accounts).not.toContain(seller);
    // The refused and the accepted request. The one sent offline never reached the server.
    expect(sandbox.traffic.to('/user/removeuser')).toHaveLength(2);

    if (signOut === 'fails') sandbox.traffic.next('/accounts/logout', { status: 500, body: {} });
    await press(page, 'OK');
    await expect(page.getByPlaceholder('Enter Mobile No')).toBeVisible();
    // The stored login must be gone in both cases, or a restart would bring back the deleted
    // account.
    expect(await page.evaluate(() => localStorage.getItem('encrypted:tovi_login_data'))).toBeNull();
  });
}

test('the own page leads to the blocked users and back, and a failed load loses nothing', async ({
  page,
  sandbox,
}) => {
  await signInBefore(page, sandbox, sandbox.town.buyer);
  await page.goto('/');
  const tab = page.getByRole('tab', { name: 'PROFILE' });
  await tab.click();
  await expect(page.getByRole('heading', { name: 'Meera Talvadi' })).toBeVisible();
  // A locator finds nothing until it is used, so it can be made before the menu is open.
  const entry = page.getByRole('menuitem', { name: 'BLOCKED USERS' });
  await press(page, 'Options');
  await expect(entry).toBeVisible();
  // Going back closes the menu and stays on the page, where Options can be pressed again.
  await goBack(page);
  await expect(entry).toHaveCount(0);
  await press(page, 'Options');
  await entry.click();
  await expect(page.getByText('No Users Found!')).toBeVisible();
  // Fails the reload of the profile that happens on the way back from the blocked users.
  sandbox.traffic.next('/accounts/detail', { status: 400, body: { message: 'Try again later' } });
  await goBack(page);
  await closeAlert(page, 'Try again later');
  await expect(tab).toHaveAttribute('aria-selected', 'true');
  await press(page, 'EDIT');
  // The user name is still there after the failed load, so the account's details weren't emptied
  // by it.
  await expect(page.getByLabel('Username')).toHaveValue('meera');
});
