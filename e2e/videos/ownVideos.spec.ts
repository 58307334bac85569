/*
 * Uploads videos through the form and follows them into the list of a user's own videos. An upload
 * takes two requests, first the file and then the record that describes it. The tests refuse or
 * hold one or the other, or leave the page meanwhile, to see what the form keeps and what is sent
 * again. The town's videos show what was stored, and the logged uploads how often the file went
 * out.
 */
import type { Page } from '@playwright/test';

import { review } from '../../sandbox/api/watching/ownVideos';
import type { Sandbox } from '../../sandbox/server';
import { newVideo } from '../../sandbox/town/watching/videos';
import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, goBack, press, test } from '../helpers/fixtures';
import { chooseFile } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';
import { signInBefore, skipSignInBefore } from '../helpers/storedAccount';

const CLIP = 'sandbox/videos/sweets.mp4';

/** A buddy, who has published some already. */
const tara = ({ town }: Sandbox) => town.accounts.find(({ userId }) => userId === 'tara')!;

async function openPage(page: Page, sandbox: Sandbox, route: 'DrawerUpload' | 'DrawerMyVideos') {
  await signInBefore(page, sandbox, tara(sandbox));
  await page.goto('/');
  await openRoute(page, route);
}

/**
 * The type is read from the third parameter of chooseFile, so this helper takes whatever that one
 * accepts and follows it when it changes.
 */
const chooseVideo = (page: Page, file: Parameters<typeof chooseFile>[2] = CLIP) =>
  chooseFile(page, 'Select video', file);

/**
 * Leaves the form ready to be sent, but does not send it. Tags are not filled in, as an upload
 * goes through without them.
 */
async function fillForm(page: Page, title: string) {
  await chooseVideo(page);
  await page.getByLabel('Video Title').fill(title);
  await press(page, 'Select Category');
  await press(page, 'Cooking');
  // The closing list gives the focus back, which would take it from the next field.
  await expect(page.getByRole('button', { name: 'Select Category: Cooking' })).toBeFocused();
}

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/**
 * A name given as a string matches as a part, in any case of letters. The same helper therefore
 * finds a video by its title and the buttons named Delete video.
 */
const video = (page: Page, name: string) => page.getByRole('button', { name });
/**
 * Counts requests for the file alone. The record goes to another address, so a repeated attempt to
 * make it does not show up here.
 */
const uploads = ({ traffic }: Sandbox) => traffic.to('POST /calls/upload');

test('a video is uploaded once, waits for its review and can be deleted', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  await openPage(page, sandbox, 'DrawerUpload');
  await press(page, 'UPLOAD VIDEO');
  await expect(page.getByText('required', { exact: true })).toHaveCount(2);

  await fillForm(page, 'Diwali sweets');
  // Typed key by key, with a space after each word. Out of '#food sweets ' come two tags, with or
  // without a typed sign, and the record below joins them to '#food,#sweets'.
  await page.getByLabel('Enter Tag').pressSequentially('#food sweets ');
  // Chromium's own protocol slows the upload to 20,000 bytes a second, so that the percentage
  // stays long enough to be seen. A value of -1 lifts the limit, which is done before the second
  // attempt.
  const network = await page.context().newCDPSession(page);
  const speed = { offline: false, latency: 0, downloadThroughput: -1 };
  await network.send('Network.emulateNetworkConditions', { ...speed, uploadThroughput: 20_000 });
  // The refusal meets the record, when the file has already been stored. That is why the count of
  // uploads below stays at one over both presses.
  traffic.next('POST /api/v1/video', { status: 500, body: { message: 'Try again later' } });
  await press(page, 'UPLOAD VIDEO');
  await expect(page.getByText(/^Uploading \d+\.\d\d%$/)).toBeVisible();
  await closeAlert(page, 'Try again later');
  await network.send('Network.emulateNetworkConditions', { ...speed, uploadThroughput: -1 });

  // The form is as it was, and the stored video is not sent again. The record is made only once.
  traffic.next('POST /api/v1/video', faults.replyLost);
  await press(page, 'UPLOAD VIDEO');
  await expect(page.getByText('UPLOADED SUCCESSFULLY')).toBeVisible();
  expect(uploads(sandbox)).toHaveLength(1);
  // All records with this title are collected, and the comparison with a list of one fails if the
  // lost reply led to a second record.
  const made = town.videos.filter(({ title }) => title === 'Diwali sweets');
  expect(made).toMatchObject([{ productsTaggedUrl: '#food,#sweets', subcategories: 'Cooking' }]);
  await press(page, 'OK');
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();

  await openRoute(page, 'DrawerMyVideos');
  await tab(page, 'PENDING').click();
  await video(page, 'Diwali sweets').click();
  await expect(page.getByText('#food #sweets')).toBeVisible();
  await goBack(page);
  await press(page, 'About the review');
  await closeAlert(page, 'Your video is currently under Review.');

  // A refused deletion has to leave the video in the list. One whose reply is lost still counts as
  // done: the alert says so, the list is empty, and the town no longer has the record.
  traffic.next('DELETE', { status: 400, body: { message: 'Not now' } });
  await press(page, 'Delete video');
  await press(page, 'YES');
  await closeAlert(page, 'Not now');
  await expect(video(page, 'Diwali sweets')).toBeVisible();
  traffic.next('DELETE', faults.replyLost);
  await press(page, 'Delete video');
  await press(page, 'YES');
  await closeAlert(page, 'Video is deleted.');
  await expect(page.getByText('YOU HAVE NOT SHARED ANY VIDEOS')).toBeVisible();
  // Compared by identity, which works because made[0] is the very object that the town's list
  // held.
  expect(town.videos).not.toContain(made[0]);
});

