import { storage } from '../storage/storage';
import type { DeviceContact } from './contacts.types';

const KEY = 'contacts';

/** Contacts that the app keeps itself where it can't read a phone book. */
export const keptContacts = {
  read: async (): Promise<DeviceContact[]> => {
    const saved = await storage.getItem(KEY);
    return saved ? (JSON.parse(saved) as DeviceContact[]) : [];
  },
  write: (contacts: DeviceContact[]) => storage.setItem(KEY, JSON.stringify(contacts)),
  forget: () => storage.removeItem(KEY),
};
