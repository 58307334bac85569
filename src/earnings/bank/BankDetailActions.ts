import { AppConstants } from '@/model/constants';
import type { BankAccountRecord } from '@/model/records/earnings';
import type { UploadedFile } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { sellerRewardsBankDetailSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { addressOf, isUnsent, storeFile } from '@/state/uploads';

import { bankForm, recordOf } from './bankForm';

/** The upload and the save share their flag and their status. */
const step = {
  loading: AppConstants.SELLER_REWARDS_BANK_DETAIL_REQUEST_LOADING,
  status: AppConstants.SELLER_REWARDS_BANK_DETAIL_REQUEST_STATUS,
  about: 'Bank details',
} as const;

const uploadImage =
  (picture: PickedFile): AppThunk<Promise<Partial<UploadedFile> | undefined>> =>
  (dispatch) =>
    dispatch(
      request(sellerRewardsBankDetailSlice, {
        ...step,
        once: `store ${picture.path}`,
        send: async (): Promise<Partial<UploadedFile>> =>
          (await dispatch(storeFile(picture))) ?? {},
        success: ({ file_url }) => Boolean(file_url),
      }),
    );

const addBankDetail = (account: BankAccountRecord) =>
  request(sellerRewardsBankDetailSlice, {
    ...step,
    once: 'save bank account',
    isRepeatable: true,
    send: ({ token }) => ApiService.AddRewardsBankDetail({ token, ...account }),
    success: { message: 'User has been updated successfully.' },
  });

/** Saves the account that is on the form now, also if the form closes first. */
export const saveBankAccount = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const values = bankForm.read(getState());
  const { picture } = values;
  const stored = isUnsent(picture) ? await dispatch(uploadImage(picture)) : picture;
  if (stored === undefined) return false;
  return Boolean(await dispatch(addBankDetail(recordOf(values, addressOf(stored)))));
};
