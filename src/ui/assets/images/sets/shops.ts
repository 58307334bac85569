import { Colors } from '../../colors';
import { disc, glyph, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { at } from '../sized';

const { white, primary, black, blue } = Colors;

/** Finding shops, their pages, and listing a new one. */
export const shops = {
  ShareBlackIcon: at(glyph('mdi:share-variant', black), 15),
  FilledStarIcon: at(drawings.star, 8),
  FilledStarBigIcon: at(drawings.star, 28),
  FilledStarGrayBigIcon: at(drawings.starGray, 28),
  FilledStarGrayIcon: at(drawings.starGray, 8),
  PurplePlusIcon: at(drawings.plus, 12),
  PurplePlusIconSmall: at(drawings.plus, 8),
  PlayButtonIcon: disc('rgba(0,0,0,0.45)', glyph('mdi:play', white), 52, 0.5),
  SelectedWhiteIcon: glyph('mdi:check-bold', white, 22),
  AllStoreIcon: glyph('mdi:view-grid', primary, 24),
  DoubleArrowBlackIcon: at(glyph('mdi:chevron-double-right', black), 10),
  SellerRegistrationStoreActiveIcon: at(drawings.storeActive, 31, 25),
  AddNewStoreSuccessIcon: at(drawings.storeActive, 36, 30),
  AddNewStoreDropDownIcon: at(drawings.dropDown, 14),
  SellerDashBoardDropDownIcon: at(drawings.dropDown, 8),
  AddStoreGoogleSearchIcon: at(glyph('mdi:google', '#4285f4'), 23),
  AddStoreWhiteIcon: at(glyph('mdi:store-plus', white), 23),
  CallCircle: drawings.callDisc,
  CallCircleNew: at(drawings.callDisc, 24),
  ShopDetailsAddressIcon: at(glyph('mdi:map-marker', primary), 12, 15),
  ShopDetailsOfferIcon: at(glyph('mdi:ticket-percent', primary), 16),
  PhoneBlueIcon: at(drawings.phoneBlue, 14),
  StoreProfilePhoneIcon: at(drawings.phoneBlue, 20),
  UPIPaymentIcon: { ...drawings.upi, width: 36, height: 14 },
  UPIPaymenSmalltIcon: at(drawings.upi, 24),
  CopyToClipBoardBlackIcon: glyph('mdi:content-copy', black, 16),
  StoreProfileStoreBlueIcon: at(glyph('mdi:storefront', blue), 20),
  StoreBlueIcon: at(glyph('mdi:storefront', blue), 50),
} satisfies Record<string, Drawing>;
