/*
 * Sends the buddy application, asks about an earlier one, and clears what both leave in the store.
 * Both requests go through `request` with the buddy slice and add the account's token to what they
 * send. The outcomes are kept in two separate status fields, and `clearApplication` empties both
 * of them along with the form.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { emptyStatus } from '@/state/requestStatus';
import { toviBuddySlice, updateTovibuddyUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { applicationForm, applicationOf, type ApplicationValues } from './applicationForm';

/**
 * Shared by both requests, so the APPLY NOW button also shows as loading while the earlier
 * application is asked for.
 */
const loading = AppConstants.TOVI_BUDDY_REQUEST_LOADING;
const REVIEW = AppConstants.TOVI_BUDDY_GET_REQUEST_STATUS;

/**
 * Compared as whole texts, full stop included. An application that is already there counts as
 * received too, so sending it again ends well.
 */
const RECEIVED = ['Your request has been received.', 'Your request already in system.'];

export const applyForToviBuddy = (values: ApplicationValues) =>
  request(toviBuddySlice, {
    loading,
    status: AppConstants.TOVI_BUDDY_REQUEST_STATUS,
    once: 'apply',
    // The server keeps one application of each account.
    isRepeatable: true,
    send: ({ token }) => ApiService.toviBuddyApi({ token, ...applicationOf(values) }),
    success: ({ message = '' }) => RECEIVED.includes(message),
    announce: AppConstants.SUCCESS,
  });

/** Asks what became of an earlier application, if there is one. */
export const getToviBuddyStatus = () =>
  request(toviBuddySlice, {
    loading,
    status: REVIEW,
    fills: REVIEW,
    send: ({ token }) => ApiService.toviBuddyStatusApi({ token }),
    // Having no earlier application is an ordinary answer and must not be taken for a failure.
    success: ({ status, message }) =>
      Boolean(status) || message === 'No Request found for the user.',
    // The state of the application becomes the message, and the whole reply is kept beside it for
    // filling a new form. Without a state nothing is written here.
    write: (response) =>
      response.status
        ? { [REVIEW]: { status: AppConstants.SUCCESS, message: response.status, response } }
        : {},
  });

/** Leaves nothing of a visit for the next one. */
export const clearApplication = (): AppThunk => (dispatch) => {
  dispatch(applicationForm.start());
  // An outcome left here would still be found in the store at the next visit.
  dispatch(
    updateTovibuddyUIConstraints({
      [REVIEW]: emptyStatus(),
      [AppConstants.TOVI_BUDDY_REQUEST_STATUS]: emptyStatus(),
    }),
  );
};
