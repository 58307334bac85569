/*
 * Checks the arithmetic of event times: when a video ends, which instant a chosen day and time
 * mean, and when an event can be started or changed. Cases that depend on the present fake the
 * clock and give it back at their end. The expected instants are built from local dates, so they
 * hold in whichever time zone the tests run.
 */
import type { ZavuEvent } from '@/model/records/events';
import { noteServerTime } from '@/services/serverClock';

import { dayOf, endTimeOf, eventTimeOf, isDue, isToCome } from './eventTimes';
import { valuesOf as hostValuesOf } from './hostForm';
import { valuesOf as userValuesOf } from './schedule/userEventForm';

// 75,000 ms after 23:59:00 passes midnight to 00:00:15, and 12,999 ms count as 12 whole seconds.
it.each([
  ['18:30:00', undefined, '18:30:00'],
  ['23:59:00', 75_000, '00:00:15'],
  ['23:50:00', 20 * 60_000, '00:10:00'],
  ['10:00:00', 12_999, '10:00:12'],
  ['', 75_000, ''],
])('a video that begins at %j and lasts %j ms is over at %j', (start, duration, end) => {
  expect(endTimeOf(start, { duration })).toBe(end);
});

it('begins on the chosen day by the phone’s clock', () => {
  const day = new Date(2027, 2, 5, 9, 12);
  expect(dayOf(day, 'DD-MM-YYYY')).toBe('05-03-2027');
  const start = new Date(2027, 2, 5, 18, 30).toISOString();
  expect(eventTimeOf(day, '18:30:00')).toBe(start);
  expect(eventTimeOf('2027-03-05', '18:30:00')).toBe(start);
});

it.each([
  ['', '18:30:00'],
  ['2027-03-05', ''],
])('begins now by the servers’ clock without a day or a time: %j %j', (day, time) => {
  // The phone says 03:00 and the server 03:01, so the expected minute shows which clock was used.
  jest.useFakeTimers({ now: Date.UTC(2027, 0, 2, 3) });
  noteServerTime({ headers: new Headers({ Date: 'Sat, 02 Jan 2027 03:01:00 GMT' }) });
  expect(eventTimeOf(day, time)).toBe('2027-01-02T03:01:00.000Z');
  // Takes the minute of difference back while the clock is still faked, so that the tests below
  // don't inherit it.
  noteServerTime({ headers: new Headers({ Date: 'Sat, 02 Jan 2027 03:00:00 GMT' }) });
  jest.useRealTimers();
});

it.each([hostValuesOf, userValuesOf])('an event that is changed keeps its day anywhere', (fill) => {
  const event = { date: '2027-03-05T00:00:00.000Z' } as ZavuEvent;
  expect(fill(event).date).toBe('2027-03-05');
  expect(fill({} as ZavuEvent).date).toBe('');
});

// The window includes its edges: 10 minutes are 600,000 ms and pass, 10.01 are 600,600 and don't.
it.each([
  [-10.01, false],
  [-10, true],
  [10, true],
  [10.01, false],
])('an event that begins in %d minutes can be started: %s', (minutes, canStart) => {
  const now = Date.UTC(2027, 0, 2, 3);
  jest.useFakeTimers({ now });
  expect(isDue({ eventTime: new Date(now + minutes * 60_000).toISOString() })).toBe(canStart);
  jest.useRealTimers();
});

it.each([-60, 60])('an event on air, planned for %d minutes from now, only goes on', (minutes) => {
  const eventTime = new Date(Date.now() + minutes * 60_000).toISOString();
  expect(isDue({ eventTime, isZavu: true })).toBe(true);
  expect(isToCome({ eventTime, isZavu: true })).toBe(false);
});
