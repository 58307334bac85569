// Builds the app for the browser and serves it together with the stand-in servers.
import { execFileSync, spawnSync } from 'node:child_process';

import { freePorts } from './ports.mjs';
import { installDependencies } from './prepare.mjs';

installDependencies();
const ports = await freePorts();
console.log(`Building the app for http://127.0.0.1:${ports[0]} …`);
execFileSync('npm', ['run', '--silent', 'bundle:web'], { stdio: ['ignore', 'ignore', 'inherit'] });
// It says itself what went wrong.
process.exitCode = spawnSync('npm', ['run', '--silent', 'sandbox', ...ports], {
  stdio: 'inherit',
}).status;
