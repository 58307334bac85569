/*
 * Follows live events from the host's side, with viewers on devices of their own. Most tests put
 * an event into the sandbox's town, open it with host(), go live and then look at three things:
 * what the page shows, which camera and microphone are open, and which changes have reached the
 * servers. Replies that are held and page clocks that are moved by hand put a start, an end or a
 * block in the very order a test is about. Events are shared objects, so a test can read or change
 * the servers' state directly.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { picture } from '../../sandbox/town/pictures';
import { newEvent, recording, type TownEvent } from '../../sandbox/town/watching/events';
import { ASHA, ring, test } from '../helpers/devices';
import { closeAlert, deliver, expect, leaveAndReturn, press } from '../helpers/fixtures';
import { choose, chooseFile, fill, turnWheel } from '../helpers/formFields';
import { openRoute } from '../helpers/openRoute';

const SECOND = 1000;
const HOUR = 3600 * SECOND;

/**
 * Returns the very object that stands in the town's list, so a test that reads or sets
 * event.isZavu deals with the servers' own state. Times are in milliseconds from now: -SECOND has
 * just begun, HOUR is still to come.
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

/**
 * Zero as long as there is no video element, so it can be polled before the picture is there.
 */
const framesSeen = (page: Page) =>
  page.evaluate(
    () => document.querySelector('video')?.getVideoPlaybackQuality().totalVideoFrames ?? 0,
  );

/**
 * A visible picture may still be frozen, so more frames have to be played after the first look.
 * With 40 at first, it waits for at least 46.
 */
