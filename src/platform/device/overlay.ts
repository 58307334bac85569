import { Platform } from 'react-native';

import { openSettings } from './permissions';
import { storage } from '../storage/storage';

const KEY = 'overlay_settings_opened';

/**
 * Whether a person still has to let the app show incoming calls over other apps. Only Android asks
 * for that, and it tells no script the answer: one visit to the settings counts.
 */
export const needsOverlayPermission = async (): Promise<boolean> =>
  Platform.OS === 'android' && (await storage.getItem(KEY)) === null;

export async function openOverlaySettings(): Promise<void> {
  await storage.setItem(KEY, 'true');
  await openSettings();
}
