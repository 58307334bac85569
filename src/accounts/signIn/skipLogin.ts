import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { ToviStorage } from '@/services/storage';
import { updateDeviceUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Opens the app to a guest, now and at every start until somebody signs in. */
export const skipLogin = (): AppThunk<Promise<void>> => async (dispatch) => {
  const skipped = { [AppConstants.DEVICE_IS_LOGIN_SKIPPED]: true };
  // Nothing is recorded of guests, so this comes first.
  dispatch(firebaseAnalyticsAction('skip_login'));
  dispatch(updateDeviceUIConstraints(skipped));
  // Without it, only the next start has to ask again.
  await ToviStorage.storeToviSkipLoginScreenData(skipped).catch(() => undefined);
};
