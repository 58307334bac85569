import { type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { at } from '../sized';

/** Sign-in, the profile form, addresses and locations. */
export const accounts = {
  UserAvatarIcon: at(drawings.person, 18),
  UserAvatarSmallIcon: at(drawings.person, 14),
  ErrorDeletionIcon: at(drawings.error, 84),

  CurrentPinIcon: drawings.currentPin,
  LocationBlueIcon: at(drawings.currentPin, 16),
  HomeGrayIcon: drawings.homeGray,
  HomeGrayBigIcon: at(drawings.homeGray, 16),
  WorkGrayIcon: drawings.workGray,
  WorkGrayBigIcon: at(drawings.workGray, 16),
  MapPinGrayIcon: drawings.mapPinGray,
  MapPinGrayBigIcon: at(drawings.mapPinGray, 16),
  ErrorImageGrayIcon: drawings.errorGray,
} satisfies Record<string, Drawing>;
