/*
 * Shows events to viewers and records what they do: watch, like, send gifts, comment and leave
 * their details. eventsOf supplies the lookups that both routers here and the hosting API share.
 * The routes change the town's events, comments and likes in place, and report counts, gifts and
 * comments through the event service. A paid gift is counted only after its coins have been spent.
 */
import { omit } from 'es-toolkit/object/omit';
import { pick } from 'es-toolkit/object/pick';
import { union } from 'es-toolkit/array/union';
import { Router } from 'express';

import type { EventLeadRequest } from '@/services/api/endpoints/events';

import type { EventActivity, EventOwner, ZavuComment, ZavuEvent } from '@/model/records/events';

import type { EventService } from '../../events';
import type { Town } from '../../town';
import { spendCoins } from '../../town/payments/coins';
import { isOnAir, isToCome, type EventComment, type TownEvent } from '../../town/watching/events';
import { followersOf } from '../people/follows';
import { handlersFor, Refusal } from '../handlers';
import { paged } from '../paging';

/** In coins. */
const prices: Partial<Record<EventActivity, number>> = {
  heartCount: 1,
  flowerCount: 2,
  cakeCount: 5,
  crakersCount: 10,
};

export function eventsOf(town: Town) {
  const find = (id: string | undefined): TownEvent => {
    const event = town.events.find(({ _id }) => _id === id);
    if (!event) throw new Refusal('This event is not available any more.', 404);
    return event;
  };

  // If the host's account is gone, the fields are undefined and no error is thrown, so the event
  // can still be shown.
  const hostOf = ({ uId }: TownEvent): EventOwner => {
    const { _id, userId, name, photo, userName } =
      town.accounts.find((account) => account._id === uId) ?? {};
    return { _id, userId, name, photo, userName };
  };

  // Whether the event is live is worked out at the time of asking and replaces the stored isZavu,
  // which may be out of date.
  const recordOf = (event: TownEvent): ZavuEvent => ({ ...event, isZavu: isOnAir(event) });

  return { find, hostOf, recordOf };
}

/** The lists of what is live and what is to come, each event with its host. */
export function eventListsApi(town: Town): Router {
  const { open } = handlersFor(town);
  const { hostOf, recordOf } = eventsOf(town);

  // In the lists uId holds the host as an object with his follower counts, while the stored event
  // has the plain id there. Follows are looked up by the event's userId, the account by its uId.
  const withHost = (event: TownEvent): ZavuEvent => {
    const host = omit(hostOf(event), ['userId']);
    const followCount = followersOf(town, event.userId).length;
    const followingCount = town.follows[event.userId ?? '']?.length ?? 0;
    return { ...recordOf(event), uId: { ...host, followCount, followingCount } };
  };

  // Makes a handler from a test. The test runs on each request, so an event moves from one list to
  // the other as its state changes.
  const list = (isListed: (event: TownEvent) => boolean) =>
    open(() => {
      const data = town.events.filter(isListed).map(withHost);
      return { httpCode: 200, responseBody: { message: 'Events found successfully.', data } };
    });

  return Router().get('/events/zavu', list(isOnAir)).get('/events/upcoming', list(isToCome));
}

