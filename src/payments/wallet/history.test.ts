/*
 * Checks the helpers of the wallet's history: day headings, the filter by tab, the order of a
 * movement and the text of amounts. The tests of headings pass their own "now", so they do not
 * depend on the day they run.
 */
import dayjs from 'dayjs';

import { CheckTodayDate, movementsOf, orderOf, walletAmount } from './history';

// The two ISO times are made from local ones, so they land on the right day only if they are read
// back as local time. The last four keep their own text: an older day, another year, another month
// and something that is no date.
test.each([
  ['2027-03-14', 'Today'],
  ['14 Mar 2027', 'Today'],
  ['13-03-2027', 'Yesterday'],
  [new Date(2027, 2, 14, 0, 15).toISOString(), 'Today'],
  [new Date(2027, 2, 13, 23, 45).toISOString(), 'Yesterday'],
  ['12 Mar 2027', '12 Mar 2027'],
  ['14 Mar 2026', '14 Mar 2026'],
  ['14 Feb 2027', '14 Feb 2027'],
  ['a while ago', 'a while ago'],
])('the movements of %s are headed %s', (date, heading) => {
  // At 23:00, 23:45 of the day before is less than 24 hours ago and still has to be "Yesterday":
  // calendar days count, not hours.
  expect(CheckTodayDate(date, dayjs('2027-03-14T23:00'))).toBe(heading);
});

// 28 February is the day before, but the check of the month comes first and returns the date as it
// is.
test('the last day of another month keeps its date', () => {
  expect(CheckTodayDate('28 Feb 2027', dayjs('2027-03-01'))).toBe('28 Feb 2027');
});

test('a tab has only its own movements, also of the history of another one', () => {
  const sections = [
    { date: 'a', data: [{ status: 'credit' as const }, { status: 'debit' as const }] },
    { date: 'b', data: [{ status: 'credit' as const }] },
  ];
  // Day "b" loses its only movement and must go with it, or its heading would stand over nothing.
  expect(movementsOf(sections, 'debit')).toEqual([{ date: 'a', data: [{ status: 'debit' }] }]);
  expect(movementsOf(undefined, '')).toEqual([]);
});

test.each([
  ['a record', { orderId: 'tovi_7' }, 'tovi_7'],
  ['a list', [{ orderId: 'tovi_7' }, { orderId: 'tovi_8' }], 'tovi_7'],
  ['an id', 'order-7', undefined],
])('an order can arrive as %s', (_, orderId, shown) => {
  expect(orderOf({ status: 'debit', orderId }).orderId).toBe(shown);
});

test('amounts have paise, and nothing is 0', () => {
  expect(['12.5', 45, 0, undefined].map(walletAmount)).toEqual(['12.50', '45.00', '0', '0']);
});
