/*
 * Turns the outcomes that the reward slice records into alerts for the cart. One StatusAlert
 * watches the placing of the order, the other watches two payment statuses, and each has its own
 * function that maps a status to the alert's contents. Closing a success alert calls onFinish,
 * while a failed payment offers onPayAgain.
 */
import { AppConstants } from '@/model/constants';
import { rewardSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import { failureAlert, StatusAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';

import { failedPaymentAlert } from '../payment/failedPaymentAlert';

/**
 * Compared with the whole status message, so a text that differs by one character gets the general
 * failure alert.
 */
const DAILY_LIMIT = 'You can only redeem one product per day.';

const orderAlert = (status: SeenStatus) =>
  status.message === DAILY_LIMIT
    ? {
        description: 'Your daily product redeem limit is reached, please try again tomorrow.',
        alertType: AppConstants.CANCEL,
        isShowSingleBtn: true,
        BtnBackgroundColor: Colors.red,
      }
    : failureAlert(status);

interface CartAlertsProps {
  /**
   * Undefined until an order has been placed.
   */
  orderId: string | undefined;
  onPayAgain: () => void;
  /** Nothing is left to do in the cart. */
  onFinish: () => void;
}

/** Tells how an order and its payment went. */
export function CartAlerts({ orderId, onPayAgain, onFinish }: CartAlertsProps) {
  // Built on each render because it needs the current orderId and callbacks.
  const paymentAlert = (status: SeenStatus) =>
    status.status === AppConstants.SUCCESS
      ? {
          title: AppConstants.SUCCESS,
          description: status.message,
          isShowSingleBtn: true,
          onPressSingleClose: onFinish,
        }
      : failedPaymentAlert(status, orderId, onPayAgain);
  return (
    <>
      <StatusAlert
        slice={rewardSlice}
        field={AppConstants.REWARD_CART_ORDER_REQUEST_STATUS}
        alertFor={orderAlert}
      />
      <StatusAlert
        slice={rewardSlice}
        field={[
          AppConstants.REWARD_CART_ORDER_STATUS_REQUEST_STATUS,
          AppConstants.REWARD_CART_ORDER_TRACK_REQUEST_STATUS,
        ]}
        alertFor={paymentAlert}
      />
    </>
  );
}