test('an upload goes on when its page is left, and its review decides where it stands', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  await openPage(page, sandbox, 'DrawerUpload');
  await fillForm(page, 'Please reject this');
  const upload = traffic.hold('POST /calls/upload');
  await press(page, 'UPLOAD VIDEO');
  // The page is left once the file's request has reached the sandbox. Leaving earlier would not
  // show an upload that goes on.
  await expect.poll(() => uploads(sandbox).length).toBe(1);
  await goBack(page);
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  await deliver(page, upload);
  // The record is made when the form is no longer on the screen. A new video stands first in the
  // town's list, so index 0 is the one just sent.
  await expect.poll(() => town.videos[0]?.title).toBe('Please reject this');

  // The review is run by hand, so the decision has fallen before the list is opened. The video is
  // then expected under REJECTED.
  review(town.videos[0]!);
  // One list fails, not the whole page. The videos under the first tab are there all the same, and
  // TRY AGAIN appears under REJECTED.
  traffic.next('/video/user/blocked/1', faults.errorPage);
  await openRoute(page, 'DrawerMyVideos');
  await expect(video(page, 'Delete video').first()).toBeVisible();
  await tab(page, 'REJECTED').click();
  await press(page, 'TRY AGAIN');
  await expect(video(page, 'Please reject this')).toBeVisible();
});

test('an upload that fails after its page was left says so, and is there to be sent again', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  await openPage(page, sandbox, 'DrawerUpload');
  await fillForm(page, 'Diwali sweets');
  // Another page covers the filled form before anything is sent. The form has to keep its input,
  // as UPLOAD VIDEO is pressed afterwards without filling it again.
  await openRoute(page, 'OtherUserProfile', { user_id: 'asha' });
  await expect(page.getByRole('heading', { name: 'Asha Devrukar' })).toBeVisible();
  await press(page, 'Back');

  const upload = traffic.hold('POST /calls/upload');
  traffic.next('POST /api/v1/video', { status: 500, body: { message: 'Closed' } });
  await press(page, 'UPLOAD VIDEO');
  await expect.poll(() => uploads(sandbox).length).toBe(1);
  // The title changes while the file is under way. The later attempt has to store the new title
  // with the file that was already sent, so one upload is enough for both.
  await page.getByLabel('Video Title').fill('Sweets for Diwali');
  await goBack(page);
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  await deliver(page, upload);
  await closeAlert(page, 'Closed');

  await openRoute(page, 'DrawerUpload');
  await press(page, 'UPLOAD VIDEO');
  await expect(page.getByText('UPLOADED SUCCESSFULLY')).toBeVisible();
  expect(uploads(sandbox)).toHaveLength(1);
  expect(town.videos[0]?.title).toBe('Sweets for Diwali');
});

test('an upload that fails comes back to the form that is open by then, unless another was begun', async ({
  page,
  sandbox,
}) => {
  const { traffic } = sandbox;
  const title = page.getByLabel('Video Title');
  const refusal = { status: 500, body: { message: 'Closed' } };
  await openPage(page, sandbox, 'DrawerUpload');
  await fillForm(page, 'Diwali sweets');
  const first = traffic.hold('POST /calls/upload');
  await press(page, 'UPLOAD VIDEO');
  await expect.poll(() => uploads(sandbox).length).toBe(1);
  await goBack(page);
  await openRoute(page, 'DrawerUpload');
  // A form opened while the upload still runs starts empty. Once the upload has failed, this form
  // takes over what was sent, since it holds nothing of its own.
  await expect(title).toHaveValue('');
  traffic.next('POST /api/v1/video', refusal);
  await deliver(page, first);
  await closeAlert(page, 'Closed');
  await expect(title).toHaveValue('Diwali sweets');

  // Now the record is held, because the file need not be sent again. The refused attempt from
  // before is in the log too, so this one is the second.
  const second = traffic.hold('POST /api/v1/video', refusal);
  await press(page, 'UPLOAD VIDEO');
  await expect.poll(() => traffic.to('POST /api/v1/video').length).toBe(2);
  await goBack(page);
  await openRoute(page, 'DrawerUpload');
  // A title typed meanwhile makes this a new video. The failed one must not write over it.
  await title.fill('Onam sweets');
  await deliver(page, second);
  await closeAlert(page, 'Closed');
  await expect(title).toHaveValue('Onam sweets');
});

test('what can not be uploaded stays on the form', async ({ page, sandbox }) => {
  const { town } = sandbox;
  await openPage(page, sandbox, 'DrawerUpload');
  await fillForm(page, 'One too many');
  // Added straight to the town after the form is filled, so the limit is met at the press. Fifty
  // more, with ids from more0 to more49, reach it whatever the user had before.
  town.videos.push(
    ...Array.from({ length: 50 }, (_, index) =>
      newVideo(`more${index}`, tara(sandbox), { status: 'Published' }),
    ),
  );
  await press(page, 'UPLOAD VIDEO');
  await expect(page.getByText('User can only upload 50 videos.')).toBeVisible();
  await expect(page.getByText('For more videos Please Apply for tovi buddy')).toBeVisible();
  await press(page, 'OK');
  await goBack(page);
  // The refusal must not cost the user his input, so the title has to be there after stepping
  // back.
  await expect(page.getByLabel('Video Title')).toHaveValue('One too many');
});

test('a guest is asked to sign in before uploading', async ({ page }) => {
  await skipSignInBefore(page);
  await page.goto('/');
  await openRoute(page, 'DrawerUpload');
  await expect(page.getByText('Please login to enjoy the features.')).toBeVisible();
  await press(page, 'LOGIN');
  await expect(page.getByPlaceholder('Enter Mobile No')).toBeVisible();
});
