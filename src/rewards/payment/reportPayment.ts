import { paymentNotes } from '@/payments/notes/paymentNotes';
import type { AppThunk } from '@/state/store';

import { updateOrderStatusQuietly, type UpdateOrderStatus } from '../RewardOrderActions';

/** The orders that were paid, and whether the server knows. */
const paid = new Map<string, boolean>();

/** Whether an order is paid, though the server doesn't know. */
export const isUnreported = (orderId: string) => paid.get(orderId) === false;

/** Whether an order was paid in this app. A page that was read before still offers to pay. */
export const hasPaid = (orderId = '') => paid.has(orderId);

/** Resolves with whether the server has taken note that an order is paid. */
export const reportPayment =
  (
    orderId: string,
    updateStatus: UpdateOrderStatus = updateOrderStatusQuietly,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    paid.set(orderId, false);
    const razor_pay_trasaction_id = (await paymentNotes.read())[orderId]?.id;
    const change = { orderId, razor_pay_trasaction_id };
    const isReported = Boolean(await dispatch(updateStatus(change, 'payment-completed')));
    paid.set(orderId, isReported);
    return isReported;
  };
