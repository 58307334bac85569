/*
 * Checks how typed numbers are read, when an order's rows are ready, and how a row words what it
 * lacks.
 */
import { isOrderReady, missingText, wholeNumber } from './goodsForm';

// A text without digits counts as 0, and anything around the digits is dropped.
test.each([
  ['007', 7],
  ['.', 0],
  ['5 pcs', 5],
])('%p counts as %p', (text, count) => expect(wholeNumber(text)).toBe(count));

/**
 * The default price is the text '0', which counts as given; the number 0 and an empty text count
 * as missing.
 */
const row = (index: number, price: string | number = '0', name = 'Fudge') => ({
  index,
  price,
  product_description: name,
});

test.each([
  ['without rows', [], '3', false],
  ['with fewer pieces than rows', [row(0), row(1)], '1', false],
  ['with more pieces than rows', [row(0), row(1)], '5', true],
  ['with a row that has no price', [row(0), row(1, 0)], '2', false],
  ['with a row that has no name', [row(0, '1', '')], '1', false],
])('an order %s', (_, rows, count, isReady) => expect(isOrderReady(rows, count)).toBe(isReady));

test('a row names what it lacks', () => {
  const end = 'required to create an order';
  expect(missingText(row(0, 0, ''))).toBe(`Product Name and Price fields are ${end}`);
  expect(missingText(row(0, ''))).toBe(`Price fields is ${end}`);
  expect(missingText(row(0))).toBe('');
});
