/*
 * Makes the town's live events and the comments on one of them, and tells by the clock which
 * events are on air or still to come. Offsets from now go into newEvent, which turns them into
 * dates; recording supplies the fields that make an event a daily film. eventsNow puts the current
 * and coming events together at each call, while the past events and the comments are made once,
 * when the module loads. Nothing stores whether an event has begun: isOnAir works it out from the
 * event's own fields at every call, and isToCome builds on its answer.
 */
import dayjs from 'dayjs';

import type { ZavuEvent } from '@/model/records/events';

import { pageAddress } from '../pages';
import { picture } from '../pictures';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

export interface TownEvent extends ZavuEvent {
  /** The `_id` of the host. */
  uId: string;
  /**
   * The beginning as an ISO text in UTC. isOnAir and isToCome parse this field, not date and
   * startTime.
   */
  eventTime: string;
}

/**
 * A comment under an event. Its userId has the `account-` form, as an event's uId does, while an
 * event's own userId is the bare name of the host.
 */
export interface EventComment {
  _id: string;
  /**
   * The `_id` of the event, such as `zavu-1`.
   */
  eventId: string;
  /** The `_id` of the writer. */
  userId: string;
  comment: string;
}

/** An event that begins after so many milliseconds, or began before. */
export function newEvent(
  id: string,
  host: string,
  beginsIn: number,
  details: Partial<TownEvent>,
): TownEvent {
  // One instant feeds date, startTime and eventTime, so the three agree. A negative offset lies in
  // the past: -10 * MINUTE began ten minutes ago.
  const start = new Date(Date.now() + beginsIn);
  // The details come last and win over the defaults. That is how recording turns a single camera
  // event into a daily video.
  return {
    _id: id,
    uId: `account-${host}`,
    userId: host,
    eventType: 'zavu',
    sessionType: 'once',
    date: dayjs(start).format('YYYY-MM-DD'),
    startTime: dayjs(start).format('HH:mm:ss'),
    eventTime: start.toISOString(),
    isZavu: false,
    isScheduled: true,
    rtmpLink: `/riri/${id}`,
    currentSlotId: `slot-${id}`,
    viewsCounts: 0,
    likeCounts: 0,
    heartCount: 0,
    flowerCount: 0,
    cakeCount: 0,
    crakersCount: 0,
    ...details,
  };
}

/** Plays as if it were live, every day at the same time: one of a whole day never ends. */
export const recording = (film: string, seconds = DAY / SECOND): Partial<TownEvent> => ({
  eventType: 'video',
  sessionType: 'daily',
  isScheduled: false,
  videoLink: `/files/videos/${film}/${seconds}.m3u8`,
  videoMeta: { duration: seconds * SECOND, width: 640, height: 360 },
});

/** Recordings begin by the clock and go on until somebody ends them, cameras when the host says. */
export function isOnAir({ eventType, sessionType, eventTime, eventEndTime, isZavu }: TownEvent) {
  // The clock has no say over camera events: one whose eventTime has passed stays off air until
  // isZavu is set.
  if (eventType !== 'video') return !!isZavu;
  const first = Date.parse(eventTime);
  // Whole days since the first showing. For a first showing 3 days and 2 hours ago this is 3, so
  // the latest one began 2 hours ago. Before the first showing the floor is -1 or less, and the
  // limit of 0 below keeps the beginning at eventTime, still ahead.
  const days = sessionType === 'daily' ? Math.floor((Date.now() - first) / DAY) : 0;
  const begun = first + Math.max(days, 0) * DAY;
  // An end counts only for the showing that it falls in or after. If the latest showing began 2
  // hours ago, an end of 1 hour ago stops it, but one from yesterday does not. Without an end time
  // the parse gives NaN, the comparison is false, and the recording goes on.
  const hasEnded = Date.parse(eventEndTime ?? '') >= begun;
  return begun <= Date.now() && !hasEnded;
}

/**
 * A daily event that has been ended counts as to come, because it begins again the next day. A
 * single one needs a beginning in the future, so the past events are neither on air nor to come.
 */
export const isToCome = (event: TownEvent) =>
  !isOnAir(event) && (event.sessionType === 'daily' || Date.parse(event.eventTime) > Date.now());

const PAST_EVENTS = 25;

