import { Platform } from 'react-native';

import { Utils } from '@/services/utils';
import type { AppThunk } from '@/state/store';

import { getCurrentLocation } from '../SearchAddressActions';

/** Android asks for notices since version 13. */
const ASKS_FOR_NOTICES = 33;

/**
 * Asks for the permissions of a first visit, and notes where the device is for the lists of shops.
 * A permission that is only now given counts from the next visit on.
 */
export const noteLocation = (): AppThunk<Promise<void>> => async (dispatch) => {
  const mayLocate = await (Platform.OS === 'ios'
    ? Utils.checkLocationPermissionsForIOS()
    : Utils.checkLocationPermissionsForAndroid());
  if (Number(Platform.Version) >= ASKS_FOR_NOTICES) {
    await Utils.requestNotificationPermissionForAndroid();
  }
  if (mayLocate) await dispatch(getCurrentLocation());
};
