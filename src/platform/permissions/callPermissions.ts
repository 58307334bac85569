import { Platform, TurboModuleRegistry } from 'react-native';

/** Asks at once for all that calls can use, as only Android does. Gives its answer to each. */
export async function requestCallPermissions() {
  if (Platform.OS !== 'android' || !TurboModuleRegistry.get('RNPermissions')) return undefined;
  const { requestMultiple } = await import('react-native-permissions');
  return requestMultiple([
    'android.permission.CAMERA',
    'android.permission.RECORD_AUDIO',
    'android.permission.WRITE_EXTERNAL_STORAGE',
  ]);
}
