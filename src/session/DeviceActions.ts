import { AppConstants } from '@/model/constants';
import { appVersion } from '@/platform/device/appVersion';
import { inTime } from '@/platform/network/inTime';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { deviceSlice } from '@/state/slices';

/** The start waits for the answer. */
const START_MS = 10_000;

/**
 * Asks whether the service is under maintenance. No answer counts as none, but doesn't end
 * what was announced: servers that are being worked on fail as well.
 */
export const getDeviceMaintenanceFlag = () =>
  request(deviceSlice, {
    loading: AppConstants.DEVICE_EXTRA_DATA_LOADING,
    send: () =>
      inTime(() => ApiService.getMaintenanceFlagApi({ usersAppVersion: appVersion }), START_MS),
    success: ({ maintenanceFlag }) => maintenanceFlag !== undefined,
    write: (reply) => ({ [AppConstants.DEVICE_EXTRA_DATA]: reply }),
  });
