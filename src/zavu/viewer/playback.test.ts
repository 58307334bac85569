/*
 * Checks where a recording starts and whether it is over, against a fixed local time.
 */
import { playbackAt } from './playback';

const now = new Date(2027, 0, 15, 18, 30, 30);
const at = (day: number, ...time: [hours: number, minutes: number, seconds: number]) =>
  new Date(2027, 0, day, ...time).toISOString();

// The length is rounded to seconds: 29,500 ms becomes 30, not less than the 30 elapsed, while
// 29,499 becomes 29 and is over.
test.each([
  ['begun half a minute ago', at(15, 18, 30, 0), 120_000, 30, false],
  ['of an earlier day', at(2, 18, 30, 0), 120_000, 30, false],
  ['at its very end', at(15, 18, 30, 0), 29_500, 30, false],
  ['over', at(15, 18, 30, 0), 29_499, 30, true],
  ['of unknown length', at(15, 18, 30, 0), undefined, 30, true],
  ['that begins later today', at(15, 20, 0, 0), 120_000, 0, false],
  ['of unknown beginning', undefined, undefined, 0, false],
])('a recording %s', (_, eventTime, duration, startAt, hasEnded) => {
  expect(playbackAt(now, eventTime, duration)).toEqual({ startAt, hasEnded });
});
