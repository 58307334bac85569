import { Colors } from '../../colors';
import { glyph, picture, type Drawing } from '../drawing';
import { scenes } from '../scenes';
import { at } from '../sized';
import { scaleSize } from '@/services/utils/sizes';

const { white, primary, gray } = Colors;

/** The landing, help and support pages and the buyer's menu. */
export const support = {
  EmailIcon: at(glyph('mdi:email', primary), 18),
  ShoppingCartIcon: at(glyph('mdi:cart', primary), 18),
  CallIconApplyVendor: at(glyph('mdi:phone', primary), 16, 18),
  CameraPhotoIcon: glyph('mdi:camera-plus', gray, 24),
  privacyPolicyIcon: glyph('mdi:shield-lock', primary, 20),
  refundPolicyIcon: glyph('mdi:cash-refund', primary, 20),
  connectUsIcon: glyph('mdi:phone-message', primary, 20),
  DisclamerIcon: glyph('mdi:alert-octagon', primary, 20),
  DeliveryPolicyIcon: glyph('mdi:truck-delivery', primary, 20),
  TermIcons: glyph('mdi:file-document', primary, 20),
  FaqIcon: glyph('mdi:frequently-asked-questions', primary, 20),
  DrawerMyEventsIcon: at(glyph('mdi:calendar-star', primary), 18),
  StoreIconSellerZoneIcon: glyph('mdi:storefront', primary, 18),
  LeftArrowPrimaryIcon: glyph('mdi:arrow-left', primary, 20),
  NotificationBellIcon: picture('emoji:bell', 84),
  BuyerZoneTopIcon: { ...scenes.buyerZone, height: scaleSize(160) },
  BuyerZoneRightArrowIcon: at(glyph('mdi:chevron-right', white), 6, 10),
} satisfies Record<string, Drawing>;
