/*
 * Gives shared marks, discs and pictures the sizes needed around calls and payments. The four
 * pictures of how an order is delivered or paid use 46, so one can replace another without moving
 * the layout. OrderPlacedIcon is first composed with its badge and then resized as a whole to 65,
 * which keeps badge and medallion in proportion.
 */
import { Colors } from '../../colors';
import { disc, glyph, marked, picture, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { marks } from '../marks';
import { bank, scenes } from '../scenes';
import { greenTick, medallion } from '../signs';
import { at } from '../sized';

/**
 * darkGreen is also the ground of the refund mark, so the online payment disc matches it.
 */
const { white, red, darkGreen } = Colors;

/** Video calls, orders taken in them, their payment and the seller's wallet. */
export const orders = {
  ToviWhiteLogoIcon: marks.ToviWhiteLogoIcon,
  EndCallIcon: drawings.hangUp,
  VidCallBigIcon: at(drawings.video, 18),
  CallRewardIcon: at(picture('emoji:wrapped-gift'), 10),

  RemoveBtnIcon: at(disc(red, glyph('mdi:minus-thick', white)), 18),

  LogoToviIcon: marks.LogoToviIcon,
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
} satisfies Record<string, Drawing>;
