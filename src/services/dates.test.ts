import { formatDate } from './dates';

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
