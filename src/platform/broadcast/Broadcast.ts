/*
 * Joins a broadcast's address as the host and keeps one connection for each viewer's id. Messages
 * from the signalling line steer it: the answer to the join settles `accepted`, an arrival builds
 * a connection and makes an offer over it, a leaving closes it, and other signals go to the
 * connection of their sender. What a connection has to say goes back over the same line, marked
 * with the viewer's id.
 */
import { randomId } from '../device/randomId';
import { Participant } from '../room/Participant';
import { Signalling } from '../room/Signalling';
import { REFUSED } from '../room/signals';
import type { BroadcastEntry, BroadcastMessage } from './signals';
import type { PublisherProps } from './types';

interface BroadcastOptions extends Pick<PublisherProps, 'address' | 'token'> {
  trackOf: (kind: string) => MediaStreamTrack | undefined;
}

/** Sends the host's picture to each viewer, over a connection of his own. */
export class Broadcast {
  /** Resolves once the service brings viewers. */
  readonly accepted: Promise<void>;
  private readonly line: Signalling<BroadcastMessage>;
  private readonly viewers = new Map<string, Participant>();

  constructor(private readonly options: BroadcastOptions) {
    const { address, token } = options;
    const entry: BroadcastEntry = { event: 'join', id: randomId(), token };
    // A promise runs its executor at once, so both are replaced before the line is made and can
    // call them.
    let accept = () => {};
    let refuse = (_reason: Error) => {};
    this.accepted = new Promise((resolve, reject) => {
      accept = resolve;
      refuse = reject;
    });
    this.line = new Signalling({
      address,
      entry,
      handle: (message) => (message.event === 'joined' ? accept() : this.handle(message)),
      // Other closings leave `accepted` pending, so whoever waits for it needs a time limit of his
      // own.
      onClose: (code, reason) => {
        if (code !== REFUSED) return;
        this.end();
        refuse(new Error(reason));
      },
    });
  }

  private async handle(message: Exclude<BroadcastMessage, { event: 'joined' }>) {
    const { event, from } = message;
    if (event === 'left') this.part(from);
    else if (event === 'arrived') await this.meet(from).offer();
    else await this.viewers.get(from)?.handle(message);
  }

  private meet(id: string): Participant {
    // An id that arrives twice gets a fresh connection. Without this the old one would stay open,
    // with nothing left that could close it.
    this.part(id);
    const viewer = new Participant({
      id,
      repairs: true,
      props: {},
      trackOf: this.options.trackOf,
      send: (signal) => this.line.send({ ...signal, to: id }),
    });
    this.viewers.set(id, viewer);
    return viewer;
  }

  private part(id: string) {
    this.viewers.get(id)?.close();
    this.viewers.delete(id);
  }

  sendTrack(kind: string): void {
    this.viewers.forEach((viewer) => void viewer.sendTrack(kind));
  }

  end(): void {
    this.line.close();
    [...this.viewers.keys()].forEach((id) => this.part(id));
  }
}
