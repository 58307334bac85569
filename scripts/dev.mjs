// Runs the stand-in servers beside Expo's development server, for the browser and for phones.
import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';

import { freePorts } from './ports.mjs';
import { installDependencies } from './prepare.mjs';

installDependencies();
const ports = await freePorts();
const [appPort] = await freePorts(8081, 1);

// Phones reach the stand-in servers by this computer's address in the local network.
const host =
  Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost';

const sandbox = spawn('npm', ['run', '--silent', 'sandbox', ...ports, appPort], {
  stdio: 'inherit',
});
const expo = spawn('npx', ['expo', 'start', '--port', appPort], {
  stdio: 'inherit',
  env: { ...process.env, EXPO_PUBLIC_TOVI_SANDBOX: `http://${host}:${ports[0]}` },
});
expo.on('exit', () => sandbox.kill());
