/*
 * Encrypts and decrypts text with one AES key kept in the device's secure store. Both directions
 * wait for `encryptionKey`, which reads the saved key or makes and saves a new one.
 */
import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';

import { createdOnce } from '../createdOnce';

/**
 * Under another name the saved key would not be found, and texts sealed with it could not be
 * opened.
 */
const KEY_NAME = 'storage_key';
// An incoming call reads its records while the phone is locked.
const OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

const encryptionKey = createdOnce(async () => {
  const saved = await SecureStore.getItemAsync(KEY_NAME, OPTIONS);
  if (saved) return AESEncryptionKey.import(saved, 'base64');
  const key = await AESEncryptionKey.generate();
  // Saved before it is returned, so nothing is sealed with a key that failed to be stored.
  await SecureStore.setItemAsync(KEY_NAME, await key.encoded('base64'), OPTIONS);
  return key;
});

export async function encrypt(text: string): Promise<string> {
  const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await encryptionKey());
  return sealed.combined('base64');
}

export async function decrypt(sealed: string): Promise<string> {
  const bytes = await aesDecryptAsync(AESSealedData.fromCombined(sealed), await encryptionKey());
  return new TextDecoder().decode(bytes);
}
