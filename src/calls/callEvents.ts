import { omit } from 'es-toolkit/object/omit';

import { AppConstants } from '@/model/constants';
import type { CallPayload } from '@/model/records/calls';
import type { AppThunk } from '@/state/store';

import { sendCallPayload } from './CallActions';
import { currentCall } from './currentCall';

/** Sends an event and resolves with whether the call service took it. */
export const tellCall =
  (payload: CallPayload): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    let isSent = false;
    await dispatch(
      sendCallPayload(payload, (outcome) => (isSent = outcome === AppConstants.SUCCESS)),
    );
    return isSent;
  };

/** The same for an event of the shop's side, which carries all that is known of the call. */
export const tellBuyer =
  (payload: CallPayload): AppThunk<Promise<boolean>> =>
  (dispatch, getState) =>
    dispatch(tellCall({ ...omit(currentCall(getState()) ?? {}, ['token']), ...payload }));
