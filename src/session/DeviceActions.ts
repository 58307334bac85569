import { appVersion } from '@/platform/device/appVersion';
import { ApiService } from '@/services/api';
import { AppConstants } from '@/state/constants';
import { request } from '@/state/requests';
import { deviceSlice } from '@/state/slices';

/** Asks whether the service is under maintenance. No answer counts as none. */
export const getDeviceMaintenanceFlag = () =>
  request(deviceSlice, {
    loading: AppConstants.DEVICE_EXTRA_DATA_LOADING,
    send: () => ApiService.getMaintenanceFlagApi({ usersAppVersion: appVersion }),
    success: {},
    write: (reply) => ({ [AppConstants.DEVICE_EXTRA_DATA]: reply }),
  });
