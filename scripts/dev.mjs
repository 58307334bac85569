// Runs the stand-in servers beside Expo's development server, for the browser and for phones.
import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';

import { installDependencies } from './prepare.mjs';

installDependencies();

// Phones reach the stand-in servers by this computer's address in the local network.
const host =
  Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost';

const sandbox = spawn('npm', ['run', '--silent', 'sandbox'], { stdio: 'inherit' });
const expo = spawn('npx', ['expo', 'start'], {
  stdio: 'inherit',
  env: { ...process.env, EXPO_PUBLIC_TOVI_SANDBOX: `http://${host}:8090` },
});
expo.on('exit', () => sandbox.kill());
