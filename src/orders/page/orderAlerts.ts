/*
 * Turns a status and its message into the props of an alert, or into undefined when there is
 * nothing to show. The status picks the kind: notices have a single button, while questions go on
 * to onCancel or onPickUp when the user proceeds.
 */
import { AppConstants } from '@/model/constants';
import type { SeenStatus } from '@/state/statuses';
import type { CustomAlertProps } from '@/ui/alerts';

const { DELETE, ERROR, ORDER_STATUS_UPDATE, PHONE_ERROR, SUCCESS } = AppConstants;

interface Answers {
  /** The order has changed, or could not be read or changed. */
  onLeave: () => void;
  onCancel: () => void;
  onPickUp: () => void;
}

/** What the order's page says and asks. */
export function orderAlert(
  { status, message }: SeenStatus,
  { onLeave, onCancel, onPickUp }: Answers,
): CustomAlertProps | undefined {
  // A status without a message shows nothing.
  if (!message) return undefined;
  // The base of the single-button notices; the two questions build their own props.
  const notice = { title: AppConstants.OOPS, description: message, isShowSingleBtn: true };
  switch (status) {
    case SUCCESS:
      return {
        ...notice,
        title: AppConstants.MESSAGE_SUCCESS,
        alertType: AppConstants.SUCCESS_TICK,
        onPressSingleClose: onLeave,
      };
    case ERROR:
      return { ...notice, onPressSingleClose: onLeave };
    // No close handler here: a failed call hasn't changed the order, so the page stays.
    case PHONE_ERROR:
      return notice;
    case DELETE:
      return {
        title: AppConstants.ORDER_DELETE_TITLE,
        description: message,
        alertType: AppConstants.CANCEL,
        onPressProceed: onCancel,
      };
    // The message becomes the title, as the warning text fills the place below it.
    case ORDER_STATUS_UPDATE:
      return {
        title: message,
        alertType: AppConstants.ORDER_DELIVERY,
        showWarning: true,
        warningText: 'You cannot undo this operation',
        onPressProceed: onPickUp,
      };
    default:
      return undefined;
  }
}
