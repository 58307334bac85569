import { Colors } from '../../colors';
import { glyph, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { at } from '../sized';

const { white, primary, gray, black, skyBlueColor, darkPink, grayType4 } = Colors;

/** Sign-in, the profile form, addresses and locations. */
export const accounts = {
  SearchIcon: glyph('mdi:magnify', primary, 20),
  PhoneIcon: at(glyph('mdi:phone', primary), 18),
  UserAvatarIcon: at(drawings.person, 18),
  UserAvatarSmallIcon: at(drawings.person, 14),
  BirthdayCakeIcon: at(glyph('mdi:cake-variant', primary), 18),
  CalenderIcon: at(glyph('mdi:calendar-month', primary), 18),
  MaleActiveIcon: glyph('mdi:face-man', skyBlueColor, 36),
  MaleInActiveIcon: glyph('mdi:face-man', grayType4, 36),
  FemaleActiveIcon: glyph('mdi:face-woman', darkPink, 36),
  FemaleInActiveIcon: glyph('mdi:face-woman', grayType4, 36),
  LockStoreInfo: at(glyph('mdi:lock', '#707070'), 15),
  ErrorDeletionIcon: at(drawings.error, 84),
  RoundCheckedBoxIcon: at(glyph('mdi:radiobox-marked', primary), 15),
  RoundUnCheckedBoxIcon: at(glyph('mdi:radiobox-blank', gray), 15),

  RemoveIcon: glyph('mdi:trash-can', Colors.red, 15),
  SelectedAddressPinBlackIcon: glyph('mdi:map-marker-check', black, 20),
  CurrentPinIcon: drawings.currentPin,
  LocationBlueIcon: at(drawings.currentPin, 16),
  HomeGrayIcon: drawings.homeGray,
  HomeWhiteIcon: glyph('mdi:home', white, 14),
  HomeGrayBigIcon: at(drawings.homeGray, 16),
  HomePurpleIcon: at(glyph('mdi:home', primary), 16),
  WorkGrayIcon: drawings.workGray,
  WorkWhiteIcon: glyph('mdi:briefcase', white, 14),
  WorkGrayBigIcon: at(drawings.workGray, 16),
  WorkPurpleIcon: at(glyph('mdi:briefcase', primary), 16),
  MapPinGrayIcon: drawings.mapPinGray,
  MapPinWhiteIcon: glyph('mdi:map-marker', white, 14),
  MapPinGrayBigIcon: at(drawings.mapPinGray, 16),
  MapPinPurpleIcon: at(glyph('mdi:map-marker', primary), 16),
  Pencil: glyph('mdi:pencil', primary, 15),
  CloseGrayIcon: at(glyph('mdi:close', gray), 12),
  ErrorImageGrayIcon: drawings.errorGray,
  CustomerAddressOfflineOrderIcon: at(glyph('mdi:map-marker-account', primary), 23),
  AddStoreLocationSearchIcon: at(glyph('mdi:map-search', primary), 18),
  AddressTargetWhiteIcon: at(glyph('mdi:crosshairs-gps', white), 18),
  EditPensilBlackIcon: at(glyph('mdi:pencil', black), 22),
} satisfies Record<string, Drawing>;
