/*
 * Plays live events between a host and a viewer, each with a browser page of their own, around an
 * event that the sandbox town holds. A test adds the event, opens it by its route for either
 * person and then looks at three things: what the pages show, which devices they hold open and
 * which changes were posted to the server. Heartbeats and rewards depend on time, so the tests
 * move the host's clock forward instead of waiting.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../sandbox/server';
import { newEvent, recording, type TownEvent } from '../sandbox/town/events';
import { ASHA, ring, test } from './devices';
import { closeAlert, expect, press } from './fixtures';
import { openRoute } from './openRoute';

const SECOND = 1000;
/**
 * Both are in milliseconds, as the clock takes them: 24 * HOUR is 86,400,000.
 */
const HOUR = 3600 * SECOND;

/**
 * Returns the very object that now stands first in the town's list, so a test that sets a member
 * of it later changes what the town holds.
 */
function addEvent({ town }: Sandbox, beginsIn: number, details: Partial<TownEvent> = {}) {
  const event = newEvent('fudge', 'asha', beginsIn, { title: 'Fudge for the season', ...details });
  town.events.unshift(event);
  return event;
}

/** As the servers give it to this device. */
const address = (page: Page, path = '') => new URL(path, page.url()).href;

/** Opens an event for its host, as the lists of own events do. */
const host = (page: Page, { _id: id, title, eventType, rtmpLink, videoLink }: TownEvent) =>
  openRoute(page, 'EventZavu', {
    ...{ id, title, eventType },
    link: address(page, rtmpLink),
    videoLink: address(page, videoLink),
  });

/** The event's own page leads a viewer there. */
const watch = (page: Page, { _id: zavuId, title, eventType, rtmpLink }: TownEvent) =>
  openRoute(page, 'ViewZavu', {
    ...{ zavuId, title, eventType },
    rtmpLink: address(page, rtmpLink),
    eventOwnerName: 'Asha',
  });

/**
 * Gives 0 while the page has no video, so a poll can start before the picture is there.
 */
const framesSeen = (page: Page) =>
  page.evaluate(
    () => document.querySelector('video')?.getVideoPlaybackQuality().totalVideoFrames ?? 0,
  );

/**
 * A visible picture may be a frozen one, so the number of frames has to grow: from 40 it must pass
 * 45. The start is read afresh on each call, which lets a test ask again after the picture was
 * interrupted.
 */
async function expectMotion(page: Page) {
  await expect(page.getByLabel('Live picture of Asha')).toBeVisible();
  const before = await framesSeen(page);
  await expect.poll(() => framesSeen(page)).toBeGreaterThan(before + 5);
}

const openDevices = (page: Page) => page.evaluate(() => window.openDevices());

/**
 * Changes to an existing event are posted to the `create` path too. Heartbeats and switches are
 * told apart by the members in the body.
 */
const changesOf = ({ traffic }: Sandbox) =>
  traffic.to('POST /api/v1/events/create').map(({ body }) => body as Partial<TownEvent>);

/**
 * Compares with `undefined` because `false` is a switch as well. Bodies with `isZavu` true,
 * without it and with it false give [true, false], in the order sent.
 */
const switches = (sandbox: Sandbox) =>
  changesOf(sandbox).flatMap(({ isZavu }) => (isZavu === undefined ? [] : [isZavu]));

test('viewers see and hear the host until he ends the event', async ({ device, sandbox }) => {
  const event = addEvent(sandbox, 0);
  const [asha, meera] = [await device(sandbox.town.seller), await device(sandbox.town.buyer)];
  await host(asha, event);
  await press(asha, 'GO ZAVU');
  await expect(asha.getByText('YOU ARE ZAVU NOW')).toBeVisible();

  await watch(meera, event);
  await expectMotion(meera);
  await expect.poll(() => meera.evaluate(() => window.heard())).toBeGreaterThan(0);
  // Watching must not open the viewer's own camera or microphone.
  expect(await openDevices(meera)).toEqual([]);
  await meera.getByPlaceholder('Type something').fill('How long does it keep?');
  await press(meera, 'Send');
  await expect(asha.getByText('How long does it keep?')).toBeVisible();

  const heartbeats = () => changesOf(sandbox).filter((change) => change.lastModifiedHearBeat);
  const rewards = () => sandbox.traffic.to('/zavu-stream-gift-coins').map(({ body }) => body);
  // Ten seconds bring a heartbeat but no reward yet. The 50 that follow complete the minute, after
  // which exactly one reward is asked for.
  await asha.clock.fastForward(10 * SECOND);
  await expect.poll(() => heartbeats().length).toBeGreaterThan(0);
  expect(rewards()).toEqual([]);
  await asha.clock.fastForward(50 * SECOND);
  await expect.poll(rewards).toEqual([{ slot_id: event.currentSlotId, eventId: event._id }]);

  await press(asha, 'Switch the camera');
  await expectMotion(meera);
  await press(asha, 'REFRESH');
  await press(asha, 'Continue');
  // The picture has to go and then come back without any step by the viewer.
  await expect(meera.getByLabel('Live picture of Asha')).toBeHidden();
  await expectMotion(meera);

  await press(asha, 'END STREAM');
  // NO keeps the event going, and Close then leads to a question that YES answers.
  await press(asha, 'NO');
  await press(asha, 'Close');
  await press(asha, 'YES');
  await expect(asha.getByRole('heading', { name: 'MY EVENTS' })).toBeVisible();
  await expect(meera.getByPlaceholder('Type something')).toBeHidden();
  expect(await openDevices(asha)).toEqual([]);
  // Leaves out what was sent so far. A heartbeat that was still running would post within the
  // minute that follows.
  const sent = sandbox.traffic.requests.length;
  await asha.clock.fastForward(60 * SECOND);
  expect(sandbox.traffic.requests.slice(sent).map(({ path }) => path)).not.toContain(
    '/api/v1/events/create',
  );
  // One switch on and one off in all: neither the change of camera nor the refresh has ended or
  // restarted the event for the server.
  expect(switches(sandbox)).toEqual([true, false]);
});

