import { picture, type Drawing } from '../drawing';
import { scenes } from '../scenes';
import { scaleSize } from '@/services/utils/sizes';

/** The landing, help and support pages and the buyer's menu. */
export const support = {
  NotificationBellIcon: picture('emoji:bell', 84),
  BuyerZoneTopIcon: { ...scenes.buyerZone, height: scaleSize(160) },
} satisfies Record<string, Drawing>;
