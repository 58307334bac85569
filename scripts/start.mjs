// Builds the app for the browser and serves it together with the stand-in servers.
import { execFileSync } from 'node:child_process';

import { installDependencies } from './prepare.mjs';

installDependencies();
console.log('Building the app …');
execFileSync('npm', ['run', '--silent', 'bundle:web'], { stdio: ['ignore', 'ignore', 'inherit'] });
execFileSync('npm', ['run', '--silent', 'sandbox'], { stdio: 'inherit' });
