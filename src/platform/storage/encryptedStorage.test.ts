import * as SecureStore from 'expo-secure-store';

import { secureStorage } from './secureStorage';
import { storage } from './storage';

const RECORD = JSON.stringify({ token: 'secret', name: 'Café ₹', shops: 'x'.repeat(5000) });

const storedText = () => storage.getItem('encrypted:login');

it('keeps records of any length unreadable, with one key for all that start together', async () => {
  const save = jest.spyOn(SecureStore, 'setItemAsync');
  await Promise.all([secureStorage.setItem('login', RECORD), secureStorage.setItem('call', 'C')]);

  expect(save).toHaveBeenCalledTimes(1);
  expect(atob((await storedText()) ?? '')).not.toContain('secret');
  expect(await secureStorage.getItem('login')).toBe(RECORD);
  expect(await secureStorage.getItem('call')).toBe('C');
});

it('tells a damaged record from one that is not there', async () => {
  await secureStorage.setItem('login', RECORD);
  const text = (await storedText()) ?? '';
  await storage.setItem('encrypted:login', text.slice(0, 40) + 'AAAA' + text.slice(44));
  await expect(secureStorage.getItem('login')).rejects.toThrow();

  await secureStorage.removeItem('login');
  expect(await secureStorage.getItem('login')).toBeNull();
});
