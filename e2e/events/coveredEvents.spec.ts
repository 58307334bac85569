/*
 * Opens pages on top of a live event, a recording or a half-filled form and checks what becomes of
 * the page below. A text that is typed but not sent serves as the mark: if it is still there after
 * the way back, the page was kept and not built anew. Replies that are held arrive while their
 * form is covered or already left. Further checks on the town's events and leads make sure that
 * nothing was ended, mixed up or overwritten on the servers.
 */
import { newEvent, recording } from '../../sandbox/town/watching/events';
import { test } from '../helpers/devices';
import { closeAlert, deliver, expect, goBack, press } from '../helpers/fixtures';
import { chooseFile } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';

/** What people come to by a notice of an event that is still to come. */
const EVENT_TO_COME = { id: 'event-2' };

test('a broadcast goes on below other pages, and ends for a tab only if its host agrees', async ({
  device,
  sandbox,
}) => {
  const event = newEvent('fudge', 'asha', 0, { title: 'Fudge for the season' });
  sandbox.town.events.unshift(event);
  const asha = await device(sandbox.town.seller);
  const link = new URL(event.rtmpLink!, asha.url()).href;
  await openRoute(asha, 'EventZavu', {
    id: event._id,
    title: event.title,
    eventType: 'zavu',
    link,
  });
  await press(asha, 'GO ZAVU');
  await expect(asha.getByText('YOU ARE ZAVU NOW')).toBeVisible();
  // Left unsent on purpose, to be found again when the pages above are gone.
  await asha.getByPlaceholder('Type something').fill('Back in a moment');

  await openRoute(asha, 'EventSinglePage', EVENT_TO_COME);
  await press(asha, 'NOTIFY ME');
  await press(asha, 'GOT IT');
  await expect(asha.getByRole('tab', { name: 'UPCOMING' })).toBeVisible();
  const question = asha.getByText('STOP ZAVU STREAM?');
  // Opening pages above the broadcast raised no question, but another tab would take it away. NO
  // therefore has to keep both the stream and the draft.
  await asha.getByRole('tab', { name: 'Orders' }).click();
  await expect(question).toBeVisible();
  await press(asha, 'NO');
  await goBack(asha);
  await expect(asha.getByPlaceholder('Type something')).toHaveValue('Back in a moment');
  expect(event.isZavu).toBe(true);

  await openRoute(asha, 'Riri');
  await asha.getByRole('tab', { name: 'Orders' }).click();
  // Agreeing does two things: it ends the event and goes on to the tab that was pressed, without a
  // second press.
  await press(asha, 'YES');
  await expect(asha.getByRole('tab', { name: 'Orders', selected: true })).toBeVisible();
  expect(event.isZavu).toBe(false);
});

test('a recording is silent below other pages, also for its host', async ({ device, sandbox }) => {
  // Started 30 seconds ago, so the recording is due to play as soon as the page opens.
  const event = newEvent('fudge', 'asha', -30_000, {
    ...recording('sweets', 1200),
    title: 'Fudge',
  });
  sandbox.town.events.unshift(event);
  const asha = await device(sandbox.town.seller);
  const videoLink = new URL(event.videoLink!, asha.url()).href;
  await openRoute(asha, 'EventZavu', { id: event._id, eventType: 'video', videoLink });
  // Gives undefined when there is no video, so neither true nor false can be met by a page without
  // one.
  const isPaused = () => asha.evaluate(() => document.querySelector('video')?.paused);
  await expect.poll(isPaused).toBe(false);
  await openRoute(asha, 'SellerDetails', { vendorId: 'account-yusuf' });
  await expect.poll(isPaused).toBe(true);
  await press(asha, 'Back');
  await expect.poll(isPaused).toBe(false);
});

test('a contact that is half typed, or on its way, outlasts other events', async ({
  device,
  sandbox,
}) => {
  const page = await device(sandbox.town.buyer, '/event?id=zavu-1');
  // Looked up anew at each use, so it finds the field of whichever form is open at that moment.
  const name = page.getByPlaceholder('Full Name');
  await press(page, 'CONTACT ME');
  await name.fill('Meera');
  await openRoute(page, 'EventSinglePage', { id: 'zavu-4' });
  await expect(page.getByLabel('Host: Tara Nilgiri')).toBeVisible();
  await press(page, 'Close');
  await expect(name).toHaveValue('Meera');

  await page.getByPlaceholder('Enter your mobile number').fill('5100000009');
  await page.getByPlaceholder('Message').fill('Forty boxes, please');
  const answer = sandbox.traffic.hold('/eventLead');
  await press(page, 'SUBMIT');
  await openRoute(page, 'EventSinglePage', EVENT_TO_COME);
  await expect(page.getByRole('button', { name: 'NOTIFY ME' })).toBeVisible();
  // The reply comes in while another event lies on top. Its success still has to be told, and the
  // viewer has to end up at the event he wrote to.
  await deliver(page, answer);
  await press(page, 'Close');
  await closeAlert(page, 'Your response was successfully submitted');
  await expect(page.getByLabel('Host: Asha Devrukar')).toBeVisible();
  await expect(page.getByText('Hello from Lake Colony!').last()).toBeVisible();
  // Exactly one lead, filed under the event of the form and not under the one that covered it.
  expect(sandbox.town.eventLeads).toMatchObject([{ name: 'Meera', eventId: 'zavu-1' }]);

  // Whoever has left the form hears of it as well.
  await press(page, 'CONTACT ME');
  await name.fill('Ila');
  await page.getByPlaceholder('Enter your mobile number').fill('5100000077');
  await page.getByPlaceholder('Message').fill('The same, please');
  const late = sandbox.traffic.hold('/eventLead');
  await press(page, 'SUBMIT');
  await goBack(page);
  // Makes sure that the form is gone before the reply arrives, so the alert can't depend on it.
  await expect(name).toHaveCount(0);
  await deliver(page, late);
  await closeAlert(page, 'Your response was successfully submitted');
});

test('an event that is changed stays apart from one that goes live above it', async ({
  device,
  sandbox,
}) => {
  const tara = sandbox.town.accounts.find(({ userId }) => userId === 'tara')!;
  const page = await device(tara);
  // Matches the fields of both forms while they are stacked; last() then picks the upper one.
  const title = page.getByLabel('Event Title');
  await openRoute(page, 'ScheduleZavuEvent', { headerType: 'ScheduleEvent', eventId: 'event-2' });
  await expect(title).toHaveValue('Five silks for the wedding season');
  await title.fill('Six silks');

  await openRoute(page, 'UserEventStartScreen');
  await press(page, 'GO ZAVU NOW');
  // An empty field shows that the new form took nothing over from the one below it.
  await expect(title.last()).toHaveValue('');
  await title.last().fill('The market, live');
  await press(page, 'Purpose');
  await press(page, 'Informative');
  await chooseFile(page, 'Upload Event Photo', 'assets/images/tovi.png');
  await press(page, 'GO ZAVU');
  await press(page, 'Close');
  // Without last() there must be exactly one such field, so this also proves that the upper form
  // is gone.
  await expect(title).toHaveValue('Six silks');
  // Six silks was never saved, so the old title has to stand beside the new event. If the two
  // forms shared their state, going live could have overwritten event-2.
  const titles = sandbox.town.events.map((event) => event.title);
  expect(titles).toContain('The market, live');
  expect(titles).toContain('Five silks for the wedding season');
});
