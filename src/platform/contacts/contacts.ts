import { Contact, ContactField, requestPermissionsAsync } from 'expo-contacts';

import type { DeviceContact } from './contacts.types';

export type { DeviceContact } from './contacts.types';

const FIELDS = [
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.THUMBNAIL,
  ContactField.PHONES,
] as const;

/** Asks for the permission unless that is decided. */
export const mayReadContacts = async (): Promise<boolean> =>
  (await requestPermissionsAsync()).granted;

export async function readContacts(): Promise<DeviceContact[]> {
  const contacts = await Contact.getAllDetails(FIELDS);
  return contacts.map(({ id, givenName, familyName, thumbnail, phones }) => ({
    id,
    firstName: givenName ?? '',
    lastName: familyName ?? '',
    ...(thumbnail && { thumbnail }),
    numbers: (phones ?? []).flatMap(({ number }) => number ?? []),
  }));
}

/** Lets the person put contacts where the app can read them, if there is no phone book by itself. */
export const addContacts: (() => Promise<void>) | undefined = undefined;
