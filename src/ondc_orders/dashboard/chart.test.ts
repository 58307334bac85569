/*
 * Pins that dayLabel drops the month between six and seven days and gives an empty label for an
 * unreadable date.
 */
import { dayLabel } from './OrdersChart';

test.each([
  ['2026-12-07', 6, '07 Dec'],
  ['2026-12-07', 7, '07'],
  ['soon', 3, ''],
])('the bar of %s, one of %i, is called "%s"', (date, days, label) => {
  expect(dayLabel(date, days)).toBe(label);
});
