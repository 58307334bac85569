/*
 * Blocks and unblocks people for an account and lists them. The lists hold public userIds with the
 * latest block in front; names and photos are looked up on reading.
 */
import { without } from 'es-toolkit/array/without';
import { Router } from 'express';

import type { BlockedUserRecord } from '@/model/records/profiles';

import type { Town } from '../../town';
import { handlersFor, Refusal } from '../handlers';
import { paged } from '../paging';
import { isNamed } from './follows';

export function blocksApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const { accounts, blocked } = town;
  const api = Router();

  api.post(
    '/isblock',
    signedIn<{ userId: string }>((account, { body: { userId } }) => {
      const isOther =
        userId !== account.userId && accounts.some((other) => other.userId === userId);
      if (!isOther) throw new Refusal('User not found.', 404);
      // Taken out before it is put in front, so a repeated block moves the person up and doesn't
      // list him twice: blocking b in [a, b] gives [b, a].
      blocked[account.userId] = [userId, ...without(blocked[account.userId] ?? [], userId)];
      const data = { otherUserId: userId };
      return { success: true, message: 'User has been blocked successfully.', data };
    }),
  );

  api.delete(
    '/isblock/:userId',
    signedIn((account, { params: { userId = '' } }) => {
      blocked[account.userId] = without(blocked[account.userId] ?? [], userId);
      return { success: true, message: 'User has been unblocked successfully.' };
    }),
  );

  api.get(
    ['/isblock', '/isblock/search'],
    signedIn((account, { query: { page, search = '' } }) => {
      const people = (blocked[account.userId] ?? []).map((otherUserId): BlockedUserRecord => {
        // The blocked account may have been removed since. Its row stays, with the id but no name,
        // and can still be unblocked.
        const { userId, userName, name, photo } =
          accounts.find((other) => other.userId === otherUserId) ?? {};
        return { otherUserId, user: { userId, userName, name, photo } };
      });
      // Filtered before paging, so hits beyond the first page of the whole list are found too.
      const wanted = people.filter(({ user }) => isNamed(user, search));
      const data = paged(wanted, page);
      return { success: true, message: 'Blocked users found successfully.', data };
    }),
  );

  return api;
}
