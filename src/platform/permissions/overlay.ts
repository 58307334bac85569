import { Platform, TurboModuleRegistry } from 'react-native';

import { storage } from '../storage/storage';
import { isXiaomi } from '../device/maker';
import { openSettings } from './permissions';

const KEY = 'overlay_settings_opened';

/** Whether a person still has to let the app show incoming calls over other apps. */
export async function needsOverlayPermission(): Promise<boolean> {
  if (Platform.OS !== 'android' || !TurboModuleRegistry.get('RNPermissions')) return false;
  // One visit to settings that can't be read counts.
  if (isXiaomi()) return (await storage.getItem(KEY)) === null;
  const { canUseFullScreenIntent } = await import('react-native-permissions');
  return !(await canUseFullScreenIntent());
}

export async function openOverlaySettings(): Promise<void> {
  if (isXiaomi()) {
    await storage.setItem(KEY, 'true');
    await openSettings();
  } else {
    const permissions = await import('react-native-permissions');
    await permissions.openSettings('fullscreen');
  }
}
