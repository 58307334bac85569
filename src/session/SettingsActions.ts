import { AppConstants } from '@/model/constants';
import { ApiService, type ReplyOf } from '@/services/api';
import { request, type Outcome } from '@/state/requests';
import { settingsSlice } from '@/state/slices';

/** What the slice keeps of the servers' answer. */
export const settingsOf = ({
  setting = {},
  dynamicMessages = {},
  pincodes = [],
}: Partial<ReplyOf<'SettingsApi'>>) => ({
  [AppConstants.SETTINGS_DATA]: setting,
  [AppConstants.SETTINGS_DATA_DYNAMIC_MESSAGES]: dynamicMessages,
  [AppConstants.SETTINGS_DATA_SERVICEABLE_PINCODES]: pincodes,
});

/** After a failure the earlier settings stay. */
const settingsRequest = {
  send: () => ApiService.SettingsApi({ token: '' }),
  success: { success: true },
  write: settingsOf,
};

export const getSettingsData = (callback?: (outcome: Outcome) => void) =>
  request(settingsSlice, {
    ...settingsRequest,
    loading: AppConstants.SETTINGS_REQUEST_LOADING,
    status: AppConstants.SETTINGS_REQUEST_STATUS,
    callback,
  });

/** Brings the settings up to date without a sign of it. */
export const getSettingsDataBackGround = () => request(settingsSlice, settingsRequest);
