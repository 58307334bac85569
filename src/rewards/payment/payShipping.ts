import { AppConstants } from '@/model/constants';
import type { OrderStatus } from '@/model/records/orders';
import { openGateway, type GatewayPayment } from '@/payments/checkout/openGateway';
import type { RequestStatus } from '@/state/requestStatus';
import { updateRewardUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import {
  updateRewardDetailOrderStatus,
  updateRewardDetailOrderTrackingStatus,
  updateRewardOrderStatus,
  updateRewardOrderTrackingStatus,
} from '../RewardOrderActions';
import { isReported, isUnreported, notePayment, reportPayment } from './reportPayment';

const { ERROR, REWARD_CART_ORDER_REQUEST_STATUS, REWARD_DETAIL_REQUEST_STATUS, SUCCESS } =
  AppConstants;

interface PaymentPage {
  updateStatus: typeof updateRewardOrderStatus;
  updateTracking: typeof updateRewardOrderTrackingStatus;
  /** Tells the page how it went. */
  status: typeof REWARD_CART_ORDER_REQUEST_STATUS | typeof REWARD_DETAIL_REQUEST_STATUS;
  cancelled: string;
  /** Otherwise the report of the payment says so. */
  paid?: string;
  /** What becomes of the order when a payment fails. Otherwise it can be paid again. */
  failed?: OrderStatus;
}

const pages = {
  cart: {
    updateStatus: updateRewardOrderStatus,
    updateTracking: updateRewardOrderTrackingStatus,
    status: REWARD_CART_ORDER_REQUEST_STATUS,
    cancelled: 'You have cancelled the payment',
  },
  order: {
    updateStatus: updateRewardDetailOrderStatus,
    updateTracking: updateRewardDetailOrderTrackingStatus,
    status: REWARD_DETAIL_REQUEST_STATUS,
    cancelled: 'You have cancelled the payment.',
    paid: 'Payment Successfully completed.',
    failed: 'payment-failed',
  },
} satisfies Record<string, PaymentPage>;

interface ShippingPayment extends GatewayPayment {
  /** The order's `_id`. */
  orderId: string;
  /** Asked before the gateway opens: its page can have been left. */
  isWanted: () => boolean;
  onOpen?: () => void;
}

/** Takes the money for an order's shipping, once. Statuses of the page tell how it went. */
export const payShipping =
  (from: keyof typeof pages, payment: ShippingPayment): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { orderId, isWanted, onOpen, ...checkout } = payment;
    const page: PaymentPage = pages[from];
    const tell = (status: RequestStatus['status'], message: string) =>
      dispatch(updateRewardUIConstraints({ [page.status]: { status, message } }));

    async function takeMoney() {
      if (!(await dispatch(page.updateStatus({ orderId }, 'payment-initiated')))) return;
      if (!isWanted()) return;
      onOpen?.();
      if (!checkout.key) return tell(ERROR, 'Please try again');
      const result = await dispatch(openGateway(checkout));
      if (result.status === 'paid') notePayment(orderId, result.razorpay_payment_id);
      else if (result.status === 'cancelled') await cancel();
      else await fail(result.description);
    }

    async function cancel() {
      const failed_message = 'Payment cancelled by user';
      await dispatch(page.updateTracking({ orderId, failed_message }, 'payment-failed'));
      const change = { orderId, trackingStatus: 'payment-failed' };
      if (await dispatch(page.updateStatus(change, 'order-place'))) tell(ERROR, page.cancelled);
    }

    async function fail(failed_message: string) {
      const change = { orderId, failed_message };
      await dispatch(page.updateTracking(change, 'payment-failed'));
      const isNoted = !page.failed || (await dispatch(page.updateStatus(change, page.failed)));
      if (isNoted) tell(ERROR, failed_message);
    }

    if (page.paid && isReported(orderId)) return void tell(SUCCESS, page.paid);
    if (!isUnreported(orderId)) await takeMoney();
    if (!isUnreported(orderId)) return;
    const isNoted = await dispatch(reportPayment(orderId, page.updateStatus));
    if (isNoted && page.paid) tell(SUCCESS, page.paid);
  };
