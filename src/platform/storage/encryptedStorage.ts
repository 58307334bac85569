import { decrypt, encrypt } from './cipher';
import { storage, type KeyValueStorage } from './storage';

export const storedUnder = (key: string) => `encrypted:${key}`;

/**
 * Only the encryption key is in the system's secure store, whose entries are limited in length;
 * the encrypted records lie in the ordinary storage. Reading a damaged record rejects.
 *
 * Older releases left their records there in plain text, under the plain key. The first reading
 * encrypts them.
 */
export const encryptedStorage: KeyValueStorage = {
  async getItem(key) {
    // In this order: another reader may be moving the record from one key to the other.
    const plain = await storage.getItem(key);
    const sealed = await storage.getItem(storedUnder(key));
    const value = sealed === null ? plain : await decrypt(sealed);
    if (plain !== null && value !== null) {
      // Otherwise the next reading tries again.
      await encryptedStorage.setItem(key, value).catch(() => undefined);
    }
    return value;
  },
  async setItem(key, value) {
    await storage.setItem(storedUnder(key), await encrypt(value));
    await storage.removeItem(key);
  },
  async removeItem(key) {
    await storage.removeItem(key);
    await storage.removeItem(storedUnder(key));
  },
};
