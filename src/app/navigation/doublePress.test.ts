/*
 * Checks which presses count as the rest of a double one, on a clock that runs on between calls.
 */
import { noteMove } from '@/platform/window/moves';

import { isRestOfDouble } from './doublePress';

const PAGE = {};
let time = 0;
const press = (after: number, pages = PAGE, x = 100) =>
  isRestOfDouble({ time: (time += after), x, y: 100 }, pages);

test('a press is dropped that follows another at once where something has moved', () => {
  press(1000);
  expect(press(100)).toBe(false);
  noteMove();
  expect(press(100)).toBe(true);
  // A dropped press keeps the first one's move count, so a third is dropped too.
  expect(press(100)).toBe(true);
  expect(press(400)).toBe(false);
  noteMove();
  expect(press(100, PAGE, 200)).toBe(false);
  expect(press(100, {}, 200)).toBe(true);
});
