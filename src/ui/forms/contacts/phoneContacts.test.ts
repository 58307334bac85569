/*
 * Checks the search, the sorting and the reading of Indian numbers on a small phone book built in
 * memory.
 */
import type { PhoneContact } from '@/model/records/shops';

import { findContacts, mobileOf } from './phoneContacts';

// Stands in for the platform module, so that the import of phoneContacts needs no device.
jest.mock('@/platform/contacts/contacts', () => ({ readContacts: jest.fn() }));

it('contacts are found by a part of their name or number, in the order of their names', () => {
  const contact = (first_name: string, number: string): PhoneContact => ({
    recordID: first_name,
    first_name,
    numbers: [{ number }],
  });
  const book = [
    contact('', '044 1234'),
    contact('Zoya', '+91 98765-43210'),
    contact('Anil', '98000'),
    contact('108 Ambulance', '102'),
  ];
  const found = (text: string) => findContacts(book, text).map(({ recordID }) => recordID);
  // The contact without a name comes first in the book but sorts last.
  expect(found('')).toEqual(['108 Ambulance', 'Anil', 'Zoya', '']);
  expect(found('zO')).toEqual(['Zoya']);
  // Blanks are dropped on both sides: 9876543 is found in 919876543210.
  expect(found('98765 43')).toEqual(['Zoya']);
  expect(found('108')).toEqual(['108 Ambulance']);
  // The same word with its second letter written as two characters and as one; each spelling must
  // find both.
  const typed = ['\u0915\u0921\u093c\u093e', '\u0915\u095c\u093e'];
  for (const name of typed) {
    for (const text of typed) expect(findContacts([contact(name, '')], text)).toHaveLength(1);
  }
  expect(mobileOf(book[1]!)).toBe('9876543210');
  expect(mobileOf(book[2]!)).toBe('98000');
  // A number with another country's code gives an empty text.
  expect(mobileOf(contact('Tom', '+44 7911 123456'))).toBe('');
});