/** One a day, each half an hour long. */
const pastEvents = Array.from({ length: PAST_EVENTS }, (_, index) => {
  // Index 0 began one day ago and is titled day 25; index 24 began 25 days ago and is day 1. The
  // list thus runs from newest to oldest.
  const begun = -(index + 1) * DAY;
  return newEvent(`past-${index + 1}`, 'tara', begun, {
    title: `The evening market, day ${PAST_EVENTS - index}`,
    imageLink: picture('admission-tickets'),
    hostAttended: true,
    eventEndTime: new Date(Date.now() + begun + 30 * MINUTE).toISOString(),
  });
});

/** As of the moment at which the servers start. */
export const eventsNow = (): TownEvent[] => [
  newEvent('event-1', 'asha', 3 * HOUR, {
    title: 'How we make milk fudge',
    imageLink: picture('candy'),
  }),
  newEvent('event-2', 'tara', 26 * HOUR, {
    title: 'Five silks for the wedding season',
    imageLink: picture('sari'),
  }),
  newEvent('event-3', 'leela', 50 * HOUR, {
    title: 'Garlands: ask the florist',
    imageLink: picture('bouquet'),
  }),
  newEvent('event-4', 'padma', 2 * MINUTE, {
    ...recording('teddy-bear-live'),
    title: 'Bears that last: how to mend a seam',
    imageLink: picture('teddy-bear'),
    serviceType: 'product',
    buttonName: 'Join Us',
    buttonLink: pageAddress('bear'),
  }),
  newEvent('zavu-1', 'asha', -10 * MINUTE, {
    ...recording('sweets'),
    title: 'Gift boxes for your wedding: ask while we pack',
    imageLink: picture('wrapped-gift'),
    serviceType: 'service',
    viewsCounts: 41,
    likeCounts: 1499,
    heartCount: 210,
  }),
  newEvent('zavu-2', 'tara', -2 * MINUTE, {
    ...recording('sari-live'),
    hostName: 'Tara of Lake Colony',
    title: 'One silk, five ways to drape it',
    imageLink: picture('sari'),
    serviceType: 'product',
    buttonName: 'Buy Now',
    buttonLink: pageAddress('silks'),
    viewsCounts: 1260,
    likeCounts: 380,
  }),
  newEvent('zavu-3', 'leela', -5 * MINUTE, {
    ...recording('bouquet-live'),
    title: 'A garland in under a minute',
    imageLink: picture('bouquet'),
    serviceType: 'entertainment',
    buttonName: 'Whatsapp',
    buttonLink: '5100000006',
    viewsCounts: 12,
  }),
  newEvent('zavu-4', 'tara', -20 * MINUTE, {
    ...recording('convenience-store-live'),
    title: 'The evening market, stall by stall',
    imageLink: picture('admission-tickets'),
    serviceType: 'product',
    buttonName: 'followme',
    buttonLink: '/users/?id=tara',
    viewsCounts: 88,
  }),
  newEvent('zavu-5', 'omkar', -MINUTE, {
    ...recording('mobile-phone-live'),
    title: 'Three settings that spare your battery',
    imageLink: picture('mobile-phone'),
    serviceType: 'product',
    buttonName: 'Whatsapp',
    buttonLink: '5100000007',
  }),
  newEvent('zavu-6', 'gopal', -3 * MINUTE, {
    ...recording('books-live'),
    title: 'Covers that last a school year',
    imageLink: picture('books'),
    serviceType: 'product',
    buttonName: 'Visit Page',
    buttonLink: pageAddress('books'),
  }),
  ...pastEvents,
];

/**
 * Names without the `account-` prefix, which the comments below add. Six writers and ten lines are
 * dealt out in turn, so a pairing comes back after 30 comments, and the 60 hold each one twice.
 */
const WRITERS = ['dev', 'farida', 'tara', 'ishaan_bellary', 'asha', 'revati_panchgani'];

const LINES = [
  'Hello from Lake Colony!',
  'How long do they keep?',
  'Four days, in a cool place.',
  'Can you show the blue ribbon again?',
  'We had these at my sister’s wedding.',
  'Do you deliver to Station Road?',
  'Beautiful.',
  'What does the small box cost?',
  'I will come by on Sunday.',
  'Please greet your mother!',
];

/** Newest first. */
export const eventComments: EventComment[] = Array.from({ length: 60 }, (_, index) => ({
  _id: `comment-${60 - index}`,
  eventId: 'zavu-1',
  userId: `account-${WRITERS[index % WRITERS.length]}`,
  comment: LINES[index % LINES.length]!,
}));
