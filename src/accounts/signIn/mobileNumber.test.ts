/*
 * Checks what typedNumber keeps while somebody types and what mobileNumber accepts as complete.
 */
import { CountryData, type Country } from '@/ui/forms';

import { INDIA, mobileNumber, typedNumber } from './mobileNumber';

const countryOf = (code: string) => CountryData.find((country) => country.code === code) as Country;

// '91987654321' has 11 digits: without 91 only 9 remain, too few for a number, so it is cut to its
// first 10 instead of losing the prefix.
it.each([
  ['98765', 'IN', '98765'],
  ['98765 43210', 'IN', '9876543210'],
  ['+91 98765-43210', 'IN', '9876543210'],
  ['919876543210', 'IN', '9876543210'],
  ['098765 43210', 'IN', '9876543210'],
  // One key too many, in a number that begins like the country's code.
  ['91987654321', 'IN', '9198765432'],
  ['+', 'IN', ''],
  ['+44 7911 123456', 'IN', undefined],
  ['+44 7911 123456', 'GB', '7911123456'],
  ['+1 415 555 2671', 'US', '4155552671'],
  ['1512345678901', 'DE', '151234567890'],
])('keeps of "%s" in %s: %s', (text, code, number) => {
  expect(typedNumber(text, countryOf(code))).toBe(number);
});

// typedNumber keeps the unfinished '98765', but mobileNumber rejects it.
it('takes no number of another country for an Indian one', () => {
  expect(mobileNumber('+919876543210', INDIA)).toBe('9876543210');
  expect(mobileNumber('+14155552671', INDIA)).toBeUndefined();
  expect(mobileNumber('98765', INDIA)).toBeUndefined();
});
