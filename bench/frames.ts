/*
 * Finds the slowest frame of the app's heaviest pages. For each run of a scene, `measure` starts a
 * sandbox, lets the scene fill its town, opens the page and records a browser trace while the
 * scene acts. `slowestFrame` then works out the processor time from that trace. `measureFrames`
 * keeps the best run of each scene and returns it with a name and a limit, in the form that
 * `bench/run.mjs` prints.
 */
import type { Browser, CDPSession, Page } from '@playwright/test';

import { openRoute } from '../e2e/helpers/openRoute';
import { signInBefore } from '../e2e/helpers/storedAccount';
import { startSandbox, type Sandbox } from '../sandbox/server';

/** The measured processor stands for one that is so many times slower. */
const SLOWED = 4;
/**
 * Compared with times already multiplied by `SLOWED`: 10 ms measured count as 40 ms, a ratio of
 * 0.8.
 */
const LIMIT_MS = 50;
/** The computer's own speed counts here, and the same frame takes now less and now more. */
const TOLERANCE = 1.3;
const RUNS = 3;
const PHONE = { viewport: { width: 360, height: 740 }, hasTouch: true, isMobile: true };
const CATEGORIES = ['devtools.timeline', 'disabled-by-default-devtools.timeline'];

/**
 * `ts` and `dur` are clock time, also in microseconds. They serve to order the events, while
 * `tdur` is what gets counted.
 */
interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  /** The processor's time in microseconds. */
  tdur?: number;
  args: { name?: string };
}

type Finger = (distance: number) => Promise<void>;

/**
 * `prepare` runs before the page loads and `open` before the trace starts, so only `act` is
 * measured.
 */
interface Scene {
  what: string;
  prepare?: (town: Sandbox['town']) => void;
  open: (page: Page) => Promise<void>;
  act: (page: Page, swipe: Finger) => Promise<void>;
}

const scenes: Scene[] = [
  {
    what: '300 orders scrolled to their end',
    // Grows the town's own array in place. The copy in `some` keeps the pattern fixed: with two
    // orders, the third repeats the first as `order-2`.
    prepare({ ondcOrders }) {
      const some = [...ondcOrders];
      while (ondcOrders.length < 300) {
        const order = some[ondcOrders.length % some.length]!;
        ondcOrders.push({ ...order, _id: `order-${ondcOrders.length}` });
      }
    },
    async open(page) {
      await page.getByRole('tab', { name: 'Orders' }).click();
      await page
        .getByText(/^Order Id: /)
        .first()
        .waitFor();
    },
    async act(_page, swipe) {
      // Asks for 65,000 pixels in all, about 216 for each order.
      for (let times = 0; times < 130; times++) await swipe(500);
    },
  },
  {
    what: "a shop's page with 100 reviews scrolled to its end",
    prepare({ reviews, seller }) {
      // Copies of this seller's reviews keep their `reviewOn`, and so show up on the same page.
      const some = reviews.filter(({ reviewOn }) => reviewOn === seller._id);
      for (let more = 0; more < 100; more++) {
        reviews.push({ ...some[more % some.length]!, _id: `review-${more}` });
      }
    },
    async open(page) {
      await openRoute(page, 'SellerDetails', { vendorId: 'account-asha' });
      await page.getByText('REVIEWS').first().waitFor();
    },
    async act(_page, swipe) {
      for (let times = 0; times < 40; times++) await swipe(500);
    },
  },
  {
    what: 'a product with 20 variants filled in',
    prepare({ catalogue: [product] }) {
      const [variant] = product!.variants!;
      product!.variants = Array.from({ length: 20 }, (_, index) => ({
        ...variant!,
        _id: `variant-${index}`,
      }));
    },
    async open(page) {
      await page.getByRole('tab', { name: 'Inventory' }).click();
      await page.getByText('view variants').first().click();
      // `nth` counts from zero, so 21 of these texts must be there before anything is typed.
      await page.getByText('Settlement Amount').nth(20).waitFor();
    },
    async act(page, swipe) {
      // Keys that are 50 ms apart give the page a chance to draw between them, unlike a value
      // filled in at once.
      const type = async (name: string, place: number) => {
        await page.locator(`[aria-label="${name}"]`).nth(place).focus();
        await page.keyboard.type('1234567890', { delay: 50 });
      };
      await type('Product Name*', 0);
      await type('EAN Number*', 10);
      for (let times = 0; times < 8; times++) await swipe(500);
      await type('EAN Number*', 19);
    },
  },
  {
    what: 'ten videos of the feed',
    async open(page) {
      await openRoute(page, 'Home');
      await page.getByRole('button', { name: 'Play the video' }).first().click();
    },
    async act(page, swipe) {
      for (let video = 0; video < 10; video++) {
        await swipe(500);
        // Keeps what the page does after a swipe in the trace, before the next swipe begins.
        await page.waitForTimeout(600);
      }
    },
  },
];

