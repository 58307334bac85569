import { plainRecords } from '@/services/storage';
import type { AppThunk } from '@/state/store';

import { updateOrderStatusQuietly, type UpdateOrderStatus } from '../RewardOrderActions';

type Payments = Record<string, string | undefined>;

/** Payments that the server has not taken note of yet: the gateway's ids, by the orders' `_id`. */
let unreported: Payments = {};

/** Whether an order is paid, though the server doesn't know. */
export const isUnreported = (orderId: string) => Boolean(unreported[orderId]);

/** Whether the server has just been told. A page that was read before still offers to pay. */
export const isReported = (orderId: string) => orderId in unreported && !isUnreported(orderId);

/** The app can be closed before the server has answered, so the next start needs to know, too. */
export function notePayment(orderId: string, paymentId: string | undefined) {
  unreported = { ...unreported, [orderId]: paymentId };
  plainRecords.unreportedPayments.set(JSON.stringify(unreported)).catch(() => undefined);
}

/** Resolves with whether the server has taken note. */
export const reportPayment =
  (orderId: string, updateStatus: UpdateOrderStatus): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const change = { orderId, razor_pay_trasaction_id: unreported[orderId] };
    if (!(await dispatch(updateStatus(change, 'payment-completed')))) return false;
    notePayment(orderId, undefined);
    return true;
  };

/** Makes up for what was not reported when the app closed. */
export const reportEarlierPayments = (): AppThunk<Promise<void>> => async (dispatch) => {
  const kept = await plainRecords.unreportedPayments.get();
  unreported = { ...(JSON.parse(kept ?? '{}') as Payments), ...unreported };
  const orderIds = Object.keys(unreported).filter(isUnreported);
  await Promise.all(
    orderIds.map((orderId) => dispatch(reportPayment(orderId, updateOrderStatusQuietly))),
  );
};
