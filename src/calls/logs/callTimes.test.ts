/*
 * Checks with tables of examples how callTimes words the moment and the length of a call.
 */
import { callTimes } from './callTimes';

test.each([
  ['2023-03-07T00:05:00', '12:05 AM', '07-MAR-2023'],
  ['2023-03-07T12:00:00', '12:00 PM', '07-MAR-2023'],
  ['2023-03-07T13:07:00', '1:07 PM', '07-MAR-2023'],
  [undefined, '', ''],
])('a call logged at %s reads "%s" and "%s"', (createdAt, time, date) => {
  expect(callTimes({ createdAt })).toMatchObject({ time, date });
});

// Fractions of a second are cut, so 95.9 seconds read 00:01:35. Whole days drop out: 25 hours read
// 01:00:00. Without a start or an end it is 00:00.
test.each([
  ['2023-03-07T10:00:00.000Z', '2023-03-07T10:01:35.900Z', '00:01:35'],
  ['2023-03-07T10:00:00.000Z', '2023-03-08T11:00:00.000Z', '01:00:00'],
  [undefined, '2023-03-07T10:01:35.000Z', '00:00'],
  ['2023-03-07T10:00:00.000Z', undefined, '00:00'],
])('a call from %s to %s lasted %s', (callStartAt, callEndAt, duration) => {
  expect(callTimes({ callStartAt, callEndAt }).duration).toBe(duration);
});
