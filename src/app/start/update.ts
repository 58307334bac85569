import { Platform } from 'react-native';

import { AppConstants } from '@/model/constants';
import type { ServerSettings } from '@/model/records/settings';
import { appVersion } from '@/platform/device/appVersion';
import { openAddress } from '@/platform/outside/links';
import { storePages } from '@/services/links/storePages';
import { getSettingsData } from '@/session/SettingsActions';
import { settingsSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** A forced update leaves no way past its alert. */
export type Update = 'forced' | 'optional';

const OPTIONAL_FROM = 3;

const isIos = () => Platform.OS === 'ios';

/** "3.1.2" counts as 312. */
const numberOf = (version = '') => parseInt(version.replaceAll('.', ''), 10) || 0;

/** The update to offer, going by the version that the store has. */
export function offeredUpdate(settings: ServerSettings): Update | undefined {
  const { isHardUpdate, iosVersion, androidVersion } = settings;
  const ahead = numberOf(isIos() ? iosVersion : androidVersion) - numberOf(appVersion);
  if (isHardUpdate === 'true' && ahead > 0) return 'forced';
  return isHardUpdate === 'false' && ahead >= OPTIONAL_FROM ? 'optional' : undefined;
}

/** Fetches the server's settings, which name the store's version. */
export const findUpdate =
  (): AppThunk<Promise<Update | undefined>> => async (dispatch, getState) => {
    const reply = await dispatch(getSettingsData());
    return reply && offeredUpdate(settingsSlice.read(getState())[AppConstants.SETTINGS_DATA]);
  };

/** A forced update has no other way out, so a link that can't be opened is no end. */
export async function openStore({ iosLink, androidLink }: ServerSettings): Promise<void> {
  const [link = '', page] = isIos() ? [iosLink, storePages.ios] : [androidLink, storePages.android];
  if (!(await openAddress(link))) await openAddress(page);
}
