import type { Page } from '@playwright/test';
import { build } from 'esbuild';

import { expectMoving, picture, watchDevices } from '../helpers/devices';
import { expect, test as base } from '../helpers/fixtures';
import { Twilio } from '../helpers/twilio';

const ADDRESS = 'https://room.example/';

/** The operator's rooms on their own: the tests' app has those of the stand-in servers. */
async function makePage() {
  // The bundle stays in memory and goes inline into the page, so nothing is written to disk. Web
  // variants of a file win over the plain ones through the order of the extensions, and the
  // sandbox variable is replaced by undefined at build time, as the page has no process.env to
  // read.
  const { outputFiles } = await build({
    entryPoints: ['e2e/helpers/roomPage.tsx'],
    bundle: true,
    write: false,
    jsx: 'automatic',
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js'],
    define: { 'process.env.EXPO_PUBLIC_TOVI_SANDBOX': 'undefined' },
  });
  return `<main></main><script>${outputFiles[0]!.text}</script>`;
}

const test = base.extend<{ twilio: Twilio; pages: Page[] }>({
  twilio: async ({}, provide) => provide(new Twilio()),
  pages: async ({ browser, twilio }, provide) => {
    const body = await makePage();
    // Scripts and routes have to be in place before goto, or the page would load without them. A
    // context for each page keeps the two as separate as two devices.
    const open = async () => {
      const context = await browser.newContext();
      await context.addInitScript(watchDevices);
      await twilio.serve(context);
      await context.route(ADDRESS, (route) => route.fulfill({ contentType: 'text/html', body }));
      const page = await context.newPage();
      await page.goto(ADDRESS);
      return page;
    };
    const pages = await Promise.all([open(), open()]);
    await provide(pages);
    await Promise.all(pages.map((page) => page.context().close()));
  },
});

const enter = (page: Page) =>
  page.evaluate(() =>
    window.room?.connect({ roomName: 'room', accessToken: 'key', enableVideo: false }),
  );

const expectState = (page: Page, state: string) =>
  expect(page.getByText(state, { exact: true })).toBeVisible();

/** Whether anything of the other side is heard for a while. Silence has a trace of noise. */
const hears = (page: Page) =>
  page.evaluate(async () => {
    // Only what is added between the two readings counts, so sound from earlier does no harm. A
    // rise of 0.0005 passes for silence, one of 0.01 for sound.
    const before = await window.heard();
    await new Promise((resolve) => setTimeout(resolve, 1500));
    return (await window.heard()) - before > 0.001;
  });

test("two browsers see and hear each other in a room of the operator's", async ({ pages }) => {
  const [first, second] = pages as [Page, Page];
  await enter(first);
  await expectState(first, 'alone');
  await enter(second);
  // Sound can lag behind the state, hence the poll; each try listens for another second and a
  // half.
  for (const page of pages) {
    await expectState(page, 'connected');
    await expect.poll(() => hears(page)).toBe(true);
  }

  expect(await second.evaluate(() => window.room?.setLocalVideoEnabled(true))).toBe(true);
  await expectMoving(first, 'Other');
  await second.evaluate(() => window.room?.flipCamera());
  await expectMoving(first, 'Other');
  await second.evaluate(() => window.room?.setLocalVideoEnabled(false));
  await expect(picture(first, 'Other')).toHaveCount(0);

  await first.evaluate(() => window.room?.setLocalAudioEnabled(false));
  await expect.poll(() => hears(second)).toBe(false);
  await first.evaluate(() => window.room?.setLocalAudioEnabled(true));
  await expect.poll(() => hears(second)).toBe(true);

  await second.evaluate(() => window.room?.disconnect());
  await expectState(first, 'left');
  expect(await second.evaluate(() => window.openDevices())).toEqual([]);
});

test('whoever mutes or leaves while a room still connects is not heard there', async ({
  pages,
  twilio,
}) => {
  const [muted, gone] = pages as [Page, Page];
  // A promise runs its function at once, so after the next line open() is the real resolver, and
  // the rooms keep connecting until it is called.
  let open = () => {};
  twilio.open = new Promise((resolve) => (open = resolve));
  for (const page of pages) {
    await enter(page);
    // An open microphone shows that connecting is under way, so that there is something to mute or
    // to leave.
    await expect.poll(() => page.evaluate(() => window.openDevices())).toEqual(['audio']);
  }
  expect(await muted.evaluate(() => window.room?.setLocalAudioEnabled(false))).toBe(false);
  await gone.evaluate(() => window.room?.disconnect());
  open();
  // Sorted, because it doesn't matter which of the two devices comes first.
  const states = () => twilio.devices.map(({ state }) => state).sort();
  await expect.poll(states).toEqual(['connected', 'disconnected']);

  await enter(gone);
  await expectState(gone, 'connected');
  await expect.poll(() => hears(muted)).toBe(true);
  // The poll above has proved that sound flows the other way, so silence here comes from the
  // muting and not from a connection that isn't ready yet.
  expect(await hears(gone)).toBe(false);
});
