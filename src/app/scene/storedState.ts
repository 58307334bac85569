import { delay } from 'es-toolkit/promise/delay';
import { Platform } from 'react-native';

import { AppConstants } from '@/model/constants';
import type { LoginRecord, LoginSide } from '@/model/records/accounts';
import { isConnected } from '@/platform/network/network';
import { openingLink } from '@/platform/outside/openingLink';
import { loadFirst } from '@/services/navigation';
import { plainRecords, ToviStorage } from '@/services/storage';
import { fillProfileForm } from '@/session/signIn/fillProfileForm';
import { recordOf, storedAccount } from '@/session/storedRecords';
import { updateDeviceUIConstraints, updateUserUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { linkedPage } from '../messages/deepLinks';
import { PreLoginScreens, ScreenRegistry } from '../navigation/ScreenRegistry';

/** The screen that comes first, if nothing else is in the way. */
function firstScreen(isSignedIn: boolean, isGuest: boolean, screenType: string | null) {
  if (!isSignedIn && !isGuest) return PreLoginScreens.SigninScreen;
  const isSeller = isSignedIn && screenType === 'seller';
  return isSeller ? ScreenRegistry.SellerDashBoard : ScreenRegistry.Shopping;
}

/** By then it has come up, with what it asks the servers for. */
const LINKED_PAGE_OPENS_IN = 2500;

/** Has the page that a link opens at the start loaded beside the first screen. */
async function loadLinkedPage(account: LoginRecord): Promise<void> {
  const link = await openingLink();
  const page = link && linkedPage(link, account);
  const { preload } = (page && ScreenRegistry[page as keyof typeof ScreenRegistry]) || {};
  if (preload) loadFirst(Promise.all([preload(), delay(LINKED_PAGE_OPENS_IN)]));
}

/**
 * Brings the connection's state and what the device remembers of its user into the store. Resolves
 * when the first screen can be drawn too.
 */
export const loadStoredState = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_ROUTE_LOADING]: true }));

  const [connected, account, skipLogin, skipWelcome, screenType] = await Promise.all([
    isConnected().catch(() => true),
    storedAccount(),
    recordOf(ToviStorage.getToviSkipLoginScreenData()),
    recordOf(ToviStorage.getToviSkipWelcomeScreenData()),
    plainRecords.screenType.get().catch(() => null),
  ]);
  const connection = { [AppConstants.DEVICE_IS_INTERNET_CONNECTED]: connected };
  const isSignedIn = Boolean(account.token);
  const isGuest = skipLogin[AppConstants.DEVICE_IS_LOGIN_SKIPPED] === true;
  // It loads while the server is still asked about maintenance.
  const loaded = firstScreen(isSignedIn, isGuest, screenType).preload?.();
  // Phones have all pages with the app.
  if (Platform.OS === 'web') void loadLinkedPage(account);

  // Other screens read the record, but none waits for it.
  ToviStorage.storeToviInternetData(connection).catch(() => undefined);
  dispatch(fillProfileForm(account));
  dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: isSignedIn ? account : {} }));
  dispatch(
    updateDeviceUIConstraints({
      ...connection,
      [AppConstants.DEVICE_ROUTE_LOADING]: false,
      [AppConstants.DEVICE_IS_LOGGED_IN]: isSignedIn,
      [AppConstants.DEVICE_IS_LOGIN_SKIPPED]: isGuest,
      [AppConstants.DEVICE_IS_WELCOME_SCREEN_SKIPPED]:
        skipWelcome[AppConstants.DEVICE_IS_WELCOME_SCREEN_SKIPPED] === true,
      [AppConstants.DEVICE_LOGIN_SCREEN_TYPE]: (screenType ?? '') as LoginSide | '',
    }),
  );
  await loaded;
};
