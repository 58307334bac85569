import * as Application from 'expo-application';
import { Platform } from 'react-native';

import { createdOnce } from '../createdOnce';
import { storage } from '../storage/storage';
import { randomId } from './randomId';

const ID_KEY = 'device_id';

const madeUpId = createdOnce(async () => {
  const saved = await storage.getItem(ID_KEY);
  if (saved) return saved;
  const id = randomId();
  await storage.setItem(ID_KEY, id);
  return id;
});

/** The system's own id of this phone; a browser, which has none, keeps one that is made up. */
export async function deviceId(): Promise<string> {
  if (Platform.OS === 'android') return Application.getAndroidId();
  const vendorId = Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : null;
  return vendorId ?? madeUpId();
}
