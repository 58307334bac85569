/*
 * Asks the server whether an email, username or mobile number is in use, and keeps the verdict in
 * the check slice. The table gives each kind its request field, the place of its typed text and
 * the flag to set. Callers must put the text into the edit-profile slice before the answer comes,
 * because it is compared there.
 */
import { AppConstants } from '@/model/constants';
import { ApiService, type ServerReply } from '@/services/api';
import { withDialCode } from '@/services/typedNumbers';
import { request } from '@/state/requests';
import { checkDataSlice, editProfileSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** What an account has for itself alone. */
const identities = {
  email: {
    field: 'email',
    typed: AppConstants.EDIT_PROFILE_EMAIL,
    isTaken: AppConstants.CHECK_DATA_FOR_EMAIL,
  },
  username: {
    field: 'userName',
    typed: AppConstants.EDIT_PROFILE_USERNAME,
    isTaken: AppConstants.CHECK_DATA_FOR_USERNAME,
  },
  mobile: {
    field: 'phone',
    typed: AppConstants.EDIT_PROFILE_PHONE_NUMBER,
    isTaken: AppConstants.CHECK_DATA_FOR_MOBILE,
  },
} as const;

/** A check that got no answer says nothing of the text. */
const isAnswered = (reply: Partial<ServerReply>) =>
  Boolean(reply.message) && reply.status !== AppConstants.ERROR && !(reply instanceof Error);

/** Asks whether a typed text is still free. An answer to what was typed before doesn't count. */
export const checkUserData =
  (kind: keyof typeof identities, text: string): AppThunk =>
  (dispatch, getState) => {
    const { field, typed, isTaken } = identities[kind];
    const isMobile = kind === 'mobile';
    // Reads the store when the answer comes, not when the request starts. If "ravi" was asked and
    // the form now holds "ravi1", the result is an empty object and no flag changes.
    const settle = (taken: boolean, message = '') =>
      editProfileSlice.read(getState())[typed] === text
        ? {
            [isTaken]: taken,
            [AppConstants.CHECK_DATA_ON_BLUR]: taken,
            ...(isMobile && taken && { [AppConstants.CHECK_DATA_FOR_MOBILE_MESSAGE]: message }),
          }
        : {};
    void dispatch(
      request(checkDataSlice, {
        loading: AppConstants.CHECK_DATA_REQUEST_LOADING,
        // A number goes out with its dial code, while `settle` compares the bare text, as the form
        // holds it.
        send: ({ token }) =>
          ApiService.CheckExistingData({ token, [field]: isMobile ? withDialCode(text) : text }),
        success: { message: 'Available' },
        write: () => settle(false),
        writeFailure: (reply) => (isAnswered(reply) ? settle(true, reply.message) : {}),
      }),
    );
  };
