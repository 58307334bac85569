import { Platform } from 'react-native';

import type { LoginRecord } from '@/model/records/accounts';
import type { MaintenanceStatus } from '@/model/records/settings';
import { appVersion } from '@/platform/device/appVersion';

export interface Situation {
  user_data: LoginRecord;
  user_logged_in_from_apple: boolean;
  isLogin: boolean;
  isLoginSkipped: boolean;
  /** The stored records are being read, or the server is asked about maintenance. */
  isLoading: boolean;
  is_device_internet_connected: boolean;
  extra_data?: MaintenanceStatus;
}

export type RouteChoice =
  | 'offline'
  | 'loading'
  | 'maintenance'
  | 'sellerProfile'
  | 'buyerProfile'
  | 'preLogin'
  | 'postLogin';

const isIos = () => Platform.OS === 'ios';

/** Maintenance is announced for one version of the app. */
const isInMaintenance = ({ maintenanceFlag, iosVersion, androidVersion }: MaintenanceStatus) =>
  maintenanceFlag === true && (isIos() ? iosVersion : androidVersion) === appVersion;

function lacksProfile({ user_data, user_logged_in_from_apple }: Situation): boolean {
  const { role, isProfileComplete, isProfileSkip } = user_data;
  if ((role !== 'user' && role !== 'influencer') || isProfileComplete) return false;
  if (isIos() && (user_logged_in_from_apple || isProfileSkip)) return false;
  return !(user_data.name && user_data.userName && user_data.phone && user_data.mobile);
}

/** What fills the screen. */
export function chooseRoutes(situation: Situation): RouteChoice {
  const { user_data, isLogin, isLoginSkipped, extra_data } = situation;
  if (!situation.is_device_internet_connected) return 'offline';
  // Its page stays while the server is asked whether it is over.
  if (extra_data && isInMaintenance(extra_data)) return 'maintenance';
  if (situation.isLoading) return 'loading';
  if (!isLogin) return isLoginSkipped ? 'postLogin' : 'preLogin';

  const { role, isProfileComplete, isProfileSkip } = user_data;
  if (role === 'semivendor' && !isProfileComplete && !isProfileSkip) return 'sellerProfile';
  return lacksProfile(situation) ? 'buyerProfile' : 'postLogin';
}
