import { nameInCrashReports, signInToEngagement, webEngageUsersTrackingLog } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { LoginRecord, LoginSide } from '@/model/records/accounts';
import { checkConnection } from '@/services/checkConnection';
import { plainRecords } from '@/services/storage';
import { unsetStatus } from '@/state/requestStatus';
import { request, type Outcome } from '@/state/requests';
import {
  deviceSlice,
  loginSlice,
  updateDeviceUIConstraints,
  updateLoginUIConstraints,
  updateUserUIConstraints,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { sendLogin, type SignIn } from './loginRequest';
import { fillProfileForm } from './fillProfileForm';

const { ERROR, SUCCESS, NAVIGATE, NEW_SELLER_NAVIGATE } = AppConstants;

/** Gets the text and the title of an alert when nobody was signed in. */
type LoginCallback = (outcome: Outcome, text?: string, title?: string) => void;

/** Tells the sign-in screens where to go. */
const publish = (status: string) =>
  updateLoginUIConstraints({ [AppConstants.LOGIN_REQUEST_STATUS]: { status, message: '' } });

/** The device counts as signed in only once the account has its profile, or the seller his shop. */
const admit =
  (record: LoginRecord, side: LoginSide): AppThunk =>
  (dispatch) => {
    const { role, isNew, isProfileComplete, isProfileSkip, customerListedSeller } = record;
    const isSeller = role === 'semivendor';
    const screenType = { [AppConstants.DEVICE_LOGIN_SCREEN_TYPE]: side };

    signInToEngagement(record);
    dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: record }));
    if (isSeller && !isProfileComplete && !isProfileSkip && !customerListedSeller) {
      dispatch(publish(NEW_SELLER_NAVIGATE));
    } else if (!isSeller && isNew) {
      dispatch(updateDeviceUIConstraints(screenType));
      dispatch(fillProfileForm(record));
      dispatch(publish(NAVIGATE));
    } else {
      dispatch(
        updateDeviceUIConstraints({ ...screenType, [AppConstants.DEVICE_IS_LOGGED_IN]: true }),
      );
      const { name, email, mobile: number } = record;
      dispatch(webEngageUsersTrackingLog({ name, email, number }));
    }
  };

export const LoginUser =
  (signIn: SignIn, callback?: LoginCallback): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!(await checkConnection())) return;
    const side = signIn.isSeller ? 'seller' : 'buyer';
    const pushToken = deviceSlice.read(getState())[AppConstants.DEVICE_FCM_TOKEN];
    dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: {} }));
    dispatch(updateLoginUIConstraints({ [AppConstants.OTHER_ROLE_ERROR]: {} }));

    const reply = await dispatch(
      request(loginSlice, {
        loading: AppConstants.LOGIN_REQEUST_LOADING,
        status: AppConstants.LOGIN_REQUEST_STATUS,
        once: 'sign in',
        send: async () => {
          await plainRecords.screenType.set(side);
          return sendLogin(signIn, pushToken);
        },
        success: ({ record }) => Boolean(record),
        writeFailure: ({ message, data = {} }) =>
          message === 'Please login through valid screen.'
            ? { [AppConstants.OTHER_ROLE_ERROR]: data }
            : {},
      }),
    );

    if (reply?.record) {
      nameInCrashReports(reply.record);
      dispatch(admit(reply.record, side));
      dispatch(updateLoginUIConstraints({ [AppConstants.LOGIN_REQUEST_STATUS]: unsetStatus() }));
      callback?.(SUCCESS);
    } else {
      const login = loginSlice.read(getState());
      const { msg1, msg2 } = login[AppConstants.OTHER_ROLE_ERROR];
      const { message } = login[AppConstants.LOGIN_REQUEST_STATUS];
      callback?.(ERROR, msg2 ?? message, msg1 ?? AppConstants.OOPS);
    }
  };
