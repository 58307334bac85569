// Builds the app for the browser and serves it together with the stand-in servers.
import { execFileSync, spawnSync } from 'node:child_process';

import { installDependencies } from './prepare.mjs';

installDependencies();
console.log('Building the app …');
execFileSync('npm', ['run', '--silent', 'bundle:web'], { stdio: ['ignore', 'ignore', 'inherit'] });
// It says itself what went wrong.
process.exitCode = spawnSync('npm', ['run', '--silent', 'sandbox'], { stdio: 'inherit' }).status;
