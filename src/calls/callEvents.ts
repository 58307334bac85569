import { omit } from 'es-toolkit/object/omit';

import { AppConstants } from '@/model/constants';
import type { CallPayload } from '@/model/records/calls';
import { isUnanswered } from '@/state/requests';
import type { AppThunk } from '@/state/store';

import { sendCallPayload } from './CallActions';
import { currentCall } from './currentCall';

/** Sends an event and resolves with whether the call service took it: undefined if no reply tells. */
export const tellCall =
  (payload: CallPayload): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch) => {
    let isSent: boolean | undefined = false;
    await dispatch(
      sendCallPayload(payload, (outcome, reply = {}) => {
        isSent = isUnanswered(reply) ? undefined : outcome === AppConstants.SUCCESS;
      }),
    );
    return isSent;
  };

/** The same for an event of the shop's side, which carries all that is known of the call. */
export const tellBuyer =
  (payload: CallPayload): AppThunk<Promise<boolean | undefined>> =>
  (dispatch, getState) =>
    dispatch(tellCall({ ...omit(currentCall(getState()) ?? {}, ['token']), ...payload }));
