import type { WebSocket } from 'ws';

import type { PushMessage } from '@/platform/messages/push.types';

import type { Account, Town } from './town';

/** Sends to the devices on which an account is signed in, or to the one with a device token. */
export type Push = (to: Account | string, message: PushMessage) => void;

/** Stands in for the service that brings push messages to phones. */
export class PushService {
  private readonly tokens = new Map<WebSocket, string>();
  /** What waits for devices that are away, by their tokens. */
  private readonly waiting = new Map<string, string[]>();

  constructor(private readonly town: Town) {}

  /** Devices reach it under every origin, at /push?token=… */
  readonly connect = (device: WebSocket, { searchParams }: URL) => {
    const token = searchParams.get('token') ?? '';
    this.tokens.set(device, token);
    device.on('close', () => this.tokens.delete(device));
    this.waiting.get(token)?.forEach((text) => device.send(text));
    this.waiting.delete(token);
  };

  /** The tokens of the devices on which an account is signed in. */
  devicesOf({ _id }: Account): Set<string> {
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
}
