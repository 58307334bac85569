import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { ApiService } from '@/services/api';
import { push } from '@/services/navigation';
import { INDIA, withDialCode, withoutDialCode } from '@/services/typedNumbers';
import { requestCode, withTextMessage } from '@/session/signIn/requestCode';
import { dropReplies, request } from '@/state/requests';
import {
  editProfileSlice,
  mobileSlice,
  updateEditProfileUIConstraints,
  updateMobileNumberUIConstraints,
  updateTovibuddyUIConstraints,
  verifyMobileOtpSlice,
  type MobileState,
  type VerificationFlow,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { storeAccount } from '../storeAccount';

/** Only the profile form lets its user choose a country. */
const dialCodeFor = (flow: VerificationFlow, state: object) =>
  (flow === 'edit_profile' &&
    editProfileSlice.read(state)[AppConstants.EDIT_PROFILE_COUNTRY_CODE]) ||
  INDIA.dial_code;

/** How the screen that asked learns that the number is the user's. */
const onVerified: Record<
  VerificationFlow,
  (
    number: string,
    account: LoginRecord | undefined,
    product: MobileState['product'],
  ) => AppThunk<unknown>
> = {
  apply_for_buddy: () =>
    updateTovibuddyUIConstraints({ [AppConstants.TOVI_BUDDY_VERIFIED_NUMBER]: 'verified' }),

  edit_profile: (number) =>
    updateEditProfileUIConstraints({
      [AppConstants.EDIT_PROFILE_PHONE_NUMBER]: number,
      [AppConstants.EDIT_PROFILE_NUMBER_VERIFIED]: 'verified',
    }),

  reward_store: (number, account, product) => async (dispatch) => {
    if (account) await dispatch(storeAccount(account));
    dispatch(
      updateMobileNumberUIConstraints({
        [AppConstants.MOBILE_NUMBER_IS_VERIFIED]: true,
        // It can be asked anew while the code is on its way.
        [AppConstants.MOBILE_MODAL_IS_VISIBLE]: false,
        [AppConstants.MOBILE_REQUEST_STATUS]: { status: AppConstants.NAVIGATE, message: '' },
      }),
    );
    push('CouponCart', { number, product });
  },
};

/** The reward store's question for the number goes once it is answered. */
const closeQuestion = () =>
  updateMobileNumberUIConstraints({
    [AppConstants.MOBILE_MODAL_IS_VISIBLE]: false,
    [AppConstants.MOBILE_NUMBER_INPUT]: '',
    [AppConstants.MOBILE_REQUEST_LOADING]: false,
  });

/** Has a code sent to the number and opens the dialog that asks for it. */
export const sendOtp =
  (number: string, flow: VerificationFlow): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      request(verifyMobileOtpSlice, {
        loading: AppConstants.VERIFY_MOBILE_OTP_REQUEST_LOADING,
        status: AppConstants.VERIFY_MOBILE_OTP_REQUEST_STATUS,
        fills: AppConstants.VERIFY_MOBILE_OTP_IS_MODAL_VISIBLE,
        once: 'send code',
        send: (_account, state) => requestCode(withDialCode(number, dialCodeFor(flow, state))),
        success: { success: true },
        fallback: 'Please try again later.',
        write: () => ({
          [AppConstants.VERIFY_MOBILE_OTP_IS_MODAL_VISIBLE]: true,
          [AppConstants.VERIFY_MOBILE_OTP_PHONE_NUMBER]: withoutDialCode(number),
          [AppConstants.VERIFY_MOBILE_OTP_SCREEN]: flow,
        }),
        callback: () => dispatch(closeQuestion()),
      }),
    );

/**
 * Has the user prove that a free number is his. There is no result: the flow's own record tells of
 * the success (`onVerified`), and the code's dialog of every failure.
 */
export const checkValidMobileNumber =
  (number: string, flow: VerificationFlow): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const verification = verifyMobileOtpSlice.read(getState());
    // The first check closes the question when it has its answer.
    if (verification[AppConstants.VERIFY_MOBILE_OTP_REQUEST_LOADING]) return;
    const isFree = await dispatch(
      request(verifyMobileOtpSlice, {
        loading: AppConstants.VERIFY_MOBILE_OTP_REQUEST_LOADING,
        status: AppConstants.VERIFY_MOBILE_OTP_REQUEST_STATUS,
        fills: AppConstants.VERIFY_MOBILE_OTP_IS_MODAL_VISIBLE,
        once: 'check number',
        send: ({ token }, state) =>
          ApiService.CheckExistingData({
            phone: withDialCode(number, dialCodeFor(flow, state)),
            token,
          }),
        success: { message: 'Available' },
        fallback: 'This Number is already in use, please enter another number.',
        callback: (outcome) => void (outcome === AppConstants.ERROR && dispatch(closeQuestion())),
      }),
    );
    if (isFree) await dispatch(sendOtp(number, flow));
  };

/** For a page or a dialog that is left: nobody waits for the number any more. */
export const stopVerification = () =>
  dropReplies(verifyMobileOtpSlice, AppConstants.VERIFY_MOBILE_OTP_IS_MODAL_VISIBLE, false);

/** Checks the code that was sent to the dialog's number. */
export const verifyOtp =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const {
      [AppConstants.VERIFY_MOBILE_OTP_SCREEN]: flow,
      [AppConstants.VERIFY_MOBILE_OTP_PHONE_NUMBER]: phone,
    } = verifyMobileOtpSlice.read(getState());
    if (!flow) return;
    // Another one can be redeemed before the answer.
    const { product } = mobileSlice.read(getState());

    const reply = await dispatch(
      request(verifyMobileOtpSlice, {
        loading: AppConstants.VERIFY_MOBILE_OTP_REQUEST_LOADING,
        status: AppConstants.VERIFY_MOBILE_OTP_REQUEST_STATUS,
        once: 'check code',
        send: async ({ _id: userId = '' }, state) =>
          withTextMessage(
            await ApiService.VerifyOTP({
              phone,
              countryCode: dialCodeFor(flow, state),
              code,
              ...(flow === 'reward_store' && { type: 'reward', userId }),
            }),
          ),
        success: { message: 'Verify successfully.' },
        fallback: 'Please try again later.',
        write: () => ({ [AppConstants.VERIFY_MOBILE_OTP_IS_MODAL_VISIBLE]: false }),
      }),
    );
    if (reply) await dispatch(onVerified[flow](phone, reply.data, product));
  };
