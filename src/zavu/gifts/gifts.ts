/*
 * Lists the gifts that can be sent, from the cheapest at 1 coin to the dearest at 10, with the
 * counter and the pictures of each. Rising gifts find their picture here by `kind`, so a kind
 * should have a single row.
 */
import type { ReactElement } from 'react';

import { AppConstants } from '@/model/constants';
import type { EventActivity } from '@/model/records/events';
import { Images } from '@/ui/assets';

/**
 * A kind added here needs a row in `gifts` too. The compiler does not ask for it, and the gift
 * would rise without a picture.
 */
export type GiftKind = 'heart' | 'flower' | 'cake' | 'cracker';

export interface ZavuGift {
  kind: GiftKind;
  /** The gift's counter, by which the servers know it. */
  activity: EventActivity;
  /** Coins. */
  cost: number;
  icon: ReactElement;
  bigIcon: ReactElement;
}

export const gifts: readonly ZavuGift[] = [
  {
    kind: 'heart',
    activity: AppConstants.HEART_COUNT,
    cost: 1,
    icon: Images.HeartIcon,
    bigIcon: Images.BigHeartIcon,
  },
  {
    kind: 'flower',
    activity: AppConstants.FLOWER_COUNT,
    cost: 2,
    icon: Images.FlowerIcon,
    bigIcon: Images.BigFlowerIcon,
  },
  {
    kind: 'cake',
    activity: AppConstants.CAKE_COUNT,
    cost: 5,
    icon: Images.CakeIcon,
    bigIcon: Images.BigCakeIcon,
  },
  {
    kind: 'cracker',
    activity: AppConstants.CRACKER_COUNT,
    cost: 10,
    icon: Images.CrackerIcon,
    bigIcon: Images.BigCrackerIcon,
  },
];
