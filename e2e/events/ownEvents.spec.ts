/*
 * Follows a buddy through the events of her own: scheduling, going live at once, editing, starting
 * on time and looking back at what is over. The tests sign in as tara, except for a first part as
 * a guest, and reach the list by its route. Faults and holds on the traffic are set just before
 * the step whose request they should meet. Afterwards the town's events are searched by title or
 * read through objects kept from before, which the sandbox changes in place.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { newEvent } from '../../sandbox/town/watching/events';
import { faults } from '../../sandbox/traffic';
import { closeAlert, deliver, expect, goBack, press, scrollTo, test } from '../helpers/fixtures';
import { chooseFile, dayAhead, turnWheel } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';
import { signInBefore, skipSignInBefore } from '../helpers/storedAccount';

// The times below are reckoned in this zone. The clipboard is read back to check a copied link,
// and camera and microphone are granted so that going live is not stopped by a question of the
// browser.
test.use({
  timezoneId: 'Asia/Kolkata',
  permissions: ['clipboard-read', 'clipboard-write', 'camera', 'microphone'],
});

const PICTURE = 'assets/images/tovi.png';

/** A buddy, with some events to come and many that are over. */
const tara = ({ town }: Sandbox) => town.accounts.find(({ userId }) => userId === 'tara')!;

async function openMyEvents(page: Page, sandbox: Sandbox) {
  await signInBefore(page, sandbox, tara(sandbox));
  await page.goto('/');
  await openRoute(page, 'DrawerMyEvents', { tab: 0 });
}

/**
 * The first press opens the choice and the second takes the form for it, so GO ZAVU is also needed
 * for an event that is only scheduled.
 */
async function openForm(page: Page, plan: 'SCHEDULE AN EVENT' | 'GO ZAVU NOW') {
  await press(page, 'GO ZAVU');
  await press(page, plan);
}

const choosePicture = (page: Page) => chooseFile(page, 'Upload Event Photo', PICTURE);

/**
 * Returns without waiting for the picture's upload, which starts as soon as it is chosen. A caller
 * that needs it finished waits until the note about uploading has gone.
 */
async function describe(page: Page, title: string) {
  await page.getByLabel('Event Title').fill(title);
  await press(page, 'Purpose');
  await press(page, 'Informative');
  await choosePicture(page);
}

/**
 * Searches by the title of the moment: an event that has been renamed is found under its new title
 * alone.
 */
const made = ({ town }: Sandbox, title: string) =>
  town.events.filter((event) => event.title === title);

test('an event is scheduled once, shared and changed', async ({ page, sandbox }) => {
  const { traffic } = sandbox;
  await openMyEvents(page, sandbox);
  await openForm(page, 'SCHEDULE AN EVENT');
  await press(page, 'SCHEDULE');
  // Not exact, so any text that contains the word counts, in whatever case.
  await expect(page.getByText('required', { exact: false })).toHaveCount(5);

  await turnWheel(page, 'Date', dayAhead(1));
  await turnWheel(page, 'Start Time', '18:30');
  // Held before the picture is chosen, so that the note and the disabled button can be seen for as
  // long as needed.
  const upload = traffic.hold('/products/upload');
  await describe(page, 'Silk by daylight');
  await expect(page.getByText('Uploading...')).toBeVisible();
  await expect(page.getByRole('button', { name: 'SCHEDULE', exact: true })).toBeDisabled();
  await deliver(page, upload);
  await expect(page.getByText('Uploading...')).toBeHidden();

  // Three things could lead to a second event: trying again after a refusal, a lost answer, and a
  // double click. The others taken from the list below must be empty after all of them.
  traffic.next('/events/create', { status: 422, body: { message: 'Not now' } });
  await press(page, 'SCHEDULE');
  await closeAlert(page, 'Not now');
  traffic.next('/events/create', faults.replyLost);
  await page.getByRole('button', { name: 'SCHEDULE', exact: true }).dblclick();
  await expect(page.getByText('EVENT CREATED SUCCESSFULLY')).toBeVisible();
  const [event, ...others] = made(sandbox, 'Silk by daylight');
  expect(others).toEqual([]);
  // The time is stored in UTC: 18:30 in Kolkata is 13:00. The button was left as it was, and the
  // host's name comes from the account.
  expect(event).toMatchObject({
    date: dayAhead(1),
    startTime: '18:30:00',
    eventTime: `${dayAhead(1)}T13:00:00.000Z`,
    buttonName: 'followme',
    hostName: tara(sandbox).name,
  });

  await press(page, 'Copy the link');
  await expect(page.getByText('Copied to clipboard')).toBeVisible();
  const copied = await page.evaluate(() => navigator.clipboard.readText());
  expect(copied).toBe(`${sandbox.origins[0]}/event/?id=${event!._id}`);
  await press(page, 'Close');

  await expect(page.getByText('Silk by daylight')).toBeVisible();
  // Edit loads the event first. An error page brings an alert, and behind it an offer to try
  // again, which then succeeds.
  traffic.next('/events/getEventById', faults.errorPage);
  await page.getByRole('button', { name: 'Edit' }).first().click();
  await press(page, 'OK');
  await press(page, 'TRY AGAIN');
  // The form must come back with what was stored, the button as well as the time, before one field
  // is changed.
  await expect(page.getByRole('radio', { name: 'Use my Tovi profile' })).toBeChecked();
  await expect(page.getByRole('button', { name: 'Start Time: 06:30 PM' })).toBeVisible();
  await page.getByLabel('Event Title').fill('Silk by lamplight');
  await press(page, 'UPDATE');
  await expect(page.getByText('EVENT UPDATED SUCCESSFULLY')).toBeVisible();
  // The same id under the new title shows that the event was changed and not made again.
  expect(made(sandbox, 'Silk by lamplight')).toMatchObject([{ _id: event!._id }]);
});

