import { storedUnder } from './encryptedStorage';

/** Tells that another tab has changed a secret record, until the result is called. */
export function watchRecord(key: string, listener: () => void): () => void {
  const onStorage = (event: StorageEvent) => {
    if (event.key === storedUnder(key)) listener();
  };
  window.addEventListener('storage', onStorage);
  return () => window.removeEventListener('storage', onStorage);
}
