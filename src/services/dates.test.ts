import { formatDate, formatSpan } from './dates';

it.each([
  ['2024-03-05T15:05:00', '05 March 2024, 3:05 PM'],
  ['2024-03-05T00:05', '05 March 2024, 12:05 AM'],
  [new Date(2024, 11, 31, 9, 30).toISOString(), '31 December 2024, 9:30 AM'],
  ['', ''],
  [undefined, ''],
  ['18:30', ''],
  ['next week 2024', ''],
])('reads %s', (text, shown) => {
  expect(formatDate(text, 'DD MMMM YYYY, h:mm A')).toBe(shown);
});

it.each([
  ['2026-11-20T08:01:30.900Z', '00:01:30'],
  ['2026-11-20T09:02:03.000Z', '01:02:03'],
  ['2026-11-21T09:00:00.000Z', '01:00:00'],
  ['2026-11-20T07:58:00.000Z', '00:00:00'],
  [undefined, '00:00'],
  ['soon', '00:00'],
])('what began at eight and ended at %s took %s', (end, span) => {
  expect(formatSpan('2026-11-20T08:00:00.000Z', end)).toBe(span);
});
