/*
 * Drives the batching with fake timers and a `fetch` that always rejects: two calls must share one
 * request, and the failure must neither reach the caller nor stop later batches.
 */
import { standInTelemetry } from './standInTelemetry';

jest.mock('../network/standIn', () => ({ standInOrigin: 'https://stand-in.example' }));

test('calls go out together later, and nobody notices when the servers are away', async () => {
  jest.useFakeTimers();
  const send = jest.fn<Promise<Response>, [string, RequestInit]>();
  send.mockRejectedValue(new TypeError('Network request failed'));
  globalThis.fetch = send as typeof fetch;

  standInTelemetry.analytics.logEvent('like');
  // The `undefined` must be left out of `values`; JSON would turn it into null inside an array.
  standInTelemetry.engagement.track('Add money', undefined);
  expect(send).not.toHaveBeenCalled();

  await jest.runAllTimersAsync();
  expect(send).toHaveBeenCalledTimes(1);
  expect(JSON.parse(send.mock.lastCall?.[1].body as string)).toEqual([
    { service: 'analytics', call: 'logEvent', values: ['like'] },
    { service: 'engagement', call: 'track', values: ['Add money'] },
  ]);

  // The failed batch has left the queue and the timer free, so this call starts a batch of its
  // own.
  standInTelemetry.analytics.logEvent('comment');
  await jest.runAllTimersAsync();
  expect(send).toHaveBeenCalledTimes(2);
});
