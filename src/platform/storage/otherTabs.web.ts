import { storedUnder } from './encryptedStorage';

/** Tells that another tab has removed a secret record, until the result is called. */
export function watchRemoval(key: string, listener: () => void): () => void {
  const onStorage = (event: StorageEvent) => {
    if (event.key === storedUnder(key) && event.newValue === null) listener();
  };
  window.addEventListener('storage', onStorage);
  return () => window.removeEventListener('storage', onStorage);
}
