import { Colors } from '../../colors';
import { disc, glyph, picture, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { at } from '../sized';

const { white, primary, gray, red } = Colors;

/** Pick-up deliveries and the catalogue shop. */
export const pickup = {
  UserPickUpBagIcon: at(drawings.pickUpBag, 70, 45),
  LocationGrayIcon: at(glyph('mdi:map-marker', gray), 20),
  UserPickUpParcelWeightIcon: at(glyph('mdi:weight-kilogram', gray), 20),
  UserPickUpParcelDetailIcon: at(glyph('mdi:package-variant-closed', gray), 20),
  UserPickUpParcelValueIcon: at(glyph('mdi:currency-rupee', gray), 16),
  UserPickUpPaymentIcon: at(glyph('mdi:cash-multiple', gray), 20),
  WhatsAppNearByStoreIcon: at(drawings.whatsAppRing, 20),
  WhatsappLargeIcon: at(drawings.whatsAppRing, 24),
  StoreProfileWhatsappIcon: at(drawings.whatsAppRing, 30),
  WhatsAppCircleNew: at(drawings.whatsAppDisc, 24),
  UserPickUpSadSmilyIcon: at(picture('emoji:disappointed-face'), 70),
  UserPickUpCourierAssignIcon: at(glyph('mdi:account-check', primary), 25),
  UserPickUpDeliveryStatusScoterIcon: at(drawings.scooter, 25),
  DeliveryStatusScoterIcon: at(drawings.scooter, 40),
  VerifiedIcon: at(drawings.verified, 15),
  AddStoreEnterAddressIcon: at(glyph('mdi:map-marker', primary), 8, 16),
  AddStoreVideoPlayIcon: at(glyph('mdi:play-circle', red), 14),
  PhoneCallWhiteLargeIcon: at(drawings.phoneCall, 24),
  UPIPaymentCircleIcon: at(disc('#f1eef8', drawings.upi, 44, 0.74), 44),
  ExclamatoryRedIcon: at(disc(red, glyph('mdi:exclamation-thick', white)), 15),
} satisfies Record<string, Drawing>;
