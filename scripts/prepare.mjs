import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const INSTALLED = 'node_modules/.package-lock.json';

const changedAt = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

/** Installs what package-lock.json and the patches ask for, unless that has been done. */
export function installDependencies() {
  const wanted = ['package-lock.json', ...readdirSync('patches').map((name) => `patches/${name}`)];
  if (changedAt(INSTALLED) >= Math.max(...wanted.map(changedAt))) return;
  console.log('Installing the dependencies …');
  execFileSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { stdio: 'inherit' });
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
 * The path of a Chromium for the browser tests; on Debian one is installed where none is found.
 * @returns {string}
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
  if (!installed) throw new Error('No Chromium found: install one, or name it in CHROMIUM_PATH.');
  return installed;
}
