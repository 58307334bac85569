/*
 * Saves the bank form in up to two steps: it stores a new picture first, then sends the account
 * with that picture's address.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { sellerRewardsBankDetailSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { addressOf, isUnsent, storeFile } from '@/state/uploads';

import { bankForm, recordOf } from './bankForm';

/** Saves the account that is on the form now, also if the form closes first. */
export const saveBankAccount = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  // Read once before the request, so later edits or a closed form don't change what is sent.
  const values = bankForm.read(getState());
  const reply = await dispatch(
    request(sellerRewardsBankDetailSlice, {
      loading: AppConstants.SELLER_REWARDS_BANK_DETAIL_REQUEST_LOADING,
      status: AppConstants.SELLER_REWARDS_BANK_DETAIL_REQUEST_STATUS,
      once: 'save bank account',
      about: 'Bank details',
      isRepeatable: true,
      async send({ token }) {
        const { picture } = values;
        // A picture that is stored already keeps its address and isn't uploaded again.
        const stored = isUnsent(picture) ? await dispatch(storeFile(picture)) : picture;
        // Without a stored picture the account isn't sent.
        if (stored === undefined) return {};
        return ApiService.AddRewardsBankDetail({ token, ...recordOf(values, addressOf(stored)) });
      },
      success: { message: 'User has been updated successfully.' },
    }),
  );
  return Boolean(reply);
};
