/*
 * Ties the bank form's fields to their places in the store and translates between the form's names
 * and the server's. startWithBuddy goes from the server's record to the form, and recordOf goes
 * back when saving, so a new field has to be added to both.
 */
import { AppConstants } from '@/model/constants';
import type { BankAccountRecord } from '@/model/records/earnings';
import { defineForm, type ValuesOf } from '@/state/forms';
import { buddyRewardsWithdrawSlice, sellerRewardsBankDetailSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { findMissing } from '@/ui/forms';

/** The bank account to which withdrawals are paid. */
export const bankForm = defineForm(sellerRewardsBankDetailSlice, {
  holder: AppConstants.SELLER_REWARDS_BANK_DETAIL_ACCOUNT_HOLDER_NAME,
  number: AppConstants.SELLER_REWARDS_BANK_DETAIL_ACCOUNT_NUMBER,
  bank: AppConstants.SELLER_REWARDS_BANK_DETAIL_BANK_NAME,
  ifsc: AppConstants.SELLER_REWARDS_BANK_DETAIL_IFSC_CODE,
  proof: AppConstants.SELLER_REWARDS_BANK_DETAIL_STATEMENT_PROOF,
  picture: AppConstants.SELLER_REWARDS_BANK_DETAIL_IMAGE,
});

type BankValues = ValuesOf<typeof bankForm>;

/**
 * Proof and picture aren't in this list, so the form can be saved without them.
 */
export const findBankErrors = (values: BankValues) =>
  findMissing(values, ['holder', 'number', 'bank', 'ifsc']);

/** Begins a buddy's form with the account that is to be changed, if there is one. */
export const startWithBuddy = (): AppThunk => (dispatch, getState) => {
  const rewards = buddyRewardsWithdrawSlice.read(getState());
  // A buddy without an account gets {}, and so a blank form. All six fields are written, so
  // nothing typed earlier stays behind. The picture uses `||` rather than `??`, which turns an
  // empty address into null as well.
  const account = rewards[AppConstants.BUDDY_REWARDS_WITHDRAW_BUDDY_DATA]?.rewardBankDetails ?? {};
  dispatch(
    bankForm.write({
      holder: account.accountName ?? '',
      number: account.accountNumber ?? '',
      bank: account.accountBankName ?? '',
      ifsc: account.accountIfscCode ?? '',
      proof: account.accountCancleCheque ?? '',
      picture: account.accountCancleChequeUpload || null,
    }),
  );
};

/** What the server keeps of the form. `address` is the stored picture's. */
export const recordOf = (values: BankValues, address: string): BankAccountRecord => ({
  accountName: values.holder,
  accountNumber: values.number,
  accountIfscCode: values.ifsc,
  accountBankName: values.bank,
  ...(values.proof && { accountCancleCheque: values.proof }),
  ...(address && { accountCancleChequeUpload: address }),
});
