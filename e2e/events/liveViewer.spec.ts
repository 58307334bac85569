/*
 * Watches events from the side of the viewers, on one or two devices that share a sandbox. A test
 * takes an event of the town or adds a recording, opens its link on a device, and then acts on the
 * page or sends messages through sandbox.events, as a server would. What the pages show is
 * compared with the requests in traffic and with the accounts, which are changed and read in
 * place.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { newEvent, recording, type TownEvent } from '../../sandbox/town/watching/events';
import { faults } from '../../sandbox/traffic';
import { test } from '../helpers/devices';
import { closeAlert, expect, goBack, press } from '../helpers/fixtures';

const SECOND = 1000;

/**
 * Both lengths are in seconds. The start is given to newEvent as milliseconds from now, negative
 * for the past: 30 becomes -30000. The event has to be added before a page opens its link.
 */
function addRecording({ town }: Sandbox, id: string, seconds: number, begunBefore: number) {
  const event = newEvent(id, 'tara', -begunBefore * SECOND, {
    ...recording('sweets', seconds),
    title: `Recording ${id}`,
  });
  town.events.push(event);
  return event;
}

const linkTo = ({ _id }: TownEvent) => `/event?id=${_id}`;

const find = ({ town }: Sandbox, id: string) => town.events.find(({ _id }) => _id === id)!;

/**
 * A missing video and a paused one both give 0, so a value above 0 means that something is
 * playing, and a return to 0 that it has stopped.
 */
const position = (page: Page) =>
  page.evaluate(() => {
    const video = document.querySelector('video');
    return video && !video.paused ? video.currentTime : 0;
  });

/**
 * Gives the actions in the order in which they were sent, so that a view counted twice or never
 * taken back shows up in the list.
 */
const viewCounts = ({ traffic }: Sandbox, id: string) =>
  traffic.to(`/events/updatecounter/${id}`).map(({ body }) => (body as { action: string }).action);

const comment = (page: Page) => page.getByPlaceholder('Type something');

test('a recording plays from where it would be if it were live', async ({ device, sandbox }) => {
  // Two minutes long and begun half a minute ago, it has about ninety seconds left for the test.
  const event = addRecording(sandbox, 'long', 120, 30);
  const page = await device(sandbox.town.buyer, linkTo(event));
  // The file is held back for ten seconds. A player that fixed its position before the wait would
  // be about ten seconds behind, more than the seven allowed below.
  await page.route(`**${event.videoLink}`, async (route) => {
    await page.waitForTimeout(10 * SECOND);
    await route.continue();
  });
  await expect(comment(page)).toBeVisible();
  await expect.poll(() => position(page)).toBeGreaterThan(0);
  const elapsed = (Date.now() - Date.parse(event.eventTime ?? '')) / SECOND;
  expect(Math.abs(elapsed - (await position(page)))).toBeLessThan(7);

  await press(page, 'Full screen');
  await expect(comment(page)).toBeHidden();
  await press(page, 'Leave the full screen');
  await press(page, 'Full screen');
  // Going back leaves the full screen first and not the event, so the comment field returns.
  await goBack(page);
  await expect(comment(page)).toBeVisible();
  await press(page, 'Host: Tara Nilgiri');
  await press(page, 'VIEW PROFILE');
  await expect.poll(() => position(page)).toBe(0);
  // One add and one sub: neither the full screen nor the way back counted as another view.
  await expect.poll(() => viewCounts(sandbox, 'long')).toEqual(['add', 'sub']);

  // It ends below the profile, which stays. After the full screen, the page connects anew.
  await expect(async () => {
    // The message is sent again on each try, because one that is sent while the page has no
    // connection is lost. The short limit below leaves room for the next try.
    sandbox.events.tell(event, 'end-event');
    await expect(page.locator('video')).toHaveCount(0, { timeout: 1000 });
  }).toPass();
  await expect(page.getByText('@tara')).toBeVisible();
});

test('who sees a recording to its end ends it for everybody', async ({ device, sandbox }) => {
  // Twenty seconds long and begun sixty ago, it has been over for forty when the buyer arrives.
  const event = addRecording(sandbox, 'short', 20, 60);
  const page = await device(sandbox.town.buyer, linkTo(event));
  await closeAlert(page, 'Video Ended');
  await expect(comment(page)).toBeHidden();
  expect(sandbox.traffic.to('PUT /api/v1/events/edit/short')).toHaveLength(1);
});

