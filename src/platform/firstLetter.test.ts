/*
 * Covers a plain name, a leading emoji, and an empty or missing name.
 */
import { firstLetter } from './firstLetter';

test.each([
  ['Asha', 'A'],
  ['🌸 Asha', '🌸'],
  ['', ''],
  [undefined, ''],
])('the letter of %j', (name, letter) => {
  expect(firstLetter(name)).toBe(letter);
});
