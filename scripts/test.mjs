// Runs every check of the project and ends non-zero when one fails.
import { spawn } from 'node:child_process';

import { installDependencies, provideBrowser } from './prepare.mjs';

/** The checks of one lane run one after another, the lanes side by side. */
const lanes = [
  ['types', 'lint', 'format'],
  ['unit'],
  ['bundle:web', 'bundle:android', 'bundle:ios'],
];

/** Alone, since they watch the clock. */
const last = 'browser';

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const results = [];

function run(check) {
  const started = Date.now();
  return new Promise((resolve) => {
    const output = [];
    const child = spawn('npm', ['run', '--silent', check], { env });
    child.stdout.on('data', (text) => output.push(text));
    child.stderr.on('data', (text) => output.push(text));
    child.on('close', (code) => {
      const passed = code === 0;
      if (!passed) process.stdout.write(`\n${Buffer.concat(output)}\n`);
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(`${passed ? 'passed' : 'FAILED'}  ${check}  (${seconds} s)`);
      results.push(passed);
      resolve();
    });
  });
}

async function runInTurn(checks) {
  for (const check of checks) await run(check);
}

installDependencies();
env.CHROMIUM_PATH = provideBrowser();
await Promise.all(lanes.map(runInTurn));
await run(last);

const failed = results.filter((passed) => !passed).length;
console.log(`\n${results.length - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
