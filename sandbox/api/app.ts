/*
 * Answers a few app-wide questions straight from the town, read afresh on each request, and
 * acknowledges an invite without keeping anything. Only the device token needs a signed-in
 * account.
 */
import { Router } from 'express';

import type { Town } from '../town';
import { handlersFor } from './handlers';

export function appApi(town: Town): Router {
  const { open, signedIn } = handlersFor(town);
  const api = Router();

  api.get(
    '/settings',
    open(() => ({
      success: true,
      setting: town.settings,
      dynamicMessages: town.dynamicMessages,
      pincodes: town.serviceablePincodes,
    })),
  );

  api.post(
    '/accounts/app-maintenance-status',
    open(() => town.maintenance),
  );

  api.post(
    '/user/updateDeviceToken',
    signedIn<{ deviceToken: string }>((_account, request) => {
      const session = town.sessions.get(request.get('authorization') ?? '');
      // The token belongs to the session rather than to the account, so two sessions of one
      // account each keep their own.
      if (session) session.deviceToken = request.body.deviceToken;
      return { success: true, message: 'Device token updated successfully.' };
    }),
  );

  api.post(
    '/invite',
    open(() => ({ success: true, message: 'invite created successfully!' })),
  );

  return api;
}
