import { AppConstants } from '@/model/constants';
import type { OrderStatus } from '@/model/records/orders';
import {
  mayOpenGateway,
  openGateway,
  type GatewayPayment,
  type PayingPage,
} from '@/payments/checkout/openGateway';
import { isHeldUp } from '@/payments/notes/earlierPayments';
import { notePayment, paymentNotes, type NotedPayment } from '@/payments/notes/paymentNotes';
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
import { reportPayment } from './reportPayment';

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
    const tellFailure = (message: string) => {
      dispatch(
        updateRewardUIConstraints({ [status]: { status: ERROR, message, isOutcome: true } }),
      );
      return false;
    };

    async function takeMoney() {
      if (await dispatch(isHeldUp('reward'))) return false;
      if (!(await dispatch(updateStatus({ orderId }, 'payment-initiated')))) return false;
      if (!dispatch(mayOpenGateway(page))) return unopened ? tellFailure(unopened) : false;
      onOpen?.();
      if (!checkout.key) return tellFailure('Please try again');
      const noted = await dispatch(notePayment(orderId, 'reward'));
      const result = await dispatch(openGateway(checkout));
      if (result.status === 'paid') {
        await noted.pay(result.razorpay_payment_id);
        return report(noted);
      }
      noted.drop();
      const isCancelled = result.status === 'cancelled';
      // The earlier payment can still arrive, and must find the order as it was.
      if (noted.isRepeated) return tellFailure(isCancelled ? cancelled : result.description);
      return isCancelled ? cancel() : fail(result.description);
    }

    async function cancel() {
      const failed_message = 'Payment cancelled by user';
      await dispatch(updateTracking({ orderId, failed_message }, 'payment-failed'));
      const change = { orderId, trackingStatus: 'payment-failed' };
      const isNoted = await dispatch(updateStatus(change, 'order-place'));
      return isNoted ? tellFailure(cancelled) : false;
    }

    async function fail(failed_message: string) {
      const change = { orderId, failed_message };
      await dispatch(updateTracking(change, 'payment-failed'));
      const isNoted = !failed || (await dispatch(updateStatus(change, failed)));
      return isNoted ? tellFailure(failed_message) : false;
    }

    async function report({ settle, leave }: NotedPayment) {
      const isReported = await dispatch(reportPayment(orderId, updateStatus));
      if (isReported) settle();
      else leave();
      return isReported;
    }

    // What is paid already, the server is told of.
    if ((await paymentNotes.read())[orderId]?.id) {
      return report(await dispatch(notePayment(orderId, 'reward')));
    }
    // Another device can have paid or cancelled it.
    const order = (await dispatch(readRewardOrder(orderId, true)))?.data;
    if (order?.orderStatus === 'payment-completed') return true;
    if (!order || isPayable(order)) return takeMoney();
    return tellFailure('This order can not be paid any more.');
  };
