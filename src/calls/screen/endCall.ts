import { omit } from 'es-toolkit/object/omit';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import {
  updateAddressUIConstraints,
  updateDeviceUIConstraints,
  updateShoppingUIConstraints,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { sendCallPayload } from '../CallActions';
import { currentCall } from '../currentCall';

/** The two sides of a call; the buyer's is the one that placed it. */
export type CallSide = 'buyer' | 'shop';

/** Closes the call on this device. */
export const clearCallData = (): AppThunk => (dispatch) => {
  dispatch(
    updateDeviceUIConstraints({
      [AppConstants.DEVICE_VIDEO_CALL_LOADING]: false,
      [AppConstants.DEVICE_IS_VIDEO_CALL]: false,
      [AppConstants.DEVICE_VIDEO_CALL_DATA]: undefined,
    }),
  );
  dispatch(
    updateShoppingUIConstraints({
      [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: undefined,
      [AppConstants.SHOPPING_VENDOR_AGENTS_ADDRESS_DATA]: undefined,
      [AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]: undefined,
      [AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: false,
    }),
  );
  dispatch(updateAddressUIConstraints({ [AppConstants.ADDRESS_ID]: '' }));
};

/** Hangs up: tells the other side, and doesn't wait for it. */
export const disconnectCall =
  (side: CallSide, event: 'cancle' | 'disconnect'): AppThunk =>
  (dispatch, getState) => {
    const call = currentCall(getState()) ?? {};
    const type = side === 'buyer' ? 'user' : call.type;
    void dispatch(sendCallPayload({ ...omit(call, ['token']), event, type }));
    Utils.onEndCall();
    dispatch(clearCallData());
  };