test('an event that can not go live says why, and can be tried again', async ({
  device,
  sandbox,
}) => {
  const event = addEvent(sandbox, 0);
  const asha = await device(sandbox.town.seller);
  // Only the page's copy gets this link, which `address` leaves as it is because it is a full URL.
  // The event in the town keeps its own for the second try.
  await host(asha, { ...event, rtmpLink: 'rtmp://stream.tovi.example/live/key' });
  await press(asha, 'GO ZAVU');
  await closeAlert(asha, 'A browser can not send live video here.');
  // The refusal comes before anything is posted as live, yet closing the page still posts that the
  // event is off.
  expect(switches(sandbox)).toEqual([]);
  await press(asha, 'Close');
  await expect.poll(() => switches(sandbox)).toEqual([false]);

  await host(asha, event);
  sandbox.traffic.next('/events/create', { status: 422, body: { message: 'Too many events' } });
  await press(asha, 'GO ZAVU');
  await closeAlert(asha, 'Too many events');
  await press(asha, 'GO ZAVU');
  await expect(asha.getByText('YOU ARE ZAVU NOW')).toBeVisible();

  sandbox.events.end(event, undefined, 'event-blocked');
  await closeAlert(asha, 'YOUR EVENT IS NOW BLOCKED');
  await expect(asha.getByRole('heading', { name: 'MY EVENTS' })).toBeVisible();
});

test('a host learns late that his event is over', async ({ device, sandbox }) => {
  const event = addEvent(sandbox, 0);
  const asha = await device(sandbox.town.seller);
  await host(asha, event);
  await press(asha, 'GO ZAVU');
  await expect(asha.getByText('YOU ARE ZAVU NOW')).toBeVisible();
  // Changed in the town without telling the page, which has to find out by itself within the 10
  // seconds that bring a heartbeat.
  event.isZavu = false;
  await asha.clock.fastForward(10 * SECOND);
  await expect(asha.getByRole('heading', { name: 'MY EVENTS' })).toBeVisible();
});

test('viewers do not hear a call that the host gets', async ({ device, sandbox }) => {
  const event = addEvent(sandbox, 0);
  const asha = await device(sandbox.town.seller);
  await host(asha, event);
  await press(asha, 'GO ZAVU');
  await expect(asha.getByText('YOU ARE ZAVU NOW')).toBeVisible();
  await ring(await device(sandbox.town.buyer, ASHA), asha);
  // While the call rings, the camera stays open and the microphone is closed. After the refusal
  // the microphone is back, behind the camera in the list.
  await expect.poll(() => openDevices(asha)).toEqual(['video']);
  await press(asha, 'Decline');
  await expect.poll(() => openDevices(asha)).toEqual(['video', 'audio']);
});

// `sent` lists the switches expected in order. Leaving an event of tomorrow posts none, and
// leaving one that is due posts `false` though it has not gone live. A recording goes live without
// a press, so it posts both and asks before it is left.
for (const { name, beginsIn, details, sent } of [
  { name: 'tomorrow', beginsIn: 24 * HOUR, sent: [] },
  { name: 'now', beginsIn: -SECOND, sent: [false] },
  { name: 'now, as a recording', beginsIn: 0, details: recording(120), sent: [true, false] },
]) {
  test(`a host who leaves an event of ${name}`, async ({ device, sandbox }) => {
    const event = addEvent(sandbox, beginsIn, details);
    const asha = await device(sandbox.town.seller);
    await host(asha, event);
    await expect(asha.locator('video')).toBeVisible();
    if (details) await expect(asha.getByText('YOU ARE ZAVU NOW')).toBeVisible();
    await press(asha, 'Close');
    if (details) await press(asha, 'YES');
    await expect(asha.locator('video')).toHaveCount(0);
    await expect.poll(() => switches(sandbox)).toEqual(sent);
    await expect.poll(() => openDevices(asha)).toEqual([]);
  });
}
