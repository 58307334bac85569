/*
 * Chooses the alert for a request state of the store. Only a success with exactly the message of a
 * placed order shows the coupon's code; everything else, other successes included, goes to
 * failureAlert.
 */
import { AppConstants } from '@/model/constants';
import type { RewardState } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import { failureAlert } from '@/ui/alerts';
import { Strings } from '@/ui/assets';

import { CouponCode } from '../parts/CouponCode';
import { Successes } from '../successes';

/** The code of the coupon that was just unlocked, or what went wrong in the store. */
export function storeAlert(status: SeenStatus, fields: Readonly<RewardState>) {
  if (status.status !== AppConstants.SUCCESS || status.message !== Successes.placed) {
    return failureAlert(status);
  }
  // Anything but a string becomes an empty one, so CouponCode gets a string in every case.
  const code = fields[AppConstants.REWARD_REDEEM_COUPON_UNLOCK_DATA];
  return {
    alertType: AppConstants.SUCCESS_TICK,
    title: Strings.success,
    description: status.message,
    extraComponent: true,
    extraFeild: <CouponCode code={typeof code === 'string' ? code : ''} />,
    isShowSingleBtn: true,
  };
}
