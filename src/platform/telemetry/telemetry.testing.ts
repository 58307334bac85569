import { telemetry } from './telemetry';

/** Gathers what a test tells the analytics, app-event, engagement and crash services, in order. */
export function recordTelemetry(): unknown[][] {
  const calls: unknown[][] = [];
  for (const [service, operations] of Object.entries({ ...telemetry })) {
    for (const name of Object.keys(operations)) {
      jest
        .spyOn(operations as Record<string, (...values: unknown[]) => void>, name)
        .mockImplementation((...values) => {
          calls.push([`${service}.${name}`, ...values.filter((value) => value !== undefined)]);
        });
    }
  }
  return calls;
}
