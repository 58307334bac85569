import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';

import express, { type ErrorRequestHandler, type RequestHandler } from 'express';

import { standInEnvironment, type Setting } from '@/services/config/environments';

import { services } from './api';
import { filesApi } from './api/files';
import { gatewayApi } from './api/payments/gateway';
import { telemetryApi } from './api/telemetry';
import { tilesApi } from './api/maps/tiles';
import { Broadcasts } from './broadcasts';
import { CallService } from './calls';
import { EventService } from './events';
import { OrderNetwork } from './orderNetwork';
import { PushService, type Push } from './push';
import { VideoRooms } from './rooms';
import { Sockets } from './sockets';
import { createTown, type Town } from './town';
import { Traffic } from './traffic';

/** Where each of the operator's services answers, as the app's own configuration has it. */
const paths = standInEnvironment('');

interface SandboxOptions {
  /** One origin each, so that a browser keeps a device's storage apart from the others'. */
  ports?: number[];
  /** The folder of the exported app. */
  site?: string;
}

export interface Sandbox {
  origins: string[];
  town: Town;
  traffic: Traffic;
  push: Push;
  events: EventService;
  close: () => Promise<void>;
}

/** The development server serves the app from an origin of its own. */
const allowOtherOrigins: RequestHandler = (request, response, next) => {
  response.set({
    'Access-Control-Allow-Origin': '*',
    'Access-Control-Allow-Headers': 'Authorization, Content-Type',
    'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE',
    'Access-Control-Expose-Headers': 'Authorization, Date',
  });
  if (request.method === 'OPTIONS') response.sendStatus(204);
  else next();
};

const reportFailure: ErrorRequestHandler = (error, _request, response, _next) => {
  console.error(error);
  response.status(500).json({ success: false, message: 'Internal server error' });
};

/** The words by which the app knows its links, such as /stores?id=… and /store/… */
const APP_LINK =
  /^\/((videos?|stores?|users?|offlineorder|oo|order|[ul]?event|rewards|rproducts|invite)(\/.*)?)?$/;

function createApp(
  town: Town,
  traffic: Traffic,
  calls: CallService,
  events: EventService,
  site: string,
) {
  const app = express();
  app.use(allowOtherOrigins);
  app.use(express.static(site));
  app.use('/tiles', tilesApi(town));
  app.use(express.json(), traffic.handle);
  app.use('/files', filesApi(town));
  app.use('/telemetry', telemetryApi(town));
  app.use('/gateway', gatewayApi(town));
  for (const [setting, service] of Object.entries(services)) {
    app.use(paths[setting as Setting], service(town, calls, events));
  }
  app.get(APP_LINK, (_request, response) => {
    response.sendFile(resolve(site, 'index.html'));
  });
  app.use((_request, response) => {
    response.status(404).json({ success: false, message: 'Not found' });
  });
  app.use(reportFailure);
  return app;
}

const listen = (server: Server, port: number) =>
  new Promise<string>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () =>
      // By its number: some computers take seconds to look up "localhost".
      resolve(`http://127.0.0.1:${(server.address() as AddressInfo).port}`),
    );
  });

/** Starts the stand-ins for all of the operator's servers, with a freshly seeded town. */
export async function startSandbox({
  ports = [0],
  site = 'dist/web',
}: SandboxOptions = {}): Promise<Sandbox> {
  const town = createTown();
  const traffic = new Traffic();
  const pushService = new PushService(town);
  const calls = new CallService(town, pushService);
  const rooms = new VideoRooms(calls);
  const events = new EventService(town, pushService.push);
  const network = new OrderNetwork(town, pushService.push);
  const app = createApp(town, traffic, calls, events, site);
  const sockets = new Sockets([
    [/^\/push$/, pushService.connect],
    [/^\/ws\/tovi-/, calls.connect],
    [/^\/calls\/rooms$/, rooms.connect],
    [/^\/riri\//, new Broadcasts(town).connect],
  ]);
  const servers = ports.map(() => createServer(app));
  servers.forEach((server) => {
    sockets.attach(server);
    events.attach(server);
  });
  const origins = await Promise.all(
    servers.map((server, index) => listen(server, ports[index] ?? 0)),
  );
  const close = async () => {
    calls.close();
    events.close();
    network.close();
    sockets.close();
    for (const server of servers) {
      server.close();
      server.closeAllConnections();
    }
  };
  return { origins, town, traffic, push: pushService.push, events, close };
}
