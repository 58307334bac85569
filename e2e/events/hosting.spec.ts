/*
 * Drives the event pages of a host in the browser against the sandbox, and checks both what the
 * host sees and what the sandbox has kept. A test signs an account in, opens the event list, and
 * sets faults or holds on the traffic before the press that sends the request, as they meet the
 * requests that follow. The results are then read from town.events and from the requests counted
 * in traffic. Two of the tests share one description of a video event, and differ in what happens
 * during its upload.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, press, test } from '../helpers/fixtures';
import { chooseFile, dayAhead, turnWheel } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';
import { signInBefore } from '../helpers/storedAccount';

// Days and times are the host's.
test.use({ timezoneId: 'Asia/Kolkata' });

const PHOTO = 'assets/images/SupportCenter.png';

/**
 * The account is looked up by its userId and stored before the first load, so that the app starts
 * signed in. A userId that the town does not know would pass the exclamation mark and fail later,
 * inside the sign-in.
 */
async function openList(page: Page, sandbox: Sandbox, userId = 'asha') {
  const host = sandbox.town.accounts.find((account) => account.userId === userId)!;
  await signInBefore(page, sandbox, host);
  await page.goto('/');
  await openRoute(page, 'EventList');
}

const choosePhoto = (page: Page) => chooseFile(page, 'Event photo', PHOTO);

/**
 * The first lookup matches a part of the button's name, so it works whether or not something is
 * chosen already. The last line waits until the choice is in the name and the focus is back on the
 * button, which means that the list has closed before the next step.
 */
async function choose(page: Page, field: string, choice: string) {
  await page.getByRole('button', { name: field }).click();
  await press(page, choice);
  await expect(page.getByRole('button', { name: `${field}: ${choice}` })).toBeFocused();
}

/** An alert above the quick form, which has an OK of its own. */
async function closeRefusal(page: Page, text: string) {
  const alert = page.getByRole('dialog', { name: 'Oops!' });
  await expect(alert).toContainText(text);
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(alert).toBeHidden();
}

test('a seller schedules an event once, changes it and deletes it', async ({ page, sandbox }) => {
  const { town, traffic } = sandbox;
  await openList(page, sandbox);
  await expect(page.getByText('How we make milk fudge')).toBeVisible();
  await press(page, 'Create an event');
  await press(page, 'CREATE EVENT');
  // An exact text also respects the case, so the two spellings are counted apart: two fields
  // complain in small letters and three with a capital.
  await expect(page.getByText('required', { exact: true })).toHaveCount(2);
  await expect(page.getByText('Required', { exact: true })).toHaveCount(3);

  await choosePhoto(page);
  await page.getByLabel('Title').fill('Fudge for beginners');
  await choose(page, 'Service Type', 'Link');
  // Midnight has passed once today is chosen.
  await turnWheel(page, 'Start Time', '00:00');
  // Without a value the wheel is confirmed as it stands, on today. The midnight chosen before is
  // then in the past, and the form drops it, so the time has to be chosen again after the date.
  await turnWheel(page, 'Date');
  await expect(page.getByText('12:00 AM')).toBeHidden();
  await turnWheel(page, 'Date', dayAhead(1));
  await turnWheel(page, 'Start Time', '18:30');
  await choose(page, 'Button Name', 'Whatsapp');
  // Nine digits are refused below, and ten are accepted.
  await page.getByLabel('Mobile Number').fill('500000000');
  await press(page, 'CREATE EVENT');
  await expect(page.getByText('*Mobile number is not valid.')).toBeVisible();
  await page.getByLabel('Mobile Number').fill('5000000001');

  // The sandbox creates the event but its answer is lost. The app has to come through to the
  // success message without leaving a second event behind.
  traffic.next('POST /api/v1/events/create', faults.replyLost);
  await press(page, 'CREATE EVENT');
  await closeAlert(page, 'Successfully created event.');
  const made = town.events.filter(({ title }) => title === 'Fudge for beginners');
  // The list must match in length too, so a duplicate fails here. Half past six in the evening in
  // Kolkata is 13:00 in UTC, five and a half hours earlier. Without a video the end equals the
  // start.
  expect(made).toMatchObject([
    {
      eventTime: `${dayAhead(1)}T13:00:00.000Z`,
      date: dayAhead(1),
      startTime: '18:30:00',
      endTime: '18:30:00',
      buttonLink: '5000000001',
      isScheduled: true,
      videoMeta: null,
    },
  ]);

  await page.getByText('Fudge for beginners').click();
  await press(page, 'Edit');
  await expect(page.getByLabel('Mobile Number')).toHaveValue('5000000001');
  await turnWheel(page, 'Start Time', '19:00');
  await press(page, 'UPDATE EVENT');
  await closeAlert(page, 'Successfully edited event.');
  // The entry in made is the sandbox's own object, changed in place by the edit, so it is not
  // fetched again. 19:00 in Kolkata gives 13:30 in UTC.
  expect(made[0]).toMatchObject({ eventTime: `${dayAhead(1)}T13:30:00.000Z`, isZavu: false });

  await page.getByText('Fudge for beginners').click();
  await press(page, 'Delete');
  await press(page, 'YES');
  await expect(page.getByRole('button', { name: 'Fudge for beginners' })).toBeHidden();
  // This compares by identity, so it is the very object from above that must be gone.
  expect(town.events).not.toContain(made[0]);
});

