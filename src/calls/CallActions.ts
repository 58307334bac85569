import { randomInt } from 'es-toolkit/math/randomInt';
import { omit } from 'es-toolkit/object/omit';

import { AppConstants } from '@/model/constants';
import type { CallData, CallEvent, CallPayload } from '@/model/records/calls';
import { isConnected } from '@/platform/network/network';
import { oneByOne } from '@/platform/network/oneByOne';
import { watchPageClose } from '@/platform/window/pageClose';
import { ApiService } from '@/services/api';
import { Utils } from '@/services/utils';
import { storedAccount } from '@/session/storedRecords';
import { answerSoon, isGranted, isUnanswered, type Outcome } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import {
  agentSlice,
  deviceSlice,
  updateDeviceUIConstraints,
  updateShoppingUIConstraints,
} from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { post, postUntilHeard, wait } from './callService';
import { currentCall } from './currentCall';

const { ERROR, SUCCESS } = AppConstants;

const PAUSE_MS = 2000;
const BUSY_MS = 5000;

const ENDS: (CallEvent | undefined)[] = ['cancle', 'disconnect'];

/** The address that the buyer chose last. */
let newestAddress: CallPayload | undefined;

/** The shop takes an order for the address that it knows when the buyer agrees. */
const inTurn = oneByOne();

/**
 * Settles when the pause after the newest call's request is over. A second press on a call button falls
 * into it, and means no other call.
 */
let pause = Promise.resolve();

const setCall = (call: CallData | undefined) =>
  updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: call });

const signInToken = async (state: RootState): Promise<string | undefined> =>
  signedIn(state).token || (await storedAccount()).token;

const isPaused = (state: RootState) =>
  deviceSlice.read(state)[AppConstants.DEVICE_IS_VIDEO_CALLING];

/** What is sent after the pause: a call once the former one is over, and an address. The rest is dropped. */
const outlastsPause = ({ event }: CallPayload, state: RootState) =>
  event === 'calling' ? !currentCall(state)?.room : event === 'address';

const pauseAfter =
  (request: Promise<unknown>): AppThunk =>
  (dispatch) => {
    dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_VIDEO_CALLING]: true }));
    const own = request
      .then(() => wait(PAUSE_MS))
      .then(() => {
        if (pause !== own) return;
        dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_VIDEO_CALLING]: false }));
      });
    pause = own;
  };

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

type Callback = (outcome: Outcome, reply?: object) => void;

let closePlaced: (() => void) | undefined;
let closings = 0;

/** Closes the call whose request is on its way or waits for its turn, if there is one. */
export function closePlacedCall(): void {
  closings += 1;
  closePlaced?.();
}

const placeCall =
  (payload: CallPayload, token: string, callback?: Callback): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Nothing of an earlier call counts any more, and the shop can answer before the service does.
    dispatch(setCall({ room: payload.room }));
    dispatch(
      updateDeviceUIConstraints({ [AppConstants.DEVICE_VIDEO_CALL_ERROR_MESSAGE]: undefined }),
    );
    const hangUp = () => void postUntilHeard({ ...payload, event: 'cancle' }, token);
    let isClosed = false;
    closePlaced = () => {
      isClosed = true;
      dispatch(setCall(undefined));
      hangUp();
    };
    const stopWatching = watchPageClose(closePlaced);
    const sent = post(payload, token);
    dispatch(pauseAfter(sent));
    const reply = await sent;
    stopWatching();
    closePlaced = undefined;

    // The shop rings even if nobody told this device so, or was told of the end too early.
    if (isClosed || isUnanswered(reply)) hangUp();
    if (isClosed) return;
    const call = reply.data?.event ? reply.data : undefined;
    callback?.(call ? SUCCESS : ERROR);
    if (call?.event === 'calling') {
      dispatch(setCall({ ...call, event: currentCall(getState())?.event ?? call.event }));
    } else if (call?.callStatus === 'busy') dispatch(showBusy(call));
    else dispatch(setCall(undefined));
  };

/**
 * Tells the call service of an event, which passes it on to the other side. The callback comes
 * before the store holds the new call, and not at all for an event that is not sent.
 */
export const sendCallPayload =
  (payload: CallPayload, callback?: Callback): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { event, room } = payload;
    const closingsBefore = closings;
    const isEnd = ENDS.includes(event);
    if (event === 'address') newestAddress = payload;
    const token = await signInToken(getState());
    if (!token) return;
    while (!isEnd && isPaused(getState())) {
      if (!outlastsPause(payload, getState())) return;
      await pause;
    }
    if (event === 'calling') {
      // It may have been closed while it waited.
      if (closings === closingsBefore) await dispatch(placeCall(payload, token, callback));
      return;
    }
    const matters = () => payload === newestAddress && room === currentCall(getState())?.room;
    // Unheard, the other phone would ring on, and the shop could take no order.
    const send = async () => {
      if (event === 'address') return matters() && postUntilHeard(payload, token, matters);
      return (isEnd ? postUntilHeard : post)(payload, token);
    };
    const isInTurn = event === 'address' || event === 'orderconfirmation';
    const reply = await (isInTurn ? inTurn(send) : send());
    // Not every call service repeats the event in its reply.
    if (reply) callback?.(isGranted(reply) ? SUCCESS : ERROR, reply);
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
      // Others can call in the same millisecond.
      room: `tovi_${Date.now()}${randomInt(100_000, 1_000_000)}`,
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
  const call = currentCall(getState());
  const { status } = await answerSoon(() => ApiService.DisconnectCall({ id, token }));
  const { event, room } = currentCall(getState()) ?? {};
  if (room !== call?.room) return;
  if (status !== 200) {
    // The shop has answered after all.
    if (event === 'connected') return;
    // Refused or unheard, the shop rings on.
    const end: CallPayload = { ...omit(call ?? {}, ['token']), event: 'cancle', type: 'user' };
    void postUntilHeard(end, token);
  }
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
      // The call shows by itself that there is no connection.
      if (token && (await isConnected())) await ApiService.HeartBeatCall({ ...payload, token });
    } catch (error) {
      Utils.log('Heartbeat ===> error ', error);
    }
    callback?.();
  };

export const agent_model_state_to_props = (state: RootState) => ({
  agents_list: agentSlice.read(state)[AppConstants.SHOPPING_VENDOR_AGENTS_LIST],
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
