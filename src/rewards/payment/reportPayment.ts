import { AppConstants } from '@/model/constants';
import { orderNumber } from '@/orders/rules';
import { plainRecords } from '@/services/storage';
import { signedIn } from '@/state/signedIn';
import type { AppThunk } from '@/state/store';
import { alertAfterCalls } from '@/state/alertAfterCalls';

import {
  readRewardOrder,
  updateOrderStatusQuietly,
  type UpdateOrderStatus,
} from '../RewardOrderActions';
import { isPayable } from './isPayable';

interface Payment {
  /** The gateway's id. */
  id: string;
  /** The `_id` of the account: the server takes the report from nobody else. */
  payer: string | undefined;
}

/**
 * What was paid, by the orders' `_id`. A payment stands here until the server has taken note of it,
 * and its order for as long as the app runs.
 */
let payments: Partial<Record<string, Payment>> = {};

/** Whether an order is paid, though the server doesn't know. */
export const isUnreported = (orderId: string) => Boolean(payments[orderId]);

/** Whether an order was paid in this app. A page that was read before still offers to pay. */
export const hasPaid = (orderId = '') => orderId in payments;

/** The app can be closed before the server has answered, so the next start needs to know, too. */
function note(orderId: string, payment: Payment | undefined) {
  payments = { ...payments, [orderId]: payment };
  plainRecords.unreportedPayments.set(JSON.stringify(payments)).catch(() => undefined);
}

export const notePayment =
  (orderId: string, id: string): AppThunk =>
  (_dispatch, getState) =>
    note(orderId, { id, payer: signedIn(getState())._id });

/** Resolves with whether the server has taken note. */
export const reportPayment =
  (
    orderId: string,
    updateStatus: UpdateOrderStatus = updateOrderStatusQuietly,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const change = { orderId, razor_pay_trasaction_id: payments[orderId]?.id };
    if (!(await dispatch(updateStatus(change, 'payment-completed')))) return false;
    note(orderId, undefined);
    return true;
  };

/** Tells once that a payment came too late, since nobody can make up for that but the operator. */
const giveUp =
  (orderId: string, { id }: Payment): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const order = (await dispatch(readRewardOrder(orderId)))?.data;
    if (!order || isPayable(order)) return;
    note(orderId, undefined);
    if (order.orderStatus === 'payment-completed') return;
    alertAfterCalls({
      title: AppConstants.OOPS,
      message: `Your payment for order ${orderNumber(order.orderId)} came too late. Please contact us about payment ${id}.`,
    });
  };

/** Makes up for the reports that have failed, or that the app closed upon. */
export const reportEarlierPayments = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const kept = await plainRecords.unreportedPayments.get();
  payments = { ...(JSON.parse(kept ?? '{}') as typeof payments), ...payments };
  const account = signedIn(getState())._id;
  await Promise.all(
    Object.entries(payments).map(async ([orderId, payment]) => {
      if (!payment || payment.payer !== account) return;
      if (!(await dispatch(reportPayment(orderId)))) await dispatch(giveUp(orderId, payment));
    }),
  );
};
