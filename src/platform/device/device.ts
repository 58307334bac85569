import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import { createdOnce } from '../createdOnce';
import { storage } from '../storage/storage';

const ID_KEY = 'device_id';

/** What is known of this phone or browser; a browser tells little of it. */
export const device = {
  name: Device.deviceName ?? 'Browser',
  brand: Device.brand ?? Device.osName ?? '',
  model: Device.modelName ?? '',
  /** In lower case, such as "xiaomi". */
  maker: (Device.manufacturer ?? '').toLowerCase(),
  osVersion: Device.osVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
};

const madeUpId = createdOnce(async () => {
  const saved = await storage.getItem(ID_KEY);
  if (saved) return saved;
  const id = randomUUID();
  await storage.setItem(ID_KEY, id);
  return id;
});

/** The system's own id of this phone; a browser, which has none, keeps one that is made up. */
export async function deviceId(): Promise<string> {
  if (Platform.OS === 'android') return Application.getAndroidId();
  const vendorId = Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : null;
  return vendorId ?? madeUpId();
}
