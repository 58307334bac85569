/*
 * Keeps who follows whom in `town.follows`, a list of public ids for each follower, which
 * `isFollowing` reads and one route toggles. With [a, b] kept, a request for b leaves [a], and the
 * next one gives [a, b] again.
 */
import { xor } from 'es-toolkit/array/xor';
import { Router } from 'express';

import type { Town } from '../town';
import { handlersFor, Refusal } from './handlers';

/** Whether an account follows another; both by their public ids. */
export const isFollowing = ({ follows }: Town, follower = '', other = '') =>
  !!follows[follower]?.includes(other);

export function followsApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const { accounts, follows } = town;
  const api = Router();

  api.post(
    '/accounts/follow/:userId',
    signedIn<{ follow: string }>((account, { params, body: { follow } }) => {
      // Following oneself is refused as not found, like an id that no account has.
      const isOther = follow !== account.userId && accounts.some(({ userId }) => userId === follow);
      // The path must name the signed-in account, so nobody changes another's list.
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

  return api;
}
