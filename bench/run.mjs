/*
 * Measures what the app's speed depends on. Starts and the store are compared with others in the same
 * run, so that the computer's own speed cancels out. Ends non-zero when a ratio is over its limit.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { chromium } from '@playwright/test';
import { median } from 'es-toolkit/math/median';

import { signInBefore } from '../e2e/helpers/storedAccount.ts';
import { startSandbox } from '../sandbox/server.ts';
import { provideBrowser } from '../scripts/prepare.mjs';
import { measureFrames } from './frames.ts';

const FOLDER = 'dist/bench';
const RUNS = 30;
const SLOWED = 4;
const PHONE = { viewport: { width: 360, height: 740 }, hasTouch: true, isMobile: true };

/**
 * Expo writes `EXPO_PUBLIC_` variables into the bundle, so this one must be set during the build.
 * A build that fails throws and ends the run, with its errors still shown.
 */
function expo(...args) {
  const env = { ...process.env, EXPO_PUBLIC_TOVI_SANDBOX: 'same-origin' };
  execFileSync('npx', ['expo', ...args], { stdio: ['ignore', 'ignore', 'inherit'], env });
}

function buildApp() {
  const site = join(FOLDER, 'app');
  expo('export', '--platform', 'web', '--output-dir', site);
  return site;
}

/** Builds one file of this folder into a page with the app's own HTML. */
function buildPage(name) {
  const site = join(FOLDER, name);
  mkdirSync(site, { recursive: true });
  const entry = ['--entry-file', `bench/${name}.tsx`, '--platform', 'web', '--dev', 'false'];
  const output = ['--bundle-output', join(site, 'bundle.js'), '--assets-dest', site];
  expo('export:embed', ...entry, ...output);
  const html = readFileSync('public/index.html', 'utf8');
  // Deferred, the script runs once the HTML is parsed, when the `root` element is there to draw
  // into.
  const script = '<script src="/bundle.js" defer></script></body>';
  writeFileSync(join(site, 'index.html'), html.replace('</body>', script));
  return site;
}

/** Measured in turn, both have met the same other work of the computer. */
const ratio = (ours, theirs) => median(ours) / median(theirs);

/**
 * A context of its own starts with no cache or storage from an earlier page. The slowdown is set
 * before the page goes anywhere.
 */
async function openPage(browser, slowed) {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowed });
  return page;
}

/** Milliseconds until the page shows a text, and the gzipped size of the scripts loaded by then. */
async function measureStart(browser, site, shown, prepare) {
  const sandbox = await startSandbox({ site });
  const page = await openPage(browser, SLOWED);
  // Comes before `goto`, so that a stored account is there when the app starts.
  await prepare?.(page, sandbox);
  const scripts = [];
  // Listens before the page is asked for, or the first scripts would be missed.
  page.on('response', (reply) => {
    if (reply.request().resourceType() === 'script') scripts.push(reply);
  });
  // Returns once the answer begins to arrive, so the wait for the text starts while the page still
  // loads.
  await page.goto(sandbox.origins[0], { waitUntil: 'commit' });
  // The page reads its own clock, which starts with the navigation, so the way back to this
  // process isn't counted. Until the text is there, the result is falsy and the next frame asks
  // again.
  const found = await page.waitForFunction(
    (text) => document.getElementById('root')?.textContent.includes(text) && performance.now(),
    shown,
    { polling: 'raf' },
  );
  const time = await found.jsonValue();
  // Takes the scripts that have answered by now. They are zipped here, so the size doesn't depend
  // on how the server sends them.
  const codes = await Promise.all(scripts.map((script) => script.body()));
  const size = codes.reduce((sum, code) => sum + gzipSync(code).length, 0);
  await page.context().close();
  await sandbox.close();
  return { time, size };
}

async function compareStarts(browser, app) {
  const empty = buildPage('emptyApp');
  const kinds = {
    empty: () => measureStart(browser, empty, 'This app is empty'),
    signIn: () => measureStart(browser, app, 'Terms & Conditions'),
    buyer: () =>
      measureStart(browser, app, 'PROFILE', (page, sandbox) =>
        signInBefore(page, sandbox, sandbox.town.buyer),
      ),
  };
  const starts = { empty: [], signIn: [], buyer: [] };
  // Takes the kinds in turn within each run, rather than thirty of one after thirty of another,
  // which `ratio` relies on.
  for (let run = 0; run < RUNS; run++) {
    for (const [kind, measure] of Object.entries(kinds)) starts[kind].push(await measure());
  }
  // Collects one figure from all starts of a kind. Medians of 1,150 ms for `signIn` and 1,000 ms
  // for `empty` give 1.15, within the limit of 1.2.
  const of = (kind, what) => starts[kind].map((start) => start[what]);
  return [
    ['sign-in screen, against an empty app', ratio(of('signIn', 'time'), of('empty', 'time')), 1.2],
    ["buyer's tabs, against an empty app", ratio(of('buyer', 'time'), of('empty', 'time')), 1.2],
    [
      "scripts loaded by then, against the empty app's",
      ratio(of('buyer', 'size'), of('empty', 'size')),
      1.5,
    ],
  ];
}

async function compareStores(browser) {
  const sandbox = await startSandbox({ site: buildPage('connectedViews') });
  // A rate of 1 leaves the processor at its full speed, as only the two stores are compared here.
  const page = await openPage(browser, 1);
  await page.goto(sandbox.origins[0]);
  // The bundle sets `runs` as its last step, so the stores and views are ready by then.
  await page.waitForFunction(() => window.runs);
  const times = { tovi: [], bare: [] };
  for (let run = 0; run < RUNS; run++) {
    for (const store of ['tovi', 'bare']) {
      // Only the name is passed, since the functions live in the page. `evaluate` brings back the
      // milliseconds.
      times[store].push(await page.evaluate((name) => window.runs[name](), store));
    }
  }
  await page.context().close();
  await sandbox.close();
  return [['slice updates, against a bare redux store', ratio(times.tovi, times.bare), 1.5]];
}

const browser = await chromium.launch({ executablePath: provideBrowser() });
const app = buildApp();
const results = [];
// One after another, so that they don't slow each other. Each returns rows of a name, a value and
// its limit; `compareStores` ignores the app's folder.
for (const measure of [compareStarts, compareStores, measureFrames]) {
  results.push(...(await measure(browser, app)));
}
await browser.close();

for (const [what, value, limit] of results) {
  console.log(
    `${value <= limit ? 'passed' : 'FAILED'}  ${value.toFixed(2)} (at most ${limit})  ${what}`,
  );
}
// A value equal to its limit passes, just as in the printed lines.
process.exit(results.some(([, value, limit]) => value > limit) ? 1 : 0);
