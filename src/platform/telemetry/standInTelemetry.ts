import { AppState } from 'react-native';

import { standInOrigin } from '../network/standIn';
import type { Telemetry, TelemetryCall } from './telemetry.types';

const BATCH_MS = 1000;

let waiting: TelemetryCall[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

function sendBatch() {
  clearTimeout(timer);
  // `report` starts a timer only while this is undefined; a finished timer left here would hold
  // back every later batch.
  timer = undefined;
  if (!waiting.length) return;
  const body = JSON.stringify(waiting);
  // Emptied before the request has an answer, so calls made meanwhile go into the next batch and
  // none is sent twice.
  waiting = [];
  fetch(`${standInOrigin}/telemetry`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body,
    keepalive: true,
  }).catch(() => undefined);
}

// A page that is left sends nothing later.
AppState.addEventListener('change', (state) => {
  // Sends early, whatever is left of the waiting time; with an empty queue this does nothing.
  if (state !== 'active') sendBatch();
});

const report =
  (service: keyof Telemetry, call: string) =>
  (...values: unknown[]) => {
    if (!standInOrigin) return;
    waiting.push({ service, call, values: values.filter((value) => value !== undefined) });
    // Later calls don't put the sending off: those made at 0, 400 and 900 ms all leave at 1000 ms.
    timer ??= setTimeout(sendBatch, BATCH_MS);
  };

/** Sends what happens in batches, so that no press waits; what doesn't arrive is lost. */
export const standInTelemetry: Telemetry = {
  analytics: { logEvent: report('analytics', 'logEvent') },
  appEvents: { logEvent: report('appEvents', 'logEvent') },
  engagement: {
    track: report('engagement', 'track'),
    signIn: report('engagement', 'signIn'),
    setUser: report('engagement', 'setUser'),
    signOut: report('engagement', 'signOut'),
  },
  crashes: {
    log: report('crashes', 'log'),
    // Turned into text first, because JSON writes an Error as an empty object.
    recordError: (error) => report('crashes', 'recordError')(String(error)),
    setUserId: report('crashes', 'setUserId'),
    setAttributes: report('crashes', 'setAttributes'),
  },
};
