import { sortBy } from 'es-toolkit/array/sortBy';

import type { PhoneContact } from '@/model/records/shops';
import { readContacts } from '@/platform/contacts/contacts';
import { INDIA, typedNumber } from '@/services/typedNumbers';

/** The phone book as slices hold it. */
export async function loadContacts(): Promise<PhoneContact[]> {
  const contacts = await readContacts();
  return contacts.map((contact) => ({
    first_name: contact.firstName,
    last_name: contact.lastName,
    has_picture: Boolean(contact.thumbnail),
    photo: contact.thumbnail,
    numbers: contact.numbers.map((number) => ({ number })),
    recordID: contact.id,
  }));
}

export const fullName = ({ first_name = '', last_name = '' }: PhoneContact) =>
  `${first_name} ${last_name}`.trim();

export const firstNumber = ({ numbers = [] }: PhoneContact) => numbers[0]?.number ?? '';

/** The contact's Indian number, without the code of the country. */
export const mobileOf = (contact: PhoneContact) =>
  typedNumber(firstNumber(contact), INDIA.dial_code) ?? '';

/** Stands behind every name. */
const LAST = '\uffff';

/** Some keyboards write letters such as "ड़" as two characters, others as one. */
const comparable = (text: string) => text.normalize().toLowerCase();

const PHONE_NUMBER = /^[+\d][\d\s()/.-]*$/;

/** The contacts that a search text means, by their name or one of their numbers. */
export function findContacts(contacts: readonly PhoneContact[], text: string): PhoneContact[] {
  const searched = comparable(text.trim());
  const digits = searched.replace(/\D/g, '');
  const isNumber = PHONE_NUMBER.test(searched);
  const matches = (contact: PhoneContact) =>
    comparable(fullName(contact)).includes(searched) ||
    (isNumber &&
      contact.numbers?.some(({ number = '' }) => number.replace(/\D/g, '').includes(digits)));
  return sortBy(
    contacts.filter((contact) => !searched || matches(contact)),
    [({ first_name }) => first_name || LAST],
  );
}
