/*
 * Turns request statuses kept in the slices into dialogs. FailureAlert builds on StatusAlert and
 * changes the buttons by whether there is a token: one to close, or a pair to sign in or cancel.
 * FeedAlert watches the home and video slices with it, while ReportAlert speaks only of success.
 */
import { useDispatch, useSelector } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { logout } from '@/session/signOut';
import type { FieldFor, SliceOf } from '@/state/fields';
import type { RequestStatus } from '@/state/requestStatus';
import { signedIn } from '@/state/signedIn';
import type { SeenStatus } from '@/state/statuses';
import { homeSlice, reportSlice, videoSlice } from '@/state/slices';
import type { AppDispatch } from '@/state/store';
import { failureAlert, StatusAlert, type CustomAlertProps } from '@/ui/alerts';

interface FailureAlertProps<Fields extends object> {
  slice: SliceOf<Fields>;
  field: FieldFor<Fields, RequestStatus>;
  /**
   * Called with the status when a failure is dismissed by the single button or by Cancel, but not
   * when the user goes on to sign in.
   */
  onClose?: ((status: SeenStatus) => void) | undefined;
  /** What else there is to tell. */
  alertFor?: (status: SeenStatus) => CustomAlertProps | undefined;
}

/** Tells of a failure; who has no account can sign in from here. */
export function FailureAlert<Fields extends object>({
  slice,
  field,
  onClose,
  alertFor,
}: FailureAlertProps<Fields>) {
  const dispatch = useDispatch<AppDispatch>();
  // Selecting a boolean rather than the token means that a renewed token doesn't draw the alert
  // again.
  const isSignedIn = useSelector((state: object) => Boolean(signedIn(state).token));
  return (
    <StatusAlert
      slice={slice}
      field={field}
      alertFor={(status) => {
        // The caller's own alert comes first and is used unchanged, with its own buttons. If there
        // is none and the status is no failure either, the result is undefined.
        const special = alertFor?.(status);
        const alert = failureAlert(status);
        if (special || !alert) return special;
        const close = () => onClose?.(status);
        return {
          ...alert,
          isShowSingleBtn: isSignedIn,
          onPressSingleClose: close,
          proceedText: AppConstants.LOGIN,
          // Signing in goes through logout, which is dispatched here even though there is no
          // token.
          onPressProceed: () => void dispatch(logout()),
          discardTxt: AppConstants.CANCEL,
          OnPressDiscard: close,
        };
      }}
    />
  );
}

/** Comments and likes that were refused, and what a person without an account can't do. */
export const FeedAlert = () => (
  <>
    <FailureAlert slice={homeSlice} field={AppConstants.HOME_REQUEST_STATUS} />
    <FailureAlert slice={videoSlice} field={AppConstants.VIDEO_REQUEST_STATUS} />
  </>
);

/**
 * The text is the caller's thanks, and onClose runs when the single button is pressed.
 */
interface ReportAlertProps {
  text: string;
  onClose?: () => void;
}

/** Thanks for a report. The dialog itself says why one was refused. */
export const ReportAlert = ({ text, onClose }: ReportAlertProps) => (
  <StatusAlert
    slice={reportSlice}
    field={AppConstants.REPORT_REQUEST_STATUS}
    alertFor={({ status }) =>
      status === AppConstants.SUCCESS
        ? {
            title: 'REPORT SUBMITTED',
            description: text,
            alertType: AppConstants.SUCCESS_TICK,
            isShowSingleBtn: true,
            onPressSingleClose: onClose,
          }
        : undefined
    }
  />
);
