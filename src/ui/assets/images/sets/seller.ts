/*
 * Sizes the seller's pictures and forms the status labels, each a white word handed to
 * drawings.status with its colour; active and settled share darkGreen. The two settlement pictures
 * go through atNew, which uses scaleSizeNew instead of scaleSize, so switching them to at may
 * change their size. The same bank scene also serves the payment options at 25, which is why its
 * size is set here and not in the scene.
 */
import { Colors } from '../../colors';
import { disc, glyph, picture, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { marks } from '../marks';
import { bank, moneyBag, scenes } from '../scenes';
import { at, atNew } from '../sized';

const { white, gray, black, red, darkGreen, yellowText } = Colors;

/** Seller sign-up, the shop's profile, and its ONDC catalogue, orders and settlements. */
export const seller = {
  ToviBlueIcon: at(marks.ToviBlueIcon, 50, 25),
  SellerRegistrationGSTIcon: at(drawings.gst, 18, 16),
  ExcalmationBlackBackIcon: at(disc(black, glyph('mdi:exclamation-thick', white)), 12),

  RewardDeleteIcon: disc(red, glyph('mdi:close-thick', white), 18),
  InventoryPendingStatusIcon: drawings.status(glyph('word:PENDING', white), yellowText),
  InventoryActiveStatusIcon: drawings.status(glyph('word:ACTIVE', white), darkGreen),
  InventoryRejectedStatusIcon: drawings.status(glyph('word:REJECTED', white), red),
  InventoryDraftedStatusIcon: drawings.status(glyph('word:DRAFT', white), gray),
  SettlementSettledStatusIcon: drawings.status(glyph('word:SETTLED', white), darkGreen),

  SellerDashBoardStoreOrdersLargeIcon: at(drawings.storeOrders, 42, 45),
  SellerDashBoardBuyerOrdersLargeIcon: at(picture('emoji:shopping-bags'), 42, 45),
  SettlementTotalEarningIcon: atNew(moneyBag, 35),
  SettlementBankReceivedIcon: atNew(bank, 35),
  NewONDCOrderIcon: scenes.newOrder,
} satisfies Record<string, Drawing>;
