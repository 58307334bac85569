// Runs every check of the project and ends non-zero when one fails.
import { spawn } from 'node:child_process';

import { installDependencies, provideBrowser } from './prepare.mjs';

/** The checks of one lane run one after another, the lanes side by side. */
const lanes = [
  ['types', 'lint'],
  ['unit', 'format', 'native'],
  ['bundle:web', 'sizes', 'bundle:android', 'bundle:ios'],
];

/** Whether each check passed, by its name. */
const results = new Map();

function run(check) {
  const started = Date.now();
  return new Promise((resolve) => {
    const output = [];
    const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
    const child = spawn('npm', ['run', '--silent', check], { env });
    child.stdout.on('data', (text) => output.push(text));
    child.stderr.on('data', (text) => output.push(text));
    child.on('close', (code) => {
      const passed = code === 0;
      if (!passed) process.stdout.write(`\n${Buffer.concat(output)}\n`);
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(`${passed ? 'passed' : 'FAILED'}  ${check}  (${seconds} s)`);
      results.set(check, passed);
      resolve();
    });
  });
}

async function runInTurn(checks) {
  for (const check of checks) await run(check);
}

installDependencies();
provideBrowser();
await Promise.all(lanes.map(runInTurn));
// The browser tests watch the clock, so they run alone.
if (results.get('bundle:web')) await run('browser');

const failed = [...results.values()].filter((passed) => !passed).length;
console.log(`\n${results.size - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