test('a button leads only where somebody can follow', async ({ page, sandbox }) => {
  const { traffic } = sandbox;
  await openMyEvents(page, sandbox);
  await openForm(page, 'GO ZAVU NOW');
  await describe(page, 'The market, live');
  await page.getByRole('radio', { name: 'Whatsapp' }).click();
  // One digit short of the ten that are asked for.
  await page.getByLabel('Phone Number').fill('987654321');
  await press(page, 'GO ZAVU');
  await closeAlert(page, 'Phone number must be of 10 digit');

  await page.getByRole('radio', { name: 'Follow me' }).click();
  await expect(page.getByRole('radio', { name: 'Use my Tovi profile' })).toBeChecked();
  await page.getByRole('radio', { name: 'Use my Instagram/Facebook profile' }).click();
  const link = page.getByLabel('Link', { exact: true });
  await link.fill('https://missing.example.com');
  await expect(page.getByText('invalid link')).toBeVisible();
  await press(page, 'GO ZAVU');
  await closeAlert(page, 'Your button link is invalid, please try again.');
  await expect(page.getByText('invalid link')).toBeVisible();
  // Counts the checks so far, those made while typing included. Pressing again with the same bad
  // link must ask exactly once more instead of relying on the earlier answer.
  const questions = traffic.to('/events/validate-url').length;
  await press(page, 'GO ZAVU');
  await closeAlert(page, 'Your button link is invalid, please try again.');
  expect(traffic.to('/events/validate-url')).toHaveLength(questions + 1);

  // The answer to an earlier link says nothing of the one that is there now.
  await link.fill('https://slow.example.com');
  // The check of the slow link has to be under way before the link is replaced, or there would be
  // no late answer to ignore.
  await expect(page.getByText('validating link...')).toBeVisible();
  await link.fill('https://missing.example.com/tara');
  await expect(page.getByText('invalid link')).toBeVisible();
  await link.fill('https://pictures.example.com/tara');
  // Two refusals: one for the upload on choosing, one for the repeat when the form is sent. No
  // event may come of either, and the next press uploads the picture and creates it.
  traffic.next('/products/upload', faults.refused);
  await choosePicture(page);
  await expect(page.getByText('The picture is not uploaded.')).toBeVisible();
  traffic.next('/products/upload', faults.refused);
  await press(page, 'GO ZAVU');
  await closeAlert(page, 'upload image issue');
  expect(made(sandbox, 'The market, live')).toEqual([]);

  await press(page, 'GO ZAVU');
  await expect(page.getByLabel('Event Title')).toBeHidden();
  expect(made(sandbox, 'The market, live')).toMatchObject([
    { buttonLink: 'https://pictures.example.com/tara', isScheduled: true },
  ]);
  await press(page, 'GO ZAVU');
  await press(page, 'END STREAM');
  await press(page, 'YES');
  // Ending the stream leads to the list of what is over, with the event in it.
  await expect(page.getByRole('tab', { name: 'OVER' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('The market, live')).toBeVisible();

  // A late answer leads nobody away from where he has gone since.
  await openForm(page, 'GO ZAVU NOW');
  await describe(page, 'Left early');
  await expect(page.getByText('Uploading...')).toBeHidden();
  const creation = traffic.hold('/events/create');
  await press(page, 'GO ZAVU');
  // The event is in the town though the answer is still held: a hold keeps back the reply, not the
  // work. So the host can leave at a moment when the creation is done and the app does not know
  // it.
  await expect.poll(() => made(sandbox, 'Left early')).toHaveLength(1);
  await goBack(page);
  await deliver(page, creation);
  await page.getByRole('tab', { name: 'UPCOMING' }).click();
  await expect(page.getByText('Five silks for the wedding season')).toBeVisible();
});

test('an event is changed to what was typed, though its form was left while the link was checked', async ({
  page,
  sandbox,
}) => {
  const { traffic, town } = sandbox;
  const event = town.events.find(({ _id }) => _id === 'event-2')!;
  const facts = { hostName: 'Tara', purpose: 'Informative', buttonName: 'Buy Now' };
  // Written into the town's own object, so the form opens with these facts, and the changes can be
  // watched on the same variable.
  Object.assign(event, { ...facts, buttonLink: '' });
  await openMyEvents(page, sandbox);
  const edit = page.getByRole('button', { name: 'Edit' }).first();
  // Leaves the form between the question about the link and its answer. The poll makes sure that
  // the latest check is about this very link; going back earlier could leave before anything was
  // asked.
  const changeLink = async (link: string) => {
    await edit.click();
    const check = traffic.hold('/events/validate-url');
    await page.getByLabel('Buy Now').last().fill(link);
    await press(page, 'UPDATE');
    await expect.poll(() => traffic.to('/events/validate-url').at(-1)?.body).toEqual({ url: link });
    await press(page, 'Back');
    await deliver(page, check);
  };
  const buttonLink = 'https://pictures.example.com/tara';
  // Copied out before the edit, as the object itself will change. The update must keep these
  // values and replace the link alone.
  const { title, imageLink, date } = event;
  await changeLink(buttonLink);
  await expect.poll(() => event).toMatchObject({ ...facts, title, imageLink, date, buttonLink });

  // A link that fails the check is reported even though the form is gone, and the earlier link
  // stays in place.
  await changeLink('https://missing.example.com');
  await closeAlert(page, 'Your button link is invalid, please try again.');
  expect(event).toMatchObject({ buttonLink });
});

test('own events can be started around their time, and are kept when they are over', async ({
  page,
  sandbox,
}) => {
  const { town, traffic } = sandbox;
  const MINUTE = 60_000;
  // Clears her events from the town, so that the counts of buttons and pages below depend on those
  // added here.
  town.events = town.events.filter(({ userId }) => userId !== 'tara');
  // One event a day, going back 25 days; 1440 is the number of minutes in a day. Each ends
  // 3,909,000 milliseconds after its start, which is 1 hour, 5 minutes and 9 seconds, shown later
  // as 01:05:09.
  const past = Array.from({ length: 25 }, (_, day) =>
    newEvent(`past-${day}`, 'tara', -(day + 1) * 1440 * MINUTE, {
      title: `Market, day ${day + 1}`,
      eventEndTime: new Date(Date.now() - (day + 1) * 1440 * MINUTE + 3_909_000).toISOString(),
      cakeCount: 12,
    }),
  );
  town.events.push(
    newEvent('soon', 'tara', 9 * MINUTE, { title: 'Soon' }),
    newEvent('later', 'tara', 11 * MINUTE, { title: 'Later' }),
    ...past,
  );
  traffic.next('/events/getEventsByUserId', { status: 500, body: { message: 'Come back later' } });
  await openMyEvents(page, sandbox);
  await closeAlert(page, 'Come back later');
  await press(page, 'TRY AGAIN');
  await expect(page.getByText('Soon')).toBeVisible();
  // The limit is ten minutes before the start. The event in 9 minutes can no longer be edited, the
  // one in 11 still can, but it cannot be started yet.
  await expect(page.getByRole('button', { name: 'Edit' })).toHaveCount(1);
  await page.getByRole('button', { name: 'START NOW' }).last().click();
  await closeAlert(page, 'Start Now button Will Be Activated Only 10 Minutes Prior');
  // Two minutes on, the later event is about 9 minutes away as well, and its Edit has to go
  // without a reload.
  await page.clock.setSystemTime(Date.now() + 2 * MINUTE);
  await expect(page.getByRole('button', { name: 'Edit' })).toHaveCount(0);

  await page.getByRole('tab', { name: 'OVER' }).click();
  await expect(page.getByText('Duration: 01:05:09').first()).toBeVisible();
  await expect(page.getByLabel('Cakes: 12').first()).toBeVisible();
  await scrollTo(page, page.getByText('Market, day 25'));
  // Requests that name no page are dropped, so what remains is the pages of the past events: each
  // asked for once and in order while scrolling down to the oldest.
  const pages = traffic
    .to('/events/getEventsByUserId')
    .flatMap(({ body }) => (body as { page?: number }).page ?? []);
  expect(pages).toEqual([1, 2, 3]);
});

test('a guest is sent to sign in, and who may not create events is not led to it', async ({
  page,
  sandbox,
}) => {
  await skipSignInBefore(page);
  await page.goto('/');
  await openRoute(page, 'UserEventStartScreen');
  await expect(page.getByText('YOU ARE NOT SIGNED IN!')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();

  // Set on the account before it signs in, so that the app learns of it from the start.
  tara(sandbox).blockCreateEvent = true;
  await openMyEvents(page, sandbox);
  // The list must be there first, or the missing button would prove nothing.
  await expect(page.getByText('Five silks for the wedding season')).toBeVisible();
  await expect(page.getByRole('button', { name: 'GO ZAVU' })).toHaveCount(0);
});
