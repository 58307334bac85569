import type { SeenStatus } from '@/state/statuses';
import { failureAlert } from '@/ui/alerts';

import { isUnreported } from './reportPayment';

/** Tells the server again of a payment that it took no note of; the cross leaves it at that. */
export function failedPaymentAlert(status: SeenStatus, orderId = '', onPayAgain: () => void) {
  const alert = failureAlert(status);
  if (!alert || !isUnreported(orderId)) return alert;
  return { ...alert, onPressSingleClose: onPayAgain, isCrossCloseBtn: true };
}