test('a host goes live with an event made on the spot', async ({ page, sandbox }) => {
  const { town, traffic } = sandbox;
  await openList(page, sandbox, 'tara');
  await press(page, 'Go Riri');
  await press(page, 'OK');
  await expect(page.getByText('*Event image is required')).toBeVisible();

  // A picture that does not arrive stops it, and what was typed stays.
  const upload = 'POST /api/v1/products/upload';
  // Two faults for two attempts: the first meets the upload that starts when the photo is chosen,
  // the second the one that OK tries again. The third attempt finds no fault and goes through.
  traffic.next(upload, faults.errorPage);
  traffic.next(upload, faults.errorPage);
  await choosePhoto(page);
  await closeRefusal(page, 'upload image issue');
  await page.getByLabel('Title').fill('Fresh from the pan');
  await press(page, 'OK');
  await closeRefusal(page, 'upload image issue');
  expect(traffic.to('POST /api/v1/events/create')).toHaveLength(0);

  const quickForm = page.getByRole('dialog', { name: 'Event Details' });
  // The button is looked up inside the form, as alerts have an OK too. The double click must still
  // create one event, which the match on a list of one entry proves.
  await quickForm.getByRole('button', { name: 'OK' }).dblclick();
  await expect(quickForm).toBeHidden();
  const made = town.events.filter(({ title }) => title === 'Fresh from the pan');
  expect(made).toMatchObject([{ serviceType: 'product', sessionType: 'once', isScheduled: false }]);
});

test('an event made on the spot leads nobody away who has closed its form', async ({
  page,
  sandbox,
}) => {
  await openList(page, sandbox);
  await press(page, 'Go Riri');
  // The hold is set before SKIP sends the request, so that the form can be closed while the answer
  // is outstanding. Once it is delivered, the host must still be on the list, where the new event
  // appears under its default title.
  const creation = sandbox.traffic.hold('/events/create');
  await press(page, 'SKIP');
  await press(page, 'Close');
  await deliver(page, creation);
  await expect(page.getByRole('button', { name: 'Untitled event' })).toBeVisible();
});

test('a host who may not create events is told so', async ({ page, sandbox }) => {
  await openList(page, sandbox, 'kabir');
  await expect(page.getByText('YOU HAVE NOT CREATED ANY ZAVU EVENTS')).toBeVisible();
  await press(page, 'Go Riri');
  await press(page, 'SKIP');
  await closeRefusal(page, 'You can not create events any more.');
});

/**
 * Fills in everything but does not send it, so that the callers can first arrange how the upload
 * and the creation will go. The start at 23:59 leaves less than a minute of the day for the video.
 */
async function describeVideo(page: Page) {
  await press(page, 'Create an event');
  await choosePhoto(page);
  await page.getByLabel('Title').fill('Sweets at midnight');
  await choose(page, 'Select Category', 'Video');
  await choose(page, 'Service Type', 'Lead Form');
  await turnWheel(page, 'Date', dayAhead(1));
  await turnWheel(page, 'Start Time', '23:59');
  await chooseFile(page, 'Upload Video', 'sandbox/videos/sweets.mp4');
}

test('who has left for another tab hears that there will be no event', async ({
  page,
  sandbox,
}) => {
  await openList(page, sandbox);
  await describeVideo(page);
  // The upload is held until the host is on another tab. The creation follows the upload, so its
  // refusal arrives when the form is out of view, and the alert says with a prefix what it is
  // about.
  const upload = sandbox.traffic.hold('POST /calls/upload');
  sandbox.traffic.next('/events/create', { status: 422, body: { message: 'Not now' } });
  await press(page, 'CREATE EVENT');
  await page.getByRole('tab', { name: 'Orders' }).click();
  await deliver(page, upload);
  await closeAlert(page, 'Event: Not now');
});

test('a recorded video is uploaded once, while its host waits', async ({ page, sandbox }) => {
  const { town, traffic } = sandbox;
  await openList(page, sandbox);
  await describeVideo(page);

  const network = await page.context().newCDPSession(page);
  const speed = { offline: false, latency: 0, downloadThroughput: -1 };
  // The rate is in bytes per second, slow enough for the progress to be seen and for going back to
  // happen during the upload; -1 leaves downloads unlimited. Such a session exists in Chromium
  // only.
  await network.send('Network.emulateNetworkConditions', { ...speed, uploadThroughput: 15_000 });
  traffic.next('POST /api/v1/events/create', { status: 422, body: { message: 'Not now' } });
  await press(page, 'CREATE EVENT');
  await expect(page.getByText(/^Uploading \d+\.\d\d%$/)).toBeVisible();
  // Going back during the upload brings a request to wait and keeps the form open, which is why
  // CREATE EVENT can be pressed again after the refusal.
  await page.goBack();
  await closeAlert(page, 'We are processing your event request, please wait.');
  await closeAlert(page, 'Not now');
  await press(page, 'CREATE EVENT');
  await closeAlert(page, 'Successfully created event.');
  // The creation was sent twice, but the second attempt uses the video that is already uploaded.
  expect(traffic.to('POST /calls/upload')).toHaveLength(1);
  // The new event is expected at the head of the list. Its end is the start plus the length of the
  // video: 23:59:00 and 6000 milliseconds make 23:59:06.
  expect(town.events[0]).toMatchObject({
    eventType: 'video',
    endTime: '23:59:06',
    videoLink: expect.stringContaining('test.mp4'),
    videoMeta: { duration: 6000, width: 640, height: 360 },
    isScheduled: false,
  });
});
