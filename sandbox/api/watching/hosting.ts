/*
 * Lets hosts create, change, start, end and delete their events, list them, and collect the reward
 * for a stream. Requests to create or edit pass through the same change helper, which also
 * switches an event on and off air. Going on air gives the event a new slot id, and the reward
 * route later asks for that id. Ownership is checked by findOwn, which compares the event's uId
 * with the account.
 */
import dayjs from 'dayjs';
import { omit } from 'es-toolkit/object/omit';
import { Router } from 'express';

import type { ZavuEvent } from '@/model/records/events';

import type { EventService } from '../../events';
import type { Account, Town } from '../../town';
import { isOnAir, newEvent, type TownEvent } from '../../town/watching/events';
import { rewardStream } from '../payments/earnings';
import { eventsOf } from './events';
import { handlersFor, originOf, Refusal, withoutOrigin } from '../handlers';
import { paged } from '../paging';

/** Hosts can start that much later than planned. */
const GRACE = 10 * 60_000;

/**
 * An event on air is not over, however late it is. Otherwise it is over once it has an end time,
 * or once its start is more than ten minutes past: one planned for 18:00 that never began still
 * counts as upcoming at 18:09 and as past at 18:11.
 */
const isOver = (event: TownEvent) =>
  !isOnAir(event) &&
  (Boolean(event.eventEndTime) || Date.parse(event.eventTime) + GRACE < Date.now());

/** Sellers write days as 31-12-2027. They are kept as 2027-12-31. */
const dayOf = (date: string) =>
  /^\d\d-\d\d-\d{4}$/.test(date) ? date.split('-').reverse().join('-') : date;

/**
 * The Z is no claim about the host's time zone. movedStart subtracts two of these values, so the
 * zone cancels out.
 */
const startOf = ({ date, startTime }: Partial<ZavuEvent>) => Date.parse(`${date}T${startTime}Z`);

/** The start moves as far as its day and time have moved on the host's clock. */
function movedStart(event: TownEvent, changes: Partial<ZavuEvent>): string {
  // Moving the start from 10:00 to 12:30 on the same day gives 9,000,000 ms. An eventTime of 04:30
  // UTC then becomes 07:00 UTC, without the host's zone being known.
  const move = startOf({ ...event, ...changes }) - startOf(event);
  return new Date(Date.parse(event.eventTime) + move).toISOString();
}

