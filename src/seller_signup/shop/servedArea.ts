import { AppConstants } from '@/model/constants';
import { getSettingsDataBackGround } from '@/session/SettingsActions';
import { settingsSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Whether couriers come to a shop there. Nothing is known while the list of PIN codes is missing. */
export const isServed =
  (pincode: string): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    const served = () =>
      settingsSlice.read(getState())[AppConstants.SETTINGS_DATA_SERVICEABLE_PINCODES];
    if (!served().length) await dispatch(getSettingsDataBackGround());
    return served().length ? served().includes(pincode) : undefined;
  };
