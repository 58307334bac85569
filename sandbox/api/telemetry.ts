import { Router } from 'express';

import type { TelemetryCall } from '@/platform/telemetry/telemetry.types';

import type { Town } from '../town';

/** Stands in for the analytics, app-event, engagement and crash services. */
export function telemetryApi(town: Town): Router {
  return Router().post('/', (request, response) => {
    town.telemetry.push(...(request.body as TelemetryCall[]));
    response.sendStatus(204);
  });
}
