import { AppConstants } from '@/model/constants';
import { request } from '@/state/requests';
import { loginSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { requestCode } from './requestCode';

interface CodeRequest {
  /** With its plus sign. */
  selectedDialCode: string;
  /** The number without its country code. */
  mobil_num: string;
  isSeller: boolean;
}

interface CodeScreenOpener {
  navigate(screen: 'VerifyOtpScreen', params: CodeRequest & { phoneNumber: string }): void;
}

/** Has a one-time code sent to a number, then opens the screen for it if a navigation is given. */
export const getOtp =
  (codeRequest: CodeRequest, navigation?: CodeScreenOpener): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const phoneNumber = codeRequest.selectedDialCode + codeRequest.mobil_num;
    const sent = await dispatch(
      request(loginSlice, {
        loading: AppConstants.LOGIN_REQEUST_LOADING,
        status: AppConstants.LOGIN_REQUEST_STATUS,
        once: 'send code',
        send: () => requestCode(phoneNumber),
        success: { success: true },
        fallback: 'Please try again later.',
      }),
    );
    if (sent) navigation?.navigate('VerifyOtpScreen', { phoneNumber, ...codeRequest });
  };
