/*
 * Checks what a field keeps of typed or pasted text. Each table row pairs a text with the expected
 * string, where undefined means that the text is turned down and an empty string that nothing is
 * left in the field. Digits of other scripts must come out as 0 to 9.
 */
import {
  INDIA,
  mobileNumber,
  typedAmount,
  typedCode,
  typedCount,
  typedDigits,
  typedNumber,
  typedWord,
} from './typedNumbers';

// India's code is dropped only before 5 to 9 or at the end. In 9123456789 a 2 follows the 91, so
// all ten digits stay, while 919876543210 loses its 91. The eleven digits of 91987654321 are no
// complete number yet, but can become one and are kept whole.
it.each([
  ['98765', '+91', '98765'],
  ['98765 43210', '+91', '9876543210'],
  ['+91 98765-43210', '+91', '9876543210'],
  ['919876543210', '+91', '9876543210'],
  ['098765 43210', '+91', '9876543210'],
  ['0091 50000 00001', '+91', '5000000001'],
  ['९८७६५ ४३२१०', '+91', '9876543210'],
  ['+٩١ ۹۸۷۶۵۴۳۲۱۰', '+91', '9876543210'],
  // Typed with the country's code, up to its last digit but one.
  ['91987654321', '+91', '91987654321'],
  ['0987654321', '+91', '0987654321'],
  ['+91', '+91', ''],
  ['+', '+91', ''],
  // One digit too many, and two numbers in one text.
  ['98765432101', '+91', undefined],
  // The code of the country is none before what can't be a mobile number.
  ['9123456789', '+91', '9123456789'],
  ['91234567890', '+91', undefined],
  ['912345678900', '+91', undefined],
  ['98765 43210, 98765 43211', '+91', undefined],
  ['+44 7911 123456', '+91', undefined],
  ['+44 7911 123456', '+44', '7911123456'],
  ['+1 415 555 2671', '+1', '4155552671'],
  ['1512345678901', '+49', undefined],
])('a field keeps of the mobile number "%s" of %s: %s', (text, dialCode, number) => {
  expect(typedNumber(text, dialCode)).toBe(number);
});

// The second number keeps its plus, because only the code asked for is removed, and the last has
// nine digits behind its dialled zero.
it('takes only a complete number of the country for a mobile number', () => {
  expect(mobileNumber('+919876543210', INDIA.dial_code)).toBe('9876543210');
  expect(mobileNumber('+14155552671', INDIA.dial_code)).toBeUndefined();
  expect(mobileNumber('98765', INDIA.dial_code)).toBeUndefined();
  expect(mobileNumber('0987654321', INDIA.dial_code)).toBeUndefined();
});

const pincode = typedDigits(6);
const code = (text: string) => typedCode(text, 6);

// A seventh digit makes a PIN code undefined instead of cutting it. From the message, the first
// run of exactly six digits is taken and the 10 ignored; 123-456 has no such run and is joined
// first.
it.each([
  [pincode, '122 592', '122592'],
  [pincode, '१२२५९२', '122592'],
  [pincode, '1225921', undefined],
  [typedWord(12), '1234 1234 1234', '123412341234'],
  [typedWord(12), '1234 1234 12345', undefined],
  [typedWord(), 'ravi@tovi.example ', 'ravi@tovi.example'],
  [typedAmount, '', ''],
  [typedAmount, '12.', '12.'],
  [typedAmount, '१२.५०', '12.50'],
  [typedAmount, '12.505', undefined],
  [typedAmount, '.5', undefined],
  [typedAmount, '1,5', undefined],
  [typedAmount, '1e23', undefined],
  [typedAmount, '999999999.99', '999999999.99'],
  [typedAmount, '1000000000', undefined],
  [typedCount, '12', '12'],
  [typedCount, '5 pcs', '5'],
  [typedCount, '1.5', undefined],
  [code, '12', '12'],
  [code, '१२३-४५६', '123456'],
  [code, '123456 is your code. It is valid for 10 minutes.', '123456'],
  [code, 'Your order 7001 costs 12.50', undefined],
  [code, '1234567', undefined],
])('%p reads "%s" as %s', (read, text, kept) => expect(read(text)).toBe(kept));
