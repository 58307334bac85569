/*
 * Checks how distances are worded and where the single list of charges is cut in two.
 */
import { chargeTables, distanceText } from './charges';

const row = (minDistance: number, maxDistance = 2500) => ({
  minDistance,
  maxDistance,
  deliveryCost: 40,
});

// Both 990 and 995 metres start at 1.00: 0.990 + 0.009 = 0.999 rounds up, and 0.995 + 0.009 =
// 1.004 rounds down.
it.each([
  [0, 1000, '0.01 to 1 km'],
  [500, 1000, '0.51 to 1 km'],
  [990, 1000, '1.00 to 1 km'],
  [995, 1000, '1.00 to 1 km'],
  [1000, 2500, '1.01 to 2.5 km'],
])('names the distance from %i to %i metres', (from, to, text) => {
  expect(distanceText(row(from, to))).toBe(text);
});

it.each([
  [30, 30, 0],
  [120, 50, 70],
])('divides %i rows by the weight of the parcel', (count, light, heavy) => {
  const tables = chargeTables(Array.from({ length: count }, (_, index) => row(index)));
  expect(tables.map(({ rows }) => rows.length)).toEqual([light, heavy]);
});
