import { createServer } from 'node:net';

const DEVICES = 2;

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer().once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });

/** One port for each device: the first ones from 8090 on that nobody uses. */
export async function freePorts() {
  const ports = [];
  for (let port = 8090; ports.length < DEVICES; port++) {
    if (await isFree(port)) ports.push(String(port));
  }
  return ports;
}
