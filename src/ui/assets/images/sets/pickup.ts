/*
 * Resizes shared drawings with at, where one number means a square and two mean width and height,
 * as with the 70 by 45 bag. The payment disc is built at 44 and still passed through at with 44,
 * because that is the step that applies scaleSize.
 */
import { Colors } from '../../colors';
import { disc, glyph, picture, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { at } from '../sized';

const { white, red } = Colors;

/** Pick-up deliveries and the catalogue shop. */
export const pickup = {
  UserPickUpBagIcon: at(drawings.pickUpBag, 70, 45),
  WhatsAppNearByStoreIcon: at(drawings.whatsAppRing, 20),
  WhatsappLargeIcon: at(drawings.whatsAppRing, 24),
  StoreProfileWhatsappIcon: at(drawings.whatsAppRing, 30),
  WhatsAppCircleNew: at(drawings.whatsAppDisc, 24),
  UserPickUpSadSmilyIcon: at(picture('emoji:disappointed-face'), 70),
  UserPickUpDeliveryStatusScoterIcon: at(drawings.scooter, 25),
  DeliveryStatusScoterIcon: at(drawings.scooter, 40),
  VerifiedIcon: at(drawings.verified, 15),
  PhoneCallWhiteLargeIcon: at(drawings.phoneCall, 24),
  UPIPaymentCircleIcon: at(disc('#f1eef8', drawings.upi, 44, 0.74), 44),
  ExclamatoryRedIcon: at(disc(red, glyph('mdi:exclamation-thick', white)), 15),
} satisfies Record<string, Drawing>;
