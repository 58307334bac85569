import { decrypt, encrypt } from './cipher';
import { storage, type KeyValueStorage } from './storage';

export const storedUnder = (key: string) => `encrypted:${key}`;

/**
 * Only the encryption key is in the system's secure store, whose entries are limited in length;
 * the encrypted records lie in the ordinary storage. Reading a damaged record rejects.
 */
export const encryptedStorage: KeyValueStorage = {
  async getItem(key) {
    const sealed = await storage.getItem(storedUnder(key));
    return sealed === null ? null : decrypt(sealed);
  },
  async setItem(key, value) {
    await storage.setItem(storedUnder(key), await encrypt(value));
  },
  async removeItem(key) {
    await storage.removeItem(storedUnder(key));
  },
};
