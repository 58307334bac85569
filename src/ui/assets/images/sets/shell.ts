import { Colors } from '../../colors';
import { disc, glyph, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { scenes } from '../scenes';
import { sign } from '../signs';
import { at } from '../sized';

const { white, primary, gray, black, darkGreen } = Colors;

/** Status and control pictures of many features, the drawers and the shell's own pages. */
export const shell = {
  SuccessIcon: sign('#d2f9ec', Colors.alertGreenBtn, 'mdi:check-bold'),
  CrossIcon: drawings.cross('red'),
  CloseBtnIcon: glyph('mdi:close-circle-outline', gray, 22),
  AddAgentDescriptionIcon: at(glyph('mdi:information-outline', primary), 15),
  PhoneWhite: glyph('mdi:phone', white, 15),
  RewardDownArrowIcon: glyph('mdi:chevron-down', gray, 12),
  ErrorImageIcon: drawings.error,
  SuccessTickIcon: glyph('mdi:check-circle-outline', Colors.alertGreenBtn, 60),
  CheckedIconGreenIcon: glyph('mdi:checkbox-marked', darkGreen, 18),
  UncheckedIconblackIcon: glyph('mdi:checkbox-blank-outline', black, 18),
  PhoneCallWhiteIcon: at(drawings.phoneCall, 14),
  CrossFavIcon: glyph('mdi:close', gray, 14),

  VideosIcon: at(glyph('mdi:play-box-multiple', primary), 18),
  AddressIcon: at(glyph('mdi:map-marker', primary), 18),
  HelpIcon: at(glyph('mdi:help-circle', primary), 18),
  ContactUsIcon: at(glyph('mdi:phone-message', primary), 18),
  LogoutIcon: at(glyph('mdi:logout', primary), 18),
  RightArrowIcon: at(glyph('mdi:chevron-right', primary), 8),
  EventIcon: at(glyph('mdi:calendar-star', primary), 18),
  RightArrowGreenIcon: at(disc(Colors.greenType2, glyph('mdi:chevron-right', white)), 15),
  TopShoppingIcon: at(scenes.shopping, 90, 75),
  Upload: at(glyph('mdi:cloud-upload', primary), 18),
  SellerZoneMyStoreProfile: at(glyph('mdi:storefront', primary), 15),
  SellerZoneReceivedOrders: at(glyph('mdi:package-variant-closed', primary), 15),
  CompleteRegistration: at(glyph('mdi:clipboard-check', primary), 15),
  SupportSectionIcon: at(glyph('mdi:face-agent', primary), 15),
  SellerDrawerDashboardIcon: at(glyph('mdi:view-dashboard', primary), 15),
  SellerDrawerCreateNewOrderIcon: at(glyph('mdi:cart-plus', primary), 15),
  SellerDrawerwalletIcon: at(glyph('mdi:wallet', primary), 15),
  FevSellerImages: at(glyph('mdi:heart', primary), 15),
  CallIconImagesIcon: at(glyph('mdi:phone-log', primary), 15),
  WhatsAppOtherIcon: at(drawings.whatsAppRing, 17),
  UnderMaintenanceIcon: scenes.maintenance,
  AddCatalogIcon: at(glyph('mdi:tag-plus', primary), 15),
  DrawerInventoryIcon: at(glyph('mdi:warehouse', primary), 15),
  DrawerOrdersIcon: at(glyph('mdi:shopping', primary), 15),
  DrawerProfileIcon: at(glyph('mdi:account-cog', primary), 15),
  DrawerReturnIcon: at(glyph('mdi:package-up', primary), 15),
  DrawerSettlmentIcon: at(glyph('mdi:bank-transfer', primary), 15),
} satisfies Record<string, Drawing>;
