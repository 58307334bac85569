/*
 * Collects the reward and programme pictures, many of them medallions whose tint and size tell one
 * group from another. Pictures that go through at are scaled with scaleSize, whereas those made
 * directly by step, disc or medallion hand their numbers to disc. The satisfies check at the end
 * keeps the exact keys, from which the names of Images are derived; a Record annotation would
 * widen them to string.
 */
import { Colors } from '../../colors';
import { disc, glyph, picture, type Drawing, type GlyphName } from '../drawing';
import { drawings } from '../drawings';
import { marks } from '../marks';
import { moneyBag, scenes, staff } from '../scenes';
import { medallion } from '../signs';
import { at } from '../sized';

const { white, primary } = Colors;
/**
 * The warm tint of the pictures about money and paperwork, here moneyBag and the memo.
 */
const LEMON = '#fff1d6';

/**
 * Purple is medallion's default tint, but it must be spelled out here to reach the size behind it.
 * The call with 'mdi:web' and 44 becomes a disc of 44 with the glyph at a share of 0.64.
 */
const step = (name: GlyphName, size: number) =>
  medallion(glyph(name, primary), Colors.purpleLight, size);

/** Coins and what they buy, earnings, and the buddy and seller programmes. */
export const rewards = {
  ReferEarn: scenes.refer,
  RewardCoinBigIcon: at(drawings.coin, 18),
  RewardCoinIcon: at(drawings.coin, 14),
  RewardCoinLargeIcon: at(drawings.coin, 20),
  CoinSmallIcon: at(drawings.coin, 18),
  RewardCalendarIcon: at(drawings.calendar, 12),
  WWWStepIcon: step('mdi:web', 44),
  CartStepIcon: step('mdi:cart', 44),
  PaymentStepIcon: step('mdi:credit-card', 44),
  RewardLockIcon: disc('rgba(0,0,0,0.45)', glyph('mdi:lock', white), 40),
  RewardNonReturnIcon: step('mdi:package-variant-remove', 40),
  RewardDeliverIcon: step('mdi:truck-delivery', 40),
  RewardOriginalIcon: step('mdi:check-decagram', 40),
  RewardSecureIcon: step('mdi:shield-lock', 40),
  YellowRewardBannerIcon: scenes.rewardBanner,
  CoinHistoryHeartIcon: at(drawings.heart, 35),
  CoinHistoryCakeIcon: at(drawings.cake, 35),
  CoinHistoryCrackerIcon: at(drawings.cracker, 35),
  CoinHistoryFlowerIcon: at(drawings.flower, 35),
  CoinHistorySignUpIcon: at(medallion(glyph('mdi:account-plus', primary)), 54),
  CoinHistoryZavuStreamIcon: at(medallion(picture('emoji:video-camera'), '#dcebff'), 54),
  CoinHistoryCreateOrderIcon: at(drawings.storeOrders, 45),

  IfscIconBankDetailVendor: at(drawings.ifsc, 24, 18),
  BuddyCoinsIcon: medallion(moneyBag, LEMON, 76),
  BuddyGraphIcon: medallion(picture('emoji:chart-increasing'), '#dcebff', 76),
  BuddyZavuIcon: medallion(picture('emoji:movie-camera'), Colors.purpleLight, 76),
  BuddyUploadIcon: medallion(picture('emoji:outbox-tray'), '#d2f9ec', 76),
  ToviBuddyIcon: marks.ToviBuddyIcon,
  VendorRegistration: medallion(picture('emoji:memo'), LEMON, 76),
  VendorStaff: medallion(staff, '#dcebff', 76),
  VendorInvoice: medallion(picture('emoji:receipt'), '#d2f9ec', 76),
  VendorEvent: medallion(picture('emoji:video-camera'), Colors.purpleLight, 76),
} satisfies Record<string, Drawing>;
