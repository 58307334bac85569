/*
 * Asks the settings API for the app settings through the shared request helper, puts the banner
 * list in the landing page slice and then passes the settings of the same reply on for the rest of
 * the app.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { settingsOf } from '@/session/SettingsActions';
import { request } from '@/state/requests';
import { landingPageSlice, updateSettingsUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Reads the settings for the banners that they name. After a failure the earlier banners stay. */
export const bannerImages = (): AppThunk<Promise<void>> => async (dispatch) => {
  const reply = await dispatch(
    request(landingPageSlice, {
      loading: AppConstants.LANDING_PAGE_REQUEST_LOADING,
      status: AppConstants.LANDING_PAGE_REQUEST_STATUS,
      send: () => ApiService.SettingsApi({ token: '' }),
      success: { success: true },
      announce: AppConstants.SUCCESS,
      // A reply without a setting or without landingImages is written as an empty list, so the
      // page can always take its length and index it.
      write: ({ setting }) => ({
        [AppConstants.LANDING_PAGE_BANNER_IMAGES_DATA]: setting?.landingImages ?? [],
      }),
    }),
  );
  if (reply) dispatch(updateSettingsUIConstraints(settingsOf(reply)));
};
