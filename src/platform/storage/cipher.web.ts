/*
 * Encrypts and decrypts text with AES-GCM under one 256-bit key, which IndexedDB keeps between
 * visits. Both directions wait for that same key. The sealed text is one base64 string with its
 * own IV in front, so `decrypt` needs nothing else but the key.
 */
import { get, update } from 'idb-keyval';

import { createdOnce } from '../createdOnce';

const KEY_NAME = 'storage_key';
const IV_LENGTH = 12;

const encryptionKey = createdOnce(async () => {
  const kept = await get<CryptoKey>(KEY_NAME);
  if (kept) return kept;
  const algorithm = { name: 'AES-GCM', length: 256 };
  // Not extractable: scripts can use the key but can't export its bytes, while IndexedDB can still
  // store the key object itself.
  const created = await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']);
  // One transaction, so that two tabs that start together agree on the key.
  await update<CryptoKey>(KEY_NAME, (saved) => saved ?? created);
  // Read back, since another tab's key may have been saved first; text sealed with `created` would
  // then be unreadable after a reload.
  return (await get<CryptoKey>(KEY_NAME)) ?? created;
});

export async function encrypt(text: string): Promise<string> {
  // A fresh IV for each text: AES-GCM loses its protection when one key meets the same IV twice.
  const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
  const key = await encryptionKey();
  const plain = new TextEncoder().encode(text);
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, plain);
  // 12 bytes make exactly 16 base64 characters without padding, so the joined parts decode as one
  // string.
  return toBase64(iv) + toBase64(new Uint8Array(sealed));
}

export async function decrypt(sealed: string): Promise<string> {
  const bytes = Uint8Array.from(atob(sealed), (char) => char.charCodeAt(0));
  const iv = bytes.subarray(0, IV_LENGTH);
  const key = await encryptionKey();
  const plain = await crypto.subtle.decrypt(
    { name: 'AES-GCM', iv },
    key,
    bytes.subarray(IV_LENGTH),
  );
  return new TextDecoder().decode(plain);
}

function toBase64(bytes: Uint8Array) {
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}
