import { encryptedStorage } from './encryptedStorage';
import type { KeyValueStorage } from './storage';

function memoryStorage(): KeyValueStorage {
  const values = new Map<string, string>();
  return {
    getItem: async (key) => values.get(key) ?? null,
    setItem: async (key, value) => void values.set(key, value),
    removeItem: async (key) => void values.delete(key),
  };
}

/** Browsers encrypt only on https and on the own machine; elsewhere secrets last until a reload. */
export const secureStorage = window.isSecureContext ? encryptedStorage : memoryStorage();