/**
 * The milliseconds of the slowest frame: its drawing, and the longest task that it had to wait for.
 * Only what the processor spent on them counts, not the time that it gave to other programs, nor what
 * the browser took to clear its memory: it does so every few seconds, whatever the page is.
 */
function slowestFrame(events: TraceEvent[]): number {
  // A thread's number may occur in more than one process, so the two are joined.
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const endOf = ({ ts, dur = 0 }: TraceEvent) => ts + dur;
  const threads = new Set(
    events.filter(({ args }) => args.name === 'CrRendererMain').map(threadOf),
  );
  const ofPages = events.filter((event) => threads.has(threadOf(event)));

  let slowest = 0;
  let awaited = 0;
  let clearing = 0;
  let inside = new Set<string>();
  // In order of their ends, whatever ran inside a task comes before the task itself. At each
  // `RunTask`, `inside` therefore holds the names of what it did.
  for (const { name, tdur = 0 } of ofPages.sort((a, b) => endOf(a) - endOf(b))) {
    inside.add(name);
    if (name === 'MajorGC') clearing += tdur;
    if (name !== 'RunTask') continue;
    // From microseconds to slowed milliseconds: 12,000 with 2,000 of clearing give 10 ms, which
    // count as 40.
    const time = ((tdur - clearing) / 1000) * SLOWED;
    // A task that commits completes a frame. After script tasks of 20 and 30 ms, one of 10 ms
    // makes a frame of 40 ms, not 60, since only the longest wait is added.
    if (inside.has('Commit')) {
      slowest = Math.max(slowest, awaited + time);
      awaited = 0;
    } else if (inside.has('FunctionCall')) {
      awaited = Math.max(awaited, time);
    }
    // Forgotten after any task, even one that neither commits nor runs a script, or the next would
    // be charged for it.
    clearing = 0;
    inside = new Set();
  }
  return slowest;
}

/** Moves up the page, as far in each frame as a quick finger does. */
const fingerOn = (page: Page, devTools: CDPSession): Finger => {
  // Without heights the list of points is empty, as the protocol demands for `touchEnd`.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: heights.map((y) => ({ x: 180, y })),
    });
  return async (distance) => {
    await touch('touchStart', 640);
    // For 500 this sends eleven moves, from 640 to 140. A distance above 640 would leave the
    // screen.
    for (let moved = 0; moved <= distance; moved += 50) {
      await touch('touchMove', 640 - moved);
    }
    await touch('touchEnd');
  };
};

async function measure(browser: Browser, site: string, { prepare, open, act }: Scene) {
  // A sandbox for each run, as `prepare` and the scene change its town.
  const sandbox = await startSandbox({ site });
  prepare?.(sandbox.town);
  const page = await browser.newPage(PHONE);
  await signInBefore(page, sandbox, sandbox.town.seller);
  await page.goto(sandbox.origins[0]!);
  await open(page);
  // Lets the work of opening die down, so that it doesn't fall into the trace.
  await page.waitForTimeout(1000);

  await browser.startTracing(page, { categories: CATEGORIES });
  await act(page, fingerOn(page, await page.context().newCDPSession(page)));
  const trace = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
  await page.close();
  await sandbox.close();
  return slowestFrame(trace.traceEvents);
}

/** The slowest frames of what is largest in the app. */
export async function measureFrames(browser: Browser, site: string) {
  const results: [what: string, ratio: number, limit: number][] = [];
  for (const scene of scenes) {
    const slowest: number[] = [];
    for (let run = 0; run < RUNS; run++) slowest.push(await measure(browser, site, scene));
    results.push([
      `${scene.what}: the slowest frame, against ${LIMIT_MS} ms`,
      Math.min(...slowest) / LIMIT_MS,
      TOLERANCE,
    ]);
  }
  return results;
}
