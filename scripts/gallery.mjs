/*
 * Builds the gallery of the UI kit into dist/gallery and takes a picture of each section, and of each
 * model page in all its states, at the widths of a small and a large phone.
 * `node scripts/gallery.mjs Icons` pictures that section only, "Form" that model.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from '@playwright/test';
import express from 'express';

import { provideBrowser } from './prepare.mjs';

/**
 * Express serves this folder as the root of the site, so `bundle.js` in it answers the
 * `/bundle.js` that the page asks for. Both names must change together.
 */
const FOLDER = 'dist/gallery';
const WIDTHS = [360, 412];
const PAGE = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<style>html, body { margin: 0 } #root { display: flex; flex-direction: column }</style>
<div id="root"></div><script src="/bundle.js"></script>`;

function build() {
  mkdirSync(FOLDER, { recursive: true });
  const files = ['--bundle-output', join(FOLDER, 'bundle.js'), '--assets-dest', FOLDER];
  const entry = ['--entry-file', 'src/ui/gallery/index.ts', '--platform', 'web', '--dev', 'false'];
  execFileSync('npx', ['expo', 'export:embed', ...entry, ...files], { stdio: 'inherit' });
  writeFileSync(join(FOLDER, 'index.html'), PAGE);
}

/**
 * Port 0 lets the system pick a free one. The promise resolves only when the server listens, as
 * `address().port` is not known before that.
 */
function serve() {
  return new Promise((resolve) => {
    const server = express()
      .use(express.static(FOLDER))
      .listen(0, () => resolve(server));
  });
}

/**
 * Playwright runs this inside the page, so it can use nothing but its argument. It returns plain
 * strings, which stay usable after the page has gone elsewhere.
 */
const idsOf = (elements) => elements.map((element) => element.dataset.testid);

async function picture(browser, address, width, only) {
  const viewport = { width, height: 800 };
  // With a factor of 2, a viewport of 360 by 800 gives a model picture of 720 by 1600 pixels.
  const page = await browser.newPage({ viewport, deviceScaleFactor: 2, hasTouch: true });
  // Errors of the page and failed replies are printed, but do not stop the run.
  page.on('pageerror', (error) => console.error(error));
  page.on(
    'response',
    (reply) => reply.status() < 400 || console.error(reply.status(), reply.url()),
  );
  await page.goto(address, { waitUntil: 'networkidle' });
  const sections = page.getByTestId(/^section-/);
  await sections.first().waitFor();
  for (const section of await sections.all()) {
    const name = (await section.getAttribute('data-testid')).replace('section-', '');
    if (only && name !== only) continue;
    const path = join(FOLDER, `${name}-${width}.png`);
    await section.screenshot({ path });
    console.log(path);
  }
  // The ids are read before the loop, because each `goto` in it replaces the page that lists them.
  // An id splits at its hyphens: `model-Form-x` gives the model `Form` and the state `x`, so
  // neither part may hold a hyphen itself.
  for (const id of await page.getByTestId(/^model-/).evaluateAll(idsOf)) {
    const [, model, state] = id.split('-');
    if (only && model !== only) continue;
    await page.goto(`${address}?model=${model}&state=${state}`, { waitUntil: 'networkidle' });
    if (model === 'Form') await page.getByRole('button', { name: 'SEND' }).click();
    const path = join(FOLDER, `${model} ${state}-${width}.png`);
    await page.screenshot({ path });
    console.log(path);
  }
  await page.close();
}

build();
const server = await serve();
const browser = await chromium.launch({ executablePath: provideBrowser() });
for (const width of WIDTHS) {
  await picture(browser, `http://localhost:${server.address().port}/`, width, process.argv[2]);
}
await browser.close();
server.close();
