import { AppConstants } from '@/model/constants';
import type { OrderStatus } from '@/model/records/orders';
import {
  mayOpenGateway,
  openGateway,
  type GatewayPayment,
  type PayingPage,
} from '@/payments/checkout/openGateway';
import { updateRewardUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import {
  readRewardOrder,
  updateRewardDetailOrderStatus,
  updateRewardDetailOrderTrackingStatus,
  updateRewardOrderStatus,
  updateRewardOrderTrackingStatus,
} from '../RewardOrderActions';
import { isPayable } from './isPayable';
import { hasPaid, isUnreported, notePayment, reportPayment } from './reportPayment';

const { ERROR, REWARD_CART_ORDER_REQUEST_STATUS, REWARD_DETAIL_REQUEST_STATUS } = AppConstants;

interface PaymentPage {
  updateStatus: typeof updateRewardOrderStatus;
  updateTracking: typeof updateRewardOrderTrackingStatus;
  /** Tells the page why there is no payment. */
  status: typeof REWARD_CART_ORDER_REQUEST_STATUS | typeof REWARD_DETAIL_REQUEST_STATUS;
  cancelled: string;
  /** Told when a call or another page has come in between. */
  unopened?: string;
  /** What becomes of the order when a payment fails. Otherwise it can be paid again. */
  failed?: OrderStatus;
}

const pages = {
  cart: {
    updateStatus: updateRewardOrderStatus,
    updateTracking: updateRewardOrderTrackingStatus,
    status: REWARD_CART_ORDER_REQUEST_STATUS,
    cancelled: 'You have cancelled the payment',
    unopened: 'Your order waits to be paid. It is cancelled after 30 minutes.',
  },
  order: {
    updateStatus: updateRewardDetailOrderStatus,
    updateTracking: updateRewardDetailOrderTrackingStatus,
    status: REWARD_DETAIL_REQUEST_STATUS,
    cancelled: 'You have cancelled the payment.',
    failed: 'payment-failed',
  },
} satisfies Record<string, PaymentPage>;

interface ShippingPayment extends GatewayPayment {
  /** The order's `_id`. */
  orderId: string;
  page: PayingPage;
  onOpen?: () => void;
}

/**
 * Takes the money for an order's shipping, once. Resolves with whether it is paid and the server knows;
 * otherwise a status has told why not.
 */
export const payShipping =
  (from: keyof typeof pages, payment: ShippingPayment): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { orderId, page, onOpen, ...checkout } = payment;
    const { updateStatus, updateTracking, status, cancelled, failed, unopened }: PaymentPage =
      pages[from];
    const tellFailure = (message: string) =>
      dispatch(
        updateRewardUIConstraints({ [status]: { status: ERROR, message, isOutcome: true } }),
      );

    async function takeMoney() {
      if (!(await dispatch(updateStatus({ orderId }, 'payment-initiated')))) return;
      if (!dispatch(mayOpenGateway(page))) return unopened && tellFailure(unopened);
      onOpen?.();
      if (!checkout.key) return tellFailure('Please try again');
      const result = await dispatch(openGateway(checkout));
      if (result.status === 'paid') dispatch(notePayment(orderId, result.razorpay_payment_id));
      else if (result.status === 'cancelled') await cancel();
      else await fail(result.description);
    }

    async function cancel() {
      const failed_message = 'Payment cancelled by user';
      await dispatch(updateTracking({ orderId, failed_message }, 'payment-failed'));
      const change = { orderId, trackingStatus: 'payment-failed' };
      if (await dispatch(updateStatus(change, 'order-place'))) tellFailure(cancelled);
    }

    async function fail(failed_message: string) {
      const change = { orderId, failed_message };
      await dispatch(updateTracking(change, 'payment-failed'));
      const isNoted = !failed || (await dispatch(updateStatus(change, failed)));
      if (isNoted) tellFailure(failed_message);
    }

    if (!hasPaid(orderId)) {
      // Another device can have paid or cancelled it.
      const order = (await dispatch(readRewardOrder(orderId, true)))?.data;
      if (order?.orderStatus === 'payment-completed') return true;
      if (!order || isPayable(order)) await takeMoney();
      else tellFailure('This order can not be paid any more.');
    }
    if (isUnreported(orderId)) return dispatch(reportPayment(orderId, updateStatus));
    return hasPaid(orderId);
  };
