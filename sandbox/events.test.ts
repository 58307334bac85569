/*
 * Tests when events are on air, by moving a mocked clock, and the notice of a beginning, over a
 * real WebSocket to a running sandbox. Each test has a sandbox of its own.
 */
import { WebSocket } from 'ws';

import { startSandbox, type Sandbox } from './server';
import { isOnAir, isToCome, newEvent, recording } from './town/watching/events';

const HOUR = 3_600_000;

let sandbox: Sandbox;
beforeEach(async () => {
  sandbox = await startSandbox();
});
afterEach(() => sandbox.close());

it('begins a recording daily by the clock, until a viewer ends it', () => {
  const event = newEvent('daily', 'asha', -HOUR, recording('sweets', 20));
  // Read once, so that every `after` counts from the same moment and not from the last mocked one.
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now');
  const after = (hours: number) => {
    clock.mockReturnValue(now + hours * HOUR);
    return [isOnAir(event), isToCome(event)];
  };
  expect(after(-2)).toEqual([false, true]);
  expect(after(0)).toEqual([true, false]);
  // Ended at hour 0, the event waits at hour 1 for its next start, which is at hour 23, and at
  // hour 24 it is on air again.
  event.eventEndTime = new Date(now).toISOString();
  expect(after(1)).toEqual([false, true]);
  expect(after(24)).toEqual([true, false]);
  clock.mockRestore();
});

it('tells those who asked when an event begins', async () => {
  const { events, buyer, reminders, sessions } = sandbox.town;
  sessions.set('token', { account: buyer, deviceToken: 'phone' });
  reminders[buyer._id] = ['soon'];
  // Half a second ahead, which leaves the socket time to open before the event begins.
  events.push(newEvent('soon', 'asha', 500, { ...recording('sweets', 20), title: 'Kites' }));
  const device = new WebSocket(`${sandbox.origins[0]!.replace('http', 'ws')}/push?token=phone`);
  const notice = await new Promise<string>((resolve) => {
    device.onmessage = ({ data }) => resolve(data as string);
  });
  device.close();
  expect(JSON.parse(notice)).toMatchObject({
    data: { type: 'levent', id: 'soon' },
    notification: { body: 'Kites' },
  });
});
