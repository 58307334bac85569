/*
 * Maps the payout values to their fields in the wizard's slice and holds the rules that they must
 * meet.
 */
import { AppConstants } from '@/model/constants';
import { defineForm, type ValuesOf } from '@/state/forms';
import { sellerProfileLoginSlice } from '@/state/slices';
import { findErrors } from '@/ui/forms';

/** Where the shop's money is paid. */
export const payoutForm = defineForm(
  sellerProfileLoginSlice,
  {
    holder: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ACCOUNT_HOLDER_NAME,
    number: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ACCOUNT_NUMBER,
    bank: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_NAME,
    ifsc: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_IFSC_CODE,
    proof: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_PROOF,
    picture: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_PROOF_IMAGE,
    upi: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_UPI_ID,
    qrCode: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_QR_CODE_IMAGE,
  },
  [['holder', 'number', 'bank', 'ifsc', 'proof', 'picture']],
);

/**
 * Four capitals, a zero, then six capitals or digits, 11 characters in all. SOLA0000789 passes,
 * SOLA1000789 fails at the fifth character.
 */
const IFSC = /^[A-Z]{4}0[A-Z\d]{6}$/;

/**
 * The UPI ID and the QR code are not in the list, so they may stay empty. While a required value
 * is missing, the IFSC message is held back.
 */
export const findPayoutErrors = (values: ValuesOf<typeof payoutForm>) =>
  findErrors(values, ['holder', 'number', 'bank', 'ifsc', 'proof', 'picture'], {
    ifsc: IFSC.test(values.ifsc) ? undefined : 'Please Enter Valid IFSC Code!',
  });
