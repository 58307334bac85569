import ReconnectingWebSocket from 'partysocket/ws';

import { OPENING_MS } from '../network/inTime';

interface SignallingOptions<Message> {
  /** A service's address, as for requests. */
  address: string;
  /** The first thing that the service hears, also after a lost connection. */
  entry: object;
  /** Messages are handled one after the other. */
  handle: (message: Message) => void | Promise<void>;
  onClose: (code: number, reason: string) => void;
}

/** The line on which devices arrange the connections between them. */
export class Signalling<Message> {
  private readonly socket: ReconnectingWebSocket;
  private handled = Promise.resolve();
  private isOver = false;

  constructor({ address, entry, handle, onClose }: SignallingOptions<Message>) {
    // What waits while the connection is lost is of no use afterwards.
    this.socket = new ReconnectingWebSocket(address.replace(/^http/, 'ws'), [], {
      connectionTimeout: OPENING_MS,
      maxEnqueuedMessages: 0,
    });
    this.socket.onopen = () => this.send(entry);
    this.socket.onmessage = ({ data }) => {
      const message = JSON.parse(data as string) as Message;
      this.handled = this.handled
        .then(() => {
          if (!this.isOver) return handle(message);
        })
        .catch(() => undefined);
    };
    this.socket.onclose = ({ code, reason }) => onClose(code, reason);
  }

  send = (message: object): void => void this.socket.send(JSON.stringify(message));

  close(): void {
    this.isOver = true;
    this.socket.close();
  }
}
