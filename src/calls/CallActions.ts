import { deviceId } from '@/platform/device/device';
import { watchPageClose } from '@/platform/window/pageClose';
import { ApiService } from '@/services/api';
import { Utils } from '@/services/utils';
import { storedAccount } from '@/session/storedRecords';
import { AppConstants } from '@/state/constants';
import type { CallData, CallEvent, CallPayload } from '@/state/records/calls';
import type { Outcome } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import {
  deviceSlice,
  shoppingSlice,
  updateDeviceUIConstraints,
  updateShoppingUIConstraints,
} from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { currentCall } from './currentCall';

const { ERROR, SUCCESS } = AppConstants;

const GUARD_MS = 2000;
const BUSY_MS = 5000;

/** Unheard, the end of a call lets the other phone ring on, and an address keeps a shop waiting. */
const DELAYED: (CallEvent | undefined)[] = ['cancle', 'disconnect', 'address'];

/** Settles when the newest call may be followed by other events. */
let guard = Promise.resolve();

/** A page that is being closed can't wait. */
const wait = (ms: number) =>
  new Promise<void>((resolve) => {
    const stop = watchPageClose(resolve);
    setTimeout(() => {
      stop();
      resolve();
    }, ms);
  });

const setCall = (call: CallData | undefined) =>
  updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: call });

const signInToken = async (state: RootState): Promise<string | undefined> =>
  signedIn(state).token || (await storedAccount()).token;

const isGuarded = (state: RootState) =>
  deviceSlice.read(state)[AppConstants.DEVICE_IS_VIDEO_CALLING];

/** The guard is there for second presses on a call button, and not for the next call. */
const waitsForGuard = ({ event }: CallPayload, state: RootState) =>
  event === 'calling' ? !currentCall(state)?.room : DELAYED.includes(event);

/** While it is up, the device sends no events of the call but its end. */
const raiseGuard =
  (request: Promise<unknown>): AppThunk =>
  (dispatch) => {
    dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_VIDEO_CALLING]: true }));
    const raised = request
      .then(() => wait(GUARD_MS))
      .then(() => {
        if (guard !== raised) return;
        dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_VIDEO_CALLING]: false }));
      });
    guard = raised;
  };

async function post(payload: CallPayload, token: string): Promise<CallData | undefined> {
  const sender = payload.type === 'user' ? 'uDeviceId' : 'vDeviceId';
  try {
    const body = { ...payload, [sender]: await deviceId(), token };
    const { data } = await ApiService.CreateCall(body);
    return data?.event ? data : undefined;
  } catch (error) {
    Utils.log('Call event ===> error ', error);
    return undefined;
  }
}

const showBusy =
  (reply: CallData): AppThunk =>
  (dispatch, getState) => {
    dispatch(setCall({ ...reply, event: 'busy' }));
    dispatch(
      updateDeviceUIConstraints({
        [AppConstants.DEVICE_VIDEO_CALL_ERROR_MESSAGE]:
          'User is busy with someone else, please try again later.',
      }),
    );
    setTimeout(() => {
      // Another call can have begun meanwhile.
      const { event, room } = currentCall(getState()) ?? {};
      if (event !== 'busy' || room !== reply.room) return;
      dispatch(setCall(undefined));
      dispatch(
        updateDeviceUIConstraints({
          [AppConstants.DEVICE_IS_VIDEO_CALL]: false,
          [AppConstants.DEVICE_VIDEO_CALL_ERROR_MESSAGE]: undefined,
          [AppConstants.DEVICE_VIDEO_CALL_DATA]: undefined,
        }),
      );
    }, BUSY_MS);
  };

type Callback = (outcome: Outcome) => void;

const placeCall =
  (payload: CallPayload, token: string, callback?: Callback): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Nothing of an earlier call counts any more, and the shop can answer before the service does.
    dispatch(setCall({ room: payload.room }));
    dispatch(
      updateDeviceUIConstraints({ [AppConstants.DEVICE_VIDEO_CALL_ERROR_MESSAGE]: undefined }),
    );
    const hangUp = () => void post({ ...payload, event: 'cancle' }, token);
    const stopWatching = watchPageClose(hangUp);
    const sent = post(payload, token);
    dispatch(raiseGuard(sent));
    const reply = await sent;
    stopWatching();

    callback?.(reply ? SUCCESS : ERROR);
    if (reply?.event === 'calling') {
      dispatch(setCall({ ...reply, event: currentCall(getState())?.event ?? reply.event }));
    } else if (reply?.callStatus === 'busy') dispatch(showBusy(reply));
    else dispatch(setCall(undefined));
  };

