import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Written once all is there: npm's own note comes before the patches, or without them. */
const INSTALLED = 'node_modules/.installed';

const changedAt = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

const npm = (...options) => execFileSync('npm', options, { stdio: 'inherit' });

/** Installs what package-lock.json and the patches ask for, unless that has been done. */
export function installDependencies() {
  // Many servers set it to "production": npm would leave out what tests need, and so would React.
  delete process.env.NODE_ENV;
  const wanted = ['package-lock.json', ...readdirSync('patches').map((name) => `patches/${name}`)];
  if (changedAt(INSTALLED) >= Math.max(...wanted.map(changedAt))) return;
  console.log('Installing the dependencies …');
  npm('ci', '--include=dev', '--ignore-scripts', '--no-audit', '--no-fund', '--loglevel=error');
  npm('run', '--silent', 'postinstall');
  writeFileSync(INSTALLED, '');
}

/** The first has no window, and takes half the time of the others. */
const BROWSERS = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];
const ELSEWHERE = ['/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'];

function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = BROWSERS.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [process.env.CHROMIUM_PATH, ...onPath, ...ELSEWHERE].find(
    (file) => file && existsSync(file),
  );
}

/**
 * Sees to it that there is a Chromium for the browser tests, and gives its path. Playwright finds the one
 * that it has installed by itself: that has no path here.
 * @returns {string | undefined}
 */
export function provideBrowser() {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    const quiet = { stdio: ['ignore', 'ignore', 'inherit'] };
    spawnSync('apt-get', ['update', '-qq'], quiet);
    spawnSync('apt-get', ['install', '-y', '-qq', BROWSERS[0]], {
      ...quiet,
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  }
  const installed = findBrowser();
  if (installed) return installed;
  // It ends at once if that was done before.
  execFileSync('npx', ['playwright', 'install', '--only-shell', 'chromium'], { stdio: 'inherit' });
  return undefined;
}
