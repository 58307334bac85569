/*
 * Asks the server for a one-time code, with the loading flag and the outcome kept in the login
 * slice by request. The screen for the code opens only after a success, and a caller that gives no
 * navigation just gets the code sent.
 */
import { deviceId } from '@/platform/device';
import { ApiService } from '@/services/api';
import { AppConstants } from '@/state/constants';
import { request } from '@/state/requests';
import { loginSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

interface CodeRequest {
  /** With its plus sign. */
  selectedDialCode: string;
  /** The number without its country code. */
  mobil_num: string;
  /**
   * Isn't sent to the server, only handed on to the next screen.
   */
  isSeller: boolean;
}

interface CodeScreenOpener {
  navigate(screen: 'VerifyOtpScreen', params: CodeRequest & { phoneNumber: string }): void;
}

/** Has a one-time code sent to a number, then opens the screen for it if a navigation is given. */
export const getOtp =
  (codeRequest: CodeRequest, navigation?: CodeScreenOpener): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // For example, '+91' and '5000000001' give '+915000000001'.
    const phoneNumber = codeRequest.selectedDialCode + codeRequest.mobil_num;
    const sent = await dispatch(
      request(loginSlice, {
        loading: AppConstants.LOGIN_REQEUST_LOADING,
        status: AppConstants.LOGIN_REQUEST_STATUS,
        send: async () =>
          ApiService.LoginOTP<{ message: string | { status?: unknown } }>({
            phone: phoneNumber,
            deviceId: await deviceId(),
          }),
        success: { success: true },
        fallback: 'Please try again later.',
        // The message may be an object instead of a text. If it has a status, a fixed text is
        // written in its place; otherwise nothing is added.
        writeFailure: ({ message }) =>
          typeof message === 'object' && message.status
            ? {
                [AppConstants.LOGIN_REQUEST_STATUS]: {
                  status: AppConstants.ERROR,
                  message: 'Something went wrong please try again later.',
                },
              }
            : {},
      }),
    );
    if (sent) navigation?.navigate('VerifyOtpScreen', { phoneNumber, ...codeRequest });
  };
