/*
 * Serves profiles, published videos and event reminders. Profiles are asked for by the public
 * userId, but videos and reminders belong to an _id, so the videos route uses find to get from one
 * to the other. Follower counts are worked out on each request.
 */
import { Router } from 'express';

import type { EventReminder, ProfileRecord } from '@/model/records/profiles';

import type { Account, Town } from '../../town';
import { handlersFor, Refusal } from '../handlers';
import { followersOf } from './follows';

export function profilesApi(town: Town): Router {
  const { open, signedIn, accountOf } = handlersFor(town);
  const { accounts, events, follows, reminders, videos } = town;
  const api = Router();

  // Case doesn't matter, and an undefined id matches nobody.
  const find = (id: string | undefined) =>
    accounts.find(({ userId }) => userId.toLowerCase() === id?.toLowerCase());

  // Names the fields that anyone may see, so a new field of Account is not shown to others until
  // it is added here.
  const profileOf = ({ _id, userId, name, userName, photo }: Account): ProfileRecord => ({
    _id,
    userId,
    name,
    userName,
    photo,
    followers_count: followersOf(town, userId).length,
    followings_count: follows[userId]?.length ?? 0,
  });

  api.get(
    '/accounts/detail/:userId',
    open((request) => {
      const account = find(request.params.userId);
      if (!account) throw new Refusal("This user doesn't exist!!!", 404);
      // Compares objects, so accountOf has to return the very entry of accounts and not a copy.
      const isOwn = account === accountOf(request);
      // Spreading false adds nothing, so others get the public part alone. The owner gets his
      // whole account with the counts added.
      return { success: true, user: { ...(isOwn && account), ...profileOf(account) } };
    }),
  );

  api.get(
    '/accounts/videos/:userId/:page',
    open(({ params: { userId } }) => ({
      success: true,
      message: 'Videos found successfully.',
      videos: videos
        .filter(({ madeBy, status }) => madeBy === find(userId)?._id && status === 'Published')
        .slice(0, 30),
    })),
  );

  api.get(
    '/user/notifyMe/:_id',
    open(({ params: { _id = '' } }) => {
      // Starting from the events leaves out reminders whose event no longer exists.
      const saved = events.filter((event) => reminders[_id]?.includes(event._id));
      // uId is split off to find the host and is not sent. Without a host the event is still
      // listed.
      const data = saved.map(({ uId, ...eventData }): EventReminder => {
        const host = accounts.find((account) => account._id === uId);
        const { name, userName, photo, email } = host ?? {};
        return {
          eventData: { ...eventData, user_info: { email } },
          userData: { name, userName, photo },
        };
      });
      return { error: null, data };
    }),
  );

  api.post(
    '/user/notifyMe',
    signedIn<{ eventId: string }>(({ _id }, { body: { eventId } }) => {
      if (!events.some((event) => event._id === eventId))
        throw new Refusal('Event not found.', 404);
      // The Set keeps a repeated request from saving the event twice.
      reminders[_id] = [...new Set([...(reminders[_id] ?? []), eventId])];
      return { success: true, message: 'You will get notification.' };
    }),
  );

  return api;
}
