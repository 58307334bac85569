/*
 * Records who follows whom and lists people on either side. The one store is follows, where a
 * follower's public id leads to the ids he follows; followers are found by searching it the other
 * way round. Both kinds of list share one handler that differs just in where the ids come from,
 * and two of the helpers also serve profiles and blocks.
 */
import { xor } from 'es-toolkit/array/xor';
import { Router } from 'express';

import type { FollowRecord, UserSummary } from '@/model/records/profiles';

import type { Town } from '../../town';
import { handlersFor, Refusal } from '../handlers';
import { paged } from '../paging';

/** Whether an account follows another; both by their public ids. */
export const isFollowing = ({ follows }: Town, follower = '', other = '') =>
  !!follows[follower]?.includes(other);

/**
 * Goes through all the lists, as followers are not stored: with a following c, and b following c
 * and a, the followers of c are a and b.
 */
export const followersOf = (town: Town, id = '') =>
  Object.keys(town.follows).filter((follower) => isFollowing(town, follower, id));

/** Whether a search means the person. */
export const isNamed = (user: UserSummary | undefined, search: string) =>
  `${user?.name} ${user?.userName}`.toLowerCase().includes(search.toLowerCase());

export function followsApi(town: Town): Router {
  const { open, signedIn } = handlersFor(town);
  const { accounts, follows } = town;
  const api = Router();

  api.post(
    '/accounts/follow/:userId',
    signedIn<{ follow: string }>((account, { params, body: { follow } }) => {
      const isOther = follow !== account.userId && accounts.some(({ userId }) => userId === follow);
      // The path must name the signed-in account and the body somebody else. This has to be
      // settled before the change, since xor would store an unknown id too.
      if (params.userId !== account.userId || !isOther) throw new Refusal('User not found.', 404);
      // The same request follows and unfollows.
      follows[account.userId] = xor(follows[account.userId] ?? [], [follow]);
      return { success: true, message: 'Follow status updated successfully.' };
    }),
  );

  api.post(
    '/accounts/isfollowed',
    signedIn<{ otherUserId: string }>((account, { body }) => ({
      isFollowd: isFollowing(town, account.userId, body.otherUserId),
    })),
  );

  const find = (id: string) => accounts.find(({ userId }) => userId === id);

  /** A page of people, with whether the one who asks follows them. */
  const list = (idsOf: (userId: string) => string[]) =>
    open<undefined>(({ params: { userId = '' }, query }) => {
      // The route is open, so the one who asks is named in the query by tokenUserId; the path says
      // whose list is shown.
      const { page, search = '', tokenUserId } = query;
      const rows = idsOf(userId).map((otherUserId): FollowRecord => {
        // An id without an account still gives a row, just without a name.
        const { userName, name, photo } = find(otherUserId) ?? {};
        const user = { userId: otherUserId, userName, name, photo };
        return { user, otherUserId, isFollow: isFollowing(town, tokenUserId, otherUserId) };
      });
      const wanted = rows.filter(({ user }) => isNamed(user, search));
      return { success: true, message: 'Users found successfully.', data: paged(wanted, page) };
    });

  // The plain list and the search can share a handler, because a missing search fits everyone.
  api.get(
    ['/accounts/my_followers/:userId', '/accounts/followerSearch/:userId'],
    list((userId) => followersOf(town, userId)),
  );
  api.get(
    ['/accounts/my_followings/:userId', '/accounts/followingSearch/:userId'],
    list((userId) => follows[userId] ?? []),
  );

  return api;
}
