import { Platform } from 'react-native';

import { Utils } from '@/services/utils';

/** Whether the app may know where the device is; says so if somebody has refused it. */
export const mayLocate = () =>
  Platform.OS === 'android'
    ? Utils.checkLocationPermissionsForAndroidRepeatative()
    : Utils.checkLocationPermissionsForIOSRepeatative();