/** What viewers see of an event and do to it. */
export function eventsApi(town: Town, _calls: unknown, service: EventService): Router {
  const { open, signedIn, accountOf } = handlersFor(town);
  const { find, hostOf, recordOf } = eventsOf(town);
  const api = Router();

  api.post(
    '/events/filtersearch',
    open<{ filter: { isZavu: boolean } }>(({ body: { filter } }) => ({
      success: true,
      events: town.events.map(recordOf).filter(({ isZavu }) => isZavu === filter.isZavu),
    })),
  );

  api.get(
    '/events/list/:id',
    open(({ params }) => {
      const event = find(params.id);
      const user_info = omit(hostOf(event), ['_id', 'userId']);
      return { success: true, events: [{ ...recordOf(event), user_info }] };
    }),
  );

  api.get(
    '/events/getEventById/:id',
    open((request) => {
      const event = find(request.params.id);
      // The marks depend on who is asking, so they are worked out per request and added to the
      // answer, not to the stored event.
      const marks = service.marksOf(event, accountOf(request));
      return { success: true, event: { ...recordOf(event), ...marks } };
    }),
  );

  api.post(
    '/events/updatecounter/:id',
    open<{ action: 'add' | 'sub' }>((request) => {
      const event = find(request.params.id);
      // Whatever is not "add" counts as leaving.
      const change = request.body.action === 'add' ? 1 : -1;
      // The count stops at 0: a "sub" on an event without viewers gives -1, which becomes 0.
      event.viewsCounts = Math.max((event.viewsCounts ?? 0) + change, 0);
      service.tell(event, 'viewsCounts', accountOf(request));
      return { success: true, message: 'Counter updated successfully.' };
    }),
  );

  api.post(
    '/events/eventActivities',
    signedIn<{ eventId: string; activity: EventActivity }>((account, { body }) => {
      const { eventId, activity } = body;
      const event = find(eventId);
      const done = { httpCode: 200, responseBody: { message: 'Activity added successfully.' } };
      // The viewers are counted as they come and go.
      if (activity === 'viewsCounts') return done;

      // Likes are free but count once per account, so a second one is answered as done without
      // raising the count or telling anyone. Other activities are gifts, which can be repeated as
      // long as the coins last.
      if (activity === 'likeCounts') {
        const before = town.wows[account._id] ?? [];
        if (before.includes(eventId)) return done;
        town.wows[account._id] = union(before, [eventId]);
      } else if (
        !spendCoins(town, account, prices[activity] ?? NaN, {
          activity,
          eventId: pick(event, ['title', 'eventTime', 'eventEndTime']),
        })
      ) {
        // The message carries the id of the account that ran out of coins, so listeners can tell
        // whom it concerns. It goes out before the throw, which keeps the gift from being counted
        // below.
        service.tell(event, 'insufficient-coins', account, { userId: account._id });
        throw new Refusal('You have insufficient balance to send this gift.', 422);
      }
      // Reached only by a new like or a paid gift. A cake costs 5 coins but adds 1 to cakeCount.
      event[activity] = (event[activity] ?? 0) + 1;
      service.tell(event, activity, account);
      return done;
    }),
  );

  // Turns a stored comment, which holds only ids, into one with its writer and event. It throws if
  // the event no longer exists, but a missing writer just leaves his fields undefined.
  const commentRecord = ({ _id, comment, ...ids }: EventComment): ZavuComment => {
    const event = find(ids.eventId);
    const host = hostOf(event);
    const writer = town.accounts.find((account) => account._id === ids.userId);
    // The names stored with the event come first, and the host's account fills in only those that
    // are undefined.
    const { hostName = host.name, hostImage = host.photo } = event;
    return {
      _id,
      comment,
      userId: { _id: writer?._id, name: writer?.name, photo: writer?.photo },
      eventId: { _id: event._id, uId: event.uId, hostName, hostImage },
    };
  };

  api.post(
    '/events/listcomment',
    open<{ eventId: string; page: number }>(({ body: { eventId, page } }) => {
      const comments = town.eventComments.filter((comment) => comment.eventId === eventId);
      // Paging comes first, so the lookups in commentRecord run for the comments of one page only.
      const { docs, ...pages } = paged(comments, page);
      return { success: true, data: { docs: docs.map(commentRecord), ...pages } };
    }),
  );

  api.post(
    '/events/addcomment',
    signedIn<{ eventId: string; comment: string }>((account, { body: { eventId, comment } }) => {
      const event = find(eventId);
      if (!comment) throw new Refusal('Please enter comment first!', 422);
      const added = { _id: town.newId('comment'), eventId, userId: account._id, comment };
      // New comments go to the front, so the first page shows the latest.
      town.eventComments.unshift(added);
      // Listeners get the comment in the same form as the list gives it.
      service.tell(event, 'add-comment', account, commentRecord(added));
      return { success: true, message: 'Comment added successfully.' };
    }),
  );

  api.post(
    '/eventLead',
    signedIn<EventLeadRequest>((_account, { body }) => {
      // Called for its refusal: a lead for an unknown event must not be stored.
      find(body.eventId);
      town.eventLeads.push(body);
      return { message: 'eventLead created successfully!' };
    }),
  );

  return api;
}