/**
 * Tells the call service of an event, which passes it on to the other side. The callback comes
 * before the store holds the new call, and not at all for an event that is not sent.
 */
export const sendCallPayload =
  (payload: CallPayload, callback?: Callback): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const token = await signInToken(getState());
    if (!token) return;
    while (isGuarded(getState())) {
      if (!waitsForGuard(payload, getState())) return;
      await guard;
    }
    if (payload.event === 'calling') {
      await dispatch(placeCall(payload, token, callback));
      return;
    }
    const reply = await post(payload, token);
    callback?.(reply ? SUCCESS : ERROR);
  };

interface CalledShop {
  _id?: string;
  storeName?: string;
  storeLogo?: string;
  phone?: string;
}

/**
 * Calls one of a shop's call-takers over video. The call view opens by itself, or else the notice
 * that offers a phone call.
 */
export const callShop =
  (
    shop: CalledShop,
    agent: { _id?: string; name?: string },
    callback?: Callback,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { _id: userId, name: userName = '' } = signedIn(getState());
    const { _id: vendorId = '', storeName = '', storeLogo = '', phone = '' } = shop;
    const showOutcome = (outcome: Outcome) => {
      const isCalling = outcome === SUCCESS;
      dispatch(
        updateDeviceUIConstraints({
          [AppConstants.DEVICE_IS_VIDEO_CALL]: isCalling,
          [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING]: !isCalling,
          [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING_PHONE_CALL_NUMBER]: phone,
          ...(isCalling
            ? {
                [AppConstants.DEVICE_VIDEO_CALL_DATA]: {
                  incoming_call: true,
                  storeName,
                  storeImage: storeLogo,
                },
              }
            : {
                [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING_MESSAGE]:
                  'Something Went Wrong.\nPlease',
              }),
        }),
      );
      callback?.(outcome);
    };
    const payload: CallPayload = {
      event: 'calling',
      type: 'user',
      room: `tovi_${Date.now()}`,
      vendorId,
      agentId: agent._id,
      agentName: agent.name,
      userId,
      userName,
    };
    return dispatch(sendCallPayload(payload, showOutcome));
  };

/** Gives up a call that nobody answers, and offers to phone the shop instead. */
export const callDisconnect = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const token = await signInToken(getState());
  if (!token) return;
  const { _id: id = '' } = signedIn(getState());
  const room = currentCall(getState())?.room;
  const { status } = await ApiService.DisconnectCall({ id, token });
  const isSameCall = currentCall(getState())?.room === room;
  if (status !== 200 || !isSameCall) return;
  dispatch(setCall(undefined));
  dispatch(
    updateDeviceUIConstraints({
      [AppConstants.DEVICE_IS_VIDEO_CALL]: false,
      [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING]: true,
      [AppConstants.DEVICE_IS_VIDEO_CALL_NOT_RESPONDING_MESSAGE]:
        'Seller Not Responding To In-App Call.',
      [AppConstants.DEVICE_VIDEO_CALL_DATA]: undefined,
    }),
  );
};

/** Keeps the call alive. The callback comes whatever happened, so that the next one follows. */
export const callHeartBeat =
  (payload: CallPayload, callback?: () => void): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    try {
      const token = await signInToken(getState());
      if (token) await ApiService.HeartBeatCall({ ...payload, token });
    } catch (error) {
      Utils.log('Heartbeat ===> error ', error);
    }
    callback?.();
  };

export const agent_model_state_to_props = (state: RootState) => ({
  agents_list: shoppingSlice.read(state)[AppConstants.SHOPPING_VENDOR_AGENTS_LIST],
});

export function calling_data_state_to_props(state: RootState) {
  const { agentName = '', event = '' } = currentCall(state) ?? {};
  return {
    agentName,
    event,
    device_video_call_error_message:
      deviceSlice.read(state)[AppConstants.DEVICE_VIDEO_CALL_ERROR_MESSAGE],
  };
}
