/*
 * Watches over the town's events and spreads news of them. Once a second it ends those whose host
 * has fallen silent, then compares what is on air with the check before and pushes a notice about
 * each beginning. Counters and endings go through `tell` to all connected sockets. Clients can
 * connect only after `attach`, and `close` stops the clock as well as the sockets.
 */
import type { Server as HttpServer } from 'node:http';

import { pick } from 'es-toolkit/object/pick';
import { Server } from 'socket.io';

import type { EventCounters, FetchEventPayload } from '@/model/records/events';

import { withOrigin } from './api/handlers';
import type { Push } from './push';
import type { Account, Town } from './town';
import { isOnAir, type TownEvent } from './town/watching/events';

/** A host who is silent for so long is gone. */
const SILENCE = 40_000;

/** Tells everybody who watches an event what happens to any, and those who asked when one begins. */
export class EventService {
  /**
   * With `destroyUpgrade` on, Socket.IO would cut off upgrade requests on paths other than its
   * own, and with them other WebSocket services on the same HTTP server.
   */
  private readonly channel = new Server({
    cors: { origin: '*' },
    destroyUpgrade: false,
    serveClient: false,
  });
  private onAir: TownEvent[];
  private readonly clock = setInterval(() => this.watch(), 1000);

  constructor(
    private readonly town: Town,
    private readonly push: Push,
  ) {
    // What is on air at the start counts as known, so no notice goes out for it.
    this.onAir = town.events.filter(isOnAir);
  }

  attach(server: HttpServer): void {
    this.channel.attach(server);
  }

  close(): void {
    clearInterval(this.clock);
    this.channel.disconnectSockets(true);
  }

  private watch() {
    for (const event of this.town.events) {
      const lastSign = Date.parse(event.lastModifiedHearBeat ?? '');
      // With a last sign at 12:00:00 the event ends at the first check after 12:00:40.
      if (event.isZavu && lastSign + SILENCE < Date.now()) this.end(event);
    }
    // Comes after the endings, so that it sees the state that they leave.
    this.noticeBeginnings();
  }

  end(
    event: TownEvent,
    sender?: Account,
    reason: 'end-event' | 'event-blocked' = 'end-event',
  ): void {
    Object.assign(event, { isZavu: false, eventEndTime: new Date().toISOString() });
    // An ending for silence has no sender, so the message then carries no name.
    this.tell(event, reason, sender);
  }

  private noticeBeginnings() {
    const onAir = this.town.events.filter(isOnAir);
    // Compares the objects themselves: an event replaced by a copy would count as begun again.
    const begun = onAir.filter((event) => !this.onAir.includes(event));
    // Stored before the notices go out, so that the next check does not find the same beginnings
    // again.
    this.onAir = onAir;
    for (const { _id: id, title: body } of begun) {
      const askers = this.town.accounts.filter(({ _id }) => this.town.reminders[_id]?.includes(id));
      const notification = { title: 'Live now on Tovi Riri', body };
      askers.forEach((asker) => this.push(asker, { data: { type: 'levent', id }, notification }));
    }
  }

  /** What a viewer has done to the event already. */
  marksOf({ _id: event }: TownEvent, viewer: Account | undefined): EventCounters {
    const { reports, wows } = this.town;
    return {
      liked: !!viewer && !!wows[viewer._id]?.includes(event),
      flaged: reports.some(
        ({ eventId, reportedBy }) => eventId === event && reportedBy === viewer?._id,
      ),
    };
  }

  tell(
    event: TownEvent,
    actionType: FetchEventPayload['actionType'],
    sender?: Account,
    data?: FetchEventPayload['data'],
  ): void {
    // Only the id and the counters of the event are sent. The marks added to them are those of the
    // sender, not of each receiver.
    const payload: FetchEventPayload = {
      event: {
        ...pick(event, [
          '_id',
          'viewsCounts',
          'likeCounts',
          'heartCount',
          'flowerCount',
          'cakeCount',
          'crakersCount',
        ]),
        ...this.marksOf(event, sender),
      },
      actionType,
      data,
      userInfo: { name: sender?.name },
    };
    for (const device of this.channel.sockets.sockets.values()) {
      // Each device gets the origin under which it reached this server, so the payload is prepared
      // for each one separately.
      const origin = `http://${device.handshake.headers.host}`;
      device.emit('fetch-event', JSON.parse(withOrigin(payload, origin)));
    }
  }
}
