/*
 * Plays one run of presses through isMeant, in which the clock, the latest press and the count of
 * moves carry over from step to step.
 */
import { noteMove } from '@/platform/window/moves';

import { isMeant } from './doublePress';

let time = 0;
const press = (after: number, x = 100) => isMeant({ time: (time += after), x, y: 100 });

test('a press is dropped that follows another at once where something has moved', () => {
  press(1000);
  expect(press(100)).toBe(true);
  noteMove();
  expect(press(100)).toBe(false);
  expect(press(100)).toBe(false);
  expect(press(400)).toBe(true);
  noteMove();
  expect(press(100, 200)).toBe(true);
});