test('viewers share comments, wows and gifts', async ({ device, sandbox }) => {
  const event = find(sandbox, 'zavu-1');
  const { buyer, seller } = sandbox.town;
  // Five coins are too few for the cracker at 10 and exactly enough for the cake at 5, which
  // leaves 0.
  buyer.coins.balance = 5;
  const [meera, asha] = [await device(buyer, linkTo(event)), await device(seller, linkTo(event))];
  // Both pages must show the old comments before anything is sent, so that both are there to
  // receive the new one.
  for (const page of [meera, asha]) {
    await expect(page.getByText('Hello from Lake Colony!').last()).toBeVisible();
  }

  await press(meera, 'Send');
  await closeAlert(meera, 'Please enter comment first!');
  // The refused comment stays in the field, as the next Send goes out without typing again. That
  // one is kept by the sandbox while its answer is lost, and must still appear once on both pages.
  sandbox.traffic.next('/events/addcomment', { status: 500, body: { message: 'Closed' } });
  await comment(meera).fill('Do you have kites?');
  await press(meera, 'Send');
  await closeAlert(meera, 'Closed');
  sandbox.traffic.next('/events/addcomment', faults.replyLost);
  await press(meera, 'Send');
  await expect(comment(meera)).toHaveValue('');
  for (const page of [meera, asha]) {
    await expect(page.getByText('Do you have kites?')).toHaveCount(1);
  }

  await press(meera, 'Wow');
  // The label has the full number and the text the short one, 1500 as 1.5k.
  for (const page of [meera, asha]) await expect(page.getByLabel('1500 wows')).toHaveText('1.5k');
  await expect(meera.getByRole('button', { name: 'Wow' })).toBeDisabled();
  await expect(asha.getByRole('button', { name: 'Wow' })).toBeEnabled();

  await press(meera, 'Send a cracker for 10 coins');
  await closeAlert(meera, 'You require a minimum balance of 10 coins to send this gift.');
  await press(meera, 'Send a cake for 5 coins');
  await press(meera, 'CONFIRM');
  const cake = asha.getByLabel('cake from Meera Talvadi');
  await expect(cake).toBeVisible();
  await expect(cake).toBeHidden();
  expect(buyer.coins.balance).toBe(0);

  // The app still believes in the old balance.
  await press(meera, 'Send a heart for 1 coin');
  await press(meera, 'CONFIRM');
  // This refusal comes after CONFIRM and in other words than the one for the cracker, which was
  // stopped before any confirmation.
  await closeAlert(meera, 'You have insufficient balance to send this gift.');

  // Neither the end of another event nor a message of another kind may close this one; the end of
  // its own does, on both pages.
  sandbox.events.tell(find(sandbox, 'zavu-4'), 'end-event');
  sandbox.events.tell(event, 'likeCounts');
  await expect(comment(meera)).toBeVisible();
  sandbox.events.tell(event, 'end-event');
  for (const page of [meera, asha]) await expect(comment(page)).toBeHidden();
});

test('nobody sends gifts to the own event, or reports it', async ({ device, sandbox }) => {
  const event = find(sandbox, 'zavu-1');
  const host = sandbox.town.accounts.find(({ _id }) => _id === event.uId)!;
  const page = await device(host, linkTo(event));
  // Waiting for a button that is there keeps the count of zero below from passing on a page that
  // has not loaded yet.
  await expect(page.getByRole('button', { name: 'Share this event' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^(Report this event|Send a .*)$/ })).toHaveCount(
    0,
  );
});

test('a viewer without a connection learns late that the event is over', async ({
  device,
  sandbox,
}) => {
  const event = find(sandbox, 'zavu-1');
  const page = await device(sandbox.town.buyer, linkTo(event));
  await expect(page.getByText('Hello from Lake Colony!').last()).toBeVisible();
  await page.context().setOffline(true);
  await expect(page.getByText('No Connection')).toBeVisible();
  // The event ends while the page is offline and cannot hear of it, so the page has to find out by
  // itself once the connection is back.
  sandbox.events.end(event);
  await page.context().setOffline(false);
  await closeAlert(page, 'Stream Ended');
  await expect(page.getByRole('tab', { name: 'UPCOMING' })).toBeVisible();
});
