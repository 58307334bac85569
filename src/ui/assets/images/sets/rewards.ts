import { Colors } from '../../colors';
import { disc, glyph, picture, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { marks } from '../marks';
import { medallion, moneyBag, scenes, staff } from '../scenes';
import { at } from '../sized';

const { white, primary, gray, black } = Colors;
const LEMON = '#fff1d6';

/** Coins and what they buy, earnings, and the buddy and seller programmes. */
export const rewards = {
  ReferEarn: scenes.refer,
  RewardCoinBigIcon: at(drawings.coin, 18),
  RewardCoinIcon: at(drawings.coin, 14),
  RewardCoinLargeIcon: at(drawings.coin, 20),
  CoinSmallIcon: at(drawings.coin, 18),
  RewardInfoIcon: glyph('mdi:information-outline', gray, 14),
  RewardInfoMediumIconBlack: at(glyph('mdi:information-outline', black), 10),
  RewardInfoBlackBigIcon: glyph('mdi:information-outline', black, 18),
  RewardInfoBlackIcon: glyph('mdi:information-outline', black, 14),
  RewardCalendarIcon: at(drawings.calendar, 12),
  RewardStepsIcon: glyph('mdi:format-list-numbered', black, 18),
  WWWStepIcon: medallion(glyph('mdi:web', primary), undefined, 44),
  CartStepIcon: medallion(glyph('mdi:cart', primary), undefined, 44),
  PaymentStepIcon: medallion(glyph('mdi:credit-card', primary), undefined, 44),
  RewardLockIcon: disc('rgba(0,0,0,0.45)', glyph('mdi:lock', white), 40),
  RewardNonReturnIcon: medallion(glyph('mdi:package-variant-remove', primary), undefined, 40),
  RewardDeliverIcon: medallion(glyph('mdi:truck-delivery', primary), undefined, 40),
  RewardOriginalIcon: medallion(glyph('mdi:check-decagram', primary), undefined, 40),
  RewardSecureIcon: medallion(glyph('mdi:shield-lock', primary), undefined, 40),
  RewardMapIcon: glyph('mdi:map-marker', primary, 22),
  RewardEmailIcon: at(glyph('mdi:email', primary), 14),
  InfoWhiteIcon: glyph('mdi:information-outline', white, 16),
  YellowRewardBannerIcon: scenes.rewardBanner,
  CoinHistoryHeartIcon: at(drawings.heart, 35),
  CoinHistoryCakeIcon: at(drawings.cake, 35),
  CoinHistoryCrackerIcon: at(drawings.cracker, 35),
  CoinHistoryFlowerIcon: at(drawings.flower, 35),
  CoinHistorySignUpIcon: at(medallion(glyph('mdi:account-plus', primary)), 54),
  CoinHistoryZavuStreamIcon: at(medallion(picture('emoji:video-camera'), '#dcebff'), 54),
  CoinHistoryCreateOrderIcon: at(drawings.storeOrders, 45),

  UserIconBankDetailVendor: at(glyph('mdi:account', primary), 18),
  ChequeIconBankDetailVendor: glyph('mdi:checkbook', primary, 24),
  IfscIconBankDetailVendor: at(drawings.ifsc, 24, 18),
  AccountIconBankDetailVendor: at(glyph('mdi:card-account-details', primary), 24, 18),
  BankIconImage: at(glyph('mdi:bank', primary), 24, 18),
  BuddyCoinsIcon: medallion(moneyBag, LEMON, 76),
  BuddyGraphIcon: medallion(picture('emoji:chart-increasing'), '#dcebff', 76),
  BuddyZavuIcon: medallion(picture('emoji:movie-camera'), undefined, 76),
  BuddyUploadIcon: medallion(picture('emoji:outbox-tray'), '#d2f9ec', 76),
  ToviBuddyIcon: marks.ToviBuddyIcon,
  VendorRegistration: medallion(picture('emoji:memo'), LEMON, 76),
  VendorStaff: medallion(staff, '#dcebff', 76),
  VendorInvoice: medallion(picture('emoji:receipt'), '#d2f9ec', 76),
  VendorEvent: medallion(picture('emoji:video-camera'), undefined, 76),
} satisfies Record<string, Drawing>;
