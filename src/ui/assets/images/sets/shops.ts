/*
 * Derives several entries from one drawing each, differing in size alone. The gold and grey stars
 * come in the same sizes, 8 and 28, so a rating can swap them without a shift. UPIPaymentIcon sets
 * 36 by 14 on a copy and so bypasses scaleSize, unlike UPIPaymenSmalltIcon, which goes through at.
 */
import { Colors } from '../../colors';
import { disc, glyph, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { at } from '../sized';

const { white } = Colors;

/** Finding shops, their pages, and listing a new one. */
export const shops = {
  FilledStarIcon: at(drawings.star, 8),
  FilledStarBigIcon: at(drawings.star, 28),
  FilledStarGrayBigIcon: at(drawings.starGray, 28),
  FilledStarGrayIcon: at(drawings.starGray, 8),
  PurplePlusIcon: at(drawings.plus, 12),
  PurplePlusIconSmall: at(drawings.plus, 8),
  PlayButtonIcon: disc('rgba(0,0,0,0.45)', glyph('mdi:play', white), 52, 0.5),
  SellerRegistrationStoreActiveIcon: at(drawings.storeActive, 31, 25),
  AddNewStoreSuccessIcon: at(drawings.storeActive, 36, 30),
  AddNewStoreDropDownIcon: at(drawings.dropDown, 14),
  SellerDashBoardDropDownIcon: at(drawings.dropDown, 8),
  CallCircle: drawings.callDisc,
  CallCircleNew: at(drawings.callDisc, 24),
  PhoneBlueIcon: at(drawings.phoneBlue, 14),
  StoreProfilePhoneIcon: at(drawings.phoneBlue, 20),
  UPIPaymentIcon: { ...drawings.upi, width: 36, height: 14 },
  UPIPaymenSmalltIcon: at(drawings.upi, 24),
} satisfies Record<string, Drawing>;
