import { Colors } from '../../colors';
import { disc, glyph, picture, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { marks } from '../marks';
import { bank, moneyBag, scenes } from '../scenes';
import { at, atNew } from '../sized';

const { white, primary, gray, black, red, blue, darkGreen, yellowText } = Colors;
const idle = Colors.signUpStepsGrayColor;

/** Seller sign-up, the shop's profile, and its ONDC catalogue, orders and settlements. */
export const seller = {
  OwnerPhotoIcon: at(glyph('mdi:account-tie', primary), 16, 18),
  CityIcon: at(glyph('mdi:city', primary), 16, 18),
  HouseIcon: at(glyph('mdi:home', primary), 16, 18),
  StreetIcon: at(glyph('mdi:sign-direction', primary), 16, 18),
  LandMarkIcon: at(glyph('mdi:map-marker-star', primary), 16, 18),
  PhotoImagesIcon: glyph('mdi:image-plus', primary, 20),
  LocationIconImage: glyph('mdi:crosshairs-gps', white, 18),
  PinIcon: at(glyph('mdi:pin', primary), 18),
  PanCardIcon: at(glyph('mdi:card-account-details', primary), 22, 18),
  VideoGrayIcon: glyph('mdi:video-plus', gray, 32),
  ToviBlueIcon: at(marks.ToviBlueIcon, 50, 25),
  SellerRegistrationBankActiveIcon: at(glyph('mdi:bank', primary), 31, 25),
  SellerRegistrationBankInActiveIcon: at(glyph('mdi:bank', idle), 31, 25),
  SellerRegistrationSellerActiveIcon: at(glyph('mdi:account-tie', primary), 31, 25),
  SellerRegistrationSellerInActiveIcon: at(glyph('mdi:account-tie', idle), 31, 25),
  SellerRegistrationStoreInActiveIcon: at(glyph('mdi:storefront', idle), 31, 25),
  SellerRegistrationGSTIcon: at(drawings.gst, 18, 16),
  ExcalmationBlackBackIcon: at(disc(black, glyph('mdi:exclamation-thick', white)), 12),
  DeleteBinIcon: at(glyph('mdi:trash-can', primary), 18),
  DeleteBinRedIcon: at(glyph('mdi:trash-can', red), 18),
  StoreProfileAddressIcon: at(glyph('mdi:map-marker', blue), 15, 20),
  StoreProfileLockIcon: at(glyph('mdi:lock', gray), 12, 15),

  RewardDeleteIcon: disc(red, glyph('mdi:close-thick', white), 18),
  PlusGraySmallIcon: at(glyph('mdi:plus', gray), 16),
  InfoYellowIcon: glyph('mdi:information', yellowText, 18),
  EditPensilBlackSmallIcon: atNew(glyph('mdi:pencil', black), 12),
  InventoryPendingStatusIcon: drawings.status(glyph('word:PENDING', white), yellowText),
  InventoryActiveStatusIcon: drawings.status(glyph('word:ACTIVE', white), darkGreen),
  InventoryRejectedStatusIcon: drawings.status(glyph('word:REJECTED', white), red),
  InventoryDraftedStatusIcon: drawings.status(glyph('word:DRAFT', white), gray),
  SettlementSettledStatusIcon: drawings.status(glyph('word:SETTLED', white), darkGreen),

  SearchHeaderIcon: glyph('mdi:magnify', gray, 20),
  SellerDashBoardStoreOrdersLargeIcon: at(drawings.storeOrders, 42, 45),
  SellerDashBoardBuyerOrdersLargeIcon: at(picture('emoji:shopping-bags'), 42, 45),
  SellerDashboardTotalIcon: atNew(glyph('mdi:package-variant-closed', primary), 16),
  SellerDashboardInProgressIcon: atNew(glyph('mdi:progress-clock', yellowText), 20),
  SellerDashboardCreatedIcon: atNew(glyph('mdi:cart-plus', blue), 16),
  SellerDashboardCompletedIcon: atNew(glyph('mdi:check-circle', darkGreen), 16),
  SettlementPiggyBankIcon: atNew(glyph('mdi:piggy-bank', '#fbae17'), 35),
  SettlementTotalEarningIcon: atNew(moneyBag, 35),
  SettlementBankReceivedIcon: atNew(bank, 35),
  NewONDCOrderIcon: scenes.newOrder,
  ArrowBackIcon: glyph('mdi:chevron-left', primary, 14),
  ArrowForwardIcon: glyph('mdi:chevron-right', primary, 14),
} satisfies Record<string, Drawing>;
