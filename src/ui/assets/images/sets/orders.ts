import { Colors } from '../../colors';
import { disc, glyph, marked, picture, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { marks } from '../marks';
import { bank, scenes } from '../scenes';
import { greenTick, medallion } from '../signs';
import { at } from '../sized';

const { white, primary, gray, green, red, blue, darkGreen, yellowText } = Colors;

/** Video calls, orders taken in them, their payment and the seller's wallet. */
export const orders = {
  AddressPinIcon: glyph('mdi:map-marker-plus', white, 18),
  SelectedAddressPinIcon: glyph('mdi:map-marker-check', green, 18),
  ToviWhiteLogoIcon: marks.ToviWhiteLogoIcon,
  EndCallIcon: drawings.hangUp,
  MicOffIcon: at(glyph('mdi:microphone-off', white), 18),
  MicOnIcon: at(glyph('mdi:microphone', white), 18),
  VidCallBigIcon: at(drawings.video, 18),
  VideoOffIcon: at(glyph('mdi:video-off', white), 18),
  AgentAddOrder: at(glyph('mdi:cart-plus', primary), 20),
  CallRewardIcon: at(picture('emoji:wrapped-gift'), 10),

  AgentDeliveryTruck: at(glyph('mdi:truck-delivery', primary), 20),
  AgentPaymentInfoBlue: glyph('mdi:information', blue, 14),
  AgentPaymentType: at(glyph('mdi:cash-multiple', primary), 20),
  RemoveBtnIcon: at(disc(red, glyph('mdi:minus-thick', white)), 18),
  AsteriskRedIcon: at(glyph('mdi:asterisk', red), 11),
  OfflineOrderAddressSuggestionIcon: at(glyph('mdi:map-marker-outline', primary), 10),
  LocationPinGrayIcon: at(glyph('mdi:map-marker', gray), 13, 19),

  LogoToviIcon: marks.LogoToviIcon,
  StoreIconApplyVendor: at(glyph('mdi:store', primary), 16, 18),
  AddressIconWithMapIcon: glyph('mdi:map-marker-radius', primary, 22),
  ShoppingBag: glyph('mdi:shopping', white, 22),
  WhiteGiftBigIcon: at(glyph('mdi:gift', white), 22),
  PackageBlueIcon: at(glyph('mdi:package-variant-closed', blue), 50),
  OrderPlacedIcon: at(marked(medallion(picture('emoji:shopping-bags'), '#d2f9ec'), greenTick), 65),
  OrderSuccessBackImageIcon: scenes.orderPlaced,
  ByToviDelivery: at(marks.ByToviDelivery, 46),
  ByOnlinePayment: at(disc(darkGreen, glyph('mdi:credit-card-check', white)), 46),
  ToviDeliveryOnHoldIcon: at(marks.ToviDeliveryOnHoldIcon, 46),
  ToviDeliveryRefundIcon: at(marks.ToviDeliveryRefundIcon, 46),
  OrderCreatedWhatsAppIcon: at(drawings.whatsAppPlain, 21),
  FourStepFormWhatsAppIcon: at(drawings.whatsAppPlain, 26),
  CardIconP: at(picture('emoji:credit-card'), 25),
  UPIIconP: at(drawings.upiTile, 25),
  NetBankingIconP: at(bank, 25),
  WalletIconP: at(glyph('mdi:wallet', '#9a5b34'), 25, 20),
  PayLatterIconP: at(glyph('mdi:calendar-clock', yellowText), 25),
} satisfies Record<string, Drawing>;
