/*
 * Turns a short list of plans into full event records, timed relative to a given moment so that
 * they lie ahead whenever the servers start.
 */
import type { ZavuEvent } from '@/state/records/events';

import { picture } from './pictures';

const HOUR = 3_600_000;

type Plan = [host: string, hoursAhead: number, thing: string, title: string];

/**
 * The position gives the id, so a plan put in between renumbers those after it.
 */
const plans: Plan[] = [
  ['asha', 3, 'candy', 'How we make milk fudge'],
  ['tara', 26, 'sari', 'Five silks for the wedding season'],
  ['leela', 50, 'bouquet', 'Garlands: ask the florist'],
];

export interface TownEvent extends ZavuEvent {
  /** The `_id` of the host. */
  uId: string;
  eventTime: string;
}

/** The events to come, as of the moment at which the servers start. */
export const eventsAt = (now: number): TownEvent[] =>
  plans.map(([host, hoursAhead, thing, title], index) => {
    // In UTC, and so is the date cut from it: 26 hours after 23:00 falls two days later.
    const eventTime = new Date(now + hoursAhead * HOUR).toISOString();
    return {
      _id: `event-${index + 1}`,
      uId: `account-${host}`,
      userId: host,
      title,
      imageLink: picture(thing),
      eventType: 'zavu',
      sessionType: 'once',
      date: eventTime.slice(0, 10),
      eventTime,
      isZavu: false,
      isScheduled: true,
    };
  });
