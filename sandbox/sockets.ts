/*
 * Takes the websocket upgrades of the HTTP servers and passes each device, with its parsed
 * address, to the first route whose pattern fits the path. One websocket server without a port
 * serves all of them.
 */
import type { Server } from 'node:http';

import { WebSocketServer, type WebSocket } from 'ws';

type Connect = (device: WebSocket, address: URL) => void;

/** Hands each websocket to what answers at its path. */
export class Sockets {
  private readonly server = new WebSocketServer({ noServer: true });

  constructor(private readonly routes: [path: RegExp, connect: Connect][]) {}

  attach(server: Server): void {
    server.on('upgrade', (request, socket, head) => {
      // The request has only a path and query, so parsing needs some base.
      const address = new URL(request.url ?? '', 'http://localhost');
      // The live events' channel brings its own server.
      if (address.pathname.startsWith('/socket.io/')) return;
      const connect = this.routes.find(([path]) => path.test(address.pathname))?.[1];
      if (!connect) socket.destroy();
      else {
        this.server.handleUpgrade(request, socket, head, (device) => connect(device, address));
      }
    });
  }

  close(): void {
    // Closing an HTTP server leaves upgraded connections open.
    this.server.clients.forEach((device) => device.terminate());
  }
}
