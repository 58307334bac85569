import type { RoomMessage, RoomSignal } from '../room/signals';

/** The first thing that a device sends to a broadcast's address, also after a lost connection. */
export interface BroadcastEntry {
  event: 'join';
  /** Made anew for each time that a device comes. */
  id: string;
  /** The host's, by which the service knows him. Viewers need none. */
  token?: string;
}

/** What the host tells one of the viewers. The viewers' own signals go to the host. */
export type HostSignal = RoomSignal & { to: string };

/** The host hears of each viewer who comes or goes, the viewers of the host who leaves. */
export type BroadcastMessage = RoomMessage;
