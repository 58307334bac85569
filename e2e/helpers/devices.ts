/*
 * Gives a test several signed-in devices in one browser and the means to follow a call between
 * them. A script placed in the page before the app records the tracks and connections that the app
 * opens; the helpers further down ask it through window whether sound arrives and whether anything
 * is still on. Calls run from startCall through answer to expectTalk, and expectQuiet checks what
 * remains afterwards.
 */
import type { Page } from '@playwright/test';

import type { Account } from '../../sandbox/town';
import { expect, test as base } from './fixtures';
import { signInBefore } from './storedAccount';

declare global {
  interface Window {
    /** The microphones and cameras that are on. */
    openDevices: () => string[];
    /** How much has been heard of the other side. */
    heard: () => Promise<number>;
  }
}

/** Runs in the browser, before the app does. */
export function watchDevices() {
  // This function is sent to the browser as text, so it can use nothing from outside its own body.
  // Tracks are kept after they end and filtered when asked for.
  const tracks: MediaStreamTrack[] = [];
  const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
  navigator.mediaDevices.getUserMedia = async (constraints) => {
    const stream = await open(constraints);
    tracks.push(...stream.getTracks());
    return stream;
  };
  // A stopped track is no longer live and a muted one is not enabled, so neither counts as on.
  window.openDevices = () =>
    tracks.filter((track) => track.readyState === 'live' && track.enabled).map(({ kind }) => kind);

  const connections: RTCPeerConnection[] = [];
  // The proxy notes each new connection and leaves the rest of the class as it was, static members
  // included.
  window.RTCPeerConnection = new Proxy(RTCPeerConnection, {
    construct(Connection, settings: [RTCConfiguration]) {
      const connection = new Connection(...settings);
      connections.push(connection);
      return connection;
    },
  });
  // Adds up the received audio energy of all connections so far. Reports without that figure, such
  // as those for video, count as 0.
  window.heard = async () => {
    const reports = await Promise.all(connections.map((connection) => connection.getStats()));
    return reports
      .flatMap((report) => [
        ...(report.values() as Iterable<{ totalAudioEnergy?: number; type: string }>),
      ])
      .filter(({ type }) => type === 'inbound-rtp')
      .reduce((sum, { totalAudioEnergy = 0 }) => sum + totalAudioEnergy, 0);
  };
}

interface Devices {
  /** Opens the app on a device of its own. */
  device: (account: Account, path?: string) => Promise<Page>;
  shop: Page;
  /** Looks at the page of the shop. */
  buyer: Page;
}

export const ASHA = '/stores?id=account-asha';

export const test = base.extend<Devices>({
  // A context for each call keeps the devices' storage apart. Script, clock and account must be in
  // place before the page loads. The contexts are closed when the test is over.
  device: async ({ browser, sandbox }, provide) => {
    const opened: Page[] = [];
    await provide(async (account, path = '/') => {
      const page = await (await browser.newContext()).newPage();
      opened.push(page);
      await page.context().addInitScript(watchDevices);
      await page.clock.install();
      await signInBefore(page, sandbox, account);
      await page.goto(sandbox.origins[0] + path);
      return page;
    });
    await Promise.all(opened.map((page) => page.context().close()));
  },
  shop: async ({ device, sandbox }, provide) => provide(await device(sandbox.town.seller)),
  buyer: async ({ device, sandbox }, provide) => provide(await device(sandbox.town.buyer, ASHA)),
});

export const answer = (page: Page) => page.getByRole('button', { name: 'Answer' });

/** From the page of the shop. */
export async function startCall(buyer: Page) {
  await buyer.getByRole('button', { name: '+91 5100000001' }).first().click();
  await buyer.getByText('IN APP CALL').click();
}

/** The same, until the shop's phone rings and the buyer sees that. */
export async function ring(buyer: Page, shop: Page) {
  await startCall(buyer);
  await expect(answer(shop)).toBeVisible();
  await expect(end(buyer)).toBeVisible();
}

export const end = (page: Page) => page.getByRole('button', { name: 'End call' });

export async function expectTalk(...pages: Page[]) {
  for (const page of pages) {
    await expect(page.getByText('Connected on audio')).toBeVisible();
    // Being connected is not enough: energy above 0 means that sound has really come in.
    await expect.poll(() => page.evaluate(() => window.heard())).toBeGreaterThan(0);
  }
}

export const picture = (page: Page, of: string) => page.locator(`video[aria-label="${of}"]`);

const frames = (page: Page, of: string) =>
  picture(page, of).evaluate(
    (video: HTMLVideoElement) => video.getVideoPlaybackQuality().totalVideoFrames,
  );

export async function expectMoving(page: Page, of: string) {
  const before = await frames(page, of);
  // More than five new frames, so a still picture does not pass.
  await expect.poll(() => frames(page, of)).toBeGreaterThan(before + 5);
}

/** The shop takes a call of the buyer. */
export async function talk(buyer: Page, shop: Page) {
  await startCall(buyer);
  await answer(shop).click();
  await expectTalk(buyer, shop);
}

/** Nothing of a call is left on the devices. */
export async function expectQuiet(...pages: Page[]) {
  for (const page of pages) {
    await expect(end(page)).toHaveCount(0);
    await expect(answer(page)).toHaveCount(0);
    // Polled, because the devices may go off a little after the buttons.
    await expect.poll(() => page.evaluate(() => window.openDevices())).toEqual([]);
  }
}
