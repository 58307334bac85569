/*
 * Turns two statuses in the store into alerts: the outcome of sending an application, and the
 * state of one sent earlier. Each StatusAlert hands its status to a function here that returns the
 * alert's props, or undefined when there is no message. The buttons lead to the shop or back to
 * the application form through the two callbacks.
 */
import { AppConstants } from '@/model/constants';
import type { BuddyApplicationStatus } from '@/model/records/earnings';
import { toviBuddySlice, type ToviBuddyState } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import { InvoiceAlert, StatusAlert, type InvoiceAlertProps } from '@/ui/alerts';

const REVIEW = AppConstants.TOVI_BUDDY_GET_REQUEST_STATUS;

const singleButton = { isShowSingleBtn: true, singleBtnTxt: AppConstants.OK };

interface ApplicationAlertsProps {
  /**
   * Gets the rejected application, or an empty object if the reply held none.
   */
  onReApply: (application: BuddyApplicationStatus) => void;
  onShop: () => void;
}

/** Tell of the application that was sent, and of the one that is there already. */
export function ApplicationAlerts({ onReApply, onShop }: ApplicationAlertsProps) {
  const outcomeOf = ({ status, message }: SeenStatus): InvoiceAlertProps | undefined => {
    if (!message) return undefined;
    // A failure shows the message as its title and has no callback for closing, so only a success
    // leads on to the shop.
    if (status === AppConstants.ERROR) {
      return { ...singleButton, isFailed: true, title: message };
    }
    return {
      ...singleButton,
      isSuccess: true,
      alertType: AppConstants.BUDDY_SUCCESSFULLY_APPLIED,
      title: 'THANKS FOR APPLYING AS A TOVI BUDDY',
      description: 'Your application is under review. we will update you as soon as possible.',
      onPressSingleClose: onShop,
    };
  };

  // The message carries the review's state here: 'InReview' is shown as "In Review", other values
  // as they are.
  const reviewOf = ({ message }: SeenStatus, { [REVIEW]: review }: Readonly<ToviBuddyState>) => {
    if (!message) return undefined;
    const application = review[AppConstants.RESPONSE] ?? {};
    const texts = {
      title: message === 'InReview' ? 'In Review' : message,
      description: application.remark,
    };
    // Only a rejected application can be sent anew; for the rest the single button goes to the
    // shop.
    return message === 'Rejected'
      ? {
          ...texts,
          proceedText: 'ReApply',
          onPressProceed: () => onReApply(application),
          OnPressDiscard: onShop,
        }
      : { ...texts, isShowSingleBtn: true, onPressSingleClose: onShop };
  };

  return (
    <>
      <StatusAlert
        slice={toviBuddySlice}
        field={AppConstants.TOVI_BUDDY_REQUEST_STATUS}
        show={InvoiceAlert}
        alertFor={outcomeOf}
      />
      <StatusAlert slice={toviBuddySlice} field={REVIEW} alertFor={reviewOf} />
    </>
  );
}
