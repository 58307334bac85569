import { Platform } from 'react-native';

import { ToviCommon } from '@/platform/device/locationService';

/** Whether Android's location service is off; nothing where that isn't known. */
export async function isLocationOff(): Promise<boolean | undefined> {
  if (Platform.OS !== 'android') return undefined;
  const answer = await ToviCommon.isLocationPermissionEnabled().catch(() => undefined);
  return answer && answer === 'disabled';
}
