/*
 * Splits calls between two servers: `callsApi` hands live events to the call service, while
 * `callLogsApi` reads the calls kept in `town.calls`. A live call starts with a 'calling' event;
 * the other events, heartbeats and hang-ups go to the same service under the signed-in account.
 */
import { omit } from 'es-toolkit/object/omit';
import { Router } from 'express';

import type { CallLogEntry, CallPayload } from '@/model/records/calls';

import type { CallService } from '../calls';
import type { Town } from '../town';
import type { LoggedCall } from '../town/calls';
import { handlersFor } from './handlers';
import { paged } from './paging';

/** The call service's own address. */
export function callsApi(town: Town, calls: CallService): Router {
  const { signedIn } = handlersFor(town);
  const api = Router();

  api.post(
    '/call',
    signedIn<CallPayload>((account, request) => {
      const payload = request.body;
      // Only this event places a call, so its reply carries what the service returns; any other
      // event is passed on and echoed back.
      if (payload.event === 'calling') return { data: calls.place(account, payload) };
      const session = town.sessions.get(request.get('authorization') ?? '');
      calls.relay({ ...session, account }, payload);
      return { data: payload };
    }),
  );

  api.post(
    '/call/heartbeat',
    signedIn<CallPayload>((account, { body }) => {
      calls.beat(account, body);
      return { status: 200 };
    }),
  );

  api.post(
    '/call/disconnect',
    signedIn((account) => {
      calls.hangUp(account);
      return { status: 200 };
    }),
  );

  return api;
}

/** The main servers keep the history. */
export function callLogsApi(town: Town): Router {
  const { signedIn } = handlersFor(town);

  // Swaps both ids for what the list shows of the people. An account that is gone gives an empty
  // object, so its call stays in the list without name or picture.
  const entry = ({ userId, vendorId, ...call }: LoggedCall): CallLogEntry => {
    const account = (id: string) => town.accounts.find(({ _id }) => _id === id);
    const { name, photo } = account(userId) ?? {};
    const { storeName, storeLogo } = account(vendorId) ?? {};
    return { ...call, userId: { name, photo }, vendorId: { storeName, storeLogo } };
  };

  return Router().get(
    '/user/calls',
    signedIn((_account, { query: { page, ...filters } }) => {
      // Every parameter except the page must equal the call's field of the same name exactly, so a
      // name that no call has finds nothing.
      const wanted = Object.entries(filters) as [keyof LoggedCall, string][];
      const found = town.calls.filter((call) =>
        wanted.every(([field, value]) => call[field] === value),
      );
      const { docs, totalPages } = paged(found, page);
      // Shops earn with calls, buyers don't.
      const shown = filters.userId ? docs.map((call) => omit(call, ['isReward', 'rPoint'])) : docs;
      // `entry` runs last, because it puts objects where the filters compare plain ids.
      return { message: 'Call history.', data: { docs: shown.map(entry), totalPages } };
    }),
  );
}
