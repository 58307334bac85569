import { Platform, TurboModuleRegistry } from 'react-native';

import { storage } from '../storage/storage';
import { device } from './device';
import { openSettings } from './permissions';

const KEY = 'overlay_settings_opened';

/** Xiaomi has settings of its own for it, which no app can read: one visit to them counts. */
const hasOwnSettings = () => device.maker === 'xiaomi';

/** Whether a person still has to let the app show incoming calls over other apps. */
export async function needsOverlayPermission(): Promise<boolean> {
  if (Platform.OS !== 'android' || !TurboModuleRegistry.get('RNPermissions')) return false;
  if (hasOwnSettings()) return (await storage.getItem(KEY)) === null;
  const { canUseFullScreenIntent } = await import('react-native-permissions');
  return !(await canUseFullScreenIntent());
}

export async function openOverlaySettings(): Promise<void> {
  if (hasOwnSettings()) {
    await storage.setItem(KEY, 'true');
    await openSettings();
  } else {
    const permissions = await import('react-native-permissions');
    await permissions.openSettings('fullscreen');
  }
}
