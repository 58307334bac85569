import { createServer } from 'node:net';

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer().once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });

/** So many ports that nobody uses, the first ones from a number on. Each of two devices needs one. */
export async function freePorts(first = 8090, count = 2) {
  const ports = [];
  for (let port = first; ports.length < count; port++) {
    if (await isFree(port)) ports.push(String(port));
  }
  return ports;
}
