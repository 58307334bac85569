import { ApiService } from '@/services/api';
import { AppConstants } from '@/state/constants';
import type { DynamicMessages, ServerSettings } from '@/state/records/settings';
import { request, type Outcome } from '@/state/requests';
import { settingsSlice } from '@/state/slices';

interface SettingsReply {
  setting: ServerSettings;
  dynamicMessages: DynamicMessages;
  pincodes: string[];
}

/** After a failure the earlier settings stay. */
const settingsRequest = {
  send: () => ApiService.SettingsApi<SettingsReply>({ token: '' }),
  success: { success: true },
  write: ({ setting = {}, dynamicMessages = {}, pincodes = [] }: Partial<SettingsReply>) => ({
    [AppConstants.SETTINGS_DATA]: setting,
    [AppConstants.SETTINGS_DATA_DYNAMIC_MESSAGES]: dynamicMessages,
    [AppConstants.SETTINGS_DATA_SERVICEABLE_PINCODES]: pincodes,
  }),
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