/** What hosts do: they make events, change them, and go on air. */
export function hostingApi(town: Town, _calls: unknown, service: EventService): Router {
  const { open, signedIn } = handlersFor(town);
  const { find, recordOf } = eventsOf(town);
  const api = Router();

  const findOwn = (host: Account, id: string | undefined) => {
    const event = find(id);
    if (event.uId !== host._id) throw new Refusal('This is not your event.', 422);
    return event;
  };

  const create = (host: Account, details: Partial<TownEvent>) => {
    if (host.blockCreateEvent) throw new Refusal('You can not create events any more.', 422);
    const { _id: uId, userId } = host;
    // An event without a planned time starts now. Its day is then taken from that time if the
    // request gives none or an empty one.
    const eventTime = details.eventTime ?? new Date().toISOString();
    const date = details.date || dayjs(eventTime).format('YYYY-MM-DD');
    // The host's id is spread after the details, so a uId in the request cannot assign the event
    // to somebody else.
    const event = newEvent(town.newId('event'), userId, 0, { ...details, uId, eventTime, date });
    town.events.unshift(event);
    return event;
  };

  // isZavu is kept apart from the other changes because it is an action: true starts the stream,
  // false ends one that is on air, and undefined leaves the stream as it is.
  const change = (event: TownEvent, { isZavu, ...changes }: Partial<TownEvent>) => {
    Object.assign(event, changes);
    if (isZavu) {
      const lastModifiedHearBeat = new Date().toISOString();
      // A new slot for each start tells this stream from earlier ones of the same event.
      const currentSlotId = town.newId('slot');
      Object.assign(event, { isZavu, currentSlotId, lastModifiedHearBeat });
      // With its old end time an event that is started again would count as over as soon as it
      // went off air.
      delete event.eventEndTime;
    } else if (isZavu === false && isOnAir(event)) service.end(event);
    return event;
  };

  api.post(
    '/events/create',
    signedIn<Partial<TownEvent>>((host, request) => {
      const { _id, ...body } = withoutOrigin(request.body, originOf(request));
      // The day is rewritten only if one was sent. Otherwise no date key is added, as an undefined
      // one would wipe the stored day in Object.assign.
      const details = { ...body, ...(body.date && { date: dayOf(body.date) }) };
      // The _id decides: with one the host's own event is changed, without one a new event is
      // made.
      const event = _id ? change(findOwn(host, _id), details) : create(host, details);
      return { success: true, message: 'Event saved successfully.', data: recordOf(event) };
    }),
  );

  // Any viewer ends a recording that has played out; all else is its host's to change.
  api.put(
    '/events/edit/:id',
    signedIn<Partial<TownEvent>>((account, request) => {
      // The ids are dropped, so an edit cannot give the event another identity.
      const changes = omit(withoutOrigin(request.body, originOf(request)), ['userId', '_id']);
      const event = find(request.params.id);
      // A request without a title for a video event is taken as the report that it has played out.
      // Its other fields are ignored, and a second report finds the event off air and changes
      // nothing.
      if (changes.title === undefined && event.eventType === 'video') {
        if (isOnAir(event)) service.end(event, account);
      } else {
        findOwn(account, event._id);
        const date = dayOf(changes.date ?? event.date ?? '');
        // This has to come before change, because it measures the move against the day and time
        // that the event still holds.
        const eventTime = movedStart(event, { ...changes, date });
        change(event, { ...changes, date, eventTime });
      }
      return { success: true, message: 'Event updated successfully.' };
    }),
  );

  api.delete(
    '/events/delete/:id',
    signedIn((host, { params }) => {
      // findOwn throws for a missing or foreign event, so splice does not run with an index of -1,
      // which would remove the last event.
      town.events.splice(town.events.indexOf(findOwn(host, params.id)), 1);
      return { success: true, message: 'Event deleted successfully.' };
    }),
  );

  api.get(
    '/events/listbyuserid/:userId',
    open(({ params }) => ({
      success: true,
      message: 'Events found successfully.',
      events: town.events.filter(({ userId }) => userId === params.userId).map(recordOf),
    })),
  );

  api.post(
    '/events/getEventsByUserId',
    signedIn<{ eventType: 'upcoming' | 'past'; limit: number; page?: number }>(
      (host, { body: { eventType, limit, page } }) => {
        // isOver splits the host's events in two, so those on air are listed as upcoming.
        const events = town.events
          .filter((event) => event.uId === host._id && isOver(event) === (eventType === 'past'))
          .map(recordOf);
        return { success: true, eventList: paged(events, page, limit) };
      },
    ),
  );

  /** Some pages take their time: those with "slow" in their address. */
  api.post('/events/validate-url', ({ body }, _response, next) => {
    const { url } = body as { url?: string };
    // next hands the request on to the route below, which has the same path and gives the answer.
    // This one must therefore be registered first.
    setTimeout(next, url?.includes('slow') ? 3000 : 0);
  });

  api.post(
    '/events/validate-url',
    open<{ url: string }>(({ body: { url } }) => {
      // Only the form of the address is tested; nothing is fetched. It needs http or https and a
      // dot with text on both sides, and one containing "missing" plays the part of a dead link.
      const isFound = /^https?:\/\/[^\s/]+\.[^\s]+$/i.test(url) && !url.includes('missing');
      if (!isFound) throw new Refusal('This link leads nowhere.', 422);
      return { success: true, message: 'This link is valid.' };
    }),
  );

  api.post(
    '/liverewardtransaction/zavu-stream-gift-coins',
    signedIn<{ eventId: string; slot_id: string }>((host, { body: { eventId, slot_id } }) => {
      const event = findOwn(host, eventId);
      // The slot must be the current one, so a request left over from an earlier stream of the
      // same event earns nothing.
      if (!isOnAir(event) || event.currentSlotId !== slot_id) {
        throw new Refusal('This event is not live.', 422);
      }
      rewardStream(town, host, event);
      return { success: true, message: 'Reward added successfully.' };
    }),
  );

  return api;
}
