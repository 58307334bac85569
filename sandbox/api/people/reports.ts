/*
 * Takes reports on events, which can end a broadcast, and hides videos for the person who reports
 * them. Reports gather in one shared list and are counted anew whenever one comes in.
 */
import { union } from 'es-toolkit/array/union';
import { Router } from 'express';

import type { FlagReport } from '@/services/api/endpoints/videos';

import type { EventService } from '../../events';
import type { Town } from '../../town';
import { isOnAir } from '../../town/watching/events';
import { handlersFor, Refusal } from '../handlers';

/** With them, an event goes off the air. */
const MOST_FLAGS = 3;

/** What people found wrong, and what they don't want to see again. */
export function reportsApi(town: Town, _calls: unknown, service: EventService): Router {
  const { signedIn } = handlersFor(town);
  const { hiddenVideos, reports } = town;
  const api = Router();

  api.post(
    '/events/flagEvent',
    signedIn<FlagReport>(({ _id }, { body }) => {
      if (!body.eventId || !body.message) throw new Refusal('Please specify the reason.', 422);
      // Stored before the count, so it counts itself: with two reports there already, this one
      // makes three and reaches MOST_FLAGS.
      reports.push({ ...body, reportedBy: _id });
      const flags = reports.filter(({ eventId }) => eventId === body.eventId);
      const event = town.events.find((event) => event._id === body.eventId);
      // An event off the air is not ended again. If it had its three reports before going on air,
      // the next one ends it.
      if (event && isOnAir(event) && flags.length >= MOST_FLAGS) {
        service.end(event, undefined, 'event-blocked');
      }
      return { success: true, message: 'Reported successfully.' };
    }),
  );

  api.post(
    '/user/reportData',
    signedIn<{ videoId: string }>(({ userId }, { body: { videoId } }) => {
      // Kept by the public userId, unlike reportedBy; union leaves a video reported twice in the
      // list once.
      hiddenVideos[userId] = union(hiddenVideos[userId] ?? [], [videoId]);
      return { success: true, message: 'Video blocked successfully.', data: { videoId } };
    }),
  );

  return api;
}
