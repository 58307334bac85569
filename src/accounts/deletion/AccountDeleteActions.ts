import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { accountDeleteSlice } from '@/state/slices';

/** Removes the signed-in account from the server, for the reason that the slice holds. */
export const deleteAccount = () =>
  request(accountDeleteSlice, {
    loading: AppConstants.ACCOUNT_DELETE_REQUEST_LOADING,
    status: AppConstants.ACCOUNT_DELETE_REQUEST_STATUS,
    once: 'delete account',
    // Asked twice, the servers remove the account once and say so again.
    isRepeatable: true,
    send({ token, _id = '' }, state) {
      const form = accountDeleteSlice.read(state);
      return ApiService.accountDeleteApi({
        token,
        _id,
        reason: form[AppConstants.ACCOUNT_DELETE_REASON],
        otherReasonText: form[AppConstants.ACCOUNT_DELETE_OTHER_REASON],
        createDeletedAccountRecord: true,
        deletedBy: 'user',
      });
    },
    success: ({ data }) => Boolean(data),
    announce: AppConstants.SUCCESS,
  });
