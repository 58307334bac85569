/*
 * Passes connection signals between the host of a live event and his viewers over WebSockets. The
 * first message of a device is its entry and decides which side it is on. After that a viewer's
 * messages go to the host, and the host names in `to` the viewer he means. A stage outlives its
 * devices, so either side may come first or come back.
 */
import type { WebSocket } from 'ws';

import type { BroadcastEntry, BroadcastMessage, HostSignal } from '@/platform/broadcast/signals';
import { REFUSED, type RoomSignal } from '@/platform/room/signals';

import type { Town } from './town';

interface Stage {
  host?: WebSocket | undefined;
  /** By the ids that they came in with. */
  viewers: Map<string, WebSocket>;
}

/**
 * Sending to nobody does nothing, so callers need not check whether the host or a viewer is there.
 */
const send = (message: BroadcastMessage, to: WebSocket | undefined) =>
  to?.send(JSON.stringify(message));

/** Brings the viewers of a live event to its host: each of them connects to his device. */
export class Broadcasts {
  /** By the `_id` of their event. */
  private readonly stages = new Map<string, Stage>();

  constructor(private readonly town: Town) {}

  readonly connect = (device: WebSocket, { pathname }: URL) => {
    const id = pathname.slice(pathname.lastIndexOf('/') + 1);
    // `once` keeps the entry apart from the signals, for which the methods below add listeners of
    // their own.
    device.once('message', (text: Buffer) => {
      const entry = JSON.parse(text.toString()) as BroadcastEntry;
      const event = this.town.events.find(({ _id }) => _id === id);
      const host = this.town.sessions.get(entry.token ?? '')?.account._id;
      // A viewer comes without a token. One who brings a token must own the event, so an unknown
      // token is refused and not taken for a viewer's.
      if (!event || (entry.token !== undefined && event.uId !== host)) {
        device.close(REFUSED, 'This is not your event.');
        return;
      }
      const stage = this.stages.get(id) ?? { viewers: new Map<string, WebSocket>() };
      this.stages.set(id, stage);
      send({ event: 'joined' }, device);
      if (host) this.enterHost(stage, device, entry);
      else this.enterViewer(stage, device, entry);
    });
  };

  private enterHost(stage: Stage, device: WebSocket, { id }: BroadcastEntry) {
    stage.host = device;
    // Those who came before the host are announced now; later ones are announced by `enterViewer`.
    for (const from of stage.viewers.keys()) send({ event: 'arrived', from }, device);
    device.on('message', (text: Buffer) => {
      const { to, ...signal } = JSON.parse(text.toString()) as HostSignal;
      send({ ...signal, from: id }, stage.viewers.get(to));
    });
    device.on('close', () => {
      // The same host may be back by now.
      if (stage.host !== device) return;
      stage.host = undefined;
      // The viewers stay on the stage, so a host who returns hears of them again.
      stage.viewers.forEach((viewer) => send({ event: 'left', from: id }, viewer));
    });
  }

  private enterViewer(stage: Stage, device: WebSocket, { id }: BroadcastEntry) {
    stage.viewers.set(id, device);
    send({ event: 'arrived', from: id }, stage.host);
    device.on('message', (text: Buffer) => {
      // `from` stands last so that it overrides one within the signal.
      send({ ...(JSON.parse(text.toString()) as RoomSignal), from: id }, stage.host);
    });
    device.on('close', () => {
      // A viewer back under the same id has replaced this device, whose late close must not remove
      // the new one.
      if (stage.viewers.get(id) !== device) return;
      stage.viewers.delete(id);
      send({ event: 'left', from: id }, stage.host);
    });
  }
}
