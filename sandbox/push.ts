import type { Server } from 'node:http';

import { WebSocketServer, type WebSocket } from 'ws';

import type { PushMessage } from '@/platform/push.types';

import type { Account, Town } from './town';

/** Sends to the devices on which an account is signed in, or to the one with a device token. */
export type Push = (to: Account | string, message: PushMessage) => void;

/** Stands in for the service that brings push messages to phones. */
export class PushService {
  private readonly sockets = new WebSocketServer({ noServer: true });
  private readonly tokens = new Map<WebSocket, string>();
  /** What waits for devices that are away, by their tokens. */
  private readonly waiting = new Map<string, string[]>();

  constructor(private readonly town: Town) {}

  /** Devices reach it under every origin, at /push?token=… */
  attach(server: Server): void {
    server.on('upgrade', (request, socket, head) => {
      const { pathname, searchParams } = new URL(request.url ?? '', 'http://localhost');
      const token = searchParams.get('token');
      if (pathname !== '/push' || !token) return;
      this.sockets.handleUpgrade(request, socket, head, (device) => this.connect(device, token));
    });
  }

  private connect(device: WebSocket, token: string) {
    this.tokens.set(device, token);
    device.on('close', () => this.tokens.delete(device));
    this.waiting.get(token)?.forEach((text) => device.send(text));
    this.waiting.delete(token);
  }

  private devicesOf({ _id }: Account): Set<string> {
    const sessions = [...this.town.sessions.values()];
    return new Set(
      sessions.flatMap(({ account, deviceToken }) =>
        account._id === _id && deviceToken ? [deviceToken] : [],
      ),
    );
  }

  private sendTo(token: string, text: string) {
    const devices = [...this.tokens].filter(([, other]) => other === token);
    devices.forEach(([device]) => device.send(text));
    if (!devices.length) this.waiting.set(token, [...(this.waiting.get(token) ?? []), text]);
  }

  readonly push: Push = (to, message) => {
    const tokens = typeof to === 'string' ? [to] : this.devicesOf(to);
    tokens.forEach((token) => this.sendTo(token, JSON.stringify(message)));
  };

  close(): void {
    this.tokens.forEach((_token, device) => device.terminate());
  }
}
