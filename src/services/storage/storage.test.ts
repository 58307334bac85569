/*
 * Checks the device's records through the functions that callers use, looking beneath them into
 * the store where the raw text matters. No test here empties the store first, so what one writes
 * is still there for the next: the first test needs an invite record that nobody has written yet.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { AppConstants } from '@/model/constants';
import { storage } from '@/platform/storage/storage';

import { notebook, plainRecords, ToviStorage } from '.';

/**
 * Ends before the value, so `JSON.parse` throws on it.
 */
const DAMAGED = '{"device_is_login_skipped":';

it('reads an absent or blank record as an empty one', async () => {
  const empty = { status: 'success', response: {} };
  expect(await ToviStorage.getToviInviteId()).toEqual(empty);
  await storage.setItem(AppConstants.TOVI_INVITE_ID_DATA, '');
  expect(await ToviStorage.getToviInviteId()).toEqual(empty);
  expect(await ToviStorage.clearToviLaunchData()).toEqual({ status: 'success' });
});

it('answers with a named field only when it holds something', async () => {
  await ToviStorage.storeToviInternetData({ device_is_internet_connected: false });
  const { response } = await ToviStorage.getToviInternetData('device_is_internet_connected');
  // The stored false is not given as such: the answer falls back to the whole record.
  expect(response).toEqual({ device_is_internet_connected: false });
  await ToviStorage.storeToviInternetData({ device_is_internet_connected: true });
  expect(await ToviStorage.getToviInternetData('device_is_internet_connected')).toEqual({
    status: 'success',
    response: true,
  });
});

it('rejects when a record is damaged, and leaves it as it is', async () => {
  await storage.setItem(AppConstants.TOVI_SKIP_LOGIN_DATA, DAMAGED);
  await expect(ToviStorage.getToviSkipLoginScreenData()).rejects.toMatchObject({ status: 'error' });
  expect(await storage.getItem(AppConstants.TOVI_SKIP_LOGIN_DATA)).toBe(DAMAGED);
});

it('keeps tokens and addresses unreadable on the device', async () => {
  await ToviStorage.storeToviLoginData({ token: 'account-token' });
  await plainRecords.callData.set('{"token":"call-token"}');
  await plainRecords.sentOrders.set('{"address_line1":"Flat 4"}');
  // Lists everything stored, keys as well as values, so a key that contained "token" would fail
  // the check below, too.
  const texts = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(texts.join()).not.toMatch(/token|Flat/);
  expect((await ToviStorage.getToviLoginData()).response).toEqual({ token: 'account-token' });
  expect(await plainRecords.callData.get()).toBe('{"token":"call-token"}');
});

it('remembers notes that the device has no room for, and writes them once it has', async () => {
  const notes = notebook<string>(plainRecords.payments);
  await notes.write('order-1', 'opened');
  const full = new Error('QuotaExceededError');
  const store = jest.spyOn(storage, 'setItem');
  // Both writes fail, so the device still has "opened" for the first order. The notebook holds the
  // two notes in memory and lays them over the stored ones when it reads.
  store.mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  await notes.write('order-1', 'paid');
  await notes.write('order-2', 'opened');
  expect(await notes.read()).toEqual({ 'order-1': 'paid', 'order-2': 'opened' });
  store.mockRejectedValueOnce(full);
  await notes.remove('order-2');
  // Compares the keys because `toEqual` would overlook an `order-2` that is present but undefined.
  expect(Object.keys(await notes.read())).toEqual(['order-1']);
  // Removing an unknown name still writes the record, and this time there is room: the pending
  // "paid" goes along. The new notebook below has no memory of it and can only read it from the
  // device.
  await notes.remove('order-3');
  expect(await notebook<string>(plainRecords.payments).read()).toEqual({ 'order-1': 'paid' });
});
