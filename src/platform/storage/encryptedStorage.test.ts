/*
 * Runs the secure storage on top of the ordinary one and looks at both: what lies under the plain
 * key, what lies under `encrypted:`, and what a reader gets back. The first tests cover new and
 * damaged records. The last group starts from a record in plain text and follows its move to the
 * encrypted key, also when two readers overlap or the encryption fails.
 */
import * as SecureStore from 'expo-secure-store';

import { secureStorage } from './secureStorage';
import { storage } from './storage';

/**
 * The rupee sign doesn't fit in one byte, so the record comes back whole only if the text is
 * turned into bytes and back properly.
 */
const RECORD = JSON.stringify({ token: 'secret', name: 'Café ₹', shops: 'x'.repeat(5000) });

const storedText = () => storage.getItem('encrypted:login');

it('keeps records of any length unreadable, with one key for all that start together', async () => {
  const save = jest.spyOn(SecureStore, 'setItemAsync');
  // Both writes begin before a key exists, so each of them asks for one; a second save would
  // replace the key that the other record was sealed with.
  await Promise.all([secureStorage.setItem('login', RECORD), secureStorage.setItem('call', 'C')]);

  expect(save).toHaveBeenCalledTimes(1);
  expect(atob((await storedText()) ?? '')).not.toContain('secret');
  expect(await secureStorage.getItem('login')).toBe(RECORD);
  expect(await secureStorage.getItem('call')).toBe('C');
});

it('tells a damaged record from one that is not there', async () => {
  await secureStorage.setItem('login', RECORD);
  const text = (await storedText()) ?? '';
  // Four characters give way to four at a multiple of four, so the text stays valid base64 of the
  // same length, and it is left to the decryption to notice the change.
  await storage.setItem('encrypted:login', text.slice(0, 40) + 'AAAA' + text.slice(44));
  await expect(secureStorage.getItem('login')).rejects.toThrow();

  await secureStorage.removeItem('login');
  expect(await secureStorage.getItem('login')).toBeNull();
});

describe('a record that an older release has left in plain text', () => {
  beforeEach(async () => {
    // Clears the encrypted copy of an earlier test, which would otherwise be read in place of the
    // plain record.
    await secureStorage.removeItem('login');
    await storage.setItem('login', RECORD);
  });

  it('is encrypted by its first reader, and found by one that began before', async () => {
    const read = storage.getItem.bind(storage);
    // The outer reader has fetched the plain record when a second reader runs from start to end
    // and moves it. The outer one then still holds the value and finds the sealed copy as well.
    // Had it looked for the sealed copy first, it could have missed both.
    jest.spyOn(storage, 'getItem').mockImplementationOnce(async (key) => {
      const value = await read(key);
      expect(await secureStorage.getItem('login')).toBe(RECORD);
      return value;
    });
    expect(await secureStorage.getItem('login')).toBe(RECORD);
    expect(await storage.getItem('login')).toBeNull();
  });

  it('is read as long as it can’t be encrypted', async () => {
    // Fails once: the first reading returns the plain text and leaves it in place, and the second
    // one encrypts and removes it.
    jest.spyOn(crypto.subtle, 'encrypt').mockRejectedValueOnce(new Error('No key'));
    expect(await secureStorage.getItem('login')).toBe(RECORD);
    expect(await secureStorage.getItem('login')).toBe(RECORD);
    expect(await storage.getItem('login')).toBeNull();
  });

  // No reading comes before the change, so the writing or removing itself has to clear the plain
  // key.
  it.each<[string, () => Promise<void>, string | null]>([
    ['saved anew', () => secureStorage.setItem('login', 'new'), 'new'],
    ['removed', () => secureStorage.removeItem('login'), null],
  ])('goes when it is %s', async (_, change, left) => {
    await change();
    expect(await storage.getItem('login')).toBeNull();
    expect(await secureStorage.getItem('login')).toBe(left);
  });
});