async function expectMotion(page: Page, name: string) {
  await expect(page.getByLabel(`Live picture of ${name}`)).toBeVisible();
  const before = await framesSeen(page);
  await expect.poll(() => framesSeen(page)).toBeGreaterThan(before + 5);
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

const openDevices = (page: Page) => page.evaluate(() => window.openDevices());

/**
 * Starts, ends and heartbeats all go to this one address as partial changes; what tells them apart
 * is the fields they carry.
 */
const changesOf = ({ traffic }: Sandbox) =>
  traffic.to('POST /api/v1/events/create').map(({ body }) => body as Partial<TownEvent>);

/**
 * Keeps the order of sending and drops changes that don't mention isZavu. A start, a heartbeat and
 * an end therefore give [true, false].
 */
const switches = (sandbox: Sandbox) =>
  changesOf(sandbox).flatMap(({ isZavu }) => (isZavu === undefined ? [] : [isZavu]));

/** Makes an event by the full form, for a start right now. */
async function scheduleEvent(page: Page, title: string) {
  await openRoute(page, 'EventList');
  await press(page, 'Create an event');
  await chooseFile(page, 'Event photo', 'assets/images/tovi.png');
  await fill(page, { Title: title });
  await choose(page, 'Service Type', 'Lead Form');
  await turnWheel(page, 'Date');
  await turnWheel(page, 'Start Time');
  await press(page, 'CREATE EVENT');
  await closeAlert(page, 'Successfully created event.');
}

test('a host goes live, and a viewer takes part until the end', async ({ device, sandbox }) => {
  const { town, traffic } = sandbox;
  town.buyer.coins.balance = 5;
  const tara = await device(town.accounts.find(({ userId }) => userId === 'tara')!);
  await scheduleEvent(tara, 'Silk in the morning');
  const event = town.events.find(({ title }) => title === 'Silk in the morning')!;
  await tara.getByText(event.title!).click();
  await tara.getByRole('dialog').getByRole('button', { name: 'Go Riri' }).click();
  await press(tara, 'GO ZAVU');
  await expect(tara.getByText('YOU ARE ZAVU NOW')).toBeVisible();

  await press(tara, 'Share this event');
  const link = await tara.getByText('/event/?id=').textContent();
  await tara.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  // The shared link begins with the sandbox's first origin. That is cut off, as device() takes a
  // path.
  const meera = await device(town.buyer, link!.replace(sandbox.origins[0]!, ''));
  await expectMotion(meera, 'Tara Nilgiri');
  await expect.poll(() => meera.evaluate(() => window.heard())).toBeGreaterThan(0);
  // Watching must not open the viewer's own camera or microphone.
  expect(await openDevices(meera)).toEqual([]);
  await expect(tara.getByLabel('1 viewers')).toBeVisible();

  // A keyboard on a small phone, and a phone held sideways.
  const inView = { ratio: 1 };
  // A ratio of 1 asks for the whole control, so one that is cut off at the edge of the window
  // fails as well.
  for (const size of [
    { width: 360, height: 340 },
    { width: 740, height: 360 },
  ]) {
    for (const page of [meera, tara]) await page.setViewportSize(size);
    for (const page of [meera, tara]) {
      await expect(page.getByPlaceholder('Type something')).toBeInViewport(inView);
    }
    await expect(button(meera, 'CONTACT ME')).toBeInViewport(inView);
    await expect(button(tara, 'END STREAM')).toBeInViewport(inView);
  }

  await press(meera, 'Send a heart for 1 coin');
  await press(meera, 'CONFIRM');
  await expect(tara.getByLabel('heart from Meera Talvadi')).toBeVisible();
  await meera.getByPlaceholder('Type something').fill('Do you have it in blue?');
  await press(meera, 'Send');
  await expect(tara.getByText('Do you have it in blue?')).toBeVisible();
  await press(meera, 'CONTACT ME');
  const lead = { name: 'Meera', message: 'Six metres, please' };
  await fill(meera, {
    'Full Name': lead.name,
    'Mobile number': '5100000009',
    Message: lead.message,
  });
  await press(meera, 'SUBMIT');
  await closeAlert(meera, 'Your response was successfully submitted');
  const { _id: eventId, currentSlotId } = event;
  // The form takes the bare number and the dial code is put in front: 5100000009 arrives as
  // +915100000009. No poll is needed, since the alert has already told of the success.
  expect(town.eventLeads).toEqual([{ ...lead, phone: '+915100000009', eventId, currentSlotId }]);
  await expect(meera.getByText('Do you have it in blue?')).toBeVisible();

  const heartbeats = () => changesOf(sandbox).filter((change) => change.lastModifiedHearBeat);
  const rewards = () => traffic.to('/zavu-stream-gift-coins').map(({ body }) => body);
  // Ten seconds on the host's clock bring a heartbeat but no reward yet. The 50 that follow
  // complete a minute, and exactly one reward is asked for, with the slot that the event is in.
  await tara.clock.fastForward(10 * SECOND);
  await expect.poll(() => heartbeats().length).toBeGreaterThan(0);
  expect(rewards()).toEqual([]);
  await tara.clock.fastForward(50 * SECOND);
  await expect.poll(rewards).toEqual([{ slot_id: currentSlotId, eventId }]);

  await press(tara, 'Switch the camera');
  await expectMotion(meera, 'Tara Nilgiri');
  await press(tara, 'REFRESH');
  await press(tara, 'Continue');
  // Without waiting for the old picture to go, the check of motion could pass on the stream from
  // before the refresh.
  await expect(meera.getByLabel('Live picture of Tara Nilgiri')).toBeHidden();
  await expectMotion(meera, 'Tara Nilgiri');

  // The button and Close both ask first: NO leaves the stream running, and only YES ends it.
  await press(tara, 'END STREAM');
  await press(tara, 'NO');
  await press(tara, 'Close');
  await press(tara, 'YES');
  await expect(tara.getByRole('heading', { name: 'MY EVENTS' })).toBeVisible();
  await expect(tara.getByLabel('Hearts: 1')).toBeVisible();
  await expect(meera.getByPlaceholder('Type something')).toBeHidden();
  expect(await openDevices(tara)).toEqual([]);
  // Requests count from here on. A heartbeat that outlived the stream would show up within the
  // minute that is skipped next.
  const sent = traffic.requests.length;
  await tara.clock.fastForward(60 * SECOND);
  expect(traffic.requests.slice(sent).map(({ path }) => path)).not.toContain(
    '/api/v1/events/create',
  );
  // The first false comes from the form that made the event; the true is its start and the last
  // false its end. Heartbeats leave no trace here.
  expect(switches(sandbox)).toEqual([false, true, false]);
});

test('an event that can not go live says why, and can be tried again', async ({
  device,
  sandbox,
}) => {
  // The app knows the servers' time to the second.
  const event = addEvent(sandbox, -SECOND);
  const asha = await device(sandbox.town.seller);
  // The event's own link is replaced by one that a browser can't send to. The app notices this
  // before it reports a start, so there are no switches at all.
  await host(asha, { ...event, rtmpLink: 'rtmp://stream.tovi.example/live/key' });
  await press(asha, 'GO ZAVU');
  await closeAlert(asha, 'A browser can not send live video here.');
  expect(switches(sandbox)).toEqual([]);
  await press(asha, 'Close');
  // Leaving an event whose time has come marks it as over, even though it never went live.
  await expect.poll(() => switches(sandbox)).toEqual([false]);

  await host(asha, event);
  // The refusal is for the next request alone, so the same button works when it is pressed again.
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
  // Changed without any message to the page, so the host's device finds out only by the heartbeat
  // that is due ten seconds into the broadcast.
  event.isZavu = false;
  await asha.clock.fastForward(10 * SECOND);
  await expect(asha.getByRole('heading', { name: 'MY EVENTS' })).toBeVisible();
});

test('a host gets to read that his event is blocked', async ({ device, sandbox }) => {
  const event = addEvent(sandbox, 0);
  const asha = await device(sandbox.town.seller);
  await host(asha, event);
  await press(asha, 'GO ZAVU');
  await expect(asha.getByText('YOU ARE ZAVU NOW')).toBeVisible();

  // A heartbeat answered like this sends the host back to his list, as in the test above. Here the
  // answer is held until the notice of the block is on the screen, where it must not cut the
  // reading short.
  const body = { success: true, data: { isZavu: false } };
  const heartbeat = sandbox.traffic.hold('/events/create', { body });
  // Jumps to the time of the heartbeat and stops the page's clock there, so the notice can't run
  // out while the late answer comes in.
  await asha.clock.pauseAt(Date.now() + 10 * SECOND);
  // The start and the heartbeat make two.
  await expect.poll(() => sandbox.traffic.to('/events/create').length).toBe(2);
  sandbox.events.end(event, undefined, 'event-blocked');
  const blocked = asha.getByText('YOUR EVENT IS NOW BLOCKED');
  await expect(blocked).toBeVisible();
  // Listened for before the release, or the request could finish unnoticed.
  const reply = asha.waitForEvent('requestfinished');
  heartbeat.release();
  await reply;
  // One second lets the page act on the answer, and the notice has to outlast that. It gives way
  // to the list once the clock runs again.
  await asha.clock.runFor(SECOND);
  await expect(blocked).toBeVisible();
  await asha.clock.resume();
  await expect(asha.getByRole('heading', { name: 'MY EVENTS' })).toBeVisible();
});

test('an event that is blocked while it starts is left as well', async ({ device, sandbox }) => {
  const event = addEvent(sandbox, 0);
  const asha = await device(sandbox.town.seller);
  await host(asha, event);
  const start = sandbox.traffic.hold('/events/create');
  await press(asha, 'GO ZAVU');
  await expect.poll(() => switches(sandbox)).toEqual([true]);
  sandbox.events.end(event, undefined, 'event-blocked');
  await expect(asha.getByText('YOUR EVENT IS NOW BLOCKED')).toBeVisible();
  await expect(asha.getByRole('heading', { name: 'MY EVENTS' })).toBeVisible();
  start.release();
  // Though the host has been led away already, the start he made still has to be followed by an
  // end, or the event would stay live with nobody sending.
  await expect.poll(() => switches(sandbox)).toEqual([true, false]);
});

test('a broadcast ends only for the page that runs it', async ({ device, sandbox }) => {
  const event = addEvent(sandbox, HOUR, {
    ...{ hostName: 'Asha', purpose: 'Informative', buttonName: 'Buy Now' },
    imageLink: picture('candy'),
  });
  // Both devices belong to the same account. One broadcasts, while the other only has the event
  // open in its form.
  const [asha, tablet] = [await device(sandbox.town.seller), await device(sandbox.town.seller)];
  await openRoute(tablet, 'ScheduleZavuEvent', {
    headerType: 'ScheduleEvent',
    eventId: event._id,
  });
  await expect(tablet.getByLabel('Event Title')).toHaveValue('Fudge for the season');

  await host(asha, event);
  // Just the reply is held: the servers have carried out the start, as isZavu shows, while the
  // page still waits. Closing it in that moment has to end the event all the same.
  const start = sandbox.traffic.hold('/events/create');
  await press(asha, 'GO ZAVU');
  await expect.poll(() => event.isZavu).toBe(true);
  await press(asha, 'Close');
  await deliver(asha, start);
  await expect.poll(() => event.isZavu).toBe(false);

  const endStream = asha.getByRole('button', { name: 'END STREAM' });
  await host(asha, event);
  await press(asha, 'GO ZAVU');
  await expect(endStream).toBeVisible();
  await tablet.getByLabel('Event Title').fill('Fudge for everybody');
  await press(tablet, 'UPDATE');
  await expect(tablet.getByText('EVENT UPDATED SUCCESSFULLY')).toBeVisible();
  // Saving the form on the tablet changes the title but must leave the broadcast of the other
  // device running.
  expect(event).toMatchObject({ title: 'Fudge for everybody', isZavu: true });

  // On a slow line, it begins anew before its end has arrived.
  const end = sandbox.traffic.hold('/events/create', {});
  await endStream.click();
  await press(asha, 'YES');
  // With the end still unanswered, the host isn't kept waiting: three seconds on his clock are
  // enough to reach the list.
  await asha.clock.fastForward(3 * SECOND);
  await expect(asha.getByRole('heading', { name: 'MY EVENTS' })).toBeVisible();
  await host(asha, event);
  await press(asha, 'GO ZAVU');
  end.release();
  await expect(endStream).toBeVisible();
  // Once the older end gets through, it must not switch off the broadcast that was begun after it.
  expect(event.isZavu).toBe(true);
});

test('a host lights the scene with the camera that can, also after a while away', async ({
  device,
  sandbox,
}) => {
  const event = addEvent(sandbox, 0);
  const asha = await device(sandbox.town.seller);
  // Chromium's own has neither.
  const camera = await asha.evaluateHandle(() => {
    // Lives in the page, and the test keeps a handle on it: hasLight can be changed later, and
    // switched collects what the app asks of the camera. The methods are replaced on the
    // prototype, so tracks that are opened after a switch or a refresh use them too.
    const fake = { hasLight: false, switched: [] as unknown[] };
    const { prototype } = MediaStreamTrack;
    prototype.getCapabilities = () => (fake.hasLight ? ({ torch: true } as object) : {});
    prototype.applyConstraints = async (constraints) => {
      fake.switched.push(...(constraints?.advanced ?? []));
    };
    return fake;
  });
  const switched = () => camera.evaluate((fake) => fake.switched);
  await host(asha, event);
  const light = asha.getByRole('button', { name: /the light/ });
  // Shows that the page is drawn, so the missing light button below means that none is offered
  // before going live.
  await expect(asha.getByRole('button', { name: 'GO ZAVU' })).toBeVisible();
  await expect(light).toHaveCount(0);
  await press(asha, 'GO ZAVU');

  await press(asha, 'Turn on the light');
  await expect(asha.getByText('This camera has no light.')).toBeVisible();
  await expect(light).toHaveAccessibleName('Turn on the light');
  // A camera that names no torch must not even be asked for one.
  expect(await switched()).toEqual([]);

  await press(asha, 'Switch the camera');
  await camera.evaluate((fake) => Object.assign(fake, { hasLight: true }));
  await press(asha, 'Turn on the light');
  await expect(light).toHaveAccessibleName('Turn off the light');
  await leaveAndReturn(asha);
  // The first entry comes from the press, the second from coming back: the light is asked for
  // again without the host's doing.
  await expect.poll(switched).toEqual([{ torch: true }, { torch: true }]);

  // Another camera begins dark, so the button has to offer turning on again, although the light
  // was on a moment ago.
  await press(asha, 'Switch the camera');
  await expect(light).toHaveAccessibleName('Turn on the light');

  // The camera begins anew, without the light.
  await press(asha, 'Turn on the light');
  // The class marks the present element. The refresh brings a new one without it, and waiting for
  // that keeps the next check from looking at the old camera.
  await asha.locator('video').evaluate((video) => video.classList.add('before'));
  await press(asha, 'REFRESH');
  await press(asha, 'Continue');
  await expect(asha.locator('video:not(.before)')).toBeVisible();
  await expect(light).toHaveAccessibleName('Turn on the light');
  await expect.poll(() => openDevices(asha)).toEqual(['video', 'audio']);
});

test('viewers do not hear a call that the host gets', async ({ device, sandbox }) => {
  const event = addEvent(sandbox, 0);
  const asha = await device(sandbox.town.seller);
  await host(asha, event);
  await press(asha, 'GO ZAVU');
  await expect(asha.getByText('YOU ARE ZAVU NOW')).toBeVisible();
  // Ringing alone has to close the microphone, before anybody answers. The picture goes on for the
  // viewers, and declining opens the microphone again.
  await ring(await device(sandbox.town.buyer, ASHA), asha);
  await expect.poll(() => openDevices(asha)).toEqual(['video']);
  await press(asha, 'Decline');
  await expect.poll(() => openDevices(asha)).toEqual(['video', 'audio']);
});

// What sent lists are the switches that reach the servers by the time the host has left. An event
// of tomorrow sends none and stays as planned, one that is due is marked as over, and a recording
// goes live by itself, which puts a true in front.
for (const { name, beginsIn, details, sent } of [
  { name: 'tomorrow', beginsIn: 24 * HOUR, sent: [] },
  { name: 'now', beginsIn: -SECOND, sent: [false] },
  {
    name: 'now, as a recording',
    beginsIn: 0,
    details: recording('sweets', 120),
    sent: [true, false],
  },
]) {
  test(`a host who leaves an event of ${name}`, async ({ device, sandbox }) => {
    const event = addEvent(sandbox, beginsIn, details);
    const asha = await device(sandbox.town.seller);
    await host(asha, event);
    await expect(asha.locator('video')).toBeVisible();
    // Only the recording has details, so they also tell that the event is running without a press
    // and that leaving it asks first.
    if (details) await expect(asha.getByText('YOU ARE ZAVU NOW')).toBeVisible();
    await press(asha, 'Close');
    if (details) await press(asha, 'YES');
    await expect(asha.locator('video')).toHaveCount(0);
    await expect.poll(() => switches(sandbox)).toEqual(sent);
    await expect.poll(() => openDevices(asha)).toEqual([]);
  });
}
