import type { WebSocket } from 'ws';

import {
  ENDED,
  REFUSED,
  type RoomEntry,
  type RoomMessage,
  type RoomSignal,
} from '@/platform/room/signals';

import type { CallService } from './calls';

/** Brings the two devices of a call together: what one tells is passed on to the other. */
export class VideoRooms {
  /** The devices in each room, by the ids that they came in with. */
  private readonly rooms = new Map<string, Map<string, WebSocket>>();

  constructor(private readonly calls: CallService) {
    calls.onEnd = (room) => this.close(room);
  }

  readonly connect = (device: WebSocket) => {
    device.once('message', (text: Buffer) => {
      const entry = JSON.parse(text.toString()) as RoomEntry;
      if (this.calls.mayEnter(entry.room, entry.token)) this.enter(device, entry);
      else device.close(REFUSED, 'No key to this room');
    });
  };

  private enter(device: WebSocket, { room, id }: RoomEntry) {
    const devices = this.rooms.get(room) ?? new Map<string, WebSocket>();
    this.rooms.set(room, devices.set(id, device));
    const send = (message: RoomMessage, to: WebSocket) => to.send(JSON.stringify(message));
    const tellOthers = (message: RoomMessage) => {
      for (const other of devices.values()) if (other !== device) send(message, other);
    };

    send({ event: 'joined' }, device);
    tellOthers({ event: 'arrived', from: id });
    device.on('message', (text: Buffer) => {
      tellOthers({ ...(JSON.parse(text.toString()) as RoomSignal), from: id });
    });
    device.on('close', (code) => {
      // A device whose connection broke comes back with the same id.
      if (devices.get(id) === device) devices.delete(id);
      if (code === 1000) tellOthers({ event: 'left', from: id });
    });
  }

  private close(room: string) {
    this.rooms.get(room)?.forEach((device) => device.close(ENDED, 'The call is over'));
    this.rooms.delete(room);
  }
}
